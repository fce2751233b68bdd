/*
 * Runs a desk on real pickers and a real credit slip, with only the odds request and the toast
 * stubbed. Each test opens a play group, changes picks or amounts through the desk's parts, and
 * reads their state back. Between them they pin down what an amount means after a change of play,
 * and which picks survive one.
 */
import { expect, test } from "vitest";
import { costOf, rowsOf } from "@/lottery/credit/slip/bets";
import { createCreditSlip } from "@/lottery/credit/slip/creditSlip";
import { optionsOf, pressOption, shownPickers } from "@/lottery/credit/slip/picks";
import { createNumberPicker } from "@/lottery/official/picker/numberPicker";
import { pressOption as pressBall } from "@/lottery/official/picker/picks";
import type { PlaywayNode } from "@/net/catalogue";
import { createDesk, officialPicks } from "./desk";

const silent = { askOdds: async () => undefined, toast: () => undefined };
const lotteryOf = (lotteryCode: string, lotteryTypeCode: string) => ({
  lotteryCode,
  lotteryTypeCode,
  lotteryName: lotteryCode,
});

/**
 * All three parts start on the same lottery, because the desk reads the type code from `picker`
 * alone.
 */
function deskFor(lottery: ReturnType<typeof lotteryOf>) {
  const picker = createNumberPicker(lottery, silent);
  const sizes = createNumberPicker(lottery, silent);
  return createDesk({ picker, sizes, slip: createCreditSlip(lottery, silent) });
}

/**
 * Model 0 makes the group official, and its plays stand two levels down: group, nameless node,
 * play.
 */
const official = (code: string, ...plays: string[]): PlaywayNode => ({
  playwayTypeCode: code,
  model: 0,
  subNodes: [{ subNodes: plays.map((playwayCode) => ({ playwayCode, playwayName: playwayCode })) }],
});

test("credit bets are in yuan, and take over no amount that was typed in another unit", () => {
  const desk = deskFor(lotteryOf("FFLHC", "LHC"));
  const specials = official("TM", "TM");
  desk.open([specials], specials);
  // Ten units of 1/10 yuan are 1 yuan. Carried over as it stands, the text would mean 10 yuan in
  // credit play.
  desk.picker.set({ mode: 10, unitAmount: "10" });

  const creditOnly = lotteryOf("WFLHC", "LHC");
  // This leaves the desk's own group alone, so the next `open` still sees the official one as the
  // group before and copies its amount from `picker`.
  for (const one of [desk.picker, desk.sizes, desk.slip]) one.turnTo(creditOnly);
  // The model is text here and a number in `official`; `isCredit` has to accept either form.
  const group = {
    playwayTypeCode: "TEMA@XY",
    model: "1",
    subNodes: [{ playwayCode: "TEMA@XY" }],
  };
  desk.open([group], group);
  expect(desk.slip.get().unitAmount).toBe("");
  desk.slip.set({ unitAmount: "10" });
  const [picker] = shownPickers(desk.slip.get());
  // Place 6 is the seventh option, hence "07" in the row below.
  const option = picker && optionsOf(picker)[6];
  if (!option) throw new Error("No options");
  desk.slip.take((state) => pressOption(state, picker, option));
  const rows = rowsOf(desk.slip.get());
  expect(rows).toMatchObject([{ betContent: "07", unitAmount: "10" }]);
  expect(costOf(rows)).toBe(10);
});

test("the sums of K3 are bet together with big and small, until another play is chosen", () => {
  const desk = deskFor(lotteryOf("FFK3", "K3"));
  const sums = official("HZ", "HZ");
  const triples = official("TH", "STHTX", "STHDX");
  const groups = [triples, sums, official("DXDS", "DXDS")];
  // The whole list is passed, because the desk looks in it for the DXDS group that goes with the
  // sums.
  desk.open(groups, sums);
  desk.picker.change((state) => pressBall(state, 0, "4"));
  desk.sizes.change((state) => pressBall(state, 0, "大"));
  // The order matters: picks of the play in view come first, then those of `sizes`.
  expect(officialPicks(desk)).toMatchObject([
    { playwayCode: "HZ", betContent: [["4"]], betCount: 1 },
    { playwayCode: "DXDS", betContent: [["大"]], betCount: 1 },
  ]);

  // No play is named, so STHTX opens as the first one. It is not the sums, so `sizes` is opened
  // with nothing and loses its configuration.
  desk.turnTo(groups, triples);
  expect(officialPicks(desk)).toEqual([]);
  expect(desk.sizes.get().pickConfig).toBeUndefined();
});

// Mode 1 is a whole yuan and mode 10 a tenth. K3 goes back to yuan on every turn, while SSC keeps
// the unit within a group.
test.each([
  ["K3", 1],
  ["SSC", 10],
])("on %s another play of the same group is bet in units of 1/%i yuan", (type, mode) => {
  const desk = deskFor(lotteryOf(type, type));
  const group = official("ONE", "FIRST", "SECOND");
  const other = official("OTHER", "THIRD");
  desk.open([group, other], group);
  desk.picker.set({ mode: 10 });
  desk.turnTo([group, other], group, group.subNodes?.[0]?.subNodes?.[1]);
  expect(desk.picker.get()).toMatchObject({ mode, playwayCurr: { playwayCode: "SECOND" } });
  desk.picker.set({ mode: 100, unitAmount: "100", betMultiple: "50" });
  // Another group while in mode 100: the unit, the amount and the multiple all return to what a
  // new picker starts with.
  desk.turnTo([group, other], other);
  expect(desk.picker.get()).toMatchObject({ mode: 1, unitAmount: "", betMultiple: 1 });
  // An amount in yuan goes along.
  desk.picker.set({ unitAmount: "5", betMultiple: "2" });
  // The mode is 1 already, so nothing is reset and the typed text stays.
  desk.turnTo([group, other], group);
  expect(desk.picker.get()).toMatchObject({ mode: 1, unitAmount: "5", betMultiple: "2" });
});
