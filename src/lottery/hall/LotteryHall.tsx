/*
 * Shows the hall as a row of tabs with a page of lotteries under each. The tabs come from a page
 * load, the look from the operator's template, and the chosen tab is remembered by its key. Two
 * loads, the tabs and the periods, share one loading state and one reload.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { TabPages } from "@/common/ui/TabPages";
import { usePage } from "@/common/ui/usePage";
import { useLivePeriods } from "@/domain/periods/livePeriods";
import { BackButton } from "@/shell/header/BackButton";
import { useFreshBalance } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { dispatch } from "@/store";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { getLotteryGroup, type LotterySectionKey } from "@/store/lottery/lists";
import { getAllLotteryList, getLotteryList, usePeriodsState } from "@/store/lottery/operations";
import { HallPage } from "./HallPage";
import { hallLook } from "./hallLooks";

/**
 * Adds the key and title that the tab bar needs to the section key that HallPage looks its
 * lotteries up with.
 */
type HallTab = LotterySectionKey & { key: string; title: string };

/** Every lottery, then one tab for each type or group of the operator. */
async function loadTabs(): Promise<HallTab[]> {
  // Awaited before the groups are read: getLotteryGroup is not handed the list, and a failed
  // request ends the load here.
  await dispatch(getLotteryList());
  return [{ key: "all", title: "全部彩种" }, ...getLotteryGroup(undefined, 1)];
}

/** All lotteries with their latest results, and how long bets are taken. */
export function LotteryHall({ route }: ScreenProps<"LotteryHall">) {
  const { back, lotteryTypeCode } = route.params ?? {};
  const theme = useTheme();
  const buyLottery = useTranslateText().buyLottery.name;
  const look = hallLook(useConfig("app_config").template?.lottery);
  const periodsState = usePeriodsState();
  const { data: tabs = [], pageState, retry } = usePage({ load: loadTabs });
  const [chosen, setChosen] = useState(lotteryTypeCode);
  const focused = useIsFocused();
  useFreshBalance();
  useLivePeriods(focused);

  // Whoever comes back finds the tab that the hall was opened for.
  useEffect(() => {
    if (focused && tabs.some(({ key }) => key === lotteryTypeCode)) setChosen(lotteryTypeCode);
  }, [focused, tabs, lotteryTypeCode]);

  const reload = () => {
    // Retries just the load that has not reached state 2, so a failure of one does not fetch the
    // other again. The empty catch keeps a failed periods request from becoming an unhandled
    // rejection.
    if (pageState !== 2) retry();
    if (periodsState !== 2) dispatch(getAllLotteryList()).catch(() => undefined);
  };
  // Gives -1 while the tabs load, or when the chosen key is missing or unknown; Math.max below
  // turns that into 0, the tab 全部彩种.
  const selected = tabs.findIndex(({ key }) => key === chosen);
  return (
    <PageView
      title={`${look.title ?? buyLottery}大厅`}
      content="normal"
      appBackgroundColor={look.background?.(theme)}
      left={back ? <BackButton /> : null}
      pageLoadingState={pageState === 2 ? periodsState : pageState}
      reloadHandle={reload}
    >
      <TabPages
        tabs={tabs}
        selected={Math.max(0, selected)}
        onSelect={(position) => setChosen(tabs[position]?.key)}
        look={look.tabs(theme)}
        preload={look.preload}
        renderPage={(tab) => <HallPage tab={tab} />}
      />
    </PageView>
  );
}
