/*
 * Lists the staff's posts about the chosen lottery in a ForumSection, with a foot that leads to
 * the whole list. The posts come from usePostList, and that one list also serves the reload sign
 * in the title bar and the words of the foot. Another lottery in the shared forum state changes
 * the query and so the rows.
 */
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { freshFor } from "@/domain/forum/freshFor";
import { openPost } from "@/domain/forum/openPost";
import { PostMarks } from "@/domain/forum/PostRow";
import { usePostList } from "@/domain/forum/usePostList";
import type { ForumPost } from "@/net/catalogue";
import { NavigationUtil } from "@/shell/navigation";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { ForumSection, SectionFoot } from "./ForumSection";
import { useForumLottery } from "./forumState";

interface HeadlinesProps {
  /**
   * For the mark before the title; the rows use the site's theme colour instead.
   */
  colour: string;
  moreText: string;
  /** Only the first two stand out. */
  isCards: boolean;
}

/** What the staff writes about the chosen lottery. */
export function Headlines({ colour, moreText, isCards }: HeadlinesProps) {
  const { lotteryCode } = useForumLottery().lottery;
  const { themeColor } = useTheme();
  // The type of 1 sets these apart from the hall, which asks with 0. The limit is above 0 here, as
  // ForumBlock does not mount this section otherwise.
  const posts = usePostList({
    query: { type: 1, lotteryCode },
    pageSize: useConfig("forum_config").homeTopListLimit,
    isPart: true,
    keepsFresh: freshFor,
  });
  return (
    <ForumSection name="headlines" title="社区头条" colour={colour} list={posts}>
      {posts.items.map((post, place) => (
        <Headline
          key={post.postId}
          post={post}
          style={place < 2 ? { color: themeColor } : isCards && styles.plain}
        />
      ))}
      <SectionFoot
        list={posts}
        moreText={moreText}
        empty="暂无数据"
        more={() => NavigationUtil.goPage("ForumTopList", { lotteryCode })}
      />
    </ForumSection>
  );
}

/**
 * The given style comes after the base one and overrides it. The first two rows get the theme
 * colour and stay bold; from the third on, cards make the title normal, while without cards the
 * style is false and the bold dark base remains.
 */
const Headline = ({ post, style }: { post: ForumPost; style: StyleProp<TextStyle> }) => (
  <TouchableOpacity
    testID="forum-headline"
    style={styles.row}
    onPress={() => openPost(post.postId, "头条详情")}
  >
    <PostMarks post={post} />
    <Text numberOfLines={1} style={[styles.title, style]}>
      {post.title}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    height: Screen.width(80),
    paddingHorizontal: Screen.width(24),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(10),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: "#eee",
  },
  title: { flex: 1, color: "#333", fontSize: Screen.size(28), fontWeight: "bold" },
  plain: { fontWeight: "normal" },
});
