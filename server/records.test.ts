/*
 * Runs the server's operations directly on a world in memory, without HTTP, and compares the lists
 * and reports they give afterwards. A fresh world and a member with 100,000 cents stand ready
 * before each test. A test acts through `ask`, then reads the same events back through order,
 * balance, recharge or report queries, so that a change booked in one place and forgotten in
 * another shows up. Time passes by moving `world.clockShift`, not by waiting. The lists are
 * expected newest first, which is why the last action often stands at index 0.
 */
import { beforeEach, expect, it } from "vitest";
import type {
  AccountChange,
  ChaseOrderRow,
  GameReport,
  MemberReport,
  OrderDetailRow,
  Page,
  RechargeRecord,
} from "@/net/catalogue";
import type { Call, Fields } from "./call";
import { findOperation } from "./operations";
import { workThrough } from "./staff";
import { onlineOffer } from "./world/depositOffer";
import type { Member } from "./world/members";
import { DAY } from "./world/periods";
import { playedBefore } from "./world/playedBefore";
import { World } from "./world/world";

let world: World;
let member: Member;
beforeEach(() => {
  // The agent tests place no bets themselves, so what they find must be in the world from its
  // start.
  world = new World(playedBefore);
  member = world.members.add({ memberAccount: "bettor", password: "", cents: 100_000 });
});

/**
 * The call holds just a world, a member and parameters, hence the cast: an operation that reads
 * `body`, `origin` or `logIn` would find them undefined here. A Refusal reaches the test as a
 * thrown error, because nothing wraps it in a reply. The default for `asker` is read at each call,
 * so it is the member of the current test.
 */
const ask = <T>(path: string, params: Fields = {}, asker = member) =>
  findOperation(`/corvil/api/v1/${path}`)?.run({
    world,
    member: asker,
    params,
  } as unknown as Call) as T;

/** One bet of 10 yuan on single places, another of 4. */
const bets = [
  { playwayCode: "DWD", betContent: "1 2||||", betMultiplier: "5", unitAmount: 1, rpRate: 5 },
  { playwayCode: "DWD", betContent: "||3 4||", betMultiplier: "1", unitAmount: 2 },
];
const lotteryCode = "WFSSC";
const rows = (params: Fields = {}, asker = member) =>
  ask<Page<OrderDetailRow>>("/orderDetail/queryPage", params, asker).list ?? [];

it("every movement of money stands in the books, and a report agrees with them", () => {
  ask("balanceincomerecord/incomeSummary");
  ask("lotteryorder/normalBet", { lotteryCode, orderDetailFormList: bets });
  // The bet sent last comes first in the list, so the names are taken in reverse. The first text
  // ticks two numbers at 1 yuan, five times over: 2 × 1 × 5 = 10. The other makes 2 × 2 × 1 = 4.
  const [second, first] = rows();
  expect([first?.totalBetAmount, second?.totalBetAmount]).toEqual(["10.00", "4.00"]);
  const cancelled = {
    lotteryOrderId: first?.orderId,
    lotteryOrderDetailId: first?.orderDetailId,
  };
  ask("lotteryorder/memCancelOrderDetail", cancelled);
  // The second attempt must throw, or the stake would be paid back twice.
  expect(() => ask("lotteryorder/memCancelOrderDetail", cancelled)).toThrow("已不能撤单");
  // The bet was placed with an rpRate of 5, yet once cancelled it must show no such amount.
  expect(rows({ status: 2 })).toMatchObject([{ totalRpAmount: "0.00" }]);

  const changes = ask<Page<AccountChange>>("accountchange/queryPage").list ?? [];
  // Read from the end: 1000.00 falls to 990.00, then to 986.00, and the cancelled stake lifts it
  // to 996.00. The member's own cents must agree with that last balance.
  expect(changes.map(({ changeAmount }) => changeAmount)).toEqual(["10.00", "-4.00", "-10.00"]);
  expect(changes[0]?.newBalance).toBe("996.00");
  expect(member.cents).toBe(99_600);
  const report = ask<Record<string, GameReport>>("memberuser/getPersonOverview");
  expect(report.stsLottery).toMatchObject({ betAmount: "4.00", gainAmount: "0.00" });

  // A day later the list has one row, and the cancelled 10.00 is not part of its bet amount.
  world.clockShift += DAY;
  const incomes = ask<Page<{ betAmount: string }>>("balanceincomerecord/queryPage").list;
  expect(incomes).toMatchObject([{ betAmount: "4.00" }]);
});

it("what a team has won is what its games say, with the commissions booked as they came in", () => {
  // `find` may give nothing, and the cast hides that from the type checker; the test needs this
  // account in the starting world.
  const agent = world.members.find("agent66") as Member;
  const { betGainAmount, ...team } = ask<MemberReport>("memberuser/getTeamOverview", {}, agent);
  // What remains beside the total mixes game reports with other fields; the reports are told apart
  // by names that begin with "sts".
  const games = Object.entries(team).filter(([name]) => name.startsWith("sts"));
  const lost = games.reduce(
    (sum, [, game]) => sum + Number((game as GameReport).gainAmountTeam),
    0,
  );
  // The two figures have opposite signs. The sum is made in floating point, so it is compared to
  // five decimals and not exactly.
  expect(Number(betGainAmount)).toBeCloseTo(-lost, 5);

  const times = ask<Page<AccountChange>>(
    "accountchange/queryPage",
    { limit: 100 },
    agent,
  ).list?.map(({ creationTime }) => String(creationTime));
  // Guards the next check, which an empty or very short list would pass without proving anything.
  expect(times?.length).toBeGreaterThan(5);
  // Sorts the times as text and turns them round: the list must already stand in that order.
  expect(times).toEqual([...(times ?? [])].sort().reverse());
});

