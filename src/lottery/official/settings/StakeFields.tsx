import Slider from "@react-native-community/slider";
import type { Ref } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { checkNumber } from "@/common/logic/decimal";
import { same } from "@/common/logic/isOn";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput, type TextInputHandle } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { recordOf } from "@/domain/betting/order";
import { rebateTaken } from "@/domain/betting/playSelection";
import { AmountField } from "@/lottery/bet/stake/AmountField";
import { hasRebateBar } from "@/lottery/bet/stake/rebate";
import { useAppSelector } from "@/store";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { BetSettingProps } from "./LotteryBetSetting";
import { unitOptions, usualAmounts } from "./options";

interface StakeFieldsProps extends Pick<BetSettingProps, "draft" | "unitAmountList"> {
  amountField: Ref<TextInputHandle>;
  multipleField: Ref<TextInputHandle>;
}

const step = (multiple: string | number, by: number): string =>
  checkNumber(Math.max(1, Number(multiple) + by), "1");

/** What the member stakes on each bet: rebate, amount, unit and multiple. */
export function StakeFields({
  draft,
  unitAmountList = usualAmounts,
  amountField,
  multipleField,
}: StakeFieldsProps) {
  const bet = useLiveState(draft);
  const { lotteryCode, unitAmount, mode, betMultiple, rpRateCurrent, rpRateCurrentMax } = bet;
  const theme = useTheme();
  const texts = useTranslateText();
  const lottery = useAppSelector((state) => recordOf(state.Lottery.lotteryList, lotteryCode));
  const unitModel = useAppSelector(
    (state) => state.App.serviceConfig.lottery_bet_amount_unit_model,
  );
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
        <View style={styles.units}>
          {unitOptions(unitModel, texts.amountUnit.name).map((unit) => (
            <TouchableOpacity
              key={unit.mode}
              testID={`unit-${unit.mode}`}
              style={[styles.unit, unit.mode === mode && { backgroundColor: theme.themeColor }]}
              onPress={() => draft.set({ mode: unit.mode })}
            >
              <Text style={[styles.unitText, unit.mode === mode && styles.chosen]}>
                {unit.label}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
      </View>

      <View style={styles.row}>
        <Text style={styles.label}>{texts.bets.name}倍数：</Text>
        <View style={styles.multiple}>
          <StepButton label="-" onPress={() => draft.set({ betMultiple: step(betMultiple, -1) })} />
          <TextInput
            ref={multipleField}
            testID="multiple"
            style={styles.multipleField}
            keyboardType="number-pad"
            value={String(betMultiple)}
            onChangeText={(text) => draft.set({ betMultiple: checkNumber(text) })}
          />
          <StepButton label="+" onPress={() => draft.set({ betMultiple: step(betMultiple, 1) })} />
        </View>
        <Text style={styles.label}>倍</Text>
      </View>

      <View style={styles.amounts}>
        {unitAmountList.map((amount) => {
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

const StepButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <TouchableOpacity testID={`multiple${label}`} style={styles.step} onPress={onPress}>
    <Text style={styles.stepText}>{label}</Text>
  </TouchableOpacity>
);

const line = "#e6e6e6";
const styles = StyleSheet.create({
  label: { color: "#333", fontSize: Screen.size(28) },
  rebate: { paddingVertical: Screen.width(12) },
  slider: { width: "100%", height: Screen.width(64) },
  row: { flexDirection: "row", alignItems: "center", marginVertical: Screen.width(12) },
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
  units: { flexDirection: "row", marginLeft: Screen.width(16), gap: Screen.width(8) },
  unit: {
    width: Screen.width(68),
    height: Screen.width(68),
    borderRadius: Screen.width(8),
    backgroundColor: "#f3f3f3",
    alignItems: "center",
    justifyContent: "center",
  },
  unitText: { color: "#666", fontSize: Screen.size(28) },
  chosen: { color: "#fff" },
  multiple: {
    flexDirection: "row",
    height: Screen.width(68),
    marginRight: Screen.width(16),
    borderWidth: 1,
    borderColor: line,
    borderRadius: Screen.width(8),
    overflow: "hidden",
  },
  multipleField: {
    width: Screen.width(160),
    paddingVertical: 0,
    color: "#333",
    fontSize: Screen.size(30),
    textAlign: "center",
  },
  step: {
    width: Screen.width(72),
    backgroundColor: "#f3f3f3",
    alignItems: "center",
    justifyContent: "center",
  },
  stepText: { color: "#666", fontSize: Screen.size(36) },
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
