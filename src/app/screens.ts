import type { ComponentType } from "react";
import { type RouteName, TipRecord } from "@/shell/routes";
import { type LoadScreen, lazyScreen } from "./lazyScreen";
import { Welcome } from "./Welcome";

/**
 * A feature's screens. They share much of their code, so a web page loads them together when the
 * first one is opened; what separately loaded screens share, it would load at every start.
 */
const groups = {
  account: () => import("./screenGroups/account"),
  lottery: () => import("./screenGroups/lottery"),
  wallet: () => import("./screenGroups/wallet"),
  games: () => import("./screenGroups/games"),
  community: () => import("./screenGroups/community"),
} satisfies Record<string, () => Promise<object>>;

type Feature = keyof typeof groups;

/** Start-up, the tab shell and the pages that end everything else belong to no feature. */
const ownScreens = {
  Welcome: () => Welcome,
  W403: lazyScreen(() => import("@/shell/Restricted"), "W403"),
  W10008: lazyScreen(() => import("@/shell/Restricted"), "W10008"),
  Maintenance: lazyScreen(() => import("@/shell/maintenance/Maintenance"), "Maintenance"),
} satisfies Partial<Record<RouteName, LoadScreen>>;

type FeatureRoute = Exclude<RouteName, keyof typeof ownScreens | "Home">;

