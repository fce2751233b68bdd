/**
 * The operator's configuration, by key. Operators add fields at will, so every record is open;
 * name a field here when a screen starts to read it.
 */

/** A switch or number as operators write it: 1, "1", true. Read it with `isOn`. */
export type Loose = number | string | boolean;

interface Open {
  [field: string]: unknown;
}

/** Lists that the operator's editor wraps in a record. */
export interface ListValue<T = Open> {
  value?: T[];
  [field: string]: unknown;
}

export interface UploadHosts {
  domains: string;
  paramType: string;
}

export interface SiteConfig extends Open {
  cdn: string;
  upload_cdn?: string | Record<string, UploadHosts | undefined>;
  project_name?: string;
  name?: string;
  app_logo?: { name?: string; url?: string }[];
}

export interface SideMenuEntry extends Open {
  url?: string;
  label: string;
  type?: string;
  navigate?: string;
  img: string;
  href?: string;
  platfrom?: string;
  query?: Record<string, string>;
  check_domain_h5_config?: { mode: Loose };
  check_domain_app_config?: { mode: Loose };
}

export interface BottomTab extends Open {
  screen: string;
  /** Name and icon of the tab, where one screen serves several tabs. */
  flag?: string;
  label?: string;
  icon?: string;
  platform?: string;
  isEnable?: Loose;
  hrefList?: TabLink[];
  params?: Record<string, unknown>;
}

export interface TabLink {
  href?: string;
  label?: string;
  key?: string;
  openWithBrowser?: Loose;
  needLoginTipsFunction?: string;
}

/** Which skin each place wears. */
export interface Templates extends Open {
  indexApp?: string;
  index?: string;
  header?: string;
  headerBgImg?: string;
  noticePop?: string;
  signIn?: string;
  redbag?: string;
  loginBgImg?: string;
  tabbarTemplate?: string;
  isLoginFirst?: Loose;
}

export interface MyPageRoute {
  key: string;
  route: string;
  routeH5?: string;
  params?: Record<string, string>;
  name: string;
  /** Title of its group; "top" is the row of shortcuts. */
  belongToType: string;
  isEnable: Loose;
  sort: number;
}

export interface AppConfigValue extends Open {
  isShowForumTab: Loose;
  isShowgameTabBtn: Loose;
  homeTabLotteryNum: Loose;
  isShowQuickBetBox: Loose;
  isShowHeroList: Loose;
  isHiddenSignImg: Loose;
  isShowHomeRedBag: Loose;
  isInheritHomeTopBar: Loose;
  isShowHomeSign: Loose;
  openKefuStyle: Loose;
  homeTopBarTitleMode: string;
  homeQuickBetConfig: { themeColor: string };
  isShowGameTabLotteryHotIcon: Loose;
  recommendRowNums: Loose;
  headerLogoConfig: { maxWidthApp: Loose; maxHeightApp: Loose };
  jackpotConfig: { isShow: Loose; template: string };
  myPageForumConfig: {
    showCount: Loose;
    countTypes: { key: string; name: string; unit: string }[];
  };
  sideMenu: SideMenuEntry[][];
  /** The side menu as the operator sent it; absent when the default one stands. */
  zisasa?: SideMenuEntry[][];
  app_theme?: Record<string, unknown>;
  isDarkMode?: Loose;
  template?: Templates;
  bottomTabs?: ListValue<BottomTab>;
  menuOptions?: unknown;
  recommend?: ListValue;
  gameTabRoutes?: ListValue;
  homeFunctionTabs?: ListValue;
  app_game_access?: ListValue;
  myPageRouteConfig?: MyPageRoute[];
  lotteryUrl?: string;
  lotteryDropMenu?: Open[];
  isLotteryJumpToTransition?: Loose;
  lotteryJumpToTransitionList?: Open[];
  floatIconConfig?: Open;
}

export interface ProxyRpConfig {
  /** 0 own rates, 1 the strategy table, 2 the superior's strategy table. */
  mode: Loose;
  proxyStrategyRpType: number | string;
  upProxyStrategyRpType: number | string;
}

export interface CommonConfig extends Open {
  WWProtocolList: { code: string; value: string }[];
  userInfoEditConfig: { mobile: Loose };
  isShowRedBagRecordItemTime: Loose;
  isShowFullMobile: Loose;
  lotteryDefPurchaseAmount: number | string;
  isClearLotteryPurchaseAmount: Loose;
  isShowRpRateInfo: Loose;
  lotteryDrawAnimateStyle: string;
  lotteryChasePeriods: number[];
  lotteryPurchaseOddsAmount: number | string;
  imCrashReConnectAfterTime: number | string;
  zHuakuaiLoadMode: Loose;
  updatePasswordConfig: {
    loginPasswordMode: Loose;
    loginPasswordTips: string;
    tradePasswordMode: Loose;
    tradePasswordTips: string;
  };
  updateUserInfoConfig: {
    nickNameMode: Loose;
    nickNameTips: string;
    headIconMode: Loose;
    headIconTips: string;
    uploadHeadIconMode: Loose;
    uploadHeadIconTips: string;
    mobileMode: Loose;
    mobileModeTips: string;
  };
  lotteryorderhistoryConfig: {
    isShowListCancelButton: Loose;
    isShowListMoreOrderButton: Loose;
  };
  lotteryOddsFormat: number | string;
  lotteryDrawResultsLimit: number | string;
  proxyRpConfig: ProxyRpConfig;
  promoteLinkConfig: {
    isShowShareBtnApp: Loose;
    shareAppListApp: unknown[];
    promoteLinkTips: string;
  };
  promoteCodeConfig: { defPromoteCode: string };
  registerAutoOpenIm: Loose;
  /** "toast" (also when absent) or the login page. */
  loginTipsMode?: string;
  appKeFuUrlMode?: Loose;
  netErrorTipsFrequency?: number | string;
}

