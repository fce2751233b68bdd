import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { oddsNow } from "@/domain/betting/odds";
import type { CreditOption, CreditPicker } from "@/domain/plays/credit/types";
import { lotteryOddsCut } from "@/store/money";
import type { CreditSlip } from "../slip/creditSlip";
import { recordsOf } from "../slip/odds";

interface CreditOddsProps {
  slip: CreditSlip;
  picker: CreditPicker;
  option: CreditOption;
  style?: StyleProp<TextStyle>;
}

/** The odds of an option for the rebate that the member takes: a line each, where there are two. */
export function CreditOdds({ slip, picker, option, style }: CreditOddsProps) {
  const odds = useLiveState(slip, (state) => state.odds);
  const taken = useLiveState(slip, (state) => state.rpRateCurrentMax - state.rpRateCurrent);
  return (
    <View>
      {recordsOf(odds, picker, option).map((record) => (
        <Text
          key={record.rewardCode}
          testID="option-odds"
          numberOfLines={1}
          style={[styles.odds, style]}
        >
          {lotteryOddsCut(oddsNow(record, { rpRateCurrent: 0, rpRateCurrentMax: taken }))}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  odds: { fontSize: Screen.size(26), textAlign: "center" },
});
