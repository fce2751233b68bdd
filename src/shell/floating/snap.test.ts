/*
 * Checks which edge snap picks and where the view then stands, with one case for each edge and one
 * for a tie.
 */
import { describe, expect, it } from "vitest";
import { snap } from "./snap";

describe("a dragged view that is let go", () => {
  const room = {
    window: { width: 400, height: 800 },
    top: 30,
    bottom: 700,
    size: { width: 50, height: 60 },
  };
  // The held view is 40 wide while the room counts 50, hence x 350 at the right, not 360. In the
  // tie both distances are 80, and the side wins.
  const at = (left: number, top: number) => ({ left, top, right: left + 40, bottom: top + 40 });

  it.each([
    ["left", at(20, 300), { x: 0, y: 300 }],
    ["right", at(330, 300), { x: 350, y: 300 }],
    ["top", at(180, 40), { x: 180, y: 30 }],
    ["bottom", at(180, 690), { x: 180, y: 640 }],
    ["a side when both are as near", at(60, 60), { x: 0, y: 60 }],
  ])("glides to the %s", (_edge, held, place) => {
    expect(snap(held, room)).toEqual(place);
  });
});
