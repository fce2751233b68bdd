/*
 * Fills the world with accounts below one agent. Members already below him get their rebates
 * first, then a fixed list of names becomes new accounts whose type, balance, lock and dates are
 * worked out from the name's place in the list. If the agent is not found, nothing is changed.
 */
import { DAY } from "./periods";
import type { World } from "./world";

const names =
  "sunny08 lotus19 bamboo7 tiger520 cloud_88 panda66 jasmine1 falcon9 orchid33 willow12 dragon77 " +
  "peach168 coral55 amber21 snow2020 honey99 ocean360 cedar18 ruby888 swift45 pearl66 magpie3";

/** The accounts that `agent66` has brought in by and by. */
export function broughtIn(world: World): void {
  const agent = world.members.find("agent66");
  if (!agent) return;
  const handedDown = {
    returnPointRate: "6.5",
    realmanProxyRpRate: "0.3",
    chessProxyRpRate: "0.35",
    elegameProxyRpRate: "0.4",
    sportsProxyRpRate: "0.2",
  };
  // Direct members get 6.5 and deeper ones 5, so a direct member keeps 1.5 on the lottery bets of
  // those right below him.
  for (const member of world.members.below(agent)) {
    member.rebates = member.upline === agent ? handedDown : { ...handedDown, returnPointRate: "5" };
  }
  names.split(" ").forEach((memberAccount, place) => {
    // Place 9 gives 63 % 60 = 3 days; registration lies 30 days further back, before the last
    // login.
    const daysAgo = (place * 7) % 60;
    world.members.add({
      memberAccount,
      password: "demo1234",
      upline: agent,
      memberType: place % 6 === 1 ? 2 : 1,
      rebates: handedDown,
      cents: (place * 73_129) % 500_000,
      isLocked: place % 9 === 5,
      headIcon: `/pc/images/userManagement/portraits/${place + 2}.jpg`,
      registeredAt: world.now() - (daysAgo + 30) * DAY,
      // Some have never come.
      lastLoginAt: place % 8 === 7 ? 0 : world.now() - daysAgo * DAY,
    });
  });
}
