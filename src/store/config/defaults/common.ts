/*
 * Holds one constant record of settings for betting, members' own data, rebates and invitations,
 * checked against its type when compiled. Some numbers are text ("2", "3") and others real numbers
 * (50, 0), so convert before calculating: "3" + 1 gives "31".
 */
import type { CommonConfig } from "../types";

/**
 * Importers share this object with its lists: a `push` onto `lotteryChasePeriods` would show
 * everywhere. A reader that falls back with `||`, as `getCommonConfig` does, can't tell the 0 and
 * "" in here from a value that isn't set.
 */
export const commonConfigValue: CommonConfig = {
  WWProtocolList: [
    { code: "ERC20", value: "ERC20" },
    { code: "TRC20", value: "TRC20" },
    { code: "HUIWANG", value: "HUIWANG" },
  ],
  userInfoEditConfig: { mobile: "1" },
  isShowRedBagRecordItemTime: "1",
  isShowFullMobile: "1",
  lotteryDefPurchaseAmount: "",
  isClearLotteryPurchaseAmount: "1",
  isShowRpRateInfo: "1",
  lotteryDrawAnimateStyle: "default",
  lotteryChasePeriods: [5, 10, 15, 20],
  /** Money of one bet, as text. */
  lotteryPurchaseOddsAmount: "2",
  /** Seconds. */
  imCrashReConnectAfterTime: "3",
  zHuakuaiLoadMode: "0",
  updatePasswordConfig: {
    loginPasswordMode: 1,
    loginPasswordTips: "请联系客服更改",
    tradePasswordMode: 1,
    tradePasswordTips: "请联系客服更改",
  },
  // Modes: 1 editable, 2 shown with its tips on a tap, 0 hidden.
  updateUserInfoConfig: {
    nickNameMode: 1,
    nickNameTips: "请联系客服更改",
    headIconMode: 1,
    headIconTips: "不支持修改头像",
    uploadHeadIconMode: 1,
    uploadHeadIconTips: "不支持自定义上传头像",
    mobileMode: 1,
    mobileModeTips: "请联系客服更改",
  },
  lotteryorderhistoryConfig: { isShowListCancelButton: 1, isShowListMoreOrderButton: 1 },
  lotteryOddsFormat: 0,
  lotteryDrawResultsLimit: 50,
  proxyRpConfig: { mode: 0, proxyStrategyRpType: 0, upProxyStrategyRpType: 0 },
  promoteLinkConfig: { isShowShareBtnApp: 0, shareAppListApp: [], promoteLinkTips: "" },
  promoteCodeConfig: { defPromoteCode: "" },
  registerAutoOpenIm: 0,
};
