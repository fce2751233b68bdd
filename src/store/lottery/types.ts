import type { LatelyPeriodsReply } from "@/net/catalogue";

export type {
  LatelyPeriodsReply,
  LotteryGroup,
  LotteryItem,
  PeriodRecord,
} from "@/net/catalogue";

/** Which period of an entry is on sale. */
export type PeriodStatus = "current" | "next" | "last" | "";

/** One lottery with its latest periods. */
export interface LatelyPeriods extends LatelyPeriodsReply {
  status: PeriodStatus;
}

/** An order on a bet screen; its further fields belong to the play that made it. */
export interface OrderDetail {
  [field: string]: unknown;
}
