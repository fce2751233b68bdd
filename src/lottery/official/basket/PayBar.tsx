/*
 * Draws the bar at the foot of a paying screen: a button at the left, the sums in the middle and
 * the pay button at the right. It holds no state and calculates nothing; the screen passes in
 * finished figures and both handlers, while unit words and colours come from the configuration and
 * theme.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";

interface PayBarProps {
  /** The button at the left. */
  label: string;
  /**
   * What the left button does is up to the screen; the basket uses it to open the chase settings.
   */
  onPressLabel: () => void;
  /** What all of it costs, in yuan. */
  amount: number;
  /**
   * Shown as given, in front of the operator's word for bets.
   */
  bets: number;
  /**
   * For display only. The amount is not multiplied by it, so a screen that pays for several
   * periods must pass the full cost: at 6 yuan a period, 3 periods need an amount of 18.
   */
  periods: number;
  /**
   * Puts a spinner in place of the word 付款; false when left out.
   */
  paying?: boolean;
  pay: () => void;
}

/** The foot of the screens that pay the basket. */
export function PayBar({
  label,
  onPressLabel,
  amount,
  bets,
  periods,
  paying = false,
  pay,
}: PayBarProps) {
  const texts = useTranslateText();
  const { themeColor, buttonColor, buttonFrontColor } = useTheme();
  return (
    <View style={styles.bar}>
      <TouchableOpacity testID="pay-bar-left" style={styles.left} onPress={onPressLabel}>
        <Text style={styles.text}>{label}</Text>
      </TouchableOpacity>
      <View style={styles.sums}>
        <Text style={styles.text} testID="pay-amount">
          共<Text style={{ color: themeColor }}>{amount}</Text>
          {texts.amountUnit.name}
        </Text>
        <Text style={styles.detail} testID="pay-count">
          {bets}
          {texts.betsUnit.name}
          {periods}
          {texts.allotedName.name}
        </Text>
      </View>
      <TouchableOpacity
        testID="pay"
        style={[styles.pay, { backgroundColor: buttonColor }]}
        onPress={pay}
      >
        {paying ? (
          <ActivityIndicator size="small" color={buttonFrontColor} />
        ) : (
          <Text style={[styles.payText, { color: buttonFrontColor }]}>付款</Text>
        )}
      </TouchableOpacity>
    </View>
  );
}

/**
 * The sums take the width left between the two buttons, so a longer label narrows them and the pay
 * button keeps its size.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(110),
    borderTopWidth: 1,
    borderTopColor: "#eee",
    backgroundColor: "#fff",
  },
  left: {
    minWidth: Screen.width(150),
    height: "100%",
    paddingHorizontal: Screen.width(28),
    borderRightWidth: 1,
    borderRightColor: "#eee",
    alignItems: "center",
    justifyContent: "center",
  },
  text: { color: "#333", fontSize: Screen.size(30) },
  sums: { flex: 1, alignItems: "center" },
  detail: { marginTop: Screen.width(6), color: quietText, fontSize: Screen.size(24) },
  pay: {
    width: Screen.width(200),
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
  },
  payText: { fontSize: Screen.size(32) },
});
