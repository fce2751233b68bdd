/*
 * Draws the prize wheel: a round panel with the prizes set around it, and a draw button on top.
 * The panel and sectors share one animated layer that follows rotate, while the button lies in a
 * second layer that follows scale, so the button keeps still as the wheel turns. Both animations
 * and the press handler come from the caller; nothing here holds state.
 */
import { Animated, Pressable, StyleSheet, View } from "react-native";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { WheelPrize } from "@/net/catalogue";
import { DrawButtonPicture } from "./DrawButtonPicture";
import { sectorCount } from "./wheelRules";

/**
 * Design units, turned into screen sizes by Screen.width where they are used. The centre of a
 * sector box lies 0.36 * 700 = 252 from the centre of the wheel.
 */
const diameter = 700;
const side = 90;
const distance = 0.36 * diameter;

interface WheelProps {
  /** Where the wheel's pictures lie. */
  pictures: string;
  /**
   * The index is the place on the wheel, clockwise from the top. It must be the same order that
   * stopAngle counts in, or the wheel stops at another prize.
   */
  sectors: readonly WheelPrize[];
  rotate: Animated.AnimatedInterpolation<string>;
  scale: Animated.Value;
  onDraw: () => void;
}

/** Eight sectors that turn around the button for a draw. */
export const Wheel = ({ pictures, sectors, rotate, scale, onDraw }: WheelProps) => (
  <View style={styles.wheel}>
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ rotate }] }]}>
      <PlaceholderImage source={`${pictures}panel.webp`} style={StyleSheet.absoluteFill} />
      {sectors.map((prize, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: prizes repeat, and a sector stays in its place
        <Sector key={place} prize={prize} place={place} />
      ))}
    </Animated.View>
    <Animated.View style={[styles.button, { transform: [{ scale }] }]}>
      <Pressable testID="draw" onPress={onDraw}>
        <DrawButtonPicture />
      </Pressable>
    </Animated.View>
  </View>
);

/**
 * Positions are worked out for the wheel at rest; the turning layer around it moves them later.
 */
function Sector({ prize, place }: { prize: WheelPrize; place: number }) {
  const turn = place / sectorCount;
  // Angle 0 points right and y grows downwards, so a quarter turn is taken off to put place 0 at
  // the top: left 350 + 0 - 45 = 305, top 350 - 252 - 45 = 53. Place 2 has turn 0.25 and angle 0,
  // which gives left 557, top 305 and a rotation of 90 degrees.
  const angle = 2 * Math.PI * turn - Math.PI / 2;
  return (
    <View
      style={[
        styles.sector,
        {
          left: Screen.width(diameter / 2 + distance * Math.cos(angle) - side / 2),
          top: Screen.width(diameter / 2 + distance * Math.sin(angle) - side / 2),
          transform: [{ rotate: `${turn * 360}deg` }],
        },
      ]}
    >
      <Text numberOfLines={1} style={styles.name}>
        {prize.name}
      </Text>
      {prize.imageUrl ? (
        <PlaceholderImage source={prize.imageUrl} resizeMode="contain" style={styles.picture} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: {
    width: Screen.width(diameter),
    height: Screen.width(diameter),
    borderRadius: Screen.width(diameter / 2),
    backgroundColor: "#fff",
    overflow: "hidden",
  },
  sector: {
    position: "absolute",
    width: Screen.width(side),
    height: Screen.width(side),
    alignItems: "center",
  },
  name: {
    width: Screen.width(180),
    // Wider than its sector.
    maxWidth: Screen.width(180),
    flexShrink: 0,
    color: "#a5301f",
    fontSize: Screen.size(26),
    fontWeight: "bold",
    textAlign: "center",
  },
  picture: { width: Screen.width(90), height: Screen.width(90) },
  button: {
    position: "absolute",
    left: Screen.width(250),
    top: Screen.width(220),
    width: Screen.width(180),
    height: Screen.width(220),
  },
});
