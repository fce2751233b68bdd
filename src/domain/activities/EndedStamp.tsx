import type { StyleProp, ViewStyle } from "react-native";
import Svg, { Circle, G, Text } from "react-native-svg";
import { Screen } from "@/common/ui/Screen";

/** Marks an offer that is over. */
export const EndedStamp = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Svg
    testID="ended"
    width={Screen.width(70)}
    height={Screen.width(70)}
    viewBox="0 0 70 70"
    style={style}
  >
    <G transform="rotate(-18 35 35)">
      <Circle cx={35} cy={35} r={32} fill="none" stroke="#b5b5b5" strokeWidth={3} />
      <Circle cx={35} cy={35} r={27} fill="none" stroke="#b5b5b5" strokeWidth={1} />
      <Text x={35} y={41} fontSize={16} fontWeight="bold" fill="#a5a5a5" textAnchor="middle">
        已结束
      </Text>
    </G>
  </Svg>
);
