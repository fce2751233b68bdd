/*
 * Shows the value of the last closing and its change beside a small line of the listed closings.
 * The figures depend on record, the line on draws alone, so the line can be there while the figure
 * still reads 出仓中.
 */
import { StyleSheet, View } from "react-native";
import Svg, { Polyline } from "react-native-svg";
import { toFixedFix } from "@/common/logic/decimal";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { DrawnPeriod } from "@/net/catalogue";
import type { BetCore } from "../core/useBetCore";
import { isFall, lastPrice, zsplus } from "./indexFigures";

interface LastClosingProps {
  core: BetCore;
  /** Of the line, and of the figure beside it. */
  lineColour?: string;
  textColour?: string;
}

/** The value that the last period closed on, and how it got there. */
export function LastClosing({
  core: { record, draws },
  lineColour = "#dc3b40",
  textColour = "#333",
}: LastClosingProps) {
  const closed = lastPrice(record);
  // Without a closing value the change is neither worked out nor shown. With one, an empty change
  // appears as 0.
  const change = closed ? zsplus(record, draws) : "";
  return (
    <View style={styles.closing}>
      <ClosingLine draws={draws} colour={lineColour} />
      <View style={styles.figures}>
        <Text style={[styles.price, { color: textColour }]} testID="closing-index">
          {closed ? toFixedFix(closed) : "出仓中"}
        </Text>
        {closed ? (
          <Text style={[styles.change, isFall(change) && styles.fall]}>{change || 0}</Text>
        ) : null}
      </View>
    </View>
  );
}

const chart = { width: Screen.width(170), height: Screen.width(76), margin: 3 };

/** The closing values of the listed periods as one line, oldest first. */
function ClosingLine({ draws, colour }: { draws: readonly DrawnPeriod[]; colour: string }) {
  // Periods without a value are dropped, since Number would make 0 or NaN of them and spoil the
  // scale. The draws come newest first; flatMap has made a new array, so reversing it leaves the
  // caller's list alone.
  const values = draws
    .flatMap(({ lhcDrawingZodiac }) => (lhcDrawingZodiac ? [Number(lhcDrawingZodiac)] : []))
    .reverse();
  const lowest = Math.min(...values);
  // Equal values would give a span of 0 and a division of 0 by 0; with 1 instead, they form a flat
  // line at the bottom.
  const span = Math.max(...values) - lowest || 1;
  const points = values.map((value, place) => {
    const x = (place / Math.max(1, values.length - 1)) * chart.width;
    // In SVG y grows downwards, hence the "1 -". For the values 10, 30 and 20 the lowest is 10 and
    // the span 20, so they lie 1, 0 and 0.5 of the way down between the margins, at the left end,
    // the middle and the right end.
    const y = chart.margin + (1 - (value - lowest) / span) * (chart.height - 2 * chart.margin);
    return `${x.toFixed(1)},${y.toFixed(1)}`;
  });
  return (
    <Svg width={chart.width} height={chart.height}>
      <Polyline points={points.join(" ")} fill="none" stroke={colour} strokeWidth={1.2} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  closing: { flexDirection: "row", alignItems: "center", marginTop: Screen.width(6) },
  figures: { alignItems: "flex-end", marginLeft: Screen.width(12) },
  price: { fontSize: Screen.size(30) },
  change: {
    marginTop: Screen.width(4),
    paddingHorizontal: Screen.width(10),
    borderRadius: Screen.width(6),
    backgroundColor: "#dc3b40",
    color: "#fff",
    fontSize: Screen.size(22),
    overflow: "hidden",
  },
  fall: { backgroundColor: "#0e771b" },
});
