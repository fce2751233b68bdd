/*
 * Feeds answers of the practice server through the catalogue's own functions and checks what comes
 * out. The setup calls each exported function once against a mocked client to learn its path, then
 * asks the practice server for that path as two different accounts and keeps the answers in
 * `answered`. The tests only replay those: one looks at who got nothing, one compares what was
 * read with what was sent, and one sends damaged copies. All three depend on the setup having run.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { isOn } from "@/common/logic/isOn";
import { askAs } from "../../../server/ask";
import { keepBusy } from "../../../server/busyMember";
import { type Fields, Refusal } from "../../../server/call";
import { type Damage, damaged, damages } from "../../../server/damage";
import { findOperation } from "../../../server/operations";
import type { Member } from "../../../server/world/members";
import { playedBefore } from "../../../server/world/playedBefore";
import { World } from "../../../server/world/world";
import * as catalogue from ".";

/*
 * Every operation of the catalogue is found and tested here by itself: one that gets a shape needs
 * nothing in this file, unless the practice server has to be asked in a way of its own.
 */

const sent = vi.hoisted(() => vi.fn());
// Vitest lifts this call above the imports, so the factory can use `sent` only because that is
// hoisted too. POST and GET share one mock, as both take the path as second argument.
vi.mock("../client", () => ({ HttpMethods: { POST: sent, GET: sent } }));

/** What any operation may be asked with, beside the names of the member's records. */
const asked = {
  ...{ memberAccount: "demo88", password: "demo1234", platformCode: "BG", gupiaoCode: "FFZS" },
  ...{ lotteryCode: "FFSSC", lotteryTypeCode: "SSC", playwayCode: "DWD", num: 3 },
  ...{ color: "colorful", code: "wave-0", queryType: 1, payTypeId: 101 },
};
const bet = { playwayCode: "DWD", betContent: "1||||", unitAmount: 2, betMultiplier: 1 };
/** Where the same name means something else, or more is asked. */
const askedOf: Record<string, Fields> = {
  "adminactivity/getById": { activityId: 101 },
  "memberactivity/getById": { activityId: 201 },
  "memberactivityapply/getApplyStsSum": { activityId: 201 },
  "activityInfo/drawPrize": { activityId: 1 },
  "activityInfo/info/": { pathId: 1 },
  "activityQuota/getQuotaCount/": { pathId: 1 },
  "signIn/exchange": { integralExchangeId: 31, pointAmout: 1000 },
  "recharge/bankTransfer": { dueBankId: 1, amount: 500 },
  "recharge/scTransfer": { dueScAccountId: 11, amount: 500 },
  "recharge/vcTransfer": { dueVcAccountId: 21, amount: 500 },
  "recharge/onlineByPayChannel": { payChannelId: 1010, amount: 500 },
  "dsfplayer/lanuchGame": { gameCode: "live-hall" },
  "dsfplayer/tryLanuchGame": { gameCode: "live-hall" },
  "dsfgame/getChessPage": { platformCode: "CQ9" },
  "lotteryorder/normalBet": { orderDetailFormList: [bet], periodsNumber: "" },
  "lotteryperiods/getLuzi": { periodsNumber: "" },
  "playwayreward/getMemRewardSeekBarVoListMap": { playwayCodeList: ["WW"] },
  "withdrawal/doit": { tradePassword: "123456", withdrawalType: 2, withdrawalAmount: 100 },
  "longqueue/list": { lotteryCode: "" },
  "lotteryperiods/queryHisPeriodsPage": { periodsNumber: "" },
  "forum/post/meList": { postId: undefined, lotteryCode: "HKLHC" },
  "forum/recommend": { lotteryCode: "FFLHC", periodsNumber: "202603050720" },
  "forum/post": { lotteryCode: "HKLHC" },
  "pic/": { lotteryCode: "HKLHC" },
  "pageconfig/listByKeys": { body: ["app_config"] },
};

type Ask = (params?: unknown) => Promise<{ code: unknown; data?: unknown } | undefined>;
const operations = Object.entries(catalogue as Record<string, unknown>).filter(
  (entry): entry is [string, Ask] => typeof entry[1] === "function",
);

/** What the practice server answers to every operation whose answer is read. */
const answered: { name: string; ask: Ask; data: unknown }[] = [];
/**
 * A name enters once its path is known and leaves as soon as one of the two accounts gets
 * something that isn't empty.
 */
const unanswered = new Set<string>();

const receive = (ask: Ask, data: unknown) => {
  sent.mockResolvedValue({ code: 12200, data });
  return ask(asked);
};

/**
 * A page counts by its rows: `{ list: [], total: 0 }` is empty, while a bare 0 or false is an
 * answer.
 */
