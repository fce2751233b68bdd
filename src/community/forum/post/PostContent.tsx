/*
 * Lays out a post: title, views and age, author, the text in a web view, and a notice while the
 * rest is hidden. The text has a state of its own, so the title and author stay in view while it
 * is loading or has failed. It loads nothing itself: the retry and the wish to comment go back to
 * the parent.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import type { PageState } from "@/common/ui/pagedList";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { AutoHeightWebView } from "@/common/webpage/AutoHeightWebView";
import { membersText } from "@/common/webpage/membersHtml";
import { createdUEditorWeb } from "@/common/webpage/pageBuilders";
import { AgeText } from "@/domain/periods/AgeText";
import type { ForumPostDetail } from "@/net/catalogue";
import { pageImageUrl } from "@/shell/siteImages";
import { RetryView } from "@/shell/ui/RetryView";
import { AuthorLine } from "./AuthorLine";

/**
 * The rules hang on #content, the element that the web view is told to measure. Its 1px padding
 * keeps the margins of the first and last paragraphs from collapsing through its edge, so the
 * measured height includes them.
 */
const pageStyles = `
#content { padding: 1px 0; color: #333; line-height: 1.7 }
#content p { margin: 10px 0 }`;

interface PostContentProps {
  post: ForumPostDetail;
  /** The reader has not commented, and so sees the beginning only. */
  isHidden: boolean;
  /**
   * Called by the link inside the notice, so only while the text is hidden.
   */
  comment: () => void;
  /** Of the text alone. */
  textState: PageState;
  /**
   * Reached only through the button shown in textState 3.
   */
  retry: () => void;
}

/** A post as its readers see it. */
export function PostContent({ post, isHidden, comment, textState, retry }: PostContentProps) {
  // The dots mark a beginning. They go as soon as isHidden does, which can be before the full text
  // is there; textState then keeps the short text from passing for the whole.
  const text = membersText(post.content, pageImageUrl) + (isHidden ? "..." : "");
  // One textState shows one thing: 1 the spinner, 2 the page, 3 the retry.
  return (
    <View style={styles.post}>
      <Text style={styles.title} testID="post-title">
        {post.title}
      </Text>
      <View style={styles.facts}>
        <Icon name="yanjing01-mianxing" size={Screen.width(30)} color="#999" />
        <Text style={styles.fact}>{post.viewCount ?? 0}</Text>
        <AgeText date={post.postCreationTime} style={styles.fact} />
      </View>
      <AuthorLine author={post} />
      <View style={styles.page}>
        {textState === 1 ? <ActivityIndicator color="#aaa" /> : null}
        {textState === 3 ? <RetryView onPress={retry} /> : null}
        {textState === 2 ? (
          <AutoHeightWebView
            source={{ html: createdUEditorWeb(text, pageStyles) }}
            autoHeight
            forDom="#content"
            width={Screen.width(702)}
            enableH5Route
            cover={<ActivityIndicator color="#aaa" />}
          />
        ) : null}
      </View>
      {isHidden ? (
        <View style={styles.notice}>
          <Text style={styles.noticeText}>
            本帖隐藏的内容需要
            <Text testID="comment-to-read" style={styles.link} onPress={comment}>
              评论
            </Text>
            才可以浏览
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The padding of 24 is tied to the web view's width: 24 + 702 + 24 = 750. Change one and the other
 * has to follow.
 */
const styles = StyleSheet.create({
  post: { padding: Screen.width(24), backgroundColor: "#fff" },
  title: {
    color: "#333",
    fontSize: Screen.size(34),
    lineHeight: Screen.size(46),
    fontWeight: "bold",
  },
  facts: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(8),
    marginVertical: Screen.width(18),
  },
  fact: { marginRight: Screen.width(16), color: "#999", fontSize: Screen.size(24) },
  page: { marginVertical: Screen.width(16) },
  notice: {
    padding: Screen.width(20),
    borderWidth: 1,
    borderColor: "#ffce97",
    backgroundColor: "#fff0df",
  },
  noticeText: { color: "#333", fontSize: Screen.size(26), textAlign: "center" },
  link: { color: "#2b6fe0", fontWeight: "bold" },
});
