/*
 * Places bets through the screens and checks both what the member sees and what the server got.
 * Each test starts with the server's clock shifted to just after its periods have begun, and
 * `closePeriod` moves that shift on, so a period ends when the test wants it to. Ready-made
 * baskets come in through the query of a link, which spares picking the numbers first. `ordersAt`
 * then reads back what was sent, so that double taps, late payments and chases are not judged by
 * the messages on the screen alone.
 */
import type { Page } from "@playwright/test";
import { type Control, expect, leaveAndReturn, openLoggedIn, sentTo, test, typeInto } from "./app";
import { openRoute, periodsBegun } from "./betRoute";

const lottery = { lotteryCode: "WFSSC", lotteryTypeCode: "SSC", lotteryName: "五分时时彩" };
const minute = 60_000;

/**
 * Shared between the hook, which sets it anew before each test, and `closePeriod`, which counts
 * from it.
 */
let begun = 0;

test.beforeEach(async ({ server }) => {
  test.slow();
  // An example: 3 minutes into a span of 20, the shift is 17 minutes and 22 seconds, which puts
  // the server 22 seconds into the next span.
  begun = periodsBegun();
  await server.control({ clockShift: begun });
});

/**
 * Five minutes are one period of the lottery above (五分), so the clock goes from 22 seconds into
 * one period to 22 seconds into the next. It counts from `begun` and not from the present shift,
 * so a second call would move nothing.
 */
const closePeriod = (server: Control) => server.control({ clockShift: begun + 5 * minute });

/**
 * `countTicket` has to fit `betContent`, as nothing here works it out. `1 2||3||` has 1 and 2 on
 * the first place and 3 on the third: 3 tickets, so `countAmount` is 3 × 2 = 6 yuan.
 */
const record = (playwayCode: string, betContent: string, countTicket = 1, unitAmount = 2) => ({
  rpRate: 0,
  playwayCode,
  countAmount: countTicket * unitAmount,
  betMultiplier: 1,
  playwayCurrent: playwayCode,
  unitAmount,
  countTicket,
  betContent,
  playwayGroupCurrent: "玩法组",
});

/** The orders that the server has got, whatever it made of them. */
const ordersAt = (server: Control) => sentTo(server, "Bet");

/** The basket with one direct bet and three bets on single places: 8 yuan. */
const openBasket = (page: Page, server: Control) =>
  openRoute(page, server, "LotteryOrderList", {
    ...lottery,
    betOrder: [record("WXZXFS", "1|2|3|4|5"), record("DWD", "1 2||3||", 3)],
  });

const inBasket = (page: Page) => page.getByTestId("basket-row");
const booked = (page: Page) => page.getByTestId("bet-success");

/**
 * Sets what becomes of a bet whose period has closed before it is sent: in the tests below 10
 * refuses it, 20 asks, and 30 books it without a question.
 */
const closingStyle = (server: Control, style: string) =>
  server.control({ serviceConfig: { lottery_bet_cutoff_after_handle_style: style } });

/** The period that the screen counts down to. */
async function shownPeriod(page: Page): Promise<string> {
  const header = page.getByTestId("lottery-header").filter({ visible: true });
  // `innerText` reads once and doesn't retry, so the number has to be there before it is called.
  await expect(header).toContainText(/距第\d+期截止/);
  return /\d{12}/.exec(await header.innerText())?.[0] ?? "";
}

