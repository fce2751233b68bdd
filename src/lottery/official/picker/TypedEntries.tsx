/*
 * Offers a text field for bets written by hand, with three tips above it and a button for a random
 * one. The field shows `simplexValue` from the picker's state and keeps no copy, so typing, the
 * random button and a change of play all reach it the same way. Each edit sends the whole text
 * through `typeEntries`, which also works out the picks.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import type { NumberPicker } from "./numberPicker";
import { randomEntry, typeEntries } from "./picks";

/**
 * Each tip is its own React key, so no two may read the same.
 */
const tips = [
  "1.多注号码每行一注，或[,],[;]分割",
  "2.自动过滤重复号码和不合法号码",
  "3.可复制号码粘贴到输入框",
];

/** Bets that the member types or pastes. */
export function TypedEntries({ picker }: { picker: NumberPicker }) {
  const { accent } = picker.look;
  // The text as it was typed, refused entries included: were it replaced by the accepted ones, a
  // half-typed number would vanish under the member's fingers.
  const text = useLiveState(picker, ({ simplexValue }) => simplexValue);
  return (
    <View>
      <View style={styles.head}>
        <View style={styles.tips}>
          {tips.map((tip) => (
            <Text key={tip} style={styles.tip}>
              {tip}
            </Text>
          ))}
        </View>
        <Pressable
          testID="random-entry"
          style={[styles.random, { borderColor: accent }]}
          onPress={() => picker.change(randomEntry)}
        >
          <Text style={[styles.randomText, { color: accent }]}>机选一注</Text>
        </Pressable>
      </View>
      <TextInput
        testID="entries"
        style={styles.field}
        multiline
        autoCapitalize="none"
        autoCorrect={false}
        value={text}
        onChangeText={(typed) => picker.change((state) => typeEntries(state, typed))}
      />
    </View>
  );
}

/**
 * The tips take the width that the button leaves, and the field has a fixed height with its text
 * starting at the top.
 */
const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center" },
  tips: { flex: 1 },
  tip: { color: quietText, fontSize: Screen.size(22), lineHeight: Screen.size(36) },
  random: {
    height: Screen.width(60),
    paddingHorizontal: Screen.width(16),
    borderWidth: 1,
    borderRadius: Screen.width(30),
    justifyContent: "center",
  },
  randomText: { fontSize: Screen.size(24) },
  field: {
    height: Screen.width(320),
    marginTop: Screen.width(16),
    padding: Screen.width(16),
    borderWidth: 1,
    borderColor: "#e6e6e6",
    borderRadius: Screen.width(12),
    backgroundColor: "#fafafa",
    color: "#333",
    fontSize: Screen.size(32),
    lineHeight: Screen.size(48),
    textAlignVertical: "top",
  },
});
