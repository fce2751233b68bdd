/*
 * Checks which group and play a screen opens with when the asked one is known, left out or not on
 * offer.
 */
import { expect, it } from "vitest";
import type { PlaywayNode } from "@/net/catalogue";
import { openingPlay } from "./officialPlays";

/**
 * Plays sit two levels below their group, the same depth as in the catalogue's tree.
 */
const group = (playwayTypeCode: string, ...codes: string[]): PlaywayNode => ({
  playwayTypeCode,
  subNodes: [{ subNodes: codes.map((playwayCode) => ({ playwayCode })) }],
});
const tree = [group("HS", "SXZXFS"), group("WX", "WXZUX5", "WXZXFS")];

it.each([
  ["a play known by its codes", { playwayTypeCode: "WX" }, "WXZXFS", "WX", "WXZXFS"],
  ["no play", undefined, undefined, "HS", "SXZXFS"],
  ["a play that isn't on offer", { playwayTypeCode: "WX" }, "GONE", "WX", "WXZUX5"],
])("opens with the other plays of the group when asked for %s", (_, asked, code, type, first) => {
  const { group: opened, play } = openingPlay(tree, {
    playwayGroupCurr: asked,
    playwayCurr: { playwayCode: code },
  });
  // Must be the tree's own node, since the asked one carries only a code and no plays.
  expect(opened).toBe(tree.find(({ playwayTypeCode }) => playwayTypeCode === type));
  expect(play?.playwayCode).toBe(first);
});
