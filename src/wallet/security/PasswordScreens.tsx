/*
 * Holds three password screens that share one form. Each outer component picks a form description
 * and the request to send; PasswordScreen keeps the typed text, checks it, sends it under a mask
 * and tells the outcome. An answer without a code is treated as unknown, a refusal leaves the form
 * open, and a success closes the screen.
 */
import { type ComponentProps, useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { secondTapOver } from "@/common/logic/timing";
import { RT, withMask } from "@/common/overlay/RT";
import { Icon } from "@/common/ui/Icon";
import { keepFocus } from "@/common/ui/keepFocus";
import { Screen } from "@/common/ui/Screen";
import { TextInput } from "@/common/ui/Text";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { ApichangePassword, ApisetTraderPw, ApiupdateWithdrawalPw } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import type { Answer } from "@/net/types";
import { useMember } from "@/shell/member";
import { PageView } from "@/shell/PageView";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useCloseScreen } from "@/shell/useCloseScreen";
import { useTheme } from "@/store/config/theme";
import { renewRememberedPassword } from "@/store/user/rememberedAccount";
import {
  firstTradePasswordForm,
  loginPasswordForm,
  type PasswordForm,
  passwordFault,
  type Typed,
  tradePasswordForm,
} from "./passwordForms";

export function UpdateLoginPassword() {
  const { memberAccount = "" } = useMember();
  // The remembered password is renewed after a success alone, so a refused change leaves the
  // stored one as it was. The answer is returned in either case, because PasswordScreen judges it.
  const send = async ({ password, newPassword }: Typed) => {
    const answer = await ApichangePassword({ oldPassword: password, newPassword });
    if (isSuccess(answer)) await renewRememberedPassword(memberAccount, newPassword);
    return answer;
  };
  return <PasswordScreen form={loginPasswordForm} account={memberAccount} send={send} />;
}

/**
 * There is no old password to send here, so the request takes just the new one from the typed
 * values.
 */
export const SetTraderPassword = () => (
  <PasswordScreen
    form={firstTradePasswordForm}
    send={({ newPassword }) => ApisetTraderPw({ password: newPassword })}
  />
);

/**
 * Unlike the first setting, a change sends the old password along with the new one.
 */
export const UpdateTraderPassword = () => (
  <PasswordScreen
    form={tradePasswordForm}
    send={({ password, newPassword }) =>
      ApiupdateWithdrawalPw({ oldPassword: password, newPassword })
    }
  />
);

/** Fields of hidden text, their checks and one request. A success leads back. */
function PasswordScreen({
  form,
  account,
  send,
}: {
  /**
   * Supplies the title, the fields in their order, the keyboard and the closing message, and
   * passwordFault checks the typed text by it.
   */
  form: PasswordForm;
  /** A password may not be the same. */
  account?: string;
  /**
   * Must resolve with the server's answer, refusals included. A rejection is caught and told as an
   * unknown outcome.
   */
  send: (typed: Typed) => Promise<Answer>;
}) {
  const close = useCloseScreen();
  // All three keys exist whatever fields the form shows, so each input has a text from the start
  // and a field that is not shown stays "".
  const [typed, setTyped] = useState<Typed>({ password: "", newPassword: "", repeated: "" });
  // The order matters: the check ends the press before any request, a missing code is sorted out
  // before isSuccess, and just a success reaches the closing steps. A thrown request becomes
  // undefined and so takes the path of the missing code.
  const [submit, isSending] = useBusyPress(async () => {
    const fault = passwordFault(form, typed, account);
    if (fault) return RT.toast(fault);
    // Whoever could type on now would take that for the new password.
    const answer = await withMask("提交中", () => send(typed)).catch(() => undefined);
    // No list tells whether it was changed.
    if (answer?.code == null)
      return RT.toast("网络异常，新密码可能已经生效，请先用新密码试一次", 5000);
    // The client tells of a refusal.
    if (!isSuccess(answer)) return;
    // The message comes first, and the screen stays until secondTapOver resolves; closing earlier
    // would put the screen beneath under a finger that is still tapping.
    RT.toast(form.done);
    await secondTapOver();
    close();
  });

  return (
    <PageView title={form.title}>
      <View style={styles.group}>
        {form.fields.map(([field, placeholder]) => (
          <PasswordField
            key={field}
            testID={field}
            placeholder={placeholder}
            keyboardType={form.keyboardType}
            value={typed[field]}
            onChangeText={(text) => setTyped((now) => ({ ...now, [field]: text }))}
          />
        ))}
      </View>
      <LoadingButton
        testID="confirm"
        title="确定"
        loading={isSending}
        containerStyle={styles.button}
        onClick={submit}
      />
    </PageView>
  );
}

/**
 * testID is taken apart from the other props because it also names the eye button, as in
 * "eye-newPassword". The settings against correction and filling in stand after the spread, so
 * they win over passed props.
 */
function PasswordField({
  testID,
  ...field
}: Pick<
  ComponentProps<typeof TextInput>,
  "placeholder" | "keyboardType" | "value" | "onChangeText"
> & { testID: string }) {
  const { borderColor } = useTheme();
  // Each field has its own state, so showing one password leaves the others hidden, and a newly
  // opened screen starts with hidden text.
  const [isHidden, setIsHidden] = useState(true);
  return (
    <View style={[styles.row, { borderBottomColor: borderColor }]}>
      <Icon name="U+E6A0" size={Screen.width(36)} color="#999" />
      <TextInput
        {...field}
        testID={testID}
        style={styles.input}
        secureTextEntry={isHidden}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="off"
        importantForAutofill="no"
        textContentType="oneTimeCode"
      />
      <TouchableOpacity
        {...keepFocus}
        testID={`eye-${testID}`}
        hitSlop={8}
        onPress={() => setIsHidden(!isHidden)}
      >
        <Icon name={isHidden ? "yincang" : "yanjing-zheng"} size={Screen.width(40)} color="#999" />
      </TouchableOpacity>
    </View>
  );
}

/**
 * In input, flex 1 with minWidth 0 lets a long text shrink to the free width instead of pushing
 * the eye button out of the row.
 */
const styles = StyleSheet.create({
  group: { marginTop: Screen.width(24), backgroundColor: "#fff" },
  row: {
    height: Screen.width(96),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: Screen.width(24),
    borderBottomWidth: 1,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: "100%",
    paddingVertical: 0,
    paddingHorizontal: Screen.width(20),
    color: "#333",
    fontSize: Screen.size(28),
  },
  button: {
    width: Screen.width(702),
    alignSelf: "center",
    marginTop: Screen.width(60),
    marginBottom: Screen.width(40),
  },
});
