/*
 * Pins down which accounts a sale is paid to, how much may be sold, what is refused, and which fee
 * and bonus are shown. The rules are plain functions, so the cases pass literals and need neither
 * a mock nor a rendered screen. The cases about accounts hand the result of one call to the next,
 * the way choices live on from one loading to another.
 */
import { describe, expect, it } from "vitest";
import type { Payee } from "../../withdrawal/payee";
import {
  type Choices,
  isFreeNow,
  isSelected,
  mostAmount,
  offeredMethods,
  type SellMethod,
  sellerBonus,
  sellFault,
  settledChoices,
  shownFee,
  soldAccounts,
  toggledChoice,
  wholeAmount,
} from "./sellRules";

const account = (id: number, isInReview = false): Payee => ({
  id,
  name: "",
  number: `no ${id}`,
  isInReview,
});
/**
 * `boundCards` is only carried along by the rules, so 0 does for every case.
 */
const method = (code: string, ...accounts: Payee[]): SellMethod => ({
  code,
  label: "",
  icon: "",
  accounts,
  boundCards: 0,
});

describe("where a seller is paid", () => {
  const bank = method("2", account(1), account(2));
  const alipay = method("20", account(3, true), account(4));
  const weChat = method("30", account(5, true));
  // Starts from no choices: bank gets account 1, alipay gets 4 because 3 is in review, and weChat
  // gets none.
  const first = settledChoices([bank, alipay, weChat], {});

  it("is every method with an account that can be used", () => {
    // The methods go in backwards and come out with "2" before "20": the order is that of
    // `pendSupportRechargeType`, not of the argument.
    expect(soldAccounts([weChat, alipay, bank], first)).toEqual([
      { wgdAccId: 1, wgdAccType: "2" },
      { wgdAccId: 4, wgdAccType: "20" },
    ]);
    // Account 5 is in review, so there is nothing to turn on, and undefined says so.
    expect(toggledChoice(weChat, first[30])).toBeUndefined();
  });

  it("stays as chosen when the accounts are loaded again", () => {
    // Bank moves to account 2, and alipay is turned off while still remembering account 4.
    const chosen: Choices = { ...first, 2: { accountId: 2 }, 20: toggledChoice(alipay, first[20]) };
    // Account 9 now comes first and would be picked if nothing had been chosen; 2 must win over
    // it.
    const newCard = method("2", account(9), account(1), account(2));
    const again = settledChoices([newCard, alipay, weChat], chosen);
    expect(soldAccounts([newCard, alipay], again)).toEqual([{ wgdAccId: 2, wgdAccType: "2" }]);
    // A list that came empty, without the method, or with the account in review says nothing about it.
    for (const missing of [[method("2"), alipay], [method("2", account(2, true))], []]) {
      // Nothing is sold by these lists, yet the id 2 stays in the choices, so the next full list
      // finds it again.
      const without = settledChoices(missing, again);
      expect(soldAccounts(missing, without)).toEqual([]);
      expect(settledChoices([newCard, alipay], without)[2]?.accountId).toBe(2);
    }
    // The account has been unbound; the method that was off stays off.
    const unbound = settledChoices([method("2", account(9)), alipay], again);
    // With 2 gone from a list that isn't empty, the first usable account takes its place, here 9.
    expect(unbound[2]?.accountId).toBe(9);
    expect(isSelected(unbound[20])).toBe(false);
  });

  it("is no other account while the chosen one waits for its review", () => {
    // Account 4 could be paid at once, but 3 was chosen: the sale goes to neither until 3 is
    // approved.
    const chosen = settledChoices([alipay], { 20: { accountId: 3 } });
    expect(soldAccounts([alipay], chosen)).toEqual([]);
    // The press is refused as well, since the account looked at is still 3 and not the usable 4.
    expect(toggledChoice(alipay, chosen[20])).toBeUndefined();
    const approved = method("20", account(3), account(4));
    const settled = settledChoices([approved], chosen);
    expect(soldAccounts([approved], settled)).toEqual([{ wgdAccId: 3, wgdAccType: "20" }]);
  });

  it("keeps an account that was chosen while the method was off", () => {
    // `off` is account 1 with `isOff` set. Putting another id over it is what choosing an account
    // does while the method is off; turning it on then drops `isOff` and keeps the id.
    const off = toggledChoice(bank, first[2]);
    expect(toggledChoice(bank, { ...off, accountId: 2 })).toEqual({ accountId: 2 });
    expect(toggledChoice(bank, off)).toEqual({ accountId: 1 });
    // Turned off and on again, it is still the one that was chosen.
    expect(toggledChoice(bank, toggledChoice(bank, { accountId: 2 }))?.accountId).toBe(2);
  });

  it("is what operator and platform both allow, in the operator's order", () => {
    // Only "2" has a label of the operator's; the empty ones must fall back to the label of the
    // method itself, as "微信" does below.
    const operators = ["2", "20", "30", "77"].map((code) => ({
      ...{ code, icon: "" },
      label: code === "2" ? "银行" : "",
    }));
    const held = { cards: [], wallets: [] };
    const codes = (supportAccTypes?: string) =>
      offeredMethods(operators, { supportAccTypes }, held).map(({ code }) => code);
    // The empty piece between the commas matches no method, and 77 is dropped although both sides
    // name it. The order is the operator's, not that of the string.
    expect(codes("30,,2,77")).toEqual(["2", "30"]);
    // Without a list from the platform nothing is offered, rather than everything.
    expect(codes()).toEqual([]);
    const labels = offeredMethods(operators, { supportAccTypes: "2,30" }, held);
    expect(labels.map(({ label }) => label)).toEqual(["银行", "微信"]);
  });

  it("is never where buyers can't pay: a foreign card, a wallet without its code", () => {
    const card = (bankcardId: number, currencyType: string) => ({
      ...{ bankcardId, currencyType },
      ...{ bankcardNo: "", bankCode: "", bankName: "" },
    });
    const wallet = (withdrawalWalletId: number, receiveAddressQrcode: string) => ({
      ...{ withdrawalWalletId, receiveAddressQrcode },
      ...{ walletType: 20, receiveAddress: "", isApproveSuc: 1, isDefault: 0 },
    });
    // One of each kind must fall out: card 1 for its currency, wallet 3 for its empty code.
    const held = {
      cards: [card(1, "THB"), card(2, "CNY")],
      wallets: [wallet(3, ""), wallet(4, "/code.png")],
    };
    const offered = offeredMethods([bank, alipay], { supportAccTypes: "2,20" }, held);
    expect(offered.map(({ accounts }) => accounts.map(({ id }) => id))).toEqual([[2], [4]]);
  });
});

