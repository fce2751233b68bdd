/*
 * Plays through the lottery bet screens: picking numbers, gathering them in a basket or sending
 * them straight from the confirmation card, and what becomes of them when odds, period or lottery
 * change on the way. Before each test the practice clock is shifted to the value from
 * periodsBegun, and the test of a closing period counts on from there. open and press bring the
 * page into a state, server.control delays or replaces answers, and sentLines or sentTo shows
 * whether the order matches what the screen promised.
 */
import type { Page } from "@playwright/test";
import { type Control, expect, expectClearOfBar, leaveAndReturn, sentTo, test } from "./app";
import { openRoute, periodsBegun } from "./betRoute";

const begun = periodsBegun();
const minute = 60_000;

test.beforeEach(async ({ server }) => {
  test.slow();
  await server.control({ clockShift: begun });
});

const lotteries = {
  WFSSC: { lotteryCode: "WFSSC", lotteryTypeCode: "SSC", lotteryName: "五分时时彩" },
  WFLHC: { lotteryCode: "WFLHC", lotteryTypeCode: "LHC", lotteryName: "五分六合彩" },
  JSK3: { lotteryCode: "JSK3", lotteryTypeCode: "K3", lotteryName: "江苏快三" },
};

async function open(page: Page, server: Control, code: keyof typeof lotteries) {
  await openRoute(page, server, "LotteryPurchase", lotteries[code], "veloqu");
  await page.getByTestId("play-content").waitFor();
}

/**
 * Clicks one after the other. Each click waits for its element, so one call can lead across
 * several panels; an id that matches two elements fails.
 */
const press = async (page: Page, ...testIds: string[]) => {
  for (const testId of testIds) await page.getByTestId(testId).click();
};
const toast = (page: Page) => page.getByTestId("toast");
const booked = (page: Page) => page.getByTestId("booked");

/** The lines of the only order, as the server got them. */
async function sentLines(server: Control) {
  // Polls until exactly one order is listed, so the order read next exists; a test that sends
  // none, or already has two, fails here.
  await expect.poll(() => sentTo(server, "normalBet")).toHaveLength(1);
  const [order] = await sentTo(server, "normalBet");
  return order?.orderDetailFormList as Record<string, unknown>[];
}

test("official bets are gathered in the basket, which holds one play, and chased", async ({
  page,
  server,
}) => {
  await open(page, server, "WFSSC");
  await press(page, "bet-title", "group-DWD");
  await press(page, "option-0-3", "option-1-4", "multiple");
  // Leaves the multiple empty, which counts as one: 2 bets at 2 yuan are 4. Typing 2 doubles that
  // to 8.
  await page.keyboard.press("Backspace");
  await expect(page.getByTestId("totals")).toHaveText("共2注，4元");
  await page.keyboard.type("2");
  await expect(page.getByTestId("totals")).toHaveText("共2注，8元");
  await press(page, "add-to-basket");
  await expect(page.getByTestId("picked")).toHaveCount(0);
  // The multiple stays at 2 for the next pick: one bet makes 4 yuan, which with the 8 before gives
  // the 12 for each period.
  await press(page, "option-2-5", "add-to-basket");
  await expect(page.getByTestId("basket-count")).toHaveText("2");
  await expectClearOfBar(page);

  await press(page, "open-basket", "random-5");
  const rows = page.getByTestId("basket-row");
  await expect(rows).toHaveCount(7);
  // Five random rows follow the two picked by hand, so the third row is removed five times, from 7
  // rows down to 2. A double tap may take only one, or the count would skip a step.
  for (let left = 6; left >= 2; left -= 1) {
    // The second tap finds the next row under the finger.
    await rows.nth(2).getByTestId("remove").dblclick();
    await expect(rows).toHaveCount(left);
    // Sets the double taps apart, so that the next one counts as new.
    await page.waitForTimeout(350);
  }
  await expect(rows.first()).toContainText("3,4,-,-,-");
  await press(page, "chase");
  await page.getByTestId("chase-multiple").fill("99999");
  await expect(page.getByTestId("chase-multiple")).toHaveValue("10000");
  await page.getByTestId("chase-multiple").fill("2");
  await press(page, "chase-periods");
  await page.keyboard.press("Backspace");
  await page.keyboard.type("3");
  // 12 yuan for each period, twice.
  await expect(page.getByTestId("pay-amount")).toHaveText("方案3注,72元");
  await expectClearOfBar(page);
  await press(page, "stop-after-win", "order-basket");
  await expect(page.getByTestId("total-amount")).toHaveText("投注金额：72元");
  await page.getByTestId("bet-order").dblclick();
  await expect(booked(page)).toContainText("投注成功");
  await page.getByText("确定", { exact: true }).click();
  await expect(page.getByTestId("basket-count")).toHaveCount(0);
  const orders = await sentTo(server, "chaseBet");
  expect(orders).toHaveLength(1);
  // Three periods at twice the stake: 12 × 3 × 2 is the 72 yuan shown. The content has five places
  // parted by bars, so empty places still need theirs.
  expect(orders[0]).toMatchObject({
    isStop: 1,
    chasePeriodsFormList: ["2", "2", "2"].map((chaseMultiplier) => ({ chaseMultiplier })),
    orderDetailFormList: [{ betContent: "3|4|||" }, { betContent: "||5||" }],
  });

  // A play of another group can't share the basket, so choosing it throws the bet out; the count
  // vanishes rather than showing 0.
  await press(page, "option-0-3", "add-to-basket", "bet-title", "group-RXE", "play-REZXFS");
  await expect(page.getByTestId("basket-count")).toHaveCount(0);
});

