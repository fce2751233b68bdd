/*
 * Holds what the two drawers share: the member's level, the balance text, the login button and the
 * menu row. The parts read the store themselves, so the drawers hand over little more than
 * `close`. Whatever leads to another page closes the drawer first and then navigates, since the
 * drawer lies on an overlay above the pages.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, TouchableOpacity } from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { UserLevel } from "@/common/ui/UserLevel";
import { useAppSelector } from "@/store";
import { useConfig } from "@/store/config/read";
import type { SideMenuEntry } from "@/store/config/types";
import { openKefuUrl } from "../kefu/openKefu";
import { useBalanceText, useMember } from "../member";
import { _navigateTo } from "../navigation";
import { leftToRight } from "./gradient";
import { sideMenuAction } from "./sideMenu";

export type Closable = { close: () => void };

export const Level = () => {
  const { cdn } = useConfig("site_config");
  const levelList = useAppSelector((state) => state.User.levelList);
  const { memberLevelId, memberLevelName } = useMember();
  return <UserLevel {...{ _cdn: cdn, levelList, memberLevelId, memberLevelName }} />;
};

/**
 * A hook in spite of its size: it must be called at the top level of a component.
 */
export const useAmount = () => `¥ ${useBalanceText()}`;

export const LoginButton = ({ close }: Closable) => {
  const toLogin = () => {
    // Closing comes first, or the drawer would still cover the login page.
    close();
    _navigateTo("Login");
  };
  return (
    <TouchableOpacity style={styles.login} onPress={toLogin}>
      <LinearGradient
        colors={["#FF8634", "#ffc33f"]}
        {...leftToRight}
        style={StyleSheet.absoluteFill}
      />
      <Text style={[styles.buttonText, styles.loginText]}>立即登录</Text>
    </TouchableOpacity>
  );
};

type MenuRowProps = Closable & { entry: SideMenuEntry; tall?: boolean };

export const MenuRow = ({ entry, close, tall }: MenuRowProps) => {
  // The icon's address is `cdn` and `entry.img` joined as they stand, so the slash between them
  // has to be in one of the two.
  const { cdn } = useConfig("site_config");
  const press = () => {
    // Worked out at the tap, so a row is drawn the same whether or not it leads anywhere.
    const action = sideMenuAction(entry);
    // Entries of a kind that the app can't act on, such as "download", leave the drawer open and
    // do nothing.
    if (!action) return;
    close();
    // The customer service is a plain word among the actions; what remains is an object with a
    // page and perhaps its query.
    if (action === "customerService") openKefuUrl();
    else _navigateTo<string>(action.open, action.query);
  };
  return (
    <TouchableOpacity style={[styles.menuRow, tall && styles.tallRow]} onPress={press}>
      <PlaceholderImage source={{ uri: cdn + entry.img }} style={styles.menuIcon} />
      <Text style={styles.text}>{entry.label}</Text>
    </TouchableOpacity>
  );
};

const line = { borderColor: "#eee", borderStyle: "solid" } as const;
/**
 * `tallRow` follows `menuRow` in the style array, so its height of 120 replaces 72 and its left
 * padding of 30 replaces 50.
 */
const styles = StyleSheet.create({
  text: { fontSize: Screen.size(28), color: "#333" },
  menuRow: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.height(72),
    paddingLeft: Screen.width(50),
  },
  tallRow: {
    ...line,
    height: Screen.height(120),
    paddingLeft: Screen.width(30),
    borderBottomWidth: 1,
    backgroundColor: "#fff",
  },
  menuIcon: { width: Screen.size(50), height: Screen.size(50), marginRight: Screen.width(24) },
  buttonText: { fontSize: Screen.size(28), color: "#666" },
  login: {
    height: Screen.height(72),
    marginHorizontal: Screen.width(40),
    marginBottom: Screen.height(30),
    borderRadius: Screen.height(36),
    overflow: "hidden",
    alignItems: "center",
    justifyContent: "center",
  },
  loginText: { color: "#fff" },
});
