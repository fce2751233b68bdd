/*
 * Runs a savings wallet for each member, with interest on it, and pays a second income on the
 * central balance. There is no timer: `accountOf` pays what fell due since its last call, so
 * methods that read or change an account go through it first. `transfer` takes money from one
 * wallet and either lets it arrive at once or leaves an `Approval`, which `decide` later completes
 * or sends back. Savings change through `book`, the central wallet through the `Ledger`.
 */
import type {
  BalanceIncomeRecord,
  BalanceIncomeRules,
  YebApproveRecord,
  YebBalance,
  YebRecord,
} from "@/net/catalogue";
import { Refusal } from "../call";
import { BetBook, isTakenBack } from "./betBook";
import { Ledger } from "./ledger";
import type { Member } from "./members";
import { centsOf, yuan } from "./money";
import { DAY, wallClock, ZONE } from "./periods";
import { systemParameters } from "./systemParameters";
import type { World } from "./world";

/** Kinds of movement of a savings balance. */
export const savingsChanges = {
  10: "余额转入",
  20: "转出到余额",
  21: "转出到余额[审批失败退回]",
  30: "收益",
  40: "冻结",
} as const;

export const approvalStates = { 0: "待审批", 10: "审批通过", 20: "审批拒绝" } as const;

interface Movement {
  changeType: keyof typeof savingsChanges;
  cents: number;
  balance: number;
  /** What still waits for approval is not completed. */
  done: boolean;
  at: number;
}

interface Approval {
  id: number;
  member: Member;
  changeType: 10 | 20;
  cents: number;
  status: keyof typeof approvalStates;
  /**
   * Set for a transfer out alone: money on its way in has no savings movement until it is
   * approved.
   */
  movement?: Movement;
  at: number;
}

interface Account {
  cents: number;
  /**
   * Oldest first; `recordsOf` turns the order round.
   */
  movements: Movement[];
  /** Up to when income has been paid. */
  paidUntil: number;
  incomes: (BalanceIncomeRecord & { cents: number; at: number })[];
  incomePaidUntil: number;
}

/** In ten-thousandths: 4.38% a year. */
const yearRate = 438;
/** What ten thousand yuan earn in a day. */
const incomeOfTenThousand = (yearRate / 365).toFixed(2);
const HOUR = 3600_000;
const daysBefore = 6;

/**
 * Scales are ten-thousandths of the balance a day, `minBalance` is in yuan. `payIncome` pays by
 * the two Max scales.
 */
export const incomeRules = {
  minBalance: 100,
  incomeBetMultiple: 1,
  balanceBetMultiple: 1,
  moreMinScale: 3,
  moreMaxScale: 4,
  lessMinScale: 1,
  lessMaxScale: 2,
} satisfies BalanceIncomeRules;

/** The moments after `from` until `to` at which something is paid: at this hour, or every hour. */
function payments(from: number, to: number, hour: number, step: number): number[] {
  // The first moment strictly after `from`, in zone time: for hour 5 and a daily step, 03:00 gives
  // 05:00 of the same day, and 05:00 gives that of the next. As `to` is included, spans that join
  // neither skip nor repeat a payment.
  const first = Math.floor((from + ZONE - hour * HOUR) / step + 1) * step + hour * HOUR - ZONE;
  const count = Math.max(0, Math.floor((to - first) / step) + 1);
  return Array.from({ length: count }, (_, i) => first + i * step);
}

/** The savings wallets, and the income that the site pays on the balance of the central wallet. */
export class Savings {
  private readonly accounts = new Map<Member, Account>();
  private readonly approvals: Approval[] = [];

  constructor(private readonly world: World) {}

  /** Brings the member's incomes up to the clock. */
  private accountOf(member: Member): Account {
    const now = this.world.now();
    let account = this.accounts.get(member);
    if (!account) {
      // Both marks start at now, so a new account has nothing due.
      account = { cents: 0, movements: [], paidUntil: now, incomes: [], incomePaidUntil: now };
      this.accounts.set(member, account);
      if (member.memberAccount === "demo88") this.saveBefore(member, account);
    }
    // Comes after `saveBefore`, which sets `paidUntil` back; that is how the earlier days bring
    // their interest.
    this.payInterest(account, now);
    for (const at of payments(account.incomePaidUntil, now, 5, DAY)) {
      this.payIncome(member, account, at, true);
    }
    account.incomePaidUntil = now;
    return account;
  }

