/*
 * Turns an odds record into the text that the member sees, either under an option or on a line of
 * its own. Both forms go through `useOddsText`, so the same record reads the same in either place.
 * The hook watches the two rebate rates in the picker's state, which redraws the odds when a rate
 * changes.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import type { MemRewardSeekBarVo } from "@/net/catalogue";
import { getCommonConfig } from "@/store/config/read";
import { lotteryOddsCut } from "@/store/money";
import type { NumberPicker } from "./numberPicker";
import { oddsFactor, shownOdds } from "./odds";

/** The odds of a record as they are now: they follow the rebate that the member takes. */
export function useOddsText(picker: NumberPicker, record: MemRewardSeekBarVo | undefined): string {
  const rpRateCurrent = useLiveState(picker, (state) => state.rpRateCurrent);
  const rpRateCurrentMax = useLiveState(picker, (state) => state.rpRateCurrentMax);
  // This return has to stay below both hooks, since React needs them to run in the same order at
  // every render.
  if (!record) return "";
  // Read at render without a subscription: a change here shows only when something else redraws
  // the text.
  const factor = oddsFactor(
    picker.get().lotteryTypeCode,
    getCommonConfig("lotteryPurchaseOddsAmount"),
  );
  // The factor goes in before the cut, so the cut applies to the final figure.
  return String(lotteryOddsCut(shownOdds(record, { rpRateCurrent, rpRateCurrentMax }, factor)));
}

interface OddsTextProps {
  picker: NumberPicker;
  index: number;
  style?: StyleProp<TextStyle>;
}

/** The odds of the option at this place of its row. */
export function OddsText({ picker, index, style }: OddsTextProps) {
  // A place without a record gives undefined, and the text is then empty.
  const record = useLiveState(picker, ({ MemRewardSeekArr }) => MemRewardSeekArr[index]);
  return (
    <Text numberOfLines={1} style={[styles.odds, style]} testID="option-odds">
      {useOddsText(picker, record)}
    </Text>
  );
}

/** Odds that belong to no single option. */
export const OddsLines = ({
  picker,
  records,
}: {
  picker: NumberPicker;
  records: readonly MemRewardSeekBarVo[];
}) => records.map((record) => <OddsLine key={record.rewardCode} picker={picker} record={record} />);

/**
 * A component for each record, because `useOddsText` is a hook and can't be called in a loop whose
 * length may change.
 */
const OddsLine = ({ picker, record }: { picker: NumberPicker; record: MemRewardSeekBarVo }) => (
  <View style={styles.line} testID="odds-line">
    <Text style={styles.name}>赔率：{record.rewardName}</Text>
    <Text style={[styles.figure, { color: picker.look.figure }]}>
      {useOddsText(picker, record)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  odds: { marginTop: Screen.width(6), color: quietText, fontSize: Screen.size(22) },
  line: { flexDirection: "row", alignItems: "baseline", marginBottom: Screen.width(12) },
  name: { color: "#666", fontSize: Screen.size(26) },
  figure: { marginLeft: Screen.width(12), fontSize: Screen.size(26) },
});
