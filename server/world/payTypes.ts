/**
 * A constant table of deposit methods, without logic: an entry carries optional fields only where
 * it needs them. The bank and online entries share one array of preset amounts, so changing it in
 * place would change both. The last entry nests channels of its own, one with isEnable 0.
 */
const amounts = ["100", "200", "500", "1000", "2000", "5000"];
/**
 * Spread into an entry, it adds the flag as the string "1", not a number; the other entries lack
 * the key.
 */
const inCny = { isRmbAsRechargeBase: "1" };

/** The ways to deposit as this operator lists them. */
export const payTypes = [
  {
    type: "bank",
    name: "银行转账",
    subName: "转账到公司账户",
    subNameColor: "#d8383a",
    subNameTWD: "以新台币转账",
    subNameTHB: "以泰铢转账",
    rechargeFixedAmountList: amounts,
    tips: "请使用本人账户转账<br/>转账金额请与提交金额一致",
  },
  { type: "online", name: "在线支付", subName: "支付宝、银联", rechargeFixedAmountList: amounts },
  { type: "qrcode", name: "扫码转账", subName: "支付宝、微信", ...inCny },
  { type: "crypto", name: "虚拟币", subName: "USDT、ETH" },
  { type: "gopay", name: "GOPay", subName: "钱包充值", ...inCny },
  { type: "okpay", name: "OKPay", ...inCny },
  { type: "vipneipay", name: "VIPPay(内)", subName: "余额划转", ...inCny },
  { type: "bobineipay", name: "波币(内)", ...inCny },
  { type: "multi_wallet", name: "聚合钱包", subName: "多种钱包", ...inCny },
  { type: "gd", name: "挂单充值" },
  { type: "guadanplus", name: "挂单充值plus" },
  {
    type: "other",
    name: "其他支付",
    channels: [
      { name: "练习支付", remark: "在浏览器中打开", href: "|-*replaceCdn*-|/outside/wallet" },
      { name: "暂停使用", isEnable: 0, href: "|-*replaceCdn*-|/outside/wallet" },
      { name: "即将开放" },
    ],
  },
];
