/*
 * Spoils the answers that the app gets, and checks that it neither repeats an order unasked, nor
 * hammers a server, nor falls over. Most failures are ordered from the practice server by path,
 * before the app opens or in the middle of a test; the lost order is spoilt in the browser
 * instead, after the server has taken it. Where waiting matters, the browser's clock is replaced
 * before the app starts, and its requests are counted.
 */
import type { Page } from "@playwright/test";
import { expect, openHome, openLoggedIn, test } from "./app";

const lottery = { lotteryCode: "WFSSC", lotteryTypeCode: "SSC", lotteryName: "五分时时彩" };
const bet = {
  playwayCode: "WXZXFS",
  betContent: "1|2|3|4|5",
  playwayCurrent: "直选复式",
  playwayGroupCurrent: "五星",
  betMultiplier: 1,
  unitAmount: 2,
  countTicket: 1,
  countAmount: 2,
  rpRate: 0,
};

/** Home with a link to each of these. */
const links = (...shown: [label: string, navigate: string, query?: object][]) => ({
  app_config: {
    recommend: {
      value: shown.map(([label, navigate, query]) => ({
        type: "link",
        img: "trend.png",
        label,
        navigate,
        query,
      })),
    },
  },
});
const open = (page: Page, label: string) =>
  page.getByTestId("recommended").getByText(label, { exact: true }).click();

test("an order whose answer was lost is not sent again unasked", async ({
  page,
  server,
  practice,
}) => {
  const { world } = practice;
  const period = 5 * 60_000;
  // With the clock 100 seconds into a period, the shift is 300 - 100 + 22 = 222 seconds, which
  // lands 22 seconds into the next one. So the period doesn't end while the order is under way.
  await server.control({
    // A period that has just begun.
    clockShift: period - (world.now() % period) + 22_000,
    config: links(["篮子", "LotteryOrderList", { ...lottery, betOrder: [bet] }]),
  });
  await openLoggedIn(page);
  await open(page, "篮子");
  await expect(page.getByTestId("lottery-header")).toContainText("8888.66");
  // The fetch carries the order to the server, which books it; the abort then lets the page see a
  // broken connection. An abort alone would test an order that never arrived.
  await page.route("**/lotteryorder/normalBet", async (route) => {
    await route.fetch();
    await route.abort();
  });
  await page.getByTestId("pay").click();
  await expect(page.getByTestId("toast")).toContainText("投注结果未知");
  // The stake of 2 is gone, 8888.66 - 2 = 8886.66, which shows that the order did arrive.
  await expect(page.getByTestId("lottery-header")).toContainText("8886.66");

  await page.getByTestId("pay").click();
  await expect(page.getByTestId("confirm-box")).toContainText("可能已经成功");
  await page.getByText("取消", { exact: true }).click();
  await expect(page.getByTestId("confirm-box")).toBeHidden();
  await expect(page.getByTestId("basket-row")).toHaveCount(1);
  // Read from the server itself, so a repeat that the page kept quiet about would count, too.
  expect(world.requests.filter(({ path }) => path.endsWith("normalBet"))).toHaveLength(1);
});

test("a hall whose periods can't be had offers another try", async ({ page, server }) => {
  const path = "lottery/getLotteryLatelyLpVo";
  await server.control({ paths: { [path]: { drop: true } } });
  await openHome(page);
  await page.getByTestId("tab-LotteryHall").click();
  const retry = page.getByTestId("retry").filter({ visible: true });
  await retry.waitFor();
  // Null takes the order for this path back. It has to come before the click, or the second try
  // would fail like the first.
  await server.control({ paths: { [path]: null } });
  await retry.click();
  await expect(page.getByTestId("hall-all").getByTestId("lottery-FFSSC")).toBeVisible();
});

test("a list that awaits draws asks no more under the notice of a closed platform", async ({
  page,
  server,
}) => {
  const path = "longqueue/list";
  const dragon = {
    ...lottery,
    playwayCode: "DXDS",
    playwayName: "总和大小单双",
    currentPeriodsNumber: "1",
    currentResult: "大",
    issueCount: 7,
    betOptions: [],
    nextPeriodsStartTime: "2020-01-01 00:00:00",
  };
  const data = { list: [dragon], totalCount: 1 };
  await server.control({
    paths: { [path]: { code: 12200, data } },
    config: links(["长龙", "Changlong"]),
  });
  // Has to come before the app opens, so that its timers are made on this clock. The clock runs on
  // by itself until it is told to jump.
  await page.clock.install();
  await openHome(page);
  let asked = 0;
  page.on("request", (request) => {
    if (request.url().endsWith(path)) asked += 1;
  });
  await open(page, "长龙");
  await expect.poll(() => asked).toBeGreaterThan(2);
  await server.control({ paths: { [path]: { code: 8911 } } });
  await expect(page.getByText("升级维护公告")).toBeVisible();
  // Counted anew once the notice stands: what was asked before it doesn't matter.
  asked = 0;
  await page.clock.runFor(10_000);
  expect(asked).toBe(0);
});

test("a page that follows a deposit asks again 20 seconds after a failure", async ({
  page,
  server,
}) => {
  const path = "recharge/getById";
  const query = { type: "recharge", recordId: 1 };
  await server.control({
    paths: { [path]: { code: 12200, data: { status: 1 } } },
    config: links(["充值进度", "WalletProgress", query]),
  });
  await page.clock.install();
  await openLoggedIn(page);
  await open(page, "充值进度");
  await expect(page.getByTestId("order-outcome")).toHaveText("未处理");
  let asked = 0;
  page.on("request", (request) => {
    if (request.url().includes(path)) asked += 1;
  });
  await server.control({ paths: { [path]: { code: 500, msg: "系统繁忙" } } });
  await page.clock.runFor(10_000);
  await expect(page.getByTestId("toast")).toContainText("系统繁忙");
  // The wait counts from the failure, which comes within the first 10 seconds. If it came at 5,
  // the next request is due at 25: not yet after 10 + 14 = 24 seconds, but before the 34 that the
  // last jump reaches.
  await page.clock.runFor(14_000);
  expect(asked).toBe(1);
  await page.clock.runFor(10_000);
  await expect.poll(() => asked).toBe(2);
});

/** What a broken server or something in between may send in place of a list or a record. */
for (const data of ["text", [null], { list: "text" }]) {
  test(`home and hall stand when every answer brings ${JSON.stringify(data)}`, async ({
    page,
    server,
  }) => {
    const paths = [
      "loopimg/list",
      "notice/getByScroll",
      "adminloopreward/getByPage",
      "dsfplatform/list",
      "lottery/list",
      "lottery/getLotteryLatelyLpVo",
      "memberuser/getLevelList",
    ];
    // The code is the one that goes with good data elsewhere here, so the app gets past its check
    // for errors and meets the wrong shape itself.
    await server.control({
      paths: Object.fromEntries(paths.map((path) => [path, { code: "12200", data }])),
    });
    await openHome(page);
    await expect(page.getByTestId("quick-entries")).toBeVisible();
    await page.getByTestId("tab-LotteryHall").click();
    await expect(page.getByText("暂无数据").first()).toBeVisible();
    await expect(page.getByTestId("error-page")).toHaveCount(0);
  });
}
