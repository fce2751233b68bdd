/*
 * Draws the artwork of the sign-in as SVG, so that it scales with the screen and can take the
 * colours of a skin. Each picture has a viewBox of its own and places its shapes in those units,
 * apart from the size it gets on the screen. Gradients and coins are shared pieces that draw only
 * inside an Svg. A gradient is defined under an id first, and a shape of the same picture then
 * refers to it by that id.
 */
import type { StyleProp, ViewStyle } from "react-native";
import Svg, {
  Circle,
  Defs,
  Ellipse,
  G,
  LinearGradient,
  Path,
  Rect,
  Stop,
  Text,
} from "react-native-svg";
import { Screen } from "@/common/ui/Screen";

interface Drawn {
  style?: StyleProp<ViewStyle>;
}

/**
 * Paints nothing by itself: it defines a gradient from top to bottom, which a shape uses through
 * url(#id). The id here and the one in the fill must be the same, or the shape loses its colour.
 */
const Fade = ({ id, colours: [from, to] }: { id: string; colours: [string, string] }) => (
  <Defs>
    <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
      <Stop offset="0" stopColor={from} />
      <Stop offset="1" stopColor={to} />
    </LinearGradient>
  </Defs>
);

/**
 * Everything is measured from the centre and the radius, so one drawing serves all sizes. With r =
 * 50 the inner disc has a radius of 39, and the tick starts 15 left of the centre, goes 11 right
 * and 12 down, then 20 right and 23 up, with a stroke of 8.
 */
const Coin = ({ x, y, r }: { x: number; y: number; r: number }) => (
  <G>
    <Circle cx={x} cy={y} r={r} fill="#f6a821" />
    <Circle cx={x} cy={y} r={r * 0.78} fill="#ffd45c" />
    <Path
      d={`M${x - r * 0.3} ${y}l${r * 0.22} ${r * 0.24} ${r * 0.4} ${-r * 0.46}`}
      stroke="#c97a12"
      strokeWidth={r * 0.16}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </G>
);

/** Headline over a calendar with coins around it, on the colours of the skin. */
export const SignInPicture = ({
  colours,
  height,
  isBanner,
  style,
}: Drawn & { colours: [string, string]; height: number; isBanner: boolean }) => {
  // The baseline of the headline; the smaller line hangs on it, at 210 + 62 = 272 with the banner
  // and 200 + 52 = 252 without. Positions are fixed from the top and the viewBox is as high as the
  // height passed in, so a higher picture gets more ground below and nothing is stretched.
  const top = isBanner ? 210 : 200;
  return (
    <Svg
      width={Screen.width(750)}
      height={Screen.width(height)}
      viewBox={`0 0 750 ${height}`}
      style={style}
    >
      <Fade id="sign-in-ground" colours={colours} />
      <Rect width={750} height={height} fill="url(#sign-in-ground)" />
      <G fill="#fff" fillOpacity={0.1}>
        <Circle cx={660} cy={170} r={210} />
        <Circle cx={40} cy={420} r={150} />
      </G>
      <Text
        x={375}
        y={top}
        fontSize={isBanner ? 92 : 76}
        fontWeight="bold"
        fill="#fff"
        textAnchor="middle"
      >
        每日签到
      </Text>
      <Text
        x={375}
        y={top + (isBanner ? 62 : 52)}
        fontSize={34}
        fill="#fff"
        fillOpacity={0.92}
        textAnchor="middle"
      >
        天天签到 积分换好礼
      </Text>
      {isBanner ? (
        <G>
          <Ellipse cx={375} cy={768} rx={260} ry={34} fill="#d9822b" fillOpacity={0.25} />
          <Rect x={215} y={390} width={320} height={350} rx={36} fill="#fff" />
          <Path d="M215 426a36 36 0 0 1 36-36h248a36 36 0 0 1 36 36v64H215z" fill="#f0563c" />
          <Path
            d="M295 360v66M455 360v66"
            stroke="#b93a24"
            strokeWidth={20}
            strokeLinecap="round"
          />
          <Path
            d="m305 612 54 56 100-112"
            stroke="#f0563c"
            strokeWidth={34}
            strokeLinecap="round"
            strokeLinejoin="round"
            fill="none"
          />
          <Coin x={172} y={690} r={62} />
          <Coin x={572} y={712} r={50} />
          <Coin x={604} y={470} r={36} />
          <Coin x={150} y={480} r={28} />
        </G>
      ) : (
        <G>
          <Coin x={120} y={320} r={30} />
          <Coin x={632} y={316} r={36} />
        </G>
      )}
    </Svg>
  );
};

