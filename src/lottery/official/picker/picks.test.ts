/*
 * Drives a real picker through the steps of `picks` and reads the resulting state, mostly against
 * the real play tables. Most tests open a play, press options, signs or positions, and then
 * compare rows and the count of bets over all plays. The last group looks at loading odds, with
 * replies that come late, shuffled or not at all. Messages from the plays are collected in one
 * shared array that is emptied after each test.
 */
import { afterEach, describe, expect, it, vi } from "vitest";
import { countBets, type PlaySelection } from "@/domain/betting/playSelection";
import { connectPlays } from "@/domain/plays/host";
import { rowValues } from "@/domain/plays/official/selection";
import { findPlay, playTable, playTypes } from "@/domain/plays/official/tables";
import type { MemRewardSeekBarVo, PlaywayNode } from "@/net/catalogue";
import { createNumberPicker, type NumberPicker } from "./numberPicker";
import {
  clearPlay,
  filteredValues,
  offeredPicks,
  pressFilter,
  pressOption,
  pressPosition,
  pressSign,
  randomBets,
  randomEntry,
  typeEntries,
} from "./picks";

const ok = (data: MemRewardSeekBarVo[]) => ({ code: "12200", data });
/**
 * With `maxMemRpRate` at 7.5 the state's `rpRateCurrentMax` becomes 75, which a later test relies
 * on.
 */
const odds = (rewardCode: string, maxMemOdds = 10): MemRewardSeekBarVo => ({
  rewardCode,
  maxMemOdds,
  unit: 0.1,
  maxMemRpRate: 7.5,
});

const toasts: string[] = [];
// Messages about picks arrive here; failures to load odds go to the picker's own `toast` instead.
connectPlays({ toast: (message) => toasts.push(message) });
// Without this, a message from one test would show up in the exact comparison of the next.
afterEach(() => toasts.splice(0));

function openPicker(lotteryTypeCode: string, playwayCode?: string) {
  // A single record is never matched to options, so its made-up code fits whatever play is opened.
  const askOdds = vi.fn(async () => ok([odds("any")]));
  const toast = vi.fn();
  const picker = createNumberPicker({ lotteryCode: "X", lotteryTypeCode }, { askOdds, toast });
  if (playwayCode) open(picker, playwayCode);
  return { picker, askOdds, toast };
}

/**
 * Looks the play up in the table of the picker's lottery type and opens it with its group, as the
 * screen would. A mistyped code throws here rather than leaving the former play in view.
 */
function open(picker: NumberPicker, code: string) {
  const tree = playTable(picker.get().lotteryTypeCode) as unknown as PlaywayNode[];
  for (const group of tree) {
    const plays = (group.subNodes ?? []).flatMap(({ subNodes }) => subNodes ?? []);
    const play = plays.find(({ playwayCode }) => playwayCode === code);
    if (play) return picker.open(group, play);
  }
  throw new Error(`No play ${code}`);
}

const rows = (picker: NumberPicker) => picker.get().selectArr;
/**
 * Counts over all plays with picks, not just the one in view.
 */
const bets = (picker: NumberPicker) => countBets(picker.get().creditSelectArr);

it("opens every play of every type with its rows, and takes a random bet there", () => {
  let plays = 0;
  for (const type of playTypes) {
    const { picker } = openPicker(type);
    for (const group of playTable(type)) {
      for (const play of group.subNodes.flatMap(({ subNodes }) => subNodes)) {
        plays += 1;
        picker.open(group as unknown as PlaywayNode, play as unknown as PlaywayNode);
        const { pickConfig, selectArr } = picker.get();
        const name = `${type} ${play.playwayCode}`;
        // The very object from the table, not a copy.
        expect(pickConfig, name).toBe(play.picker);
        // One list of picks per row from the start; a play of typed entries has no titles and so
        // none.
        expect(selectArr, name).toHaveLength(play.picker.pickerTitle?.length ?? 0);
        for (const row of play.picker.pickerTitle ?? []) {
          expect(rowValues(play.picker, row).length, name).toBeGreaterThan(0);
        }
        // Plays without a rule can't count bets and are passed over.
        if (play.rule) expect(randomBets(picker.get(), 1)[0]?.countTicket, name).toBeGreaterThan(0);
      }
    }
  }
  // Guards the loops: with empty tables they would check nothing and still pass.
  expect(plays).toBeGreaterThan(360);
});

