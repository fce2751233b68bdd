/*
 * Walks through betting in the "balove" skin, from picks and chips to the order that reaches the
 * server. Each test opens a bet page for a lottery, presses what a member would, and compares the
 * amounts on the screen with the forms that the server has received. The clock is shifted before
 * each test, so this has to happen before a page is opened.
 */
import type { Page } from "@playwright/test";
import { type Control, expect, expectClearOfBar, sentTo, test } from "./app";
import { openRoute, periodsBegun } from "./betRoute";
import { dragSideways } from "./dragSideways";

const ssc = { lotteryCode: "WFSSC", lotteryTypeCode: "SSC", lotteryName: "五分时时彩" };

test.beforeEach(async ({ server }) => {
  test.slow();
  await server.control({ clockShift: periodsBegun() });
});

async function open(page: Page, server: Control, route = "LotteryPurchase") {
  await openRoute(page, server, route, ssc, "balove");
  await page.getByTestId("play-content").waitFor();
}

/**
 * Cuts off what floating point adds, and drops zeros at the end: a rebate of 1.5 gives 19.6 - 0.3,
 * looked for as "19.3" and not "19.3000".
 */
const round = (odds: number) => Number(odds.toFixed(4));
const toast = (page: Page) => page.getByTestId("toast");
const amount = (page: Page) => page.getByTestId("unit-amount");

test("a chip is the amount of every bet, and takes the place of the one before", async ({
  page,
  server,
}) => {
  await open(page, server);
  // Pressed with nothing picked, and further down with picks but no amount: each lack has a
  // message of its own.
  await page.getByTestId("confirm-bets").click();
  await expect(toast(page)).toContainText("请选择玩法");
  await page.getByTestId("group-DWD").click();
  await page.getByTestId("option-0-3").click();
  await page.getByTestId("option-1-4").click();
  await expect(page.getByTestId("totals")).toHaveText("已选中 2注");

  await page.getByTestId("chips").click();
  await expectClearOfBar(page);
  await page.getByTestId("chip-5000").click();
  await expect(amount(page)).toHaveValue("5000");
  await page.getByTestId("chip-clear").click();
  await page.getByTestId("confirm-bets").click();
  // An earlier message may still stand, so the newest is the last one.
  await expect(toast(page).last()).toContainText("请输入金额");
  await page.getByTestId("chip-50").click();
  await page.getByTestId("confirm-bets").click();
  await expect(page.getByTestId("bet-settings").getByTestId("total-amount")).toContainText("100");
  // Two quick presses must make one order: the list below has to match in length, too, so a second
  // order would fail it.
  await page.getByTestId("bet-order").dblclick();
  await expect(toast(page).last()).toContainText("购买成功");
  const orders = await sentTo(server, "normalBet");
  // One digit in each of the first two of five places makes two bets, and 2 x 50 = 100. The 5000
  // chosen before has left no trace.
  expect(orders.map((order) => order.orderDetailFormList)).toMatchObject([
    [{ betContent: "3|4|||", unitAmount: 50, betMultiplier: 1, countAmount: 100 }],
  ]);
  await expect(page.getByTestId("totals")).toHaveText("已选中 0注");
});

