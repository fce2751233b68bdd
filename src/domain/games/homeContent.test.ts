/*
 * Checks what a home shows: first the tabs of game categories, then the recommended games with
 * their pictures and places. Both parts call pure functions with small lists made here, so no
 * store is involved. The places are tested by one row of four items under different rules and
 * different lists.
 */
import { describe, expect, it } from "vitest";
import { dsfTypes, platformsOfKind } from "./categories";
import { gameCategory, listGameTabs } from "./gameTabs";
import { type GoneRule, type RecommendLists, recommendation, recommendPlaces } from "./recommend";

/**
 * Playway 3 is neither 1 nor 2, so by default a lottery keeps both the lottery and the credit tab.
 */
const lottery = (lotteryCode: string, more: object = {}) => ({
  lotteryCode,
  lotteryTypeCode: "SSC",
  lotteryName: `${lotteryCode} name`,
  supportPlayway: 3,
  ...more,
});
const platform = { platformCode: "BG", platformName: "BG", balance: null, loading: false };

describe("game categories", () => {
  // No configured list is given, so the usual tabs apply. Three are enough to see which of the
  // lottery tabs at the front have gone.
  const first = (...lotteries: ReturnType<typeof lottery>[]) =>
    listGameTabs(undefined, lotteries)
      .map(({ key }) => key)
      .slice(0, 3);

  it("drops what no lottery belongs to", () => {
    expect(first(lottery("A", { isHot: 1 }))).toEqual(["hotLottery", "lottery", "credit"]);
    expect(first(lottery("A", { supportPlayway: "2" }))).toEqual(["credit", "realman", "elegame"]);
    expect(first(lottery("A", { supportPlayway: 1 }))).toEqual(["lottery", "realman", "elegame"]);
    expect(first()).toEqual(["realman", "elegame", "chess"]);
  });

  it("shows platforms under every key that operators use for outside games", () => {
    const kinds = "Realman Elegame Chess Sports Elesports Fish".split(" ");
    const all = {
      ...platform,
      ...Object.fromEntries(kinds.map((kind) => [`isSupport${kind}`, 1])),
    };
    // hotRecommend has no category, so its kind is undefined and it finds no platform even where
    // all flags are set.
    const keys = [...dsfTypes, "dianjing", "hotRecommend"];
    const shown = keys.filter((key) => platformsOfKind([all], gameCategory(key).kind ?? "").length);
    expect(shown).toEqual([...dsfTypes, "dianjing"]);
  });

  it("takes the operator's list and leaves it as it is", () => {
    const value = [
      { title: "推荐", key: "hotRecommend", list: [] },
      { title: "彩票", key: "lottery" },
    ];
    // hotRecommend stays without any lottery because needs has no rule for that key.
    expect(listGameTabs(value, [])).toEqual([value[0]]);
    expect(value).toHaveLength(2);
  });
});

describe("recommendations", () => {
  const lists = { lotteryList: [lottery("A")], platformList: [platform] };
  const shown = (item: object) => recommendation(item, lists, "https://host");

  it("join picture paths as operators write them", () => {
    expect(shown({ type: "link", img: "a.png" })?.picture).toBe("https://host/a.png");
    expect(shown({ type: "lottery", lotteryCode: "A", img: "/a.png" })?.picture).toBe(
      "https://host/a.png",
    );
    expect(shown({ type: "lottery", lotteryCode: "A" })).toMatchObject({
      label: "A name",
      picture: undefined,
    });
  });

  it.each([
    { type: "lottery", lotteryCode: "B" },
    { type: "dsf", platformCode: "KY" },
    { type: "other" },
  ])("are nothing when what they open is not on offer: %o", (item) =>
    expect(shown(item)).toBeUndefined(),
  );

  // With the lists above, B and KY are gone, the third names no platform and stands for its
  // picture, and BG is on offer.
  const items = [
    { type: "lottery", lotteryCode: "B" },
    { type: "dsf", platformCode: "KY", label: "KY" },
    { type: "dsf", label: "picture" },
    { type: "dsf", platformCode: "BG", label: "BG" },
  ];
  const places = (gone: GoneRule, given: RecommendLists = lists) =>
    recommendPlaces(items, given, "https://host", gone).map((place) =>
      typeof place === "string" ? place : place.label,
    );

  it("keep, free or give up the places of what is gone", () => {
    expect(places({ lottery: "gap", dsf: "gap" })).toEqual(["gap", "gap", "picture", "BG"]);
    expect(places({ lottery: "nothing", dsf: "nothing" })).toEqual(["picture", "BG"]);
    // A dead item is built again without its platformCode, which is why KY keeps its label but has
    // no platform to open.
    expect(places({ lottery: "gap", dsf: "dead" })).toEqual(["gap", "KY", "picture", "BG"]);
    // A row of nothing but gaps collapses to an empty one.
    const gone = recommendPlaces(items.slice(0, 1), lists, "", { lottery: "gap", dsf: "gap" });
    expect(gone).toEqual([]);
  });

  it("wait for their lists, but not for games that no list holds", () => {
    const gone: GoneRule = { lottery: "nothing", dsf: "nothing" };
    expect(places(gone, {})).toEqual(["waiting", "waiting", "picture", "waiting"]);
    // The platforms have come and are none, so KY and BG vanish, while the lottery still waits for
    // its own list.
    expect(places(gone, { platformList: [] })).toEqual(["waiting", "picture"]);
  });
});
