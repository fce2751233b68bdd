/*
 * Pins down two lookups with plain inputs and expected results: the addresses tried for a stored
 * picture, one per domain and in the domains' order, and the badge found through a list of 15
 * levels.
 */
import { describe, expect, it } from "vitest";
import { candidateAddresses } from "./imageHosts";
import { levelBadge } from "./memberLevel";

describe("where a stored picture may be", () => {
  const domains = ["https://a.com", "http://b.com:81/"];
  it.each([
    ["up/1.png", ["https://a.com/up/1.png", "http://b.com:81/up/1.png"]],
    ["///up/1.png", ["https://a.com/up/1.png", "http://b.com:81/up/1.png"]],
    [
      "https://old.com/up/1.png?w=2",
      ["https://a.com/up/1.png?w=2", "http://b.com:81/up/1.png?w=2"],
    ],
    ["", [""]],
    [null, [""]],
  ])("%j", (source, addresses) => {
    expect(candidateAddresses(source, domains)).toEqual(addresses);
  });

  // Both an empty source and an empty list of domains give one empty text, not an empty list.
  it("is nowhere without hosts", () => {
    expect(candidateAddresses("up/1.png", [])).toEqual([""]);
  });
});

describe("the level badge", () => {
  const levels = Array.from({ length: 15 }, (_, place) => ({
    levelId: 100 + place,
    levelName: `VIP${place}`,
  }));
  it("goes by the place in the list, up to 12", () => {
    // The id is a text here while the list holds numbers. It stands at index 14, which would be
    // level 15, so the cap makes it 12; the name isn't capped.
    expect(levelBadge("114", "", levels)).toEqual({ level: 12, name: "VIP14", colour: "#fedc02" });
    expect(levelBadge(100, "", levels)?.level).toBe(1);
  });
  it("is absent for a level that isn't listed or has no name", () => {
    // A list that lacks the id isn't the same as no list: the member's own name doesn't stand in
    // here.
    expect(levelBadge(3, "VIP", levels)).toBeUndefined();
    expect(levelBadge(100, "VIP", [{ levelId: 100, levelName: "" }])).toBeUndefined();
  });
  it("takes the member's own level when there is no list", () => {
    expect(levelBadge(3, "VIP3", null)).toEqual({ level: 3, name: "VIP3", colour: "#61d5e9" });
  });
});
