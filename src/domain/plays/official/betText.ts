import type { PickConfig, PickValue, PositionCode, SelectArr } from "./types";

/** Whether typed entries of the play are lists of two-character numbers, not texts of digits. */
export const hasNumberPairs = ({ allowList }: Pick<PickConfig, "allowList">): boolean =>
  allowList?.[0]?.length === 2;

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
