/*
 * Draws the lines above the buttons of the bar: totals, rebate, and the amount with its unit and
 * multiple. The pieces keep no state of their own. They read the live state of the picker or slip
 * through selectors and write changes straight back to it, so every other reader of that state
 * follows. The totals, rebate and clearing take plain values or callbacks where they can, which
 * lets official and credit play share them.
 */
import type { Ref } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import type { LiveState } from "@/common/logic/liveState";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text, type TextInputHandle } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import type { Rebate } from "@/domain/betting/odds";
import { countBets, rebateTaken, stakeOf } from "@/domain/betting/playSelection";
import type { BetLook } from "@/lottery/bet/core/look";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import type { BetType } from "@/lottery/bet/frame/playKinds";
import { AmountField } from "@/lottery/bet/stake/AmountField";
import { RebateSlider } from "@/lottery/bet/stake/RebateSlider";
import { hasRebateBar } from "@/lottery/bet/stake/rebate";
import { Stepper } from "@/lottery/bet/stake/Stepper";
import { UnitButtons } from "@/lottery/bet/stake/UnitButtons";
import type { NumberPicker } from "@/lottery/official/picker/numberPicker";
import { clearPicks, hasPicks } from "@/lottery/official/picker/picks";
import { numberField } from "../field";

interface StakeProps {
  picker: NumberPicker;
}

/** What the picks of all plays come to. */
export function PickedTotals({ picker }: StakeProps) {
  // The count is read first because the stake is worked out from it. The second selector uses the
  // count of this render together with the amount, unit and multiple held in the state.
  const bets = useLiveState(picker, ({ creditSelectArr }) => countBets(creditSelectArr));
  const amount = useLiveState(picker, (state) => stakeOf(bets, state));
  return <TotalsPill look={picker.look} bets={bets} amount={amount} />;
}

interface TotalsPillProps {
  look: BetLook;
  bets: number;
  /** In yuan. */
  amount: number;
}

/** It lies over the picker, so that nothing moves for it. */
export function TotalsPill({ look, bets, amount }: TotalsPillProps) {
  // Without bets there is no pill at all, rather than one that says 0.
  if (bets === 0) return null;
  const figure = { color: look.figure };
  return (
    <View style={styles.over}>
      <Text style={styles.pill} testID="totals">
        已选 <Text style={figure}>{bets}</Text> 注，共 <Text style={figure}>{amount}</Text> 元
      </Text>
    </View>
  );
}

interface RebateLineProps {
  core: BetCore;
  betType: BetType;
  /**
   * Asks for the rebate part of the state only, so both the picker and the credit slip fit.
   */
  live: LiveState<Rebate>;
}

export function RebateLine({ core, betType, live }: RebateLineProps) {
  const taken = useLiveState(live, rebateTaken);
  const highest = useLiveState(live, (state) => state.rpRateCurrentMax);
  // Stands below the two hooks, since hooks must run in the same order at each render, whether or
  // not the line is shown.
  if (!hasRebateBar(core.item, highest, betType)) return null;
  return (
    <View style={[styles.line, styles.rebate]} testID="rebate-control">
      <Text style={styles.text}>返水</Text>
      <RebateSlider live={live} color={core.look.accent} marksRebate style={styles.slider} />
      <Text style={styles.percent} testID="rebate-taken">
        {taken}%
      </Text>
    </View>
  );
}

/** Takes all picks away, and says whether there were any. */
export const ClearPicks = ({ isEmpty, clear }: { isEmpty: () => boolean; clear: () => void }) => (
  <TouchableOpacity
    testID="reset"
    style={styles.clear}
    onPress={() => {
      // The question has to come before the clearing. Asked afterwards, it would find an empty
      // board each time and the toast would always say there was nothing to clear. With an empty
      // board clear still runs.
      RT.toast(isEmpty() ? "选号盘无内容可清空" : "选号盘已清空");
      clear();
    }}
  >
    <Icon name="lajitong" size={Screen.width(30)} color="#999" />
    <Text style={styles.small}>清空</Text>
  </TouchableOpacity>
);

/** What every bet costs, and the way to start anew. */
export function AmountLine({
  picker,
  amountField,
}: StakeProps & { amountField: Ref<TextInputHandle> }) {
  const mode = useLiveState(picker, (state) => state.mode);
  const betMultiple = useLiveState(picker, (state) => state.betMultiple);
  // Looks at both lists: picks that do not yet make up a bet are in selectArr while
  // creditSelectArr may be empty, and they are worth clearing too. The state is fetched when the
  // button is pressed, not at render.
  const isEmpty = () => {
    const { selectArr, creditSelectArr } = picker.get();
    return creditSelectArr.length === 0 && !hasPicks(selectArr);
  };
  return (
    <View style={styles.line}>
      <ClearPicks isEmpty={isEmpty} clear={() => picker.change(clearPicks)} />
      <Text style={styles.text}>每注</Text>
      <AmountField live={picker} ref={amountField} style={styles.field} />
      <UnitButtons
        mode={mode}
        choose={(chosen) => picker.set({ mode: chosen })}
        colour={picker.look.accent}
        size={54}
      />
      <Stepper
        testID="multiple"
        value={betMultiple}
        change={(multiple) => picker.set({ betMultiple: multiple })}
        most={10000}
        width={80}
        height={56}
      />
      <Text style={styles.text}>倍</Text>
    </View>
  );
}

/**
 * In over, a bottom of 100% puts the pill's box on the upper edge of the bar, outside its layout,
 * and switching off pointer events lets touches reach the numbers beneath. In pill, the hidden
 * overflow keeps the background within the round corners.
 */
const styles = StyleSheet.create({
  over: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: "100%",
    paddingBottom: Screen.width(10),
    alignItems: "center",
    pointerEvents: "none",
  },
  pill: {
    paddingVertical: Screen.width(10),
    paddingHorizontal: Screen.width(32),
    borderRadius: Screen.width(30),
    backgroundColor: "rgba(20,26,54,0.78)",
    color: "#fff",
    fontSize: Screen.size(26),
    overflow: "hidden",
  },
  line: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: Screen.width(80),
    paddingHorizontal: Screen.width(20),
    borderBottomWidth: 1,
    borderBottomColor: "#f0f1f6",
  },
  text: { color: "#333", fontSize: Screen.size(26) },
  small: { color: quietText, fontSize: Screen.size(20) },
  rebate: { gap: Screen.width(12) },
  slider: { flex: 1 },
  percent: {
    width: Screen.width(78),
    color: "#333",
    fontSize: Screen.size(26),
    textAlign: "right",
  },
  clear: { alignItems: "center" },
  field: numberField(120),
});