test("picks go into the basket or are bet at once, for what was shown", async ({
  page,
  server,
}) => {
  await closingStyle(server, "10");
  await openRoute(page, server, "LotteryPurchase", lottery);
  await page.getByTestId("group-DWD").click();
  await page.getByTestId("option-0-3").click();
  await page.getByTestId("option-1-4").click();
  await page.getByTestId("confirm-bets").click();
  await page.getByTestId("amount-100").click();
  // Two picks at 100 yuan each.
  await expect(page.getByTestId("total-amount")).toContainText("200元");
  await page.getByTestId("bet-shopingcar").click();
  await expect(page.getByTestId("pay-amount")).toContainText("共200元");

  await page.getByText("自选号码").click();
  await page.getByTestId("option-0-3").click();
  // Picks of a play that is no longer in view are bet along.
  await page.getByTestId("group-HS").click();
  await page.getByTestId("play-SXZXFS").click();
  // One number on each of the four places makes a single bet, 1 × 1 × 1 × 1.
  for (const place of [0, 1, 2, 3]) await page.getByTestId(`option-${place}-5`).click();
  // The second tap is meant for the button, and must not close the popup that the first one opened.
  await page.getByTestId("confirm-bets").dblclick();
  await page.getByTestId("amount-50").click();
  // Read while the popup is open, to be compared with the popup's own text and with the order that
  // is sent.
  const periodsNumber = await shownPeriod(page);
  await expect(page.getByTestId("bet-settings")).toContainText(`${periodsNumber}期`);
  await expect(page.getByTestId("named-bets")).toHaveText("定位胆 1注，四星直选复式 1注");
  await page.getByTestId("bet-order").dblclick();
  await expect(page.getByTestId("toast")).toContainText("购买成功");
  // Two bets of 50 yuan, taken from 8888.66.
  await expect(page.getByTestId("lottery-header")).toContainText("8788.66");
  // `toMatchObject` also compares the length of lists, so a second order from the double tap would
  // fail here.
  expect(await ordersAt(server)).toMatchObject([
    { periodsNumber, orderDetailFormList: [{ playwayCode: "DWD" }, { playwayCode: "SXZXFS" }] },
  ]);
});

test("a ready bet from the home opens with its play in view", async ({ page }) => {
  await openLoggedIn(page);
  await page.getByTestId("quick-bet-go").click();
  await expect(page.getByTestId("totals")).toContainText("共1注");
  // To be in the page is not enough: nine tenths of the play must lie within the window, which
  // fails if it is left out of sight beyond an edge.
  await expect(page.getByTestId("play-WXZXFS")).toBeInViewport({ ratio: 0.9 });
});

test("a basket with several plays is paid once, however often 付款 is pressed", async ({
  page,
  server,
}) => {
  await openBasket(page, server);
  await expect(inBasket(page)).toHaveCount(2);
  await expect(page.getByTestId("pay-amount")).toContainText("共8元");
  await expect(page.getByTestId("lottery-header")).toContainText("8888.66");

  // The slow answer leaves the first order still open when the second press comes.
  await server.control({ paths: { "lotteryorder/normalBet": { delay: 700 } } });
  await page.getByTestId("pay").dblclick();
  await expect(booked(page)).toContainText("投注彩种：五分时时彩");
  expect(await ordersAt(server)).toHaveLength(1);
  await page.getByTestId("done").click();
  await page.getByTestId("recommended").getByText("直达").click();
  // 8888.66 less the 8 yuan of a single payment.
  await expect(page.getByTestId("lottery-header")).toContainText("8880.66");
  // What has been paid doesn't lie there beside the new ones.
  await expect(inBasket(page)).toHaveCount(2);
});

