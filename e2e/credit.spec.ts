/*
 * Places credit bets through the screens and compares the order lines with what the server
 * received. `open` sets the site up, logs in and enters a lottery from the side menu. Options are
 * then picked, an amount is given, the dialog is confirmed, and `send` orders and returns the
 * lines. The tests share `begun`, by which the server's clock is shifted before each of them, and
 * later shifts are added to it. They cover rebates, amounts per option, combinations, renamed
 * options and a period that ends too early.
 */
import type { Page } from "@playwright/test";
import { type Control, expect, expectClearOfBar, openLoggedIn, sentTo, test } from "./app";
import { periodsBegun } from "./betRoute";
import { dragSideways } from "./dragSideways";
import { openFromHeader, openFromSideMenu, sideMenu } from "./sideMenu";

const minute = 60_000;
/**
 * Kept outside the hook because the last test moves the clock on from this value and not from
 * zero.
 */
let begun = 0;
test.beforeEach(async ({ server }) => {
  // This triples the time limit, for these tests pass through many screens.
  test.slow();
  begun = periodsBegun();
  await server.control({ clockShift: begun });
});

/**
 * The label is both what the side menu shows and what `open` presses, so the two can't drift
 * apart.
 */
const entry = (lotteryCode: string, lotteryTypeCode: string, lotteryName: string) => ({
  label: `去${lotteryName}`,
  navigate: "LotteryCredit",
  query: { lotteryCode, lotteryTypeCode, lotteryName },
});
const ssc = entry("WFSSC", "SSC", "五分时时彩");
const k3 = entry("JSK3", "K3", "江苏快三");
const markSix = entry("WFLHC", "LHC", "五分六合彩");

async function open(page: Page, server: Control, config: object, label: string) {
  // The menu entries are part of the configuration and must be there before the member logs in.
  await server.control({ config });
  await openLoggedIn(page);
  await openFromSideMenu(page, label);
  await page.getByTestId("play-content").waitFor();
}

/**
 * The id is made of the play code and the content as it is shown, as in `option-WW-大`.
 */
const option = (page: Page, play: string, content: string) =>
  page.getByTestId(`option-${play}-${content}`);
const totals = (page: Page) => page.getByTestId("totals");
const rows = (page: Page) => page.getByTestId("credit-bet");

/** Orders what the dialog shows, and gives the lines as the server got them. */
async function send(page: Page, server: Control) {
  // A double press must still send one order.
  await page.getByTestId("send-order").dblclick();
  await expect(page.getByTestId("confirm-box")).toContainText("投注成功");
  // Orders are gathered over the whole test, so this helper fits a test's first order only. A
  // second one would make the list longer than one.
  const sent = await sentTo(server, "normalBet");
  expect(sent).toHaveLength(1);
  return sent[0]?.orderDetailFormList as Record<string, unknown>[];
}

