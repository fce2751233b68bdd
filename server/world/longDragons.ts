import { findPlay } from "@/domain/plays/official/tables";
import type { LongQueueRecord } from "@/net/catalogue";
import { drawNumbers } from "./draws";
import { lotteries } from "./lotteries";
import { oddsOf } from "./odds";
import { drawInstant, drawnIndex, period, wallClock } from "./periods";
import { parity, size, type TwoSides, twoSides } from "./twoSides";

const shortest = 3;
const longest = 30;

const judges = [
  { judge: size, options: ["大", "小"] },
  { judge: parity, options: ["单", "双"] },
] as const;

/** Results that have come at least three times in a row, the longest rows first. */
export function longDragons(now: number, lotteryCode = ""): LongQueueRecord[] {
  const found = lotteries
    .filter((lottery) => lottery.isSupportChangLong === 1)
    .filter((lottery) => !lotteryCode || lottery.lotteryCode === lotteryCode)
    .flatMap((lottery) => {
      const type = lottery.lotteryTypeCode;
      const latest = drawnIndex(lottery, now);
      const draws = Array.from({ length: longest }, (_, back) =>
        drawNumbers(lottery, latest - back),
      );
      const bettable = (twoSides[type] ?? []).filter((figure) =>
        findPlay(type, undefined, figure.playwayCode),
      );
      return bettable.flatMap((figure: TwoSides) =>
        judges.flatMap(({ judge, options }) => {
          const results = draws.map((numbers) => judge(figure, numbers));
          const end = results.findIndex((result) => result !== results[0]);
          const issueCount = end === -1 ? results.length : end;
          if (issueCount < shortest) return [];
          const odds = oddsOf(type, figure.playwayCode);
          return {
            lotteryCode: lottery.lotteryCode,
            lotteryName: lottery.lotteryName,
            playwayCode: figure.playwayCode,
            playwayName: figure.playwayName,
            // Until its numbers are known, the row still stands before the period just closed.
            currentPeriodsNumber: period(lottery, latest + 1, now).periodsNumber,
            currentResult: results[0] ?? "",
            issueCount,
            betOptions: options.map((betContent) => ({
              betContent,
              odds: odds.find(({ rewardName }) => rewardName === betContent)?.maxMemOdds ?? 0,
            })),
            nextPeriodsStartTime: wallClock(drawInstant(lottery, latest + 1)),
          };
        }),
      );
    });
  return found.sort((a, b) => Number(b.issueCount) - Number(a.issueCount));
}