test("hundreds of typed numbers leave the card's buttons on the screen", async ({
  page,
  server,
}) => {
  await open(page, server, "WFSSC");
  await press(page, "bet-title", "play-WXZXDS");
  // 10000 to 10299: 300 bets at 2 yuan make the 600 on the card.
  const numbers = Array.from({ length: 300 }, (_, place) => 10_000 + place);
  await page.getByTestId("entries").fill(numbers.join(","));
  await press(page, "add-to-basket", "open-basket", "order-basket");
  await expect(page.getByTestId("total-amount")).toHaveText("投注金额：600元");
  // toBeVisible would also pass for a button below the edge of the screen; this one has to be
  // within view without scrolling.
  await expect(page.getByTestId("bet-order")).toBeInViewport();
});

test("credit bets go through the card, and what lacks is said", async ({ page, server }) => {
  await open(page, server, "WFLHC");
  await press(page, "confirm-bets");
  await expect(toast(page)).toContainText("请至少选择一注号码投注");
  await press(page, "option-TEMA@XY-07", "option-TEMA@XY-12", "confirm-bets");
  await expect(toast(page)).toContainText("请输入您要投注的金额");
  await page.getByTestId("unit-amount").fill("10");
  await expect(page.getByTestId("totals")).toHaveText("共2注,20元");
  await expect(page.getByTestId("highest-prize")).toHaveText("最高可中480.2元");
  await expectClearOfBar(page);
  await press(page, "confirm-bets");
  await expect(page.getByTestId("total-amount")).toHaveText("投注金额：20元");
  await expect(page.getByTestId("bet-content")).toHaveText("[特码]07,12");
  await page.getByTestId("send-order").dblclick();
  await expect(booked(page)).toContainText("投注成功");
  // The card joins both numbers in one line, but the order carries a line for each, with 10 yuan
  // apiece.
  expect(await sentLines(server)).toMatchObject([
    { betContent: "07", unitAmount: "10" },
    { betContent: "12", unitAmount: "10" },
  ]);
  await expect(page.getByTestId("picked")).toHaveCount(0);

  await page.getByText("确定", { exact: true }).click();
  await press(page, "bet-title", "group-YIXIAO@XY");
  await expect(page.getByTestId("option-numbers")).toHaveCount(12);
  // A dragon that fights a tiger is no sign.
  await press(page, "bet-title", "group-LHD@XY", "option-LHD1V2@XY-龙");
  await expect(page.getByTestId("option-numbers")).toHaveCount(0);
});

test("another lottery takes its place while odds still load", async ({ page, server }) => {
  await open(page, server, "WFSSC");
  await press(page, "bet-title", "group-DWD", "option-0-3", "add-to-basket");
  // Only the next request for odds is slow, so the one for group-RXE is still open when the other
  // lottery is chosen.
  await server.control({
    paths: { getMemRewardSeekBarVoList: { delay: 2500, times: 1 } },
  });
  const other = page.getByTestId("lotteries").getByTestId("lottery-FFSSC");
  await press(page, "bet-title", "group-RXE");
  await other.click();
  await expect(page.getByTestId("bet-title")).toContainText("一分时时彩");
  await page.getByTestId("play-content").waitFor();
  await expect(page.getByTestId("basket-count")).toHaveCount(0);
  const play = await page.getByTestId("play-name").innerText();
  // The late answer about the lottery that was left changes nothing.
  await page.waitForTimeout(2600);
  // The wait is longer than the delay of 2500, so the late answer is due before the play is
  // compared with the name read above.
  await expect(page.getByTestId("play-content")).toBeVisible();
  await expect(page.getByTestId("play-name")).toHaveText(play);
  // Choosing the lottery already shown only closes the panel and leaves the plays as they are.
  await press(page, "bet-title");
  await other.click();
  await expect(page.getByTestId("play-panel")).toHaveCount(0);
  await expect(page.getByTestId("play-content")).toBeVisible();
});

