/*
 * Serves an agent's work with the members below them: opening accounts, managing invitation links,
 * listing and changing lower members, and reporting commission. Rates, links and earnings come
 * from the Agency part, while the members themselves come from `world.members`. Operations that
 * grant a member type or rebates put the request through `checkOpening` and `rebatesFrom` before
 * they store anything. Lower members are looked up through `below`, which starts from the member
 * who asks.
 */
import { settings } from "@/platform/settings";
import { type Call, type Operations, page, Refusal, text } from "../call";
import { Agency, type RatedGame } from "../world/agency";
import { type Member, profileFields } from "../world/members";
import { yuan } from "../world/money";
import { wallClock } from "../world/periods";
import { levelOf } from "../world/siteContent";
import { newAccount } from "./member";
import { isInTime } from "./records";

/**
 * Turns a stored member into the row that the agent sees. `isEnable` is the reverse of `isLocked`,
 * and a lastLoginAt of 0 becomes an empty text instead of a date in 1970. `strategy` is declared
 * further down, which works because this function runs only after the module has loaded.
 */
const lowerMember = (member: Member) => ({
  memberId: member.memberId,
  memberAccount: member.memberAccount,
  memberType: member.memberType,
  balance: yuan(member.cents),
  isEnable: member.isLocked ? 0 : 1,
  realName: member.profile.realName,
  memberLevelName: levelOf(member).memberLevelName,
  registerTime: wallClock(member.registeredAt),
  lastLoginTime: member.lastLoginAt ? wallClock(member.lastLoginAt) : "",
  ...member.rebates,
  proxyRpConfVo: strategy,
});

/** This operator's strategies: one table for each kind of game, a rate for each type. */
const rates = {
  lottery: [7.5, 8],
  chess: [5, 6],
  eleGame: [6, 7],
  realMan: [4, 5],
  sports: [3, 0.7],
};
/**
 * The agent's own strategy and the one above it share a single table, so a change to `rates` shows
 * in both.
 */
const strategy = { proxyStrategyRpConf: rates, upProxyStrategyRpConf: rates };

/** Lottery rebates in steps of a half, from the agent's own downwards, with the prize that goes with each. */
function lotterySteps({ rebates }: Member) {
  // An own rate of 7.5 gives floor(15) + 1 = 16 steps, from 7.5 with a prize of 1950 down to 0
  // with 1800. A rate between two halves keeps its remainder: 7.3 gives 15 steps that end at 0.3.
  const own = Number(rebates.returnPointRate);
  return Array.from({ length: Math.floor(own * 2) + 1 }, (_, step) => {
    const rp = own - step / 2;
    return { rp, bonus: 1800 + Math.round(rp * 20) };
  });
}

/**
 * Both bounds are inclusive, and a blank one leaves its side open.
 */
const isBetween = (value: number, least: unknown, most: unknown) =>
  (!text(least) || value >= Number(least)) && (!text(most) || value <= Number(most));

/**
 * Makes a handler for certain kinds of games. `earnedBy` gets the test for game and time, so its
 * sum follows the same filter as its records.
 */
const commission = (games: readonly RatedGame[]) => (call: Call) => {
  const { world, member, params } = call;
  const { records, sum } = world
    .part(Agency)
    .earnedBy(member, (game, time) => games.includes(game) && isInTime(call, time));
  // The sum comes from `earnedBy` and is not added up from the page, so it does not change with
  // the page asked for.
  return { ...page(records, params), sum };
};

