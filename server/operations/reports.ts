/*
 * Adds up what a member or a whole team has played, won and earned, for each kind of game. Lottery
 * bets come from BetBook and all other games from GameBets; both are brought into the same sums in
 * cents, from which the two reports are written. Commission is read separately from Agency and
 * taken off the platform's gain. Amounts stay in whole cents until the last step, where yuan turns
 * them into what the client gets.
 */
import type { GameReport, MemberReport, Num } from "@/net/catalogue";
import { type Call, type Operations, Refusal, text } from "../call";
import { Agency } from "../world/agency";
import { BetBook, isTakenBack, rebateOf } from "../world/betBook";
import { GameBets, type GameKind } from "../world/gameBets";
import { changes, Ledger } from "../world/ledger";
import type { Member } from "../world/members";
import { yuan } from "../world/money";
import { DAY, wallClock } from "../world/periods";
import { isInTime } from "./records";

/** Cents of everything that was played on one kind of game. */
interface Played {
  /**
   * Account names and not a count, so that a team report can join the sets of several games
   * without counting anybody twice.
   */
  bettors: Set<string>;
  /**
   * Includes bets that are still waiting for their result, so it can be larger than valid.
   */
  bet: number;
  valid: number;
  reward: number;
  /**
   * Filled for the lottery only. For the other games it stays 0.
   */
  rebate: number;
  /** The platform's: what members lost. Bets that await their result count nothing yet. */
  gain: number;
}

/** Of an amount as the records write it. */
const centsIn = (amount: Num = 0): number => Math.round(Number(amount) * 100);

/**
 * A function and not a constant: each sum needs a Set of its own, or bettors of one game would
 * show up in another.
 */
const nothing = (): Played => ({
  bettors: new Set(),
  bet: 0,
  valid: 0,
  reward: 0,
  rebate: 0,
  gain: 0,
});

function lotteryPlayed(call: Call, members: readonly Member[]): Played {
  const sum = nothing();
  for (const bet of call.world.part(BetBook).booked) {
    const isAsked = members.includes(bet.member) && isInTime(call, wallClock(bet.bookedAt));
    // Bets that were taken back count nowhere, not even among the bettors.
    if (!isAsked || isTakenBack(bet)) continue;
    sum.bettors.add(bet.member.memberAccount);
    sum.bet += bet.cents;
    // A bet with status 0 has already been added to the bettors and to bet. The rest would be
    // wrong before its result is known, so it stops here.
    if (bet.status === 0) continue;
    const rebate = rebateOf(bet);
    sum.valid += bet.cents;
    sum.reward += bet.rewardCents;
    sum.rebate += rebate;
    // What is left of the stake after reward and rebate. A bet of 1000 cents with a reward of 300
    // and a rebate of 10 adds 690; with a reward of 1500 it adds -510.
    sum.gain += bet.cents - bet.rewardCents - rebate;
  }
  return sum;
}

function gamesPlayed(call: Call, members: readonly Member[], kind: GameKind): Played {
  const sum = nothing();
  for (const bet of call.world.part(GameBets).of(kind, members)) {
    if (!isInTime(call, bet.betTime)) continue;
    sum.bettors.add(text(bet.memberAccount));
    sum.bet += centsIn(bet.betAmount);
    sum.valid += centsIn(bet.betValid);
    sum.reward += centsIn(bet.rewardAmount);
    // Subtracted, because the record holds the member's gain while this sum is the platform's. A
    // member who lost 200 cents has -200 there and adds 200 here.
    sum.gain -= centsIn(bet.gainAmount);
  }
  return sum;
}

/**
 * Both reports walk through this list, so a game added here appears in each. Apart from the
 * lottery, every name must also be a GameKind.
 */
const games = ["lottery", "realman", "chess", "elegame", "sports"] as const;
type Game = (typeof games)[number];

/** What a member has played, and with `team` everybody below as well. */
function play(call: Call, members: readonly Member[], game: Game): Played {
  // The lottery has its own book and states of bets. Once it is ruled out, the type of game
  // narrows to what gamesPlayed accepts.
  return game === "lottery" ? lotteryPlayed(call, members) : gamesPlayed(call, members, game);
}

/**
 * Commission is what this one member earned from the game in the days asked for. It doesn't
 * include what the members below earned; the team report adds those up itself.
 */
const commissionOf = (call: Call, member: Member, game: Game): number =>
  centsIn(
    call.world
      .part(Agency)
      .earnedBy(member, (earnedOn, time) => earnedOn === game && isInTime(call, time)).sum
      .returnPointAmount,
  );

