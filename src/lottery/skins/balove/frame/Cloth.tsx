import { StyleSheet } from "react-native";
import Svg, { Circle, Defs, RadialGradient, Rect, Stop } from "react-native-svg";
import { Screen } from "@/common/ui/Screen";

/** The picture behind the whole screen: a card table, lit from above. */
export const Cloth = () => (
  <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
    <Defs>
      <RadialGradient id="light" cx="50%" cy="12%" rx="90%" ry="70%">
        <Stop offset="0" stopColor="#12805f" />
        <Stop offset="0.55" stopColor="#0b5a45" />
        <Stop offset="1" stopColor="#063a2e" />
      </RadialGradient>
    </Defs>
    <Rect width="100%" height="100%" fill="url(#light)" />
    {[330, 352].map((r) => (
      <Circle
        key={r}
        cx="50%"
        cy={0}
        r={Screen.width(r)}
        fill="none"
        stroke="#ffd778"
        strokeOpacity={0.14}
      />
    ))}
  </Svg>
);
