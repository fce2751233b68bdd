import { same } from "@/common/logic/isOn";
import type { WheelPrize } from "@/net/catalogue";

export const sectorCount = 8;

/** A wheel has eight sectors: fewer prizes repeat, and of more only the first stand on it. */
export const sectorsOf = (prizes: readonly WheelPrize[]): WheelPrize[] =>
  prizes.length === 0
    ? []
    : Array.from(
        { length: sectorCount },
        (_, place) => prizes[place % prizes.length] as WheelPrize,
      );

/** The first place that a prize has among these, or -1; an outcome that names no prize has none. */
export const placeOf = (prizes: readonly WheelPrize[], prizeId: unknown): number =>
  prizeId == null ? -1 : prizes.findIndex((prize) => same(prize.prizeId, prizeId));

/** Where the wheel stops so that a sector stands at its top: four turns on, and then some. */
export function stopAngle(from: number, sector: number): number {
  const stop = 360 - (sector * 360) / sectorCount;
  return from + 4 * 360 + ((((stop - from) % 360) + 360) % 360);
}
