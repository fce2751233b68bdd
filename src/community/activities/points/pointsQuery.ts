import type { DayRange } from "@/domain/days/dayRange";
import { ApigetIntegralChangeType } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import type { IntegralFilter } from "@/shell/routes";

/** One kind of change; the key that asks for all kinds is empty. */
interface ChangeType {
  key: string;
  name: string;
}

/** The kinds of change in the platform's order, and all of them at the end. */
export const loadChangeTypes = async (): Promise<ChangeType[]> => [
  ...Object.entries(dataOf(await ApigetIntegralChangeType()) ?? {}).map(([key, name]) => ({
    key,
    name: String(name),
  })),
  { key: "", name: "全部" },
];

export interface PointsQuery {
  type: string;
  range: DayRange;
}

/** What is asked for by a route's parameters; whatever they leave out stands as it is in `usual`. */
export function readQuery(params: IntegralFilter | undefined, usual: DayRange): PointsQuery {
  const { isSearch, starTime, endTime, activeChangeType = "" } = params ?? {};
  if (!isSearch) return { type: "", range: usual };
  return {
    type: String(activeChangeType),
    range: { start: Number(starTime) || usual.start, end: Number(endTime) || usual.end },
  };
}

export const writeQuery = ({ type, range }: PointsQuery): IntegralFilter => ({
  isSearch: true,
  starTime: range.start,
  endTime: range.end,
  activeChangeType: type,
});
