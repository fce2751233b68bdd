/*
 * Shows the bets of a credit slip in a popup and sends them as one order. The outer component owns
 * the submission, which the popup's own events and the inner list both need. The list copies bets
 * and rebate when it mounts, and draws, sums and sends that copy, while the refusal check asks the
 * slip as it is at the tap. A booked order empties the picks of the slip, closes the dialog and
 * leads to the success question; some other results leave the dialog open for another try.
 */
import { useState } from "react";
import { FlatList, StyleSheet, TouchableOpacity, View } from "react-native";
import { accAdd } from "@/common/logic/decimal";
import { isOn, same } from "@/common/logic/isOn";
import { PopView } from "@/common/overlay/PopView";
import { RT } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { rebateTaken } from "@/domain/betting/playSelection";
import { useSubmission } from "@/domain/betting/useSubmission";
import type { Lottery } from "@/lottery/bet/core/useBetCore";
import { useAppSelector } from "@/store";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { betsOf, type CreditBet } from "../slip/bets";
import type { CreditSlip } from "../slip/creditSlip";
import { refusalOf } from "../slip/picks";
import { showBetOrderSuccess } from "./success";

interface ConfirmProps {
  lottery: Lottery;
  slip: CreditSlip;
  /** The period on sale when the member went to order; nothing while the dialog is closed. */
  periodsNumber: string | undefined;
  close: () => void;
}

/** The dialog in the middle of the screen that shows the bets once more and orders them. */
export function LotteryCreditBetComfirm({ periodsNumber, close, ...bets }: ConfirmProps) {
  // Held here and not in the list, since a tap outside and the popup's going need the same
  // submission that the list sends with.
  const submission = useSubmission();
  // Shared by a tap outside and the cancel button. While an order is under way both do nothing, so
  // the dialog stays until the result decides.
  const closeUnlessBusy = () => {
    if (!submission.isBusy()) close();
  };
  return (
    <PopView
      visible={periodsNumber !== undefined}
      testID="credit-confirm"
      onTouchOutside={closeUnlessBusy}
      onGone={() => {
        // No busy check here, as the popup has already gone: the submission is left first, then
        // the owner's period is cleared, which turns `visible` false.
        submission.leave();
        close();
      }}
    >
      <BetList
        {...bets}
        periodsNumber={periodsNumber ?? ""}
        submission={submission}
        close={close}
        cancel={closeUnlessBusy}
      />
    </PopView>
  );
}

interface BetListProps extends ConfirmProps {
  /**
   * Narrower than in the props above: the popup's content may be built with no period, and the
   * outer component then passes an empty string instead of undefined.
   */
  periodsNumber: string;
  submission: ReturnType<typeof useSubmission>;
  cancel: () => void;
}

