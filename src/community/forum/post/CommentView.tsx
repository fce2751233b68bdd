/*
 * Draws one comment or one reply: the author with a like button, then the text, then its age and,
 * where asked for, a button to answer. It holds no state of its own. Both presses go to callbacks,
 * so the parent has to hand in a changed comment before the colour or the count looks different.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { AgeText } from "@/domain/periods/AgeText";
import type { ForumComment } from "@/net/catalogue";
import { type Author, AuthorLine } from "./AuthorLine";
import { LikeButton } from "./LikeButton";

interface CommentViewProps {
  /**
   * The first half feeds AuthorLine, so an item that names its author fields otherwise has to be
   * mapped before it comes here. An empty content shows a stock word instead of a blank row. The
   * reply button adds its count only above zero: a missing replyCount gives "回复", 3 gives "回复 3".
   */
  comment: Author &
    Pick<ForumComment, "content" | "creationTime" | "like" | "likeCount" | "replyCount">;
  /**
   * Gets no argument, so the caller binds the comment it means.
   */
  onLike: () => void;
  /** Without it there is no button for a reply. */
  onReply?: () => void;
}

/** One comment, or a reply to one. */
export const CommentView = ({ comment, onLike, onReply }: CommentViewProps) => (
  <View style={styles.comment}>
    <View style={styles.line}>
      <AuthorLine author={comment} />
      <LikeButton like={comment.like} likeCount={comment.likeCount} onPress={onLike} />
    </View>
    <Text style={styles.content}>{comment.content || "内容"}</Text>
    <View style={[styles.line, styles.foot]}>
      <AgeText date={comment.creationTime} style={styles.age} />
      {onReply ? (
        <TouchableOpacity testID="reply" style={styles.reply} onPress={onReply}>
          <Text style={styles.replyText}>
            回复{same(comment.replyCount ?? 0, 0) ? "" : ` ${comment.replyCount}`}
          </Text>
        </TouchableOpacity>
      ) : null}
    </View>
  </View>
);

/**
 * Shared by the text and the foot, which keeps both on one left edge.
 */
const indent = Screen.width(68);

const styles = StyleSheet.create({
  comment: {
    padding: Screen.width(24),
    borderBottomWidth: 1,
    borderBottomColor: "#f0f0f0",
    backgroundColor: "#fff",
  },
  line: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(20) },
  content: {
    marginLeft: indent,
    marginTop: Screen.width(10),
    color: "#333",
    fontSize: Screen.size(28),
    lineHeight: Screen.size(42),
  },
  foot: { minHeight: Screen.width(48), marginLeft: indent, marginTop: Screen.width(10) },
  age: { color: quietText, fontSize: Screen.size(24) },
  reply: {
    paddingHorizontal: Screen.width(20),
    height: Screen.width(48),
    borderRadius: Screen.width(24),
    justifyContent: "center",
    backgroundColor: "#f2f3f5",
  },
  replyText: { color: "#666", fontSize: Screen.size(24) },
});