// The limit is cut and not rounded, so "50000.50" sells 50000. Text without a whole amount above
// zero gives "", and a limit that is undefined or empty holds nothing back.
it.each([
  ["60000", "50000.00", "50000"],
  ["60000.99", "50000.50", "50000"],
  ["0120.9", "50000.00", "120"],
  ["1,200元", 50000, "1200"],
  ["000", 50000, ""],
  ["-", 50000, ""],
  ["99999999", undefined, "99999999"],
  ["99999999", "", "99999999"],
])("of %j, with a limit of %j, %j is sold", (typed, maxMoney, sold) => {
  expect(wholeAmount(typed, { maxMoney })).toBe(sold);
});

// The smaller one wins: 8888.66 is cut to 8888, which is above 5000, so 5000 is offered. Less than
// one yuan, or a negative balance, gives "" and not "0".
it("offers what balance and limit both allow", () => {
  expect(mostAmount("8888.66", { maxMoney: "5000.00" })).toBe("5000");
  expect(mostAmount("888.66", {})).toBe("888");
  expect(mostAmount("0.66", { maxMoney: 5000 })).toBe("");
  expect(mostAmount("-50", {})).toBe("");
});

// Both bounds belong to the range: 100 gets past the amount checks and fails only for want of an
// account, and 500 passes. The amount is judged before the accounts.
it.each([
  ["", [1], "请输入出售金额"],
  ["99", [1], "出售金额不应少于100元"],
  ["501", [1], "出售金额不应超过500元"],
  ["100", [], "请选择出款方式"],
  ["500", [1], undefined],
])("%j to %j accounts: %s", (amount, accounts, fault) => {
  expect(sellFault(amount, { minMoney: 100, maxMoney: "500" }, accounts)).toBe(fault);
  expect(sellFault("7", {}, [1])).toBeUndefined();
});

describe("the fee", () => {
  // The ceiling makes the fee on 2000 come to 20.00.
  const share = { feeType: 2, feeValue: "1.5", upperLimit: 20 };
  it.each([
    ["a share, at most the ceiling", { ...share, drawNum: 1 }, 1, "2000", "20.00", false, false],
    ["a share of no amount yet", { ...share, drawNum: 1 }, 1, "", "0.00", false, false],
    ["nothing while some are free", { ...share, drawNum: 3 }, 1, "2000", "0", false, true],
    ["struck where none are counted", { feeType: 1, feeValue: 3 }, 5, "100", "3", true, true],
    ["nothing without a rule", null, 0, "100", "0", true, true],
  ])("%s", (_name, drawFeeStrategy, todayDrawalCount, amount, text, isStruck, isFree) => {
    // One withdrawal today uses up a `drawNum` of 1 and leaves some of 3. Without `drawNum`
    // nothing is counted, which strikes the fee instead of making it "0".
    const fee = { drawFeeStrategy, todayDrawalCount };
    expect(shownFee(fee, amount)).toEqual({ text, isStruck });
    // "0.00" for an empty amount isn't free, while a struck fee of 3 is.
    expect(isFreeNow(fee, amount)).toBe(isFree);
  });
});

it("adds the seller's bonus", () => {
  // 2 percent of 1000: 0.01 × 2 = 0.02, and 1000 × 0.02 = 20.00. An empty amount or a missing
  // scale counts as 0.
  expect(sellerBonus("1000", { giveMoneyScale: 2 })).toBe("20.00");
  expect(sellerBonus("", { giveMoneyScale: 2 })).toBe("0.00");
  expect(sellerBonus("1000", {})).toBe("0.00");
});
