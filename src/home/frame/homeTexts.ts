/*
 * Turns an operator's settings into display strings and one switch, putting a default text where a
 * title or tip is missing or empty. The winners' title has its own rule, which the template's name
 * decides when the operator wrote none.
 */
import { isOff } from "@/common/logic/isOn";
import type { AppConfigValue } from "@/store/config/types";

const recentWinners = new Set(["Misapa01", "Hosapo", "vosare", "kelote27", "milopa37"]);

function winnersTitle(template: AppConfigValue["template"] | undefined): string {
  if (template?.heroListTitle) return String(template.heroListTitle);
  if (template?.index === "saloni") return "用户动态";
  // Without a template the lookup uses "", which the set doesn't hold, so the title is "最新英雄榜".
  return recentWinners.has(template?.index ?? "") ? "最新中奖榜" : "最新英雄榜";
}

/** The texts, pictures and switches that an operator sets for whichever home page is shown. */
export function homeTexts(config: Partial<AppConfigValue>) {
  const { template, homeRedBagImg, homeSignInImg, isShowHomeFirstActivty: first } = config;
  // A value that isn't an array counts as no titles.
  const figures = Array.isArray(template?.projectDataTitle) ? template.projectDataTitle : [];
  return {
    lotteryAreaTips: String(template?.lotteryAreaTips || "简单购买 轻松自在"),
    heroListTitle: winnersTitle(template),
    projectDataTitle1: String(figures[0]?.title || "累计用户数"),
    projectDataTitle2: String(figures[1]?.title || "当前用户余额"),
    homeRedBagImg: String(homeRedBagImg || ""),
    homeSignInImg: String(homeSignInImg || ""),
    isShowHomeFirstActivty: !isOff(first),
  };
}
