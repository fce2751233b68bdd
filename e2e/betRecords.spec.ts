/*
 * Follows bets after they are placed: in the lists, on the page of a single one, through
 * cancelling, drawing, filtering and the member's return to the app. Bets come about in three
 * ways: paid for in the app, booked straight into the server's world, or given to the server as
 * ready records of other platforms. The side menu is configured with links to the pages needed,
 * which has to happen before the app opens. Time passes by shifting the server's clock, and the
 * page is then told that the member has come back.
 */
import type { Page } from "@playwright/test";
import { BetBook } from "../server/world/betBook";
import { findLottery, type Lottery } from "../server/world/lotteries";
import type { Member } from "../server/world/members";
import { saleIndex } from "../server/world/periods";
import type { World } from "../server/world/world";
import {
  type Control,
  expect,
  leaveAndReturn,
  openLoggedIn,
  scrollRecordsTo,
  test,
  toNoon,
} from "./app";
import { periodsBegun } from "./betRoute";
import { openFromSideMenu, sideMenu } from "./sideMenu";

const lottery = { lotteryCode: "WFSSC", lotteryTypeCode: "SSC", lotteryName: "五分时时彩" };
const minute = 60_000;
/**
 * One digit in the first of five places: 1 bet x 5 x 2 yuan makes the 10 that the basket and the
 * booked line below both state.
 */
const bet = { playwayCode: "DWD", betContent: "3||||", count: 1, betMultiplier: 5, unitAmount: 2 };
const basket = {
  ...lottery,
  betOrder: [
    {
      ...bet,
      rpRate: 0,
      countAmount: 10,
      playwayCurrent: "定位胆",
      countTicket: 1,
      playwayGroupCurrent: "定位胆",
    },
  ],
};

/**
 * The shift that the running test began with. Later shifts are counted from it, since each new one
 * replaces the one before and doesn't add to it.
 */
let begun = 0;

test.beforeEach(({ server }) => {
  begun = periodsBegun();
  return server.control({ clockShift: begun });
});

/**
 * An account left undefined falls back to the default of the login helper. The chase is needed
 * just by the test that opens its page, and the link carries it as the query.
 */
async function openApp(page: Page, server: Control, account?: string, chase?: object) {
  await server.control({
    config: sideMenu(
      { label: "购彩篮", navigate: "LotteryOrderList", query: basket },
      { label: "我的投注", navigate: "LotteryOrderHistory" },
      { label: "我的报表", navigate: "PersonalStatement" },
      { label: "我的追号", navigate: "LotteryOrderChaseDetail", query: { order: chase } },
    ),
  });
  await openLoggedIn(page, account);
}

const bets = (page: Page) => page.getByTestId("bet");

