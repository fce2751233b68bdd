import { amount, name, record, table, text, type Value } from "@/common/logic/shape";
import type { DateQuery, LowerQuery, Num, PageQuery } from "./common";
import { get, post, unshaped } from "./operation";

const lotteryFields = {
  lotteryCode: name.needed,
  lotteryTypeCode: text.or(""),
  lotteryName: text.or(""),
  lotteryTypeName: text,
  /** The operator's own division of lotteries, where lists are split by it. */
  tagCode: text,
  tagName: text,
  /** Position in the full list, and that of the lottery's type. */
  orderNum: amount,
  lotteryTypeOrderNum: amount,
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

export interface LotteryGroup {
  id: Num;
  lotteryGroupName: string;
  lotteryGroupIcon?: string;
  orderNum?: Num;
}

/** One period. Date-times are texts on the server's clock (UTC+8). */
const period = record({
  periodsId: amount,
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
  lotteryCode: name.needed,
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
  periodsId: amount,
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

export interface RoadMapPlay {
  playwayCode: string;
  playwayName: string;
  detailList?: { rewardCode: string; rewardName: string }[];
}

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

/** Odds of one prize item, and how they fall with the rebate that the member takes. */
export interface MemRewardSeekBarVo {
  rewardCode: string;
  rewardName?: string;
  maxMemOdds: Num;
  unit: Num;
  maxMemRpRate: Num;
}

export interface BetRecord {
  playwayCode: string;
  betContent: string;
  betMultiplier: Num;
  unitAmount: Num;
  /** Rebate taken on the stake, in percent. */
  rpRate: Num;
  playwayCurrent?: string;
  playwayGroupCurrent?: string;
  countTicket?: Num;
  countAmount?: Num;
  [field: string]: unknown;
}

export interface NormalBetParams {
  lotteryCode: string;
  orderDetailFormList: readonly BetRecord[];
  orderType: number;
  /** Left out when the bet may fall on whichever period is on sale. */
  periodsNumber?: string;
}

export interface ChasePeriod {
  periodsNumber: string;
  [field: string]: unknown;
}

export interface ChaseBetParams {
  lotteryCode: string;
  lotteryOrderType: number;
  /** 1 ends the chase after a win. */
  isStop: number;
  chasePeriodsFormList: readonly (ChasePeriod & { chaseMultiplier: Num })[];
  orderDetailFormList: readonly BetRecord[];
}

export interface OrderDetailQuery extends PageQuery, DateQuery, LowerQuery {
  orderId?: Num;
  status?: Num;
  lotteryCode?: string;
}

export interface OrderDetailRow {
  orderId: Num;
  orderDetailId: Num;
  orderDetailNo?: string;
  lotteryCode: string;
  lotteryName: string;
  periodsNumber: string;
  playwayId: Num;
  playwayName: string;
  /** 0 official play. */
  playwayModel?: Num;
  betContent: string;
  rewardNumber?: string;
  status: Num;
  totalBetAmount: Num;
  totalRpAmount?: Num;
  totalRewardAmount?: Num;
  totalBetCount?: Num;
  chaseMultiplier?: Num;
  memberAccount: string;
  betTime: string;
}

export interface ChaseOrderRow {
  orderId: Num;
  lotteryName: string;
  periodsNumber: string;
  chaseMultiplier: Num;
  totalBetAmount: Num;
  status: Num;
  totalRewardAmount?: Num;
}

export interface LotteryBetRow {
  betNumber: string;
  totalBetAmount: Num;
  status: Num;
  totalActualRewardAmount?: Num;
}

export interface LongQueueQuery extends PageQuery {
  lotteryCode?: string;
  playwayModel?: Num;
}

/** One result that has come many times in a row. */
export interface LongQueueRecord {
  lotteryCode: string;
  lotteryName: string;
  playwayCode: string;
  playwayName: string;
  currentPeriodsNumber: string;
  currentResult: string;
  issueCount: Num;
  betOptions: { betContent: string; odds: Num }[];
  nextPeriodsStartTime: string;
}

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
  closeTime: name.needed,
});
export type Candle = Value<typeof candle>;

export interface IndexOverview {
  gupiaoName: string;
  gupiaoCode: string;
  currentPrice: Num;
  yesClosePrice: Num;
  todayOpenPrice: Num;
  todayHighPrice: Num;
  todayLowPrice: Num;
  turnoverMoney: Num;
  turnoverShou: Num;
  overviewTime: string;
}

export interface Jackpot {
  totalJackpotAmount?: Num;
  totalOnlineNum?: Num;
}

export const ApigetServerTime = post("lottery/currentTime").gives(unshaped<Num>());
export const ApirefreshServerTime = post("lottery/currentTime", "quiet").gives(unshaped<Num>());
export const ApigetAllGroup = post("lottery/getAllGroup").list(unshaped<LotteryGroup>());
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
).list(unshaped<ChasePeriod>());
export const ApigetLotteryLuzi = post<RoadMapQuery>("lotteryperiods/getLuzi").list(roadMapRecord);
export const ApigetLotteryLuziConfig = get<{ lotteryTypeCode: string }>(
  "lotteryperiods/getLuziConfig",
).list(unshaped<{ luzituConfigList?: RoadMapPlay[] }>());
export const ApilotteryperiodsQueryDrawNumber = post<PeriodQuery>(
  "lotteryperiods/queryDrawNumber",
).gives(drawNumber);
export const ApigetLatelyDrawedPeriods = post<DrawnPeriodsQuery>(
  "lotteryperiods/queryHisPeriodsPage",
).page(drawnPeriod);
export const ApigetLotteryTree = post<{ lotteryTypeCode: string }>(
  "playway/getTreeByLtc",
  "queryEcho",
).list(unshaped<PlaywayNode>());
export const ApigetMemRewardSeekBarVo = post<{
  lotteryTypeCode: string;
  lotteryCode: string;
  playwayCode: string;
}>("playwayreward/getMemRewardSeekBarVoList", "queryEcho").list(unshaped<MemRewardSeekBarVo>());
export const getMemRewardSeekBarVoListMap = post<{
  lotteryTypeCode: string;
  lotteryCode: string;
  playwayCodeList: readonly string[];
}>("playwayreward/getMemRewardSeekBarVoListMap", "queryEcho").gives(
  unshaped<Record<string, MemRewardSeekBarVo[]>>(),
);
export const ApichaseBet = post<ChaseBetParams>("lotteryorder/chaseBet");
export const ApigetLotteryListChase = post<{ orderId: Num; isQueryLower?: Num }>(
  "lotteryorder/listChase",
  "queryOnly",
).list(unshaped<ChaseOrderRow>());
export const ApiMemCancelOrderDetail = post<{ lotteryOrderId: Num; lotteryOrderDetailId: Num }>(
  "lotteryorder/memCancelOrderDetail",
);
export const ApinormalBet = post<NormalBetParams>("lotteryorder/normalBet").gives(
  unshaped<{ betPeriodsNumber?: string }>(),
);
export const ApigetLotteryOrder = post("lotteryorder/queryPage");
export const ApigetLotteryBetOrder = post<PageQuery & { orderDetailId: Num }>(
  "lotterybet/queryPage",
).page(unshaped<LotteryBetRow>());
/** The platform has this one behind a second slash. */
export const ApigetLotteryOrderDetail = post<OrderDetailQuery>("/orderDetail/queryPage").page(
  unshaped<OrderDetailRow>(),
);
export const ApigetLongqueueList = post<LongQueueQuery>("longqueue/list").page(
  unshaped<LongQueueRecord>(),
);
export const ApigupiaoklineQueryPage = post<CandleQuery>("gupiao/klineQueryPage").page(candle);
export const Apigupiaooverview = post<{ gupiaoCode: string }>("gupiao/overview").gives(
  unshaped<IndexOverview>(),
);
export const ApigetJackpot = post("bonuspool/getJackpot").gives(unshaped<Jackpot>());
export const ApigetbonuspoolgetJackpot = post("bonuspool/getJackpot").gives(unshaped<Jackpot>());
