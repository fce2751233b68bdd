/*
 * Draws a money record as a row: what it was on the left, amount and time on the right. The lists
 * of deposits, withdrawals and transfers share it and pass texts that are ready to show. Children
 * take the place of title and state, and null or undefined children bring these back.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { Num } from "@/net/catalogue";
import { ListRow } from "@/shell/ui/ListRow";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";

interface MoneyRowProps {
  /**
   * Required even with children, which hide it, so callers can pass it for each record without a
   * check.
   */
  title: string;
  state: string;
  /**
   * Shown as it came, with the configured unit after it; nothing is rounded here.
   */
  amount: Num;
  time: string;
  /**
   * Replaces the quiet colour of the time, which stays when this is not given.
   */
  timeColor?: string;
  onPress: () => void;
  /** In place of title and state. */
  children?: ReactNode;
}

/** A movement of money: what it was and what became of it, how much, and when. */
export function MoneyRow({
  title,
  state,
  amount,
  time,
  timeColor,
  onPress,
  children,
}: MoneyRowProps) {
  const { themeColor } = useTheme();
  const { amountUnit } = useTranslateText();
  return (
    <ListRow testID="money-record" contentBoxStyle={styles.row} onPress={onPress}>
      <View style={styles.left}>
        {children ?? (
          <>
            <Text style={styles.title}>{title}</Text>
            <Text style={[styles.state, { color: themeColor }]}>{state}</Text>
          </>
        )}
      </View>
      <View style={styles.right}>
        <Text style={styles.title}>
          <Text style={{ color: themeColor }}>{amount}</Text>
          {amountUnit.name}
        </Text>
        <Text style={[styles.time, timeColor !== undefined && { color: timeColor }]}>{time}</Text>
      </View>
    </ListRow>
  );
}

/**
 * The left side may shrink and the right may not, so a long title gives way to the amount.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    columnGap: Screen.width(16),
  },
  left: { flexShrink: 1, rowGap: Screen.width(8) },
  right: { alignItems: "flex-end", rowGap: Screen.width(8) },
  title: { color: "#333", fontSize: Screen.size(28) },
  state: { fontSize: Screen.size(26) },
  time: { color: quietText, fontSize: Screen.size(24) },
});
