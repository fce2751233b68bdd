/*
 * Moves the server's clock into the gap between the close of tonight's sale and the draw, and asks
 * that each popup on the way to a bet names the period that comes next. The test works out that
 * period by itself from the server's own tables, with the same shift that the server was given,
 * and looks for its number in the popup.
 */
import { findLottery, type Lottery } from "../server/world/lotteries";
import { latestPeriods } from "../server/world/periods";
import { expect, test, toNoon } from "./app";
import { openRoute } from "./betRoute";

const markSix = { lotteryCode: "HKLHC", lotteryTypeCode: "LHC", lotteryName: "香港六合彩" };
const minute = 60_000;

for (const [popup, skin, route, pick] of [
  ["bet-settings", "", "LotteryPurchase", "option-0-07"],
  ["bet-confirm", "qusaro", "LotteryPurchase", "option-0-07"],
  ["bet-card", "veloqu", "LotteryPurchase", "option-0-07"],
  ["credit-confirm", "", "LotteryCredit", "option-TEMA@XY-07"],
  ["credit-confirm", "qusaro", "LotteryCredit", "option-TEMA@XY-07"],
] as const) {
  test(`while tonight's draw is awaited, ${popup} names the next one ${skin}`, async ({
    page,
    server,
  }) => {
    // Closed at 21:20, drawn at 21:30.
    const clockShift = toNoon() + (9 * 60 + 21) * minute;
    // Noon plus 561 minutes is 21:21, which leaves a slow run nine minutes before the draw.
    await server.control({ clockShift });
    const { next } = latestPeriods(findLottery("HKLHC") as Lottery, Date.now() + clockShift);
    await openRoute(page, server, route, markSix, skin);
    await page.getByTestId(pick).click();
    if (popup !== "bet-settings") await page.getByTestId("unit-amount").fill("20");
    await page.getByTestId("confirm-bets").click();
    await expect(page.getByTestId(popup)).toContainText(next.periodsNumber);
  });
}