// One amount on either side of the half cent: 200.408… goes up to 200.41, 204.081… goes down to
// 204.08.
it.each([
  ["200.40816326", "200.41"],
  ["204.08163265", "204.08"],
])("%s yuan paid in baht are booked as %s", (amount, booked) => {
  ask("recharge/bankTransfer", { dueBankId: 4, amount });
  expect(ask<Page<RechargeRecord>>("recharge/queryPage").list?.[0]?.rechargeAmount).toBe(booked);
});

it("a chase has an order of its own for each period", () => {
  const periods = ask<{ periodsNumber: string }[]>("lotteryperiods/getCanChasePeriods", {
    lotteryCode,
    num: 3,
  });
  // The multipliers are 1, 2 and 3, so the two bets worth 14 yuan cost 14, 28 and 42 in the three
  // periods.
  ask("lotteryorder/chaseBet", {
    lotteryCode,
    isStop: 0,
    orderDetailFormList: bets,
    chasePeriodsFormList: periods.map(({ periodsNumber }, place) => ({
      periodsNumber,
      chaseMultiplier: place + 1,
    })),
  });
  // Whichever of the chase's orders comes first in the list, its id must lead to the whole chase.
  const { orderId } = rows()[0] as OrderDetailRow;
  const chase = ask<ChaseOrderRow[]>("lotteryorder/listChase", { orderId });
  expect(chase.map(({ periodsNumber }) => periodsNumber)).toEqual(
    periods.map(({ periodsNumber }) => periodsNumber),
  );
  expect(chase.map(({ totalBetAmount }) => totalBetAmount)).toEqual(["14.00", "28.00", "42.00"]);
  // Both bets are repeated in the order of the second period, not just their total.
  expect(rows({ orderId: chase[1]?.orderId })).toHaveLength(2);
});

it("an agent finds the bets of everybody below, by day and by account", () => {
  const agent = world.members.find("agent66") as Member;
  // Reduces the rows to the accounts behind them; the limit of 100 keeps a short page from hiding
  // one.
  const accounts = (params: Fields) =>
    new Set(rows({ limit: 100, ...params }, agent).map(({ memberAccount }) => memberAccount));
  // Without `isQueryLower` the agent sees own bets, and there are none.
  expect(accounts({})).toEqual(new Set());
  expect(accounts({ isQueryLower: "1" })).toEqual(new Set(["river21", "maple23"]));
  expect(accounts({ isQueryLower: "1", maOn: "maple23" })).toEqual(new Set(["maple23"]));
  // A window from seven to five days ago, in which one of the two accounts has played.
  const longAgo = { startDate: world.now() - 7 * DAY, endDate: world.now() - 5 * DAY };
  expect(accounts({ isQueryLower: "1", ...longAgo })).toEqual(new Set(["river21"]));
  // The flag alone opens nothing: an account that has nobody below gets an empty list.
  const outsider = world.members.find("demo88") as Member;
  expect(rows({ isQueryLower: "1" }, outsider)).toEqual([]);
});

it("a withdrawal that goes back into the wallet stands in both lists", () => {
  // Set on the member directly, since binding a card and withdrawing both send this password.
  member.tradePassword = "123456";
  ask("memberbankcard/bind", {
    ...{ tradePassword: "123456", realName: "王明" },
    ...{ bankTypeId: 1, bankcardNo: "6222000011113333" },
  });
  const [card] = ask<{ bankcardId: number }[]>("memberbankcard/list");
  const order = { tradePassword: "123456", withdrawalType: 2, withdrawalAccId: card?.bankcardId };
  ask("withdrawal/doit", { ...order, withdrawalAmount: 300 });
  ask("withdrawal/doit", { ...order, withdrawalAmount: 250, isMtzc: "1" });
  expect(ask<Page<object>>("withdrawal/queryPage").list).toMatchObject([
    { withdrawalAmount: "250.00", isMtzc: 1, status: 3 },
    { withdrawalAmount: "300.00", isMtzc: 0, status: 0 },
  ]);
  expect(ask<Page<object>>("recharge/queryPage").list).toMatchObject([
    { rechargeAmount: "250.00", rechargeType: 99, status: 3 },
  ]);
  const changes = ask<Page<AccountChange>>("accountchange/queryPage").list ?? [];
  // Newest first: 1000 − 300 = 700, then 700 − 250 = 450, then the 250 comes back as a recharge
  // and makes 700 again. The withdrawal of 300 still waits, but its money has already left the
  // balance.
  expect(changes.map(({ newBalance }) => newBalance)).toEqual(["700.00", "450.00", "700.00"]);
});

it("the staff books what is scanned, and refuses what nobody has paid at the cashier", () => {
  const channels = onlineOffer.flatMap((one) => one.channels);
  for (const cashier of ["link", "picture"]) {
    const { payChannelId } = channels.find((one) => one.cashier === cashier) ?? {};
    ask("recharge/onlineByPayChannel", { payChannelId, amount: 200 });
  }
  // Lets the staff work before reading, so each call shows the state after one more round.
  const statuses = () => {
    workThrough(world);
    return ask<Page<RechargeRecord>>("recharge/queryPage").list?.map(({ status }) => status);
  };
  // The newest recharge comes first: the picture is booked (3), while the link still stands at 1
  // after the staff's round.
  expect(statuses()).toEqual([3, 1]);
  world.clockShift += 5 * 60_000;
  // Five minutes later the unpaid link has moved to 4. One recharge of 200 yuan was credited, so
  // 100,000 cents became 120,000.
  expect(statuses()).toEqual([3, 4]);
  expect(member.cents).toBe(120_000);
});
