/*
 * Shows one past draw as a row, with the number and time above the result. The result normally
 * goes to `DrawRow`; for dice lotteries under one hall template it is laid out in three columns
 * instead. Those columns draw the same record three times, each with other parts switched off:
 * first the balls without the extras, then the two verdicts one by one.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { DrawResult } from "@/domain/draws/DrawResult";
import { DrawRow } from "@/domain/draws/DrawRow";
import { drawLook } from "@/domain/draws/looks";
import type { DrawnPeriod } from "@/net/catalogue";
import { useConfig } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";

/**
 * The type and the code come from the caller and are not read from the record.
 */
interface RecordRowProps {
  record: DrawnPeriod;
  lotteryTypeCode: string;
  lotteryCode: string;
  /** The operator's word for "期". */
  unit: string;
}

/** One drawn period: its number, when it was drawn, and the result. */
export function RecordRow({ record, lotteryTypeCode, lotteryCode, unit }: RecordRowProps) {
  const theme = useTheme();
  const { template } = useConfig("lotteryHall");
  // Both conditions must hold: the type is drawn as dice and the hall uses this template. A type
  // without a look gives undefined here and falls back to the usual row.
  const inWords = drawLook(lotteryTypeCode)?.symbol === "die" && template === "nilosi";
  // Gathered once, so that both layouts get exactly the same draw.
  const draw = { record, lotteryTypeCode, lotteryCode };
  return (
    <View
      testID="record"
      style={[styles.row, { backgroundColor: theme.bg2, borderBottomColor: theme.borderColor }]}
    >
      <View style={styles.head}>
        <Text
          style={[styles.number, { color: theme.text333 }]}
        >{`第${record.periodsNumber}${unit}`}</Text>
        <Text style={[styles.time, { color: theme.text757575 }]}>{record.actualDrawingDate}</Text>
      </View>
      {inWords ? <DiceInWords {...draw} /> : <DrawRow {...draw} />}
    </View>
  );
}

/** The dice, with big or small and odd or even each in a column of its own. */
const DiceInWords = (draw: Pick<RecordRowProps, "record" | "lotteryTypeCode" | "lotteryCode">) => (
  <View style={styles.words}>
    <DrawResult {...draw} renderPlus={false} />
    <DrawResult {...draw} renderBall={false} showTotal={false} showDs={false} />
    <DrawResult {...draw} renderBall={false} showTotal={false} showDx={false} />
  </View>
);

/**
 * `rowGap` parts the heading from the result in either layout, while `columnGap` matters only to
 * the three dice columns.
 */
const styles = StyleSheet.create({
  row: {
    paddingHorizontal: Screen.width(24),
    paddingVertical: Screen.width(20),
    rowGap: Screen.width(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  head: { flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  number: { fontSize: Screen.size(28) },
  time: { fontSize: Screen.size(24) },
  words: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(80) },
});
