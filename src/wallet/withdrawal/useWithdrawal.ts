/*
 * Holds the state of the withdrawal form and derives the rest from it on each render. The entry,
 * the loaded data and the last shown choice give the kind and the account; these give the range,
 * the checks and the order. Pressing submit hands over to `useTradePassword`, which is given the
 * check, the order, the terms and what to do afterwards. Changes made through the returned
 * handlers first clear the submitted mark.
 */
import { useState } from "react";
import { isTooMuch } from "@/common/logic/decimal";
import { isOn } from "@/common/logic/isOn";
import { askConfirm } from "@/common/overlay/Confirm";
import { withMask } from "@/common/overlay/RT";
import { refreshBalance } from "@/domain/money/sendMoney";
import { offerTradePassword } from "@/domain/money/tradePassword";
import { useTradePassword } from "@/domain/money/useTradePassword";
import { isMultiWallet } from "@/domain/payout/accounts";
import { dueFee } from "@/domain/payout/fee";
import { feeFault } from "@/domain/payout/feeFault";
import { missingTurnover } from "@/domain/payout/turnover";
import type { NewWithdrawal } from "@/net/catalogue";
import { useBalance } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { useAppSelector } from "@/store";
import { useTranslateText } from "@/store/config/read";
import { isPromotion } from "@/store/member";
import { showProgress } from "../progress/showProgress";
import { withdrawalFault } from "./check";
import { amountRange } from "./limits";
import {
  refreshLimits,
  refreshWallets,
  type WithdrawalData,
  type WithdrawalProgress,
} from "./loadWithdrawal";
import {
  needsPayee,
  type Payee,
  type PayoutKind,
  payeeState,
  payeesOf,
  payoutKind,
  shownPayee,
  type WithdrawalEntry,
} from "./payee";
import { useBinding } from "./useBinding";
import { withdrawalOrder } from "./withdrawalOrder";

/** Kind and account, which stay as they are shown when the data are loaded again. */
function usePayee(entry: WithdrawalEntry, data: WithdrawalData) {
  // Starts from the account that the entry asks for; the code is filled in by the first render.
  const [shown, setShown] = useState<{ code?: PayoutKind["code"]; id?: Payee["id"] }>({
    id: entry.withdrawalWalletId,
  });
  const kind = payoutKind(entry, data.wallets, shown.code);
  const payees = payeesOf(kind.code, data);
  const { bound, leaveToBind, keepShown } = useBinding(payees);
  // A newly bound account comes first. `useBinding` reports it once and then forgets it, so it has
  // to reach `shown` in this same render or it would be lost.
  const payee = bound ?? shownPayee(payees, shown.id, isMultiWallet(entry.code));
  // With no account found, the old id is kept, so a later load that contains it can show it again.
  const next = { code: kind.code, id: payee?.id ?? shown.id };
  // Setting state while rendering makes React render again at once; the comparison is what ends
  // that loop.
  if (next.code !== shown.code || next.id !== shown.id) setShown(next);
  return {
    kind,
    payees,
    payee,
    // Also drops a pending binding, which could otherwise replace this choice as soon as the new
    // account loads.
    choose: ({ id }: Payee) => {
      setShown({ ...next, id });
      keepShown();
    },
    bindAnother: () => {
      leaveToBind();
      NavigationUtil.goPage("Bindcard", kind);
    },
    keepShown,
  };
}

/**
 * Asked only when switching on: the toggle skips it while `isMtzc` holds, and any answer but
 * `true` leaves the switch off.
 */
const askForMtzc = () =>
  askConfirm({
    title: "免提直充提示",
    text: "直接将提现金额充值回账户余额，不会提现至您的收款账户，请确认",
    confirmText: "确认",
    cancelText: "取消",
  });

