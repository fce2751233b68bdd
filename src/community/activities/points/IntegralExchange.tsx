/*
 * Exchanges points for money at the terms of a chosen type. The types are loaded with the page,
 * and the one in use is looked up by its id in the latest list at each render, so a reload brings
 * new terms into the form. Pressing the button checks the input, reloads the types, compares the
 * terms and only then sends. After a success the field is emptied and the records open after a
 * short delay, unless the member has left the page by then.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { checkNumber } from "@/common/logic/decimal";
import { secondTapOver } from "@/common/logic/timing";
import { RT, withMask } from "@/common/overlay/RT";
import { HintTextBlock } from "@/common/ui/HintTextBlock";
import { MoneyField } from "@/common/ui/MoneyField";
import { Screen } from "@/common/ui/Screen";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { useIsInView } from "@/common/ui/useIsInView";
import { useFreshPage } from "@/common/ui/usePage";
import { useAppReturn } from "@/common/ui/useReturn";
import { ApigetSignInExchangeConfig, type IntegralExchangeType } from "@/net/catalogue";
import { dataOf, isSuccess } from "@/net/reply";
import { HeaderTextButton } from "@/shell/header/HeaderTextButton";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { ChoiceRow, FormRow } from "@/shell/ui/FormRow";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { dispatch } from "@/store";
import { useTheme } from "@/store/config/theme";
import { isGuest } from "@/store/member";
import { getIntegralBalance, getUserBalance, getUserInfo } from "@/store/user/operations";
import { exchangePoints } from "./exchangePoints";
import { addedTurnover, exchangeProblem, ratioOf } from "./exchangeRules";
import { PointsCard } from "./PointsCard";
import { useLinePicker } from "./useLinePicker";

/** How long the member can read what came of it before the records open. */
const readingTime = 1500;

/**
 * A guest has no points to ask for. A failure is swallowed because this refresh runs in the
 * background and nothing waits for its answer.
 */
const refreshPoints = () => {
  if (!isGuest()) dispatch(getIntegralBalance()).catch(() => undefined);
};

/**
 * Goes without parameters, so the records open on today and not on an earlier filter.
 */
const openRecords = () => NavigationUtil.goPage("CheckRegisterIntegral");

/** What the member goes by. */
const termsOf = (type: IntegralExchangeType | undefined) =>
  type && `${type.exchangeRatio} ${type.damaMultiple}`;