test("a period that closes takes the confirmation with it", async ({ page, server }) => {
  await open(page, server, "WFLHC");
  await press(page, "option-TEMA@XY-07");
  await page.getByTestId("unit-amount").fill("10");
  await press(page, "confirm-bets");
  // Moves the clock past the end of the period while the card is open. The long limit below leaves
  // the page time to notice.
  await server.control({ clockShift: begun + 5 * minute });
  const notice = page.getByTestId("period-notice");
  await expect(notice).toContainText("期已截止", { timeout: 40_000 });
  await expect(page.getByTestId("bet-card")).toHaveCount(0);
  await expect(notice).toContainText("确定(4)");
  await expect(notice).toHaveCount(0, { timeout: 10_000 });
  await expect(page.getByTestId("picked")).toHaveCount(1);
  // The pick and its amount have outlasted the notice, so confirming again is enough.
  await press(page, "confirm-bets", "send-order");
  await expect(booked(page)).toContainText("投注成功");
  await page.getByText("确定", { exact: true }).click();

  // After a while away the next period known has ended, too: only the one now on sale is told.
  await server.control({
    clockShift: begun + 25 * minute,
    paths: { getLotteryLatelyLpVo: { delay: 3000 } },
  });
  await leaveAndReturn(page);
  await notice.waitFor();
  // Read while the notice still stands, because it disappears by itself. Without a match told is
  // undefined and the check of the period on sale fails.
  const told = /当前期号(\d+)/.exec(await notice.innerText())?.[1];
  await expect(notice).toHaveCount(0, { timeout: 10_000 });
  await expect(page.getByTestId("period-on-sale")).toContainText(`${told}期`);

  await press(page, "option-TEMA@XY-08");
  await page.getByTestId("unit-amount").fill("10");
  await press(page, "confirm-bets");
  // The answer names a last period and none on sale, which the screen must take as a halt in sales
  // and so close the open card.
  const last = { periodsNumber: "1" };
  await server.control({
    paths: { getLotteryLatelyLpVo: { code: "12200", data: [{ lotteryCode: "WFLHC", last }] } },
  });
  await expect(toast(page)).toContainText("该彩种暂停销售", { timeout: 20_000 });
  await expect(page.getByTestId("bet-card")).toHaveCount(0);
});

test("K3 has its plays on cards with odds, and sums beside big and small", async ({
  page,
  server,
}) => {
  await open(page, server, "JSK3");
  await server.control({
    paths: { getMemRewardSeekBarVoListMap: { code: 1, msg: "稍后再试", times: 1 } },
  });
  await press(page, "bet-title");
  const card = page.getByTestId("group-DXZB");
  await card.getByTestId("card-retry").click();
  await expect(card.getByTestId("card-odds")).toHaveText(/^[\d.]+-[\d.]+倍$/);
  await press(page, "play-HZ", "option-0-大", "option-0-4", "option-0-3");
  await page.getByTestId("unit-amount").fill("5");
  // Divides the unit by ten: 5 becomes 0.5 yuan, and three bets cost 1.5.
  await press(page, "unit-10");
  // The card of the play in view changes nothing.
  await press(page, "bet-title", "play-HZ");
  // The text keeps the order of pressing, 4 before 3, with the size at the end, while the order
  // sent has them sorted as 3 4.
  await expect(page.getByTestId("pick-text")).toHaveText("4 3,大");
  await expect(page.getByTestId("totals")).toHaveText("共3注,1.5元");
  await press(page, "confirm-bets");
  await expect(page.getByTestId("total-amount")).toHaveText("投注金额：1.5元");
  await press(page, "bet-order");
  await expect(booked(page)).toContainText("投注成功");
  // One screen, two plays: the sums go as HZ with 2 bets for 1 yuan, the size as DXDS with 1 bet.
  expect(await sentLines(server)).toMatchObject([
    { playwayCode: "HZ", betContent: "3 4", countTicket: 2, unitAmount: 0.5, countAmount: 1 },
    { playwayCode: "DXDS", betContent: "大", countTicket: 1, unitAmount: 0.5 },
  ]);
});

