/*
 * Flattens the operator's configuration and its texts into one object of underscore-named
 * properties. Each section is unwrapped to its configValue first; small pure helpers then build
 * addresses, the closing notice and the lottery entries from those parts. No state is kept here,
 * so changed configuration or texts take effect only when configProps is called again.
 */
import { isOn, same } from "@/common/logic/isOn";
import type { AppConfig, SiteConfig, Texts } from "@/store/config/types";
import { defaultLotteryMenu, getLotteryOrderStatus, type LotteryMenuEntry } from "./lotteryMenu";

type ClosingTipConfig = { isOpen?: unknown; tips?: string } | undefined;

/** Whether the operator wants members told that a period has closed. */
export const tellsClosing = (config: ClosingTipConfig): boolean =>
  isOn(config?.isOpen) || same(config?.isOpen, 9);

/** What says that a period has closed: the operator's own words, or ones built from its texts. */
export const closingTip = (config: ClosingTipConfig, texts: Texts): string =>
  isOn(config?.isOpen)
    ? (config?.tips ?? "")
    : `当前${texts.allotedName.name}已封盘，请注意当前${texts.bets.name}${texts.allotedName.name}号`;

const logoUrl = ({ cdn, project_name, app_logo }: SiteConfig): string => {
  // Only the first logo entry counts. A missing or empty list gives an empty text instead of a
  // broken address; cdn "c", project "p" and url "a.png" give "c/project/p/a.png".
  const file = app_logo?.[0]?.url;
  return file ? `${cdn}/project/${project_name}/${file}` : "";
};

/** Where the lotteries' icons lie. */
export const lotteryPictures = (cdn: string, folder: string | undefined): string =>
  `${cdn}/${folder || "app/lottery_images/"}`;

/** The properties that the configuration alone decides. */
export const configProps = (appConfig: AppConfig, texts: Texts) => {
  const siteConfig = appConfig.site_config.configValue;
  const appValue = appConfig.app_config.configValue;
  // This section may be absent, and both closing helpers accept undefined. The site, app and
  // lottery sections are read without such a check and must be there.
  const closing = appConfig.lottery_time_end_tips_config?.configValue;
  const { cdn } = siteConfig;
  const logo = logoUrl(siteConfig);
  // The defaults use ??, so a configured 0 for isShowLuzi or an empty drop menu is kept; only null
  // or undefined is replaced.
  return {
    _cdn: cdn,
    _template: `${cdn}/app/template`,
    _lotteryUrl: lotteryPictures(cdn, appValue.lotteryUrl),
    _logoUrl: logo,
    _placeholderImage: logo,
    _dsfgameImage: `${cdn}/app/dsf_game`,
    _bankImage: `${cdn}/bank_icon`,
    _appConfig: appConfig,
    _app_config: appValue,
    _site_config: siteConfig,
    _account_type_config: appConfig.account_type_config?.configValue,
    _translateText: texts,
    _lotteryOrderStatus: getLotteryOrderStatus(texts),
    _lotteryDropMenu:
      (appValue.lotteryDropMenu as LotteryMenuEntry[] | undefined) ?? defaultLotteryMenu(texts),
    _lottery_time_end_tips_config_open: tellsClosing(closing),
    _lottery_time_end_tips_config_tips: closingTip(closing, texts),
    _isShowLuzi: appConfig.lottery_config.configValue.isShowLuzi ?? 1,
  };
};
