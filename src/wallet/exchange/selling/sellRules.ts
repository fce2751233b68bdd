import {
  type Amount,
  cutDecimals,
  isBelow,
  movable,
  roundDecimals,
  times,
} from "@/common/logic/decimal";
import { same } from "@/common/logic/isOn";
import { wholeMoney } from "@/common/logic/money";
import { amount as amountShape } from "@/common/logic/shape";
import { foreignCurrency } from "@/domain/payout/accounts";
import { drawAmount, francoDrawalCount } from "@/domain/payout/fee";
import type { BankCard, DrawFee, SellerConfig, WithdrawalWallet } from "@/net/catalogue";
import { type Payee, payeesOf } from "../../withdrawal/payee";
import { methodsOf, pendSupportRechargeType, type ReceivingMethod, splitCodes } from "../methods";

/** A way to be paid, with the member's accounts for it. */
export interface SellMethod extends ReceivingMethod {
  accounts: Payee[];
  /** How many cards the member has, those in other currencies too. */
  boundCards: number;
}

/**
 * What the operator and the platform both let this member use, in the operator's order and words.
 * Buyers pay cards in yuan, and wallets by their code.
 */
export const offeredMethods = (
  operators: readonly ReceivingMethod[],
  { supportAccTypes }: SellerConfig,
  held: { cards: readonly BankCard[]; wallets: readonly WithdrawalWallet[] },
): SellMethod[] =>
  methodsOf(operators.map(({ code }) => code))
    .filter(({ code }) => splitCodes(supportAccTypes).some((allowed) => same(allowed, code)))
    .map((method) => ({
      ...method,
      label: operators.find(({ code }) => same(code, method.code))?.label || method.label,
      accounts: payeesOf(method.code, {
        cards: held.cards.filter(({ currencyType }) => !foreignCurrency(currencyType)),
        wallets: held.wallets.filter(({ receiveAddressQrcode }) => receiveAddressQrcode),
      }),
      boundCards: held.cards.length,
    }));

export interface Choice {
  /** The member doesn't want to be paid this way. */
  isOff?: boolean;
  accountId?: Payee["id"];
}

/** By the code of the method. */
export type Choices = Partial<Record<string, Choice>>;

const firstUsable = ({ accounts }: SellMethod) => accounts.find(({ isInReview }) => !isInReview);

/** The account that was chosen, also while it waits for its review. */
const chosenAccount = ({ accounts }: SellMethod, choice: Choice | undefined) =>
  accounts.find(({ id }) => choice?.accountId !== undefined && same(id, choice.accountId));

/** The one that the method would pay to now, if it is on. */
export const shownAccount = (method: SellMethod, choice: Choice | undefined) =>
  chosenAccount(method, choice) ?? firstUsable(method);

/**
 * The choices once accounts have been loaded: one whose account has gone goes, too, all others stay.
 * Only a method without an account gets one by itself, unless the member has turned it off. One that
 * waits for its review keeps its place: no other is paid in its stead. A list that came empty ends no
 * choice: the next may hold the account again.
 */
export const settledChoices = (methods: readonly SellMethod[], before: Choices): Choices => ({
  ...before,
  ...Object.fromEntries(
    methods.map((method) => {
      const choice = before[method.code];
      const account = choice?.isOff ? chosenAccount(method, choice) : shownAccount(method, choice);
      return [method.code, { isOff: choice?.isOff, accountId: account?.id ?? choice?.accountId }];
    }),
  ),
});

/** The choice after a press on the method; nothing while it has no account that may be paid to. */
export function toggledChoice(method: SellMethod, choice: Choice | undefined): Choice | undefined {
  // What is turned on again is the account that was on before.
  const account = shownAccount(method, choice);
  if (!account || account.isInReview) return undefined;
  return isSelected(choice) ? { ...choice, isOff: true } : { accountId: account.id };
}

export const isSelected = (choice: Choice | undefined): boolean =>
  !choice?.isOff && choice?.accountId !== undefined;

/** Where buyers may pay, as the order carries it. */
export const soldAccounts = (methods: readonly SellMethod[], choices: Choices) =>
  pendSupportRechargeType.flatMap(({ code }) => {
    const method = methods.find((one) => same(one.code, code));
    const choice = choices[code];
    const account = method && isSelected(choice) ? chosenAccount(method, choice) : undefined;
    return account && !account.isInReview ? [{ wgdAccId: account.id, wgdAccType: code }] : [];
  });

/** A bound that the platform leaves out holds nobody back. */
const bound = (limit: Amount): Amount => amountShape.fit(limit);

/** Whole yuan from what is typed, no more than the member may sell at once. */
export function wholeAmount(typed: string, { maxMoney }: SellerConfig): string {
  const whole = wholeMoney(typed);
  const most = bound(maxMoney);
  return whole && most !== undefined && isBelow(most, whole) ? cutDecimals(most, 0) : whole;
}

/** The most that the balance allows at once, as text of a whole number. */
export const mostAmount = (balance: Amount, limits: SellerConfig): string =>
  wholeAmount(movable(balance), limits);

export function sellFault(
  amount: string,
  limits: SellerConfig,
  accounts: readonly unknown[],
): string | undefined {
  const least = bound(limits.minMoney);
  const most = bound(limits.maxMoney);
  if (amount === "") return "请输入出售金额";
  if (least !== undefined && isBelow(amount, least)) return `出售金额不应少于${least}元`;
  if (most !== undefined && isBelow(most, amount)) return `出售金额不应超过${most}元`;
  if (accounts.length === 0) return "请选择出款方式";
  return undefined;
}

/** The fee as it is shown. Where no withdrawals are counted as free, none is taken: it is struck. */
export function shownFee(fee: DrawFee, amount: string): { text: string; isStruck: boolean } {
  const strategy = fee.drawFeeStrategy;
  const free = francoDrawalCount(fee);
  if (free) return { text: "0", isStruck: false };
  const text = !strategy
    ? "0"
    : same(strategy.feeType, 1)
      ? String(strategy.feeValue ?? 0)
      : roundDecimals(drawAmount(strategy, amount));
  return { text, isStruck: free === undefined };
}

/** Whether this sale costs nothing. A share of no amount is 0, too, but promises nothing. */
export function isFreeNow(fee: DrawFee, amount: string): boolean {
  const { text, isStruck } = shownFee(fee, amount);
  return isStruck || (amount !== "" && Number(text) === 0);
}

/** What the platform adds for the seller. */
export const sellerBonus = (amount: string, { giveMoneyScale }: SellerConfig): string =>
  roundDecimals(times(amount, times("0.01", giveMoneyScale)));
