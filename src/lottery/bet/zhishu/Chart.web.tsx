/*
 * Draws an ECharts option on a canvas in the browser; the chart is made once, on mount, and takes
 * its size from the view.
 */
import { CanvasRenderer } from "echarts/renderers";
import { useEffect, useRef } from "react";
import { View } from "react-native";
import type { ChartProps } from "./ChartView";
import { type ECharts, init, use } from "./chartKit";

use(CanvasRenderer);

export function Chart({ option, height }: ChartProps) {
  const box = useRef<View>(null);
  const chart = useRef<ECharts | undefined>(undefined);
  useEffect(() => {
    // In a browser a view is its element.
    chart.current = init(box.current as unknown as HTMLElement);
    return () => chart.current?.dispose();
  }, []);
  // The true discards the former option, which ECharts would otherwise merge with the new one.
  useEffect(() => chart.current?.setOption(option, true), [option]);
  return <View ref={box} testID="chart" style={{ width: "100%", height }} />;
}
