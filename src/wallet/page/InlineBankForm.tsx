/*
 * Collects a deposit by bank card and places the order for it. The chosen card comes from
 * useReceiver and brings its own smallest and largest amount, so the amount is checked against the
 * card in view. Submitting runs the checks first, then asks whether the money has been sent, and
 * then places the order. When no order comes back, the parent is asked to reload the cards.
 */
import { askConfirm } from "@/common/overlay/Confirm";
import { RT } from "@/common/overlay/RT";
import type { PayType } from "@/domain/money/payTypes";
import { SubmitOnceButton } from "@/domain/money/SubmitOnceButton";
import type { DueBankCard } from "@/net/catalogue";
import { useTranslateText } from "@/store/config/read";
import { AmountArea } from "../deposit/AmountArea";
import { isForeign } from "../deposit/amount";
import type { Draft } from "../deposit/draft";
import { BankCardChoice } from "../deposit/forms/BankCardChoice";
import { ButtonPlace } from "../deposit/forms/FormBody";
import { DepositorFields, missingDepositor } from "../deposit/forms/fields";
import { largeAmountTip } from "../deposit/forms/largeAmount";
import { chooseReceiver, ReceiverGone } from "../deposit/forms/parts";
import { orderBankTransfer } from "../deposit/orders";
import type { BankCurrency } from "../deposit/tiles";
import { useConversion } from "../deposit/useConversion";
import { useDepositAmount } from "../deposit/useDepositAmount";
import { usePresets } from "../deposit/usePresets";
import { cardId, useReceiver } from "../deposit/useReceiver";
import { showProgress } from "../progress/showProgress";

const transferFirst = "选择银行卡进行转账后，再提交订单";

/** A transfer to a bank card, which the member has made before the order goes out. */
export function InlineBankForm({
  payType,
  currency,
  cards,
  form,
  reload,
}: {
  payType: PayType;
  currency: BankCurrency;
  cards: readonly DueBankCard[];
  form: Draft;
  /** After a refusal: the card may not take any more. */
  reload: () => void;
}) {
  const { draft } = form;
  const receiver = useReceiver(cards, cardId, `card ${currency}`);
  const { chosen: card, gone } = receiver;
  const amount = useDepositAmount(useConversion(currency, payType));
  const presets = usePresets(payType);
  const { walletRechargeButton } = useTranslateText();
  // With no card chosen both bounds are undefined, and `card && limits` below keeps the range from
  // being shown at all.
  const limits = { min: card?.minAmount, max: card?.maxAmount };

  // Gives back the order, or undefined when a check fails, the member cancels or the order is
  // refused.
  const submit = async () => {
    if (!card) {
      RT.toast(chooseReceiver);
      return;
    }
    // Comes after the test for a card, since without one there would be no bounds to check
    // against.
    if (!amount.isValid(limits)) return;
    const missing = missingDepositor(draft);
    if (missing) {
      RT.toast(missing);
      return;
    }
    // With a tip the dialog shows two bulleted lines, the tip first; without one it shows the
    // plain sentence.
    const tip = largeAmountTip(card, amount.value.amount);
    // Asked last, so that nobody confirms a payment and is then stopped by an empty field.
    const hasPaid = await askConfirm({
      text: tip ? `● ${tip}\n● ${transferFirst}` : transferFirst,
      title: "提示",
      cancelText: "取消",
      confirmText: "已完成充值",
    });
    if (!hasPaid) return;
    const order = await orderBankTransfer({
      depositorName: draft.depositorName,
      transterType: draft.transterType,
      memberRemark: draft.remark,
      amount: amount.value.amount,
      dueBankId: card.dueBankcardId,
    });
    // Runs for an empty answer but not for a thrown error, which leaves submit before this line.
    if (!order) reload();
    return order;
  };

  return (
    <>
      <AmountArea amount={amount} presets={presets} range={card && limits} />
      <DepositorFields {...form} nameHint="请输入存款姓名" />
      {gone && <ReceiverGone />}
      <BankCardChoice
        cards={cards}
        chosen={card}
        onChoose={receiver.choose}
        amount={amount.value.amount}
      />
      <ButtonPlace>
        <SubmitOnceButton
          again
          title={walletRechargeButton.name}
          submit={submit}
          onPlaced={({ rechargeRecordId }) => {
            // Left in the field, it would take its old rate into the next order.
            if (isForeign(amount.conversion)) amount.set("");
            showProgress("recharge", rechargeRecordId);
          }}
        />
      </ButtonPlace>
    </>
  );
}
