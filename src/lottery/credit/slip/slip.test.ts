/*
 * Runs the credit slip the way a member would and checks what comes out: groups and pickers from
 * the play tree, presses that become picks, picks that become bets, and odds that arrive late or
 * fail. Most tests go through a slip made by `open`, whose odds request never settles, so that no
 * answer can change the state in between. Steps such as `pressOption` are handed to `slip.take`,
 * and the bets are then worked out anew from the picks in the state. The last test answers the
 * odds requests itself to control their order.
 */
import { expect, test, vi } from "vitest";
import { createLhcArray } from "@/domain/draws/zodiac";
import { checkCreditPickConfig } from "@/domain/plays/credit/tables";
import type { CreditOption, CreditPicker } from "@/domain/plays/credit/types";
import { filterPlaywayByLotteryCode } from "@/domain/plays/playTree";
import type { MemRewardSeekBarVo, PlaywayNode } from "@/net/catalogue";
import { betsOf, countBets, rowsOf, winningsOf } from "./bets";
import { createCreditSlip } from "./creditSlip";
import { noOdds, oddsTable, rebateLimit, recordsOf } from "./odds";
import {
  chooseNumber,
  hasWholeSign,
  numbersOf,
  optionsOf,
  pickOf,
  pressOption,
  pressSign,
  refusalOf,
  shownPickers,
  typeAmount,
} from "./picks";
import { creditPlays, offeredPickers } from "./plays";
import type { CreditState } from "./state";

/**
 * The rebate of 7.5 comes back as 75 wherever a slip or `rebateLimit` gives it, ten times as
 * large.
 */
const record = (rewardCode: string, maxMemOdds = 2): MemRewardSeekBarVo => ({
  rewardCode,
  maxMemOdds,
  unit: 0.02,
  maxMemRpRate: 7.5,
});

/**
 * The pair is spread into the steps, which take picker and option after the state. `row` counts
 * the pickers shown in the open tab. The casts hide a miss: a content that isn't in view gives an
 * undefined option.
 */
const optionOf = (state: CreditState, content: string, row = 0): [CreditPicker, CreditOption] => {
  const picker = shownPickers(state)[row] as CreditPicker;
  return [picker, optionsOf(picker).find((one) => one.content === content) as CreditOption];
};

/** A slip whose odds never come, with a play type open, and short ways to press its options. */
function open(lotteryTypeCode: string, playwayTypeCode: string, start: Partial<CreditState> = {}) {
  // Every toast in the order it was shown, so a test can also prove that there was no other.
  const told: string[] = [];
  const slip = createCreditSlip(
    { lotteryCode: "X", lotteryTypeCode, ...start },
    { askOdds: () => new Promise(() => {}), toast: (message) => told.push(message) },
  );
  // The group opens first, since `tabIndex` counts the tabs of the group in view.
  const show = (code: string, tabIndex = 0) => {
    slip.open({ playwayTypeCode: code });
    slip.set({ tabIndex });
  };
  show(playwayTypeCode);
  const find = (content: string, row = 0) => optionOf(slip.get(), content, row);
  // Contents are split at blanks, so an option whose own content has blanks, such as "0 1 2", must
  // go through `find` instead. Each one is looked up in the current state.
  const press = (contents: string, row = 0) => {
    for (const content of contents.split(" ")) {
      slip.take((state) => pressOption(state, ...find(content, row)));
    }
  };
  const bets = () => betsOf(slip.get()).map((bet) => `${bet.playwayName} ${bet.betContent}`);
  return { slip, told, show, find, press, bets };
}

/**
 * `playwayTag` lists the lotteries that hide the play, joined by commas: "B,A" hides it from
 * lottery A.
 */
const node = (playwayCode: string, playwayTag = ""): PlaywayNode => ({
  playwayCode,
  playwayName: playwayCode,
  model: 1,
  playwayTag,
});

