/*
 * Checks the pure steps of a launch: which ways of opening are offered, how bet ranges are read,
 * and what page comes out of a platform's answer. The steps are called directly with plain values,
 * so no game is started.
 */
import { describe, expect, it } from "vitest";
import { settings } from "@/platform/settings";
import { getSupportBetRange, usualBetRange } from "./betRanges";
import { gamePage } from "./gamePage";
import { openWays } from "./openWays";

describe("how a game may be opened", () => {
  it.each([
    // flags, platform, iPhone, asked, ways
    [undefined, "BG", false, false, "app"],
    ["000", "BG", false, false, "app"],
    ["100", "BG", false, false, "browser"],
    ["010", "BG", false, false, "app"],
    ["001", "BG", false, false, "link"],
    ["011", "BG", false, true, "app link"],
    ["111", "BG", false, true, "browser app link"],
    [undefined, "PT", false, false, "browser"],
    ["001", "PT", false, false, "browser"],
    ["011", "PT", false, true, "link"],
    ["010", "PT", true, false, "app"],
    ["111", "PT", true, true, "browser app link"],
  ])("%s for %s, on an iPhone: %s", (flags, platformCode, isIos, asks, ways) => {
    // For PT outside an iPhone, "001" becomes the browser, as a single flag is overruled. "011"
    // loses the app but still asks, because the flags are counted before that.
    const opened = openWays(flags, platformCode, isIos);
    expect([opened.asks, opened.ways.join(" ")]).toEqual([asks, ways]);
  });
});

describe("bet ranges", () => {
  const platform = (supportBetRange?: string) => ({
    platformCode: "BG",
    platformName: "BG",
    supportBetRange,
  });

  // The numeric code 7 comes out as the text "7", and a missing label doesn't cost a range its
  // place.
  it("stand in their order, and the marked one needs no question", () => {
    const ranges = platform(
      JSON.stringify([
        { code: 7, label: "2000", sort: 2, selected: "1" },
        { code: "A", sort: 1 },
      ]),
    );
    expect(getSupportBetRange(ranges).map(({ code }) => code)).toEqual(["A", "7"]);
    expect(usualBetRange(ranges)?.code).toBe("7");
  });

  // Some of these fail to parse; "{}" and "3" do parse, but are no lists.
  it.each([undefined, "", "none", "{}", "3"])("count as absent when they are %j", (text) =>
    expect(getSupportBetRange(platform(text))).toEqual([]),
  );
});

describe("what a platform sends to start a game", () => {
  const join = (text: string) => `<html><script>[A.innerText].join("${text}")</script></html>`;
  // The "&" within a value must be escaped, or it would begin another field.
  const launched = `${settings.ptLaunchPage}?a=1&b=%26`;

  // Only PG2's line feed turns into a backslash and an n; BG's page stays untouched.
  it.each([
    ["BG", "https://game.test/a?b=1", { uri: "https://game.test/a?b=1" }],
    ["BG", join("\n"), { html: join("\n") }],
    ["PG2", join("\n"), { html: join("\\n") }],
    ["PT", '{"a":1,"b":"&"}', { uri: `${launched}&clientPlatform=mobile` }],
    ["PT", "no fields", undefined],
    ["BG", "", undefined],
    ["BG", null, undefined],
  ])("%s: %j", (platformCode, data, page) =>
    expect(gamePage(platformCode, data, true)).toEqual(page),
  );

  it("is the same for a browser, but doesn't call itself an app", () => {
    expect(gamePage("PT", '{"a":1,"b":"&"}', false)).toEqual({ uri: launched });
  });
});
