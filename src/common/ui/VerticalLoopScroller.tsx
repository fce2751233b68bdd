import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import {
  Animated,
  PanResponder,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { rowsBetween } from "./loopRows";
import { useIsInView } from "./useIsInView";

interface VerticalLoopScrollerProps<Item> {
  /** At least one. */
  data: readonly Item[];
  renderItem: (row: { item: Item; index: number }) => ReactNode;
  height: number;
  slidesPerView?: number;
  /** Milliseconds from one step to the next, and those that a step takes. */
  loopTime?: number;
  durationTime?: number;
  /** Whether the member can also drag the rows. */
  scrollEnabled?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}

/** How many milliseconds the rows go on at the speed at which they were let go. */
const swing = 200;

/** Shows a few rows of a list and moves it up by one row at a time, without end. */
export function VerticalLoopScroller<Item>({
  data,
  renderItem,
  height,
  slidesPerView = 1,
  loopTime = 1500,
  durationTime = 500,
  scrollEnabled = true,
  containerStyles,
}: VerticalLoopScrollerProps<Item>) {
  const [rowHeight] = useState(height / slidesPerView);
  /** How far the column has moved up, in rows. */
  const [moved] = useState(() => new Animated.Value(0));
  const [top, setTop] = useState(0);
  const [bottom, setBottom] = useState(0);
  const [isHeld, setIsHeld] = useState(false);
  const isInView = useIsInView();

  /** Draws the rows that are seen between two places. */
  const draw = (from: number, to: number) => {
    setTop(Math.floor(Math.min(from, to)));
    setBottom(Math.ceil(Math.max(from, to)));
  };
  const roll = (from: number, to: number) => {
    draw(from, to);
    Animated.timing(moved, {
      toValue: to,
      duration: durationTime,
      useNativeDriver: Platform.OS !== "web",
      isInteraction: false,
    }).start();
  };

  const step = useEffectEvent(() => roll(bottom, bottom + 1));
  useEffect(() => {
    if (!isInView || isHeld) return;
    const timer = setInterval(step, loopTime);
    return () => clearInterval(timer);
  }, [loopTime, isInView, isHeld]);

  const [drag] = useState(() => {
    let start = 0;
    let now = 0;
    const letGo = (speed: number) => {
      roll(now, Math.round(now - (speed * swing) / rowHeight));
      setIsHeld(false);
    };
    return PanResponder.create({
      // From the first touch on, or the page around would take the movement for its own.
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        setIsHeld(true);
        moved.stopAnimation((place) => {
          start = place;
          now = place;
        });
      },
      onPanResponderMove: (_event, { dy }) => {
        now = start - dy / rowHeight;
        moved.setValue(now);
        draw(now, now);
      },
      onPanResponderRelease: (_event, { vy }) => letGo(vy),
      onPanResponderTerminate: () => letGo(0),
    });
  });

  const [translateY] = useState(() => Animated.multiply(moved, -rowHeight));
  return (
    <View
      {...(scrollEnabled ? drag.panHandlers : undefined)}
      style={[styles.window, scrollEnabled && styles.draggable, { height }, containerStyles]}
    >
      <Animated.View style={{ transform: [{ translateY }] }}>
        {rowsBetween(top, bottom, data.length, slidesPerView).map(({ place, index }) => (
          <View key={place} style={[styles.row, { top: place * rowHeight, height: rowHeight }]}>
            {renderItem({ item: data[index] as Item, index })}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: "hidden" },
  // In a browser the page around would otherwise scroll along.
  draggable: { userSelect: "none", touchAction: "none" } as ViewStyle,
  row: { position: "absolute", left: 0, right: 0 },
});
