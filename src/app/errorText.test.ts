/*
 * Pins down the error page's texts: secrets in route parameters are masked at any depth, and
 * parameters that can't be serialized still yield a text.
 */
import { describe, expect, it } from "vitest";
import { errorMessage, errorPlace, paramsText } from "./errorText";

describe("what the error page shows", () => {
  it("hides what would open somebody's account or card", () => {
    const text = paramsText({
      uri: "https://pay.example/?sign=1",
      title: "充值",
      order: { memberPassword: "secret", accessToken: "abc", card: "6222", amount: 100 },
      entries: [{ html: "<form/>" }],
    });
    expect(JSON.parse(text)).toEqual({
      uri: "******",
      title: "充值",
      order: { memberPassword: "******", accessToken: "******", card: "******", amount: 100 },
      entries: [{ html: "******" }],
    });
    // No masked name matches depositorName; the route's PayBank prefix alone blanks the whole
    // text.
    expect(paramsText({ depositorName: "王小明" }, "PayBankConfirm")).toBe("");
  });

  it("survives any parameters", () => {
    const circle: Record<string, unknown> = {};
    circle.self = circle;
    // The circle makes masking throw, so String() is tried and throws too; without it, JSON would
    // drop the function and give "{}".
    const unprintable = {
      circle,
      toString() {
        throw new Error("no text");
      },
    };
    expect([paramsText(null), paramsText({}), paramsText(circle), paramsText(unprintable)]).toEqual(
      ["", "", "[object Object]", "[unserializable]"],
    );
  });

  it("names the place and the error", () => {
    expect(errorPlace("Wallet", "global")).toBe("错误页面：Wallet（全局捕获）");
    // An empty route name drops its colon as well.
    expect(errorPlace("")).toBe("错误页面");
    expect([errorMessage(new Error("坏了")), errorMessage("只有文字")]).toEqual([
      "坏了",
      "只有文字",
    ]);
  });
});
