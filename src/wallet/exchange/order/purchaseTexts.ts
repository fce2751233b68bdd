import { declarePaid } from "./actions";

export const uploadTitle = "我已打款,上传凭证";

/** What stands in place of the seller's account while the buyer may not see it. */
export const masks: Partial<Record<string, string>> = {
  5: "订单接受后可查看",
  98: "~",
  99: "~",
};

const texts: Partial<Record<string, string>> = {
  5: "等待卖家接受订单",
  20: "请确保付款成功,等待卖家确认收款",
  30: "卖家已收款成功",
  98: "您的订单已撤销",
  99: "您的订单已撤销",
};

/** What comes next for the buyer. Only an accepted order asks for the payment. */
export function nextStep(status: string, hasVouchers: boolean): string | undefined {
  if (status !== "10") return texts[status];
  const button = hasVouchers ? declarePaid.title : uploadTitle;
  return `请确保付款成功,然后点击下方“${button}”的按钮`;
}
