import { StyleSheet, TouchableWithoutFeedback, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { TextInput } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import type { CellWidth, CreditOption, CreditPicker } from "@/domain/plays/credit/types";
import { useTranslateText } from "@/store/config/read";
import type { CreditSlip } from "../slip/creditSlip";
import { pickOf, pressOption, typeAmount } from "../slip/picks";
import { CreditOdds, type CurrentOdds } from "./CreditOdds";
import { OptionFace } from "./OptionFace";

/** Options in a row; two without a width of their own. */
const inARow: Partial<Record<CellWidth, number>> = {
  pickerContentItemBox_3: 3,
  pk10PickerContent: 4,
};

/** A tile of its own, not a field of the grid. */
const isFramed = ({ contentItemStyle }: CreditPicker) => contentItemStyle === "pk10BallItemStyle";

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

/** One option with its odds. A tap redraws this one and no other. */
export function CreditPickerGroupButton({ hasAmount, ...props }: OptionProps) {
  const { slip, picker, option } = props;
  const width = `${100 / ((picker.pickerContentItemBox && inARow[picker.pickerContentItemBox]) ?? 2)}%`;
  return (
    // A touchable with feedback of its own would be drawn three times for every tap.
    <TouchableWithoutFeedback
      onPress={() => slip.take((state) => pressOption(state, picker, option))}
    >
      <View
        testID={`option-${picker.code}-${option.content}`}
        style={[styles.cell, !isFramed(picker) && styles.lines, { width: width as `${number}%` }]}
      >
        <Tile {...props} />
        {hasAmount && <AmountField {...props} />}
      </View>
    </TouchableWithoutFeedback>
  );
}

/** What a tap changes of an option. */
function Tile({ slip, picker, option, odds, taken }: PricedOption) {
  const { look } = slip;
  const isPicked = useLiveState(slip, (state) => pickOf(state, picker, option) !== undefined);
  const isStacked = picker.template === "flexcolumn";
  return (
    <View
      testID={isPicked ? "picked" : undefined}
      style={[
        styles.tile,
        isStacked ? styles.stacked : styles.sideBySide,
        isFramed(picker) && styles.framed,
        isPicked && { backgroundColor: look.accent },
      ]}
    >
      <View style={isStacked ? undefined : styles.face}>
        <OptionFace
          picker={picker}
          option={option}
          wordColor={isPicked ? look.onAccent : undefined}
        />
      </View>
      <View style={isStacked ? undefined : styles.odds}>
        <CreditOdds
          odds={odds}
          taken={taken}
          picker={picker}
          option={option}
          style={{ color: isPicked ? look.onAccent : look.figure }}
        />
      </View>
    </View>
  );
}

function AmountField({ slip, picker, option }: PricedOption) {
  const texts = useTranslateText();
  const amount = useLiveState(slip, (state) => pickOf(state, picker, option)?.unitAmount ?? "");
  return (
    <TextInput
      testID="option-amount"
      style={[styles.amount, amount !== "" && { borderColor: slip.look.accent }]}
      keyboardType="number-pad"
      placeholder={texts.amount.name}
      value={String(amount)}
      onChangeText={(text) => slip.take((state) => typeAmount(state, picker, option, text))}
    />
  );
}

const styles = StyleSheet.create({
  cell: { backgroundColor: "#fff" },
  lines: { borderRightWidth: 1, borderBottomWidth: 1, borderColor: "#ececec" },
  // White also before it is picked: a background that comes new has the browser rebuild its layers.
  tile: { backgroundColor: "#fff" },
  sideBySide: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: Screen.width(92),
    paddingHorizontal: Screen.width(6),
  },
  stacked: {
    minHeight: Screen.width(128),
    gap: Screen.width(6),
    alignItems: "center",
    justifyContent: "center",
  },
  framed: {
    margin: Screen.width(5),
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(12),
  },
  face: { minWidth: "42%", alignItems: "center" },
  odds: { flex: 1, alignItems: "center" },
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
