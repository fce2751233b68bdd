/*
 * Draws one platform as a list row with two touch targets, one inside the other. The row opens the
 * transfer page for its platformCode, while the balance line asks the store for a fresh balance.
 * The result comes back through the platform prop, so the row holds no state of its own.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { PlatformLogo } from "@/domain/games/PlatformLogo";
import { NavigationUtil } from "@/shell/navigation";
import { ListRow } from "@/shell/ui/ListRow";
import { dispatch } from "@/store";
import { useTheme } from "@/store/config/theme";
import { refreshPlatformBalance } from "@/store/dsf/operations";
import type { Platform } from "@/store/dsf/state";
import { balanceText } from "@/store/money";

/** A platform with what the member has there, which is asked for on a press. */
export function PlatformRow({
  platform: { platformCode, platformName, balance, loading },
}: {
  platform: Platform;
}) {
  const { themeColor } = useTheme();
  // Null means that no balance is known, and the text then invites a press. A balance of zero is
  // not null and is shown as an amount. While loading is set, neither text appears.
  const known = balance === null ? "￥刷新余额" : balanceText(balance);
  return (
    <ListRow
      testID={`transfer-${platformCode}`}
      contentBoxStyle={styles.row}
      onPress={() => NavigationUtil.goPage("TransferDsf", { platformCode })}
    >
      <PlatformLogo platformCode={platformCode} style={styles.logo} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {platformName}
        </Text>
        <TouchableOpacity
          testID={`balance-${platformCode}`}
          hitSlop={8}
          style={styles.balance}
          // Disabled it would let an impatient tap through to the row.
          onPress={() => {
            // Keeps a second request for the same platform from starting while one is under way.
            if (!loading) dispatch(refreshPlatformBalance(platformCode));
          }}
        >
          <Text style={styles.text}>余额：</Text>
          {loading && <ActivityIndicator size={Screen.width(24)} color={themeColor} />}
          <Text style={styles.text}>{loading ? " 获取中··· " : known}</Text>
          <Icon name="shuaxin" size={Screen.width(28)} color={themeColor} />
        </TouchableOpacity>
      </View>
    </ListRow>
  );
}

/**
 * In texts, flex-start keeps the balance line only as wide as its content, so a press further
 * right reaches the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  logo: { width: Screen.width(84), height: Screen.width(84), borderRadius: Screen.width(42) },
  texts: { flex: 1, minWidth: 0, alignItems: "flex-start", marginLeft: Screen.width(24) },
  name: { color: "#333", fontSize: Screen.size(30) },
  balance: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(6),
    marginTop: Screen.width(10),
  },
  text: { color: quietText, fontSize: Screen.size(26) },
});
