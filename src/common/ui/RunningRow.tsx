import { type ReactNode, useEffect, useState } from "react";
import { Animated, Easing, type StyleProp, type ViewStyle } from "react-native";

export interface RunningRowProps {
  /** The same row twice: when the first has run out, it begins anew, which nobody sees. */
  children: ReactNode;
  /** How wide one of them is, and how long it takes to run out: 0, and they stand still. */
  length: number;
  milliseconds: number;
  style?: StyleProp<ViewStyle>;
}

/** Moves rows to the left without end. */
export function RunningRow({ children, length, milliseconds, style }: RunningRowProps) {
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (milliseconds === 0) return;
    place.setValue(0);
    const run = Animated.loop(
      Animated.timing(place, {
        toValue: -length,
        duration: milliseconds,
        easing: Easing.linear,
        useNativeDriver: true,
        isInteraction: false,
      }),
    );
    run.start();
    return () => run.stop();
  }, [place, length, milliseconds]);
  return (
    <Animated.View style={[style, { transform: [{ translateX: place }] }]}>
      {children}
    </Animated.View>
  );
}
