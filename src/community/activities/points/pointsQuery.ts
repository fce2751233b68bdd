import type { DayRange } from "@/domain/days/dayRange";
import { ApigetIntegralChangeType } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import type { IntegralFilter } from "@/shell/routes";
import { dispatch } from "@/store";
import { serverMoment } from "@/store/app/clock";
import { getServerTime } from "@/store/app/operations";

/** One kind of change; the key that asks for all kinds is empty. */
interface ChangeType {
  key: string;
  name: string;
}

/** What the list and its filter start with. */
export async function loadPointsBasis(): Promise<{ types: ChangeType[]; now: number }> {
  const [answer] = await Promise.all([ApigetIntegralChangeType(), dispatch(getServerTime())]);
  const named = Object.entries(dataOf(answer) ?? {});
  return {
    // In the platform's order, and all of them at the end.
    types: [
      ...named.map(([key, name]) => ({ key, name: String(name) })),
      { key: "", name: "全部" },
    ],
    now: serverMoment(),
  };
}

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