test("a bet is cancelled, and bet again", async ({ page, server }) => {
  await openApp(page, server);
  await openFromSideMenu(page, "购彩篮");
  await page.getByTestId("pay").click();
  await page.getByTestId("done").click();

  await openFromSideMenu(page, "我的投注");
  await expect(bets(page)).toHaveCount(1);
  await expect(bets(page)).toContainText("五分时时彩");
  await expect(bets(page)).toContainText("未开奖");
  await bets(page).click();
  await page.getByTestId("cancel-bet").last().click();
  await page.getByText("确定", { exact: true }).click();
  await expect(page.getByTestId("toast")).toContainText("撤单成功");
  await expect(page.getByTestId("order-content")).toContainText("是否中奖手工撤单");

  // Its stake is back.
  await page.getByTestId("bet-again").last().click();
  // The 10.00 paid from the basket have come back, so the balance is again what it was at the
  // start.
  await expect(page.getByTestId("lottery-header")).toContainText("8888.66");
  await page.getByTestId("group-DWD").click();
  await page.getByTestId("option-0-3").click();
  // A look at an earlier bet leaves the picks alone, though such a look has led here.
  await page.getByTestId("bet-help").click();
  await page.getByTestId("help-link").click();
  await bets(page).filter({ visible: true }).click();
  // Pages underneath stay in the document, with the detail seen before among them. Without the
  // filter, the count would take in those as well.
  const detail = page.getByTestId("order-content").filter({ visible: true });
  await expect(detail).toHaveCount(1);
  await page.getByTestId("back").last().click();
  await expect(detail).toHaveCount(0);
  await page.getByTestId("back").last().click();
  await page.getByTestId("confirm-bets").click();
  await page.getByTestId("amount-50").click();
  await page.getByTestId("bet-order").click();
  await expect(page.getByTestId("toast")).toContainText("购买成功");
  // One bet at 50: 8888.66 - 50 = 8838.66.
  await expect(page.getByTestId("lottery-header")).toContainText("8838.66");

  await page.getByTestId("back").last().click();
  await page.getByTestId("back").last().click();
  // The newest bet stands first. The order matters below, where the first and the last button are
  // pressed.
  await expect(page.getByTestId("bet-status")).toHaveText(["未开奖", "手工撤单"]);
  // The cancelled one has no way left to cancel it; the other has.
  await page.getByTestId("cancel-bet").last().click();
  await expect(page.getByTestId("confirm-box")).toHaveCount(0);
  await page.getByTestId("cancel-bet").first().click();
  await expect(page.getByTestId("confirm-box")).toContainText("定位胆 3|-|-|-|- 50.00元");
  // Near the corner, because a click in the middle of the dimmed area could land on the box that
  // lies over it. Closing it this way must leave the bet as it is.
  await page
    .getByTestId("touch-outside")
    .last()
    .click({ position: { x: 5, y: 5 } });
  await expect(page.getByTestId("bet-status")).toHaveText(["未开奖", "手工撤单"]);
  await page.getByTestId("filter-date").click();
  await page.getByTestId("filter-status").click();
  // The same words stand on the row of the cancelled bet, so the choice in the filter is the last
  // match.
  await page.getByText("手工撤单").last().click();
  await page.getByText("确认", { exact: true }).click();
  await page.getByText("确定", { exact: true }).click();
  await expect(page.getByTestId("bet-status")).toHaveText(["手工撤单"]);

  await page.getByTestId("back").last().click();
  await openFromSideMenu(page, "我的报表");
  // The cancelled 10.00 are not counted as staked; with them it would be 60.00.
  await expect(page.getByTestId("figure").first()).toHaveText("下注金额50.00元");
});

/**
 * The same bet as the server's book takes it, with its cost in cents: 1000 is 10.00 yuan. The type
 * is widened so that a test can set the other model, and whoever changes the count, multiplier or
 * unit has to change the cents as well.
 */
const placed = {
  ...bet,
  playwayName: "定位胆",
  playwayModel: 0 as 0 | 1,
  rpRate: 0,
  cents: 1000,
};

/** Books a bet for each of the next periods, and gives the number of its newest order. */
function book(world: World, line: typeof placed, count: number, isChase = false) {
  const sold = findLottery(lottery.lotteryCode) as Lottery;
  const first = saleIndex(sold, world.now());
  const periods = Array.from({ length: count }, (_, i) => ({
    index: first + i,
    multiplier: i + 1,
  }));
  const member = world.members.find("demo88") as Member;
  const chase = isChase ? { stopAfterWin: false } : undefined;
  world.part(BetBook).book(member, sold, [line], periods, chase);
  return world.part(BetBook).booked.at(-1)?.orderId;
}

