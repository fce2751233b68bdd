import { afterEach, expect, test, vi } from "vitest";
import { amount, orNull, record, text } from "@/common/logic/shape";
import { isSuccess } from "../reply";
import type { Answer } from "../types";
import {
  APIgetLevelList,
  APIqueryPageLower,
  ApiActiveCenterApplyList,
  ApiActiveCentergetById,
  ApiForumList,
  ApigetAllLotteryList,
  ApigetbalanceincomerecordQueryPage,
  ApigetJackpot,
  ApigetLatelyDrawedPeriods,
  ApigetListRpBonus,
  ApigetLotteryListChase,
  ApigetPageconfig,
  ApigetRechargeMergeData,
  ApigetServerTime,
  ApigetUserBalance,
  ApiLogin,
  ApiMessagereadById,
  ApiMessagereadByIds,
  ApimathWrgdRechargeConfig,
  ApiProxyRp,
  ApiprizeWheelGetQuotaCount,
  ApiprizeWheelInfo,
  ApirechargeRgdTransfer,
  ApiUserInfo,
  ApiValidateAndCacheCardInfo,
  ApiwxNotReadCount,
  DeleteById,
  getMemRewardSeekBarVoListMap,
} from ".";
import { post } from "./operation";

const sent = vi.hoisted(() => vi.fn());
vi.mock("../client", () => ({
  HttpMethods: {
    POST: (...request: unknown[]) => sent("POST", ...request),
    GET: (...request: unknown[]) => sent("GET", ...request),
  },
}));
vi.mock("@/platform/settings", () => ({ settings: { cardLookupUrl: "" } }));
afterEach(() => {
  sent.mockClear();
  vi.useRealTimers();
});

const api = "/corvil/api/v1/";
const chosen = { lotteryTypeCode: "K3", lotteryCode: "a&b", playwayCodeList: ["X", "Y"] };
const account = { memberAccount: "a", password: "b" };

test.each<[string, () => unknown, unknown[]]>([
  ["plain", () => ApigetServerTime(), ["POST", {}, `${api}lottery/currentTime`]],
  [
    "a list as body",
    () => ApiMessagereadByIds([3]),
    ["POST", [3], `${api}websiteMessage/readByIds`],
  ],
  [
    "the chat service",
    () => ApiwxNotReadCount(),
    ["POST", {}, "/talmuk/api/v1/wxChat/notReadCount"],
  ],
  [
    "quiet",
    () => ApirechargeRgdTransfer({ amount: 5, wgdId: 1 }),
    ["POST", { amount: 5, wgdId: 1 }, `${api}recharge/rgdTransfer`, true],
  ],
  ["a loud login", () => ApiLogin(account), ["POST", account, `${api}memberuser/login`]],
  [
    "a quiet login",
    () => ApiLogin({ ...account, self: true }),
    ["POST", { ...account, self: true }, `${api}memberuser/login`, true],
  ],
  [
    "an encoded query beside the body",
    () => getMemRewardSeekBarVoListMap(chosen),
    [
      "POST",
      chosen,
      `${api}playwayreward/getMemRewardSeekBarVoListMap?lotteryTypeCode=K3&lotteryCode=a%26b&playwayCodeList=X%2CY&`,
    ],
  ],
  ["an empty query", () => ApiMessagereadById({}), ["POST", {}, `${api}websiteMessage/readById?`]],
  [
    "a query in place of the body, without what is absent",
    () => ApigetLotteryListChase({ orderId: 9, isQueryLower: undefined }),
    ["POST", {}, `${api}lotteryorder/listChase?orderId=9&`],
  ],
  [
    "a named query",
    () => DeleteById({ adminFeedbackId: 4 }),
    ["POST", { adminFeedbackId: 4 }, `${api}adminfeedback/deleteById?adminFeedbackId=4`],
  ],
  [
    "a named query of a GET",
    () => ApiActiveCentergetById({ activityId: 7 }),
    ["GET", { activityId: 7 }, `${api}memberactivity/getById?activityId=7`],
  ],
  [
    "the identifier itself",
    () => ApiprizeWheelInfo("1/2"),
    ["GET", {}, `${api}activityInfo/info/1%2F2`],
  ],
  [
    "the first identifier given",
    () => ApiprizeWheelGetQuotaCount({ activityId: 3, id: 4 }),
    ["GET", {}, `${api}activityQuota/getQuotaCount/3`],
  ],
  [
    "the second when the first is absent",
    () => ApiprizeWheelGetQuotaCount({ id: 4 }),
    ["GET", {}, `${api}activityQuota/getQuotaCount/4`],
  ],
  [
    "configuration keys",
    () => ApigetPageconfig(["k"]),
    ["POST", ["k"], `${api}pageconfig/listByKeys`],
  ],
  [
    "configuration keys of one set",
    () => ApigetPageconfig(["k"], "a b"),
    ["POST", ["k"], `${api}pageconfig/listByKeys?configName=a%20b`],
  ],
])("sends %s", (_name, call, request) => {
  call();
  expect(sent.mock.calls).toEqual([request]);
});

