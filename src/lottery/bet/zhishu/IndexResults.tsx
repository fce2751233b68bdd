/*
 * Lists the closed periods under a heading that does not scroll, in the order in which draws
 * brings them. Periods without a drawingNumber are filtered out before the list; for the others
 * each row reads its own two digits through readIndex. The trend badge stands beside the champion
 * only.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { IndexDigit, TrendBadge } from "@/domain/draws/IndexDigit";
import { readIndex } from "@/domain/draws/summary";
import { drawnNumbers } from "@/domain/periods/period";
import type { DrawnPeriod } from "@/net/catalogue";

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
  const read = readIndex(drawnNumbers(draw));
  // A period can have a drawingNumber and still give no reading. It then shows no row, though the
  // list goes on counting it as an item.
  if (!read) return null;
  return (
    <View style={styles.row} testID="index-result">
      <Text style={[styles.text, styles.period]}>{draw.periodsNumber}</Text>
      <View style={styles.cell}>
        <IndexDigit reading={read.champion} style={styles.text} />
        <TrendBadge trend={read.trend} />
      </View>
      <View style={styles.cell}>
        <IndexDigit reading={read.runnerUp} style={styles.text} />
      </View>
    </View>
  );
}

/**
 * The fixed height of the box bounds the list, which scrolls inside it. The heading and the rows
 * share the same flex values, so their columns line up: the period takes 1.3 of 3.3 parts, about
 * 39% of the width.
 */
const styles = StyleSheet.create({
  box: { height: Screen.height(680) },
  row: { flexDirection: "row", alignItems: "center", height: Screen.width(72) },
  head: { borderBottomWidth: 1, borderBottomColor: "#eee" },
  title: { flex: 1, color: quietText, fontSize: Screen.size(26), textAlign: "center" },
  period: { flex: 1.3, textAlign: "center" },
  text: { color: "#333", fontSize: Screen.size(28) },
  cell: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "center" },
});
