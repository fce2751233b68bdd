import { AsyncLocalStorage } from "node:async_hooks";
import { afterAll, beforeAll, expect, it, vi } from "vitest";
import { delay, once } from "@/common/logic/timing";
import { type Chance, chanceOf } from "@/common/testing/chance";
import { exchangePoints } from "@/community/activities/points/exchangePoints";
import { openSubmission } from "@/domain/betting/useSubmission";
import { PlatformTransinWallet, transferPlatform } from "@/domain/money/platformTransfer";
import { sendTradeForm, type TradeForm } from "@/domain/money/tradeForm";
import { connectPlays } from "@/domain/plays/host";
import { currentLogin } from "@/net/login";
import { isSuccess } from "@/net/reply";
import { dispatch } from "@/store";
import { storage } from "@/store/testing/phone";
import { startPlatform } from "@/store/testing/platform";
import { clearAll } from "@/store/user/operations";
import { setToken } from "@/store/user/state";
import { orderBankTransfer, orderCoins, orderOwnWallet, orderScan } from "@/wallet/deposit/orders";
import { saleOrder } from "@/wallet/exchange/selling/saleOrder";
import { moveSavings } from "@/wallet/savings/moveSavings";
import { memberTransfer } from "@/wallet/transfer/memberTransfer";
import { withdrawalOrder } from "@/wallet/withdrawal/withdrawalOrder";
import { createApp } from "../../server/app";
import {
  coinAccounts,
  onlineOffer,
  receivingCards,
  scanAccounts,
} from "../../server/world/depositOffer";
import { findLottery } from "../../server/world/lotteries";
import { period, saleIndex } from "../../server/world/periods";
import { PlatformWallets } from "../../server/world/wallets";
import { World } from "../../server/world/world";

/**
 * Members who press, confirm, leave, log out and start the app anew at random, on a line that is
 * slow and loses requests and answers, in front of the practice server. Time is virtual.
 */

/** One press, and what came of it. */
interface Press {
  run: number;
  account: string;
  at: number;
  sentAt?: number;
  /** Who was logged in by then. */
  sentBy?: string;
  /** What the server has booked, in as far as it tells one order from another. */
  booked?: string;
  toldAt?: number;
  /** When the member last wanted the same to go out again. */
  agreedAt?: number;
}

/** Everything that happens for a press knows it, however often it waits. */
const pressed = new AsyncLocalStorage<Press>();
const never = () => new Promise<never>(() => {});

const phone = vi.hoisted(() => ({
  /** Counts the starts of the app. What an earlier run still waited for never comes. */
  run: 0,
  money: undefined as ReturnType<typeof import("@/domain/money/sendMoney").startMoney> | undefined,
  askConfirm: async (): Promise<boolean> => false,
}));
vi.mock("@/domain/money/sendMoney", async (load) => {
  const actual = await load<typeof import("@/domain/money/sendMoney")>();
  const money = () => {
    phone.money ??= actual.startMoney();
    return phone.money;
  };
  type Actual = typeof actual;
  const openMoneyOrder: Actual["openMoneyOrder"] = (order) => money().openMoneyOrder(order);
  const sendMoney: Actual["sendMoney"] = (order, send) => openMoneyOrder(order).send(send);
  const ledger: Actual["ledger"] = {
    ...actual.ledger,
    order: (...about) => money().ledger.order(...about),
  };
  return { ...actual, openMoneyOrder, sendMoney, ledger };
});
vi.mock("@/common/overlay/Confirm", () => ({ askConfirm: () => phone.askConfirm() }));
vi.mock("@/shell/navigation", () => ({ NavigationUtil: { goPage: () => undefined } }));
vi.mock("@/platform/storage", () => import("@/store/testing/phone"));
vi.mock("@/platform/deviceInfo", () => import("@/store/testing/phone"));
vi.mock("@/platform/appState", () => import("@/store/testing/phone"));
vi.mock("@/platform/push", () => import("@/store/testing/phone"));
vi.mock("@/common/overlay/RT", () => import("@/store/testing/phone"));

/** A way that money moves, from the press on. `tell` stands where the member hears of a success. */
type Way = (amount: string, tell: () => void, chance: Chance) => Promise<unknown>;

const confirmed =
  <Data>(form: (amount: string, tell: () => void) => TradeForm<Data>): Way =>
  (amount, tell, chance) =>
    sendTradeForm(form(amount, tell), {
      showBusy: () => undefined,
      askPassword: async () => {
        await delay(chance.upTo(9000));
        if (pressed.getStore()?.run !== phone.run) return never();
        return chance.is(0.1) ? undefined : chance.of(["123456", "123456", "123456", "654321"]);
      },
    });
const ifBooked =
  (order: (amount: string) => Promise<unknown>): Way =>
  async (amount, tell) => {
    if (await order(amount)) tell();
  };
