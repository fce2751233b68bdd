import {
  type Amount,
  cutDecimals,
  dividedBy,
  plainNumber,
  roundDecimals,
  times,
} from "@/common/logic/decimal";
import {
  regMoney,
  regMoneyDecimal,
  regMoneyDecimalString,
  regMoneyString,
} from "@/common/logic/validationRules";
import { CurrencyTable, type Rates } from "@/domain/money/currencies";

/** What a deposit is paid in, and how that relates to CNY, in which it is booked. */
export interface Conversion {
  /** Currency of the receiving account, or its coin. */
  currency: string;
  /** The member types CNY, though the account takes something else. */
  typedInCny: boolean;
  /** CNY for one unit; for TWD and THB the units for one CNY. 0 where nobody tells. */
  rate: Amount;
  /** A coin account brings its own rate. */
  isCoin?: boolean;
}

export const cny: Conversion = { currency: "CNY", typedInCny: true, rate: 1 };

export const isForeign = ({ currency, isCoin }: Conversion): boolean =>
  isCoin || currency !== "CNY";

/** Whether the field holds the account's own currency. */
export const isWb = (conversion: Conversion): boolean =>
  isForeign(conversion) && !conversion.typedInCny;

/** Nothing foreign can be ordered without one. */
export const hasRate = ({ rate }: Conversion): boolean => Number(rate) > 0;

/** What may be typed: coins have as many, and of yuan the member hears that two are the most. */
export const depositDecimals = 8;

/** A deposit as it is being typed. */
export interface DepositAmount {
  /** What the field shows. */
  typed: string;
  /** In CNY: what is checked, ordered and booked. */
  amount: string;
  /** In the account's currency. */
  wbAmount: string;
}

/** Digits and at most one point, with at least one digit. */
const isNumber = (text: string): boolean => /^(\d+\.?\d*|\.\d+)$/.test(text);

/** A coin that is worth much is paid in small parts. */
export const coinsFor = (amount: Amount, rate: Amount): string =>
  roundDecimals(dividedBy(amount, rate), Number(rate) >= 100 ? 8 : 2);

function fromCny(amount: string, { rate, currency, isCoin }: Conversion): string {
  if (isCoin) return coinsFor(amount, rate);
  return roundDecimals(currency === "USDT" ? dividedBy(amount, rate) : times(amount, rate));
}

function toCny(wbAmount: string, { rate, currency, isCoin }: Conversion): string {
  if (isCoin) return roundDecimals(times(wbAmount, rate));
  const exact = currency === "USDT" ? times(wbAmount, rate) : dividedBy(wbAmount, rate);
  return plainNumber(cutDecimals(exact, 8));
}

/** The amounts behind a typed text; what can't be read or converted is empty. */
export function convert(typed: string, conversion: Conversion): DepositAmount {
  const text = typed.trim();
  const number = isNumber(text) ? plainNumber(text) : "";
  if (!isForeign(conversion)) return { typed, amount: number, wbAmount: number };
  const canConvert = number !== "" && hasRate(conversion);
  return conversion.typedInCny
    ? { typed, amount: number, wbAmount: canConvert ? fromCny(number, conversion) : "" }
    : { typed, amount: canConvert ? toCny(number, conversion) : "", wbAmount: number };
}

/** Bounds of an account or channel, in CNY. */
export interface Limits {
  min?: Amount;
  max?: Amount;
}

const isGiven = (bound: Amount) => bound !== undefined && bound !== null && bound !== "";

export const limitsText = ({ min, max }: Limits, between = "~"): string =>
  `${isGiven(min) ? min : 0}${between}${isGiven(max) ? max : "不限"}`;

/** Beside another currency, bounds say what they are in. */
export const limitsBeside = (currency: string | undefined, limits: Limits): string =>
  limitsText(limits) + (currency && currency !== "CNY" ? "人民币CNY" : "");

/** What is wrong with a deposit, or nothing. `word` is what the operator calls an amount. */
export function checkAmount(
  { typed, amount, wbAmount }: DepositAmount,
  conversion: Conversion,
  { min, max }: Limits,
  word = "金额",
): string | undefined {
  const text = typed.trim();
  if (text === "" || (isNumber(text) && Number(text) === 0)) return `请输入${word}`;
  // Neither side may come to nothing: there may be no rate, or less to pay than the smallest part.
  if (!regMoney.test(amount) || !regMoney.test(wbAmount)) return regMoneyString;
  if (!isWb(conversion) && !regMoneyDecimal.test(amount)) return regMoneyDecimalString;
  if (isGiven(min) && Number(amount) < Number(min)) return `金额不能小于${min}人民币CNY`;
  if (isGiven(max) && Number(amount) > Number(max)) return `金额不能大于${max}人民币CNY`;
  return undefined;
}

/** The configured rate for deposits in a currency; 0 where there is none. */
export const rechargeRate = (currency: string, rates: Rates): Amount => {
  const key = CurrencyTable[currency]?.exchange_rate_recharge_key;
  return (key && rates[key]) ?? 0;
};

interface PresetChannel {
  payAmountType?: unknown;
  payFixedAmount?: string;
  payOptionalAmount?: string;
}

/** Channels that take certain amounts only. */
export const isFixed = (channel: PresetChannel | undefined): boolean =>
  Number(channel?.payAmountType) === 2;

/** Amounts on offer: the channel's, else the given ones. */
export function presetsOf(
  channel: PresetChannel | undefined,
  standard: readonly string[],
): readonly string[] {
  const own = isFixed(channel) ? channel?.payFixedAmount : channel?.payOptionalAmount;
  if (own)
    return String(own)
      .split(",")
      .map((one) => one.trim());
  return isFixed(channel) ? [] : standard;
}
