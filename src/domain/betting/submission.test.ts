/*
 * Drives `createSubmission` with a real ledger against a simulated server, on fake time.
 * `runSchedule` first plays thousands of random schedules, and one test holds what the server
 * booked against what each press was told. Two smaller suites then pin down exact cases: how a
 * closed period is followed up, and when an unanswered bet makes the ledger ask before the next
 * one. The server's side is recorded apart from the outcomes, because a lost answer makes the two
 * differ.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { delay } from "@/common/logic/timing";
import { chanceOf } from "@/common/testing/chance";
import type { BetLine } from "@/net/catalogue";
import { createLedger, type LedgerParts, type Try } from "../money/ledger";
import { connectPlays } from "../plays/host";
import { createBetParam } from "../plays/official/betRecord";
import { type BetOrder, type NormalOrder, normalBetBody } from "./order";
import { type BetOutcome, createSubmission, type SubmissionParts } from "./submission";

// Requests here last up to 30 seconds, which fake timers pass at once. The console is muted
// because some clean-ups throw on purpose, and the submission logs those errors.
beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, "error").mockImplementation(() => {});
});
afterEach(() => {
  vi.useRealTimers();
});

type Ask = () => Promise<boolean>;

/** A ledger of its own, whose questions a member always answers with yes. */
function openOrders(
  login: () => number,
  { sendAgain = async () => true, ...phone }: Partial<LedgerParts & { sendAgain: Ask }> = {},
): SubmissionParts["openOrder"] {
  // `phone` is spread last, so that a test can replace the member or the storage. By default
  // nothing is loaded or kept, so each ledger starts without open bets.
  const ledger = createLedger({
    member: async () => "demo88",
    login,
    serverNow: Date.now,
    load: async () => [],
    save: async () => {},
    ...phone,
  });
  return (content, lotteryCode) => ledger.order(content, sendAgain, lotteryCode);
}

/**
 * Shorter than the slowest request, so that a period can close while an order is on its way.
 */
const periodLength = 8000;
const timeLimit = 30_000;

/**
 * A request that reached the server. `booked` is the server's own truth, recorded before the
 * answer can get lost.
 */
interface Arrival {
  press: number;
  periodsNumber?: string;
  at: number;
  booked: boolean;
}

/**
 * A member who taps, closes, logs out and answers at random, on a line that is slow, loses requests
 * and answers, in front of a server whose periods change meanwhile.
 */
