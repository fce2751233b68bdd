/*
 * Takes a deposit through an online channel: it loads the channels, keeps the chosen one, the
 * amount and the typed texts, and opens the payment. The channel decides the questions that
 * OnlineFields asks, and without one neither fields nor button appear. After a submission the
 * button stays blocked for a while, unless the payment's callback frees it sooner. The aggregate
 * wallet also clears its entries whenever the member comes back to the screen.
 */
import { useEffect, useState } from "react";
import { LayoutAnimation } from "react-native";
import { usePage } from "@/common/ui/usePage";
import { useScreenReturn } from "@/common/ui/useReturn";
import { MULTI_WALLET_PAY_TYPE } from "@/domain/money/payWallets";
import { SubmitOnceButton } from "@/domain/money/SubmitOnceButton";
import { useDraft } from "../draft";
import { loadChannels } from "../loadChannels";
import type { DepositEntry } from "../Recharge";
import { useReceiver } from "../useReceiver";
import { ButtonPlace, FormBody } from "./FormBody";
import { OnlineFields } from "./fields";
import { OnlineChannelList } from "./OnlineChannelList";
import { OnlineAmount, useOnlineDeposit } from "./online";
import { KefuLine, ReceiverGone } from "./parts";

/** How long the form keeps a second press from ordering again. */
const submittedFor = 3000;

/** A payment through one of the channels of an online pay type. */
export function OnlineDeposit({ params, payType, presets, tips }: DepositEntry) {
  const isMultiWallet = params.payType === MULTI_WALLET_PAY_TYPE;
  const page = usePage({ reload: "focus", load: () => loadChannels(params) });
  // Before the first load there are no channels and no info; the route's parameters fill in below.
  const { channels = [], info } = page.data ?? {};
  const { chosen: channel, gone, choose } = useReceiver(channels, (one) => one.payChannelId);
  const form = useDraft();
  // The loaded info overrides the route's pay type code. The currency is treated apart, so that an
  // empty one from the server doesn't displace the route's.
  const payment = useOnlineDeposit({
    payType,
    channel,
    info: {
      payTypeCode: params.onlinePayTypeCode,
      ...info,
      currencyType: info?.currencyType || params.currencyType,
    },
    form,
  });
  // Set from what payment.open returns, so a payment that didn't open leaves the button usable.
  const [isSubmitted, setSubmitted] = useState(false);

  useEffect(() => {
    if (!isSubmitted) return;
    const timer = setTimeout(() => setSubmitted(false), submittedFor);
    // Also runs when the flag is cleared early, so a timer from one submission can't unblock the
    // button in the middle of the next.
    return () => clearTimeout(timer);
  }, [isSubmitted]);

  // The aggregate wallet's channels come and go: each return starts anew.
  useScreenReturn(() => {
    // Other pay types keep what was typed when the member returns from paying.
    if (!isMultiWallet) return;
    setSubmitted(false);
    payment.amount.set("");
    form.change({ remark: "", walletAddress: "" });
  });

  return (
    <FormBody
      amount={<OnlineAmount payment={payment} presets={page.pageState === 2 ? presets : []} />}
      pageState={page.pageState}
      retry={page.retry}
      tips={tips}
    >
      <KefuLine />
      {gone && <ReceiverGone />}
      <OnlineChannelList
        channels={channels}
        payType={info}
        chosen={channel}
        onChoose={(one) => {
          // A second press on the chosen channel would otherwise wipe the amount already typed.
          if (one === channel) return;
          LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
          choose(one);
          // Limits differ by channel, so the amount is entered afresh; the texts in the draft are
          // kept.
          payment.amount.set("");
        }}
      />
      {channel && (
        <>
          <OnlineFields {...form} asks={payment.asks} />
          <ButtonPlace>
            <SubmitOnceButton
              title="下一步"
              submit={() => setSubmitted(payment.open(() => setSubmitted(false)))}
              isSubmitted={isSubmitted}
              submittedTip="请勿重复提交订单"
            />
          </ButtonPlace>
        </>
      )}
    </FormBody>
  );
}
