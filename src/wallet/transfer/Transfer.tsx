/*
 * Lists the platforms from the store under the main account's balance, with a search field and
 * tabs to narrow them. Both filters keep their own state, and isSearching picks which of the two
 * makes the list. Loading goes through usePage, while the rows are read from the store, so
 * platforms already there can be shown during a new load. When the member returns to the screen,
 * the balances that were known are asked for again.
 */
import { useState } from "react";
import { FlatList, StyleSheet, TouchableOpacity, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { useReturn } from "@/common/ui/useReturn";
import { getGameAccess } from "@/domain/games/gameAccess";
import { useFreshMember } from "@/domain/money/useFreshMember";
import { ApirefreshPlatformBalance } from "@/net/catalogue";
import { useBalanceText, useMember } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import type { TabScreenProps } from "@/shell/routes";
import { Portrait } from "@/shell/ui/Portrait";
import { dispatch, useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { getPlatformList, refreshPlatformBalance } from "@/store/dsf/operations";
import { PlatformRow } from "./PlatformRow";
import { type PlatformTab, platformsNamed, platformsOfTab, platformTabs } from "./platformTabs";

/** The platforms that money can be moved to, with what the member has on each. */
export function Transfer({ isBottomIndex }: TabScreenProps) {
  const { pageHeaderBgColor } = useTheme();
  const platforms = useAppSelector((state) => state.Dsf.platfromisShowTransferList);
  const tabs = platformTabs(getGameAccess());
  // The key of the tab that is open at first. It stays set during a search, so its tab remains
  // marked and a search does not lose it.
  const [tab, setTab] = useState("all");
  // Pressing a tab does not empty this text. After typing "ab" and then pressing a tab, the field
  // still reads "ab" while the list follows the tab; the next change to the text brings the search
  // back.
  const [typed, setTyped] = useState("");
  /** The filter that was used last decides. */
  const [isSearching, setIsSearching] = useState(false);

  useFreshMember();
  const list = usePage({ load: () => dispatch(getPlatformList()) });
  // What is known may be from before a game.
  useReturn(() => {
    // Platforms whose balance is null have not been looked up, so they are passed over and the
    // member can still ask by hand. With balances of null, 0 and 25, two requests go out, for the
    // second and the third.
    for (const { platformCode, balance } of platforms) {
      if (balance !== null) {
        dispatch(refreshPlatformBalance(platformCode, ApirefreshPlatformBalance));
      }
    }
  });

  // One platform in the store is enough to set the state to 2, whatever the load is doing; only an
  // empty list lets list.pageState through. The list header is passed as an element and not as an
  // inline function, because a new function on each render would count as a new component, remount
  // the search field and lose its focus. With taps persisted as handled, a row reacts to the first
  // tap even while the keyboard is open.
  return (
    <PageView
      title="额度转换"
      content="normal"
      left={isBottomIndex ? null : undefined}
      headerBgColor={pageHeaderBgColor}
      noShowColor
      barStyle="light-content"
      pageLoadingState={platforms.length > 0 ? 2 : list.pageState}
      reloadHandle={list.retry}
    >
      <FlatList
        keyboardShouldPersistTaps="handled"
        data={isSearching ? platformsNamed(typed, platforms) : platformsOfTab(tab, platforms)}
        keyExtractor={({ platformCode }) => platformCode}
        renderItem={({ item }) => <PlatformRow platform={item} />}
        ListHeaderComponent={
          <>
            <MainAccount />
            <View style={styles.filter}>
              <View style={styles.search}>
                <Icon name="U+E734" size={Screen.width(32)} color="#999" />
                <TextInput
                  testID="platform-search"
                  style={styles.field}
                  placeholder="搜索平台"
                  autoCapitalize="none"
                  autoCorrect={false}
                  value={typed}
                  onChangeText={(text) => {
                    setTyped(text);
                    // Emptying the field is a change too, so it leaves the search on, with an
                    // empty text given to platformsNamed.
                    setIsSearching(true);
                  }}
                />
              </View>
              <Tabs
                tabs={tabs}
                selected={tab}
                onSelect={(key) => {
                  setTab(key);
                  // Without this the list would go on following the search text after a tab was
                  // pressed.
                  setIsSearching(false);
                }}
              />
            </View>
          </>
        }
      />
    </PageView>
  );
}

/**
 * Reads the member and the balance through its own hooks, so Transfer has nothing to pass down to
 * it.
 */
function MainAccount() {
  const { pageHeaderBgColor, pageHeaderColor } = useTheme();
  const { headIcon } = useMember();
  const balance = useBalanceText();
  return (
    <View style={[styles.head, { backgroundColor: pageHeaderBgColor }]}>
      <Text style={[styles.headTitle, { color: pageHeaderColor }]}>我的主账户</Text>
      <View style={styles.account}>
        <Portrait path={headIcon} size={Screen.width(100)} />
        <View style={styles.accountTexts}>
          <Text style={styles.label}>可用额度</Text>
          <Text testID="central-balance" numberOfLines={1} style={styles.balance}>
            {balance}
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * Holds no selection itself: the marked tab is the one whose key equals selected, and a press only
 * reports its key. Transfer can then switch the search off in the same step.
 */
function Tabs({
  tabs,
  selected,
  onSelect,
}: {
  tabs: readonly PlatformTab[];
  selected: string;
  onSelect: (key: string) => void;
}) {
  const { themeColor } = useTheme();
  return (
    <View style={styles.tabs}>
      {tabs.map(({ key, title }) => (
        <TouchableOpacity
          key={key}
          testID={`tab-${key}`}
          style={styles.tab}
          onPress={() => onSelect(key)}
        >
          <Text
            numberOfLines={1}
            style={[
              styles.tabText,
              key === selected && [styles.selected, { borderBottomColor: themeColor }],
            ]}
          >
            {title}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * Each tab text carries a transparent bottom border of the same width as the selected one, so
 * choosing a tab colours the line without moving the text. The tabs grow from a small basis to
 * fill their line and wrap when they no longer fit.
 */
const styles = StyleSheet.create({
  head: { padding: Screen.width(24), paddingTop: Screen.width(8) },
  headTitle: { marginBottom: Screen.width(16), fontSize: Screen.size(28) },
  account: {
    flexDirection: "row",
    alignItems: "center",
    padding: Screen.width(24),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  accountTexts: { flex: 1, minWidth: 0, marginLeft: Screen.width(24) },
  label: { color: quietText, fontSize: Screen.size(26) },
  balance: {
    marginTop: Screen.width(6),
    color: "#333",
    fontSize: Screen.size(40),
    fontWeight: "bold",
  },
  filter: {
    marginVertical: Screen.width(20),
    padding: Screen.width(20),
    backgroundColor: "#fff",
  },
  search: {
    height: Screen.width(72),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: Screen.width(24),
    borderRadius: Screen.width(36),
    backgroundColor: "#f3f3f3",
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: "100%",
    marginLeft: Screen.width(12),
    paddingVertical: 0,
    color: "#333",
    fontSize: Screen.size(28),
  },
  tabs: { flexDirection: "row", flexWrap: "wrap", marginTop: Screen.width(16) },
  tab: { flexGrow: 1, flexBasis: Screen.width(90), alignItems: "center" },
  tabText: {
    paddingVertical: Screen.width(12),
    borderBottomWidth: 2,
    borderBottomColor: "transparent",
    color: "#666",
    fontSize: Screen.size(28),
  },
  selected: { color: "#333", fontWeight: "bold" },
});
