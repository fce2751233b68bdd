import { Activities } from "./world/activities";
import { Deposits } from "./world/deposits";
import { playCounterpart, stepDue } from "./world/exchangeCounterpart";
import { ExchangeOrders } from "./world/exchangeOrders";
import { Feedback } from "./world/feedback";
import { Forum } from "./world/forum";
import { PayoutAccounts } from "./world/payoutAccounts";
import { Savings } from "./world/savings";
import { Withdrawals } from "./world/withdrawals";
import type { World } from "./world/world";

/** Approves all that waits, and does what members wait for on the exchange. */
export function workThrough(world: World): void {
  world.part(Deposits).decide(true, { alsoAtCashier: false });
  world.part(Withdrawals).decide(true);
  world.part(PayoutAccounts).approveWallets();
  world.part(Savings).decide(true);
  world.part(Activities).decide(true);
  world.part(Forum).decide(true);
  world.part(Feedback).answerAll("您好，您的反馈已收到，感谢您的支持！");
  for (const member of world.members.all()) {
    for (const order of world.part(ExchangeOrders).openOrders(member)) {
      const step = stepDue(world, member, order);
      if (step) playCounterpart(world, member, step, order);
    }
  }
}

/** Has somebody work at the site, so that whoever tries the app by hand isn't kept waiting. */
export function startStaff(world: World): void {
  setInterval(() => {
    try {
      workThrough(world);
    } catch (error) {
      console.error("The staff could not do something:", error);
    }
  }, 10_000);
}