const ifAnswered = (order: (amount: string) => Promise<Parameters<typeof isSuccess>[0]>) =>
  ifBooked(async (amount) => isSuccess(await order(amount)));

const ownWallet = onlineOffer.flatMap(({ type, channels }) =>
  type.payTypeCode === "ONLINE_BOBINEIPAY" ? channels : [],
)[0];
const lottery = { lotteryCode: "FFSSC", lotteryTypeCode: "SSC" };
const betLines = (amount: string) => [
  { playwayCode: "DWD", betContent: "1||||", betMultiplier: amount, unitAmount: 2, rpRate: 0 },
];

const ways: Record<string, Way> = {
  "to a member": confirmed((amount, tell) =>
    // The same account and the same amount, however they are written.
    memberTransfer(
      { receiverAccount: amount.startsWith("0") ? "Maple23" : "maple23", amount, remark: "" },
      tell,
    ),
  ),
  "out of the platform": confirmed((amount, tell) => ({
    ...withdrawalOrder({ withdrawalType: 2, withdrawalAccId: 501, isMtzc: undefined, amount }),
    done: tell,
  })),
  "to the buyers of an order": confirmed((amount, tell) => ({
    ...saleOrder(amount, [{ wgdAccId: 501, wgdAccType: 2 }]),
    done: tell,
  })),
  "by bank": ifBooked((amount) =>
    orderBankTransfer({
      amount,
      dueBankId: receivingCards[0]?.dueBankcardId ?? 0,
      depositorName: "李晴",
      transterType: "网银转账",
    }),
  ),
  "by a scan": ifBooked((amount) =>
    orderScan({
      amount,
      dueScAccountId: scanAccounts[0]?.dueScAccountId ?? 0,
      depositorName: "李晴",
    }),
  ),
  "in coins": ifBooked((amount) =>
    orderCoins({
      amount,
      dueVcAccountId: coinAccounts[0]?.dueVcAccountId ?? 0,
      depositorAddress: "T1",
    }),
  ),
  "from a wallet that the platform keeps": ifBooked((amount) =>
    orderOwnWallet({ payChannelId: ownWallet?.payChannelId ?? 0 }, amount),
  ),
  "to a game platform": ifAnswered((amount) => transferPlatform("transIn", "KY", amount)),
  "back from it": ifAnswered((amount) => transferPlatform("transOut", "KY", amount)),
  "back from it, all": ifBooked(() => dispatch(PlatformTransinWallet("KY")).catch(() => undefined)),
  "into savings": ifAnswered((amount) => moveSavings(true, amount)),
  "out of savings": ifAnswered((amount) => moveSavings(false, amount)),
  "for points": ifAnswered((amount) => exchangePoints({ integralExcahngeId: 31 }, amount)),
  "on a bet": ifBooked(async (amount) => {
    const order = { kind: "quick", ...lottery, records: betLines(amount) } as const;
    return (await openSubmission().submit(order)).result === "booked";
  }),
  "on a chase": ifBooked(async (amount) => {
    const chased = findLottery(lottery.lotteryCode);
    if (!chased) throw new Error("No such lottery");
    const next = saleIndex(chased, Date.now()) + 1;
    const { periodsNumber } = period(chased, next, Date.now());
    const rows = [{ periodsNumber, checked: true, chaseMultiplier: 1 }];
    const records = betLines(amount);
    const order = { kind: "chase", ...lottery, records, rows, stopAfterWin: false } as const;
    return (await openSubmission().submit(order)).result === "booked";
  }),
};

const moves =
  /transfertoMember|withdrawal.doit|recharge.(bank|sc|vc)Transfer|onlineByPay|dsfplayer.transfer|yebTransfer|signIn.exchange|normalBet|chaseBet/;
/** What makes no other order of it. */
const beside = /password|periods|depositorName|remark|isStop|orderType/i;
const contentOf = (path: string, body: string): string =>
  path +
  JSON.stringify(JSON.parse(body), (field, value) => {
    if (beside.test(field)) return undefined;
    if (typeof value !== "string") return value;
    return /^[\d.]+$/.test(value) ? Number(value) : value.toLowerCase();
  });

const accounts = ["demo88", "river21"];
/** How often the schedules came to what they are about. */
const counts = { twice: 0, refused: 0, asked: 0, lost: 0, restarts: 0 };

