import {
  amount,
  code,
  codeText,
  list,
  loose,
  record,
  Shape,
  table,
  text,
  type Value,
  whole,
} from "@/common/logic/shape";
import type { DateQuery, LowerQuery, Num, PageQuery } from "./common";
import { get, post } from "./operation";
import { shown } from "./pages";

const lotteryFields = {
  lotteryCode: codeText.needed,
  lotteryTypeCode: text.or(""),
  lotteryName: text.or(""),
  lotteryTypeName: text,
  /** The operator's own division of lotteries, where lists are split by it. */
  tagCode: text,
  tagName: text,
  /** Position in the full list, and that of the lottery's type. */
  orderNum: amount,
  lotteryTypeOrderNum: amount,
  /** 0: not on offer now. */
  isEnable: loose,
  /** 1 official play only, 2 credit play only, 3 both. */
  supportPlayway: amount,
  /** 1 official, 2 credit. */
  defaultPlayway: amount,
  /** Play kinds that offer the rebate bar: 1 official, 2 credit, 3 both. */
  supportRpbarPlayway: amount,
  isHot: amount,
  isSupportChangLong: amount,
  /** Ids of the operator's groups, joined by ",". */
  groupTag: text,
  /** Picture name, where it is not the lottery code. */
  iconCode: text,
  periodsInterval: amount,
  periodsIntervalDesc: text,
};

/** A lottery as the catalogue of lotteries lists it. */
const lottery = record(lotteryFields);
export type LotteryItem = Value<typeof lottery>;

const lotteryGroup = record({
  id: code.needed,
  lotteryGroupName: text.or(""),
  lotteryGroupIcon: text,
  orderNum: amount,
});
export type LotteryGroup = Value<typeof lotteryGroup>;

/** One period. Date-times are texts on the server's clock (UTC+8). */
const period = record({
  periodsId: code,
  periodsNumber: text.needed,
  /** The drawn numbers joined by ","; absent or empty until drawn. */
  drawingNumber: text,
  autoOpenDate: text.or(""),
  autoCloseDate: text.or(""),
  theoryDrawingDate: text.or(""),
  lhcDrawingZodiac: text,
});
export type PeriodRecord = Value<typeof period>;

const latelyPeriods = record({ ...lotteryFields, current: period, next: period, last: period });
export type LatelyPeriodsReply = Value<typeof latelyPeriods>;

/** The latest drawn period of one lottery; without numbers while it is being drawn. */
const newestDraw = record({
  lotteryCode: codeText.needed,
  lotteryName: text.or(""),
  lotteryTypeCode: text.or(""),
  iconCode: text,
  periodsNumber: text.needed,
  drawingNumber: text,
  theoryDrawingDate: text.or(""),
});
export type NewestDraw = Value<typeof newestDraw>;

export interface DrawnPeriodsQuery extends PageQuery {
  lotteryCode: string;
  /** "YYYY-MM-DD". */
  ownDate?: string;
  periodsNumber?: string;
  /** 1 leaves out periods that are still to be drawn. */
  isNoDrawing?: Num;
  actualDrawingDate?: string;
}

const drawnPeriod = record({
  periodsId: code,
  periodsNumber: text.needed,
  drawingNumber: text,
  actualDrawingDate: text,
  theoryDrawingDate: text,
  /** Zodiac signs in the order of the numbers, joined by ",". */
  lhcDrawingZodiac: text,
});
export type DrawnPeriod = Value<typeof drawnPeriod>;

export interface PeriodQuery {
  lotteryCode: string;
  periodsNumber: string;
}

const drawNumber = record({
  periodsNumber: text.needed,
  drawingNumber: text,
  lotteryCode: text,
});
export type DrawNumber = Value<typeof drawNumber>;

const roadMapPlay = record({
  playwayCode: codeText.needed,
  playwayName: text.or(""),
  detailList: list(record({ rewardCode: codeText.needed, rewardName: text.or("") })),
});
export type RoadMapPlay = Value<typeof roadMapPlay>;

export interface RoadMapQuery {
  lotteryCode: string;
  limit?: number;
  periodsNumber?: string;
}

/** Period number, draw number, and the result text by play and prize item. */
const roadMapRecord = record({
  pn: text.needed,
  dn: text.or(""),
  luziMap: table(table(text)).or({}),
});
export type RoadMapRecord = Value<typeof roadMapRecord>;