test("picks with an amount are chased; a reset leaves neither", async ({ page, server }) => {
  await open(page, server);
  await page.getByTestId("group-DWD").click();
  await page.getByTestId("option-0-3").click();
  await amount(page).fill("7");
  await page.getByTestId("reset").click();
  await expect(amount(page)).toHaveValue("0");
  await expect(page.getByTestId("totals")).toHaveText("已选中 0注");

  await page.getByTestId("option-1-4").click();
  await amount(page).fill("2");
  // Of what the settings leave, the money unit holds for the chase, too: it stands beside the amount.
  await page.getByTestId("confirm-bets").click();
  await page.getByTestId("unit-10").click();
  await page.getByTestId("multiple").fill("5");
  await dragSideways(page, page.getByTestId("rebate"), -40);
  const settings = page.getByTestId("bet-settings");
  // Waits until the drag has taken effect, because the text below is read once and not tried
  // again.
  await expect(settings).not.toContainText("返水：0%");
  // Reads the number after the label and stops at the percent sign. Each percent of rebate lowers
  // the odds by 0.2.
  const taken = Number.parseFloat((await settings.innerText()).split("返水：")[1] ?? "");
  await expect(page.getByTestId("odds-line")).toContainText(String(round(19.6 - 0.2 * taken)));
  await page.getByTestId("bet-cancel").click();
  await expect(page.getByTestId("amount-unit")).toHaveText("角");
  await page.getByTestId("open-chase").click();
  const sheet = page.getByTestId("chase-sheet");
  await sheet.getByTestId("chase-5").click();
  await sheet.getByText("中奖即停").click();
  // An amount of 2 in tenths of a yuan is 0.20 for a period, and five periods make 1 yuan. Had the
  // multiple of 5 been kept from the cancelled settings, it would be 5 yuan.
  await expect(sheet.getByTestId("pay-amount")).toContainText("共5期 , 共1元");
  await expectClearOfBar(page);
  await sheet.getByTestId("confirm-chase").click();
  await expect(toast(page)).toContainText("追号成功");
  const [order] = await sentTo(server, "chaseBet");
  expect(order?.chasePeriodsFormList).toHaveLength(5);
  expect(order?.isStop).toBe(1);
  // The multiplier of 1 and the rebate of 0 show that the cancelled settings were dropped, while
  // 0.2 shows that the money unit was kept.
  expect(order?.orderDetailFormList).toMatchObject([
    { betContent: "|4|||", unitAmount: 0.2, betMultiplier: 1, rpRate: 0 },
  ]);
  await expect(page.getByTestId("totals")).toHaveText("已选中 0注");
});

test("credit bets cost what the operator's chip says", async ({ page, server }) => {
  await open(page, server, "LotteryCredit");
  await page.getByTestId("confirm-bets").click();
  await expect(toast(page)).toContainText("请选择玩法");
  await page.getByTestId("group-WW").click();
  await page.getByTestId("option-WW-大").click();
  await page.getByTestId("chips").click();
  await expect(page.getByTestId("chip-2000")).toHaveText("2k");
  await page.getByTestId("chip-20").click();
  await page.getByTestId("confirm-bets").click();
  await page.getByTestId("send-order").click();
  // No message is awaited here, so the order may still be on its way when the click returns.
  await expect.poll(() => sentTo(server, "normalBet")).toHaveLength(1);
  const [order] = await sentTo(server, "normalBet");
  // On this page the amount travels as text, unlike the number 50 in the order above, and the
  // comparison tells the two apart.
  expect(order?.orderDetailFormList).toMatchObject([{ betContent: "大", unitAmount: "20" }]);
  await expect(page.getByTestId("picked")).toHaveCount(0);
});

test("in a row that can be dragged, a double click is two presses", async ({ page, server }) => {
  const markSix = { lotteryCode: "WFLHC", lotteryTypeCode: "LHC", lotteryName: "五分六合彩" };
  await openRoute(page, server, "LotteryCredit", markSix, "balove");
  const sign = page.getByTestId("zodiac-牛");
  await sign.click();
  // One sign stands for four numbers. Two presses take them off and put them on again, so four
  // remain; if one press were lost, none would.
  await expect(page.getByTestId("picked")).toHaveCount(4);
  // Held as people do: only then is a press lost that also marks text.
  await sign.click({ clickCount: 2, delay: 70 });
  await expect(page.getByTestId("picked")).toHaveCount(4);
});

test("without any draws the time left and the basket are still there", async ({ page, server }) => {
  // Ordered before the page opens, so that it never has a draw to show.
  await server.control({
    paths: { queryHisPeriodsPage: { code: "12200", data: { list: [] } } },
  });
  await open(page, server);
  await expect(page.getByTestId("recent-draws")).toHaveCount(0);
  await expect(page.getByTestId("lottery-header")).toContainText("截止还有");
  await page.getByTestId("random-bet").click();
  await expect(page.getByTestId("pay-count")).toContainText("1注");
  // The page that was left may still be in the document with a back button of its own; the last
  // one belongs to the page on top.
  await page.getByTestId("back").last().click();
  await page.getByTestId("open-basket").click();
  await expect(page.getByTestId("pay-count")).toContainText("1注");
});
