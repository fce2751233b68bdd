/*
 * Runs the ledger and the money orders together on a fake phone, to show when a member is asked
 * before the same money may move twice. Each `start` builds both anew, so it learns of an earlier
 * run only through `phone.kept`, as after a restart of the app. `lost`, `booked` and `refused`
 * play the server's part, and the count of `sendAgain` calls tells whether an earlier try was
 * still open. Time stands still until a test moves it.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { delay } from "@/common/logic/timing";
import { createLedger, type LedgerParts, type Try } from "./ledger";
import { createMoneyOrders, type MoneyOrder } from "./moneySender";

/**
 * Outlives each `start`. `login` changes with every login while `account` says who it is, so the
 * same member can come back under a new number. `isBehind` is added to the phone's clock to get
 * the server's, in milliseconds.
 */
const phone = { kept: [] as readonly Try[], account: "demo88", login: 1, isBehind: 0 };
const sendAgain = vi.fn(async () => false);
const toast = vi.fn();
const refreshBalance = vi.fn();

/** The app after a new start. */
function start(parts: Partial<LedgerParts> = {}) {
  const ledger = createLedger({
    member: async () => phone.account,
    login: () => phone.login,
    serverNow: () => Date.now() + phone.isBehind,
    load: async () => phone.kept,
    save: async (tries) => {
      // The round trip through JSON hands the next start new objects. The ledger has no entry in
      // `leftAt` for those and must judge their age by `at` and `serverAt`.
      phone.kept = JSON.parse(JSON.stringify(tries));
    },
    ...parts,
  });
  return createMoneyOrders({
    ledger,
    sendAgain,
    refreshBalance,
    login: () => phone.login,
    toast,
  });
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  sendAgain.mockResolvedValue(false);
  Object.assign(phone, { kept: [], account: "demo88", login: 1, isBehind: 0 });
});
afterEach(() => {
  vi.useRealTimers();
});

type Reply = { code: number };
const lost = async (): Promise<Reply> => {
  throw { code: "ERROR" };
};
const booked = async () => ({ code: 12200 });
const refused = async () => ({ code: 40201 });
const hundred: MoneyOrder = ["transfer", "river21", "100"];

it("tells of a missing answer, and asks before the same goes out again, also after a new start", async () => {
  expect(await start()(hundred).send(lost)).toBeUndefined();
  expect(toast).toHaveBeenCalledTimes(1);
  expect(refreshBalance).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(phone.kept)).not.toContain("river21");

  const open = start();
  const request = vi.fn(booked);
  // All four amounts come down to 100 and so share the digest of the lost order. A no is not
  // remembered, so `mayLeave` and `send` both ask: 4 × 2 = 8 questions.
  for (const amount of ["100", "0100", "100.00", 100]) {
    expect(await open(["transfer", "river21", amount]).mayLeave()).toBe(false);
    expect(await open(["transfer", "river21", amount]).send(request)).toBeNull();
  }
  expect(request).not.toHaveBeenCalled();
  expect(sendAgain).toHaveBeenCalledTimes(8);

  // Another amount, receiver or member is another order.
  expect(await open(["transfer", "river21", "200"]).send(booked)).toEqual({ code: 12200 });
  expect(await open(["transfer", "stone22", "100"]).send(booked)).toEqual({ code: 12200 });
  phone.account = "agent66";
  expect(await open(hundred).send(booked)).toEqual({ code: 12200 });
  expect(sendAgain).toHaveBeenCalledTimes(8);

  phone.account = "demo88";
  // Moves `Date`, and with it both clocks of the ledger, but not `performance.now()`. A try read
  // from the store is then 25 hours old by either clock, past the limit of a day.
  const setClockOn = () => vi.setSystemTime(Date.now() + 25 * 60 * 60 * 1000);
  setClockOn();
  expect(await open(hundred).send(booked)).toEqual({ code: 12200 });
  expect(sendAgain).toHaveBeenCalledTimes(8);

  // No order of this run gets older by it.
  await open(hundred).send(lost);
  setClockOn();
  expect(await open(hundred).send(booked)).toBeNull();
  expect(sendAgain).toHaveBeenCalledTimes(9);

  // Nor does one of the run before, while the server's clock stays.
  phone.isBehind = -25 * 60 * 60 * 1000;
  // The try is 25 hours old by the phone's clock but 0 by the server's, and the smaller age
  // counts.
  expect(await start()(hundred).send(booked)).toBeNull();
  expect(sendAgain).toHaveBeenCalledTimes(10);
});

