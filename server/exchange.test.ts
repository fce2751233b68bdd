/*
 * Plays the exchange, in which one member's withdrawal is another member's deposit, through the
 * same operations that the app calls. Before each test the seller asks to withdraw 1000 yuan,
 * which puts up a sale; the tests then take it through purchase, acceptance, voucher, payment and
 * confirmation. Time moves through the world's clockShift alone, since sales open, purchases lapse
 * and the staff steps in after certain delays. workThrough makes the staff's moves and is called
 * wherever the site's own side should act.
 */
import { beforeEach, expect, it } from "vitest";
import type {
  AccountChange,
  BuyOrder,
  OperationLogEntry,
  Page,
  RechargeRecord,
  SellOrder,
  WithdrawalRecord,
} from "@/net/catalogue";
import type { Call, Fields } from "./call";
import { findOperation } from "./operations";
import { workThrough } from "./staff";
import type { Member } from "./world/members";
import { PayoutAccounts } from "./world/payoutAccounts";
import { World } from "./world/world";

let world: World;
let seller: Member;
let buyer: Member;
/**
 * Both name the same sale: orderNo as a withdrawal, wgdId on the exchange. They are filled in by
 * beforeEach, and the helpers below read them when they are called.
 */
let orderNo: string;
let wgdId: SellOrder["wgdId"];

/**
 * The member comes first, because each step of a trade depends on who takes it. A refused step
 * throws at once, and an unknown path gives undefined.
 */
const ask = <T>(member: Member, path: string, params: Fields = {}) =>
  findOperation(`/corvil/api/v1/${path}`)?.run({ world, member, params } as unknown as Call) as T;

const sale = () =>
  ask<SellOrder>(seller, "wrgdwithdrawalrecord/getByOrderNo", { withdrawalOrderNo: orderNo });
const offered = (asker = buyer, filter: Fields = {}) =>
  ask<Page<SellOrder>>(asker, "wrgdwithdrawalrecord/queryPageByBuy", filter).list ?? [];
/**
 * Gives the number of the purchase, under which it also stands among the buyer's deposits. The
 * amount has to go with the sale of 1000 yuan made in beforeEach.
 */
const buy = (member = buyer) =>
  ask<string>(member, "recharge/rgdTransfer", { wgdId, amount: "1000.00" });
const purchase = (rechargeOrderNo: string) =>
  ask<BuyOrder>(buyer, "wrgdrechargerecord/getByOrderNo", { rechargeOrderNo });

beforeEach(() => {
  world = new World();
  seller = world.members.add({
    memberAccount: "seller",
    password: "",
    cents: 200_000,
    tradePassword: "123456",
  });
  buyer = world.members.add({ memberAccount: "buyer", password: "", cents: 0 });
  // The card must be bound before the withdrawal, which names it by the identifier looked up on
  // the next line.
  world.part(PayoutAccounts).bindCard(seller, { bankTypeId: 1, bankcardNo: "6222000011112222" });
  const wgdAccId = world.part(PayoutAccounts).of(seller).cards[0]?.bankcardId;
  ({ orderNo } = ask<{ orderNo: string }>(seller, "withdrawal/doit", {
    tradePassword: "123456",
    withdrawalType: "1000",
    withdrawalAmount: "1000",
    memberWgdAccList: [{ wgdAccId, wgdAccType: "2" }],
  }));
  ({ wgdId } = sale());
});

it("two members trade, and all books agree", () => {
  // Right after the order the sale can't be bought yet; five seconds later it is on offer.
  expect(() => buy()).toThrow("已被购买");
  world.clockShift = 5000;
  expect(offered()[0]).toMatchObject({ wgdId, wgdMoney: "1000.00" });
  // Sellers don't see their own sale among the offers, and a limit of 999 leaves out one of 1000.
  expect(offered(seller).some((one) => one.wgdId === wgdId)).toBe(false);
  expect(offered(buyer, { maxMoney: "999" }).some((one) => one.wgdId === wgdId)).toBe(false);

  const number = buy();
  // Until the seller accepts, the buyer learns just the kind of account. The card number shows
  // after acceptRgd.
  expect(purchase(number)).toMatchObject({ rgdStatus: 5, wgdAccs: '[{"wgdAccType":"2"}]' });
  ask(seller, "wrgdwithdrawalrecord/acceptRgd", { wgdId });
  expect(purchase(number).wgdAccs).toContain("6222000011112222");
  const paid = "wrgdwithdrawalrecord/alreadyPaymented";
  // Payment can't be reported before a voucher has been handed in.
  expect(() => ask(buyer, paid, { wgdId })).toThrow("凭证");
  const voucher = { wgdId, paymentVoucher01: "a@,@png" };
  ask(buyer, "wrgdwithdrawalrecord/submitPaymentVoucher", voucher);
  // The voucher came in time: telling the seller may take longer, also a second time.
  world.clockShift += 11 * 60_000;
  ask(buyer, paid, { wgdId });
  ask(buyer, "wrgdwithdrawalrecord/cancelAlreadyPaymented", { wgdId });
  world.clockShift += 11 * 60_000;
  ask(buyer, paid, { wgdId });
  ask(seller, "wrgdwithdrawalrecord/paymentConfiredSuc", { wgdId });
  // A second confirmation is refused, so the sale isn't paid out twice.
  expect(() => ask(seller, "wrgdwithdrawalrecord/paymentConfiredSuc", { wgdId })).toThrow("变更");

  // The seller had 200_000 cents, gave 100_000 and got 1_000 on top, which makes 101_000. The
  // buyer started with nothing and has the full 100_000.
  expect([seller.cents, buyer.cents]).toEqual([101_000, 100_000]);
  const { list: sold } = ask<Page<WithdrawalRecord>>(seller, "withdrawal/queryPage");
  expect(sold).toMatchObject([{ orderNo, status: 3, withdrawalAmount: "1000.00" }]);
  const { list: bought } = ask<Page<RechargeRecord>>(buyer, "recharge/queryPage");
  expect(bought).toMatchObject([{ orderNo: number, status: 3, rechargeAmount: "1000.00" }]);
  const changes = (member: Member) =>
    ask<Page<AccountChange>>(member, "accountchange/queryPage").list?.map((one) => one.newBalance);
  // Newest first: 2000 less the sale is 1000.00, and the extra 10 yuan then make 1010.00.
  expect(changes(seller)).toEqual(["1010.00", "1000.00"]);
  expect(changes(buyer)).toEqual(["1000.00"]);
});

