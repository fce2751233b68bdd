/*
 * Lays out an order or a bet in three columns: lottery and multiplier, a middle text chosen by the
 * caller, and the stake with the outcome. It fetches nothing and leaves navigation to `onPress`,
 * which lets the chase page and the order page share it.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { getOrderStatusLabelByValue } from "@/domain/money/labels";
import type { ChaseOrderRow } from "@/net/catalogue";
import { ListRow } from "@/shell/ui/ListRow";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";

/**
 * Only the fields drawn here are required, so rows of both kinds fit. The multiplier is optional,
 * and without one the row reads "共1倍".
 */
interface OrderRowProps {
  order: Pick<ChaseOrderRow, "lotteryName" | "totalBetAmount" | "status" | "totalRewardAmount"> & {
    chaseMultiplier?: ChaseOrderRow["chaseMultiplier"];
  };
  /**
   * Stands before the lottery name; the order page passes none.
   */
  badge?: ReactNode;
  middle: string;
  /** The state stands in the middle column as well. */
  repeatsState?: boolean;
  onPress: () => void;
}

/** An order of a chase, or a bet of an order: lottery, what was bet, and what came of it. */
export function OrderRow({ order, badge, middle, repeatsState = false, onPress }: OrderRowProps) {
  const { themeColor } = useTheme();
  const { amountUnit } = useTranslateText();
  const hasWon = same(order.status, 1);
  // A reward of 20 at status 1 gives "中20" and the unit, and a missing reward gives 0. Any other
  // status is looked up as a label.
  const state = hasWon
    ? `中${order.totalRewardAmount ?? 0}${amountUnit.name}`
    : getOrderStatusLabelByValue(order.status);
  return (
    <ListRow testID="order" contentBoxStyle={styles.row} onPress={onPress}>
      <View style={styles.column}>
        <View style={styles.lottery}>
          {badge}
          <Text style={styles.name}>{order.lotteryName}</Text>
        </View>
        <Text style={styles.small}>{`共${order.chaseMultiplier ?? 1}倍`}</Text>
      </View>
      <View style={[styles.column, styles.middle]}>
        <Text style={styles.name}>{middle}</Text>
        {repeatsState ? <Text style={styles.small}>{state}</Text> : null}
      </View>
      <View style={[styles.column, styles.right]}>
        <Text style={styles.amount}>{`${order.totalBetAmount}${amountUnit.name}`}</Text>
        <Text style={[styles.small, hasWon && { color: themeColor }]}>{state}</Text>
      </View>
    </ListRow>
  );
}

/**
 * Only the middle column grows, so it takes the spare width and pushes the right one to the edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(16) },
  column: { flexShrink: 1, rowGap: Screen.width(8) },
  middle: { flexGrow: 1, alignItems: "center" },
  right: { alignItems: "flex-end" },
  lottery: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(10) },
  name: { flexShrink: 1, color: "#333", fontSize: Screen.size(28) },
  amount: { color: "#b3b3b3", fontSize: Screen.size(28) },
  small: { color: "#b3b3b3", fontSize: Screen.size(24) },
});
