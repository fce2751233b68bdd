/*
 * Joins the chase controller, the basket and the payment into one screen. The controller holds the
 * tab, the periods and the plan; the rows are worked out from these at each render and go to the
 * list and to the order alike, so what is paid is what is shown. A new period on sale is reported
 * to the controller by an effect. Paying needs a plan that matches the fields, and a booked order
 * leads to the success screen.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { FlatList, StyleSheet, TouchableOpacity, View } from "react-native";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { ListFooter } from "@/common/ui/ListFooter";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { takeFromBasket, useBasket } from "@/domain/betting/basket";
import { chasePeriods } from "@/domain/betting/chasePeriods";
import { chaseLimits, chaseRows } from "@/domain/betting/chasePlan";
import { recordOf } from "@/domain/lotteries/recordOf";
import { useLivePeriods } from "@/domain/periods/livePeriods";
import { periodOnSale } from "@/domain/periods/period";
import { usePeriodClosed } from "@/lottery/bet/header/usePeriodClosed";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { dispatch, store, useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { getUserBalance } from "@/store/user/operations";
import { PayBar } from "../basket/PayBar";
import { ChaseCountdown } from "./ChaseCountdown";
import { ChaseForm } from "./ChaseForm";
import { ChaseListHead, ChaseListRow } from "./ChaseRows";
import { createChaseController } from "./chaseController";
import { useChaseOrder } from "./useChaseOrder";

/**
 * The order matters: a title's place is the tab index that the controller works with, 0 for equal
 * multiples and 1 for growing ones.
 */
const tabs = ["同倍追号", "翻倍追号"] as const;

/**
 * Bets the basket on a run of coming periods, on a screen of its own. Skins that do this over the bet
 * screen have `ChasePanel`.
 */
export function LotteryOrderChase({ route, navigation }: ScreenProps<"LotteryOrderChase">) {
  const { lotteryCode = "", lotteryTypeCode = "", lotteryName } = route.params ?? {};
  const isFocused = useIsFocused();
  const theme = useTheme();
  const records = useBasket();
  // Read once without subscribing, so the controller, the form and the list footer keep the same
  // limits while the screen is open.
  const [limits] = useState(() =>
    chaseLimits(store.getState().App.serviceConfig.lottery_chase_max_num),
  );
  // Made once per mount, because it holds the ticks and typed multiples, which a new one would
  // lose. `load` therefore keeps the lottery code of the first render.
  const [controller] = useState(() =>
    createChaseController({
      limits,
      load: (num) => chasePeriods(lotteryCode, num),
      toast: (message) => RT.toast(message),
    }),
  );
  const state = useLiveState(controller.state);
  const { index, periods, plan, chaseIsStop, getPeriodsLoading } = state;
  const rows = chaseRows(periods, plan);

  useLivePeriods(isFocused);
  useEffect(() => {
    // A failed balance request is dropped, so it neither blocks the screen nor ends as an
    // unhandled rejection.
    dispatch(getUserBalance()).catch(() => undefined);
  }, []);

  const record = useAppSelector((all) => recordOf(all.Lottery.lotteryLatelyLpVo, lotteryCode));
  usePeriodClosed(record, isFocused);
  // A plain number as the effect's dependency: a replaced record with the same period on sale
  // doesn't call the controller again.
  const onSale = record && periodOnSale(record)?.periodsNumber;
  // Runs on mount too. `void` is needed because an effect may return only a cleanup function, not
  // a promise.
  useEffect(() => void controller.periodChanged(onSale), [controller, onSale]);

  const order = useChaseOrder({
    lotteryCode,
    lotteryTypeCode,
    records,
    rows,
    stopAfterWin: chaseIsStop,
  });
  const pay = async () => {
    // Fields edited after the plan was made would differ from the rows, so payment waits until the
    // plan is made again or the fields are set back.
    if (!controller.isPlanned()) return RT.toast("请先生成追号计划");
    // The callback names the records of this render, the same ones that `order` was given.
    const { result } = await order.pay(() => takeFromBasket(records));
    if (result !== "booked") return;
    // Asked anew after the wait, as `isFocused` above is the value of an earlier render. Someone
    // who has moved to another screen gets a toast instead of being taken away. `replace` keeps
    // the paid plan out of the back stack.
    if (navigation.isFocused()) navigation.replace("LotteryOrderSuccess", { lotteryName });
    else RT.toast("购买成功");
  };

  // The minus button goes down to 1 on the first tab and to 0 on the second. With a maximum of
  // 100, the footer still offers more at 90 rows and vanishes at 100. Row keys add `plan.top`:
  // when it rises by one, the row at place 3 moves to place 2 under the same key.
  return (
    <PageView title="确认投注" content="normal" bottomColor="#fff">
      <View style={styles.tabs}>
        {tabs.map((title, place) => {
          const isChosen = place === index;
          return (
            <TouchableOpacity
              key={title}
              testID={`chase-tab-${place}`}
              style={[styles.tab, isChosen && { borderBottomColor: theme.themeColor }]}
              onPress={() => controller.changeTab(place === 1 ? 1 : 0)}
            >
              <Text style={[styles.tabText, isChosen && { color: theme.themeColor }]}>{title}</Text>
            </TouchableOpacity>
          );
        })}
      </View>
      <ChaseForm controller={controller} state={state} limits={limits} />
      <ChaseListHead controller={controller} rows={rows} />
      <FlatList
        style={styles.list}
        data={rows}
        // When a period closes, who is typing a multiple stays at the same one.
        keyExtractor={(_row, place) => String(plan.top + place)}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={12}
        renderItem={({ item, index: place }) => (
          <ChaseListRow
            row={item}
            place={place}
            lowest={index === 0 ? 1 : 0}
            price={order.price}
            change={controller.changeRow}
          />
        )}
        ListFooterComponent={
          rows.length >= limits.maximum ? null : getPeriodsLoading ? (
            <ListFooter statu={1} />
          ) : (
            <TouchableOpacity
              testID="more-periods"
              style={styles.more}
              onPress={controller.loadMore}
            >
              <Text style={styles.moreText}>点击加载更多</Text>
            </TouchableOpacity>
          )
        }
      />
      <ChaseCountdown record={record} />
      <PayBar
        label="清除"
        onPressLabel={() => controller.checkAll(false)}
        amount={order.amount}
        bets={order.bets}
        periods={order.periods}
        paying={order.paying}
        pay={pay}
      />
    </PageView>
  );
}

/**
 * The transparent border takes up its 2 units on each tab, so choosing one changes a colour and
 * moves nothing.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: "row", backgroundColor: "#fff" },
  tab: {
    flex: 1,
    height: Screen.width(84),
    borderBottomWidth: 2,
    borderBottomColor: "transparent",
    alignItems: "center",
    justifyContent: "center",
  },
  tabText: { color: "#666", fontSize: Screen.size(30) },
  list: { flex: 1, backgroundColor: "#fff" },
  more: { height: Screen.width(90), alignItems: "center", justifyContent: "center" },
  moreText: { color: quietText, fontSize: Screen.size(26) },
});
