/*
 * Shows the income earned on the wallet's balance, with links to its rules and records. The
 * request writes its summary to the store and returns nothing; Figures reads it from there, and
 * the page object serves only for loading, failure and reloading. Figures from an earlier visit
 * can therefore be on screen while new ones are fetched. Pulling down, or coming back to the app,
 * runs the same load again.
 */
import { useState } from "react";
import { RefreshControl, ScrollView, StyleSheet, View } from "react-native";
import { dividedBy, toFixed2 } from "@/common/logic/decimal";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { useAppReturn } from "@/common/ui/useReturn";
import { ApigetIncomeSummary } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useBalanceText } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { RetryView } from "@/shell/ui/RetryView";
import { dispatch, useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { getUserBalance } from "@/store/user/operations";
import { setBalanceIncome } from "@/store/user/state";
import { EyeButton, Figure, HeaderIcons, orange, SavingsCard } from "./SavingsCard";
import { useSavingsWords } from "./useSavingsWords";

async function loadIncome(): Promise<void> {
  // The balance is fetched alongside without being awaited. Its failure is swallowed, so only the
  // income request can put the page into its failed state.
  dispatch(getUserBalance()).catch(() => undefined);
  const summary = dataOf(await ApigetIncomeSummary());
  // An answer without a summary leaves the stored income as it was, where writing it would wipe
  // the figures on screen.
  if (summary) dispatch(setBalanceIncome(summary));
}

const { goPage } = NavigationUtil;

/** The income that the site pays every day on the balance of the central wallet. */
export function BalanceIncome() {
  const theme = useTheme();
  const page = usePage({ load: loadIncome });
  // What was yesterday's income may have been followed by the next one.
  useAppReturn(page.reload);
  // No loading state is passed to PageView, so the card is drawn from the store at once and the
  // refresh spinner alone tells of a request. The band comes before the ScrollView so that it is
  // painted behind it. A failure, state 3, replaces just the content of the card, and the banner
  // below stays.
  return (
    <PageView
      title="余额生金"
      content="normal"
      right={
        <HeaderIcons
          color={theme.headerColor}
          icons={[
            {
              name: "information-circle-outline",
              testID: "income-rules",
              onPress: () => goPage("BalanceIncomeIntroduce"),
            },
            {
              name: "receipt-outline",
              testID: "income-records",
              onPress: () => goPage("BalanceIncomeRecord"),
            },
          ]}
        />
      }
    >
      <View style={[styles.band, { backgroundColor: theme.headerBgColor }]} />
      <ScrollView
        refreshControl={
          <RefreshControl
            refreshing={page.isFetching}
            onRefresh={page.reload}
            colors={[theme.headerBgColor]}
          />
        }
      >
        <Text style={[styles.motto, { color: theme.headerColor }]}>鸡生蛋,蛋生鸡,无穷无尽</Text>
        <SavingsCard style={styles.card}>
          {page.pageState === 3 ? <RetryView onPress={page.retry} /> : <Figures />}
        </SavingsCard>
        <View style={styles.banner}>
          <View style={styles.bannerTexts}>
            <Text style={styles.bannerTitle}>余额能生金，娱乐添助力</Text>
            <Text style={styles.bannerText}>每日凌晨五点准时收益</Text>
            <Text style={styles.bannerText}>余额生金，生金购彩</Text>
          </View>
          <Icon name="egg" size={Screen.size(96)} color="#f7b25c" />
        </View>
      </ScrollView>
    </PageView>
  );
}

/**
 * Stands in the card unless the page has failed. A retry after a failure mounts it anew, which
 * opens the eye again.
 */
function Figures() {
  const { unit } = useSavingsWords();
  const balance = useBalanceText();
  const income = useAppSelector((state) => state.User.balanceIncome);
  const [isOpen, setIsOpen] = useState(true);
  // This covers yesterday's income, the balance, the total and the figure per day. The yearly
  // percentage and the two estimates at the bottom stay readable, since they are passed on without
  // it. The unit after the balance also stays, as in "****元".
  const masked = (text: string | number | undefined) => (isOpen ? text : "****");
  // The daily figure is not sent but derived from the monthly one, divided by 30 and kept to four
  // decimals: a month of 3 gives 0.1. The same month is shown undivided among the estimates.
  const { incomeAmountWanMonth: month, incomeAmountWanYear: year } = income;
  // The eye button flips one flag, so the covered figures are hidden and shown together.
  return (
    <>
      <View style={styles.row}>
        <Text style={styles.label}>{`昨日收益(${unit})`}</Text>
        <EyeButton isOpen={isOpen} onPress={() => setIsOpen(!isOpen)} />
      </View>
      <Text testID="income-yesterday" style={styles.income}>
        {masked(income.incomeAmountYes)}
      </Text>
      <Text style={styles.label}>{`用户余额：${masked(balance)}${unit}`}</Text>
      <View style={styles.figures}>
        <Figure label={`累计收益(${unit})`} value={masked(income.incomeAmountHisTotal)} />
        <Figure label={`万份最高收益(${unit})`} value={masked(toFixed2(dividedBy(month, 30), 4))} />
        <Figure label="七日年化(%)" value={income.incomeScaleYear} />
      </View>
      <View style={styles.estimates}>
        {[
          [year, `预计万份年收益(${unit})`],
          [month, `预计万份月收益(${unit})`],
        ].map(([value, label]) => (
          <View key={label} style={styles.estimate}>
            <Text style={styles.estimateValue}>{value}</Text>
            <Text style={styles.label}>{label}</Text>
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * The disc is 2000 across with a radius of 1000. A top of 260 - 2000 = -1740 leaves its lowest 260
 * in view, and a left of (750 - 2000) / 2 = -625 centres it on a width of 750. Size, radius and
 * both offsets have to change together. The card's minHeight keeps it from collapsing when the
 * short retry view takes the place of the figures.
 */
const styles = StyleSheet.create({
  /** The lowest part of a large disc. */
  band: {
    position: "absolute",
    top: Screen.width(260 - 2000),
    left: Screen.width((750 - 2000) / 2),
    width: Screen.width(2000),
    height: Screen.width(2000),
    borderRadius: Screen.width(1000),
  },
  motto: {
    marginTop: Screen.width(16),
    opacity: 0.75,
    fontSize: Screen.size(22),
    textAlign: "center",
  },
  card: { alignItems: "center", minHeight: Screen.width(480) },
  row: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(14) },
  label: { color: "#777", fontSize: Screen.size(24) },
  income: {
    marginVertical: Screen.width(14),
    color: orange,
    fontSize: Screen.size(64),
    fontWeight: "bold",
  },
  figures: { alignSelf: "stretch", flexDirection: "row", marginVertical: Screen.width(32) },
  estimates: { alignSelf: "stretch", flexDirection: "row", columnGap: Screen.width(20) },
  estimate: {
    flex: 1,
    alignItems: "center",
    rowGap: Screen.width(8),
    padding: Screen.width(20),
    borderRadius: Screen.width(12),
    backgroundColor: "#f5f5f5",
  },
  estimateValue: { color: "#333", fontSize: Screen.size(32) },
  banner: {
    flexDirection: "row",
    alignItems: "center",
    margin: Screen.width(24),
    padding: Screen.width(28),
    borderRadius: Screen.width(16),
    backgroundColor: "#fff3e2",
  },
  bannerTexts: { flex: 1, rowGap: Screen.width(10) },
  bannerTitle: { color: "#b5651d", fontSize: Screen.size(32), fontWeight: "bold" },
  bannerText: { color: "#b98a55", fontSize: Screen.size(24) },
});
