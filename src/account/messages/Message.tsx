/*
 * Shows one message in a card, with its head above and its HTML body in a web view. All it shows
 * comes with the route's parameters; it loads nothing itself.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { AutoHeightWebView } from "@/common/webpage/AutoHeightWebView";
import { createdUEditorWeb } from "@/common/webpage/pageBuilders";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { LetterHead, letterStyles } from "./LetterHead";

export function Message({ route }: ScreenProps<"Message">) {
  // Opened without parameters, the page still renders, with the fields undefined.
  const { messageTitle, content, creationTime } = route.params ?? {};
  return (
    <PageView title="站内信">
      <View style={styles.card}>
        <LetterHead kind="message" title={messageTitle} time={creationTime} />
        <AutoHeightWebView
          source={{ html: createdUEditorWeb(content, letterStyles) }}
          autoHeight
          width={Screen.width(702)}
          enableH5Route
          cover={<ActivityIndicator color="#aaa" />}
        />
      </View>
    </PageView>
  );
}

/**
 * The margin of 24 on both sides and the web view's width of 702 add up to 750, so change them
 * together. `overflow` clips the web view to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    margin: Screen.width(24),
    borderRadius: Screen.width(16),
    overflow: "hidden",
    backgroundColor: "#fff",
  },
});