describe("quick-select buttons", () => {
  const values = (type: string, play: string, label: "大" | "小" | "奇" | "偶") => {
    const { picker } = openPicker(type, play);
    const { pickConfig } = picker.get();
    // Asks for row 0 only; joining gives a missing or extra value a readable difference.
    return pickConfig && filteredValues(pickConfig, 0, label).join(" ");
  };
  it.each([
    ["SSC", "DWD", "大", "5 6 7 8 9"],
    ["SSC", "DWD", "奇", "1 3 5 7 9"],
    ["LHC", "TBB", "大", "红大 蓝大 绿大"],
    ["LHC", "TBB", "偶", "红双 蓝双 绿双"],
    ["DLT", "DDSH", "小", "01 02 03 04 05 06 07 08 09 10 11 12 13 14 15 16 17"],
  ] as const)("%s %s %s", (type, play, label, expected) => {
    expect(values(type, play, label)).toBe(expected);
  });

  it("fill one row and empty it again", () => {
    const { picker } = openPicker("SSC", "DWD");
    picker.change((state) => pressOption(state, 1, "3"));
    picker.change((state) => pressFilter(state, 0, "全"));
    // All ten digits in the first row and one in the second: 10 + 1 = 11, as each digit is a bet
    // of its own here.
    expect(bets(picker)).toBe(11);
    picker.change((state) => pressFilter(state, 0, "清"));
    // The row stays as an empty list, because later rows are found by their place.
    expect(rows(picker)).toEqual([[], ["3"], [], [], []]);
    picker.change((state) => pressFilter(state, 1, "清"));
    // Once its last pick goes, the play leaves the list instead of staying with no bets.
    expect(picker.get().creditSelectArr).toEqual([]);
  });
});

it("keeps the picks of each play, in the order they were begun, and adds them up", () => {
  const { picker } = openPicker("SSC", "DWD");
  picker.change((state) => pressOption(state, 0, "1"));
  open(picker, "HEZXFS");
  picker.change((state) => pressOption(state, 0, "1"));
  // One digit in only the first row of HEZXFS makes no bet yet, so the 1 comes from DWD.
  expect(bets(picker)).toBe(1);
  picker.change((state) => pressOption(state, 1, "2"));
  open(picker, "DWD");
  expect(rows(picker)).toEqual([["1"], [], [], [], []]);
  // Brings DWD to two bets, and with the one of HEZXFS the sum is 3.
  picker.change((state) => pressOption(state, 4, "9"));
  // DWD was changed last but begun first, and keeps its place.
  expect(picker.get().creditSelectArr.map(({ playwayCode }) => playwayCode)).toEqual([
    "DWD",
    "HEZXFS",
  ]);
  expect(bets(picker)).toBe(3);
});

it("refuses a seventh red ball and says why", () => {
  const { picker } = openPicker("SSQ", "BZTZ");
  // Six fit; the seventh tap is the one to be refused.
  for (const ball of ["01", "02", "03", "04", "05", "06", "07"]) {
    picker.change((state) => pressOption(state, 0, ball));
  }
  expect(rows(picker)[0]).toHaveLength(6);
  // Exactly one message, so the six accepted taps were silent.
  expect(toasts).toEqual(["红球最多选6个,您可以取消选中的重新选择"]);
});

it("bets on the positions that are ticked, also after another play was looked at", () => {
  const { picker } = openPicker("SSC", "REZUXFS");
  picker.change((state) => pressOption(state, 0, "1"));
  picker.change((state) => pressOption(state, 0, "2"));
  // Two digits on the two positions ticked at the start make one bet.
  expect(bets(picker)).toBe(1);
  picker.change((state) => pressPosition(state, "W"));
  // The new position is put in its place in the draw, not at the end.
  expect(picker.get().position).toEqual(["W", "S", "G"]);
  // Three positions give three pairs, WS, WG and SG, with one bet each.
  expect(bets(picker)).toBe(3);
  open(picker, "DWD");
  // Null, not empty: this play has no positions to tick.
  expect(picker.get().position).toBeNull();
  open(picker, "REZUXFS");
  expect(picker.get().position).toEqual(["W", "S", "G"]);
});

