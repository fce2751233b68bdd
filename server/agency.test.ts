/*
 * Checks how rebates are shared along a line of agents and who may bring in new members, in a
 * world held in memory and without a server. The tests book a bet or call operations as a member
 * through `ask`, then look at balances and members in the world itself. What an operation refuses
 * reaches them as a thrown error.
 */
import { beforeEach, expect, it } from "vitest";
import type { Call, Fields } from "./call";
import { agencyOperations } from "./operations/agency";
import { memberOperations } from "./operations/member";
import { GameBets } from "./world/gameBets";
import type { Member } from "./world/members";
import { World } from "./world/world";

let world: World;
beforeEach(() => {
  world = new World();
});

const find = (account: string) => world.members.find(account) as Member;
/**
 * An unknown path gives undefined instead of failing. The cast hides that only these fields of a
 * call are filled in.
 */
const ask = (path: string, account: string, params: Fields = {}) =>
  ({ ...agencyOperations, ...memberOperations })[path]?.({
    world,
    member: find(account),
    params,
    origin: "",
    logIn: () => undefined,
  } as unknown as Call);

it("pays every agent above what he has not handed down", () => {
  const [agent, lower, bettor] = [find("agent66"), find("stone22"), find("maple23")];
  agent.rebates = { ...agent.rebates, chessProxyRpRate: "0.5" };
  lower.rebates = { ...lower.rebates, chessProxyRpRate: "0.35" };
  bettor.rebates = { ...bettor.rebates, chessProxyRpRate: "0" };
  const before = { agent: agent.cents, lower: lower.cents };
  world.part(GameBets).book(bettor, { kind: "chess", betAmount: "1000.00" });
  expect([agent.cents, lower.cents]).toEqual([before.agent + 150, before.lower + 350]);
  expect(ask("memberuser/getDsfProxyRpRecord", "agent66")).toMatchObject({
    list: [{ lowerMemberAccount: "maple23", returnPointAmount: "1.50", status: 1 }],
    sum: { betAmount: "1000.00" },
  });
});

it("brings in whoever registers by a link that is switched on", () => {
  const register = (memberAccount: string, promoteCode: string) =>
    ask("memberuser/register", "demo88", { memberAccount, password: "secret66", promoteCode });
  expect(() => register("guest01", "A666")).toThrow("推广码不存在");
  expect(world.members.find("guest01")).toBeUndefined();
  register("guest02", "A888");
  expect(find("guest02")).toMatchObject({ upline: find("agent66"), memberType: 1 });
});

it.each([
  ["demo88", {}, "您不是代理"],
  ["agent66", { chessProxyRpRate: 0.51 }, "返点不能高于自身返点"],
  ["agent66", { memberAccount: "demo88" }, "该账号已被注册"],
])("%s may not open an account with %j", (account, params, problem) => {
  // The row's fields come last and so replace these: the third row asks for "demo88", not
  // "guest03".
  const asked = { memberAccount: "guest03", memberType: 1, ...params };
  expect(() => ask("memberuser/openAccount", account, asked)).toThrow(problem);
  expect(world.members.find("guest03")).toBeUndefined();
});
