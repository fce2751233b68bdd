/*
 * Shows the posts about the chosen lottery under tabs for the areas and for what is the member's
 * own. The tabs are loaded first; the chosen one then decides what usePostList asks for and
 * whether a login is needed. The choice is kept in the shared forum state for each lottery, so
 * going back to a lottery finds its tab again. Below the tabs stands one of three things: a
 * request to log in, an invitation to write, or the rows with their foot.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { LoadingView } from "@/common/ui/LoadingView";
import { Screen } from "@/common/ui/Screen";
import { TabBar } from "@/common/ui/TabBar";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { type ForumTab, forumTabs, tabPlace } from "@/domain/forum/forumTabs";
import { freshFor } from "@/domain/forum/freshFor";
import { LogInFirst } from "@/domain/forum/LogInFirst";
import { PostRow } from "@/domain/forum/PostRow";
import { usePostList } from "@/domain/forum/usePostList";
import { ApiForumAreaAll } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useIsLoggedIn, useMember } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { RetryView } from "@/shell/ui/RetryView";
import { whiteTabLook } from "@/shell/ui/tabLook";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { ForumSection, SectionFoot } from "./ForumSection";
import { forumState, useForumLottery, useForumState, writePost } from "./forumState";

/**
 * A reply without data still gives the tabs that forumTabs makes from no areas.
 */
const loadTabs = async () => forumTabs(dataOf(await ApiForumAreaAll()) ?? []);
/**
 * Stands in while no tabs are loaded, since the hooks below need a tab on each draw. The cast
 * further down relies on forumTabs giving at least one for an empty list.
 */
const [all] = forumTabs([]);

interface HallProps {
  colour: string;
  moreText: string;
}

/** What members write about the chosen lottery, by area, and what belongs to the member. */
export function Hall({ colour, moreText }: HallProps) {
  const theme = useTheme();
  const { lotteryCode } = useForumLottery().lottery;
  const { data: tabs = [], pageState, retry } = usePage({ load: loadTabs });
  // The key is remembered rather than the place, and tabPlace looks it up among the tabs as they
  // are now.
  const chosen = useForumState((state) => state.tabs[lotteryCode]?.key);
  const place = tabPlace(tabs, chosen);
  const tab = tabs[place] ?? (all as ForumTab);
  const member = useMember();
  // A hook, so it is called even while the tabs load or the login is asked for. The member is
  // named as owner for personal tabs alone; the other lists do not depend on who is logged in.
  const posts = usePostList({
    name: tab.key,
    ask: tab.ask,
    query: { type: 0, areaId: tab.areaId, lotteryCode },
    pageSize: useConfig("forum_config").homeListLimit,
    owner: tab.isPersonal ? member : undefined,
    isPart: true,
    keepsFresh: freshFor,
  });
  const isGuest = !useIsLoggedIn();
  // A guest can read the area tabs but not the personal ones.
  const isClosed = tab.isPersonal && isGuest;

  // Setting tabs replaces the whole map, so the other lotteries' choices are copied first: { A: x
  // } with y chosen for B becomes { A: x, B: y }.
  const choose = (next: number) => {
    const { tabs: others } = forumState.get();
    forumState.set({ tabs: { ...others, [lotteryCode]: tabs[next] } });
  };
  // Without a list the title bar has no reload sign; there is nothing to reload before the tabs
  // are there or for a guest on a personal tab.
  return (
    <ForumSection
      name="hall"
      title="社区大厅"
      colour={colour}
      list={isClosed || pageState !== 2 ? undefined : posts}
    >
      {pageState === 1 ? <LoadingView containerStyle={styles.waiting} /> : null}
      {pageState === 3 ? (
        <View style={styles.waiting}>
          <RetryView tryTips="加载失败, 请点击重试" tips="" onPress={retry} />
        </View>
      ) : null}
      {pageState === 2 ? (
        <>
          <TabBar
            tabs={tabs}
            selected={place}
            onSelect={choose}
            look={{
              ...whiteTabLook(theme),
              fitTitles: true,
              mark: { color: colour, height: 6, width: 60, rounded: true },
            }}
          />
          {isClosed ? (
            <LogInFirst />
          ) : tab.showsReview && posts.footer === 2 && posts.items.length === 0 ? (
            <WriteFirst write={() => writePost(lotteryCode)} />
          ) : (
            <>
              {posts.items.map((post) => (
                <PostRow key={post.postId} post={post} showsReview={tab.showsReview} />
              ))}
              <SectionFoot
                list={posts}
                moreText={moreText}
                empty="没有更多数据了"
                more={() => NavigationUtil.goPage("ForumList", { lotteryCode, tabKey: tab.key })}
              />
            </>
          )}
        </>
      ) : null}
    </ForumSection>
  );
}

/** In place of the posts of a member who has none. */
function WriteFirst({ write }: { write: () => void }) {
  // The parent shows this only when the list has settled empty on a tab that shows reviews; while
  // loading or after a failure SectionFoot speaks instead.
  const { themeColor } = useTheme();
  return (
    <TouchableOpacity testID="forum-write" style={styles.write} onPress={write}>
      <Icon name="create-outline" size={Screen.width(120)} color="#bbb" />
      <Text style={styles.writeText}>空空哒，快去发条动态吧</Text>
      <Text style={[styles.writeText, { color: themeColor }]}>{"去发帖>>"}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  waiting: { height: Screen.width(400) },
  write: { paddingVertical: Screen.width(60), alignItems: "center", rowGap: Screen.width(16) },
  writeText: { color: quietText, fontSize: Screen.size(28) },
});
