import { isOn } from "@/common/logic/isOn";
import { regAccountIsFirstEng, regAccountIsFirstEngString } from "@/common/logic/validationRules";
import type { RegisterColumn } from "@/net/catalogue";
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

/** The first required column without a value. A slider makes up for the code of a picture. */
const missingColumn = (
  fields: RegisterFields,
  { shown }: RegisterColumns,
  parameters: ServiceConfig,
): RegisterColumn | undefined =>
  shown
    .filter((column) => !isCodeColumn(column) || captchaKind(parameters) === "picture")
    .find((column) => isRequired(column) && !fields[column.attributeValue]);

/** Whether every field holds something, right or wrong. */
export const isFormFull = (
  fields: RegisterFields,
  columns: RegisterColumns,
  parameters: ServiceConfig,
): boolean =>
  Boolean(fields.memberAccount && fields.password && fields.repassword) &&
  missingColumn(fields, columns, parameters) === undefined;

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
  const missing = missingColumn(fields, columns, parameters);
  return missing && (missing.message || `请输入${missing.attributeName}`);
}
