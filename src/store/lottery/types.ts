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

/** One bet line of an order and of the basket. */
export interface BetRecord {
  /** Rebate that the member takes on the stake, in percent. */
  rpRate: number;
  playwayCode: string;
  /** `countTicket` × `unitAmount` × `betMultiplier`, in yuan. */
  countAmount: number;
  betMultiplier: number;
  playwayCurrent: string;
  /** Amount of one bet in yuan. */
  unitAmount: number;
  countTicket: number;
  betContent: string;
  playwayGroupCurrent: string;
  /** The unit that the amount was typed in: 1 yuan, 10 jiao, 100 fen. */
  mode?: number;
}
