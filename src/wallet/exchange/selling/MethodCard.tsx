/*
 * Draws one way of being paid as a card with two touch areas: the wide left part calls onPress and
 * the arrow calls onOpen. The card keeps no state of its own. The account shown and the mark in
 * the corner are worked out on each render from the method and the choice passed in, by the rules
 * in sellRules.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { hidenWalletNumber } from "@/common/logic/text";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { hasPayeeCode } from "@/domain/payout/accounts";
import { useTheme } from "@/store/config/theme";
import { type Choice, isSelected, type SellMethod, shownAccount } from "./sellRules";

/**
 * Colours the bar by method code; a code that is not listed leaves the bar without a background.
 */
const colours: Partial<Record<string, string>> = { 2: "#F8A03D", 20: "#02A9F1", 30: "#18C555" };

interface MethodCardProps {
  method: SellMethod;
  /**
   * The form looks the choice up by the method's code, so there may be none.
   */
  choice: Choice | undefined;
  /**
   * PendSellForm toggles the method here and opens the account panel only when the toggle gives a
   * false result.
   */
  onPress: () => void;
  /** Shows the member's accounts of this kind. */
  onOpen: () => void;
}

/** A way to be paid, with the account that buyers will see. */
export function MethodCard({ method, choice, onPress, onOpen }: MethodCardProps) {
  const { themeColor } = useTheme();
  const { code, label } = method;
  const isWallet = hasPayeeCode(code);
  // Without an account the card says that none is available, and the mark stays off whatever the
  // choice is.
  const account = shownAccount(method, choice);
  // All three must hold: an account to show, no review pending, and a choice that counts as
  // selected. A chosen account in review therefore shows its number and the review note, but
  // neither the coloured border nor the tick.
  const isOn = account !== undefined && !account.isInReview && isSelected(choice);
  return (
    <View testID={`method-${code}`} style={[styles.card, isOn && { borderColor: themeColor }]}>
      <TouchableOpacity style={styles.left} onPress={onPress}>
        <View style={[styles.bar, { backgroundColor: colours[code] }]} />
        <View style={styles.texts}>
          <Text style={styles.label}>{label}</Text>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.account}>
              {account
                ? `${hidenWalletNumber(account.number)}${account.isInReview ? "（审核中）" : ""}`
                : `无可用${label}${isWallet ? "钱包" : ""}`}
            </Text>
            {isWallet && <Icon name="qr-code-outline" size={Screen.width(26)} color="#999" />}
          </View>
        </View>
      </TouchableOpacity>
      <TouchableOpacity testID="method-accounts" style={styles.open} onPress={onOpen}>
        <Icon name="chevron-forward" size={Screen.width(32)} color="#999" />
      </TouchableOpacity>
      {isOn && (
        <View testID="method-on" style={styles.corner}>
          <View style={[styles.triangle, { borderTopColor: themeColor }]} />
          <Text style={styles.tick}>✓</Text>
        </View>
      )}
    </View>
  );
}

/**
 * One length sizes the box and both borders of the triangle. With no content between them, the
 * coloured top border and the transparent right border meet on the diagonal, which fills just the
 * top left half; unequal lengths would skew it.
 */
const corner = Screen.width(44);
/**
 * The card has a white border even when it is off, so selecting it changes a colour and moves
 * nothing. Hiding the overflow cuts the corner mark to the card's rounded edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    marginBottom: Screen.width(16),
    borderWidth: 1,
    borderColor: "#fff",
    borderRadius: Screen.width(12),
    backgroundColor: "#fff",
    overflow: "hidden",
  },
  left: {
    flex: 1,
    minWidth: 0,
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: Screen.width(22),
    paddingLeft: Screen.width(48),
  },
  bar: { width: Screen.width(6), height: Screen.width(60), borderRadius: Screen.width(3) },
  texts: { flex: 1, minWidth: 0, marginLeft: Screen.width(20), rowGap: Screen.width(8) },
  label: { color: "#333", fontSize: Screen.size(28) },
  line: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(10) },
  account: { flexShrink: 1, color: quietText, fontSize: Screen.size(24) },
  open: {
    alignSelf: "stretch",
    justifyContent: "center",
    paddingHorizontal: Screen.width(28),
    marginVertical: Screen.width(20),
    borderLeftWidth: 1,
    borderLeftColor: "#eee",
  },
  corner: { position: "absolute", top: 0, left: 0, width: corner, height: corner },
  triangle: { borderTopWidth: corner, borderRightWidth: corner, borderRightColor: "transparent" },
  tick: {
    position: "absolute",
    top: 0,
    left: Screen.width(5),
    color: "#fff",
    fontSize: Screen.size(20),
  },
});
