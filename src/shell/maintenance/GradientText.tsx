import Svg, { Defs, LinearGradient, Stop, Text as SvgText } from "react-native-svg";

type Props = {
  text: string;
  width: number;
  height: number;
  fontSize: number;
  colours: readonly [string, string];
  /** Tells the gradients of one page apart. */
  id: string;
};

/** Bold text in the middle of its area, running from the first colour down to the second. */
export const GradientText = ({ text, width, height, fontSize, colours, id }: Props) => (
  <Svg width={width} height={height}>
    <Defs>
      <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor={colours[0]} />
        <Stop offset="1" stopColor={colours[1]} />
      </LinearGradient>
    </Defs>
    <SvgText
      x={width / 2}
      // Baselines differ between platforms; this centres capitals and Chinese signs on all of them.
      y={height / 2 + fontSize * 0.36}
      fontSize={fontSize}
      fontWeight="bold"
      textAnchor="middle"
      fill={`url(#${id})`}
    >
      {text}
    </SvgText>
  </Svg>
);
