import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { gradientColours, leftToRight } from "./gradient";

type HeaderBarProps = {
  left: ReactNode;
  center: ReactNode;
  right: ReactNode;
  /** In design units. */
  height?: number;
  /** What the centre leaves free on either side, in design units. */
  centerInset?: number;
  backgroundColor: string;
  /** Colours separated by commas, in place of the background. */
  gradient?: string;
  style?: StyleProp<ViewStyle>;
};

/** Every page header: a slot at each edge, and one between them that never covers the two. */
export const HeaderBar = ({
  left,
  center,
  right,
  height = 88,
  centerInset = 88,
  backgroundColor,
  gradient,
  style,
}: HeaderBarProps) => {
  const colours = gradientColours(gradient);
  const inset = Screen.width(centerInset);
  return (
    <View style={[styles.bar, { height: Screen.height(height), backgroundColor }, style]}>
      {colours ? (
        <LinearGradient colors={colours} {...leftToRight} style={StyleSheet.absoluteFill} />
      ) : null}
      <View style={[styles.center, { left: inset, right: inset }]}>{center}</View>
      <View style={[styles.side, styles.left]}>{left}</View>
      <View style={[styles.side, styles.right]}>{right}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: "row", justifyContent: "space-between", zIndex: 100 },
  center: {
    position: "absolute",
    top: 0,
    bottom: 0,
    alignItems: "center",
    justifyContent: "center",
  },
  side: { minWidth: Screen.width(100), justifyContent: "center", alignItems: "flex-start" },
  // Where both don't fit, a logo gives way to what stands at the right.
  left: { flexShrink: 1000 },
  right: { flexShrink: 1, alignItems: "flex-end" },
});
