/*
 * Closes a sheet with the number of bets, their total and, if asked for, the member's balance, and
 * sets the caller's buttons beside them. It calculates nothing: both sums arrive as props, so the
 * sheet above must pass figures that match the rows it shows.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { BetLook } from "@/lottery/bet/core/look";
import { useBalanceText } from "@/shell/member";

interface SheetFootProps {
  look: BetLook;
  bets: number;
  /** In yuan. */
  amount: number;
  /**
   * Left out, it counts as false.
   */
  showsBalance?: boolean;
  /** The ways on. */
  children: ReactNode;
}

/** What the bets of a sheet come to, and what to do with them. */
export const SheetFoot = ({ look, bets, amount, showsBalance, children }: SheetFootProps) => (
  <View style={styles.foot}>
    <View style={styles.sums}>
      <Text style={styles.text} testID="pay-amount">
        共<Text style={{ color: look.figure }}>{bets}</Text>单 , 共
        <Text style={{ color: look.figure }}>{amount}</Text>元
      </Text>
      {showsBalance && <Balance />}
    </View>
    {children}
  </View>
);

/**
 * A component of its own, so that the balance hook runs just where the balance is shown and can't
 * break the order of hooks in `SheetFoot`.
 */
const Balance = () => <Text style={styles.detail}>余额:{useBalanceText()}元</Text>;

const styles = StyleSheet.create({
  foot: {
    flexDirection: "row",
    alignItems: "center",
    gap: Screen.width(16),
    marginTop: Screen.width(20),
    padding: Screen.width(20),
    borderTopWidth: 1,
    borderTopColor: "#eee",
  },
  sums: { flex: 1, gap: Screen.width(4) },
  text: { color: "#333", fontSize: Screen.size(28) },
  detail: { color: quietText, fontSize: Screen.size(24) },
});
