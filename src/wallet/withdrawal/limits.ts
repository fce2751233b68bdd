import { same } from "@/common/logic/isOn";
import { number } from "@/common/logic/shape";
import { walletByType } from "@/domain/money/walletRules";
import type { AmountLimit } from "@/net/catalogue";

type Bounds = readonly [min: string, max: string];

const bankBounds = (currencyType?: string): Bounds =>
  currencyType === "TWD" ? ["minTwd", "maxTwd"] : ["minBank", "maxBank"];

const methodBounds: Partial<Record<string, Bounds>> = {
  10: ["minUsdt", "maxUsdt"],
  20: ["minZfb", "maxZfb"],
  30: ["minWx", "maxWx"],
  1010: ["minGuadanplus", "maxGuadanplus"],
};

export interface AmountRange {
  low: number;
  /** Infinity where the platform sets none. */
  high: number;
}

/**
 * What one withdrawal may be: within the bounds for all, those of its kind, and as a direct recharge
 * those of recharges too. A bound that the platform leaves out holds nobody back.
 */
export function amountRange(
  limits: AmountLimit,
  { code, currencyType, isMtzc }: { code: unknown; currencyType?: string; isMtzc: boolean },
): AmountRange {
  const kind = same(code, 2)
    ? bankBounds(currencyType)
    : (methodBounds[String(code)] ?? walletByType(code)?.limitKey);
  const bounds: (Bounds | undefined)[] = [
    ["min", "max"],
    kind,
    isMtzc ? ["minMtzc", "maxMtzc"] : undefined,
  ];
  const given = (end: 0 | 1) =>
    bounds.flatMap((names) => (names ? (number.fit(limits[names[end]]) ?? []) : []));
  return { low: Math.max(0, ...given(0)), high: Math.min(...given(1)) };
}
