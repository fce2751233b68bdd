import { same } from "@/common/logic/isOn";
import { walletByType } from "@/domain/money/walletRules";
import type { WithdrawType } from "@/domain/money/withdrawTypes";

export interface AccountRow {
  code: string;
  name: string;
  title: string;
}

/** Members pay each other on these, so the order exchange needs them. */
const exchangeKinds = ["2", "20", "30"];
/** They have no accounts of their own. */
const exchanges = ["1000", "1010"];

/** The kinds of account that the security centre leads to, in the operator's order. */
export function accountRows(types: readonly WithdrawType[]): AccountRow[] {
  const hasExchange = types.some(({ code, isEnabled }) => code === "1000" && isEnabled);
  return types
    .filter(({ code, isEnabled }) => isEnabled || (hasExchange && exchangeKinds.includes(code)))
    .filter(({ code }) => !exchanges.includes(code) && !walletByType(code)?.withoutAccount)
    .map(({ code, name }) => {
      const isNamedInFull = same(code, 2) || walletByType(code) !== undefined;
      return { code, name, title: `${name}${isNamedInFull ? "" : "钱包"}管理` };
    });
}
