import { deepmergeCustom } from "deepmerge-ts";
import type { World } from "./world";

interface ConfigurationRecord {
  configKey: string;
  /** The value as JSON text. */
  configValue: string;
}

/** Lists of a profile replace the server's; records are merged field by field. */
const overlay = deepmergeCustom({ mergeArrays: false });

/** The operator's configuration: what a site really sets; the app has defaults for the rest. */
const operator: Record<string, unknown> = {
  app_config: {
    app_logo: "/practice/logo.png",
    template: { indexApp: "default", tabbarTemplate: "default", isLoginFirst: false },
    bottomTabs: {
      value: [
        { screen: "IndexPage", label: "首页", isEnable: "1" },
        { screen: "LotteryHall", label: "购彩", isEnable: "1" },
        { screen: "Openlobby", label: "开奖", isEnable: "1" },
        { screen: "Preferential", label: "优惠", isEnable: "1" },
        { screen: "My", label: "我的", isEnable: "1" },
      ],
    },
  },
  common_config: { loginTipsMode: "toast" },
};

/** The records of one configuration set. Only the general set, without a name, has any. */
export function configurationRecords(world: World, setName: string): ConfigurationRecord[] {
  const values = setName ? {} : overlay(operator, world.config);
  return Object.entries(values as Record<string, unknown>).map(([configKey, value]) => ({
    configKey,
    configValue: JSON.stringify(value),
  }));
}
