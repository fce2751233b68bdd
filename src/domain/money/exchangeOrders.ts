type Labels = Partial<Record<string, string>>;

/** Status of an order that sells balance to other members. */
export const wgdStatus: Labels = {
  10: "待发布",
  20: "挂单中",
  22: "订单确认中",
  30: "打款中",
  40: "已打款,等待确认",
  50: "收款成功",
  98: "已撤销",
  99: "已撤销",
};

/** Status of an order that buys balance from another member. */
export const rgdStatus: Labels = {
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
