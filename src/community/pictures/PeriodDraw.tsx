/*
 * Looks up one period of one lottery and shows its numbers as a row of balls, the last of them set
 * apart behind a plus sign. The question goes through usePage to load, and the two comma-separated
 * strings of the reply are split and matched by position. While either string is absent the
 * component renders nothing.
 */
import { StyleSheet, View } from "react-native";
import { ListFooter } from "@/common/ui/ListFooter";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { useAppReturn } from "@/common/ui/useReturn";
import { elementOf } from "@/domain/draws/elements";
import { WaveBall } from "@/domain/draws/WaveBall";
import { ApigetLatelyDrawedPeriods } from "@/net/catalogue";
import { dataOf } from "@/net/reply";

interface Question {
  lotteryCode: string;
  /** The period's whole number. */
  number: string;
}

/**
 * Asks by period number and keeps the first row. Absent reply data and an empty list both end as
 * undefined, which is not a failure.
 */
const load = async ({ lotteryCode, number }: Question) =>
  dataOf(
    await ApigetLatelyDrawedPeriods({ limit: 20, page: 1, lotteryCode, periodsNumber: number }),
  )?.list?.[0];

/** What was drawn in a period, with sign and element of each number; nothing before the draw. */
export function PeriodDraw(question: Question) {
  const { data: draw, pageState, retry } = usePage({ question, load });
  useAppReturn(retry);
  // Tested before the draw itself, so a failed load shows the footer whatever data holds.
  if (pageState === 3) return <ListFooter statu={3} onReload={retry} />;
  const signs = draw?.lhcDrawingZodiac?.split(",");
  const numbers = draw?.drawingNumber?.split(",");
  if (!signs || !numbers) return null;
  // Place ties the two lists together: the ball at place 1 takes numbers[1] and signs[1]. Where
  // signs is the shorter list, the part before the slash stays empty.
  const balls = numbers.map((number, place) => (
    <WaveBall
      // biome-ignore lint/suspicious/noArrayIndexKey: a ball is its place in the draw
      key={place}
      number={number}
      size={60}
      sign={`${signs[place] ?? ""}/${elementOf(number)}`}
    />
  ));
  return (
    <View style={styles.card} testID="period-draw">
      <Text style={styles.title}>第{question.number}期开奖结果</Text>
      <View style={styles.balls}>
        {balls.slice(0, -1)}
        <Text style={styles.plus}>+</Text>
        {balls.at(-1)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: Screen.width(24),
    marginHorizontal: Screen.width(25),
    padding: Screen.width(20),
    rowGap: Screen.width(20),
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
  },
  title: { color: "#FA7F81", fontSize: Screen.size(30), textAlign: "center" },
  balls: { flexDirection: "row", justifyContent: "space-between" },
  plus: {
    width: Screen.width(36),
    height: Screen.width(36),
    marginTop: Screen.width(12),
    borderRadius: Screen.width(18),
    overflow: "hidden",
    color: "#fff",
    fontSize: Screen.size(28),
    fontWeight: "bold",
    lineHeight: Screen.width(36),
    textAlign: "center",
    backgroundColor: "#666",
  },
});
