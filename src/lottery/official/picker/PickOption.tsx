/*
 * Draws one option of a row as a tile: a coloured disc, a car, dice, a digit with or without a
 * sign, or a word. The lottery and the play's config settle a template, which then decides two
 * things separately: the shape (cell width, frame, look when picked) and the face inside the
 * frame. The outer component works out the shape and hands it down, while the frame follows the
 * picks and tells the face. A new template needs a look at both switches, since each has a default
 * that takes whatever it doesn't name.
 */
import { StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { Car } from "@/domain/draws/Car";
import { Die } from "@/domain/draws/Die";
import { waveFills } from "@/domain/draws/WaveBall";
import { findNumbColor } from "@/domain/draws/waveColours";
import { digitAnimals } from "@/domain/draws/zodiac";
import { optionValue } from "@/domain/plays/official/selection";
import type { BallTemplate, PickConfig, PickerRow, PickValue } from "@/domain/plays/official/types";
import type { BetLook } from "@/lottery/bet/core/look";
import { optionsWidth } from "@/lottery/bet/picker/GroupColumn";
import { OptionCell, optionLabel, type PickOptionProps, useIsPicked } from "./OptionCell";

/** One ball, car, die or word of a row. */
export function PickOption(props: PickOptionProps) {
  const { picker, pickConfig, row } = props;
  // A plain read, not a live one: a change of lottery reaches the template only when this option
  // is rendered again.
  const template = templateOf(picker.get().lotteryCode, pickConfig);
  const shape = shapeOf(template, pickConfig, row, picker.look);
  return (
    <OptionCell {...props} width={shape.cell}>
      <Frame {...props} template={template} shape={shape} />
    </OptionCell>
  );
}

interface FaceProps extends PickOptionProps {
  template: Template;
}

/** What a tap changes of an option. */
function Frame({ shape, ...props }: FaceProps & { shape: ReturnType<typeof shapeOf> }) {
  // Followed here and not in `PickOption`, so a tap redraws the frame and its face but leaves the
  // cell and the shape alone.
  const isPicked = useIsPicked(props);
  return (
    <View
      testID={isPicked ? "picked" : undefined}
      style={[
        styles.frame,
        { borderColor: props.picker.look.frame },
        shape.frame,
        isPicked && shape.picked,
      ]}
    >
      <Face {...props} isPicked={isPicked} />
    </View>
  );
}

/** One lottery has the digits on balls with zodiac signs. */
type Template = BallTemplate | "signBall";

/**
 * Only "normalBall" is exchanged: for CQSSC it becomes a round tile with a sign, elsewhere it
 * stays a disc in a square one. Other templates of that lottery pass through unchanged.
 */
const templateOf = (lotteryCode: string, { template }: PickConfig): Template =>
  template === "normalBall" && lotteryCode === "CQSSC" ? "signBall" : template;

function Face({
  picker,
  template,
  pickConfig,
  row,
  index,
  option,
  isPicked,
}: FaceProps & { isPicked: boolean }) {
  // Text in any case, because the colour lookup, the car and the die are all given the value in
  // this form.
  const value = String(optionValue(option));
  // Used by the templates that write straight on the frame, whose background turns dark or light
  // with the pick. Discs, cars and dice look the same either way, so there only the frame shows a
  // pick.
  const colour = { color: isPicked ? picker.look.onAccent : picker.look.accent };
  switch (template) {
    case "lhcBall":
      // The colour goes by the value and the text by the label, which can differ for an option
      // object. A value without a colour of its own gets red.
      return <Disc text={optionLabel(option)} color={waveFills[findNumbColor(value) || "red"]} />;
    case "pk10Ball":
      return <Car number={value} size={60} />;
    case "dice":
      // One option can stand for several dice of the same value: a loop of 3 draws three, no loop
      // draws one. Three are drawn smaller, 3 × 48 = 144 against 180 at the usual size.
      return Array.from({ length: row.loop ?? 1 }, (_, die) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the dice of an option are all alike
        <Die key={die} value={value} size={row.loop === 3 ? 48 : 60} />
      ));
    case "normalBall":
    case "ssqBall":
    case "dltBall":
      return <Disc text={value} color={discColours[row.ballcolor ?? "red"]} />;
    case "signBall": {
      // Signs go by the option's place in the row, not by its value, so the order of the options
      // matters. Past the end of the list the sign is undefined and the badge is left out.
      const sign = pickConfig.ballStyle === "normal" ? undefined : digitAnimals[index];
      return (
        <>
          <Text style={[styles.ballText, colour]}>{optionLabel(option)}</Text>
          {sign !== undefined && (
            <View style={[styles.badge, { borderColor: picker.look.frame }]}>
              <Text style={styles.badgeText}>{sign}</Text>
            </View>
          )}
        </>
      );
    }
    case "text":
      return <Text style={[styles.word, colour]}>{optionLabel(option)}</Text>;
    default:
      return <Text style={[styles.ballText, colour]}>{optionLabel(option)}</Text>;
  }
}

