/*
 * Loads the operator's text for the chosen lottery and shows it as a web page as high as its
 * content. While it loads there is a spinner, after a failure a way to try again, and for an empty
 * text nothing.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { usePage } from "@/common/ui/usePage";
import { AutoHeightWebView } from "@/common/webpage/AutoHeightWebView";
import { createdUEditorWeb } from "@/common/webpage/pageBuilders";
import { ApiForumFooterInfo } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { RetryView } from "@/shell/ui/RetryView";
import { useForumLottery } from "./forumState";

/**
 * A script without an end tag is cut up to the end of the text: "a<script>b" becomes "a".
 */
const withoutScripts = (html: string) => html.replace(/<script\b[\s\S]*?(<\/script[^>]*>|$)/gi, "");

/**
 * Missing content and mere white space both end as "", which the footer takes as nothing to draw.
 */
const load = async (lotteryCode: string) =>
  withoutScripts(dataOf(await ApiForumFooterInfo({ lotteryCode }))?.content ?? "").trim();

/** What the operator has to say about the chosen lottery; takes no room where that is nothing. */
export function ForumFooter() {
  const { lotteryCode } = useForumLottery().lottery;
  // The lottery's code is the question, so choosing another lottery asks for its own text.
  const { data, pageState, retry } = usePage({
    question: lotteryCode,
    load,
    keepsFresh: Number.POSITIVE_INFINITY,
  });
  if (pageState === 1) return <ActivityIndicator size="small" color="#999" style={styles.area} />;
  if (pageState === 3) {
    return (
      <View style={styles.area}>
        <RetryView tryTips="加载失败, 请点击重试" tips="" onPress={retry} />
      </View>
    );
  }
  return data ? (
    <View testID="forum-footer" style={styles.text}>
      <AutoHeightWebView
        source={{ html: createdUEditorWeb(data) }}
        autoHeight
        forDom="#content"
        enableH5Route
        width={Screen.width(702)}
      />
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  area: { height: Screen.width(300) },
  text: { padding: Screen.width(24), backgroundColor: "#fff" },
});
