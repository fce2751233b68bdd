import type { StyleProp, TextStyle } from "react-native";
import { ageText } from "@/common/logic/age";
import { Text } from "@/common/ui/Text";
import { periodTime } from "./period";
import { useClock } from "./serverClock";

interface AgeTextProps {
  /** A date text of the server. */
  date: string | undefined;
  style?: StyleProp<TextStyle>;
}

/**
 * How long ago something was by the server's clock; nothing until that is known. A screen keeps the
 * clock running while it is in front (`useRunningClock`).
 */
export function AgeText({ date, style }: AgeTextProps) {
  const time = periodTime(date);
  const age = useClock((now) => (now > 0 && time > 0 ? ageText(time, now) : ""));
  return <Text style={style}>{age}</Text>;
}
