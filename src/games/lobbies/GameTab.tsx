import { usePage } from "@/common/ui/usePage";
import { HomeGameTabs } from "@/domain/games/HomeGameTabs";
import { PageView } from "@/shell/PageView";
import { dispatch } from "@/store";
import { useTheme } from "@/store/config/theme";
import { getPlatformList } from "@/store/dsf/operations";
import { getLotteryList } from "@/store/lottery/operations";

const loadLists = () => Promise.all([dispatch(getPlatformList()), dispatch(getLotteryList())]);

/** Every kind of game in one place, lotteries among them. */
export function GameTab() {
  const { pageState, retry } = usePage({ load: loadLists });
  const { isDark, bg2 } = useTheme();
  return (
    <PageView
      title="游戏大厅"
      content="normal"
      bottomColor={isDark ? bg2 : undefined}
      left={null}
      // The lists are mostly there already: a spinner would only flash.
      pageLoadingState={pageState === 3 ? 3 : 2}
      reloadHandle={retry}
    >
      {pageState === 2 ? <HomeGameTabs /> : null}
    </PageView>
  );
}
