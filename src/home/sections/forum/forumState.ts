import { liveState } from "@/common/logic/liveState";
import { useLiveState } from "@/common/ui/useLiveState";
import { useForumLotteries } from "@/domain/forum/useForumLotteries";

/** What the sections of a home share that shows the forum. */
interface ForumState {
  /** The lottery that the member has chosen. */
  lotteryCode?: string;
  /** The chosen tab of the posts, by lottery. */
  tabs: Partial<Record<string, string>>;
  /** The page has left its top. */
  isScrolled: boolean;
  /** The lotteries above the block have gone out of view. */
  isPinned: boolean;
}

export const forumState = liveState<ForumState>({ tabs: {}, isScrolled: false, isPinned: false });

export const useForumState = <Value>(read: (state: ForumState) => Value): Value =>
  useLiveState(forumState, read);

export const chooseLottery = (lotteryCode: string) => forumState.set({ lotteryCode });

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
