import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { act } from "@/domain/member/act";
import type { Entry } from "@/domain/member/entries";

interface EdgeButtonsProps {
  entries: readonly Entry[];
  text: string;
  /** Of the check-in, and of the red bags. */
  grounds: readonly [string, string];
}

/** The check-in and the red bags, one above the other, as if they came out of the screen's edge. */
export const EdgeButtons = ({ entries, text, grounds }: EdgeButtonsProps) => (
  <View style={styles.buttons}>
    {entries.map(({ key, label, action }) => (
      <TouchableOpacity
        key={key}
        testID={`entry-${key}`}
        style={[styles.button, { backgroundColor: grounds[key === "redbag" ? 1 : 0] }]}
        onPress={() => act(action)}
      >
        <Text style={[styles.text, { color: text }]}>{label}</Text>
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  buttons: { rowGap: Screen.width(14), marginLeft: Screen.width(14) },
  button: {
    height: Screen.width(52),
    paddingLeft: Screen.width(24),
    paddingRight: Screen.width(18),
    borderTopLeftRadius: Screen.width(26),
    borderBottomLeftRadius: Screen.width(26),
    justifyContent: "center",
  },
  text: { fontSize: Screen.size(25) },
});
