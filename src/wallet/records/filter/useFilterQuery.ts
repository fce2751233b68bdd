import { useEffect, useState } from "react";
import { storage } from "@/platform/storage";
import type { FilterQuery, RecordFilter } from "./recordFilter";

const key = "LotteryDate";

/** The filter outlasts its panel, which is away while a bet is cancelled. */
export const keepFilter = (filter: RecordFilter) => storage.save({ key, data: filter });
export const keptFilter = (): Promise<RecordFilter | undefined> =>
  storage.load<RecordFilter>({ key }).catch(() => undefined);

/** What the panel of a screen has last asked for. Each time it asks, the list starts anew. */
export function useFilterQuery() {
  const [asked, setAsked] = useState<{ query: FilterQuery; turn: number }>();
  // The next visit starts with a filter as new. The panel has kept its own by the time this ends.
  useEffect(() => {
    storage.removeItem(key);
    return () => {
      storage.removeItem(key);
    };
  }, []);
  return {
    asked,
    ask: (query: FilterQuery) => setAsked((before) => ({ query, turn: (before?.turn ?? 0) + 1 })),
  };
}
