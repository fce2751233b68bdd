import { same } from "@/common/logic/isOn";
import { CurrencyTable } from "@/domain/money/currencies";
import { MULTI_WALLET_TYPE } from "@/domain/money/payWallets";
import {
  type BindableWallet,
  getMultiWalletWithdrawWallets,
  walletByType,
} from "@/domain/money/walletRules";
import type { WithdrawType } from "@/domain/money/withdrawTypes";
import type { WithdrawalWallet } from "@/net/catalogue";

/**
 * The accounts that members take money out on: bank cards and wallets. Each screen works on one kind
 * of them, named by its code.
 */

/** The aggregate kind stands for every outside wallet that can be bound. */
export const isMultiWallet = (code: unknown): boolean => same(code, MULTI_WALLET_TYPE);

/** 1010 pays to bank cards too, within the bounds of the order exchange. */
export const isBankKind = (code: unknown): boolean => same(code, 2) || same(code, 1010);

export const isUsdtKind = (code: unknown): boolean =>
  same(code, 10) || walletByType(code)?.currencyType === "USDT";

/** Alipay and WeChat accounts have a code that payers scan. */
export const hasPayeeCode = (code: unknown): boolean => same(code, 20) || same(code, 30);

export const getWalletAddName = (code: unknown): string =>
  hasPayeeCode(code) ? "收款账号" : "收款地址";

const names: Partial<Record<string, string>> = {
  2: "银行卡",
  1010: "银行卡",
  10: "虚拟币钱包",
  20: "支付宝",
  30: "微信",
  590: "支付宝钱包",
};

/** What the withdrawal screen calls a kind; `walletName` is what everybody else does. */
export const getCurrWalletName = (code: unknown): string =>
  names[String(code)] ?? fullWalletName(code);

/** The full name of an outside wallet. */
export function fullWalletName(code: unknown): string {
  const wallet = walletByType(code);
  return wallet ? (wallet.nameDesInCn ?? `${wallet.nameInCn}钱包`) : "";
}

/** A wallet of the member's, with the outside wallet that it is kept at where many may be. */
export type HeldWallet = WithdrawalWallet & { wallet?: BindableWallet };

/** The member's wallets of a kind: those of the aggregate kind in the operator's order. */
export function getcurrWalletList(
  held: readonly WithdrawalWallet[],
  code: unknown,
  types: readonly WithdrawType[],
): HeldWallet[] {
  const of = (type: unknown) => held.filter(({ walletType }) => same(walletType, type));
  if (!isMultiWallet(code)) return of(code);
  return getMultiWalletWithdrawWallets(types).flatMap((wallet) =>
    of(wallet.walletType)
      .filter(({ withdrawalWalletId }) => withdrawalWalletId)
      .map((one) => ({ ...one, wallet })),
  );
}

/** "新台币" or "泰铢" for a bank that doesn't pay in yuan. */
export const foreignCurrency = (currencyType?: string): string =>
  currencyType === "TWD" || currencyType === "THB"
    ? (CurrencyTable[currencyType]?.currencyCnName ?? "")
    : "";

/** The name of a bank, marked where it doesn't pay in yuan. */
export function markedBankName({
  bankName,
  currencyType,
}: {
  bankName: string;
  currencyType?: string;
}): string {
  const currency = foreignCurrency(currencyType);
  return currency ? `${bankName}(${currency}${currencyType})` : bankName;
}

export const usdtNetwork = ({ coinType, protocolName }: WithdrawalWallet): string =>
  [coinType, protocolName].filter(Boolean).join("-");

/** How many more cards the operator lets a member bind; nothing where no limit is set. */
export const cardsLeft = (most: number | undefined, bound: number): number | undefined =>
  most === undefined ? undefined : Math.max(0, most - bound);

export const reviewNotice =
  "您好，为了保证您账号资金的安全，平台会对您的提现账号进行审核，审核通过后才能进行提现";
