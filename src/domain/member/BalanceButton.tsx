import { StyleSheet, TouchableOpacity } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";
import { Balance, RefreshMark } from "./Figures";
import { useBalanceRefresh } from "./useMemberRefresh";

export interface BalanceLook {
  /** The theme's own colour without one. */
  balance?: string;
  /** Before the balance. */
  purse?: string;
  /** Written before the amount. */
  currency?: string;
  /** Stands there while the amount is on its way. */
  waiting?: string;
  /** A press asks for the member, too. */
  asksWho?: boolean;
}

interface BalanceButtonProps {
  look: BalanceLook;
  /** Of the amount, in design units. */
  room?: number;
  isHidden?: boolean;
}

/** What the member has. A press asks for it anew. */
export function BalanceButton({ look, room, isHidden = false }: BalanceButtonProps) {
  const { isRefreshing, refresh } = useBalanceRefresh(look.asksWho);
  const { text333 } = useTheme();
  const style = [styles.balance, { color: look.balance ?? text333 }];
  return (
    <TouchableOpacity testID="refresh-balance" style={styles.money} onPress={refresh}>
      {look.purse ? <Icon name="wallet" size={Screen.width(38)} color={look.purse} /> : null}
      {isRefreshing ? (
        <Text style={style}>{look.waiting ?? "加载中..."}</Text>
      ) : isHidden ? (
        <Text style={style}>****</Text>
      ) : (
        <Balance currency={look.currency} room={room} style={style} />
      )}
      <RefreshMark isRefreshing={isRefreshing} size={Screen.width(32)} colour="#8e8e93" />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  money: { flexShrink: 1, flexDirection: "row", alignItems: "center", columnGap: Screen.width(12) },
  balance: { flexShrink: 1, fontSize: Screen.size(38), fontWeight: "600" },
});
