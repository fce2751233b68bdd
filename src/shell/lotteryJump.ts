import { isOn } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import { configValue } from "@/store/config/read";
import type { LotteryItem } from "@/store/lottery/types";
import { betRoute } from "./betRoute";
import { isBetting, NavigationUtil } from "./navigation";

export type LotteryJump = {
  item?: LotteryItem;
  /** In the place of the current screen, as when a bet screen changes its lottery. */
  replace?: boolean | number;
  tagCode?: string;
  jumpType?: "credit" | "lottery";
};

/** Opens a lottery's bet screen. */
export const _lotteryJumpTo = ({ item, replace, tagCode, jumpType }: LotteryJump): void => {
  if (!item) {
    RT.toast("该彩种暂停销售");
    return;
  }
  const { lotteryCode, lotteryTypeCode, lotteryName } = item;
  const route = betRoute(item, jumpType);
  const params = { lotteryCode, lotteryTypeCode, lotteryName, tagCode };
  if (isOn(replace)) NavigationUtil.replace(route, params);
  else NavigationUtil.goPage(route, params);
};

/**
 * Opens a lottery, by way of the operator's page between where there is one. That page is left out
 * above an open bet screen: returning to it would close the screen with its picks.
 */
export const _lotteryJump = (jump: LotteryJump): void => {
  const { isLotteryJumpToTransition, lotteryJumpToTransitionList } = configValue("app_config");
  const hasPage = isOn(isLotteryJumpToTransition) && lotteryJumpToTransitionList.length > 0;
  if (jump.item && hasPage && !isBetting()) {
    NavigationUtil.goPage("LotteryMiddlePage", { lottery: jump.item, jumpType: jump.jumpType });
  } else {
    _lotteryJumpTo(jump);
  }
};
