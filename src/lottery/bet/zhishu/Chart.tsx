/*
 * Draws an ECharts option as SVG, in a chart as wide as the window.
 */
import SvgChart, { SVGRenderer } from "@wuba/react-native-echarts/svgChart";
import { useEffect, useRef } from "react";
import { useWindowDimensions } from "react-native";
import type { ChartProps } from "./ChartView";
import { type ECharts, init, use } from "./chartKit";

use(SVGRenderer);

export function Chart({ option, height }: ChartProps) {
  const { width } = useWindowDimensions();
  const box = useRef<unknown>(null);
  const chart = useRef<ECharts | undefined>(undefined);
  useEffect(() => {
    chart.current = init(box.current as HTMLElement, undefined, { renderer: "svg", width, height });
    return () => chart.current?.dispose();
  }, [width, height]);
  // On mount this runs after the effect above, so the chart exists. The true replaces the former
  // option instead of merging, so no old series stays.
  useEffect(() => chart.current?.setOption(option, true), [option]);
  return <SvgChart ref={box as never} />;
}
