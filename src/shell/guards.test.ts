/*
 * Checks which hurdle, if any, each kind of account meets on a route, including routes where the
 * lists for guests and trial accounts differ.
 */
import { describe, expect, it } from "vitest";
import { hurdle } from "./guards";
import { TipRecord } from "./routes";

/**
 * A full member meets no hurdle; each row switches on at most one flag over this base.
 */
const member = { guest: false, trial: false, promotion: false, unknown: false };

describe("who may open a route", () => {
  // An unknown account is held up only where a trial or promotion account would be: at Wallet, but
  // not at LotteryPurchase, which is closed to guests alone.
  it.each([
    ["Wallet", { guest: true }, "guest"],
    [TipRecord, { guest: true }, "guest"],
    ["ExpenditureRecord", { guest: true }, undefined],
    ["Login", { guest: true }, undefined],
    ["Yeb", { trial: true }, "trial"],
    ["ExpenditureRecord", { trial: true }, "trial"],
    ["LotteryPurchase", { trial: true }, undefined],
    ["TransferDsf", { promotion: true }, "promotion"],
    ["Wallet", { promotion: true }, undefined],
    ["Wallet", {}, undefined],
    ["Wallet", { unknown: true }, "unknown"],
    ["TransferDsf", { unknown: true }, "unknown"],
    ["LotteryPurchase", { unknown: true }, undefined],
  ])("%s for %j: %s", (route, kind, expected) => {
    expect(hurdle(route, { ...member, ...kind })).toBe(expected);
  });
});
