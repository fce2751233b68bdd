import { same } from "@/common/logic/isOn";
import { once } from "@/common/logic/timing";
import { RT, withMask } from "@/common/overlay/RT";
import { openWithTradePassword } from "@/domain/money/tradePassword";
import {
  ApigetPayChannelList,
  ApimathWrgdRechargeConfig,
  ApimathWrgdWithdrawConfig,
  ApionlineByPayChannel,
  type Num,
  type SellerConfig,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { openURLasync } from "@/shell/links";
import { NavigationUtil } from "@/shell/navigation";
import { noChannels } from "../deposit/forms/parts";

/** What the exchange between members grants this one; nothing for members who may not use it. */
const loadBuyerSettings = async () => dataOf(await ApimathWrgdRechargeConfig({}));
export const loadSellerSettings = async () => dataOf(await ApimathWrgdWithdrawConfig({}));

/** Buys another member's withdrawal. */
export const openBuying = once(async () => {
  const settings = await withMask("加载中", loadBuyerSettings).catch(() => false);
  if (settings) NavigationUtil.goPage("PendView");
  // Where nobody answered, the client has said so.
  else if (settings !== false) RT.toast("该账号暂不支持挂单充值");
});

/** Offers a withdrawal to other members. Without an answer, what was known before counts. */
export const openSelling = once(async (known: SellerConfig | undefined) => {
  const settings = await withMask("加载中", loadSellerSettings).catch(() => known ?? false);
  if (settings) await openWithTradePassword("PendView", { key: "sell", ...settings });
  else if (settings !== false) RT.toast("该账号暂不支持挂单提现");
});

/** The bonus for sellers, as it stands behind the name. */
export const bonusNote = (settings: SellerConfig | undefined): string => {
  const scale = settings?.giveMoneyScale;
  return scale === undefined || same(scale, 0) ? "" : `(赠送${scale}%)`;
};

/** The page behind a channel asks for the amount itself; the order needs one all the same. */
const anyAmount = 100;

export const openExchangePage = once(async (payChannelId: Num): Promise<void> => {
  const order = dataOf(
    // Left alone, the page would open when the member is long elsewhere.
    await withMask("加载中", () => ApionlineByPayChannel({ amount: anyAmount, payChannelId })),
  );
  if (order?.codeUrl) await openURLasync(order.codeUrl);
  else RT.toast(noChannels);
});

/** The same for a pay type, through its first channel. */
export const openExchangeOf = once(async (payTypeId: Num): Promise<void> => {
  const channels = dataOf(await withMask("加载中", () => ApigetPayChannelList({ payTypeId })));
  const first = channels?.[0];
  if (first) await openExchangePage(first.payChannelId);
  else RT.toast(noChannels);
});
