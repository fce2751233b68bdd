/*
 * Vector drawings for the maintenance notice, coloured by the skin. Both draw in fixed viewBox
 * units, so the size prop scales the whole picture and no coordinate depends on the screen. The
 * chip's eight edge marks are one rectangle, centred at x 50 and turned about the middle in steps
 * of 45 degrees.
 */
import Svg, { Circle, Defs, G, LinearGradient, Path, Rect, Stop } from "react-native-svg";
import type { Skin } from "./skins";

/** A casino chip, drawn where the code has a 0. */
export const Chip = ({ size, colour }: { size: number; colour: string }) => (
  <Svg width={size} height={size} viewBox="0 0 100 100">
    <Circle cx="50" cy="50" r="48" fill={colour} />
    {[0, 45, 90, 135, 180, 225, 270, 315].map((turn) => (
      <Rect
        key={turn}
        x="43"
        y="2"
        width="14"
        height="16"
        fill="#fff"
        transform={`rotate(${turn} 50 50)`}
      />
    ))}
    <Circle cx="50" cy="50" r="30" fill="#fff" />
    <Circle cx="50" cy="50" r="25" fill={colour} />
    <Path d="M50 34 L61 50 L50 66 L39 50 Z" fill="#fff" />
  </Svg>
);

/** The robot that repairs the platform. */
export const Robot = ({ size, look }: { size: number; look: NonNullable<Skin["robot"]> }) => {
  // The nut is optional and appears when the look sets it; line and eyes also colour the spanner
  // and the antenna's tip.
  const { line, eyes, nut } = look;
  // The width factor 1.2 matches the viewBox of 240 by 200, so a size of 400 gives 480 by 400
  // without empty margins. Change both together. Head and trunk share one gradient, which runs
  // anew over each shape because it is measured by the shape's own box. The outlines come from the
  // group around the body; eyes, spanner and nut stand outside it, so the nut sets its own stroke.
  // The nut is drawn around the origin and then moved to 34, 150.
  return (
    <Svg width={size * 1.2} height={size} viewBox="0 0 240 200">
      <Defs>
        <LinearGradient id="robot-body" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={look.body[0]} />
          <Stop offset="1" stopColor={look.body[1]} />
        </LinearGradient>
      </Defs>
      <G stroke={line} strokeWidth="4" strokeLinejoin="round" strokeLinecap="round">
        <Path d="M120 34 V18" />
        <Circle cx="120" cy="13" r="6" fill={eyes} />
        <Rect x="72" y="34" width="96" height="70" rx="24" fill="url(#robot-body)" />
        <Rect x="82" y="118" width="76" height="58" rx="16" fill="url(#robot-body)" />
        <Path d="M108 104 V118 M132 104 V118" />
        <Path d="M82 132 C60 134 54 146 52 162" fill="none" />
        <Path d="M158 132 C180 130 186 116 188 100" fill="none" />
        <Path d="M102 176 V190 M138 176 V190" />
        <Path d="M108 86 Q120 94 132 86" fill="none" />
        <Path d="M104 146 H136 M104 158 H124" />
      </G>
      <Circle cx="100" cy="66" r="9" fill={eyes} />
      <Circle cx="140" cy="66" r="9" fill={eyes} />
      {/* The spanner in its raised hand. */}
      <G transform="rotate(24 190 78)">
        <Rect x="185" y="66" width="10" height="44" rx="5" fill={line} />
        <Path d="M178 48 V62 Q190 76 202 62 V48 L195 54 V60 H185 V54 Z" fill={line} />
      </G>
      {nut ? (
        <G transform="translate(34 150)">
          <Path
            d="M0 -24 L21 -12 V12 L0 24 L-21 12 V-12 Z"
            fill="#ffb547"
            stroke={line}
            strokeWidth="4"
          />
          <Circle cx="0" cy="0" r="9" fill="#fff" stroke={line} strokeWidth="4" />
        </G>
      ) : null}
    </Svg>
  );
};
