import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { ActivityIndicator, FlatList, RefreshControl, StyleSheet, View } from "react-native";
import { isOn, same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { LotteryPicker, LotteryTitle } from "@/domain/lotteries/LotteryPicker";
import { useClock, useRunningClock } from "@/domain/periods/serverClock";
import { getCreditQuickAmountList } from "@/lottery/bet/core/quickAmounts";
import { ApigetLongqueueList } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { dispatch, useAppSelector } from "@/store";
import { getCommonConfig, useConfig } from "@/store/config/read";
import { getLotteryList } from "@/store/lottery/operations";
import { lotteryOddsCut } from "@/store/money";
import { LotteryBetSetting } from "../settings/LotteryBetSetting";
import { LongDragonCard } from "./LongDragonCard";
import { isDrawing, mapLongqueueItem } from "./longDragon";
import { createLongDragonList, hasMore, type LongDragonList } from "./longDragonList";
import { createQuickBet } from "./quickBet";

const reloadWhileDrawing = 2000;

export function Changlong({ route }: ScreenProps<"Changlong">) {
  const params = route.params ?? {};
  const playwayModel = [0, 1].find((model) => same(params.playwayModel, model));
  const lotteries = useAppSelector((state) => state.Lottery.lotteryList);
  const withDragons = lotteries.filter(({ isSupportChangLong }) => isOn(isSupportChangLong));
  const [selected, setSelected] = useState(params.lotteryCode ?? "");
  const [pickerOpen, setPickerOpen] = useState(false);
  const [quickBet] = useState(createQuickBet);
  const quickAmounts = useConfig("lotteryHall").creditQuickAmountOptions;

  const [list] = useState(() =>
    createLongDragonList(async (page, lotteryCode) =>
      dataOf(
        await ApigetLongqueueList({
          page,
          limit: 20,
          ...(lotteryCode && { lotteryCode }),
          ...(playwayModel !== undefined && { playwayModel }),
        }),
      ),
    ),
  );
  const { records, pageState, status } = useLiveState(list.state);

  const isFocused = useIsFocused();
  useRunningClock(isFocused);
  useEffect(() => {
    dispatch(getLotteryList()).catch(() => undefined);
  }, []);
  useEffect(() => {
    void list.open(selected);
    return list.leave;
  }, [list, selected]);

  const context = {
    playwayModel,
    lotteryPurchaseOddsAmount: getCommonConfig("lotteryPurchaseOddsAmount"),
    lotteryTypes: new Map(lotteries.map((one) => [one.lotteryCode, one.lotteryTypeCode])),
    cut: lotteryOddsCut,
  };
  const cards = records.map((record, place) => mapLongqueueItem(record, place, context));

  const drawing = useClock((now) => cards.some((card) => isDrawing(card, now)));
  useEffect(() => {
    // Under another screen the clock stands still, and a draw would never seem to end.
    if (!drawing || !isFocused) return;
    const timer = setInterval(list.reloadSilently, reloadWhileDrawing);
    return () => clearInterval(timer);
  }, [list, drawing, isFocused]);

  const nameOf = withDragons.find(({ lotteryCode }) => lotteryCode === selected)?.lotteryName;
  const title = selected
    ? nameOf || params.lotteryName || selected
    : params.lotteryName || withDragons[0]?.lotteryName || "彩种切换";

  return (
    <>
      <PageView
        content="normal"
        pageLoadingState={pageState}
        reloadHandle={() => list.open(selected)}
        center={
          <LotteryTitle
            name={title}
            open={pickerOpen}
            onPress={() => setPickerOpen((open) => !open)}
          />
        }
        right={<View />}
      >
        <FlatList
          data={cards}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <LongDragonCard card={item} openBet={quickBet.open} />}
          refreshControl={
            <RefreshControl refreshing={status === "refreshing"} onRefresh={list.refresh} />
          }
          onEndReached={list.loadMore}
          onEndReachedThreshold={0.2}
          ListEmptyComponent={<Text style={styles.note}>暂无数据，下拉页面刷新</Text>}
          ListFooterComponent={cards.length ? <LongDragonListFooter list={list} /> : null}
        />
        {pickerOpen ? (
          <LotteryPicker
            lotteries={withDragons}
            selected={selected}
            select={(lotteryCode) => {
              setPickerOpen(false);
              setSelected(lotteryCode);
            }}
            close={() => setPickerOpen(false)}
          />
        ) : null}
      </PageView>
      {/* Beside the page, whose content goes while the list loads anew. */}
      <LotteryBetSetting
        draft={quickBet}
        quick
        unitAmountList={getCreditQuickAmountList(quickAmounts)}
      />
    </>
  );
}

function LongDragonListFooter({ list }: { list: LongDragonList }) {
  const state = useLiveState(list.state);
  const { status } = state;
  if (status === "more") return <ActivityIndicator style={styles.spinner} color="#999" />;
  const text = {
    idle: "",
    refreshing: "正在刷新...",
    loaded: hasMore(state) ? "上划加载更多..." : "没有更多数据了",
    failed: "加载失败 点击重试",
  }[status];
  return (
    <Text style={styles.note} onPress={status === "failed" ? list.loadMore : undefined}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  note: {
    paddingVertical: Screen.width(36),
    color: "#999",
    fontSize: Screen.size(26),
    textAlign: "center",
  },
  spinner: { paddingVertical: Screen.width(30) },
});
