/*
 * Lists the offers that a buyer can choose from, once the buying side is known to be open to the
 * member. Access and offers load independently: access decides between retry, loading, no
 * permission and the list, while the offers follow the filter and the round. The filter buttons
 * open sheets whose answers go into the filter state, which asks for the offers anew. A tap on an
 * offer passes the tips, if the platform wants them shown, and then leads to the confirmation with
 * the order's data.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { useAskPanel } from "@/common/overlay/useAskPanel";
import { Icon } from "@/common/ui/Icon";
import { LoadingView } from "@/common/ui/LoadingView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useOnce } from "@/common/ui/useOnce";
import { usePage } from "@/common/ui/usePage";
import { usePagedList } from "@/common/ui/usePagedList";
import { useReturn } from "@/common/ui/useReturn";
import { needPendConfig } from "@/domain/exchange/pendConfig";
import {
  ApimathWrgdRechargeConfig,
  ApiwithdrawalguadanrecordPageByBuy,
  type SellOrder,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { PagedList } from "@/shell/ui/PagedList";
import { RetryView } from "@/shell/ui/RetryView";
import type { ReceivingMethod } from "../methods";
import { NoPermission } from "../NoPermission";
import { RecordsLink } from "../RecordsLink";
import { AmountSheet, MethodSheet } from "./FilterSheets";
import { type AmountBounds, amountLabel } from "./filters";
import { OfferRow } from "./OfferRow";
import { passRechargeTips } from "./rechargeTips";

/**
 * Both requests start together, and if either rejects, the whole load rejects.
 */
async function loadAccess() {
  const [config, access] = await Promise.all([
    needPendConfig(),
    ApimathWrgdRechargeConfig({}).then(dataOf),
  ]);
  // Permission is read from whether the second reply carries data at all; what the data says isn't
  // looked at here.
  return { showsTips: isOn(config.isNeedShowTipsPop), mayBuy: access !== undefined };
}

/** What other members sell, by way to pay and amount. Each round loads all anew; filters stay. */
export function PendBuyList({ round }: { round: number }) {
  const access = usePage({ question: round, load: loadAccess });
  const [filter, setFilter] = useState({
    methods: [] as readonly ReceivingMethod[],
    amount: {} as AmountBounds,
    /** Confirmed filters ask anew, even the same ones. */
    turn: 0,
  });
  // round and turn aren't sent to the server. They are part of the filter so that a press on the
  // side, or a repeated confirmation, makes it differ from the one before.
  const offers = usePagedList({
    filter: { ...filter, round },
    // Without chosen methods accTypes is an empty list, and an open end of the amount goes out as
    // undefined.
    load: async (page, { methods, amount }) =>
      dataOf(
        await ApiwithdrawalguadanrecordPageByBuy({
          page,
          limit: 20,
          accTypes: methods.map(({ code }) => code),
          minMoney: amount.min,
          maxMoney: amount.max,
        }),
      ),
    keyOf: ({ wgdId }) => wgdId,
  });
  // Who has looked at an offer goes on where it stands.
  useReturn(() => {
    // A failed access check gets another try when the member comes back; one that succeeded is
    // kept.
    if (access.pageState === 3) access.retry();
    offers.renew();
  });
  const ask = useAskPanel();
  const navigation = useNavigation();
  const order = useOnce(async ({ wgdId, wgdMoney, isSplit, wgdAccTypes }: SellOrder) => {
    // A hurried second tap on the tips meets another order, while the first one opens.
    if (!navigation.isFocused()) return;
    // The await matters: without it the promise itself would count as a yes and the confirmation
    // would open behind the tips.
    if (access.data?.showsTips && !(await passRechargeTips())) return;
    await NavigationUtil.goPage("PendOrderConfirm", { wgdId, wgdMoney, isSplit, wgdAccTypes });
  });

  // These returns must stay below the hooks above, because React needs the same hooks in the same
  // order at each render. Failure is tested first, as missing data alone would show as loading.
  if (access.pageState === 3) return <RetryView onPress={access.retry} />;
  if (!access.data) return <LoadingView />;
  if (!access.data.mayBuy) return <NoPermission />;

  // Replaces the given part and keeps the other: new methods leave the amount alone, while turn
  // goes from 3 to 4, say.
  const apply = (chosen: Partial<typeof filter>) =>
    setFilter({ ...filter, ...chosen, turn: filter.turn + 1 });
  const chooseMethods = async () => {
    const methods = await ask<readonly ReceivingMethod[]>((answer) => (
      <MethodSheet applied={filter.methods} answer={answer} />
    ));
    // Closing the sheet gives undefined and changes nothing. A confirmed reset gives an empty
    // list, which is truthy and so does clear the filter; the empty object from the amount sheet
    // works the same way.
    if (methods) apply({ methods });
  };
  const chooseAmount = async () => {
    const amount = await ask<AmountBounds>((answer) => (
      <AmountSheet applied={filter.amount} answer={answer} />
    ));
    if (amount) apply({ amount });
  };

  // No chosen methods join to an empty string, so the button falls back to its general name.
  return (
    <View style={styles.fill}>
      <View style={styles.bar}>
        <FilterButton
          testID="filter-methods"
          label={filter.methods.map(({ label }) => label).join(",") || "付款方式"}
          onPress={chooseMethods}
        />
        <FilterButton
          testID="filter-amount"
          label={amountLabel(filter.amount)}
          onPress={chooseAmount}
        />
        <RecordsLink type="recharge" />
      </View>
      <PagedList
        list={offers}
        keyExtractor={({ wgdId }) => String(wgdId)}
        renderItem={({ item }) => <OfferRow order={item} onPress={() => order(item)} />}
      />
    </View>
  );
}

function FilterButton({
  testID,
  label,
  onPress,
}: {
  testID: string;
  label: string;
  onPress: () => void;
}) {
  return (
    <TouchableOpacity testID={testID} style={styles.filter} onPress={onPress}>
      <Text numberOfLines={1} style={styles.filterText}>
        {label}
      </Text>
      <Icon name="caret-down" size={Screen.width(20)} color="#999" />
    </TouchableOpacity>
  );
}

/**
 * Long method names are cut within the filter button, since both it and its text may shrink to
 * leave room in the bar.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(88),
    paddingHorizontal: Screen.width(24),
    columnGap: Screen.width(28),
    backgroundColor: "#fff",
  },
  filter: {
    flexShrink: 1,
    height: "100%",
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(8),
  },
  filterText: { flexShrink: 1, color: "#333", fontSize: Screen.size(28) },
});
