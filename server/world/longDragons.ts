/*
 * Finds two-sided bets whose same side has kept winning, counted backwards from the newest draw,
 * and returns them as records for a list. The caller hands longDragons a function such as
 * officialSides or creditSides, which gives the pairs to watch for a lottery type. Each supporting
 * lottery's latest draws then go through a pair's winnerOf, and the unbroken run at the front is
 * measured. No state is kept here between calls.
 */
import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import { creditPlayTables } from "@/domain/plays/credit/tables";
import { findPlay } from "@/domain/plays/official/tables";
import type { LongQueueRecord } from "@/net/catalogue";
import { creditOdds } from "./creditPlays";
import { judge } from "./creditRules";
import { drawNumbers } from "./draws";
import { lotteries } from "./lotteries";
import { oddsOf } from "./odds";
import { drawInstant, drawnIndex, period, wallClock } from "./periods";
import { parity, size, twoSides } from "./twoSides";

const shortest = 3;
/**
 * No more draws than this are looked at, so a run that began earlier is still reported as 30.
 */
const longest = 30;

/** Two options of a play, one of which nearly every draw makes win. */
interface SidePair {
  playwayCode: string;
  playwayName: string;
  options: readonly { betContent: string; odds: number | string }[];
  /** The option that wins, or nothing. */
  winnerOf: (drawn: readonly string[]) => string | undefined;
}

export const officialSides = (type: LotteryTypeCode): SidePair[] =>
  (twoSides[type] ?? [])
    .filter(({ playwayCode }) => findPlay(type, undefined, playwayCode))
    .flatMap((figure) => {
      // Looked up once and shared by both pairs of the play; an option without a record of its own
      // name gets odds of 0.
      const odds = oddsOf(type, figure.playwayCode);
      const sides = [
        { judge: size, names: ["大", "小"] },
        { judge: parity, names: ["单", "双"] },
      ] as const;
      // Inside this callback `judge` is size or parity and hides the function imported from
      // creditRules.
      return sides.map(({ judge, names }) => ({
        playwayCode: figure.playwayCode,
        playwayName: figure.playwayName,
        options: names.map((betContent) => ({
          betContent,
          odds: odds.find(({ rewardName }) => rewardName === betContent)?.maxMemOdds ?? 0,
        })),
        winnerOf: (drawn) => judge(figure, drawn),
      }));
    });

/** Of credit play: 大 and 小 under whatever words the play has for them, such as 总大 and 总小. */
export const creditSides = (type: LotteryTypeCode): SidePair[] => {
  const pickers = (creditPlayTables(type) ?? []).flatMap(({ picker }) => picker.pickerTitle);
  // One code can stand in several pickers; the Map keeps one entry per code, at the place of the
  // first but with the content of the last.
  const plays = [...new Map(pickers.map((picker) => [picker.code, picker])).values()];
  return plays.flatMap(({ code, title }) => {
    const odds = creditOdds(type, code);
    return ["D X", "DAN S"].flatMap((pair) => {
      const found = pair
        .split(" ")
        .flatMap((side) => odds.filter((one) => one.rewardCode === side));
      const options = found.map(({ rewardName = "", maxMemOdds }) => ({
        betContent: rewardName,
        odds: maxMemOdds,
      }));
      if (options.length < 2) return [];
      // Only an exact true counts as a win. When neither option wins, the result is undefined,
      // which breaks a run.
      const winnerOf: SidePair["winnerOf"] = (drawn) =>
        options.find(
          ({ betContent }) => judge(type, code, betContent, { numbers: drawn, signs: [] }) === true,
        )?.betContent;
      return { playwayCode: code, playwayName: title, options, winnerOf };
    });
  });
};

/** Results that have come at least three times in a row, the longest rows first. */
export function longDragons(
  now: number,
  sidesOf: (type: LotteryTypeCode) => SidePair[],
  lotteryCode = "",
): LongQueueRecord[] {
  const found = lotteries
    .filter((lottery) => lottery.isSupportChangLong === 1)
    .filter((lottery) => !lotteryCode || lottery.lotteryCode === lotteryCode)
    .flatMap((lottery) => {
      const latest = drawnIndex(lottery, now);
      const draws = Array.from({ length: longest }, (_, back) =>
        drawNumbers(lottery, latest - back),
      );
      return sidesOf(lottery.lotteryTypeCode).flatMap(({ winnerOf, options, ...play }) => {
        const results = draws.map(winnerOf);
        // Index 0 is the newest draw, so the first different result ends the run: 大 大 大 大 小 gives
        // 4, and -1 means that all 30 agree.
        const end = results.findIndex((result) => result !== results[0]);
        const issueCount = end === -1 ? results.length : end;
        // A newest draw without a winner makes no run, even if undefined repeats.
        if (issueCount < shortest || !results[0]) return [];
        return {
          lotteryCode: lottery.lotteryCode,
          lotteryName: lottery.lotteryName,
          ...play,
          // Until its numbers are known, the row still stands before the period just closed.
          currentPeriodsNumber: period(lottery, latest + 1, now).periodsNumber,
          currentResult: results[0],
          issueCount,
          betOptions: [...options],
          nextPeriodsStartTime: wallClock(drawInstant(lottery, latest + 1)),
        };
      });
    });
  return found.sort((a, b) => Number(b.issueCount) - Number(a.issueCount));
}
