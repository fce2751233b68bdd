/*
 * Lays out the bottom bar that official and credit play share. The owner passes in the live
 * amount, the count of bets and the actions; the foot adds the amount field and a row of chips
 * that opens above it. Field and chips write to the same live state, so a tapped chip replaces
 * what was typed. Whether an order may go ahead is for the owner to check.
 */
import { type ReactNode, type Ref, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import type { LiveState } from "@/common/logic/liveState";
import { Screen } from "@/common/ui/Screen";
import { Text, type TextInputHandle } from "@/common/ui/Text";
import type { BetAmounts } from "@/domain/betting/playSelection";
import { AmountField } from "@/lottery/bet/stake/AmountField";
import { useTranslateText } from "@/store/config/read";
import { onCloth } from "../look";
import { Chips } from "./Chips";

interface FootProps {
  /** Further buttons, at the left. */
  left?: ReactNode;
  /** How many bets the picks make. */
  bets: ReactNode;
  /** One amount for all bets. */
  stake: {
    /**
     * All that the foot asks of the state is an amount, so a picker and a slip both fit.
     */
    live: LiveState<Pick<BetAmounts, "unitAmount">>;
    /**
     * Shown in the order given, which also decides their colours.
     */
    chips: readonly number[];
    /** What the amount and the chips are counted in. */
    unit: string | undefined;
    /**
     * For an owner that wants to focus the field, as credit play does when the amount is missing.
     * Official play leaves it out.
     */
    field?: Ref<TextInputHandle>;
  };
  /**
   * Called on every press, even with no picks or no amount: the button is not disabled here.
   */
  order: () => void;
  /**
   * The owner decides what a reset covers. Both owners clear the amount along with the picks.
   */
  reset: () => void;
}

/** What is picked and what it costs, between the ways on. Chips stand above it. */
export function Foot({ left, bets, stake, order, reset }: FootProps) {
  const texts = useTranslateText();
  // Closed at first. Choosing a chip leaves the row open, so another can be tapped straight away;
  // only the button next to the count closes it.
  const [showsChips, setShowsChips] = useState(false);
  return (
    <>
      {showsChips && (
        <Chips amounts={stake.chips} choose={(unitAmount) => stake.live.set({ unitAmount })} />
      )}
      <View style={styles.foot}>
        {left}
        <View style={styles.centre}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.text} testID="totals">
              已选中 <Text style={styles.bets}>{bets}</Text>
              {texts.betsUnit.name}
            </Text>
            <Pressable
              testID="chips"
              hitSlop={8}
              style={[styles.chips, showsChips && styles.open]}
              onPress={() => setShowsChips(!showsChips)}
            >
              <Text style={[styles.text, showsChips && styles.openText]}>筹码</Text>
            </Pressable>
          </View>
          <View style={styles.box}>
            <AmountField
              live={stake.live}
              ref={stake.field}
              style={styles.field}
              placeholder={`输入${texts.amount.name}`}
              selectTextOnFocus
            />
            <Text style={styles.unit} testID="amount-unit">
              {stake.unit}
            </Text>
          </View>
        </View>
        <FootButton testID="confirm-bets" label="下注" isMain onPress={order} />
        <FootButton testID="reset" label="重置" onPress={reset} />
      </View>
    </>
  );
}

interface FootButtonProps {
  testID: string;
  label: string;
  /**
   * Gold ground and bold dark text, for the one button that leads to an order.
   */
  isMain?: boolean;
  /**
   * Blocks the press and dims the button. Left out, the button works.
   */
  disabled?: boolean;
  onPress: () => void;
}

/**
 * Exported so that an owner can build its further buttons to match. Later styles win: the main
 * look covers the plain one, and dimming comes on top of either.
 */
export const FootButton = ({ testID, label, isMain, disabled, onPress }: FootButtonProps) => (
  <Pressable
    testID={testID}
    disabled={disabled}
    style={[styles.button, isMain && styles.main, disabled && styles.dim]}
    onPress={onPress}
  >
    <Text style={[styles.buttonText, isMain && styles.mainText]}>{label}</Text>
  </Pressable>
);

/**
 * The centre takes the width that the buttons leave. In the box, a minimum width of 0 lets the
 * field shrink, so that a long amount doesn't push the unit out.
 */
const styles = StyleSheet.create({
  foot: {
    flexDirection: "row",
    alignItems: "center",
    gap: Screen.width(12),
    paddingVertical: Screen.width(14),
    paddingHorizontal: Screen.width(16),
    backgroundColor: onCloth.veil,
  },
  centre: { flex: 1, gap: Screen.width(8), justifyContent: "center" },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  text: { flexShrink: 1, color: onCloth.text, fontSize: Screen.size(24) },
  bets: { color: onCloth.gold, fontWeight: "bold" },
  chips: {
    paddingHorizontal: Screen.width(14),
    borderWidth: 1,
    borderColor: onCloth.gold,
    borderRadius: Screen.width(20),
    height: Screen.width(40),
    justifyContent: "center",
  },
  open: { backgroundColor: onCloth.gold },
  openText: { color: "#5a3d00" },
  box: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(60),
    paddingRight: Screen.width(16),
    borderRadius: Screen.width(8),
    backgroundColor: "#fff",
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: "100%",
    paddingVertical: 0,
    paddingHorizontal: Screen.width(16),
    color: "#222",
    fontSize: Screen.size(28),
  },
  unit: { color: "#666", fontSize: Screen.size(26) },
  button: {
    width: Screen.width(96),
    height: Screen.width(108),
    borderWidth: 1,
    borderColor: onCloth.line,
    borderRadius: Screen.width(12),
    backgroundColor: onCloth.veil,
    alignItems: "center",
    justifyContent: "center",
  },
  main: { borderColor: onCloth.gold, backgroundColor: onCloth.gold },
  dim: { opacity: 0.45 },
  buttonText: { color: onCloth.text, fontSize: Screen.size(28) },
  mainText: { color: "#5a3d00", fontWeight: "bold" },
});
