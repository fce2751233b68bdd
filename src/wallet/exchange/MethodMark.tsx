/*
 * Draws the icon and label of one receiving method side by side, for the offer rows and the order
 * confirmation alike.
 */
import { StyleSheet, View } from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useConfig } from "@/store/config/read";
import { methodIcon, type ReceivingMethod } from "./methods";

/** Icon and name of a way to be paid. */
export function MethodMark({ method }: { method: ReceivingMethod }) {
  // methodIcon needs the cdn from the site configuration to make the image source, so it is read
  // here and callers pass just the method.
  const { cdn } = useConfig("site_config");
  return (
    <View style={styles.mark}>
      <PlaceholderImage source={methodIcon(cdn, method)} resizeMode="contain" style={styles.icon} />
      <Text style={styles.label}>{method.label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(8) },
  icon: { width: Screen.width(32), height: Screen.width(32) },
  label: { color: "#666", fontSize: Screen.size(24) },
});
