import { liveState } from "@/common/logic/liveState";
import type { PageState } from "@/common/ui/pagedList";
import type { LongQueueRecord } from "@/net/catalogue";

export interface LongQueuePage {
  list?: unknown;
  totalCount?: unknown;
}

export interface LongDragonListState {
  records: readonly LongQueueRecord[];
  pageState: PageState;
  status: "idle" | "more" | "refreshing" | "loaded" | "failed";
  page: number;
  total: number;
}

export type LoadKind = "plain" | "more" | "refresh" | "silent";

export const hasMore = ({ records, total }: LongDragonListState): boolean =>
  total >= 0 && records.length < total;

/**
 * The long dragons as they are loaded. Only the answer to the newest question counts; a silent load
 * shows nothing of itself and never gets in the way of another one.
 */
export function createLongDragonList(
  load: (page: number, lotteryCode: string) => Promise<LongQueuePage | undefined>,
) {
  const state = liveState<LongDragonListState>({
    records: [],
    pageState: 1,
    status: "idle",
    page: 1,
    total: -1,
  });
  const { get, set } = state;
  let asked = 0;
  let underWay = false;
  let lottery = "";

  async function run(kind: LoadKind): Promise<void> {
    const page = kind === "more" ? get().page + 1 : 1;
    asked += 1;
    const turn = asked;
    underWay = true;
    if (kind === "plain") set({ pageState: 1, status: "idle" });
    if (kind === "refresh") set({ status: "refreshing" });
    if (kind === "more") set({ status: "more" });

    const answer = await load(page, lottery).catch(() => undefined);
    if (turn !== asked) return;
    underWay = false;
    if (!answer) {
      if (kind === "more") set({ status: "failed" });
      else if (kind !== "silent") set({ pageState: 3, status: "idle" });
      return;
    }
    const list = Array.isArray(answer.list) ? (answer.list as LongQueueRecord[]) : [];
    const total = Number(answer.totalCount ?? Number.NaN);
    set({
      records: kind === "more" ? [...get().records, ...list] : list,
      page,
      total: Number.isFinite(total) ? total : list.length,
      pageState: 2,
      ...(kind !== "silent" && { status: "loaded" }),
    });
  }

  return {
    state,
    /** Page 1 of a lottery's long dragons, or of all. */
    open: (lotteryCode: string) => {
      lottery = lotteryCode;
      return run("plain");
    },
    refresh: () => run("refresh"),
    reloadSilently: async () => {
      if (!underWay) await run("silent");
    },
    loadMore: async () => {
      if (!underWay && get().pageState === 2 && hasMore(get())) await run("more");
    },
    /** The screen has gone: whatever is still to come changes nothing. */
    leave: () => {
      asked += 1;
      underWay = false;
    },
  };
}

export type LongDragonList = ReturnType<typeof createLongDragonList>;
