/*
 * Rotates an icon through full circles, driven by an effect that restarts whenever `turns` or
 * `duration` changes. The remaining props go to the icon untouched.
 */
import { type ComponentProps, useEffect, useState } from "react";
import { Animated, Easing, Platform } from "react-native";
import { Icon } from "@/common/ui/Icon";

/** An icon that turns for as long as something runs, or once whenever `turns` counts up. */
export function TurningIcon({
  turns,
  duration,
  ...icon
}: ComponentProps<typeof Icon> & { turns: boolean | number; duration: number }) {
  const [angle] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // False and 0 both mean rest, so a counter that starts at 0 does not turn the icon on mount.
    if (!turns) return;
    const turn = Animated.timing(angle, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== "web",
    });
    // Only a literal true loops. A count going from 1 to 2 reruns the effect and gives one more
    // turn, cut short and begun again from 0 if the last had not ended.
    const run = turns === true ? Animated.loop(turn) : turn;
    angle.setValue(0);
    run.start();
    return () => {
      run.stop();
      angle.setValue(0);
    };
  }, [turns, duration, angle]);
  const rotate = angle.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "360deg"] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon {...icon} />
    </Animated.View>
  );
}
