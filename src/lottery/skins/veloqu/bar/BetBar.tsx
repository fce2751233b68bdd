/*
 * Lays out the bar for betting at once: the balance, then the picks with an amount field and the
 * possible prize, then clear, totals and order. It holds no picks itself: it reads them through
 * `figures`, lets the field work on `live`, and reports taps through `clear` and `order`. The
 * small components at the end each subscribe to the figures they print, so that a tap on an option
 * needn't render the whole bar. The owner decides whether an order is complete.
 */
import type { ReactNode, Ref } from "react";
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View } from "react-native";
import type { LiveState } from "@/common/logic/liveState";
import { Screen } from "@/common/ui/Screen";
import { Text, type TextInputHandle } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import type { BetAmounts } from "@/domain/betting/playSelection";
import { AmountField } from "@/lottery/bet/stake/AmountField";
import { lotteryOddsCut } from "@/store/money";
import { isDice, type SkinLook } from "../look";
import { BalanceBar } from "./BalanceBar";
import type { LiveFigures } from "./figures";
import { PickLine } from "./PickLine";

interface BetBarProps {
  lotteryTypeCode: string;
  look: SkinLook;
  figures: LiveFigures;
  /**
   * Only the amount is asked for here, so both the official picker and the credit slip fit.
   */
  live: LiveState<Pick<BetAmounts, "unitAmount">>;
  /**
   * The owner keeps this ref to put the cursor into the amount when it is missing. It is empty
   * while there are no bets, since the field isn't rendered then.
   */
  field: Ref<TextInputHandle>;
  /** Beside the amount. */
  units?: ReactNode;
  /**
   * Neither this nor `order` is disabled without bets, so the owner must cope with a tap on an
   * empty bar.
   */
  clear: () => void;
  order: () => void;
}

/** The picks with their amount and what they may win, and the way to bet on them at once. */
export function BetBar({
  lotteryTypeCode,
  look,
  figures,
  live,
  field,
  units,
  clear,
  order,
}: BetBarProps) {
  // Selecting a yes or no instead of the count keeps the value the same from 1 bet to 2; it
  // changes only when the first bet comes or the last one goes.
  const hasBets = useLiveState(figures, ({ bets }) => bets > 0);
  // For dice the upper part takes its colours from the look; for other lotteries it is dark text
  // on white.
  const onCloth = isDice(lotteryTypeCode);
  const colour = { color: onCloth ? look.quiet : "#333" };
  const figure = { color: look.figure };
  return (
    <View style={{ backgroundColor: look.ground }}>
      <BalanceBar />
      {hasBets && (
        <View style={[styles.upper, { backgroundColor: onCloth ? look.band : "#fff" }]}>
          <View style={styles.line}>
            <Text style={[styles.text, colour]}>当前选号</Text>
            <Picks figures={figures} style={[styles.text, styles.fill, figure]} />
          </View>
          <View style={styles.line}>
            <Text style={[styles.text, colour]}>每注金额</Text>
            <AmountField live={live} ref={field} style={styles.field} returnKeyType="done" />
            {units}
            <Prize figures={figures} style={[styles.small, styles.fill, colour]} figure={figure} />
          </View>
        </View>
      )}
      <View style={styles.bar}>
        <TouchableOpacity testID="reset" style={styles.clear} onPress={clear}>
          <Text style={styles.light}>清空</Text>
        </TouchableOpacity>
        <Totals figures={figures} />
        <TouchableOpacity
          testID="confirm-bets"
          style={[styles.order, { backgroundColor: look.accent }]}
          onPress={order}
        >
          <Text style={[styles.orderText, { color: look.onAccent }]}>马上投注</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

// What a tap changes of the bar: each piece follows its own figures.

interface FigureProps {
  figures: LiveFigures;
  style?: StyleProp<TextStyle>;
}

/**
 * The room of 40 is counted in narrow letters, Chinese ones as two: "鼠,虎" takes 5 and is left
 * uncut.
 */
const Picks = ({ figures, style }: FigureProps) => (
  <PickLine text={useLiveState(figures, ({ text }) => text)} room={40} style={style} />
);

/**
 * Whether to show a prize hangs on the total, not on the prize: with 2 bets and no amount the
 * total is 0, and the line asks for an amount instead.
 */
function Prize({ figures, style, figure }: FigureProps & { figure: TextStyle }) {
  const isPaid = useLiveState(figures, ({ total }) => total > 0);
  const prize = useLiveState(figures, (state) => state.prize);
  return (
    <Text style={style} testID="highest-prize">
      {isPaid ? (
        <>
          最高可中<Text style={figure}>{lotteryOddsCut(prize)}</Text>元
        </>
      ) : (
        "请输入要投注的金额"
      )}
    </Text>
  );
}

/**
 * Without an amount only the count is told: 3 bets read "共3注", and at 2 yuan each "共3注,6元". React
 * prints nothing for the `false` that a total of 0 leaves.
 */
function Totals({ figures }: FigureProps) {
  const bets = useLiveState(figures, (state) => state.bets);
  const total = useLiveState(figures, (state) => state.total);
  return (
    <Text style={[styles.light, styles.fill, styles.totals]} testID="totals">
      共{bets}注{total > 0 && `,${total}元`}
    </Text>
  );
}

/**
 * The field sets its vertical padding to 0 because Android gives text inputs a padding of their
 * own, which can cut off the text at a fixed height.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  upper: { paddingHorizontal: Screen.width(20), paddingVertical: Screen.width(8) },
  line: {
    flexDirection: "row",
    alignItems: "center",
    gap: Screen.width(16),
    minHeight: Screen.width(72),
  },
  text: { fontSize: Screen.size(28) },
  small: { fontSize: Screen.size(24) },
  field: {
    width: Screen.width(150),
    height: Screen.width(58),
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(8),
    backgroundColor: "#fff",
    color: "#333",
    fontSize: Screen.size(28),
    textAlign: "center",
  },
  bar: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(108),
    backgroundColor: "#1c1c1c",
  },
  clear: { height: "100%", paddingHorizontal: Screen.width(32), justifyContent: "center" },
  light: { color: "#fff", fontSize: Screen.size(28) },
  totals: { textAlign: "center" },
  order: {
    width: Screen.width(220),
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
  },
  orderText: { fontSize: Screen.size(32) },
});
