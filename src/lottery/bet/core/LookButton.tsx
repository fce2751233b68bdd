import { LinearGradient } from "expo-linear-gradient";
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type ViewStyle,
} from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";
import type { BetLook } from "./look";

interface LookButtonProps {
  look: BetLook;
  onPress: () => void;
  label: string;
  /** A spinner stands in place of the label. */
  isBusy?: boolean;
  /** Grey, and without effect. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The button that leads on, as the skin paints it; without colours of its own, as the operator does. */
export function LookButton({
  look,
  onPress,
  label,
  isBusy = false,
  disabled = false,
  style,
  testID,
}: LookButtonProps) {
  const { buttonColor, buttonFrontColor } = useTheme();
  const [start, end] = disabled
    ? ["#c9ccd6", "#c9ccd6"]
    : (look.button ?? [buttonColor, buttonColor]);
  const colour = look.button ? look.onAccent : buttonFrontColor;
  return (
    <TouchableOpacity testID={testID} disabled={disabled || isBusy} style={style} onPress={onPress}>
      <LinearGradient colors={[start, end]} style={styles.ground}>
        {isBusy ? (
          <ActivityIndicator color={colour} />
        ) : (
          <Text style={[styles.text, { color: colour }]}>{label}</Text>
        )}
      </LinearGradient>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  ground: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: Screen.width(12),
  },
  text: { fontSize: Screen.size(30) },
});
