/*
 * Checks the path from the play tree to the cards: which groups a lottery offers, which cards
 * these become, and what odds text a card shows. The fixtures mix official and credit groups in
 * one tree.
 */
import { expect, test } from "vitest";
import type { PlaywayNode } from "@/net/catalogue";
import { cardOdds, cardsOf } from "./cards";
import { chosenFrom, offeredGroups } from "./groups";

const play = (code: string): PlaywayNode => ({ playwayCode: code, playwayName: code });
/**
 * Models come as numbers and as text, since both have to be told apart correctly.
 */
const sums = { playwayTypeCode: "HZ", model: 0, subNodes: [{ subNodes: [play("HZ")] }] };
const sizes = { playwayTypeCode: "DXDS", model: "0", subNodes: [{ subNodes: [play("DXDS")] }] };
/**
 * A group without plays, which no expected list below contains.
 */
const hollow = { playwayTypeCode: "TH", model: 0, subNodes: [{ subNodes: [] }] };
const dice = { playwayTypeCode: "DXZB", model: 1, subNodes: [play("SanJ"), play("WT")] };
const tree = [sums, sizes, hollow, dice];

test.each([
  ["official play alone", { supportPlayway: "1" }, [sums, sizes]],
  ["credit play alone", { supportPlayway: 2 }, [dice]],
  ["both", { supportPlayway: 3 }, [sums, sizes, dice]],
  ["nothing, once it is off sale", undefined, []],
])("a lottery offers %s", (_, item, offered) => {
  expect(offeredGroups(tree, "K3", item)).toEqual(offered);
});

test("K3 has a card for each official play and for each credit group, none for big and small", () => {
  const groups = chosenFrom(offeredGroups(tree, "K3", { supportPlayway: 3 }), "K3");
  // DXZB has two plays but gives one card, as a credit group is chosen whole.
  expect(cardsOf(groups).map(({ code }) => code)).toEqual(["HZ", "DXZB"]);
});

const record = (maxMemOdds: number) => ({ rewardCode: "", maxMemOdds, unit: 0, maxMemRpRate: 0 });

// The first row multiplies 180 by 0.5 to get 90; equal ends collapse into one figure.
test.each([
  [[180], 0.5, "赔率90倍"],
  [[2.1, 180, 60], 1, "2.1-180倍"],
  [[180, 180], 1, "赔率180倍"],
  [[], 1, ""],
])("a card with the odds %s says %s %s", (odds, factor, text) => {
  expect(cardOdds(odds.map(record), factor, (one) => one)).toBe(text);
});
