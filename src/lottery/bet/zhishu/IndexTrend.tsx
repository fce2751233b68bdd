/*
 * Shows a chart of the closed periods above a card with the figures of the index. The two come
 * from different sources: the chart and the last three facts are read from record and draws, the
 * rest of the card from overview. Either record or overview may be undefined, so the labels can
 * stand there before their figures do.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { Format, strToDate } from "@/common/logic/dates";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { DrawnPeriod, IndexOverview } from "@/net/catalogue";
import type { LatelyPeriods } from "@/store/lottery/types";
import { ChartView } from "./ChartView";
import { closedPeriods, trendOption } from "./charts";
import {
  guanjun,
  gzViewFixed,
  isFall,
  lastPrice,
  numbToChinese,
  yajun,
  zde,
  zdf,
} from "./indexFigures";

interface IndexTrendProps {
  record: LatelyPeriods | undefined;
  draws: readonly DrawnPeriod[];
  overview: IndexOverview | undefined;
  chartColour?: string;
}

/**
 * Zero counts as a price and is formatted. Only undefined, null and empty text give an empty
 * string, which lets a caller put something else in its place, as the last closing does with "-".
 */
const price = (value: number | string | undefined): string =>
  value === undefined || value === null || value === "" ? "" : String(gzViewFixed(value));

/** How the last periods closed, and how the index stands. */
export function IndexTrend({ record, draws, overview, chartColour }: IndexTrendProps) {
  // One value feeds three facts, the closing price and both digits, so they cannot speak of
  // different periods.
  const closed = lastPrice(record);
  const quoted = strToDate(overview?.overviewTime);
  // This one figure decides the colour of three texts: the current price, the change itself and
  // the figure from zdf all turn green when isFall holds for it, and stay red otherwise.
  const change = zde(overview);
  // Kept in a variable so that the unit is added only to a figure: a text such as "3万" becomes
  // "3万手", while an empty one stays empty instead of leaving the unit alone.
  const shares = numbToChinese(overview?.turnoverShou);
  // Pairs of label and value in the order of display. Each takes half the width, so the nine fill
  // five rows, the last one half. The label is also the React key and has to be unique.
  const facts: [string, string][] = [
    ["成交额：", numbToChinese(overview?.turnoverMoney)],
    ["成交量：", shares && `${shares}手`],
    ["今开：", price(overview?.todayOpenPrice)],
    ["昨收：", price(overview?.yesClosePrice)],
    ["最高：", price(overview?.todayHighPrice)],
    ["最低：", price(overview?.todayLowPrice)],
    ["上期收仓：", price(closed) || "-"],
    ["冠军号：", guanjun(closed)],
    ["亚军号：", yajun(closed)],
  ];
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <ChartView
        option={trendOption(closedPeriods(draws, record), chartColour)}
        height={Screen.height(400)}
      />
      <View style={styles.card} testID="index-overview">
        <Text style={styles.name}>{overview?.gupiaoName}</Text>
        <Text style={styles.code}>{overview?.gupiaoCode}</Text>
        <View style={styles.line}>
          <Text style={[styles.price, isFall(change) && styles.fall]}>
            {price(overview?.currentPrice)}
          </Text>
          <View style={styles.changes}>
            <Text style={[styles.change, isFall(change) && styles.fall]}>{change}</Text>
            <Text style={[styles.change, isFall(change) && styles.fall]}>{zdf(overview)}</Text>
          </View>
          <View>
            <Text style={styles.code}>{Format(quoted, "yyyy-MM-dd")}</Text>
            <Text style={styles.code}>{Format(quoted, "hh:mm:ss")}</Text>
          </View>
        </View>
        <View style={styles.facts}>
          {facts.map(([label, value]) => (
            <Text key={label} style={styles.fact}>
              {label}
              <Text style={styles.value}>{value}</Text>
            </Text>
          ))}
        </View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: Screen.width(20) },
  card: {
    marginHorizontal: Screen.width(20),
    padding: Screen.width(20),
    borderWidth: 1,
    borderColor: "#eee",
    borderRadius: Screen.width(12),
  },
  name: { color: "#333", fontSize: Screen.size(34) },
  code: {
    color: quietText,
    fontSize: Screen.size(24),
    textAlign: "right",
    alignSelf: "flex-start",
  },
  line: { flexDirection: "row", alignItems: "center", marginVertical: Screen.width(12) },
  price: { color: "#dc3b40", fontSize: Screen.size(56) },
  fall: { color: "#0e771b" },
  changes: { flex: 1, marginLeft: Screen.width(20) },
  change: { color: "#dc3b40", fontSize: Screen.size(26) },
  facts: { flexDirection: "row", flexWrap: "wrap" },
  fact: { width: "50%", color: quietText, fontSize: Screen.size(26), lineHeight: Screen.size(48) },
  value: { color: "#333" },
});
