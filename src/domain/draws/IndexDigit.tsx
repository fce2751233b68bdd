import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import type { DigitReading, IndexReading } from "./summary";

/** One digit of an index lottery with its rise or fall, and odd or even. */
export const IndexDigit = ({
  place = "",
  reading: { digit, rises, even },
  style,
}: {
  /** Stands before the digit. */
  place?: string;
  reading: DigitReading;
  style?: StyleProp<TextStyle>;
}) => (
  <Text style={style}>
    {`${place}${digit} `}
    <Text style={{ color: rises ? "#e53935" : "#78c586" }}>{rises ? "涨" : "跌"}</Text>{" "}
    <Text style={{ color: even ? "#f9ae3e" : "#51a5be" }}>{even ? "双" : "单"}</Text>
  </Text>
);

const colours = { 牛: "#78c586", 和: "#51a5be", 熊: "#f9ae3e" };

/** Which of the two digits is the greater one. */
export const TrendBadge = ({ trend }: Pick<IndexReading, "trend">) => (
  <View style={[styles.badge, { backgroundColor: colours[trend] }]}>
    <Text style={styles.text}>{trend}</Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    marginLeft: Screen.width(10),
    width: Screen.width(38),
    height: Screen.width(38),
    borderRadius: Screen.width(19),
    alignItems: "center",
    justifyContent: "center",
  },
  text: { color: "#fff", fontSize: Screen.width(24) },
});
