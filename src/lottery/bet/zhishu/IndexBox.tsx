/*
 * Shows a drop-down with one of three contents, chosen by the number in box.shown: 0 is the trend,
 * 1 the results, 2 the candles. IndexBox stays mounted and holds the candle interval, while
 * OpenBox and its content exist only as long as the box is open. Closing goes through box.close,
 * from the veil as well as from the back handling.
 */
import { type ComponentProps, type ReactNode, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import type { BetCore } from "../core/useBetCore";
import { useClosedByBack } from "../frame/useClosedByBack";
import { IndexResults } from "./IndexResults";
import { IndexTrend } from "./IndexTrend";
import { firstInterval, Kline } from "./Kline";
import type { IndexBoxState } from "./useIndexBox";

interface IndexBoxProps {
  core: BetCore;
  box: IndexBoxState;
  /** Of the line in the trend. */
  chartColour?: string;
  /** Below the figures. */
  children?: ReactNode;
}

const klineTab = 2;

/** It lies over everything in the view that it stands in. */
export function IndexBox(props: IndexBoxProps) {
  // It outlasts the chart, which goes with its tab.
  const [klineType, setType] = useState(firstInterval);
  return props.box.isOpen ? <OpenBox {...props} klineType={klineType} setType={setType} /> : null;
}

type OpenBoxProps = IndexBoxProps & Pick<ComponentProps<typeof Kline>, "klineType" | "setType">;

/**
 * What is left in interval after the named props is klineType and setType, which go on to Kline
 * together.
 */
function OpenBox({ core, box, chartColour, children, ...interval }: OpenBoxProps) {
  const { lottery, record, draws } = core;
  const { shown, overview, close } = box;
  // Called here and not in IndexBox, so that the hook is mounted only while there is a box to
  // close.
  useClosedByBack(close);
  return (
    <View style={styles.over} testID="index-box">
      <Pressable testID="close-index-box" style={styles.veil} onPress={close} />
      <View style={styles.box}>
        {shown === 0 && (
          <IndexTrend record={record} draws={draws} overview={overview} chartColour={chartColour} />
        )}
        {shown === 1 && <IndexResults draws={draws} />}
        {shown === klineTab && (
          <Kline
            lotteryCode={lottery.lotteryCode}
            newest={draws[0]?.lhcDrawingZodiac}
            {...interval}
          />
        )}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, zIndex: 10 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0,0,0,0.2)" },
  box: { maxHeight: Screen.height(800), backgroundColor: "#fff" },
});
