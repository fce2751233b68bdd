/*
 * Draws one forum post as a tappable row: staff marks and title, author, an optional preview line,
 * then the counts and the age. PostRow picks the review state and leaves the marks to PostMarks,
 * which can also be used outside the row. A tap goes through openPost, which remembers the post's
 * id before navigating, so that a list can later refresh just that row.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { AgeText } from "@/domain/periods/AgeText";
import type { ForumPost } from "@/net/catalogue";
import { Portrait } from "@/shell/ui/Portrait";
import { openPost } from "./openPost";

/**
 * Each entry holds the post's flag, the word shown and its colour; marks appear in this order. The
 * literal types let the flag index a post directly.
 */
const marks = [
  ["isTop", "TOP", "#ff8c3f"],
  ["isHot", "热", "#db2323"],
  ["isEssence", "精", "#22c5bb"],
] as const;

/**
 * Keyed by the post's status as text. A status without an entry, such as 1, shows no review at
 * all.
 */
const reviews: Record<string, [state: string, colour: string] | undefined> = {
  0: ["待审核", "#ff9800"],
  2: ["审核不通过", "#f44336"],
};

const grey = "#bbb";
const orange = "#ff8c3f";

interface PostRowProps {
  post: ForumPost;
  /** What the review of an own post came to. */
  showsReview?: boolean;
  /** Title of the page that it opens. */
  detailTitle?: string;
}

/** A post in a list. A tap opens it. */
export function PostRow({ post, showsReview = false, detailTitle }: PostRowProps) {
  // An empty preview drops its line altogether. From 10 characters on it ends in "...", so a text
  // of 9 gets only a space.
  const preview = post.previewContent ?? "";
  // The empty array makes both names undefined when reviews are not wanted or the status has no
  // entry. With showsReview, status 2 gives "审核不通过" and "#f44336"; without it, the same post shows
  // nothing.
  const [review, reviewColour] = (showsReview && reviews[String(post.status)]) || [];
  return (
    <TouchableOpacity
      testID="forum-post"
      activeOpacity={0.7}
      style={styles.row}
      onPress={() => openPost(post.postId, detailTitle)}
    >
      <View style={styles.head}>
        <PostMarks post={post} />
        <Text numberOfLines={2} style={styles.title}>
          {post.title}
        </Text>
        {review ? (
          <View style={styles.review}>
            <View style={[styles.dot, { backgroundColor: reviewColour }]} />
            <Text style={styles.figure}>{review}</Text>
          </View>
        ) : null}
      </View>
      <View style={styles.author}>
        <Portrait path={post.memberHeadIcon} size={Screen.width(50)} />
        <Text numberOfLines={1} style={styles.name}>
          {post.memberNickname}
        </Text>
      </View>
      {preview ? (
        <Text numberOfLines={1} style={styles.preview}>
          {preview + (preview.length >= 10 ? "..." : " ")}
        </Text>
      ) : null}
      <View style={styles.foot}>
        <Figure icon="yanjing01-mianxing" count={post.viewCount} />
        <Figure icon="dianzan_kuai" count={post.likeCount} />
        <Figure icon="xiaoxi" count={post.commentCount} />
        {post.isCommentShow === 1 ? (
          <View style={styles.pair}>
            <Icon name="lock-closed" size={Screen.width(26)} color={orange} />
            <Text style={[styles.figure, { color: orange }]}>评论后可见</Text>
          </View>
        ) : null}
        <AgeText date={post.postCreationTime} style={[styles.figure, styles.age]} />
      </View>
    </TouchableOpacity>
  );
}

/** What the staff says of a post, before its title. */
export const PostMarks = ({ post }: { post: ForumPost }) =>
  marks
    .filter(([flag]) => same(post[flag], 1))
    .map(([flag, word, colour]) => (
      <Text key={flag} style={[styles.mark, { color: colour, borderColor: colour }]}>
        {word}
      </Text>
    ));

/**
 * A missing count reads 0, while one that comes as text is printed unchanged.
 */
const Figure = ({ icon, count }: { icon: string; count: ForumPost["viewCount"] }) => (
  <View style={styles.pair}>
    <Icon name={icon} size={Screen.width(28)} color={grey} />
    <Text style={[styles.figure, styles.count]}>{count ?? 0}</Text>
  </View>
);

/**
 * The title takes the width that marks and review leave. The review is as high as one title line,
 * 42, so its dot stays level with the first line when the title wraps to two. The age fills the
 * rest of the foot and aligns right, which pushes it to the edge.
 */
const styles = StyleSheet.create({
  row: {
    padding: Screen.width(24),
    rowGap: Screen.width(14),
    backgroundColor: "#fff",
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
  },
  head: { flexDirection: "row", alignItems: "flex-start", columnGap: Screen.width(10) },
  mark: {
    marginTop: Screen.width(4),
    paddingHorizontal: Screen.width(6),
    borderWidth: 1,
    borderRadius: Screen.width(4),
    fontSize: Screen.size(20),
    lineHeight: Screen.size(30),
  },
  title: {
    flex: 1,
    color: "#333",
    fontSize: Screen.size(30),
    lineHeight: Screen.size(42),
    fontWeight: "bold",
  },
  review: { flexDirection: "row", alignItems: "center", height: Screen.size(42) },
  dot: {
    width: Screen.width(12),
    height: Screen.width(12),
    marginRight: Screen.width(8),
    borderRadius: Screen.width(6),
  },
  author: { flexDirection: "row", alignItems: "center" },
  name: { flex: 1, marginLeft: Screen.width(12), color: "#666", fontSize: Screen.size(26) },
  preview: { color: "#999", fontSize: Screen.size(26), lineHeight: Screen.size(38) },
  foot: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(24) },
  pair: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(6) },
  figure: { color: quietText, fontSize: Screen.size(24), lineHeight: Screen.size(34) },
  count: { color: "#999" },
  age: { flex: 1, textAlign: "right" },
});
