import { useIsFocused } from "@react-navigation/native";
import { LotteryDrawCountdown } from "@/domain/draws/LotteryDrawCountdown";
import { useForumLotteries } from "@/domain/forum/useForumLotteries";
import { useLivePeriods } from "@/domain/periods/livePeriods";
import type { ForumPostDetail } from "@/net/catalogue";

/** The latest draw of the lottery that a post is about, where it is a mark-six one. */
export const PostDraw = ({ post }: { post: ForumPostDetail }) =>
  post.lotteryTypeCode === "LHC" ? <Draw post={post} /> : null;

function Draw({ post }: { post: ForumPostDetail }) {
  const lottery = useForumLotteries().find(({ lotteryCode }) => lotteryCode === post.lotteryCode);
  useLivePeriods(useIsFocused());
  return (
    <LotteryDrawCountdown
      lottery={post}
      backgroundColor={lottery?.lotterySecondaryColor || undefined}
    />
  );
}
