/*
 * Fills the lower end of a page with the site's own picture or, without one, a vector drawing made
 * here. The drawing takes its wave colours from the caller and its balls from a fixed table. Both
 * variants fill the same box, which is either wide or framed.
 */
import { StyleSheet, View } from "react-native";
import Svg, {
  Circle,
  Defs,
  G,
  LinearGradient,
  Path,
  Stop,
  Text as SvgText,
} from "react-native-svg";
import { PlaceholderImage } from "@/common/ui/PlaceholderImage";
import { Screen } from "@/common/ui/Screen";
import { useEntrySite } from "./useEntrySite";

interface FootPictureProps {
  /** Colours of the waves, the far one first. */
  waves: [string, string];
  /** Smaller, with a margin at both sides. */
  isFramed?: boolean;
}

/** The picture under the form: the operator's, or drawn balls over two waves. */
export function FootPicture({ waves, isFramed = false }: FootPictureProps) {
  const { picture } = useEntrySite();
  return (
    <View style={styles.place}>
      <View style={isFramed ? styles.framed : styles.wide}>
        {picture ? (
          <PlaceholderImage source={picture} resizeMode="cover" style={styles.fill} />
        ) : (
          <Balls waves={waves} />
        )}
      </View>
    </View>
  );
}

/**
 * Positions and radii are in units of the drawing's 750 by 280 viewBox, not of the screen. The
 * numbers also serve as React keys, so each may occur only once.
 */
const balls = [
  { x: 116, y: 134, radius: 44, number: "07", colour: "#e5484d" },
  { x: 246, y: 92, radius: 54, number: "18", colour: "#3b82f6" },
  { x: 384, y: 126, radius: 48, number: "26", colour: "#2fa36b" },
  { x: 512, y: 84, radius: 56, number: "33", colour: "#e5484d" },
  { x: 640, y: 130, radius: 44, number: "49", colour: "#3b82f6" },
];

/**
 * Drawing order is depth: far wave, balls, near wave. "slice" scales the drawing to cover its box
 * and YMax keeps the lower edge: a 681 by 237 frame scales by 0.908 to a height of about 254, so
 * some 17 are cut off at the top. Text is placed by its baseline, hence the shift down by 0.24 of
 * the radius: ball 07 has its number at 134 + 10.56 = 144.56.
 */
const Balls = ({ waves: [far, near] }: Pick<FootPictureProps, "waves">) => (
  <Svg width="100%" height="100%" viewBox="0 0 750 280" preserveAspectRatio="xMidYMax slice">
    <Defs>
      <LinearGradient id="light" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#ffffff" stopOpacity={0.5} />
        <Stop offset="0.7" stopColor="#ffffff" stopOpacity={0} />
      </LinearGradient>
    </Defs>
    <Path d="M0 150C130 90 250 96 390 142S640 190 750 120V280H0Z" fill={far} />
    {balls.map(({ x, y, radius, number, colour }) => (
      <G key={number}>
        <Circle cx={x} cy={y} r={radius} fill={colour} />
        <Circle cx={x} cy={y} r={radius} fill="url(#light)" />
        <Circle cx={x} cy={y} r={radius * 0.6} fill="#ffffff" />
        <SvgText
          x={x}
          y={y + radius * 0.24}
          fontSize={radius * 0.68}
          fontWeight="700"
          textAnchor="middle"
          fill="#333333"
        >
          {number}
        </SvgText>
      </G>
    ))}
    <Path d="M0 190C120 150 260 232 400 200S640 150 750 196V280H0Z" fill={near} />
  </Svg>
);

/**
 * The outer box takes the height left over in its parent and holds the picture at the bottom of
 * it.
 */
const styles = StyleSheet.create({
  place: { flexGrow: 1, justifyContent: "flex-end", alignItems: "center" },
  wide: { width: "100%", height: Screen.width(280), marginTop: Screen.width(60) },
  framed: {
    width: Screen.width(681),
    height: Screen.width(237),
    marginVertical: Screen.width(50),
    borderRadius: Screen.width(16),
    overflow: "hidden",
  },
  fill: { width: "100%", height: "100%" },
});
