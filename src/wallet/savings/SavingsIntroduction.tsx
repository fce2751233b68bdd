/*
 * Shows what the savings wallet is as a starred list in a popup. The text is worked out from the
 * savings words without a request of its own. Visibility belongs to the parent: a touch outside
 * only calls close, and the popup stays until visible turns false.
 */
import { StyleSheet, View } from "react-native";
import { PopView } from "@/common/overlay/PopView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { orange } from "./SavingsCard";
import { savingsRules } from "./savingsRules";
import { useSavingsWords } from "./useSavingsWords";

/** What the savings wallet is, in a popup over its page. */
export function SavingsIntroduction({ visible, close }: { visible: boolean; close: () => void }) {
  // The formula is listed after the lines as one more entry. Each text is its own React key, so no
  // two of them may be the same.
  const { lines, formula } = savingsRules(useSavingsWords());
  return (
    <PopView
      visible={visible}
      overlayOpacity={0.5}
      onTouchOutside={close}
      testID="savings-introduction"
    >
      <View style={styles.card}>
        <Text style={styles.title}>产品介绍</Text>
        {[...lines, formula].map((line) => (
          <View key={line} style={styles.row}>
            <Text style={styles.star}>*</Text>
            <Text style={styles.line}>{line}</Text>
          </View>
        ))}
      </View>
    </PopView>
  );
}

/**
 * The flex of line keeps wrapped text beside its star instead of running under it.
 */
const styles = StyleSheet.create({
  card: {
    width: Screen.width(640),
    padding: Screen.width(36),
    borderRadius: Screen.width(16),
    backgroundColor: "#fff",
    rowGap: Screen.width(18),
  },
  title: {
    color: orange,
    fontSize: Screen.size(34),
    fontWeight: "bold",
    textAlign: "center",
  },
  row: { flexDirection: "row", columnGap: Screen.width(10) },
  star: { color: orange, fontSize: Screen.size(28), lineHeight: Screen.size(44) },
  line: { flex: 1, color: "#555", fontSize: Screen.size(26), lineHeight: Screen.size(42) },
});
