import { Pressable, StyleSheet, View } from "react-native";
import Svg, { Polyline } from "react-native-svg";
import { toFixedFix } from "@/common/logic/decimal";
import { RT } from "@/common/overlay/RT";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { type CountdownTemplateProps, CountdownText } from "@/domain/periods/CountdownText";
import { splitDigits } from "@/domain/periods/countdown";
import type { DrawnPeriod } from "@/net/catalogue";
import { useBalance } from "@/shell/member";
import { useTranslateText } from "@/store/config/read";
import type { LatelyPeriods } from "@/store/lottery/types";
import { userBalanceCut } from "@/store/money";
import type { BetLook } from "../core/look";
import { useBetCountdown } from "../header/useBetCountdown";
import { isFall, lastPrice, zsplus } from "./indexFigures";

interface LotteryHeaderGzProps {
  record: LatelyPeriods;
  look: BetLook;
  draws: readonly DrawnPeriod[];
  isFocused: boolean;
  /** The drop-down below the bar. */
  toggle: () => void;
  close: () => void;
}

/** The bar of an index lottery: how the last period closed, and the time left for the next. */
export function LotteryHeaderGz({
  record,
  look,
  draws,
  isFocused,
  toggle,
  close,
}: LotteryHeaderGzProps) {
  return (
    <View style={styles.bar} testID="index-header">
      <Pressable
        testID="index-trend"
        accessible={false}
        style={styles.half}
        onPress={() => (record.last ? toggle() : RT.toast("暂无数据"))}
      >
        <LastClosing record={record} draws={draws} />
      </Pressable>
      <Pressable accessible={false} style={[styles.half, styles.right]} onPress={() => close()}>
        <Running record={record} look={look} isFocused={isFocused} />
      </Pressable>
    </View>
  );
}

function LastClosing({ record, draws }: Pick<LotteryHeaderGzProps, "record" | "draws">) {
  if (!record.last) return <Text style={styles.small}>暂无数据</Text>;
  const closed = lastPrice(record);
  const change = closed ? zsplus(record, draws) : "";
  return (
    <>
      <Text numberOfLines={1} style={styles.small}>
        {record.last.periodsNumber}期出仓指数{" "}
        <Icon name="trending-up-outline" size={12} color="#999" />
      </Text>
      <View style={styles.closing}>
        <ClosingLine draws={draws} />
        <View style={styles.figures}>
          <Text style={styles.price} testID="closing-index">
            {closed ? toFixedFix(closed) : "出仓中"}
          </Text>
          {closed ? (
            <Text style={[styles.change, isFall(change) && styles.fall]}>{change || 0}</Text>
          ) : null}
        </View>
      </View>
    </>
  );
}

const chart = { width: Screen.width(170), height: Screen.width(76), margin: 3 };

/** The closing values of the listed periods as one line, oldest first. */
function ClosingLine({ draws }: { draws: readonly DrawnPeriod[] }) {
  const values = draws
    .flatMap(({ lhcDrawingZodiac }) => (lhcDrawingZodiac ? [Number(lhcDrawingZodiac)] : []))
    .reverse();
  const lowest = Math.min(...values);
  const span = Math.max(...values) - lowest || 1;
  const points = values.map((value, place) => {
    const x = (place / Math.max(1, values.length - 1)) * chart.width;
    const y = chart.margin + (1 - (value - lowest) / span) * (chart.height - 2 * chart.margin);
    return `${x.toFixed(1)},${y.toFixed(1)}`;
  });
  return (
    <Svg width={chart.width} height={chart.height}>
      <Polyline points={points.join(" ")} fill="none" stroke="#dc3b40" strokeWidth={1.2} />
    </Svg>
  );
}

function Running({
  record,
  look,
  isFocused,
}: Pick<LotteryHeaderGzProps, "record" | "look" | "isFocused">) {
  const texts = useTranslateText();
  const balance = useBalance();
  const countdown = useBetCountdown(record, isFocused);
  return (
    <>
      {countdown ? (
        <>
          <Text numberOfLines={1} style={styles.small}>
            第{countdown.period.periodsNumber}期{countdown.closing ? "截止" : "开始"}还有
          </Text>
          <View style={styles.countdown}>
            <CountdownText endDate={countdown.end} Template={Digits} />
          </View>
        </>
      ) : (
        <Text style={styles.closed}>休市中</Text>
      )}
      <Text style={styles.small}>
        用户余额：<Text style={{ color: look.accent }}>{userBalanceCut(balance)}</Text>
        {texts.amountUnit.name}
      </Text>
    </>
  );
}

const Digits = ({ date }: CountdownTemplateProps) => {
  const { hours, minutes, seconds } = splitDigits(date);
  return <Text style={styles.digits}>{`${hours}:${minutes}:${seconds}`}</Text>;
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    height: Screen.height(140),
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
    backgroundColor: "#fff",
  },
  half: {
    flex: 1,
    paddingHorizontal: Screen.width(20),
    alignItems: "center",
    justifyContent: "center",
  },
  right: { borderLeftWidth: 1, borderLeftColor: "#eee" },
  small: { color: "#666", fontSize: Screen.size(24) },
  closing: { flexDirection: "row", alignItems: "center", marginTop: Screen.width(6) },
  figures: { alignItems: "flex-end", marginLeft: Screen.width(12) },
  price: { color: "#333", fontSize: Screen.size(30) },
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
  closed: { color: "#666", fontSize: Screen.size(40) },
  countdown: { height: Screen.width(56), justifyContent: "center" },
  digits: { color: "#666", fontSize: Screen.size(40), fontVariant: ["tabular-nums"] },
});