test("lists leave out what doesn't fit, and are empty where none comes", async () => {
  const row = record({ id: amount.needed });
  const answers = [
    null,
    "text",
    [{ id: 1 }, null, {}],
    { list: "text" },
    { list: [{}, { id: 2 }] },
  ];
  const read = async (ask: () => Promise<Answer<unknown>>) => {
    const results = [];
    for (const data of answers) {
      sent.mockResolvedValue({ code: "12200", data });
      results.push((await ask())?.data);
    }
    return results;
  };
  expect(await read(post("a").list(row))).toEqual([[], [], [{ id: 1 }], [], []]);
  const none = { list: [] };
  expect(await read(post("a").page(row))).toEqual([none, none, none, none, { list: [{ id: 2 }] }]);
});

test.each<[unknown, unknown]>([
  [{ list: [{ id: {} }, { id: 2 }], totalPage: "3" }, [{}, { id: 2 }]],
  [{ list: null, totalCount: 0 }, []],
  [{ list: null, totalCount: 4 }, undefined],
  [{ list: [{ id: 1 }, null] }, undefined],
  [{ list: "text" }, undefined],
  [null, undefined],
])("of %j the member's own records are %j", async (data, rows) => {
  sent.mockResolvedValue({ code: 12200, data });
  const answer = await post("a").ownPage(record({ id: amount }))();
  expect(answer?.data?.list).toEqual(rows);
  expect(isSuccess(answer)).toBe(rows !== undefined);
});

test("a booked order stays booked, whatever comes with it; what is needed is refused", async () => {
  const order = record({ orderNo: text });
  sent.mockResolvedValue({ code: 12200, data: "odd" });
  expect(await post("a").gives(order)()).toEqual({ code: 12200, data: {} });
  expect(isSuccess(await post("a").needs(order)())).toBe(false);
});

test.each([
  [null, null],
  [undefined, null],
  [{ most: "5" }, { most: "5" }],
  ["odd", undefined],
])("a right that comes as %j is %j, and none is no failure", async (data, right) => {
  sent.mockResolvedValue({ code: 12200, data });
  const answer = await post("a").needs(orNull(record({ most: amount })))();
  expect(answer?.data).toEqual(right);
  expect(isSuccess(answer)).toBe(right !== undefined);
});

test("an account that nobody can pay to is not offered", async () => {
  const card = { dueBankcardId: 1, cardNo: "6222", name: "李晴" };
  const coin = { dueVcAccountId: 2, coinType: "USDT", protocolName: "TRC20", address: "T1" };
  const rated = { ...coin, exchangeRate: "7.2" };
  const data = {
    dueBankcard: [
      { ...card, cardNo: null },
      { ...card, name: " " },
      { ...card, cardNo: 6222 },
    ],
    dueScAccount: [{ showAlias: "支付宝" }, { dueScAccountId: 3 }],
    dueVcAccount: [
      { ...rated, protocolName: "" },
      { ...rated, address: {} },
      coin,
      { ...rated, address: 77 },
    ],
    online: "odd",
  };
  sent.mockResolvedValue({ code: 12200, data });
  expect((await ApigetRechargeMergeData())?.data).toEqual({
    dueBankcard: [{ ...card, bankCode: "", bankName: "" }],
    dueScAccount: [{ dueScAccountId: 3 }],
    dueVcAccount: [{ ...rated, address: "77" }],
  });
});

