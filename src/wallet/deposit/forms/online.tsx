import { RT } from "@/common/overlay/RT";
import type { PayType } from "@/domain/money/payTypes";
import { walletByPayTypeCode } from "@/domain/money/walletRules";
import type { OnlinePayType, PayChannel } from "@/net/catalogue";
import { NavigationUtil } from "@/shell/navigation";
import { useConfig } from "@/store/config/read";
import { AmountArea, GuideLink } from "../AmountArea";
import { isFixed, presetsOf } from "../amount";
import { type Draft, onlineOrderTexts, questionsOf } from "../draft";
import { channelGuide } from "../guides";
import { useConversion } from "../useConversion";
import { useDepositAmount } from "../useDepositAmount";

/** An online payment while it is filled in. */
export function useOnlineDeposit({
  payType,
  channel,
  info,
  form,
}: {
  payType: PayType | undefined;
  /** None until the member has a choice. */
  channel: PayChannel | undefined;
  /** The channel's pay type. The channel itself may stand for it: both name code and currency. */
  info: Partial<Pick<OnlinePayType, "payTypeCode" | "currencyType">>;
  form: Draft;
}) {
  const conversion = useConversion(info.currencyType, payType);
  const amount = useDepositAmount(conversion, {
    // Nobody has paid yet: only the next screen leads there, with the amounts of this moment.
    id: conversion.rate,
    only: isFixed(channel) ? presetsOf(channel, []) : undefined,
  });
  const asks = questionsOf(channel, info);
  return {
    payType,
    channel,
    info,
    amount,
    asks,
    /** Opens the payment; true once everything was filled in. */
    open(resetIsSubmit?: () => void): boolean {
      if (!channel) return false;
      if (!amount.isValid({ min: channel.payAmountMin, max: channel.payAmountMax })) return false;
      const texts = onlineOrderTexts(form.draft, asks);
      if ("missing" in texts) {
        RT.toast(texts.missing);
        return false;
      }
      NavigationUtil.goPage("PayOnlineWay", {
        amount: amount.value.amount,
        wbAmount: amount.value.wbAmount,
        actTypeiSRmbAsRechargeBase: amount.conversion.typedInCny ? "1" : "0",
        payChannelId: channel.payChannelId,
        payChannel: channel,
        onlinePayInfo: { ...info, currencyType: info.currencyType || "CNY" },
        ...texts,
        resetIsSubmit,
      });
      return true;
    },
  };
}

/** The amount of an online payment, with the channel's own amounts and its guide. */
export function OnlineAmount({
  payment: { payType, channel, info, amount },
  presets,
  showsRange = false,
}: {
  payment: ReturnType<typeof useOnlineDeposit>;
  presets: readonly string[];
  /** Where no list of channels names the bounds. */
  showsRange?: boolean;
}) {
  const { cdn } = useConfig("site_config");
  const wallet = walletByPayTypeCode(info.payTypeCode) ?? walletByPayTypeCode(channel?.payTypeCode);
  const guide = channelGuide(cdn, payType, wallet);
  return (
    <AmountArea
      amount={amount}
      presets={presetsOf(channel, presets)}
      isFixed={isFixed(channel)}
      range={showsRange ? { min: channel?.payAmountMin, max: channel?.payAmountMax } : undefined}
      bookedLink={guide && <GuideLink {...guide} />}
    />
  );
}
