/*
 * Shows two paged lists of members in tabs, each filled from its own request. An unfollow leaves
 * the row on the screen and only marks it, while the server's list gets shorter. MemberList
 * therefore counts the unfollows and lets pagesToAsk reach back for the authors who have moved to
 * earlier pages. The count starts again whenever page 1 is loaded.
 */
import { useRef, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { isOff } from "@/common/logic/isOn";
import { secondTapOver } from "@/common/logic/timing";
import { RT } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { TabPages } from "@/common/ui/TabPages";
import { Text } from "@/common/ui/Text";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { usePagedList } from "@/common/ui/usePagedList";
import { useScreenReturn } from "@/common/ui/useReturn";
import { changeFollow } from "@/domain/forum/follows";
import { forumFooter, withVisibleReload } from "@/domain/forum/PostList";
import { ApiForumFansLikeList, ApiForumFansList, type ForumMember } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useMember } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { PagedList } from "@/shell/ui/PagedList";
import { Portrait } from "@/shell/ui/Portrait";
import { whiteTabLook } from "@/shell/ui/tabLook";
import { useTheme } from "@/store/config/theme";
import { pagesToAsk } from "./followedPages";

/**
 * The order matters: ForumLikeList picks the start tab by its index, 1 for "fans". The key "like"
 * is what gives a row its follow button.
 */
const tabs = [
  { key: "like", title: "我的关注", ask: ApiForumFansLikeList },
  { key: "fans", title: "我的粉丝", ask: ApiForumFansList },
];
type Tab = (typeof tabs)[number];

/** An author stays in the list after an unfollow, so that a slip is mended with one tap. */
type Row = ForumMember & { unLike?: boolean };

/** The authors whom the member follows, and those who follow the member. */
export function ForumLikeList({ route }: ScreenProps<"ForumLikeList">) {
  const { back, type } = route.params ?? {};
  const theme = useTheme();
  // The route's type counts on the first render only; after that the taps on the tabs decide.
  const [selected, setSelected] = useState(type === "fans" ? 1 : 0);
  return (
    <PageView title="我的关注/粉丝" content="normal" left={isOff(back) ? null : undefined}>
      <TabPages
        tabs={tabs}
        selected={selected}
        onSelect={setSelected}
        look={{ ...whiteTabLook(theme), shareBar: true }}
        renderPage={(tab) => <MemberList tab={tab} />}
      />
    </PageView>
  );
}

function MemberList({ tab }: { tab: Tab }) {
  const { memberAccount } = useMember();
  // Kept in refs, as neither number is drawn: a change needs no new render, and the next load
  // reads the latest value.
  const pageSize = useRef(20);
  // Following someone again does not lower this count; a count that is too high only widens the
  // span of pages asked for.
  const unfollowed = useRef(0);
  const members = usePagedList<Row, string | undefined>({
    filter: memberAccount,
    load: async (page) => {
      if (page === 1) unfollowed.current = 0;
      // Read once, so that all pages of one load are cut to the same size.
      const limit = pageSize.current;
      // With page 3, a limit of 20 and 5 unfollowed, pagesToAsk goes back by one page and gives 2
      // and 3. Promise.all keeps that order, and one failed request fails the whole load.
      const answers = await Promise.all(
        pagesToAsk(page, limit, unfollowed.current).map(async (one) =>
          dataOf(await tab.ask({ limit, page: one })),
        ),
      );
      // pagesToAsk ends with the page itself, so the last answer is the one that tells whether
      // more follows.
      const last = answers.at(-1);
      // A missing or zero pageSize keeps the size that was asked for.
      pageSize.current = Number(last?.pageSize) || limit;
      // Only a full page has another one behind it.
      const hasMore = (last?.list?.length ?? 0) >= limit;
      // With a limit of 20, page 2 with 20 rows gives a total of 3, and with 12 rows a total of 2.
      // If the final page happens to be full, one more load is made, which finds nothing new at
      // the end.
      return {
        list: answers.flatMap((answer) => answer?.list ?? []),
        totalPage: page + Number(hasMore),
      };
    },
    // Rows need a firm identity here, since a load that reaches back brings some of them a second
    // time.
    keyOf: ({ memberId }) => memberId,
    enabled: Boolean(memberAccount),
  });

  // A post of theirs also offers to follow them, or to stop it.
  useScreenReturn(members.refreshQuietly);

  const follow = async ({ memberId }: Row, follows: boolean) => {
    // Without success nothing is counted, marked or announced, so the row keeps matching the
    // server.
    if (!(await changeFollow(memberId, follows))) return;
    if (!follows) unfollowed.current += 1;
    // Only the row concerned becomes a new object. Its unLike flag turns the button round: a row
    // without the flag counts as followed, and the next press after an unfollow calls follow with
    // true.
    members.changeItems((one) => (one.memberId === memberId ? { ...one, unLike: !follows } : one));
    RT.toast(follows ? "关注成功" : "取消关注成功");
    // The promise given to useBusyPress settles only after this wait.
    await secondTapOver();
  };
  return (
    <PagedList
      list={withVisibleReload(members)}
      keyExtractor={({ memberId }) => String(memberId)}
      footerTexts={forumFooter}
      renderItem={({ item }) => (
        <TouchableOpacity
          testID="forum-member"
          activeOpacity={0.7}
          style={styles.row}
          onPress={() =>
            NavigationUtil.goPage("ForumTopList", { type: 0, memberId: item.memberId })
          }
        >
          <Portrait path={item.headIcon} size={Screen.width(80)} />
          <Text numberOfLines={1} style={styles.name}>
            {item.nickName}
          </Text>
          {tab.key === "like" ? (
            <FollowButton
              isFollowed={!item.unLike}
              press={() => follow(item, item.unLike === true)}
            />
          ) : null}
        </TouchableOpacity>
      )}
    />
  );
}

function FollowButton({ isFollowed, press }: { isFollowed: boolean; press: () => Promise<void> }) {
  const { themeColor } = useTheme();
  const [run, isBusy] = useBusyPress(press);
  return (
    <View style={styles.follow}>
      <LoadingButton
        testID="follow-author"
        title={isFollowed ? "取消关注" : "关注"}
        loading={isBusy}
        containerStyle={[styles.button, { borderColor: themeColor }]}
        textStyle={[styles.buttonText, { color: themeColor }]}
        onClick={run}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    padding: Screen.width(24),
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
    backgroundColor: "#fff",
  },
  name: { flex: 1, marginHorizontal: Screen.width(20), color: "#333", fontSize: Screen.size(30) },
  follow: { width: Screen.width(150) },
  button: {
    height: Screen.width(56),
    borderWidth: 1,
    borderRadius: Screen.width(28),
    backgroundColor: "transparent",
  },
  buttonText: { fontSize: Screen.size(24) },
});
