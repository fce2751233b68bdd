import { RT } from "@/common/overlay/RT";
import { isOffered, type PayLink, type PayType } from "@/domain/money/payTypes";
import { openURLasync } from "@/shell/links";

/** The payment pages of an "other" entry that are on offer. */
export const linksOf = (payType: PayType | undefined): PayLink[] =>
  (payType?.channels ?? []).filter(isOffered);

export const payLinkIcon = (cdn: string, { icon }: PayLink): string =>
  `${cdn}/pay_icon/${icon || "OTHER"}.png`;

export const openPayLink = ({ href }: PayLink): void => {
  if (href) openURLasync(href);
  else RT.toast("暂未配置支付链接");
};
