/*
 * Draws one pickable option of an official play. `QusaroOption` works out how many options stand
 * in a row and wraps a `Tile` in an `OptionCell` of that width. The `Tile` asks `useIsPicked` for
 * its state and branches on the template: words and dice share a bordered `Box`, and what is left
 * becomes a round ball. Colours for the ball come from `ringOf`, which knows three ball templates
 * and leaves the others to the skin's look.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { Die } from "@/domain/draws/Die";
import { waveFills } from "@/domain/draws/WaveBall";
import { findNumbColor } from "@/domain/draws/waveColours";
import { optionValue } from "@/domain/plays/official/selection";
import type { BetLook } from "@/lottery/bet/core/look";
import { optionsWidth } from "@/lottery/bet/picker/GroupColumn";
import {
  OptionCell,
  optionLabel,
  type PickOptionProps,
  useIsPicked,
} from "@/lottery/official/picker/OptionCell";

/** A ball, a word or dice of this skin. */
export function QusaroOption(props: PickOptionProps) {
  const { pickConfig, row } = props;
  const { template, pickBallStyle } = pickConfig;
  // Words stand three in a row, or four with `pickBallStyle4`. Dice stand three in a row once an
  // option has two or more of them; a single die falls through to five, like the balls.
  const inARow =
    template === "text"
      ? pickBallStyle === "pickBallStyle4"
        ? 4
        : 3
      : template === "dice" && (row.loop ?? 1) > 1
        ? 3
        : 5;
  // Rounded down, so that the cells of a row never add up to more than the space divided: if 668
  // were left for five, each would get 133, 665 in all.
  return (
    <OptionCell {...props} width={Screen.width(Math.floor((optionsWidth - 32) / inARow))}>
      <Tile {...props} />
    </OptionCell>
  );
}

/** A tap changes colours alone, and no layer: so it is drawn within a frame. */
function Tile(props: PickOptionProps) {
  const { picker, pickConfig, row, option } = props;
  const isPicked = useIsPicked(props);
  const { look } = picker;
  const value = String(optionValue(option));
  const testID = isPicked ? "picked" : undefined;
  switch (pickConfig.template) {
    case "text":
      return (
        <Box testID={testID} isPicked={isPicked} look={look}>
          <Text style={[styles.word, { color: isPicked ? look.onAccent : "#5f6b8f" }]}>
            {optionLabel(option)}
          </Text>
        </Box>
      );
    case "dice":
      // A missing `loop` means one die. Three dice are drawn at 44 instead of 56 to share the same
      // box.
      return (
        <Box testID={testID} isPicked={isPicked} look={look}>
          {Array.from({ length: row.loop ?? 1 }, (_, die) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the dice of an option are all alike
            <Die key={die} value={value} size={row.loop === 3 ? 44 : 56} />
          ))}
        </Box>
      );
    default: {
      // Undefined for templates without colours of their own: an unpicked ball then gets the
      // look's frame and a grey number, a picked one is filled with the accent.
      const colour = ringOf(props);
      const ground = colour ?? look.accent;
      return (
        <View
          testID={testID}
          style={[
            styles.ball,
            { borderColor: colour ?? look.frame, backgroundColor: isPicked ? ground : "#fff" },
          ]}
        >
          <Text style={[styles.number, { color: isPicked ? "#fff" : (colour ?? "#4b5675") }]}>
            {optionLabel(option)}
          </Text>
        </View>
      );
    }
  }
}

/** Numbers of these lotteries have a colour of their own. */
function ringOf({ pickConfig, row, option }: PickOptionProps): string | undefined {
  switch (pickConfig.template) {
    case "lhcBall":
      // When no colour is found for the number, the ball is red.
      return waveFills[findNumbColor(String(optionValue(option))) || "red"];
    case "ssqBall":
      // Anything but "blue" counts as the main zone, a row without `ballcolor` too.
      return row.ballcolor === "blue" ? zoneColours.blue : zoneColours.red;
    case "dltBall":
      return row.ballcolor === "blue" ? zoneColours.blue : zoneColours.yellow;
    default:
      return undefined;
  }
}

const zoneColours = { blue: "#839afc", red: "#ff889d", yellow: "#e8a900" };

interface BoxProps {
  testID: string | undefined;
  isPicked: boolean;
  look: BetLook;
  children: ReactNode;
}

const Box = ({ testID, isPicked, look, children }: BoxProps) => (
  <View
    testID={testID}
    style={[
      styles.box,
      { borderColor: look.accent, backgroundColor: isPicked ? look.picked : "#fff" },
    ]}
  >
    {children}
  </View>
);

/**
 * Scaled once and halved for the radius, so the ball stays a circle at any screen width.
 */
const across = Screen.width(84);

const styles = StyleSheet.create({
  ball: {
    width: across,
    height: across,
    borderWidth: Screen.width(4),
    borderRadius: across / 2,
    alignItems: "center",
    justifyContent: "center",
  },
  number: { fontSize: Screen.size(34), fontWeight: "bold" },
  box: {
    flexDirection: "row",
    gap: Screen.width(4),
    width: "92%",
    height: Screen.width(80),
    borderWidth: 1,
    borderRadius: Screen.width(14),
    alignItems: "center",
    justifyContent: "center",
  },
  word: { fontSize: Screen.size(28) },
});
