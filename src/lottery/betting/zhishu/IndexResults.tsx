/*
 * Lists closed periods as a table of period number, first digit and second digit. Rows without
 * drawn numbers are filtered out first; each of the others is read by readIndex, whose result
 * supplies the digits, their rise and parity, and the trend badge.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { type DigitReading, readIndex } from "@/domain/draws/summary";
import { drawnNumbers } from "@/domain/periods/period";
import type { DrawnPeriod } from "@/net/catalogue";

/**
 * Looked up by the trend that readIndex returns, so each value it can return needs a colour under
 * exactly that key.
 */
const trendColours = { 牛: "#78c586", 和: "#51a5be", 熊: "#f9ae3e" };

/** What the two digits of each closed period say. */
export const IndexResults = ({ draws }: { draws: readonly DrawnPeriod[] }) => (
  <View style={styles.box}>
    <View style={[styles.row, styles.head]}>
      {["期数", "冠军", "亚军"].map((title, column) => (
        <Text key={title} style={[styles.title, column === 0 && styles.period]}>
          {title}
        </Text>
      ))}
    </View>
    <FlatList
      data={draws.filter(({ drawingNumber }) => drawingNumber)}
      keyExtractor={({ periodsNumber }) => periodsNumber}
      renderItem={({ item }) => <ResultRow draw={item} />}
    />
  </View>
);

function ResultRow({ draw }: { draw: DrawnPeriod }) {
  // The reading is made from the drawn numbers and not from the closing value of the index.
  const read = readIndex(drawnNumbers(draw));
  // Numbers that give no reading leave the row out of view, though its item stays in the list.
  if (!read) return null;
  return (
    <View style={styles.row} testID="index-result">
      <Text style={[styles.text, styles.period]}>{draw.periodsNumber}</Text>
      <View style={styles.cell}>
        <Digit reading={read.champion} />
        <View style={[styles.badge, { backgroundColor: trendColours[read.trend] }]}>
          <Text style={styles.badgeText}>{read.trend}</Text>
        </View>
      </View>
      <View style={styles.cell}>
        <Digit reading={read.runnerUp} />
      </View>
    </View>
  );
}

/**
 * The explicit {" "} keeps the gap before the parity, since JSX drops white space at a line break.
 */
const Digit = ({ reading: { digit, rises, even } }: { reading: DigitReading }) => (
  <Text style={styles.text}>
    {digit} <Text style={{ color: rises ? "#e53935" : "#78c586" }}>{rises ? "涨" : "跌"}</Text>{" "}
    <Text style={{ color: even ? "#f9ae3e" : "#51a5be" }}>{even ? "双" : "单"}</Text>
  </Text>
);

/**
 * The box has a fixed height so that the list scrolls inside it. In the head, period comes after
 * title and overrides its flex, so head and rows share the widths 1.3 : 1 : 1 and the columns line
 * up. The badge is a circle because its radius, 19, is half of its side, 38.
 */
const styles = StyleSheet.create({
  box: { height: Screen.height(680) },
  row: { flexDirection: "row", alignItems: "center", height: Screen.width(72) },
  head: { borderBottomWidth: 1, borderBottomColor: "#eee" },
  title: { flex: 1, color: "#999", fontSize: Screen.size(26), textAlign: "center" },
  period: { flex: 1.3, textAlign: "center" },
  text: { color: "#333", fontSize: Screen.size(28) },
  cell: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "center" },
  badge: {
    marginLeft: Screen.width(10),
    width: Screen.width(38),
    height: Screen.width(38),
    borderRadius: Screen.width(19),
    alignItems: "center",
    justifyContent: "center",
  },
  badgeText: { color: "#fff", fontSize: Screen.size(22) },
});
