import { useState } from "react";
import { isOn } from "@/common/logic/isOn";
import { askConfirm } from "@/common/overlay/Confirm";
import { useScreenReturn } from "@/common/ui/useScreenReturn";
import { offerTradePassword } from "@/domain/money/tradePassword";
import { useTradePassword } from "@/domain/money/useTradePassword";
import { isMultiWallet } from "@/domain/payout/accounts";
import { dueFee } from "@/domain/payout/fee";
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
import type { WithdrawalData } from "./loadWithdrawal";
import {
  needsPayee,
  newPayee,
  type Payee,
  type PayoutKind,
  payeeState,
  payeesOf,
  payoutKind,
  shownPayee,
  type WithdrawalEntry,
} from "./payee";
import { withdrawalOrder } from "./withdrawalOrder";

/**
 * Kind and account, which stay as they are shown when the data are loaded again. Only who has left to
 * bind another account wants that one in its place, once it is there and can be paid to. Whoever goes
 * on with the form instead means the account that it shows.
 */
function usePayee(entry: WithdrawalEntry, data: WithdrawalData) {
  const [shown, setShown] = useState<{ code?: PayoutKind["code"]; id?: Payee["id"] }>({
    id: entry.withdrawalWalletId,
  });
  /** Who is away to bind one; once they are back, the accounts that there were until then. */
  const [binding, setBinding] = useState<"away" | readonly Payee["id"][]>();
  const kind = payoutKind(entry, data.wallets, shown.code);
  const payees = payeesOf(kind.code, data);
  useScreenReturn(() => {
    if (binding === "away") setBinding(payees.map(({ id }) => id));
  });
  const bound = binding && binding !== "away" ? newPayee(payees, binding) : undefined;
  if (bound) setBinding(undefined);
  const payee = bound ?? shownPayee(payees, shown.id, isMultiWallet(entry.code));
  const next = { code: kind.code, id: payee?.id ?? shown.id };
  if (next.code !== shown.code || next.id !== shown.id) setShown(next);
  return {
    kind,
    payees,
    payee,
    choose: ({ id }: Payee) => {
      setShown({ ...next, id });
      setBinding(undefined);
    },
    bindAnother: () => {
      setBinding("away");
      NavigationUtil.goPage("Bindcard", kind);
    },
    keepShown: () => setBinding(undefined),
  };
}

const askForMtzc = () =>
  askConfirm({
    title: "免提直充提示",
    text: "直接将提现金额充值回账户余额，不会提现至您的收款账户，请确认",
    confirmText: "确认",
    cancelText: "取消",
  });

/** What the withdrawal form shows and does. */
export function useWithdrawal(entry: WithdrawalEntry, data: WithdrawalData) {
  const balance = useBalance();
  const amountWord = useTranslateText().amount.name;
  const offersMtzc = useAppSelector((state) => isOn(state.App.serviceConfig.is_open_mtzc));
  const { kind, payees, payee, choose, bindAnother, keepShown } = usePayee(entry, data);
  const [amount, setAmount] = useState("");
  const [wantsMtzc, setWantsMtzc] = useState(false);
  const [isSubmitted, setIsSubmitted] = useState(false);

  const withAccount = needsPayee(entry);
  const isMtzc = offersMtzc && wantsMtzc;
  const withdrawalType = isMultiWallet(entry.code) ? entry.code : (kind.code ?? "");
  const range = amountRange(data.limits, {
    code: withdrawalType,
    currencyType: payee?.currencyType,
    isMtzc,
  });
  const missing = missingTurnover(data.turnover);

  const { press, isSending } = useTradePassword<NewWithdrawal>({
    check: async () => {
      if (data.hasPassword === false) {
        await offerTradePassword();
        return false;
      }
      return withdrawalFault({
        amount,
        balance,
        range,
        missingTurnover: isPromotion() ? 0 : missing,
        payee: withAccount ? payeeState(payee) : "ready",
        amountWord,
      });
    },
    ...withdrawalOrder({
      withdrawalType,
      withdrawalAccId: withAccount ? payee?.id : undefined,
      isMtzc: isMtzc ? "1" : undefined,
      amount,
    }),
    fee: dueFee(data.fee, amount),
    done: (record) => {
      setIsSubmitted(true);
      showProgress("withdrawal", record?.withdrawalRecordId);
    },
  });

  return {
    data,
    balance,
    kind,
    payees,
    payee,
    choose,
    bindAnother,
    needsPayee: withAccount,
    amount,
    setAmount: (typed: string) => {
      keepShown();
      setAmount(typed);
    },
    range,
    missingTurnover: missing,
    offersMtzc,
    isMtzc,
    toggleMtzc: async () => setWantsMtzc(!isMtzc && (await askForMtzc()) === true),
    isSending,
    isSubmitted,
    submit: () => {
      keepShown();
      return press();
    },
  };
}

export type WithdrawalModel = ReturnType<typeof useWithdrawal>;
