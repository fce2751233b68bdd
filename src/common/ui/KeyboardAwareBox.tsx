import type { ReactNode } from "react";
import {
  KeyboardAvoidingView,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";

interface KeyboardAwareBoxProps {
  children?: ReactNode;
  /** How much less room than the keyboard's height is made. */
  overlap?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * Fills the window down to an open keyboard, whose field then stays in view. A browser makes room by
 * itself; Android no longer does since apps draw behind its bars.
 */
export const KeyboardAwareBox = ({ children, overlap = 0, style }: KeyboardAwareBoxProps) =>
  Platform.OS === "web" ? (
    <View style={[styles.fill, style]}>{children}</View>
  ) : (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={-overlap}
      style={[styles.fill, style]}
    >
      {children}
    </KeyboardAvoidingView>
  );

const styles = StyleSheet.create({ fill: { flex: 1 } });