test("two options at one amount; the rebate lowers their odds; official play and back", async ({
  page,
  server,
}) => {
  await open(page, server, sideMenu(ssc), ssc.label);
  await page.getByTestId("group-ZHENGHE").click();
  const big = option(page, "WW", "大");
  await expect(big).toContainText("1.96");
  await big.click();
  await option(page, "ZH", "总双").click();
  await expect(totals(page)).toContainText("共2注");
  await expect(page.getByTestId("group-ZHENGHE")).toHaveCSS("background-color", "rgb(255, 168, 0)");

  await page.getByTestId("confirm-bets").click();
  await expect(page.getByTestId("toast")).toContainText("请输入金额");
  // The letter is dropped: 25 is what goes out with the order.
  await page.getByTestId("unit-amount").fill("25a");

  await dragSideways(page, page.getByTestId("rebate"), -20);
  // Where exactly the drag ends isn't fixed, so the rebate is read from the screen. `parseFloat`
  // leaves off the percent sign.
  const taken = Number.parseFloat(await page.getByTestId("rebate-taken").innerText());
  expect(taken).toBeGreaterThan(0);
  // Each percent of rebate takes 0.02 off the odds. A rebate of 1.5 gives 1.96 - 0.03 = 1.93.
  // Rounding to four places removes the noise of floating point, and `Number` drops the zeros at
  // the end.
  await expect(big).toContainText(String(Number((1.96 - 0.02 * taken).toFixed(4))));

  // Odds of another group set the rebate back; the order stands as it was confirmed.
  await server.control({
    paths: { getMemRewardSeekBarVoListMap: { delay: 800, times: 1 } },
  });
  // The new group's odds take 800 milliseconds, so the dialog is open before they arrive and set
  // the rebate to 0%. The lines must still carry `taken`.
  await page.getByTestId("group-LHD").click();
  await page.getByTestId("confirm-bets").click();
  await expect(page.getByTestId("rebate-taken")).toHaveText("0%");
  const lines = await send(page, server);
  expect(lines).toEqual([
    { playwayCode: "WW", betContent: "大", betMultiplier: "1", unitAmount: "25", rpRate: taken },
    { playwayCode: "ZH", betContent: "总双", betMultiplier: "1", unitAmount: "25", rpRate: taken },
  ]);
  await page.getByText("查看注单").click();
  const bets = page.getByTestId("bet");
  await expect(bets).toHaveCount(2);
  await expect(bets.filter({ hasText: "总双" })).toContainText("25");
  await page.getByTestId("back").filter({ visible: true }).click();
  // Two bets of 25 were taken from 8888.66.
  await expect(page.getByTestId("lottery-header")).toContainText("8838.66");
  await expect(totals(page)).toContainText("共0注");
  await expect(page.getByTestId("picked")).toHaveCount(0);

  // A change of the bet type loads another set of plays, and the way back has to bring the credit
  // options up again.
  await page.getByTestId("bet-title").click();
  await page.getByTestId("bet-type-official").click();
  await page.getByTestId("group-DWD").waitFor();
  await page.getByTestId("bet-title").click();
  await page.getByTestId("bet-type-credit").click();
  await expect(option(page, "Q5Z1", "0")).toBeVisible();
});

test("an amount for each option, and another lottery opened from a screen above", async ({
  page,
  server,
}) => {
  await open(page, server, sideMenu(ssc, k3), ssc.label);
  // In this mode each option has an amount field of its own, in place of one amount for all.
  await page.getByTestId("credit-mode-1").click();
  await page.getByTestId("group-WW").click();
  const amount = (content: string) => option(page, "WW", content).getByTestId("option-amount");
  await amount("大").fill("10");
  await amount("7").fill("35");
  // An amount of 0 takes the option out again, so 8 isn't among the bets.
  await amount("8").fill("5");
  await amount("8").fill("0");
  // This option is pressed but gets no amount. The total of two below counts only 大 and 7, and
  // pressing the mode again leaves their amounts alone.
  await option(page, "WW", "单").click();
  await page.getByTestId("credit-mode-1").click();
  await expect(totals(page)).toContainText("共2注");
  await page.getByTestId("confirm-bets").click();
  // Position, content and amount run together in the row's text: 万位, 7 and 35元 read as 万位735元. The
  // total is 10 + 35.
  await expect(rows(page)).toHaveText(["万位大10元", "万位735元"]);
  await expect(page.getByTestId("total-amount")).toContainText("45元");
  await page.getByTestId("cancel-order").click();

  await page.getByTestId("bet-help").click();
  await page.getByTestId("help-guide").click();
  // The guide lies above the betting screen. The other lottery must replace the first one
  // completely, with its picks and its amount fields gone.
  await openFromHeader(page, k3.label);
  await expect(option(page, "DXDS2", "大")).toBeVisible();
  await expect(page.getByTestId("bet-title")).toContainText("江苏快三");
  await expect(totals(page)).toContainText("共0注");
  await expect(page.getByTestId("option-amount")).toHaveCount(0);
});

