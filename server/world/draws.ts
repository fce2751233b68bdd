import { createHash } from "node:crypto";
import { getLotteryNumbs, type TwoZoneType } from "@/domain/lotteries/numberPools";
import type { Lottery } from "./lotteries";

/** A source of numbers that gives the same ones for the same text. */
function numbersFrom(seed: string): (below: number) => number {
  let turn = 0;
  return (below) => {
    const hash = createHash("sha256").update(`${seed}/${turn++}`).digest();
    return hash.readUInt32BE(0) % below;
  };
}

function pick(pool: string[], count: number, next: (below: number) => number): string[] {
  const left = [...pool];
  return Array.from({ length: count }, () => left.splice(next(left.length), 1)[0] ?? "");
}

const repeated = (pool: string[], count: number, next: (below: number) => number): string[] =>
  Array.from({ length: count }, () => pool[next(pool.length)] ?? "");

const zoned = (type: TwoZoneType, front: number, back: number, next: (below: number) => number) => {
  const [frontPool, backPool] = getLotteryNumbs(type);
  return [...pick(frontPool, front, next).sort(), ...pick(backPool, back, next).sort()];
};

/** The closing index of an index lottery: a slow wave with some noise, two decimals. */
export function closingIndex(lottery: Lottery, index: number): string {
  const noise = numbersFrom(`${lottery.lotteryCode}:${index}`)(2000) / 100;
  return (3200 + 90 * Math.sin(index / 55) + 25 * Math.sin(index / 9) + noise).toFixed(2);
}

/** The numbers of one period. They depend on nothing but the lottery and the period. */
export function drawNumbers(lottery: Lottery, index: number): string[] {
  const next = numbersFrom(`${lottery.lotteryCode}#${index}`);
  const type = lottery.lotteryTypeCode;
  const pool = (getLotteryNumbs(type) ?? []) as string[];
  switch (type) {
    case "SSC":
      return repeated(pool, 5, next);
    case "K3":
      return repeated(pool, 3, next).sort();
    case "PCDD":
    case "PL3":
    case "3D":
      return repeated(pool, 3, next);
    case "LHC":
    case "LSC":
      return pick(pool, 7, next);
    case "PK10":
      return pick(pool, 10, next);
    case "11X5":
      return pick(pool, 5, next);
    case "SSQ":
      return zoned("SSQ", 6, 1, next);
    case "DLT":
      return zoned("DLT", 5, 2, next);
    case "ZHISHU":
      // The two decimals of the closing index are the champion and the runner-up.
      return [...closingIndex(lottery, index).slice(-2)];
  }
}
