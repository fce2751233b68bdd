/*
 * Shows an agent's commission: a list of records for the chosen days, with the sums for those days
 * and for all time above it. The outer component loads the all-time sum together with the server's
 * time and hands it down. The inner one loads the records page by page, joining lotteries and
 * games, and takes the sum of the chosen days from the last page loaded. When it loads the first
 * page again, it asks the outer one to renew the all-time sum, so that both sums cover the same
 * new records.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { usePagedList } from "@/common/ui/usePagedList";
import { useAppReturn } from "@/common/ui/useReturn";
import { DayPresetBar, DayRangeBar } from "@/domain/days/DayRangeBar";
import { useDayRange } from "@/domain/days/useDayRange";
import { useListMoment } from "@/domain/days/useListMoment";
import {
  ApigetDsfProxyRpRecord,
  ApigetProxyRpRecord,
  ApigetSumProxyRpBet,
  type CommissionRecord,
  type CommissionSum,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { PageView } from "@/shell/PageView";
import { PagedList } from "@/shell/ui/PagedList";
import { dispatch } from "@/store";
import { getServerTime } from "@/store/app/operations";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { joinCommission } from "./commission";

/** Lotteries and games count together: where one can't be had, neither is shown. */
async function loadCommission(query: Parameters<typeof ApigetProxyRpRecord>[0]) {
  // Both requests run at once with the same query, so page 2 of the one is joined with page 2 of
  // the other. If either rejects, the whole load does.
  const [lottery, games] = await Promise.all([
    ApigetProxyRpRecord(query),
    ApigetDsfProxyRpRecord(query),
  ]);
  return joinCommission(dataOf(lottery), dataOf(games));
}

/** All since the start. The server's time comes with it, for the days of the list. */
async function loadStart(): Promise<CommissionSum> {
  // The result of the dispatch is dropped here; it is awaited so that the page isn't ready before
  // the time has been asked for.
  const [sum] = await Promise.all([ApigetSumProxyRpBet(), dispatch(getServerTime())]);
  // Without data the sum is an empty object, and `Totals` then shows 0 for its figures.
  return dataOf(sum) ?? {};
}

/** What an agent earns by the bets of the accounts below. */
export function ProxyCommission() {
  const start = usePage({ load: loadStart });
  return (
    <PageView
      title="代理佣金"
      content="normal"
      pageLoadingState={start.pageState}
      reloadHandle={start.retry}
    >
      <Commissions sinceStart={start.data} renewStart={start.reload} />
    </PageView>
  );
}

interface CommissionsProps {
  /**
   * May be undefined; `Totals` copes with that.
   */
  sinceStart?: CommissionSum;
  renewStart: () => void;
}

function Commissions({ sinceStart, renewStart }: CommissionsProps) {
  const { amount } = useTranslateText();
  const days = useDayRange();
  const momentOf = useListMoment();
  // A ref and not state: setting it draws nothing anew, and `load` reads the current value even
  // when it was created in an earlier render.
  const hasLoaded = useRef(false);
  const records = usePagedList({
    // A press on the days that are chosen already loads anew.
    filter: { range: days.range, chosenAt: days.now },
    // The very first load of page 1 leaves the all-time sum alone, as the outer component has
    // loaded it already. Each later load of page 1, by a refresh or by other days, renews it.
    // Further pages don't.
    load: (page, { range }) => {
      // What has come since belongs to both sums.
      if (page === 1 && hasLoaded.current) renewStart();
      // Set before the answer is there, so a first load that fails counts too, and the next try
      // renews the sum.
      hasLoaded.current = true;
      // Without a range no dates are sent at all. With one, the end is the earlier of the range's
      // own end and the moment kept for this page, so a range that reaches past that moment is cut
      // there.
      return loadCommission({
        page,
        limit: 20,
        ...(range && {
          startDate: range.start,
          endDate: Math.min(range.end, momentOf(page)),
        }),
      });
    },
    end: "totalCount",
  });
  // Coming back to the app refreshes the list; where that loads page 1, the all-time sum is
  // renewed along with it.
  useAppReturn(records.refreshQuietly);
  // It comes with every page, and is gone as soon as other days are chosen.
  const { sum } = (records.lastPage ?? {}) as { sum?: CommissionSum };

  // The four headings stand in the same order as the cells of `CommissionRow` and share their
  // style, which keeps the columns in line; change both together. Rows are keyed by their place in
  // the list, so equal records don't clash.
  return (
    <>
      <DayPresetBar days={days} />
      <DayRangeBar days={days} />
      <Totals chosen={sum} all={sinceStart} />
      <View style={[styles.row, styles.head]}>
        {["投注人", `投注${amount.name}`, "佣金", "状态"].map((title) => (
          <Text key={title} style={styles.cell}>
            {title}
          </Text>
        ))}
      </View>
      <PagedList
        testID="commissions"
        list={records}
        empty="没有更多的数据了"
        keyExtractor={(_, place) => String(place)}
        renderItem={({ item }) => <CommissionRow record={item} />}
      />
    </>
  );
}

