/*
 * Offers two pills for the same place: one with the member's balance and a button to deposit, one
 * with a single button for guests. Neither asks who is logged in; the caller picks. Both share the
 * dark rounded box and the gold button, which differ only in words and target page.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { Balance } from "@/domain/member/Figures";
import { leftToRight } from "@/shell/header/gradient";
import { NavigationUtil } from "@/shell/navigation";

/** What the member has, and the way to more. */
export const BalancePill = () => (
  <View style={styles.pill}>
    <TouchableOpacity
      testID="account"
      style={styles.balance}
      onPress={() => NavigationUtil.goPage("My")}
    >
      <Icon name="wallet" size={Screen.width(32)} color="#e3b675" />
      <Balance style={styles.amount} />
      <Icon name="caret-down" size={Screen.width(24)} color="#98999c" />
    </TouchableOpacity>
    <GoldButton testID="deposit" title="充值" open="Wallet" />
  </View>
);

/** In its place for guests. */
export const LoginPill = () => (
  <View style={styles.pill}>
    <GoldButton testID="log-in" title="登录/注册" open="Login" />
  </View>
);

interface GoldButtonProps {
  testID: string;
  title: string;
  /**
   * Narrow on purpose: the name goes straight to goPage, Login from the guest's pill and Wallet
   * from the member's.
   */
  open: "Login" | "Wallet";
}

const GoldButton = ({ testID, title, open }: GoldButtonProps) => (
  <TouchableOpacity testID={testID} onPress={() => NavigationUtil.goPage(open)}>
    <LinearGradient colors={["#e3b675", "#f6d69b"]} {...leftToRight} style={styles.button}>
      <Text style={styles.buttonText}>{title}</Text>
    </LinearGradient>
  </TouchableOpacity>
);

/**
 * The gold button has square corners of its own; the pill's hidden overflow rounds them. Its
 * radius of 29 is half the button's height of 58, so change both together. Balance and amount may
 * shrink while the button may not, so a long figure gives way first.
 */
const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    flexDirection: "row",
    borderRadius: Screen.width(29),
    overflow: "hidden",
    backgroundColor: "#323641",
  },
  balance: {
    flexShrink: 1,
    paddingHorizontal: Screen.width(20),
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(10),
  },
  amount: { flexShrink: 1, fontSize: Screen.size(32), color: "#fff" },
  button: {
    height: Screen.width(58),
    paddingHorizontal: Screen.width(24),
    justifyContent: "center",
  },
  buttonText: { fontSize: Screen.size(28), color: "#5d2f01" },
});
