import { type ReactNode, useEffect, useState } from "react";
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useIsInView } from "../useIsInView";
import { rowsAround } from "./loopRows";

interface VerticalLoopScrollerProps<Item> {
  /** At least one. */
  data: readonly Item[];
  renderItem: (row: { item: Item; index: number }) => ReactNode;
  height: number;
  slidesPerView?: number;
  /** Milliseconds from one step to the next, and those that a step takes. */
  loopTime?: number;
  durationTime?: number;
  containerStyles?: StyleProp<ViewStyle>;
}

/** Shows a few rows of a list and moves it up by one row at a time, without end. */
export function VerticalLoopScroller<Item>({
  data,
  renderItem,
  height,
  slidesPerView = 1,
  loopTime = 1500,
  durationTime = 500,
  containerStyles,
}: VerticalLoopScrollerProps<Item>) {
  const [moved] = useState(() => new Animated.Value(0));
  const [step, setStep] = useState(0);
  const rowHeight = height / slidesPerView;
  const isInView = useIsInView();

  useEffect(() => {
    if (!isInView) return;
    const timer = setInterval(() => setStep((held) => held + 1), loopTime);
    return () => clearInterval(timer);
  }, [loopTime, isInView]);
  useEffect(() => {
    Animated.timing(moved, {
      toValue: -step * rowHeight,
      duration: durationTime,
      useNativeDriver: Platform.OS !== "web",
      isInteraction: false,
    }).start();
  }, [moved, step, rowHeight, durationTime]);

  const rows = rowsAround(step, data.length, slidesPerView);
  return (
    <View style={[styles.window, { height }, containerStyles]}>
      <Animated.View style={{ transform: [{ translateY: moved }] }}>
        <View style={{ height: (rows[0]?.place ?? 0) * rowHeight }} />
        {rows.map(({ place, index }) => (
          <View key={place} style={{ height: rowHeight }}>
            {renderItem({ item: data[index] as Item, index })}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ window: { overflow: "hidden" } });