const Disc = ({ text, color }: { text: PickValue; color: string }) => (
  <View style={[styles.disc, { backgroundColor: color }]}>
    <Text style={styles.discText}>{text}</Text>
  </View>
);

/**
 * The keys are the values that a row's `ballcolor` is looked up by; a row without one is red.
 */
const discColours = { red: "#db443c", blue: "#347ec7", yellow: "#e7ae00" };

const sidePadding = 16;
const lineWidth = optionsWidth - 2 * sidePadding;
/**
 * Width of a cell when `count` of them fill a line: with 5, each gets a fifth of what is left
 * after the padding on both sides.
 */
const perLine = (count: number) => Screen.width(lineWidth / count);

function shapeOf(
  template: Template,
  { pickBallStyle }: PickConfig,
  row: PickerRow,
  { accent, picked, faint }: BetLook,
) {
  // Laid over the frame last, so it wins over the look's border colour and the white background.
  const filled = { borderColor: picked, backgroundColor: picked };
  switch (template) {
    case "text":
      return {
        cell: perLine(pickBallStyle === "pickBallStyle4" ? 4 : 3),
        frame: styles.box,
        picked: filled,
      };
    case "dice": {
      // Single dice stand five to a line; options of two or three dice need more room and stand
      // three to a line.
      const dice = row.loop ?? 1;
      return {
        cell: perLine(dice === 1 ? 5 : 3),
        frame: styles.dice,
        picked: { borderColor: accent, backgroundColor: faint },
      };
    }
    case "ball":
    case "signBall":
      return { cell: perLine(5), frame: styles.round, picked: filled };
    // Takes the templates whose face is a disc or a car, which need the larger square around them.
    default:
      return { cell: perLine(5), frame: styles.square, picked: filled };
  }
}

/**
 * Boxes and dice tiles are sized in percent of their cell and so follow the number per line;
 * `minWidth` lets a dice tile grow with its content.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    backgroundColor: "#fff",
  },
  round: { width: Screen.width(80), height: Screen.width(80), borderRadius: Screen.width(40) },
  square: { width: Screen.width(88), height: Screen.width(88), borderRadius: Screen.width(14) },
  box: { width: "90%", height: Screen.width(76), borderRadius: Screen.width(12) },
  dice: {
    minWidth: "88%",
    height: Screen.width(92),
    gap: Screen.width(4),
    borderRadius: Screen.width(12),
  },
  ballText: { fontSize: Screen.size(34) },
  word: { fontSize: Screen.size(28) },
  disc: {
    width: Screen.width(68),
    height: Screen.width(68),
    borderRadius: Screen.width(34),
    alignItems: "center",
    justifyContent: "center",
  },
  discText: { color: "#fff", fontSize: Screen.size(32) },
  badge: {
    position: "absolute",
    right: -Screen.width(10),
    bottom: -Screen.width(6),
    width: Screen.width(34),
    height: Screen.width(34),
    borderRadius: Screen.width(17),
    borderWidth: 1,
    backgroundColor: "#fff",
    alignItems: "center",
    justifyContent: "center",
  },
  badgeText: { color: quietText, fontSize: Screen.size(20) },
});
