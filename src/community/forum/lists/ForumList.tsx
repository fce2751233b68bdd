/*
 * Shows the forum of one lottery as tabs, which are made from the areas the server lists. The
 * lottery comes from useLotteryChoice, the tab from a key held here, and both go down to
 * ForumTabPage, which turns them into the query of its list. Picking a lottery clears the tab key
 * and builds the tab pages anew.
 */
import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";
import { isOff } from "@/common/logic/isOn";
import { TabPages } from "@/common/ui/TabPages";
import { usePage } from "@/common/ui/usePage";
import { type ForumTab, forumTabs, tabPlace } from "@/domain/forum/forumTabs";
import { freshFor } from "@/domain/forum/freshFor";
import { LogInFirst } from "@/domain/forum/LogInFirst";
import { PostList } from "@/domain/forum/PostList";
import { usePostList } from "@/domain/forum/usePostList";
import { useRunningClock } from "@/domain/periods/serverClock";
import { ApiForumAreaAll } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useIsLoggedIn, useMember } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import type { ScreenProps, TabScreenProps } from "@/shell/routes";
import { whiteTabLook } from "@/shell/ui/tabLook";
import { useTheme } from "@/store/config/theme";
import { useLotteryChoice } from "./useLotteryChoice";

const loadTabs = async () => forumTabs(dataOf(await ApiForumAreaAll()) ?? []);

/** The posts about one lottery, by area, and the member's own. */
export function ForumList({ route, isBottomIndex }: ScreenProps<"ForumList"> & TabScreenProps) {
  // As a bottom tab the screen gets back = false by default and so no left button; a back given in
  // the route wins over that.
  const { back = !isBottomIndex, lotteryCode: first, tabKey } = route.params ?? {};
  const theme = useTheme();
  const { data: tabs = [], pageState, retry } = usePage({ load: loadTabs });
  // A key and not an index, because it may come with the route before the tabs are loaded;
  // tabPlace finds its place on each render.
  const [chosen, setChosen] = useState<string | number | undefined>(tabKey);
  const lottery = useLotteryChoice(first, "论坛", () => setChosen(undefined));
  useRunningClock(useIsFocused());
  // The lottery code as key makes React discard the old tab pages, with their state, when another
  // lottery is picked.
  return (
    <PageView
      content="normal"
      left={isOff(back) ? null : undefined}
      center={lottery.title}
      pageLoadingState={pageState}
      reloadHandle={retry}
    >
      <TabPages
        key={lottery.lotteryCode}
        tabs={tabs}
        selected={tabPlace(tabs, chosen)}
        onSelect={(place) => setChosen(tabs[place]?.key)}
        look={{ ...whiteTabLook(theme), fitTitles: true }}
        renderPage={(tab) => <ForumTabPage tab={tab} lotteryCode={lottery.lotteryCode} />}
      />
      {lottery.picker}
    </PageView>
  );
}

function ForumTabPage({ tab, lotteryCode }: { tab: ForumTab; lotteryCode: string }) {
  const isLoggedIn = useIsLoggedIn();
  const member = useMember();
  const posts = usePostList({
    ask: tab.ask,
    query: { type: 0, areaId: tab.areaId, lotteryCode },
    pageSize: tab.pageSize,
    owner: tab.isPersonal ? member : undefined,
    // Under other tabs a list is put away: it stands where it was when the member comes back to it.
    keepsFresh: tab.isPersonal ? undefined : freshFor,
    isPart: tab.isPersonal,
  });
  // This return has to stay below usePostList: React needs the same hooks on every render, also
  // when the login changes.
  if (tab.isPersonal && !isLoggedIn) {
    return <LogInFirst />;
  }
  return <PostList posts={posts} showsReview={tab.showsReview} />;
}
