/*
 * Takes money out of a member's balance by withdrawal, by an exchange order or by transfer to
 * another member, and reports limits, fees and past records. Whatever starts a payment checks the
 * trade password before anything else.
 */
import { forMembers, type Operations, Refusal, text } from "../call";
import { ExchangeOrders } from "../world/exchangeOrders";
import { Ledger } from "../world/ledger";
import { centsOf } from "../world/money";
import { Withdrawals } from "../world/withdrawals";
import { checkTradePassword } from "./security";

export const withdrawalOperations: Operations = {
  "withdrawal/amountLimit": ({ world }) => world.part(Withdrawals).rules.limits,
  "withdrawal/getDrawFeeStrategy": ({ world, member }) => world.part(Withdrawals).feeOf(member),
  "memberuser/getMemberDama": ({ world, member }) => world.part(Withdrawals).turnoverOf(member),
  "withdrawal/doit": ({ world, member, params }) => {
    checkTradePassword(member, params.tradePassword);
    const isExchange = text(params.withdrawalType) === "1000";
    // Either branch must return an object with an id, because the record id and the order number
    // are both built from it.
    const { id } = isExchange
      ? world.part(ExchangeOrders).sell(member, params)
      : world.part(Withdrawals).make(member, params);
    return { withdrawalRecordId: id, orderNo: `W${id}` };
  },
  "withdrawal/getRecordById": ({ world, member, params }) => {
    const records = world.part(Withdrawals).recordsOf(member);
    const asked = text(params.recordId);
    // Searches the member's own records only, so the id of someone else's record ends in the same
    // refusal as an unknown one.
    const found = records.find(({ withdrawalRecordId }) => text(withdrawalRecordId) === asked);
    if (!found) throw new Refusal(40404, "记录不存在");
    return found;
  },

  "wallet/transfertoMember": forMembers(({ world, member, params }) => {
    checkTradePassword(member, params.password);
    const receiver = world.members.find(text(params.receiverAccount));
    if (!receiver || receiver === member || receiver.memberType === 3) {
      throw new Refusal(40340, "转账账户不存在");
    }
    const cents = centsOf(params.amount);
    if (cents > member.cents) throw new Refusal(40201, "余额不足");
    const remarks = text(params.remark);
    // The two moves belong together, so every refusal above has to come before the first. For 500
    // cents the sender's entry is -500 and the receiver's 500.
    world.part(Ledger).move(member, "toMember", -cents, { remarks });
    world.part(Ledger).move(receiver, "fromMember", cents, { remarks });
  }),
};