  /** This member has saved for some days. Past income of the balance stands in it already. */
  private saveBefore(member: Member, account: Account): void {
    const at = this.world.now() - daysBefore * DAY;
    // These are 5000 yuan. Paid daily they earn 60 cents a day, so six days leave 500,360 cents.
    this.book(account, 10, 500_000, { at });
    account.paidUntil = at;
    for (const day of payments(at, this.world.now(), 5, DAY)) {
      this.payIncome(member, account, day, false);
    }
  }

  private book(
    account: Account,
    changeType: Movement["changeType"],
    cents: number,
    { at = this.world.now(), done = true } = {},
  ): Movement {
    // Added first, so that `balance` below is the one after the movement.
    account.cents += cents;
    const movement = { changeType, cents, balance: account.cents, done, at };
    account.movements.push(movement);
    return movement;
  }

  private payInterest(account: Account, now: number): void {
    // The mode is read at each call and applies to the whole time since `paidUntil`.
    const isHourly = systemParameters(this.world).yeb_task_mode === "1";
    const step = isHourly ? HOUR : DAY;
    for (const at of payments(account.paidUntil, now, isHourly ? 0 : 2, step)) {
      // Each payment is booked before the next is reckoned, so interest earns interest. Rounding
      // down costs more by the hour: 5000 yuan earn 2.5 cents, booked as 2.
      const income = Math.floor((account.cents * yearRate * step) / (10_000 * 365 * DAY));
      if (account.cents >= 100 && income >= 1) this.book(account, 30, income, { at });
    }
    // Moves on even where too little was earned to book; such a payment is not made up later.
    account.paidUntil = now;
  }

  private payIncome(member: Member, account: Account, at: number, moves: boolean): void {
    // Below 100 yuan the day leaves no row in `incomes` at all.
    if (member.cents < incomeRules.minBalance * 100) return;
    const staked = this.world
      .part(BetBook)
      .booked.filter((bet) => bet.member === member && !isTakenBack(bet))
      .filter(({ bookedAt }) => bookedAt > at - DAY && bookedAt < at)
      .reduce((sum, { cents }) => sum + cents, 0);
    // With 10,000 yuan in the wallet, stakes of 10,000 in the day before `at` bring scale 4, which
    // is 4 yuan; smaller stakes bring scale 2 and 2 yuan. The balance is the one held when this
    // runs, not the one at `at`.
    const hasBetEnough = staked >= member.cents * incomeRules.balanceBetMultiple;
    const scale = hasBetEnough ? incomeRules.moreMaxScale : incomeRules.lessMaxScale;
    const cents = Math.floor((member.cents * scale) / 10_000);
    account.incomes.push({
      cents,
      at,
      incomeAmount: yuan(cents),
      balance: yuan(member.cents),
      incomeScale: scale,
      ownDate: wallClock(at),
      betAmount: yuan(staked),
    });
    if (moves) this.world.part(Ledger).move(member, "balanceIncome", cents);
  }

  /** Pays what is due to the central wallet. */
  payDue(member: Member): void {
    this.accountOf(member);
  }

  summaryOf(member: Member): YebBalance {
    const { cents, movements } = this.accountOf(member);
    const incomes = movements.filter(({ changeType }) => changeType === 30);
    const sum = (some: Movement[]) => yuan(some.reduce((total, one) => total + one.cents, 0));
    // The latest midnight, as a window of one day holds exactly one. Daily interest is paid at 2
    // o'clock after it and belongs to the day before.
    const today = payments(this.world.now() - DAY, this.world.now(), 0, DAY)[0] ?? 0;
    return {
      yebBalance: yuan(cents),
      incomeAmountWanDay: incomeOfTenThousand,
      incomeMoneyYes: sum(incomes.filter(({ at }) => at >= today)),
      incomeTotal: sum(incomes),
      incomeRate7Day: (yearRate / 100).toFixed(2),
      fixYearRate: yearRate,
    };
  }