export const agencyOperations: Operations = {
  "memberuser/listRpBonus": ({ member }) => lotterySteps(member),
  "memberuser/getProxyRp": ({ member }) => (member.memberType === 2 ? strategy : {}),

  "memberuser/openAccount": ({ world, member, params }) => {
    const agency = world.part(Agency);
    const memberType = Number(params.memberType);
    // The result is not used, so only an exception can stop the opening. The call has to come
    // before `add`, or a refused account would already exist.
    agency.checkOpening(member, memberType);
    // The properties after the spread replace any of the same name from `newAccount`. Profile
    // fields that are blank in the request are left out, and the lastLoginAt of 0 shows as no
    // login in the agent's list.
    world.members.add({
      ...newAccount(world, params.memberAccount, settings.openedAccountPassword),
      memberType,
      upline: member,
      rebates: agency.rebatesFrom(member, params),
      lastLoginAt: 0,
      profile: Object.fromEntries(
        profileFields
          .filter((field) => text(params[field]))
          .map((field) => [field, text(params[field])]),
      ),
    });
    return undefined;
  },

  "memberuser/promoteLinkGen": ({ world, member, params }) => {
    const agency = world.part(Agency);
    const memberType = Number(params.memberType);
    // An invitation passes the same check as an account opened directly, since it hands out a
    // member type and rebates too.
    agency.checkOpening(member, memberType);
    agency.invite(member, memberType, agency.rebatesFrom(member, params));
    return undefined;
  },
  "memberuser/promoteLinkList": ({ world, member, origin }) =>
    world
      .part(Agency)
      .linksOf(member)
      .map(({ agent: _, rebates: { returnPointRate, ...rebates }, ...link }) => ({
        ...link,
        ...rebates,
        lotteryRpRate: returnPointRate,
        promoteUrl: `${origin}/#/register?promoteCode=${link.promoteCode}`,
      })),
  "memberuser/promoteLinkUpdate": ({ world, member, params }) => {
    const link = world.part(Agency).linkOf(member, params.promoteLinkId);
    // This changes the stored link itself. Any value other than "1" switches it off.
    link.isEnable = text(params.isEnable) === "1" ? 1 : 0;
    return undefined;
  },
  "memberuser/promoteLinkDel": ({ world, member, params }) => {
    const agency = world.part(Agency);
    agency.remove(agency.linkOf(member, params.promoteLinkId));
    return undefined;
  },

  "memberuser/queryPageLower": ({ world, member, params }) => {
    // "2" takes in all members below the agent; any other value keeps those whose upline is the
    // agent. Balances are stored in cents and divided before the comparison, so 1250 cents are
    // tested as 12.5. Someone who has not logged in yet counts as time 0 and fails any later
    // start.
    const all = text(params.isDirectly) === "2";
    const found = world.members
      .below(member)
      .filter(
        (one) =>
          (all || one.upline === member) &&
          one.memberAccount.includes(text(params.ma).trim()) &&
          isBetween(one.cents / 100, params.minBalance, params.maxBalance) &&
          isBetween(one.lastLoginAt, params.startLoginDate, params.endLoginDate),
      )
      .map(lowerMember);
    return page(found, params);
  },
  "memberuser/updateMemberAccount": ({ world, member, params }) => {
    const agency = world.part(Agency);
    // The search covers only members below the agent, so the id of anybody else ends in the
    // refusal.
    const lower = world.members
      .below(member)
      .find(({ memberId }) => text(memberId) === text(params.memberId));
    if (!lower) throw new Refusal(20314, "该会员不是您的下级");
    // The rebates are worked out first but stored last. If this call or `checkOpening` throws, the
    // member keeps both the old type and the old rebates.
    const rebates = agency.rebatesFrom(member, params);
    if (params.memberType !== undefined) {
      agency.checkOpening(member, Number(params.memberType));
      lower.memberType = Number(params.memberType);
    }
    lower.rebates = rebates;
    return undefined;
  },

  "memberuser/getSumProxyRpBet": ({ world, member }) => world.part(Agency).earnedBy(member).sum,
  "memberuser/getSumProxyRp": ({ world, member }) => world.part(Agency).earnedBy(member).sum,
  "memberuser/getProxyRpRecord": commission(["lottery"]),
  "memberuser/getDsfProxyRpRecord": commission(["realman", "chess", "elegame", "sports"]),
};
