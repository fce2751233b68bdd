/*
 * Lists streaks of equal results page by page and lets a tap on a card prepare one bet. Each
 * server record is turned into a card with the shared odds settings, and a press on the card fills
 * the single quick-bet draft, which the bet settings at the bottom read. The selected lottery code
 * drives the list's filter, the title and the picker alike. The server clock decides when to poll:
 * as long as a loaded row is being drawn and the screen has focus, the list is refreshed quietly.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { isOn, same } from "@/common/logic/isOn";
import { useOnce } from "@/common/ui/useOnce";
import { usePagedList } from "@/common/ui/usePagedList";
import { usePoll } from "@/common/ui/usePoll";
import { LotteryPicker, LotteryTitle } from "@/domain/lotteries/LotteryPicker";
import { periodTime } from "@/domain/periods/period";
import { useClock, useRunningClock } from "@/domain/periods/serverClock";
import { getCreditQuickAmountList } from "@/lottery/bet/stake/quickAmounts";
import { ApigetLongqueueList, type LongQueueRecord } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { PagedList } from "@/shell/ui/PagedList";
import { dispatch, useAppSelector } from "@/store";
import { getCommonConfig, useConfig } from "@/store/config/read";
import { getLotteryList } from "@/store/lottery/operations";
import { lotteryOddsCut } from "@/store/money";
import { LotteryBetSetting } from "../settings/LotteryBetSetting";
import { LongDragonCard } from "./LongDragonCard";
import { isDrawing, mapLongqueueItem } from "./longDragon";
import { createQuickBet } from "./quickBet";

const refreshWhileDrawing = 2000;

/** The rows change places all the time: without a name, a press would go to whichever comes there. */
const nameOf = ({ lotteryCode, playwayCode, betOptions }: LongQueueRecord): string =>
  [lotteryCode, playwayCode, betOptions?.[0]?.betContent].join();

/** The long dragons of all lotteries, or of one, each with a bet on its going on or ending. */
export function Changlong({ route }: ScreenProps<"Changlong">) {
  // The screen can be opened without params; the empty object then makes the reads below give
  // undefined instead of throwing.
  const params = route.params ?? {};
  // Keeps 0 or 1 and turns other values into undefined. Since 0 is a valid model, later code must
  // test for undefined and not for truthiness.
  const playwayModel = [0, 1].find((model) => same(params.playwayModel, model));
  const lotteries = useAppSelector((state) => state.Lottery.lotteryList);
  const withDragons = lotteries.filter(({ isSupportChangLong }) => isOn(isSupportChangLong));
  // An empty string stands for all lotteries: it is falsy, so the request goes out without a
  // lottery code.
  const [selected, setSelected] = useState(params.lotteryCode ?? "");
  const [pickerOpen, setPickerOpen] = useState(false);
  // The function itself is passed, so React calls it on the first render and the same draft then
  // lives as long as the screen.
  const [quickBet] = useState(createQuickBet);
  const quickAmounts = useConfig("lotteryHall").creditQuickAmountOptions;

  const list = usePagedList({
    filter: selected,
    end: "totalCount",
    keyOf: nameOf,
    // Spreading "" or false adds no key, so an unset filter is left out of the request. Model 0 is
    // still sent, because it is compared with undefined.
    load: async (page, lotteryCode) =>
      dataOf(
        await ApigetLongqueueList({
          page,
          limit: 20,
          ...(lotteryCode && { lotteryCode }),
          ...(playwayModel !== undefined && { playwayModel }),
        }),
      ),
  });

  const isFocused = useIsFocused();
  useRunningClock(isFocused);
  useEffect(() => {
    // The list below has its own request, so a failure here is dropped rather than left as an
    // unhandled rejection.
    dispatch(getLotteryList()).catch(() => undefined);
  }, []);

  const starts = list.items.map(({ nextPeriodsStartTime }) => periodTime(nextPeriodsStartTime));
  // One row in its draw is enough to refresh the whole list. A start time of 0 never counts as
  // drawing, so a row without a known time does not keep the polling alive.
  const drawing = useClock((now) => starts.some((start) => isDrawing(start, now)));
  const refresh = useOnce(list.refreshQuietly);
  // Under another screen the clock stands still, and a draw would never seem to end.
  usePoll(refresh, drawing && isFocused ? refreshWhileDrawing : 0);

  // What each card needs to show its odds. A lottery that is not in the map has an undefined type,
  // which the formatting treats as an empty one.
  const odds = {
    playwayModel,
    lotteryPurchaseOddsAmount: getCommonConfig("lotteryPurchaseOddsAmount"),
    lotteryTypes: new Map(lotteries.map((one) => [one.lotteryCode, one.lotteryTypeCode])),
    cut: lotteryOddsCut,
  };
  const chosen = withDragons.find(({ lotteryCode }) => lotteryCode === selected)?.lotteryName;
  // With a selection, the name from the loaded list wins over the one from the route, so picking
  // another lottery replaces the title. Until the list has it, the route's name or the bare code
  // fills in.
  const title = selected
    ? chosen || params.lotteryName || selected
    : params.lotteryName || withDragons[0]?.lotteryName || "彩种切换";

  return (
    <PageView
      content="normal"
      center={
        <LotteryTitle
          name={title}
          open={pickerOpen}
          onPress={() => setPickerOpen((open) => !open)}
        />
      }
      right={<View />}
    >
      <PagedList
        list={list}
        keyExtractor={nameOf}
        renderItem={({ item }) => (
          <LongDragonCard card={mapLongqueueItem(item, odds)} openBet={quickBet.open} />
        )}
        onEndReachedThreshold={0.2}
        empty="暂无数据，下拉页面刷新"
        footerTexts={{
          more: "上划加载更多...",
          end: "没有更多数据了",
          failed: "加载失败 点击重试",
        }}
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
      <LotteryBetSetting
        draft={quickBet}
        quick
        unitAmountList={getCreditQuickAmountList(quickAmounts)}
      />
    </PageView>
  );
}
