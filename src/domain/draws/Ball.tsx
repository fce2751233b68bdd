import { colord } from "colord";
import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";

export interface BallColours {
  /** One colour, or a gradient from top to bottom. */
  colors: readonly string[];
  textColor?: string;
}

interface BallProps extends BallColours {
  number: string;
  /** Design units across. */
  size?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const ballSize = 52;

const glossy = new Map<string, [string, string, string]>();

/** One colour under a light from above. A list draws hundreds of pieces in a few colours. */
export function gloss(colour: string): [string, string, string] {
  let colours = glossy.get(colour);
  if (!colours) {
    colours = [colord(colour).lighten(0.17).toRgbString(), colour, colour];
    glossy.set(colour, colours);
  }
  return colours;
}

/** A drawn number on a round ball. */
export function Ball({
  colors,
  number,
  textColor = "#fff",
  size = ballSize,
  style,
  children,
}: BallProps) {
  const across = Screen.width(size);
  const [top = "#ccc", bottom] = colors;
  const round = { width: across, height: across, borderRadius: across / 2 };
  return (
    <LinearGradient
      colors={bottom ? [top, bottom] : gloss(top)}
      style={[styles.ball, round, style]}
    >
      {number ? (
        <Text style={[styles.number, { color: textColor, fontSize: Screen.width(size * 0.54) }]}>
          {number}
        </Text>
      ) : null}
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  ball: { alignItems: "center", justifyContent: "center" },
  number: { fontWeight: "600", textAlign: "center" },
});
