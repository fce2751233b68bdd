/*
 * Fills the right panel with one scrolling column: the member or a login button, the menu groups,
 * then logging out for members and clearing the cache for everyone. The balance starts hidden and
 * is shown by a tap on the eye. Logging out asks first and then closes the drawer, while clearing
 * the cache closes it after the work is done.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";
import { delay, once } from "@/common/logic/timing";
import { askConfirm } from "@/common/overlay/Confirm";
import { RT, withMask } from "@/common/overlay/RT";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { storageClearAll } from "@/store/clearCache";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { logOut } from "../logOut";
import { useIsLoggedIn, useMember } from "../member";
import { Portrait } from "../ui/Portrait";
import { type Closable, Level, LoginButton, MenuRow, useAmount } from "./drawerParts";
import { appSideMenu } from "./sideMenu";

/** Opened from the right: the menu in groups, logging out and clearing the cache. */
export const RightDrawer = ({ close }: Closable) => {
  const isLoggedIn = useIsLoggedIn();
  const { headIcon, memberAccount } = useMember();
  // This drawer reads `sideMenu` alone; the `zisasa` list that the left drawer prefers has no
  // effect here.
  const config = useConfig("app_config");
  const { buttonColor, buttonFrontColor } = useTheme();
  // The drawer stays open while the question stands, so a member who cancels is back where they
  // were.
  const askToLogOut = async () => {
    const leaves = await askConfirm({
      title: "安全登出 ",
      text: "确认要退出登录？",
      confirmText: "退出",
      cancelText: "取消",
    });
    // Any falsy answer ends here, with drawer and session untouched.
    if (!leaves) return;
    // The drawer is told to close before `logOut` starts, so it doesn't stay over whatever logging
    // out brings up.
    close();
    logOut();
  };
  return (
    <ScrollView contentContainerStyle={styles.scroll}>
      {isLoggedIn ? (
        <View style={styles.member}>
          <Portrait path={headIcon} size={Screen.size(136)} />
          <Level />
          <Text style={styles.account}>{memberAccount}</Text>
          <HiddenBalance />
        </View>
      ) : (
        <LoginButton close={close} />
      )}
      {appSideMenu(config.sideMenu).map((group, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: groups have no name and keep their order
        <View key={place} style={styles.group}>
          {group.map((entry) => (
            <MenuRow key={entry.label} entry={entry} close={close} />
          ))}
        </View>
      ))}
      {isLoggedIn ? (
        <TouchableOpacity
          style={[styles.button, { backgroundColor: buttonColor }]}
          onPress={askToLogOut}
        >
          <Text style={[styles.buttonText, { color: buttonFrontColor }]}>安全登出</Text>
        </TouchableOpacity>
      ) : null}
      <TouchableOpacity
        style={[styles.button, styles.quietButton]}
        onPress={() => clearCache().then(close)}
      >
        <Text style={styles.buttonText}>清除缓存</Text>
      </TouchableOpacity>
    </ScrollView>
  );
};

/**
 * The button closes the drawer in `then`, so the closing depends on the promise from here being
 * fulfilled.
 */
const clearCache = once(async () => {
  // `Promise.all` waits for the slower of the two, so a quick clearing still keeps the mask up for
  // the length of the delay and a slow one keeps it until the storage is done. If the clearing
  // fails, the success message below must not appear, and the `await` sees to that by throwing.
  await withMask("缓存清除中", () => Promise.all([storageClearAll(), delay(1000)]));
  RT.toast("缓存记录已清除");
});

const HiddenBalance = () => {
  // Kept in the component, so each newly opened drawer starts with the balance hidden.
  const [visible, setVisible] = useState(false);
  // Read even while hidden, so the tap on the eye has the text at hand and needs no request.
  const amount = useAmount();
  return (
    <View style={styles.balance}>
      <Text style={styles.text}>余额：{visible ? amount : ""}</Text>
      <TouchableOpacity
        testID="show-balance"
        style={styles.eye}
        onPress={() => setVisible(!visible)}
      >
        <Icon name={visible ? "yanjing-zheng1" : "yincang"} size={Screen.size(32)} color="#999" />
      </TouchableOpacity>
    </View>
  );
};

/**
 * Spread first in the styles below, which lets `quietButton` replace the border colour with a
 * darker grey.
 */
const line = { borderColor: "#eee", borderStyle: "solid" } as const;
const styles = StyleSheet.create({
  scroll: { paddingVertical: Screen.height(30) },
  member: { alignItems: "center", gap: Screen.height(14), paddingBottom: Screen.height(20) },
  account: { fontSize: Screen.size(30), color: "#333" },
  text: { fontSize: Screen.size(28), color: "#333" },
  balance: { flexDirection: "row", alignItems: "center" },
  eye: { padding: Screen.size(12) },
  group: { ...line, borderTopWidth: 1, paddingVertical: Screen.height(10) },
  button: {
    height: Screen.height(72),
    marginTop: Screen.height(24),
    marginHorizontal: Screen.width(40),
    borderRadius: Screen.height(36),
    alignItems: "center",
    justifyContent: "center",
  },
  quietButton: { ...line, borderWidth: 1, borderColor: "#ccc" },
  buttonText: { fontSize: Screen.size(28), color: "#666" },
});
