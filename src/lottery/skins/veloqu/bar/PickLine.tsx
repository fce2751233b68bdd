import type { StyleProp, TextStyle } from "react-native";
import { Text } from "@/common/ui/Text";

interface PickLineProps {
  text: string;
  /** So many letters surely have room. */
  room: number;
  style?: StyleProp<TextStyle>;
}

/**
 * The picks, on one line. Only what may be longer is cut at its end: with each change of a text that
 * may be cut, the browser builds the layers of the whole page anew.
 */
export const PickLine = ({ text, room, style }: PickLineProps) => (
  <Text numberOfLines={letters(text) > room ? 1 : undefined} style={style} testID="pick-text">
    {text}
  </Text>
);

/** Chinese ones count twice. */
const letters = (text: string) => text.replace(/[^ -~]/g, "..").length;
