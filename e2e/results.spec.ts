/*
 * Checks the screens that show draws, and the way from a bet screen to them and to the rules. New
 * draws come from shifting the server's clock, not from waiting: a test notes a period with
 * `periodIn`, moves the clock, and compares what the page shows then.
 */
import type { Page } from "@playwright/test";
import { expect, expectClearOfBar, openHome, openLoggedIn, test, toNoon } from "./app";
import { periodsBegun } from "./betRoute";
import { openFromSideMenu, sideMenu } from "./sideMenu";

const tab = (screen: string, label: string) => ({ screen, label, isEnable: "1" });
/**
 * The screen names return in the test IDs of the bar, such as `tab-Trend`.
 */
const tabs = {
  app_config: {
    bottomTabs: {
      value: [tab("IndexPage", "首页"), tab("Openlobby", "开奖"), tab("Trend", "走势")],
    },
  },
};
const minute = 60_000;

/**
 * Waits for the first text with 20 and ten more digits, and returns its first run of digits:
 * "第202401010123期" gives "202401010123".
 */
const periodIn = async (page: Page, testId: string) =>
  (
    await page
      .getByTestId(testId)
      .getByText(/20\d{10}/)
      .first()
      .textContent()
  )?.match(/\d+/)?.[0];

test("results refresh while they are in view, and lead to the earlier draws", async ({
  page,
  server,
}) => {
  const begun = periodsBegun();
  await server.control({
    config: tabs,
    clockShift: begun,
    paths: { "lottery/getNewestDrawedPeriods": { code: 500, msg: "系统繁忙", times: 1 } },
  });
  await openHome(page);
  await page.getByTestId("tab-Openlobby").click();
  // The one spoiled answer leaves a retry button, and the next request succeeds.
  await page.getByTestId("retry").click();
  const row = page.getByTestId("results-all").getByTestId("lottery-SFSSC");
  await expect(row).toContainText("和值");
  await expect(page.getByTestId("page-tab-K3")).toHaveText("快三");

  const before = await periodIn(page, "lottery-SFSSC");
  await server.control({ clockShift: begun + 30 * minute });
  // Nothing is pressed between the shift and this check, so the row has to refresh by itself.
  await expect(row).not.toContainText(`第${before}期`);
  await row.click();
  // `nth` counts from 0, so ten newer draws stand above the old one: one for every 3 of the 30
  // minutes.
  await expect(page.getByTestId("record").nth(10)).toContainText(`第${before}期`);
});

test("a trend shows the newest draws of each lottery and position", async ({ page, server }) => {
  const noon = toNoon();
  await server.control({ config: tabs, clockShift: noon });
  await openHome(page);
  await page.getByTestId("tab-Trend").click();
  const before = await periodIn(page, "trend");
  await page.getByTestId("tab-IndexPage").click();
  // The clock moves while the home is in view, so the trend has to ask again when it is reopened.
  // An hour brings three periods, and adding 3 to the number works because the numbers run on
  // without a gap here.
  await server.control({ clockShift: noon + 60 * minute });
  await page.getByTestId("tab-Trend").click();
  await expect.poll(() => periodIn(page, "trend")).toBe(String(Number(before) + 3));

  // Starts listening before the lottery is picked; afterwards the answer might already have
  // passed.
  const answer = page.waitForResponse(/queryHisPeriodsPage/);
  await page.getByTestId("choose-lottery").click();
  await expectClearOfBar(page);
  await page.getByTestId("lottery-picker").getByText("五分双色球").click();
  const { list } = (await (await answer).json()).data;
  await page.getByText("第七球走势").click();
  // Index 6 is the seventh ball, the one whose trend was just opened. `Number` drops a leading
  // zero, so "07" is looked for as 7.
  const blue = Number(list[0].drawingNumber.split(",")[6]);
  // The newest period misses every number but the drawn one.
  const newest = page.getByTestId("trend").getByTestId("trend-row").first();
  await expect(newest).toContainText(list[0].periodsNumber);
  await expect(newest.getByTestId("drawn")).toHaveText(String(blue));

  await page.getByTestId("set-trend").click();
  await page.getByText("近100期").click();
  await page.getByTestId("trend-statistics").click();
  await expect(page.getByText("出现次数")).toBeVisible();
  await page.getByText("确定").click();
  await expect(page.getByText("出现次数")).toHaveCount(0);
});

test("a bet screen leads to the operator's pages and back, and to the rules in its words", async ({
  page,
  server,
}) => {
  const lottery = { lotteryCode: "JSK3", lotteryTypeCode: "K3", lotteryName: "江苏快三" };
  const menu = sideMenu({ label: "去快三", navigate: "LotteryPurchase", query: lottery });
  const lotteryDropMenu = [
    { label: "大厅", type: "link", navigate: "Openlobby" },
    { label: "说明", type: "guide" },
  ];
  // Spreading the menu's own `app_config` keeps its header and side menu, without which the bet
  // screen couldn't be opened below.
  const app_config = { ...menu.app_config, lotteryDropMenu };
  await server.control({ config: { app_config, app_my_config: { k3DA: { name: "高" } } } });
  await openLoggedIn(page);
  await openFromSideMenu(page, "去快三");
  await page.getByTestId("bet-help").click();
  await page.getByTestId("help-link").click();
  await page.getByTestId("results-all").waitFor();
  // Screens underneath may stay in the page with their own back buttons, hence the last visible
  // one.
  await page.getByTestId("back").filter({ visible: true }).last().click();

  await page.getByTestId("bet-help").click();
  await page.getByTestId("help-guide").click();
  await expect(page.getByText("快三玩法", { exact: true })).toBeVisible();
  const guide = page.frameLocator("iframe");
  // The operator's word 高 must replace the usual one in the rule and in its example alike.
  await expect(guide.getByText("选高，开出255为高，中奖。")).toBeVisible();
});