test("the plays of 整合 are groups of their own, unless the lottery hides them", () => {
  const tree = (group = "", play = ""): PlaywayNode[] => [
    { playwayTypeCode: "DWD", model: 0, subNodes: [node("DWD")] },
    {
      playwayTypeCode: "ZHENGHE",
      model: 1,
      playwayTag: group,
      subNodes: [node("WW"), node("ZH", play)],
    },
    { playwayTypeCode: "LHD", model: 1, subNodes: [node("WQLHD")] },
  ];
  // Hidden nodes are filtered out before grouping, so a hidden play is missing both inside 整合 and
  // as a group of its own.
  const groups = (type: string, nodes: PlaywayNode[]) =>
    creditPlays(filterPlaywayByLotteryCode({ playwayTree: nodes, lotteryCode: "A" }), type).map(
      (group) => `${group.playwayTypeCode} ${group.subNodes?.length}`,
    );
  // DWD has model 0 and is no credit group. The groups made of single plays come after all the
  // others.
  expect(groups("SSC", tree())).toEqual(["ZHENGHE 2", "LHD 1", "WW 1", "ZH 1"]);
  expect(groups("SSC", tree("", "B,A"))).toEqual(["ZHENGHE 1", "LHD 1", "WW 1"]);
  // With 整合 itself hidden there is nothing to split, so its plays don't show up alone either.
  expect(groups("SSC", tree("A"))).toEqual(["LHD 1"]);
  expect(groups("PK10", tree())).toEqual(["ZHENGHE 2", "LHD 1"]);
});

test("numbers by their first digit are one play, however the server lists them", () => {
  const group = { playwayTypeCode: "SANZZH@XY", model: 1, subNodes: [node("0"), node("1")] };
  // The two listed nodes give way to a single one that bears the code of the group.
  const [found] = creditPlays([group], "3D");
  expect(found?.subNodes).toMatchObject([{ playwayCode: "SANZZH@XY" }]);
});

test("pickers follow the plays on offer", () => {
  const titles = (type: string, play: string, ...codes: string[]) => {
    const { picker } =
      checkCreditPickConfig({ lotteryTypeCode: type, playwayTypeCode: play }) ?? {};
    const offered =
      picker &&
      offeredPickers(
        picker,
        codes.map((code) => node(code)),
      );
    // Tabs count where the config has them, otherwise the pickers themselves.
    return (offered?.renderList ?? offered?.pickerTitle)?.map(({ title }) => title);
  };
  // "new" has no picker and drops out. 总和 precedes 万位 because the server lists ZH first.
  expect(titles("SSC", "ZHENGHE", "ZH", "new", "WW")).toEqual(["总和", "万位"]);
  // One code on offer brings all ten pickers, one for each first digit.
  expect(titles("PL3", "SANZZH@XY", "SANZZH@XY")).toHaveLength(10);
  expect(titles("LHC", "HEXIAO@XY", "HEXIAO_BUZHONG_2@XY")).toEqual(["合肖二肖"]);
});

test("several numbers make a bet, in the order of the grid", () => {
  const { press, bets, slip, show, told } = open("LHC", "LIANMA@XY");
  show("LIANMA@XY", 3);
  // Four numbers taken three at a time make 4 bets. They are pressed out of order to show that the
  // grid decides, not the presses.
  press("30 05 12 01");
  const all = ["01 05 12", "01 05 30", "01 12 30", "05 12 30"].map((set) => `三全中 ${set}`);
  expect(bets()).toEqual(all);
  // A second press takes the number away, and 01 05 30 is the only set of three left.
  press("12");
  expect(bets()).toEqual([all[1]]);
  // Three numbers and nine more are 12, which make 12 × 11 × 10 / 6 = 220 bets. The thirteenth is
  // refused and changes nothing.
  press("02 03 04 06 07 08 09 10 11");
  expect(countBets(slip.get().selectArr)).toBe(220);
  press("49");
  expect(told).toEqual(["最多选12个,您可以取消选中的重新选择"]);
  expect(countBets(slip.get().selectArr)).toBe(220);
});

