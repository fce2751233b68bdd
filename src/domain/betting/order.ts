import { accAdd } from "@/common/logic/decimal";
import { serverText } from "@/domain/plays/official/serverText";
import type { BetLine, ChaseBetParams, NormalBetParams } from "@/net/catalogue";
import type { BetRecord } from "@/store/lottery/types";
import type { ChaseRow } from "./chasePlan";
import { checkIsNeedperiodsNumber } from "./closedPeriod";

interface OrderBase {
  lotteryCode: string;
  lotteryTypeCode: string;
  records: readonly BetLine[];
}

export interface NormalOrder extends OrderBase {
  /**
   * - "bets": picks of a bet screen;
   * - "periodFirst": as "bets", but the period on sale is looked at before anything is sent: baskets
   *   and credit bets have been on screen for a while;
   * - "quick": a ready bet on the period that its card names, and on no other.
   */
  kind: "bets" | "periodFirst" | "quick";
  /** The period that the member confirmed. */
  periodsNumber?: string;
}

export interface ChaseOrder extends OrderBase {
  kind: "chase";
  rows: readonly ChaseRow[];
  stopAfterWin: boolean;
}

export type BetOrder = NormalOrder | ChaseOrder;

export interface OrderTotals {
  bets: number;
  /** In yuan. */
  amount: number;
}

export const orderTotals = (
  records: readonly Pick<BetRecord, "countTicket" | "countAmount">[],
): OrderTotals =>
  records.reduce<OrderTotals>(
    (sum, { countTicket, countAmount }) => ({
      bets: sum.bets + countTicket,
      amount: accAdd(sum.amount, countAmount),
    }),
    { bets: 0, amount: 0 },
  );

const linesOf = ({ kind, lotteryTypeCode, records }: BetOrder) =>
  records.map((record) => {
    const { playwayCode, betContent } = record;
    // A quick bet's text is the server's own.
    if (kind === "quick") return { ...record };
    return { ...record, betContent: serverText({ lotteryTypeCode, playwayCode }, betContent) };
  });

/**
 * Where the operator lets the server choose the period, the body names none. But a long dragon may have
 * ended by the next one.
 */
export const normalBetBody = (order: NormalOrder): NormalBetParams => {
  const body = {
    periodsNumber: order.periodsNumber,
    lotteryCode: order.lotteryCode,
    orderDetailFormList: linesOf(order),
    orderType: 0,
  };
  return order.kind === "quick" ? body : checkIsNeedperiodsNumber(body);
};

export const chaseBetBody = (order: ChaseOrder): ChaseBetParams => ({
  chasePeriodsFormList: order.rows.filter(({ checked }) => checked),
  isStop: order.stopAfterWin ? 1 : 0,
  lotteryCode: order.lotteryCode,
  lotteryOrderType: 1,
  orderDetailFormList: linesOf(order),
});
