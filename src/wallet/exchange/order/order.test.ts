/*
 * Checks how a log entry becomes complaint lines, pictures and a colour, and how raw order fields
 * become payment methods and accounts.
 */
import { describe, expect, it } from "vitest";
import { logLine } from "./logLines";
import { purchaseView, readAccounts } from "./tradeOrder";

const entry = (operType: string | number, operInfo?: string) =>
  logLine({ operType, operInfo, operTime: "" });

describe("the log of an order", () => {
  it.each([
    ["[收到款了,无法确认到账！],请核对", ["[收到款了,无法确认到账！]", "请核对"]],
    ["[付款金额错误了！],见[截图],谢谢", ["[付款金额错误了！]", "见[截图],谢谢"]],
    ["[付款金额错误了！],", ["[付款金额错误了！]"]],
    ["[付款金额错误了！]", ["[付款金额错误了！]"]],
    ["", []],
  ])("shows the complaint %j in its lines", (info, lines) => {
    // 2050 is a complaint type and 1090 is not, so the same text gives lines for one and none for
    // the other.
    expect(entry(2050, info).lines).toEqual(lines);
    expect(entry(1090, info).lines).toEqual([]);
  });

  it("has the pictures of a payment, and a colour for each side", () => {
    expect(entry("2020", "a|@#_#@||@#_#@|b").pictures).toEqual(["a", "b"]);
    // Numbers and strings are mixed because logLine compares types as text; 2012 and 7 are in
    // neither list and get the default colour.
    const colours = [2020, "1040", 2012, 7].map((type) => entry(type).colour);
    expect(colours).toEqual(["#409eff", "#e6a23c", "#333", "#333"]);
  });
});

describe("where a buyer pays", () => {
  it("leaves out a method that nobody knows", () => {
    const order = { wgdId: 1, wgdNo: "", rgdStatus: 10, rgdMoney: 5, wgdAccTypes: "30,,77,2,2" };
    expect(purchaseView(order).methods.map(({ label }) => label)).toEqual(["微信", "银行卡"]);
  });

  it.each([undefined, "", "{", "null", '{"wgdAccType":2}'])("has no accounts in %j", (sent) => {
    expect(readAccounts(sent)).toEqual([]);
  });
});