/** What the withdrawal form shows and does. */
export function useWithdrawal(
  entry: WithdrawalEntry,
  data: WithdrawalData,
  page: WithdrawalProgress,
) {
  const balance = useBalance();
  const amountWord = useTranslateText().amount.name;
  const offersMtzc = useAppSelector((state) => isOn(state.App.serviceConfig.is_open_mtzc));
  const { kind, payees, payee, choose, bindAnother, keepShown } = usePayee(entry, data);
  const [amount, setAmount] = useState("");
  const [wantsMtzc, setWantsMtzc] = useState(false);
  const [isSubmitted, setIsSubmitted] = useState(false);

  const withAccount = needsPayee(entry);
  // The wish alone is not enough. It stays set when the offer ends, and `check` relies on that to
  // notice the change.
  const isMtzc = offersMtzc && wantsMtzc;
  // An aggregate entry is sent under its own code, while `kind.code` still picks the accounts to
  // show.
  const withdrawalType = isMultiWallet(entry.code) ? entry.code : (kind.code ?? "");
  const range = amountRange(data.limits, {
    code: withdrawalType,
    currencyType: payee?.currencyType,
    isMtzc,
  });
  const missing = missingTurnover(data.turnover);
  // Falls back to the wallets already loaded when the refresh brings none.
  const reloadPayees = async () =>
    payeesOf(kind.code, { ...data, wallets: (await refreshWallets(page)) ?? data.wallets });
  /** One in review may have been approved since. */
  const payeeNow = async () => {
    // Only an account in review costs a request. If the fresh list no longer has it, the result is
    // `undefined`.
    if (!payee?.isInReview) return payee;
    const held = await withMask("加载中", reloadPayees);
    return held.find(({ id }) => id === payee.id);
  };

  const { press, isSending } = useTradePassword<NewWithdrawal>({
    check: async () => {
      // Compares with `false`, so a password state that isn't known yet doesn't stop the order
      // here.
      if (data.hasPassword === false) {
        await offerTradePassword();
        return false;
      }
      if (wantsMtzc && !offersMtzc) {
        // What was to stay on the platform would be paid out.
        setWantsMtzc(false);
        return "免提直充已关闭，请核对后再提交";
      }
      const fault = withdrawalFault({
        amount,
        balance,
        range,
        missingTurnover: isPromotion() ? 0 : missing,
        payee: withAccount ? payeeState(await payeeNow()) : "ready",
        amountWord,
      });
      // Settled bets or the operator may have changed what it goes by: the form then shows that.
      if (fault) refreshLimits(page);
      // The balance is fetched again only when the amount exceeds the one held here, since that
      // one may be out of date.
      if (isTooMuch(amount, balance)) refreshBalance();
      // The fee is looked at only once the form has no fault; the due fee goes in as a function,
      // to be worked out for the fee it is called with.
      return fault ?? feeFault(data.fee, (fee) => dueFee(fee, amount), page.retry);
    },
    ...withdrawalOrder({
      withdrawalType,
      withdrawalAccId: withAccount ? payee?.id : undefined,
      isMtzc: isMtzc ? "1" : undefined,
      amount,
    }),
    terms: [dueFee(data.fee, amount), withAccount && payee?.id, isMtzc, page.error != null],
    done: (record) => {
      setIsSubmitted(true);
      showProgress("withdrawal", record?.withdrawalRecordId);
    },
    refused: page.retry,
  });

  /** What has been submitted is what stood there before. */
  const changing =
    <Args extends unknown[]>(change: (...args: Args) => unknown) =>
    (...args: Args) => {
      // Runs before the change itself, so the mark is gone even while an asynchronous change, such
      // as the recharge question, is still waiting.
      setIsSubmitted(false);
      return change(...args);
    };

  return {
    data,
    reloadPayees,
    balance,
    kind,
    payees,
    payee,
    choose: changing(choose),
    bindAnother: changing(bindAnother),
    needsPayee: withAccount,
    amount,
    setAmount: changing((typed: string) => {
      keepShown();
      setAmount(typed);
    }),
    range,
    missingTurnover: missing,
    offersMtzc,
    isMtzc,
    toggleMtzc: changing(async () => setWantsMtzc(!isMtzc && (await askForMtzc()) === true)),
    isSending,
    isSubmitted,
    submit: () => {
      // Ends a pending binding first, so a new account can't take the place of the shown one
      // during submission.
      keepShown();
      return press();
    },
  };
}

export type WithdrawalModel = ReturnType<typeof useWithdrawal>;
