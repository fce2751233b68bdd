/*
 * Draws a full-width button that shows either its title or a spinner, both in the theme's front
 * colour. The owner holds `loading` and `disabled`; the button reads them at each press and calls
 * `onClick` only when both are false.
 */
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from "react-native";
import { Screen } from "./Screen";
import { Text } from "./Text";

interface LoadingButtonProps {
  title?: string;
  onClick?: () => void;
  theme: { buttonColor?: string; frontColor?: string };
  /** Shows a spinner in place of the title. Presses do nothing meanwhile. */
  loading?: boolean;
  /**
   * Stops the call only. The colours stay, so an owner who wants a greyed button passes other ones
   * in `theme` or the styles.
   */
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Zero counts as not given, because of the `||`, and becomes 0.8.
   */
  activeOpacity?: number;
  testID?: string;
}

export const LoadingButton = ({
  title,
  onClick,
  theme,
  loading = false,
  disabled = false,
  containerStyle,
  textStyle,
  activeOpacity,
  testID,
}: LoadingButtonProps) => (
  <TouchableOpacity
    testID={testID}
    accessible={false}
    activeOpacity={activeOpacity || 0.8}
    style={[styles.button, { backgroundColor: theme.buttonColor }, containerStyle]}
    onPress={() => {
      // Tested here and not through the touchable's own `disabled`, so the button still takes the
      // touch and fades under the finger.
      if (!disabled && !loading) onClick?.();
    }}
  >
    {loading ? (
      <ActivityIndicator size={Screen.width(36)} color={theme.frontColor} style={styles.spinner} />
    ) : (
      <Text style={[styles.title, { color: theme.frontColor }, textStyle]}>{title}</Text>
    )}
  </TouchableOpacity>
);

/**
 * The height is fixed, so changing the title for the spinner doesn't move what stands below.
 */
const styles = StyleSheet.create({
  button: {
    width: "100%",
    height: Screen.width(88),
    borderRadius: 4,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
  },
  spinner: { marginRight: Screen.width(10) },
  title: { fontSize: Screen.size(36) },
});
