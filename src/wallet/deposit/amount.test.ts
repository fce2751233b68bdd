/*
 * Pins down how a typed deposit becomes an amount in CNY and one in the account's currency, when
 * it is refused and with which message, and which presets are offered. The tables run the same
 * path as a form would: the text is converted first, and the result is then checked against the
 * limits. The conversions are built by two small helpers, so each row shows just its currency,
 * rate and direction.
 */
import { describe, expect, it } from "vitest";
import { type Conversion, checkAmount, cny, convert, presetsOf, rechargeRate } from "./amount";

/**
 * By default the member types the account's own currency; `true` means that CNY is typed.
 */
const foreign = (currency: string, rate: number, typedInCny = false): Conversion => ({
  currency,
  rate,
  typedInCny,
});
/**
 * The same currency and rate as a plain USDT account, but `isCoin` switches to the rounding for
 * coins: 10 at 7.25 gives "72.50" and not "72.5".
 */
const coin = (rate: number, typedInCny = false): Conversion => ({
  ...foreign("USDT", rate, typedInCny),
  isCoin: true,
});

describe("a deposit is converted", () => {
  // Each row holds the typed text, the conversion, the CNY amount and the account's amount.
  // Towards CNY the result is cut, not rounded: 0.1 at 7.123456789 is 0.7123456789 and becomes
  // 0.71234567. Towards TWD or THB it is rounded to two places: 33.33 times 4.85 is 161.6505 and
  // becomes 161.65. A side that can't be worked out is empty, never "0".
  it.each([
    ["100", cny, "100", "100"],
    ["0100.", cny, "100", "100"],
    [" 12.50 ", cny, "12.5", "12.5"],
    ["100", foreign("TWD", 4.5), "22.22222222", "100"],
    ["450", foreign("TWD", 4.5), "100", "450"],
    ["100", foreign("TWD", 4.5, true), "100", "450.00"],
    ["100", foreign("THB", 4.9), "20.40816326", "100"],
    ["33.33", foreign("THB", 4.85, true), "33.33", "161.65"],
    ["10", foreign("USDT", 7.2), "72", "10"],
    ["100", foreign("USDT", 7.2, true), "100", "13.89"],
    ["0.1", foreign("USDT", 7.123456789), "0.71234567", "0.1"],
    ["10", coin(7.25), "72.50", "10"],
    ["100", coin(7.2, true), "100", "13.89"],
    // A costly coin is paid in small parts.
    ["500", coin(18500, true), "500", "0.02702703"],
    ["", foreign("TWD", 4.5), "", ""],
    ["1a", foreign("TWD", 4.5), "", ""],
    ["100", foreign("TWD", 0), "", "100"],
    ["100", foreign("TWD", 0, true), "100", ""],
    ["100", coin(0, true), "100", ""],
  ])("%j by %j", (typed, conversion, amount, wbAmount) => {
    // `typed` has to come back untouched, spaces included, since the field shows it.
    expect(convert(typed, conversion)).toEqual({ typed, amount, wbAmount });
  });

  it("at the operator's rate for deposits", () => {
    // Just one currency has a rate here, and it comes back as the configured text; the others fall
    // back to 0.
    const rates = { twd_cny_exchange_rate_recharge: "4.5" };
    expect(["TWD", "USDT", "CNY", "?"].map((one) => rechargeRate(one, rates))).toEqual([
      "4.5",
      0,
      0,
      0,
    ]);
  });
});

describe("a deposit is refused", () => {
  // One bound is a number and the other a text, as both kinds are accepted.
  const limits = { min: 100, max: "5000" };
  // The limits apply to CNY: 449.99 TWD at 4.5 is about 99.998 and falls short of 100. The limit
  // of two decimals holds only where CNY is typed, so 12.345 passes as TWD. Typing 0.03 CNY at 7.2
  // comes to 0.004 USDT, which rounds to "0.00" and is refused although the typed text is a valid
  // number.
  it.each([
    ["", cny, {}, "请输入金额"],
    ["  ", foreign("TWD", 4.5), {}, "请输入金额"],
    ["0.00", cny, {}, "请输入金额"],
    ["abc", cny, {}, "请输入有效金额"],
    ["-5", cny, {}, "请输入有效金额"],
    ["1e3", cny, {}, "请输入有效金额"],
    ["1.2.3", cny, {}, "请输入有效金额"],
    ["1,000", foreign("USDT", 7.2), {}, "请输入有效金额"],
    ["12.345", cny, {}, "金额只能保留2位小数"],
    ["12.345", foreign("TWD", 4.5, true), {}, "金额只能保留2位小数"],
    ["12.345", foreign("TWD", 4.5), {}, undefined],
    ["0100.", cny, limits, undefined],
    ["99.99", cny, limits, "金额不能小于100人民币CNY"],
    ["5000.01", cny, limits, "金额不能大于5000人民币CNY"],
    // 449.99 TWD are less than 100 CNY.
    ["449.99", foreign("TWD", 4.5), limits, "金额不能小于100人民币CNY"],
    ["450", foreign("TWD", 4.5), limits, undefined],
    // Nobody may be told to pay 0.
    ["100", foreign("THB", 0), {}, "请输入有效金额"],
    ["100", foreign("THB", 0, true), {}, "请输入有效金额"],
    ["100", coin(0, true), {}, "请输入有效金额"],
    ["0.000000001", foreign("TWD", 4.5), {}, "请输入有效金额"],
    ["0.03", foreign("USDT", 7.2, true), {}, "请输入有效金额"],
    ["0.03", coin(7.2, true), {}, "请输入有效金额"],
    ["99999999999999", cny, { min: 0, max: 99999999999999 }, undefined],
  ])("%j by %j within %j: %j", (typed, conversion, limits, message) => {
    expect(checkAmount(convert(typed, conversion), conversion, limits)).toBe(message);
  });
});

it("offers the channel's own amounts first", () => {
  // With no channel this very array comes back, which `toBe` checks by identity; a channel with
  // fixed amounts but none listed gives an empty list instead of these.
  const standard = ["100", "200"];
  expect(presetsOf({ payAmountType: "2", payFixedAmount: "300, 600" }, standard)).toEqual([
    "300",
    "600",
  ]);
  expect(presetsOf({ payAmountType: 1, payOptionalAmount: "50" }, standard)).toEqual(["50"]);
  expect(presetsOf({ payAmountType: 2 }, standard)).toEqual([]);
  expect(presetsOf(undefined, standard)).toBe(standard);
});
