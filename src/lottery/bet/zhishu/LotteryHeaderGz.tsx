import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { type CountdownTemplateProps, CountdownText } from "@/domain/periods/CountdownText";
import { splitDigits } from "@/domain/periods/countdown";
import { useBalance } from "@/shell/member";
import { useTranslateText } from "@/store/config/read";
import type { LatelyPeriods } from "@/store/lottery/types";
import { userBalanceCut } from "@/store/money";
import type { BetCore } from "../core/useBetCore";
import { useBetCountdown } from "../header/useBetCountdown";
import { LastClosing } from "./LastClosing";
import type { IndexBoxState } from "./useIndexBox";

interface LotteryHeaderGzProps {
  core: BetCore;
  record: LatelyPeriods;
  /** The drop-down below the bar. */
  box: IndexBoxState;
}

/** The bar of an index lottery: how the last period closed, and the time left for the next. */
export const LotteryHeaderGz = ({ core, record, box }: LotteryHeaderGzProps) => (
  <View style={styles.bar} testID="index-header">
    <Pressable
      testID="index-trend"
      accessible={false}
      style={styles.half}
      onPress={() => box.toggle()}
    >
      {record.last ? (
        <>
          <Text numberOfLines={1} style={styles.small}>
            {record.last.periodsNumber}期出仓指数{" "}
            <Icon name="trending-up-outline" size={12} color="#999" />
          </Text>
          <LastClosing core={core} />
        </>
      ) : (
        <Text style={styles.small}>暂无数据</Text>
      )}
    </Pressable>
    <Pressable accessible={false} style={[styles.half, styles.right]} onPress={() => box.close()}>
      <Running core={core} record={record} />
    </Pressable>
  </View>
);

function Running({ core, record }: Pick<LotteryHeaderGzProps, "core" | "record">) {
  const texts = useTranslateText();
  const balance = useBalance();
  const countdown = useBetCountdown(record, core.isFocused);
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
        用户余额：<Text style={{ color: core.look.accent }}>{userBalanceCut(balance)}</Text>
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
  closed: { color: "#666", fontSize: Screen.size(40) },
  countdown: { height: Screen.width(56), justifyContent: "center" },
  digits: { color: "#666", fontSize: Screen.size(40), fontVariant: ["tabular-nums"] },
});
