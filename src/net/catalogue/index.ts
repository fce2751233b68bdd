import { settings } from "@/platform/settings";
import { HttpMethods } from "../client";
import type { Answer, Params } from "../types";
import { get, post, postChat, queryText } from "./operation";

const plainLogin = post("memberuser/login");
const quietLogin = post("memberuser/login", "quiet");

// Member account, agency and overviews
export const ApiCaptchaBase64 = post("memberuser/captchaBase64", { named: "uuid" });
export const ApichangePassword = post("memberuser/changePassword");
export const ApimemberuserCheckCode = get("memberuser/checkCode");
export const ApigetMyAccountInfo = post("memberuser/current");
export const ApigetDsfProxyRpRecord = post("memberuser/getDsfProxyRpRecord");
export const ApiUserInfo = post("memberuser/getInfo");
export const ApigetMyInfo = post("memberuser/getInfo");
export const APIgetLevelList = post("memberuser/getLevelList");
export const ApigetMemberDama = post("memberuser/getMemberDama");
export const ApiMemberPermission2 = post("memberuser/getMemberPermission2");
export const ApigetMyReport = post("memberuser/getPersonOverview");
export const ApiProxyRp = get("memberuser/getProxyRp");
export const ApigetProxyRpRecord = post("memberuser/getProxyRpRecord");
export const ApigetSumProxyRp = post("memberuser/getSumProxyRp");
export const ApigetSumProxyRpBet = post("memberuser/getSumProxyRpBet");
export const ApigetTeamAmountBalance = post("memberuser/getTeamAmountBalance", "queryEcho");
export const ApigetMyTeamReport = post("memberuser/getTeamOverview");
export const ApiHasPw = post("memberuser/isSetTradePw");
export const ApiIsHasPw = post("memberuser/isSetTradePw");
export const ApigetMylistLower = post("memberuser/listLower");
export const ApigetListRpBonus = post("memberuser/listRpBonus");
/** A login form asks with `self` to show the outcome itself. */
export const ApiLogin = (params: Params): Promise<Answer> =>
  params.self === true ? quietLogin(params) : plainLogin(params);
export const ApiLogout = post("memberuser/logout");
export const ApiopenAccount = post("memberuser/openAccount");
export const ApipromoteLinkDel = post("memberuser/promoteLinkDel", "queryEcho");
export const ApigenPromoteLink = post("memberuser/promoteLinkGen");
export const ApigetPromoteLinkList = post("memberuser/promoteLinkList");
export const ApiupdatePromoteLink = post("memberuser/promoteLinkUpdate");
export const APIqueryPageLower = post("memberuser/queryPageLower");
export const ApiRegister = post("memberuser/register");
export const ApiupdateMemberAccount = post("memberuser/updateMemberAccount");
export const ApiUpdateMyInfo = post("memberuser/updateMemberInfo");

// Site configuration, content and messages
export const ApiSysdomainQuery = post("sysdomain/query", "quiet");
export const ApiRetgistercolumn = post("retgistercolumn/list");
export const Apiservice = post("sysparam/list");
export const ApigetPageconfigList = post("pageconfig/list", "queryEcho");
/** The body is the list of configuration keys itself. */
export const ApigetPageconfig = (keys: readonly string[], configName?: string) =>
  HttpMethods.POST(
    keys,
    `/corvil/api/v1/pageconfig/listByKeys${configName ? `?${queryText({ configName }).slice(0, -1)}` : ""}`,
  );
export const ApigetWebsiteinfo = post("websiteinfo/list");
export const ApigetNoticeList = post("notice/getByPage");
export const getByPage = post("notice/getByPage");
export const ApigetNoticePopup = post("notice/getByPop");
export const ApigetByscroll = post("notice/getByScroll");
export const ApigetLoopimgList = post("loopimg/list");
export const ApigetAdminlooprewardList = post("adminloopreward/getByPage");
export const ApiMessagedelByIds = post("websiteMessage/delByIds");
export const ApigetNoReadAndIsPopMsg = post("websiteMessage/getNoReadAndIsPopMsg");
export const ApigetNoReadMsgCount = post("websiteMessage/getNoReadMsgCount");
export const ApigetReceiveMessage = post("websiteMessage/getReceiveMessage");
export const ApiMessagereadById = post("websiteMessage/readById", "queryEcho");
export const ApiMessagereadByIds = post("websiteMessage/readByIds");
export const DeleteById = post("adminfeedback/deleteById", { named: "adminFeedbackId" });
export const Apifeedback = post("adminfeedback/feedback");
export const ApifeedbackList = post("adminfeedback/queryPage");
export const Apireply = post("adminfeedback/reply");
export const ApiUpload = post("oss/upload");

