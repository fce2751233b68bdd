import { settings } from "@/platform/settings";
import { copyOf } from "../copy";
import { appConfigValue } from "./defaults/app";
import { commonConfigValue } from "./defaults/common";
import { lotteryDefaults } from "./defaults/lottery";
import { pendRechargeConfigValue } from "./defaults/orderExchange";
import { defaultTexts } from "./defaults/texts";
import type { AppConfig, Configuration, ServiceConfig } from "./types";

export { defMyPageRouteConfig } from "./defaults/myPageMenu";

/** The configuration that stands where the operator sets nothing. Shared: never write into it. */
export const defaultConfiguration: Configuration = {
  site_config: {
    cdn: settings.contentHost,
    upload_cdn: {
      qiniu: { domains: settings.qiniuHosts, paramType: "query" },
      minio: { domains: settings.minioHosts, paramType: "path" },
    },
  },
  app_config: appConfigValue,
  common_config: commonConfigValue,
  ...lotteryDefaults,
  app_my_config: defaultTexts,
  pend_recharge_config: pendRechargeConfigValue,
  account_type_config: { type_config: [], msg_config: [], lottery_config: [] },
  off_line_config: { is_error_alter: "n", error_text: "您已掉线，请重新登录" },
  lengthLimit: {
    accountLoginLengthLimit: [4, 32],
    accountRegisterLengthLimit: [6, 16],
    passwordLengthLimit: [9, 16],
  },
  app_im_show_mode: { mode: 0, floatBtnOpenIcon: "", floatBtnCloseIcon: "" },
  notice_config: {
    interval: 86_400_000,
    onInit: { isEnable: 1, trigger: 0, updateInterval: 1 },
    onLogin: { isEnable: 0, trigger: 1, updateInterval: 1 },
  },
  im_auto_open_config: { app: { register: 0, login: 0 } },
  page_preferential: { isShowMulcontent: "1", isShowPreferentialListTime: "1", isShowStatus: "1" },
  memberactivity_config: { isShow: "0", isShowApplyTips: 1, isShowApplyNumInfo: 1 },
};

/** A copy of the default configuration of its own, as the table that readers expect. */
export function getConfig(): AppConfig {
  const copy = copyOf(defaultConfiguration);
  const table = Object.entries(copy).map(([configKey, configValue]) => [
    configKey,
    { configKey, configValue },
  ]);
  return Object.fromEntries(table) as AppConfig;
}

export const defServiceConfig: Readonly<ServiceConfig> = {
  usdt_withdrawal_exchange_rate: 6.41,
  lottery_type_show_style: 0,
  lottery_bet_cutoff_after_handle_style: "30",
};