test("all signs of 五连肖 make 792 bets, each at the odds of its weakest sign", () => {
  const signs = [..."鼠牛虎兔龙蛇马羊猴鸡狗猪"];
  const { press, slip, show } = open("LHC", "LIANXIAO@XY");
  show("LIANXIAO@XY", 3);
  // The odds fall from 30 for 鼠 to 19 for 猪, so the last sign of a bet is its weakest: 龙, the
  // fifth, gives the first bet 26.
  const odds = signs.map((sign, i) => record(`LIANXIAO_5_${sign}`, 30 - i));
  slip.set({ odds: oddsTable({ "LHC:LIANXIAO_5@XY": odds }, "LHC") });
  press(signs.join(" "));
  const bets = betsOf(slip.get());
  expect(bets).toHaveLength(792);
  expect(countBets(slip.get().selectArr)).toBe(792);
  expect(bets[0]).toMatchObject({ betContent: "鼠 牛 虎 兔 龙", rewardSeek: { maxMemOdds: 26 } });

  // The operator has made another one the weakest since.
  slip.set({ unitAmount: "10" });
  const [row] = rowsOf(slip.get());
  const later = oddsTable({ "LHC:LIANXIAO_5@XY": [record("LIANXIAO_5_牛", 20)] }, "LHC");
  // Without a table the odds that the bet was made with count: 10 × 26 = 260. The later table puts
  // 牛 at 20, and the same row wins 200.
  expect([noOdds, later].map((table) => row && winningsOf(row, table))).toEqual([260, 200]);
});

test("picks of other tabs, groups and rows stay", () => {
  const three = open("PL3", "SANZZH@XY");
  three.press("001");
  three.show("SANZZH@XY", 1);
  three.press("111 112");
  expect(three.bets()).toEqual(["三字组合-0字头 001", "三字组合-1字头 111", "三字组合-1字头 112"]);
  three.show("SANZZH@XY", 0);
  // The second press removes 001 only, though the picks under the other first digit share its play
  // code.
  three.press("001");
  expect(three.bets()).toHaveLength(2);

  const ssc = open("SSC", "ZHENGHE");
  ssc.press("大");
  ssc.show("WW");
  // 大 was picked under 整合. The same play opened as 万位 is another play type, so there it isn't
  // picked yet.
  expect(pickOf(ssc.slip.get(), ...ssc.find("大"))).toBeUndefined();
  ssc.press("大 7");
  expect(ssc.bets()).toEqual(["万位 大", "万位 大", "万位 7"]);

  const merged = open("LHC", "HEXIAO@XY");
  merged.show("HEXIAO@XY", 1);
  merged.press("鼠 牛", 0);
  merged.press("虎 猪", 1);
  // Each pair makes a bet within its own play; signs picked in different rows are never combined.
  expect(merged.bets()).toEqual(["合肖二肖中 鼠 牛", "合肖二肖不中 虎 猪"]);
});

test("三个数 of 特码包三 belong to their pick", () => {
  const { slip, press, show, find, bets, told } = open("PCDD", "TM");
  const choose = (place: number, number: number) =>
    slip.take((state) => chooseNumber(state, ...find("0 1 2", row), place, number));
  // `choose` reads `row` when it is called, so changing it later points the same helper at another
  // picker.
  let row = 2;
  // The option starts as 0 1 2, so a 2 in the first place would repeat the last number.
  choose(0, 2);
  expect(told).toEqual(["特码包三三个数必须不相等"]);
  choose(0, 7);
  expect(bets()).toEqual(["特码包三 7 1 2"]);

  show("TMBS");
  row = 0;
  // An option without a pick shows the last choice, even one made in another group.
  expect(numbersOf(slip.get(), ...find("0 1 2"))).toBe("7 1 2");
  choose(1, 21);
  show("TM");
  row = 2;
  // The last choice is now 7 21 2, but this option has a pick and keeps the numbers of that pick.
  expect(numbersOf(slip.get(), ...find("0 1 2", row))).toBe("7 1 2");
  press("5");
  // 5 was pressed last and still stands before 7 1 2: within a group the order of the grid holds.
  expect(bets()).toEqual(["特码包三 7 21 2", "特码 5", "特码包三 7 1 2"]);
  // Choosing a number for an option that is already picked takes the pick away.
  choose(2, 9);
  expect(bets()).toEqual(["特码包三 7 21 2", "特码 5"]);

  const [pick] = slip.get().selectArr;
  expect(pick && refusalOf([pick])).toBeUndefined();
  expect(pick && refusalOf([pick, { ...pick, betContent: "3 3 7" }])).toBe(told[0]);

  // With an amount for each option it has none: the member hears why nothing is picked.
  slip.set({ creditMode: 1, selectArr: [] });
  choose(0, 8);
  expect(bets()).toEqual([]);
  expect(told.at(-1)).toBe("请切换到快捷模式下注！");
});

