/*
 * Describes three password screens as plain data and finds the first thing wrong with what was
 * typed. Each form pairs small tests on the typed values with the words to show, and passwordFault
 * walks those pairs in order. The order therefore matters: emptiness is asked before the pattern,
 * and the comparisons come last.
 */
import {
  regAccountNewPwd,
  regAccountPwd,
  regTradePassword,
  regTradePasswordString,
} from "@/common/logic/validationRules";

/** What the member has typed: the present password or the first one, a new one, and that again. */
export type Typed = { password: string; newPassword: string; repeated: string };

export interface PasswordForm {
  title: string;
  keyboardType?: "number-pad";
  /** In their order on the screen, each with its placeholder. */
  fields: readonly (readonly [field: keyof Typed, placeholder: string])[];
  /** What is wrong, and the words for it. The first that holds speaks. */
  faults: readonly (readonly [holds: (typed: Typed, account?: string) => boolean, text: string])[];
  done: string;
}

const isEmpty = (field: keyof Typed) => (typed: Typed) => typed[field] === "";
/**
 * A rule with the g or y flag would keep its lastIndex between calls and answer differently for
 * the same text, so rules given here must have neither.
 */
const breaks = (rule: RegExp, field: keyof Typed) => (typed: Typed) => !rule.test(typed[field]);
const isUnlike = (typed: Typed) => typed.repeated !== typed.newPassword;
const isOld = (typed: Typed) => typed.password === typed.newPassword;
const sixDigits = (name: string) => regTradePasswordString + name;

/**
 * The user name test compares exactly, capitals included, and stays silent when no account is
 * passed, since a string never equals undefined.
 */
export const loginPasswordForm: PasswordForm = {
  title: "修改登录密码",
  fields: [
    ["password", "请输入旧登录密码"],
    ["newPassword", "新密码(任意6-16位,数字字母组成)"],
    ["repeated", "请再次输入新登录密码"],
  ],
  faults: [
    [isEmpty("password"), "请输入旧登录密码"],
    [breaks(regAccountPwd, "password"), "旧密码格式错误(6-16位,数字字母或下划线组成)"],
    [isEmpty("newPassword"), "请输入新登录密码"],
    [breaks(regAccountNewPwd, "newPassword"), "新密码格式错误(任意6-16位,数字字母组成)"],
    [({ newPassword }, account) => newPassword === account, "新密码不能与用户名相同"],
    [isEmpty("repeated"), "请再次输入新登录密码"],
    [isUnlike, "两次输入的新密码不一致"],
    [isOld, "新密码不能与旧密码相同"],
  ],
  done: "修改成功",
};

/**
 * There is no present password to ask for, so no fault reads that field. An empty new password has
 * no words of its own and is left to regTradePassword.
 */
export const firstTradePasswordForm: PasswordForm = {
  title: "设置交易密码",
  keyboardType: "number-pad",
  fields: [
    ["newPassword", "请输入6位数字的交易密码"],
    ["repeated", "请再次输入交易密码"],
  ],
  faults: [
    [breaks(regTradePassword, "newPassword"), sixDigits("交易密码")],
    [isEmpty("repeated"), "请再次输入交易密码"],
    [isUnlike, "两次输入的交易密码不一致"],
  ],
  done: "密码设置成功",
};

export const tradePasswordForm: PasswordForm = {
  title: "修改交易密码",
  keyboardType: "number-pad",
  fields: [
    ["password", "请输入旧交易密码"],
    ["newPassword", "请输入新的交易密码"],
    ["repeated", "请再次输入新交易密码"],
  ],
  faults: [
    [isEmpty("password"), "请输入旧交易密码"],
    [breaks(regTradePassword, "password"), sixDigits("旧交易密码")],
    [breaks(regTradePassword, "newPassword"), sixDigits("新交易密码")],
    [isEmpty("repeated"), "请再次输入新交易密码"],
    [isUnlike, "两次输入的新密码不一致"],
    [isOld, "新密码不能与旧密码相同"],
  ],
  done: "密码修改成功",
};

/**
 * Gives undefined when no fault holds. With loginPasswordForm and all three fields empty, the
 * first test already holds, so only "请输入旧登录密码" comes back.
 */
export const passwordFault = (
  { faults }: PasswordForm,
  typed: Typed,
  account?: string,
): string | undefined => faults.find(([holds]) => holds(typed, account))?.[1];
