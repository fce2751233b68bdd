/*
 * Draws the mark for a place in the winners' ranking as an SVG.
 */
import Svg, { Circle, Path, Text } from "react-native-svg";
import { Screen } from "@/common/ui/Screen";

/**
 * Gold, silver and bronze, each as the outer ring and the lighter disc within it.
 */
const medals = [
  ["#f6b21b", "#ffd976"],
  ["#a9b4c2", "#d9e0e8"],
  ["#c98a54", "#eec09a"],
] as const;

/** A medal for the first three, a plain number for everybody else. */
export function RankMark({ rank }: { rank: number }) {
  // Rank 1 reads index 0; from rank 4 on there is no entry, and the plain grey form is drawn.
  const medal = medals[rank - 1];
  const size = Screen.width(medal ? 56 : 44);
  return (
    <Svg width={size} height={size} viewBox="0 0 56 56">
      {medal ? <Path d="M16 2h10l6 20H22zM40 2H30l-6 20h10z" fill="#e0483e" /> : null}
      <Circle cx={28} cy={medal ? 34 : 28} r={medal ? 20 : 26} fill={medal?.[0] ?? "#c3c8d0"} />
      {medal ? <Circle cx={28} cy={34} r={15} fill={medal[1]} /> : null}
      <Text
        x={28}
        y={medal ? 41 : 37}
        fontSize={medal ? 20 : 26}
        fontWeight="bold"
        fill={medal ? "#6b4a12" : "#fff"}
        textAnchor="middle"
      >
        {rank}
      </Text>
    </Svg>
  );
}
