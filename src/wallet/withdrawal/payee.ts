import { isOn, same } from "@/common/logic/isOn";
import { getMultiWallets, walletByType } from "@/domain/money/walletRules";
import {
  foreignCurrency,
  getCurrWalletName,
  isBankKind,
  isMultiWallet,
  usdtNetwork,
} from "@/domain/payout/accounts";
import type { BankCard, WithdrawalWallet } from "@/net/catalogue";

/** Which kind of account the screen was opened for; for the aggregate one perhaps which wallet. */
export interface WithdrawalEntry {
  code: string;
  name: string;
  walletType?: string | number;
  withdrawalWalletId?: string | number;
}

/** A kind of account that money can go to; the aggregate one is always one of its wallets. */
export interface PayoutKind {
  /** Missing where no wallet fits. */
  code?: string | number;
  name: string;
}

/** An account as the form and its picker show it. */
export interface Payee {
  id: string | number;
  name: string;
  number: string;
  isInReview: boolean;
  /** Of a bank card. */
  bankCode?: string;
  currencyType?: string;
}

const defaultFirst = (wallets: readonly WithdrawalWallet[]): WithdrawalWallet[] =>
  [...wallets].sort((a, b) => Number(isOn(b.isDefault)) - Number(isOn(a.isDefault)));

/** `shown`: the kind that the screen has shown so far, which it keeps. */
export function payoutKind(
  entry: WithdrawalEntry,
  wallets: readonly WithdrawalWallet[],
  shown?: PayoutKind["code"],
): PayoutKind {
  const { code, name, walletType } = entry;
  if (!isMultiWallet(code)) return { code, name: same(code, 1010) ? "银行卡" : name };
  const offered = getMultiWallets();
  const ofType = (type: unknown) => offered.find((wallet) => same(wallet.walletType, type));
  const approved = defaultFirst(wallets).find(
    (wallet) => isOn(wallet.isApproveSuc) && ofType(wallet.walletType),
  );
  const wanted = walletType || shown;
  const kind = wanted ? ofType(wanted) : (ofType(approved?.walletType) ?? offered[0]);
  return { code: kind?.walletType, name: kind?.nameInCn ?? "钱包" };
}

const walletTitle = (wallet: WithdrawalWallet): string => {
  const name = same(wallet.walletType, 10)
    ? usdtNetwork(wallet)
    : getCurrWalletName(wallet.walletType);
  return isOn(wallet.isDefault) ? `${name}(默认)` : name;
};

const cardTitle = ({ bankName, currencyType }: BankCard): string => {
  const currency = foreignCurrency(currencyType);
  return currency ? `${bankName}(${currency})` : bankName;
};

/** The accounts that a kind can be paid to, the default one first. */
export const payeesOf = (
  code: PayoutKind["code"],
  held: { cards: readonly BankCard[]; wallets: readonly WithdrawalWallet[] },
): Payee[] =>
  isBankKind(code)
    ? held.cards.map((card) => ({
        id: card.bankcardId,
        name: cardTitle(card),
        number: card.bankcardNo,
        isInReview: false,
        bankCode: card.bankCode,
        currencyType: card.currencyType,
      }))
    : defaultFirst(held.wallets)
        .filter(({ walletType }) => same(walletType, code))
        .map((wallet) => ({
          id: wallet.withdrawalWalletId,
          name: walletTitle(wallet),
          number: wallet.receiveAddress,
          isInReview: !isOn(wallet.isApproveSuc),
        }));

/**
 * The account that the form shows: the one shown so far, while it is still there. A wallet of the
 * aggregate kind that has gone is replaced by none, so that the member chooses.
 */
export function shownPayee(
  payees: readonly Payee[],
  shown: Payee["id"] | undefined,
  isMulti: boolean,
): Payee | undefined {
  const held = payees.find(({ id }) => same(id, shown));
  if (held || (isMulti && shown !== undefined)) return held;
  return payees.find(({ isInReview }) => !isInReview) ?? payees[0];
}

/** The first account that was not among those before. A new wallet is always in review at first. */
export const newPayee = (
  payees: readonly Payee[],
  before: readonly Payee["id"][],
): Payee | undefined => payees.find(({ id }) => !before.some((one) => same(one, id)));

/** Some wallets are paid without an account of the member's there. */
export const needsPayee = ({ code }: WithdrawalEntry): boolean =>
  isMultiWallet(code) || !walletByType(code)?.withoutAccount;

export type PayeeState = "ready" | "missing" | "inReview";

export const payeeState = (payee: Payee | undefined): PayeeState => {
  if (!payee) return "missing";
  return payee.isInReview ? "inReview" : "ready";
};
