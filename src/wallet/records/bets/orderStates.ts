import type { Texts } from "@/store/config/types";

/** States of a lottery order, as the records show them. */
export const getLotteryOrderStatus = (texts: Texts) => [
  { value: 0, label: `未${texts.drawLottery2.name}` },
  { value: 1, label: `已${texts.winPrize.name}` },
  { value: 2, label: "手工撤单" },
  { value: 3, label: "系统撤单" },
  { value: 4, label: `未${texts.winPrize.name}` },
  { value: 5, label: "下单失败" },
  { value: 6, label: "和局撤单" },
  { value: 7, label: "系统撤销" },
  { value: 8, label: texts.orderRollBack.name },
];
