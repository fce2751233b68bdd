/*
 * Shows the basket of bets and pays for it. The records live in the shared basket, not in this
 * screen: bets that arrive with the route, random bets and removals all go through it, and the
 * list and totals are drawn from what useBasket returns. Paying submits the records in view, takes
 * them out once booked and moves on to the success screen. The route also carries the play in
 * view, which random bets need.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { FlatList, StyleSheet, TouchableOpacity, View } from "react-native";
import { takeOut } from "@/common/logic/timing";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { DashLine } from "@/common/ui/DashLine";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { basketRecords, setBasket, takeFromBasket, useBasket } from "@/domain/betting/basket";
import { namesPeriod } from "@/domain/betting/closingRule";
import { orderTotals } from "@/domain/betting/order";
import { picksText } from "@/domain/betting/playSelection";
import { saleNumber, useSubmission } from "@/domain/betting/useSubmission";
import { useLivePeriods } from "@/domain/periods/livePeriods";
import { host } from "@/domain/plays/host";
import { randList } from "@/domain/plays/official/randomPick";
import { usualLook } from "@/lottery/bet/core/look";
import { LotteryHeader } from "@/lottery/bet/header/LotteryHeader";
import { dataOf } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { LotteryParams, ScreenProps } from "@/shell/routes";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { dispatch } from "@/store";
import { useTranslateText } from "@/store/config/read";
import type { BetRecord } from "@/store/lottery/types";
import { getUserBalance } from "@/store/user/operations";
import type { PlayInView } from "../settings/types";
import { PayBar } from "./PayBar";

/** The lottery, the play for random bets, and bets that come along. */
interface BasketParams extends LotteryParams, PlayInView {
  /**
   * Appended to the basket once on arrival; left out when the basket is opened without new bets.
   */
  betOrder?: readonly BetRecord[];
}

/**
 * One shared object, so that params keeps its identity between renders. A fresh {} each time would
 * run the effect below on every render.
 */
const noParams = {};

/** The openings whose bets have joined the basket: each does once, however often it is drawn. */
const joined = new WeakSet<object>();

export function LotteryOrderList({ route, navigation }: ScreenProps<"LotteryOrderList">) {
  // The cast adds the play and the bets to the route's type without checking them, so fields used
  // below may be missing and need their own guards.
  const params = (route.params ?? noParams) as BasketParams;
  const { lotteryCode = "", lotteryTypeCode = "", lotteryName } = params;
  const isFocused = useIsFocused();
  const close = useCloseScreen();
  const texts = useTranslateText();
  const records = useBasket();
  const submission = useSubmission();
  // Worked out from the records on each render, so the pay bar and the confirmation show the same
  // sums as the list.
  const totals = orderTotals(records);
  // Only the state of this load is used: the page waits for the balance request, and a retry
  // repeats it. The balance itself is not read here.
  const { pageState, retry } = usePage({
    load: async () => dataOf(await dispatch(getUserBalance())),
  });
  useLivePeriods(isFocused);

  useEffect(() => {
    // The params object itself is the mark of an opening. Drawing or mounting the screen again
    // with the same object adds nothing, while a new object with the same bets adds them again.
    // Marking comes before the basket changes, so a render caused by that change cannot add them
    // twice.
    if (!params.betOrder || joined.has(params)) return;
    joined.add(params);
    // Arriving bets go to the end: two in the basket and three arriving make five, with the old
    // two first. The basket is read at this moment, not from the render.
    setBasket([...basketRecords(), ...params.betOrder]);
  }, [params]);

  // Draws one random bet for the play that came with the route, using its pick rules and
  // positions.
  const addRandomBet = () => {
    const { playwayGroupCurr, playwayCurr, pickConfig, position, minPosition } = params;
    // Without a play and its pick rules nothing can be drawn, so the press does nothing.
    if (!pickConfig || !playwayCurr || !playwayGroupCurr) return;
    const picked = randList(1, {
      pickConfig,
      position,
      minPosition,
      lotteryTypeCode,
      playwayTypeCode: playwayGroupCurr.playwayTypeCode ?? "",
      playwayTypeName: playwayGroupCurr.playwayTypeName ?? "",
      playwayCode: playwayCurr.playwayCode ?? "",
      playwayName: playwayCurr.playwayName ?? "",
      rpRate: 0,
    });
    // A random bet goes to the top of the list, unlike bets from the route. An empty draw leaves
    // the basket untouched.
    if (picked.length) setBasket([...picked, ...basketRecords()]);
  };

  // Submits the records of the current render, then leaves the screen if they were booked. The
  // confirmation is asked only when namesPeriod() says so; otherwise undefined is passed and no
  // question is put from here.
  const pay = async () => {
    // Read once per press, so the period named in the question is the one submitted, even if the
    // sale moves on while the member decides.
    const periodsNumber = saleNumber(lotteryCode);
    const { result } = await submission.submit(
      { kind: "periodFirst", lotteryCode, lotteryTypeCode, periodsNumber, records },
      {
        confirm: !namesPeriod()
          ? undefined
          : () =>
              host.ask({
                title: "提示",
                confirmText: "确认",
                cancelText: "取消",
                lines: [
                  [
                    { text: `您将${texts.bets.name}` },
                    { text: String(periodsNumber), strong: true },
                    { text: texts.allotedName.name },
                  ],
                  [{ text: `共${totals.amount}元，${totals.bets}注` }],
                ],
              }),
        // Takes out just the records that were submitted. Emptying the basket instead would also
        // lose bets that joined it meanwhile.
        onBooked: () => takeFromBasket(records),
      },
    );
    // With any other result the member stays on this screen.
    if (result !== "booked") return;
    // Replacing keeps the paid basket out of the back path. If the member has gone to another
    // screen by now, a toast reports the purchase without pulling them away.
    if (navigation.isFocused()) navigation.replace("LotteryOrderSuccess", { lotteryName });
    else RT.toast("购买成功");
  };

  // The chase screen gets only the lottery, not the bets, and an empty basket is turned away with
  // a message.
  const openChase = () => {
    if (records.length === 0) RT.toast("投注内容为空，请先选择投注号码");
    else NavigationUtil.goPage("LotteryOrderChase", { lotteryTypeCode, lotteryCode, lotteryName });
  };

  return (
    <PageView
      title="确认投注"
      content="normal"
      pageLoadingState={pageState}
      reloadHandle={retry}
      bottomColor="#fff"
    >
      <LotteryHeader lotteryCode={lotteryCode} look={usualLook} isFocused={isFocused} />
      <View style={styles.tools}>
        <Tool icon="add" label="自选号码" onPress={close} />
        <Tool icon="shuffle" label={`机选一${texts.betsUnit.name}`} onPress={addRandomBet} />
        <Tool icon="trash-outline" label="清空列表" onPress={() => setBasket([])} />
      </View>
      <FlatList
        style={styles.list}
        contentContainerStyle={styles.listContent}
        data={records}
        keyExtractor={(_, place) => String(place)}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={
          <View style={styles.empty}>
            <Icon name="cart-outline" size={Screen.width(120)} color="#ccc" />
            <Text style={styles.emptyText}>购物车是空的</Text>
            <Text style={styles.detail}>点击+自选号码 可以返回{texts.bets.name}哦</Text>
          </View>
        }
        renderItem={({ item }) => <BasketRow record={item} />}
      />
      <PayBar
        label="追号设置"
        onPressLabel={openChase}
        amount={totals.amount}
        bets={totals.bets}
        periods={1}
        pay={pay}
      />
    </PageView>
  );
}

