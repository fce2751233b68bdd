import type { ReactNode } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Screen } from "../ui/Screen";
import { Text } from "../ui/Text";
import { PopView } from "./PopView";

export interface MaskLoadingOptions {
  tips?: string;
  /** Drawn in place of the spinner and its text. */
  children?: ReactNode;
  onTouchOutside?: () => void;
  animated?: boolean;
  modal?: boolean;
}

export function MaskLoadingView({ tips = "稍等片刻", children, ...pop }: MaskLoadingOptions) {
  return (
    <PopView overlayOpacity={0.2} {...pop}>
      {children ?? (
        <View style={styles.box}>
          <ActivityIndicator size="large" color="#aaaaaa" />
          <Text style={styles.tips}>{tips}</Text>
        </View>
      )}
    </PopView>
  );
}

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
  tips: { marginTop: Screen.width(20), color: "#888888", fontSize: Screen.size(26) },
});
