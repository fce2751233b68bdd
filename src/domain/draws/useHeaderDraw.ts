import { useEffect, useState } from "react";
import { same } from "@/common/logic/isOn";
import { oncePer } from "@/common/logic/timing";
import { ApilotteryperiodsQueryDrawNumber } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { useAppSelector } from "@/store";
import type { PeriodRecord } from "@/store/lottery/types";
import { dueDraw, headerCountdown, shownPeriod } from "../periods/period";
import { useClock } from "../periods/serverClock";

/** One question at a time for each period. */
const askNumber = oncePer(
  async (lotteryCode: string, periodsNumber: string) => {
    const answer = await ApilotteryperiodsQueryDrawNumber({ lotteryCode, periodsNumber });
    const drawn = isSuccess(answer) ? answer.data : undefined;
    return same(drawn?.periodsNumber, periodsNumber) ? drawn?.drawingNumber : undefined;
  },
  (lotteryCode, periodsNumber) => `${lotteryCode} ${periodsNumber}`,
);

interface EarlyNumber {
  lotteryCode: string;
  periodsNumber: string;
  drawingNumber: string;
}

/**
 * The latest draw of a lottery and what its header counts down to; nothing until its periods are
 * known. A number that is due is asked for every second, and so stands before the next refresh.
 */
export function useHeaderDraw(lotteryCode: string | undefined) {
  const record = useAppSelector((state) =>
    state.Lottery.lotteryLatelyLpVo.find((one) => one.lotteryCode === lotteryCode),
  );
  const [early, setEarly] = useState<EarlyNumber>();
  const shown = record && shownPeriod(record);
  const isEarly =
    shown !== undefined &&
    early?.lotteryCode === lotteryCode &&
    early?.periodsNumber === shown.periodsNumber;

  const due = useClock((now) => (record && !isEarly && dueDraw(record, now) ? now : 0));
  useEffect(() => {
    const awaited = due && record ? dueDraw(record, due) : undefined;
    if (!awaited || !lotteryCode) return;
    const { periodsNumber } = awaited;
    askNumber(lotteryCode, periodsNumber)
      .then((drawingNumber) => {
        if (drawingNumber) setEarly({ lotteryCode, periodsNumber, drawingNumber });
      })
      .catch(() => undefined);
  }, [due, record, lotteryCode]);

  if (!record) return undefined;
  const latest: PeriodRecord | undefined =
    shown && isEarly && !shown.drawingNumber
      ? { ...shown, drawingNumber: early?.drawingNumber }
      : shown;
  return { record, latest, countdown: headerCountdown(record) };
}
