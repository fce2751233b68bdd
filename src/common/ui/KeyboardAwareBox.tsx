import type { ReactNode } from "react";
import {
  KeyboardAvoidingView,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { getStatusBarHeight } from "@/platform/statusBar";
import { Screen } from "./Screen";

interface KeyboardAwareBoxProps {
  children?: ReactNode;
  /** Distance from the top of the screen to the box. */
  keyboardVerticalOffset?: number;
  behavior?: "padding" | "height" | "position";
  styles?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/**
 * Keeps the focused field above the keyboard. A browser makes room by itself; Android no longer does
 * since apps draw behind its bars.
 */
export function KeyboardAwareBox({
  children,
  keyboardVerticalOffset,
  behavior = "padding",
  styles: outerStyle,
  style,
}: KeyboardAwareBoxProps) {
  if (Platform.OS === "web") {
    return <View style={[styles.fill, outerStyle, style]}>{children}</View>;
  }
  return (
    <KeyboardAvoidingView
      behavior={behavior}
      keyboardVerticalOffset={keyboardVerticalOffset ?? getStatusBarHeight() + Screen.width(88)}
      style={[Platform.OS === "ios" ? styles.grow : styles.fill, outerStyle, style]}
    >
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  grow: { flexGrow: 1, flexShrink: 0 },
});
