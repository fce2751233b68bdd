import { liveState } from "@/common/logic/liveState";
import { useLiveState } from "@/common/ui/useLiveState";
import type { ForumTab } from "@/domain/forum/forumTabs";
import { useForumLotteries } from "@/domain/forum/useForumLotteries";
import type { ForumPost } from "@/net/catalogue";
import { NavigationUtil } from "@/shell/navigation";

/** What the sections of a home share that shows the forum. */
interface ForumState {
  /** The lottery that the member has chosen. */
  lotteryCode?: string;
  /** The chosen tab of the posts, by lottery. */
  tabs: Partial<Record<string, ForumTab>>;
  /** Headlines that run by, a list for each lottery that has any. */
  ticker: readonly (readonly ForumPost[])[];
  /** The page has left its top. */
  isScrolled: boolean;
  /** The lotteries above the block have gone out of view. */
  isPinned: boolean;
}

export const forumState = liveState<ForumState>({
  tabs: {},
  ticker: [],
  isScrolled: false,
  isPinned: false,
});

export const useForumState = <Value>(read: (state: ForumState) => Value): Value =>
  useLiveState(forumState, read);

export const chooseLottery = (lotteryCode: string) => forumState.set({ lotteryCode });

/** Where members write about a lottery, in the area that they are looking at. */
export const writePost = (lotteryCode: string) =>
  NavigationUtil.goPage("ForumEdit", {
    lotteryCode,
    forumArea: { areaId: forumState.get().tabs[lotteryCode]?.areaId },
  });

/** The lotteries of the forum and the one whose part of it is shown. */
export function useForumLottery() {
  const lotteries = useForumLotteries();
  const chosen = useForumState(({ lotteryCode }) => lotteryCode);
  const place = Math.max(
    0,
    lotteries.findIndex(({ lotteryCode }) => lotteryCode === chosen),
  );
  return { lotteries, place, lottery: lotteries[place] as (typeof lotteries)[number] };
}
