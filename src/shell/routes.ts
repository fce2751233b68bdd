import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import type {
  DueBankCard,
  DueScAccount,
  DueVcAccount,
  Game,
  LotteryItem,
  LowerMember,
  OnlinePayType,
  PayChannel,
  PlaywayNode,
  SellerConfig,
} from "@/net/catalogue";
import type { BottomTab, PayType } from "@/store/config/types";

/**
 * The routes of the root stack, each with the parameters that its screen reads.
 * `app/screens.ts` holds the screens themselves; a route that is missing there does not compile.
 *
 * Every parameter is optional: menus, banners and links of the operator open routes by name, so a
 * screen may be opened without what it expects.
 */

/** The name holds an invisible character that copied text loses. Always use this constant. */
export const TipRecord = "Tip\u200cRecord";

/** A record as the server sent it. Name its type here once the screen that reads it has one. */
type ServerRecord = object;

type Back = { back?: boolean };

/** One lottery, as the bet screens and everything around them are told which one. */
export type LotteryParams = {
  lotteryCode?: string;
  lotteryTypeCode?: string;
  lotteryName?: string;
};

/** What a bet screen reads beside the lottery: the tag of the lists, and a bet that is reopened. */
export type BetScreenParams = LotteryParams & {
  tagCode?: string;
  playwayGroupCurr?: PlaywayNode;
  playwayCurr?: PlaywayNode;
  selectArr?: unknown[];
  betCount?: number;
  creditSelectArr?: unknown[];
};

export type PlatformParams = ServerRecord & { platformCode?: string; platformName?: string };

export type IntegralFilter = {
  isSearch?: boolean;
  /** Milliseconds. */
  starTime?: string | number;
  endTime?: string | number;
  activeChangeType?: string | number;
};

/** A deposit's amount: as text, in the wallet's currency and in the outside one. */
type DepositAmount = {
  amount?: string;
  wbAmount?: string;
  actTypeiSRmbAsRechargeBase?: boolean | number | string;
};

type BankDeposit = DepositAmount & { card?: DueBankCard };

type WalletKind = { name?: string; code?: string | number };

/** Links of web pages pass query texts, so a switch may come as text. */
export type MaintenanceParams = {
  template?: string;
  showCode?: string | number;
  title?: string;
  content?: string;
  links?: { text?: string; url?: string }[] | null;
};

/** What a screen gets beside its route when it stands in a tab; none of it as a stack route. */
export type TabScreenProps = { routeConfig?: BottomTab; isBottomIndex?: boolean };

type PlainRoute =
  | "Welcome"
  | "Herolist"
  | "Provision"
  | "CheckRegister"
  | "IntegralExchange"
  | "GameTab"
  | "userManage"
  | "ProxyCommission"
  | "UserSetting"
  | "PersonalInfomation"
  | "InfomationChangePortrait"
  | "InfomationChangeName"
  | "InfomationChangeNickName"
  | "InfomationChangeMobile"
  | "InfomationChangeEmail"
  | "InfomationChangeQq"
  | "InfomationChangeWx"
  | "InfomationChangeAddress"
  | "InfomationChangeSex"
  | "About"
  | "Yeb"
  | "YebGuide"
  | "YebRecord"
  | "YebApproveRecord"
  | "BalanceIncome"
  | "BalanceIncomeIntroduce"
  | "BalanceIncomeRecord"
  | "VirtualCurrencyDoc"
  | "UsdtRechargeCourse"
  | "GopayCourse"
  | "OkpayCourse"
  | "OkpayCourseDetail"
  | "TopayCourse"
  | "TopayCourseDetail"
  | "Transfer"
  | "TransferToMember"
  | "LotteryOrderHistory"
  | typeof TipRecord
  | "RechargeWithdrawalRecord"
  | "transferRecord"
  | "SafeCenter"
  | "UpdateLoginPassword"
  | "SetTraderPassword"
  | "UpdateTraderPassword"
  | "Feedback"
  | "NoticeList"
  | "MessageList"
  | "Redbag"
  | "W403"
  | "W10008";

/** Lottery types with rule guides: one for official play, one for credit play. */
type GuideType =
  "SSC" | "K3" | "PK10" | "11X5" | "LHC" | "LSC" | "PCDD" | "PL3" | "3D" | "SSQ" | "DLT" | "ZHISHU";
export type GuideRoute = `Playway${"" | "Credit"}${GuideType}`;

