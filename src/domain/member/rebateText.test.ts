/*
 * Checks the number and the sign of a rebate, for the lottery and for games in either mode.
 */
import { expect, it } from "vitest";
import { rebateText } from "./rebateText";

// Decimal arithmetic matters here: in plain floating point, 0.07 * 10 gives 0.7000000000000001.
it.each([
  ["lottery", { returnPointRate: "7.50" }, 0, "7.5%"],
  ["lottery", {}, 1, "0%"],
  ["chess", { chessProxyRpRate: "0.5" }, "0", "5‰"],
  ["sports", { sportsProxyRpRate: 0.07 }, 1, "0.7%"],
  ["realman", { realmanProxyRpRate: "" }, undefined, "0‰"],
])("the rebate on %s from %j in mode %j", (code, rates, mode, text) => {
  expect(rebateText(code, rates, mode)).toBe(text);
});
