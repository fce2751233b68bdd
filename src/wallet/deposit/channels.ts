import type { PayWallet } from "@/domain/money/payWallets";
import { walletByPayTypeCode } from "@/domain/money/walletRules";
import type { OnlinePayType, PayChannel } from "@/net/catalogue";

export type Device = "android" | "ios";

/** Channels that say on which phones they work are left out on others. */
export const forDevice = (channels: readonly PayChannel[], device: Device): PayChannel[] =>
  channels.filter(
    ({ supportDeviceType }) =>
      !supportDeviceType || String(supportDeviceType).split(",").includes(device),
  );

/** What a member sees of a channel. */
export const channelTitle = (channel: PayChannel): string =>
  channel.payChannelDesc ||
  channel.payChannelName ||
  channel.payPlatformName ||
  channel.payChannelCode ||
  "";

/** Online channels outside the wallets: those in CNY first, then TWD, then USDT. */
export function generalChannels(channels: readonly PayChannel[]): PayChannel[] {
  const place = ({ currencyType }: PayChannel) => ["TWD", "USDT"].indexOf(currencyType ?? "");
  return channels
    .filter(({ payTypeCode }) => !walletByPayTypeCode(payTypeCode))
    .sort((a, b) => place(a) - place(b));
}

export const walletChannels = (channels: readonly PayChannel[], wallet: PayWallet): PayChannel[] =>
  channels.filter(({ payTypeCode }) => payTypeCode === wallet.payTypeCode);

/** The online pay types that the server lists, under the headings of the wallet page. */
export function onlineGroups(payTypes: readonly OnlinePayType[]) {
  const general = payTypes.filter(
    ({ payTypeCode, showType }) => showType === "online" && !walletByPayTypeCode(payTypeCode),
  );
  const usdt = ({ payTypeCode }: OnlinePayType) => payTypeCode === "ONLINE_USDT";
  const inCurrency = (currency: string) =>
    general.filter((one) => !usdt(one) && (one.currencyType || "CNY") === currency);
  return {
    CNY: inCurrency("CNY"),
    TWD: inCurrency("TWD"),
    USDT: general.filter(usdt),
    THB: inCurrency("THB"),
  };
}
