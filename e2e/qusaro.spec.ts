/*
 * Plays official bets from the first pick to the order that the server receives, in the skins
 * qusaro and losafa. Most tests call open and pick, then go one of three ways: straight to the
 * confirmation, through the basket, or through the chase sheet. The screen is checked on the way,
 * and sentTo shows in the end what was really sent. The clock is set before each test, ahead of
 * the page that will read it.
 */
import type { Page } from "@playwright/test";
import { type Control, expect, expectClearOfBar, sentTo, test, typeInto } from "./app";
import { openRoute, periodsBegun } from "./betRoute";

const lottery = { lotteryCode: "WFSSC", lotteryTypeCode: "SSC", lotteryName: "五分时时彩" };
test.beforeEach(async ({ server }) => {
  // Gives each test three times the usual time limit.
  test.slow();
  await server.control({ clockShift: periodsBegun() });
});

/** Opens official play in these clothes. */
async function open(page: Page, server: Control, query = lottery, skin = "qusaro") {
  await openRoute(page, server, "LotteryPurchase", query, skin);
  // The play content comes after the route has opened; a press before that would find no options.
  await page.getByTestId("play-content").waitFor();
}

/** Two bets on single places. */
async function pick(page: Page) {
  await page.getByTestId("group-DWD").click();
  await page.getByTestId("option-0-3").click();
  await page.getByTestId("option-1-4").click();
}

const toast = (page: Page) => page.getByTestId("toast");

test("a bet is sent as it was confirmed, once", async ({ page, server }) => {
  await open(page, server);
  await page.getByTestId("confirm-bets").click();
  await expect(page.getByTestId("tip")).toContainText("请输入金额");
  await pick(page);
  await page.getByTestId("unit-amount").fill("25");
  // The unit divides the amount by ten, so 25 becomes 2.5. With the multiple raised to 2 and two
  // bets, that is 2.5 × 2 × 2 = 10.
  await page.getByTestId("unit-10").click();
  await page.getByTestId("multiple+").click();
  await expect(page.getByTestId("totals")).toContainText("已选 2 注，共 10 元");
  await page.getByTestId("confirm-bets").click();
  await expect(page.getByTestId("bet-confirm")).toContainText("投注总金额：10元");
  // The double press must still make a single order, which the length of the list confirms below.
  await page.getByTestId("bet-order").dblclick();
  await expect(toast(page)).toContainText("投注成功");
  await expect(page.getByTestId("totals")).toHaveCount(0);
  await expect(page.getByTestId("confirm-bets")).toContainText("余额:8878.66");
  const orders = await sentTo(server, "normalBet");
  expect(orders).toHaveLength(1);
  expect(orders[0]?.orderDetailFormList).toMatchObject([
    { betContent: "3|4|||", unitAmount: 2.5, betMultiplier: 2, mode: 10, countAmount: 10 },
  ]);
});

test("lines of the basket are changed, thrown away and bet", async ({ page, server }) => {
  await open(page, server, lottery, "losafa");
  await page.getByTestId("unit-amount").fill("2");
  // Puts the digit 7 on the first three places, one line for each, so that the place tells later
  // which line is left.
  for (const place of [0, 1, 2]) {
    await page.getByTestId("group-DWD").click();
    await page.getByTestId(`option-${place}-7`).click();
    await page.getByTestId("add-to-basket").click();
  }
  await expect(page.getByTestId("basket-count")).toHaveText("3");
  await page.getByTestId("open-basket").click();
  const lines = page.getByTestId("basket-row");
  await lines.last().getByTestId("remove").click();
  await expect(lines).toHaveCount(2);
  // An earlier tap would count as a hasty finger's second one.
  await page.waitForTimeout(350);
  await lines.first().getByTestId("line-amount").focus();
  // As on a phone, where the press leaves the cursor in its place.
  await lines.first().getByTestId("remove").dispatchEvent("click");
  await expect(lines).toHaveCount(1);
  // The field that had the cursor is gone with its line. The 9 must not land in the line that
  // moved up, whose amount stays 2.
  await page.keyboard.type("9");
  await expect(lines.getByTestId("line-amount")).toHaveValue("2");
  await expectClearOfBar(page);
  const amount = lines.getByTestId("line-amount");
  await typeInto(amount, "1030");
  // Four steps left from the end of 1030 reach its start; Delete takes the 1 and the 2 goes in
  // there. The result is 2030 only if the field leaves the cursor alone while it is edited.
  for (const key of [...Array(4).fill("ArrowLeft"), "Delete", "2"]) await page.keyboard.press(key);
  await expect(amount).toHaveValue("2030");
  await amount.fill("");
  // With an empty amount nothing may be sent. The press is forced past Playwright's own checks,
  // and the single order at the end shows that it had no effect.
  await page.getByTestId("order-basket").click({ force: true });
  // As when a 0 is typed behind an amount of 30.5.
  await amount.fill("30.50");
  await lines.getByTestId("line-multiple+").click();
  // The amount counts as 30, without its decimals, and twice that is 60. Reading 30.50 as 3050
  // would show here.
  await expect(lines.getByTestId("line-cost")).toHaveText("60元");
  await page.getByTestId("order-basket").click();
  await expect(toast(page)).toContainText("投注成功");
  await expect(page.getByTestId("basket-count")).toHaveCount(0);
  const orders = await sentTo(server, "normalBet");
  // The last line was removed first and then the first one, so the 7 on the second place is what
  // remains.
  expect(orders.map((order) => order.orderDetailFormList)).toMatchObject([
    [{ betContent: "|7|||", unitAmount: 30, betMultiplier: 2, countAmount: 60 }],
  ]);
});