async function runSchedule(seed: number) {
  // The random choices of a schedule are drawn from this one source. Failure messages name the
  // seed, so a failing schedule can be run by itself.
  const chance = chanceOf(seed);
  const start = Date.now();
  // The period the server really sells: 17 seconds after the start it is 100 + floor(17000 / 8000)
  // = 102. `known` is what the app believes, and may lag behind it.
  const onSale = () => String(100 + Math.floor((Date.now() - start) / periodLength));
  const style = chance.of(["10", "20", "30", "other"]);
  const alwaysClosed = chance.is(0.1);
  const kind = chance.of<NormalOrder["kind"]>(["bets", "bets", "periodFirst", "quick"]);

  const arrivals: Arrival[] = [];
  const sent: { press: number; at: number; periodsNumber?: string }[] = [];
  const gone: number[] = [];
  const agreedToLatest = new Set<number>();
  const cleared = new Set<number>();
  const outcomes = new Map<number, BetOutcome>();
  const openPeriods = new Map<number, string>();
  let known = onSale();
  let login = 1;
  let masks = 0;
  let pressUnderWay = 0;

  connectPlays({
    cutoffStyle: () => style,
    ask: async () => {
      // The question doesn't say which press it belongs to, so the number is taken before the
      // delay; by the time of the answer another press may be under way.
      const press = pressUnderWay;
      await delay(chance.upTo(12_000));
      // Confirmed, declined, or gone without a button.
      const yes = chance.is(0.6);
      if (yes) agreedToLatest.add(press);
      return yes;
    },
  });

  // Each press bets its own number as content, which is how a request is traced back to its tap.
  const pressOf = (order: BetOrder) => Number(order.records[0]?.betContent);

  const submission = createSubmission({
    send: async (order) => {
      const press = pressOf(order);
      const body = normalBetBody(order as NormalOrder);
      const { periodsNumber } = body;
      sent.push({ press, at: Date.now(), periodsNumber });
      const sentAt = Date.now();
      const lost = async (): Promise<never> => {
        // Waits for what is left of the time limit, counted from sending: an answer lost after 5
        // seconds fails 25 seconds later. A request lost on the way and a lost answer thus look
        // alike to the sender.
        await delay(timeLimit - (Date.now() - sentAt));
        throw new Error("no answer");
      };
      if (chance.is(0.1)) return lost();
      await delay(chance.upTo(chance.is(0.2) ? 20_000 : 800));
      // Judged on arrival, not on sending. A request without a period goes to whichever is on
      // sale; one that names a period must name the current one.
      const isOpen = !alwaysClosed && (!periodsNumber || periodsNumber === onSale());
      const broke = isOpen && chance.is(0.1);
      const booked = isOpen && !broke;
      arrivals.push({ press, periodsNumber, at: Date.now(), booked });
      if (chance.is(0.1)) return lost();
      await delay(chance.upTo(chance.is(0.2) ? 9000 : 800));
      // Codes come as numbers and as strings, and both forms have to be understood.
      if (booked) return { code: chance.of([12200, "12200"]), data: {} };
      return { code: broke ? 33320 : chance.of([3333800, "3333800"]), msg: "" };
    },
    periodOnSale: () => known,
    refreshPeriods: async () => {
      await delay(chance.upTo(3000));
      // A failed refresh leaves `known` as it was, so the next request may name the closed period
      // again.
      if (chance.is(0.2)) throw new Error("no answer");
      known = onSale();
    },
    refreshBalance: () => {
      if (chance.is(0.1)) throw new Error("the clean-up fails");
    },
    cutoffStyle: () => style,
    login: () => login,
    toast: () => {},
    openOrder: openOrders(() => login),
    // Counts covers put up and taken away. Anything but 0 at the end means that one was left
    // standing or removed twice.
    cover: () => {
      masks += 1;
      return () => {
        masks -= 1;
      };
    },
    wait: delay,
  });

  let presses = 0;
  const tap = async () => {
    presses += 1;
    const press = presses;
    // A tap during another press is ignored, and must not claim that press's question for itself.
    if (!submission.isBusy()) pressUnderWay = press;
    openPeriods.set(press, known);
    const record = createBetParam({
      betCount: 1,
      betContent: String(press),
      playwayCode: "DWD",
      playwayName: "定位胆",
      playwayTypeName: "定位胆",
    });
    const lottery = { lotteryCode: "FFSSC", lotteryTypeCode: "SSC" };
    const outcome = await submission.submit(
      { kind, ...lottery, periodsNumber: known, records: [record] },
      {
        // The picks count as cleared before the throw: a failing clean-up must not turn a booked
        // order into another result.
        onBooked: () => {
          cleared.add(press);
          if (chance.is(0.1)) throw new Error("the clean-up fails");
        },
      },
    );
    outcomes.set(press, outcome);
  };

  const steps = 3 + chance.upTo(5);
  for (let step = 0; step < steps; step++) {
    const taps = 1 + chance.upTo(2);
    // Not awaited, so a second tap in the same step meets a busy submission and should end as
    // "ignored".
    for (let i = 0; i < taps; i++) void tap();
    await vi.advanceTimersByTimeAsync(chance.upTo(15_000));
    if (chance.is(0.25)) {
      // Leaving the popup and a change of login are noted alike, since either must stop further
      // requests.
      gone.push(Date.now());
      if (chance.is(0.5)) submission.leave();
      else login += 1;
    }
    if (chance.is(0.5)) known = onSale();
  }
  // Ten minutes let the last press run out. One that hangs, or whose promise rejects, leaves no
  // outcome and shows up as `unfinished`.
  await vi.advanceTimersByTimeAsync(600_000);
  const unfinished = submission.isBusy() || masks !== 0 || outcomes.size !== presses;
  return {
    sent,
    arrivals,
    gone,
    agreedToLatest,
    cleared,
    outcomes,
    openPeriods,
    style,
    kind,
    unfinished,
  };
}

