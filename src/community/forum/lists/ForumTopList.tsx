/*
 * Shows one list of posts for the lottery chosen in the header, with no tabs. The chosen code is
 * part of the query, so picking another lottery asks for other posts.
 */
import { useIsFocused } from "@react-navigation/native";
import { isOff, same } from "@/common/logic/isOn";
import { PostList } from "@/domain/forum/PostList";
import { usePostList } from "@/domain/forum/usePostList";
import { useRunningClock } from "@/domain/periods/serverClock";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { useLotteryChoice } from "./useLotteryChoice";

/** The headlines about one lottery, or all posts of one author. */
export function ForumTopList({ route }: ScreenProps<"ForumTopList">) {
  // Without a type the headlines are shown. ForumLikeList passes type 0 and a memberId but no
  // lottery, so the choice then starts with the first forum lottery.
  const { back, lotteryCode: first, type = 1, memberId } = route.params ?? {};
  const lottery = useLotteryChoice(first, same(type, 1) ? "头条" : "");
  const posts = usePostList({ query: { type, memberId, lotteryCode: lottery.lotteryCode } });
  useRunningClock(useIsFocused());
  return (
    <PageView content="normal" left={isOff(back) ? null : undefined} center={lottery.title}>
      <PostList posts={posts} detailTitle="头条详情" />
      {lottery.picker}
    </PageView>
  );
}
