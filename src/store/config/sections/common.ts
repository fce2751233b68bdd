import { list, loose, number, positive, record, text, whole } from "@/common/logic/shape";

export const common = record({
  /** "toast" or the login page. */
  loginTipsMode: text.or("toast"),
  appKeFuUrlMode: loose,
  /** How many times a network error may open its popup within so many milliseconds. */
  netErrorTipsFrequency: record({ num: number, timeDiff: number }).optional,
  WWProtocolList: list(record({ code: text.needed, value: text.needed })).or([
    { code: "ERC20", value: "ERC20" },
    { code: "TRC20", value: "TRC20" },
    { code: "HUIWANG", value: "HUIWANG" },
  ]),
  userInfoEditConfig: record({ mobile: loose.or("1") }),
  isShowRedBagRecordItemTime: loose.or("1"),
  isShowFullMobile: loose.or("1"),
  lotteryDefPurchaseAmount: positive.or(""),
  isClearLotteryPurchaseAmount: loose.or("1"),
  isShowRpRateInfo: loose.or("1"),
  lotteryDrawAnimateStyle: text.or("default"),
  lotteryChasePeriods: list(whole(1, 10_000)).or([5, 10, 15, 20]),
  /** Money of one bet, as text. */
  lotteryPurchaseOddsAmount: positive.or("2"),
  /** Seconds. */
  imCrashReConnectAfterTime: whole(0, 86_400).or(3),
  zHuakuaiLoadMode: loose.or("0"),
  updatePasswordConfig: record({
    loginPasswordMode: loose.or(1),
    loginPasswordTips: text.or("请联系客服更改"),
    tradePasswordMode: loose.or(1),
    tradePasswordTips: text.or("请联系客服更改"),
  }),
  // Modes: 1 editable, 2 shown with its tips on a tap, 0 hidden. `…IsEditWhenEmpty`: 1 lets members
  // fill in an empty field in any mode, 0 only where they may change it.
  updateUserInfoConfig: record({
    nickNameMode: loose.or(1),
    nickNameTips: text.or("请联系客服更改"),
    headIconMode: loose.or(1),
    headIconTips: text.or("不支持修改头像"),
    uploadHeadIconMode: loose.or(1),
    uploadHeadIconTips: text.or("不支持自定义上传头像"),
    mobileMode: loose.or(1),
    mobileModeTips: text.or("请联系客服更改"),
    mobileIsEditWhenEmpty: loose,
    emailMode: loose,
    emailModeTips: text,
    emailIsEditWhenEmpty: loose,
    memberQqMode: loose,
    memberQqModeTips: text,
    memberQqIsEditWhenEmpty: loose,
    memberWxMode: loose,
    memberWxModeTips: text,
    memberWxIsEditWhenEmpty: loose,
    contactAddressMode: loose,
    contactAddressModeTips: text,
    contactAddressIsEditWhenEmpty: loose,
  }),
  lotteryorderhistoryConfig: record({
    isShowListCancelButton: loose.or(1),
    isShowListMoreOrderButton: loose.or(1),
  }),
  lotteryOddsFormat: whole(0, 8).or(0),
  lotteryDrawResultsLimit: whole(1, 500).or(50),
  proxyRpConfig: record({
    /** 0 own rates, 1 the strategy table, 2 the superior's strategy table. */
    mode: loose.or(0),
    proxyStrategyRpType: loose.or(0),
    upProxyStrategyRpType: loose.or(0),
  }),
  promoteLinkConfig: record({
    isShowShareBtnApp: loose.or(0),
    shareAppListApp: list(record({ key: text, code: text, name: text, isEnable: loose })).or([]),
    promoteLinkTips: text.or(""),
  }),
  promoteCodeConfig: record({ defPromoteCode: text.or("") }),
  registerAutoOpenIm: loose.or(0),
});