it("adds a zodiac sign after the other picks, and takes exactly its numbers away", () => {
  const { picker } = openPicker("LHC", "TM");
  // 19 is picked beforehand on purpose, to show what happens to a number that the sign shares.
  const sign = { name: "鼠", list: ["07", "19", "31", "43"] };
  picker.change((state) => pressOption(state, 0, "19"));
  picker.change((state) => pressOption(state, 0, "01"));
  picker.change((state) => pressSign(state, sign));
  // 19 keeps its place and isn't added twice; only the three missing numbers follow.
  expect(rows(picker)[0]).toEqual(["19", "01", "07", "31", "43"]);
  picker.change((state) => pressSign(state, sign));
  // Takes all four numbers, including the 19 that was picked by hand.
  expect(rows(picker)[0]).toEqual(["01"]);
});

it("drops the picks of one play, or with another lottery all of them", () => {
  const { picker } = openPicker("SSC", "DWD");
  picker.change((state) => pressOption(state, 0, "1"));
  open(picker, "WXZXDS");
  picker.change((state) => typeEntries(state, "12345,67890"));
  // One bet from DWD and two typed entries.
  expect(bets(picker)).toBe(3);
  picker.change(clearPlay);
  // Only the play in view is emptied; the bet on DWD remains.
  expect(bets(picker)).toBe(1);
  expect(picker.get().simplexValue).toBe("");

  picker.set({ unitAmount: "5" });
  picker.turnTo({ lotteryCode: "Y", lotteryTypeCode: "K3", lotteryName: "Y" });
  // The amount is the member's setting and outlives the change, while the bets of all plays go.
  expect(picker.get()).toMatchObject({ unitAmount: "5", creditSelectArr: [], selectArr: [] });
  open(picker, "HZ");
  // A play opened afterwards starts with its one row empty.
  expect(rows(picker)).toEqual([[]]);
});

describe("typed entries", () => {
  it("leave what is no bet in the text, and come back with the play", () => {
    const { picker } = openPicker("SSC", "WXZXDS");
    // Holds a repeated entry, one that is too short, and three kinds of separator.
    const text = "12345,12345;67890 123";
    picker.change((state) => typeEntries(state, text));
    expect(picker.get().simplexValue).toBe(text);
    // The repeat and the short 123 are missing here, though the text above still has them.
    expect(rows(picker)).toEqual(["12345", "67890"]);
    open(picker, "DWD");
    expect(picker.get().simplexValue).toBe("");
    open(picker, "WXZXDS");
    // Only the accepted entries are kept for a play out of view, so the text is rebuilt from them
    // with commas.
    expect(picker.get().simplexValue).toBe("12345,67890");
    picker.change((state) => typeEntries(state, "12"));
    // Text without a valid entry leaves no bets, and the earlier ones don't linger.
    expect(picker.get().creditSelectArr).toEqual([]);
  });

  it("are picked at random, unless too few positions are ticked", () => {
    const { picker } = openPicker("PK10", "CQ2DS");
    picker.change(randomEntry);
    // Two numbers of two digits each.
    expect(picker.get().simplexValue).toMatch(/^\d{4}$/);
    expect(bets(picker)).toBe(1);

    const positional = openPicker("SSC", "REZXDS").picker;
    // G is ticked at the start, so this press takes it away and leaves fewer than the two
    // positions needed.
    positional.change((state) => pressPosition(state, "G"));
    positional.change(randomEntry);
    expect(positional.get().simplexValue).toBe("");
    expect(toasts).toEqual(["请选择至少2个位置"]);
  });
});

it("counts picks that the screen was opened with", () => {
  // One pick in each of the two rows: 1 × 1 = 1 bet, stored for a play other than the one opened
  // below.
  const creditSelectArr = [{ playwayCode: "HEZXFS", betContent: [["1"], ["2"]], betCount: 1 }];
  const picker = createNumberPicker(
    {
      lotteryCode: "X",
      lotteryTypeCode: "SSC",
      selectArr: [["7"], [], [], [], []],
      creditSelectArr: creditSelectArr as unknown as PlaySelection[],
    },
    { askOdds: async () => ok([]), toast: () => {} },
  );
  // The loose 7 belongs to no play yet and counts only once one is opened.
  expect(bets(picker)).toBe(1);
  open(picker, "DWD");
  expect(bets(picker)).toBe(2);
  expect(rows(picker)[0]).toEqual(["7"]);
});

