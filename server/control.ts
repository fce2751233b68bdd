import { keepBusy } from "./busyMember";
import { Captchas } from "./captcha/captchas";
import type { PuzzleType } from "./captcha/puzzles";
import { Activities } from "./world/activities";
import { BetBook } from "./world/betBook";
import { Deposits } from "./world/deposits";
import { EntryChecks, type RegisterColumn } from "./world/entryChecks";
import { type OtherStep, playCounterpart } from "./world/exchangeCounterpart";
import { Feedback } from "./world/feedback";
import { Forum, type Post } from "./world/forum";
import { GameBets, type NewGameBet } from "./world/gameBets";
import { Games } from "./world/games";
import { GameTables, type Luck } from "./world/gameTables";
import { Offer } from "./world/lotteries";
import type { Member } from "./world/members";
import { Messages } from "./world/messages";
import { PayoutAccounts } from "./world/payoutAccounts";
import { PrizeWheels } from "./world/prizeWheel";
import { RedBags } from "./world/redBags";
import { Savings } from "./world/savings";
import { type WithdrawalRules, Withdrawals } from "./world/withdrawals";
import type { DamageRule, HostFile, LineRule, PathRule, Update, World } from "./world/world";

/** What `POST /__control` takes. What is left out stays as it is. */
export interface Control {
  paths?: Record<string, PathRule | null>;
  hosts?: Record<string, HostFile>;
  /** Opens further addresses of this server; the reply names them under `lines`. */
  lines?: LineRule[];
  update?: Update | null;
  /** Puts something else in place of values in every answer; null ends that. */
  damage?: DamageRule | null;
  /** Has this member use everything once, so that no list of theirs is empty. */
  busy?: string;
  config?: Record<string, unknown>;
  serviceConfig?: Record<string, unknown>;
  popupNotices?: unknown[];
  letter?: { account?: string; messageTitle: string; content: string; isPop?: 0 | 1 };
  /** How many messages wait unread in each chat of `demo88`. */
  unreadChats?: number[];
  /** The staff's answer to what a member wrote last. */
  feedbackAnswer?: { account?: string; content: string };
  registerColumns?: RegisterColumn[];
  /** What kind of slider captcha comes next; any without it. */
  captchaType?: PuzzleType;
  lotteryCount?: number;
  clockShift?: number;
  expireTokens?: true;
  renewAfter?: number;
  /** Winning tickets by play code, for plays that the server can't settle by their rules. */
  winners?: Record<string, number>;
  /** Approves every wallet that members have bound. */
  approveWallets?: true;
  withdrawalRules?: Partial<WithdrawalRules>;
  /** Ends every deposit that waits. */
  deposits?: "pay" | "refuse";
  /** How many games each outside platform lists for a kind. */
  gameCount?: number;
  /** How every further round of an outside game ends. */
  gameLuck?: Luck;
  /** Bets on outside game platforms, by `demo88` or another account. */
  gameBets?: (NewGameBet & { account?: string })[];
  /** Ends every transfer into or out of savings that waits. */
  savings?: "approve" | "refuse";
  /** Ends every withdrawal that waits. */
  withdrawals?: "pay" | "refuse";
  /** What the other party of the newest exchange order of `demo88`, or another account, does. */
  exchange?: { account?: string; step: OtherStep };
  /** Decides every post, comment and reply that waits. */
  forum?: "approve" | "refuse";
  /** Puts up a post at once. */
  forumPost?: Partial<
    Pick<Post, "title" | "content" | "lotteryCode" | "isCommentShow" | "type">
  > & {
    account?: string;
  };
  /** Decides every application for an activity that waits. */
  applications?: "approve" | "refuse";
  /** The identifier of the prize that every further draw on a wheel brings. */
  wheelPrize?: number;
  /** Red bags that open so many milliseconds from now; null for none at all. */
  redBag?: { opensIn: number; lasts?: number } | null;
}

type Orders = {
  [Name in keyof Control]-?: (world: World, value: NonNullable<Control[Name]>) => void;
};

