/*
 * Draws a row with a button that only calls `close` and, for a lottery whose traits include a
 * trend, a second one that closes and then opens the Trend page with that lottery's code. The
 * second takes its colours from the skin's look, while the first keeps fixed greys.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { lotteryTraits } from "@/domain/lotteries/lotteryTraits";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { NavigationUtil } from "@/shell/navigation";

/** At the foot of what drops down: back to the picks, or on to the trends, where there are some. */
export function DropButtons({ core, close }: { core: BetCore; close: () => void }) {
  const { lotteryCode, lotteryTypeCode } = core.lottery;
  const { hasTrend } = lotteryTraits(lotteryTypeCode);
  return (
    <View style={styles.row}>
      <TouchableOpacity testID="close-drop" style={styles.button} onPress={close}>
        <Text style={[styles.text, styles.back]}>返回</Text>
      </TouchableOpacity>
      {hasTrend && (
        <TouchableOpacity
          testID="whole-trend"
          style={[styles.button, { backgroundColor: core.look.accent }]}
          onPress={() => {
            // What dropped down is told to close before the page changes, so it is not left open
            // around the trends.
            close();
            NavigationUtil.goPage("Trend", { back: true, lotteryCode });
          }}
        >
          <Text style={[styles.text, { color: core.look.onAccent }]}>查看完整走势</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * Two buttons at 42% leave some width over for `space-evenly` to spread; a lone one ends up in the
 * middle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-evenly", padding: Screen.width(16) },
  button: {
    width: "42%",
    height: Screen.width(80),
    borderRadius: Screen.width(12),
    backgroundColor: "#f5f7fb",
    alignItems: "center",
    justifyContent: "center",
  },
  text: { fontSize: Screen.size(28) },
  back: { color: "#8590ae" },
});
