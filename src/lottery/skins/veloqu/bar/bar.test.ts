/*
 * Pins down the texts of the bar and the card and the choice of the best odds, with plain data and
 * no rendering. The helpers `record` and `pick` fill in the fields that the functions read, so
 * that a case shows little but its odds or its picks.
 */
import { expect, test } from "vitest";
import { bestCredit, bestOfficial } from "./bestOdds";
import { creditContents, pickText, shownContent } from "./texts";

test.each([
  ["1 2||5", "1 2,-,5"],
  ["01 02||", "01 02,-,-"],
  ["W S G:1 2|3 4", "W S G:1 2,3 4"],
])("the bet %s stands there as %s", (betContent, shown) => {
  expect(shownContent(betContent)).toBe(shown);
});

test("picks stand on the bar play by play, and dice as often as they count", () => {
  const dice = { pickerTitle: [{ title: "三同号单选", loop: 3 }] };
  expect(pickText([{ betContent: [["1", "2"]] }], dice)).toBe("1 1 1,2 2 2");
  expect(pickText([{ betContent: [["3", "4"]] }, { betContent: [["大"]] }], {})).toBe("3 4,大");
  // An empty place is kept as a dash; otherwise the following places would seem to move up.
  expect(pickText([{ betContent: [["1"], []] }], {})).toBe("1,-");
});

test("the card names what is ordered: no picks that are too few for a bet", () => {
  const pick = (playwayCode: string, playwayName: string, betContent: string) => ({
    playwayCode,
    playwayName,
    betContent,
  });
  // The two picks of one play must join in one entry although another play stands between them,
  // and that other play must vanish because no row has its code.
  const picks = [
    pick("ZHONG", "二肖中", "鼠"),
    pick("BUZHONG", "二肖不中", "牛"),
    pick("ZHONG", "二肖中", "虎"),
  ];
  expect(creditContents(picks, [{ playwayCode: "ZHONG" }])).toEqual(["[二肖中]鼠,虎"]);
});

const record = (maxMemOdds: number) => ({ rewardCode: "", maxMemOdds, unit: 1, maxMemRpRate: 0 });

test("official picks win at the best odds among them", () => {
  // The odds line up with `ballList` by place: 3 wins at 180, 4 at 60 and 5 at 30. Picking 5 and 4
  // therefore gives 60.
  const odds = {
    lotteryTypeCode: "LHC",
    MemRewardSeekArr: [180, 60, 30].map(record),
    MemRewardSeek: record(180),
  };
  const pickConfig = {
    ballList: [3, 4, 5],
    filterHandle: [],
    type: "ball",
    template: "ball",
    position: null,
  } as const;
  expect(bestOfficial({ ...odds, pickConfig, selectArr: [[5, 4]] })?.maxMemOdds).toBe(60);
  // With no odds by option, the single record of the play counts, whichever ball is picked.
  const shared = { ...odds, MemRewardSeekArr: [], MemRewardSeek: record(48) };
  expect(bestOfficial({ ...shared, pickConfig, selectArr: [[5]] })?.maxMemOdds).toBe(48);
  // Signs that win together win at the lowest of their odds.
  const signs = {
    playwayGroupCurr: { playwayTypeCode: "LX" },
    playwayCurr: { playwayCode: "ELX" },
    pickConfig,
    selectArr: [[3, 4, 5]],
  };
  // The first bet takes two signs, so the two dearest, 180 and 60, are set together and the lower
  // one counts. Taking one sign would give 180, all three 30.
  expect(bestOfficial({ ...odds, ...signs })?.maxMemOdds).toBe(60);
});

const pick = (playwayTypeCode: string, maxMemOdds: number, minSelect?: number) => ({
  playwayTypeCode,
  playwayCode: playwayTypeCode,
  playwayName: "",
  betContent: String(maxMemOdds),
  minSelect,
  rewardSeek: record(maxMemOdds),
});

// For the signs, the two best of 4, 3.5 and 5 are 5 and 4, so the bet wins at 4. A single pick
// where two are needed makes no bet and gives 0.
test.each([
  ["of the best pick", [pick("ZH", 2), pick("ZH", 9.8)], 9.8],
  [
    "of the weaker of the two best signs",
    [4, 3.5, 5].map((odds) => pick("LIANXIAO@XY", odds, 2)),
    4,
  ],
  ["of no bet while picks are missing", [pick("LIANXIAO@XY", 4, 2)], 0],
])("credit picks win at the odds %s", (_, picks, odds) => {
  expect(bestCredit(picks)).toBe(odds);
});
