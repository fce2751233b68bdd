import { rebateEnd } from "@/domain/betting/odds";
import type { CreditOption, CreditPickConfig, CreditPicker } from "@/domain/plays/credit/types";
import type { MemRewardSeekBarVo } from "@/net/catalogue";

/** The server's odds by play code and odds code. */
export type OddsTable = ReadonlyMap<string, MemRewardSeekBarVo>;

export const noOdds: OddsTable = new Map();

/** The answer has a list of records under "SSC:WW". */
export const oddsTable = (
  answer: Record<string, readonly MemRewardSeekBarVo[] | null>,
  lotteryTypeCode: string,
): OddsTable =>
  new Map(
    Object.entries(answer).flatMap(([key, records]) => {
      const playwayCode = key.slice(lotteryTypeCode.length + 1);
      return (records ?? []).map(
        (record) => [`${playwayCode}:${record.rewardCode}`, record] as const,
      );
    }),
  );

/**
 * Under which codes an option's odds stand. Where several options make a bet, they are those of the
 * picker, or of all results that the play pays: 三中二 has two.
 */
function oddsCodes(picker: CreditPicker, option: CreditOption): string[] {
  if (picker.oddsCode) return [picker.oddsCode];
  return (picker.ballList ? picker.labelList : [option]).map(({ oddsCode }) => oddsCode);
}

/** The odds to show on an option. */
export const recordsOf = (
  odds: OddsTable,
  picker: CreditPicker,
  option: CreditOption,
): MemRewardSeekBarVo[] =>
  oddsCodes(picker, option).flatMap((code) => odds.get(`${picker.code}:${code}`) ?? []);

/** The odds that a bet on the option is made at: the first of several. */
export const recordOfBet = (
  odds: OddsTable,
  picker: CreditPicker,
  option: CreditOption,
): MemRewardSeekBarVo | undefined => odds.get(`${picker.code}:${oddsCodes(picker, option)[0]}`);

/** The end of the rebate slider, in tenths of a percent; nothing where no option has odds. */
export function rebateLimit(
  odds: OddsTable,
  { pickerTitle }: CreditPickConfig,
): number | undefined {
  for (const picker of pickerTitle) {
    for (const option of picker.labelList) {
      const [record] = recordsOf(odds, picker, option);
      if (record) return rebateEnd(record);
    }
  }
  return undefined;
}
