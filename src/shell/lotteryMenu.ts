import { isOn } from "@/common/logic/isOn";
import type { LotteryMenuEntry, ServiceConfig, Texts } from "@/store/config/types";
import type { LotteryItem } from "@/store/lottery/types";

/** The menu of the bet screens, for operators that bring none of their own. */
export const defaultLotteryMenu = (texts: Texts): LotteryMenuEntry[] => [
  {
    label: texts.bettingplatform.name,
    type: "link",
    icon: "touzhujilu",
    url: "/lotteryorderhistory",
    navigate: "LotteryOrderHistory",
  },
  { label: "开奖历史", type: "drawrecords", icon: "kaijianglishi" },
  { label: "走势图表", type: "trend", icon: "zoushitubiao" },
  { label: "路  子  图", type: "luzi", icon: "luzitu" },
  { label: "长        龙", type: "changlong", icon: "long" },
  { label: "玩法说明", type: "guide", icon: "wanfashuoming" },
];

/** The long-dragon list is offered only where the site and the lottery have one. */
export const filterLotteryDropMenu = (
  menu: LotteryMenuEntry[] | undefined,
  item: LotteryItem | undefined,
  serviceConfig: Partial<ServiceConfig>,
): LotteryMenuEntry[] => {
  const hasLongDragon =
    isOn(serviceConfig.lottery_is_show_changlong) && isOn(item?.isSupportChangLong);
  return (menu ?? []).filter((entry) => entry.type !== "changlong" || hasLongDragon);
};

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
