/*
 * Draws a road map as a grid that scrolls sideways, one column per run and one disc per result.
 * columnsOf turns the flat results into runs and says how many rows the grid needs. Scrolling
 * records the distance to the right end, and a change in the content's width or height uses that
 * distance to decide whether to follow.
 */
import { useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { columnsOf, type RoadMapResult } from "./roadMap";

const tallest = 900;
/**
 * In design units and scaled by width both ways, which keeps the cells square.
 */
const cell = 54;
/** A member this close to the right end wants to see new columns. */
const nearEnd = 100;

/** The table opens at its newest column and stays there, unless the member scrolled back. */
export function RoadMapTable({ results }: { results: readonly RoadMapResult[] }) {
  const table = useRef<ScrollView>(null);
  // Starts at 0, so the first layout counts as near the end and jumps there. A ref serves because
  // scrolling needs no redraw.
  const left = useRef(0);
  const { rows, columns } = columnsOf(results);
  return (
    <ScrollView
      ref={table}
      horizontal
      style={styles.table}
      scrollEventThrottle={100}
      showsHorizontalScrollIndicator={false}
      onScroll={({ nativeEvent: { contentSize, layoutMeasurement, contentOffset } }) => {
        // What remains hidden at the right, in layout points: content 1500 wide, view 375, offset
        // 1075 leave 50, which is under nearEnd.
        left.current = contentSize.width - layoutMeasurement.width - contentOffset.x;
      }}
      onContentSizeChange={() => {
        // Still the distance last scrolled to, before the new column widened the content.
        if (left.current < nearEnd) table.current?.scrollToEnd({ animated: false });
      }}
    >
      {columns.map((run, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
          key={place}
          style={[styles.column, place === columns.length - 1 && styles.lastColumn]}
        >
          {Array.from({ length: rows }, (_, row) => {
            // Undefined below the end of a run, which leaves an empty cell: a run of 2 in 6 rows
            // has 4.
            const result = run[row];
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
              <View key={row} style={[styles.cell, row === rows - 1 && styles.lastCell]}>
                {result?.text ? (
                  <View style={[styles.disc, { backgroundColor: result.color }]}>
                    <Text style={styles.text}>{result.text}</Text>
                  </View>
                ) : null}
              </View>
            );
          })}
        </View>
      ))}
    </ScrollView>
  );
}

const line = "#eee";
const styles = StyleSheet.create({
  table: {
    flexGrow: 0,
    maxHeight: Screen.height(tallest),
    borderTopWidth: 1,
    borderTopColor: line,
  },
  column: { borderRightWidth: 1, borderRightColor: line },
  lastColumn: { borderRightWidth: 0 },
  cell: {
    width: Screen.width(cell),
    height: Screen.width(cell),
    borderBottomWidth: 1,
    borderBottomColor: line,
    alignItems: "center",
    justifyContent: "center",
  },
  lastCell: { borderBottomWidth: 0 },
  disc: {
    width: Screen.width(42),
    height: Screen.width(42),
    borderRadius: Screen.width(21),
    alignItems: "center",
    justifyContent: "center",
  },
  text: { color: "#fff", fontSize: Screen.size(24), fontWeight: "bold" },
});
