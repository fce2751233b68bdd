/*
 * Loads the latest winners once through usePage and lists them in three columns: account, amount
 * and reward. The page state and retry go to PageView, which is handed the loading and reloading,
 * while this component draws the rows. Rows keep the order of the reply, and that order alone
 * gives the rank.
 */
import { StyleSheet, View } from "react-native";
import { EmptyText } from "@/common/ui/EmptyText";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { RankMark } from "@/domain/winners/RankMark";
import { maskedAccount, wonText } from "@/domain/winners/winnerTexts";
import { ApigetAdminlooprewardList } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { PageView } from "@/shell/PageView";
import { useConfig, useTranslateText } from "@/store/config/read";

/** The latest winners as the server names them. */
export function Herolist() {
  const texts = useTranslateText();
  // Colours the amounts only. An empty string in the config falls back to the default too, because
  // of the || operator.
  const color = useConfig("app_config").template?.heroThemeColor || "#ffa800";
  // A reply without a list becomes an empty array, which shows the empty text. Data that is still
  // undefined shows neither that text nor any rows.
  const winners = usePage({
    load: async () => dataOf(await ApigetAdminlooprewardList())?.list ?? [],
  });
  // The rank is place + 1, so the first record is marked 1. Sorting or filtering the records
  // before the map would change the ranks.
  return (
    <PageView
      title="最新英雄榜"
      appBackgroundColor="#FFF"
      pageLoadingState={winners.pageState}
      reloadHandle={winners.retry}
    >
      <View style={[styles.row, styles.head]}>
        <Text style={[styles.text, styles.account]}>用户名</Text>
        <Text style={[styles.text, styles.column]}>中奖金额</Text>
        <Text style={[styles.text, styles.column]}>项目</Text>
      </View>
      {winners.data?.length === 0 ? <EmptyText /> : null}
      {winners.data?.map(({ memberAccount, amount, rewardName }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a winner is known by the place
        <View key={place} testID="winner" style={[styles.row, styles.winner]}>
          <View style={styles.account}>
            <View style={styles.rank}>
              <RankMark rank={place + 1} />
            </View>
            <Text numberOfLines={1} style={[styles.text, styles.name]}>
              {maskedAccount(memberAccount)}
            </Text>
          </View>
          <Text style={[styles.text, styles.column, { color }]}>{wonText(amount, texts)}</Text>
          <Text style={[styles.text, styles.column]}>{rewardName}</Text>
        </View>
      ))}
    </PageView>
  );
}

/**
 * The head and the winner rows share row, account and column, whose equal flex keeps the three
 * columns in line. The fixed width of rank lets the names start at the same point whatever mark
 * stands before them.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: Screen.width(88),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: Screen.width(24),
    columnGap: Screen.width(12),
  },
  head: { backgroundColor: "#eeeeee" },
  winner: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: "#ddd" },
  account: { flex: 1, flexDirection: "row", alignItems: "center" },
  rank: { width: Screen.width(76), alignItems: "center" },
  name: { flexShrink: 1 },
  column: { flex: 1, textAlign: "center" },
  text: { color: "#666", fontSize: Screen.size(26), textAlign: "center" },
});
