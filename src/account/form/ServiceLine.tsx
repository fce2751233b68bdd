/*
 * Shows a line of text that leads to the customer service, and exports the action behind it for
 * use elsewhere.
 */
import { Keyboard, StyleSheet, TouchableOpacity } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { openKefuUrl } from "@/shell/kefu/openKefu";

export const openService = () => {
  // The keyboard is closed first, since a field of the form may still have focus and would keep it
  // up.
  Keyboard.dismiss();
  openKefuUrl();
};

export const ServiceLine = ({ textColour, colour }: { textColour: string; colour: string }) => (
  <TouchableOpacity
    testID="service-line"
    accessibilityRole="button"
    accessibilityLabel="联系客服"
    style={styles.line}
    onPress={openService}
  >
    <Text style={[styles.text, { color: textColour }]}>
      遇到问题？<Text style={{ color: colour }}>联系客服</Text>
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  line: { height: Screen.width(88), alignItems: "center", justifyContent: "center" },
  text: { fontSize: Screen.size(28) },
});
