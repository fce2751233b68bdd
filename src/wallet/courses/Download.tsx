/*
 * Draws a button that hands its address to openURLasync, or nothing at all when the address is
 * empty. A caller can therefore pass an empty string for a download that doesn't exist and needs
 * no check of its own.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { openURLasync } from "@/shell/links";

/** Leads to a download in the phone's browser. Nobody sees one without an address. */
export const Download = ({
  address,
  title,
  system,
  color = "#fff",
  style,
}: {
  address: string;
  title: string;
  /** Shows its sign. */
  system?: "ios" | "android";
  /**
   * Colours the sign and the title together, so the two match.
   */
  color?: string;
  /**
   * Comes after the button's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}) =>
  address === "" ? null : (
    <TouchableOpacity
      testID="download"
      activeOpacity={0.8}
      style={[styles.button, style]}
      onPress={() => openURLasync(address)}
    >
      {system && (
        <Icon
          name={system === "ios" ? "logo-apple" : "logo-android"}
          size={Screen.width(30)}
          color={color}
        />
      )}
      <Text style={[styles.title, { color }]}>{title}</Text>
    </TouchableOpacity>
  );

const styles = StyleSheet.create({
  button: {
    minHeight: Screen.width(60),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    columnGap: Screen.width(12),
  },
  title: { fontSize: Screen.size(28) },
});
