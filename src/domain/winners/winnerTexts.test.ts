/*
 * Checks the masking of accounts and the wording of a win.
 */
import { expect, it } from "vitest";
import { maskedAccount, wonText } from "./winnerTexts";

it("tells only what the server says of a winner", () => {
  const texts = (name: string) => ({ herolistRtext1: { name }, amountUnit: { name: "元" } });
  expect([maskedAccount("moon1999"), maskedAccount("ab")]).toEqual(["moon***", "ab***"]);
  expect(wonText(88.5, texts("斩获,喜中"))).toBe("斩获88.5元");
  // Zero is still an amount and gets told; only a missing one gives an empty text. The empty name
  // falls back on 喜中.
  expect(wonText("0", texts(""))).toBe("喜中0元");
  expect(wonText(undefined, texts(""))).toBe("");
});
