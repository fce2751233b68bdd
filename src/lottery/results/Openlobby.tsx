/*
 * Lists the newest draw of each lottery under tabs, and opens a lottery's earlier draws on a
 * press. Loading fetches the draws and has the store renew its lottery list; the tabs are then
 * built from the store and the configuration. Every tab shows the same loaded draws, narrowed by
 * its own `holds` test, so changing tabs asks the server for nothing here.
 */
import { useState } from "react";
import { FlatList, StyleSheet } from "react-native";
import { EmptyText } from "@/common/ui/EmptyText";
import { Screen } from "@/common/ui/Screen";
import { TabPages } from "@/common/ui/TabPages";
import { usePage } from "@/common/ui/usePage";
import { useWatch } from "@/common/ui/useWatch";
import { ApigetNewestDrawedPeriods, type NewestDraw } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { BackButton } from "@/shell/header/BackButton";
import { useFreshBalance } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { tabLook } from "@/shell/ui/tabLook";
import { dispatch, useAppSelector } from "@/store";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { getLotteryList } from "@/store/lottery/operations";
import { ResultRow } from "./ResultRow";
import { resultTabs } from "./resultTabs";

/**
 * Both requests run side by side, and the page waits for both. Only the draws are returned,
 * because the lottery list reaches the screen through the store. If either promise rejects, the
 * whole load does.
 */
async function loadResults(): Promise<readonly NewestDraw[]> {
  const [results] = await Promise.all([ApigetNewestDrawedPeriods(), dispatch(getLotteryList())]);
  // A reply without data counts as an empty list, so the tabs show their empty text.
  return dataOf(results) ?? [];
}

/** The latest result of every lottery. Each leads to the lottery's earlier draws. */
export function Openlobby({ route }: ScreenProps<"Openlobby">) {
  const theme = useTheme();
  const words = useTranslateText();
  const style = useAppSelector((state) => state.App.serviceConfig.lottery_type_show_style);
  const types = useAppSelector((state) => state.Lottery.lotteryTypeSet);
  const lotteries = useAppSelector((state) => state.Lottery.lotteryList);
  const renames = useConfig("account_type_config").lottery_config;
  // The tab is remembered by key and not by position, because the tabs can change when the store
  // or the configuration does. If the key is no longer among them, `findIndex` gives -1 and
  // `Math.max` turns that into 0, the first tab.
  const [chosen, setChosen] = useState("all");
  useFreshBalance();
  const results = usePage({ load: loadResults });
  useWatch(results);

  // Built anew at each render, so a changed lottery list or a renamed type shows without a reload.
  const tabs = resultTabs({ style, types, lotteries, renames });
  return (
    <PageView
      title={`${words.drawLottery2.name}大厅`}
      content="normal"
      appBackgroundColor={theme.bgeee}
      left={route.params?.back ? <BackButton /> : null}
      pageLoadingState={results.pageState}
      reloadHandle={results.retry}
    >
      <TabPages
        tabs={tabs}
        selected={Math.max(
          0,
          tabs.findIndex(({ key }) => key === chosen),
        )}
        onSelect={(position) => setChosen(tabs[position]?.key ?? "all")}
        look={tabLook(theme)}
        preload={1}
        renderPage={(tab) => (
          <FlatList
            testID={`results-${tab.key}`}
            data={results.data?.filter(tab.holds)}
            keyExtractor={({ lotteryCode }) => lotteryCode}
            renderItem={({ item }) => <Result draw={item} />}
            contentContainerStyle={styles.list}
            ListEmptyComponent={<EmptyText />}
            windowSize={5}
          />
        )}
      />
    </PageView>
  );
}

/**
 * A component of its own because it calls the hook `useTheme`, which may not be called from the
 * plain `renderItem` function.
 */
function Result({ draw }: { draw: NewestDraw }) {
  // A draw carries the fields of its lottery as well as those of its period, so the same object
  // serves as `lottery` and `period` below. These three are what the records screen needs for its
  // title, its request and the look of its rows.
  const { lotteryCode, lotteryTypeCode, lotteryName } = draw;
  return (
    <ResultRow
      lottery={draw}
      period={draw}
      numberColor={useTheme().text757575}
      onPress={() =>
        NavigationUtil.goPage("OpenRecords", { lotteryCode, lotteryTypeCode, lotteryName })
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: Screen.width(10) },
});
