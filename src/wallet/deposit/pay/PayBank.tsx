import { Keyboard, StyleSheet, View } from "react-native";
import { same } from "@/common/logic/isOn";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { HintTextBlock } from "@/common/ui/HintTextBlock";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { NavigationUtil } from "@/shell/navigation";
import { PageView } from "@/shell/PageView";
import type { RouteParams, ScreenProps } from "@/shell/routes";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useTranslateText } from "@/store/config/read";
import { useTheme } from "@/store/config/theme";
import { useDraft } from "../draft";
import { DepositorFields, missingDepositor } from "../forms/fields";
import { StepButtons, WorthLine } from "./parts";
import { bookedAmount, foreignUnit } from "./worth";

/** Who transfers the money, and how. What was typed outlasts the look at the order that follows. */
export function PayBank({ route }: ScreenProps<"PayBank">) {
  const deposit = route.params ?? {};
  const { themeColor } = useTheme();
  const form = useDraft();

  const next = () => {
    Keyboard.dismiss();
    const missing = missingDepositor(form.draft);
    if (missing) return RT.toast(missing);
    const { depositorName, transterType, remark } = form.draft;
    NavigationUtil.goPage("PayBankConfirm", { ...deposit, depositorName, transterType, remark });
  };

  return (
    <PageView title="转账申请">
      <AmountToCheck {...deposit} />
      <HintTextBlock
        text="请务必填写真实无误信息，才能快速到账！"
        textStyle={[styles.hint, { color: themeColor }]}
      />
      <DepositorFields {...form} autoFocus />
      <StepButtons>
        <LoadingButton testID="submit" title="提交申请" onClick={next} />
      </StepButtons>
    </PageView>
  );
}

function AmountToCheck({
  card,
  amount = "0",
  wbAmount = "0",
  actTypeiSRmbAsRechargeBase = "0",
}: NonNullable<RouteParams["PayBank"]>) {
  const { themeColor } = useTheme();
  const word = useTranslateText().amount.name;
  const currency = card?.currencyType;
  const foreign = foreignUnit(currency);
  if (currency !== "CNY" && !foreign) return null;
  const isTypedForeign = foreign && same(actTypeiSRmbAsRechargeBase, 0);
  return (
    <View style={styles.block}>
      <Text style={styles.title}>{`核对充值${word}：`}</Text>
      <View style={styles.line}>
        <Text style={styles.sign}>{isTypedForeign ? foreign.symbol : "￥"}</Text>
        <Text testID="pay-amount" style={[styles.amount, { color: themeColor }]}>
          {isTypedForeign ? wbAmount : amount}
        </Text>
        <Text style={styles.unit}>{isTypedForeign ? foreign.unit : "人民币CNY"}</Text>
      </View>
      {foreign &&
        (isTypedForeign ? (
          <WorthLine text="预计到账" amount={bookedAmount(currency, amount)} unit="人民币CNY" />
        ) : (
          <WorthLine text="预计支付" amount={wbAmount} unit={foreign.unit} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: "center", paddingTop: Screen.width(32), backgroundColor: "#fff" },
  title: { color: "#666", fontSize: Screen.size(28) },
  line: { flexDirection: "row", alignItems: "baseline", marginVertical: Screen.width(20) },
  sign: { marginRight: Screen.width(8), color: "#333", fontSize: Screen.size(36) },
  amount: { fontSize: Screen.size(60), fontWeight: "bold" },
  unit: {
    marginLeft: Screen.width(8),
    color: quietText,
    fontSize: Screen.size(26),
    fontWeight: "bold",
  },
  hint: { fontWeight: "bold" },
});