it("drops picks that the screen was opened with where their play isn't on offer", () => {
  // Two stored plays, of which the tree below offers only DXDS.
  const creditSelectArr = ["HZ", "DXDS"].map((playwayCode) => ({ playwayCode, betCount: 1 }));
  const { picker } = openPicker("K3");
  picker.set({
    selectArr: [["10"]],
    creditSelectArr: creditSelectArr as unknown as PlaySelection[],
  });
  const play = { playwayCode: "DXDS" };
  const tree = [{ playwayTypeCode: "DXDS", subNodes: [{ subNodes: [play] }] }];
  const left = (askedFor?: string) => offeredPicks(picker.get(), tree, play, askedFor);
  // HZ was asked for but DXDS opens, so the picks meant for HZ must not land there, and its stored
  // bet goes too.
  expect(left("HZ")).toEqual({ selectArr: [], creditSelectArr: creditSelectArr.slice(1) });
  expect(left("DXDS").selectArr).toEqual([["10"]]);
  // With no play asked for, the picks pass to the play that opens.
  expect(left().selectArr).toEqual([["10"]]);
});

describe("odds of the play in view", () => {
  // A timer fires after the promise callbacks already waiting, so the loader has dealt with the
  // answer by then.
  const settled = () => new Promise((resolve) => setTimeout(resolve));

  it("are never those of the play before", async () => {
    // Holds the replies back so that the test can settle them in an order of its choice.
    const answers: ((reply: ReturnType<typeof ok>) => void)[] = [];
    const picker = createNumberPicker(
      { lotteryCode: "X", lotteryTypeCode: "SSC" },
      { askOdds: () => new Promise((resolve) => answers.push(resolve)), toast: () => {} },
    );
    open(picker, "DWD");
    open(picker, "HEZXFS");
    // The second question is answered first, the first one only after it.
    answers[1]?.(ok([odds("HEZXFS", 196)]));
    await settled();
    // Its rebate of 3 would give 30, so the 75 expected below shows that the late reply changed
    // nothing.
    answers[0]?.(ok([{ ...odds("DWD", 19.6), maxMemRpRate: 3 }]));
    await settled();
    const { MemRewardSeek, rpRateCurrentMax, seekLoading } = picker.get();
    expect(MemRewardSeek?.rewardCode).toBe("HEZXFS");
    expect({ rpRateCurrentMax, seekLoading }).toEqual({ rpRateCurrentMax: 75, seekLoading: 2 });
  });

  it("belong to their options, whatever their order", async () => {
    const { picker, askOdds } = openPicker("PK10");
    const numbers = findPlay("PK10", "CGJ", "CGJ")?.picker.ballList as string[];
    // Each record's odds equal its number, and the reversed order makes a match by place fail.
    askOdds.mockResolvedValue(ok(numbers.map((n) => odds(`CGJ_${n}`, Number(n))).reverse()));
    open(picker, "CGJ");
    await settled();
    expect(picker.get().MemRewardSeekArr.map(({ maxMemOdds }) => maxMemOdds)).toEqual(
      numbers.map(Number),
    );
    expect(picker.get().MemRewardSeek?.maxMemOdds).toBe(10);
  });

  // In the first case ten records meet ten options, but all are for 01, so `matchOdds` throws on
  // the next option. A refusal adds no message of the picker's own.
  it.each([
    ["an option has none", () => Promise.resolve(ok(Array(10).fill(odds("CGJ_01")))), 1],
    ["no answer comes", () => Promise.reject(new Error("lost")), 1],
    ["the server refuses, which it explains itself", async () => ({ ...ok([]), code: "1" }), 0],
  ])("can be asked for again when %s", async (_, answer, messages) => {
    const { picker, askOdds, toast } = openPicker("PK10");
    askOdds.mockImplementation(answer);
    open(picker, "CGJ");
    await settled();
    // The loading state ends at 3 after a failure, against 2 after odds have come.
    expect(picker.get().seekLoading).toBe(3);
    expect(toast).toHaveBeenCalledTimes(messages);
  });

  it("are not asked for a play that this version doesn't know", () => {
    const { picker, askOdds } = openPicker("SSC");
    picker.open({ playwayTypeCode: "NEW" }, { playwayCode: "NEW" });
    expect(picker.get().pickConfig).toBeUndefined();
    // Without a `pickConfig`, `loadOdds` turns back before it asks.
    expect(askOdds).not.toHaveBeenCalled();
  });
});
