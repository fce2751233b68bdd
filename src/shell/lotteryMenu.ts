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
