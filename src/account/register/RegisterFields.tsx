/*
 * Draws the inputs of the register form: account, password and repetition first, then the
 * operator's columns, and the captcha code last. bind ties an input to one key of state.fields, so
 * text goes through form.type into the state and comes back as the value.
 */
import { View } from "react-native";
import { same } from "@/common/logic/isOn";
import type { RegisterColumn } from "@/net/catalogue";
import type { ServiceConfig } from "@/store/config/types";
import { CodeField } from "../form/CodeField";
import { EntryField } from "../form/EntryField";
import type { Look } from "../form/look";
import { isCodeColumn } from "./columns";
import type { RegisterForm, RegisterState } from "./registerForm";
import { accountRuleOf, asksForCode, passwordRuleOf } from "./registerRules";

interface RegisterFieldsProps {
  look: Look;
  form: RegisterForm;
  state: RegisterState;
  parameters: ServiceConfig;
  hasLabels?: boolean;
}

/**
 * Only an isMust of 0 marks a field as optional; a column without isMust keeps its plain message.
 * The message "QQ" with isMust 0 becomes "QQ(选填)".
 */
const promptOf = ({ message = "", isMust }: RegisterColumn) =>
  same(isMust, 0) ? `${message}(选填)` : message;

/** Account, password and its repetition, then what the operator asks for. */
export function RegisterFields({ look, form, state, parameters, hasLabels }: RegisterFieldsProps) {
  const { fields, columns } = state;
  // The computed key sends just the field that changed, so form.type has to merge it with the
  // others. Labels are passed on only for skins that have them.
  const bind = (field: string, label: string | undefined) => ({
    look: look.field,
    field,
    label: hasLabels ? label : undefined,
    value: fields[field],
    onChange: (text: string) => form.type({ [field]: text }),
  });
  // The code's column is taken out of the list because CodeField draws it below; otherwise
  // verifyCode would have two inputs. A column with isAllowUpdate 0, such as a read-only promote
  // code, shows its value but takes no typing.
  return (
    <View style={look.fields}>
      <EntryField
        {...bind("memberAccount", "设置账号")}
        placeholder={accountRuleOf(columns, parameters).tip}
        hint={columns.byField.memberAccount?.redTip}
      />
      <EntryField
        {...bind("password", "设置密码")}
        isSecret
        placeholder={passwordRuleOf(columns).tip}
        hint={columns.byField.password?.redTip}
      />
      <EntryField {...bind("repassword", "确认密码")} isSecret placeholder="请再次输入您的密码" />
      {columns.shown
        .filter((column) => !isCodeColumn(column))
        .map((column) => (
          <EntryField
            key={column.attributeValue}
            {...bind(column.attributeValue, column.attributeName)}
            placeholder={promptOf(column)}
            editable={!same(column.isAllowUpdate, 0)}
            hint={column.redTip}
          />
        ))}
      {asksForCode(columns, parameters) ? (
        <CodeField {...bind("verifyCode", "验证码")} picture={form.picture} />
      ) : null}
    </View>
  );
}
