import { regAccountLong, regAccountPwd, regAccountPwdString } from "@/common/logic/validationRules";
import type { ServiceConfig } from "@/store/config/types";
import { type CaptchaKind, captchaKind } from "../form/captchaKind";

export interface LoginFields {
  memberAccount: string;
  password: string;
  verifyCode: string;
}

export interface LoginState extends LoginFields {
  /** The account and its password stay on the phone after the next login. */
  remembers: boolean;
  /** The platform wants a captcha with the next login. */
  needsCaptcha: boolean;
  /** The account that the platform lets in without a captcha. */
  exemptAccount: string;
}

/** The captcha that the next login needs, if any. */
export function dueCaptcha(state: LoginState, parameters: ServiceConfig): CaptchaKind | undefined {
  const fromTheFirst = parameters.login_need_captcha_error_count === 0;
  const isExempt = state.exemptAccount !== "" && state.exemptAccount === state.memberAccount;
  const isDue = state.needsCaptcha || (fromTheFirst && !isExempt);
  return isDue ? captchaKind(parameters) : undefined;
}

/** The first thing wrong with the form. */
export function loginProblem(
  { memberAccount, password, verifyCode }: LoginFields,
  captcha: CaptchaKind | undefined,
): string | undefined {
  if (!memberAccount) return "请输入用户名";
  if (!regAccountLong.test(memberAccount)) return "用户名格式不正确";
  if (!password) return "请输入密码";
  if (!regAccountPwd.test(password)) return `${regAccountPwdString}密码`;
  if (captcha === "picture" && !verifyCode) return "请输入验证码";
  return undefined;
}
