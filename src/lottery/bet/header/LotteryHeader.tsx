/*
 * Shows how long bets can still be placed, or how long until they can, next to the balance. The
 * lottery's record comes from the store by its code and goes through `useBetCountdown`, which
 * yields a period with an end time, or nothing when the lottery isn't on sale. `CountdownText`
 * then runs towards that end and has `Digits` draw the time. The same hook also raises the closing
 * message, so this bar does more than display.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { recordOf } from "@/domain/lotteries/recordOf";
import { type CountdownTemplateProps, CountdownText } from "@/domain/periods/CountdownText";
import { splitDigits } from "@/domain/periods/countdown";
import { useAppSelector } from "@/store";
import { useTranslateText } from "@/store/config/read";
import type { BetLook } from "../core/look";
import { BetBalance } from "./BetBalance";
import { useBetCountdown } from "./useBetCountdown";

/**
 * Only a child left undefined brings the balance; null keeps the right end empty.
 */
interface LotteryHeaderProps {
  lotteryCode: string;
  look: BetLook;
  /** A countdown that ends behind another screen says nothing. */
  isFocused?: boolean;
  /** At the right, in place of the balance. */
  children?: ReactNode;
}

/**
 * The bar of a bet screen: the time left for bets, and the balance or what a skin has there. The
 * screen keeps the periods moving (`useLivePeriods`).
 */
export function LotteryHeader({
  lotteryCode,
  look,
  isFocused = true,
  children = <BetBalance look={look} />,
}: LotteryHeaderProps) {
  // A lottery that was taken off the list has none.
  const record = useAppSelector((state) => recordOf(state.Lottery.lotteryLatelyLpVo, lotteryCode));
  const texts = useTranslateText();
  // The countdown goes on without focus, as `isFocused` only silences the message about a closed
  // period.
  const countdown = useBetCountdown(record, isFocused);
  // `closing` chooses the wording: for period 4 the line counts to its end of sale when true, and
  // to its start when false. Without a countdown a notice of paused sales takes the place, and the
  // right end stays.
  return (
    <View style={styles.bar} testID="lottery-header">
      {countdown ? (
        <View>
          <Text style={styles.text}>
            距第{countdown.period.periodsNumber}
            {texts.allotedName.name}
            {countdown.closing ? "截止" : "开始"}还有
          </Text>
          <View style={styles.countdown}>
            <Icon name="time-outline" size={Screen.width(30)} color="#999" />
            <CountdownText
              endDate={countdown.end}
              Template={Digits}
              style={{ backgroundColor: look.accent, color: look.onAccent }}
            />
          </View>
        </View>
      ) : (
        <Text style={styles.text}>暂停销售</Text>
      )}
      {children}
    </View>
  );
}

/**
 * Defined outside the header so that it remains the same component between renders; one made anew
 * inside would be mounted again each time. The look's colours reach it through `style`, which
 * comes last and so wins over the base style.
 */
const Digits = ({ date, style }: CountdownTemplateProps) => {
  const { hours, minutes, seconds } = splitDigits(date);
  return (
    <>
      <Text style={[styles.digits, style]}>{hours}</Text>
      <Text style={[styles.digits, style]}>{minutes}</Text>
      <Text style={[styles.digits, style]}>{seconds}</Text>
    </>
  );
};

/**
 * Digits of equal width and a minimum width keep the boxes from shifting as the seconds change.
 * The hidden overflow clips the background to the round corners.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: Screen.width(112),
    paddingVertical: Screen.width(12),
    paddingHorizontal: Screen.width(24),
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
    backgroundColor: "#fff",
  },
  text: { color: "#666", fontSize: Screen.size(26) },
  countdown: { flexDirection: "row", alignItems: "center", marginTop: Screen.width(8) },
  digits: {
    minWidth: Screen.width(44),
    marginLeft: Screen.width(8),
    paddingHorizontal: Screen.width(6),
    borderRadius: Screen.width(6),
    fontSize: Screen.size(26),
    lineHeight: Screen.size(40),
    textAlign: "center",
    fontVariant: ["tabular-nums"],
    overflow: "hidden",
  },
});
