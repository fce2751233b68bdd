/*
 * Draws a form's submit button: a LoadingButton, over a gradient if the look has one. The look
 * supplies box, text and gradient, and the theme fills in a text colour that the look leaves out.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useTheme } from "@/store/config/theme";
import type { Look } from "./look";

interface SubmitButtonProps {
  look: Look["submit"];
  title: string;
  onPress: () => void;
  /** Drawn half transparent; whether it still reacts is the caller's business. */
  isDimmed?: boolean;
  testID: string;
}

export function SubmitButton({
  look,
  title,
  onPress,
  isDimmed = false,
  testID,
}: SubmitButtonProps) {
  const { frontColor } = useTheme();
  // The gradient is a layer behind the button, not part of it. It repeats the button's
  // borderRadius because the wrapper does not clip, and square corners would otherwise stick out.
  const { style, textSize, textColour, bold, gradient } = look;
  return (
    <View style={[styles.place, isDimmed && styles.dimmed]}>
      {gradient ? (
        <LinearGradient
          {...gradient}
          style={[StyleSheet.absoluteFill, { borderRadius: style.borderRadius }]}
        />
      ) : null}
      <LoadingButton
        testID={testID}
        title={title}
        containerStyle={style}
        textStyle={{
          fontSize: Screen.size(textSize),
          color: textColour ?? frontColor,
          fontWeight: bold ? "600" : "normal",
        }}
        activeOpacity={isDimmed ? 0.5 : undefined}
        onClick={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginTop: Screen.width(40) },
  dimmed: { opacity: 0.5 },
});
