/*
 * Checks the lottery catalogue and the polling of latest periods through the real store, with
 * scripted answers. The first part loads three lotteries, built to differ in type, order, play
 * kind and group tags, and reads them back as lists and sections. The second runs on fake timers
 * and counts requests to show when polling starts, is shared and stops. The counters and the poll
 * belong to their module and live on between tests, so a hold that is not released would go on
 * asking in the next one.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { setAppConfig } from "../app/state";
import { getConfig } from "../config/defaults";
import { dispatch, store } from "../index";
import { answer, later, ok, sentTo, startPlatform } from "../testing/platform";
import { getLotteryGroup, getLotteryListByGroupName } from "./lists";
import { getAllLotteryList, getLotteryList, holdLatestPeriods } from "./operations";

vi.mock("@/platform/storage", () => import("../testing/phone"));
vi.mock("@/platform/deviceInfo", () => import("../testing/phone"));
vi.mock("@/platform/appState", () => import("../testing/phone"));
vi.mock("@/platform/push", () => import("../testing/phone"));
vi.mock("@/common/overlay/RT", () => import("../testing/phone"));

const lottery = (
  lotteryCode: string,
  lotteryTypeCode: string,
  orderNum: number | string | undefined,
  fields: object = {},
) => ({ lotteryCode, lotteryTypeCode, lotteryName: lotteryCode, orderNum, ...fields });

/**
 * Given out of order, with positions as number and as text. By number, 1, 2, "10" gives B, A, C;
 * compared as text, "10" would come before "2". The tags ",5,,7," contain empty parts to be
 * skipped, and "57" must match neither 5 nor 7.
 */
const catalogue = [
  lottery("A", "X", 2, {
    lotteryTypeOrderNum: 1,
    supportPlayway: "2",
    isHot: "1",
    groupTag: ",5,,7,",
  }),
  lottery("C", "Y", "10", { lotteryTypeOrderNum: 2, supportPlayway: 3, groupTag: "57" }),
  lottery("B", "X", 1, { lotteryTypeOrderNum: 1, supportPlayway: "1" }),
];
const codes = (list: readonly { lotteryCode?: string }[]) =>
  list.map(({ lotteryCode }) => lotteryCode).join("");

/**
 * "0" makes sections by lottery type, "1" by the operator's groups.
 */
const groupMode = (lotteryGroupMode: string) => {
  const config = getConfig();
  config.lotteryHall.configValue.lotteryGroupMode = lotteryGroupMode;
  dispatch(setAppConfig(config));
};

beforeEach(() => {
  startPlatform();
  answer("lottery/list", ok(catalogue));
  // No lottery carries the tag 9, so that group stays empty.
  answer(
    "lottery/getAllGroup",
    ok([
      { id: 7, lotteryGroupName: "热" },
      { id: 9, lotteryGroupName: "空" },
    ]),
  );
  groupMode("0");
});

describe("the catalogue of lotteries", () => {
  it("is ordered, and sorted out by type and play kind", async () => {
    // Two calls at once: the count of one request below covers both of them and the later call.
    const [list] = await Promise.all([dispatch(getLotteryList(true)), dispatch(getLotteryList())]);
    const { Lottery } = store.getState();
    expect(codes(list)).toBe("BAC");
    // Each type is represented by its first lottery in the sorted list: B for X, C for Y.
    expect(codes(Lottery.lotteryTypeSet)).toBe("BC");
    expect(codes(Lottery.lotteryOfficialType)).toBe("BC");
    expect(codes(Lottery.lotteryCreditType)).toBe("AC");
    // While sections go by type, the groups are not asked for.
    expect(sentTo("lottery/getAllGroup")).toHaveLength(0);

    // `toBe` demands the very array in the store, not an equal copy.
    expect(await dispatch(getLotteryList())).toBe(Lottery.lotteryList);
    expect(sentTo("lottery/list")).toHaveLength(1);
  });

  it("stands in sections by type or by the operator's groups", async () => {
    await dispatch(getLotteryList(true));
    const sections = () =>
      getLotteryGroup(2).map(({ key, lotteryList }) => `${key}:${codes(lotteryList)}`);
    // Filter 2 removes A, which offers only that play kind; C, with 3, stays.
    expect(sections()).toEqual(["X:B", "Y:C"]);
    // "all" is answered before the filter is looked at, so B and C stay although they are not hot.
    expect(codes(getLotteryListByGroupName({ key: "all" }, catalogue, "isHot"))).toBe("BAC");
    expect(codes(getLotteryListByGroupName({ lotteryTypeCode: "X" }, catalogue, "isHot"))).toBe(
      "A",
    );

    groupMode("1");
    // The groups were not fetched in the other mode, so the catalogue is loaded anew.
    await dispatch(getLotteryList(true));
    expect(getLotteryGroup().map(({ key, lotteryList }) => `${key}:${codes(lotteryList)}`)).toEqual(
      ["热7:A", "空9:"],
    );
    // The id is a number and the tags are texts; only A matches, through its "5".
    expect(getLotteryListByGroupName({ id: 5 }, catalogue)).toHaveLength(1);
  });

  it("puts lotteries without a usable position last, in the order given", () => {
    const list = [lottery("N", "X", undefined), lottery("T", "X", "x"), lottery("F", "X", 3)];
    // F has the only numeric position. N and T have none that counts and keep their order.
    expect(codes(getLotteryListByGroupName({ key: "all" }, list))).toBe("FNT");
  });
});

