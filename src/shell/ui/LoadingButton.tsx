/*
 * Draws a full-width button that shows either its title or a spinner, and passes a press on only
 * while it is neither loading nor disabled. Both flags belong to the caller, who has to set
 * `loading` before the work starts and clear it afterwards, on failure too, or the button stays
 * blocked.
 */
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";

interface LoadingButtonProps {
  title?: string;
  onClick?: () => void;
  /** Shows a spinner in place of the title. Presses do nothing meanwhile. */
  loading?: boolean;
  /**
   * Stops presses but changes no colours; a caller who wants the button to look different passes
   * `containerStyle` or `textStyle`.
   */
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * 0.8 when absent, and also when 0, since the fallback is taken with `||`.
   */
  activeOpacity?: number;
  testID?: string;
}

/** The button that ends a form, in the theme's colours unless its styles say otherwise. */
export const LoadingButton = ({
  title,
  onClick,
  loading = false,
  disabled = false,
  containerStyle,
  textStyle,
  activeOpacity,
  testID,
}: LoadingButtonProps) => {
  const { buttonColor, frontColor } = useTheme();
  return (
    <TouchableOpacity
      testID={testID}
      activeOpacity={activeOpacity || 0.8}
      style={[styles.button, { backgroundColor: buttonColor }, containerStyle]}
      onPress={() => {
        // The handler gets no press event, so functions with optional parameters can be passed as
        // they are.
        if (!disabled && !loading) onClick?.();
      }}
    >
      {loading ? (
        <ActivityIndicator size={Screen.width(36)} color={frontColor} style={styles.spinner} />
      ) : (
        <Text style={[styles.title, { color: frontColor }, textStyle]}>{title}</Text>
      )}
    </TouchableOpacity>
  );
};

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
