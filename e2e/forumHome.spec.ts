/*
 * Drives the forum block of the home page in a browser against the test server and checks that
 * headlines, hall and material follow the chosen lottery, the clock and the login. The shared
 * profile goes to server.control before the page is opened, so the app starts with the forum on
 * for three lotteries. Two clocks are in play: page.clock moves the browser's timers, while
 * clockShift moves the server's time and with it the periods. Where a newer period is awaited, the
 * server's clock is moved first, and then the test returns to the tab or the app.
 */
import type { Page } from "@playwright/test";
import { findLottery, type Lottery } from "../server/world/lotteries";
import { period, runningIndex } from "../server/world/periods";
import { expect, leaveAndReturn, openHome, openLoggedIn, test, toNoon } from "./app";

const lottery = (lotteryCode: string) => ({ lotteryCode, lotteryTypeCode: "LHC" });
/**
 * The lotteries travel as JSON inside a string, hence the stringify. Tests add keys by spreading
 * this object; the spread is shallow, so another config or serviceConfig beside it would replace
 * the one here whole.
 */
const profile = {
  config: { app_config: { template: { indexApp: "resazi" }, isShowForumTab: "1" } },
  serviceConfig: {
    forum_support_lottery: JSON.stringify(["HKLHC", "AMLHC", "FFLHC"].map(lottery)),
    // Nothing floats over the page.
    ...{ is_open_red_bag: "0", is_open_sign: "0", is_open_im: "0" },
  },
};

const part = (page: Page, name: string) => page.getByTestId(`forum-${name}`);
const chooser = (page: Page) => page.getByTestId("forum-block").getByTestId("forum-lotteries");

/** Counts what the app asks about the forum from now on. */
function countQuestions(page: Page) {
  // An object is returned instead of a number because the listener goes on counting after the
  // function has ended, and the caller has to see later values.
  const asked = { count: 0 };
  page.on("request", (request) => {
    if (/\/forum\/|queryHisPeriodsPage/.test(request.url())) asked.count += 1;
  });
  return asked;
}

test("the lotteries stay at the top, change the forum, and keep what was loaded", async ({
  page,
  server,
}) => {
  await server.control(profile);
  // Must come before the page is opened, or the app would start on real timers that fastForward
  // doesn't reach.
  await page.clock.install();
  await openHome(page);
  const headlines = part(page, "headlines");
  await expect(headlines).toContainText("本周开奖时间安排");
  const pinned = page.getByTestId("pinned-lotteries");
  await expect(pinned).toBeHidden();
  await headlines.scrollIntoViewIfNeeded();
  await page.getByTestId("forum-foot").last().scrollIntoViewIfNeeded();

  await pinned.getByText("一分六合彩").click();
  await expect(headlines).toContainText("一分六合彩开奖时间说明");
  await expect(part(page, "hall")).toContainText("盯久了眼睛会累");
  await expect(page.frameLocator("iframe").getByText("全天每分钟一期")).toBeVisible();

  // By now both lotteries have been loaded once, so going back to the first has to work without a
  // single request. The count is read only after the hall's text has changed, when a request for
  // it would already have been seen.
  const asked = countQuestions(page);
  await chooser(page).getByText("香港六合彩").click();
  await expect(headlines).toContainText("本周开奖时间安排");
  await expect(part(page, "hall")).toContainText("近三十期波色统计");
  expect(asked.count).toBe(0);
  // The same kind of change has to ask again after 31 seconds: what was loaded is reused for a
  // while, not for good.
  await page.clock.fastForward(31_000);
  await chooser(page).getByText("一分六合彩").click();
  await expect.poll(() => asked.count).toBeGreaterThan(0);
});