test("who comes back to the app sees how the bets have ended", async ({
  page,
  server,
  practice: { world },
}) => {
  await openApp(page, server);
  // One of all ten digits wins.
  book(world, { ...placed, betContent: "0 1 2 3 4 5 6 7 8 9||||", count: 10, cents: 10_000 }, 1);
  // One for the period on sale and one for the next. As the newest stands first, the bet on ten
  // digits is the third row, and the first row belongs to the later period, which is still open
  // after one draw.
  book(world, { ...placed, playwayModel: 1 }, 2);
  await openFromSideMenu(page, "我的投注");
  const states = page.getByTestId("bet-status");
  await expect(states).toHaveText(["未开奖", "未开奖", "未开奖"]);
  // Moves the clock to so many periods of five minutes after the start, not after the last draw,
  // and settles what is due at once. The page isn't told: it has to find out by itself.
  const draw = async (count: number) => {
    await server.control({ clockShift: begun + count * 5 * minute });
    world.part(BetBook).settle();
  };
  await draw(1);
  await leaveAndReturn(page);
  // Ten bets of 10.00 were staked, of which exactly one wins, whatever is drawn. That makes the
  // sum certain without a fixed draw.
  await expect(states.nth(2)).toHaveText("中奖98.00元");
  await expect(bets(page).nth(2)).toContainText("投注金额:  100.00元");

  // So does who looked at one of them.
  await expect(states.first()).toHaveText("未开奖");
  await bets(page).first().click();
  await expect(page.getByTestId("order-content")).toContainText("尚未开奖");
  await draw(2);
  await leaveAndReturn(page);
  // A digit and a comma are asked for because the label alone would not show that the numbers have
  // arrived.
  await expect(page.getByTestId("order-content")).toContainText(/开奖号码：\d,/);

  // And who tries to cancel one that has been drawn before their eyes.
  book(world, { ...placed, playwayModel: 1 }, 1);
  await page.getByTestId("back").last().click();
  await expect(states).toHaveCount(4);
  await bets(page).first().click();
  await expect(page.getByTestId("order-content")).toContainText("尚未开奖");
  // Without a return to the app this time, so the page still offers to cancel a bet that is
  // already decided. The attempt has to end with the drawn numbers on the page.
  await draw(3);
  await page.getByTestId("cancel-bet").last().click();
  await page.getByText("确定", { exact: true }).click();
  await expect(page.getByTestId("order-content")).toContainText(/开奖号码：\d,/);
  await page.getByTestId("bet-again").last().click();
  // It was made at odds.
  await expect(page.getByTestId("quick-amounts")).toBeVisible();
});

test("今日 is the new day for whoever comes back to the app after midnight", async ({
  page,
  server,
  practice: { world },
}) => {
  // Replaces the shift set before the test. A start at noon keeps the first bet clear of midnight,
  // whatever the hour of the run.
  const noon = toNoon();
  await server.control({ clockShift: noon });
  await openApp(page, server);
  book(world, placed, 1);
  await openFromSideMenu(page, "我的投注");
  await expect(bets(page)).toHaveCount(1);
  // Thirteen hours after noon is one o'clock on the next day.
  await server.control({ clockShift: noon + 13 * 60 * minute });
  book(world, placed, 2);
  await leaveAndReturn(page);
  // Two are from the new day. If the list still asked for the old one, or for both, it would show
  // another number.
  await expect(bets(page)).toHaveCount(2);
  await page.getByTestId("filter-list").click();
  await page.getByTestId("choice-FFSSC").click();
  // The end of the list has to be reached first; a list that is still loading has no bets either.
  await expect(page.getByText("没有更多的数据了")).toBeVisible();
  await expect(bets(page)).toHaveCount(0);
});

test("a chase has an order for each period, and is stopped where it is read", async ({
  page,
  server,
  practice: { world },
}) => {
  const periods = 45;
  // Booked before the app opens, because the link in the menu needs the order's number.
  const orderId = book(world, placed, periods, true);
  await openApp(page, server, undefined, { orderId });
  await openFromSideMenu(page, "我的追号");
  const orders = page.getByTestId("order").filter({ visible: true });
  // The second period has the multiplier 2, so it costs 2 x 10.00.
  await expect(orders.nth(1)).toContainText("共2倍");
  await expect(orders.nth(1)).toContainText("20.00元");
  await orders.nth(1).click();
  await expect(page.getByText("彩票信息")).toBeVisible();
  await expect(orders).toHaveCount(1);
  await orders.click();
  await expect(page.getByTestId("order-content")).toContainText("投注金额20.00元");
  await page.getByTestId("cancel-bet").last().click();
  await page.getByText("确定", { exact: true }).click();
  await expect(page.getByTestId("order-content")).toContainText("是否中奖手工撤单");
  await page.getByTestId("back").last().click();
  // Each page on the way back has to show the change made two levels deeper, without being opened
  // anew.
  await expect(orders).toContainText("手工撤单");
  await page.getByTestId("back").last().click();
  await expect(orders.nth(1)).toContainText("手工撤单");
  await page.getByTestId("back").last().click();

  // The next periods stand at the end.
  await openFromSideMenu(page, "我的投注");
  await scrollRecordsTo(page, "没有更多的数据了");
  await bets(page).last().click();
  await expect(page.getByTestId("order-content")).toContainText("投注金额10.00元");
  await page.getByTestId("back").last().click();
  await expect(page.getByTestId("order-content")).toHaveCount(0);
  // In a browser, a list that was left at once after scrolling draws its rows with the next scroll.
  await page.getByTestId("records").dispatchEvent("scroll");
  // The row between these two is the second period, which was cancelled above. The last is the
  // first period, the third from the end is the third.
  for (const place of [-1, -3]) {
    const row = bets(page).nth(place);
    await expect(row).toBeInViewport();
    // The row is found by its place, so this also relies on a cancelled bet staying where it was
    // in the list.
    await row.getByTestId("cancel-bet").click();
    await page.getByText("确定", { exact: true }).click();
    await expect(row.getByTestId("bet-status")).toHaveText("手工撤单");
  }
});

