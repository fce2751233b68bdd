/*
 * Leads members to the screens for their login password, trade password and payout accounts. The
 * operator's settings decide whether each password row is missing, opens its form or just shows a
 * message. The account rows come from accountRows, which filters and titles the withdrawal types.
 * The trade password and the accounts are opened through openWithTradePassword, while the login
 * password goes straight to its page.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { isOff, isOn } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import { Icon } from "@/common/ui/Icon";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { openWithTradePassword } from "@/domain/money/tradePassword";
import { accountKindIcon, walletIcon } from "@/domain/money/walletIcons";
import { useWithdrawTypes } from "@/domain/money/withdrawTypes";
import { isMultiWallet } from "@/domain/payout/accounts";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import { ListRow } from "@/shell/ui/ListRow";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { accountRows } from "./accountRows";

/** Where members keep their passwords and the accounts that they are paid out to. */
export function SafeCenter() {
  const { themeColor } = useTheme();
  const { cdn } = useConfig("site_config");
  // Each of the two passwords has its own mode and its own tips here, so one can be open to change
  // while the other is not.
  const password = useConfig("common_config").updatePasswordConfig;
  // These arrive already filtered and in the order of the withdrawal types. The code picks the
  // picture and is the key, so it must be unique, and it goes on to the account screen together
  // with the name.
  const rows = accountRows(useWithdrawTypes());

  // Called while rendering, it returns the handler for the press. A mode that is off never gets
  // here, as its row is not drawn; one that is on opens the form, and anything else shows the
  // tips. The || makes an empty tip fall back to the standard message as well.
  const open = (mode: unknown, tips: string | undefined, openForm: () => void) => () =>
    isOn(mode) ? openForm() : RT.toast(tips || "请联系客服更改");

  return (
    <PageView title="安全中心">
      <View style={styles.group}>
        {!isOff(password.loginPasswordMode) && (
          <Row
            testID="login-password"
            title="修改登录密码"
            icon={<Icon name="lock-closed" size={Screen.width(44)} color={themeColor} />}
            onPress={open(password.loginPasswordMode, password.loginPasswordTips, () =>
              NavigationUtil.goPage("UpdateLoginPassword"),
            )}
          />
        )}
        {!isOff(password.tradePasswordMode) && (
          <Row
            testID="trade-password-row"
            title="修改交易密码"
            icon={<Icon name="keypad" size={Screen.width(44)} color={themeColor} />}
            onPress={open(password.tradePasswordMode, password.tradePasswordTips, () =>
              openWithTradePassword("UpdateTraderPassword"),
            )}
          />
        )}
        {rows.map(({ code, name, title }) => (
          <Row
            key={code}
            testID={`accounts-${code}`}
            title={title}
            icon={
              <PlaceholderImage
                source={isMultiWallet(code) ? walletIcon(cdn, code) : accountKindIcon(cdn, code)}
                resizeMode="contain"
                style={styles.picture}
              />
            }
            onPress={() => openWithTradePassword("Bankcard", { code, name })}
          />
        ))}
      </View>
    </PageView>
  );
}

/**
 * Gives password and account rows the same layout: the icon sits in a box of fixed width, so
 * titles line up although the pictures are 48 wide and the icons 44.
 */
const Row = ({
  title,
  icon,
  testID,
  onPress,
}: {
  title: string;
  icon: ReactNode;
  testID: string;
  onPress: () => void;
}) => (
  <ListRow testID={testID} onPress={onPress} contentBoxStyle={styles.row}>
    <View style={styles.icon}>{icon}</View>
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
  </ListRow>
);

/**
 * The icon box is 52 wide and must stay at least as wide as the largest picture. The title takes
 * the rest of the row and is cut after one line.
 */
const styles = StyleSheet.create({
  group: { marginTop: Screen.width(24), backgroundColor: "#fff" },
  row: {
    height: Screen.width(100),
    paddingVertical: 0,
    flexDirection: "row",
    alignItems: "center",
  },
  icon: { width: Screen.width(52), alignItems: "center" },
  picture: { width: Screen.width(48), height: Screen.width(48) },
  title: { flex: 1, marginLeft: Screen.width(20), color: "#333", fontSize: Screen.size(30) },
});