it("books at most one order for a confirmation, on the period confirmed, and loses no pick", async () => {
  const counts: Record<string, number> = {};
  for (let seed = 1; seed <= 4000; seed++) {
    const run = await runSchedule(seed);
    const where = `schedule ${seed}`;
    expect(run.unfinished, where).toBe(false);

    for (const [press, { result }] of run.outcomes) {
      // Tallied over all schedules, for the check at the end that each result really came up.
      counts[result] = (counts[result] ?? 0) + 1;
      const requests = run.sent.filter((request) => request.press === press);
      const booked = run.arrivals.filter((arrival) => arrival.press === press && arrival.booked);
      expect(booked.length, `${where}: orders of press ${press}`).toBeLessThanOrEqual(1);
      // Picks go exactly when the press was told "booked". After "unanswered" they stay, even if
      // the server did book the order.
      expect(run.cleared.has(press), `${where}: picks of press ${press}`).toBe(result === "booked");
      if (result === "booked") expect(booked, where).toHaveLength(1);
      // "unanswered" is missing here because its order may have been booked with the answer lost.
      if (["refused", "declined", "ignored"].includes(result)) {
        expect(booked, where).toHaveLength(0);
      }
      // Five are the first request, one more after the member agreed to another period, and three
      // automatic resends. A quick bet isn't repeated.
      expect(requests.length, `${where}: requests`).toBeLessThanOrEqual(
        run.kind === "quick" ? 1 : 5,
      );

      for (const { periodsNumber } of requests) {
        // With styles 10 and 20 the period may be left out only once the member has agreed. A
        // period other than the one on show at the tap is wrong in every style.
        const serverChooses = !["10", "20"].includes(run.style) || run.agreedToLatest.has(press);
        const confirmed = run.openPeriods.get(press);
        const allowed = serverChooses ? [confirmed, undefined] : [confirmed];
        expect(allowed, `${where}: period of press ${press}`).toContain(periodsNumber);
      }
      // Nothing is sent for a popup or a login that went after the first request.
      const [first, ...later] = requests;
      // Takes the first departure after the first request. Equal times pass, as they don't tell
      // which came first.
      const left = run.gone.find((at) => first && at > first.at);
      if (left)
        expect(
          later.filter(({ at }) => at > left),
          where,
        ).toEqual([]);
    }
  }
  // The schedules do come to every end.
  for (const result of ["booked", "refused", "declined", "unanswered", "stopped", "ignored"]) {
    // Without this, the checks above could pass simply because a result hardly ever occurred.
    expect(counts[result], result).toBeGreaterThan(100);
  }
}, 120_000);

