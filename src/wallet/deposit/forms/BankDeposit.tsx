import { useState } from "react";
import { askConfirm } from "@/common/overlay/Confirm";
import { useOnce } from "@/common/ui/useOnce";
import { usePage } from "@/common/ui/usePage";
import { VerticalSpacer } from "@/common/ui/VerticalSpacer";
import { ApigetEnabledDueBankCard } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { AmountArea } from "../AmountArea";
import type { DepositEntry } from "../Recharge";
import { useDepositAmount } from "../useDepositAmount";
import { useExchange } from "../useExchange";
import { BankCardChoice } from "./BankCardChoice";
import { ButtonPlace, FormBody } from "./FormBody";
import { largeAmountTip } from "./largeAmount";
import { KefuLine, PayUnavailableNotice } from "./parts";

/** A transfer to one of the platform's bank cards. */
export function BankDeposit({ params, payType, presets, tips }: DepositEntry) {
  const { currencyType = "CNY" } = params;
  const [chosenId, choose] = useState<unknown>();
  const page = usePage({
    load: async () =>
      (dataOf(await ApigetEnabledDueBankCard()) ?? []).filter(
        (card) => card.currencyType === currencyType,
      ),
  });
  const cards = page.data ?? [];
  const card = cards.find(({ dueBankcardId }) => dueBankcardId === chosenId) ?? cards[0];
  const amount = useDepositAmount(useExchange(currencyType, payType));

  const next = useOnce(async () => {
    if (!card || !amount.isValid({ min: card.minAmount, max: card.maxAmount })) return;
    const { amount: inCny, wbAmount } = amount.value;
    const tip = largeAmountTip(card, inCny);
    const isKnown =
      !tip ||
      (await askConfirm({
        title: "温馨提示",
        text: tip,
        cancelText: "去确认",
        confirmText: "我已确认 请继续",
      }));
    if (!isKnown) return;
    NavigationUtil.goPage("PayBank", {
      amount: inCny,
      wbAmount,
      actTypeiSRmbAsRechargeBase: amount.exchange.typedInCny ? "1" : "0",
      card,
    });
  });

  return (
    <FormBody
      amount={<AmountArea amount={amount} presets={presets} />}
      pageState={page.pageState}
      retry={page.retry}
      tips={tips}
    >
      <KefuLine />
      {card ? (
        <>
          <BankCardChoice
            cards={cards}
            chosen={card}
            onChoose={({ dueBankcardId }) => choose(dueBankcardId)}
            amount={amount.value.amount}
            mayHide
          />
          <ButtonPlace>
            <LoadingButton testID="submit" title="下一步" onClick={next} />
          </ButtonPlace>
          <VerticalSpacer size="min" />
        </>
      ) : (
        <PayUnavailableNotice />
      )}
    </FormBody>
  );
}
