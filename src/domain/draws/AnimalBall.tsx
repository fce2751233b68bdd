import { StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { Ball, ballSize } from "./Ball";
import { digitAnimals } from "./zodiac";

/** Ball and badge colour of each position in the draw. */
const positions = [
  ["#D471CE", "#B841AF"],
  ["#E9CE40", "#D1B627"],
  ["#5CBFEA", "#43A2C2"],
  ["#E75A62", "#C73F4B"],
  ["#73BC8D", "#429761"],
] as const;

/** A digit on the colour of its position, with its animal on a small badge. */
export function AnimalBall({
  number,
  index,
  size = ballSize,
}: {
  number: string;
  index: number;
  size?: number;
}) {
  const [ball, badge] = positions[index % positions.length] ?? positions[0];
  const across = Screen.width(size * 0.5);
  return (
    <Ball colors={[ball]} number={number} size={size} style={styles.ball}>
      <View
        style={[
          styles.badge,
          { width: across, height: across, borderRadius: across / 2, backgroundColor: badge },
        ]}
      >
        <Text style={[styles.animal, { fontSize: Screen.width(size * 0.32) }]}>
          {digitAnimals[Number(number)]}
        </Text>
      </View>
    </Ball>
  );
}

/** How far the badge stands out of the ball. */
const overhang = Screen.width(8);

const styles = StyleSheet.create({
  ball: { marginRight: overhang },
  badge: {
    position: "absolute",
    right: -overhang,
    bottom: -Screen.width(4),
    alignItems: "center",
    justifyContent: "center",
  },
  animal: { color: "#fff" },
});
