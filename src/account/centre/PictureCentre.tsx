/*
 * Draws the personal centre as one scrolling page: a coloured backdrop with the member and the
 * wallet, a panel of money entries that overlaps it, and a panel for each further group. The
 * page's own header is switched off, and a floating one is laid over the scroll view instead. The
 * two are joined by a single animated value, which the scroll view writes and the header reads as
 * the opacity of its ground. Entries come from useCentre, while the member and wallet parts fetch
 * what they show through their own hooks.
 */
import { colord } from "colord";
import { LinearGradient } from "expo-linear-gradient";
import { useState } from "react";
import { Animated, Platform, StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { Envelope } from "@/domain/member/Envelope";
import type { Entry } from "@/domain/member/entries";
import { Balance, Commission, RefreshMark } from "@/domain/member/Figures";
import { LevelBadge } from "@/domain/member/LevelBadge";
import { useBalanceRefresh } from "@/domain/member/useMemberRefresh";
import { PageHeader } from "@/shell/header/PageHeader";
import { TopInsetSpacer } from "@/shell/InsetFrame";
import { useIsLoggedIn, useMember } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { Portrait } from "@/shell/ui/Portrait";
import { type Theme, useTheme } from "@/store/config/theme";
import { CentreCard } from "./parts/CentreCard";
import { Entries } from "./parts/Entries";
import { HeaderTools } from "./parts/HeaderTool";
import { useCentre } from "./useCentre";

/** Of the discs behind the entries, by turns. */
const discs = ["#ff8a5c", "#4fa3f7", "#49c08a", "#f7b84b", "#9b7bf0", "#f2698a"];

/** Behind white words: a dark site's main colour is too bright for them. */
const groundOf = ({ themeColor, bg3 }: Theme): string =>
  colord(bg3).isDark() ? colord(themeColor).darken(0.2).toHex() : themeColor;

/** A picture of the member's wallet over panels of coloured entries. */
export function PictureCentre() {
  const { groups, money, occasions } = useCentre("nesama");
  const theme = useTheme();
  // The initialiser function makes the value once, on the first render. A new value on a later
  // render would cut the header off from the scroll position.
  const [scrolled] = useState(() => new Animated.Value(0));
  const panel = { ground: theme.bg3, title: theme.text333, line: theme.borderColor };
  // Each Entries counts its tiles from zero, so every panel begins with the first disc colour.
  // With six colours the seventh tile has the first one again.
  const tiles = { icon: "#fff", disc: discs, label: theme.text333 };
  // With topInset off, the page draws under the status bar, and a TopInsetSpacer has to stand both
  // in the scrolling part and in the floating header to keep them aligned. The scroll event writes
  // straight into the animated value without rendering again. The native driver can be used
  // because the value only feeds an opacity; on the web the event is handled in JavaScript. The
  // floating header comes after the scroll view so that it lies on top of it.
  return (
    <PageView showHeader={false} topInset={false} content="normal" appBackgroundColor={theme.bgeee}>
      <Animated.ScrollView
        scrollEventThrottle={32}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
          useNativeDriver: Platform.OS !== "web",
        })}
      >
        <View style={styles.top}>
          <Backdrop colour={groundOf(theme)} />
          <TopInsetSpacer />
          <Member />
          <WalletCard />
        </View>
        <View style={styles.money}>
          <CentreCard look={panel}>
            <Entries entries={money} look={tiles} inOneRow />
          </CentreCard>
        </View>
        {groups.map(({ key, title, entries }) => (
          <CentreCard key={key} title={title} look={panel}>
            <Entries entries={entries} look={tiles} />
          </CentreCard>
        ))}
      </Animated.ScrollView>
      <FloatingHeader scrolled={scrolled} occasions={occasions} />
    </PageView>
  );
}

/**
 * The gradient ends in the same colour with its lightness raised by 14 points, for example from
 * 50% to 64%. The two pale circles reach beyond the edges, and the overflow rule of the backdrop
 * cuts them off.
 */
const Backdrop = ({ colour }: { colour: string }) => (
  <View style={[StyleSheet.absoluteFill, styles.backdrop]}>
    <LinearGradient
      colors={[colour, colord(colour).lighten(0.14).toHex()]}
      style={StyleSheet.absoluteFill}
    />
    <View style={[styles.circle, styles.large]} />
    <View style={[styles.circle, styles.small]} />
  </View>
);

/** Clear while the page stands at its top, and coloured once it has moved away. */
function FloatingHeader({ scrolled, occasions }: { scrolled: Animated.Value; occasions: Entry[] }) {
  const theme = useTheme();
  // The opacity grows evenly over the first 70 points of scrolling: 35 gives 0.5 and 70 gives 1.
  // Clamping holds it at 1 further down, and at 0 when the page is pulled below its top and the
  // offset turns negative.
  const opacity = scrolled.interpolate({
    inputRange: [0, 70],
    outputRange: [0, 1],
    extrapolate: "clamp",
  });
  // Only the coloured layer fades. It is a separate view behind the header's content, so the title
  // and the tools stay fully visible at the top of the page, where PageHeader itself is
  // transparent and shows the backdrop.
  return (
    <View style={styles.header}>
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: groundOf(theme), opacity }]}
      />
      <TopInsetSpacer />
      <PageHeader
        left={null}
        center={<Text style={[styles.title, { color: theme.pageHeaderColor }]}>个人中心</Text>}
        right={<HeaderTools entries={occasions} look={{ icon: "#fff", label: "#fff" }} />}
        headerBoxStyle={styles.clear}
        noShowColor
      />
    </View>
  );
}

