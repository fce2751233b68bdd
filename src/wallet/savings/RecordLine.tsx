import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ungrouped } from "@/common/logic/money";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTheme } from "@/store/config/theme";

export const red = "#db443c";
export const green = "#2ead65";

/** Money that has come in, where the record tells how much. */
export const gained = (money: string | number): string =>
  Number.isNaN(Number(ungrouped(String(money)))) ? String(money) : `+${money}`;

interface RecordLineProps {
  icon: string;
  badgeColor?: string;
  title: string;
  amount: string;
  amountColor?: string;
  /** At the right of the first line. */
  side?: ReactNode;
  /** Grey lines below it: what stands at the left and at the right. */
  details: readonly (readonly [string, string])[];
}

/** One movement of savings or one income in a list of records. */
export function RecordLine(props: RecordLineProps) {
  const { icon, badgeColor, title, amount, amountColor = "#333", side, details } = props;
  const { buttonColor, borderColor } = useTheme();
  return (
    <View testID="savings-record" style={[styles.row, { borderBottomColor: borderColor }]}>
      <View style={[styles.badge, { backgroundColor: badgeColor ?? buttonColor }]}>
        <Icon name={icon} size={Screen.size(36)} color="#fff" />
      </View>
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text style={styles.title}>
            {title} <Text style={{ color: amountColor }}>{amount}</Text>
          </Text>
          {side}
        </View>
        {details.map(([left, right]) => (
          <View key={left + right} style={styles.line}>
            <Text style={styles.detail}>{left}</Text>
            <Text style={styles.detail}>{right}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/** What has become of it, at the right of the first line. */
export const RecordState = ({ text, color = "#333" }: { text: string; color?: string }) => (
  <Text style={[styles.state, { color }]}>{text}</Text>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(20),
    padding: Screen.width(24),
    backgroundColor: "#fff",
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  badge: {
    width: Screen.width(72),
    height: Screen.width(72),
    borderRadius: Screen.width(36),
    alignItems: "center",
    justifyContent: "center",
  },
  lines: { flex: 1, rowGap: Screen.width(10) },
  line: { flexDirection: "row", justifyContent: "space-between", columnGap: Screen.width(16) },
  title: { flexShrink: 1, color: "#333", fontSize: Screen.size(28) },
  state: { fontSize: Screen.size(26) },
  detail: { flexShrink: 1, color: "#777", fontSize: Screen.size(24) },
});