type ReadingRoutes = {
  /** Tabs are named by the operator's configuration. */
  Home: { screen?: string; params?: object };

  // Login
  Login: Back & { goHome?: boolean };
  Register: { goHome?: boolean };

  // Lotteries
  LotteryHall: Back & { lotteryTypeCode?: string };
  LotteryMiddlePage: { lottery?: LotteryItem; jumpType?: "credit" | "lottery" };
  LotteryPurchase: BetScreenParams;
  LotteryCredit: BetScreenParams;
  BetrebaloingCarDf: LotteryParams;
  Changlong: LotteryParams & { playwayModel?: number | string };
  LotteryOrderList: LotteryParams & {
    minPosition?: number;
    position?: unknown;
    pickConfig?: unknown;
    playwayGroupCurr?: PlaywayNode;
    playwayCurr?: PlaywayNode;
    betOrder?: unknown;
  };
  LotteryOrderChase: LotteryParams;
  LotteryOrderSuccess: { lotteryName?: string };
  Openlobby: Back;
  OpenRecords: Back &
    LotteryParams & {
      tagCode?: string;
      /** The bet screen that it was opened from, and leads back to. */
      jumpType?: "credit" | "lottery";
    };
  Trend: Back & { lotteryCode?: string };

  // Games
  DsfPlatformList: Back & { type?: string; title?: string };
  Webview: {
    title?: string;
    uri?: string;
    html?: string;
    platform?: PlatformParams;
    gameItem?: Partial<Game>;
    /** `istry` 1: played for nothing. */
    query?: { platformCode?: string; istry?: number };
  };
  GameSearch: { gameTypeCode?: string; platform?: PlatformParams };
  Chess: Back & { platformCode?: string };
  Elegame: Back & { platformCode?: string };
  Fish: Back & { platformCode?: string };
  BettingPlatform: Back & { showBack?: boolean };

  // Deposit
  Wallet: Back & { type?: string };
  Recharge: {
    type?: string;
    payType?: string;
    currencyType?: string;
    onlinePayTypeId?: string | number;
    onlinePayTypeCode?: string;
    rechargeFixedAmountList?: string[];
    tips?: string;
    payChannelId?: string | number;
    name?: string;
  };
  OtherPayList: { payType?: PayType };
  PayBank: BankDeposit;
  PayBankConfirm: BankDeposit & {
    depositorName?: string;
    transterType?: string;
    remark?: string;
  };
  PayQrcode: {
    qrinfo?: DueScAccount;
    amount?: string;
    depositorName?: string;
    remarks?: string;
  };
  PayQrcodeFinshed: {
    qrinfo?: DueScAccount;
    amount?: string;
    orderNo?: string;
    rechargeRecordId?: string | number;
    depositorName?: string;
    memberRemark?: string;
  };
  PayVcWay: {
    amount?: string;
    activeDueVcAccount?: DueVcAccount;
    dueVcAccountAdrs?: string;
    dueVcAccountRemarks?: string;
  };
  PayOnlineWay: DepositAmount & {
    payChannelId?: string | number;
    payChannel?: PayChannel;
    onlinePayInfo?: Partial<OnlinePayType>;
    remarks?: string;
    payExtraParamVo?: Record<string, string>;
    /** Called when the payment can't be loaded, so that the form accepts a press again. */
    resetIsSubmit?: () => void;
  };
  PayOnlineWayForm: { formText?: string };
  GopayCourseDetail: { type?: string };

  // Withdrawal, transfers, cards
  Withdrawal: WalletKind & {
    walletType?: string | number;
    withdrawalWalletId?: string | number;
  };
  TransferDsf: { platformCode?: string; transStatu?: "transIn" | "transOut" };
  Bankcard: WalletKind;
  Bindcard: WalletKind;
  UnbindCard: WalletKind;

  // Records and reports
  /** Opens on so many days; without any, on today. */
  PayOrWithdrawal: { type?: string; days?: number };
  Walletdetails: { type?: string; recordId?: string | number };
  WalletProgress: { type?: string; recordId?: string | number; backToPage?: string };
  transferRecordDetail: { record?: ServerRecord };
  ExpenditureRecord: { typeCode?: string; pageTitle?: string };
  BillChangeRecord: { maOn?: string; isQueryLower?: number | string };
  BillChangeRecordDetail: { accountChangeId?: string | number };
  LotteryOrderDetail: { order?: ServerRecord; isQueryLower?: number | string };
  LotteryOrderChaseDetail: { order?: ServerRecord; isQueryLower?: number | string };
  LotteryOrderDetailContent: { order?: ServerRecord; orderDetail?: ServerRecord };
  PersonalStatement: { type?: "personal" | "team"; lowerMember?: ServerRecord | string };

  // Savings
  YebTransfer: { param?: string; balance?: string | number };
  YebTransferSuccess: {
    param?: string;
    money?: string | number;
    currentTime?: string | number;
  };

  // Agency
  openingAccount: { isBottomIndex?: boolean };
  UserDetail: { userInfo?: LowerMember };
  proxyRpSet: {
    userInfo?: LowerMember;
    /** Called with the sub-account's changed record. */
    updateUserInfo?: (userInfo: LowerMember) => void;
  };

  // Messages, feedback, customer service
  MessageCenter: { type?: string | number };
  Notice: { noticeTitle?: string; noticeFuText?: string; creationTime?: string | number };
  Message: { messageTitle?: string; content?: string; creationTime?: string | number };
  FeedbackForm: { onFeedbackSuccess?: () => void };
  FeedbackDetail: {
    title?: string;
    content?: string;
    creationTime?: string | number;
    feedbackType?: string | number;
    questionType?: string | number;
    rootFeedbackId?: string | number;
  };
  WebviewCs: { title?: string; uri?: string; html?: string };

  // Activities
  Activities: Back;
  ActivitiesHome: Back;
  ActivitiesDetail: {
    activityId?: string;
    isActivitiesHome?: boolean;
    title?: string;
    allowApplyNum?: number | string;
    countTimeUnit?: number | string;
    showDilog?: boolean | number | string;
    isMay?: boolean | number | string;
  };
  CheckRegisterIntegral: IntegralFilter;
  CheckRegisterIntegralFilter: IntegralFilter;
  PrizeWheel: Back;
  PrizeWheelDetail: {
    activityId?: string | number;
    backgroundImage?: string;
    rules?: string;
    title?: string;
  };
  PrizeWheelRecords: Back & { activityId?: string | number };

  // Forum and pictures
  Financial: { menuName?: string };
  ForumList: Back & { lotteryCode?: string; tabKey?: string | number };
  ForumTopList: Back & {
    lotteryCode?: string;
    /** 1 headlines, 0 the posts of the member. */
    type?: string | number;
    memberId?: string | number;
  };
  ForumLikeList: Back & { type?: "like" | "fans" };
  ForumDetails: { postId?: string | number; title?: string };
  ForumEdit: {
    lotteryCode?: string;
    /** The area that the member comes from. */
    forumArea?: { areaId?: string | number };
    areaId?: string | number;
  };
  PictureWarehouse: { isBottomIndex?: boolean };
  PictureWarehouseDetail: LotteryParams & {
    lotteryType?: string | number;
    color?: string | number;
    code?: string | number;
    picture_name?: string;
    year?: string | number;
  };

  // Order exchange
  PendView: { key?: "buy" | "sell" } & SellerConfig;
  PendOrderConfirm: {
    wgdId?: string | number;
    wgdMoney?: string | number;
    isSplit?: string | number;
    wgdAccTypes?: string;
  };
  PendPayment: { orderNo?: string };
  PendWithdrawalRecord: { orderNo?: string };

  Maintenance: { data?: MaintenanceParams };
};

