import { isOn } from "@/common/logic/isOn";
import { regAccountIsFirstEng, regAccountIsFirstEngString } from "@/common/logic/validationRules";
import type { ServiceConfig } from "@/store/config/types";
import { captchaKind } from "../form/captchaKind";
import { accountRule, passwordRule, type Rule } from "../rules/accountRules";
import { isCodeColumn, isRequired, type RegisterColumns } from "./columns";

/** `memberAccount`, `password`, `repassword`, `verifyCode` and the operator's columns. */
export type RegisterFields = Partial<Record<string, string>>;

export const accountRuleOf = ({ byField }: RegisterColumns, parameters: ServiceConfig): Rule =>
  accountRule(byField.memberAccount?.ruleType, isOn(parameters.is_forbid_sym_account_reg));

export const passwordRuleOf = ({ byField }: RegisterColumns): Rule =>
  passwordRule(byField.loginPassword?.ruleType);

/** Whether the form asks for the code of a picture; a slider takes its place. */
export const asksForCode = ({ shown }: RegisterColumns, parameters: ServiceConfig): boolean =>
  shown.some(isCodeColumn) && captchaKind(parameters) === "picture";

/** The first thing wrong with the form, the terms aside. */
export function registerProblem(
  fields: RegisterFields,
  columns: RegisterColumns,
  parameters: ServiceConfig,
): string | undefined {
  const { memberAccount = "", password = "", repassword = "" } = fields;
  const account = accountRuleOf(columns, parameters);
  const secret = passwordRuleOf(columns);
  if (!memberAccount) return "请输入用户名";
  if (isOn(parameters.is_must_start_with_eng_reg) && !regAccountIsFirstEng.test(memberAccount)) {
    return `${regAccountIsFirstEngString}用户名`;
  }
  if (!account.pattern.test(memberAccount)) return `${account.message}用户名`;
  if (!password) return "请输入密码";
  if (!repassword) return "请再次输入密码";
  if (!secret.pattern.test(password)) return `${secret.message}密码`;
  if (memberAccount === repassword) return "密码不能与用户名相同";
  if (password !== repassword) return "两次输入的密码不相同";
  const missing = columns.shown
    .filter((column) => !isCodeColumn(column) || captchaKind(parameters) === "picture")
    .find((column) => isRequired(column) && !fields[column.attributeValue]);
  return missing && (missing.message || `请输入${missing.attributeName}`);
}