test.describe("a period that closes between confirming and sending", () => {
  // Presses pay, closes the period and only then says yes. Waiting for the question makes sure
  // that it was put while the period was still open. Style 30 puts none, so there the period
  // closes right after the press.
  const payLate = async (page: Page, server: Control, style: string) => {
    await closingStyle(server, style);
    await openBasket(page, server);
    await page.getByTestId("pay").click();
    if (style !== "30") await expect(page.getByTestId("confirm-box")).toContainText("共8元，4注");
    await closePeriod(server);
    if (style !== "30") await page.getByText("确认", { exact: true }).click();
  };

  test("style 10 refuses and keeps the basket, as a no does", async ({ page, server }) => {
    await closingStyle(server, "10");
    await openBasket(page, server);
    const question = page.getByTestId("confirm-box");
    await page.getByTestId("pay").click();
    await question.getByText("取消", { exact: true }).click();
    await expect(question).toBeHidden();
    await page.getByTestId("pay").click();
    await expect(question).toContainText("共8元，4注");
    // Kept before the clock moves, as the header must leave this number behind and the refusal
    // must name it.
    const closed = await shownPeriod(page);
    await closePeriod(server);
    await leaveAndReturn(page);
    // Only the server's clock has moved, so this waits until the app has learned of the new
    // period. The yes below is then given to a question about the old one.
    await expect(page.getByTestId("lottery-header")).not.toContainText(closed);
    await question.getByText("确认", { exact: true }).click();
    // The refusal comes in the same box with the same button. Its text is awaited first, or the
    // next press could still meet the question.
    await expect(question).toContainText(`${closed}期已截止`);
    await question.getByText("确认", { exact: true }).click();
    await expect(page.getByTestId("overlay-mask")).toBeHidden();
    await expect(inBasket(page)).toHaveCount(2);
    // Neither the no nor the late yes may have sent anything.
    expect(await ordersAt(server)).toEqual([]);
  });

  test("style 20 asks, and leaves the period to the server", async ({ page, server }) => {
    await payLate(page, server, "20");
    await expect(page.getByTestId("confirm-box")).toContainText("是否投注最新期？");
    await page.getByText("投注", { exact: true }).click();
    await expect(booked(page)).toBeVisible();
    // With the old number the order would name a period that has closed.
    expect((await ordersAt(server)).at(-1)?.periodsNumber).toBeUndefined();
  });

  // No question holds the order up, so it may arrive on either side of the change. The test
  // therefore asks only that it is booked, not on which period.
  test("style 30 books on whichever period is on sale", async ({ page, server }) => {
    await payLate(page, server, "30");
    await expect(booked(page)).toBeVisible();
  });
});

test("a server that always calls the period closed is asked four times at most", async ({
  page,
  server,
}) => {
  let orders = 0;
  page.on("request", (request) => {
    // Only POST counts, as a browser may send an OPTIONS request to the same address ahead of it.
    if (request.method() === "POST" && request.url().endsWith("lotteryorder/normalBet"))
      orders += 1;
  });
  await server.control({ paths: { "lotteryorder/normalBet": { code: "3333800" } } });
  await openBasket(page, server);
  await page.getByTestId("pay").click();
  await expect(page.getByTestId("toast")).toContainText("期号已变更，请重新选择");
  // Read after the toast, which comes when the app has given up: one order and three repeats.
  expect(orders).toBe(4);
  await expect(inBasket(page)).toHaveCount(2);
});

test("a chase across a period change", async ({ page, server }) => {
  // The app hears of the new period with its next look at the periods, 15 seconds apart.
  await openBasket(page, server);
  const closing = await shownPeriod(page);
  await page.getByText("追号设置").click();
  const rows = page.getByTestId("chase-row");
  await typeInto(page.getByTestId("chase-multiple"), "3");
  await page.getByTestId("chase-5").click();
  // No more is bet than the rows say, and no less than the fields.
  await page.getByTestId("pay").last().click();
  await expect(page.getByTestId("toast")).toContainText("请先生成追号计划");
  await typeInto(page.getByTestId("chase-multiple"), "1");
  await page.getByTestId("stop-after-win").click();
  // Five periods of the basket's 8 yuan at a multiple of 1.
  await expect(page.getByTestId("pay-amount").last()).toContainText("共40元");
  await expect(rows.first()).toContainText(closing);

  // The multiple of the fourth period is being typed meanwhile.
  await typeInto(rows.nth(3).getByTestId("row-multiple"), "1");
  await closePeriod(server);
  // The longer timeout leaves room for two of the app's looks at the periods.
  await expect(rows.first()).not.toContainText(closing, { timeout: 40_000 });
  // Goes to whatever has the focus, not to a chosen field. The multiple becomes 12 only if the
  // field has kept both its focus and its 1 while the rows changed around it.
  await page.keyboard.type("2");
  // The closed period has left the rows, and there are still five.
  await expect(page.getByTestId("pay-count").last()).toContainText("4注5期");
  await page.getByTestId("pay").last().click();
  await expect(booked(page)).toBeVisible();
  const [order] = await ordersAt(server);
  const periods = order?.chasePeriodsFormList as {
    periodsNumber: string;
    chaseMultiplier: unknown;
  }[];
  // The 12 stays on the fourth row although the periods have moved up by one.
  expect(periods.map(({ chaseMultiplier }) => Number(chaseMultiplier))).toEqual([1, 1, 1, 12, 1]);
  expect(periods[0]?.periodsNumber).not.toBe(closing);
  // The choice of `stop-after-win` was made before the change of period and must still reach the
  // order.
  expect(order?.isStop).toBe(1);
  await page.getByTestId("done").click();
  await expect(page.getByText("购物车是空的")).toBeVisible();
});

