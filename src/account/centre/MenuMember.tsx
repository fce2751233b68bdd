/*
 * Shows the top box of the menu layout in one of two forms. A guest gets a single button that
 * leads to the login page. A member gets the portrait, a line with account and level, a line with
 * the balance, and the occasions as buttons at the right edge. The account and balance lines read
 * the store and the refresh hook themselves, so the box passes nothing down to them. Whether the
 * balance is hidden is state of the balance line alone.
 */
import { useState } from "react";
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { Entry } from "@/domain/member/entries";
import { Balance } from "@/domain/member/Figures";
import { levelName } from "@/domain/member/levels";
import { LevelPress } from "@/domain/member/MemberLevelPopup";
import { useBalanceRefresh } from "@/domain/member/useMemberRefresh";
import { useIsLoggedIn, useMember } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { Portrait } from "@/shell/ui/Portrait";
import { useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import { EdgeButtons } from "./parts/EdgeButtons";
import { MenuPicture } from "./parts/MenuPicture";

/** Over the menu: the member with level and balance, or the way in. */
export function MenuMember({ occasions }: { occasions: readonly Entry[] }) {
  const theme = useTheme();
  const isLoggedIn = useIsLoggedIn();
  const { headIcon } = useMember();
  // The hooks stand above this early return because React needs the same hooks in the same order
  // on each render, also when a guest logs in while the box is mounted.
  if (!isLoggedIn) {
    return (
      <View style={[styles.box, { backgroundColor: theme.bg3 }]}>
        <TouchableOpacity
          testID="log-in"
          style={[styles.logIn, { backgroundColor: theme.headerBgColor }]}
          onPress={() => NavigationUtil.goPage("Login")}
        >
          <Text style={[styles.logInText, { color: theme.headerColor }]}>点击登录</Text>
        </TouchableOpacity>
      </View>
    );
  }
  // EdgeButtons wants one ground for the red bags and one for the other entries; giving the same
  // colour twice makes them look alike here.
  return (
    <View style={[styles.box, { backgroundColor: theme.bg3 }]}>
      <TouchableOpacity testID="portrait" onPress={() => NavigationUtil.goPage("UserSetting")}>
        <Portrait path={headIcon} size={Screen.width(140)} style={styles.portrait} />
      </TouchableOpacity>
      <View style={styles.lines}>
        <Account />
        <Money />
      </View>
      <EdgeButtons
        entries={occasions}
        text={theme.headerColor}
        grounds={[theme.headerBgColor, theme.headerBgColor]}
      />
    </View>
  );
}

/**
 * The account may shrink and is cut to one line, while the level has flexShrink 0, so a long
 * account name never pushes the level out of the row.
 */
function Account() {
  const levels = useAppSelector((state) => state.User.levelList);
  const member = useMember();
  const { text333 } = useTheme();
  return (
    <View style={styles.line}>
      <Text numberOfLines={1} style={[styles.text, styles.account, { color: text333 }]}>
        账号：{member.memberAccount}
      </Text>
      <LevelPress style={styles.level}>
        <MenuPicture name="vipicon" size={42} />
        <Text numberOfLines={1} style={styles.levelName}>
          {levelName(levels, member, "byMember")}
        </Text>
      </LevelPress>
    </View>
  );
}

function Money() {
  const { text333, text757575 } = useTheme();
  const { isRefreshing, refresh } = useBalanceRefresh();
  // Kept in the component only, so the balance is visible again after each new mount.
  const [isVisible, setIsVisible] = useState(true);
  const text = [styles.text, { color: text333 }];
  // The order of the tests matters: a running refresh shows the spinner whether or not the balance
  // is hidden, and only afterwards do the figure or the asterisks return. The refresh button is
  // left out while the balance is hidden, so a refresh can't be started from this line without
  // seeing its result.
  return (
    <View style={styles.line}>
      <Text style={text}>余额：</Text>
      {isRefreshing ? (
        <ActivityIndicator size={Screen.width(30)} color="#999" />
      ) : isVisible ? (
        <Balance style={styles.balance} />
      ) : (
        <Text style={text}>***</Text>
      )}
      <Text style={text}>元</Text>
      <TouchableOpacity
        testID="hide-balance"
        hitSlop={8}
        style={styles.glyph}
        onPress={() => setIsVisible(!isVisible)}
      >
        <Icon
          name={isVisible ? "yanjing-zheng" : "yincang1"}
          size={Screen.width(36)}
          color={text757575}
        />
      </TouchableOpacity>
      {isVisible ? (
        <TouchableOpacity
          testID="refresh-balance"
          hitSlop={8}
          style={styles.glyph}
          onPress={refresh}
        >
          <Icon name="vesaqu-refresh" size={Screen.width(34)} color={text757575} />
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

/**
 * The box is padded on the left only, which lets EdgeButtons touch the right edge; the login
 * button therefore brings its own right margin of 30 to stay centred. Its radius of 42 is half its
 * height of 84, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: Screen.width(200),
    paddingLeft: Screen.width(30),
    flexDirection: "row",
    alignItems: "center",
  },
  logIn: {
    marginRight: Screen.width(30),
    flex: 1,
    height: Screen.width(84),
    borderRadius: Screen.width(42),
    alignItems: "center",
    justifyContent: "center",
  },
  logInText: { fontSize: Screen.size(32) },
  portrait: { borderRadius: Screen.width(14) },
  lines: { flex: 1, marginLeft: Screen.width(24), rowGap: Screen.width(24) },
  line: { flexDirection: "row", alignItems: "center" },
  text: { fontSize: Screen.size(28) },
  account: { flexShrink: 1 },
  level: {
    flexShrink: 0,
    marginLeft: Screen.width(14),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(6),
  },
  levelName: { fontSize: Screen.size(24), color: "#e8413a" },
  balance: { flexShrink: 1, fontSize: Screen.size(30), fontWeight: "600", color: "#e8413a" },
  glyph: { marginLeft: Screen.width(18) },
});
