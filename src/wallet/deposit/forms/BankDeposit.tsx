/*
 * Loads the platform's enabled bank cards, keeps those in the deposit's currency, and leads from a
 * chosen card and a valid amount to the PayBank screen. The amount and the receiver live in hooks
 * here, while BankCardChoice just displays them and reports a new pick. Nothing is ordered at this
 * point: the button checks the entries, has a large amount confirmed, and hands everything to the
 * next screen.
 */
import { askConfirm } from "@/common/overlay/Confirm";
import { RT } from "@/common/overlay/RT";
import { useOnce } from "@/common/ui/useOnce";
import { useFreshPage } from "@/common/ui/usePage";
import { VerticalSpacer } from "@/common/ui/VerticalSpacer";
import { ApigetEnabledDueBankCard } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { AmountArea } from "../AmountArea";
import type { DepositEntry } from "../Recharge";
import { useConversion } from "../useConversion";
import { useDepositAmount } from "../useDepositAmount";
import { cardId, useReceiver } from "../useReceiver";
import { BankCardChoice } from "./BankCardChoice";
import { ButtonPlace, FormBody } from "./FormBody";
import { largeAmountTip } from "./largeAmount";
import { chooseReceiver, KefuLine, PayUnavailableNotice, ReceiverGone } from "./parts";

/** A transfer to one of the platform's bank cards. */
export function BankDeposit({ params, payType, presets, tips }: DepositEntry) {
  // The cards are filtered by strict equality with this, so a card that names no currency is left
  // out even for CNY.
  const { currencyType = "CNY" } = params;
  const page = useFreshPage({
    load: async () =>
      (dataOf(await ApigetEnabledDueBankCard()) ?? []).filter(
        (card) => card.currencyType === currencyType,
      ),
  });
  // Empty while loading too, but FormBody holds back its children until the page is ready, so the
  // notice of unavailable payment doesn't flash up.
  const cards = page.data ?? [];
  // The key contains the currency, "card CNY" or "card TWD" for example, which keeps the choices
  // for different currencies apart.
  const { chosen: card, gone, choose } = useReceiver(cards, cardId, `card ${currencyType}`);
  const amount = useDepositAmount(useConversion(currencyType, payType));

  const next = useOnce(async () => {
    if (!card) return RT.toast(chooseReceiver);
    // The bounds are the chosen card's own, so this has to follow the check that there is a card.
    if (!amount.isValid({ min: card.minAmount, max: card.maxAmount })) return;
    const { amount: inCny, wbAmount } = amount.value;
    const tip = largeAmountTip(card, inCny);
    // True at once when there is no tip; otherwise the answer to the dialog decides, and a refusal
    // leaves the member on the form.
    const isKnown =
      !tip ||
      (await askConfirm({
        title: "温馨提示",
        text: tip,
        cancelText: "去确认",
        confirmText: "我已确认 请继续",
      }));
    if (!isKnown) return;
    // Passes the CNY amount and the foreign one side by side; the flag is "1" when the member
    // typed CNY and "0" when they typed the other currency.
    NavigationUtil.goPage("PayBank", {
      amount: inCny,
      wbAmount,
      actTypeiSRmbAsRechargeBase: amount.conversion.typedInCny ? "1" : "0",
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
      {gone && <ReceiverGone />}
      {cards.length > 0 ? (
        <>
          <BankCardChoice
            cards={cards}
            chosen={card}
            onChoose={choose}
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
