/*
 * Collects an account, an amount and a remark, and sends them as a transfer to another member. All
 * three fields live in one state object, from which memberTransfer makes a trade form on each
 * render. useTradePassword takes that form and gives back the press handler and the sending flag
 * for the button. After a success the form is emptied, unless it has been edited in the meantime.
 */
import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { checkNumber } from "@/common/logic/decimal";
import { Icon } from "@/common/ui/Icon";
import { MoneyField } from "@/common/ui/MoneyField";
import { Screen } from "@/common/ui/Screen";
import { Text, TextInput } from "@/common/ui/Text";
import { refreshBalance } from "@/domain/money/sendMoney";
import { useTradePassword } from "@/domain/money/useTradePassword";
import { useBalanceText } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useTheme } from "@/store/config/theme";
import { memberTransfer, type TransferFields } from "./memberTransfer";

/**
 * One shared object serves as the start and as each reset. It must not be changed in place, and
 * fill keeps to that by copying.
 */
const emptyForm: TransferFields = { receiverAccount: "", amount: "", remark: "" };

/** Sends money from the member's wallet to that of another member. */
export function TransferToMember() {
  const { buttonColor, buttonFrontColor } = useTheme();
  const balance = useBalanceText();
  const [form, setForm] = useState(emptyForm);
  // Merges into the latest state and not into the rendered one, so two edits before the next
  // render both survive. Each call makes a new object, even for the same text, and clear relies on
  // that to notice an edit.
  const fill = (typed: Partial<TransferFields>) => setForm((now) => ({ ...now, ...typed }));

  // What has been typed since the press is for the next one.
  const clear = () => setForm((now) => (now === form ? emptyForm : now));
  // The fields to send and the form that clear compares with come from the same render. If the
  // remark is edited while that form is being sent, the state is a new object and clear leaves it
  // alone; if nothing was touched, it is still the same object and gives way to emptyForm.
  const { press, isSending } = useTradePassword(memberTransfer(form, clear));

  // The account is kept as typed and is only tidied in memberTransfer, whereas the amount is put
  // through checkNumber on each change. The remark is held to 50 characters by the field itself,
  // in line with its placeholder.
  return (
    <PageView title="转账">
      <View style={styles.balance}>
        <Text style={styles.text}>账户余额</Text>
        <Text testID="transfer-balance" style={styles.balanceAmount}>
          ¥{balance}
        </Text>
        <TouchableOpacity testID="refresh-balance" hitSlop={12} onPress={refreshBalance}>
          <Icon name="shuaxin" size={Screen.width(36)} color="#999" />
        </TouchableOpacity>
      </View>
      <View style={styles.card}>
        <View style={styles.row}>
          <Text style={styles.text}>转账账户</Text>
          <TextInput
            testID="receiver"
            style={styles.receiver}
            placeholder="请输入账号"
            autoCapitalize="none"
            autoCorrect={false}
            value={form.receiverAccount}
            onChangeText={(receiverAccount) => fill({ receiverAccount })}
          />
        </View>
        <Text style={styles.heading}>转账金额</Text>
        <View style={styles.amountRow}>
          <Text style={styles.yuan}>¥</Text>
          <MoneyField
            decimals={0}
            testID="transfer-amount"
            style={styles.amount}
            placeholder="输入转账金额"
            value={form.amount}
            onChangeText={(typed) => fill({ amount: checkNumber(typed) })}
          />
        </View>
      </View>
      <View style={styles.card}>
        <Text style={styles.heading}>转账备注</Text>
        <TextInput
          testID="remark"
          style={styles.remark}
          placeholder="添加备注(50字以内)"
          multiline
          maxLength={50}
          autoCapitalize="none"
          value={form.remark}
          onChangeText={(remark) => fill({ remark })}
        />
      </View>
      <LoadingButton
        testID="transfer"
        title="确定"
        loading={isSending}
        containerStyle={[styles.button, { backgroundColor: buttonColor }]}
        textStyle={{ color: buttonFrontColor }}
        onClick={press}
      />
    </PageView>
  );
}

/**
 * The balance amount takes the free width and so pushes the refresh icon to the right edge. The
 * remark sets its vertical alignment because Android would otherwise centre the text of a
 * multiline field.
 */
const styles = StyleSheet.create({
  balance: {
    height: Screen.width(96),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: Screen.width(24),
    marginBottom: Screen.width(24),
    backgroundColor: "#fff",
  },
  balanceAmount: {
    flex: 1,
    marginHorizontal: Screen.width(20),
    color: "#333",
    fontSize: Screen.size(32),
    fontWeight: "bold",
  },
  text: { color: "#333", fontSize: Screen.size(28) },
  card: {
    marginBottom: Screen.width(24),
    paddingHorizontal: Screen.width(24),
    backgroundColor: "#fff",
  },
  row: {
    height: Screen.width(96),
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: 1,
    borderBottomColor: "#eee",
  },
  receiver: {
    flex: 1,
    minWidth: 0,
    height: "100%",
    marginLeft: Screen.width(32),
    paddingVertical: 0,
    color: "#333",
    fontSize: Screen.size(28),
  },
  heading: { marginTop: Screen.width(28), color: "#333", fontSize: Screen.size(28) },
  amountRow: { height: Screen.width(120), flexDirection: "row", alignItems: "center" },
  yuan: { color: "#333", fontSize: Screen.size(48), fontWeight: "bold" },
  amount: {
    flex: 1,
    minWidth: 0,
    height: "100%",
    marginLeft: Screen.width(16),
    paddingVertical: 0,
    color: "#333",
    fontSize: Screen.size(44),
  },
  remark: {
    height: Screen.width(150),
    marginTop: Screen.width(16),
    marginBottom: Screen.width(24),
    paddingVertical: 0,
    color: "#333",
    fontSize: Screen.size(28),
    textAlignVertical: "top",
  },
  button: { width: Screen.width(702), alignSelf: "center", marginTop: Screen.width(24) },
});
