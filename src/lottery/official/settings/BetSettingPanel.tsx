/*
 * Draws the inside of the bet settings popup: the picks in words, the stake fields, the totals and
 * a row of configured buttons. It follows the live draft, which the stake fields write to, so the
 * totals change with every edit. Each button leads through `press` to a cancel, the basket or an
 * order. Basket and order both take their lines from `orderLines`, which gives none while the
 * amount or the multiple is empty. The basket path clears the draft at once, whereas an order
 * clears it through a callback handed to the submission.
 */
import { useRef } from "react";
import { Keyboard, Pressable, StyleSheet, TouchableOpacity, View } from "react-native";
import { RT } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { Text, type TextInputHandle } from "@/common/ui/Text";
import { useLiveState } from "@/common/ui/useLiveState";
import { betRecords, countBets, playsText, stakeOf } from "@/domain/betting/playSelection";
import { useNamedPeriod } from "@/domain/betting/useNamedPeriod";
import type { PopupSubmission } from "@/domain/betting/useSubmission";
import { amountAfterOrder } from "@/lottery/bet/stake/amountAfterOrder";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { openBasket } from "../basket/openBasket";
import type { BetSettingProps } from "./LotteryBetSetting";
import { emptyField } from "./options";
import { StakeFields } from "./StakeFields";

interface PanelProps extends BetSettingProps {
  submission: PopupSubmission;
}

