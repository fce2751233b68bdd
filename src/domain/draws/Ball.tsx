import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";

interface BallProps {
  /** One colour, or a gradient from top to bottom. */
  colors: readonly string[];
  number: string;
  textColor?: string;
  /** Design units across. */
  size?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const ballSize = 52;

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
  const [top = "#ccc", bottom = top] = colors;
  const round = { width: across, height: across, borderRadius: across / 2 };
  return (
    <LinearGradient colors={[top, bottom]} style={[styles.ball, round, style]}>
      <View
        style={[
          styles.shine,
          { top: across * 0.05, width: across * 0.62, height: across * 0.34, borderRadius: across },
        ]}
      />
      <Text style={[styles.number, { color: textColor, fontSize: Screen.width(size * 0.54) }]}>
        {number}
      </Text>
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  ball: { alignItems: "center", justifyContent: "center" },
  shine: { position: "absolute", backgroundColor: "rgba(255,255,255,0.24)" },
  number: { fontWeight: "600", textAlign: "center" },
});