export type RouteName = keyof ReadingRoutes | PlainRoute | GuideRoute;

/** Menus add `back` to every route that they open; many screens ignore it. */
export type RouteParams = {
  [N in RouteName]:
    | (Back & (N extends keyof ReadingRoutes ? ReadingRoutes[N] : object))
    | undefined;
};

/**
 * Properties of the screen that a route shows. What closes the top screen, whichever that is by
 * then, is left out: see `useCloseScreen`.
 */
export type ScreenProps<N extends RouteName> = Omit<
  NativeStackScreenProps<RouteParams, N>,
  "navigation"
> & {
  navigation: Omit<
    NativeStackScreenProps<RouteParams, N>["navigation"],
    "goBack" | "pop" | "popToTop"
  >;
};

/**
 * Offers and activities of the activity centre are counted separately, so an activity's entry in
 * the stack is known by both. Without an id there is nothing to tell entries apart by.
 */
export const activityDetailId = (params: RouteParams["ActivitiesDetail"]): string | undefined =>
  params?.activityId
    ? `${params.isActivitiesHome === true ? "center" : "offer"}:${params.activityId}`
    : undefined;

type RouteOptions<N extends RouteName> = {
  /** Screens slide in from the right; these rise from the bottom edge. */
  reveal?: "bottom";
  /** Entries with different identities stand side by side in the stack. */
  identity?: (params: RouteParams[N]) => string | undefined;
};

/** Where a route differs from the others. */
export const routeOptions: { [N in RouteName]?: RouteOptions<N> } = {
  BetrebaloingCarDf: { reveal: "bottom" },
  LotteryPurchase: { reveal: "bottom" },
  LotteryCredit: { reveal: "bottom" },
  ActivitiesDetail: { identity: activityDetailId },
};