/** The feature that each route belongs to. */
const features: Record<FeatureRoute, Feature> = {
  // account
  Login: "account",
  Register: "account",
  Provision: "account",
  InfomationChangePortrait: "account",
  userManage: "account",
  ProxyCommission: "account",
  UserDetail: "account",
  proxyRpSet: "account",
  UserSetting: "account",
  PersonalInfomation: "account",
  InfomationChangeName: "account",
  InfomationChangeNickName: "account",
  InfomationChangeMobile: "account",
  InfomationChangeEmail: "account",
  InfomationChangeQq: "account",
  InfomationChangeWx: "account",
  InfomationChangeAddress: "account",
  About: "account",
  Feedback: "account",
  FeedbackDetail: "account",
  FeedbackForm: "account",
  MessageCenter: "account",
  NoticeList: "account",
  Notice: "account",
  MessageList: "account",
  Message: "account",
  Financial: "account",
  openingAccount: "account",
  InfomationChangeSex: "account",
  // lottery
  LotteryHall: "lottery",
  OpenRecords: "lottery",
  LotteryPurchase: "lottery",
  LotteryOrderList: "lottery",
  LotteryOrderChase: "lottery",
  LotteryOrderSuccess: "lottery",
  Changlong: "lottery",
  BetrebaloingCarDf: "lottery",
  Trend: "lottery",
  Openlobby: "lottery",
  LotteryCredit: "lottery",
  PlaywayK3: "lottery",
  PlaywayZHISHU: "lottery",
  PlaywaySSC: "lottery",
  PlaywayCreditSSC: "lottery",
  PlaywayCreditK3: "lottery",
  PlaywayCreditZHISHU: "lottery",
  PlaywayCreditPCDD: "lottery",
  PlaywayCreditPL3: "lottery",
  PlaywayCredit3D: "lottery",
  PlaywayCreditLHC: "lottery",
  PlaywayCreditLSC: "lottery",
  PlaywayCredit11X5: "lottery",
  PlaywayCreditPK10: "lottery",
  Playway11X5: "lottery",
  PlaywayPK10: "lottery",
  PlaywayLHC: "lottery",
  PlaywayLSC: "lottery",
  PlaywayPCDD: "lottery",
  PlaywayPL3: "lottery",
  Playway3D: "lottery",
  PlaywaySSQ: "lottery",
  PlaywayCreditSSQ: "lottery",
  PlaywayDLT: "lottery",
  PlaywayCreditDLT: "lottery",
  LotteryMiddlePage: "lottery",
  // wallet
  Wallet: "wallet",
  Yeb: "wallet",
  YebTransfer: "wallet",
  YebTransferSuccess: "wallet",
  YebGuide: "wallet",
  YebRecord: "wallet",
  YebApproveRecord: "wallet",
  BalanceIncome: "wallet",
  BalanceIncomeIntroduce: "wallet",
  BalanceIncomeRecord: "wallet",
  Recharge: "wallet",
  VirtualCurrencyDoc: "wallet",
  UsdtRechargeCourse: "wallet",
  GopayCourse: "wallet",
  GopayCourseDetail: "wallet",
  OkpayCourse: "wallet",
  OkpayCourseDetail: "wallet",
  TopayCourse: "wallet",
  TopayCourseDetail: "wallet",
  PayBank: "wallet",
  PayBankConfirm: "wallet",
  PayQrcode: "wallet",
  PayQrcodeFinshed: "wallet",
  PayVcWay: "wallet",
  PayOnlineWay: "wallet",
  PayOnlineWayForm: "wallet",
  OtherPayList: "wallet",
  Withdrawal: "wallet",
  Transfer: "wallet",
  TransferToMember: "wallet",
  TransferDsf: "wallet",
  BettingPlatform: "wallet",
  LotteryOrderHistory: "wallet",
  LotteryOrderChaseDetail: "wallet",
  LotteryOrderDetail: "wallet",
  LotteryOrderDetailContent: "wallet",
  ExpenditureRecord: "wallet",
  [TipRecord]: "wallet",
  RechargeWithdrawalRecord: "wallet",
  PayOrWithdrawal: "wallet",
  transferRecord: "wallet",
  transferRecordDetail: "wallet",
  Walletdetails: "wallet",
  WalletProgress: "wallet",
  SafeCenter: "wallet",
  UpdateLoginPassword: "wallet",
  SetTraderPassword: "wallet",
  UpdateTraderPassword: "wallet",
  Bankcard: "wallet",
  Bindcard: "wallet",
  UnbindCard: "wallet",
  BillChangeRecord: "wallet",
  BillChangeRecordDetail: "wallet",
  PersonalStatement: "wallet",
  PendView: "wallet",
  PendOrderConfirm: "wallet",
  PendPayment: "wallet",
  PendWithdrawalRecord: "wallet",
  // games
  DsfPlatformList: "games",
  Webview: "games",
  GameSearch: "games",
  Fish: "games",
  GameTab: "games",
  Elegame: "games",
  Chess: "games",
  // community
  Herolist: "community",
  WebviewCs: "community",
  CheckRegister: "community",
  CheckRegisterIntegral: "community",
  CheckRegisterIntegralFilter: "community",
  IntegralExchange: "community",
  Activities: "community",
  PictureWarehouse: "community",
  PictureWarehouseDetail: "community",
  ActivitiesHome: "community",
  PrizeWheel: "community",
  PrizeWheelDetail: "community",
  PrizeWheelRecords: "community",
  ActivitiesDetail: "community",
  Redbag: "community",
  ForumList: "community",
  ForumTopList: "community",
  ForumDetails: "community",
  ForumEdit: "community",
  ForumLikeList: "community",
};

/**
 * What a feature's group exports under a route's name, without the signs that no name in code may
 * hold. Where it exports nothing yet, a page says that the screen is still to be built.
 */
export const featureScreen = (feature: Feature, name: string): LoadScreen =>
  lazyScreen(async () => {
    const screens: Partial<Record<string, ComponentType<never>>> = await groups[feature]();
    const Built = screens[name.replace(/\W/g, "")];
    return { Screen: Built ?? (await import("./PendingScreen")).PendingScreen };
  }, "Screen");

const featureScreens = Object.fromEntries(
  Object.entries(features).map(([route, feature]) => [route, featureScreen(feature, route)]),
) as Record<FeatureRoute, LoadScreen>;

export const routeScreens = { ...ownScreens, ...featureScreens };
