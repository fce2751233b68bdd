/*
 * Shows the member's balance on one line, with the amount in the look's accent colour between a
 * grey label and the operator's unit.
 */
import { StyleSheet } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useBalanceText } from "@/shell/member";
import { useTranslateText } from "@/store/config/read";
import type { BetLook } from "../core/look";

/** The member's balance in a bar of the bet screen. */
export function BetBalance({ look }: { look: BetLook }) {
  const texts = useTranslateText();
  const balance = useBalanceText();
  return (
    <Text numberOfLines={1} style={styles.text} testID="bet-balance">
      余额：
      <Text style={{ color: look.accent }}>{balance}</Text>
      {texts.amountUnit.name}
    </Text>
  );
}

/**
 * Shrinking lets a long balance give way to its neighbours in a row, cut to one line.
 */
const styles = StyleSheet.create({
  text: { flexShrink: 1, color: "#666", fontSize: Screen.size(26) },
});
