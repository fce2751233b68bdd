/*
 * Draws the screen on which a lottery is chosen and the history of its numbers is read. The latest
 * periods are loaded for the chosen code, cut down to full draws, and passed with the options to
 * the chart of the selected position. Loading and drawing resolve the code by the same two
 * helpers, so the title, the tabs and the request agree on the lottery. The settings dialog edits
 * a draft, which reaches the chart on confirmation.
 */
import { useDeferredValue, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { EmptyText } from "@/common/ui/EmptyText";
import { LoadingView } from "@/common/ui/LoadingView";
import { TabBar } from "@/common/ui/TabBar";
import { usePage } from "@/common/ui/usePage";
import { useWatch } from "@/common/ui/useWatch";
import { LotteryPicker, LotteryTitle } from "@/domain/lotteries/LotteryPicker";
import { ApigetLatelyDrawedPeriods, type LotteryItem } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { BackButton } from "@/shell/header/BackButton";
import { HeaderTextButton } from "@/shell/header/HeaderTextButton";
import { useFreshBalance } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { RetryView } from "@/shell/ui/RetryView";
import { tabLook } from "@/shell/ui/tabLook";
import { dispatch, useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { getLotteryList } from "@/store/lottery/operations";
import { trendPositions } from "./positions";
import { TrendChart } from "./TrendChart";
import { defaultOptions, TrendSettings } from "./TrendSettings";
import { fullDraws } from "./trendFigures";

/**
 * Drops the types without chart titles, so the fallback to the first lottery can't land on one
 * that has nothing to draw.
 */
const charted = (lotteries: readonly LotteryItem[]) =>
  lotteries.filter(({ lotteryTypeCode }) => trendPositions(lotteryTypeCode).length > 0);

/** The lottery with this code, or the first one. */
const lotteryOf = (lotteries: readonly LotteryItem[], code: string | undefined) =>
  lotteries.find(({ lotteryCode }) => lotteryCode === code) ?? lotteries[0];

/**
 * Awaits the list before resolving the code: without a code from the route, the first charted
 * lottery of that list decides what is asked for.
 */
async function loadDraws(code: string | undefined) {
  const lottery = lotteryOf(charted(await dispatch(getLotteryList())), code);
  // With no lottery to chart there is no code to send, so the request is left out and the result
  // is an empty list.
  if (!lottery) return [];
  const { lotteryCode } = lottery;
  // Asks for 100 periods whatever limit is set, as that is the largest choice in the settings.
  // Another limit then only cuts the loaded list anew.
  return dataOf(await ApigetLatelyDrawedPeriods({ lotteryCode, limit: 100 }))?.list ?? [];
}

/** How the numbers of a lottery have come and stayed away, position by position. */
export function Trend({ route }: ScreenProps<"Trend">) {
  const { back, lotteryCode } = route.params ?? {};
  const theme = useTheme();
  const lotteries = charted(useAppSelector((state) => state.Lottery.lotteryList));
  // May stay undefined; lotteryOf then stands in with the first lottery.
  const [code, setCode] = useState(lotteryCode);
  // Index into the titles of trendPositions, and equally into the comma-separated numbers of a
  // draw.
  const [position, setPosition] = useState(0);
  const [picking, setPicking] = useState(false);
  const [options, setOptions] = useState(defaultOptions);
  // What is changed in the dialog counts from its "确定" on.
  const [draft, setDraft] = useState(defaultOptions);
  const [setting, setSetting] = useState(false);
  // The options are no part of the question, since they change how the draws are shown and not
  // which are fetched.
  const draws = usePage({ question: code, load: loadDraws });
  useWatch(draws);
  useFreshBalance();

  // The position goes back to 0 because types differ in length: the tenth tab of PK10 would point
  // past the three positions of K3.
  const show = (chosen: string | undefined) => {
    setCode(chosen);
    setPosition(0);
    setPicking(false);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever opens the screen again names another lottery
  useEffect(() => show(lotteryCode), [lotteryCode]);

  const lottery = lotteryOf(lotteries, code);
  const type = lottery?.lotteryTypeCode ?? "";
  // The limit counts full draws. If 2 of 100 loaded periods have no numbers yet, a limit of 100
  // gives 98 rows, while a limit of 30 still gives 30.
  const periods = fullDraws(draws.data ?? [], type, options.limit);
  // A pressed tab is marked at once, before its chart is drawn.
  const shownPosition = useDeferredValue(position);
  return (
    <PageView
      content="normal"
      appBackgroundColor={theme.bgeee}
      left={back ? <BackButton /> : null}
      center={
        <LotteryTitle
          name={lottery?.lotteryName ?? "走势"}
          open={picking}
          onPress={() => setPicking(!picking)}
        />
      }
      right={<HeaderTextButton testID="set-trend" title="设置" onPress={() => setSetting(true)} />}
    >
      {draws.pageState === 1 ? <LoadingView /> : null}
      {draws.pageState === 3 ? <RetryView onPress={draws.retry} /> : null}
      {draws.pageState === 2 && periods.length === 0 ? <EmptyText /> : null}
      {draws.pageState === 2 && periods.length > 0 ? (
        <>
          <TabBar
            tabs={trendPositions(type).map((title) => ({ key: title, title }))}
            selected={position}
            onSelect={setPosition}
            look={{ ...tabLook(theme), fitTitles: true }}
          />
          <View style={styles.chart}>
            <TrendChart
              key={shownPosition}
              periods={periods}
              lotteryTypeCode={type}
              position={shownPosition}
              options={options}
            />
          </View>
        </>
      ) : null}
      {picking ? (
        <LotteryPicker
          lotteries={lotteries}
          selected={lottery?.lotteryCode ?? ""}
          select={(chosen) => {
            // Choosing the same code again changes no state and so asks no new question; the
            // reload has to be explicit. If the code was undefined, picking the first lottery does
            // change it.
            if (chosen === code) draws.reload();
            show(chosen);
          }}
          close={() => setPicking(false)}
        />
      ) : null}
      <TrendSettings
        visible={setting}
        options={draft}
        onChange={setDraft}
        onConfirm={() => {
          setOptions(draft);
          setSetting(false);
        }}
        close={() => setSetting(false)}
      />
    </PageView>
  );
}

const styles = StyleSheet.create({
  chart: { flex: 1 },
});
