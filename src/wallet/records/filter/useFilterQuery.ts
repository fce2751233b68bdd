import { useState } from "react";
import { endOfDay } from "@/common/logic/dates";
import type { PagedRecords } from "@/common/ui/usePagedList";
import { useListMoment } from "@/domain/days/useListMoment";
import type { FilterQuery } from "./recordFilter";

const lastMoment = ({ endDate }: FilterQuery): number => endOfDay(endDate).getTime();

/** Whether both ask for the same, up to whatever time of the last day. */
const isSameQuery = (one: FilterQuery, other: FilterQuery): boolean =>
  JSON.stringify({ ...one, endDate: lastMoment(one) }) ===
  JSON.stringify({ ...other, endDate: lastMoment(other) });

/** What the panel of a screen has last asked for. Each time it asks, the list starts anew. */
export function useFilterQuery() {
  const [asked, setAsked] = useState<{ query: FilterQuery; turn: number }>();
  const momentOf = useListMoment();
  const ask = (query: FilterQuery) =>
    setAsked((before) => ({ query, turn: (before?.turn ?? 0) + 1 }));
  return {
    asked,
    ask,
    /** On a return: who was reading finds the list in the same place, as it is now. */
    askAgain: <Item>(query: FilterQuery, list: PagedRecords<Item>) => {
      if (!asked || !isSameQuery(asked.query, query)) ask(query);
      else list.renew();
    },
    /** Where the records of a page end: never later than when the list was asked for. */
    endOf: (query: FilterQuery, page: number) => Math.min(lastMoment(query), momentOf(page)),
  };
}