describe("latest periods", () => {
  const path = "lottery/getLotteryLatelyLpVo";
  const period = { periodsNumber: "1" };
  const asked = () => sentTo(path).length;

  beforeEach(() => {
    // This has to come before any hold, so that the poll's timers are the fake ones.
    vi.useFakeTimers();
    answer(path, ok([{ lotteryCode: "A", last: period }]));
  });
  afterEach(() => {
    vi.useRealTimers();
  });

  it("are refreshed as long as one screen holds them", async () => {
    const releaseHome = holdLatestPeriods();
    const releaseHall = holdLatestPeriods();
    await vi.advanceTimersByTimeAsync(15_000);
    // Each of the two holds asks at once, and after 15 seconds they share one further request: 2 +
    // 1.
    expect(asked()).toBe(3);
    releaseHome();
    // The second release must not count, or it would end the hold of the other screen.
    releaseHome();
    await vi.advanceTimersByTimeAsync(15_000);
    expect(asked()).toBe(4);
    releaseHall();
    await vi.advanceTimersByTimeAsync(60_000);
    expect(asked()).toBe(4);
  });

  it("stop when the screen leaves before the first answer", async () => {
    const give = later(path);
    // Released at once, while the first request is still open; its late answer must not start the
    // rhythm.
    holdLatestPeriods()();
    give(ok([]));
    await vi.advanceTimersByTimeAsync(30_000);
    expect(asked()).toBe(1);
  });

  it.each([10008, 401])("are asked for no faster where the server answers %i", async (code) => {
    answer(path, { code });
    const release = holdLatestPeriods();
    await vi.advanceTimersByTimeAsync(60_000);
    // One request at the start and one for each 15 seconds of the minute: 1 + 4. A failure neither
    // speeds up nor stops the poll.
    expect(asked()).toBe(5);
    release();
  });

  it("stay the same records where a refresh changes nothing", async () => {
    const held = () => store.getState().Lottery.lotteryLatelyLpVo;
    answer(
      path,
      ok([
        { lotteryCode: "A", last: period },
        { lotteryCode: "B", last: period },
      ]),
    );
    await dispatch(getAllLotteryList());
    const before = held();
    await dispatch(getAllLotteryList());
    // With nothing changed even the array is the same one, so a selector sees no new value.
    expect(held()).toBe(before);

    answer(
      path,
      ok([
        { lotteryCode: "A", last: period },
        { lotteryCode: "B", current: period },
      ]),
    );
    await dispatch(getAllLotteryList());
    // Only B has changed, from "last" to "current"; A keeps its record inside the new array.
    expect(held()[0]).toBe(before[0]);
    expect(held()[1]?.status).toBe("current");
  });

  it("never go back to an older answer", async () => {
    const giveFirst = later(path);
    const first = dispatch(getAllLotteryList());
    await vi.waitFor(() => expect(asked()).toBe(1));
    answer(path, ok([{ lotteryCode: "A", current: period, next: period }, { lotteryCode: "B" }]));
    await dispatch(getAllLotteryList());
    // The first call's turn is lower than the one already stored, so its list is dropped.
    // Otherwise A would fall back to "last" and B would vanish.
    giveFirst(ok([{ lotteryCode: "A", last: period }]));
    await first;
    const { lotteryLatelyLpVo } = store.getState().Lottery;
    // A has both periods and `current` wins over `next`; B has none, which gives the empty text.
    expect(lotteryLatelyLpVo.map(({ status }) => status)).toEqual(["current", ""]);
  });
});
