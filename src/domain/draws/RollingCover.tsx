/*
 * Animates dice. `RollingDie` turns and changes its face until it is unmounted; `RollingCover`
 * lays one over its hidden children and takes it away when its timer ends. The cover runs once for
 * each mount, so new children alone do not start it again.
 */
import { type ReactNode, useEffect, useState } from "react";
import { Animated, Easing, Platform, StyleSheet, View } from "react-native";
import { Die } from "./Die";

const rollFor = 2000;
const turn = 400;

/** A die that tumbles for as long as it is shown. */
export function RollingDie({ size }: { size?: number }) {
  const [spin] = useState(() => new Animated.Value(0));
  const [value, setValue] = useState(5);
  useEffect(() => {
    const rolling = Animated.loop(
      Animated.timing(spin, {
        toValue: 1,
        duration: turn,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== "web",
      }),
    );
    rolling.start();
    // Four faces pass in each turn, one every 100 ms. The remainder keeps them within 1 to 6: 5
    // gives 6, and 6 gives 1.
    const faces = setInterval(() => setValue((face) => (face % 6) + 1), turn / 4);
    return () => {
      rolling.stop();
      clearInterval(faces);
    };
  }, [spin]);
  const rotate = spin.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "360deg"] });
  return (
    <Animated.View style={{ transform: [{ rotate }, { scale: 0.86 }] }}>
      <Die value={value} size={size} />
    </Animated.View>
  );
}

/** Hides a die that has just been drawn under a rolling one for two seconds. */
export function RollingCover({ size, children }: { size?: number; children: ReactNode }) {
  const [rolling, setRolling] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setRolling(false), rollFor);
    return () => clearTimeout(timer);
  }, []);
  // From here the children stand without the wrapping views, so React mounts them anew and their
  // own state starts over.
  if (!rolling) return children;
  return (
    <View>
      <View style={styles.hidden}>{children}</View>
      <View style={StyleSheet.absoluteFill}>
        <RollingDie size={size} />
      </View>
    </View>
  );
}

/**
 * Opacity hides the children but keeps their layout, which gives the cover its size.
 */
const styles = StyleSheet.create({ hidden: { opacity: 0 } });
