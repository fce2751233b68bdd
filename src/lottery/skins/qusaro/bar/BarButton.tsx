import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";

export const greyButton = ["#c6cbd9", "#b8bdcc"] as const;

interface BarButtonProps {
  testID: string;
  onPress: () => void;
  /** What the bubble over the button says, and the ground of the bubble. */
  tip?: string;
  colour: string;
  /** The widest button of the bar stands on one. */
  ground?: readonly [string, string];
  children: ReactNode;
}

/** A button of the lower bar, which says in a bubble what keeps it from working. */
export const BarButton = ({ testID, onPress, tip, colour, ground, children }: BarButtonProps) => (
  <Pressable testID={testID} style={[styles.button, ground && styles.wide]} onPress={onPress}>
    {ground && <LinearGradient colors={[...ground]} style={styles.ground} />}
    {children}
    {tip !== undefined && (
      <View style={styles.place} testID="tip">
        <View style={[styles.bubble, { backgroundColor: colour }]}>
          <Text numberOfLines={1} style={styles.text}>
            {tip}
          </Text>
        </View>
        <View style={[styles.point, { backgroundColor: colour }]} />
      </View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: "center", justifyContent: "center" },
  wide: { flex: 2 },
  ground: {
    ...StyleSheet.absoluteFill,
    margin: Screen.width(12),
    borderRadius: Screen.width(16),
  },
  place: {
    position: "absolute",
    bottom: "100%",
    width: Screen.width(240),
    alignItems: "center",
    pointerEvents: "none",
  },
  bubble: {
    paddingVertical: Screen.width(12),
    paddingHorizontal: Screen.width(20),
    borderRadius: Screen.width(10),
  },
  text: { color: "#fff", fontSize: Screen.size(26) },
  point: {
    width: Screen.width(18),
    height: Screen.width(18),
    marginTop: -Screen.width(10),
    transform: [{ rotate: "45deg" }],
  },
});
