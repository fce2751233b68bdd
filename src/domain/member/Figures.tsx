/*
 * Draws the figures of a member's money and the icon that turns while one is fetched. The balance
 * and the commission read the member's state through hooks, so callers pass looks and wording, not
 * amounts. The icon keeps no link to either: whoever shows it tells it whether a refresh is
 * running.
 */
import { useEffect, useState } from "react";
import {
  Animated,
  Easing,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from "react-native";
import { fittingSize } from "@/common/ui/fittingSize";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useBalanceText, useMember } from "@/shell/member";
import { userBalanceCut } from "@/store/money";

type Styled = { style?: StyleProp<TextStyle> };

interface BalanceProps extends Styled {
  /** Written before the amount. */
  currency?: string;
  /** Of both, in design units. Where it is short, a long amount has smaller letters. */
  room?: number;
}

export function Balance({ style, currency = "", room = 0 }: BalanceProps) {
  const text = `${currency}${useBalanceText()}`;
  // The caller's style may be absent or name no size; the fitting then starts from 14. The fitted
  // size stands last in the style array, so it wins over the caller's.
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};
  const fitted = { fontSize: fittingSize(text, fontSize, Screen.width(room)) };
  return (
    <Text testID="balance" numberOfLines={1} style={[style, fitted]}>
      {text}
    </Text>
  );
}

/** What an agent has earned with the members below. */
export const Commission = ({ style, title }: Styled & { title?: string }) => {
  // Both null and undefined show "0"; a real zero goes through the formatter like other amounts.
  const { totalProxyRpAmount } = useMember();
  return (
    <Text numberOfLines={1} style={style}>
      {title}
      {totalProxyRpAmount == null ? "0" : userBalanceCut(totalProxyRpAmount)}
    </Text>
  );
};

interface RefreshMarkProps {
  isRefreshing: boolean;
  size: number;
  colour: string;
}

/** Turns while an amount is on its way. */
export function RefreshMark({ isRefreshing, size, colour }: RefreshMarkProps) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isRefreshing) return;
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 700,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== "web",
      }),
    );
    turning.start();
    // Runs when the refresh ends or the icon unmounts. Back at 0 the icon stands upright, and the
    // next refresh starts from there.
    return () => {
      turning.stop();
      turn.setValue(0);
    };
  }, [isRefreshing, turn]);
  // After 175 of the 700 ms the value is 0.25, so 90deg. 360deg looks like 0deg, which hides the
  // jump as the loop restarts.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "360deg"] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon name="refresh" size={size} color={colour} />
    </Animated.View>
  );
}