export function BetSettingPanel({ draft, unitAmountList, quick, submission }: PanelProps) {
  // The draft as it was at this render. The handlers below close over it, so they work with what
  // was on screen; only `draft.get()` reads the present state.
  const bet = useLiveState(draft);
  const { lotteryCode, lotteryTypeCode } = bet;
  // `ordering` is undefined while the popup is closed, so there may be no number here.
  const periodsNumber = bet.ordering?.periodsNumber;
  // A ready bet is for its own period, and never for the next one.
  const period = useNamedPeriod(quick ? undefined : lotteryCode, periodsNumber);
  const theme = useTheme();
  const texts = useTranslateText();
  const configuredButtons = useConfig("lottery_betsetting_button_config");
  // Handed down to `StakeFields`, which attaches them to its inputs, so that `orderLines` can put
  // the cursor there.
  const amountField = useRef<TextInputHandle>(null);
  const multipleField = useRef<TextInputHandle>(null);

  const bets = countBets(bet.creditSelectArr);
  // Undefined when nothing is picked; the text of a quick bet is then left out instead of failing
  // on a missing pick.
  const [first] = bet.creditSelectArr;
  // Picks that were left behind in other plays are bet along.
  const named = quick
    ? first && `${bet.lotteryName} ${first.playwayName} ${first.betContent}`
    : playsText(bet.creditSelectArr, lotteryTypeCode, texts.betsUnit.name);
  // A quick bet has no basket button. The others keep the order of the configuration, and the
  // spelling must equal the one that `press` compares with.
  const buttons = configuredButtons.filter(
    ({ handleType }) => !(quick && handleType === "shopingcar"),
  );

  /** The order lines, or nothing while a field is empty: the cursor then stands in it. */
  const orderLines = () => {
    // Looks at the amount before the multiple. An amount of "" or "0" becomes 0 under `Number`,
    // and "abc" becomes NaN, so all three count as empty and the amount field gets the cursor,
    // even if the multiple is missing too.
    const field = emptyField(bet);
    if (field) {
      (field === "unitAmount" ? amountField : multipleField).current?.focus();
      return undefined;
    }
    return betRecords(bet.creditSelectArr, bet, lotteryTypeCode);
  };

  // Sends the order on the period that was fixed when the popup opened. The lines are built before
  // the wait, so later edits of the draft don't change what is sent.
  const order = async () => {
    const records = orderLines();
    if (!records) return;
    // Passed along as `onBooked`. `lotteryCode` is the one from the time of the press, while
    // `draft.get()` gives the current one, which is how a change of lottery in between shows.
    const clearBooked = () => {
      // The bet screen may have turned to another lottery meanwhile, with picks of its own.
      if (draft.get().lotteryCode !== lotteryCode) return;
      // The picks go first and the amounts are set afterwards, so the clearing can't undo them.
      draft.clear();
      draft.set(amountAfterOrder());
    };
    const { result } = await submission.submit(
      { kind: quick ? "quick" : "bets", lotteryCode, lotteryTypeCode, periodsNumber, records },
      { onBooked: clearBooked },
    );
    // Any other result brings no message from here.
    if (result === "booked") RT.toast("购买成功");
  };

  // Moves the picks into the basket. `bet` and `betOrder` were taken before the draft is cleared,
  // so both still hold the picks when the basket opens. The amount is emptied as well, so the next
  // order has to name one before `orderLines` lets it through.
  const toBasket = () => {
    const betOrder = orderLines();
    if (!betOrder) return;
    draft.clear();
    draft.set({ unitAmount: "" });
    submission.cancel();
    openBasket(bet, betOrder);
  };

  // While a submission is busy every button is ignored, so a second tap can't send the order
  // twice. The types come from the configuration, and one without a branch here does nothing when
  // pressed.
  const press = (handleType: string) => {
    if (submission.isBusy()) return;
    if (handleType === "cancel") submission.cancel();
    else if (handleType === "shopingcar") toBasket();
    else if (handleType === "order") void order();
  };

  return (
    <Pressable style={styles.panel} onPress={() => Keyboard.dismiss()}>
      <Text style={styles.title}>
        {texts.bets.name}设定
        {period && `  ${period}${texts.allotedName.name}`}
      </Text>

      <View style={styles.body}>
        <Text style={styles.label} numberOfLines={6} testID="named-bets">
          {named}
        </Text>
        <StakeFields
          draft={draft}
          unitAmountList={unitAmountList}
          amountField={amountField}
          multipleField={multipleField}
        />
        <View style={styles.totals}>
          <Text style={styles.label} testID="total-bets">
            {texts.betsTotal.name}:<Text style={{ color: theme.themeColor }}>{bets}</Text>
            {texts.betsUnit.name}
          </Text>
          <Text style={styles.label} testID="total-amount">
            总额:<Text style={{ color: theme.themeColor }}>{stakeOf(bets, bet)}</Text>
            {texts.amountUnit.name}
          </Text>
        </View>
      </View>

      <View style={styles.buttons}>
        {buttons.map(({ handleType, label }, place) => {
          // Only the order button takes the theme's filled colours; the others stay plain.
          const isMain = handleType === "order";
          return (
            <TouchableOpacity
              key={handleType}
              testID={`bet-${handleType}`}
              style={[
                styles.button,
                place > 0 && styles.buttonBorder,
                isMain && { backgroundColor: theme.buttonColor },
              ]}
              onPress={() => press(handleType)}
            >
              <Text style={[styles.buttonText, isMain && { color: theme.buttonFrontColor }]}>
                {label}
              </Text>
            </TouchableOpacity>
          );
        })}
      </View>
    </Pressable>
  );
}

const line = "#e6e6e6";
/**
 * The buttons share the width equally through `flex: 1`, however many are configured. `overflow:
 * "hidden"` on the panel clips the coloured button to the rounded corners.
 */
const styles = StyleSheet.create({
  panel: {
    width: Screen.width(690),
    borderRadius: Screen.width(16),
    backgroundColor: "#fff",
    overflow: "hidden",
  },
  title: {
    paddingVertical: Screen.width(26),
    borderBottomWidth: 1,
    borderBottomColor: line,
    color: "#333",
    fontSize: Screen.size(32),
    textAlign: "center",
  },
  body: { padding: Screen.width(28), paddingTop: Screen.width(16) },
  label: { color: "#333", fontSize: Screen.size(28) },
  totals: { flexDirection: "row", justifyContent: "space-between", marginTop: Screen.width(8) },
  buttons: { flexDirection: "row", borderTopWidth: 1, borderTopColor: line },
  button: {
    flex: 1,
    height: Screen.width(96),
    alignItems: "center",
    justifyContent: "center",
  },
  buttonBorder: { borderLeftWidth: 1, borderLeftColor: line },
  buttonText: { color: "#333", fontSize: Screen.size(30) },
});
