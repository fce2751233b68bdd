/*
 * Draws a card with the member's portrait and, side by side beneath it, the balance in money and
 * in points. It takes no props and requests nothing: the figures come from the store and the
 * shared member hooks, so the card follows whenever the page around it refreshes them.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";
import { toFixed2 } from "@/common/logic/decimal";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { gradientColours, leftToRight } from "@/shell/header/gradient";
import { useBalanceText, useMember } from "@/shell/member";
import { Portrait } from "@/shell/ui/Portrait";
import { useAppSelector } from "@/store";
import { useTheme } from "@/store/config/theme";

/** Whose points these are, and what the member has in money and in points. */
export function PointsCard() {
  const theme = useTheme();
  const { headIcon } = useMember();
  // Missing until the balance has been loaded. The check below with == null catches both null and
  // undefined and shows "--", while a real 0 is still shown as a figure.
  const points = useAppSelector(({ User }) => User.integralBalance.integralValue);
  // The page header's own colours come first, the general header's second. With || an empty string
  // counts as not set.
  const color = theme.pageHeaderColor || theme.headerColor;
  const ground = theme.pageHeaderBgColor || theme.headerBgColor;
  // useBalanceText is a hook although it is called inside the array, so this list must be built
  // unconditionally at each render; do not move it behind a condition or an early return.
  const figures = [
    { title: "当前余额", amount: useBalanceText(), testID: "money-balance" },
    {
      title: "当前积分",
      amount: points == null ? "--" : toFixed2(points),
      testID: "points-balance",
    },
  ];
  // A theme without a gradient gets the same ground colour twice, since LinearGradient needs at
  // least two colours; the result is a flat ground.
  return (
    <LinearGradient
      colors={gradientColours(theme.headerBgColorGradient) ?? [ground, ground]}
      {...leftToRight}
      style={styles.card}
    >
      <View style={styles.circle} />
      <Portrait path={headIcon} size={Screen.width(150)} />
      <View style={styles.figures}>
        {figures.map(({ title, amount, testID }, place) => (
          <View key={title} style={[styles.figure, place > 0 && styles.divided]}>
            <Text style={[styles.title, { color }]}>{title}</Text>
            <Text testID={testID} style={[styles.amount, { color }]}>
              {amount}
            </Text>
          </View>
        ))}
      </View>
    </LinearGradient>
  );
}

/**
 * The radius of 230 is half of 460, which makes the view a circle. Its offsets push 120 past the
 * right edge and 160 past the top, and the card's hidden overflow cuts that part off.
 */
const styles = StyleSheet.create({
  card: { alignItems: "center", paddingVertical: Screen.width(40), overflow: "hidden" },
  circle: {
    position: "absolute",
    right: -Screen.width(120),
    top: -Screen.width(160),
    width: Screen.width(460),
    height: Screen.width(460),
    borderRadius: Screen.width(230),
    backgroundColor: "rgba(255,255,255,0.1)",
  },
  figures: { alignSelf: "stretch", flexDirection: "row", marginTop: Screen.width(36) },
  figure: { flex: 1, alignItems: "center" },
  divided: { borderLeftWidth: 1, borderLeftColor: "rgba(255,255,255,0.35)" },
  title: { fontSize: Screen.size(28) },
  amount: { marginTop: Screen.width(12), fontSize: Screen.size(40), fontWeight: "bold" },
});
