/*
 * Lists the rows of a credit slip in a popup and passes them on to be ordered. The hook
 * `useCreditOrder` holds the submission and supplies the three ways out of the dialog: sending,
 * leaving and being gone. The list takes its rows from the slip once, so what is drawn, summed and
 * sent stays the same even if the slip changes. After a booking the slip is cleared through
 * `clearBooked`, and the success question follows.
 */
import { useState } from "react";
import { FlatList, StyleSheet, TouchableOpacity, View } from "react-native";
import { PopView } from "@/common/overlay/PopView";
import { quietText } from "@/common/ui/colours";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useNamedPeriod } from "@/domain/betting/useNamedPeriod";
import type { Lottery } from "@/lottery/bet/core/useBetCore";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { type CreditBet, costOf, rowsOf } from "../slip/bets";
import type { CreditSlip } from "../slip/creditSlip";
import { clearBooked } from "../slip/useCreditSlip";
import { showBetOrderSuccess } from "./success";
import { type CreditOrder, useCreditOrder } from "./useCreditOrder";

interface ConfirmProps {
  lottery: Lottery;
  slip: CreditSlip;
  /** The period on sale when the member went to order; nothing while the dialog is closed. */
  periodsNumber: string | undefined;
  /**
   * Not called in this component: it goes through `useCreditOrder` to the popup submission.
   */
  close: () => void;
}

/** The dialog in the middle of the screen that shows the bets once more and orders them. */
export function LotteryCreditBetComfirm({ lottery, slip, periodsNumber, close }: ConfirmProps) {
  // One order object serves the popup and the list, so a tap outside and the cancel button run the
  // same `leave`.
  const order = useCreditOrder(lottery, close);
  return (
    <PopView
      visible={periodsNumber !== undefined}
      testID="credit-confirm"
      onTouchOutside={order.leave}
      onGone={order.gone}
    >
      <BetList slip={slip} periodsNumber={periodsNumber ?? ""} order={order} />
    </PopView>
  );
}

interface BetListProps {
  slip: CreditSlip;
  periodsNumber: string;
  /**
   * Typed by what the hook returns, so a change to the hook's methods shows up here when types are
   * checked.
   */
  order: CreditOrder;
}

function BetList({ slip, periodsNumber, order }: BetListProps) {
  const texts = useTranslateText();
  const { buttonColor, buttonFrontColor, themeColor } = useTheme();
  // Read while rendering, without following the slip. `send` keeps this code, so the clearing
  // after a booking names the lottery that the dialog was drawn for.
  const { lotteryCode } = slip.get();
  // When this comes out empty the line under the title is left out; the order still gets
  // `periodsNumber` itself.
  const period = useNamedPeriod(lotteryCode, periodsNumber);
  /** As the member saw them: odds that arrive meanwhile set the rebate back. */
  const [rows] = useState(() => rowsOf(slip.get()));

  const send = async () => {
    // The period passed is a string in every case, so the fallback in `order.send` to the number
    // on sale now, which applies to undefined alone, isn't used from this dialog. Each row becomes
    // one record with multiplier "1" and its own rebate: rows of 5 and 10 go out as two records
    // with those amounts.
    const { result, betPeriodsNumber } = await order.send({
      rows,
      periodsNumber,
      onBooked: () => clearBooked(slip, lotteryCode),
    });
    // Other results need nothing here, and the question is not awaited, so `send` ends while it
    // may still be open.
    if (result === "booked") void showBetOrderSuccess(betPeriodsNumber);
  };

  // Total and count are both taken from the fixed rows, so they agree with what `send` passes on.
  // Fixed rows also make the position good enough as a key.
  return (
    <View style={styles.box}>
      <Text style={styles.title}>{texts.bets.name}清单</Text>
      {period && (
        <Text style={styles.period}>
          {period}
          {texts.allotedName.name}
        </Text>
      )}
      <View style={[styles.row, styles.head]}>
        <Text style={styles.play}>玩法</Text>
        <Text style={styles.content}>内容</Text>
        <Text style={styles.amount}>{texts.amount.name}</Text>
      </View>
      <FlatList
        data={rows}
        style={rows.length >= scrollsFrom && styles.scrolled}
        initialNumToRender={8}
        keyExtractor={(_, place) => String(place)}
        renderItem={({ item }) => <BetRow bet={item} unit={texts.amountUnit.name} />}
      />
      <View style={styles.totals}>
        <Text style={styles.label} testID="total-amount">
          付款总额：<Text style={{ color: themeColor }}>{costOf(rows)}</Text>元
        </Text>
        <Text style={styles.label} testID="total-bets">
          共<Text style={{ color: themeColor }}>{rows.length}</Text>
          {texts.betsUnit.name}
        </Text>
      </View>
      <View style={styles.buttons}>
        <TouchableOpacity testID="cancel-order" style={styles.button} onPress={order.leave}>
          <Text style={styles.buttonText}>取消</Text>
        </TouchableOpacity>
        <TouchableOpacity
          testID="send-order"
          style={[styles.button, { backgroundColor: buttonColor }]}
          onPress={send}
        >
          <Text style={[styles.buttonText, { color: buttonFrontColor }]}>确定</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

/**
 * The `||` turns an empty amount into 0, so the unit never stands alone.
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
 * Below five rows the list is as high as its content. At five it gets the height of 340, equal to
 * 5 × 68, the least height of a row; taller or further rows scroll, and the buttons stay in view.
 */
const scrollsFrom = 5;
const line = "#eee";
/**
 * Spread into each column style before its `flex`, so the head and the rows share both the text
 * look and the widths.
 */
const cell = { color: "#333", fontSize: Screen.size(26), textAlign: "center" } as const;

/**
 * Sizes go through `Screen`, except for the one-pixel lines. `overflow` on the box clips the
 * filled button at the rounded corners.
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
    color: quietText,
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
