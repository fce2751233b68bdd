/*
 * Shows the savings rules as a numbered list with the interest formula below, all worded by
 * savingsRules from the operator's terms and the hourly setting in the store.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { PageView } from "@/shell/PageView";
import { savingsRules } from "./savingsRules";
import { useSavingsWords } from "./useSavingsWords";

/** The rules of the savings wallet. */
export function YebGuide() {
  // The lines arrive without numbers; the map below numbers them from the index, so index 0 reads
  // "1.". Each line is also its own key, so two lines must not be equal.
  const { lines, formula } = savingsRules(useSavingsWords());
  return (
    <PageView title="交易规则" appBackgroundColor="#fff">
      <View style={styles.page}>
        <Text style={styles.title}>规则简介:</Text>
        {lines.map((line, i) => (
          <Text key={line} style={styles.line}>{`${i + 1}.${line}`}</Text>
        ))}
        <Text style={styles.title}>结息公式:</Text>
        <Text style={styles.line}>{formula}</Text>
      </View>
    </PageView>
  );
}

const styles = StyleSheet.create({
  page: { padding: Screen.width(30), rowGap: Screen.width(16) },
  title: { color: "#333", fontSize: Screen.size(32), fontWeight: "bold" },
  line: { color: "#666", fontSize: Screen.size(28), lineHeight: Screen.size(44) },
});