test("a sign picks all its numbers, and takes them away when it has all", () => {
  const { slip, press } = open("LHC", "TEMA@XY");
  // In 2019 the first sign is the pig, with 01 13 25 37 49. The fallback only satisfies the type
  // checker.
  const [pig = { name: "", list: [] }] = createLhcArray(2019);
  press("01 02");
  // 01 is there already and stays, as the sign isn't complete yet; only the four missing numbers
  // are added.
  slip.take((state) => pressSign(state, pig));
  expect(slip.get().selectArr.map(({ betContent }) => betContent)).toEqual(
    "01 02 13 25 37 49".split(" "),
  );
  expect(hasWholeSign(slip.get(), pig)).toBe(true);
  slip.take((state) => pressSign(state, pig));
  expect(slip.get().selectArr.map(({ betContent }) => betContent)).toEqual(["02"]);
});

test("an amount for each option", () => {
  const { slip, find, press, bets, told, show } = open("SSC", "ZHENGHE", { creditMode: 1 });
  const type = (content: string, text: string, row = 0) =>
    slip.take((state) => typeAmount(state, ...find(content, row), text));
  // A press gives no amount, and without one there is no bet.
  press("大");
  expect(bets()).toEqual([]);
  type("大", "12a");
  type("3", "5", 1);
  type("7", "20");
  type("大", "15");
  // An amount of 0 takes 7 out again, while a new amount for 大 replaces the old one.
  type("7", "0");
  expect(betsOf(slip.get())).toMatchObject([
    { playwayCode: "WW", betContent: "大", unitAmount: "15" },
    { playwayCode: "QW", betContent: "3", unitAmount: "5" },
  ]);

  const held = slip.get().selectArr;
  const many = Array.from({ length: 1999 }, (_, i) => ({
    playwayTypeCode: "old",
    playwayCode: "old",
    playwayName: "",
    betContent: String(i),
  }));
  slip.set({ selectArr: many });
  type("大", "5");
  // The pick that would make 2000 is refused, and `toBe` demands the very same array. `told` holds
  // one message, so the typed "12a" raised none.
  expect(slip.get().selectArr).toBe(many);
  expect(told).toEqual(["订单限制2000注,请减少下注内容"]);
  // A bet of LIANMA needs several numbers, so no single option can have an amount.
  slip.set({ selectArr: held, lotteryTypeCode: "LHC" });
  show("LIANMA@XY");
  press("01");
  expect(told.at(-1)).toBe("请切换到快捷模式下注！");
});

