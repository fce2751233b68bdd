// The parts of the chart kit that the charts of an index use. Its own lists of parts would bring all.
import "echarts/lib/chart/line";
import "echarts/lib/chart/candlestick";
import "echarts/lib/component/grid";
import "echarts/lib/component/legend";
import "echarts/lib/component/tooltip";
import "echarts/lib/component/dataZoom";

export { type ECharts, init, use } from "echarts/core";
