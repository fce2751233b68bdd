/*
 * Shows one line with the platform's balance and the transfer links, for members who have an
 * account of their own. The figure and its loading flag come in with the platform, and nothing is
 * requested here: the lobby asks for the balance.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { TransferLinks } from "@/domain/games/TransferLinks";
import { useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";
import type { Platform } from "@/store/dsf/state";
import { hasOwnAccount } from "@/store/member";
import { balanceText } from "@/store/money";

/** What the member has on the platform, and the way to move money there and back. */
export function PlatformBalance({ platform }: { platform: Platform }) {
  const theme = useTheme();
  // Read through the selector, so the line comes and goes with the login state. Both hooks stand
  // before the early return, because React needs them in the same order at each render.
  const hasBalance = useAppSelector(({ User }) => hasOwnAccount(User));
  if (!hasBalance) return null;
  // While loading is set, a waiting text replaces the amount, so an old figure is not taken for
  // the new one.
  const { platformName, balance, loading } = platform;
  return (
    <View style={[styles.row, { backgroundColor: theme.bg2, borderTopColor: theme.borderColor }]}>
      <Text numberOfLines={1} style={[styles.text, { color: theme.text333 }]}>
        {platformName}余额{" "}
        <Text testID="lobby-balance" style={[styles.balance, { color: theme.themeColor }]}>
          {loading ? "获取中···" : `￥${balanceText(balance)}`}
        </Text>
      </Text>
      <TransferLinks platform={platform} />
    </View>
  );
}

/**
 * The text may shrink, so a long platform name is cut short before it pushes the links out of the
 * row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: Screen.width(20),
    height: Screen.width(80),
    paddingHorizontal: Screen.width(24),
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  text: { flexShrink: 1, fontSize: Screen.size(27) },
  balance: { fontSize: Screen.size(29), fontWeight: "bold" },
});
