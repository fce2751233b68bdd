/*
 * Puts a button into a header and, on a press, drops a panel of rows over the page. The button
 * keeps just one piece of state, whether the panel is open, and hands the panel a function to
 * close it. The rows come from the side menu in the configuration, with rows for logging in or out
 * placed around them according to the login state. A configured row acts first and closes the
 * panel if its press was handled, while the login and logout rows close the panel before they act.
 */
import { LinearGradient } from "expo-linear-gradient";
import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PopView } from "@/common/overlay/PopView";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { dsfStartGame } from "@/domain/games/startGame";
import { BalanceButton } from "@/domain/member/BalanceButton";
import { leftToRight } from "@/shell/header/gradient";
import { SiteLogo } from "@/shell/header/SiteLogo";
import { appSideMenu, sideMenuAction } from "@/shell/header/sideMenu";
import { hostedPicture } from "@/shell/imageUrls";
import { openKefuUrl } from "@/shell/kefu/openKefu";
import { logOut } from "@/shell/logOut";
import { useIsLoggedIn, useMember } from "@/shell/member";
import { _navigateTo, NavigationUtil } from "@/shell/navigation";
import { dispatch, store } from "@/store";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { SideMenuEntry } from "@/store/config/types";
import { getUserBalanceThrottle } from "@/store/user/operations";

interface HomeMenuProps {
  /** The button has no word beside its drawing. */
  isBare?: boolean;
  /** The menu begins with the member's balance, and its entries have pictures. */
  showsBalance?: boolean;
}

/** A button in the header that drops the side menu under it, where members also log out. */
export function HomeMenu({ isBare = false, showsBalance = false }: HomeMenuProps) {
  const { headerColor } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  // The balance request is dispatched without waiting for an answer, so the menu opens at once
  // even on a slow connection.
  const drop = () => {
    if (showsBalance) dispatch(getUserBalanceThrottle());
    setIsOpen(true);
  };
  return (
    <>
      <TouchableOpacity testID="home-menu" style={styles.button} onPress={drop}>
        <Icon name="caidan" size={Screen.size(isBare ? 44 : 34)} color={headerColor} />
        {isBare ? null : <Text style={[styles.word, { color: headerColor }]}>菜单</Text>}
      </TouchableOpacity>
      <PopView
        visible={isOpen}
        overlayOpacity={0.3}
        KeyboardViewStyles={styles.place}
        onTouchOutside={() => setIsOpen(false)}
      >
        <Menu showsBalance={showsBalance} close={() => setIsOpen(false)} />
      </PopView>
    </>
  );
}

/**
 * A component and not a plain condition, because the slots below are built once when the module
 * loads, where no hook may run. The login state is read when the header renders, so the logo comes
 * and goes with it.
 */
const MemberLogo = () => (useIsLoggedIn() ? <SiteLogo /> : null);

/** Slots of a header: the logo once somebody is logged in, and the menu, which lets others in. */
export const menuHeaderSlots = { left: <MemberLogo />, right: <HomeMenu /> };

/** Does what an entry stands for; one for the web site alone does nothing. */
function open(entry: SideMenuEntry): boolean {
  // This entry starts a game platform and has no screen to go to, so it is settled before the
  // general lookup. It counts as handled even when the platform list holds no match, and the menu
  // then closes without a game.
  if (entry.sp === "AG") {
    // Runs inside a press handler, where hooks are not allowed, so the list is read straight from
    // the store as it stands at that moment.
    const platform = store.getState().Dsf.platformList.find((one) => one.platformCode === "AG");
    if (platform) dsfStartGame({ platform, dsfType: "realman" });
    return true;
  }
  // The result is the word for customer service, a target with its query, or undefined when the
  // app has nothing to open for the entry.
  const action = sideMenuAction(entry);
  if (action === "customerService") openKefuUrl();
  else if (action) _navigateTo<string>(action.open, action.query);
  // False leaves the menu standing, since the caller closes it on true alone.
  return action !== undefined;
}

