/**
 * The app's one set of input patterns, each with the text that a form puts before the name of the
 * field: `regTradePasswordString` and "交易密码" make that field's message.
 */
export const regAccountLong = /^[A-Za-z0-9_-]{4,32}$/;

export const regAccountPwd = /^[A-Za-z0-9_-]{6,16}$/;
export const regAccountPwdString = "请输入6-16数字字母下划线的";

export const regAccountNewPwd = /^[A-Za-z0-9]{6,16}$/;

export const regAccountIsFirstEng = /^[A-Za-z]/;
export const regAccountIsFirstEngString = "请输入首位是英文的";

export const regTradePassword = /^[0-9]{6}$/;
export const regTradePasswordString = "请输入6位纯数字的";

export const regBankNumber = /^\d{11,30}$/;

/** A positive number: digits and at most one point between them, not zero. */
export const regMoney =
  /^(([0-9]+\.[0-9]*[1-9][0-9]*)|([0-9]*[1-9][0-9]*\.[0-9]+)|([0-9]*[1-9][0-9]*))$/;
export const regMoneyString = "请输入有效金额";

export const regMoneyDecimal = /^(([1-9][0-9]*)|(([0]\.\d{1,2}|[1-9][0-9]*\.\d{1,2})))$/;
export const regMoneyDecimalString = "金额只能保留2位小数";

export const regMoneyInteger = /^\+?[1-9][0-9]*$/;
export const regMoneyIntegerString = "金额必须是整数";

export const regIntegralMoney = regMoney;
export const regIntegralMoneyString = "请输入正确的兑换积分";

/** Finds pictographs and emoticons: a receiving account that holds one is refused. */
export const receiveAddressRegExp = /[\u{1F300}-\u{1F64F}]/u;
export const receiveAddressRegExpString = "请输入正确的收款账号，不包含空格、表情符号";