/** Whose report is asked for: the member's own, or that of somebody below. */
function subject({ world, member, params }: Call): Member {
  const id = text(params.lowerMemberId);
  if (!id) return member;
  // Searched only among the members below, so an id from elsewhere is refused, and so is the
  // member's own. For their own report members leave the id out.
  const lower = world.members.below(member).find((one) => text(one.memberId) === id);
  if (!lower) throw new Refusal(15001, "该会员不是您的下级");
  return lower;
}

/**
 * Builds the key under which the report of a game is sent: "lottery" becomes "stsLottery". The
 * client reads these keys, so renaming a game changes the answer.
 */
const under = (game: Game) => `sts${game.charAt(0).toUpperCase()}${game.slice(1)}`;

/** Money that moved for these reasons, in or out. */
const moved = (
  call: Call,
  members: readonly Member[],
  ...reasons: (keyof typeof changes)[]
): number =>
  call.world
    .part(Ledger)
    .changesOf(members)
    .filter(
      ({ changeType, creationTime }) =>
        reasons.some((reason) => changes[reason].value === changeType) &&
        isInTime(call, creationTime),
    )
    .reduce((sum, { changeAmount }) => sum + centsIn(changeAmount), 0);

export const reportOperations: Operations = {
  "memberuser/getPersonOverview": (call) => {
    const member = subject(call);
    return Object.fromEntries(
      games.map((game): [string, GameReport] => {
        // A team of one, so the same sums serve here as in the team report.
        const { bet, valid, reward, rebate, gain } = play(call, [member], game);
        // Taken off the gain below: of a gain of 690 cents with a commission of 40, 650 remain.
        const commission = commissionOf(call, member, game);
        return [
          under(game),
          {
            betAmount: yuan(bet),
            betValid: yuan(valid),
            rewardAmount: yuan(reward),
            betRpAmount: yuan(rebate),
            proxyRpAmount: yuan(commission),
            gainAmount: yuan(gain - commission),
          },
        ];
      }),
    );
  },

  "memberuser/getTeamOverview": (call): MemberReport => {
    const head = subject(call);
    // The head is put in front because below is used here for the others alone. Leaving it out
    // would drop the head's own bets, balance and logins.
    const team = [head, ...call.world.members.below(head)];
    const now = call.world.now();
    const played = games.map((game) => {
      // Each member's commission is added up, since all of it is paid out of what the team lost.
      const commission = team.reduce((sum, one) => sum + commissionOf(call, one, game), 0);
      const { gain, ...rest } = play(call, team, game);
      // The commission is already taken off the gain here, so the reports and totals that follow
      // must not subtract it again.
      return { game, commission, ...rest, gain: gain - commission };
    });
    // All amounts are the team's except proxyRpAmount, which is read anew for the head alone.
    const reports = played.map(({ game, commission, bet, valid, reward, rebate, gain }) => {
      const report: GameReport = {
        betAmountTeam: yuan(bet),
        betValidTeam: yuan(valid),
        rewardAmountTeam: yuan(reward),
        betRpAmountTeam: yuan(rebate),
        proxyRpAmountTeam: yuan(commission),
        proxyRpAmount: yuan(commissionOf(call, head, game)),
        gainAmountTeam: yuan(gain),
      };
      return [under(game), report] as const;
    });
    // Totals are formed from cents across all games and turned into yuan once.
    const sum = (read: (one: Played) => number) =>
      yuan(played.reduce((total, one) => total + read(one), 0));
    // Counts those who logged in at or after the given moment.
    const seenSince = (time: number) =>
      team.filter(({ lastLoginAt }) => lastLoginAt >= time).length;
    // Balances and logins are as of now, while money moved, new members and bets keep to the days
    // asked for. A withdrawal of -500 and a return of 200 add up to -300 and are shown as 300,
    // hence the minus sign. Online means a login within the last half hour, DAY / 48. Those absent
    // for three days are the team less those seen since: of 10 with 7 seen, 3. Somebody who played
    // two games is one bettor.
    return {
      ...Object.fromEntries(reports),
      teamBalance: yuan(team.reduce((total, { cents }) => total + cents, 0)),
      teamRecharge: yuan(moved(call, team, "deposit")),
      teamWithdrawal: yuan(-moved(call, team, "withdrawal", "withdrawalBack")),
      teamAmount: team.length,
      newAddAmount: team.filter(({ registeredAt }) => isInTime(call, wallClock(registeredAt)))
        .length,
      onlineAmount: seenSince(now - DAY / 48),
      threeDayNotLoginAmount: team.length - seenSince(now - 3 * DAY),
      betPersonCountTeam: new Set(played.flatMap(({ bettors }) => [...bettors])).size,
      betAmountTeam: sum(({ bet }) => bet),
      // The team's own, which is the platform's loss.
      betGainAmount: sum(({ gain }) => -gain),
    };
  },
};
