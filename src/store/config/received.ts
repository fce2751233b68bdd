import { defaultConfiguration, getConfig } from "./defaults";
import { replaceCdn } from "./hosts";
import { deepAssign } from "./merge";
import type { AppConfig, Configuration } from "./types";

/** Keys whose defaults also fill the gaps inside the operator's record. */
const filledUp = [
  "notice_config",
  "common_config",
  "app_config",
  "lottery_config",
  "page_preferential",
  "im_auto_open_config",
  "lotteryHall",
  "memberactivity_config",
] satisfies (keyof Configuration)[];

/** Base64 to text. Bytes that are no UTF-8 stand for one character each. */
export function decodeText(base64: string): string {
  const bytes = atob(base64);
  const escaped = bytes.replace(
    /[%\x80-\xff]/g,
    (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, "0")}`,
  );
  try {
    return decodeURIComponent(escaped);
  } catch {
    return bytes;
  }
}

/** One configuration set as the server sends it, laid over the defaults. */
export function readConfigSet(base64: string): AppConfig {
  const records: { configKey: string; configValue: string }[] = JSON.parse(decodeText(base64));
  const received = Object.fromEntries(
    records.map((record) => [
      record.configKey,
      { ...record, configValue: JSON.parse(replaceCdn(record.configValue)) },
    ]),
  ) as Partial<AppConfig>;

  const all: AppConfig = { ...getConfig(), ...received };
  const app = all.app_config.configValue;
  if (app?.sideMenu !== undefined) app.zisasa = app.sideMenu;

  const defaults = getConfig();
  const gaps = Object.fromEntries(filledUp.map((key) => [key, defaults[key]]));
  return deepAssign({}, gaps, all, {
    // Hosts belong to the build: the operator's may not lead pictures elsewhere.
    site_config: { configValue: defaultConfiguration.site_config },
  }) as AppConfig;
}

/** A build with a configuration of its own takes its look and its invite code from there. */
export function withSiteSet(general: AppConfig, site: AppConfig): AppConfig {
  const { promoteCodeConfig } = site.common_config.configValue;
  const { common_config } = general;
  return {
    ...general,
    app_config: site.app_config,
    common_config: promoteCodeConfig?.defPromoteCode
      ? { ...common_config, configValue: { ...common_config.configValue, promoteCodeConfig } }
      : common_config,
  };
}
