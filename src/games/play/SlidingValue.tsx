/*
 * Stacks two lines in one clipped box and slides between them: the value leaves upwards while the
 * asking text comes in from below. A single animated number, 0 for the value and 1 for asking,
 * drives the opacity and position of both lines, so they cannot drift apart.
 */
import { useEffect, useState } from "react";
import { Animated, Easing, Platform, StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";

const way = 40;

/** A value that makes room for "获取中" while it is being asked for. */
export function SlidingValue({ value, isAsked }: { value: string; isAsked: boolean }) {
  // Starts at the state given on mount, so a value that is already being asked for appears without
  // sliding in.
  const [asked] = useState(() => new Animated.Value(isAsked ? 1 : 0));
  useEffect(() => {
    // When the flag flips midway, the cleanup stops the running slide and the new one sets off
    // from wherever the number stands, so nothing jumps.
    const slide = Animated.timing(asked, {
      toValue: isAsked ? 1 : 0,
      duration: 300,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== "web",
    });
    slide.start();
    return () => slide.stop();
  }, [asked, isAsked]);

  // With asked at 0.25, the value stands at -10 and the asking text at 30, always one full way
  // apart.
  const between = (from: number, to: number) =>
    asked.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return (
    <View style={styles.box}>
      <Animated.View
        style={[
          styles.line,
          { opacity: between(1, 0), transform: [{ translateY: between(0, -way) }] },
        ]}
      >
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
          {value}
        </Text>
      </Animated.View>
      <Animated.View
        style={[
          styles.line,
          { opacity: between(0, 1), transform: [{ translateY: between(way, 0) }] },
        ]}
      >
        <Text style={[styles.value, styles.asked]}>{isAsked ? "获取中" : ""}</Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: Screen.width(48), overflow: "hidden" },
  line: { ...StyleSheet.absoluteFill, justifyContent: "center" },
  value: { color: "#222", fontSize: Screen.size(32), fontWeight: "bold" },
  asked: { color: quietText, fontSize: Screen.size(28), fontWeight: "normal" },
});
