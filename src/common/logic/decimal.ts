import { Decimal as Base } from "decimal.js";
import { ungrouped } from "./money";

const Decimal = Base.clone({ precision: 64, toExpNeg: -9e15, toExpPos: 9e15 });
type Decimal = Base;

export type Amount = number | string | null | undefined;

/** An amount as an exact decimal; nothing, or a text that is no number, counts as 0. */
function read(amount: Amount): Decimal {
  const text = ungrouped(String(amount ?? "")).trim();
  try {
    const value = new Decimal(text === "" ? 0 : text);
    return value.isFinite() ? value : new Decimal(0);
  } catch {
    return new Decimal(0);
  }
}

/** A number as plain decimal text, never in exponent form. */
export const plainNumber = (amount: Amount): string => read(amount).toFixed();

/** How many decimals an amount is written with: "1.50" has two. */
function writtenDecimals(amount: Amount): number {
  const text = ungrouped(String(amount ?? "")).trim();
  return /^[+-]?\d*\.?\d*$/.test(text)
    ? (text.split(".")[1]?.length ?? 0)
    : read(amount).decimalPlaces();
}

export const accAdd = (a: Amount, b: Amount): number => read(a).plus(read(b)).toNumber();

/** The difference, written with the decimals of the more exact of the two. */
export const Subtr = (a: Amount, b: Amount): string =>
  read(a)
    .minus(read(b))
    .toFixed(Math.max(writtenDecimals(a), writtenDecimals(b)));

export const accMul = (a: Amount, b: Amount): number => read(a).times(read(b)).toNumber();

export const accDiv = (a: Amount, b: Amount): number => read(a).div(read(b)).toNumber();

/** Product and quotient with all their digits. A division by 0 gives 0. */
export const times = (a: Amount, b: Amount): string => read(a).times(read(b)).toFixed();
export const dividedBy = (a: Amount, b: Amount): string =>
  read(b).isZero() ? "0" : read(a).div(read(b)).toFixed();

/** Rounds half up to a number of decimals, and writes all of them. */
export const roundDecimals = (amount: Amount, decimals = 2): string =>
  read(amount).toDecimalPlaces(decimals, Decimal.ROUND_HALF_UP).toFixed(decimals);

export const isBelow = (a: Amount, b: Amount): boolean => read(a).lessThan(read(b));

/** Whether a balance falls short of the amount. One that nobody has told never does. */
export const isTooMuch = (amount: Amount, balance: Amount): boolean =>
  balance != null && balance !== "" && isBelow(balance, amount);

/** Cuts to a number of decimals, never rounding, and keeps trailing zeros: "7.00". */
export function cutDecimals(amount: Amount, decimals: number): string {
  const cut = read(amount).toDecimalPlaces(decimals, Decimal.ROUND_DOWN);
  return (cut.isZero() ? new Decimal(0) : cut).toFixed(decimals);
}

/** The whole units that can be moved of a balance: of one below 0 nothing. */
export const movable = (balance: Amount): string =>
  isBelow(balance, 0) ? "" : cutDecimals(balance, 0);

/** Cuts toward zero, as a number. */
export const toFixed2 = (amount: Amount, decimals = 2): number =>
  Number(cutDecimals(amount, decimals));

/** Rounds half up to cents, then writes it with this many decimals. */
export function toFixedFix(amount: Amount, decimals = 2): string {
  const cents = read(amount).toDecimalPlaces(2, Decimal.ROUND_HALF_UP);
  return (cents.isZero() ? new Decimal(0) : cents).toFixed(decimals);
}

/**
 * Cleans a whole number that is being typed. Gives `maximum` when it is reached, and `fallback`
 * when nothing usable is left. Only one leading zero and one run of other characters go at a time.
 */
export function checkNumber(
  input: unknown,
  fallback: string | number = "",
  maximum: string | number = 9999999,
): string {
  const text = String(input ?? "")
    .replace(/^0/, "")
    .replace(/\D+/, "");
  const value = Number(text);
  if (value >= Number(maximum)) return String(maximum);
  return value > 0 ? text : String(fallback);
}

/**
 * Computes a text such as "19.99 * 100" with + - * / and parentheses in exact decimals.
 * Throws when it can't be read.
 */
export function evaluate(expression: string | number): number {
  const source = String(expression);
  const pieces = source.match(/\d+\.?\d*(?:e[+-]?\d+)?|\.\d+(?:e[+-]?\d+)?|\S/gi) ?? [];
  let place = 0;
  const unreadable = () => new Error(`Not an arithmetic expression: ${source}`);

  const operand = (): Decimal => {
    const piece = pieces[place++];
    if (piece === "-") return operand().neg();
    if (piece === "+") return operand();
    if (piece === "(") {
      const inner = sum();
      if (pieces[place++] !== ")") throw unreadable();
      return inner;
    }
    if (piece === undefined || !/\d/.test(piece)) throw unreadable();
    return new Decimal(piece);
  };
  const product = (): Decimal => {
    let value = operand();
    while (pieces[place] === "*" || pieces[place] === "/") {
      value = pieces[place++] === "*" ? value.times(operand()) : value.div(operand());
    }
    return value;
  };
  const sum = (): Decimal => {
    let value = product();
    while (pieces[place] === "+" || pieces[place] === "-") {
      value = pieces[place++] === "+" ? value.plus(product()) : value.minus(product());
    }
    return value;
  };

  const result = sum();
  if (place < pieces.length) throw unreadable();
  return result.toNumber();
}
