/*
 * Draws the header of an index lottery in three rows: the name with the last period, two halves
 * with the last closing and the countdown, and the tabs of the figures. It holds no state of its
 * own. The time left is worked out from `record`, while presses go to `box` and `popups`, which
 * belong to the caller; the caller also gives `box` to the figures below, so the tabs here steer
 * what is shown there.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { CountdownText } from "@/domain/periods/CountdownText";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import type { BetPopups } from "@/lottery/bet/frame/useBetPopups";
import { useBetCountdown } from "@/lottery/bet/header/useBetCountdown";
import { LastClosing } from "@/lottery/bet/zhishu/LastClosing";
import { type IndexBoxState, indexTabs } from "@/lottery/bet/zhishu/useIndexBox";
import { useBalanceText } from "@/shell/member";
import { useTranslateText } from "@/store/config/read";
import type { LatelyPeriods } from "@/store/lottery/types";
import type { SkinLook } from "../look";
import { SegmentDigits } from "./SegmentDigits";
import { HelpButton, LotteryName } from "./TopBar";

interface IndexTopProps {
  core: BetCore;
  look: SkinLook;
  popups: BetPopups;
  box: IndexBoxState;
  /**
   * Must exist before this header is drawn. Its `last` may still be missing: then the line under
   * the name stays away and 暂无数据 stands in place of the chart.
   */
  record: LatelyPeriods;
}

/** The top of an index lottery: how the last period closed, the time left, and the figures' tabs. */
export function IndexTop({ core, look, popups, box, record }: IndexTopProps) {
  const texts = useTranslateText();
  const balance = useBalanceText();
  // Without a countdown the line with the period stays empty and the right half says 休市中. With
  // one, `closing` picks the word: period 123 reads 第123…截止还有 while it is closing and 第123…开始还有
  // otherwise, with the configured word for a period after the number.
  const countdown = useBetCountdown(record, core.isFocused);
  const period = texts.allotedName.name;
  // The left half toggles the box without naming a tab, the right half closes it, and a tab hands
  // over its place in `indexTabs`. A caret points up just on the shown tab of an open box: with
  // `shown` at 1 that is the second tab, and once the box closes they all point down.
  return (
    <>
      <View style={styles.bar}>
        <LotteryName core={core} popups={popups}>
          {record.last && `${record.last.periodsNumber}${period}出仓指数`}
        </LotteryName>
        <View style={styles.period}>
          <HelpButton popups={popups} isLow />
          <Text numberOfLines={1} style={styles.small}>
            {countdown &&
              `第${countdown.period.periodsNumber}${period}${countdown.closing ? "截止" : "开始"}还有`}
          </Text>
        </View>
      </View>
      <View style={styles.halves} testID="index-header">
        <Pressable testID="index-trend" style={styles.half} onPress={() => box.toggle()}>
          {record.last ? (
            <LastClosing core={core} lineColour={look.chartLine} textColour="#fff" />
          ) : (
            <Text style={styles.small}>暂无数据</Text>
          )}
        </Pressable>
        <Pressable style={[styles.half, styles.right]} onPress={() => box.close()}>
          {countdown ? (
            <CountdownText endDate={countdown.end} Template={SegmentDigits} />
          ) : (
            <Text style={styles.closed}>休市中</Text>
          )}
          <Text style={styles.small}>
            用户余额：{balance}
            {texts.amountUnit.name}
          </Text>
        </Pressable>
      </View>
      <View style={styles.tabs}>
        {indexTabs.map((name, tab) => (
          <Pressable
            key={name}
            testID={`index-tab-${tab}`}
            style={styles.tab}
            onPress={() => box.press(tab)}
          >
            <Text style={styles.tabText}>{name}</Text>
            <Icon
              name={box.isOpen && tab === box.shown ? "caret-up" : "caret-down"}
              size={Screen.width(20)}
              color="#fff"
            />
          </Pressable>
        ))}
      </View>
    </>
  );
}

const hairline = "rgba(255,255,255,0.35)";

/**
 * The rows have fixed heights, so the header keeps its size when the chart or the countdown is
 * missing: 96 + 110 + 12 + 56 makes 274 design units.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", height: Screen.width(96) },
  period: { alignItems: "flex-end", paddingRight: Screen.width(20) },
  small: { color: "#fff", fontSize: Screen.size(24) },
  halves: { flexDirection: "row", height: Screen.width(110) },
  half: { flex: 1, gap: Screen.width(8), alignItems: "center", justifyContent: "center" },
  right: { borderLeftWidth: 1, borderLeftColor: hairline },
  closed: { color: "#fff", fontSize: Screen.size(40) },
  tabs: { flexDirection: "row", marginTop: Screen.width(12), height: Screen.width(56) },
  tab: {
    flex: 1,
    flexDirection: "row",
    gap: Screen.width(8),
    alignItems: "center",
    justifyContent: "center",
  },
  tabText: { color: "#fff", fontSize: Screen.size(26) },
});
