/*
 * Plays the dice lottery in the nilosi template, on the credit page and on the purchase page. The
 * first test reads the drawn results, the second takes one bet from the option through unit,
 * rebate and basket to the order that the server receives. The name 高 that the setup gives to k3DA
 * runs through both, in results and options.
 */
import type { Page } from "@playwright/test";
import { type Control, expect, expectClearOfBar, sentTo, test } from "./app";
import { openRoute, periodsBegun } from "./betRoute";
import { dragSideways } from "./dragSideways";

const dice = { lotteryCode: "JSK3", lotteryTypeCode: "K3", lotteryName: "江苏快三" };

test.beforeEach(async ({ server }) => {
  // Triples the time limit of each test here.
  test.slow();
  await server.control({ clockShift: periodsBegun() });
});

async function open(page: Page, server: Control, route: string) {
  await openRoute(page, server, route, dice, "nilosi", { k3DA: { name: "高" } });
  await page.getByTestId("play-content").waitFor();
}

test("the newest draw of dice stands beside the countdown, and unfolds those before it", async ({
  page,
  server,
}) => {
  await open(page, server, "LotteryCredit");
  await expect(page.getByTestId("newest-draw")).toHaveText(/^(高|小)(单|双)$/);
  // The credit page has no balance, while the purchase page in the next test shows one until the
  // basket holds a bet.
  await expect(page.getByTestId("bet-balance")).toHaveCount(0);
  const draws = page.getByTestId("recent-draws");
  await expect(draws).toHaveCount(0);
  await page.getByTestId("more-draws").click();
  await expect(draws).toContainText("期次开奖结果高/小单/双");
  await expect(draws.getByTestId("draw-line").first()).toHaveText(/^\d+期(高|小)(单|双)$/);
  await page.getByTestId("more-draws").click();
  await expect(draws).toHaveCount(0);
});

test("bets on dice go into the basket, whose button takes the balance's place", async ({
  page,
  server,
}) => {
  await open(page, server, "LotteryPurchase");
  await expect(page.getByTestId("bet-balance")).toHaveText("余额：8888.66元");
  await expect(page.getByTestId("option-odds")).toHaveText(["3.92", "3.92", "3.92", "3.92"]);
  await page.getByTestId("option-0-高").click();
  await expect(page.getByTestId("totals")).toHaveText("共1注 共2元");
  await expect(page.getByTestId("highest-odds")).toHaveText("最高奖金3.92");
  await expectClearOfBar(page);
  await page.getByTestId("confirm-bets").click();
  await page.getByTestId("unit-10").click();
  // A tenth of the stake gives a tenth of the prize: 3.92 becomes 0.392, shown as 0.39.
  await expect(page.getByTestId("highest-odds")).toHaveText("最高奖金0.39");
  await dragSideways(page, page.getByTestId("rebate"), -40);
  const settings = page.getByTestId("bet-settings");
  await expect(settings).not.toContainText("返水：0%");
  // How far the drag moves the slider is not fixed, so the rate is read from the screen, and
  // everything after it is calculated from that.
  const taken = Number.parseFloat((await settings.innerText()).split("返水：")[1] ?? "");
  // Each per cent of rebate costs 0.04 of the odds: a rate of 1 would leave 3.88. Rounding removes
  // the noise of the subtraction, and Number drops trailing zeros as the display does.
  const odds = Number((3.92 - 0.04 * taken).toFixed(4));
  await expect(page.getByTestId("option-odds").first()).toHaveText(String(odds));
  await expect(page.getByTestId("highest-odds")).toHaveText(/0\.3[78]$/);
  await page.getByTestId("unit-amount").fill("2");
  await page.getByTestId("bet-shopingcar").click();
  await expect(page.getByTestId("basket-row")).toHaveCount(1);
  await page.getByTestId("back").filter({ visible: true }).click();
  await expect(page.getByTestId("open-basket")).toContainText("1");
  await expect(page.getByTestId("bet-balance")).toHaveCount(0);
  await page.getByTestId("open-basket").click();
  await page.getByTestId("pay").click();
  // The rate that was shown must also be the one that is ordered.
  await expect
    .poll(() => sentTo(server, "normalBet"))
    .toMatchObject([{ orderDetailFormList: [{ rpRate: taken }] }]);
});