test("arrows lead to older material, and whoever was at the newest finds the next one", async ({
  page,
  server,
}) => {
  // A clockShift replaces the one before, so later steps are written as noon plus the minutes
  // gone. Adding to and subtracting from the period number works only while number - 1 to number +
  // 6 lie in one unbroken run.
  const noon = toNoon();
  await server.control({ ...profile, clockShift: noon });
  await page.clock.install();
  await openHome(page);
  await chooser(page).getByText("一分六合彩").click();
  // In this test the name stands for the locator and hides the imported function.
  const period = page.getByTestId("material-period");
  const lines = page.getByTestId("material-line");
  await expect(lines.first()).toBeVisible();
  // Waits for the twelve-digit form, since textContent below takes whatever is there at that
  // moment, and that could still be the seven-digit period of the lottery shown before.
  await expect(period).toHaveText(/^第20\d{10}期$/);
  const newest = (await period.textContent()) ?? "";
  const number = Number(/\d+/.exec(newest)?.[0]);
  await page.getByTestId("older-period").click();
  await expect(period).toHaveText(`第${number - 1}期`);
  // With 200000000720 as the newest, the older one is 200000000719 and its line starts with 719.
  await expect(lines.first()).toContainText(`${String(number - 1).slice(-3)}期-特码大小`);
  await page.getByTestId("newer-period").click();
  await expect(period).toHaveText(newest);

  await page.getByTestId("tab-LotteryHall").click();
  await server.control({ clockShift: noon + 60_000 });
  await page.getByTestId("tab-IndexPage").click();
  await expect(period).toHaveText(`第${number + 1}期`);

  // Also on a lottery that is chosen only later, and none in between is missing.
  await chooser(page).getByText("香港六合彩").click();
  await expect(period).toHaveText(/^第20\d{5}期$/);
  await page.getByTestId("tab-LotteryHall").click();
  await server.control({ clockShift: noon + 5 * 60_000 });
  // The server went from one minute past noon to five, so the page's clock is moved by the same
  // four minutes.
  await page.clock.fastForward(4 * 60_000);
  // Listening starts before the press so that a quick answer isn't missed. It is awaited before
  // the other lottery is chosen, so the choice meets the new state.
  const latest = page.waitForResponse(/getLotteryLatelyLpVo/);
  await page.getByTestId("tab-IndexPage").click();
  await latest;
  await chooser(page).getByText("一分六合彩").click();
  await expect(period).toHaveText(`第${number + 5}期`);
  await page.getByTestId("older-period").click();
  await page.getByTestId("older-period").click();
  // Two steps back from + 5 end at + 3 only if + 4 is there between them.
  await expect(period).toHaveText(`第${number + 3}期`);

  // So does whoever was in another app.
  await page.getByTestId("newer-period").click();
  await page.getByTestId("newer-period").click();
  // The two steps forward have led back to + 5, the newest, and only from there is the next one
  // expected to appear by itself.
  await server.control({ clockShift: noon + 6 * 60_000 });
  await leaveAndReturn(page);
  await expect(period).toHaveText(`第${number + 6}期`);
});

test("a draw is shown as soon as it is out", async ({ page, server, practice: { world } }) => {
  await server.control(profile);
  await openHome(page);
  await chooser(page).getByText("一分六合彩").click();
  await page.getByTestId("tab-LotteryHall").click();
  // Its time is the full minute, and the numbers come four seconds later.
  await server.control({ clockShift: 57_000 - (Date.now() % 60_000) });
  // The shift above puts the server at second 57 of its minute: at a real second 20 it is 37
  // seconds ahead. The period running now therefore ends about three seconds later, and its number
  // is worked out from the server's clock, not the real one.
  const lhc = findLottery("FFLHC") as Lottery;
  const { periodsNumber } = period(lhc, runningIndex(lhc, world.now()), world.now());
  const drawn = page.waitForResponse(async (answer) => {
    if (!answer.url().endsWith("queryDrawNumber")) return false;
    const { data } = await answer.json();
    // The draw before may be asked for as well.
    return data?.periodsNumber === periodsNumber && Boolean(data.drawingNumber);
  });
  await page.getByTestId("tab-IndexPage").click();
  const { data } = await (await drawn).json();
  const panel = page.getByTestId("draw-countdown");
  await expect(panel).toContainText(`第${periodsNumber}期`);
  // Turns "5,12,30" into a pattern with the same numbers in the same order and anything but digits
  // between them, so the markup around them doesn't matter. The two-second limit is what tests "as
  // soon as".
  const numbers = data.drawingNumber.split(",").join("[^\\d]+");
  await expect(panel).toContainText(new RegExp(numbers), { timeout: 2000 });
});

test("posts of followed authors are there for the member alone", async ({ page, server }) => {
  await server.control(profile);
  await openLoggedIn(page);
  const hall = part(page, "hall");
  await hall.getByText("我的关注").click();
  await expect(hall.getByTestId("forum-post").first()).toBeVisible();
  await expect(part(page, "follows")).toContainText(/\d+人/);
  await page.getByTestId("home-menu").click();
  await page.getByTestId("log-out").click();
  await expect(hall.getByTestId("forum-guest")).toBeVisible();
  await expect(hall.getByTestId("forum-post")).toHaveCount(0);
  await expect(part(page, "follows")).toContainText("请登录后查看");
});

test("what belongs to a member nobody could tell of is there on coming back", async ({
  page,
  server,
}) => {
  const paths = { "memberuser/getInfo": { code: 50001, msg: "会员资料暂时无法加载" } };
  await server.control({ ...profile, paths });
  await openLoggedIn(page);
  const follows = part(page, "follows");
  await expect(part(page, "hall").getByTestId("forum-post").first()).toBeVisible();
  // The posts are waited for first, because a check that a text is missing also passes on a page
  // that is still loading.
  await expect(follows).not.toContainText("人");
  // Null takes the rule away again; changing tabs, without a reload, must then be enough to fetch
  // the member's data.
  await server.control({ paths: { "memberuser/getInfo": null } });
  await page.getByTestId("tab-LotteryHall").click();
  await page.getByTestId("tab-IndexPage").click();
  await expect(follows).toContainText(/\d+人/);
});
