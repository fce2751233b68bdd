import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { usePage } from "@/common/ui/usePage";
import { useLivePeriods } from "@/domain/periods/livePeriods";
import { BackButton } from "@/shell/header/BackButton";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { dispatch, useAppSelector } from "@/store";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { getLotteryGroup, type LotterySectionKey } from "@/store/lottery/lists";
import { getLotteryList } from "@/store/lottery/operations";
import { getUserBalanceThrottle } from "@/store/user/operations";
import { HallPage } from "./HallPage";
import { hallLook } from "./hallLooks";
import { TabPages } from "./TabPages";

type HallTab = LotterySectionKey & { key: string; title: string };

/** Every lottery, then one tab for each type or group of the operator. */
async function loadTabs(): Promise<HallTab[]> {
  await dispatch(getLotteryList());
  return [{ key: "all", title: "全部彩种" }, ...getLotteryGroup(undefined, 1)];
}

/** All lotteries with their latest results, and how long bets are taken. */
export function LotteryHall({ route }: ScreenProps<"LotteryHall">) {
  const { back, lotteryTypeCode } = route.params ?? {};
  const theme = useTheme();
  const buyLottery = useTranslateText().buyLottery.name;
  const look = hallLook(useConfig("app_config").template?.lottery);
  const hasPeriods = useAppSelector((state) => state.Lottery.lotteryLatelyLpVo.length > 0);
  const { data: tabs = [], pageState, retry } = usePage({ load: loadTabs });
  const [chosen, setChosen] = useState(lotteryTypeCode);
  const focused = useIsFocused();
  useLivePeriods(focused);

  useEffect(() => {
    if (focused) dispatch(getUserBalanceThrottle());
  }, [focused]);
  // Whoever comes back finds the tab that the hall was opened for.
  useEffect(() => {
    if (focused && tabs.some(({ key }) => key === lotteryTypeCode)) setChosen(lotteryTypeCode);
  }, [focused, tabs, lotteryTypeCode]);

  // Without a single lottery there are no periods to wait for.
  const waiting = pageState === 2 && tabs.length > 1 && !hasPeriods;
  const selected = tabs.findIndex(({ key }) => key === chosen);
  return (
    <PageView
      title={`${look.title ?? buyLottery}大厅`}
      content="normal"
      appBackgroundColor={look.background?.(theme)}
      left={back ? <BackButton /> : null}
      pageLoadingState={waiting ? 1 : pageState}
      reloadHandle={retry}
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
