import { type Amount, cutDecimals, isBelow, Subtr } from "@/common/logic/decimal";
import { same } from "@/common/logic/isOn";
import type { Turnover } from "@/net/catalogue";

/** What still has to be staked before money may leave, with five decimals; "0" when nothing. */
export const missingTurnover = ({ needDamaValue, latestDamaValue }: Turnover): string =>
  isBelow(latestDamaValue, needDamaValue)
    ? cutDecimals(Subtr(needDamaValue, latestDamaValue), 5)
    : "0";

/** As the operator wants it shown: mode 1 in whole yuan, rounded up. */
export const shownTurnover = (missing: Amount, mode: unknown): string =>
  same(mode, 1) ? String(Math.ceil(Number(missing))) : String(missing);
