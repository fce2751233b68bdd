/*
 * Checks how a server record becomes a card, and what the card's odds, period, colours and bets
 * come out as. The tested functions take what they need as arguments, so the cases run without a
 * store or a screen. Each card is the base record with a few fields replaced.
 */
import { describe, expect, it } from "vitest";
import type { LongQueueRecord } from "@/net/catalogue";
import { buildChanglongCreditBet, isDrawing, mapLongqueueItem, sideColour } from "./longDragon";

const record: LongQueueRecord = {
  lotteryCode: "FFSSC",
  lotteryName: "一分时时彩",
  playwayCode: "ZHDXDS",
  playwayName: "总和大小单双",
  currentPeriodsNumber: " 202701010012 ",
  currentResult: "小",
  issueCount: 6,
  betOptions: [
    { betContent: "大", odds: "1.98" },
    { betContent: "小", odds: "1.98" },
  ],
  nextPeriodsStartTime: "2027-01-01 00:12:00",
};
/**
 * Two types, because the stake changes the odds of one and not the other: at stake 1, SSC shows
 * half of 1.98 while LHC keeps it.
 */
const lotteryTypes = new Map([
  ["FFSSC", "SSC"],
  ["HKLHC", "LHC"],
]);
/**
 * The merge is shallow, so giving betOptions replaces both options of the base record.
 */
const card = (changes: Partial<LongQueueRecord> = {}, stake = "2", playwayModel = 0) =>
  mapLongqueueItem(
    { ...record, ...changes },
    {
      lotteryTypes,
      lotteryPurchaseOddsAmount: stake,
      playwayModel,
      // Passes the number through, so the expected odds are the plain products.
      cut: (odds) => odds,
    },
  );

describe("a card", () => {
  it.each([
    ["for the usual stake", card(), "1.98"],
    ["for half of it", card({}, "1"), "0.99"],
    ["in credit play", card({}, "1", 1), "1.98"],
    ["of mark six", card({ lotteryCode: "HKLHC" }, "1"), "1.98"],
    ["that are no number", card({ betOptions: [{ betContent: "大", odds: "待定" }] }), "待定"],
    ["that are missing", card({ betOptions: [] }), "-"],
  ])("shows odds %s", (_, { leftOdds }, shown) => expect(leftOdds).toBe(shown));

  // The pattern takes an optional 期 at the end, so the word is added to a bare number and not
  // doubled on "12期".
  it("names the period once, and orders it without its word", () => {
    expect(card()).toMatchObject({ period: "202701010012期", periodsNumber: "202701010012" });
    expect(card({ currentPeriodsNumber: "12期" }).period).toBe("12期");
  });

  // The right label is borrowed from the first option for display, but the bet is read from the
  // raw options by position, where the second is absent.
  it("offers one option on both buttons, and bets on it with the first", () => {
    const single = card({ betOptions: [{ betContent: "大", odds: 2 }] });
    expect(single).toMatchObject({ rightBetLabel: "大", rightOdds: "2" });
    expect(buildChanglongCreditBet(single, "left")).toMatchObject({ betContent: "大" });
    expect(buildChanglongCreditBet(single, "right")).toBeUndefined();
  });

  it("is drawing from its start time on, if that can be read", () => {
    // Month 0 is January, and the time is local, as the record's text carries no zone.
    const start = new Date(2027, 0, 1, 0, 12).getTime();
    expect([start - 1, start].map((now) => isDrawing(card().nextPeriodsStartMs, now))).toEqual([
      false,
      true,
    ]);
    expect(isDrawing(card({ nextPeriodsStartTime: "soon" }).nextPeriodsStartMs, start)).toBe(false);
  });

  // The first word in the text counts: 大单 is red through 大, although 单 alone is blue.
  it("takes its colour from the first word that has one", () => {
    expect(sideColour("大单", "blue")).toBe(sideColour("", "red"));
    expect(sideColour("单", "red")).toBe(sideColour("龙", "blue"));
  });
});
