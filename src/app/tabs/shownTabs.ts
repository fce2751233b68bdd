/*
 * Passes the store's configuration to listTabs in one place, so that the home and the lookup
 * connected in wire work from the same list of tabs.
 */
import type { Tab } from "@/shell/tabs";
import type { AppConfig } from "@/store/config/types";
import { listTabs } from "./tabList";
import { tabScreen } from "./tabScreens";

/** The home shell's tabs under this configuration. */
export const shownTabs = (appConfig: AppConfig, isOpenIm: unknown): Tab[] =>
  listTabs(appConfig.app_config.configValue.bottomTabs?.value, {
    isOpenIm,
    isShowMemberActivity: appConfig.memberactivity_config.configValue.isShow,
    hasScreen: (screen) => tabScreen(screen) !== undefined,
  });
