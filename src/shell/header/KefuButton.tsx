/*
 * Draws the customer service icon above its caption and opens the service on a tap.
 */
import { StyleSheet, TouchableOpacity } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";
import { openKefuUrl } from "../kefu/openKefu";

export const KefuButton = ({ color }: { color?: string }) => {
  const theme = useTheme();
  // Icon and caption share one tint. A colour from the caller wins over the theme's; leaving it
  // out brings the header colour back.
  const tint = color ?? theme.headerColor;
  return (
    <TouchableOpacity testID="kefu" style={styles.box} onPress={() => openKefuUrl()}>
      <Icon name="vesaqu-service" size={Screen.size(40)} color={tint} />
      <Text style={[styles.text, { color: tint }]}>客服</Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  box: { width: Screen.width(100), alignItems: "center", justifyContent: "center" },
  text: { fontSize: Screen.size(24) },
});
