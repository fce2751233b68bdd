/*
 * Draws one option of a credit play: a cell of the right width, inside it a tile, and inside that
 * the face and the odds. `BaloveCreditOption` first asks whether the current play group is on
 * signs; if so, `SignOption` looks up the numbers behind the option before handing over to the
 * same `Option` as the others. The choice of columns thus ends at the cell, while the picked state
 * is read further in, by `Box`.
 */
import { StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Ball } from "@/domain/draws/Ball";
import { WaveBall } from "@/domain/draws/WaveBall";
import { numbersOf } from "@/domain/draws/zodiac";
import type { CreditPicker } from "@/domain/plays/credit/types";
import { isOnSigns } from "@/domain/plays/signPlays";
import { useSaleSigns } from "@/lottery/bet/picker/ZodiacStrip";
import { CreditOdds } from "@/lottery/credit/picker/CreditOdds";
import {
  OptionCell,
  type OptionProps,
  type PricedOption,
  useIsPicked,
} from "@/lottery/credit/picker/OptionCell";
import { OptionFace } from "@/lottery/credit/picker/OptionFace";
import { ThreeNumbers } from "@/lottery/credit/picker/ThreeNumbers";
import { greyBall } from "../look";
import { Tile } from "./Tile";

/** An option in a box, with its odds beside it. */
export const BaloveCreditOption = (props: OptionProps) =>
  isOnSigns(props.slip.get().playwayGroupCurr?.playwayTypeCode) ? (
    <SignOption {...props} />
  ) : (
    <Option {...props} inARow={columnsOf(props.picker)} />
  );

/** Plays whose odds need room stand two in a row, whatever their table says. */
const columnsOf = ({ code, pickerContentItemBox }: CreditPicker) =>
  pickerContentItemBox === "pickerContentItemBox_3" && !/^(ZHENGMA@|LIANMA_|SEBO@)/.test(code)
    ? 3
    : 2;

/** A zodiac sign or a last digit stands beside its numbers. */
function SignOption(props: OptionProps) {
  // The sale signs come from a hook, which may not be called conditionally; as a component of its
  // own, this branch can call it each time it renders.
  const { lotteryCode, lotteryTypeCode } = props.slip.get();
  const numbers = numbersOf(props.option.content, useSaleSigns(lotteryCode, lotteryTypeCode));
  // An option with numbers needs the whole row for them. Without numbers it falls back to the
  // usual count: "pickerContentItemBox_3" gives 3, but 2 if the code starts with, say, "LIANMA_".
  const inARow = numbers.length > 0 ? 1 : columnsOf(props.picker);
  return <Option {...props} numbers={numbers} inARow={inARow} />;
}

/**
 * Plain options leave `numbers` out, and `Tile` then takes an empty list.
 */
interface NumberedProps extends OptionProps {
  numbers?: readonly string[];
}

/**
 * `inARow` is taken out of the props here, so it reaches the cell and not the box.
 */
const Option = ({ inARow, ...props }: NumberedProps & { inARow: number }) => (
  <OptionCell {...props} inARow={inARow}>
    <Box {...props} />
  </OptionCell>
);

function Box({ numbers, ...props }: NumberedProps) {
  const { slip, picker, option, odds, taken } = props;
  const { look } = slip;
  // Called here and not in `Option`, so a change this hook reports renders the box again without
  // its cell.
  const isPicked = useIsPicked(props);
  return (
    <Tile look={look} isPicked={isPicked} numbers={numbers}>
      <Face {...props} wordColor={isPicked ? look.onAccent : undefined} />
      <CreditOdds
        odds={odds}
        taken={taken}
        picker={picker}
        option={option}
        style={[styles.odds, { color: isPicked ? look.onAccent : look.figure }]}
      />
    </Tile>
  );
}

function Face({ picker, option, wordColor }: OptionProps & { wordColor: string | undefined }) {
  const { content } = option;
  // The option's own style wins over the picker's. Balls keep their colours when picked;
  // `wordColor` reaches `OptionFace` alone, and is undefined while the option is not picked.
  switch (option.contentStyle ?? picker.contentStyle) {
    case "sscBall":
    case "pcddBall":
      return <Ball {...greyBall} number={content} size={56} />;
    case "lhcBall":
      return <WaveBall number={content} size={56} ring />;
    default:
      return <OptionFace picker={picker} option={option} wordColor={wordColor} />;
  }
}

/** Three numbers to one option, in a box of their own. */
export const BaloveNumbers = (props: PricedOption) => (
  <ThreeNumbers {...props} style={[styles.numbers, { borderColor: props.slip.look.frame }]} />
);

const styles = StyleSheet.create({
  odds: { flexShrink: 1 },
  numbers: {
    flex: 1,
    width: "auto",
    margin: Screen.width(5),
    borderWidth: 1,
    borderRadius: Screen.width(12),
  },
});
