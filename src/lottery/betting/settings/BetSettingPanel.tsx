/*
 * Shows the popup in which a member sets amount, unit, multiple and rebate of the picked bets, and
 * then orders them or puts them in the basket. The draft lives with the caller: each edit goes out
 * through updateMyState and comes back as props, from which bets and stake are worked out anew.
 * Both ways out first pass orderLines, which stops at an empty field. An order then waits for the
 * submission's result, while the basket takes the lines to the next page at once.
 */
import Slider from "@react-native-community/slider";
import { useEffect, useRef } from "react";
import { Keyboard, Pressable, StyleSheet, TouchableOpacity, View } from "react-native";
import { checkNumber } from "@/common/logic/decimal";
import { isOn, same } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput, type TextInputHandle } from "@/common/ui/Text";
import { recordOf } from "@/domain/betting/order";
import { betRecords, countBets, rebateTaken, stakeOf } from "@/domain/betting/playSelection";
import type { Submission } from "@/domain/betting/submission";
import { resetSelectArr } from "@/domain/plays/selection";
import { NavigationUtil } from "@/shell/navigation";
import { useAppSelector } from "@/store";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { emptyField, hasRebateBar, unitOptions, usualAmounts } from "./options";
import type { BetDraft, BetSettingProps } from "./types";

/**
 * Adds to the draft and its lottery what belongs to one opening of the popup.
 */
interface PanelProps extends BetSettingProps {
  /**
   * Asked before each button press whether it is busy, and left when the panel goes away.
   */
  submission: Submission;
  /**
   * Sent along with an order as it stands at the press; the title leaves it out when it is
   * missing.
   */
  periodsNumber?: string;
  /**
   * Runs from the buttons and once more when the panel is taken away, so it must bear being called
   * twice.
   */
  close: () => void;
}

/**
 * Moves the multiple by one and holds it at 1 or above. "5" and +1 give 6, "1" and -1 stay at 1,
 * and an empty field counts as 0, so either button brings it to 1.
 */
const step = (multiple: string | number, by: number): string =>
  checkNumber(Math.max(1, Number(multiple) + by), "1");

/**
 * The props named here belong to the popup; everything else stays together in bet, because the
 * helpers for counting, stake and order lines take the draft as a whole.
 */
