/*
 * Fits the shared credit screen with a frame, a play filter and a picker for dice. When the
 * route's `lotteryTypeCode` is "K3", `diceParts` is spread into `LotteryCreditDefault`; with
 * another code or no params nothing is added. `DicePicker` then draws the options through
 * `pieces`, each a cell around a `WordTile`.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { oddsAt } from "@/domain/betting/odds";
import {
  CreditOptions,
  type CreditPickerGroupProps,
} from "@/lottery/credit/picker/CreditPickerGroup";
import { OptionCell, type OptionProps, useIsPicked } from "@/lottery/credit/picker/OptionCell";
import {
  type CreditParts,
  LotteryCreditDefault,
} from "@/lottery/credit/screen/LotteryCreditDefault";
import { recordOfBet } from "@/lottery/credit/slip/odds";
import type { ScreenProps } from "@/shell/routes";
import { DiceFrame } from "./DiceFrame";
import { creditDicePlays } from "./dicePlays";
import { WordTile } from "./WordTile";

/** Credit play on one lottery. Those of dice have clothes of their own. */
export const NilosiCredit = ({ route }: ScreenProps<"LotteryCredit">) => (
  <LotteryCreditDefault route={route} {...(route.params?.lotteryTypeCode === "K3" && diceParts)} />
);

const DicePicker = ({ slip }: CreditPickerGroupProps) => (
  <View style={[styles.picker, { backgroundColor: slip.look.ground }]}>
    <CreditOptions slip={slip} pieces={pieces} />
  </View>
);

const DiceOption = (props: OptionProps) => (
  <OptionCell {...props} inARow={2} style={styles.option}>
    <Tile {...props} />
  </OptionCell>
);

/** What a tap changes of an option. */
function Tile(props: OptionProps) {
  const { slip, picker, option, odds, taken } = props;
  const isPicked = useIsPicked(props);
  // Without a record the odds become an empty string, which `WordTile` takes as a sign to draw
  // none.
  const record = recordOfBet(odds, picker, option);
  return (
    <WordTile
      look={slip.look}
      word={option.content}
      odds={record ? String(oddsAt(record, taken)) : ""}
      isPicked={isPicked}
    />
  );
}

/**
 * Built once outside the components, so each render passes on the same object and the same
 * component type, and options are not mounted anew.
 */
const pieces = { Option: DiceOption };

const diceParts: CreditParts = {
  playsOf: creditDicePlays,
  Frame: DiceFrame,
  Picker: DicePicker,
};

const styles = StyleSheet.create({
  picker: { flex: 1 },
  option: { gap: Screen.width(12), paddingVertical: Screen.width(12) },
});