test("what is only shown comes as it was sent, and what counts without separators", async () => {
  const read = async (ask: () => Promise<Answer<unknown>>, data: unknown) => {
    sent.mockResolvedValue({ code: 12200, data });
    return (await ask())?.data;
  };
  const same = async (ask: () => Promise<Answer<unknown>>, data: object) =>
    expect(await read(ask, data)).toMatchObject(data);
  await same(ApigetJackpot, { totalJackpotAmount: "1,234,567.50" });
  await same(APIgetLevelList, [{ levelId: 1, levelRechargeAmount: "5,000" }]);
  await same(ApiForumList, { list: [{ postId: 1, viewCount: "1.2万", likeCount: "1,026" }] });
  await same(ApiActiveCenterApplyList, { list: [{ approvalGiveMoney: "88元" }] });
  await same(APIqueryPageLower, { list: [{ memberId: 1, balance: "1,026.00" }] });
  await same(ApigetbalanceincomerecordQueryPage, { list: [{ incomeAmount: "1,026.00" }] });
  await same(ApigetListRpBonus, [{ rp: 7 }, { rp: 6.9, bonus: "1,950.00" }]);
  expect(await read(ApigetUserBalance, { balance: "1,026.00" })).toEqual({ balance: "1026.00" });
});

test("rebates by strategy type come as records or as lists, with none left out", async () => {
  const tables = { lottery: { 0: 0.4, vip: "7.5" }, chess: [5, null, "6"], sports: "odd" };
  sent.mockResolvedValue({ code: 12200, data: { proxyStrategyRpConf: tables } });
  expect((await ApiProxyRp())?.data?.proxyStrategyRpConf).toEqual({
    lottery: { 0: 0.4, vip: "7.5" },
    chess: { 0: 5, 1: 0, 2: "6" },
  });
});

test("periods come with the fields that screens rely on, or not at all", async () => {
  const odd = { periodsNumber: 202403051, drawingNumber: 7, autoCloseDate: ["2024-03-05"] };
  const lottery = { lotteryCode: "A", groupTag: 5, last: { drawingNumber: "1,2" }, current: odd };
  sent.mockResolvedValue({ code: "12200", data: [lottery, { last: odd }, "A"] });
  const period = { periodsNumber: "202403051", drawingNumber: "7" };
  expect((await ApigetAllLotteryList())?.data).toEqual([
    {
      lotteryCode: "A",
      lotteryName: "",
      lotteryTypeCode: "",
      groupTag: "5",
      current: { ...period, autoOpenDate: "", autoCloseDate: "", theoryDrawingDate: "" },
    },
  ]);
  sent.mockResolvedValue({ code: "12200", data: { list: [odd, { drawingNumber: "1" }] } });
  expect((await ApigetLatelyDrawedPeriods({ lotteryCode: "A" }))?.data?.list).toMatchObject([
    period,
  ]);
});

test("a member's record has texts where screens read texts", async () => {
  const data = { memberAccount: "anna88", mobile: 13800001234, headIcon: 4, nickName: {}, sex: 1 };
  sent.mockResolvedValue({ code: "12200", data });
  expect((await ApiUserInfo())?.data).toMatchObject({
    mobile: "13800001234",
    headIcon: "4",
    nickName: "",
    sex: 1,
  });
});

test("time-stamped requests carry the time of sending, whatever the caller gives", () => {
  vi.useFakeTimers({ now: 1234 });
  ApimathWrgdRechargeConfig({ t: 1, a: 2 });
  expect(sent).toHaveBeenCalledWith(
    "GET",
    { t: 1234, a: 2 },
    `${api}recharge/mathWrgdRechargeConfig`,
  );
});

test("no card number leaves while no lookup service is set", async () => {
  expect(await ApiValidateAndCacheCardInfo({ cardNo: "6222", cardBinCheck: true })).toBeUndefined();
  expect(sent).not.toHaveBeenCalled();
});
