import type { EChartsOption } from "echarts";
import { lazy, Suspense } from "react";
import { ActivityIndicator, View } from "react-native";

// The charts are by far the largest piece of the screen: they come when one is first shown.
const Chart = lazy(() => import("./Chart").then((chart) => ({ default: chart.Chart })));

export interface ChartProps {
  option: EChartsOption;
  /** In layout units. */
  height: number;
}

export const ChartView = (props: ChartProps) => (
  <View style={{ height: props.height, justifyContent: "center" }}>
    <Suspense fallback={<ActivityIndicator color="#aaaaaa" />}>
      <Chart {...props} />
    </Suspense>
  </View>
);
