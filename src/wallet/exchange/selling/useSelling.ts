/*
 * Loads what a sale is reckoned from and holds the state of its form: the amount, the choice of
 * account for each method, and the method an account is being bound for. `loadSelling` gathers the
 * data, and `useSelling` fits the member's choices to each new load. From both it derives the
 * accounts that the order, its check and its terms share.
 */
import { useState } from "react";
import type { PageProgress } from "@/common/ui/usePage";
import { needPendConfig } from "@/domain/exchange/pendConfig";
import { openWithTradePassword } from "@/domain/money/tradePassword";
import { useTradePassword } from "@/domain/money/useTradePassword";
import { feeFault } from "@/domain/payout/feeFault";
import { loadAccounts } from "@/domain/payout/loadAccounts";
import {
  APIgetAmountLimit,
  APIgetDrawFeeStrategy,
  ApigetMemberDama,
  ApimathWrgdWithdrawConfig,
  type NewWithdrawal,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useBalance } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { dispatch } from "@/store";
import { getUserBalance, getUserInfo } from "@/store/user/operations";
import { useBinding } from "../../withdrawal/useBinding";
import { recentRecords } from "../RecordsLink";
import { saleOrder } from "./saleOrder";
import {
  type Choice,
  mostAmount,
  offeredMethods,
  type SellMethod,
  sellFault,
  settledChoices,
  shownFee,
  soldAccounts,
  toggledChoice,
  wholeAmount,
} from "./sellRules";

/** All that the form is reckoned from. Without `limits` the member may not sell. */
export async function loadSelling() {
  // Not awaited, and a failure is swallowed: a slow or failed balance neither delays nor ends the
  // loading.
  dispatch(getUserBalance()).catch(() => undefined);
  // The calls run side by side, and one rejection rejects the whole load. The last one,
  // `getUserInfo`, is waited for too, though its result gets no name.
  const [settings, accounts, turnover, fee, perDay, limits] = await Promise.all([
    needPendConfig(),
    loadAccounts(),
    ApigetMemberDama().then(dataOf),
    APIgetDrawFeeStrategy().then(dataOf),
    APIgetAmountLimit().then(dataOf),
    ApimathWrgdWithdrawConfig({}).then(dataOf),
    dispatch(getUserInfo()),
  ]);
  return {
    limits,
    modes: settings.isSplit ?? [],
    methods: offeredMethods(settings.supportPayType ?? [], limits ?? {}, accounts),
    turnover: turnover ?? {},
    fee: fee ?? {},
    perDay: perDay?.everyDayWithdrawalTimes ?? 0,
  };
}

export type SellingData = Awaited<ReturnType<typeof loadSelling>>;

/** What the member sells, and where buyers may pay. */
export function useSelling(data: SellingData, page: PageProgress) {
  const { methods, limits = {} } = data;
  const balance = useBalance();
  const [amount, setAmount] = useState("");
  const [seen, setSeen] = useState(data);
  const [choices, setChoices] = useState(() => settledChoices(methods, {}));
  // Setting state while rendering makes React render again before the children are drawn, so no
  // old choice is shown against new accounts. `setSeen` ends the loop: the next pass finds the
  // same `data`.
  if (seen !== data) {
    setSeen(data);
    setChoices(settledChoices(methods, choices));
  }
  /** Takes another account of the method, and leaves it on or off. */
  const pick = (method: SellMethod, accountId: Choice["accountId"]) =>
    setChoices((now) => ({ ...now, [method.code]: { ...now[method.code], accountId } }));

  const [bindingFor, setBindingFor] = useState<SellMethod["code"]>();
  // Looked up by code on each render, since a new load brings new method objects with other
  // accounts.
  const bindingMethod = methods.find(({ code }) => code === bindingFor);
  const { bound, leaveToBind, keepShown } = useBinding(bindingMethod?.accounts ?? []);
  // Bound for this sale: the method is on, as soon as the account may be paid to.
  if (bindingMethod && bound) {
    setChoices((now) => ({ ...now, [bindingMethod.code]: { accountId: bound.id } }));
  }
  // Wraps an action so that `keepShown` runs before it; arguments and result pass through
  // unchanged.
  const goingOn =
    <Args extends unknown[], Result>(act: (...args: Args) => Result) =>
    (...args: Args) => {
      keepShown();
      return act(...args);
    };

  const accounts = soldAccounts(methods, choices);
  // `feeFault` is asked only when `sellFault` finds nothing. It gets the fee as JSON, so text and
  // strike both count when fees are compared.
  const { press, isSending } = useTradePassword<NewWithdrawal>({
    check: () =>
      sellFault(amount, limits, accounts) ??
      feeFault(data.fee, (fee) => JSON.stringify(shownFee(fee, amount)), page.retry),
    ...saleOrder(amount, accounts),
    terms: [shownFee(data.fee, amount), accounts, page.error != null],
    // An answer without an order number leads to the recent withdrawals instead of a single order.
    done: (order) =>
      order?.orderNo
        ? NavigationUtil.replace("PendWithdrawalRecord", { orderNo: order.orderNo }, "PendView")
        : NavigationUtil.replace("PayOrWithdrawal", recentRecords("withdrawal"), "PendView"),
    refused: page.retry,
  });

  // `limits` comes after the spread, so that the `{}` put in for missing limits replaces the
  // undefined in `data`.
  return {
    ...data,
    limits,
    balance,
    amount,
    choices,
    isSending,
    setAmount: goingOn((typed: string) => setAmount(wholeAmount(typed, limits))),
    sellMost: goingOn(() => {
      // An unknown balance leaves the amount as it is; a balance of 0 still goes through
      // `mostAmount`.
      if (balance != null) setAmount(mostAmount(balance, limits));
    }),
    /** False: the method has no account that can be used. */
    toggle: goingOn((method: SellMethod): boolean => {
      // Reckoned outside the updater because the caller needs the answer at once.
      const choice = toggledChoice(method, choices[method.code]);
      if (choice) setChoices((now) => ({ ...now, [method.code]: choice }));
      return choice !== undefined;
    }),
    pick: goingOn(pick),
    bindAnother: (method: SellMethod) => {
      setBindingFor(method.code);
      leaveToBind();
      openWithTradePassword("Bankcard", { code: method.code, name: method.label });
    },
    sell: goingOn(press),
  };
}

export type Selling = ReturnType<typeof useSelling>;
