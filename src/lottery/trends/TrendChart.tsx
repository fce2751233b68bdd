/*
 * Turns periods into a grid that scrolls both ways. The figures come from trendOf; the header, the
 * period rows and the statistics then use the same columns and column width, which keeps them
 * aligned. The outer view scrolls sideways and writes its offset into one animated value that is
 * passed to the rows, while the inner list scrolls down through the periods.
 */
import { useState } from "react";
import { Animated, FlatList, Platform, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import type { DrawnPeriod } from "@/net/catalogue";
import { useTheme } from "@/store/config/theme";
import { ChartLine } from "./ChartLine";
import { ChartCells, ChartRow, rowHeight, titleWidth } from "./ChartRow";
import type { TrendOptions } from "./TrendSettings";
import { type TrendRow, trendOf } from "./trendFigures";

/** So many columns share the width of the screen; more of them scroll sideways. */
const mostFitting = 11;

interface TrendChartProps {
  /**
   * Newest first, with a number at the charted position in each; fullDraws delivers them so.
   */
  periods: readonly DrawnPeriod[];
  lotteryTypeCode: string;
  /**
   * Counted from 0.
   */
  position: number;
  options: TrendOptions;
}

/**
 * The numbers drawn at one position: a column for each number, a row for each period. Only the rows
 * in view exist, each with its own piece of the line.
 */
export function TrendChart({ periods, lotteryTypeCode, position, options }: TrendChartProps) {
  const theme = useTheme();
  // The initialiser makes one value for the life of the chart. A new one on a later render would
  // start at 0 again while the view is still scrolled.
  const [scrolled] = useState(() => new Animated.Value(0));
  const { columns, rows, statistics } = trendOf(periods, lotteryTypeCode, position);
  const fits = columns.length <= mostFitting;
  // Ten columns get a tenth each of the width beside the titles. With 12 columns the width is
  // fixed instead, and the grid may grow wider than the screen.
  const columnWidth = fits ? (Screen.width(750) - titleWidth) / columns.length : Screen.width(54);
  const cells = { columns, width: columnWidth };

  // The list's getItemLayout counts on period rows exactly rowHeight high: row 20 is taken to
  // start at 20 * rowHeight. A row of another height would put the following ones in the wrong
  // place.
  return (
    <Animated.ScrollView
      horizontal
      bounces={false}
      scrollEnabled={!fits}
      scrollEventThrottle={16}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrolled } } }], {
        useNativeDriver: Platform.OS !== "web",
      })}
    >
      <View style={{ width: titleWidth + columns.length * columnWidth }}>
        <ChartRow title="期号" scrolled={scrolled}>
          <ChartCells {...cells} values={columns} color={theme.text333} />
        </ChartRow>
        <FlatList
          testID="trend"
          data={rows}
          keyExtractor={({ periodsNumber }) => periodsNumber}
          getItemLayout={(_, index) => ({ index, length: rowHeight, offset: index * rowHeight })}
          initialNumToRender={20}
          windowSize={5}
          maxToRenderPerBatch={3}
          renderItem={({ item, index }) => (
            <PeriodRow
              row={item}
              above={rows[index - 1]?.drawn}
              below={rows[index + 1]?.drawn}
              shaded={index % 2 === 0}
              columns={columns}
              columnWidth={columnWidth}
              scrolled={scrolled}
              showLine={options.line}
              showMissed={options.missed}
            />
          )}
          ListFooterComponent={
            <View style={styles.statistics}>
              {(options.statistics ? statistics : []).map(({ title, values }, i) => (
                <ChartRow key={title} title={title} shaded={i % 2 === 0} scrolled={scrolled}>
                  <ChartCells {...cells} values={values} color={theme.text333} />
                </ChartRow>
              ))}
            </View>
          }
        />
      </View>
    </Animated.ScrollView>
  );
}

interface PeriodRowProps {
  /**
   * Its `drawn` is a column index, not the drawn number itself.
   */
  row: TrendRow;
  /** Columns of the numbers drawn in the neighbouring rows. */
  above?: number;
  /**
   * Undefined in the last row, as `above` is in the first, because the line has no neighbour to
   * run to there.
   */
  below?: number;
  shaded: boolean;
  columns: readonly number[];
  columnWidth: number;
  /**
   * The same object for all rows, so scrolling sideways changes its content and not this prop.
   */
  scrolled: Animated.Value;
  showLine: boolean;
  showMissed: boolean;
}

/** A component of its own: while the list takes in further rows, this one is not drawn again. */
function PeriodRow({
  row,
  above,
  below,
  shaded,
  columns,
  columnWidth,
  scrolled,
  showLine,
  showMissed,
}: PeriodRowProps) {
  const { text8b8b8b } = useTheme();
  // The line comes before the cells so that the numbers are painted over it. With the absences
  // switched off the cells get an empty list of values, but still the drawn column.
  return (
    <ChartRow title={row.periodsNumber} shaded={shaded} scrolled={scrolled}>
      {showLine ? (
        <View style={styles.line}>
          <ChartLine {...{ drawn: row.drawn, above, below, columnWidth }} />
        </View>
      ) : null}
      <ChartCells
        columns={columns}
        width={columnWidth}
        values={showMissed ? row.missed : []}
        drawn={row.drawn}
        color={text8b8b8b}
      />
    </ChartRow>
  );
}

/**
 * Taken out of the row's layout, so the line doesn't push the cells aside, and begun after the
 * title, where column 0 starts.
 */
const styles = StyleSheet.create({
  line: { position: "absolute", left: titleWidth, top: 0 },
  statistics: { marginTop: Screen.width(12) },
});
