import { StyleSheet, TouchableOpacity } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { NavigationUtil } from "@/shell/navigation";
import { useTheme } from "@/store/config/theme";

const names = { recharge: "充值记录", withdrawal: "提现记录" };

/** The records as the exchange opens them: an order may be open over midnight. */
export const recentRecords = (type: keyof typeof names) => ({ type, days: 7 });

/** The way to the member's earlier orders, at the right end of a row. */
export function RecordsLink({ type }: { type: keyof typeof names }) {
  const { themeColor } = useTheme();
  return (
    <TouchableOpacity
      testID="records"
      hitSlop={Screen.width(16)}
      style={styles.link}
      onPress={() => NavigationUtil.goPage("PayOrWithdrawal", recentRecords(type))}
    >
      <Icon name="receipt-outline" size={Screen.width(32)} color={themeColor} />
      <Text style={[styles.text, { color: themeColor }]}>{names[type]}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: {
    flexDirection: "row",
    alignItems: "center",
    marginLeft: "auto",
    columnGap: Screen.width(8),
  },
  text: { fontSize: Screen.size(26) },
});