async function runSchedule(seed: number, way: Way): Promise<Press[]> {
  const chance = chanceOf(seed);
  const world = new World();
  for (const member of accounts.map((name) => world.members.find(name))) {
    if (!member) throw new Error("No such member");
    member.tradePassword = "123456";
    world.part(PlatformWallets).settle(member, "KY", 150_000);
  }
  const server = createApp(world, { host: "line.test" });
  const presses: Press[] = [];
  let account = "";

  vi.stubGlobal("fetch", async (address: string, init: RequestInit): Promise<Response> => {
    const press = pressed.getStore();
    const isOver = () => press !== undefined && press.run !== phone.run;
    if (isOver()) return never();
    const { pathname } = new URL(address);
    const isMoney = moves.test(pathname);
    if (isMoney && press) Object.assign(press, { sentAt: Date.now(), sentBy: account });
    // The client gives up by itself.
    if (chance.is(isMoney ? 0.1 : 0.02)) return never();
    await delay(chance.upTo(isMoney && chance.is(0.2) ? 25_000 : 300));
    const reply = await server.fetch(new Request(address, init));
    const text = await reply.text();
    if (isMoney && press) {
      if (isSuccess(JSON.parse(text))) press.booked = contentOf(pathname, String(init.body));
      else counts.refused += 1;
    }
    const isLost = isMoney && chance.is(0.25);
    if (isLost) counts.lost += 1;
    await delay(chance.upTo(isMoney && chance.is(0.2) ? 9000 : 300));
    return isLost || isOver() ? never() : new Response(text, { headers: reply.headers });
  });
  phone.askConfirm = async () => {
    const press = pressed.getStore();
    counts.asked += 1;
    await delay(chance.upTo(5000));
    if (press?.run !== phone.run) return never();
    const agrees = chance.is(0.6);
    if (agrees) press.agreedAt = Date.now();
    return agrees;
  };

  const logIn = (next: string) => {
    account = next;
    dispatch(clearAll());
    const member = world.members.find(next);
    if (member) dispatch(setToken(world.members.logIn(member)));
  };
  /** A screen takes one press at a time; opened anew, it knows nothing of the one before. */
  const openScreen = () =>
    once((press: Press, amount: string) => {
      const login = currentLogin();
      const tell = () => {
        if (press.run === phone.run && login === currentLogin()) press.toldAt = Date.now();
      };
      return pressed.run(press, () => way(amount, tell, chance));
    });

  await storage.remove({ key: "OPENORDERS" });
  phone.run += 1;
  phone.money = undefined;
  logIn("demo88");
  let press = openScreen();
  const steps = 5 + chance.upTo(6);
  for (let step = 0; step < steps; step++) {
    const next: Press = { run: phone.run, account, at: Date.now() };
    presses.push(next);
    void press(next, chance.of(["100", "0100", "100.00", "200"]));
    await vi.advanceTimersByTimeAsync(chance.upTo(chance.is(0.3) ? 60_000 : 9000));
    if (chance.is(0.3)) press = openScreen();
    if (chance.is(0.15)) logIn(chance.of(accounts));
    if (chance.is(0.2)) {
      counts.restarts += 1;
      phone.run += 1;
      phone.money = undefined;
      logIn(account);
      press = openScreen();
    }
  }
  await vi.advanceTimersByTimeAsync(180_000);
  return presses;
}

beforeAll(() => {
  vi.useFakeTimers({
    toFake: ["setTimeout", "clearTimeout", "setInterval", "clearInterval", "Date"],
  });
  startPlatform();
  connectPlays({ cutoffStyle: () => "30", ask: async () => true });
});
afterAll(() => {
  vi.useRealTimers();
});

it("books nothing twice unless the member was asked in between, or told of the first before", async () => {
  const bookedWays = new Set<string>();
  let seed = 0;
  for (let round = 0; round < 20; round++) {
    for (const [name, way] of Object.entries(ways)) {
      seed += 1;
      const presses = await runSchedule(seed, way);
      const booked = presses
        .filter((press) => press.booked)
        .sort((a, b) => (a.sentAt ?? 0) - (b.sentAt ?? 0));
      if (booked.length > 0) bookedWays.add(name);
      for (const press of booked) expect(press.sentBy, `schedule ${seed}`).toBe(press.account);
      booked.forEach((later, place) => {
        for (const first of booked.slice(0, place)) {
          if (first.account !== later.account || first.booked !== later.booked) continue;
          counts.twice += 1;
          const wasTold = (first.toldAt ?? Number.POSITIVE_INFINITY) <= later.at;
          // Also for another one in between, which then was booked.
          const wasAsked = booked
            .slice(0, place + 1)
            .some(
              ({ booked, agreedAt = 0 }) =>
                booked === first.booked && agreedAt >= (first.sentAt ?? 0),
            );
          expect(wasTold || wasAsked, `schedule ${seed}, money ${name}`).toBe(true);
        }
      });
    }
  }
  expect([...bookedWays].sort()).toEqual(Object.keys(ways).sort());
  for (const [what, count] of Object.entries(counts)) expect(count, what).toBeGreaterThan(50);
}, 120_000);