/** Points for money. */
export function IntegralExchange({ navigation }: ScreenProps<"IntegralExchange">) {
  const { themeColor } = useTheme();
  // An answer without data becomes an empty list. That is still truthy, so in the exchange below
  // it passes the check of `offered` and is stopped at the comparison of terms instead.
  const config = useFreshPage({
    load: async () => dataOf(await ApigetSignInExchangeConfig()) ?? [],
  });
  useAppReturn(refreshPoints);
  const types = config.data ?? [];
  const [shown, setShown] = useState<IntegralExchangeType>();
  const [points, setPoints] = useState("");
  const isShown = ({ integralExcahngeId }: IntegralExchangeType) =>
    integralExcahngeId === shown?.integralExcahngeId;
  // As it is now: the operator may have changed its ratio.
  const type = types.find(isShown) ?? types[0];
  // Setting state during render makes React render again at once, before the old type is painted.
  // It ends there, since the type is then the shown one. On the first load nothing was shown, so
  // typed points stay; if type 3 disappears and the list now starts with type 1, the form moves to
  // 1 and the field is emptied.
  if (type && !isShown(type)) {
    setShown(type);
    // What was typed was meant for the kind that has gone.
    if (shown) setPoints("");
  }
  const askType = useLinePicker();

  // The member may have gone elsewhere by the time the records would open.
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isHere = useIsInView();
  // Clears the timer when the page goes out of view and again on unmount, so the records cannot
  // open over another screen.
  useEffect(() => {
    if (!isHere) clearTimeout(leaving.current);
    return () => clearTimeout(leaving.current);
  }, [isHere]);
  // refreshAll stands at module level and so keeps its identity. A function written inline here
  // would be new at each render and would start the requests again each time.
  useFocusEffect(refreshAll);

  const [exchange, isSending] = useBusyPress(async () => {
    const problem = exchangeProblem(points, type ?? {});
    if (problem || !type) return RT.toast(problem);
    // The page may have stood open for long. Whoever could leave now would still lose the points.
    const offered = await withMask("提交中", config.reload);
    if (!offered) return;
    // A type that has been withdrawn is not found, its terms are undefined, and the comparison
    // refuses it just like a changed ratio. With ratio "100:1" and multiple 3 the compared text is
    // "100:1 3", so a change to either is noticed.
    const present = offered.find((one) => one.integralExcahngeId === type.integralExcahngeId);
    if (termsOf(present) !== termsOf(type)) return RT.toast("兑换规则有变化，请核对后再兑换");
    // The points go out only after both checks, and with the type that the member saw, whose terms
    // have just been confirmed.
    const reply = await exchangePoints(type, points);
    // Without an answer they may have gone; refused, they may have gone before.
    refreshPoints();
    if (!isSuccess(reply)) return;
    setPoints("");
    RT.toast(reply.data || "兑换成功");
    // A timer from an exchange shortly before would open the records too early, so it is cleared
    // first. A new one is set only while the page has the focus.
    clearTimeout(leaving.current);
    if (navigation.isFocused()) leaving.current = setTimeout(openRecords, readingTime);
    // Keeps the handler running a little past the answer, so that the second tap of a double tap
    // does not count as a new exchange.
    await secondTapOver();
  });

  // "100:1" gives 100 points for 1 in cash. Without a type both sides are "0", but the hint then
  // shows another text.
  const ratio = ratioOf(type ?? {});
  const hint = { color: themeColor, fontSize: Screen.size(28) };
  return (
    <PageView
      title="积分兑换"
      pageLoadingState={config.pageState}
      reloadHandle={config.retry}
      right={<HeaderTextButton title="积分记录" testID="points-records" onPress={openRecords} />}
    >
      <PointsCard />
      <View style={styles.form}>
        <ChoiceRow
          testID="exchange-type"
          label="兑换类型："
          value={type?.name}
          placeholder="暂无可选的兑换类型"
          onPress={types.length > 0 ? () => askType(types, type, setShown) : undefined}
        />
        <ChoiceRow label="打码量倍数：" value={String(type?.damaMultiple ?? "")} />
        <FormRow label="兑换积分：">
          <MoneyField
            decimals={0}
            testID="exchange-points"
            style={styles.field}
            value={points}
            onChangeText={(typed) => setPoints(checkNumber(typed, "", 9999999))}
            placeholder={type && `${type.exchangeMin ?? 0}~${type.exchangeMax ?? 0}`}
          />
        </FormRow>
      </View>
      <HintTextBlock
        textStyle={hint}
        text={
          type ? `兑换积分（${ratio.points}积分兑换${ratio.cash}现金）` : "暂无可选的兑换积分类型"
        }
      />
      <HintTextBlock
        textStyle={hint}
        text={`兑换后增加打码量:  ${type ? addedTurnover(points, type) : ""}`}
      />
      {type ? (
        <LoadingButton
          testID="exchange"
          title="开始兑换"
          loading={isSending}
          containerStyle={styles.button}
          onClick={exchange}
        />
      ) : null}
    </PageView>
  );
}

/**
 * The three requests start together, and each has its own catch, so one that fails neither holds
 * up the others nor leaves an unhandled rejection.
 */
function refreshAll() {
  const answers = [
    dispatch(getUserInfo()),
    dispatch(getUserBalance()),
    dispatch(getIntegralBalance()),
  ];
  for (const answer of answers) answer.catch(() => undefined);
}

const styles = StyleSheet.create({
  form: { marginVertical: Screen.width(24) },
  field: { flex: 1, height: Screen.width(94), color: "#333", fontSize: Screen.size(28) },
  button: { width: Screen.width(702), alignSelf: "center", marginVertical: Screen.width(48) },
});
