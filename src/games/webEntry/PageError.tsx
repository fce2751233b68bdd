/*
 * Covers a failed page with the reason and the address, both selectable so that they can be
 * copied. Two buttons lead on: one calls onRetry, the other passes the address to openOutside. It
 * has no state, so neither button takes the cover away; it stays until the owner stops rendering
 * it.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { openOutside } from "./openOutside";
import type { PageTrouble } from "./pageTrouble";

/** Lies over a page that could not be shown. */
export const PageError = ({
  trouble: { url, reason },
  onRetry,
}: {
  trouble: PageTrouble;
  /**
   * Starting the load again and dropping the trouble are both up to the owner.
   */
  onRetry: () => void;
}) => (
  <ScrollView testID="entry-error" style={styles.cover} contentContainerStyle={styles.content}>
    <Icon name="cloud-offline-outline" size={Screen.size(110)} color="#b6bcc6" />
    <Text style={styles.title}>页面无法显示</Text>
    <Text style={styles.label}>错误原因</Text>
    <Text selectable style={styles.text}>
      {reason}
    </Text>
    <Text style={styles.label}>页面链接</Text>
    <Text selectable style={styles.text}>
      {url}
    </Text>
    <View style={styles.buttons}>
      <LoadingButton
        testID="entry-retry"
        title="重试"
        containerStyle={styles.button}
        textStyle={styles.buttonTitle}
        onClick={onRetry}
      />
      <LoadingButton
        title="浏览器打开"
        containerStyle={[styles.button, styles.quiet]}
        textStyle={[styles.buttonTitle, styles.quietTitle]}
        onClick={() => openOutside(url)}
      />
    </View>
  </ScrollView>
);

/**
 * The opaque cover fills its parent and hides what the page left there. flexGrow centres short
 * content and still lets a long reason scroll. An address has few places to break, hence
 * overflowWrap; the cast to object lets that web property past React Native's style types. With
 * flex 1 the two buttons share their row equally.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: "#fff" },
  content: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: Screen.width(60),
  },
  title: {
    marginTop: Screen.width(20),
    color: "#333",
    fontSize: Screen.size(36),
    fontWeight: "bold",
  },
  label: { marginTop: Screen.width(32), color: quietText, fontSize: Screen.size(24) },
  text: {
    marginTop: Screen.width(8),
    color: "#444",
    fontSize: Screen.size(26),
    lineHeight: Screen.size(38),
    textAlign: "center",
    overflowWrap: "anywhere",
  } as object,
  buttons: {
    alignSelf: "stretch",
    flexDirection: "row",
    columnGap: Screen.width(24),
    marginTop: Screen.width(48),
  },
  button: { flex: 1, width: "auto", height: Screen.width(80), borderRadius: Screen.width(40) },
  buttonTitle: { fontSize: Screen.size(28) },
  quiet: { backgroundColor: "#eef0f4" },
  quietTitle: { color: "#333" },
});