// Chat service
export const ApiwxNotReadCount = postChat("wxChat/notReadCount");
export const ApiwxChatRecent = postChat("wxChat/recent");
export const ApiqueryPageFriendApplyLog = postChat("wxP2PChat/queryPageFriendApplyLog");

// Lottery operations
export const ApigetServerTime = post("lottery/currentTime");
export const ApigetAllGroup = post("lottery/getAllGroup");
export const ApigetAllLastPeriods = post("lottery/getAllLastPeriods");
export const ApigetAllLotteryList = post("lottery/getLotteryLatelyLpVo");
export const ApigetNewestDrawedPeriods = post("lottery/getNewestDrawedPeriods");
export const ApigetLotteryList = post("lottery/list");
export const ApigetLotteryListHot = post("lottery/listHot");
export const ApigetOrderDetailById = post("lottery/orderDetail/getById", "queryOnly");
export const ApigetCanChasePeriods = post("lotteryperiods/getCanChasePeriods", "queryEcho");
export const ApigetLotteryLuzi = post("lotteryperiods/getLuzi");
export const ApigetLotteryLuziConfig = get("lotteryperiods/getLuziConfig");
export const ApilotteryperiodsQueryDrawNumber = post("lotteryperiods/queryDrawNumber");
export const ApigetLatelyDrawedPeriods = post("lotteryperiods/queryHisPeriodsPage");
export const ApigetLotteryTree = post("playway/getTreeByLtc", "queryEcho");
export const ApigetMemRewardSeekBarVo = post(
  "playwayreward/getMemRewardSeekBarVoList",
  "queryEcho",
);
export const getMemRewardSeekBarVoListMap = post(
  "playwayreward/getMemRewardSeekBarVoListMap",
  "queryEcho",
);
export const ApichaseBet = post("lotteryorder/chaseBet");
export const ApigetLotteryListChase = post("lotteryorder/listChase", "queryOnly");
export const ApiMemCancelOrderDetail = post("lotteryorder/memCancelOrderDetail");
export const ApinormalBet = post("lotteryorder/normalBet");
export const ApigetLotteryOrder = post("lotteryorder/queryPage");
export const ApigetLotteryBetOrder = post("lotterybet/queryPage");
export const ApigetLotteryOrderDetail = post("orderDetail/queryPage");
export const ApigetLongqueueList = post("longqueue/list");
export const ApigupiaoklineQueryPage = post("gupiao/klineQueryPage");
export const Apigupiaooverview = post("gupiao/overview");
export const ApigetJackpot = post("bonuspool/getJackpot");
export const ApigetbonuspoolgetJackpot = post("bonuspool/getJackpot");

// Deposits, withdrawals and the central wallet
export const ApibankTransfer = post("recharge/bankTransfer");
export const ApiRechargeGetRecordById = post("recharge/getById", "queryEcho");
export const ApigetEnabledDueBankCard = post("recharge/getEnabledDueBankCard");
export const ApigetEnabledDueScAccount = post("recharge/getEnabledDueScAccount");
export const ApigetEnabledDueVcAccount = post("recharge/getEnabledDueVcAccount");
export const ApigetEnabledOnlinePayType = post("recharge/getEnabledOnlinePayType");
export const ApigetPayChannelList = post("recharge/getPayChannelList", "queryEcho");
export const ApilistRecord = post("recharge/listRecord");
export const ApimathWrgdRechargeConfig = get("recharge/mathWrgdRechargeConfig", "timed");
export const ApigetRechargeMergeData = post("recharge/mergeData");
export const Apionline = post("recharge/online");
export const Apipayonline = post("recharge/online");
export const ApionlineByPayChannel = post("recharge/onlineByPayChannel");
export const ApirechargeList = post("recharge/queryPage");
export const ApirechargeRgdTransfer = post("recharge/rgdTransfer", "quiet");
export const ApiscTransfer = post("recharge/scTransfer");
export const ApivcTransfer = post("recharge/vcTransfer");
export const APIgetAmountLimit = post("withdrawal/amountLimit");
export const Apidoit = post("withdrawal/doit");
export const APIgetDrawFeeStrategy = post("withdrawal/getDrawFeeStrategy");
export const ApiWithdrawalGetRecordById = post("withdrawal/getRecordById", "queryEcho");
export const ApimathWrgdWithdrawConfig = get("withdrawal/mathWrgdWithdrawConfig", "timed");
export const ApiwithdrawalList = post("withdrawal/queryPage");
export const ApiupdateWithdrawalPw = post("wallet/changeTradePw");
export const ApicheckToken = post("wallet/getBalance", "quiet");
export const ApigetUserBalance = post("wallet/getBalance");
export const ApigetProxyRpAmount = post("wallet/getWalletStsData");
export const ApisetTraderPw = post("wallet/setTradePw");
export const ApisetWithdrawPw = post("wallet/setTradePw");
export const ApitransfertoMember = post("wallet/transfertoMember");

