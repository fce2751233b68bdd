/*
 * Serves the trade in which members buy and sell balance among themselves. ExchangeOrders holds
 * the orders and carries out their changes; the handlers here only pick the parameters and pass on
 * the member who asks. Lookups and purchases call it directly, while the later actions on an order
 * are built with `step`. The two settings requests answer null to members of type 3, who hold
 * trial money.
 */
import { wgdOperTypes } from "@/domain/exchange/orderTexts";
import type { Fields } from "../call";
import { type Call, type Operations, page } from "../call";
import { ExchangeOrders, sellerConfig } from "../world/exchangeOrders";
import type { Member } from "../world/members";

/**
 * Orders are fetched from the world of the call, so servers with separate worlds keep separate
 * trades.
 */
const orders = ({ world }: Call) => world.part(ExchangeOrders);

/** Trial money can't be traded. */
const forMembers =
  <Settings>(settings: Settings) =>
  ({ member }: Call) =>
    member.memberType === 3 ? null : settings;

/** Something that one side does to the order that the request names. */
const step =
  (act: (trade: ExchangeOrders, member: Member, params: Fields) => void) =>
  (call: Call): void =>
    act(orders(call), call.member, call.params);

/**
 * Actions made with `step` are typed as giving no result, so a failure can reach the sender only
 * as an exception. Most take just the `wgdId`, while vouchers and complaints pass all parameters
 * on. The side of a complaint is set by the path, "buyer" for rgdFankuitousu and "seller" for
 * wgdFankuitousu, and is not read from the request. Both log queries share one lookup.
 */
export const exchangeOperations: Operations = {
  "recharge/mathWrgdRechargeConfig": forMembers({}),
  "withdrawal/mathWrgdWithdrawConfig": forMembers(sellerConfig),
  "wrgdwithdrawalrecord/queryPageByBuy": (call) =>
    page(orders(call).offered(call.member, call.params), call.params),
  "recharge/rgdTransfer": (call) => orders(call).buy(call.member, call.params),

  "wrgdrechargerecord/getByOrderNo": (call) =>
    orders(call).purchaseOf(call.member, call.params.rechargeOrderNo),
  "wrgdwithdrawalrecord/getByOrderNo": (call) =>
    orders(call).saleOf(call.member, call.params.withdrawalOrderNo),
  "wrgdoperlogrecord/getWrgdOperTypes": () => wgdOperTypes,
  "wrgdoperlogrecord/queryRgdOperLog": (call) => orders(call).logOf(call.member, call.params),
  "wrgdoperlogrecord/queryWgdOperLog": (call) => orders(call).logOf(call.member, call.params),

  "wrgdwithdrawalrecord/cancelWgd": step((trade, member, { wgdId }) =>
    trade.cancelSale(member, wgdId),
  ),
  "wrgdwithdrawalrecord/acceptRgd": step((trade, member, { wgdId }) => trade.accept(member, wgdId)),
  "wrgdwithdrawalrecord/paymentConfiredSuc": step((trade, member, { wgdId }) =>
    trade.receive(member, wgdId),
  ),
  "wrgdwithdrawalrecord/cancelRgd": step((trade, member, { wgdId }) =>
    trade.cancelPurchase(member, wgdId),
  ),
  "wrgdwithdrawalrecord/submitPaymentVoucher": step((trade, member, params) =>
    trade.submitVouchers(member, params),
  ),
  "wrgdwithdrawalrecord/alreadyPaymented": step((trade, member, { wgdId }) =>
    trade.declarePaid(member, wgdId),
  ),
  "wrgdwithdrawalrecord/cancelAlreadyPaymented": step((trade, member, { wgdId }) =>
    trade.takeBackPaid(member, wgdId),
  ),
  "wrgdwithdrawalrecord/rgdFankuitousu": step((trade, member, params) =>
    trade.complain("buyer", member, params),
  ),
  "wrgdwithdrawalrecord/wgdFankuitousu": step((trade, member, params) =>
    trade.complain("seller", member, params),
  ),
};
