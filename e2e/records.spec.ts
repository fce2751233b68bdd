/*
 * Checks the list of past draws of a lottery that is drawn each minute: loading further pages,
 * filtering by number and filtering by day. Every test starts with the first page of 20 records on
 * the screen, and scrolling to the last one asks for the next page. Replies that fail or are held
 * back are set up after the first page, so that they hit the second.
 */
import type { Route } from "@playwright/test";
import { expect, openHome, test } from "./app";
import { openFromSideMenu, sideMenu } from "./sideMenu";

const path = "lotteryperiods/queryHisPeriodsPage";
const menu = sideMenu({
  label: "快三历史",
  navigate: "OpenRecords",
  query: { lotteryCode: "FFK3", lotteryTypeCode: "K3", lotteryName: "一分快三" },
});

test.beforeEach(async ({ page, server }) => {
  // Just after a draw, so that none falls between two pages.
  await server.control({ config: menu, clockShift: 6_000 - (Date.now() % 60_000) });
  await openHome(page);
  await openFromSideMenu(page, "快三历史");
  await expect(page.getByTestId("record")).toHaveCount(20);
});

test("a second page that fails is loaded again", async ({ page, server }) => {
  await server.control({ paths: { [path]: { code: 500, msg: "系统繁忙", times: 1 } } });
  await page.getByTestId("record").last().scrollIntoViewIfNeeded();
  await page.getByText("加载失败，点击重试").click();
  await expect(page.getByTestId("record")).toHaveCount(40);
});

test("a new filter drops the page that is still under way", async ({ page }) => {
  const records = page.getByTestId("record");
  const third = (await records.nth(2).textContent())?.match(/第(\d+)期/)?.[1] ?? "";
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    // The promise runs this at once, so release is the real function before anything can call it.
    release = resolve;
  });
  const held = async (route: Route) => {
    await released;
    await route.continue();
  };
  // Only the next request is held. The one for the filter must pass freely while the older one
  // waits.
  await page.route(`**/${path}`, held, { times: 1 });
  await records.last().scrollIntoViewIfNeeded();
  await expect(page.getByText("加载中···")).toBeVisible();

  await page.getByTestId("show-search").click();
  await page.getByTestId("period-number").fill(third);
  await page.getByText("确定").click();
  await expect(records).toHaveCount(1);
  // The filtered reply has already come, so the next response is the held one. The wait starts
  // before the release, or it could miss it.
  const late = page.waitForResponse((answer) => answer.url().endsWith(path));
  release();
  await late;
  await expect(page.getByText("没有更多的数据了")).toBeVisible();
  // Had the late page been added to the filtered list, there would be more than one record.
  await expect(records).toHaveCount(1);
  await expect(records).toContainText(`第${third}期`);
});

test("draws of one day are found by the date wheel", async ({ page }) => {
  await page.getByTestId("show-search").click();
  await page.getByTestId("draw-date").click();
  // By the page's clock: the machine's may stand in another year.
  const year = await page.evaluate(() => new Date().getFullYear());
  // A day of last year is surely over, so its draws are complete up to the last minute.
  await page.getByText(`${year - 1}年`).click();
  await page.getByText("确认", { exact: true }).click();
  await expect(page.getByTestId("draw-date")).not.toContainText("不限");
  const date = (await page.getByTestId("draw-date").textContent())?.match(/\d{4}-\d\d-\d\d/)?.[0];
  await page.getByText("确定").click();
  // The latest draws stand on top, and the second row is the one of 23:59.
  await expect(page.getByTestId("record").nth(1)).toContainText(`${date} 23:59`);
});
