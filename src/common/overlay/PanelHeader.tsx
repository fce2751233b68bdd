/*
 * Draws the top row of a panel and reports the wish to close it. The cross and the swipe both end
 * in `onClose`, called without arguments; the header hides nothing itself, so the owner has to do
 * that.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "../ui/Icon";
import { Screen } from "../ui/Screen";
import { Text } from "../ui/Text";
import { useSwipeDown } from "./useSwipeDown";

/** The title of a panel, with the cross that closes it at the left. A swipe down does so too. */
export const PanelHeader = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <View style={styles.header} {...useSwipeDown(() => onClose())}>
    <Text style={styles.title}>{title}</Text>
    <TouchableOpacity testID="close-panel" style={styles.close} onPress={() => onClose()}>
      <Icon name="close" size={Screen.width(40)} color="#B3B3B3" />
    </TouchableOpacity>
  </View>
);

/**
 * The cross is placed absolutely, so its width doesn't push the title off centre, and its full
 * height makes the whole left end of the row pressable.
 */
const styles = StyleSheet.create({
  header: {
    height: Screen.width(96),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#fff",
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
  },
  title: { color: "#333", fontSize: Screen.size(32) },
  close: {
    position: "absolute",
    left: 0,
    height: "100%",
    paddingHorizontal: Screen.width(24),
    justifyContent: "center",
  },
});
