import { useState } from "react";
import { needPendConfig } from "@/domain/exchange/pendConfig";
import { useTradePassword } from "@/domain/money/useTradePassword";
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
  dispatch(getUserBalance()).catch(() => undefined);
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
export function useSelling(data: SellingData) {
  const { methods, limits = {} } = data;
  const balance = useBalance();
  const [amount, setAmount] = useState("");
  const [seen, setSeen] = useState(data);
  const [choices, setChoices] = useState(() => settledChoices(methods, {}));
  if (seen !== data) {
    setSeen(data);
    setChoices(settledChoices(methods, choices));
  }
  const choose = ({ code }: SellMethod, choice: Choice) =>
    setChoices((now) => ({ ...now, [code]: choice }));

  const accounts = soldAccounts(methods, choices);
  const { press, isSending } = useTradePassword<NewWithdrawal>({
    check: () => sellFault(amount, limits, accounts),
    ...saleOrder(amount, accounts),
    fee: shownFee(data.fee, amount).text,
    done: (order) =>
      order?.orderNo
        ? NavigationUtil.replace("PendWithdrawalRecord", { orderNo: order.orderNo }, "PendView")
        : NavigationUtil.replace("PayOrWithdrawal", recentRecords("withdrawal"), "PendView"),
  });

  return {
    ...data,
    limits,
    balance,
    amount,
    choices,
    isSending,
    setAmount: (typed: string) => setAmount(wholeAmount(typed, limits)),
    sellMost: () => {
      if (balance != null) setAmount(mostAmount(balance, limits));
    },
    /** False: the method has no account that can be used. */
    toggle: (method: SellMethod): boolean => {
      const choice = toggledChoice(method, choices[method.code]);
      if (choice) choose(method, choice);
      return choice !== undefined;
    },
    /** Takes another account of the method, and leaves it on or off. */
    pick: (method: SellMethod, accountId: Choice["accountId"]) =>
      choose(method, { ...choices[method.code], accountId }),
    sell: press,
  };
}

export type Selling = ReturnType<typeof useSelling>;