export function BetSettingPanel({ submission, periodsNumber, close, ...bet }: PanelProps) {
  const { unitAmount, mode, betMultiple, rpRateCurrent, rpRateCurrentMax, updateMyState } = bet;
  const theme = useTheme();
  const texts = useTranslateText();
  // The operator decides which buttons there are, in which order and with which labels; press()
  // knows what each handleType does.
  const configuredButtons = useConfig("lottery_betsetting_button_config");
  // Bears on a booked order alone: the way to the basket empties the amount whatever is set here.
  const clearsAmount = isOn(useConfig("common_config").isClearLotteryPurchaseAmount);
  const lottery = useAppSelector((state) => recordOf(state.Lottery.lotteryList, bet.lotteryCode));
  const serviceConfig = useAppSelector((state) => state.App.serviceConfig);
  // The two refs let orderLines put the cursor into the field that still needs a value.
  const amountField = useRef<TextInputHandle>(null);
  const multipleField = useRef<TextInputHandle>(null);

  // Whoever took the popup away, nothing more is sent for it, and its screen may open it again.
  const gone = useRef(close);
  // Runs after every render, without a list of dependencies, so that the cleanup below finds the
  // newest close and not the one of the first render.
  useEffect(() => {
    gone.current = close;
  });
  // The cleanup must depend on submission alone. With close among the dependencies, a caller that
  // passes a new function on each render would make it run, and leave the submission, while the
  // panel is still open.
  useEffect(
    () => () => {
      submission.leave();
      gone.current();
    },
    [submission],
  );

  // Counted from creditSelectArr, the same picks that betRecords turns into order lines, so the
  // total shown follows what is sent.
  const bets = countBets(bet.creditSelectArr);
  // The period number joins the title only under one of these two configured styles.
  const namesPeriod = [10, 20].some((style) =>
    same(serviceConfig.lottery_bet_cutoff_after_handle_style, style),
  );
  // A setting that is not a list gives no buttons at all. Quick bets have no way to the basket, so
  // cancel, shopingcar and order shrink to cancel and order.
  const buttons = (Array.isArray(configuredButtons) ? configuredButtons : []).filter(
    ({ handleType }) => !(bet.quick && handleType === "shopingcar"),
  );

  // What is emptied once the picks have gone to an order or to the basket. The rebate returns to
  // its maximum, while unit and multiple are not named and so stay. unitAmount is left to the
  // callers, because they treat it differently.
  const cleared = (): Partial<BetDraft> => ({
    creditSelectArr: [],
    selectArr: bet.pickConfig ? resetSelectArr(bet.pickConfig) : [],
    simplexValue: "",
    rpRateCurrent: rpRateCurrentMax,
  });

  /** The order lines, or nothing while a field is empty: the cursor then stands in it. */
  const orderLines = () => {
    // Names the field that is empty, if there is one. Any name other than unitAmount sends the
    // cursor to the multiple.
    const field = emptyField(bet);
    if (field) {
      (field === "unitAmount" ? amountField : multipleField).current?.focus();
      return undefined;
    }
    // Built from the props of the current render, so the lines hold the amount, unit, multiple and
    // rebate that the member sees at the press.
    return betRecords(bet.creditSelectArr, bet, bet.lotteryTypeCode);
  };

  // Sends the lines and acts on the answer. The lines are fixed before the wait, so later edits to
  // the draft do not change what was sent.
  const order = async () => {
    const records = orderLines();
    if (!records) return;
    const { lotteryCode, lotteryTypeCode } = bet;
    // The draft is emptied in onBooked, which belongs to the booking itself, and not after the
    // wait. With clearsAmount off, the spread adds nothing and the amount stays for the next bet.
    const { result } = await submission.submit(
      { kind: bet.quick ? "quick" : "bets", lotteryCode, lotteryTypeCode, periodsNumber, records },
      { onBooked: () => updateMyState({ ...cleared(), ...(clearsAmount && { unitAmount: "" }) }) },
    );
    // A booked order is announced and then closes the popup. Other answers close it too, without a
    // message from here; only "unanswered" and "ignored" leave it open with the draft untouched.
    if (result === "booked") {
      RT.toast("购买成功");
      bet.onBetSuccess?.();
    }
    // Without an answer everything stays as it was, so that the member can look and decide.
    if (result !== "unanswered" && result !== "ignored") close();
  };

  // Takes the bets to the order list without sending anything to the server from here.
  const toBasket = () => {
    const betOrder = orderLines();
    if (!betOrder) return;
    // The lines were made above, before the draft is emptied; in the other order of steps they
    // would depend on picks already on their way out. bet itself is still this render's object, so
    // the position and play passed below are the ones the lines were made with.
    updateMyState({ ...cleared(), unitAmount: "" });
    close();
    NavigationUtil.goPage("LotteryOrderList", {
      betOrder,
      lotteryCode: bet.lotteryCode,
      lotteryName: bet.lotteryName,
      lotteryTypeCode: bet.lotteryTypeCode,
      playwayGroupCurr: bet.playwayGroupCurr,
      playwayCurr: bet.playwayCurr,
      pickConfig: bet.pickConfig,
      position: bet.position,
      minPosition: bet.minPosition,
    });
  };

  // The one entry for all configured buttons. A handleType that is not listed here still shows as
  // a button, but pressing it does nothing.
  const press = (handleType: string) => {
    // While an order is under way even cancel is held back, so the popup is not closed by a button
    // before the answer comes, and a second tap does not order twice.
    if (submission.isBusy()) return;
    if (handleType === "cancel") close();
    else if (handleType === "shopingcar") toBasket();
    else if (handleType === "order") void order();
  };

  // A tap beside the fields puts the keyboard away. accessible is off because the panel would
  // otherwise count as one element for screen readers and hide the fields and buttons inside it.
  return (
    <Pressable accessible={false} style={styles.panel} onPress={() => Keyboard.dismiss()}>
      <Text style={styles.title}>
        {texts.bets.name}设定
        {namesPeriod && periodsNumber ? `  ${periodsNumber}${texts.allotedName.name}` : ""}
      </Text>

      <View style={styles.body}>
        {hasRebateBar(lottery, rpRateCurrentMax) && (
          <View style={styles.rebate}>
            <Text style={styles.label}>返水：{rebateTaken(bet)}%</Text>
            <Slider
              testID="rebate"
              style={styles.slider}
              minimumValue={0}
              maximumValue={rpRateCurrentMax}
              step={1}
              value={rpRateCurrent}
              minimumTrackTintColor={theme.themeColor}
              maximumTrackTintColor="#ddd"
              thumbTintColor={theme.themeColor}
              onValueChange={(value) => updateMyState({ rpRateCurrent: value })}
            />
          </View>
        )}

        <View style={styles.row}>
          <Text style={styles.label}>
            {texts.bets.name}
            {texts.amount.name}：
          </Text>
          <TextInput
            ref={amountField}
            testID="unit-amount"
            style={styles.field}
            keyboardType="number-pad"
            value={String(unitAmount)}
            onChangeText={(text) => updateMyState({ unitAmount: checkNumber(text) })}
          />
          <View style={styles.units}>
            {unitOptions(serviceConfig.lottery_bet_amount_unit_model, texts.amountUnit.name).map(
              (unit) => (
                <TouchableOpacity
                  key={unit.mode}
                  testID={`unit-${unit.mode}`}
                  style={[styles.unit, unit.mode === mode && { backgroundColor: theme.themeColor }]}
                  onPress={() => updateMyState({ mode: unit.mode })}
                >
                  <Text style={[styles.unitText, unit.mode === mode && styles.chosen]}>
                    {unit.label}
                  </Text>
                </TouchableOpacity>
              ),
            )}
          </View>
        </View>

        <View style={styles.row}>
          <Text style={styles.label}>{texts.bets.name}倍数：</Text>
          <View style={styles.multiple}>
            <StepButton
              label="-"
              onPress={() => updateMyState({ betMultiple: step(betMultiple, -1) })}
            />
            <TextInput
              ref={multipleField}
              testID="multiple"
              style={styles.multipleField}
              keyboardType="number-pad"
              value={String(betMultiple)}
              onChangeText={(text) => updateMyState({ betMultiple: checkNumber(text) })}
            />
            <StepButton
              label="+"
              onPress={() => updateMyState({ betMultiple: step(betMultiple, 1) })}
            />
          </View>
          <Text style={styles.label}>倍</Text>
        </View>

        <View style={styles.amounts}>
          {(bet.unitAmountList ?? usualAmounts).map((amount) => {
            // The choice is read from the amount and not kept apart, so typing 50 marks a button
            // of 50 just as tapping it does. A tap stores the amount as text, hence same() in
            // place of ===.
            const isChosen = same(amount, unitAmount);
            return (
              <TouchableOpacity
                key={amount}
                testID={`amount-${amount}`}
                style={[styles.amount, isChosen && { borderColor: theme.themeColor }]}
                onPress={() => updateMyState({ unitAmount: String(amount) })}
              >
                <Text style={[styles.amountText, isChosen && { color: theme.themeColor }]}>
                  {amount}
                </Text>
              </TouchableOpacity>
            );
          })}
        </View>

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
          // Affects the colours alone; what the button does is settled by its handleType in
          // press().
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

/**
 * The label is also the end of the testID, giving "multiple-" and "multiple+". It knows no limits:
 * step() keeps the multiple from falling below 1.
 */
const StepButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <TouchableOpacity testID={`multiple${label}`} style={styles.step} onPress={onPress}>
    <Text style={styles.stepText}>{label}</Text>
  </TouchableOpacity>
);

/**
 * One colour for the title's rule, the frames of the fields and the borders between the buttons.
 */
const line = "#e6e6e6";
/**
 * The panel hides its overflow so that the filled order button at the bottom does not stick out of
 * the rounded corners; the frame around the multiple does the same for its two step buttons.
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
  rebate: { paddingVertical: Screen.width(12) },
  slider: { width: "100%", height: Screen.width(64) },
  row: { flexDirection: "row", alignItems: "center", marginVertical: Screen.width(12) },
  field: {
    flex: 1,
    minWidth: 0,
    height: Screen.width(68),
    paddingVertical: 0,
    paddingHorizontal: Screen.width(16),
    borderWidth: 1,
    borderColor: line,
    borderRadius: Screen.width(8),
    color: "#333",
    fontSize: Screen.size(30),
  },
  units: { flexDirection: "row", marginLeft: Screen.width(16), gap: Screen.width(8) },
  unit: {
    width: Screen.width(68),
    height: Screen.width(68),
    borderRadius: Screen.width(8),
    backgroundColor: "#f3f3f3",
    alignItems: "center",
    justifyContent: "center",
  },
  unitText: { color: "#666", fontSize: Screen.size(28) },
  chosen: { color: "#fff" },
  multiple: {
    flexDirection: "row",
    height: Screen.width(68),
    marginRight: Screen.width(16),
    borderWidth: 1,
    borderColor: line,
    borderRadius: Screen.width(8),
    overflow: "hidden",
  },
  multipleField: {
    width: Screen.width(160),
    paddingVertical: 0,
    color: "#333",
    fontSize: Screen.size(30),
    textAlign: "center",
  },
  step: {
    width: Screen.width(72),
    backgroundColor: "#f3f3f3",
    alignItems: "center",
    justifyContent: "center",
  },
  stepText: { color: "#666", fontSize: Screen.size(36) },
  amounts: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: Screen.width(16),
    marginVertical: Screen.width(16),
  },
  amount: {
    width: Screen.width(200),
    height: Screen.width(68),
    borderWidth: 1,
    borderColor: line,
    borderRadius: Screen.width(8),
    alignItems: "center",
    justifyContent: "center",
  },
  amountText: { color: "#333", fontSize: Screen.size(28) },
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
