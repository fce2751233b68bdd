import type { PeriodCountdown } from "@/domain/periods/period";
import { useRowCountdown } from "@/domain/periods/serverClock";
import type { LatelyPeriods } from "@/store/lottery/types";
import { usePeriodClosed } from "./usePeriodClosed";

/**
 * What the header of a bet screen counts down to; nothing while the lottery is not on sale. It also
 * says that a period has closed. The screen keeps the periods moving (`useLivePeriods`).
 */
export function useBetCountdown(
  record: LatelyPeriods | undefined,
  isFocused: boolean,
): PeriodCountdown | undefined {
  usePeriodClosed(record, isFocused);
  return useRowCountdown(record);
}
