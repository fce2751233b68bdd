import { plainNumber } from "@/common/logic/decimal";
import { hasCode } from "@/net/reply";
import type { Order } from "../money/ledger";
import { checkLatestPeriodsNumber } from "./closedPeriod";
import { closingRuleOf } from "./closingRule";
import type { BetOrder, NormalOrder } from "./order";

/**
 * - "booked": the server has the order;
 * - "refused": server, operator or member turned it down, and has been told why;
 * - "declined": its period has closed, and no other one was to take it;
 * - "unanswered": no answer came, so the order may have been booked;
 * - "stopped": its popup, screen or login went before it was sent;
 * - "ignored": another press is still under way.
 */
export type BetResult = "booked" | "refused" | "declined" | "unanswered" | "stopped" | "ignored";

export interface BetOutcome {
  result: BetResult;
  /** The period that the order was booked on, where the server names it. */
  betPeriodsNumber?: string;
}

export interface SubmitOptions {
  /** Asked first, as part of the press; false sends nothing. */
  confirm?: () => Promise<boolean>;
  /** Clears what has been bet. Runs for every booked order, also when its screen has gone. */
  onBooked?: () => void;
}

type BetReply = { code?: unknown; msg?: string; data?: unknown } | null | undefined;

export interface SubmissionParts {
  /** Rejects when no answer came. */
  send: (order: BetOrder) => Promise<BetReply>;
  /** Number of the lottery's period on sale; nothing when it is not on sale. */
  periodOnSale: (lotteryCode: string) => string | undefined;
  refreshPeriods: () => Promise<unknown>;
  refreshBalance: () => void;
  /** The service setting `lottery_bet_cutoff_after_handle_style`. */
  cutoffStyle: () => string | number | undefined;
  login: () => number;
  toast: (message: string, duration?: number) => void;
  /** Opens an order in the ledger, by what tells it from others, and by its lottery. */
  openOrder: (content: unknown, lotteryCode: string) => Order;
  /**
   * Covers the app, from the first request to the end of the press; questions stand above it.
   * Returns what takes the cover away.
   */
  cover: () => () => void;
  wait: (ms: number) => Promise<unknown>;
}

export interface Submission {
  submit: (order: BetOrder, options?: SubmitOptions) => Promise<BetOutcome>;
  /** Whether a press is under way: its popup stays, and its buttons do nothing. */
  isBusy: () => boolean;
  /** The popup or screen has gone: nothing more is sent for what was pressed on it. */
  leave: () => void;
}

const periodClosed = 3333800;
const automaticResends = 3;
const beforeResend = 500;

const changedPeriod = "期号已变更，请重新选择";
const noAnswer = "网络超时，投注结果未知，可能已经成功。请先核对投注记录和余额";
const notOnSale = "该彩种暂停销售";

/**
 * The same bet is the same in any period, whatever a screen adds to its lines, and in whatever order
 * they stand.
 */
const contentOf = ({ kind, lotteryCode, records }: BetOrder) => [
  kind === "chase" ? "chase" : "bet",
  lotteryCode,
  records
    .map(({ playwayCode, betContent, betMultiplier, unitAmount, rpRate }) => [
      playwayCode,
      betContent,
      ...[betMultiplier, unitAmount, rpRate].map(plainNumber),
    ])
    .sort((a, b) => (String(a) < String(b) ? -1 : 1)),
];

/** The way of every bet to the server. One for each popup or screen that bets. */
export function createSubmission(parts: SubmissionParts): Submission {
  let busy = false;
  let visits = 0;
  let uncover: (() => void) | undefined;

  async function run(order: BetOrder, { confirm, onBooked }: SubmitOptions): Promise<BetOutcome> {
    const login = parts.login();
    const visit = visits;
    const sameMember = () => parts.login() === login;
    const tell = (message: string, duration?: number) => {
      if (sameMember()) parts.toast(message, duration);
    };
    const refuse = (message?: string): BetOutcome => {
      if (message) tell(message);
      return { result: "refused" };
    };
    const mayGoOn = () => visit === visits && sameMember();
    const heldBack = (): BetOutcome => (mayGoOn() ? refuse() : { result: "stopped" });

    /** The order as the cut-off style wants it sent now, or nothing when it is dropped. */
    async function forPeriodOnSale(sent: NormalOrder): Promise<NormalOrder | undefined> {
      const latestPeriodsNumber = parts.periodOnSale(sent.lotteryCode);
      if (latestPeriodsNumber === undefined) {
        tell(notOnSale);
        return undefined;
      }
      // The member has left the choice of the period to the server already.
      if (sent.periodsNumber === undefined) return sent;
      const style = parts.cutoffStyle();
      try {
        const { code } = await checkLatestPeriodsNumber({
          periodsNumber: sent.periodsNumber,
          latestPeriodsNumber,
          lottery_bet_cutoff_after_handle_style: style,
        });
        return code === "22200" && closingRuleOf(style) === "ask"
          ? { ...sent, periodsNumber: undefined }
          : sent;
      } catch {
        return undefined;
      }
    }

    if (order.records.length === 0) return refuse("投注内容为空，请先选择投注号码");
    const picked = order.kind === "bets" || order.kind === "periodFirst";
    if (picked && parts.periodOnSale(order.lotteryCode) === undefined) return refuse(notOnSale);
    const open = parts.openOrder(contentOf(order), order.lotteryCode);
    if (!(await open.mayLeave())) return heldBack();
    if (confirm && !(await confirm())) return refuse();

    let next: BetOrder | undefined = order;
    if (order.kind === "periodFirst") next = await forPeriodOnSale(order);

    for (let resends = 0; next; ) {
      if (!mayGoOn()) return { result: "stopped" };
      cover();
      const sent = next;
      const { end, reply } = await open.send(() => parts.send(sent));
      if (end === "held") return heldBack();
      if (end === "unanswered") {
        tell(noAnswer, 5000);
        if (sameMember()) cleanUp(parts.refreshBalance);
        return { result: "unanswered" };
      }
      if (end === "booked") {
        cleanUp(() => onBooked?.());
        if (sameMember()) cleanUp(parts.refreshBalance);
        const { betPeriodsNumber } = (reply.data ?? {}) as { betPeriodsNumber?: string };
        return { result: "booked", betPeriodsNumber };
      }
      if (!hasCode(reply, periodClosed)) return refuse();
      // The app may still take the closed one for the period on sale: whoever plans by that goes wrong again.
      const refreshed = parts.refreshPeriods().catch(() => undefined);
      if (!picked || resends >= automaticResends) return refuse(reply.msg || changedPeriod);

      await refreshed;
      await parts.wait(beforeResend);
      if (!mayGoOn()) return { result: "stopped" };
      next = await forPeriodOnSale(sent as NormalOrder);
      // One that the member has just confirmed is no automatic one.
      if (next === sent) resends += 1;
    }
    return { result: "declined" };
  }

  const cover = () => {
    uncover ??= parts.cover();
  };

  return {
    async submit(order, options = {}) {
      if (busy) return { result: "ignored" };
      busy = true;
      try {
        return await run(order, options);
      } finally {
        uncover?.();
        uncover = undefined;
        busy = false;
      }
    },
    isBusy: () => busy,
    leave: () => {
      visits += 1;
    },
  };
}

/** The order is booked whatever happens here. */
function cleanUp(work: () => void): void {
  try {
    work();
  } catch (error) {
    console.error(error);
  }
}
