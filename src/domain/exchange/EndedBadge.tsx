/*
 * Draws a small rounded label with a fixed text. It takes no props, so whoever renders it decides
 * whether the order has ended.
 */
import { StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";

/** Stands beside an order to which nothing more happens. */
export const EndedBadge = () => <Text style={styles.badge}>已完结</Text>;

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: Screen.width(8),
    borderRadius: Screen.width(4),
    overflow: "hidden",
    backgroundColor: "#8a8a3c",
    color: "#fff",
    fontSize: Screen.size(20),
    lineHeight: Screen.size(30),
  },
});
