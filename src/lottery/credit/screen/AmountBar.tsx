/*
 * Draws the strip with the stake on the left and the rebate on the right. The left side depends on
 * the credit mode: in mode 0 one amount holds for all bets and is typed or taken from a wheel,
 * while in other modes a button to the bet records stands there. Both sides work on the same slip,
 * so what is set here is what the rows of an order are later built from.
 */
import type { Ref } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { createDateTheme } from "@/common/logic/datePicker";
import { usePicker } from "@/common/overlay/Picker";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text, type TextInputHandle } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { rebateTaken } from "@/domain/betting/playSelection";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { AmountField } from "@/lottery/bet/stake/AmountField";
import { getCreditQuickAmountList } from "@/lottery/bet/stake/quickAmounts";
import { RebateSlider } from "@/lottery/bet/stake/RebateSlider";
import { hasRebateBar } from "@/lottery/bet/stake/rebate";
import { NavigationUtil } from "@/shell/navigation";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import type { CreditSlip } from "../slip/creditSlip";

interface AmountBarProps {
  core: BetCore;
  slip: CreditSlip;
  /**
   * Owned by the screen, which focuses the field when an order lacks its amount. It is attached
   * only while the field is drawn, so it holds nothing in the other mode.
   */
  amountField: Ref<TextInputHandle>;
}

/** What every bet costs, and the rebate that the member takes. */
export function AmountBar({ core, slip, amountField }: AmountBarProps) {
  // In mode 1 betsOf takes the amount from each pick and ignores the shared one, so a shared field
  // would have no effect there.
  const creditMode = useLiveState(slip, (state) => state.creditMode);
  return (
    <View style={styles.bar}>
      {creditMode === 0 ? <Amount slip={slip} amountField={amountField} /> : <ToRecords />}
      <RebateControl core={core} slip={slip} />
    </View>
  );
}

function Amount({ slip, amountField }: Omit<AmountBarProps, "core">) {
  const texts = useTranslateText();
  const theme = useTheme();
  const amounts = getCreditQuickAmountList(useConfig("lotteryHall").creditQuickAmountOptions);
  const showWheel = usePicker();
  // The wheel opens at the first quick amount, whatever the field holds. slice gives an empty list
  // when there are no amounts, where amounts[0] in brackets would give a list with undefined in
  // it.
  const choose = () =>
    showWheel({
      ...createDateTheme(theme),
      pickerData: amounts,
      selectedValue: amounts.slice(0, 1),
      // Replaces the shared amount and does not add to it: 50 in the field and 100 chosen make
      // 100. Without a chosen value it becomes "", the same as in a fresh slip.
      onPickerConfirm: ([chosen = ""]) => slip.set({ unitAmount: chosen }),
    });
  return (
    <View style={styles.left}>
      <Text style={styles.label}>{texts.amount.name}</Text>
      <AmountField
        live={slip}
        ref={amountField}
        style={styles.field}
        placeholder={`请输入${texts.amount.name}`}
      />
      <Pressable testID="quick-amounts" style={styles.quick} onPress={choose}>
        <Text style={styles.quickText}>快捷</Text>
        <Text style={styles.quickText}>{texts.amount.name}</Text>
      </Pressable>
    </View>
  );
}

function ToRecords() {
  const texts = useTranslateText();
  return (
    <Pressable
      testID="bet-records"
      style={styles.records}
      onPress={() => NavigationUtil.goPage("LotteryOrderHistory")}
    >
      <Text style={styles.quickText}>{texts.bettingplatform.name}</Text>
    </Pressable>
  );
}

/**
 * Shows the rebate now taken and the slider that goes with it, or nothing when the lottery and the
 * highest rebate allow no bar.
 */
function RebateControl({ core, slip }: Omit<AmountBarProps, "amountField">) {
  const { themeColor } = useTheme();
  // rowsOf puts the result of this same function on every row as rpRate, so the percentage on
  // screen is the one that the bets carry.
  const taken = useLiveState(slip, rebateTaken);
  // Starts at 0 unless the slip was opened with another value, and is set anew when odds arrive.
  // The control can therefore appear or go after the screen is first drawn.
  const highest = useLiveState(slip, (state) => state.rpRateCurrentMax);
  // This return must stay below the hooks: React needs them called in the same order on every
  // drawing.
  if (!hasRebateBar(core.item, highest, "credit")) return null;
  return (
    <View style={styles.rebate} testID="rebate-control">
      <View style={styles.taken}>
        <Text style={styles.caption}>返水</Text>
        <Text style={styles.percent} testID="rebate-taken">
          {taken}%
        </Text>
      </View>
      <RebateSlider live={slip} color={themeColor} style={styles.slider} />
    </View>
  );
}

const line = "#eee";
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: Screen.width(96),
    paddingHorizontal: Screen.width(20),
    borderTopWidth: 1,
    borderTopColor: line,
    backgroundColor: "#fff",
  },
  left: { flexDirection: "row", alignItems: "center" },
  label: { color: "#333", fontSize: Screen.size(28) },
  field: {
    width: Screen.width(170),
    height: Screen.width(64),
    marginHorizontal: Screen.width(12),
    paddingVertical: 0,
    paddingHorizontal: Screen.width(12),
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(8),
    color: "#333",
    fontSize: Screen.size(28),
  },
  quick: {
    height: Screen.width(68),
    paddingHorizontal: Screen.width(14),
    borderRadius: Screen.width(8),
    backgroundColor: "#f3f3f3",
    alignItems: "center",
    justifyContent: "center",
  },
  quickText: { color: "#666", fontSize: Screen.size(24) },
  records: {
    height: Screen.width(64),
    paddingHorizontal: Screen.width(24),
    borderRadius: Screen.width(8),
    backgroundColor: "#f3f3f3",
    justifyContent: "center",
  },
  rebate: { flexDirection: "row", alignItems: "center" },
  taken: { width: Screen.width(78), alignItems: "center" },
  caption: { color: quietText, fontSize: Screen.size(22) },
  percent: { color: "#333", fontSize: Screen.size(26) },
  slider: { width: Screen.width(180) },
});
