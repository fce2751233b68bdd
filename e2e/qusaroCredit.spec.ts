/*
 * Plays credit bets in the skin qusaro: straight to the confirmation, through the basket, and with
 * the member's own quick amounts. Each test begins on the credit screen with the group WW open,
 * whose options the helper option finds by their content. Confirmation and basket use the same
 * rows, so rows serves both. The orders are read back from the server by sentLines.
 */
import type { Page } from "@playwright/test";
import { type Control, expect, expectClearOfBar, sentTo, test } from "./app";
import { openRoute, periodsBegun } from "./betRoute";

const ssc = { lotteryCode: "WFSSC", lotteryTypeCode: "SSC", lotteryName: "五分时时彩" };

test.beforeEach(async ({ page, server }) => {
  test.slow();
  await server.control({ clockShift: periodsBegun() });
  await openRoute(page, server, "LotteryCredit", ssc, "qusaro");
  await page.getByTestId("group-WW").click();
});

const option = (page: Page, content: string) => page.getByTestId(`option-WW-${content}`);
const rows = (page: Page) => page.getByTestId("credit-bet");
const tip = (page: Page) => page.getByTestId("tip");

/** The lines of the only order, as the server got them. */
async function sentLines(server: Control) {
  // The order may arrive a little after the press, so this polls until there is exactly one. With
  // two already there it would fail.
  await expect.poll(() => sentTo(server, "normalBet")).toHaveLength(1);
  const [order] = await sentTo(server, "normalBet");
  return order?.orderDetailFormList as Record<string, unknown>[];
}

test("bets are changed and taken out on the confirmation, and sent as they stand there", async ({
  page,
  server,
}) => {
  // The order of the hints matters: first a missing bet is named, then a missing amount.
  await page.getByTestId("confirm-bets").click();
  await expect(tip(page)).toHaveText("至少选中1注");
  for (const content of ["大", "单", "7"]) await option(page, content).click();
  await page.getByTestId("confirm-bets").click();
  await expect(tip(page)).toHaveText("请输入金额");
  await page.getByTestId("amount-20").click();
  await expect(page.getByTestId("totals")).toContainText("已选 3 注，共 60 元");

  await page.getByTestId("confirm-bets").click();
  await rows(page).nth(2).getByTestId("line-amount").fill("35");
  // On a phone the press leaves the cursor where it is: what is typed then must not go to another bet.
  await rows(page).first().getByTestId("line-amount").focus();
  await rows(page).first().getByTestId("remove").dispatchEvent("click");
  await expect(rows(page)).toHaveCount(2);
  await page.keyboard.type("9");
  // The first bet of 20 is gone and the third now has 35, so 20 + 35 = 55. Had the 9 reached a
  // neighbour's field, the sum would differ.
  await expect(page.getByTestId("pay-amount")).toHaveText("共2单 , 共55元");
  // 35 at odds of 9.8 make 343.
  await expect(rows(page).nth(1).getByTestId("winnings")).toHaveText("可赢343");
  await expectClearOfBar(page);
  await page.getByTestId("send-order").dblclick();
  await expect(page.getByTestId("toast")).toContainText("投注成功");
  // The amounts go out as texts here, and toMatchObject would not accept the number 20 for "20".
  expect(await sentLines(server)).toMatchObject([
    { betContent: "单", unitAmount: "20" },
    { betContent: "7", unitAmount: "35" },
  ]);
  await expect(page.getByTestId("picked")).toHaveCount(0);
  await expect(page.getByTestId("credit-confirm")).toHaveCount(0);
});

test("bets in the basket keep the rebate that they were added with, at the odds of now", async ({
  page,
  server,
}) => {
  await page.getByTestId("unit-amount").fill("10");
  await option(page, "大").click();
  await page.getByTestId("add-to-basket").click();
  await expect(page.getByTestId("picked")).toHaveCount(0);
  await expect(option(page, "小")).toHaveText("小1.96");
  // Five presses raise the rebate to 0.5, as the second line's rpRate shows below, and cost 0.01
  // of the odds.
  for (let i = 0; i < 5; i += 1) await page.getByTestId("more-rebate").click();
  await expect(option(page, "小")).toHaveText("小1.95");
  await option(page, "小").click();
  await page.getByTestId("add-to-basket").click();
  await expect(page.getByTestId("basket-count")).toHaveText("2");
  // A sixth press changes the rebate on the screen, but must not touch the two lines already in
  // the basket.
  await page.getByTestId("more-rebate").click();

  // The operator lowers the odds meanwhile.
  await page.route("**/getMemRewardSeekBarVoListMap*", async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replaceAll("1.96", "1.86");
    await route.fulfill({ response, body });
  });
  await page.getByTestId("group-QW").click();
  await page.getByTestId("open-basket").click();
  // The lowered odds reach both lines, each with its own rebate: 10 × 1.86 = 18.6 for the first
  // and 10 × 1.85 = 18.5 for the second.
  await expect(rows(page).getByTestId("winnings")).toHaveText(["可赢18.6", "可赢18.5"]);
  await rows(page).first().getByTestId("line-amount").fill("0");
  // An amount of 0 must not be sent. If this forced press made an order, sentLines would find 0 in
  // place of 15, or two orders.
  await page.getByTestId("send-order").click({ force: true });
  await rows(page).first().getByTestId("line-amount").fill("15");
  await expectClearOfBar(page);
  await page.getByTestId("send-order").click();
  await expect(page.getByTestId("toast")).toContainText("投注成功");
  expect(await sentLines(server)).toMatchObject([
    { betContent: "大", unitAmount: "15", rpRate: 0 },
    { betContent: "小", unitAmount: "10", rpRate: 0.5 },
  ]);
  await expect(page.getByTestId("basket-count")).toHaveCount(0);
});

test("quick amounts are the member's own, and kept", async ({ page, server }) => {
  await page.getByTestId("quick-amounts").click();
  await page.getByTestId("quick-amount-0").fill("77");
  await page.getByTestId("clear-amount-1").click();
  await page.getByTestId("close-panel").click();
  // Closing with unsaved changes asks first. Cancelling leads back to the panel with the changes
  // intact, so that they can still be saved.
  await expect(page.getByTestId("confirm-box")).toContainText("有修改的内容未保存");
  await page.getByText("取消", { exact: true }).click();
  await expectClearOfBar(page);
  await page.getByTestId("save-amounts").click();
  await expect(page.getByTestId("amount-20")).toHaveCount(0);
  await page.getByTestId("amount-77").click();
  await expect(page.getByTestId("unit-amount")).toHaveValue("77");

  // The screen is opened anew in another skin, so the amount must have been stored and must not
  // belong to one skin alone.
  await openRoute(page, server, "LotteryCredit", ssc, "losafa");
  await expect(page.getByTestId("amount-77")).toBeVisible();
  await page.getByTestId("quick-amounts").click();
  // The usual amounts return only once they are saved, too.
  await page.getByTestId("usual-amounts").click();
  await page.getByTestId("save-amounts").click();
  await expect(page.getByTestId("amount-10")).toBeVisible();
});