  recordsOf(member: Member): YebRecord[] {
    // `map` makes a new array, so `reverse` leaves the account's own order alone.
    return this.accountOf(member)
      .movements.map(({ changeType, cents, balance, done, at }) => ({
        changeType,
        changeMoney: yuan(cents),
        isApproveSuc: done ? 1 : 0,
        creationTime: wallClock(at),
        newBalance: yuan(balance),
        ...(changeType === 30 && {
          incomeOwnDate: wallClock(at - DAY),
          yearRate: incomeOfTenThousand,
          incomeWithdrawDamaMultiple: 1,
        }),
      }))
      .reverse();
  }

  approvalsOf(member: Member): YebApproveRecord[] {
    return this.approvals
      .filter((one) => one.member === member)
      .map(({ id, changeType, cents, status, at }) => ({
        recordId: id,
        changeType,
        changeMoney: yuan(cents),
        status,
        creationTime: wallClock(at),
      }))
      .reverse();
  }

  /** Money leaves its wallet at once; it reaches the other one when the site has approved it. */
  transfer(member: Member, changeType: 10 | 20, amount: unknown): void {
    // Interest that is due gets booked first, so the check below sees the full savings balance.
    const account = this.accountOf(member);
    const cents = centsOf(amount);
    const isIn = changeType === 10;
    if (cents > (isIn ? member.cents : account.cents)) throw new Refusal(40201, "余额不足");
    const parameters = systemParameters(this.world);
    const waits = parameters[isIn ? "yeb_in_is_need_approve" : "yeb_out_is_need_approve"] === "1";

    const ledger = this.world.part(Ledger);
    let movement: Movement | undefined;
    if (isIn) ledger.move(member, "toSavings", -cents);
    else movement = this.book(account, 20, -cents, { done: !waits });
    if (waits) {
      // Approvals are never removed from the list, so its length gives a fresh number: 70001, then
      // 70002.
      const id = 70_001 + this.approvals.length;
      const at = this.world.now();
      this.approvals.push({ id, member, changeType, cents, status: 0, movement, at });
    } else this.arrive(member, changeType, cents);
  }

  private arrive(member: Member, changeType: 10 | 20, cents: number): void {
    if (changeType === 10) this.book(this.accountOf(member), 10, cents);
    else this.world.part(Ledger).move(member, "fromSavings", cents);
  }

  /** Approves or refuses every transfer that waits. What is refused comes back. */
  decide(isApproved: boolean): void {
    // The new status keeps a transfer from being decided twice.
    for (const one of this.approvals.filter(({ status }) => status === 0)) {
      one.status = isApproved ? 10 : 20;
      if (one.movement) one.movement.done = true;
      if (isApproved) this.arrive(one.member, one.changeType, one.cents);
      else if (one.changeType === 20) this.book(this.accountOf(one.member), 21, one.cents);
      else this.world.part(Ledger).move(one.member, "savingsBack", one.cents);
    }
  }

  incomesOf(member: Member): (BalanceIncomeRecord & { at: number })[] {
    return this.accountOf(member)
      .incomes.map(({ cents: _, ...income }) => income)
      .reverse();
  }

  incomeSummaryOf(member: Member) {
    const { incomes } = this.accountOf(member);
    const amount = (cents: number | undefined) => (cents ?? 0) / 100;
    // The last two incomes listed; where there are fewer, the amounts and scales become 0.
    const [yesterday, before] = [incomes.at(-1), incomes.at(-2)];
    const { moreMaxScale, moreMinScale } = incomeRules;
    // At scale 4, ten thousand yuan bring 4 a day, 120 in 30 days and 1460 in a year, or 14.6%.
    return {
      incomeAmountYes: amount(yesterday?.cents),
      incomeAmountBefyes: amount(before?.cents),
      incomeAmountHisTotal: amount(incomes.reduce((sum, { cents }) => sum + cents, 0)),
      incomeAmountMaxToday: amount((member.cents * moreMaxScale) / 10_000),
      incomeAmountMinToday: amount((member.cents * moreMinScale) / 10_000),
      incomeAmountWanMonth: moreMaxScale * 30,
      incomeAmountWanYear: moreMaxScale * 365,
      incomeScaleYes: Number(yesterday?.incomeScale ?? 0),
      incomeScaleBefyes: Number(before?.incomeScale ?? 0),
      incomeScaleMaxToday: moreMaxScale,
      incomeScaleMinToday: moreMinScale,
      incomeScaleYear: (moreMaxScale * 365) / 100,
    };
  }
}
