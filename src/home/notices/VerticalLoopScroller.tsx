import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useIsInView } from "../useIsInView";
import { nextStep, repetitions } from "./loopRows";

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
  const [place] = useState(() => new Animated.Value(0));
  const rowHeight = height / slidesPerView;
  const isInView = useIsInView();
  const passed = useRef(0);

  const move = useEffectEvent(() => {
    const { step, startsOver } = nextStep(passed.current, data.length);
    passed.current = step;
    if (startsOver) place.setValue(0);
    Animated.timing(place, {
      toValue: -step * rowHeight,
      duration: durationTime,
      useNativeDriver: Platform.OS !== "web",
      isInteraction: false,
    }).start();
  });
  useEffect(() => {
    if (!isInView) return;
    const timer = setInterval(() => move(), loopTime);
    return () => clearInterval(timer);
  }, [loopTime, isInView]);

  const times = Array.from({ length: repetitions(data.length, slidesPerView) }, (_, time) => time);
  return (
    <View style={[styles.window, { height }, containerStyles]}>
      <Animated.View style={{ transform: [{ translateY: place }] }}>
        {times.flatMap((time) =>
          data.map((item, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: every item stands here several times
            <View key={`${time}-${index}`} style={{ height: rowHeight }}>
              {renderItem({ item, index })}
            </View>
          )),
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ window: { overflow: "hidden" } });
