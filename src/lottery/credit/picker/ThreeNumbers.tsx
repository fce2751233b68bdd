/*
 * Draws one option as a row of number boxes with its odds beside them. The row and the boxes
 * answer to different touches: the row picks the option or takes the pick away, while a box opens
 * a wheel whose confirmed value goes through the step function. Both end in slip.take, and the row
 * is then drawn from the slip's state, so the component keeps no numbers of its own.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { createDateTheme } from "@/common/logic/datePicker";
import { usePicker } from "@/common/overlay/Picker";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { useTheme } from "@/store/config/theme";
import { chooseNumber, numbersOf, pickOf, pressOption } from "../slip/picks";
import { CreditOdds } from "./CreditOdds";
import type { PricedOption } from "./OptionCell";

interface ThreeNumbersProps extends PricedOption {
  style?: StyleProp<ViewStyle>;
  /** What a number does that the member has chosen for one of the places. */
  step?: typeof chooseNumber;
}

/** An option that holds three numbers: a touch on one of them opens a wheel. */
export function ThreeNumbers({
  slip,
  picker,
  option,
  odds,
  taken,
  style,
  step = chooseNumber,
}: ThreeNumbersProps) {
  // The accent fills the row while it is picked, and the odds then change from the figure colour
  // to the one meant to stand on the accent.
  const { look } = slip;
  const theme = useTheme();
  const showWheel = usePicker();
  // The numbers come from the pick if there is one, else from those last chosen, else from the
  // option's content. The split stays outside the selector, which thus gives a plain string and
  // not a new array at each call.
  const numbers = useLiveState(slip, (state) => numbersOf(state, picker, option)).split(" ");
  const isPicked = useLiveState(slip, (state) => pickOf(state, picker, option) !== undefined);
  // Place counts from 0, as chooseNumber uses it as an index: with "1 2 3" and place 1, confirming
  // 7 gives "1 7 3".
  const choose = (place: number) =>
    showWheel({
      ...createDateTheme(theme),
      pickerData: [...(option.pickerData ?? [])],
      selectedValue: [numbers[place] ?? ""],
      // The step gets the state of the moment of confirming, not that of opening the wheel. With
      // chooseNumber, equal numbers are refused with a message, and in creditMode 0 a valid choice
      // also toggles the pick.
      onPickerConfirm: ([chosen = ""]) =>
        slip.take((state) => step(state, picker, option, place, chosen)),
    });
  return (
    <Pressable
      testID={`option-${picker.code}-numbers`}
      style={[styles.box, style, isPicked && { backgroundColor: look.accent }]}
      onPress={() => slip.take((state) => pressOption(state, picker, option))}
    >
      <View style={styles.numbers} testID={isPicked ? "picked" : undefined}>
        {numbers.map((number, place) => (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: a number is known by its place
            key={place}
            testID={`number-${place}`}
            style={styles.number}
            onPress={() => choose(place)}
          >
            <Text style={styles.digits}>{number}</Text>
          </Pressable>
        ))}
      </View>
      <CreditOdds
        odds={odds}
        taken={taken}
        picker={picker}
        option={option}
        style={{ color: isPicked ? look.onAccent : look.figure }}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    width: "100%",
    minHeight: Screen.width(112),
    paddingHorizontal: Screen.width(32),
    borderBottomWidth: 1,
    borderColor: "#ececec",
  },
  numbers: { flexDirection: "row", gap: Screen.width(20) },
  number: {
    width: Screen.width(88),
    height: Screen.width(72),
    borderWidth: 1,
    borderColor: "#ddd",
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
    alignItems: "center",
    justifyContent: "center",
  },
  digits: { color: "#333", fontSize: Screen.size(32) },
});