it("an order that isn't paid within ten minutes is offered to others again", () => {
  world.clockShift = 5000;
  const number = buy();
  // While a purchase is open, another try is refused, and the error carries the number of the open
  // one.
  expect(() => buy()).toThrow(expect.objectContaining({ code: 500000, data: [number] }));
  ask(seller, "wrgdwithdrawalrecord/acceptRgd", { wgdId });
  world.clockShift += 10 * 60_000;
  // Nothing has to be called for a purchase to lapse: reading it after ten minutes shows the new
  // state, and the card number is hidden again.
  expect(purchase(number)).toMatchObject({ rgdStatus: 99, wgdAccs: '[{"wgdAccType":"2"}]' });
  expect(sale().wgdStatus).toBe(20);
  const { rgdNo, wgdNo } = purchase(number);
  const log = (member: Member, numbers: Fields) =>
    ask<OperationLogEntry[]>(member, "wrgdoperlogrecord/queryRgdOperLog", numbers).map(
      ({ operType }) => operType,
    );
  expect(log(buyer, { rgdNo, wgdNo })).toEqual([2000, 1022, 2012]);
  // The seller's log has the same three entries as the buyer's, after two from before the
  // purchase.
  expect(log(seller, { wgdNo })).toEqual([1000, 1010, 2000, 1022, 2012]);

  ask(seller, "wrgdwithdrawalrecord/cancelWgd", { wgdId });
  // Withdrawing the sale gives back the whole 1000 yuan, without the extra that a finished sale
  // brings.
  expect(seller.cents).toBe(200_000);
  expect(() => buy()).toThrow("已被购买");
});

it("the staff plays the site's own sellers, and nobody else", () => {
  // Sends the voucher with each step, also with those that have no use for it, so that one helper
  // serves both sides.
  const act = (member: Member, path: string, id = wgdId) =>
    ask(member, `wrgdwithdrawalrecord/${path}`, {
      wgdId: id,
      paymentVoucher01: "a@,@png",
    });
  world.clockShift = 5000;
  workThrough(world);
  expect(sale().wgdStatus).toBe(20);
  // Both are members: each waits for the other.
  buy();
  workThrough(world);
  expect(sale().wgdStatus).toBe(22);
  // Puts the sale back on offer; otherwise the staff couldn't buy it below.
  act(buyer, "cancelRgd");

  // After 40 seconds on offer the staff buys the sale itself. The turns then alternate: the staff
  // buys, the seller accepts, the staff pays, the seller confirms.
  world.clockShift = 40_000;
  workThrough(world);
  act(seller, "acceptRgd");
  workThrough(world);
  act(seller, "paymentConfiredSuc");
  expect(seller.cents).toBe(101_000);

  const [, offer] = offered();
  const number = ask<string>(buyer, "recharge/rgdTransfer", {
    wgdId: offer?.wgdId,
    amount: offer?.wgdMoney,
  });
  // Now the staff is the seller: this call accepts the purchase, and the one after the buyer's
  // payment confirms it.
  workThrough(world);
  act(buyer, "submitPaymentVoucher", offer?.wgdId);
  act(buyer, "alreadyPaymented", offer?.wgdId);
  workThrough(world);
  expect(purchase(number).rgdStatus).toBe(30);
  expect(buyer.cents).toBe(Number(offer?.wgdMoney) * 100);
});

it.each([
  ["logged out", true, 0],
  ["closed the app", false, 130_000],
])("the staff plays a site's seller whom somebody was, and has %s", (_, logsOut, later) => {
  const [, offer] = offered();
  // Offers show the seller's account masked, so the owner is found by masking each name alike:
  // "seller" becomes "se***er".
  const isOwner = ({ memberAccount: name }: Member) =>
    offer?.wgdMa === `${name.slice(0, 2)}***${name.slice(-2)}`;
  const token = world.members.logIn(world.members.all().find(isOwner) as Member);
  const number = ask<string>(buyer, "recharge/rgdTransfer", {
    wgdId: offer?.wgdId,
    amount: offer?.wgdMoney,
  });
  // Whoever stays gets another token.
  world.members.renewAfter = 60_000;
  // 70 seconds are more than the 60 of renewAfter, so recognise hands out a new token. That one
  // has to be used for logging out below.
  world.clockShift += 70_000;
  const { renewed = "" } = world.members.recognise(token) ?? {};
  workThrough(world);
  // Somebody is using the seller's account, so the staff leaves the purchase waiting.
  expect(purchase(number).rgdStatus).toBe(5);

  if (logsOut) world.members.logOut(renewed);
  // With the 70 seconds before, 200 seconds have passed at most, well within the ten minutes after
  // which the purchase would lapse.
  world.clockShift += later;
  workThrough(world);
  expect(purchase(number).rgdStatus).toBe(10);
});
