/*
 * Draws the candles of an index for one of seven intervals. The interval belongs to the caller: a
 * press calls setType, and the klineType that comes back becomes part of the question given to
 * usePage. The loaded candles are copied into state here, so the chart has something to draw while
 * page.data is undefined.
 */
import { useState } from "react";
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { usePage } from "@/common/ui/usePage";
import { ApigupiaoklineQueryPage } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { RetryView } from "@/shell/ui/RetryView";
import { ChartView } from "./ChartView";
import { klineOption } from "./charts";

/** Labels with what the server calls them. */
const intervals = [
  ["5分", "5"],
  ["10分", "10"],
  ["15分", "15"],
  ["20分", "20"],
  ["30分", "30"],
  ["60分", "60"],
  ["日线", "240"],
] as const;

interface KlineProps {
  lotteryCode: string;
  /** The newest closing value: another one brings another candle. */
  newest: string | undefined;
  /** What the server calls the time that a candle stands for. */
  klineType: string;
  setType: (klineType: string) => void;
}

/**
 * This has to be one of the codes in intervals, or no button would be marked at the start.
 */
export const firstInterval = "5";

/**
 * The candles of the index. While others load, the last ones stay under a veil; when these fail,
 * they go, for they are of another interval.
 */
export function Kline({ lotteryCode, newest, klineType, setType }: KlineProps) {
  // The value of newest is not sent to the server. It is in the question only to make it a
  // different one after each closing.
  const page = usePage({
    question: { klineType, newest },
    // A reply without a list counts as an empty list. That is still truthy, so the chart is drawn
    // without candles rather than left out.
    load: async (question) =>
      dataOf(
        await ApigupiaoklineQueryPage({
          gupiaoCode: lotteryCode,
          klineType: question.klineType,
          limit: 100,
        }),
      )?.list ?? [],
  });
  const [candles, setCandles] = useState(page.data);
  // Setting state while rendering makes React render again at once, before the children. The
  // comparison ends this after one round, and undefined data leaves the former candles in place.
  if (page.data && page.data !== candles) setCandles(page.data);
  const failed = page.pageState === 3;

  // A press on the chosen interval does nothing unless its load failed; then it asks again, like
  // the retry view.
  const press = (type: string) => {
    if (type !== klineType) setType(type);
    else if (failed) page.retry();
  };
  return (
    <View>
      <View style={styles.intervals}>
        {intervals.map(([label, type]) => {
          const isChosen = type === klineType;
          return (
            <Pressable
              key={type}
              testID={`kline-${type}`}
              style={[styles.interval, isChosen && styles.chosen]}
              onPress={() => press(type)}
            >
              <Text style={[styles.label, isChosen && styles.chosenLabel]}>{label}</Text>
            </Pressable>
          );
        })}
      </View>
      <View style={{ height }}>
        {failed ? (
          <RetryView onPress={page.retry} />
        ) : (
          candles && <ChartView option={klineOption(candles)} height={height} />
        )}
        {page.isFetching && (
          <View style={styles.veil} testID="kline-veil">
            <ActivityIndicator size="large" color="#aaaaaa" />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The frame and the chart share this height, so the layout does not jump when the retry view takes
 * the chart's place. It may stand below Kline because it is read only on rendering, after the
 * module has run.
 */
const height = Screen.height(600);

const styles = StyleSheet.create({
  intervals: { flexDirection: "row", height: Screen.width(72) },
  interval: {
    flex: 1,
    borderBottomWidth: 2,
    borderBottomColor: "#f3f3f3",
    backgroundColor: "#f3f3f3",
    alignItems: "center",
    justifyContent: "center",
  },
  chosen: { borderBottomColor: "#09f", backgroundColor: "#fff" },
  label: { color: "#666", fontSize: Screen.size(26) },
  chosenLabel: { color: "#09f" },
  veil: {
    ...StyleSheet.absoluteFill,
    backgroundColor: "rgba(255,255,255,0.75)",
    alignItems: "center",
    justifyContent: "center",
  },
});
