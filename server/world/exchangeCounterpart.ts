import { ExchangeOrders } from "./exchangeOrders";
import type { Member } from "./members";
import { yuan } from "./money";
import type { World } from "./world";

/** What the other party of a member's newest order can be made to do. */
export type OtherStep = "buy" | "accept" | "pay" | "review" | "receive" | "complain" | "cancel";

/** Plays the member with whom somebody trades, for tests. */
export function playCounterpart(world: World, member: Member, step: OtherStep): void {
  const orders = world.part(ExchangeOrders);
  const { sale, purchase } = orders.openOrder(member);
  if (!sale) throw new Error(`${member.memberAccount} trades nothing`);
  const { id: wgdId, cents, member: seller } = sale.withdrawal;
  if (step === "buy") {
    // The site has approved it by then.
    sale.status = 20;
    orders.buy(world.members.find("harbor17") as Member, { wgdId, amount: yuan(cents) });
    return;
  }
  if (!purchase) throw new Error(`Nobody buys from ${member.memberAccount}`);
  const buyer = purchase.deposit.member;
  const isBuyer = buyer === member;
  const steps: Record<Exclude<OtherStep, "buy">, () => void> = {
    accept: () => orders.accept(seller, wgdId),
    pay: () => {
      const paymentVoucher01 = "/receipt/transfer.png@,@png@,@qiniu";
      orders.submitVouchers(buyer, { wgdId, paymentVoucher01 });
      orders.declarePaid(buyer, wgdId);
    },
    review: () => {
      purchase.status = 12;
    },
    receive: () => orders.receive(seller, wgdId),
    complain: () =>
      orders.complain(isBuyer ? "seller" : "buyer", isBuyer ? seller : buyer, {
        wgdId,
        fankuitousuTitle: isBuyer ? "收到款了,无法确认到账！" : "付款了不给我上分！",
        fankuitousuContent: "请尽快处理",
      }),
    cancel: () => orders.cancelPurchase(buyer, wgdId),
  };
  steps[step]();
}
