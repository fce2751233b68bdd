import { LinearGradient } from "expo-linear-gradient";
import { useState } from "react";
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { delay, once } from "@/common/logic/timing";
import { askConfirm } from "@/common/overlay/Confirm";
import { PopView } from "@/common/overlay/PopView";
import { RT } from "@/common/overlay/RT";
import { type OverlayKey, ROVirivir } from "@/common/overlay/stack";
import { DomainFallbackImage } from "@/common/ui/DomainFallbackImage";
import { HeadIcon } from "@/common/ui/HeadIcon";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { UserLevel } from "@/common/ui/UserLevel";
import { dispatch, useAppSelector } from "@/store";
import { setLoginSpinner } from "@/store/app/state";
import { storageClearAll } from "@/store/clearCache";
import { useTheme } from "@/store/config/theme";
import type { SideMenuEntry } from "@/store/config/types";
import { userBalanceCut } from "@/store/money";
import { _navigateTo, useAppProps, useBalance } from "../appProps";

import { openKefuUrl } from "../kefu/openKefu";
import { logOut } from "../logOut";
import { leftToRight } from "./gradient";
import { appSideMenu, sideMenuAction } from "./sideMenu";

type Side = "left" | "right";
type Closable = { close: () => void };

/** The member's drawer with the operator's side menu. */
export const showHeaderDrawer = (side: Side): void => {
  const close = () => ROVirivir.hide(key);
  const key: OverlayKey = ROVirivir.show(
    <PopView
      animated={false}
      onTouchOutside={close}
      KeyboardViewStyles={side === "left" ? styles.atLeft : styles.atRight}
    >
      <Drawer side={side} close={close} />
    </PopView>,
  );
};

const Drawer = ({ side, close }: Closable & { side: Side }) => {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  return (
    <View testID={`drawer-${side}`} style={[styles.panel, { height, paddingTop: top }]}>
      {side === "left" ? <LeftContent close={close} /> : <RightContent close={close} />}
    </View>
  );
};

