import { useEffect, useRef, useState } from "react";
import { Animated, Easing, Platform } from "react-native";
import { stopAngle } from "./wheelRules";

const useNativeDriver = Platform.OS !== "web";

/** Turns a wheel: slowly by itself while `isIdle`, and fast to the sector that has been drawn. */
export function useWheelTurn(isIdle: boolean) {
  const [angle] = useState(() => new Animated.Value(0));
  /** Where it stands while nothing moves it. */
  const stands = useRef(0);

  useEffect(() => {
    if (!isIdle) return;
    angle.setValue(stands.current);
    const turn = Animated.loop(
      Animated.timing(angle, {
        toValue: stands.current + 360,
        duration: 10_000,
        easing: Easing.linear,
        useNativeDriver,
      }),
    );
    turn.start();
    return () => {
      turn.stop();
      angle.stopAnimation((reached) => {
        stands.current = reached % 360;
      });
    };
  }, [isIdle, angle]);

  /** Resolves once it has come to rest there, or the screen has gone. */
  const spinTo = (sector: number): Promise<void> =>
    new Promise((resolve) => {
      const target = stopAngle(stands.current, sector);
      angle.setValue(stands.current);
      Animated.timing(angle, {
        toValue: target,
        duration: 4000,
        easing: Easing.out(Easing.cubic),
        useNativeDriver,
      }).start(() => {
        stands.current = target % 360;
        angle.setValue(stands.current);
        resolve();
      });
    });

  const [rotate] = useState(() =>
    angle.interpolate({ inputRange: [0, 360], outputRange: ["0deg", "360deg"] }),
  );
  return { rotate, spinTo };
}

/** Beats like a heart while it can be seen. */
export function usePulse(isSeen: boolean): Animated.Value {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isSeen) return;
    const to = (toValue: number, duration: number, easing: (time: number) => number) =>
      Animated.timing(scale, { toValue, duration, easing, useNativeDriver });
    const [out, back] = [Easing.out(Easing.quad), Easing.in(Easing.quad)];
    const beat = Animated.loop(
      Animated.sequence([
        to(1.15, 150, out),
        to(1, 150, back),
        to(1.1, 120, out),
        to(1, 120, back),
        Animated.delay(800),
      ]),
    );
    beat.start();
    return () => {
      beat.stop();
      scale.setValue(1);
    };
  }, [isSeen, scale]);
  return scale;
}
