/*
 * Pins down how the range, the fault, the converted sum and the account of a withdrawal are worked
 * out. Most groups start from one base object, and a case overrides only what it is about. Numbers
 * and numeric strings are mixed in the input, so the rules have to treat both alike.
 */
import { describe, expect, it } from "vitest";
import { withdrawalFault } from "./check";
import { payoutEstimate } from "./estimate";
import { amountRange } from "./limits";
import { newPayee, payeesOf, payoutKind, shownPayee } from "./payee";

describe("what one withdrawal may be", () => {
  // `minZfb` can't be read and has no maximum beside it; the case for code 20 then expects the
  // general 50 to 9000, with "9000" turned into a number.
  const limits = {
    ...{ min: 50, max: "9000", minBank: 100, maxBank: "500", minTwd: 200, maxTwd: 300 },
    ...{ minMtzc: 200, maxMtzc: 400, minMULTI: 60, maxMULTI: 70, minZfb: "no number" },
  };
  // The general minimum of 300 lies above `minMtzc` of 200, so a recharge is expected to start at
  // 300.
  const low = { ...limits, min: 300 };
  // `maxMtzc` of 900 lies above `maxBank` of 500, and the recharge is expected to stop at 500.
  const wide = { ...limits, maxMtzc: 900 };
  it.each([
    ["a card", limits, { code: 2 }, 100, 500],
    ["a card in Taiwan", limits, { code: "2", currencyType: "TWD" }, 200, 300],
    ["a direct recharge", limits, { code: 2, isMtzc: true }, 200, 400],
    ["a direct recharge that may be more", wide, { code: 2, isMtzc: true }, 200, 500],
    ["the bound for all above it", low, { code: 2, isMtzc: true }, 300, 400],
    ["the aggregate wallet", limits, { code: "850" }, 60, 70],
    ["a kind with unreadable bounds", limits, { code: 20 }, 50, 9000],
    ["no limits at all", {}, { code: 2 }, 0, Number.POSITIVE_INFINITY],
  ])("%s", (_name, given, kind, from, to) => {
    expect(amountRange(given, { isMtzc: false, ...kind })).toEqual({ low: from, high: to });
  });
});

describe("what is told of a withdrawal that can't go out", () => {
  // Passes as it stands: 100 sits right on the lower bound, which therefore belongs to the range.
  const good = {
    amount: "100",
    balance: "500.5",
    range: { low: 100, high: 400 },
    missingTurnover: "0",
    payee: "ready",
    amountWord: "金额",
  } as const;
  // Rows with two faults at once fix the order of the checks: account, then turnover, then
  // balance, then format. With a balance of 99.9 and "100.5" typed, the balance is what gets told.
  it.each([
    ["nothing", {}, undefined],
    ["nothing", { amount: "0100." }, undefined],
    ["no account, first", { payee: "missing", missingTurnover: "1" }, "请选择收款账户"],
    ["a wallet under review", { payee: "inReview" }, "该提现钱包正在审核中"],
    ["turnover, before the balance", { missingTurnover: "0.00001", balance: 0 }, "打码量不足"],
    ["the balance, before the format", { balance: 99.9, amount: "100.5" }, "余额不足"],
    ["nothing of a balance that nobody has told", { balance: undefined }, undefined],
    ["no amount", { amount: "  " }, "请输入金额"],
    ["an amount of 0", { amount: "0.0" }, "请输入金额"],
    ["a part of a yuan", { amount: "100.5" }, "金额必须是整数"],
    ["too little", { amount: "99" }, "金额不能小于100"],
    ["too much", { amount: "401" }, "金额不能大于400"],
  ] as const)("%s: %o", (_name, change, fault) => {
    // `change` is spread last, so even an explicit `undefined` replaces the balance of 500.5.
    expect(withdrawalFault({ ...good, ...change })).toBe(fault);
  });
});

describe("what arrives in another currency", () => {
  const rates = {
    twd_cny_exchange_rate_withdrawal: "4.35",
    usdt_withdrawal_exchange_rate: 7.1,
  };
  // USDT divides by its rate and the fee comes off in yuan first: (710 - 7.1) / 7.1 = 99.00. TWD
  // multiplies: 1.1 * 4.35 = 4.785, which has to round up to 4.79.
  it.each([
    ["USDT", "710", 0, { code: 10 }, "100.00"],
    ["USDT, less the fee", "710", 7.1, { code: 10 }, "99.00"],
    ["USDT of another wallet", "100", 0, { code: 190 }, "14.08"],
    ["a Taiwanese card, exactly", "1.1", 0, { code: 2, currencyType: "TWD" }, "4.79"],
    ["nothing typed, though there is a fee", "", 20, { code: "10" }, "0.00"],
    ["yuan", "100", 0, { code: 2, currencyType: "CNY" }, undefined],
    ["no rate", "100", 0, { code: 2, currencyType: "THB" }, undefined],
  ])("%s", (_name, amount, fee, payee, arrives) => {
    expect(payoutEstimate(amount, fee, payee, rates)?.amount).toBe(arrives);
  });
});

describe("the account that money goes to", () => {
  const wallet = (withdrawalWalletId: number, more: object = {}) => ({
    ...{ withdrawalWalletId, walletType: 20, receiveAddress: "a", isApproveSuc: 1 },
    ...more,
  });
  const wallets = [wallet(1, { isApproveSuc: 0 }), wallet(2), wallet(3, { isDefault: 1 })];
  // The kind is the string "20" while the wallets carry the number 20, and they must still match.
  const payees = payeesOf("20", { cards: [], wallets });

  it("is the default one, and stays the one that the member chose", () => {
    expect(shownPayee(payees, undefined, false)?.id).toBe(3);
    expect(shownPayee(payees, 2, false)?.id).toBe(2);
    expect(shownPayee(payees, 99, false)?.id).toBe(3);
  });

  it("is the new one after binding another, also while it is in review", () => {
    // The known ids also mix strings and numbers; 1 is the one left over, though not approved.
    expect(newPayee(payees, ["2", 3])?.id).toBe(1);
    expect(newPayee(payees, [1, "3"])?.id).toBe(2);
    expect(newPayee(payees, [1, 2, 3])).toBeUndefined();
  });

  it("is none where the aggregate wallet that was asked for has gone", () => {
    expect(shownPayee(payees, 99, true)).toBeUndefined();
  });

  it("of the aggregate kind is the wallet asked for, the one in use, or an approved one", () => {
    const held = [wallet(4, { walletType: 50, isApproveSuc: 0 }), wallet(5, { walletType: 60 })];
    const entry = { code: "850", name: "聚合钱包" };
    // The type that the entry names wins over the 50 in use, even with no such wallet held.
    expect(payoutKind({ ...entry, walletType: 40 }, held, 50).code).toBe(40);
    expect(payoutKind(entry, held, 50).code).toBe(50);
    // With none in use, the wallet of type 50 is passed over as unapproved, which leaves 60.
    expect(payoutKind(entry, held).code).toBe(60);
    expect(payoutKind({ ...entry, walletType: 10 }, held).code).toBeUndefined();
  });
});
