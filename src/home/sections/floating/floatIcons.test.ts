/*
 * Checks where an icon is placed on the canvas and which action its settings lead to.
 */
import { describe, expect, it } from "vitest";
import { iconAction, placeIcon } from "./floatIcons";

describe("icons over the home screen", () => {
  // Without a size an icon is 2 * 60 = 120 wide, and 10% of 750 puts it at 75. At 95% it would
  // begin at 712.5 and stick out, so it moves back to 750 - 120 = 630.
  it.each([
    [
      { top: "50%", left: "10%" },
      { x: 75, y: 667, width: 120, height: 120 },
    ],
    [
      { top: "100%", left: "95%" },
      { x: 630, y: 1214, width: 120, height: 120 },
    ],
    [
      { width: 30, height: 20 },
      { x: 0, y: 0, width: 60, height: 40 },
    ],
  ])("%j stands at its place", (icon, place) => {
    expect(placeIcon(icon)).toEqual(place);
  });

  // In the first query "=x" has no key and is dropped, and "%" cannot be decoded and stays as it
  // is.
  it.each([
    [
      { jumpApp: "/GameLoadingPage?platformCode=AG&dsfType=realman&note=a%20b=c&=x&bad=%" },
      { type: "game", query: { platformCode: "AG", dsfType: "realman", note: "a b", bad: "%" } },
    ],
    [
      { jumpApp: "GameLoadingPage", type: 1 },
      { type: "game", query: {} },
    ],
    [
      { jumpApp: "Yeb", type: "1", href: "example.test" },
      { type: "link", href: "example.test" },
    ],
    [
      { jumpApp: "Wallet", query: { type: "recharge" } },
      { type: "route", name: "Wallet", params: { type: "recharge", back: true } },
    ],
    [
      { type: 0, query: { a: 1 } },
      { type: "route", name: "Login", params: { a: 1 } },
    ],
    [{ type: 0, jumpApp: "" }, undefined],
  ])("%j does what it says", (icon, action) => {
    expect(iconAction(icon)).toEqual(action);
  });
});
