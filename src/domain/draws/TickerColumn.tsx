import { type ReactNode, useEffect, useState } from "react";
import { Animated, Easing, Platform, View } from "react-native";
import { random } from "@/common/logic/random";
import { Screen } from "@/common/ui/Screen";

interface TickerColumnProps {
  /** Height of one cell and of the window, in layout units. */
  containerHeight?: number;
  /** The cells, each as high as the window. */
  cells: ReactNode[];
  /** The cell to come to rest on; -1 leaves the window empty. */
  tickerIndex?: number;
  /** Called when the column stands still. */
  onRest?: () => void;
}

/** A slot-machine column: it spins once when it is first shown and stops on its cell. */
export function TickerColumn({
  containerHeight = Screen.width(40),
  cells,
  tickerIndex = 0,
  onRest,
}: TickerColumnProps) {
  const [offset] = useState(() => new Animated.Value(0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: it spins once, for what it was shown with
  useEffect(() => {
    const end = -containerHeight * (cells.length - 1);
    const useNativeDriver = Platform.OS !== "web";
    const to = (toValue: number, duration: number, easing = Easing.linear) =>
      Animated.timing(offset, { toValue, duration, easing, useNativeDriver });
    const round = random(600, 1000);
    const spin = Animated.sequence([
      Animated.delay(random(0, 800)),
      to(end, 800, Easing.exp),
      to(0, 0),
      to(end, round),
      to(0, 0),
      to(end, round),
      to(0, 0),
      Animated.spring(offset, {
        toValue: -containerHeight * tickerIndex,
        speed: 1,
        useNativeDriver,
      }),
    ]);
    spin.start(({ finished }) => {
      if (finished) onRest?.();
    });
    return () => spin.stop();
  }, []);
  return (
    <View style={{ height: containerHeight, overflow: "hidden" }}>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        {cells.map((cell, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: the cells never change places
            key={index}
            style={{ height: containerHeight, alignItems: "center", justifyContent: "center" }}
          >
            {cell}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}
