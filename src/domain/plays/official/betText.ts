import type { PickValue, PositionCode, SelectArr } from "./types";

/** Lottery types whose typed entries are lists of two-character numbers. */
export const hasNumberPairs = (lotteryTypeCode: string): boolean =>
  lotteryTypeCode === "PK10" || lotteryTypeCode === "11X5" || lotteryTypeCode === "LHC";

const positionPrefix = (position?: readonly PositionCode[] | null): string =>
  position ? `${position.join(" ")}:` : "";

/** Sorted as texts: 10 comes before 9. */
export const sortedAsText = (values: readonly PickValue[]): PickValue[] =>
  [...values].sort((a, b) => (String(a) < String(b) ? -1 : String(a) > String(b) ? 1 : 0));

interface BetTextInput {
  selectArr: SelectArr;
  position?: readonly PositionCode[] | null;
}

/** The bet text of picked rows: "W S:1 3|2". The selection keeps its order. */
export const transNormaltoBet = ({ selectArr, position }: BetTextInput): string =>
  positionPrefix(position) +
  selectArr.map((row) => sortedAsText(Array.isArray(row) ? row : [row]).join(" ")).join("|");

/** The bet text of typed entries, in the order they were typed: "1 2 3|4 5 6". */
export const transSimplextoBet = ({
  selectArr,
  position,
}: BetTextInput & { lotteryTypeCode: string }): string =>
  positionPrefix(position) + selectArr.map((entry) => [...entry].join(" ")).join("|");
