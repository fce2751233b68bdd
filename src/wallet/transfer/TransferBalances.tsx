/*
 * Shows the wallet balance and the platform balance side by side in the page header's colours. The
 * platform half changes with loading: a spinner, or the amount with its recall and refresh
 * buttons. The wallet amount comes from the member hook, the platform amount from the prop, and
 * the recall from the model that the page also uses for its transfers.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useBalanceText } from "@/shell/member";
import { dispatch } from "@/store";
import { useTheme } from "@/store/config/theme";
import { refreshPlatformBalance } from "@/store/dsf/operations";
import type { Platform } from "@/store/dsf/state";
import { balanceText } from "@/store/money";
import type { usePlatformTransfer } from "./usePlatformTransfer";

/** What the member has in the wallet and on the platform, and the way to call all of that back. */
export function TransferBalances({
  platform: { platformCode, balance, loading },
  model,
}: {
  platform: Platform;
  /**
   * Has to be the page's own model and not a second call of the hook, or the recall would run on
   * separate state from the transfer form below it.
   */
  model: ReturnType<typeof usePlatformTransfer>;
}) {
  const { pageHeaderBgColor, pageHeaderColor } = useTheme();
  const colour = { color: pageHeaderColor };
  // The hook called inside this markup stands outside the loading condition, so it runs on each
  // render as React requires; moving it into one of the branches would break that. While loading,
  // the refresh button is not drawn at all, which is why its press needs no check of its own as
  // the one in PlatformRow does.
  return (
    <View style={[styles.head, { backgroundColor: pageHeaderBgColor }]}>
      <View style={styles.half}>
        <Text style={[styles.label, colour]}>可用额度</Text>
        <Text testID="central-balance" numberOfLines={1} style={[styles.amount, colour]}>
          {useBalanceText()}
        </Text>
      </View>
      {loading ? (
        <View style={[styles.half, styles.loading]}>
          <ActivityIndicator color={pageHeaderColor} />
          <Text style={[styles.label, colour]}>获取中</Text>
        </View>
      ) : (
        <View style={styles.half}>
          <View style={styles.line}>
            <Text style={[styles.label, colour]}>平台额度</Text>
            <TouchableOpacity
              testID="recall"
              hitSlop={8}
              style={[styles.recall, { borderColor: pageHeaderColor }]}
              onPress={model.recall}
            >
              {model.isRecalling ? (
                <ActivityIndicator size={Screen.width(28)} color={pageHeaderColor} />
              ) : (
                <Text style={[styles.recallText, colour]}>全部回归</Text>
              )}
            </TouchableOpacity>
          </View>
          <TouchableOpacity
            testID="refresh-platform"
            hitSlop={8}
            style={styles.line}
            onPress={() => dispatch(refreshPlatformBalance(platformCode))}
          >
            <Text testID="platform-balance" numberOfLines={1} style={[styles.amount, colour]}>
              {balanceText(balance)}
            </Text>
            <Icon name="shuaxin" size={Screen.width(32)} color={pageHeaderColor} />
          </TouchableOpacity>
        </View>
      )}
    </View>
  );
}

/**
 * The minimum height of a half keeps the header from jumping when the spinner gives way to the
 * amount: the two lines need 46 + 60 = 106, which is under 112 as long as both scales agree. The
 * minimum width of recall likewise keeps the button from shrinking around its spinner.
 */
const styles = StyleSheet.create({
  head: { flexDirection: "row", padding: Screen.width(32), columnGap: Screen.width(24) },
  half: { flex: 1, minWidth: 0, minHeight: Screen.width(112) },
  loading: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    columnGap: Screen.width(12),
  },
  line: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(12) },
  label: { fontSize: Screen.size(26), lineHeight: Screen.size(46) },
  amount: {
    flexShrink: 1,
    fontSize: Screen.size(40),
    lineHeight: Screen.size(60),
    fontWeight: "bold",
  },
  recall: {
    minWidth: Screen.width(120),
    height: Screen.width(42),
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: Screen.width(12),
    borderWidth: 1,
    borderRadius: Screen.width(21),
  },
  recallText: { fontSize: Screen.size(22) },
});
