/*
 * Asks the member for a bet range and for real or trial play before a game starts. askBetRange
 * puts the pop-up on an overlay and hands back a promise, which the pop-up settles through answer.
 * Tapping a range only moves the selection; the two play buttons send it off together with istry.
 * Leaving through the transfer links answers with nothing, so a caller must be ready for
 * undefined.
 */
import { useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { isOn } from "@/common/logic/isOn";
import { askOverlay } from "@/common/overlay/ask";
import { PopView } from "@/common/overlay/PopView";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useTheme } from "@/store/config/theme";
import type { Platform } from "@/store/dsf/state";
import { TransferLinks } from "../TransferLinks";
import { getSupportBetRange } from "./betRanges";

interface Choice {
  /**
   * Undefined when the platform offers no readable ranges; the play buttons still answer then.
   */
  betRange: string | undefined;
  /** 1 plays for nothing. */
  istry: 0 | 1;
}

/** Asks how high the bets may go, and whether they are real. */
export const askBetRange = (platform: Platform): Promise<Choice | undefined> =>
  askOverlay<Choice>((answer) => <BetRangeSelectPop platform={platform} answer={answer} />);

function BetRangeSelectPop({
  platform,
  answer,
}: {
  platform: Platform;
  /**
   * Called without a choice, it means that the member left and no game should start.
   */
  answer: (choice?: Choice) => void;
}) {
  const theme = useTheme();
  const ranges = getSupportBetRange(platform);
  // A place in the sorted ranges, not a code. It starts at the range with the lowest sort,
  // whichever one is marked as selected.
  const [selected, setSelected] = useState(0);
  // The optional chaining matters for an empty list, where place 0 holds nothing.
  const play = (istry: Choice["istry"]) => answer({ betRange: ranges[selected]?.code, istry });

  return (
    <PopView modal={false} testID="bet-ranges">
      <View style={styles.box}>
        <View style={styles.head}>
          <Text style={styles.title}>请选择限红</Text>
          <TransferLinks platform={platform} onLeave={() => answer()} />
        </View>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.grid}>
          {ranges.map(({ code, label }, place) => {
            const chosen = place === selected;
            // Comes last in the style arrays below, so it overrides their own colours; undefined
            // leaves those as they are.
            const colour = chosen ? { color: theme.buttonFrontColor } : undefined;
            return (
              <Pressable
                key={code}
                testID={`bet-range-${code}`}
                style={[styles.cell, chosen && { backgroundColor: theme.buttonColor }]}
                onPress={() => setSelected(place)}
              >
                <Text style={[styles.caption, colour]}>上限</Text>
                <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.label, colour]}>
                  {label}
                </Text>
              </Pressable>
            );
          })}
        </ScrollView>
        <View style={styles.buttons}>
          {isOn(platform.isSupportTry) ? (
            <LoadingButton
              testID="play-trial"
              title="立即试玩"
              containerStyle={[styles.button, styles.trial]}
              textStyle={[styles.buttonTitle, styles.trialTitle]}
              onClick={() => play(1)}
            />
          ) : null}
          <LoadingButton
            testID="play-real"
            title="真钱畅玩"
            containerStyle={styles.button}
            textStyle={styles.buttonTitle}
            onClick={() => play(0)}
          />
        </View>
      </View>
    </PopView>
  );
}

/**
 * Three cells fill a row exactly: the box leaves 670 - 2 × 30 = 610, and 3 × 192 + 2 × 17 = 610. A
 * wider cell or gap would push the third onto the next row. The grid's maxHeight makes a long list
 * scroll, so that the play buttons stay in view.
 */
const styles = StyleSheet.create({
  box: {
    width: Screen.width(670),
    padding: Screen.width(30),
    borderRadius: Screen.width(20),
    backgroundColor: "#fff",
  },
  head: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginBottom: Screen.width(24),
  },
  title: { color: "#333", fontSize: Screen.size(32), fontWeight: "bold" },
  scroll: { maxHeight: Screen.width(320) },
  grid: { flexDirection: "row", flexWrap: "wrap", gap: Screen.width(17) },
  cell: {
    width: Screen.width(192),
    paddingVertical: Screen.width(18),
    paddingHorizontal: Screen.width(8),
    borderRadius: Screen.width(10),
    backgroundColor: "#f3f4f6",
    alignItems: "center",
  },
  caption: { color: quietText, fontSize: Screen.size(22) },
  label: { marginTop: Screen.width(6), color: "#333", fontSize: Screen.size(27) },
  buttons: { flexDirection: "row", columnGap: Screen.width(20), marginTop: Screen.width(30) },
  button: { flex: 1, width: "auto", height: Screen.width(80), borderRadius: Screen.width(40) },
  buttonTitle: { fontSize: Screen.size(30) },
  trial: { backgroundColor: "#eef0f4" },
  trialTitle: { color: "#333" },
});
