import { useEffect, useState } from "react";
import { LayoutAnimation } from "react-native";
import { RT } from "@/common/overlay/RT";
import { usePage } from "@/common/ui/usePage";
import { useScreenReturn } from "@/common/ui/useScreenReturn";
import { MULTI_WALLET_PAY_TYPE } from "@/domain/money/payWallets";
import { SubmitOnceButton } from "@/domain/money/SubmitOnceButton";
import { walletByPayTypeCode } from "@/domain/money/walletRules";
import { NavigationUtil } from "@/shell/navigation";
import { useConfig } from "@/store/config/read";
import { AmountArea, GuideLink } from "../AmountArea";
import { isFixed, presetsOf } from "../amount";
import { onlineOrderTexts, questionsOf, useDraft } from "../draft";
import { channelGuide } from "../guides";
import { loadChannels } from "../loadChannels";
import type { DepositEntry } from "../Recharge";
import { useDepositAmount } from "../useDepositAmount";
import { useExchange } from "../useExchange";
import { ButtonPlace, FormBody } from "./FormBody";
import { OnlineFields } from "./fields";
import { OnlineChannelList } from "./OnlineChannelList";
import { KefuLine } from "./parts";

/** How long the form keeps a second press from ordering again. */
const submittedFor = 3000;

/** A payment through one of the channels of an online pay type. */
export function OnlineDeposit({ params, payType, presets, tips }: DepositEntry) {
  const { cdn } = useConfig("site_config");
  const isMultiWallet = params.payType === MULTI_WALLET_PAY_TYPE;
  const page = usePage({ load: () => loadChannels(params) });
  const { info, channels = [] } = page.data ?? {};
  const [chosenId, setChosenId] = useState<unknown>();
  const channel = channels.find(({ payChannelId }) => payChannelId === chosenId) ?? channels[0];
  const currencyType = info?.currencyType || params.currencyType;
  const amount = useDepositAmount(useExchange(currencyType, payType));
  const form = useDraft();
  const asks = questionsOf(channel, { payTypeCode: info?.payTypeCode, currencyType });
  const [isSubmitted, setSubmitted] = useState(false);

  useEffect(() => {
    if (!isSubmitted) return;
    const timer = setTimeout(() => setSubmitted(false), submittedFor);
    return () => clearTimeout(timer);
  }, [isSubmitted]);

  useScreenReturn(() => {
    if (isMultiWallet) page.reload();
  });

  const next = () => {
    if (!channel) return;
    if (!amount.isValid({ min: channel.payAmountMin, max: channel.payAmountMax })) return;
    const texts = onlineOrderTexts(form.draft, asks);
    if ("missing" in texts) return RT.toast(texts.missing);
    NavigationUtil.goPage("PayOnlineWay", {
      amount: amount.value.amount,
      wbAmount: amount.value.wbAmount,
      actTypeiSRmbAsRechargeBase: amount.exchange.typedInCny ? "1" : "0",
      payChannelId: channel.payChannelId,
      payChannel: channel,
      onlinePayInfo: { ...info, currencyType: currencyType || "CNY" },
      ...texts,
      resetIsSubmit: () => setSubmitted(false),
    });
    setSubmitted(true);
  };

  const wallet =
    walletByPayTypeCode(params.onlinePayTypeCode) ?? walletByPayTypeCode(channel?.payTypeCode);
  const guide = channelGuide(cdn, payType, wallet);
  return (
    <FormBody
      amount={
        <AmountArea
          amount={amount}
          presets={page.pageState === 2 ? presetsOf(channel, presets) : []}
          isFixed={isFixed(channel)}
          bookedLink={guide && <GuideLink {...guide} />}
        />
      }
      pageState={page.pageState}
      retry={page.retry}
      tips={tips}
    >
      <KefuLine />
      <OnlineChannelList
        channels={channels}
        payType={info}
        chosen={channel}
        onChoose={({ payChannelId }) => {
          LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
          setChosenId(payChannelId);
          amount.set("");
        }}
      />
      {channel && (
        <>
          <OnlineFields {...form} asks={asks} />
          <ButtonPlace>
            <SubmitOnceButton
              title="下一步"
              submit={next}
              isSubmitted={isSubmitted}
              submittedTip="请勿重复提交订单"
            />
          </ButtonPlace>
        </>
      )}
    </FormBody>
  );
}
