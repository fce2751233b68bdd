/*
 * Checks the pools of numbers per lottery type and the random draws made from them. Pools are
 * fixed, so their size and ends are compared outright. Draws differ on each call, so each type is
 * drawn many times and every result is held against rules: its length, its membership in the pool
 * and, where it applies, difference or order.
 */
import { describe, expect, test } from "vitest";
import { getLotteryNumbs, randLottery } from "./numberPools";

const runs = Array.from({ length: 200 }, (_, i) => i);
/**
 * Strictly rising, so a repeated number fails as well. Compared as numbers; the first has nothing
 * before it and passes.
 */
const rising = (list: string[]) => list.every((n, i) => i === 0 || Number(list[i - 1]) < Number(n));

describe("number pools", () => {
  test.each([
    ["SSC", 10, "0", "9"],
    ["PCDD", 10, "0", "9"],
    ["PL3", 10, "0", "9"],
    ["3D", 10, "0", "9"],
    ["LHC", 49, "01", "49"],
    ["LSC", 60, "01", "60"],
    ["K3", 6, "1", "6"],
    ["PK10", 10, "01", "10"],
    ["11X5", 11, "01", "11"],
  ])("%s has %i numbers, from %s to %s", (type, size, first, last) => {
    // A type without a pool becomes an empty list and fails on its size instead of throwing.
    const pool = getLotteryNumbs(type) ?? [];
    expect([pool.length, pool[0], pool.at(-1)]).toEqual([size, first, last]);
  });

  test("SSQ and DLT have a front and a back zone", () => {
    const ends = (type: "SSQ" | "DLT") =>
      getLotteryNumbs(type).map((zone) => `${zone[0]}-${zone.at(-1)}`);
    expect(ends("SSQ")).toEqual(["01-33", "01-16"]);
    expect(ends("DLT")).toEqual(["01-35", "01-12"]);
  });

  test("ZHISHU has no pool and no random draw", () => {
    expect(getLotteryNumbs("ZHISHU")).toBeUndefined();
    expect(randLottery("ZHISHU")).toBeUndefined();
  });
});

describe("random draws", () => {
  // `false` in the last column leaves repeats unchecked; it doesn't demand them. For PK10, ten
  // different numbers out of a pool of ten mean the whole pool in some order.
  test.each([
    ["SSC", 5, false],
    ["K3", 3, false],
    ["PCDD", 3, true],
    ["PL3", 3, true],
    ["3D", 3, true],
    ["LHC", 7, true],
    ["LSC", 7, true],
    ["PK10", 10, true],
  ])("%s: %i numbers of its pool, all different: %s", (type, size, different) => {
    // The cast holds because the table lists only types with a single zone.
    const pool = (getLotteryNumbs(type) ?? []) as string[];
    for (const _ of runs) {
      const draw = randLottery(type) ?? [];
      expect(draw).toHaveLength(size);
      expect(draw.every((n) => pool.includes(n))).toBe(true);
      if (different) expect(new Set(draw).size).toBe(size);
    }
  });

  test("11X5: five different numbers without a leading zero", () => {
    for (const _ of runs) {
      const draw = randLottery("11X5") ?? [];
      expect(new Set(draw).size).toBe(5);
      // "01" fails here, as `String(Number("01"))` is "1". The pool does write "01", so this draw
      // can't be checked against it.
      expect(draw.every((n) => n === String(Number(n)) && Number(n) >= 1 && Number(n) <= 11)).toBe(
        true,
      );
    }
  });

  test.each([
    ["SSQ", 6, 1],
    ["DLT", 5, 2],
  ] as const)("%s: %i front and %i back numbers, each zone rising", (type, front, back) => {
    const [frontPool, backPool] = getLotteryNumbs(type);
    for (const _ of runs) {
      const draw = randLottery(type) ?? [];
      // The back zone is all that follows the front, so a number too many shows up in its length.
      const zones = [draw.slice(0, front), draw.slice(front)] as const;
      expect(zones.map((zone) => zone.length)).toEqual([front, back]);
      // Zone by zone, because the back may start lower than the front ended: 05 to 33, then 02.
      expect(zones.every(rising)).toBe(true);
      expect(zones[0].every((n) => frontPool.includes(n))).toBe(true);
      expect(zones[1].every((n) => backPool.includes(n))).toBe(true);
    }
  });
});
