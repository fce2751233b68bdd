import { useState } from "react";
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { RunningRow } from "./RunningRow";
import { Text } from "./Text";
import { useIsInView } from "./useIsInView";

interface MarqueeProps {
  texts: readonly string[];
  width: number;
  height: number;
  textStyle?: StyleProp<TextStyle>;
  /** Layout units a second. */
  speed?: number;
  /** Between two texts. */
  gap?: number;
}

/** Runs texts from right to left, one behind the other, without end. */
export function Marquee({ texts, width, height, textStyle, speed = 50, gap = 40 }: MarqueeProps) {
  const [length, setLength] = useState(0);
  const isInView = useIsInView();

  const row = (key: string) => (
    <View
      key={key}
      style={[styles.row, { minWidth: width, columnGap: gap, paddingRight: gap }]}
      onLayout={
        key === "first" ? ({ nativeEvent }) => setLength(nativeEvent.layout.width) : undefined
      }
    >
      {texts.map((text, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same text may run twice
        <Text key={index} numberOfLines={1} style={[styles.text, textStyle]}>
          {text}
        </Text>
      ))}
    </View>
  );
  return (
    // Only in a scroll view may texts grow wider than the screen.
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      style={[styles.window, { width, height }]}
    >
      <RunningRow
        length={length}
        milliseconds={isInView ? (length / speed) * 1000 : 0}
        style={[styles.row, { height }]}
      >
        {row("first")}
        {row("second")}
      </RunningRow>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  window: { flexGrow: 0, overflow: "hidden", pointerEvents: "none" },
  row: { flexDirection: "row", alignItems: "center", flexShrink: 0 },
  text: { flexShrink: 0 },
});
