import { StyleSheet, View, type ViewStyle } from "react-native";
import type { RunningRowProps } from "./RunningRow";

/** The browser moves them by itself: script that did it for every frame would never rest. */
export function RunningRow({ children, milliseconds, style }: RunningRowProps) {
  const duration = { animationDuration: `${milliseconds}ms` } as ViewStyle;
  return <View style={[style, milliseconds > 0 && [styles.running, duration]]}>{children}</View>;
}

const styles = StyleSheet.create({
  running: {
    animationKeyframes: { from: { transform: "none" }, to: { transform: "translateX(-50%)" } },
    animationTimingFunction: "linear",
    animationIterationCount: "infinite",
  } as ViewStyle,
});