/** A node of a lottery's play tree: a group with its plays, or a play. */
export interface PlaywayNode {
  playwayTypeCode?: string;
  playwayTypeName?: string;
  playwayCode?: string;
  playwayName?: string;
  /** 0 official play, 1 credit play. */
  model?: Num;
  /** Codes of the lotteries that don't offer it, joined by ",". */
  playwayTag?: string;
  subNodes?: PlaywayNode[];
  [field: string]: unknown;
}

const playwayNode: Shape<PlaywayNode, unknown> = record({
  playwayTypeCode: text,
  playwayTypeName: text,
  playwayCode: text,
  playwayName: text,
  model: amount,
  playwayTag: text,
  subNodes: new Shape((nodes): PlaywayNode[] | undefined => playwayNodes.fit(nodes), undefined),
});
const playwayNodes = list(playwayNode);

/** Odds of one prize item, and how they fall with the rebate that the member takes. */
const odds = record({
  rewardCode: text.or(""),
  rewardName: text,
  maxMemOdds: amount.needed,
  unit: amount.or(0),
  maxMemRpRate: amount.or(0),
});
export type MemRewardSeekBarVo = Value<typeof odds>;

/** What the server reads of an order line. Official bets have more, for the screens that show it. */
export interface BetLine {
  playwayCode: string;
  betContent: string;
  betMultiplier: Num;
  /** In yuan. */
  unitAmount: Num;
  /** Rebate taken on the stake, in percent. */
  rpRate: Num;
}

export interface NormalBetParams {
  lotteryCode: string;
  orderDetailFormList: readonly BetLine[];
  orderType: number;
  /** Left out when the bet may fall on whichever period is on sale. */
  periodsNumber?: string;
}

const chasePeriod = record({ periodsNumber: text.needed });
export type ChasePeriod = Value<typeof chasePeriod>;

export interface ChaseBetParams {
  lotteryCode: string;
  lotteryOrderType: number;
  /** 1 ends the chase after a win. */
  isStop: number;
  chasePeriodsFormList: readonly (ChasePeriod & { chaseMultiplier: Num })[];
  orderDetailFormList: readonly BetLine[];
}

export interface OrderDetailQuery extends PageQuery, DateQuery, LowerQuery {
  orderId?: Num;
  status?: Num;
  lotteryCode?: string;
}

const orderDetail = record({
  orderId: code,
  orderDetailId: code,
  orderDetailNo: text,
  lotteryCode: text.or(""),
  lotteryName: shown,
  periodsNumber: shown,
  playwayId: code,
  playwayName: shown,
  /** 0 official play. */
  playwayModel: amount,
  betContent: shown,
  rewardNumber: text,
  status: code,
  totalBetAmount: shown,
  totalRpAmount: amount,
  totalRewardAmount: amount,
  totalBetCount: amount,
  chaseMultiplier: amount,
  memberAccount: text,
  betTime: shown,
});
export type OrderDetailRow = Value<typeof orderDetail>;

const chaseOrder = record({
  orderId: code,
  lotteryName: shown,
  periodsNumber: shown,
  chaseMultiplier: amount,
  totalBetAmount: shown,
  status: code,
  totalRewardAmount: amount,
});
export type ChaseOrderRow = Value<typeof chaseOrder>;

const lotteryBet = record({
  betNumber: shown,
  totalBetAmount: shown,
  status: code,
  totalActualRewardAmount: amount,
});
export type LotteryBetRow = Value<typeof lotteryBet>;

export interface LongQueueQuery extends PageQuery {
  lotteryCode?: string;
  playwayModel?: Num;
}

/** One result that has come many times in a row. */
const longQueueRecord = record({
  lotteryCode: codeText.needed,
  lotteryName: text.or(""),
  playwayCode: codeText.needed,
  playwayName: text.or(""),
  currentPeriodsNumber: text.or(""),
  currentResult: text.or(""),
  issueCount: amount.or(0),
  betOptions: list(record({ betContent: text.needed, odds: amount })).or([]),
  nextPeriodsStartTime: text.or(""),
});
export type LongQueueRecord = Value<typeof longQueueRecord>;

export interface CandleQuery {
  gupiaoCode: string;
  /** Minutes as text; "240" for a day. */
  klineType: string;
  limit: number;
}

const candle = record({
  openPrice: amount.needed,
  closePrice: amount.needed,
  lowPrice: amount.needed,
  highPrice: amount.needed,
  closeTime: text.needed,
});
export type Candle = Value<typeof candle>;

