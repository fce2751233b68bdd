/*
 * Turns drawn periods and candles into option objects for ECharts, without touching a chart
 * itself. Both kinds of rows come newest first and are turned round here, since the axes run from
 * old to new. closedPeriods prepares rows of the shape trendOption takes, and klineOption works
 * out its own closes and passes them through movingAverage for each average line.
 */
import type { EChartsOption } from "echarts";
import { Format, strToDate } from "@/common/logic/dates";
import { accAdd, accDiv, toFixedFix } from "@/common/logic/decimal";
import { same } from "@/common/logic/isOn";
import type { Candle, DrawnPeriod } from "@/net/catalogue";
import type { LatelyPeriods } from "@/store/lottery/types";

/** The newest six closed periods with their closing values, oldest first. */
export function closedPeriods(
  draws: readonly DrawnPeriod[],
  record: LatelyPeriods | undefined,
): DrawnPeriod[] {
  // Where a row has no value of its own, these three are searched in this order and the first
  // match with a value wins.
  const periods = [record?.last, record?.current, record?.next];
  return draws
    .flatMap((row): DrawnPeriod[] => {
      // Dropping rows here, before the cut to six, lets older closed periods fill the places of
      // open ones.
      if (!row.drawingNumber) return [];
      if (row.lhcDrawingZodiac) return [row];
      const known = periods.find(
        (period) => period?.lhcDrawingZodiac && same(period.periodsNumber, row.periodsNumber),
      );
      if (!known) return [];
      const { lhcDrawingZodiac, drawingNumber } = known;
      // A copy, so the caller's row stays as it was; value and numbers are both taken from the
      // period, so that they belong together.
      return [{ ...row, lhcDrawingZodiac, drawingNumber }];
    })
    .slice(0, 6)
    .reverse();
}

/**
 * Expects rows oldest first, as closedPeriods returns them. The axis shows the last seven
 * characters of a period number: "123456789" becomes "3456789".
 */
export const trendOption = (rows: readonly DrawnPeriod[], colour = "#ff6384"): EChartsOption => ({
  grid: { left: 50, top: 20, right: 25, bottom: 20 },
  tooltip: { trigger: "axis", renderMode: "richText", confine: true },
  xAxis: {
    type: "category",
    boundaryGap: false,
    splitLine: { show: true },
    data: rows.map(({ periodsNumber }) => periodsNumber.slice(-7)),
  },
  yAxis: { type: "value", scale: true },
  series: [
    {
      type: "line",
      smooth: true,
      color: colour,
      lineStyle: { width: 1 },
      areaStyle: { opacity: 0.2 },
      data: rows.map(({ lhcDrawingZodiac }) => Number(lhcDrawingZodiac)),
    },
  ],
});

/** Means of the last `n` closing prices. The first one stands at place `n`. */
export const movingAverage = (closes: readonly number[], n: number): string[] =>
  closes.map((_, place) =>
    place < n
      ? "-"
      : toFixedFix(accDiv(closes.slice(place - n + 1, place + 1).reduce(accAdd, 0), n)),
  );

/**
 * Length and colour of each average line. Legend and series both build their names from this list,
 * and ECharts pairs them by name, so a new entry here needs no other change.
 */
const averages = [
  [5, "#4a90e2"],
  [10, "#2ecc71"],
  [20, "#f1c40f"],
  [30, "#e74c3c"],
] as const;

const axisLine = { lineStyle: { color: "#8392A5" } };
const candles = "日K";

/** `rows` as the server sends them, newest first. */
export function klineOption(rows: readonly Candle[]): EChartsOption {
  // Copied first because reverse() works in place and would turn the caller's array round.
  const oldestFirst = [...rows].reverse();
  const closes = oldestFirst.map(({ closePrice }) => Number(closePrice));
  return {
    animation: false,
    grid: { left: 50, top: 40, right: 20, bottom: 80 },
    legend: {
      top: 8,
      // All five stand in one line on the narrowest phones.
      itemWidth: 16,
      itemGap: 6,
      data: [candles, ...averages.map(([n]) => `MA${n}`)],
      inactiveColor: "#777",
    },
    tooltip: {
      trigger: "axis",
      renderMode: "richText",
      confine: true,
      axisPointer: { type: "cross", lineStyle: { color: "#376df4", width: 2 } },
      // The tooltip is drawn as rich text, so lines are parted by "\n" and not by HTML tags.
      formatter: (points) => {
        // Candles and averages have one entry per item of oldestFirst, so the index of the first
        // point finds the candle whichever series it belongs to. Without a point, -1 finds nothing
        // and the text is empty.
        const candle = oldestFirst[(Array.isArray(points) ? points[0] : points)?.dataIndex ?? -1];
        if (!candle) return "";
        const { openPrice, closePrice, lowPrice, highPrice } = candle;
        return [
          `开:${toFixedFix(openPrice)}`,
          `收:${toFixedFix(closePrice)}`,
          `低:${toFixedFix(lowPrice)}`,
          `高:${toFixedFix(highPrice)}`,
        ].join("\n");
      },
    },
    xAxis: {
      type: "category",
      splitLine: { show: false },
      axisLine,
      data: oldestFirst.map(({ closeTime }) => Format(strToDate(closeTime), "yy/MM/dd hh:mm")),
    },
    yAxis: { type: "value", scale: true, axisLine },
    dataZoom: [
      {
        type: "slider",
        textStyle: { color: "#8392A5" },
        dataBackground: { areaStyle: { color: "#8392A5" }, lineStyle: { color: "#8392A5" } },
        brushSelect: true,
      },
      { type: "inside" },
    ],
    series: [
      {
        type: "candlestick",
        name: candles,
        itemStyle: {
          color: "#FD1050",
          color0: "#0CF49B",
          borderColor: "#FD1050",
          borderColor0: "#0CF49B",
        },
        data: oldestFirst.map(({ openPrice, closePrice, lowPrice, highPrice }) =>
          [openPrice, closePrice, lowPrice, highPrice].map(Number),
        ),
      },
      ...averages.map(([n, color]) => ({
        type: "line" as const,
        name: `MA${n}`,
        smooth: true,
        showSymbol: false,
        color,
        lineStyle: { width: 1 },
        data: movingAverage(closes, n),
      })),
    ],
  };
}
