/*
 * Opens a short notice when the betting period changes while the screen is in front, naming the
 * period that closed and the one that takes bets now. The hook decides whether there is something
 * true to tell and opens the overlay; the notice then counts down by itself and closes on a press
 * or at the end of the count.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { slicePeriodsNumber } from "@/common/logic/text";
import { askOverlay } from "@/common/overlay/ask";
import { ConfirmBox } from "@/common/overlay/Confirm";
import { PopView } from "@/common/overlay/PopView";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { periodOnSale, periodTime, shownPeriod } from "@/domain/periods/period";
import { serverClock } from "@/domain/periods/serverClock";
import { usePeriodChange } from "@/lottery/bet/header/usePeriodClosed";
import type { LatelyPeriods } from "@/store/lottery/types";

/** Period numbers are too long for a line: their first figures are those of the century. */
export const shortPeriod = (periodsNumber: string | undefined): string =>
  slicePeriodsNumber(periodsNumber, 4);

/** Tells the member, on the screen in front, that another period takes the bets now. */
export function usePeriodNotice(record: LatelyPeriods | undefined, isFocused: boolean): void {
  usePeriodChange(record, isFocused, () => {
    const onSale = record && periodOnSale(record);
    const closed = record && shownPeriod(record);
    // The text names both periods, so with either one unknown there is no notice.
    if (!onSale || !closed) return;
    // After a while away the next period known has ended, too: the newest ones are on their way.
    const ends = periodTime(onSale.autoCloseDate);
    // Measured by the server's clock, not the device's. An end equal to now counts as over, while
    // a time of 0 or less does not hold the notice back.
    if (ends > 0 && ends <= serverClock.now()) return;
    void askOverlay((answer) => (
      <PopView testID="period-notice">
        <Notice
          closed={shortPeriod(closed.periodsNumber)}
          onSale={shortPeriod(onSale.periodsNumber)}
          close={() => answer()}
        />
      </PopView>
    ));
  });
}

const seconds = 5;

/**
 * Both numbers are fixed when the notice opens, so a later record does not change its text.
 */
function Notice({ closed, onSale, close }: { closed: string; onSale: string; close: () => void }) {
  const [left, setLeft] = useState(seconds);
  // An effect event reads the latest `left`, though the interval is set up once. From 5, five
  // ticks lead to 0 and the sixth closes, so 0 is shown for a second as well.
  const tick = useEffectEvent(() => (left > 0 ? setLeft(left - 1) : close()));
  useEffect(() => {
    const timer = setInterval(() => tick(), 1000);
    // Stops the count when the member confirms early; otherwise it would go on and call `close`
    // again.
    return () => clearInterval(timer);
  }, []);
  return (
    <ConfirmBox
      title="温馨提示"
      confirmText={`确定(${left})`}
      confirmTextStyle={styles.strong}
      onConfirm={close}
      content={
        <View style={styles.lines}>
          <Text style={styles.line}>{closed}期已截止</Text>
          <Text style={styles.line}>
            当前期号<Text style={styles.strong}>{onSale}</Text>
          </Text>
          <Text style={styles.line}>投注时请注意期号</Text>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  lines: { paddingBottom: Screen.width(28) },
  line: {
    color: "#333",
    fontSize: Screen.size(28),
    lineHeight: Screen.size(48),
    textAlign: "center",
  },
  strong: { color: "#dc3b40" },
});
