/*
 * Lists deposits or withdrawals by state and day, with a subtotal and a total below. The tabs, the
 * day range and a turn counter form the filter of the paged list, and a change in it starts the
 * list over. The chosen status belongs to the parent, while the range and the turn live here and
 * are lost when the parent changes the key. Exchange orders differ from other records: their rows
 * load their own state, and a press leads to other screens.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { getSomeDay } from "@/common/logic/dates";
import { accAdd } from "@/common/logic/decimal";
import { same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePagedList } from "@/common/ui/usePagedList";
import { useAppReturn } from "@/common/ui/useReturn";
import { DayRangeBar } from "@/domain/days/DayRangeBar";
import { useDayRange } from "@/domain/days/useDayRange";
import { useListMoment } from "@/domain/days/useListMoment";
import { NavigationUtil } from "@/shell/navigation";
import { useAppSelector } from "@/store";
import { useTranslateText } from "@/store/config/read";
import { RecordList } from "../RecordList";
import { ExchangeOrderState } from "./ExchangeOrderState";
import { MoneyRow } from "./MoneyRow";
import { loadMoneyRecords, type MoneyKind, type MoneyRecord, totalOf } from "./moneyRecords";
import { StatusTabs } from "./StatusTabs";

/**
 * The values are sent as the status, except 0, which the filter turns into undefined so that no
 * state is asked for.
 */
const states = [
  { label: "全部", value: 0 },
  { label: "已完成", value: 3 },
  { label: "失败", value: 4 },
];

/**
 * Decides both where a press leads and whether the row shows ExchangeOrderState in place of title
 * and state.
 */
const isExchangeOrder = ({ type }: MoneyRecord) => same(type, 1000);

/** Nothing where the platform doesn't tell: such a record may be any. */
const keyOf = ({ recordId, orderNo }: MoneyRecord) =>
  recordId ? `${recordId}/${orderNo}` : undefined;

/**
 * Ordinary records are opened by recordId, exchange orders by orderNo, on a screen for each kind.
 */
function open(kind: MoneyKind, record: MoneyRecord): void {
  const { orderNo, recordId } = record;
  if (!isExchangeOrder(record)) NavigationUtil.goPage("Walletdetails", { type: kind, recordId });
  else if (kind === "recharge") NavigationUtil.goPage("PendPayment", { orderNo });
  else NavigationUtil.goPage("PendWithdrawalRecord", { orderNo });
}

interface MoneyRecordListProps {
  kind: MoneyKind;
  /** How many days it shows at first, as far as the operator allows. */
  opensOn: number;
  /** 0 for all. */
  status: number;
  /**
   * Called on each press of a tab, also on the one already chosen.
   */
  onStatus: (status: number) => void;
}

/** The records of one kind by state and day, with what they come to. */
export function MoneyRecordList({ kind, opensOn, status, onStatus }: MoneyRecordListProps) {
  const { amountUnit } = useTranslateText();
  const daysBack = useAppSelector(({ App: { serviceConfig } }) =>
    Number(
      kind === "recharge"
        ? serviceConfig.recharge_query_date_range
        : serviceConfig.withdraw_query_date_range,
    ),
  );
  // The extra day is today: with 7 days back allowed, an opensOn of 30 becomes min(30, 8) = 8
  // days, which begin on the bar's earliest day. A missing setting gives NaN, fails the comparison
  // and leaves opensOn as it is.
  const days = useDayRange(daysBack > 0 ? Math.min(opensOn, daysBack + 1) : opensOn);
  const momentOf = useListMoment();
  // The tab in force loads anew as well, down to the states of exchange orders.
  const [turn, setTurn] = useState(0);
  const records = usePagedList({
    filter: { kind, status: status || undefined, range: days.range, chosenAt: days.now, turn },
    // The chosenAt and turn of the filter are not sent; they only make one filter differ from the
    // next. The end of the range is cut to the moment kept for the page, so an end later than that
    // moment is never asked for.
    load: (page, { kind, status, range }) =>
      loadMoneyRecords[kind]({
        status,
        ...(range && { startDate: range.start, endDate: Math.min(range.end, momentOf(page)) }),
        page,
        limit: 50,
      }),
    end: "totalCount",
    keyOf,
  });
  useAppReturn(records.refreshQuietly);
  // Covers the records loaded so far and grows with each page, while the total is read from the
  // last page's reply.
  const subtotal = records.items.reduce((sum, { amount }) => accAdd(sum, amount), 0);

  return (
    <>
      <StatusTabs
        states={states}
        chosen={status}
        onChoose={(chosen) => {
          onStatus(chosen);
          // Pressing the chosen tab leaves the status as it was, so the turn is what changes the
          // filter then.
          setTurn(turn + 1);
        }}
      />
      <DayRangeBar
        days={days}
        earliest={daysBack > 0 ? getSomeDay(days.now, -daysBack) : new Date(2010, 0, 1)}
      />
      <RecordList
        list={records}
        keyExtractor={(record, place) => String(keyOf(record) ?? place)}
        renderItem={({ item }) => (
          <MoneyRow
            title={item.title}
            state={item.state}
            amount={item.amount}
            time={item.creationTime}
            onPress={() => open(kind, item)}
          >
            {isExchangeOrder(item) && item.orderNo ? (
              <ExchangeOrderState kind={kind} orderNo={item.orderNo} />
            ) : null}
          </MoneyRow>
        )}
      />
      <View style={styles.sums}>
        <Text testID="subtotal" style={styles.sum}>
          {`小计：${subtotal}${amountUnit.name}`}
        </Text>
        <Text testID="total" style={styles.sum}>
          {`合计：${totalOf(records.lastPage)}${amountUnit.name}`}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  sums: {
    flexDirection: "row",
    padding: Screen.width(24),
    columnGap: Screen.width(16),
    backgroundColor: "#fff",
  },
  sum: { flex: 1, color: "#333", fontSize: Screen.size(28), fontWeight: "bold" },
});
