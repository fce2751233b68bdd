/*
 * Draws the strip along the top of the bet screen as three touch areas in a row. The left one
 * shows the current lottery's name and asks `popups` for the "lotteries" popup, the right one asks
 * it for "help", and the middle one reloads the balance. The bar holds no popup state of its own:
 * it names the popup to open and leaves the rest to the `popups` object it was given.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { Balance, RefreshMark } from "@/domain/member/Figures";
import { useBalanceRefresh } from "@/domain/member/useMemberRefresh";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import type { BetPopups } from "@/lottery/bet/frame/useBetPopups";
import { onCloth } from "../look";

/** The lottery, which opens all others, the balance, and the way to the help menu. */
export function TopBar({ core, popups }: { core: BetCore; popups: BetPopups }) {
  // One hook supplies both halves of the middle area: `refresh` runs on a tap anywhere on label,
  // amount or mark, and `isRefreshing` feeds the mark.
  const { isRefreshing, refresh } = useBalanceRefresh();
  return (
    <View style={styles.bar}>
      <Pressable
        testID="switch-lottery"
        style={styles.lottery}
        onPress={() => popups.open("lotteries")}
      >
        <Icon name="caidan" size={Screen.width(36)} color={onCloth.text} />
        <Text numberOfLines={1} style={styles.name} testID="bet-title">
          {core.lottery.lotteryName}
        </Text>
      </Pressable>
      <Pressable testID="refresh-balance" style={styles.balance} onPress={refresh}>
        <Text style={styles.label}>余额</Text>
        <Balance style={styles.amount} />
        <RefreshMark isRefreshing={isRefreshing} size={Screen.width(34)} colour={onCloth.text} />
      </Pressable>
      <Pressable testID="bet-help" style={styles.help} onPress={() => popups.open("help")}>
        <Icon name="apps-outline" size={Screen.width(40)} color={onCloth.text} />
      </Pressable>
    </View>
  );
}

/**
 * The lottery takes all the width left over and its name may shrink, so a long name is cut to one
 * line instead of pushing the balance out.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", height: Screen.width(88) },
  lottery: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: Screen.width(14),
    height: "100%",
    paddingLeft: Screen.width(24),
  },
  name: { flexShrink: 1, color: onCloth.text, fontSize: Screen.size(34), fontWeight: "bold" },
  balance: {
    flexDirection: "row",
    alignItems: "center",
    gap: Screen.width(10),
    height: "100%",
  },
  label: { color: onCloth.soft, fontSize: Screen.size(26) },
  amount: { color: onCloth.gold, fontSize: Screen.size(28) },
  help: {
    width: Screen.width(88),
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
  },
});
