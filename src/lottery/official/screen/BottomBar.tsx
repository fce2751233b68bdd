/*
 * Draws the bar at the foot of the bet screen and turns its presses into changes of the picker.
 * The pieces share no state of their own: each reads a slice of the one `picker` through
 * `useLiveState`, and a press goes back to it through `change`, `addRandomBets` or `openSettings`.
 * The picker then holds the new state, from which the pieces draw again. The total and the odds
 * are both reckoned at the stake that `stakeOf` gives, so a skin that sets another stake moves
 * both figures together.
 */
import { useState } from "react";
import { Keyboard, Pressable, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { accMul } from "@/common/logic/decimal";
import { PopView } from "@/common/overlay/PopView";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { countBets } from "@/domain/betting/playSelection";
import { ConfirmBets } from "@/lottery/bet/frame/ConfirmBets";
import { unitOptions } from "@/lottery/bet/stake/units";
import type { MemRewardSeekBarVo } from "@/net/catalogue";
import { getCommonConfig, useTranslateText } from "@/store/config/read";
import { addRandomBets } from "../basket/openBasket";
import type { NumberPicker } from "../picker/numberPicker";
import { highestOdds, oddsFactor } from "../picker/odds";
import { clearPicks, hasPicks, type PickerState } from "../picker/picks";
import { LotteryBetSetting } from "../settings/LotteryBetSetting";
import { openSettings } from "../settings/openSettings";

interface PickerProps {
  picker: NumberPicker;
}

/**
 * `winning` may be left out only at `BottomBar`, which fills in `highestOfPlay`. The pieces below
 * take `Required<WinningProps>` and rely on having it.
 */
interface WinningProps extends PickerProps {
  winning?: Winning;
}

/** What a skin says that the picks may win. */
export interface Winning {
  name: string;
  /** The odds that count. */
  of: (state: PickerState) => MemRewardSeekBarVo | undefined;
  /** How they are told, by lottery type and stake. */
  factor: typeof oddsFactor;
  /** In yuan: what a bet is reckoned at. The operator sets it when not given. */
  stake?: number;
}

const highestOfPlay: Winning = {
  name: "最高赔率",
  // Undefined while the state holds no odds record, and then `HighestOdds` draws nothing.
  of: (state) => state.MemRewardSeek,
  factor: oddsFactor,
};

/**
 * Only a missing stake falls back to the operator's setting; a stake of 0 would be kept, since
 * `??` passes over null and undefined alone.
 */
const stakeOf = ({ stake }: Winning) => stake ?? getCommonConfig("lotteryPurchaseOddsAmount");

/**
 * What the picks of all plays come to, and the way on to an order or into the basket. Each piece
 * follows only what it shows.
 */
export function BottomBar({ picker, winning = highestOfPlay }: WinningProps) {
  return (
    <View style={styles.bar}>
      <RandomOrReset picker={picker} />
      <View style={styles.centre}>
        <Totals picker={picker} winning={winning} />
        <HighestOdds picker={picker} winning={winning} />
      </View>
      <ConfirmButton picker={picker} />
      <LotteryBetSetting draft={picker} />
    </View>
  );
}

function RandomOrReset({ picker }: PickerProps) {
  const texts = useTranslateText();
  // Looks at the play in view only. Picks held for other plays don't count here, though `Totals`
  // does count them. Typed text that makes no bet still counts as something to reset, so the
  // member can clear it with the button.
  const isEmpty = useLiveState(
    picker,
    ({ selectArr, simplexValue }) => !hasPicks(selectArr) && simplexValue === "",
  );
  const { look } = picker;
  const [choosing, setChoosing] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const press = () => {
    // `clearPicks` empties the picks of every play, not just those in view. With nothing to reset,
    // the menu opens only once a play is open, for random bets are drawn from its settings.
    if (!isEmpty) picker.change(clearPicks);
    else if (picker.get().playwayCurr) setChoosing(true);
  };
  return (
    <>
      <PopView
        visible={choosing}
        overlayOpacity={0}
        KeyboardViewStyles={styles.menuPlace}
        onTouchOutside={() => setChoosing(false)}
      >
        <View
          style={[styles.menu, { marginBottom: bottom + barHeight + Screen.width(8) }]}
          testID="random-menu"
        >
          {[1, 2, 3].map((n) => (
            <Pressable
              key={n}
              testID={`random-${n}`}
              style={({ pressed }) => [styles.choice, pressed && { backgroundColor: look.faint }]}
              onPress={() => {
                // The menu is told to close before the bets are added, so it goes away whatever
                // comes of adding them.
                setChoosing(false);
                addRandomBets(picker, n);
              }}
            >
              <Text style={styles.choiceText}>
                随机{n}
                {texts.betsUnit.name}
              </Text>
            </Pressable>
          ))}
        </View>
      </PopView>
      <Pressable
        testID="random-or-reset"
        style={[styles.left, { borderColor: look.accent }]}
        onPress={press}
      >
        <Text style={[styles.leftText, { color: look.accent }]}>{isEmpty ? "随机" : "重置"}</Text>
      </Pressable>
    </>
  );
}

function Totals({ picker, winning }: Required<WinningProps>) {
  const texts = useTranslateText();
  // Counts the bets of all plays, not of the one in view. With 3 bets and a stake of 2, the line
  // shows 3 and then 6.
  const bets = useLiveState(picker, ({ creditSelectArr }) => countBets(creditSelectArr));
  const mode = useLiveState(picker, (state) => state.mode);
  // The mode chooses only the unit's label; the number before it comes from the bets and the
  // stake. When no option has this mode, the number stands without a unit.
  const unit = unitOptions(1, texts.amountUnit.name).find((option) => option.mode === mode);
  const figure = { color: picker.look.figure };
  return (
    <Text style={styles.totals} testID="totals">
      共<Text style={figure}>{bets}</Text>
      {texts.betsUnit.name} 共<Text style={figure}>{accMul(bets, stakeOf(winning))}</Text>
      {unit?.label}
    </Text>
  );
}

function HighestOdds({ picker, winning }: Required<WinningProps>) {
  const record = useLiveState(picker, winning.of);
  const mode = useLiveState(picker, (state) => state.mode);
  const betMultiple = useLiveState(picker, (state) => state.betMultiple);
  const rpRateCurrent = useLiveState(picker, (state) => state.rpRateCurrent);
  const rpRateCurrentMax = useLiveState(picker, (state) => state.rpRateCurrentMax);
  // This return must stay below the `useLiveState` calls: React needs the same hooks in the same
  // order on each render, with or without a record.
  if (!record) return null;
  // The lottery type is read at render and not followed, so a change of it alone doesn't draw this
  // piece again.
  const factor = winning.factor(picker.get().lotteryTypeCode, stakeOf(winning));
  const amounts = { mode, betMultiple, rpRateCurrent, rpRateCurrentMax };
  return (
    <Text style={styles.odds} testID="highest-odds">
      {winning.name}
      {highestOdds(record, amounts, factor)}
    </Text>
  );
}

function ConfirmButton({ picker }: PickerProps) {
  // The comparison is made inside the selector, so the piece follows a yes or no: going from 3
  // bets to 4 leaves it at true.
  const hasBets = useLiveState(picker, ({ creditSelectArr }) => countBets(creditSelectArr) > 0);
  return (
    <ConfirmBets
      hasBets={hasBets}
      onPress={() => {
        // The field for typed entries may have left the keyboard up, so it is put away before the
        // settings open.
        Keyboard.dismiss();
        openSettings(picker);
      }}
    />
  );
}

/**
 * Shared by the bar's style and the random menu, which is lifted by this height, the bottom inset
 * and a small gap to stand above the bar. It must be declared before `styles`, which reads it
 * while the module loads.
 */
const barHeight = Screen.width(104);

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    height: barHeight,
    borderTopWidth: 1,
    borderTopColor: "#eee",
    backgroundColor: "#fff",
  },
  left: {
    height: Screen.width(64),
    marginHorizontal: Screen.width(20),
    paddingHorizontal: Screen.width(28),
    borderWidth: 1,
    borderRadius: Screen.width(32),
    justifyContent: "center",
  },
  leftText: { fontSize: Screen.size(28) },
  centre: { flex: 1, alignItems: "center" },
  totals: { color: "#333", fontSize: Screen.size(28) },
  odds: { marginTop: Screen.width(4), color: quietText, fontSize: Screen.size(24) },
  menuPlace: {
    alignItems: "flex-start",
    justifyContent: "flex-end",
    paddingLeft: Screen.width(16),
  },
  menu: {
    borderWidth: 1,
    borderColor: "#eee",
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
    overflow: "hidden",
    boxShadow: "0 2px 10px rgba(0,0,0,0.15)",
  },
  choice: { paddingVertical: Screen.width(22), paddingHorizontal: Screen.width(36) },
  choiceText: { color: "#333", fontSize: Screen.size(28) },
});
