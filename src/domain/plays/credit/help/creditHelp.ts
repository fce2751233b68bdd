import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import { k3Words } from "../../k3Words";
import { k3Help } from "./k3";
import { markSixHelp } from "./lhc";
import { pcddHelp } from "./pcdd";
import { pk10Help } from "./pk10";
import { sscHelp } from "./ssc";
import { threeDigitHelp } from "./threeDigits";
import { twoZoneHelp } from "./twoZones";
import type { CreditHelp, RuleText } from "./types";
import { x11x5Help } from "./x11x5";
import { zhishuHelp } from "./zhishu";

const texts: Record<LotteryTypeCode, () => CreditHelp> = {
  SSC: sscHelp,
  K3: () => k3Help(k3Words()),
  PK10: pk10Help,
  "11X5": x11x5Help,
  LHC: () => markSixHelp("LHC"),
  LSC: () => markSixHelp("LSC"),
  PCDD: pcddHelp,
  PL3: threeDigitHelp,
  "3D": threeDigitHelp,
  SSQ: () => twoZoneHelp("SSQ"),
  DLT: () => twoZoneHelp("DLT"),
  ZHISHU: zhishuHelp,
};

/** The rule texts of a lottery type's credit plays. */
export const creditHelp = (lotteryTypeCode: LotteryTypeCode): CreditHelp =>
  texts[lotteryTypeCode]();

/** The text of one play: its own, or the one that plays of another number share. */
export const ruleOf = (help: CreditHelp, code: string): RuleText | undefined =>
  help[code] ?? help[code.replace(/\d+/g, "#")];