// Cards, withdrawal wallets, account changes and savings
export const ApiBindCard = post("memberbankcard/bind");
export const ApiBankLists = post("memberbankcard/list");
export const ApideleteBankCard = post("memberbankcard/unEnable");
export const ApiBandsList = post("bankcardType/list");
export const ApimemberwithdrawalwalletBind = post("memberwithdrawalwallet/bind");
export const ApimemberwithdrawalwalletDefaultSet = post("memberwithdrawalwallet/defaultSet");
export const ApimemberwithdrawalwalletList = post("memberwithdrawalwallet/list");
export const ApimemberwithdrawalwalletunEnable = post("memberwithdrawalwallet/unEnable");
export const ApigetAccountType = post("accountchange/getAccountType");
export const ApigetAccountDetail = post("accountchange/getById", "queryEcho");
export const ApigetAccountChange = post("accountchange/queryPage");
export const ApigetApproveStatus = post("yeb/getApproveStatus");
export const ApigetChangeTypes = post("yeb/getChangeTypes");
export const ApiyebCarQueryPage = post("yeb/yebCarQueryPage");
export const ApigetYebRecordList = post("yeb/yebCrQueryPage");
export const ApigetYebBalance = post("yeb/yebSummary");
export const ApiyebTransferIn = post("yeb/yebTransferIn");
export const ApiyebTransferOut = post("yeb/yebTransferOut");
export const ApigetbalanceincomerecordQueryByMu = post("balanceincomeconfig/queryByMu");
export const ApigetIncomeSummary = post("balanceincomerecord/incomeSummary");
export const ApigetbalanceincomerecordQueryPage = post("balanceincomerecord/queryPage");

// Order exchange
export const ApiAcceptRgd = post("wrgdwithdrawalrecord/acceptRgd");
export const ApiwrgdwithdrawalrecordAlreadyPaymented = post(
  "wrgdwithdrawalrecord/alreadyPaymented",
);
export const ApiwrgdwithdrawalrecordCancelAlreadyPaymented = post(
  "wrgdwithdrawalrecord/cancelAlreadyPaymented",
);
export const ApiwrgdwithdrawalrecordCancelRgd = post("wrgdwithdrawalrecord/cancelRgd");
export const ApiwrgdwithdrawalrecordCancelGuadan = post(
  "wrgdwithdrawalrecord/cancelWgd",
  "queryEcho",
);
export const ApiwrgdwithdrawalrecordFabuWgd = post("wrgdwithdrawalrecord/fabuWgd");
export const ApiwrguandanwithdrawalrecordGetRecordByWno = post(
  "wrgdwithdrawalrecord/getByOrderNo",
  "queryEcho",
);
export const ApiwrgdwithdrawalrecordGetCountSpeed = post("wrgdwithdrawalrecord/getCountSpeed");
export const ApiwrgdwithdrawalrecordPaymentConfiredSuc = post(
  "wrgdwithdrawalrecord/paymentConfiredSuc",
);
export const ApiwithdrawalguadanrecordPageByBuy = post("wrgdwithdrawalrecord/queryPageByBuy");
export const ApiwrgdwithdrawalrecordRgdFankuitousu = post("wrgdwithdrawalrecord/rgdFankuitousu");
export const ApiwrgdwithdrawalrecordSubmitPaymentVoucher = post(
  "wrgdwithdrawalrecord/submitPaymentVoucher",
);
export const ApiwrgdwithdrawalrecordWgdFankuitousu = post("wrgdwithdrawalrecord/wgdFankuitousu");
export const ApiwrgdrechargerecordGetByOrderNo = post(
  "wrgdrechargerecord/getByOrderNo",
  "queryEcho",
);
export const ApiwrgdoperlogrecordGetWrgdOperTypes = post("wrgdoperlogrecord/getWrgdOperTypes");
export const ApiwrgdoperlogrecordQueryRgdOperLog = post("wrgdoperlogrecord/queryRgdOperLog");
export const ApiwrgdoperlogrecordQueryWgdOperLog = post("wrgdoperlogrecord/queryWgdOperLog");

// Outside service
/** An outside service, which answers in its own form. Without an address no card number leaves. */
export const ApiValidateAndCacheCardInfo = async (params: Params) =>
  settings.cardLookupUrl ? HttpMethods.GET(params, settings.cardLookupUrl, true) : undefined;