const isEmpty = (data: unknown): boolean => {
  const rows = (data as Fields | null)?.list ?? data;
  return rows === null || (typeof rows === "object" && Object.keys(rows).length === 0);
};

beforeAll(async () => {
  // Draws follow the clock.
  vi.useFakeTimers({ now: new Date("2026-03-05T12:00:00+08:00"), toFake: ["Date"] });
  // Some lists only an agent has, others only a member.
  const visitors = ["demo88", "agent66"].map((account) => {
    const world = new World(playedBefore);
    world.serviceConfig = { yeb_out_is_need_approve: "1" };
    const member = world.members.find(account) as Member;
    return { names: keepBusy(world, member), ask: askAs(world, member) };
  });
  for (const [name, ask] of operations) {
    const untouched = {};
    // An operation without a shape hands back the very object it was sent, so identity tells the
    // two kinds apart. Comparing contents would not, since a shape may turn `{}` into another
    // `{}`.
    const isRead = (await receive(ask, untouched))?.data !== untouched;
    const path = String(sent.mock.lastCall?.[1]).replace(/\?.*/, "");
    if (!isRead || !findOperation(path)) continue;
    unanswered.add(name);
    // The first key contained in the path wins, so a longer key must stand before its own
    // beginning: "forum/post/meList" also contains "forum/post" and would get the wrong fields if
    // the two were swapped.
    const more = Object.entries(askedOf).find(([part]) => path.includes(part))?.[1];
    for (const visitor of visitors) {
      // Later spreads win: "dsfgame/getChessPage" is asked with platformCode "CQ9", not with the
      // general "BG".
      const params: Fields = { ...visitor.names, ...asked, ...more };
      try {
        // Undefined has no JSON text, and parsing it on the next line would throw, so it becomes
        // null.
        const data = visitor.ask(path, params, params.body) ?? null;
        answered.push({ name, ask, data: JSON.parse(JSON.stringify(data)) });
        if (!isEmpty(data)) unanswered.delete(name);
      } catch (error) {
        // A refusal is a proper reply, since some operations suit only one of the accounts.
        // Anything else thrown is a failure of the practice server and ends the setup.
        if (!(error instanceof Refusal)) throw error;
      }
    }
  }
}, 60_000);
afterAll(() => {
  vi.useRealTimers();
});

/** Where a value that was sent no longer stands in what was read. */
function lost(was: unknown, is: unknown, place = ""): string[] {
  if (was === null || was === undefined || was === "") return [];
  if (typeof was === "object") {
    // Walks the keys of what was sent, so fields that reading adds are not reported. Row indexes
    // stay out of the place, so rows losing the same value in the same field give one line.
    return Object.entries(was).flatMap(([key, value]) =>
      lost(value, (is as Fields | undefined)?.[key], `${place}.${Array.isArray(was) ? "" : key}`),
    );
  }
  // Compared as text, because reading may turn "5" into 5 or back; a flag is compared by what
  // `isOn` makes of the original.
  if (typeof is === "boolean" ? is === isOn(was) : String(is) === String(was)) return [];
  // A text that was read into an object is taken as JSON and compared part by part.
  if (typeof is === "object" && is && typeof was === "string")
    return lost(JSON.parse(was), is, place);
  return [`${place}: ${was} → ${is}`];
}

const withTexts = (data: unknown) =>
  JSON.parse(JSON.stringify(data), (_, value) => (typeof value === "number" ? `${value}` : value));

test("the practice server has something for every operation whose answer is read", () => {
  // Nobody writes in its chat. Any other that stands here needs its parameters above.
  expect([...unanswered]).toEqual(["ApiwxNotReadCount", "ApiqueryPageFriendApplyLog"]);
});

test.each([
  ["as it stands", (data: unknown) => data],
  ["with numbers as texts", withTexts],
])("nothing gets lost of an answer %s", async (_, sentAs) => {
  const gaps = new Set<string>();
  for (const { name, ask, data } of answered) {
    const read = await receive(ask, sentAs(data));
    // The comparison is with the collected data, not with the form sent: a 3 that went out as "3"
    // must still read as 3.
    for (const gap of lost(data, read?.data, name)) gaps.add(gap);
  }
  expect([...gaps]).toEqual([]);
});

test.each(Object.keys(damages) as Damage[])("%s in place of values stops nothing", async (kind) => {
  for (const { name, ask, data } of answered) {
    await receive(ask, damages[kind]);
    // Nothing read is checked here; the test fails when an operation throws or rejects. The third
    // argument rises from 1/30 to 15/30, and the text differs by round.
    for (let round = 1; round <= 15; round += 1) {
      await receive(ask, damaged(data, kind, round / 30, `${name} ${round}`));
    }
  }
});