it("settles by a refusal that try alone, by a booking those that the member was asked about", async () => {
  const open = start();
  sendAgain.mockResolvedValue(true);
  await open(hundred).send(lost);
  await open(hundred).send(refused);
  expect(sendAgain).toHaveBeenCalledTimes(1);
  // What was known of the balance may be old.
  expect(refreshBalance).toHaveBeenCalledTimes(2);

  let answer = (_reply: Reply) => {};
  const slow = open(hundred).send(() => new Promise<Reply>((resolve) => (answer = resolve)));
  // Lets the waiting promises run, so that the slow request is under way before the next order
  // starts.
  await vi.advanceTimersByTimeAsync(0);
  expect(sendAgain).toHaveBeenCalledTimes(2);
  // One question covers two open tries here, the first lost one and the slow one. The slow order
  // was asked about the first alone, so its booking can settle no more than that.
  await open(hundred).send(lost);
  expect(sendAgain).toHaveBeenCalledTimes(3);
  // The later one may have been booked as well.
  answer({ code: 12200 });
  await slow;
  await open(hundred).send(booked);
  expect(sendAgain).toHaveBeenCalledTimes(4);
  await open(hundred).send(booked);
  expect(sendAgain).toHaveBeenCalledTimes(4);
  expect(phone.kept).toEqual([]);
});

it("asks anew when the same has left while an order was being confirmed", async () => {
  const open = start();
  const confirmed = open(hundred);
  expect(await confirmed.mayLeave()).toBe(true);
  await open(hundred).send(lost);
  // `send` looks again even after `mayLeave` said yes, and finds the try that left in between.
  expect(await confirmed.send(booked)).toBeNull();
  expect(sendAgain).toHaveBeenCalledTimes(1);

  // Both are pressed before either leaves. The first is written down right after its last look, so
  // the second finds it, asks, and is held by the no.
  const both = [open(["tip", 7]), open(["tip", 7])];
  const request = vi.fn(booked);
  await Promise.all(both.map((order) => order.send(request)));
  expect(request).toHaveBeenCalledTimes(1);
});

it("takes a page that a server in between sends for no answer", async () => {
  const page = "<html></html>" as unknown as Reply;
  expect(await start()(hundred).send(async () => page)).toBeUndefined();
  expect(toast).toHaveBeenCalledTimes(1);
});

it("tells the next member nothing, and asks the one before when they are back", async () => {
  const open = start();
  // The login changes while the request is under way: after the ledger's last check before
  // sending, but before it handles the answer.
  const leaveAnd = (end: () => Promise<Reply>) => async () => {
    phone.login += 1;
    return end();
  };
  expect(await open(hundred).send(leaveAnd(booked))).toBeNull();
  expect(await open(["transfer", "river21", 300]).send(leaveAnd(lost))).toBeNull();
  expect([toast.mock.calls, refreshBalance.mock.calls]).toEqual([[], []]);
  // The account is still demo88, so this is the same member under a later login, and the booking
  // they were not told of is still open.
  await open(hundred).send(booked);
  expect(sendAgain).toHaveBeenCalledTimes(1);

  // Nor does money move for a member who has left before it was sent.
  const order = open(["transfer", "river21", 400]);
  await order.mayLeave();
  phone.login += 1;
  const request = vi.fn(booked);
  await order.send(request);
  expect(request).not.toHaveBeenCalled();
});

it("sends nothing while nobody knows whose money it is", async () => {
  const request = vi.fn(booked);
  const open = start({ member: () => Promise.reject({ code: 500 }) });
  expect(await open(hundred).send(request)).toBeNull();
  expect(request).not.toHaveBeenCalled();
});

const never = () => new Promise<never>(() => {});
const fail = () => Promise.reject(new Error("The phone's store is locked"));
/**
 * Spreading a number throws, which the ledger treats like a failed read.
 */
const odd = async () => 7 as unknown as readonly Try[];
it.each([
  ["hangs", { load: never, save: never }],
  ["hangs on writing", { save: never }],
  ["fails", { load: fail, save: fail }],
  ["holds something else", { load: odd }],
])("waits a second at most for a store that %s", async (_, store) => {
  const open = start(store);
  const request = vi.fn(lost);
  // Not awaited, because a hanging store is given up only when the timers move: 500 ms for reading
  // and 500 for writing.
  open(hundred).send(request);
  await vi.advanceTimersByTimeAsync(1000);
  expect(request).toHaveBeenCalledTimes(1);
  await open(hundred).send(request);
  expect(sendAgain).toHaveBeenCalledTimes(1);
});

it("has read a slow store by the first press", async () => {
  await start()(hundred).send(lost);
  const open = start({ load: () => delay(700).then(() => phone.kept) });
  // Reading starts with the ledger, not with the press; begun at the press, 700 ms would outlast
  // the 500 that an order waits.
  await vi.advanceTimersByTimeAsync(1000);
  expect(await open(hundred).mayLeave()).toBe(false);
  expect(sendAgain).toHaveBeenCalledTimes(1);
});

it("still hears a store that answers late, and loses nothing that it held", async () => {
  await start()(hundred).send(lost);
  const open = start({ load: () => delay(700).then(() => phone.kept) });
  // Stops waiting for the read after 500 ms. Its write still waits until 700 and saves what
  // `tries` holds by then, the old try and the new one.
  const other = open(["transfer", "river21", "200"]).send(lost);
  await vi.advanceTimersByTimeAsync(2000);
  await other;
  expect(phone.kept).toHaveLength(2);
  await open(hundred).send(booked);
  expect(sendAgain).toHaveBeenCalledTimes(1);
});
