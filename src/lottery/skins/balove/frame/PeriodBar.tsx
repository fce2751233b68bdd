/*
 * Shows the countdown for the current period and, for official play, a button to the basket. The
 * countdown hook works from the core's record and from whether the screen has focus, and its
 * answer picks the wording. The basket button reads the basket itself and can stand alone, as it
 * does for index lotteries, which don't have this bar.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useBasket } from "@/domain/betting/basket";
import { CountdownText } from "@/domain/periods/CountdownText";
import type { BetCore } from "@/lottery/bet/core/useBetCore";
import { useBetCountdown } from "@/lottery/bet/header/useBetCountdown";
import { useTranslateText } from "@/store/config/read";
import { onCloth } from "../look";

interface PeriodBarProps {
  core: BetCore;
  /** For official play. */
  openBasket?: () => void;
}

/** The time left for bets, and the way back to the basket. */
export const PeriodBar = ({ core, openBasket }: PeriodBarProps) => (
  <View style={styles.bar} testID="lottery-header">
    <Countdown core={core} />
    {openBasket && <BasketButton open={openBasket} />}
  </View>
);

/**
 * A component of its own, so the basket button beside it doesn't render with the countdown.
 */
function Countdown({ core }: Pick<PeriodBarProps, "core">) {
  const texts = useTranslateText();
  const countdown = useBetCountdown(core.record, core.isFocused);
  // Without a countdown there is no period to name, so a notice that sales are paused takes the
  // whole place.
  if (!countdown) return <Text style={styles.text}>暂停销售</Text>;
  // The end is counted down to in both cases; closing only chooses between the words for the close
  // and the start of the period.
  const { period, closing, end } = countdown;
  return (
    <View style={styles.countdown}>
      <Text numberOfLines={1} style={styles.text}>
        距{period.periodsNumber}
        {texts.allotedName.name}
        {closing ? "截止" : "开始"}还有
      </Text>
      <View style={styles.box}>
        <CountdownText endDate={end} style={styles.digits} />
      </View>
    </View>
  );
}

/** Nothing while the basket is empty. */
export function BasketButton({ open }: { open: () => void }) {
  const texts = useTranslateText();
  // The badge shows how many entries the basket holds.
  const { length } = useBasket();
  // The hooks above run even for an empty basket, so the button can appear with the first entry
  // and go with the last.
  if (length === 0) return null;
  return (
    <Pressable testID="open-basket" style={styles.basket} onPress={open}>
      <Icon name="cart" size={Screen.width(34)} color={onCloth.gold} />
      <Text numberOfLines={1} style={styles.basketText}>
        {texts.backBetLotteryBasket.name}
      </Text>
      <Text style={styles.count}>{length}</Text>
    </Pressable>
  );
}

/**
 * The bar's least height equals that of the basket button, so it doesn't jump when the button
 * comes or goes. The count is 34 high and at least 34 wide with a radius of 17: a circle for one
 * digit, a pill for longer numbers. The least width of the box keeps it from shrinking around
 * short times.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: Screen.width(72),
    paddingHorizontal: Screen.width(20),
  },
  countdown: { flexDirection: "row", alignItems: "center", gap: Screen.width(10) },
  text: { color: onCloth.text, fontSize: Screen.size(24), fontWeight: "bold" },
  box: {
    minWidth: Screen.width(126),
    height: Screen.width(50),
    paddingHorizontal: Screen.width(8),
    borderWidth: 1,
    borderColor: onCloth.line,
    borderRadius: Screen.width(8),
    backgroundColor: onCloth.veil,
    alignItems: "center",
    justifyContent: "center",
  },
  digits: { color: onCloth.text, fontSize: Screen.size(28) },
  basket: {
    flexDirection: "row",
    flexShrink: 1,
    alignItems: "center",
    gap: Screen.width(6),
    height: Screen.width(72),
  },
  basketText: { flexShrink: 1, color: onCloth.text, fontSize: Screen.size(24) },
  count: {
    minWidth: Screen.width(34),
    borderRadius: Screen.width(17),
    backgroundColor: "#e0463c",
    color: onCloth.text,
    fontSize: Screen.size(22),
    lineHeight: Screen.width(34),
    textAlign: "center",
    overflow: "hidden",
  },
});