function memberOf(world: World, account: string): Member {
  const member = world.members.find(account);
  if (!member) throw new Error(`No member ${account}`);
  return member;
}

const orders: Omit<Orders, "lines" | "update" | "damage" | "redBag"> = {
  paths: (world, rules) => {
    for (const [path, rule] of Object.entries(rules)) {
      if (rule) world.paths.set(path, { ...rule });
      else world.paths.delete(path);
    }
  },
  hosts: (world, files) => {
    for (const [kind, file] of Object.entries(files)) world.hosts.set(kind, file);
  },
  busy: (world, account) => keepBusy(world, memberOf(world, account)),
  config: (world, records) => {
    world.config = records;
  },
  serviceConfig: (world, parameters) => {
    world.serviceConfig = parameters;
  },
  popupNotices: (world, notices) => {
    world.popupNotices = notices;
  },
  letter: (world, { account = "demo88", ...letter }) =>
    world.part(Messages).send(memberOf(world, account), letter),
  unreadChats: (world, counts) => {
    world.part(Messages).unreadChats.set(memberOf(world, "demo88"), counts);
  },
  feedbackAnswer: (world, { account = "demo88", content }) =>
    world.part(Feedback).answer(memberOf(world, account), content),
  registerColumns: (world, columns) => {
    world.part(EntryChecks).registerColumns = columns;
  },
  captchaType: (world, type) => {
    world.part(Captchas).type = type;
  },
  lotteryCount: (world, count) => {
    world.part(Offer).count = count;
  },
  clockShift: (world, shift) => {
    world.clockShift = shift;
  },
  expireTokens: (world) => world.members.expireAll(),
  renewAfter: (world, age) => {
    world.members.renewAfter = age;
  },
  winners: (world, tickets) => {
    world.part(BetBook).winners = tickets;
  },
  approveWallets: (world) => world.part(PayoutAccounts).approveWallets(),
  withdrawalRules: (world, rules) => world.part(Withdrawals).setRules(rules),
  deposits: (world, decision) => world.part(Deposits).decide(decision === "pay"),
  gameCount: (world, count) => {
    world.part(Games).count = count;
  },
  gameLuck: (world, luck) => {
    world.part(GameTables).luck = luck;
  },
  gameBets: (world, bets) => {
    for (const { account = "demo88", ...bet } of bets) {
      world.part(GameBets).book(memberOf(world, account), bet);
    }
  },
  savings: (world, decision) => world.part(Savings).decide(decision === "approve"),
  withdrawals: (world, decision) => world.part(Withdrawals).decide(decision === "pay"),
  exchange: (world, { account = "demo88", step }) =>
    playCounterpart(world, memberOf(world, account), step),
  forum: (world, decision) => world.part(Forum).decide(decision === "approve"),
  forumPost: (world, { account = "agent66", ...post }) => {
    world.part(Forum).publish(memberOf(world, account), post);
  },
  applications: (world, decision) => world.part(Activities).decide(decision === "approve"),
  wheelPrize: (world, prizeId) => {
    world.part(PrizeWheels).nextPrize = prizeId;
  },
};

/** Carries out the orders of a test. An order it doesn't know is refused, so that typos show. */
export async function applyControl(world: World, control: Control): Promise<{ lines: string[] }> {
  const { lines = [], update, damage, redBag, ...others } = control;
  if (damage !== undefined) world.damage = damage ?? undefined;
  if (update !== undefined) world.update = update ?? undefined;
  for (const [name, value] of Object.entries(others)) {
    const order = orders[name as keyof typeof orders] as
      | ((world: World, value: unknown) => void)
      | undefined;
    if (!order) throw new Error(`Unknown order ${name}`);
    order(world, value);
  }
  // Counted from the present time, which another order may have moved.
  if (redBag !== undefined) world.part(RedBags).order(redBag);
  return { lines: await Promise.all(lines.map((rule) => world.openLine(rule))) };
}
