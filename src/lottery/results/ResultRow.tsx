/*
 * Draws one pressable lottery row: the picture on the left, then the name with the period's
 * number, the result, and whatever the caller adds below. Lottery and period come in separately,
 * so the row can stand without a period; the number is then left out, while `DrawRow` is still
 * rendered. It only reports the press, and the caller decides where that leads.
 */
import type { ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { DrawRow } from "@/domain/draws/DrawRow";
import { LotteryImage } from "@/domain/lotteries/LotteryImage";
import type { Period } from "@/domain/periods/period";
import type { LotteryItem } from "@/net/catalogue";
import { useTheme } from "@/store/config/theme";

interface ResultRowProps {
  /**
   * Supplies the picture, the name and the codes, so these don't depend on a period being there.
   */
  lottery: LotteryItem;
  /** The period whose result is shown. */
  period: Period | undefined;
  /** Of the period's number. */
  numberColor: string;
  /**
   * Called for a press on the row, which is one touchable from edge to edge.
   */
  onPress: () => void;
  /** What stands below the result. */
  children?: ReactNode;
}

/** One lottery of a list, with the result of a period. */
export function ResultRow({ lottery, period, numberColor, onPress, children }: ResultRowProps) {
  const theme = useTheme();
  // The type and code go to `DrawRow` with the period, and the code is also part of the row's test
  // id.
  const { lotteryCode, lotteryTypeCode, lotteryName } = lottery;
  return (
    <TouchableOpacity
      testID={`lottery-${lotteryCode}`}
      activeOpacity={0.5}
      style={[styles.row, { backgroundColor: theme.bg2, borderBottomColor: theme.borderColor }]}
      onPress={onPress}
    >
      <LotteryImage lottery={lottery} style={styles.icon} resizeMode="contain" cachePolicy="none" />
      <View style={styles.lines}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={[styles.name, { color: theme.text333 }]}>
            {lotteryName}
          </Text>
          {period?.periodsNumber ? (
            <Text style={[styles.number, { color: numberColor }]}>
              {`第${period.periodsNumber}期`}
            </Text>
          ) : null}
        </View>
        <DrawRow lotteryTypeCode={lotteryTypeCode} lotteryCode={lotteryCode} record={period} />
        {children}
      </View>
    </TouchableOpacity>
  );
}

/**
 * `minHeight` and not `height`, so that children can make the row taller. A picture of 104 with 20
 * of padding above and below takes 144, so the minimum of 160 still holds for a row with little
 * text. In the heading the name may shrink and is cut to one line, while the number keeps its full
 * width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: Screen.width(160),
    paddingHorizontal: Screen.width(24),
    paddingVertical: Screen.width(20),
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  icon: { width: Screen.width(104), height: Screen.width(104), marginRight: Screen.width(24) },
  lines: { flex: 1, rowGap: Screen.width(12) },
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  name: { flexShrink: 1, fontSize: Screen.size(30), fontWeight: "600" },
  number: { flexShrink: 0, marginLeft: Screen.width(12), fontSize: Screen.size(24) },
});
