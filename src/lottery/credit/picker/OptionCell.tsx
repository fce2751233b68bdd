import type { ReactNode } from "react";
import {
  type StyleProp,
  StyleSheet,
  TouchableWithoutFeedback,
  View,
  type ViewStyle,
} from "react-native";
import { MoneyField } from "@/common/ui/MoneyField";
import { Screen } from "@/common/ui/Screen";
import { useLiveState } from "@/common/ui/useLiveState";
import type { CreditOption, CreditPicker } from "@/domain/plays/credit/types";
import { useTranslateText } from "@/store/config/read";
import type { CreditSlip } from "../slip/creditSlip";
import { pickOf, pressOption, typeAmount } from "../slip/picks";
import type { CurrentOdds } from "./CreditOdds";

/** An option in view, and what is known of it. */
export interface PricedOption extends CurrentOdds {
  slip: CreditSlip;
  picker: CreditPicker;
  option: CreditOption;
}

export interface OptionProps extends PricedOption {
  /** The option is picked by an amount of its own. */
  hasAmount: boolean;
}

/** Whether the option is picked. Who asks is drawn again by a tap; so the tile asks, not its cell. */
export const useIsPicked = ({ slip, picker, option }: PricedOption): boolean =>
  useLiveState(slip, (state) => pickOf(state, picker, option) !== undefined);

interface OptionCellProps extends OptionProps {
  /** So many options stand in a row. */
  inARow: number;
  style?: StyleProp<ViewStyle>;
  /** The tile: what a skin makes of the option. */
  children: ReactNode;
}

/** The place of an option among the others, and the touch on it. */
export function OptionCell({ inARow, style, children, hasAmount, ...props }: OptionCellProps) {
  const { slip, picker, option } = props;
  return (
    // A touchable with feedback of its own would be drawn three times for every tap.
    <TouchableWithoutFeedback
      onPress={() => slip.take((state) => pressOption(state, picker, option))}
    >
      <View
        testID={`option-${picker.code}-${option.content}`}
        style={[{ width: `${100 / inARow}%` }, style]}
      >
        {children}
        {hasAmount && <OptionAmount {...props} />}
      </View>
    </TouchableWithoutFeedback>
  );
}

function OptionAmount({ slip, picker, option }: PricedOption) {
  const texts = useTranslateText();
  const amount = useLiveState(slip, (state) => pickOf(state, picker, option)?.unitAmount ?? "");
  return (
    <MoneyField
      decimals={0}
      testID="option-amount"
      style={[styles.amount, amount !== "" && { borderColor: slip.look.accent }]}
      placeholder={texts.amount.name}
      value={String(amount)}
      onChangeText={(text) => slip.take((state) => typeAmount(state, picker, option, text))}
    />
  );
}

const styles = StyleSheet.create({
  amount: {
    height: Screen.width(56),
    marginHorizontal: Screen.width(16),
    marginBottom: Screen.width(12),
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(8),
    color: "#333",
    fontSize: Screen.size(26),
    textAlign: "center",
  },
});
