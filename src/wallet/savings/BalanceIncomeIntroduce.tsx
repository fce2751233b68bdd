/*
 * Shows the rules for income on the balance as a page to read. The reply of one request goes
 * through incomeRules together with the savings words, and the introduction, notes, table and
 * examples that come back are laid out in three titled sections. PageView gets the state and the
 * retry of that same request, while the balance is refreshed apart from it.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { ApigetbalanceincomerecordQueryByMu } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useFreshBalance } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import { incomeRules } from "./incomeRules";
import { red } from "./RecordLine";
import { useSavingsWords } from "./useSavingsWords";

/** Who gets income on the balance, and how much, in the operator's numbers. */
export function BalanceIncomeIntroduce() {
  const page = usePage({
    // A reply without data becomes an empty object, so the rules are still worked out from it and
    // the page is not left without text.
    load: async () => dataOf(await ApigetbalanceincomerecordQueryByMu()) ?? {},
  });
  // Runs on every render, also before the reply has come, so incomeRules must cope with an empty
  // object.
  const rules = incomeRules(page.data ?? {}, useSavingsWords());
  useFreshBalance();
  return (
    <PageView title="介绍" pageLoadingState={page.pageState} reloadHandle={page.retry}>
      <Section title="余额生金介绍">
        <Text style={styles.text}>{rules.introduction}</Text>
      </Section>
      <Section title="余额生金相关说明">
        {rules.notes.map((note) => (
          <Text key={note} style={styles.text}>
            {note}
          </Text>
        ))}
      </Section>
      <Section title="余额生金收益计算">
        <Text style={[styles.text, styles.red]}>会员收益利率请以当日收益利率为准</Text>
        <View style={styles.table}>
          {rules.table.map((row, i) => (
            <View key={row[0]} style={[styles.row, i === 0 && styles.head]}>
              {row.map((cell, column) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a column has no other name
                <Text key={column} style={[styles.cell, { flex: widths[column] }]}>
                  {cell}
                </Text>
              ))}
            </View>
          ))}
        </View>
        {rules.examples.map((example) => (
          <Text key={example} style={styles.text}>
            {example}
          </Text>
        ))}
        <Text style={[styles.text, styles.red]}>
          注：系统自动识别以每日北京时间05:00的账户余额为准，转入第三方额度需在每日5点之前，转换到系统额度以便系统采集，如未转换到系统余额的，视为放弃该优惠！！！
        </Text>
      </Section>
    </PageView>
  );
}

/**
 * Spacing between the children comes from the rowGap of their container, so what is put in a
 * section needs no margins of its own.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <View style={styles.titleBar}>
      <Text style={styles.title}>{title}</Text>
      <Icon name="U+E61F" size={Screen.size(26)} color="#999" />
    </View>
    <View style={styles.texts}>{children}</View>
  </View>
);

/**
 * Flex shares of the table's columns, found by column index. They add up to 9.1, so the first
 * column gets 1.1 / 9.1, about 12% of the width, and the last about 29%. A row with a sixth cell
 * would need a sixth share here.
 */
const widths = [1.1, 1.4, 2, 2, 2.6];
/**
 * Shared by the table and its cells. The table draws the top and left edges and each cell its
 * right and bottom ones, so no border between two cells is drawn twice.
 */
const line = { borderColor: "#d9cdb8" };

const styles = StyleSheet.create({
  section: { marginBottom: Screen.width(16), backgroundColor: "#fff" },
  titleBar: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(8),
    padding: Screen.width(24),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: "#eee",
  },
  title: { color: "#333", fontSize: Screen.size(30), fontWeight: "bold" },
  texts: { padding: Screen.width(24), rowGap: Screen.width(16) },
  text: { color: "#555", fontSize: Screen.size(26), lineHeight: Screen.size(42) },
  red: { color: red },
  table: { ...line, borderTopWidth: 1, borderLeftWidth: 1 },
  row: { flexDirection: "row" },
  head: { backgroundColor: "#f1e4cd" },
  cell: {
    ...line,
    paddingVertical: Screen.width(14),
    paddingHorizontal: Screen.width(4),
    borderRightWidth: 1,
    borderBottomWidth: 1,
    color: "#333",
    fontSize: Screen.size(22),
    textAlign: "center",
  },
});
