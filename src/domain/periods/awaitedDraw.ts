import { same } from "@/common/logic/isOn";

/** Only what is read, so that the rows of every list of draws fit. */
interface PeriodEntry {
  periodsId?: string | number;
  periodsNumber?: string | number;
  theoryDrawingDate?: string;
}

interface DrawEntry extends PeriodEntry {
  drawingNumber?: string;
  actualDrawingDate?: string;
}

interface LatestPeriods {
  /** The period being counted down. */
  status?: string;
  last?: PeriodEntry | null;
  current?: PeriodEntry | null;
}

/**
 * Puts the period whose draw is awaited at the head of the list, newest first, unless it stands
 * there already. Its `drawingNumber` is the empty text, and nobody knows yet when it was drawn.
 */
export function addLatelyDrawedPeriods<T extends DrawEntry>(
  list: T[],
  latest: LatestPeriods | undefined,
): T[] {
  const [newest] = list;
  const awaited =
    latest?.status === "current"
      ? latest.last
      : latest?.status === "next"
        ? latest.current
        : undefined;
  if (!newest || !awaited) return list;
  if (list.some((period) => same(period.periodsNumber, awaited.periodsNumber))) return list;
  const { periodsId, periodsNumber, theoryDrawingDate } = awaited;
  const undrawn = { drawingNumber: "", actualDrawingDate: undefined };
  return [{ ...newest, ...undrawn, periodsId, periodsNumber, theoryDrawingDate }, ...list];
}
