/*
 * Checks that the tag in lists and the screen that opens agree where they should, and differ for a
 * lottery with both plays and no default. Settings come as numbers and as strings, since both must
 * count alike.
 */
import { describe, expect, it } from "vitest";
import { betRoute, getLotteryDefaultPlayway, kindOnOffer } from "./betRoute";

describe("the bet screen of a lottery", () => {
  it.each([
    [{ supportPlayway: 1 }, 1, "LotteryPurchase"],
    [{ supportPlayway: "2" }, 2, "LotteryCredit"],
    [{ supportPlayway: 3, defaultPlayway: "1" }, 1, "LotteryPurchase"],
    [{ supportPlayway: 3, defaultPlayway: 2 }, 2, "LotteryCredit"],
    [{ supportPlayway: 3 }, 1, "LotteryCredit"],
    [{}, 1, "LotteryPurchase"],
  ])("%j is tagged %i and opens %s", (item, tag, route) => {
    expect(getLotteryDefaultPlayway({ item })).toBe(tag);
    expect(betRoute(item)).toBe(route);
    // A kind that is named outright wins, even over what the lottery supports.
    expect(betRoute(item, "credit")).toBe("LotteryCredit");
    expect(betRoute(item, "lottery")).toBe("LotteryPurchase");
  });

  // With `supportPlayway` 1, a remembered "credit" becomes undefined, so `betRoute` falls back to
  // the lottery's own screen, LotteryPurchase.
  it.each([
    [{ supportPlayway: 1 }, "credit", "LotteryPurchase"],
    [{ supportPlayway: "2" }, "lottery", "LotteryCredit"],
    [{ supportPlayway: "3", defaultPlayway: 1 }, "credit", "LotteryCredit"],
    [{ supportPlayway: 3, defaultPlayway: 2 }, "lottery", "LotteryPurchase"],
  ] as const)("%j, left with %s play, is opened again on %s", (item, kind, route) => {
    expect(betRoute(item, kindOnOffer(item, kind))).toBe(route);
  });
});
