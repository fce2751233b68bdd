import { colord } from "colord";
import type { ReactNode } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";

export const rowHeight = Screen.width(56);
export const titleWidth = Screen.width(190);

export const chartOrange = "#ffa800";

const shade = (ground: string): string => {
  const colour = colord(ground);
  return (colour.isDark() ? colour.lighten(0.04) : colour.darken(0.027)).toHex();
};

interface ChartRowProps {
  title: string;
  /** Every second row has a darker ground. */
  shaded?: boolean;
  /** How far the chart is scrolled sideways: the title stays where it is. */
  scrolled: Animated.Value;
  children: ReactNode;
}

/** One row of the chart: what it is about, and its cells. */
export function ChartRow({ title, shaded = false, scrolled, children }: ChartRowProps) {
  const { bg2, text333, borderColor } = useTheme();
  const backgroundColor = shaded ? shade(bg2) : bg2;
  return (
    <View testID="trend-row" style={[styles.row, { backgroundColor }]}>
      {children}
      <Animated.View
        style={[
          styles.title,
          {
            backgroundColor,
            borderRightColor: borderColor,
            transform: [{ translateX: scrolled }],
          },
        ]}
      >
        {/* Period numbers of a day differ at their end. */}
        <Text numberOfLines={1} ellipsizeMode="head" style={[styles.text, { color: text333 }]}>
          {title}
        </Text>
      </Animated.View>
    </View>
  );
}

interface ChartCellsProps {
  /** The numbers that the columns stand for. */
  columns: readonly number[];
  /** What stands in each column. */
  values: readonly (number | string)[];
  width: number;
  color: string;
  /** Column of the number that was drawn. */
  drawn?: number;
}

export function ChartCells({ columns, values, width, color, drawn }: ChartCellsProps) {
  const { borderColor } = useTheme();
  const cell = [styles.cell, { width, borderRightColor: borderColor }];
  return columns.map((column, i) =>
    i === drawn ? (
      <View key={column} style={cell}>
        <Text testID="drawn" style={styles.disc}>
          {column}
        </Text>
      </View>
    ) : (
      <Text key={column} style={[cell, styles.number, { color }]}>
        {values[i]}
      </Text>
    ),
  );
}

const disc = Screen.width(42);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    height: rowHeight,
    paddingLeft: titleWidth,
    // A flat piece of the line is thicker than its end at the border.
    overflow: "hidden",
  },
  title: {
    position: "absolute",
    left: 0,
    top: 0,
    bottom: 0,
    width: titleWidth,
    borderRightWidth: StyleSheet.hairlineWidth,
    alignItems: "center",
    justifyContent: "center",
  },
  text: { lineHeight: rowHeight, fontSize: Screen.size(24) },
  cell: {
    height: rowHeight,
    borderRightWidth: StyleSheet.hairlineWidth,
    alignItems: "center",
    justifyContent: "center",
  },
  number: { lineHeight: rowHeight, fontSize: Screen.size(24), textAlign: "center" },
  disc: {
    width: disc,
    height: disc,
    borderRadius: disc / 2,
    overflow: "hidden",
    backgroundColor: chartOrange,
    color: "#fff",
    lineHeight: disc,
    fontSize: Screen.size(24),
    textAlign: "center",
  },
});
