import { useEffect, useEffectEvent, useRef } from "react";
import { Keyboard, Pressable, StyleSheet, TouchableOpacity, View } from "react-native";
import { isOn, same } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import { Screen } from "@/common/ui/Screen";
import { Text, type TextInputHandle } from "@/common/ui/Text";
import { betRecords, countBets, stakeOf } from "@/domain/betting/playSelection";
import type { Submission } from "@/domain/betting/submission";
import { resetSelectArr } from "@/domain/plays/official/selection";
import { NavigationUtil } from "@/shell/navigation";
import { useAppSelector } from "@/store";
import { defaultConfiguration } from "@/store/config/defaults";
import { useConfig, useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { emptyField } from "./options";
import { StakeFields } from "./StakeFields";
import type { BetDraft, BetSettingProps } from "./types";

interface PanelProps extends BetSettingProps {
  submission: Submission;
  periodsNumber?: string;
  close: () => void;
}

export function BetSettingPanel({ submission, periodsNumber, close, ...bet }: PanelProps) {
  const { updateMyState } = bet;
  const theme = useTheme();
  const texts = useTranslateText();
  const configuredButtons = useConfig("lottery_betsetting_button_config");
  const clearsAmount = isOn(useConfig("common_config").isClearLotteryPurchaseAmount);
  const cutoffStyle = useAppSelector(
    (state) => state.App.serviceConfig.lottery_bet_cutoff_after_handle_style,
  );
  const amountField = useRef<TextInputHandle>(null);
  const multipleField = useRef<TextInputHandle>(null);

  // Whoever took the popup away, nothing more is sent for it, and its screen may open it again.
  const leave = useEffectEvent(() => {
    submission.leave();
    close();
  });
  useEffect(() => () => leave(), []);

  const bets = countBets(bet.creditSelectArr);
  const namesPeriod = same(cutoffStyle, 10) || same(cutoffStyle, 20);
  const buttons = (
    Array.isArray(configuredButtons)
      ? configuredButtons
      : defaultConfiguration.lottery_betsetting_button_config
  ).filter(({ handleType }) => !(bet.quick && handleType === "shopingcar"));

  const cleared = (): Partial<BetDraft> => ({
    creditSelectArr: [],
    selectArr: bet.pickConfig ? resetSelectArr(bet.pickConfig) : [],
    simplexValue: "",
    rpRateCurrent: bet.rpRateCurrentMax,
  });

  /** The order lines, or nothing while a field is empty: the cursor then stands in it. */
  const orderLines = () => {
    const field = emptyField(bet);
    if (field) {
      (field === "unitAmount" ? amountField : multipleField).current?.focus();
      return undefined;
    }
    return betRecords(bet.creditSelectArr, bet, bet.lotteryTypeCode);
  };

  const order = async () => {
    const records = orderLines();
    if (!records) return;
    const { lotteryCode, lotteryTypeCode } = bet;
    const { result } = await submission.submit(
      { kind: bet.quick ? "quick" : "bets", lotteryCode, lotteryTypeCode, periodsNumber, records },
      { onBooked: () => updateMyState({ ...cleared(), ...(clearsAmount && { unitAmount: "" }) }) },
    );
    if (result === "booked") {
      RT.toast("购买成功");
      bet.onBetSuccess?.();
    }
    // Without an answer everything stays as it was, so that the member can look and decide.
    if (result !== "unanswered" && result !== "ignored") close();
  };

  const toBasket = () => {
    const betOrder = orderLines();
    if (!betOrder) return;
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

  const press = (handleType: string) => {
    if (submission.isBusy()) return;
    if (handleType === "cancel") close();
    else if (handleType === "shopingcar") toBasket();
    else if (handleType === "order") void order();
  };

  return (
    <Pressable accessible={false} style={styles.panel} onPress={() => Keyboard.dismiss()}>
      <Text style={styles.title}>
        {texts.bets.name}设定
        {namesPeriod && periodsNumber ? `  ${periodsNumber}${texts.allotedName.name}` : ""}
      </Text>

      <View style={styles.body}>
        <StakeFields {...bet} amountField={amountField} multipleField={multipleField} />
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
