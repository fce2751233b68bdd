/*
 * Offers the stored quick amounts in a scrolling strip and opens the editor for them. The hook
 * supplies the amounts, the defaults and the way to save; a touched amount goes to the parent
 * through choose, and this component does not keep which one it was. The strip shows only filled
 * places, while the editor gets the full list.
 */
import { useState } from "react";
import { Keyboard, StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { SkinLook } from "../look";
import { QuickAmountEditor } from "./QuickAmountEditor";
import { ShadedStrip } from "./ShadedStrip";
import { useQuickAmounts } from "./useQuickAmounts";

interface QuickAmountsProps {
  look: SkinLook;
  choose: (amount: string) => void;
}

/** Amounts to choose with a touch, and the way to change them. */
export function QuickAmounts({ look, choose }: QuickAmountsProps) {
  const { amounts, usual, save } = useQuickAmounts();
  const [edits, setEdits] = useState(false);
  // An emptied place is stored as "", which is nothing to choose. From 10, "", 50 the strip shows
  // 10 and 50, but the editor still needs all three, or the middle field would be lost.
  const offered = amounts.filter((amount) => amount !== "");
  return (
    <View style={styles.box}>
      <TouchableOpacity
        testID="quick-amounts"
        style={[styles.edit, { backgroundColor: look.faint }]}
        onPress={() => {
          // Puts away the keyboard that may be open for the amount field before the panel comes
          // up.
          Keyboard.dismiss();
          setEdits(true);
        }}
      >
        <Text style={[styles.text, { color: look.accent }]}>快捷</Text>
        <Icon name="create-outline" size={Screen.width(26)} color={look.accent} />
      </TouchableOpacity>
      {offered.length > 0 && (
        <ShadedStrip>
          {offered.map((amount, place) => (
            <TouchableOpacity
              // biome-ignore lint/suspicious/noArrayIndexKey: the same amount may stand there twice
              key={place}
              testID={`amount-${amount}`}
              style={styles.amount}
              onPress={() => choose(String(amount))}
            >
              <Text style={styles.text}>{amount}</Text>
            </TouchableOpacity>
          ))}
        </ShadedStrip>
      )}
      <QuickAmountEditor
        look={look}
        visible={edits}
        amounts={amounts}
        usual={usual}
        save={save}
        close={() => setEdits(false)}
      />
    </View>
  );
}

/**
 * With every place empty the strip is left out, yet the edit button remains, so amounts can be
 * entered again. The hidden overflow clips the strip to the rounded corners.
 */
const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: "row",
    height: Screen.width(60),
    borderRadius: Screen.width(8),
    overflow: "hidden",
  },
  edit: {
    flexDirection: "row",
    alignItems: "center",
    gap: Screen.width(6),
    paddingHorizontal: Screen.width(14),
    borderRadius: Screen.width(8),
  },
  amount: {
    minWidth: Screen.width(76),
    paddingHorizontal: Screen.width(14),
    alignItems: "center",
    justifyContent: "center",
  },
  text: { color: "#333", fontSize: Screen.size(26) },
});