const RightContent = ({ close }: Closable) => {
  const { _token, _userInfo, _app_config, _getPortraitsParseCdnImageUrl } = useAppProps();
  const { buttonColor, buttonFrontColor } = useTheme();
  const portrait = _getPortraitsParseCdnImageUrl(_userInfo.headIcon);
  const askToLogOut = async () => {
    const leaves = await askConfirm({
      title: "安全登出 ",
      text: "确认要退出登录？",
      confirmText: "退出",
      cancelText: "取消",
    });
    if (!leaves) return;
    close();
    logOut();
  };
  return (
    <ScrollView contentContainerStyle={styles.scroll}>
      {_token ? (
        <View style={styles.member}>
          <HeadIcon
            size={Screen.size(136)}
            domains={portrait.uploadCdn}
            source={portrait.urlMainProcessed}
          />
          <Level />
          <Text style={styles.account}>{_userInfo.memberAccount}</Text>
          <HiddenBalance />
        </View>
      ) : (
        <LoginButton close={close} />
      )}
      {appSideMenu(_app_config.sideMenu).map((group, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: groups have no name and keep their order
        <View key={place} style={styles.group}>
          {group.map((entry) => (
            <MenuRow key={entry.label} entry={entry} close={close} />
          ))}
        </View>
      ))}
      {_token ? (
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

const clearCache = once(async () => {
  dispatch(setLoginSpinner({ text: "缓存清除中", visible: true }));
  await Promise.all([storageClearAll(), delay(1000)]);
  dispatch(setLoginSpinner({ text: "", visible: false }));
  RT.toast("缓存记录已清除");
});

const Level = () => {
  const { _cdn, _userInfo } = useAppProps();
  const levelList = useAppSelector((state) => state.User.levelList);
  const { memberLevelId, memberLevelName } = _userInfo;
  return <UserLevel {...{ _cdn, levelList, memberLevelId, memberLevelName }} />;
};

const useAmount = () => `¥ ${userBalanceCut(useBalance() ?? 0)}`;

const HiddenBalance = () => {
  const [visible, setVisible] = useState(false);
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

const LeftContent = ({ close }: Closable) => {
  const { _token, _userInfo, _app_config, _getPortraitsParseCdnImageUrl } = useAppProps();
  const portrait = _getPortraitsParseCdnImageUrl(_userInfo.headIcon);
  const amount = useAmount();
  return (
    <>
      <TouchableOpacity testID="close-drawer" style={styles.close} onPress={close}>
        <Icon name="guanbi1" size={Screen.size(40)} color="#666" />
      </TouchableOpacity>
      {_token ? (
        <View style={styles.memberRow}>
          <View style={styles.row}>
            <DomainFallbackImage
              domains={portrait.uploadCdn}
              source={portrait.urlMainProcessed}
              style={styles.squarePortrait}
            />
            <View style={styles.names}>
              <Text style={styles.text} numberOfLines={1}>
                {_userInfo.memberAccount}
              </Text>
              <Level />
            </View>
          </View>
          <Text style={styles.text}>账户余额(元)：</Text>
          <Text style={styles.amount}>{amount}</Text>
        </View>
      ) : (
        <LoginButton close={close} />
      )}
      <ScrollView>
        {appSideMenu(_app_config.zisasa ?? _app_config.sideMenu).map((group, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: groups have no name and keep their order
          <View key={place} style={styles.band}>
            {group.map((entry) => (
              <MenuRow key={entry.label} entry={entry} close={close} tall />
            ))}
          </View>
        ))}
      </ScrollView>
    </>
  );
};

const LoginButton = ({ close }: Closable) => {
  const toLogin = () => {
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

const MenuRow = ({ entry, close, tall }: MenuRowProps) => {
  const { _cdn } = useAppProps();
  const press = () => {
    const action = sideMenuAction(entry);
    if (!action) return;
    close();
    if (action === "customerService") openKefuUrl();
    else _navigateTo<string>(action.open, action.query);
  };
  return (
    <TouchableOpacity style={[styles.menuRow, tall && styles.tallRow]} onPress={press}>
      <PlaceholderImage source={{ uri: _cdn + entry.img }} style={styles.menuIcon} />
      <Text style={styles.text}>{entry.label}</Text>
    </TouchableOpacity>
  );
};

const line = { borderColor: "#eee", borderStyle: "solid" } as const;
const styles = StyleSheet.create({
  atLeft: { alignItems: "flex-start", justifyContent: "flex-start" },
  atRight: { alignItems: "flex-end", justifyContent: "flex-start" },
  panel: { width: Screen.width(375), backgroundColor: "#fff" },
  scroll: { paddingVertical: Screen.height(30) },
  member: { alignItems: "center", gap: Screen.height(14), paddingBottom: Screen.height(20) },
  account: { fontSize: Screen.size(30), color: "#333" },
  text: { fontSize: Screen.size(28), color: "#333" },
  balance: { flexDirection: "row", alignItems: "center" },
  eye: { padding: Screen.size(12) },
  group: { ...line, borderTopWidth: 1, paddingVertical: Screen.height(10) },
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
  close: { alignSelf: "flex-end", padding: Screen.size(24) },
  memberRow: { paddingHorizontal: Screen.width(30), paddingBottom: Screen.height(30) },
  row: { flexDirection: "row", alignItems: "center", marginBottom: Screen.height(24) },
  squarePortrait: {
    width: Screen.size(100),
    height: Screen.size(100),
    borderRadius: Screen.size(15),
  },
  names: {
    flex: 1,
    gap: Screen.height(10),
    marginLeft: Screen.width(20),
    alignItems: "flex-start",
  },
  amount: {
    marginTop: Screen.height(10),
    fontSize: Screen.size(32),
    fontWeight: "bold",
    color: "#ff7e00",
  },
  band: { borderTopWidth: Screen.height(20), borderColor: "#eee" },
});
