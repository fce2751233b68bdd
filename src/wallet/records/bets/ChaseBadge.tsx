/*
 * Draws a round badge with one character, in the colours of the theme its caller passes in.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { Theme } from "@/store/config/theme";

/** Marks an order as part of a chase. */
export default function ChaseBadge({ theme }: { theme: Theme }) {
  return (
    <View style={[styles.badge, { backgroundColor: theme.themeColor }]}>
      <Text style={[styles.text, { color: theme.frontColor }]}>智</Text>
    </View>
  );
}

/**
 * The radius is half of the side, 21 of 42, which makes the box a circle; change them together.
 */
const styles = StyleSheet.create({
  badge: {
    width: Screen.width(42),
    height: Screen.width(42),
    borderRadius: Screen.width(21),
    alignItems: "center",
    justifyContent: "center",
  },
  text: { fontSize: Screen.size(24) },
});