describe("a period that has closed", () => {
  const answers = async (kind: NormalOrder["kind"], style: string, agrees: boolean) => {
    const toasts: string[] = [];
    const sent: (string | undefined)[] = [];
    let periods = "101";
    connectPlays({ cutoffStyle: () => style, ask: async () => agrees });
    const submission = createSubmission({
      // Calls every period closed, so a run ends only by the submission's own rules.
      send: async (order) => {
        sent.push(normalBetBody(order as NormalOrder).periodsNumber);
        return { code: 3333800 };
      },
      periodOnSale: () => periods,
      refreshPeriods: async () => {
        periods = "102";
      },
      refreshBalance: () => {},
      cutoffStyle: () => style,
      login: () => 1,
      toast: (message) => toasts.push(message),
      openOrder: openOrders(() => 1),
      cover: () => () => {},
      wait: delay,
    });
    const records = [
      createBetParam({
        betCount: 1,
        betContent: "1",
        playwayCode: "DWD",
        playwayName: "",
        playwayTypeName: "",
      }),
    ];
    // Awaited only after the clock has moved: the pauses between resends run on fake time, and
    // waiting here first would hang.
    const outcome = submission.submit({
      kind,
      lotteryCode: "FFSSC",
      lotteryTypeCode: "SSC",
      periodsNumber: "101",
      records,
    });
    await vi.advanceTimersByTimeAsync(60_000);
    return { sent, toasts, result: (await outcome).result, periods };
  };
  // The reply above carries no message, so the submission falls back on its own text.
  const changed = ["期号已变更，请重新选择"];

  // The columns after the name are kind, style, the member's answer, periods sent, toasts and
  // result. In the third row 101 is refused, the member's yes drops the number, and three resends
  // follow: 1 + 1 + 3 = 5. "periodFirst" settles the period before its first request, which makes
  // 1 + 3 = 4.
  it.each([
    ["is told of, and dropped", "bets", "10", true, ["101"], [], "declined"],
    ["is asked about, and dropped", "bets", "20", false, ["101"], [], "declined"],
    [
      "is asked about, then left to the server three times more",
      "bets",
      "20",
      true,
      ["101", undefined, undefined, undefined, undefined],
      changed,
      "refused",
    ],
    [
      "is left to the server, three times more at most",
      "periodFirst",
      "30",
      true,
      [undefined, undefined, undefined, undefined],
      changed,
      "refused",
    ],
    ["ends a quick bet", "quick", "30", true, ["101"], changed, "refused"],
  ] as const)("%s", async (_, kind, style, agrees, sent, toasts, result) => {
    // However it ends, the app knows the new one.
    const periods = "102";
    // The refresh starts before the submission decides whether to give up, so even a quick bet
    // leaves the app on 102.
    expect(await answers(kind, style, agrees)).toEqual({ sent, toasts, result, periods });
  });
});

