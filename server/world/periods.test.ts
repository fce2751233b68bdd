/*
 * Checks the period arithmetic at fixed instants instead of the real clock. The cases cover when
 * betting opens and closes, whether a period number leads back to its index, the form and
 * repeatability of drawn numbers, and the zodiac signs across a lunar new year.
 */
import { describe, expect, it } from "vitest";
import { findLottery, type Lottery, lotteries } from "./lotteries";
import { indexOfNumber, latestPeriods, period, runningIndex } from "./periods";

/**
 * Throws on an unknown code, so a typo fails under its own name rather than as undefined further
 * on.
 */
const lottery = (code: string): Lottery => {
  const found = findLottery(code);
  if (!found) throw new Error(code);
  return found;
};
/**
 * The explicit offset keeps the results independent of the time zone of the machine.
 */
const at = (wallClock: string) => Date.parse(`${wallClock.replace(" ", "T")}+08:00`);

describe("periods by the clock", () => {
  // At 10:00:02 period 0601 is open while 0600, drawn at 10:00:00, still waits for its numbers. At
  // 10:00:55 0601 has closed and itself counts as the last one, hence no numbers.
  it.each([
    // A one-minute lottery takes bets for 55 seconds and has its numbers 4 seconds after the draw.
    ["FFSSC", "2027-01-05 10:00:02", "202701050601", false],
    ["FFSSC", "2027-01-05 10:00:04", "202701050601", true],
    ["FFSSC", "2027-01-05 10:00:55", undefined, false],
    // The last period of a day is drawn at midnight and still belongs to it.
    ["FFSSC", "2027-01-05 23:59:30", "202701051440", true],
    ["FFSSC", "2027-01-06 00:00:30", "202701060001", true],
    ["HKLHC", "2027-01-05 21:19:00", "2027005", true],
    ["HKLHC", "2027-01-05 21:20:00", undefined, false],
    ["HKLHC", "2027-01-05 21:31:00", "2027006", true],
  ])("%s at %s: open %s, last drawn %s", (code, time, open, isLastDrawn) => {
    const { current, next, last } = latestPeriods(lottery(code), at(time));
    expect(current?.periodsNumber).toBe(open);
    expect(Boolean(last.drawingNumber)).toBe(isLastDrawn);
    // Both texts have the form "2027-01-05 10:00:02", so comparing them as strings compares the
    // times.
    expect(next.autoOpenDate > time).toBe(true);
  });

  it("finds a period of every lottery by its number, and no made-up one", () => {
    const now = at("2027-03-01 00:00:30");
    for (const each of lotteries) {
      // Going 700 back takes a one-minute lottery across midnight into February and a daily one
      // into 2025.
      for (const index of [runningIndex(each, now), runningIndex(each, now) - 700]) {
        expect(indexOfNumber(each, period(each, index, now).periodsNumber)).toBe(index);
      }
    }
    // Date.UTC rolls 30 February over to 2 March, and period 1441 rolls into the next day. Both
    // are caught because the number computed back from the index differs.
    expect(indexOfNumber(lottery("FFSSC"), "202702300001")).toBeUndefined();
    expect(indexOfNumber(lottery("FFSSC"), "202703011441")).toBeUndefined();
  });

  it("draws numbers that fit the lottery, the same ones every time", () => {
    const forms: Record<string, RegExp> = {
      SSC: /^\d(,\d){4}$/,
      K3: /^[1-6](,[1-6]){2}$/,
      PK10: /^(0\d|10)(,(0\d|10)){9}$/,
      LHC: /^\d\d(,\d\d){6}$/,
      LSC: /^\d\d(,\d\d){6}$/,
      "11X5": /^\d\d(,\d\d){4}$/,
      PCDD: /^\d(,\d){2}$/,
      PL3: /^\d(,\d){2}$/,
      "3D": /^\d(,\d){2}$/,
      SSQ: /^\d\d(,\d\d){6}$/,
      DLT: /^\d\d(,\d\d){6}$/,
      ZHISHU: /^\d,\d$/,
    };
    const now = at("2027-03-01 12:00:00");
    // A thirteenth type would fail here until it gets a form above.
    expect(new Set(lotteries.map((each) => each.lotteryTypeCode)).size).toBe(12);
    for (const each of lotteries) {
      // The period just before the running one may still await its numbers; the one before that
      // has them.
      const draw = () => period(each, runningIndex(each, now) - 2, now).drawingNumber;
      expect(draw()).toMatch(forms[each.lotteryTypeCode] as RegExp);
      expect(draw()).toBe(draw());
    }
    // The pattern would let a ball appear twice, so distinctness is checked apart.
    const balls = period(lottery("FFPK10"), runningIndex(lottery("FFPK10"), now) - 2, now);
    expect(new Set(balls.drawingNumber?.split(",")).size).toBe(10);
  });

  it.each([
    // The sign of 01 is that of the lunar year, which begins on 6 February.
    ["2027-01-08 12:00:00", "马蛇龙兔虎牛鼠猪狗鸡猴羊"],
    ["2027-03-01 12:00:00", "羊马蛇龙兔虎牛鼠猪狗鸡猴"],
  ])("names the zodiac signs of a mark-six draw at %s", (time, signs) => {
    const { drawingNumber = "", lhcDrawingZodiac } = latestPeriods(lottery("HKLHC"), at(time)).last;
    // The signs repeat every twelve numbers: 01 and 13 both take the first one.
    const expected = drawingNumber.split(",").map((number) => signs[(Number(number) - 1) % 12]);
    expect(lhcDrawingZodiac).toBe(expected.join(","));
  });
});
