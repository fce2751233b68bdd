import { list, loose, name, record, text } from "@/common/logic/shape";

/** A payment page of another site. */
export const payLink = record({
  name: text.or(""),
  /** Name of its picture. */
  icon: text,
  remark: text,
  href: text,
  isEnable: loose,
});

/** A way to deposit. */
export const payType = record({
  /** "bank", "online", "qrcode", "crypto", "other", "gd", or an outside wallet's name. */
  type: name.needed,
  name: text.or(""),
  isEnable: loose,
  /** Second lines; the ones with a currency belong to the channels in it. */
  sub: text,
  subName: text,
  subNameColor: text,
  subNameTWD: text,
  subNameColorTWD: text,
  subNameTHB: text,
  subNameColorTHB: text,
  subNameUSDT: text,
  subNameColorUSDT: text,
  rechargeFixedAmountList: list(text),
  /** Lines separated by "<br/>"; `tradeTips` are the rules of a crypto transfer. */
  tips: text,
  tradeTips: text,
  /** 0 or missing: amounts are typed in the channel's own currency, otherwise in CNY. */
  isRmbAsRechargeBase: loose,
  manualUrl: text,
  manualTitle: text,
  /** How receiving cards are shown: "pop" one of them, "view" all. */
  selectMode: text,
  /** The number 2 hides card numbers and payees until the payment screen. */
  isShowFirstViewCardInfo: loose,
  channels: list(payLink),
});