test("a quick bet from the long-dragon list", async ({ page, server }) => {
  await openRoute(page, server, "Changlong", { playwayModel: "0" });
  // A period of one minute might close before the bet is placed.
  const card = page.getByTestId("long-dragon").filter({ hasNotText: "一分" }).first();
  // The text is cut at its spaces, and the first part names the bet. It is compared with the popup
  // and the order further down.
  const [label] = (await card.getByTestId("bet-right").innerText()).split(" ");
  await card.getByTestId("bet-right").click();
  const popup = page.getByTestId("bet-settings");
  await expect(popup).not.toContainText("加入购彩篮");
  const named = await popup.getByTestId("named-bets").innerText();
  // Without an amount the button only leads to the field for it. That nothing is sent here shows
  // in the single order at the end.
  await popup.getByTestId("bet-order").click();
  await expect(popup.getByTestId("unit-amount")).toBeFocused();
  await popup.getByTestId("amount-50").click();
  // Takes the place of the 50 just chosen. One bet of 25 yuan at a multiple of 2 makes 50 again,
  // where a unit left at 50 would make 100.
  await typeInto(popup.getByTestId("unit-amount"), "25");
  await typeInto(popup.getByTestId("multiple"), "2");
  await expect(popup.getByTestId("total-amount")).toContainText("50元");
  await popup.getByTestId("bet-order").dblclick();
  await expect(page.getByTestId("toast")).toContainText("购买成功");
  await expect(popup).toBeHidden();
  const orders = await ordersAt(server);
  expect(orders).toHaveLength(1);
  // The popup names lottery, play and bet with spaces between, and the order must carry the same
  // play and bet.
  const [lotteryName, playwayCurrent, betContent] = named.split(" ");
  expect(lotteryName).toBeTruthy();
  expect(betContent).toBe(label);
  expect(orders).toMatchObject([{ orderDetailFormList: [{ playwayCurrent, betContent }] }]);
});

test("a long dragon that moves away under the finger leaves its bet to no other", async ({
  page,
  server,
}) => {
  // The start of the next period lies far ahead unless told otherwise, so the cards under test are
  // not drawn meanwhile.
  const dragon = (lotteryCode: string, nextPeriodsStartTime = "2099-01-01 00:00:00") => ({
    lotteryCode,
    lotteryName: lotteryCode,
    playwayCode: "WW",
    playwayName: "万位",
    nextPeriodsStartTime,
    betOptions: [{ betContent: "大", odds: 1.96 }],
  });
  // The list is asked for again while one of its lotteries is drawn.
  const drawn = dragon("FFSSC", "2020-01-01 00:00:00");
  // Answers with the given lotteries in their order and the drawn one last, so two codes make the
  // three of `totalCount`.
  const order = (...codes: string[]) => {
    const list = [...codes.map((code) => dragon(code)), drawn];
    return server.control({
      paths: { "longqueue/list": { code: "12200", data: { list, totalCount: 3 } } },
    });
  };
  await order("WFSSC", "CQSSC");
  await openRoute(page, server, "Changlong", { playwayModel: "1" });
  const first = page.getByTestId("long-dragon").first();
  await first.getByTestId("bet-left").hover();
  // Press and release are separate steps, so that the cards can change places in between.
  await page.mouse.down();
  await order("CQSSC", "WFSSC");
  // The release must wait for the new order, or it would still meet the card that was pressed.
  await expect(first).toContainText("CQSSC");
  await page.mouse.up();
  await expect(page.getByTestId("bet-settings")).toHaveCount(0);
  // A whole click on the same place does open the popup, so it was the exchange that stopped the
  // bet and not a dead button.
  await first.getByTestId("bet-left").click();
  await expect(page.getByTestId("bet-settings")).toBeVisible();
});
