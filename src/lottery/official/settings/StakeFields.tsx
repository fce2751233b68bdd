/*
 * Shows the inputs for the stake and writes each change straight into the shared draft. Nothing is
 * kept here: every control takes its value from the draft, and what it sets comes back with the
 * next render. The preset amounts and the typed amount share the field `unitAmount`, so a preset
 * replaces what was typed. The refs come from the parent, which moves the cursor to a field left
 * empty.
 */
import Slider from "@react-native-community/slider";
import type { Ref } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text, type TextInputHandle } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { rebateTaken } from "@/domain/betting/playSelection";
import { recordOf } from "@/domain/lotteries/recordOf";
import { AmountField } from "@/lottery/bet/stake/AmountField";
import { hasRebateBar } from "@/lottery/bet/stake/rebate";
import { Stepper } from "@/lottery/bet/stake/Stepper";
import { UnitButtons } from "@/lottery/bet/stake/UnitButtons";
import { useAppSelector } from "@/store";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { BetSettingProps } from "./LotteryBetSetting";
import { usualAmounts } from "./options";

/**
 * The draft and the amounts are typed by the popup's own props, so the two can't drift apart.
 */
interface StakeFieldsProps extends Pick<BetSettingProps, "draft" | "unitAmountList"> {
  /**
   * The parent creates and uses both refs; here they are only attached to the amount input and the
   * stepper.
   */
  amountField: Ref<TextInputHandle>;
  multipleField: Ref<TextInputHandle>;
}

/** What the member stakes on each bet: rebate, amount, unit and multiple. */
export function StakeFields({
  draft,
  unitAmountList = usualAmounts,
  amountField,
  multipleField,
}: StakeFieldsProps) {
  // Follows the whole draft, since the rebate shown is worked out from all of it and not from the
  // slider's value alone.
  const bet = useLiveState(draft);
  // `rpRateCurrentMax` has two uses: it helps decide whether the rebate bar appears at all, and it
  // is the right end of the slider, which runs from 0 in whole steps.
  const { lotteryCode, unitAmount, mode, betMultiple, rpRateCurrent, rpRateCurrentMax } = bet;
  const theme = useTheme();
  const texts = useTranslateText();
  // The store's entry for the lottery in the draft, looked up again when the draft turns to
  // another lottery. It is needed only to decide about the rebate bar.
  const lottery = useAppSelector((state) => recordOf(state.Lottery.lotteryList, lotteryCode));
  return (
    <>
      {hasRebateBar(lottery, rpRateCurrentMax, "official") && (
        <View style={styles.rebate}>
          <Text style={styles.label}>返水：{rebateTaken(bet)}%</Text>
          <Slider
            testID="rebate"
            style={styles.slider}
            minimumValue={0}
            maximumValue={rpRateCurrentMax}
            step={1}
            value={rpRateCurrent}
            minimumTrackTintColor={theme.themeColor}
            maximumTrackTintColor="#ddd"
            thumbTintColor={theme.themeColor}
            onValueChange={(value) => draft.set({ rpRateCurrent: value })}
          />
        </View>
      )}

      <View style={styles.row}>
        <Text style={styles.label}>
          {texts.bets.name}
          {texts.amount.name}：
        </Text>
        <AmountField live={draft} ref={amountField} style={styles.field} />
        <UnitButtons
          mode={mode}
          choose={(chosen) => draft.set({ mode: chosen })}
          colour={theme.themeColor}
        />
      </View>

      <View style={styles.row}>
        <Text style={styles.label}>{texts.bets.name}倍数：</Text>
        <Stepper
          testID="multiple"
          value={betMultiple}
          change={(multiple) => draft.set({ betMultiple: multiple })}
          field={multipleField}
        />
        <Text style={styles.label}>倍</Text>
      </View>

      <View style={styles.amounts}>
        {unitAmountList.map((amount) => {
          // The amounts on offer are numbers, but a press stores text: choosing 100 puts "100"
          // into the draft. A plain `===` between 100 and "100" would never mark a button, hence
          // `same`.
          const isChosen = same(amount, unitAmount);
          return (
            <TouchableOpacity
              key={amount}
              testID={`amount-${amount}`}
              style={[styles.amount, isChosen && { borderColor: theme.themeColor }]}
              onPress={() => draft.set({ unitAmount: String(amount) })}
            >
              <Text style={[styles.amountText, isChosen && { color: theme.themeColor }]}>
                {amount}
              </Text>
            </TouchableOpacity>
          );
        })}
      </View>
    </>
  );
}

const line = "#e6e6e6";
/**
 * The preset buttons stand three to a row. The panel is 690 wide with 28 of padding on either
 * side, which leaves 634; three buttons of 200 and two gaps of 16 take 632, and a fourth wraps.
 * The nine usual amounts so fill three rows. In the amount row, `minWidth: 0` lets the input
 * shrink beside its label and the unit buttons instead of pushing them out.
 */
const styles = StyleSheet.create({
  label: { color: "#333", fontSize: Screen.size(28) },
  rebate: { paddingVertical: Screen.width(12) },
  slider: { width: "100%", height: Screen.width(64) },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Screen.width(16),
    marginVertical: Screen.width(12),
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: Screen.width(68),
    paddingVertical: 0,
    paddingHorizontal: Screen.width(16),
    borderWidth: 1,
    borderColor: line,
    borderRadius: Screen.width(8),
    color: "#333",
    fontSize: Screen.size(30),
  },
  amounts: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: Screen.width(16),
    marginVertical: Screen.width(16),
  },
  amount: {
    width: Screen.width(200),
    height: Screen.width(68),
    borderWidth: 1,
    borderColor: line,
    borderRadius: Screen.width(8),
    alignItems: "center",
    justifyContent: "center",
  },
  amountText: { color: "#333", fontSize: Screen.size(28) },
});
