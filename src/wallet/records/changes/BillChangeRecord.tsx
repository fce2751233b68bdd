/*
 * Shows the balance changes of the member, or of the lower member named in the route, by category
 * and range of days. The kinds of change are loaded first and cut down to what the site offers;
 * they then supply the tabs, the type filter of each request and the name on each row. Tab, range
 * and member together form the filter of the paged list, and a press on a row opens the detail
 * page by the change's id.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { isOff } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { TabBar } from "@/common/ui/TabBar";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { usePagedList } from "@/common/ui/usePagedList";
import { useAppReturn } from "@/common/ui/useReturn";
import { DayRangeBar } from "@/domain/days/DayRangeBar";
import { useDayRange } from "@/domain/days/useDayRange";
import { useListMoment } from "@/domain/days/useListMoment";
import { hasTransfers } from "@/domain/games/gameAccess";
import {
  type AccountChange,
  type AccountType,
  ApigetAccountChange,
  ApigetAccountType,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { RouteParams, ScreenProps } from "@/shell/routes";
import { ListRow } from "@/shell/ui/ListRow";
import { whiteTabLook } from "@/shell/ui/tabLook";
import { dispatch } from "@/store";
import { getServerTime } from "@/store/app/operations";
import { configValue, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { RecordList } from "../RecordList";
import { signColour } from "../signColour";
import { categoriesOf, typeOf, typesOfSite, withOwnNames } from "./accountTypes";

/** The kinds of change on this site, under the operator's names. */
async function loadTypes(): Promise<AccountType[]> {
  // Both requests run side by side, and the types are worked out only after both have ended. If
  // either rejects, the whole load fails and the page's retry runs both again.
  const [answer] = await Promise.all([ApigetAccountType(), dispatch(getServerTime())]);
  // Live support that is not configured counts as absent, the same as when it is switched off.
  const { liveSupport } = configValue("app_config");
  const types = typesOfSite(dataOf(answer) ?? [], {
    hasGames: hasTransfers(),
    hasLive: liveSupport !== undefined && !isOff(liveSupport),
  });
  return withOwnNames(types, configValue("account_type_config"));
}

/** Every change of the balance, the member's own or a lower member's. */
export function BillChangeRecord({ route }: ScreenProps<"BillChangeRecord">) {
  // `maOn` also serves as the key of `Changes`, so another member starts with the first tab and a
  // fresh range instead of inheriting the previous choice.
  const { maOn, isQueryLower } = route.params ?? {};
  const types = usePage({ load: loadTypes });
  return (
    <PageView
      title={maOn ? `【${maOn}】的账变记录` : "账变记录"}
      content="normal"
      pageLoadingState={types.pageState}
      reloadHandle={types.retry}
    >
      <Changes key={maOn} types={types.data ?? []} whose={{ maOn, isQueryLower }} />
    </PageView>
  );
}

function Changes({
  types,
  whose,
}: {
  types: readonly AccountType[];
  whose: NonNullable<RouteParams["BillChangeRecord"]>;
}) {
  const theme = useTheme();
  // This is a position in `categories`, not the value of a category.
  const [selected, setSelected] = useState(0);
  const days = useDayRange();
  const momentOf = useListMoment();
  const categories = categoriesOf(types, configValue("account_type_config"));
  // A category without kinds, or a position with no category, gives an empty list. The filter
  // turns that into undefined, so no type restriction is sent.
  const kinds = categories[selected]?.list.map(({ value }) => value) ?? [];
  const changes = usePagedList({
    filter: {
      ...whose,
      range: days.range,
      chosenAt: days.now,
      changeTypeList: kinds.length > 0 ? kinds : undefined,
    },
    // `chosenAt` belongs to the filter but is kept out of the request. The end date is the earlier
    // of the range's end and the moment for this page: with an end of 2000 and a moment of 1500,
    // 1500 is sent. Without a range, neither date goes out.
    load: async (page, { range, chosenAt: _chosen, ...filter }) =>
      dataOf(
        await ApigetAccountChange({
          ...filter,
          ...(range && { startDate: range.start, endDate: Math.min(range.end, momentOf(page)) }),
          page,
          limit: 20,
        }),
      ),
    end: "totalCount",
    keyOf: ({ accountChangeId }) => accountChangeId,
    // A change whose type is not among the site's kinds is not shown. One with no type at all is
    // kept, and its row has an empty name.
    shows: ({ changeType }) => changeType === undefined || typeOf(types, changeType) !== undefined,
  });
  useAppReturn(changes.refreshQuietly);

  return (
    <>
      <TabBar
        tabs={categories.map(({ value, label }) => ({ key: value, title: label }))}
        selected={selected}
        onSelect={(position) => {
          // Selecting the open tab again leaves the state as it was, and React would do nothing
          // with that, so the reload is asked for explicitly.
          if (position === selected) changes.reload();
          setSelected(position);
        }}
        look={{ ...whiteTabLook(theme), fitTitles: true }}
      />
      <DayRangeBar days={days} />
      <RecordList
        list={changes}
        keyExtractor={({ accountChangeId }, place) => String(accountChangeId ?? place)}
        renderItem={({ item }) => (
          <ChangeRow change={item} name={typeOf(types, item.changeType)?.msg ?? ""} />
        )}
      />
    </>
  );
}

/**
 * The name and the amount share the colour that `signColour` gives for the amount. Only the id
 * goes to the detail page, not the row itself.
 */
function ChangeRow({ change, name }: { change: AccountChange; name: string }) {
  const { amountUnit } = useTranslateText();
  const { accountChangeId, changeAmount, newBalance, creationTime } = change;
  const color = signColour(changeAmount);
  return (
    <ListRow
      testID="change"
      contentBoxStyle={styles.row}
      onPress={() => NavigationUtil.goPage("BillChangeRecordDetail", { accountChangeId })}
    >
      <View style={styles.line}>
        <Text style={[styles.name, { color }]}>{name}</Text>
        <Text style={[styles.amount, { color }]}>{`${changeAmount}${amountUnit.name}`}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.small}>{creationTime}</Text>
        <Text style={styles.small}>{`余额：${newBalance}${amountUnit.name}`}</Text>
      </View>
    </ListRow>
  );
}

/**
 * React Native does not shrink items by default, so a long name gives way while the amount keeps
 * its width.
 */
const styles = StyleSheet.create({
  row: { rowGap: Screen.width(12) },
  line: { flexDirection: "row", justifyContent: "space-between", columnGap: Screen.width(16) },
  name: { flexShrink: 1, fontSize: Screen.size(30) },
  amount: { fontSize: Screen.size(30) },
  small: { color: "#b3b3b3", fontSize: Screen.size(24) },
});
