import { Pressable, StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";

/** The way on from the picks, at the right end of a bar; grey until they make a bet. */
export function ConfirmBets({ hasBets, onPress }: { hasBets: boolean; onPress: () => void }) {
  const { buttonColor, buttonFrontColor } = useTheme();
  return (
    <Pressable
      testID="confirm-bets"
      disabled={!hasBets}
      style={[styles.button, { backgroundColor: hasBets ? buttonColor : "#ddd" }]}
      onPress={onPress}
    >
      <Text style={[styles.text, { color: hasBets ? buttonFrontColor : "#757575" }]}>确定</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: Screen.width(190),
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
  },
  text: { fontSize: Screen.size(32) },
});