const indexOverview = record({
  gupiaoName: text,
  gupiaoCode: text,
  currentPrice: amount,
  yesClosePrice: amount,
  todayOpenPrice: amount,
  todayHighPrice: amount,
  todayLowPrice: amount,
  turnoverMoney: amount,
  turnoverShou: amount,
  overviewTime: text,
});
export type IndexOverview = Value<typeof indexOverview>;

const jackpot = record({ totalJackpotAmount: code, totalOnlineNum: code });

/** Milliseconds. */
const serverTime = whole(1e12, 1e13);
export const ApigetServerTime = post("lottery/currentTime").gives(serverTime);
export const ApirefreshServerTime = post("lottery/currentTime", "quiet").gives(serverTime);
export const ApigetAllGroup = post("lottery/getAllGroup").list(lotteryGroup);
export const ApigetAllLastPeriods = post("lottery/getAllLastPeriods");
export const ApigetAllLotteryList = post<{ lotteryCode?: string }>(
  "lottery/getLotteryLatelyLpVo",
).list(latelyPeriods);
export const ApigetNewestDrawedPeriods = post("lottery/getNewestDrawedPeriods").list(newestDraw);
export const ApigetLotteryList = post("lottery/list").list(lottery);
export const ApigetLotteryListHot = post("lottery/listHot").list(lottery);
export const ApigetOrderDetailById = post("lottery/orderDetail/getById", "queryOnly");
export const ApigetCanChasePeriods = post<{ lotteryCode?: string; num?: Num }>(
  "lotteryperiods/getCanChasePeriods",
  "queryEcho",
).list(chasePeriod);
export const ApigetLotteryLuzi = post<RoadMapQuery>("lotteryperiods/getLuzi").list(roadMapRecord);
export const ApigetLotteryLuziConfig = get<{ lotteryTypeCode: string }>(
  "lotteryperiods/getLuziConfig",
).list(record({ luzituConfigList: list(roadMapPlay) }));
export const ApilotteryperiodsQueryDrawNumber = post<PeriodQuery>(
  "lotteryperiods/queryDrawNumber",
  "quiet",
).gives(drawNumber);
export const ApigetLatelyDrawedPeriods = post<DrawnPeriodsQuery>(
  "lotteryperiods/queryHisPeriodsPage",
).page(drawnPeriod);
export const ApigetLotteryTree = post<{ lotteryTypeCode: string }>(
  "playway/getTreeByLtc",
  "queryEcho",
).list(playwayNode);
export const ApigetMemRewardSeekBarVo = post<{
  lotteryTypeCode: string;
  lotteryCode: string;
  playwayCode: string;
}>("playwayreward/getMemRewardSeekBarVoList", "queryEcho").list(odds);
export const getMemRewardSeekBarVoListMap = post<{
  lotteryTypeCode: string;
  lotteryCode: string;
  playwayCodeList: readonly string[];
}>("playwayreward/getMemRewardSeekBarVoListMap", "queryEcho").gives(table(list(odds)).or({}));
export const ApichaseBet = post<ChaseBetParams>("lotteryorder/chaseBet");
export const ApigetLotteryListChase = post<{ orderId: Num; isQueryLower?: Num }>(
  "lotteryorder/listChase",
  "queryOnly",
).ownList(chaseOrder);
export const ApiMemCancelOrderDetail = post<{ lotteryOrderId: Num; lotteryOrderDetailId: Num }>(
  "lotteryorder/memCancelOrderDetail",
);
export const ApinormalBet = post<NormalBetParams>("lotteryorder/normalBet").gives(
  record({ betPeriodsNumber: text }),
);
export const ApigetLotteryOrder = post("lotteryorder/queryPage");
export const ApigetLotteryBetOrder = post<PageQuery & { orderDetailId: Num }>(
  "lotterybet/queryPage",
).ownPage(lotteryBet);
/** The platform has this one behind a second slash. */
export const ApigetLotteryOrderDetail =
  post<OrderDetailQuery>("/orderDetail/queryPage").ownPage(orderDetail);
export const ApigetLongqueueList = post<LongQueueQuery>("longqueue/list").page(longQueueRecord);
export const ApigupiaoklineQueryPage = post<CandleQuery>("gupiao/klineQueryPage").page(candle);
export const Apigupiaooverview = post<{ gupiaoCode: string }>("gupiao/overview").gives(
  indexOverview,
);
/** Asked for every few seconds: a failure says nothing to the member. */
export const ApigetJackpot = post("bonuspool/getJackpot", "quiet").gives(jackpot);
export const ApigetbonuspoolgetJackpot = ApigetJackpot;
