/** What a new account name or password must look like, and how a form says so. */
export interface Rule {
  /** Matches the whole text. */
  pattern: RegExp;
  /** The message, up to the name of the field. */
  message: string;
  /** Stands in the empty field. */
  tip: string;
}

type Texts = Omit<Rule, "pattern">;

const anyPassword = "请输入6-16位,数字或字母,组成的";
const lowerCasePassword = "请输入6-16位,数字和小写字母,组成的";
const upperCasePassword = "请输入6-16位,数字和大写字母,组成的";

/** The operator gives the account and the password column one of these types each. */
const ruleTypes: Record<number, { pattern: RegExp; account: Texts; password: Texts }> = {
  1: {
    pattern: /^[A-Za-z0-9_-]{6,16}$/,
    account: {
      message: "请输入6-16位,字母/数字/下划线,任意组成的",
      tip: "用户名(6-16位,字母/数字/下划线,任意组成)",
    },
    password: { message: anyPassword, tip: "密码(6-16位,数字或字母)" },
  },
  2: {
    pattern: /^(?=.*[a-z])(?=.*\d)[a-z0-9_-]{6,16}$/,
    account: {
      message: "请输入6-16位,小写字母+数字/下划线可选,组成的",
      tip: "用户名(6-16位,小写字母+数字/下划线可选)",
    },
    password: { message: lowerCasePassword, tip: "密码(6-16位,数字和小写字母)" },
  },
  3: {
    pattern: /^(?=.*[A-Z])(?=.*\d)[A-Z0-9_-]{6,16}$/,
    account: {
      message: "请输入6-16位,大写字母+数字/下划线可选,组成的",
      tip: "用户名(6-16位,大写字母+数字/下划线可选)",
    },
    password: { message: upperCasePassword, tip: "密码(6-16位,数字和大写字母)" },
  },
  4: {
    pattern: /^[A-Za-z0-9]{6,16}$/,
    account: {
      message: "请输入6-16位,字母/数字,任意组成的",
      tip: "用户名(6-16位,字母/数字,任意组成)",
    },
    password: { message: anyPassword, tip: "密码(6-16位,字母/数字,任意组成)" },
  },
  5: {
    pattern: /^(?=.*[a-z])(?=.*\d)[a-z0-9]{6,16}$/,
    account: { message: "请输入6-16位,小写字母+数字,组成的", tip: "用户名(6-16位,小写字母+数字)" },
    password: { message: lowerCasePassword, tip: "密码(6-16位,小写字母+数字)" },
  },
  6: {
    pattern: /^(?=.*[A-Z])(?=.*\d)[A-Z0-9]{6,16}$/,
    account: { message: "请输入6-16位,大写字母+数字,组成的", tip: "用户名(6-16位,大写字母+数字)" },
    password: { message: upperCasePassword, tip: "密码(6-16位,大写字母+数字)" },
  },
};

const ruleOf = (type: number, field: "account" | "password"): Rule => {
  const row = ruleTypes[type] ?? (ruleTypes[1] as (typeof ruleTypes)[number]);
  return { pattern: row.pattern, ...row[field] };
};

/**
 * The rule of a new account name. Types 4 to 6 are 1 to 3 without "_" and "-"; `forbidsSigns` is the
 * operator's switch `is_forbid_sym_account_reg`.
 */
export const accountRule = (type: unknown, forbidsSigns: boolean): Rule => {
  const given = Number(type);
  return ruleOf(forbidsSigns && given >= 1 && given <= 3 ? given + 3 : given, "account");
};

export const passwordRule = (type: unknown): Rule => ruleOf(Number(type), "password");