test("big and small of K3 are bet on with odds alone, which are those of one yuan", async ({
  page,
  server,
}) => {
  await open(page, server, "JSK3");
  await expect(page.getByTestId("play-help")).toContainText("赔率35.28倍");
  // A rule without times replaces the answers about odds until null lifts it.
  const odds = (rule: object | null) =>
    server.control({ paths: { getMemRewardSeekBarVoList: rule } });
  await odds({ code: 1, msg: "稍后再试" });
  await press(page, "bet-title");
  await page.getByTestId("play-HZ").getByText("和值").click();
  await page.getByTestId("retry").waitFor();
  await odds(null);
  await press(page, "retry");
  await expect(page.getByTestId("option-0-3")).toBeVisible();
  // The sums come back alone. The sizes have a retry of their own, so their absence must not hold
  // up the sums.
  await expect(page.getByTestId("option-0-大")).toHaveCount(0);

  // The 3.92 is halved to the odds of one yuan: each of the four words shows 1.96, and 5 yuan win
  // 9.8 at most.
  const record = { rewardCode: "DXDS", maxMemOdds: 3.92, unit: 0, maxMemRpRate: 0 };
  await odds({ code: "12200", data: [record] });
  await press(page, "sizes-retry");
  for (const word of "大小单双") {
    await expect(page.getByTestId(`option-0-${word}`)).toContainText("赔1.96");
  }
  await press(page, "option-0-大");
  await page.getByTestId("unit-amount").fill("5");
  await expect(page.getByTestId("highest-prize")).toHaveText("最高可中9.8元");
});

test("a bet screen that opens above another one has a basket of its own", async ({
  page,
  server,
}) => {
  const cars = { lotteryCode: "BJPK10", lotteryTypeCode: "PK10", lotteryName: "北京赛车" };
  await openRoute(page, server, "LotteryCredit", cars, "veloqu");
  await press(page, "option-0-01", "add-to-basket", "open-basket", "order-basket", "bet-order");
  await expect(booked(page)).toContainText("投注成功");

  await openRoute(page, server, "LotteryCredit", lotteries.WFSSC, "veloqu");
  await press(page, "bet-title", "group-DWD", "option-0-3", "add-to-basket", "option-0-4");
  await press(page, "bet-help", "help-drawrecords", "bet");
  await expect(page.getByTestId("picked")).toHaveCount(1);
  await expect(page.getByTestId("basket-count")).toHaveText("1");
  await press(page, "lottery-header");
  // The lottery's usual play opens under the other route, and so above the first screen.
  await page.getByText("再来一单").click();
  await expect(page.getByTestId("bet-title").last()).toContainText("北京赛车");
  const baskets = page.getByTestId("open-basket");
  // Both screens remain on the page, so last() is the upper one; its basket has 0 bets although
  // one was added on the screen below.
  await expect(baskets).toHaveCount(2);
  await baskets.last().click();
  await expect(page.getByTestId("pay-amount")).toContainText("方案0注");
});

test("opened again, the screen keeps its bets, or shows the other lottery asked for", async ({
  page,
  server,
}) => {
  await open(page, server, "WFSSC");
  await press(page, "bet-title", "group-DWD", "option-0-3", "add-to-basket", "option-0-4");
  await press(page, "bet-help", "help-drawrecords", "bet");
  await expect(page.getByTestId("picked")).toHaveCount(1);
  await press(page, "open-basket", "order-basket", "bet-order");
  await page.getByText("确定", { exact: true }).click();

  await press(page, "bet-title");
  await page.getByTestId("lotteries").getByTestId("lottery-FFSSC").click();
  await expect(page.getByTestId("bet-title")).toContainText("一分时时彩");
  // The route was opened for WFSSC but now shows FFSSC. Returning through the help must keep the
  // lottery chosen since and its bets, not go back to the one in the route.
  await press(page, "bet-title", "group-DWD", "option-0-3", "add-to-basket", "option-0-4");
  await press(page, "bet-help", "help-drawrecords", "bet");
  await expect(page.getByTestId("picked")).toHaveCount(1);
  await expect(page.getByTestId("basket-count")).toHaveText("1");
  await press(page, "lottery-header");
  await page.getByText("再来一单").click();
  // There is no last() here: the title must be found just once, as the same screen changes to the
  // ordered lottery instead of a second one opening above.
  await expect(page.getByTestId("bet-title")).toContainText("五分时时彩");
  await expect(page.getByTestId("play-content")).toBeVisible();
});

test("a ready bet that the screen is opened with is picked", async ({ page, server }) => {
  const play = { playwayTypeCode: "WX", playwayTypeName: "五星" };
  const direct = { playwayCode: "WXZXFS", playwayName: "直选复式" };
  const selectArr = [["1"], ["2"], ["3"], ["4"], ["5"]];
  // The bet comes in twice, as selectArr by place and inside creditSelectArr with its play. One
  // number in each of five places makes one bet, yet five picked options.
  const ready = {
    ...lotteries.WFSSC,
    selectArr,
    playwayGroupCurr: play,
    playwayCurr: direct,
    creditSelectArr: [{ ...play, ...direct, betContent: selectArr, betCount: 1, position: null }],
  };
  await openRoute(page, server, "LotteryPurchase", ready, "veloqu");
  await expect(page.getByTestId("pick-text")).toHaveText("1,2,3,4,5");
  await expect(page.getByTestId("play-name")).toHaveText("直选复式");
  await expect(page.getByTestId("picked")).toHaveCount(5);
});
