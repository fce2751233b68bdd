/*
 * Draws a spinner with a line of text on a lightly dimmed `PopView`. It passes no `visible`, so
 * the layer is drawn right where it stands, and whoever shows it has to take it away.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "../ui/Screen";
import { Text } from "../ui/Text";
import { PopView } from "./PopView";

export const MaskLoadingView = ({
  tips = "稍等片刻",
  animated,
  onBackKey,
}: {
  tips?: string;
  animated?: boolean;
  /**
   * Goes to the back key alone: a touch beside the box does nothing, with or without this handler.
   */
  onBackKey?: () => void;
}) => (
  <PopView overlayOpacity={0.2} animated={animated} onBackKey={onBackKey}>
    <View style={styles.box}>
      <ActivityIndicator size="large" color="#aaaaaa" />
      <Text style={styles.tips}>{tips}</Text>
    </View>
  </PopView>
);

const styles = StyleSheet.create({
  box: {
    minWidth: Screen.width(260),
    minHeight: Screen.width(240),
    paddingVertical: Screen.width(28),
    paddingHorizontal: Screen.width(20),
    borderRadius: Screen.width(16),
    backgroundColor: "#f2f2f2",
    alignItems: "center",
    justifyContent: "center",
  },
  tips: { marginTop: Screen.width(20), color: quietText, fontSize: Screen.size(26) },
});
