/*
 * Draws one row with the title and amount of an order on the left and the press for a complaint on
 * the right. It keeps no state: the texts come ready from the caller, and the press goes back
 * through onComplain.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { CopyIcon } from "@/domain/money/CopyRow";
import type { Num } from "@/net/catalogue";

interface MoneyLineProps {
  /**
   * Left out altogether when empty, so that its margin does not push the amount to the right.
   */
  title: string;
  sign: string;
  /**
   * Shown behind the sign but copied without it, so that what is pasted is the bare number.
   */
  money: Num;
  onComplain: () => void;
}

/** How an order is paid and how much it is, with the way to a complaint. */
export const MoneyLine = ({ title, sign, money, onComplain }: MoneyLineProps) => (
  <View style={styles.line}>
    <View style={styles.left}>
      {title !== "" && <Text style={styles.title}>{title}</Text>}
      <Text testID="trade-money" style={styles.money}>{`${sign}${money}`}</Text>
      <CopyIcon text={money} />
    </View>
    <TouchableOpacity
      testID="complain"
      hitSlop={Screen.width(12)}
      style={styles.complain}
      onPress={onComplain}
    >
      <Icon name="megaphone-outline" size={Screen.width(28)} color="#e08a1e" />
      <Text style={styles.complainText}>留言/投诉</Text>
    </TouchableOpacity>
  </View>
);

/**
 * The left part wraps, so a long title moves the amount to a second line instead of squeezing the
 * complaint.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: "row",
    alignItems: "flex-start",
    justifyContent: "space-between",
    columnGap: Screen.width(16),
  },
  left: { flex: 1, flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
  title: { marginRight: Screen.width(12), color: "#333", fontSize: Screen.size(28) },
  money: { color: "#e02020", fontSize: Screen.size(32), fontWeight: "bold" },
  complain: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(6) },
  complainText: { color: "#e08a1e", fontSize: Screen.size(25), lineHeight: Screen.size(40) },
});
