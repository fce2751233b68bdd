import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import { sameRule } from "@/domain/plays/credit/help/lhc";
import { creditPlayTables } from "@/domain/plays/credit/tables";

const known = new Map<string, Map<string, string>>();

/** Credit codes by the official ones: ZHENGMATE3@XY by ZMT3. */
function codesOf(type: LotteryTypeCode): Map<string, string> {
  const codes = new Map<string, string>();
  for (const { picker } of creditPlayTables(type) ?? []) {
    for (const { code } of picker.pickerTitle) {
      const official = sameRule[code] ?? sameRule[code.replace(/\d+/g, "#")];
      const numbers = code.match(/\d+/g) ?? [];
      const open = official?.match(/#/g)?.length ?? 0;
      const last = numbers.slice(numbers.length - open);
      if (official)
        codes.set(
          official.replace(/#/g, () => last.shift() ?? ""),
          code,
        );
    }
  }
  return codes;
}

/** The code under which credit play has an official play; the same one where it hasn't. */
export function creditCode(type: LotteryTypeCode, playwayCode: string): string {
  if (type !== "LHC" && type !== "LSC") return playwayCode;
  const codes = known.get(type) ?? codesOf(type);
  known.set(type, codes);
  return codes.get(playwayCode) ?? playwayCode.replace(/^(\d+)HX$/, "HEXIAO_ZHONG_$1@XY");
}
