import Svg, { Circle, Path, Text } from "react-native-svg";
import { Screen } from "@/common/ui/Screen";

/** A hub with a hand that points at the sector above. */
export const DrawButtonPicture = () => (
  <Svg width={Screen.width(180)} height={Screen.width(220)} viewBox="0 0 180 220">
    <Path d="M100 8 128 70H72z" fill="#d8383a" />
    <Circle cx={100} cy={130} r={78} fill="#d8383a" />
    <Circle cx={100} cy={130} r={66} fill="#ffcf5c" />
    <Circle cx={100} cy={130} r={56} fill="#f0553d" />
    <Text x={100} y={124} fontSize={38} fontWeight="bold" fill="#fff" textAnchor="middle">
      立即
    </Text>
    <Text x={100} y={164} fontSize={38} fontWeight="bold" fill="#fff" textAnchor="middle">
      抽奖
    </Text>
  </Svg>
);
