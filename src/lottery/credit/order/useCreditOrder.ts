import { saleNumber, usePopupSubmission } from "@/domain/betting/useSubmission";
import type { Lottery } from "@/lottery/bet/core/useBetCore";
import type { BetLine } from "@/net/catalogue";
import type { CreditRow } from "../slip/bets";

/** The rows as the order names them. */
export const orderLines = (rows: readonly CreditRow[]): BetLine[] =>
  rows.map(({ betContent, playwayCode, unitAmount, rpRate }) => ({
    betContent,
    betMultiplier: "1",
    playwayCode,
    unitAmount,
    rpRate,
  }));

interface SentRows {
  rows: readonly CreditRow[];
  /** The period that the member has seen; that on sale now when none was. */
  periodsNumber: string | undefined;
  /** Clears what has been bet. */
  onBooked: () => void;
}

/** The order of a popup that shows rows of credit bets. */
export function useCreditOrder(
  { lotteryCode, lotteryTypeCode }: Pick<Lottery, "lotteryCode" | "lotteryTypeCode">,
  close: () => void,
) {
  const submission = usePopupSubmission(close);
  return {
    send: ({ rows, periodsNumber = saleNumber(lotteryCode), onBooked }: SentRows) =>
      submission.submit(
        {
          kind: "periodFirst",
          lotteryCode,
          lotteryTypeCode,
          periodsNumber,
          records: orderLines(rows),
        },
        { onBooked },
      ),
    leave: submission.cancel,
    gone: submission.gone,
  };
}

export type CreditOrder = ReturnType<typeof useCreditOrder>;
