import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { oddsAt } from "@/domain/betting/odds";
import type { CreditOption, CreditPicker } from "@/domain/plays/credit/types";
import { lotteryOddsCut } from "@/store/money";
import { type OddsTable, recordsOf } from "../slip/odds";

/** The odds in force. Options are given them: each following the slip would answer taps later. */
export interface CurrentOdds {
  odds: OddsTable;
  /** The rebate that the member takes, in percent. */
  taken: number;
}

interface CreditOddsProps extends CurrentOdds {
  picker: CreditPicker;
  option: CreditOption;
  style?: StyleProp<TextStyle>;
}

/** The odds of an option: a line each, where there are two. */
export const CreditOdds = ({ odds, taken, picker, option, style }: CreditOddsProps) => (
  <View>
    {recordsOf(odds, picker, option).map((record) => {
      const text = String(lotteryOddsCut(oddsAt(record, taken)));
      return (
        <Text
          key={record.rewardCode}
          testID="option-odds"
          numberOfLines={1}
          style={[styles.odds, { fontSize: fontSize(text) }, style]}
        >
          {text}
        </Text>
      );
    })}
  </View>
);

/** Odds of a hundred thousand to one still stand whole beside a ball, three to a row. */
const fontSize = (text: string) => Screen.size(Math.min(26, 190 / text.length));

const styles = StyleSheet.create({
  odds: { textAlign: "center" },
});
