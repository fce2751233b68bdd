/*
 * Checks the arithmetic of odds and prizes with worked numbers, and how records find their
 * options. The plays come from the real tables, so a changed table can fail these tests too.
 */
import { expect, it } from "vitest";
import { connectPlays } from "@/domain/plays/host";
import { findPlay } from "@/domain/plays/official/tables";
import type { PickConfig } from "@/domain/plays/official/types";
import { highestOdds, highestPicked, matchOdds, oddsFactor, prizeFactor, shownOdds } from "./odds";

/**
 * `noRebate` has the setting at its upper end, which leaves `maxMemOdds` as it is.
 */
const record = { rewardCode: "A", maxMemOdds: 1960.5, unit: 20.04, maxMemRpRate: 7.5 };
const noRebate = { rpRateCurrent: 75, rpRateCurrentMax: 75 };

it("falls with the rebate that the member takes", () => {
  expect(shownOdds(record, noRebate, 1)).toBe(1960.5);
  // The full way from 75 down to 0 takes 7.5 units off: 1960.5 − 7.5 × 20.04 = 1810.2.
  expect(shownOdds(record, { ...noRebate, rpRateCurrent: 0 }, 1)).toBe(1810.2);
});

it("is told for the operator's stake, but for mark-six lotteries", () => {
  expect(oddsFactor("SSC", "1")).toBe(0.5);
  expect(oddsFactor("LHC", "1")).toBe(1);
});

it("follows unit and multiple, and is cut", () => {
  const amounts = { ...noRebate, mode: 100, betMultiple: 3 };
  // 1960.5 / 100 × 3 = 58.815, and the third decimal is cut, not rounded up.
  expect(highestOdds(record, amounts, 1)).toBe(58.81);
  // An empty multiple counts as 1: 19.605 becomes 19.6.
  expect(highestOdds(record, { ...amounts, betMultiple: "" }, 1)).toBe(19.6);
});

it("finds its option by the server's word where the operator has renamed it", () => {
  const [k3DA, k3XIAO, k3DAN, k3SHUANG, k3DXDSPickerTitle] = ["高", "低", "奇", "偶", "形态"].map(
    (name) => ({ name }),
  );
  connectPlays({
    displayWords: () => ({ k3DA, k3XIAO, k3DAN, k3SHUANG, k3DXDSPickerTitle }),
  });
  const { picker } = findPlay("K3", "DXDS", "DXDS") as { picker: PickConfig };
  // Sent in the reverse of the options' order and numbered 1 to 4, so the result shows whether
  // each record moved to its option.
  const records = ["双", "单", "小", "大"].map((word, i) => ({
    ...record,
    rewardCode: `DXDS_${word}`,
    maxMemOdds: i + 1,
  }));
  const { MemRewardSeekArr } = matchOdds(records, picker, {
    lotteryTypeCode: "K3",
    playwayCode: "DXDS",
  });
  expect(MemRewardSeekArr.map(({ maxMemOdds }) => maxMemOdds)).toEqual([4, 3, 2, 1]);
});

it("counts for the options picked, and for all while none is", () => {
  const { picker: pickConfig } = findPlay("SSC", "DWD", "DWD") as { picker: PickConfig };
  // The odds equal the option's place, so the best of 3, 5 and 1 must be 5, wherever it was picked
  // in the row.
  const records = Array.from({ length: 10 }, (_, i) => ({ ...record, maxMemOdds: i }));
  const odds = { MemRewardSeekArr: records, MemRewardSeek: records[9] };
  const cases: [string[], number][] = [
    [[], 9],
    [["3", "5", "1"], 5],
  ];
  for (const [row, best] of cases) {
    const state = { ...odds, MemRewardSeekArrOrigin: records, pickConfig, selectArr: [row] };
    expect(highestPicked(state)?.maxMemOdds).toBe(best);
  }
});

it("tells a prize by the stake that it was told for", () => {
  // SSC odds are told for a stake of 2, so 2 / 2 = 1; LHC odds for a stake of 1, so 2 / 1 = 2.
  expect([prizeFactor("SSC", 2), prizeFactor("LHC", 2)]).toEqual([1, 2]);
});
