import { useAppSelector } from "@/store";
import { useConfig, useTranslateText } from "@/store/config/read";
import type { LotteryMenuEntry } from "@/store/config/types";
import type { LotteryItem } from "@/store/lottery/types";
import { defaultLotteryMenu, filterLotteryDropMenu } from "./lotteryMenu";

/** The menu of a lottery's bet screen. */
export const useLotteryDropMenu = (item: LotteryItem | undefined): LotteryMenuEntry[] => {
  const texts = useTranslateText();
  const own = useConfig("app_config").lotteryDropMenu;
  const serviceConfig = useAppSelector((state) => state.App.serviceConfig);
  return filterLotteryDropMenu(own ?? defaultLotteryMenu(texts), item, serviceConfig);
};
