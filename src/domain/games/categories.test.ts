/*
 * Checks how platforms are picked and ordered for a kind of game, and which game code opens a
 * hall. The records mix strings and numbers and leave fields out, so the cases also cover the
 * conversion of order numbers.
 */
import { describe, expect, it } from "vitest";
import { getGameCode, platformsOfKind } from "./categories";

const platform = (platformCode: string, more: object) => ({
  platformCode,
  platformName: platformCode,
  ...more,
});

/**
 * For sports, C (9) must precede A ("10"), which a comparison as text would reverse. D has no
 * number and goes last.
 */
const platforms = [
  platform("A", { isSupportSports: "1", sportsOrderNum: "10", isSupportElesports: 1 }),
  platform("B", { isSupportElesports: 1, elesportsOrderNum: 1, sportsOrderNum: 3 }),
  platform("C", { isSupportSports: 1, sportsOrderNum: 9, isSupportFish: 0 }),
  platform("D", { isSupportSports: 1 }),
];

const codes = (kinds: string | string[]) =>
  platformsOfKind(platforms, kinds).map(({ platformCode }) => platformCode);

describe("platforms of a kind", () => {
  // With two kinds the first one's numbers decide: B 3, C 9, A 10, then D.
  it.each([
    ["sports", ["C", "A", "D"]],
    ["dianjing", ["B", "A"]],
    ["elegameSports", ["B", "A"]],
    [
      ["sports", "dianjing"],
      ["B", "C", "A", "D"],
    ],
    ["fish", []],
    ["unknown", []],
  ])("%s", (kinds, expected) => expect(codes(kinds)).toEqual(expected));

  // Sorting works in place, so it must happen on a filtered copy.
  it("leaves the given list as it is", () => {
    codes("sports");
    expect(platforms[0]?.platformCode).toBe("A");
  });
});

it("finds the game that opens a hall", () => {
  const both = platform("A", { realmanHallGameCode: "live", elesportsHallGameCode: "arena" });
  expect(getGameCode(both)).toBe("live");
  expect(getGameCode(both, "elegameSports")).toBe("arena");
  // Sports has a hall field that this record lacks; chess has no such field.
  expect(getGameCode(both, "sports")).toBeUndefined();
  expect(getGameCode(both, "chess")).toBeUndefined();
});
