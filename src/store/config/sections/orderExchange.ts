/*
 * Declares the settings of order exchange (tips, switches, payment choices and amount ranges) with
 * one built-in set for the record as a whole.
 */
import { amount, list, loose, record, text } from "@/common/logic/shape";

/**
 * In the built-in `pendAmount` a missing bound leaves that side open: 不限 has neither, 5000以上 only
 * `min`. Neighbouring ranges share a bound, as 200 ends 10~200 and starts 200~1000.
 */
export const orderExchange = record({
  orderConfirmTips: text,
  isNeedShowTipsPop: loose,
  isShowZfbAc: loose,
  isShowWxAc: loose,
  isUploadZfbQr: loose,
  isUploadWxQr: loose,
  isSplit: list(record({ label: text.or(""), code: text.needed })),
  supportPayType: list(record({ label: text.or(""), code: text.needed, icon: text.or("") })),
  pendAmount: list(record({ label: text.or(""), min: amount, max: amount })),
}).or({
  orderConfirmTips: "下单后请10分钟内完成付款,无法付款请主动取消订单！",
  isNeedShowTipsPop: true,
  isShowZfbAc: false,
  isShowWxAc: false,
  isUploadZfbQr: true,
  isUploadWxQr: true,
  isSplit: [
    { label: "不拆分", code: "0" },
    { label: "拆分", code: "1" },
  ],
  supportPayType: [
    { label: "银行卡", code: "2", icon: "UNION.png" },
    { label: "支付宝", code: "20", icon: "ZFB.png" },
    { label: "微信", code: "30", icon: "WX.png" },
  ],
  pendAmount: [
    { label: "不限" },
    { label: "10~200", min: "10", max: "200" },
    { label: "200~1000", min: "200", max: "1000" },
    { label: "1000~5000", min: "1000", max: "5000" },
    { label: "5000以上", min: "5000" },
  ],
});
