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

interface PricedProps extends CurrentOdds {
  picker: CreditPicker;
  option: CreditOption;
}

/** The odds of an option as they are shown: two, where it can win in two ways. */
export const oddsTexts = ({ odds, taken, picker, option }: PricedProps): string[] =>
  recordsOf(odds, picker, option).map((record) => String(lotteryOddsCut(oddsAt(record, taken))));

/** A line for each of them. */
export const CreditOdds = ({
  style,
  ...priced
}: PricedProps & { style?: StyleProp<TextStyle> }) => (
  <View>
    {oddsTexts(priced).map((text, place) => (
      <Text
        // biome-ignore lint/suspicious/noArrayIndexKey: both ways to win may pay the same
        key={place}
        testID="option-odds"
        numberOfLines={1}
        style={[styles.odds, { fontSize: fontSize(text) }, style]}
      >
        {text}
      </Text>
    ))}
  </View>
);

/** Odds of a hundred thousand to one still stand whole beside a ball, three to a row. */
const fontSize = (text: string) => Screen.size(Math.min(26, 190 / text.length));

const styles = StyleSheet.create({
  odds: { textAlign: "center" },
});
