/*
 * Builds the icon path of a payment link, with "OTHER" where it names none, and opens its address
 * or tells the member that none is set.
 */
import { RT } from "@/common/overlay/RT";
import type { PayLink } from "@/domain/money/payTypes";
import { openURLasync } from "@/shell/links";

export const payLinkIcon = (cdn: string, { icon }: PayLink): string =>
  `${cdn}/pay_icon/${icon || "OTHER"}.png`;

export const openPayLink = ({ href }: PayLink): void => {
  if (href) openURLasync(href);
  else RT.toast("暂未配置支付链接");
};