test("a filter over three pages, of which one fails at first", async ({ page, server }) => {
  const game = { kind: "elegame", gameName: "海岛宝箱", betValid: "8.00" };
  await server.control({
    gameBets: [
      ...Array.from({ length: 45 }, () => ({ ...game, platformCode: "MG" })),
      { ...game, gameName: "别家的游戏", platformCode: "JDB" },
    ],
    config: sideMenu({ label: "投注平台", navigate: "BettingPlatform" }),
  });
  await openLoggedIn(page);
  await openFromSideMenu(page, "投注平台");
  await page.getByTestId("kind-elegame").click();
  const rows = page.getByTestId("game-bet");
  // The record given last stands first, so the other platform's game is in sight before the filter
  // and has to vanish with it.
  await expect(rows.first()).toContainText("别家的游戏");
  await page.getByTestId("filter-list").click();
  await page.getByTestId("choice-MG").click();
  await expect(rows.first()).toContainText("海岛宝箱");
  await expect(rows.first()).toContainText("中奖金额:0.00元有效投注金额:8.00元");
  // The loss is the whole stake of 10.00, not the 8.00 that count as valid.
  await expect(rows.first()).toContainText("盈亏金额:-10.00元");

  // Ordered after the first filtered page has come, as it holds for a single request: any earlier,
  // that page would use it up and scrolling would meet no failure.
  await server.control({
    paths: { "dsfbet/queryPageElegame": { code: 500, msg: "系统繁忙", times: 1 } },
  });
  await scrollRecordsTo(page, "加载失败，点击重试");
  await page.getByText("加载失败，点击重试").click();
  await scrollRecordsTo(page, "没有更多的数据了");
  // Checked at the end of the list, when all pages are in: the page fetched by the second try must
  // have kept the filter, too.
  await expect(rows.filter({ hasText: "别家的游戏" })).toHaveCount(0);

  // What was changed in the drop-down doesn't apply, and "取消" takes it back.
  await page.getByTestId("filter-date").click();
  await page.getByTestId("query-lower").click();
  await page.getByTestId("filter-search").fill("river21");
  await page.getByText("取消", { exact: true }).click();
  await page.getByTestId("filter-date").click();
  await expect(page.getByTestId("filter-search")).toHaveCount(0);
});

test("an open sports bet tells its result once the member is back", async ({ page, server }) => {
  // Hides the lottery bet of the same name at the top of the file.
  const bet = { kind: "sports", orderId: 7, platformCode: "SB", status: 0 };
  await server.control({
    gameBets: [{ ...bet, orderId: 6 }, bet],
    config: sideMenu({ label: "投注平台", navigate: "BettingPlatform" }),
  });
  await openLoggedIn(page);
  await openFromSideMenu(page, "投注平台");
  await page.getByTestId("kind-sports").click();
  await page.getByTestId("game-bet").first().click();
  await expect(page.getByTestId("sports-bet")).toContainText("投注状态：未结算");
  // The same order number as the bet that was opened, now with a result. The other bet is missing
  // from this answer, so the open page has to pick up the one it shows.
  const list = [{ ...bet, betAmount: "10.00", status: 1, gainAmount: "8.50" }];
  await server.control({
    paths: { "dsfbet/queryPageSports": { code: 12200, data: { list, totalCount: 1 } } },
  });
  await leaveAndReturn(page);
  await expect(page.getByTestId("sports-bet")).toContainText("盈亏金额：8.50元");
});
