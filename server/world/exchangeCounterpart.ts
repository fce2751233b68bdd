import { ExchangeOrders, type OpenOrder } from "./exchangeOrders";
import { isSiteSeller } from "./exchangeSellers";
import type { Member } from "./members";
import { yuan } from "./money";
import type { World } from "./world";

/** What the other party of a member's order can be made to do. */
export type OtherStep = "buy" | "accept" | "pay" | "review" | "receive" | "complain" | "cancel";

/** Time for other members to buy an offer before the site's own do. */
const LEFT_TO_OTHERS = 30_000;

/** One of the site's own sellers, unless somebody has logged in as them. */
const isPlayed = (world: World, member: Member): boolean =>
  isSiteSeller(member) && !world.members.isLoggedIn(member);

/** What the order waits for, where nobody but the server can do it. */
export function stepDue(
  world: World,
  member: Member,
  { sale, purchase }: OpenOrder,
): OtherStep | undefined {
  if (isPlayed(world, member)) return undefined;
  const { at, member: seller } = sale.withdrawal;
  if (!purchase) {
    const isOffered = sale.status === 20 && world.now() >= at + LEFT_TO_OTHERS;
    return isOffered && idleBuyer(world, member) ? "buy" : undefined;
  }
  const isBuyer = purchase.deposit.member === member;
  if (!isPlayed(world, isBuyer ? seller : purchase.deposit.member)) return undefined;
  if (!isBuyer) return purchase.status === 10 ? "pay" : undefined;
  return purchase.status === 5 ? "accept" : purchase.status === 20 ? "receive" : undefined;
}

/** Nobody buys two orders at once. */
const idleBuyer = (world: World, seller: Member): Member | undefined =>
  world.members
    .all()
    .find(
      (one) => one !== seller && isPlayed(world, one) && !world.part(ExchangeOrders).isBuying(one),
    );

/** Plays the member with whom somebody trades: in their newest order, where none is named. */
export function playCounterpart(
  world: World,
  member: Member,
  step: OtherStep,
  order?: OpenOrder,
): void {
  const orders = world.part(ExchangeOrders);
  const { sale, purchase } = order ?? orders.openOrders(member).at(-1) ?? {};
  if (!sale) throw new Error(`${member.memberAccount} trades nothing`);
  const { id: wgdId, cents, member: seller } = sale.withdrawal;
  if (step === "buy") {
    // The site has approved it by then.
    sale.status = 20;
    orders.buy(idleBuyer(world, seller) as Member, { wgdId, amount: yuan(cents) });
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
