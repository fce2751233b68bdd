import { useEffect, useState } from "react";
import { Animated, Easing, Platform, type StyleProp, type TextStyle } from "react-native";
import { Icon } from "@/common/ui/Icon";
import { Text } from "@/common/ui/Text";
import { useBalanceText, useMember } from "@/shell/member";
import { userBalanceCut } from "@/store/money";

type Styled = { style?: StyleProp<TextStyle> };

export const Balance = ({ style, currency }: Styled & { currency?: string }) => (
  <Text testID="balance" numberOfLines={1} style={style}>
    {currency}
    {useBalanceText()}
  </Text>
);

/** What an agent has earned with the members below. */
export const Commission = ({ style, title }: Styled & { title?: string }) => {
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
    return () => {
      turning.stop();
      turn.setValue(0);
    };
  }, [isRefreshing, turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "360deg"] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon name="refresh" size={size} color={colour} />
    </Animated.View>
  );
}
