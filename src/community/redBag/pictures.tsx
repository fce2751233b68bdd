/*
 * Draws the red-bag artwork as vectors, with no picture to load. Drawing takes a size in design
 * units, scales it to the screen and keeps the same numbers as inner coordinates; the square
 * pictures, whose size the caller picks, set up an Svg over a fixed field instead. One Envelope
 * serves the backdrop, the tile and the picture of what was won, and differs there only in place,
 * scale and turn.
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

/**
 * Design units: they are the coordinates the children draw in, and Screen.width turns them into
 * the size on screen.
 */
interface Sized {
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * The viewBox repeats the unscaled size, so children never deal with the screen: x 375 is the
 * middle of a picture 750 wide on every device. Width and height both go through Screen.width, the
 * height too, so that the proportions hold.
 */
const Drawing = ({ width, height, style, children }: Sized & { children: React.ReactNode }) => (
  <Svg
    width={Screen.width(width)}
    height={Screen.width(height)}
    viewBox={`0 0 ${width} ${height}`}
    style={style}
  >
    {children}
  </Svg>
);

/** An envelope with its seal on a field of 100 × 120. */
const Envelope = ({
  x,
  y,
  scale = 1,
  turn = 0,
}: {
  /**
   * Where the top left corner of the field lies in the parent's units, not the envelope's middle.
   */
  x: number;
  y: number;
  /**
   * Grows from that same corner. At 2.5 the field is 250 wide, so an envelope at x 225 ends at 475
   * and is centred in a picture of 700.
   */
  scale?: number;
  /**
   * Degrees, clockwise when positive, around the field's top left corner because no origin is
   * given. Another turn therefore also swings the envelope sideways, and x and y may have to
   * follow.
   */
  turn?: number;
}) => (
  <G x={x} y={y} scale={scale} rotation={turn}>
    <Rect x={8} y={4} width={84} height={112} rx={12} fill="#d92d27" />
    <Path d="M8 16A12 12 0 0 1 20 4h60a12 12 0 0 1 12 12v26q-42 34-84 0z" fill="#f0483c" />
    <Circle cx={50} cy={58} r={17} fill="#ffd36b" />
    <Path
      d="m43 50 7 8 7-8M50 58v10M44 60h12M44 65h12"
      stroke="#c9562b"
      strokeWidth={3}
      strokeLinecap="round"
      fill="none"
    />
  </G>
);

/** What the page begins with: red bags that rain from above. */
export const RedBagGround = ({
  colours: [from, to],
  height,
}: {
  /**
   * First the colour at the top edge, then the one at the bottom. Where the second equals the
   * colour behind the page, the picture runs into the page without a seam.
   */
  colours: [string, string];
  /**
   * Moves only the lower edge and stretches the gradient. Circles, envelopes and words keep their
   * places; the lowest shape, the circle around y 560 with radius 170, reaches 730, so a smaller
   * height would cut it.
   */
  height: number;
}) => (
  <Drawing width={750} height={height}>
    <Defs>
      <LinearGradient id="red-bag-ground" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor={from} />
        <Stop offset="1" stopColor={to} />
      </LinearGradient>
    </Defs>
    <Rect width={750} height={height} fill="url(#red-bag-ground)" />
    <G fill="#fff" fillOpacity={0.08}>
      <Circle cx={640} cy={190} r={240} />
      <Circle cx={60} cy={560} r={170} />
    </G>
    <Envelope x={40} y={110} scale={0.9} turn={-18} />
    <Envelope x={610} y={70} scale={1.05} turn={16} />
    <Envelope x={620} y={296} scale={0.6} turn={-12} />
    <Envelope x={80} y={290} scale={0.55} turn={14} />
    <Text x={375} y={230} fontSize={112} fontWeight="bold" fill="#ffe9a8" textAnchor="middle">
      抢红包
    </Text>
    <Text x={375} y={300} fontSize={36} fill="#fff" textAnchor="middle">
      手快有手慢无
    </Text>
  </Drawing>
);

/**
 * The field is 100 wide and 120 high. Starting the viewBox at -10 with a width of 120 makes it
 * square and leaves 10 units free on either side.
 */
export const RedBagTile = ({ size }: { size: number }) => (
  <Svg width={Screen.width(size)} height={Screen.width(size)} viewBox="-10 0 120 120">
    <Envelope x={0} y={0} />
  </Svg>
);

/**
 * The y is the top of the button's face. Pressed, the face sinks by 8 while the edge beneath
 * stays: it ends at 112 instead of 104, so that 4 units of the edge show below it and not 12.
 */
const buttons = {
  idle: { top: "#ffe08a", bottom: "#ffb01f", edge: "#d9711a", y: 0 },
  pressed: { top: "#f3c864", bottom: "#e89a17", edge: "#e89a17", y: 8 },
};

/**
 * Both states fill the same 420 × 116, so nothing around the button moves when it is pressed.
 */
export const GrabButtonPicture = ({ isPressed }: { isPressed: boolean }) => {
  // Face, highlight and word are all placed from this y and sink together; a new part of the face
  // has to add it too.
  const { top, bottom, edge, y } = buttons[isPressed ? "pressed" : "idle"];
  return (
    <Drawing width={420} height={116}>
      <Rect x={0} y={10} width={420} height={106} rx={53} fill={edge} />
      <Rect x={0} y={y} width={420} height={104} rx={52} fill={bottom} />
      <Rect x={26} y={y + 8} width={368} height={40} rx={20} fill={top} />
      <Text x={210} y={y + 68} fontSize={46} fontWeight="bold" fill="#b52a1c" textAnchor="middle">
        {isPressed ? "正在抢..." : "立即抢红包"}
      </Text>
    </Drawing>
  );
};

/** Holds what came out of the usual red bag: the amount stands in its middle. */
export const OpenedRedBag = () => (
  <Drawing width={658} height={817}>
    <Rect x={69} y={60} width={520} height={700} rx={50} fill="#d92d27" />
    <Rect x={109} y={210} width={440} height={300} rx={24} fill="#fff6df" />
    <Path d="M69 440q260 190 520 0v270a50 50 0 0 1-50 50H119a50 50 0 0 1-50-50z" fill="#f0483c" />
    <Text x={329} y={160} fontSize={64} fontWeight="bold" fill="#ffe9a8" textAnchor="middle">
      恭喜发财
    </Text>
    <Text x={329} y={320} fontSize={34} fill="#b5752a" textAnchor="middle">
      您抢到了
    </Text>
  </Drawing>
);

/**
 * The radius is about half the height, which makes the ends round; x 174 centres the word in 349.
 */
export const KeepButtonPicture = () => (
  <Drawing width={349} height={83}>
    <Rect width={349} height={83} rx={41} fill="#ffcf5c" />
    <Text x={174} y={55} fontSize={38} fontWeight="bold" fill="#b52a1c" textAnchor="middle">
      开心收下
    </Text>
  </Drawing>
);

/** The frame around the red bags that turn by. */
export const CarouselFrame = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Drawing width={702} height={320} style={style}>
    <Rect width={702} height={320} rx={30} fill="#fff" fillOpacity={0.16} />
    <Rect
      x={8}
      y={8}
      width={686}
      height={304}
      rx={24}
      fill="none"
      stroke="#ffd36b"
      strokeWidth={4}
      strokeDasharray="2 14"
      strokeLinecap="round"
    />
  </Drawing>
);

/** Where the other skins write what came out, under its upper half. */
export const WonPicture = () => (
  <Drawing width={700} height={630}>
    <Ellipse cx={350} cy={590} rx={250} ry={24} fill="#000" fillOpacity={0.18} />
    <Envelope x={225} y={60} scale={2.5} />
    <Rect x={90} y={330} width={520} height={250} rx={36} fill="#c4221f" />
  </Drawing>
);

/** Decorates a corner of the rules. */
export const CornerCoins = ({ size, style }: { size: number; style?: StyleProp<ViewStyle> }) => (
  <Svg width={Screen.width(size)} height={Screen.width(size)} viewBox="0 0 100 100" style={style}>
    <Circle cx={36} cy={62} r={30} fill="#f6a821" />
    <Circle cx={36} cy={62} r={23} fill="#ffd45c" />
    <Circle cx={74} cy={34} r={20} fill="#f6a821" />
    <Circle cx={74} cy={34} r={15} fill="#ffd45c" />
  </Svg>
);
