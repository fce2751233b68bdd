import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { useLiveState } from "@/common/ui/useLiveState";
import {
  type LotteryNumbPickerProps,
  PlayBar,
  PlayContent,
} from "@/lottery/official/picker/LotteryNumbPicker";
import {
  OptionCell,
  optionLabel,
  type PickOptionProps,
  useIsPicked,
} from "@/lottery/official/picker/OptionCell";
import { highestPicked, prizeFactor, shownOdds } from "@/lottery/official/picker/odds";
import {
  LotteryBetOfficial,
  type OfficialParts,
} from "@/lottery/official/screen/LotteryBetOfficial";
import type { ScreenProps } from "@/shell/routes";
import { DiceFrame } from "./DiceFrame";
import { officialDicePlays } from "./dicePlays";
import { WordTile } from "./WordTile";

const winning = { name: "最高奖金", of: highestPicked, factor: prizeFactor };

/** Official play on one lottery. Those of dice have clothes of their own. */
export const NilosiPurchase = ({ route }: ScreenProps<"LotteryPurchase">) => (
  <LotteryBetOfficial
    route={route}
    winning={winning}
    {...(route.params?.lotteryTypeCode === "K3" && diceParts)}
  />
);

const DicePicker = ({ picker }: LotteryNumbPickerProps) => (
  <View style={[styles.picker, { backgroundColor: picker.look.ground }]}>
    <PlayBar picker={picker} isSpread />
    <PlayContent picker={picker} pieces={pieces} />
  </View>
);

const DiceOption = (props: PickOptionProps) => (
  <OptionCell {...props} hasOdds={false} width={Screen.width(179)}>
    <Tile {...props} />
  </OptionCell>
);

/** What a tap changes of an option. */
function Tile(props: PickOptionProps) {
  const { picker, option, index, hasOdds } = props;
  const isPicked = useIsPicked(props);
  const odds = useLiveState(picker, (state) => {
    const record = hasOdds ? state.MemRewardSeekArr[index] : undefined;
    return record ? String(shownOdds(record, state, 1)) : "";
  });
  return (
    <WordTile
      look={picker.look}
      word={String(optionLabel(option))}
      odds={odds}
      isPicked={isPicked}
    />
  );
}

const none = () => null;
/** Odds that belong to no single word are told as a prize, in the bar below. */
const pieces = { Option: DiceOption, RowHead: none, Head: none };

const diceParts: OfficialParts = {
  playsOf: officialDicePlays,
  Frame: DiceFrame,
  Picker: DicePicker,
  // The odds on show are those for two yuan.
  winning: { ...winning, stake: 2 },
};

const styles = StyleSheet.create({ picker: { flex: 1 } });
