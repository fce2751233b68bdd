/*
 * Checks the sums and lists behind a withdrawal: its fee, the free withdrawals left, the turnover
 * still missing, the cards that may still be bound and the wallets on offer. The cases pass plain
 * objects, with amounts partly as numbers and partly as numeric texts, because both forms have to
 * give the same kind of result.
 */
import { describe, expect, it } from "vitest";
import { parameters } from "@/store/config/sections/parameters";
import { cardsLeft, getcurrWalletList } from "./accounts";
import { drawAmount, dueFee, feeOfThisOne, francoDrawalCount, mtzcCount, upperAmount } from "./fee";
import { missingTurnover, shownTurnover } from "./turnover";

describe("the fee of a withdrawal", () => {
  // Type 2 takes `feeValue` as a percentage: 1.5 of 1000 gives 15. The rows below spread this
  // strategy and add bounds to it.
  const share = { feeType: 2, feeValue: "1.5" };
  it.each([
    ["none", null, 1000, 0],
    ["a fixed amount", { feeType: 1, feeValue: 3 }, 90_000, 3],
    ["a share", share, 1000, 15],
    ["a share of an odd amount, exactly", { feeType: 2, feeValue: 0.7 }, "1.1", 0.0077],
    ["a share below the floor", { ...share, lowerLimit: 20 }, 1000, 20],
    ["a share above the ceiling", { ...share, upperLimit: 10 }, 1000, 10],
    ["the ceiling before the floor", { ...share, upperLimit: 10, lowerLimit: 20 }, 1000, 10],
    ["bounds of 0, which bind nobody", { ...share, upperLimit: "0", lowerLimit: 0 }, 1000, 15],
    ["the floor, before an amount is typed", { ...share, lowerLimit: 20 }, "", 20],
  ])("%s", (_name, strategy, amount, fee) => {
    // `toBe` lets no rounding noise through: 0.7 percent of "1.1" has to be exactly 0.0077.
    expect(drawAmount(strategy, amount)).toBe(fee);
  });

  it("is told with the free withdrawals that are left", () => {
    const of = (drawNum: number, todayDrawalCount: number) => ({
      drawFeeStrategy: { feeType: 1, feeValue: 3, drawNum },
      todayDrawalCount,
    });
    // Five withdrawals against three free ones leave 0, not -2.
    expect(francoDrawalCount(of(3, 5))).toBe(0);
    // The 2 is 3 - 1: the withdrawal being announced is not yet taken off the number left.
    expect(feeOfThisOne(of(3, 1), 100)).toBe("本次提款免手续费，剩余免手续费次数：2");
    expect(feeOfThisOne(of(3, 5), 100)).toBe("免手续费次数已达上限，本次提款手续费：￥3");
    // With `drawNum` 0 there was never a free withdrawal, so the text must not say that they are
    // used up.
    expect(feeOfThisOne(of(0, 5), 100)).toBe("本次提款手续费：￥3");
    expect([of(3, 1), of(3, 5)].map((fee) => dueFee(fee, 100))).toEqual([0, 3]);
    // 1.5 percent of 100.3 is 1.5045; the fee due comes out as 1.5, whereas `drawAmount` keeps
    // four decimals above.
    expect(dueFee({ drawFeeStrategy: share }, "100.3")).toBe(1.5);
    expect(mtzcCount(3, { todayMtzcDrawalCount: 4 })).toBe(0);
  });

  it("comes off the balance", () => {
    // 1000.99 less 15.01485 is 985.97515, cut to whole yuan; rounding up would offer more than the
    // balance covers.
    expect(upperAmount(share, "1000.99")).toBe(985);
    // A fee of 30 on a balance of 20 gives 0 and no negative amount.
    expect(upperAmount({ feeType: 1, feeValue: 30 }, 20)).toBe(0);
  });
});

it.each([
  [{ needDamaValue: 1000, latestDamaValue: 400.5 }, "599.50000", "600"],
  [{ needDamaValue: "0.3", latestDamaValue: "0.1" }, "0.20000", "1"],
  [{ needDamaValue: 1000, latestDamaValue: 400 }, "600.00000", "600"],
  [{ needDamaValue: 100, latestDamaValue: 400 }, "0", "0"],
  [{}, "0", "0"],
])("turnover of %o leaves %s, in whole yuan %s", (turnover, missing, whole) => {
  expect(missingTurnover(turnover)).toBe(missing);
  expect(shownTurnover(missing, undefined)).toBe(missing);
  // Mode "1" matches as a text too, and rounds up: 0.2 still missing shows as 1, since 0 would
  // read as nothing left to stake.
  expect(shownTurnover(missing, "1")).toBe(whole);
});

it("lets no more cards be bound than the operator says, where it says so", () => {
  const left = (member_bind_many_cards_count: unknown, bound: number) =>
    cardsLeft(
      parameters.read({ member_bind_many_cards_count }).member_bind_many_cards_count,
      bound,
    );
  expect([left("5", 1), left(3, 3), left(2, 4)]).toEqual([4, 0, 0]);
  // Undefined means that no limit is set, which callers must keep apart from 0, no card left.
  expect([left(undefined, 4), left("", 4)]).toEqual([undefined, undefined]);
});

it("lists the wallets of the aggregate kind in the operator's order, without strangers", () => {
  const wallet = (withdrawalWalletId: number | "", walletType: number) => ({
    withdrawalWalletId,
    walletType,
    receiveAddress: "a",
    isApproveSuc: 1,
  });
  // The wallet without an id and the one of type 10, which `types` does not name, have to drop out
  // of the aggregate list.
  const held = [wallet(1, 40), wallet(2, 50), wallet("", 40), wallet(3, 10), wallet(4, 40)];
  const types = [
    { code: "50", name: "乙", isEnabled: true },
    { code: "40", name: "甲", isEnabled: true },
  ];
  // Type 50 comes first because `types` names it first; within type 40, wallets 1 and 4 keep the
  // order in which they are held.
  const shown = getcurrWalletList(held, 850, types);
  expect(shown.map((one) => [one.withdrawalWalletId, one.wallet?.displayName])).toEqual([
    [2, "乙"],
    [1, "甲"],
    [4, "甲"],
  ]);
  expect(getcurrWalletList(held, "10", types)).toEqual([held[3]]);
});
