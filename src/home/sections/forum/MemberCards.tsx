/*
 * Shows the member's totals in the forum as a row of cards: authors followed, fans and, where the
 * service config turns it on, tips. Each card is a constant with its own words, request and target
 * page, so the same two components draw them all. MemberCard lays a card out and opens its page,
 * while Total does the asking and decides between a hint, a spinner, a failure, the words for
 * nothing and the number.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { tipCount } from "@/domain/forum/tipCount";
import {
  ApiForumFansLikeList,
  ApiForumFansList,
  ApiForumPostTipUserList,
  type TipPage,
} from "@/net/catalogue";
import { ofThisLogin } from "@/net/login";
import { dataOf } from "@/net/reply";
import type { Answer } from "@/net/types";
import { useMember } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { TipRecord } from "@/shell/routes";
import { useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { isGuest, isTrial } from "@/store/member";

interface Card {
  /**
   * Serves as the React key in the row and as the end of the test id, so it must differ from card
   * to card.
   */
  name: string;
  icon: string;
  title: string;
  unit: string;
  /**
   * Shown in place of the number when the total is zero or absent.
   */
  none: string;
  /** Asks for one record, for the sake of the total that comes with it. */
  ask: () => Promise<Answer<Pick<TipPage, "totalCount" | "total" | "count">>>;
  open: () => void;
}

const follows: Card = {
  name: "follows",
  icon: "people",
  title: "我的关注",
  unit: "人",
  none: "您还没有关注的作者",
  ask: () => ApiForumFansLikeList({ limit: 1, page: 1 }),
  open: () => NavigationUtil.goPage("ForumLikeList"),
};
const fans: Card = {
  name: "fans",
  icon: "heart",
  title: "我的粉丝",
  unit: "人",
  none: "您还没有粉丝",
  ask: () => ApiForumFansList({ limit: 1, page: 1 }),
  // Opens the same page as the follows card; the type parameter is what tells the two apart.
  open: () => NavigationUtil.goPage("ForumLikeList", { type: "fans" }),
};
const tips: Card = {
  name: "tips",
  icon: "gift",
  title: "打赏记录",
  unit: "条",
  none: "暂无打赏记录",
  // This request names its page length pageSize, where the two above use limit.
  ask: () => ApiForumPostTipUserList({ page: 1, pageSize: 1 }),
  open: () => NavigationUtil.goPage(TipRecord),
};

/** What the member has in the forum, whichever lottery is chosen. */
export function MemberCards() {
  // While this is off the tips card isn't mounted, so its total isn't asked for either.
  const hasTips = useAppSelector((state) => isOn(state.App.serviceConfig.forum_post_is_tip));
  return (
    <View style={styles.cards}>
      {(hasTips ? [follows, fans, tips] : [follows, fans]).map((card) => (
        <MemberCard key={card.name} card={card} />
      ))}
    </View>
  );
}

function MemberCard({ card }: { card: Card }) {
  const { themeColor } = useTheme();
  // The body has a fixed height, so a card doesn't change its size when the spinner gives way to a
  // number or to words on two lines.
  return (
    <TouchableOpacity testID={`forum-${card.name}`} style={styles.card} onPress={card.open}>
      <View style={styles.head}>
        <Icon name={card.icon} size={Screen.width(30)} color={themeColor} />
        <Text numberOfLines={1} style={styles.title}>
          {card.title}
        </Text>
        <Icon name="jiantou-right" size={Screen.width(22)} color={themeColor} />
      </View>
      <View style={styles.body}>
        <Total card={card} />
      </View>
    </TouchableOpacity>
  );
}

function Total({ card }: { card: Card }) {
  const { themeColor } = useTheme();
  const guest = useAppSelector(({ User }) => isGuest(User));
  const trial = useAppSelector(({ User }) => isTrial(User));
  const { memberAccount } = useMember();
  // The account is the question, so a change of account asks anew. The card needs no part in it,
  // since each card mounts a Total of its own. Guests, trial accounts and a member whose account
  // isn't known yet send no request.
  const total = usePage({
    question: memberAccount,
    // The answer is unpacked by dataOf and boiled down to one count by tipCount, all within the
    // function given to ofThisLogin, so what the page holds is the count and not the record.
    load: () => ofThisLogin(async () => tipCount(dataOf(await card.ask()))),
    enabled: Boolean(memberAccount) && !guest && !trial,
    reload: "focus",
  });
  // Guests and trial accounts must be dealt with before the page state is read: their request is
  // switched off, so that state says nothing about them.
  if (guest) return <Text style={styles.words}>请登录后查看</Text>;
  if (trial) return <Text style={styles.words}>{"当前为试玩账号\n注册后查看"}</Text>;
  if (total.pageState === 1) return <ActivityIndicator size="small" color={themeColor} />;
  if (total.pageState === 3) return <Text style={styles.words}>加载失败</Text>;
  // Catches 0 as well as a missing count, so a member without fans reads a sentence instead of 0人.
  // A count of 12 goes on to the text below and reads 12人.
  if (!total.data) return <Text style={styles.words}>{card.none}</Text>;
  return (
    <Text numberOfLines={1} style={styles.words}>
      <Text style={[styles.total, { color: themeColor }]}>{total.data}</Text>
      {card.unit}
    </Text>
  );
}

const styles = StyleSheet.create({
  cards: {
    padding: Screen.width(24),
    flexDirection: "row",
    columnGap: Screen.width(16),
    backgroundColor: "#fff",
  },
  card: {
    flex: 1,
    padding: Screen.width(16),
    rowGap: Screen.width(12),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff3f2",
  },
  head: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(6) },
  title: { flex: 1, color: "#333", fontSize: Screen.size(26), fontWeight: "bold" },
  body: { height: Screen.width(72), alignItems: "center", justifyContent: "center" },
  words: { color: quietText, fontSize: Screen.size(22), textAlign: "center" },
  total: { fontSize: Screen.size(44), fontWeight: "bold" },
});
