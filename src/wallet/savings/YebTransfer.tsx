/*
 * Lets a member type a whole amount and moves it into savings or out of them, the direction coming
 * from the route. The balance that pays sets the limit: the central one on the way in, the savings
 * one on the way out. A confirmed transfer is checked against that balance, sent, and followed by
 * a refresh of the savings summary. After a success the field is emptied and the result page gets
 * the direction, the amount and the server's time.
 */
import { useEffect, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { isTooMuch } from "@/common/logic/decimal";
import { wholeMoney } from "@/common/logic/money";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { MoneyField } from "@/common/ui/MoneyField";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { useFreshPage } from "@/common/ui/usePage";
import { ApirefreshServerTime } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { HeaderTextButton } from "@/shell/header/HeaderTextButton";
import { useBalance, useFreshBalance } from "@/shell/member";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { dispatch, useAppSelector } from "@/store";
import { serverMoment } from "@/store/app/clock";
import { getServerTime } from "@/store/app/operations";
import { useTheme } from "@/store/config/theme";
import { balanceText } from "@/store/money";
import { dayOfIncome } from "./incomeDays";
import { moveSavings } from "./moveSavings";
import { orange } from "./SavingsCard";
import { wholeAmount } from "./transferAmount";
import { refreshSavings, useSavings } from "./useSavings";
import { useSavingsWords } from "./useSavingsWords";

/**
 * Taken off the object once, so goPage is called without NavigationUtil as its this.
 */
const { goPage } = NavigationUtil;

/** Moves money between the central wallet and savings. */
export function YebTransfer({ route }: ScreenProps<"YebTransfer">) {
  // A route without a parameter gives "", which does not contain "in", so the page then moves
  // money out.
  const isIn = (route.params?.param ?? "").includes("in");
  const theme = useTheme();
  const { amount: amountWord, unit, isHourly } = useSavingsWords();
  const [amount, setAmount] = useState("");
  const central = useBalance();
  const savings = useSavings();
  // This is the balance that the money leaves. For a transfer out it stays undefined until the
  // savings summary is loaded; meanwhile the placeholder is empty and the "全部" button does
  // nothing.
  const balance = isIn ? central : savings?.yebBalance;
  useFreshBalance();
  useFreshPage({ load: refreshSavings });
  useEffect(() => {
    // Without an answer the time that the app knows serves.
    dispatch(getServerTime(ApirefreshServerTime)).catch(() => undefined);
  }, []);
  // The selector returns finished text such as "12-26(星期五)", so a change in the store renders the
  // page again for this value just when the day differs. The 1 asks for the day after the server's
  // present one.
  const arrival = useAppSelector(() => dayOfIncome(serverMoment(), 1, "brackets"));

  // The limit is tested again on the press because the button stays enabled for too large a
  // transfer out. With 50 in savings and "80" typed, the press ends in the toast and a refresh,
  // and nothing is sent.
  const [transfer, isBusy] = useBusyPress(async () => {
    if (isTooMuch(amount, balance)) {
      RT.toast("储蓄钱包账户余额不足");
      // More may have come since.
      refreshSavings();
      return;
    }
    // The amount goes out as the text in the field, not as a number.
    const reply = await moveSavings(isIn, amount);
    // This runs before the reply is judged, so a refused transfer renews the summary too. It need
    // not be awaited: refreshSavings catches its own failures and cannot leave an unhandled
    // rejection.
    refreshSavings();
    // After a refusal the typed amount stays in the field, ready for another try.
    if (!isSuccess(reply)) return;
    // Emptying the state does not touch the amount held by this closure, so the result page below
    // still receives what was sent.
    setAmount("");
    // The time is handed over so that the result page counts its days from the transfer and not
    // from a later render.
    goPage("YebTransferSuccess", {
      param: isIn ? "in" : "out",
      money: amount,
      currentTime: serverMoment(),
    });
  });

  const word = isIn ? "转入" : "转出";
  const lacks = isTooMuch(amount, balance);
  // wholeMoney turns "0" and "000" into "", so the test for an empty text also keeps out zero. Too
  // large an amount disables the button just on the way in, where the hint already explains it.
  const isReady = amount !== "" && !(isIn && lacks);
  // Called for transfers in alone. The missing balance comes before the promise of a day, and
  // hourly interest gets an empty hint because the next day would be the wrong promise.
  const hint = () => {
    if (lacks) return "余额可用额度不足";
    return isHourly ? "" : `预计收益到账时间${arrival}`;
  };
  return (
    <PageView
      title={`储蓄钱包${word}`}
      right={
        <HeaderTextButton testID="rules" title="交易规则" onPress={() => goPage("YebGuide")} />
      }
    >
      {isIn ? (
        <View style={styles.wallet}>
          <Text style={[styles.badge, { backgroundColor: theme.buttonColor }]}>￥</Text>
          <View>
            <Text style={styles.name}>账户余额</Text>
            <Text testID="central-balance" style={styles.quiet}>
              {`${balanceText(central)} ${unit}`}
            </Text>
          </View>
        </View>
      ) : null}
      <View style={styles.box}>
        <Text style={styles.name}>{`${word}${amountWord}(${unit})`}</Text>
        <View style={styles.entry}>
          <Text style={styles.currency}>￥</Text>
          <MoneyField
            decimals={0}
            testID="amount"
            style={styles.field}
            maxLength={12}
            value={amount}
            onChangeText={(typed) => setAmount(wholeMoney(typed))}
            placeholder={
              isIn
                ? `请输入转入${amountWord}`
                : balance == null
                  ? ""
                  : `本次最多可以转出${balanceText(balance)}${unit}`
            }
          />
          <TouchableOpacity
            testID="all"
            hitSlop={10}
            onPress={() => balance != null && setAmount(wholeAmount(balance))}
          >
            <Text style={[styles.all, { color: theme.buttonColor }]}>全部</Text>
          </TouchableOpacity>
        </View>
        {isIn ? <Text style={styles.hint}>{hint()}</Text> : null}
      </View>
      <LoadingButton
        testID="confirm-transfer"
        title={`确认${word}`}
        onClick={transfer}
        loading={isBusy}
        disabled={!isReady}
        containerStyle={[styles.confirm, !isReady && styles.waiting]}
        textStyle={styles.confirmText}
      />
    </PageView>
  );
}

/**
 * The minHeight of hint keeps the box from changing its height when the text is empty. In badge
 * the lineHeight equals the height, which centres the sign, and the radius is half the width,
 * which makes a circle.
 */
const styles = StyleSheet.create({
  wallet: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: Screen.width(20),
    marginTop: Screen.width(20),
    padding: Screen.width(28),
    backgroundColor: "#fff",
  },
  badge: {
    width: Screen.width(72),
    height: Screen.width(72),
    borderRadius: Screen.width(36),
    overflow: "hidden",
    color: "#fff",
    fontSize: Screen.size(36),
    lineHeight: Screen.width(72),
    textAlign: "center",
  },
  name: { color: "#333", fontSize: Screen.size(28) },
  quiet: { marginTop: Screen.width(6), color: quietText, fontSize: Screen.size(26) },
  box: { marginTop: Screen.width(20), padding: Screen.width(28), backgroundColor: "#fff" },
  entry: {
    flexDirection: "row",
    alignItems: "center",
    marginTop: Screen.width(20),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: "#ddd",
  },
  currency: { color: "#333", fontSize: Screen.size(52) },
  field: {
    flex: 1,
    minWidth: 0,
    height: Screen.width(100),
    padding: 0,
    color: "#333",
    fontSize: Screen.size(34),
  },
  all: { fontSize: Screen.size(30) },
  hint: {
    minHeight: Screen.size(34),
    marginTop: Screen.width(18),
    color: orange,
    fontSize: Screen.size(24),
  },
  confirm: { width: "auto", margin: Screen.width(28) },
  waiting: { opacity: 0.65 },
  confirmText: { color: "#fff", fontSize: Screen.size(32) },
});
