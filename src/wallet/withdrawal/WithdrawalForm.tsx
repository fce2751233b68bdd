/*
 * Lays out the withdrawal form: account, amount, estimate, direct recharge, counts, notes and the
 * submit button. Input goes to the model through its setters and comes back as props, so the parts
 * below agree on one amount and one payee. The only state kept here is whether the account picker
 * is open.
 */
import { useState } from "react";
import { Keyboard, StyleSheet, TouchableOpacity, View } from "react-native";
import { RT } from "@/common/overlay/RT";
import { quietText } from "@/common/ui/colours";
import { MoneyField } from "@/common/ui/MoneyField";
import { Screen } from "@/common/ui/Screen";
import { Text } from "@/common/ui/Text";
import { ListRow } from "@/shell/ui/ListRow";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { TickBox } from "@/shell/ui/TickBox";
import { useTranslateText } from "@/store/config/read";
import { EstimateLines } from "./EstimateLines";
import { PayeeLine } from "./PayeeLine";
import { PayeePicker } from "./PayeePicker";
import type { WithdrawalModel } from "./useWithdrawal";
import { WithdrawalCounts } from "./WithdrawalCounts";
import { mtzcPromise, WithdrawalNotes } from "./WithdrawalNotes";

export function WithdrawalForm({ model }: { model: WithdrawalModel }) {
  const { amount: amountWord, amountUnit } = useTranslateText();
  const [isChoosing, setIsChoosing] = useState(false);
  // NoPayee takes the form's place when an account is needed and none is held, so the picker has
  // something to offer here. The payee can still be undefined: shownPayee gives none once a chosen
  // wallet of the aggregate kind has gone, and the row then asks for a choice.
  const { payee, kind, amount, range, isSubmitted } = model;
  // amountRange gives Infinity where the platform sets no upper bound, and that must not reach the
  // placeholder. Bounds are then false and the field falls back to a plain request for an amount.
  // With 100 and 50000 the hint reads 100-50000 followed by the unit.
  const bounds = Number.isFinite(range.high) && `${range.low}-${range.high}${amountUnit.name}`;
  // After a submission the button stays pressable but only shows a toast, so another press cannot
  // send the same request again. The picker stays mounted and is shown by its visible flag.
  return (
    <View style={styles.page}>
      <View style={styles.box}>
        {model.needsPayee && (
          <ListRow
            testID="payee"
            itemBoxStyle={styles.payee}
            onPress={() => {
              // The amount field may still have the focus; without this the keyboard could stay up
              // over the panel that opens next.
              Keyboard.dismiss();
              setIsChoosing(true);
            }}
          >
            {payee ? (
              <PayeeLine payee={payee} code={kind.code} />
            ) : (
              <Text style={styles.noPayee}>请选择收款账户</Text>
            )}
          </ListRow>
        )}
        <View style={styles.amount}>
          <Text style={styles.yuan}>￥</Text>
          <MoneyField
            testID="amount"
            style={styles.field}
            value={amount}
            placeholder={bounds || `请输入${amountWord.name}`}
            onChangeText={model.setAmount}
          />
        </View>
        {/* A direct recharge pays nothing out. */}
        {!model.isMtzc && <EstimateLines model={model} />}
        {model.offersMtzc && (
          <View style={styles.mtzc}>
            <TouchableOpacity testID="mtzc" style={styles.mtzcLine} onPress={model.toggleMtzc}>
              <Text style={styles.mtzcLabel}>免提直充</Text>
              <TickBox isTicked={model.isMtzc} />
            </TouchableOpacity>
            <Text style={styles.mtzcNote}>{mtzcPromise}</Text>
          </View>
        )}
        <WithdrawalCounts model={model} />
      </View>
      <WithdrawalNotes model={model} />
      <LoadingButton
        testID="submit"
        title={isSubmitted ? "已提交" : "提交申请"}
        loading={model.isSending}
        containerStyle={isSubmitted && styles.submitted}
        textStyle={isSubmitted && styles.submittedText}
        onClick={isSubmitted ? () => RT.toast("已提交") : model.submit}
      />
      <PayeePicker visible={isChoosing} close={() => setIsChoosing(false)} model={model} />
    </View>
  );
}

/**
 * The box clips its children, as the tinted account row would otherwise cover the rounded corners.
 * The amount field fills the height of its row, so a tap anywhere along that height focuses it.
 */
const styles = StyleSheet.create({
  page: { padding: Screen.width(24), paddingBottom: Screen.width(60) },
  box: { borderRadius: Screen.width(12), overflow: "hidden", backgroundColor: "#fff" },
  payee: { backgroundColor: "#fafafa" },
  noPayee: { color: quietText, fontSize: Screen.size(28), lineHeight: Screen.size(64) },
  amount: {
    flexDirection: "row",
    alignItems: "center",
    height: Screen.width(128),
    paddingHorizontal: Screen.width(24),
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
  },
  yuan: { marginBottom: Screen.width(8), color: "#333", fontSize: Screen.size(48) },
  field: {
    flex: 1,
    minWidth: 0,
    height: "100%",
    paddingVertical: 0,
    color: "#333",
    fontSize: Screen.size(48),
  },
  mtzc: { padding: Screen.width(24), borderBottomWidth: 1, borderBottomColor: "#eee" },
  mtzcLine: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  mtzcLabel: { color: "#333", fontSize: Screen.size(28) },
  mtzcNote: { marginTop: Screen.width(12), color: quietText, fontSize: Screen.size(24) },
  submitted: { backgroundColor: "#b3b3b3" },
  submittedText: { color: "#fff" },
});
