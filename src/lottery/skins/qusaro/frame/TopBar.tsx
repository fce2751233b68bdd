/*
 * Provides the coloured ground at the top and the bar that stands on it, with the lottery's name
 * and period, the time left and the help button. `TopBar` sets the three in one row; `LotteryName`
 * and `HelpButton` are exported as well, because the header of index lotteries arranges them in
 * another way. Period and countdown both come from `core.record`, and presses open a popup by its
 * name through `popups`.
 */
import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { slicePeriodsNumber } from "@/common/logic/text";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { CountdownText } from "@/domain/periods/CountdownText";
import { statusPeriod } from "@/domain/periods/period";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import type { BetPopups } from "@/lottery/bet/frame/useBetPopups";
import { useBetCountdown } from "@/lottery/bet/header/useBetCountdown";
import { useTranslateText } from "@/store/config/read";
import type { SkinLook } from "../look";
import { SegmentDigits } from "./SegmentDigits";

/** The coloured ground at the top of the screen, which reaches behind the phone's own bar. */
export function TopArea({ look, children }: { look: SkinLook; children: ReactNode }) {
  // The inset becomes padding, not margin: the gradient still runs up to the screen's edge, while
  // the children start below the phone's bar. The two discs are placed absolutely and take no room
  // from the children.
  const { top } = useSafeAreaInsets();
  return (
    <LinearGradient
      colors={[...look.top]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={[styles.area, { paddingTop: top }]}
    >
      <View style={[styles.shine, styles.left]} />
      <View style={[styles.shine, styles.right]} />
      {children}
    </LinearGradient>
  );
}

interface TopBarProps {
  core: BetCore;
  popups: BetPopups;
}

/** The lottery with its period, the time left, and the way to the help menu. */
export function TopBar({ core, popups }: TopBarProps) {
  const texts = useTranslateText();
  const { record } = core;
  // Without a record, or without a period for its present status, nothing is there to cut. An
  // empty result reaches `LotteryName` as a falsy child, which then leaves out its second line.
  const number = slicePeriodsNumber(record && statusPeriod(record)?.periodsNumber);
  return (
    <View style={styles.bar} testID="lottery-header">
      <LotteryName core={core} popups={popups}>
        {number && `${number}${texts.allotedName.name}`}
      </LotteryName>
      <Countdown core={core} />
      <HelpButton popups={popups} />
    </View>
  );
}

/**
 * A component of its own, so that state within `useBetCountdown` redraws this part and not the
 * whole bar. The label has three cases: 投注中 while a countdown runs to the closing, 距开始 while it
 * runs to a start, and 暂停销售 without a countdown, when `endDate` is undefined too.
 */
function Countdown({ core }: Pick<TopBarProps, "core">) {
  const countdown = useBetCountdown(core.record, core.isFocused);
  return (
    <View style={styles.countdown}>
      <Text style={styles.small}>
        {countdown ? (countdown.closing ? "投注中" : "距开始") : "暂停销售"}
      </Text>
      <CountdownText endDate={countdown?.end} Template={SegmentDigits} />
    </View>
  );
}

/** Opens the panel with the other lotteries. */
export const LotteryName = ({ core, popups, children }: TopBarProps & { children: ReactNode }) => (
  <Pressable
    testID="switch-lottery"
    style={styles.lottery}
    onPress={() => popups.open("lotteries")}
  >
    <Icon name="caidan" size={Screen.width(40)} color="#fff" />
    <View style={styles.names}>
      <Text numberOfLines={1} style={styles.name} testID="bet-title">
        {core.lottery.lotteryName}
      </Text>
      {children ? (
        <Text numberOfLines={1} style={styles.small}>
          {children}
        </Text>
      ) : null}
    </View>
  </Pressable>
);

/** `isLow` leaves room for a line of text below it. */
export const HelpButton = ({
  popups,
  isLow = false,
}: Pick<TopBarProps, "popups"> & { isLow?: boolean }) => (
  <Pressable
    testID="bet-help"
    style={[styles.help, isLow && styles.low]}
    onPress={() => popups.open("help")}
  >
    <Icon name="apps-outline" size={Screen.width(isLow ? 34 : 40)} color="#fff" />
  </Pressable>
);

/**
 * The diameter of both discs, from which their places follow. At 420 units the left one hangs 140
 * over the left edge and 210 below the bottom; the right one hangs 105 over its edge and 210 above
 * the top. `overflow: "hidden"` on `area` cuts off what hangs over.
 */
const disc = Screen.width(420);

const styles = StyleSheet.create({
  // What drops down over the screen comes out from under it.
  area: { zIndex: 199, paddingBottom: Screen.width(16), overflow: "hidden" },
  shine: {
    position: "absolute",
    width: disc,
    height: disc,
    borderRadius: disc / 2,
    backgroundColor: "rgba(255,255,255,0.07)",
  },
  left: { left: -disc / 3, bottom: -disc / 2 },
  right: { right: -disc / 4, top: -disc / 2 },
  bar: { flexDirection: "row", alignItems: "center", height: Screen.width(96) },
  lottery: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    height: "100%",
    paddingLeft: Screen.width(24),
  },
  names: { flex: 1, marginLeft: Screen.width(14) },
  name: { color: "#fff", fontSize: Screen.size(30), fontWeight: "bold" },
  small: { color: "#fff", fontSize: Screen.size(24) },
  countdown: { flexDirection: "row", alignItems: "center", gap: Screen.width(12) },
  help: {
    width: Screen.width(88),
    height: Screen.width(78),
    alignItems: "center",
    justifyContent: "center",
  },
  low: { width: Screen.width(60), height: Screen.width(50), alignItems: "flex-end" },
});
