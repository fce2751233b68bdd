/*
 * Checks the lottery hall: a row's countdown across the end of a period, the change of tabs by
 * press and swipe, and lotteries that come on sale or go. Expected period numbers are computed
 * with the server's own functions from world.now(), so they follow the shifted clock. The hall's
 * pages lie side by side, and one can be in the document without being seen, which is why the
 * tests look at the viewport or at positions.
 */
import { findLottery } from "../server/world/lotteries";
import { latestPeriods } from "../server/world/periods";
import type { World } from "../server/world/world";
import { expect, openHome, openLoggedIn, test } from "./app";
import { openFromHeader, openFromSideMenu, sideMenu } from "./sideMenu";

/** A lottery with a draw each minute; bets are taken until five seconds before it. */
const code = "FFSSC";
const minute = 60_000;

/** Moves the server's clock on to this second of its next minute. */
const shiftTo = (world: World, second: number) =>
  world.clockShift + ((second * 1000 - (world.now() % minute) + minute) % minute);

function periods(world: World) {
  const lottery = findLottery(code);
  if (!lottery) throw new Error(`No lottery ${code}`);
  return latestPeriods(lottery, world.now());
}

test("a period ends in view and the next one counts down", async ({ page, server, practice }) => {
  // The long waits below may take 40 and 30 seconds of real time.
  test.setTimeout(100_000);
  const { world } = practice;
  await openHome(page);
  // Second 40 leaves about fifteen seconds to see the running period before its bets close at
  // second 55. The periods must be read after this shift.
  await server.control({ clockShift: shiftTo(world, 40) });
  await page.getByTestId("tab-LotteryHall").click();

  const { current, next } = periods(world);
  const row = page.getByTestId("hall-all").getByTestId(`lottery-${code}`);
  await expect(row).toContainText(`距第${current?.periodsNumber}期截止还有`);
  await expect(row).toContainText("和值:");
  const height = async () => (await row.boundingBox())?.height;
  const drawn = await height();
  await expect(row).toContainText(`距第${next.periodsNumber}期`, { timeout: 40_000 });
  await expect(row).toContainText(`第${current?.periodsNumber}期开奖中`);
  // The height measured with drawn numbers must be the same while the draw is pending, so the list
  // doesn't jump.
  expect(await height()).toBe(drawn);
  // The next period closes one minute after this one, so shortly after the change the seconds left
  // begin with 5 or 4.
  await expect(row).toContainText(new RegExp(`距第${next.periodsNumber}期截止还有00:00:[45]`));
  await expect(row).toContainText("和值:", { timeout: 30_000 });
});

test("tabs change by press and swipe, and a row leads to its bets", async ({ page }) => {
  await openHome(page);
  await page.getByTestId("tab-LotteryHall").click();
  const dice = page.getByTestId("hall-K3");
  await page.getByTestId("hall-all").hover();
  await expect(dice).toHaveCount(0);
  await page.mouse.wheel(375, 0);
  await expect(page.getByTestId("hall-SSC")).toBeInViewport({ ratio: 0.9 });
  // Being next to the page in view, it is made now.
  await expect(dice).toHaveCount(1);

  await page.getByTestId("page-tab-K3").click();
  await expect(dice).toBeInViewport({ ratio: 0.9 });
  await expect(dice.getByTestId("lottery-FFSSC")).toHaveCount(0);
  await dice.getByTestId("lottery-JSK3").click();
  await expect(page.getByText("请登录后操作")).toBeVisible();
});

test("a tab is still under the finger at a hasty second tap", async ({ page }) => {
  await page.clock.install();
  await openHome(page);
  await page.getByTestId("tab-LotteryHall").click();
  const tab = page.getByTestId("page-tab-K3");
  const before = await tab.boundingBox();
  // The pause is set a second ahead because the clock can't be stopped at a moment already past.
  // From then on timers move only with runFor: at 300 ms the tab must not have moved, by 600 ms
  // the move is due.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
  await tab.click();
  await page.clock.runFor(300);
  expect(await tab.boundingBox()).toEqual(before);
  await page.clock.runFor(300);
  await expect(async () => expect(await tab.boundingBox()).not.toEqual(before)).toPass();
});

test("of two quick presses the last one counts", async ({ page }) => {
  await openHome(page);
  await page.getByTestId("tab-LotteryHall").click();
  const all = page.getByTestId("hall-all");
  await all.waitFor();
  await page.getByTestId("page-tab-SSC").click();
  await page.getByTestId("page-tab-all").click();
  // Follows the list's left edge frame by frame and returns it once it has stayed the same for
  // about twenty frames; a change starts the count anew. Measuring at once could catch the page on
  // its way. NaN equals nothing, so the first frame counts as a change.
  const restsAt = await all.evaluate(async (list) => {
    let left = Number.NaN;
    for (let still = 0; still < 20; still++) {
      await new Promise(requestAnimationFrame);
      const now = list.getBoundingClientRect().left;
      if (now !== left) still = 0;
      left = now;
    }
    return left;
  });
  expect(restsAt).toBe(0);
});

test("the hall returns to the tab that it was opened for", async ({ page, server }) => {
  const hall = { navigate: "LotteryHall", query: { lotteryTypeCode: "PCDD" } };
  await server.control({
    config: sideMenu({ label: "蛋蛋大厅", ...hall }, { label: "历史", navigate: "OpenRecords" }),
  });
  await openHome(page);
  await openFromSideMenu(page, "蛋蛋大厅");
  const asked = page.getByTestId("hall-PCDD");
  await expect(asked).toBeInViewport({ ratio: 0.9 });
  // The hall of the bottom tab may be mounted as well, so only visible tabs count, and the last of
  // them is pressed.
  await page.getByTestId("page-tab-all").filter({ visible: true }).last().click();
  await expect(asked).not.toBeInViewport();

  await openFromHeader(page, "历史");
  await page.getByTestId("bet").waitFor();
  await page.getByTestId("back").filter({ visible: true }).last().click();
  // The tab in view on leaving was "all", yet coming back must show the one from the query.
  await expect(asked).toBeInViewport({ ratio: 0.9 });
});

test("lotteries come on sale and go while the app is open", async ({ page, server }) => {
  await server.control({ lotteryCount: 2 });
  await openLoggedIn(page);
  await expect(page.getByTestId("lottery-FFSSC").first()).toBeVisible();
  await server.control({ lotteryCount: 4 });
  // FFPK10 is on sale only with the count at 4, and opening the hall has to bring it in without a
  // reload.
  await page.getByTestId("tab-LotteryHall").click();
  await page.getByTestId("hall-all").getByTestId("lottery-FFPK10").click();
  const header = page.getByTestId("lottery-header");
  await expect(header).toContainText("截止还有");
  await page.getByTestId("back").filter({ visible: true }).last().click();

  await server.control({ lotteryCount: 2 });
  await page.getByTestId("tab-IndexPage").click();
  // The home may still offer a lottery that has just gone; pressing it must lead to a header that
  // says sales are paused.
  await page.getByTestId("lottery-FFPK10").first().click();
  await expect(header).toContainText("暂停销售");
});