function Menu({ showsBalance, close }: { showsBalance: boolean; close: () => void }) {
  const { cdn } = useConfig("site_config");
  const groups = appSideMenu(useConfig("app_config").sideMenu);
  const isLoggedIn = useIsLoggedIn();
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  // The list starts below the safe area and a header of 88 units, and a further 120 stay free at
  // the bottom; longer menus scroll inside. Were a unit one point, a window of 800 with an inset
  // of 40 would give a start at 128 and at most 800 - 128 - 120 = 552 of height.
  const under = top + Screen.height(88);
  // The key doubles as the test ID, so it must be unique within the list. Callers may hand over a
  // picture regardless of the mode, as it is dropped here unless the balance is shown.
  const row = (key: string, label: string, press: () => void, mark?: ReactNode) => (
    <TouchableOpacity key={key} testID={key} style={styles.row} onPress={press}>
      {showsBalance ? mark : null}
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </TouchableOpacity>
  );
  // Builds a press handler and runs nothing while rendering. Closing comes first so that the panel
  // does not stay over the login page or the logout that follows.
  const leave = (then: () => void) => () => {
    close();
    then();
  };
  return (
    <ScrollView
      testID="home-menu-list"
      style={[
        styles.list,
        { marginTop: under, maxHeight: height - under - Screen.height(120) },
        showsBalance && styles.wide,
      ]}
    >
      {showsBalance ? <Head /> : null}
      {isLoggedIn || showsBalance
        ? null
        : row(
            "log-in",
            "登录/注册",
            leave(() => NavigationUtil.goPage("Login")),
          )}
      {groups.flat().map((entry, place) =>
        row(
          `menu-${place}`,
          entry.label,
          () => {
            if (open(entry)) close();
          },
          <PlaceholderImage
            source={{ uri: hostedPicture(cdn, entry.img) }}
            style={styles.picture}
          />,
        ),
      )}
      {isLoggedIn
        ? row(
            "log-out",
            "安全退出",
            leave(() => logOut("退出中···")),
            <Icon name="log-out-outline" size={Screen.width(40)} color="#666" />,
          )
        : null}
    </ScrollView>
  );
}

/**
 * Drawn whenever the balance is asked for, without a look at the login state; the login row is
 * left out in that same mode.
 */
function Head() {
  const { name } = useConfig("site_config");
  const { memberAccount } = useMember();
  return (
    <LinearGradient colors={["#8d92e4", "#64d0ef"]} {...leftToRight} style={styles.head}>
      <Text numberOfLines={1} style={styles.site}>
        {name}
      </Text>
      <Text numberOfLines={1} style={styles.account}>
        {memberAccount}
      </Text>
      <BalanceButton look={{ balance: "#fff", currency: "余额 " }} room={250} />
    </LinearGradient>
  );
}

/**
 * The wide style follows the list style where both are applied, so its 350 replaces the 240. It
 * also squares the right corners, because the panel is aligned to the right edge of the screen.
 */
const styles = StyleSheet.create({
  button: {
    height: "100%",
    minWidth: Screen.width(120),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    columnGap: Screen.width(6),
  },
  word: { fontSize: Screen.size(30) },
  place: { alignItems: "flex-end", justifyContent: "flex-start" },
  list: {
    width: Screen.width(240),
    borderRadius: Screen.width(8),
    backgroundColor: "#fff",
  },
  wide: { width: Screen.width(350), borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  row: {
    height: Screen.width(72),
    paddingHorizontal: Screen.width(24),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(20),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: "#e6e6e6",
  },
  picture: { width: Screen.width(40), height: Screen.width(40) },
  label: { flex: 1, fontSize: Screen.size(26), color: "#333" },
  head: { padding: Screen.width(24), rowGap: Screen.width(12) },
  site: { fontSize: Screen.size(30), fontWeight: "600", color: "#fff" },
  account: { fontSize: Screen.size(26), color: "#fff" },
});
