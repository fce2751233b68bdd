/** A lottery as the catalogue lists it. Flags and codes come as number or text. */
export interface LotteryItem {
  lotteryCode: string;
  lotteryTypeCode: string;
  lotteryName: string;
  lotteryTypeName?: string;
  /** Position in the full list, and that of the lottery's type. */
  orderNum?: number | string;
  lotteryTypeOrderNum?: number | string;
  /** 1 official play only, 2 credit play only, 3 both. */
  supportPlayway?: number | string;
  /** 1 official, 2 credit. */
  defaultPlayway?: number | string;
  /** Play kinds that offer the rebate bar: 1 official, 2 credit, 3 both. */
  supportRpbarPlayway?: number | string;
  isHot?: number | string;
  isSupportChangLong?: number | string;
  /** Ids of the operator's groups, joined by ",". */
  groupTag?: string;
  /** Picture name, where it is not the lottery code. */
  iconCode?: string;
  /** Seconds between draws, and the operator's own text for it. */
  periodsInterval?: number | string;
  periodsIntervalDesc?: string;
}

/** The operator's own grouping of lotteries. */
export interface LotteryGroup {
  id: number | string;
  lotteryGroupName: string;
  lotteryGroupIcon?: string;
  orderNum?: number | string;
}

/** One period. Date-times are texts on the server's clock (UTC+8). */
export interface PeriodRecord {
  periodsId?: number | string;
  periodsNumber: string;
  /** The drawn numbers joined by ","; absent or empty until drawn. */
  drawingNumber?: string;
  /** Betting opens and closes. */
  autoOpenDate: string;
  autoCloseDate: string;
  /** When the draw is due. */
  theoryDrawingDate: string;
  /** Closing value of the index lottery. */
  lhcDrawingZodiac?: string;
}

/** Which period of an entry is on sale. */
export type PeriodStatus = "current" | "next" | "last" | "";

/** One lottery with its latest periods, as the server sends it. */
export interface LatelyPeriodsReply extends LotteryItem {
  current?: PeriodRecord | null;
  next?: PeriodRecord | null;
  last?: PeriodRecord | null;
}

export interface LatelyPeriods extends LatelyPeriodsReply {
  status: PeriodStatus;
}

/** An order on a bet screen; its further fields belong to the play that made it. */
export interface OrderDetail {
  [field: string]: unknown;
}
