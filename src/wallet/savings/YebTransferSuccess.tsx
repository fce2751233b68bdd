/*
 * Tells the member how a transfer went, from the direction, amount and time in the route. A
 * transfer in is drawn as three steps: the transfer, the start of the interest and its arrival. A
 * transfer out gets a plain notice of submission. Whether the operator must approve that direction
 * changes the wording of both, and approval or hourly interest removes the dates from the steps.
 */
import { StyleSheet, View } from "react-native";
import { quietText } from "@/common/ui/colours";
import { Icon } from "@/common/ui/Icon";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { ScreenProps } from "@/shell/routes";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useAppSelector } from "@/store";
import { serverMoment } from "@/store/app/clock";
import { useTheme } from "@/store/config/theme";
import { dayOfIncome } from "./incomeDays";
import { useSavingsWords } from "./useSavingsWords";

/** What became of a transfer into or out of savings. */
export function YebTransferSuccess({ route }: ScreenProps<"YebTransferSuccess">) {
  // Missing parameters still give a page: an empty param counts as a transfer out, and the amount
  // reads 0.
  const { param = "", money = 0, currentTime } = route.params ?? {};
  const theme = useTheme();
  const isIn = param.includes("in");
  const { unit, isHourly } = useSavingsWords();
  // Each direction has its own approval setting. String makes 1 and "1" equal; a missing setting
  // becomes "undefined" and counts as no approval.
  const waits = useAppSelector(
    ({ App: { serviceConfig } }) =>
      String(
        isIn ? serviceConfig.yeb_in_is_need_approve : serviceConfig.yeb_out_is_need_approve,
      ) === "1",
  );
  // A missing or unreadable time gives undefined or NaN, hence NaN from Number, and 0 is falsy as
  // well; in these cases the present server time serves.
  const now = Number(currentTime) || serverMoment();
  // While approval is pending the start is unknown, and hourly interest does not wait for a day,
  // so both give no date. Otherwise, with now on 12-26, a Friday, day(0) is "12-26 星期五" and day(1)
  // is "12-27 星期六".
  const day = (days: number) => (waits || isHourly ? undefined : dayOfIncome(now, days));
  // Each step needs a text or a title, since one of them becomes its key and an absent one is not
  // drawn. With 100 and "元" the first reads "成功转入100元" and has no text; under approval it reads
  // "转入100元" and the text asks for patience.
  const steps = [
    {
      title: `${waits ? "" : "成功"}转入${money}${unit}`,
      text: waits ? "转入储蓄钱包申请已提交，请等待审批" : undefined,
    },
    { title: day(0), text: waits ? "审批通过后开始计算收益" : "开始计算收益" },
    { title: day(1), text: "收益到账" },
  ];

  return (
    <PageView title="结果详情" appBackgroundColor="#fff">
      {isIn ? (
        <View style={styles.steps}>
          {steps.map(({ title, text }, i) => (
            <View key={text ?? title}>
              {i > 0 ? <View style={styles.joint} /> : null}
              <View style={styles.step}>
                <View style={[styles.mark, i === 0 && { backgroundColor: theme.buttonColor }]}>
                  {i === 0 ? (
                    <Icon name="checkmark" size={Screen.size(32)} color="#fff" />
                  ) : (
                    <Text style={styles.dots}>...</Text>
                  )}
                </View>
                <View style={styles.texts}>
                  {title ? (
                    <Text style={[styles.title, i === 0 && styles.bold]}>{title}</Text>
                  ) : null}
                  {text ? <Text style={styles.text}>{text}</Text> : null}
                </View>
              </View>
            </View>
          ))}
        </View>
      ) : (
        <View style={styles.out}>
          <Icon name="checkmark-circle" size={Screen.size(180)} color="#3dcc4a" />
          <Text style={[styles.submitted, { color: theme.buttonColor }]}>提交成功</Text>
          <Text style={styles.text}>{`${waits ? "" : "成功"}转出${money}${unit}至账户余额`}</Text>
          {waits ? <Text style={styles.text}>转出储蓄钱包申请已提交，请等待审批</Text> : null}
        </View>
      )}
      <LoadingButton
        testID="done"
        title="完成"
        onClick={() => NavigationUtil.goPage("Yeb")}
        containerStyle={styles.done}
        textStyle={styles.doneText}
      />
    </PageView>
  );
}

/**
 * Shared by the round marks and the line that joins them. The joint is 2 wide, so a left margin of
 * half a mark less 1 puts it under the centre of the circles.
 */
const markSize = Screen.width(56);

/**
 * Keep mark and joint tied to markSize; a width changed in one of them alone would shift the line
 * away from the circles.
 */
const styles = StyleSheet.create({
  steps: { padding: Screen.width(50) },
  step: { flexDirection: "row", alignItems: "center", columnGap: Screen.width(24) },
  joint: {
    width: 2,
    height: Screen.width(50),
    marginVertical: Screen.width(8),
    marginLeft: markSize / 2 - 1,
    backgroundColor: "#ddd",
  },
  mark: {
    width: markSize,
    height: markSize,
    borderRadius: markSize / 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#ccc",
  },
  dots: { color: "#fff", fontSize: Screen.size(28), lineHeight: Screen.size(24) },
  texts: { flex: 1, rowGap: Screen.width(6) },
  title: { color: "#333", fontSize: Screen.size(30) },
  bold: { fontWeight: "bold" },
  text: { color: quietText, fontSize: Screen.size(26) },
  out: { alignItems: "center", rowGap: Screen.width(16), paddingTop: Screen.width(80) },
  submitted: { fontSize: Screen.size(36) },
  done: { width: "auto", marginHorizontal: Screen.width(50), marginTop: Screen.width(60) },
  doneText: { color: "#fff", fontSize: Screen.size(32) },
});