export interface LotteryConfig extends Open {
  supportPlayway: Loose;
  defaultPlayway: Loose;
  xyPlaywayDefaultBetAmountMode: Loose;
  lhcQuickSelectionMode: string;
  zodiacBgList: { name: string; bg: string; bg_active: string }[];
  isShowLuzi?: Loose;
}

export interface LotteryHall extends Open {
  /** 0 groups by lottery type, anything else by the operator's groups. */
  lotteryGroupMode: Loose;
  lotteryPeriodsListCount: number | string;
  templateApp?: string;
  template?: string;
}

interface NoticeOccasion {
  isEnable: Loose;
  trigger: Loose;
  updateInterval: Loose;
}

export interface NoticeConfig extends Open {
  interval: number | string;
  onInit: NoticeOccasion;
  onLogin: NoticeOccasion;
}

export interface PendRechargeConfig extends Open {
  orderConfirmTips: string;
  isNeedShowTipsPop: Loose;
  isShowZfbAc: Loose;
  isShowWxAc: Loose;
  isUploadZfbQr: Loose;
  isUploadWxQr: Loose;
  isSplit: { label: string; code: string }[];
  supportPayType: { label: string; code: string; icon: string }[];
  pendAmount?: { label: string; min?: string; max?: string }[];
}

export type TextKey = keyof typeof import("./defaults/texts").defaultTexts;

/** Display texts that the operator may rename. */
export type Texts = Record<TextKey, { name: string }>;

export interface Configuration {
  site_config: SiteConfig;
  app_config: AppConfigValue;
  common_config: CommonConfig;
  lottery_config: LotteryConfig;
  lotteryHall: LotteryHall;
  notice_config: NoticeConfig;
  page_preferential: Open & {
    isShowMulcontent: Loose;
    isShowPreferentialListTime: Loose;
    isShowStatus: Loose;
  };
  im_auto_open_config: Open & { app: { register: Loose; login: Loose } };
  memberactivity_config: Open & {
    isShow: Loose;
    isShowApplyTips: Loose;
    isShowApplyNumInfo: Loose;
  };
  pend_recharge_config: PendRechargeConfig;
  app_my_config: Partial<Texts>;
  account_type_config: Open & {
    type_config: Open[];
    msg_config: Open[];
    lottery_config: { title: string; change_name: string }[];
  };
  lottery_betsetting_button_config: { handleType: string; label: string }[];
  lottery_betsetting_tips_config: Open & { title_label: string; tips: string };
  lottery_time_end_tips_config: Open & { isOpen: Loose; tips: string };
  lottery_bet_rpbar_config: Open & { visibility: string };
  off_line_config: Open & { is_error_alter: string; error_text: string };
  lengthLimit: Open & {
    accountLoginLengthLimit: number[];
    accountRegisterLengthLimit: number[];
    passwordLengthLimit: number[];
  };
  app_im_show_mode: Open & { mode: Loose; floatBtnOpenIcon: string; floatBtnCloseIcon: string };
}

/** Keys that only the operator fills. */
export interface OperatorConfiguration {
  balance_format: Open & { retention_length?: number | string };
  portraits_config: Open & { prefix?: string; limit?: number | string };
  forum_config: Open;
  red_bag: Open;
  pay_type: Open;
  withdrawal_config: Open;
  lottery_record_style_config: Open;
  showPromoteLinkConfig: Open;
  chess_page_config: Open;
  egame_page_config: Open;
  fish_page_config: Open;
}

export type AnyConfiguration = Configuration & Partial<OperatorConfiguration>;

export interface ConfigRecord<T> {
  configKey?: string;
  configValue: T;
}

/** Configuration key to its record; what the server leaves out stands at its default. */
export type AppConfig = { [K in keyof Configuration]: ConfigRecord<Configuration[K]> } & {
  [K in keyof OperatorConfiguration]?: ConfigRecord<OperatorConfiguration[K]>;
};

/** System parameters; the server sends them flat, numbers mostly as text. */
export interface ServiceConfig {
  usdt_withdrawal_exchange_rate: number | string;
  lottery_type_show_style: number | string;
  /** A bet on a closed period: 10 refuse, 20 ask, 30 take the newest period. */
  lottery_bet_cutoff_after_handle_style: number | string;
  is_open_im?: Loose;
  official_kefu_url?: string;
  [parameter: string]: unknown;
}
