import { StyleSheet, View } from "react-native";
import { chartOrange, rowHeight } from "./ChartRow";

interface ChartLineProps {
  /** Columns of the numbers drawn in this period, in the row above and in the row below. */
  drawn: number;
  above?: number;
  below?: number;
  columnWidth: number;
}

/** A row's share of the line through the drawn numbers: from its own number half way to the next. */
export function ChartLine({ drawn, above = -1, below = -1, columnWidth }: ChartLineProps) {
  if (drawn < 0) return null;
  const piece = (to: number, direction: 1 | -1) => {
    if (to < 0) return null;
    const across = ((to - drawn) / 2) * columnWidth;
    const down = (direction * rowHeight) / 2;
    const length = Math.hypot(across, down);
    return (
      <View
        style={[
          styles.piece,
          {
            width: length,
            left: (drawn + 0.5) * columnWidth + (across - length) / 2,
            top: (rowHeight + down - thickness) / 2,
            transform: [{ rotate: `${Math.atan2(down, across)}rad` }],
          },
        ]}
      />
    );
  };
  return (
    <>
      {piece(above, -1)}
      {piece(below, 1)}
    </>
  );
}

const thickness = 1;

const styles = StyleSheet.create({
  piece: { position: "absolute", height: thickness, backgroundColor: chartOrange },
});