/**
 * Shows two figures side by side, each with the sum of the chosen days in large type and the
 * all-time sum below it.
 */
function Totals({ chosen, all }: { chosen?: CommissionSum; all?: CommissionSum }) {
  const { amountUnit } = useTranslateText();
  const { themeColor } = useTheme();
  // `figure` picks the same field from both sums and names the testID, such as `total-betAmount`.
  // While the chosen sum is missing it shows "--", so that it can't be taken for a real 0; a 0
  // that was loaded is shown as 0. The all-time sum falls back to 0 instead.
  const half = (figure: keyof CommissionSum, word: string, icon: string) => (
    <View testID={`total-${figure}`} style={styles.half}>
      <Icon name={icon} size={Screen.width(56)} color={themeColor} />
      <View style={styles.figures}>
        <Text style={styles.label}>{`${word} (${amountUnit.name})`}</Text>
        <Text numberOfLines={1} style={[styles.figure, { color: themeColor }]}>
          {chosen?.[figure] ?? "--"}
        </Text>
        <Text style={styles.quiet}>{`累计${word} (${amountUnit.name})`}</Text>
        <Text numberOfLines={1} style={styles.quiet}>
          {all?.[figure] ?? 0}
        </Text>
      </View>
    </View>
  );
  return (
    <View style={styles.totals}>
      {half("returnPointAmount", "佣金", "cash-outline")}
      <View style={styles.between} />
      {half("betAmount", "投注", "receipt-outline")}
    </View>
  );
}

/**
 * The account may take two lines, and the row grows with it, since its height is only a minimum.
 * The last cell knows just two states: any status that `isOn` doesn't accept is shown as cancelled
 * by the system.
 */
const CommissionRow = ({ record }: { record: CommissionRecord }) => (
  <View testID="commission" style={styles.row}>
    <Text numberOfLines={2} style={styles.cell}>
      {record.lowerMemberAccount}
    </Text>
    <Text style={styles.cell}>{record.betAmount}</Text>
    <Text style={styles.cell}>{record.returnPointAmount}</Text>
    <Text style={styles.cell}>{isOn(record.status) ? "已返水" : "系统撤单 "}</Text>
  </View>
);

/**
 * Spread into `row` below while the styles are created, so it has to be defined before them.
 */
const line = { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: "#e5e5e5" };

/**
 * `head` is laid over `row` and changes only the background, so it must come second in the style
 * array. In `cell`, `flex: 1` gives the four columns equal widths, and `minWidth: 0` lets a long
 * account shrink to its column instead of pushing the others aside.
 */
const styles = StyleSheet.create({
  totals: {
    flexDirection: "row",
    marginVertical: Screen.width(20),
    paddingVertical: Screen.width(28),
    backgroundColor: "#fff",
  },
  half: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(20),
    paddingHorizontal: Screen.width(24),
  },
  between: { width: StyleSheet.hairlineWidth, backgroundColor: "#e5e5e5" },
  figures: { flex: 1, rowGap: Screen.width(8) },
  label: { color: "#333", fontSize: Screen.size(26) },
  figure: { fontSize: Screen.size(36), fontWeight: "bold" },
  quiet: { color: quietText, fontSize: Screen.size(22) },
  row: {
    ...line,
    minHeight: Screen.width(80),
    flexDirection: "row",
    alignItems: "center",
    backgroundColor: "#fff",
  },
  head: { backgroundColor: "#f7f7f7" },
  cell: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: Screen.width(4),
    textAlign: "center",
    color: "#333",
    fontSize: Screen.size(26),
  },
});
