/*
 * Draws one option of an official play, choosing its width by template and play group and its face
 * by template alone. Text options on signs pass through `SignOption`, which finds their numbers;
 * the rest go straight to `Option`. Both ways meet in `Option`, which sizes the cell, and `Box`,
 * which fills the tile with face and odds and colours them by whether the option is picked.
 */
import { StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { Ball } from "@/domain/draws/Ball";
import { Car } from "@/domain/draws/Car";
import { Die } from "@/domain/draws/Die";
import { WaveBall } from "@/domain/draws/WaveBall";
import { numbersOf } from "@/domain/draws/zodiac";
import { optionValue } from "@/domain/plays/official/selection";
import { isOnSigns } from "@/domain/plays/signPlays";
import { optionsWidth } from "@/lottery/bet/picker/GroupColumn";
import { useSaleSigns } from "@/lottery/bet/picker/ZodiacStrip";
import { OddsText } from "@/lottery/official/picker/OddsText";
import {
  OptionCell,
  optionLabel,
  type PickOptionProps,
  useIsPicked,
} from "@/lottery/official/picker/OptionCell";
import { greyBall } from "../look";
import { Tile } from "./Tile";

/** An option in a box, with its odds beside it. */
export function BaloveOption(props: PickOptionProps) {
  const group = props.picker.get().playwayGroupCurr?.playwayTypeCode ?? "";
  const { template } = props.pickConfig;
  if (template === "text" && isOnSigns(group)) return <SignOption {...props} />;
  const isWholeRow = template === "text" && group === "TH";
  // Decides how many stand in a row: text in group "TH" gets 1, other text, "ball", "dice" and
  // "pk10Ball" get 2, and any other template, such as "lhcBall", gets 3. The whole row is checked
  // first, since "text" is in this list too.
  const isHalf = ["text", "ball", "dice", "pk10Ball"].includes(template);
  return <Option {...props} inARow={isWholeRow ? 1 : isHalf ? 2 : 3} />;
}

/** A zodiac sign or a last digit stands beside its numbers. */
function SignOption(props: PickOptionProps) {
  const { lotteryCode, lotteryTypeCode } = props.picker.get();
  const signs = useSaleSigns(lotteryCode, lotteryTypeCode);
  const numbers = numbersOf(String(optionLabel(props.option)), signs);
  // Numbers beside the sign take the full line; a label that yields none shares it with one other
  // option.
  return <Option {...props} numbers={numbers} inARow={numbers.length > 0 ? 1 : 2} />;
}

interface OptionProps extends PickOptionProps {
  numbers?: readonly string[];
}

/**
 * `hasOdds={false}` must follow the spread to overrule the value in the props. The cell is told
 * there are no odds, while `Box` still gets the true value and draws them inside the tile. The
 * width is divided before scaling: were `optionsWidth` 632, the line would be 600 and two in a row
 * 300 each.
 */
const Option = ({ inARow, ...props }: OptionProps & { inARow: number }) => (
  <OptionCell {...props} hasOdds={false} width={Screen.width(lineWidth / inARow)}>
    <Box {...props} />
  </OptionCell>
);

/** Within the padding of the play. */
const lineWidth = optionsWidth - 32;

function Box({ numbers, ...props }: OptionProps) {
  const { picker, index, hasOdds } = props;
  const { look } = picker;
  const isPicked = useIsPicked(props);
  return (
    <Tile look={look} isPicked={isPicked} numbers={numbers} style={styles.tile}>
      <Face {...props} wordColour={isPicked ? look.onAccent : "#333"} />
      {hasOdds && (
        <OddsText
          picker={picker}
          index={index}
          style={[styles.odds, { color: isPicked ? look.onAccent : look.figure }]}
        />
      )}
    </Tile>
  );
}

/**
 * Cars and dice are drawn from the option's value, words and balls from its label.
 */
function Face({ pickConfig, row, option, wordColour }: PickOptionProps & { wordColour: string }) {
  const value = String(optionValue(option));
  const label = String(optionLabel(option));
  switch (pickConfig.template) {
    case "text":
      return <Text style={[styles.word, { color: wordColour }]}>{label}</Text>;
    case "lhcBall":
      return <WaveBall number={label} size={60} ring />;
    case "pk10Ball":
      return <Car number={value} size={60} />;
    case "dice":
      // One option shows `row.loop` dice of the same value, or one if `loop` is not set. Three are
      // drawn at 46 instead of 56, taking 138 across rather than 168.
      return Array.from({ length: row.loop ?? 1 }, (_, die) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the dice of an option are all alike
        <Die key={die} value={value} size={row.loop === 3 ? 46 : 56} />
      ));
    default:
      return <Ball {...greyBall} number={label} size={60} />;
  }
}

/**
 * `marginVertical` outranks the plain `margin` of 5 in `Tile`, so this tile has -5 above and below
 * and keeps 5 at its sides.
 */
const styles = StyleSheet.create({
  // Cells stand apart already.
  tile: { marginVertical: -Screen.width(5) },
  word: { fontSize: Screen.size(28) },
  odds: { marginTop: 0 },
});
