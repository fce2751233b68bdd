import { same } from "@/common/logic/isOn";
import { MULTI_WALLET_PAY_TYPE } from "@/domain/money/payWallets";
import { walletByEntryType } from "@/domain/money/walletRules";
import { ApigetEnabledOnlinePayType, ApigetPayChannelList } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import type { RouteParams } from "@/shell/routes";
import { forDevice } from "./channels";
import { thisDevice } from "./device";

const multiWallet = walletByEntryType(MULTI_WALLET_PAY_TYPE);

/** The channels of an online pay type that work on this phone. */
export const channelsOf = async (payTypeId: string | number) =>
  forDevice(dataOf(await ApigetPayChannelList({ payTypeId })) ?? [], thisDevice);

/** The online pay type that a deposit screen was opened for, with its channels for this phone. */
export async function loadChannels({
  payType,
  onlinePayTypeId,
  payChannelId,
}: NonNullable<RouteParams["Recharge"]>) {
  if (payType === MULTI_WALLET_PAY_TYPE) {
    // Its number may have changed since the wallet page was loaded.
    const payTypes = dataOf(await ApigetEnabledOnlinePayType()) ?? [];
    const info = payTypes.find((one) => one.payTypeCode === multiWallet?.payTypeCode);
    const channels = info?.payTypeId ? await channelsOf(info.payTypeId) : [];
    return { info, channels: channels.filter((one) => same(one.payChannelId, payChannelId)) };
  }
  const [payTypes, channels] = await Promise.all([
    ApigetEnabledOnlinePayType(),
    onlinePayTypeId === undefined ? [] : channelsOf(onlinePayTypeId),
  ]);
  return {
    info: (dataOf(payTypes) ?? []).find((one) => same(one.payTypeId, onlinePayTypeId)),
    channels,
  };
}