// Outside game platforms
export const ApigetPlatformList = post("dsfplatform/list");
export const ApigetChessHallPage = post("dsfgame/getChessPage");
export const ApiGetElegamePage = post("dsfgame/getElegamePage");
export const ApiquerygetFishPage = post("dsfgame/getFishPage");
export const ApigetRealmanPage = post("dsfgame/getRealmanHallPage");
export const ApigetBalance = post("dsfplayer/balance");
export const ApistartGame = post("dsfplayer/lanuchGame");
export const ApitransferIn = post("dsfplayer/transferIn");
export const ApitransferOut = post("dsfplayer/transferOut");
export const ApitransferToLocal = post("dsfplayer/transferToLocal");
export const ApitryStartGame = post("dsfplayer/tryLanuchGame");
export const ApiqueryPageChess = post("dsfbet/queryPageChess");
export const ApiqueryPageElegame = post("dsfbet/queryPageElegame");
export const ApiqueryPageRealman = post("dsfbet/queryPageRealman");
export const ApiqueryPageSports = post("dsfbet/queryPageSports");
export const ApiqueryPage = post("dsftransferrecord/queryPage");

// Activities, sign-in and red bags
export const ApiadminactivityGetAllGroupName = get("adminactivity/getAllGroupName");
export const ApigetById = post("adminactivity/getById", { named: "activityId" });
export const ApigetActivityList = post("adminactivity/getByPage");
export const ApiGetAllGroupName = get("memberactivity/getAllGroupName");
export const ApiActiveCentergetById = get("memberactivity/getById", { named: "activityId" });
export const ApiGetIngCanCompletedNum = get("memberactivity/getIngCanCompletedNum");
export const ApiActiveCenterList = post("memberactivity/queryPage");
export const ApiActiveCenterApply = post("memberactivityapply/apply");
export const ApiActiveCenterGetStsSum = get("memberactivityapply/getApplyStsSum");
export const ApiActiveCenterApplyList = post("memberactivityapply/queryPage");
export const ApiprizeWheelDrawPrize = post("activityInfo/drawPrize");
const prizeWheelInfo = get("activityInfo/info/", { pathId: ["activityId"] });
/** Takes the activity's identifier itself. */
export const ApiprizeWheelInfo = (activityId: number | string) => prizeWheelInfo({ activityId });
export const ApiprizeWheelList = get("activityInfo/list");
export const ApiprizeWheelGetQuotaCount = get("activityQuota/getQuotaCount/", {
  pathId: ["activityId", "id"],
});
export const ApiprizeWheelGetRecordList = post("activityWinningRecord/list");
export const Apiexchange = post("signIn/exchange");
export const ApigetIntegralBalance = post("signIn/getIntegralBalance");
export const ApigetIntegralChangeType = post("signIn/getIntegralChangeType");
export const ApigetMemberIntegralExchangeRecord = post("signIn/getMemberIntegralExchangeRecord");
export const ApigetMemberSignInRecord = post("signIn/getMemberSignInRecord");
export const ApigetSignInExchangeConfig = post("signIn/getSignInExchangeConfig");
export const ApigetSignInLogcStatisticsData = post("signIn/getSignInLogcStatisticsData");
export const ApigetMemberSignIn = post("signIn/memberSignIn");
export const ApiredBagGetInfo = post("redBag/getInfo");
export const ApigetNewestRedBagRecord = post("redBag/getNewestRedBagRecord");
export const ApigetRedBagCount = post("redBag/getRedBagCount");
export const ApigrabRedBag = post("redBag/grabRedBag");

// Forum and picture warehouse
export const ApiForumAreaAll = post("forum/area/all");
export const ApiForumCommentList = post("forum/comment/list");
export const ApiForumCommentsave = post("forum/comment/save");
export const ApiForumFansLike = post("forum/fans/like");
export const ApiForumFansLikeList = post("forum/fans/likeList");
export const ApiForumFansList = post("forum/fans/list");
export const ApiForumFansUnlike = post("forum/fans/unlike");
export const ApiForumFooterInfo = post("forum/footer/info");
export const ApiForumLikeAdd = post("forum/like/add");
export const ApiForumLikeRemove = post("forum/like/remove");
export const ApiForumMyCountInfo = post("forum/post/countInfo");
export const ApiForumInfoById = post("forum/post/info", "queryEcho");
export const ApiForumLikeList = post("forum/post/likeList");
export const ApiForumList = post("forum/post/list");
export const ApiForumPostTipList = post("forum/post/list");
export const ApiForumMeList = post("forum/post/meList");
export const ApiForumPostSave = post("forum/post/save");
export const ApiForumPostTip = post("forum/post/tip");
export const ApiForumPostTipUserList = post("forum/post/tipList");
export const ApiRecommendList = post("forum/recommend/list");
export const ApiForumReplyList = post("forum/replay/list");
export const ApiForumReplysave = post("forum/replay/save");
export const ApiqueryDetail = get("pic/detail");
export const ApiqueryPic = get("pic/list");
export const ApiqueryPeriodc = get("pic/period");
