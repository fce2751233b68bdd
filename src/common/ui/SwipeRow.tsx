import { type ReactNode, useState } from "react";
import {
  Animated,
  PanResponder,
  Platform,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from "react-native";
import { Screen } from "./Screen";
import { Text } from "./Text";

interface SwipeRowProps {
  children: ReactNode;
  /** On the button that the row uncovers. */
  title: string;
  onPress: () => void;
}

const width = Screen.width(150);

/** A row of a list that uncovers a red button when it is swiped to the left. */
export function SwipeRow({ children, title, onPress }: SwipeRowProps) {
  const [place] = useState(() => new Animated.Value(0));
  const [swipe] = useState(() => {
    let start = 0;
    let now = 0;
    const settle = (target: number) => {
      start = target;
      Animated.timing(place, {
        toValue: target,
        duration: 150,
        useNativeDriver: Platform.OS !== "web",
      }).start();
    };
    const letGo = () => settle(now < -width / 2 ? -width : 0);
    return {
      close: () => settle(0),
      handlers: PanResponder.create({
        // Up and down belong to the list, and a tap to the row.
        onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
          Math.abs(dx) > 8 && Math.abs(dx) > 2 * Math.abs(dy),
        onPanResponderTerminationRequest: () => false,
        onPanResponderMove: (_event, { dx }) => {
          now = Math.min(0, Math.max(-width, start + dx));
          place.setValue(now);
        },
        onPanResponderRelease: letGo,
        onPanResponderTerminate: letGo,
      }).panHandlers,
    };
  });
  const press = () => {
    swipe.close();
    onPress();
  };
  return (
    <View style={styles.row}>
      <TouchableOpacity testID="swiped-button" style={styles.button} onPress={press}>
        <Text style={styles.title}>{title}</Text>
      </TouchableOpacity>
      <Animated.View
        {...swipe.handlers}
        style={[styles.cover, { transform: [{ translateX: place }] }]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: "hidden" },
  // A browser would otherwise take the swipe for itself.
  cover: { touchAction: "pan-y" } as ViewStyle,
  button: {
    position: "absolute",
    top: 0,
    bottom: 0,
    right: 0,
    width,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#f33",
  },
  title: { fontSize: Screen.size(28), color: "#fff" },
});
