/*
 * Draws the bar of an index lottery in two halves: the last closing on the left, the countdown and
 * the balance on the right. The halves are also the controls of the drop-down, for a press on the
 * left toggles it and one on the right closes it. The hooks for the balance and the countdown sit
 * in Running, so a change of their state renders that half again and not the whole bar.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { CountdownText } from "@/domain/periods/CountdownText";
import { useBalanceText } from "@/shell/member";
import { useTranslateText } from "@/store/config/read";
import type { LatelyPeriods } from "@/store/lottery/types";
import type { BetCore } from "../core/useBetCore";
import { useBetCountdown } from "../header/useBetCountdown";
import { LastClosing } from "./LastClosing";
import type { IndexBoxState } from "./useIndexBox";

/** The colours of what an index lottery has in place of its draws. */
export interface IndexTone {
  /**
   * Behind the whole bar.
   */
  ground: string;
  /**
   * The border below the bar, and the one between its halves.
   */
  line: string;
  /**
   * Labels, the icon beside the period, and the countdown.
   */
  text: string;
  /** Tabs, and the value that the last period closed on. */
  title: string;
  /** The balance. */
  figure: string;
  /** The line of the last closings; red without it. */
  chart?: string;
}

interface LotteryHeaderGzProps {
  core: BetCore;
  /**
   * The period's number on the left is read from here, but the value below it from core.record, so
   * both have to be the same record for the two to agree.
   */
  record: LatelyPeriods;
  /** The drop-down below the bar. */
  box: IndexBoxState;
  /**
   * Only chart may be left out; LastClosing then falls back on its own default colour.
   */
  tone: IndexTone;
}

/** The bar of an index lottery: how the last period closed, and the time left for the next. */
export const LotteryHeaderGz = ({ core, record, box, tone }: LotteryHeaderGzProps) => (
  <View
    style={[styles.bar, { backgroundColor: tone.ground, borderBottomColor: tone.line }]}
    testID="index-header"
  >
    <Pressable testID="index-trend" style={styles.half} onPress={() => box.toggle()}>
      {record.last ? (
        <>
          <Text numberOfLines={1} style={[styles.small, { color: tone.text }]}>
            {record.last.periodsNumber}期出仓指数{" "}
            <Icon name="trending-up-outline" size={12} color={tone.text} />
          </Text>
          <LastClosing core={core} lineColour={tone.chart} textColour={tone.title} />
        </>
      ) : (
        <Text style={[styles.small, { color: tone.text }]}>暂无数据</Text>
      )}
    </Pressable>
    <Pressable
      style={[styles.half, styles.right, { borderLeftColor: tone.line }]}
      onPress={() => box.close()}
    >
      <Running core={core} record={record} tone={tone} />
    </Pressable>
  </View>
);

/**
 * Takes no box, because the press that closes it is handled by the half around this.
 */
function Running({ core, record, tone }: Omit<LotteryHeaderGzProps, "box">) {
  const texts = useTranslateText();
  const balance = useBalanceText();
  // The result settles the wording. With closing set, the time runs to the end of betting on that
  // period (截止), otherwise to its start (开始). Without a result the market is shown as closed
  // (休市中), and the balance stays below in each case.
  const countdown = useBetCountdown(record, core.isFocused);
  const text = { color: tone.text };
  return (
    <>
      {countdown ? (
        <>
          <Text numberOfLines={1} style={[styles.small, text]}>
            第{countdown.period.periodsNumber}期{countdown.closing ? "截止" : "开始"}还有
          </Text>
          <View style={styles.countdown}>
            <CountdownText endDate={countdown.end} style={[styles.digits, text]} />
          </View>
        </>
      ) : (
        <Text style={[styles.closed, text]}>休市中</Text>
      )}
      <Text style={[styles.small, text]}>
        用户余额：<Text style={{ color: tone.figure }}>{balance}</Text>
        {texts.amountUnit.name}
      </Text>
    </>
  );
}

/**
 * Both halves have flex 1 and so split the width evenly, however long their texts are. The
 * countdown has a height of its own, which keeps the lines around it in place.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    height: Screen.height(140),
    borderBottomWidth: 1,
  },
  half: {
    flex: 1,
    paddingHorizontal: Screen.width(20),
    alignItems: "center",
    justifyContent: "center",
  },
  right: { borderLeftWidth: 1 },
  small: { fontSize: Screen.size(24) },
  closed: { fontSize: Screen.size(40) },
  countdown: { height: Screen.width(56), justifyContent: "center" },
  digits: { fontSize: Screen.size(40) },
});