describe("a bet that no answer came for", () => {
  const lost = async (): Promise<{ code: number }> => {
    throw new Error("no answer");
  };
  // Just the fields by which the submission tells one bet's lines from another's.
  const usual = {
    playwayCode: "DWD",
    betContent: "1",
    betMultiplier: 1,
    unitAmount: 2,
    rpRate: 0,
  };
  type Line = Partial<BetLine> & Record<string, unknown>;
  function openBets() {
    // Stands for what outlives a restart: the account and the stored tries. `startAnew` builds a
    // new ledger from them.
    const phone = { account: "demo88", kept: [] as readonly Try[] };
    const sendAgain = vi.fn(async () => true);
    const start = () =>
      openOrders(() => 1, {
        sendAgain,
        member: async () => phone.account,
        load: async () => phone.kept,
        save: async (tries) => {
          phone.kept = tries;
        },
      });
    let openOrder = start();
    const send = vi.fn(lost);
    const submit = async (
      lines: readonly Line[],
      { chase = false, lotteryCode = "FFSSC" } = {},
    ) => {
      // A new submission for every bet, so whatever is remembered between two bets comes from the
      // ledger.
      const submission = createSubmission({
        send,
        // Looks up `openOrder` at each call, so that bets after `startAnew` reach the new ledger.
        openOrder: (...about) => openOrder(...about),
        periodOnSale: () => "101",
        refreshPeriods: async () => {},
        refreshBalance: () => {},
        cutoffStyle: () => "10",
        login: () => 1,
        toast: () => {},
        cover: () => () => {},
        wait: delay,
      });
      const lottery = { lotteryCode, lotteryTypeCode: "SSC" };
      const records = lines.map((line) => ({ ...usual, ...line }));
      const order: BetOrder = chase
        ? { kind: "chase", ...lottery, records, rows: [], stopAfterWin: false }
        : { kind: "bets", ...lottery, records };
      return (await submission.submit(order)).result;
    };
    const startAnew = () => {
      openOrder = start();
    };
    return { submit, send, sendAgain, phone, startAnew };
  }
  const other = [{ betContent: "3" }];

  it("is asked about before the next on that lottery, whatever it is, until one is booked", async () => {
    const { submit, send, sendAgain, phone, startAnew } = openBets();
    expect(await submit([{}, { betContent: "2" }])).toBe("unanswered");
    startAnew();
    // A no holds the bet back: it ends as "refused", and `send` still counts one call.
    sendAgain.mockResolvedValueOnce(false);
    expect(await submit(other)).toBe("refused");
    expect(send).toHaveBeenCalledTimes(1);
    // The member agrees this time, but a refused bet settles nothing, so the question comes back
    // later.
    send.mockResolvedValueOnce({ code: 40201 });
    expect(await submit(other)).toBe("refused");
    expect(sendAgain).toHaveBeenCalledTimes(2);

    // Neither other lotteries nor other members have to do with it.
    send.mockResolvedValue({ code: 12200 });
    expect(await submit(other, { lotteryCode: "CQSSC" })).toBe("booked");
    phone.account = "agent66";
    startAnew();
    expect(await submit(other)).toBe("booked");
    phone.account = "demo88";
    startAnew();
    expect(sendAgain).toHaveBeenCalledTimes(2);

    expect(await submit(other)).toBe("booked");
    expect(sendAgain).toHaveBeenCalledTimes(3);
    // The booked bet has ended the question for the lottery. None of these has exactly the lines
    // of the lost one, so none is asked about.
    for (const next of [other, [{}], [{}, { betContent: "2" }, ...other]]) {
      expect(await submit(next)).toBe("booked");
    }
    expect(sendAgain).toHaveBeenCalledTimes(3);
  });

  it("is asked about before the same goes out again, however it is written, until that is settled", async () => {
    const { submit, send, sendAgain } = openBets();
    await submit([{}, { betContent: "2" }]);
    // Lost in turn: one question is for both.
    await submit(other);
    send.mockResolvedValue({ code: 12200 });
    // Asked about because of the lottery, not its content. Once it is booked, the two lost bets
    // matter only to bets with their own content.
    await submit([{ betContent: "4" }]);
    expect(sendAgain).toHaveBeenCalledTimes(2);

    // What a screen adds for itself, how a number is written and the lines' order make no other bet.
    const same = [{ betContent: "2" }, { unitAmount: "2.00", colour: "red" }];
    // The number is the total of questions so far. The first repeat of a lost bet adds one, and
    // its booking settles it, so the second adds none.
    for (const [bet, questions] of [
      [same, 3],
      [same, 3],
      [other, 4],
      [other, 4],
    ] as const) {
      expect(await submit(bet)).toBe("booked");
      expect(sendAgain).toHaveBeenCalledTimes(questions);
    }
  });

  it.each([
    ["a chase", true],
    ["a single one", false],
  ])("stays open as %s when the same is booked the other way", async (_name, chase) => {
    const { submit, send, sendAgain } = openBets();
    await submit([{}], { chase });
    send.mockResolvedValue({ code: 12200 });
    // A chase and a single bet on the same lines count as different content. This booking answers
    // for the lottery, but the lost bet itself stays open and brings the second question.
    expect(await submit([{}], { chase: !chase })).toBe("booked");
    expect(await submit([{}], { chase })).toBe("booked");
    expect(sendAgain).toHaveBeenCalledTimes(2);
    expect(await submit([{}], { chase })).toBe("booked");
    expect(sendAgain).toHaveBeenCalledTimes(2);
  });
});
