/**
 * The exchange between members: one publishes a withdrawal, another buys it by paying that member.
 * A code that a table lacks has no text.
 */
type Texts = Readonly<Partial<Record<string | number, string>>>;

/** Status of an order that sells: a withdrawal that waits for a buyer. */
export const wgdStatus: Texts = {
  10: "待发布",
  20: "挂单中",
  22: "订单确认中",
  30: "打款中",
  40: "已打款,等待确认",
  50: "收款成功",
  98: "已撤销",
  99: "已撤销",
};

/** Status of an order that buys: a recharge that is paid to another member. */
export const rgdStatus: Texts = {
  5: "订单接受中",
  10: "打款中",
  12: "订单确认中",
  20: "已打款,等待确认",
  30: "打款成功",
  98: "已撤销",
  99: "已撤销",
};

/** The status codes after which nothing more happens to an order. */
export const endedSale: readonly string[] = ["50", "98", "99"];
export const endedPurchase: readonly string[] = ["30", "98", "99"];

/** Steps in the log of an order. */
export const wgdOperTypes: Texts = {
  1000: "挂单提款-提交(等待审批发布)",
  1010: "挂单提款-后台审核通过",
  1012: "挂单提款-系统审核不通过",
  1020: "挂单提款-撤销挂单",
  1022: "挂单提款-接受买单",
  1030: "挂单提款-确认收款成功",
  1040: "挂单提款-反馈投诉",
  1090: "挂单提款-完结(成功)",
  2000: "挂单充值-提交",
  2010: "挂单充值-取消",
  2012: "挂单充值-系统取消",
  2020: "挂单充值-上传凭证",
  2022: "挂单充值-系统上传凭证",
  2030: "挂单充值-已打款",
  2040: "挂单充值-取消已打款",
  2050: "挂单充值-反馈投诉",
};
