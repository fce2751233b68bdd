/*
 * Renders a two-tab screen of forum tips, one tab for those the member gave and one for those
 * received. The outer component holds only the index of the selected tab. A page for a tab runs
 * its own paged list, which asks the server for that tab's queryType and draws a card for each
 * row. Loading is enabled only while there is a member account, and a quiet refresh is hooked to
 * the member's return.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { TabPages } from "@/common/ui/TabPages";
import { Text } from "@/common/ui/Text";
import { usePagedList } from "@/common/ui/usePagedList";
import { useAppReturn } from "@/common/ui/useReturn";
import { openPost } from "@/domain/forum/openPost";
import { tipTotal } from "@/domain/forum/tipCount";
import { ApiForumPostTipUserList, type TipRecord as Tip } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { useMember } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import { PagedList } from "@/shell/ui/PagedList";
import { Portrait } from "@/shell/ui/Portrait";
import { whiteTabLook } from "@/shell/ui/tabLook";
import { useTheme } from "@/store/config/theme";

/**
 * The queryType goes into the request and tells the two directions apart. The word and colour
 * affect only the amount on the card: a received tip of 5 reads "收到￥ 5" in green.
 */
const tabs = [
  { key: "mine", title: "我的打赏", queryType: 1, word: "打赏", colour: "#E11D48" },
  { key: "received", title: "收到的打赏", queryType: 2, word: "收到", colour: "#16A34A" },
];
type Tab = (typeof tabs)[number];

/**
 * Sent with each request. With 20 rows a page, a total of 45 takes three pages: 20, 20 and 5.
 */
const pageSize = 20;

/** What the member has tipped others, and got from them. */
export function TipRecord() {
  const theme = useTheme();
  const [selected, setSelected] = useState(0);
  return (
    <PageView title="打赏记录" content="normal">
      <TabPages
        tabs={tabs}
        selected={selected}
        onSelect={setSelected}
        look={{ ...whiteTabLook(theme), shareBar: true }}
        preload={1}
        renderPage={(tab) => <Tips tab={tab} />}
      />
    </PageView>
  );
}

function Tips({ tab }: { tab: Tab }) {
  const { memberAccount } = useMember();
  // The request carries no account, so the account goes in as the filter to tell the hook whose
  // list this is.
  const tips = usePagedList({
    filter: memberAccount,
    load: async (page) => {
      const { queryType } = tab;
      const answer = dataOf(await ApiForumPostTipUserList({ page, pageSize, queryType }));
      // An unknown total becomes infinity, so that no number of loaded rows reaches it and ends
      // the list too early. A total of 0 is kept by ?? and counts as a real, empty result.
      return { list: answer?.list, totalCount: tipTotal(answer) ?? Number.POSITIVE_INFINITY };
    },
    end: "totalCount",
    // A row is known by its id and not by its position, which can shift between two page requests.
    keyOf: ({ id }) => id,
    enabled: Boolean(memberAccount),
  });
  useAppReturn(tips.refreshQuietly);
  return (
    <PagedList
      list={tips}
      empty="暂无记录"
      contentContainerStyle={styles.list}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <TipCard tip={item} tab={tab} />}
    />
  );
}

/**
 * The upper line shows the tipUser fields in both tabs; only the word and colour of the amount
 * come from the tab. The lower line shows the post and its author, and it alone reacts to a press.
 */
const TipCard = ({ tip, tab }: { tip: Tip; tab: Tab }) => (
  <View style={styles.card} testID="tip-record">
    <View style={styles.line}>
      <Portrait path={tip.tipUserIcon} size={Screen.width(76)} />
      <View style={styles.words}>
        <Text numberOfLines={1} style={styles.name}>
          {tip.tipUserAccount}
        </Text>
        <Text style={styles.small}>{tip.creationTime}</Text>
      </View>
      <Text style={[styles.amount, { color: tab.colour }]}>
        {tab.word}￥ {tip.tipAmount}
      </Text>
    </View>
    <TouchableOpacity
      testID="tipped-post"
      style={[styles.line, styles.post]}
      onPress={() => openPost(tip.postId)}
    >
      <Portrait path={tip.postUserIcon} size={Screen.width(56)} />
      <View style={styles.words}>
        <Text numberOfLines={1} style={styles.title}>
          {tip.postTitle}
        </Text>
        <Text numberOfLines={1} style={styles.small}>
          作者：{tip.postUserAccount}
        </Text>
      </View>
      <Icon name="jiantou-right" size={Screen.width(28)} color="#9CA3AF" />
    </TouchableOpacity>
  </View>
);

/**
 * The words take the free space between the portrait and what stands at the right. Together with
 * the one-line limit, this cuts a long name short instead of pushing the amount or the arrow out
 * of the card.
 */
const styles = StyleSheet.create({
  list: { padding: Screen.width(24), rowGap: Screen.width(20) },
  card: {
    padding: Screen.width(24),
    rowGap: Screen.width(20),
    borderRadius: Screen.width(16),
    backgroundColor: "#fff",
  },
  line: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(16) },
  words: { flex: 1, rowGap: Screen.width(6) },
  name: { color: "#333", fontSize: Screen.size(28) },
  small: { color: quietText, fontSize: Screen.size(22) },
  amount: { fontSize: Screen.size(28), fontWeight: "bold" },
  post: { padding: Screen.width(16), borderRadius: Screen.width(12), backgroundColor: "#f6f7f9" },
  title: { color: "#333", fontSize: Screen.size(26), fontWeight: "bold" },
});