test("odds are looked up by their codes, so that a missing one shifts no other", () => {
  // A list may be null. Keys start with the lottery type, which the table is told to read.
  const odds = oddsTable(
    {
      "PL3:EZDW_BAISHI@XY": [record("53", 90), record("03", 95)],
      "PL3:LIANMA": [record("A", 1), record("B", 3)],
      "PL3:empty": null,
    },
    "PL3",
  );
  const picker = { title: "", code: "EZDW_BAISHI@XY", labelList: [] };
  const option = (oddsCode: string) => ({ content: "", oddsCode });
  const found = (one: CreditPicker, code: string) =>
    recordsOf(odds, one, option(code)).map(({ maxMemOdds }) => maxMemOdds);
  expect(found(picker, "53")).toEqual([90]);
  expect(found(picker, "04")).toEqual([]);

  const labelList = [option("A"), option("B")];
  const several = { title: "", code: "LIANMA", labelList, ballList: [option("01")] };
  // A ball has no odds of its own here: all labels count, unless the picker names one by
  // `oddsCode`.
  expect(found(several, "01")).toEqual([1, 3]);
  expect(found({ ...several, oddsCode: "B" }, "01")).toEqual([3]);
  const unpriced = { ...picker, labelList: [option("00")] };
  // The first picker has no record and is passed over; the limit comes from the next one.
  expect(rebateLimit(odds, { pickerTitle: [unpriced, several] })).toBe(75);
  expect(rebateLimit(odds, { pickerTitle: [unpriced] })).toBeUndefined();
});

test("only the odds of the newest group count, failures included", async () => {
  // One entry for each request, in the order of asking. Calling it with records answers, calling
  // it without any fails.
  const answers: ((records?: MemRewardSeekBarVo[]) => void)[] = [];
  const toast = vi.fn();
  const slip = createCreditSlip(
    { lotteryCode: "X", lotteryTypeCode: "SSC" },
    {
      askOdds: ({ playwayCodeList: [code] }) =>
        new Promise((resolve, reject) =>
          answers.push((records) =>
            records ? resolve({ code: 12200, data: { [`SSC:${code}`]: records } }) : reject(),
          ),
        ),
      toast,
    },
  );
  // A timer runs after all pending promise callbacks, so the slip has dealt with the answer by
  // then.
  const settled = () => new Promise((resolve) => setTimeout(resolve));
  slip.open({ playwayTypeCode: "WW" });
  slip.open({ playwayTypeCode: "QW" });
  // The newer request is answered first. The failure of the older one must then neither show a
  // toast nor undo the loaded state.
  answers[1]?.([record("5")]);
  await settled();
  answers[0]?.();
  await settled();
  expect(slip.get()).toMatchObject({ seekLoading: 2, rpRateCurrent: 75, rpRateCurrentMax: 75 });
  expect(toast).not.toHaveBeenCalled();

  void slip.loadOdds();
  // An answer without records counts as a failure.
  answers[2]?.([]);
  await settled();
  expect(slip.get().seekLoading).toBe(3);
  expect(toast).toHaveBeenCalledWith("网络超时,请重试");

  // What a pick may win follows the odds in view. A rebate that is chosen meanwhile stays.
  slip.take((state) => pressOption(state, ...optionOf(state, "5")));
  void slip.loadOdds();
  slip.set({ rpRateCurrent: 55 });
  answers[3]?.([record("5", 1.5)]);
  await settled();
  expect(slip.get().selectArr).toMatchObject([{ rewardSeek: { maxMemOdds: 1.5 } }]);
  expect(slip.get().rpRateCurrent).toBe(55);

  void slip.loadOdds();
  // Nobody chose a rebate during this load, so it goes back to the highest, 75.
  answers[4]?.([record("5")]);
  await settled();
  expect(slip.get().rpRateCurrent).toBe(75);

  slip.set({ unitAmount: "5" });
  slip.take((state) => pressOption(state, ...optionOf(state, "1")));
  void slip.loadOdds();
  // The lottery changes while odds are under way: the late answer is dropped and the picks go, but
  // the typed amount stays.
  slip.turnTo({ lotteryCode: "Y", lotteryTypeCode: "K3" });
  answers[5]?.([record("5")]);
  await settled();
  expect(slip.get()).toMatchObject({ lotteryCode: "Y", selectArr: [], unitAmount: "5" });
  expect(slip.get().odds.size).toBe(0);
});
