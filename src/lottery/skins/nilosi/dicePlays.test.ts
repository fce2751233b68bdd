/*
 * Checks the two dice filters against small trees built by the helpers below.
 */
import { expect, test } from "vitest";
import type { PlaywayNode } from "@/net/catalogue";
import { creditDicePlays, officialDicePlays } from "./dicePlays";

const play = (playwayCode: string, model: number): PlaywayNode => ({ playwayCode, model });
const official = (playwayTypeCode: string): PlaywayNode => ({
  playwayTypeCode,
  model: 0,
  subNodes: [{ subNodes: [play(playwayTypeCode, 0)] }],
});
const credit = (...codes: string[]): PlaywayNode => ({
  playwayTypeCode: "DXZB",
  model: 1,
  subNodes: codes.map((code) => play(code, 1)),
});

// Of "SanJ", "DXDS2" and "DS" the credit group keeps just "DXDS2". The last two cases show that a
// tree without the wanted play gives an empty list, not an empty group.
test("only bets on big, small, odd and even are offered, where the server has them", () => {
  const tree = [official("HZ"), official("DXDS"), credit("SanJ", "DXDS2", "DS")];
  expect(officialDicePlays(tree)).toEqual([tree[1]]);
  expect(creditDicePlays(tree, "K3")).toEqual([credit("DXDS2")]);
  expect(officialDicePlays([official("HZ")])).toEqual([]);
  expect(creditDicePlays([credit("SanJ")], "K3")).toEqual([]);
});