// Three bets of 1 are chased: two from pick and the typed 12. The picks of the first group must
// survive the change to the other. The multiples add up to 17, and 17 × 3 = 51.
test("picks are chased over the periods that the sheet shows", async ({ page, server }) => {
  // The server may still offer one that has just closed, and refuses an order for it.
  await page.route(/getCanChasePeriods/, async (route) => {
    const response = await route.fetch();
    const reply = await response.json();
    // The closed period is put in front, where it would be taken first if the app did not leave it
    // out.
    const data = [{ periodsNumber: "202601010001" }, ...reply.data];
    await route.fulfill({ response, json: { ...reply, data } });
  });
  await open(page, server);
  await page.getByTestId("unit-amount").fill("1");
  await pick(page);
  await page.getByTestId("group-RXE").click();
  await page.getByTestId("play-REZXDS").click();
  await page.getByTestId("entries").fill("12");
  await page.getByTestId("open-chase").click();
  const sheet = page.getByTestId("chase-sheet");
  await sheet.getByTestId("chase-5").click();
  // Every second period the multiple is tripled.
  await sheet.getByTestId("chase-interval").fill("2");
  await sheet.getByTestId("chase-factor").fill("3");
  // Multiples 1, 1, 3, 3, 9.
  await expect(sheet.getByTestId("pay-amount")).toContainText("共5期 , 共51元");
  await sheet.getByTestId("chase-details").click();
  // The third period has the multiple 3, which for three bets of 1 costs 9.
  await expect(sheet.getByTestId("chase-row").nth(2)).toHaveText(/9$/);
  await sheet.getByTestId("stop-after-win").click();
  await expectClearOfBar(page);
  await sheet.getByTestId("confirm-chase").click();
  await expect(toast(page)).toContainText("追号成功");
  await expect(page.getByTestId("totals")).toHaveCount(0);
  const [order] = await sentTo(server, "chaseBet");
  const periods = order?.chasePeriodsFormList as { chaseMultiplier: number }[];
  expect(periods.map(({ chaseMultiplier }) => chaseMultiplier)).toEqual([1, 1, 3, 3, 9]);
  expect(order?.isStop).toBe(1);
});

test("typed bets are read anew when their places change", async ({ page, server }) => {
  await open(page, server);
  await page.getByTestId("unit-amount").fill("2");
  await page.getByTestId("group-RXE").click();
  await page.getByTestId("play-REZXDS").click();
  // The single 5 is no complete bet for two places, so two of the three entries count.
  await page.getByTestId("entries").fill("12,34,5");
  await expect(page.getByTestId("totals")).toContainText("已选 2 注");
  await page.getByTestId("position-W").click();
  // A third place gives three pairs of places instead of one, and 3 pairs × 2 entries make 6 bets.
  await expect(page.getByTestId("totals")).toContainText("已选 6 注");
  // Going to another play and back must lose neither the ticked place nor the entries.
  await page.getByTestId("play-REZXFS").click();
  await page.getByTestId("play-REZXDS").click();
  await expect(page.getByTestId("position-W").getByTestId("ticked")).toBeVisible();
  await expect(page.getByTestId("totals")).toContainText("已选 6 注");
});

test("hundreds of typed bets leave the basket's fields in view", async ({ page, server }) => {
  await open(page, server);
  await page.getByTestId("unit-amount").fill("2");
  await page.getByTestId("play-WXZXDS").click();
  const entries = Array.from({ length: 200 }, (_, n) => 10_000 + n);
  await page.getByTestId("entries").fill(entries.join(","));
  await page.getByTestId("add-to-basket").click();
  await page.getByTestId("open-basket").click();
  // All 200 bets share one line of the basket, at 2 each. A second line would make this locator
  // ambiguous and fail the test.
  await expect(page.getByTestId("line-cost")).toHaveText("400元");
  await expect(page.getByTestId("line-cost")).toBeInViewport();
});

test("another lottery comes from the panel, and the basket goes", async ({ page, server }) => {
  await open(page, server);
  await page.getByTestId("unit-amount").fill("2");
  await pick(page);
  await page.getByTestId("add-to-basket").click();
  await page.getByTestId("switch-lottery").click();
  const panel = page.getByTestId("lotteries");
  // Choosing the lottery that is already open just closes the panel and keeps the basket. Only a
  // different one empties it.
  await panel.getByTestId("lottery-WFSSC").click();
  await expect(panel).toHaveCount(0);
  await expect(page.getByTestId("basket-count")).toHaveText("1");
  await page.getByTestId("switch-lottery").click();
  await panel.getByTestId("lottery-group-PK10").click();
  await expect(panel.getByTestId("lottery-WFSSC")).toHaveCount(0);
  await panel.getByTestId("lottery-FFPK10").click();
  await expect(page.getByTestId("bet-title")).toHaveText("一分赛车");
  await expect(toast(page)).toContainText("购彩篮已清空");
  await expect(page.getByTestId("basket-count")).toHaveCount(0);
  await expect(page.getByTestId("bet-type-official")).toBeVisible();
});

test("an index lottery shows its figures over the picks", async ({ page, server }) => {
  const index = { lotteryCode: "FFZS", lotteryTypeCode: "ZHISHU", lotteryName: "一分指数" };
  await open(page, server, index);
  await page.getByTestId("index-trend").click();
  await expect(page.getByTestId("index-overview")).toContainText(/冠军号：\d/);
  await page.getByTestId("index-tab-2").click();
  await expect(page.getByTestId("chart").locator("canvas")).toBeVisible();
  await page.getByTestId("close-drop").click();
  await expect(page.getByTestId("index-box")).toHaveCount(0);
  // Options are pressed after the figures have been closed, to see that the play below still
  // works.
  await page.getByTestId("option-0-3").click();
  await expect(page.getByTestId("totals")).toContainText("已选 1 注");
});