/**
 * The portrait is shown to guests and members alike, so its press has to choose its page by the
 * login state. The arrow appears for members only and shares that handler, which then leads to the
 * profile. The words for guests go directly to the login page.
 */
function Member() {
  const isLoggedIn = useIsLoggedIn();
  const { memberAccount, headIcon } = useMember();
  const open = () => NavigationUtil.goPage(isLoggedIn ? "PersonalInfomation" : "Login");
  return (
    <View style={styles.member}>
      <TouchableOpacity testID="portrait" onPress={open}>
        <Portrait path={headIcon} size={Screen.width(136)} style={styles.portrait} />
      </TouchableOpacity>
      {isLoggedIn ? (
        <>
          <View style={styles.about}>
            <View style={styles.line}>
              <Text numberOfLines={1} style={styles.account}>
                {memberAccount}
              </Text>
              <LevelBadge look={{ colours: ["#f7a94b", "#ee7b30"], text: "#fff" }} />
            </View>
            <View style={styles.line}>
              <Commission title="佣金:" style={styles.commission} />
              <Envelope colour="#fff" />
            </View>
          </View>
          <TouchableOpacity testID="open-profile" hitSlop={10} onPress={open}>
            <Icon name="chevron-forward" size={Screen.width(40)} color="#fff" />
          </TouchableOpacity>
        </>
      ) : (
        <TouchableOpacity
          testID="log-in"
          style={styles.about}
          onPress={() => NavigationUtil.goPage("Login")}
        >
          <Text style={styles.account}>点击登录</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

/** A press anywhere on it asks for the balance. */
function WalletCard() {
  // The hook supplies both the press handler and the state that RefreshMark shows, so the mark
  // follows the refresh started here. The amount is drawn by Balance, which gets nothing but its
  // style from this card.
  const { isRefreshing, refresh } = useBalanceRefresh();
  return (
    <TouchableOpacity testID="refresh-balance" activeOpacity={0.85} onPress={refresh}>
      <LinearGradient colors={["#3f4668", "#262b45"]} style={styles.wallet}>
        <Icon name="wallet" size={Screen.width(52)} color="#f3c98b" />
        <Text style={styles.walletTitle}>中心钱包</Text>
        <RefreshMark isRefreshing={isRefreshing} size={Screen.width(34)} colour="#f3c98b" />
        <View style={styles.amount}>
          <Text style={styles.currency}>¥</Text>
          <Balance style={styles.balance} />
        </View>
      </LinearGradient>
    </TouchableOpacity>
  );
}

/**
 * Some measures depend on each other. The top padding of 104 keeps the member clear of the
 * floating header. The bottom padding of 90 must stay larger than the 66 by which the money panel
 * is pulled up; the remaining 24 is the gap between wallet and panel. Each circle's radius is half
 * its width, 230 of 460 and 130 of 260, and has to change along with it.
 */
const styles = StyleSheet.create({
  top: { paddingTop: Screen.width(104), paddingBottom: Screen.width(90) },
  backdrop: { overflow: "hidden" },
  circle: { position: "absolute", backgroundColor: "rgba(255, 255, 255, 0.08)" },
  large: {
    width: Screen.width(460),
    height: Screen.width(460),
    borderRadius: Screen.width(230),
    top: -Screen.width(120),
    right: -Screen.width(110),
  },
  small: {
    width: Screen.width(260),
    height: Screen.width(260),
    borderRadius: Screen.width(130),
    bottom: -Screen.width(70),
    left: -Screen.width(60),
  },
  header: { position: "absolute", top: 0, left: 0, right: 0 },
  clear: { backgroundColor: "transparent" },
  title: { fontSize: Screen.size(34) },
  member: {
    paddingHorizontal: Screen.width(30),
    paddingVertical: Screen.width(20),
    flexDirection: "row",
    alignItems: "center",
  },
  portrait: { borderWidth: 2, borderColor: "#fff" },
  about: { flex: 1, marginLeft: Screen.width(24), rowGap: Screen.width(18) },
  line: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(18) },
  account: { flexShrink: 1, fontSize: Screen.size(36), fontWeight: "600", color: "#fff" },
  commission: { fontSize: Screen.size(26), color: "#fff" },
  wallet: {
    height: Screen.width(130),
    marginTop: Screen.width(16),
    marginHorizontal: Screen.width(24),
    paddingHorizontal: Screen.width(30),
    borderRadius: Screen.width(20),
    flexDirection: "row",
    alignItems: "center",
  },
  walletTitle: {
    marginHorizontal: Screen.width(16),
    fontSize: Screen.size(30),
    color: "#fff",
  },
  amount: {
    flex: 1,
    flexDirection: "row",
    alignItems: "baseline",
    justifyContent: "flex-end",
    columnGap: Screen.width(8),
  },
  currency: { fontSize: Screen.size(28), color: "#f3c98b" },
  balance: { flexShrink: 1, fontSize: Screen.size(42), fontWeight: "600", color: "#f3c98b" },
  // The first panel lies half over the picture.
  money: { marginTop: -Screen.width(66) },
});