const Tool = ({ icon, label, onPress }: { icon: string; label: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.tool} onPress={onPress}>
    <Icon name={icon} size={Screen.width(32)} color="#ffa800" />
    <Text style={styles.toolText}>{label}</Text>
  </TouchableOpacity>
);

const Separator = () => <DashLine len={60} width="100%" backgroundColor="#CFCCC4" />;

/**
 * One bet with its remove button. The record itself is handed to takeFromBasket, not its place in
 * the list, so the row needs no index. The lower line joins group, play, bet count and amount,
 * with the unit words taken from the operator's texts.
 */
function BasketRow({ record }: { record: BetRecord }) {
  const texts = useTranslateText();
  return (
    <View style={styles.row} testID="basket-row">
      <TouchableOpacity
        testID="remove"
        hitSlop={10}
        onPress={() => takeOut(() => takeFromBasket([record]))}
      >
        <Icon name="remove-circle" size={Screen.width(44)} color="#dc3b40" />
      </TouchableOpacity>
      <View style={styles.content}>
        <Text numberOfLines={4} style={styles.betContent}>
          {picksText(record.betContent)}
        </Text>
        <Text style={styles.detail}>
          {record.playwayGroupCurrent} - {record.playwayCurrent},{record.countTicket}
          {texts.betsUnit.name}
          {record.countAmount}
          {texts.amountUnit.name}
        </Text>
      </View>
    </View>
  );
}

/**
 * The list takes the height left between the tools and the pay bar. Its white background belongs
 * to the content, so it reaches only as far as the bets do.
 */
const styles = StyleSheet.create({
  tools: {
    flexDirection: "row",
    justifyContent: "space-between",
    padding: Screen.width(24),
  },
  tool: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    width: Screen.width(222),
    height: Screen.width(72),
    borderRadius: Screen.width(36),
    backgroundColor: "#fff",
  },
  toolText: { marginLeft: Screen.width(8), color: "#333", fontSize: Screen.size(28) },
  list: { flex: 1, marginHorizontal: Screen.width(24), borderRadius: Screen.width(12) },
  listContent: { backgroundColor: "#fff", borderRadius: Screen.width(12), overflow: "hidden" },
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: Screen.width(24),
    paddingHorizontal: Screen.width(24),
  },
  content: { flex: 1, marginLeft: Screen.width(20) },
  betContent: { color: "#ffa800", fontSize: Screen.size(32) },
  detail: { marginTop: Screen.width(8), color: quietText, fontSize: Screen.size(24) },
  empty: { alignItems: "center", paddingVertical: Screen.width(120) },
  emptyText: { marginTop: Screen.width(20), color: "#666", fontSize: Screen.size(30) },
});
