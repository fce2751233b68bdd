/*
 * Lists the changes of a member's points page by page, under a table head, with one pressable row
 * per record. The names of the kinds of change and the server's time are loaded first, and the
 * list stays disabled until they are there. The filter lives in the route's parameters and not in
 * state: the query is read from them at render, and the header button hands that query to the
 * filter page, which answers by navigating here with new parameters.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { wallText } from "@/common/logic/dates";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { usePagedList } from "@/common/ui/usePagedList";
import { useScreenReturn } from "@/common/ui/useReturn";
import { lastDays } from "@/domain/days/dayRange";
import { ApigetMemberIntegralExchangeRecord, type IntegralRecord } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { HeaderTextButton } from "@/shell/header/HeaderTextButton";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { ListRow } from "@/shell/ui/ListRow";
import { PagedList } from "@/shell/ui/PagedList";
import { serverMoment } from "@/store/app/clock";
import { useTheme } from "@/store/config/theme";
import { loadPointsBasis, readQuery, writeQuery } from "./pointsQuery";

/**
 * The order must match the four cells in ChangeRow. The head finds the time by its place, 3, so a
 * title put in before it would give the wide column to the wrong text.
 */
const columns = ["变动类型", "变动积分", "当前积分", "时间"];

/** How the member's points have changed: today, or as the filter says. */
export function CheckRegisterIntegral({ route }: ScreenProps<"CheckRegisterIntegral">) {
  const { borderColor } = useTheme();
  // Passed as an initializer, serverMoment runs once on mount. Read anew at each render, it could
  // move the fallback range, and with it the filter, while the page stands open.
  const [openedAt] = useState(serverMoment);
  const basis = usePage({ load: loadPointsBasis });
  // Until the basis is in, openedAt stands in for its time. The one-day range counts only where
  // the parameters carry no search or lack a start or end; opened without parameters, the page
  // asks for kind "" (全部) over that range.
  const query = readQuery(route.params, lastDays(basis.data?.now ?? openedAt, 1));
  const records = usePagedList({
    filter: query,
    load: async (page, { type, range }) =>
      dataOf(
        await ApigetMemberIntegralExchangeRecord({
          ...{ changeType: type, limit: 20, page },
          ...{ startDate: wallText(range.start), endDate: wallText(range.end) },
        }),
      ),
    end: "totalCount",
    enabled: basis.data !== undefined,
  });
  // Records may have been added while another screen was in front, so the list is renewed on
  // return even when the filter is the same.
  useScreenReturn(records.renew);
  // The keys of the basis are strings, so the record's kind is turned into one before comparing: 3
  // finds the key "3". A kind that has no name in the basis leaves its cell empty.
  const nameOf = ({ changeType }: IntegralRecord) =>
    basis.data?.types.find(({ key }) => key === String(changeType))?.name ?? "";

  return (
    <PageView
      title="积分记录"
      content="normal"
      pageLoadingState={basis.pageState}
      reloadHandle={basis.retry}
      right={
        <HeaderTextButton
          title="筛选"
          testID="points-filter"
          onPress={() => NavigationUtil.goPage("CheckRegisterIntegralFilter", writeQuery(query))}
        />
      }
    >
      <View style={[styles.head, { borderBottomColor: borderColor }]}>
        {columns.map((title, place) => (
          <Text key={title} style={[styles.text, place === 3 ? styles.time : styles.column]}>
            {title}
          </Text>
        ))}
      </View>
      <PagedList
        testID="points-records"
        list={records}
        empty="没有更多的数据了"
        keyExtractor={(_, place) => String(place)}
        renderItem={({ item }) => <ChangeRow record={item} typeName={nameOf(item)} />}
      />
    </PageView>
  );
}

/** A press unfolds what the row has no room for. */
function ChangeRow({ record, typeName }: { record: IntegralRecord; typeName: string }) {
  const { changeAmount, balanceAfter, changeTime, remarks } = record;
  // Held per row, so unfolding one leaves the others as they are and several can stand open
  // together.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ListRow
        testID="points-record"
        showIcon={false}
        contentBoxStyle={styles.row}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text style={[styles.text, styles.column]}>{typeName}</Text>
        <Text style={[styles.text, styles.column]}>{changeAmount}</Text>
        <Text style={[styles.text, styles.column]}>{balanceAfter}</Text>
        <Text style={[styles.text, styles.time]}>{changeTime}</Text>
      </ListRow>
      {isOpen ? (
        <View style={styles.details}>
          {[
            ["变动积分", changeAmount],
            ["备注", remarks],
          ].map(([label, value]) => (
            <View key={label} style={styles.detail}>
              <Text style={styles.text}>{label}</Text>
              <Text style={[styles.text, styles.value]}>{value}</Text>
            </View>
          ))}
        </View>
      ) : null}
    </>
  );
}

/**
 * Three columns of 20% and the time at 40% fill the width exactly. Head and row share these widths
 * and the same side padding of 12; change them together, or the titles no longer stand over their
 * figures.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: "row",
    paddingVertical: Screen.width(24),
    paddingHorizontal: Screen.width(12),
    borderBottomWidth: 1,
    backgroundColor: "#fff",
  },
  row: { flexDirection: "row", alignItems: "center", paddingHorizontal: Screen.width(12) },
  column: { width: "20%", textAlign: "center" },
  time: { width: "40%", textAlign: "center" },
  text: { color: "#333", fontSize: Screen.size(26) },
  details: {
    paddingHorizontal: Screen.width(24),
    paddingVertical: Screen.width(12),
    backgroundColor: "#f7f7f7",
  },
  detail: {
    flexDirection: "row",
    justifyContent: "space-between",
    columnGap: Screen.width(24),
    paddingVertical: Screen.width(10),
  },
  value: { flexShrink: 1, textAlign: "right" },
});
