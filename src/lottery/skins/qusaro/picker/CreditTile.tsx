/*
 * Draws one credit option as a bordered tile, its face above and its odds below. `QusaroTile`
 * hands the number of columns to `OptionCell` and puts `Tile` inside, which finds out whether the
 * option is picked and sets the colours. `Face` then chooses between a plain word, a ball and the
 * shared `OptionFace`. It learns of the pick just through a text colour, where undefined means not
 * picked.
 */
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { Ball } from "@/domain/draws/Ball";
import { findNumbColor } from "@/domain/draws/waveColours";
import type { CellWidth, CreditOption, CreditPicker } from "@/domain/plays/credit/types";
import { CreditOdds } from "@/lottery/credit/picker/CreditOdds";
import {
  OptionCell,
  type OptionProps,
  type PricedOption,
  useIsPicked,
} from "@/lottery/credit/picker/OptionCell";
import { OptionFace } from "@/lottery/credit/picker/OptionFace";
import { ThreeNumbers } from "@/lottery/credit/picker/ThreeNumbers";
import { useConfig } from "@/store/config/read";

/** Options in a row; four with any other width, two without one. */
const inARow: Partial<Record<CellWidth, number>> = {
  pickerContentItemBox_3: 3,
  k3PickerContent: 2,
};

/**
 * The Lysalo width goes before the general one. `pickerContentItemBox_3` gives 3,
 * `k3PickerContent` gives 2, a width that `inARow` doesn't list gives 4, and no width at all gives
 * 2. `??` passes on null and undefined alone, so an empty first width would count as none without
 * a look at the second.
 */
const columnsOf = ({ pickerContentItemBoxLysalo, pickerContentItemBox }: CreditPicker) => {
  const width = pickerContentItemBoxLysalo ?? pickerContentItemBox;
  return width ? (inARow[width] ?? 4) : 2;
};

/** One option on a tile of its own, with its odds below it. */
export const QusaroTile = (props: OptionProps) => (
  <OptionCell {...props} inARow={columnsOf(props.picker)}>
    <Tile {...props} />
  </OptionCell>
);

/** Numbers of mark-six lotteries colour their tiles. */
const waves = {
  red: { frame: "#cd6562", picked: "#ee3047" },
  blue: { frame: "#627ecd", picked: "#1e71ff" },
  green: { frame: "#81c190", picked: "#00b842" },
};

/** A tap changes colours alone, and no layer: so it is drawn within a frame. */
function Tile(props: OptionProps) {
  const { slip, picker, option, odds, taken } = props;
  const isPicked = useIsPicked(props);
  const { look } = slip;
  const { contentItemStyle } = picker;
  // Just the "LHC_SEBO" style colours tiles by number, and a number without a colour falls back to
  // red, so the lookup has a key. With any other style `wave` is undefined, and the colours of the
  // look apply below.
  const wave =
    contentItemStyle === "LHC_SEBO" ? waves[findNumbColor(option.content) || "red"] : undefined;
  const frame = wave?.frame ?? look.accent;
  const ground = wave?.picked ?? look.picked;
  // Picked or not, the border is 1 wide and only its colour changes, so a tap doesn't shift the
  // tiles around it.
  return (
    <View
      testID={isPicked ? "picked" : undefined}
      style={[
        styles.tile,
        contentItemStyle === "k3BigBallItemStyle" && styles.tall,
        isPicked
          ? { borderColor: ground, backgroundColor: ground }
          : { borderColor: frame, backgroundColor: "#fff" },
      ]}
    >
      <Face picker={picker} option={option} picked={isPicked ? look.onAccent : undefined} />
      <CreditOdds
        odds={odds}
        taken={taken}
        picker={picker}
        option={option}
        style={{ color: isPicked ? look.onAccent : "#999" }}
      />
    </View>
  );
}

interface FaceProps {
  picker: CreditPicker;
  option: CreditOption;
  /** The colour of texts while the option is picked. */
  picked: string | undefined;
}

function Face({ picker, option, picked }: FaceProps) {
  // Turns balls into dark words, but just for the styles that go through `ball` below; those drawn
  // by `OptionFace` don't get this flag from here.
  const asNumbers = useConfig("app_config").lotteryStyleInCreditMode === "Number";
  const { content, color } = option;
  // The colour of a pick wins over the word's own. A `Ball` isn't told of the pick and keeps its
  // colours on a picked tile.
  const word = (colour: string) => (
    <Text style={[styles.word, { color: picked ?? colour }]}>{content}</Text>
  );
  const ball = ({ ground, text }: (typeof balls)["red"]) =>
    asNumbers ? word("#333") : <Ball colors={ground} textColor={text} number={content} size={56} />;
  // An option's own style goes before that of its picker. An unknown or missing style ends at
  // `default`, the one case here that hands the picked colour on to `OptionFace`.
  switch (option.contentStyle ?? picker.contentStyle) {
    case "sscBall":
      return word("#7076a0");
    case "lhcBall":
      return word("#333");
    case "ssqBall":
      return ball(balls.red);
    case "ssqBallBlue":
      return ball(balls.blue);
    case "dltBall":
      return ball(color === "yellow" ? balls.yellow : balls.lightBlue);
    case "k3Ball":
      return <OptionFace picker={picker} option={option} size={70} />;
    case "pcddBall":
      return <OptionFace picker={picker} option={option} size={48} />;
    default:
      return <OptionFace picker={picker} option={option} wordColor={picked} />;
  }
}

/**
 * Declared after `Face`, which works because `Face` reads it while rendering, when the module has
 * long been run.
 */
const balls = {
  red: { ground: ["#fff5f6", "#ffc9d1"], text: "#ff2845" },
  blue: { ground: ["#f3f6ff", "#c3d0ff"], text: "#1445ff" },
  lightBlue: { ground: ["#f6f8ff", "#d3dcff"], text: "#678cf0" },
  yellow: { ground: ["#fffdf2", "#ffeeb0"], text: "#c99f00" },
};

/** Three numbers to one option stand in a frame of their own. */
export const QusaroNumbers = (props: PricedOption) => (
  <ThreeNumbers {...props} style={[styles.numbers, { borderColor: props.slip.look.accent }]} />
);

const styles = StyleSheet.create({
  tile: {
    gap: Screen.width(4),
    minHeight: Screen.width(108),
    paddingVertical: Screen.width(10),
    margin: Screen.width(6),
    borderWidth: 1,
    borderRadius: Screen.width(14),
    alignItems: "center",
    justifyContent: "center",
  },
  tall: { minHeight: Screen.width(140) },
  word: { fontSize: Screen.size(32), textAlign: "center" },
  numbers: {
    width: "auto",
    flex: 1,
    margin: Screen.width(6),
    borderWidth: 1,
    borderRadius: Screen.width(14),
  },
});
