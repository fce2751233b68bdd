import { type Amount, isBelow } from "@/common/logic/decimal";

/** Bounds for the amount of an order, in yuan; an open one is missing. */
export interface AmountBounds {
  min?: string;
  max?: string;
}

const bound = (value: Amount): string | undefined =>
  value == null || value === "" ? undefined : String(value);

/** One of the operator's ready-made ranges as bounds. */
export const presetBounds = ({ min, max }: { min?: Amount; max?: Amount }): AmountBounds => ({
  min: bound(min),
  max: bound(max),
});

export const sameBounds = (a: AmountBounds, b: AmountBounds): boolean =>
  a.min === b.min && a.max === b.max;

/** Bounds that were typed the wrong way round, turned; nothing where they are in order. */
export const turnedBounds = ({ min, max }: AmountBounds): AmountBounds | undefined =>
  min !== undefined && max !== undefined && isBelow(max, min) ? { min: max, max: min } : undefined;

export const amountLabel = ({ min, max }: AmountBounds): string =>
  min === undefined && max === undefined ? "金额" : `金额: ${min ?? "不限"}-${max ?? "不限"}`;
