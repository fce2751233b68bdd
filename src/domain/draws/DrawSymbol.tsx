/*
 * Shows one drawn number as a die, a car or one of three kinds of ball, as the look of its lottery
 * says. DrawSymbol draws it at rest, and ArrivingSymbol wraps the same drawing in an animation: a
 * cover for dice, a rolling column for the rest. Once the column reports that it rests, the plain
 * symbol takes its place.
 */
import { useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { useTheme } from "@/store/config/theme";
import { AnimalBall } from "./AnimalBall";
import { Ball, type BallColours } from "./Ball";
import { Car } from "./Car";
import { Die } from "./Die";
import { ballFill, ballFills, type DrawLook } from "./looks";
import { RollingCover } from "./RollingCover";
import { TickerColumn } from "./TickerColumn";
import { tickerStrip } from "./tickerStrip";
import { WaveBall } from "./WaveBall";
import { findNumbAnimal, type ZodiacSign } from "./zodiac";

export interface DrawSymbolProps {
  look: DrawLook;
  number: string;
  /** Place in the draw, which colours some balls. */
  index: number;
  /**
   * How many numbers the row holds; the fill of a plain ball and the ticker strip are both worked
   * out with it.
   */
  count: number;
  color?: string;
  /** In place of the operator's own. */
  ballColours?: BallColours;
  size?: number;
  ring?: boolean;
  signs?: ZodiacSign[];
  signColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** One drawn number in the look of its lottery. */
export function DrawSymbol({
  look,
  number,
  index,
  count,
  color,
  ballColours,
  size,
  ring,
  signs,
  signColor,
  style,
}: DrawSymbolProps) {
  const { ballBgColor, ballTextColor } = useTheme().lottery;
  // The caller's colours replace the theme's as a pair: without a textColor of their own, the ball
  // falls back to its default white, not to the theme's text colour.
  const own = ballColours ?? { colors: ballBgColor, textColor: ballTextColor };
  switch (look.symbol) {
    case "die":
      return <Die value={number} size={size} style={style} />;
    case "car":
      return <Car number={number} size={size} style={style} />;
    case "animalBall":
      // The outer view carries the style, since AnimalBall takes none.
      return (
        <View style={style}>
          <AnimalBall number={number} index={index} size={size} />
        </View>
      );
    case "waveBall":
      return (
        <View style={style}>
          <WaveBall
            number={number}
            sign={signs && findNumbAnimal(number, signs)}
            signColor={signColor}
            size={size}
            ring={ring}
          />
        </View>
      );
    default: {
      // Only the "theme" fill uses the colours chosen above. Any other fill is looked up in
      // ballFills and keeps the theme's text colour, even where the caller passed ballColours.
      const fill = ballFill(look, index, count, color);
      return (
        <Ball
          colors={fill === "theme" ? own.colors : ballFills[fill]}
          textColor={fill === "theme" ? own.textColor : ballTextColor}
          number={number}
          size={size}
          style={style}
        />
      );
    }
  }
}

/** The large ringed balls need higher cells. */
const ringCell = 108;

/** A number that has just been drawn: it rolls into its place and then stands there. */
export function ArrivingSymbol({
  lotteryTypeCode,
  ...symbol
}: DrawSymbolProps & { lotteryTypeCode: string }) {
  // Nothing sets this back, so a symbol rolls once for as long as it stays mounted.
  const [rested, setRested] = useState(false);
  const { look, number, index, count, size } = symbol;
  if (look.symbol === "die") {
    return (
      <RollingCover size={size}>
        <DrawSymbol {...symbol} />
      </RollingCover>
    );
  }
  // A ringed ball gets 108 whatever the look says. The resting view below has the same height as
  // the column, so the row doesn't jump when one replaces the other.
  const height = Screen.width((symbol.ring && ringCell) || look.tickerCell || 0);
  if (rested) {
    return (
      <View style={{ height, justifyContent: "center" }}>
        <DrawSymbol {...symbol} />
      </View>
    );
  }
  // The cells differ only in their number: place and count stay the same, so a plain ball keeps
  // one fill while it rolls.
  const { strip, at } = tickerStrip(lotteryTypeCode, look, number, index, count);
  return (
    <TickerColumn
      containerHeight={height}
      tickerIndex={at}
      onRest={() => setRested(true)}
      cells={strip.map((value) => <DrawSymbol key={value} {...symbol} number={value} />)}
    />
  );
}