test("three numbers to a bet; then a lottery from the list, with bets under two of its tabs", async ({
  page,
  server,
}) => {
  await open(page, server, sideMenu(markSix), markSix.label);
  await page.getByTestId("group-LIANMA@XY").click();
  await page.getByTestId("page-tab-三全中").click();
  const ball = (number: string) => option(page, "LIANMA_3QUANZHONG3@XY", number);
  // Four numbers hold four different groups of three. Without 30 there are three numbers left,
  // which make a single bet.
  for (const number of ["05", "01", "12", "30"]) await ball(number).click();
  await expect(totals(page)).toContainText("共4注");
  await ball("30").click();
  await expect(totals(page)).toContainText("共1注");
  await page.getByTestId("unit-amount").fill("2");
  await page.getByTestId("confirm-bets").click();
  // The numbers are put in ascending order, although 05 was pressed before 01. The last 2 is the
  // amount.
  await expect(rows(page)).toHaveText(["三全中01 05 122元"]);
  await page.getByTestId("cancel-order").click();

  await page.getByTestId("switch-lottery").click();
  await expectClearOfBar(page);
  // The list draws its rows as they come into view.
  const threeDigits = page.getByTestId("lottery-FF3D");
  // A row that isn't in view may not exist yet, so the wheel is turned until it does. The short
  // limit of 200 milliseconds keeps each failed round brief.
  await expect(async () => {
    await page.getByTestId("lotteries").hover();
    await page.mouse.wheel(0, 600);
    await expect(threeDigits).toBeVisible({ timeout: 200 });
  }).toPass();
  await threeDigits.click();
  await page.getByTestId("group-SANZZH@XY").click();
  await option(page, "SANZZH@XY", "001").click();
  // Both tabs belong to the same play, and picks made under one must outlast a change to the
  // other. The total counts them together.
  await page.getByTestId("page-tab-三字组合-1字头").click();
  await option(page, "SANZZH@XY", "123").click();
  await expect(totals(page)).toContainText("共2注");
  await page.getByTestId("page-tab-三字组合-0字头").click();
  await expect(option(page, "SANZZH@XY", "001").getByTestId("picked")).toBeVisible();
  await page.getByTestId("unit-amount").fill("1");
  await page.getByTestId("confirm-bets").click();
  const lines = await send(page, server);
  expect(lines.map(({ betContent }) => betContent)).toEqual(["001", "123"]);
});

test("a bet under the operator's own word, in a period that closes before it is confirmed", async ({
  page,
  server,
}) => {
  await server.control({ serviceConfig: { lottery_bet_cutoff_after_handle_style: "20" } });
  // The operator's words replace 大 and 小 on the screen only. What is sent at the end has to be 大
  // again, which is the content the server knows.
  const words = { app_my_config: { k3DA: { name: "高" }, k3XIAO: { name: "低" } } };
  await open(page, server, { ...sideMenu(k3), ...words }, k3.label);
  await option(page, "DXDS2", "高").click();
  // Confirming the list without choosing takes the amount that is set already, the 10元 of the row
  // below.
  await page.getByTestId("quick-amounts").click();
  await page.getByText("确认", { exact: true }).click();
  await page.getByTestId("confirm-bets").click();
  await expect(rows(page)).toHaveText(["大小单双高10元"]);

  // The shift is added to `begun`, since a new value replaces the old one. Twenty minutes later
  // the period of the open dialog is over.
  await server.control({ clockShift: begun + 20 * minute });
  await page.getByTestId("send-order").click();
  const question = page.getByTestId("confirm-box");
  await expect(question).toContainText("是否投注最新期？");
  // Saying no closes the dialog but keeps the pick, so the member can confirm again for the
  // current period.
  await question.getByText("取消", { exact: true }).click();
  await expect(page.getByTestId("credit-confirm")).toHaveCount(0);
  await expect(totals(page)).toContainText("共1注");

  await page.getByTestId("confirm-bets").click();
  await page.getByTestId("send-order").click();
  await expect(question).toContainText("投注成功");
  // Only the last request is looked at, as the press in the closed period may have left one too.
  const [booked] = (await sentTo(server, "normalBet")).slice(-1);
  expect(booked?.orderDetailFormList).toMatchObject([{ playwayCode: "DXDS2", betContent: "大" }]);
});