/**
 * Two equal pills, the darker one 8 units lower, so that its edge shows underneath and the button
 * looks raised. The radius of 47 is half the height of 94, which makes the ends fully round. There
 * are no words in it; whoever uses it has to add them.
 */
export const SignButtonPicture = () => (
  <Svg width={Screen.width(377)} height={Screen.width(106)} viewBox="0 0 377 106">
    <Fade id="sign-button" colours={["#fff0b0", "#ffc23d"]} />
    <Rect x={4} y={10} width={369} height={94} rx={47} fill="#d98a1f" />
    <Rect x={4} y={2} width={369} height={94} rx={47} fill="url(#sign-button)" />
    <Rect x={40} y={12} width={297} height={16} rx={8} fill="#fff" fillOpacity={0.5} />
  </Svg>
);

/** Lies around a day that is signed, whose number stays readable. */
export const Stamp = ({ style }: Drawn) => (
  <Svg width={Screen.width(76)} height={Screen.width(76)} viewBox="0 0 76 76" style={style}>
    <Circle cx={38} cy={38} r={32} fill="#f0563c" fillOpacity={0.12} />
    <Circle cx={38} cy={38} r={32} fill="none" stroke="#f0563c" strokeWidth={2.5} />
    <Circle cx={60} cy={60} r={13} fill="#f0563c" stroke="#fff" strokeWidth={2} />
    <Path
      d="m54 60 4.500 4.500 8-9"
      stroke="#fff"
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Svg>
);

/** Stands on either side of a box's title. */
export const Ornament = ({ mirrored }: { mirrored?: boolean }) => (
  <Svg
    width={Screen.width(96)}
    height={Screen.width(20)}
    viewBox="0 0 96 20"
    style={mirrored ? { transform: [{ scaleX: -1 }] } : undefined}
  >
    <Path d="M4 10h54" stroke="#f0a05a" strokeWidth={3} strokeLinecap="round" />
    <Path d="m72 2 8 8-8 8-8-8z" fill="#f0773c" />
    <Circle cx={90} cy={10} r={4} fill="#f0a05a" />
  </Svg>
);

/** On a string from the upper edge, in layout units. */
export const HangingCoin = ({ length, style }: Drawn & { length: number }) => (
  <Svg width={24} height={length + 42} viewBox={`0 0 24 ${length + 42}`} style={style}>
    <Path d={`M12 0v${length + 6}`} stroke="#ffd45c" strokeOpacity={0.7} strokeWidth={1} />
    <Coin x={12} y={length + 18} r={12} />
  </Svg>
);

/**
 * The coloured ground begins 60 units down and is rounded only at its upper corners. The coins are
 * drawn after it, with centres near that edge, so they stick out above it. The middle one, centred
 * at 56 with a radius of 56, just touches the top of the viewBox.
 */
export const SuccessPicture = () => (
  <Svg width={Screen.width(520)} height={Screen.width(250)} viewBox="0 0 520 250">
    <Fade id="sign-success" colours={["#ff8a5c", "#f0563c"]} />
    <Path d="M0 90a30 30 0 0 1 30-30h460a30 30 0 0 1 30 30v160H0z" fill="url(#sign-success)" />
    <Coin x={90} y={70} r={46} />
    <Coin x={430} y={60} r={38} />
    <Coin x={260} y={56} r={56} />
    <Text x={260} y={190} fontSize={54} fontWeight="bold" fill="#fff" textAnchor="middle">
      签到成功
    </Text>
  </Svg>
);
