/*
 * Draws the pickers of the current tab in one scrolling column, each with a head and its options
 * in wrapping rows. Odds and rebate are read from the slip here and handed down, so all options in
 * a drawing are priced from the same values. The pieces decide how the head, the options and what
 * stands above them look.
 */
import { useDeferredValue } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { rebateTaken } from "@/domain/betting/playSelection";
import type { CreditPickConfig } from "@/domain/plays/credit/types";
import { ZodiacStrip } from "@/lottery/bet/picker/ZodiacStrip";
import type { CreditSlip } from "../slip/creditSlip";
import { hasWholeSign, optionsOf, pressSign, shownPickers } from "../slip/picks";
import type { CreditPieces, PickerHeadProps } from "./pieces";

export interface BodyProps {
  slip: CreditSlip;
  /**
   * All pieces are required here; `CreditOptions` fills in the defaults beforehand.
   */
  pieces: Required<CreditPieces>;
  pickConfig: CreditPickConfig;
  tabIndex: number;
}

/** The pickers in view, one below the other, with all their options. */
export function CreditPickerGroupBody({ slip, pieces, pickConfig, tabIndex }: BodyProps) {
  const { Top, Option, Numbers, Head } = pieces;
  const creditMode = useLiveState(slip, (state) => state.creditMode);
  const odds = useLiveState(slip, (state) => state.odds);
  // The slider answers at once; the odds of up to a hundred options follow it.
  const taken = useDeferredValue(useLiveState(slip, rebateTaken));
  // Read without following the slip; only the zodiac strip uses them.
  const { lotteryCode, lotteryTypeCode } = slip.get();
  const pickers = shownPickers({ pickConfig, tabIndex });
  // Titles are hidden only when there is a tab bar and the config has neither `tabBarPickerTitle`
  // nor `renderList`.
  const { tabBar, tabBarPickerTitle, renderList, disableMode } = pickConfig;
  // A tab names the one picker below it.
  const hasTitles = !tabBar || tabBarPickerTitle !== undefined || renderList !== undefined;
  const beside = { paddingHorizontal: Screen.width(slip.look.margin ?? 0) };
  // Options get an amount of their own only in mode 1, and not if the config sets `disableMode` to
  // 1. The zodiac strip belongs to mode 0, so the two don't appear together.
  const hasAmounts = creditMode === 1 && disableMode !== 1;
  // With "handled", a tap on an option counts even while the keyboard is open, instead of only
  // closing it.
  return (
    <ScrollView
      testID="play-content"
      style={styles.fill}
      contentContainerStyle={styles.scrolled}
      keyboardShouldPersistTaps="handled"
    >
      <Top slip={slip} />
      {pickers.map((picker, place) => (
        <View key={`${picker.code}${picker.title}`} testID="pick-row">
          <Head slip={slip} picker={picker} hasTitle={hasTitles} odds={odds} taken={taken} />
          {place === 0 && picker.animalFilter && creditMode === 0 && (
            <ZodiacStrip
              lotteryCode={lotteryCode}
              lotteryTypeCode={lotteryTypeCode}
              look={slip.look}
              picker={slip}
              isWhole={hasWholeSign}
              press={(sign) => slip.take((state) => pressSign(state, sign))}
            />
          )}
          <View style={[styles.options, beside]}>
            {optionsOf(picker).map((option) => {
              // The same props serve both kinds of option; only `Option` is also told about
              // amounts. Contents are the keys, so they must differ within a picker.
              const props = { slip, picker, option, odds, taken };
              return option.pickerData ? (
                <Numbers key={option.content} {...props} />
              ) : (
                <Option key={option.content} {...props} hasAmount={hasAmounts} />
              );
            })}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The default head: it needs only the title and leaves the slip, odds and rebate to heads that
 * replace it.
 */
export const PickerTitle = ({ picker, hasTitle }: PickerHeadProps) =>
  hasTitle ? <Text style={styles.title}>{picker.title}</Text> : null;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  scrolled: { paddingBottom: Screen.width(40) },
  title: {
    paddingHorizontal: Screen.width(16),
    backgroundColor: "#f6f6f6",
    color: "#666",
    fontSize: Screen.size(26),
    lineHeight: Screen.width(56),
    textAlign: "center",
  },
  options: { flexDirection: "row", flexWrap: "wrap" },
});
