/*
 * Draws the bottom row of the screen: a reset button, the number of bets and the button that goes
 * on to the order. The count comes from the slip by countBets, while resetting and confirming are
 * left to the callbacks of the screen.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { ConfirmBets } from "@/lottery/bet/frame/ConfirmBets";
import { useTranslateText } from "@/store/config/read";
import { countBets } from "../slip/bets";
import type { CreditSlip } from "../slip/creditSlip";

interface BetBarProps {
  slip: CreditSlip;
  reset: () => void;
  confirm: () => void;
}

/** How many bets the picks make, and the way on. */
export function BetBar({ slip, reset, confirm }: BetBarProps) {
  const { look } = slip;
  const texts = useTranslateText();
  // This counts bets, not picks. Where a play has minSelect 2, four picks make combinations(4, 2)
  // = 6 bets, and a single one makes none, so hasBets can be false although something is picked.
  // Amounts play no part in it.
  const bets = useLiveState(slip, ({ selectArr }) => countBets(selectArr));
  return (
    <View style={styles.bar}>
      <Pressable
        testID="reset"
        style={[styles.reset, { borderColor: look.accent }]}
        onPress={reset}
      >
        <Text style={[styles.text, { color: look.accent }]}>重置</Text>
      </Pressable>
      <Text style={styles.text} testID="totals">
        共<Text style={{ color: look.figure }}>{bets}</Text>
        {texts.betsUnit.name}
      </Text>
      <ConfirmBets hasBets={bets > 0} onPress={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: Screen.width(104),
    borderTopWidth: 1,
    borderTopColor: "#eee",
    backgroundColor: "#fff",
  },
  reset: {
    height: Screen.width(64),
    marginHorizontal: Screen.width(20),
    paddingHorizontal: Screen.width(28),
    borderWidth: 1,
    borderRadius: Screen.width(32),
    justifyContent: "center",
  },
  text: { color: "#333", fontSize: Screen.size(28) },
});
