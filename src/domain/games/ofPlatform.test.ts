/*
 * Checks that ofPlatform fills in the platform asked for, and drops games left without one when
 * none was asked for.
 */
import { expect, it } from "vitest";
import { ofPlatform } from "./ofPlatform";

it("games that name no platform are of the one that was asked for", () => {
  const games = [
    { gameCode: "a", gameName: "", platformCode: "" },
    { gameCode: "b", gameName: "", platformCode: "BG" },
  ];
  const platforms = (asked?: string) => ofPlatform(games, asked).map((game) => game.platformCode);
  expect([platforms("CQ9"), platforms()]).toEqual([["CQ9", "BG"], ["BG"]]);
});