function BetList({ lottery, slip, periodsNumber, submission, close, cancel }: BetListProps) {
  const texts = useTranslateText();
  const { buttonColor, buttonFrontColor, themeColor } = useTheme();
  // Decides whether booking empties the amount too, or only the picks.
  const clearsAmount = isOn(useConfig("common_config").isClearLotteryPurchaseAmount);
  const cutoffStyle = useAppSelector(
    (state) => state.App.serviceConfig.lottery_bet_cutoff_after_handle_style,
  );
  // Only these two styles put the period under the title. The order carries the number in either
  // case.
  const namesPeriod = same(cutoffStyle, 10) || same(cutoffStyle, 20);
  /** As the member saw them: odds that arrive meanwhile set the rebate back. */
  const [{ bets, rpRate }] = useState(() => ({
    bets: betsOf(slip.get()),
    rpRate: rebateTaken(slip.get()),
  }));
  // Added with accAdd because plain floating-point addition makes 0.1 + 0.2 into
  // 0.30000000000000004. Bets of 2, 2 and 5 come to 9, and no bets to 0.
  const total = bets.reduce((sum, { unitAmount }) => accAdd(sum, unitAmount), 0);

  const order = async () => {
    // Asks about the picks as they are now, not the copy taken at mounting. With a refusal nothing
    // is sent: the dialog closes and a toast gives the reason.
    const refusal = refusalOf(slip.get().selectArr);
    if (refusal) {
      close();
      RT.toast(refusal);
      return;
    }
    const { lotteryCode, lotteryTypeCode } = lottery;
    // Each bet of the copy becomes a record with multiplier "1", so the stake lies in `unitAmount`
    // alone, and all records share the one rebate. Two bets of 5 go out as two records of 5,
    // matching a shown total of 10. When `clearsAmount` is false the spread adds nothing, and the
    // slip keeps its amount for the next bets.
    const { result, betPeriodsNumber } = await submission.submit(
      {
        kind: "basket",
        lotteryCode,
        lotteryTypeCode,
        periodsNumber,
        records: bets.map(({ betContent, playwayCode, unitAmount }) => ({
          betContent,
          betMultiplier: "1",
          playwayCode,
          unitAmount,
          rpRate,
        })),
      },
      { onBooked: () => slip.set({ selectArr: [], ...(clearsAmount && { unitAmount: "" }) }) },
    );
    // What the server refuses, and what got no answer, can be looked at and sent again.
    if (result === "booked" || result === "declined" || result === "stopped") close();
    // Runs after the dialog has been closed, and isn't awaited: the tap's work ends here while the
    // question is still open.
    if (result === "booked") void showBetOrderSuccess(betPeriodsNumber);
  };

  // The list can use positions as keys because its bets are a fixed copy: nothing is inserted,
  // removed or reordered while it is shown.
  return (
    <View style={styles.box}>
      <Text style={styles.title}>{texts.bets.name}清单</Text>
      {namesPeriod && (
        <Text style={styles.period}>
          {periodsNumber}
          {texts.allotedName.name}
        </Text>
      )}
      <View style={[styles.row, styles.head]}>
        <Text style={styles.play}>玩法</Text>
        <Text style={styles.content}>内容</Text>
        <Text style={styles.amount}>{texts.amount.name}</Text>
      </View>
      <FlatList
        data={bets}
        style={bets.length >= scrollsFrom && styles.scrolled}
        initialNumToRender={8}
        keyExtractor={(_, place) => String(place)}
        renderItem={({ item }) => <BetRow bet={item} unit={texts.amountUnit.name} />}
      />
      <View style={styles.totals}>
        <Text style={styles.label} testID="total-amount">
          付款总额：<Text style={{ color: themeColor }}>{total}</Text>元
        </Text>
        <Text style={styles.label} testID="total-bets">
          共<Text style={{ color: themeColor }}>{bets.length}</Text>
          {texts.betsUnit.name}
        </Text>
      </View>
      <View style={styles.buttons}>
        <TouchableOpacity testID="cancel-order" style={styles.button} onPress={cancel}>
          <Text style={styles.buttonText}>取消</Text>
        </TouchableOpacity>
        <TouchableOpacity
          testID="send-order"
          style={[styles.button, { backgroundColor: buttonColor }]}
          onPress={order}
        >
          <Text style={[styles.buttonText, { color: buttonFrontColor }]}>确定</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

/**
 * An amount that is empty or missing is shown as 0.
 */
const BetRow = ({ bet, unit }: { bet: CreditBet; unit: string }) => (
  <View style={styles.row} testID="credit-bet">
    <Text style={styles.play}>{bet.playwayName}</Text>
    <Text style={styles.content}>{bet.betContent}</Text>
    <Text style={styles.amount}>
      {bet.unitAmount || 0}
      {unit}
    </Text>
  </View>
);

/**
 * Four bets take the height they need; from five on the list has a fixed height of 340, which is
 * five rows of the least height, 68, and the rest scrolls.
 */
const scrollsFrom = 5;
const line = "#eee";
/**
 * Common to the three columns of the head and the rows, whose shares of 5, 5 and 3 keep them in
 * line. `as const` keeps "center" a literal type, which the text styles require.
 */
const cell = { color: "#333", fontSize: Screen.size(26), textAlign: "center" } as const;

/**
 * The box hides its overflow so that the coloured confirm button, which reaches the edge, is cut
 * to the rounded corner.
 */
const styles = StyleSheet.create({
  box: {
    width: Screen.width(660),
    borderRadius: Screen.width(16),
    backgroundColor: "#fff",
    overflow: "hidden",
  },
  title: {
    paddingTop: Screen.width(28),
    paddingBottom: Screen.width(16),
    color: "#333",
    fontSize: Screen.size(34),
    textAlign: "center",
  },
  period: {
    paddingBottom: Screen.width(16),
    color: "#999",
    fontSize: Screen.size(26),
    textAlign: "center",
  },
  scrolled: { height: Screen.width(340) },
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: Screen.width(68),
    paddingVertical: Screen.width(10),
    paddingHorizontal: Screen.width(20),
    borderBottomWidth: 1,
    borderBottomColor: line,
  },
  head: { backgroundColor: "#f6f6f6" },
  play: { ...cell, flex: 5 },
  content: { ...cell, flex: 5, paddingHorizontal: Screen.width(8) },
  amount: { ...cell, flex: 3 },
  totals: {
    flexDirection: "row",
    justifyContent: "space-between",
    padding: Screen.width(24),
  },
  label: { color: "#333", fontSize: Screen.size(28) },
  buttons: { flexDirection: "row", borderTopWidth: 1, borderTopColor: line },
  button: {
    flex: 1,
    height: Screen.width(96),
    alignItems: "center",
    justifyContent: "center",
  },
  buttonText: { color: "#333", fontSize: Screen.size(30) },
});
