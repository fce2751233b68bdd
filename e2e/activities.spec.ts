/*
 * Plays through applications, daily sign-ins, the exchange of points, prize wheels and red bags,
 * and tries the script that finds pictures on other hosts. The recurring question is whether
 * something that may happen once does so when a tap is doubled, an answer is lost or the day
 * changes; sentTo counts the requests that prove it. The server's clock moves by clockShift and
 * the browser's by page.clock, independently, so a test that needs both must move both. Draws and
 * grabs made directly in the world stand for the same member on another phone.
 */
import type { Member } from "../server/world/members";
import { exchangeTypes } from "../server/world/points";
import { PrizeWheels } from "../server/world/prizeWheel";
import { RedBags } from "../server/world/redBags";
import { createdUEditorWeb } from "../src/common/webpage/pageBuilders";
import {
  pictureLoadingStyle,
  pictureRetryScript,
} from "../src/community/activities/images/pageScript";
import {
  expect,
  expectClearOfBar,
  leaveAndReturn,
  networkNoticeGone,
  openHome,
  openLoggedIn,
  sentTo,
  test,
  toNoon,
} from "./app";
import { logIn } from "./entry";
import { openFromSideMenu, sideMenu } from "./sideMenu";

const entry = (label: string, navigate: string) => ({ label, navigate, query: { back: true } });

test("an application goes out once, and stands in the records until it is decided", async ({
  page,
  server,
}) => {
  // The second's delay keeps the first request open while the other half of the double click
  // arrives.
  await server.control({
    config: sideMenu(entry("活动", "ActivitiesHome")),
    paths: { "memberactivityapply/apply": { delay: 1000 } },
  });
  await openLoggedIn(page);
  await openFromSideMenu(page, "活动");
  const first = page.getByTestId("activity").first();
  await expect(first).toContainText("点击申请");
  await first.click();
  await page.getByTestId("apply").click();
  await expect(page.getByTestId("apply-sheet")).toContainText("每天可申请1次");
  await expectClearOfBar(page);
  await page.getByTestId("apply-content").fill("达标申请88元");
  await page.getByTestId("apply-send").dblclick();
  // Nobody leaves for another activity, over which the success would stand.
  await expect(page.getByText("提交中")).toBeVisible();
  await expect(page.getByText("提交成功，请等待审批")).toBeVisible();
  await page.getByText("确认", { exact: true }).click();
  await expect(page.getByTestId("apply")).toBeHidden();
  expect(await sentTo(server, "memberactivityapply/apply")).toHaveLength(1);

  await page.getByTestId("back").last().click();
  await expect(first).toContainText("申请中");
  await expect(page.getByTestId("activity-filter-2")).toHaveText("申请中(1)");
  await page.getByTestId("segment-1").click();
  const record = page.getByTestId("record");
  await expect(record).toContainText("达标申请88元");
  await expect(record).toContainText("申请中");
  // Changes the server only; the record shows it once another tab is chosen.
  await server.control({ applications: "approve" });
  await page.getByTestId("page-tab-已通过").click();
  await expect(record).toContainText("88.00");

  // One whose answer gets lost is not offered again before it is known what became of it.
  await page.getByTestId("segment-0").click();
  // There is no first() here: Playwright refuses to click when several match, so exactly one
  // activity may still offer an application.
  await page.getByTestId("activity").getByText("点击申请").click();
  await page.getByTestId("apply").click();
  // Both ways to the truth are cut: the answer to the application is lost, and the question about
  // its state fails. The page then shows an error, without the button that could send a second
  // one.
  await server.control({
    paths: {
      "memberactivityapply/apply": { lost: true },
      "memberactivityapply/getApplyStsSum": { status: 500 },
    },
  });
  await page.getByTestId("apply-send").click();
  await expect(page.getByText("活动加载失败，请稍后重试")).toBeVisible();
  await expect(page.getByTestId("apply")).toBeHidden();
});

test("whoever has to log in for an application goes on with its activity", async ({
  page,
  server,
}) => {
  await server.control({ config: sideMenu(entry("活动", "ActivitiesHome")) });
  await openHome(page);
  await openFromSideMenu(page, "活动");
  // A guest finds another label on the activities than a member does.
  await page.getByTestId("activity").getByText("登录后申请").first().click();
  await page.getByTestId("apply").click();
  await logIn(page, "demo88", "demo1234");
  await expect(page.getByTestId("apply")).toHaveText("立即申请");
  // The list below was loaded for a guest, and has to show the member's state on the way back.
  await page.getByTestId("back").last().click();
  await expect(page.getByTestId("activity").first()).toContainText("点击申请");
});

test("a signed day brings points, and points become money once", async ({ page, server }) => {
  // From noon, midnight is a known twelve hours off and can't come by chance while the test runs.
  const noon = toNoon();
  await server.control({
    config: sideMenu(entry("签到", "CheckRegister"), entry("积分", "IntegralExchange")),
    clockShift: noon,
  });
  // Installed before the page loads, so that its timers run on the clock that is moved forward
  // later.
  await page.clock.install();
  await openLoggedIn(page);
  await openFromSideMenu(page, "签到");
  const button = page.getByTestId("sign-in");
  await expect(button).toHaveText("立即签到");
  await button.dblclick();
  await expect(page.getByTestId("signed")).toContainText("当前3560积分+10积分");
  await page.getByTestId("close-signed").click();
  await expect(button).toHaveText("已签到");
  await page.getByTestId("my-sign-ins").click();
  await expect(page.getByTestId("totalSignCount")).toHaveText("36");
  await page.getByTestId("sign-ins-after").click();
  await expect(page.getByTestId("sign-ins-page")).toHaveText("2/4");
  await page.getByTestId("close-sign-ins").click();
  expect(await sentTo(server, "signIn/memberSignIn")).toHaveLength(1);

  // Another day begins while the screen stands.
  const untilMidnight = 12 * 3600_000 + 1000;
  // The server's day and the page's timers move by the same twelve hours and one second. With the
  // server alone, nothing would tell the standing screen that a new day has begun.
  await server.control({ clockShift: noon + untilMidnight });
  await page.clock.fastForward(untilMidnight);
  await expect(button).toHaveText("立即签到");
  // Only one answer is lost, so the app can still ask afterwards whether the day is signed.
  await server.control({ paths: { "signIn/memberSignIn": { lost: true, times: 1 } } });
  await button.click();
  await expect(button).toHaveText("已签到");
  await page.getByTestId("back").last().click();

  await openFromSideMenu(page, "积分");
  const points = page.getByTestId("points-balance");
  // The 3560 shown before already held the first day's 10 points; the second sign-in counts too,
  // though its answer was lost.
  await expect(points).toHaveText("3570");
  // The exchange takes place and only its answer is lost: 3570 - 200 leaves 3370 points, and at
  // 100:1 the money grows by 2.
  await server.control({ paths: { "signIn/exchange": { lost: true, times: 1 } } });
  await page.getByTestId("exchange-points").fill("200");
  await page.getByTestId("exchange").click();
  await expect(page.getByText("结果未知")).toBeVisible();
  await expect(points).toHaveText("3370");
  await expect(page.getByTestId("money-balance")).toHaveText("8890.66");

  // The very same again, though written otherwise.
  await page.getByTestId("exchange-points").fill("00200");
  // The amounts are compared as numbers, so 00200 is known as the 200 whose outcome was unclear.
  // The app asks first, and cancelling sends nothing.
  await page.getByTestId("exchange").click();
  await page.getByText("取消", { exact: true }).click();
  expect(await sentTo(server, "signIn/exchange")).toHaveLength(1);

  // Nobody gets less than the page says.
  const usual = exchangeTypes[0] as (typeof exchangeTypes)[number];
  await page.getByTestId("exchange-points").fill("300");
  // This object is the server's own, so the rule changes behind the page. The page still promises
  // 3 for 300 points where the server would now give 1. The old ratio has to be put back, as later
  // steps count on it.
  usual.exchangeRatio = "300:1";
  await page.getByTestId("exchange").click();
  await expect(page.getByText("兑换规则有变化，请核对后再兑换")).toBeVisible();
  await expect(page.getByText("300积分兑换1现金")).toBeVisible();
  usual.exchangeRatio = "100:1";
  // The page keeps the ratio it last heard until it is fetched again on the return.
  await leaveAndReturn(page);
  await expect(page.getByText("100积分兑换1现金")).toBeVisible();
  await page.getByTestId("exchange").click();
  await expect(page.getByText("兑换成功，3元已到账")).toBeVisible();
  await expect(page.getByTestId("exchange-points")).toHaveValue("");
  // The texts of a record run together: -300, then the 3070 points left of 3370.
  await expect(page.getByTestId("points-record").first()).toContainText("积分兑换-3003070");

  // The other kind has a ratio of its own.
  await page.getByTestId("back").last().click();
  await page.getByTestId("exchange-type").click();
  await page.getByText("高额兑换").click();
  await page.getByText("确认", { exact: true }).click();
  // 800 points for 10 is a ratio of 80:1; at the usual 100:1 they would bring 8.
  await page.getByTestId("exchange-points").fill("800");
  await page.getByTestId("exchange").click();
  await expect(page.getByText("兑换成功，10元已到账")).toBeVisible();
});

test("points are exchanged by the kind that was shown", async ({ page, server }) => {
  // Replaces the server's list of exchange kinds by the given ones, in the given order.
  const offer = (...data: object[]) =>
    server.control({ paths: { "signIn/getSignInExchangeConfig": { code: 12200, data } } });
  // Like the first kind but for its id and name. The offers spell the id integralExcahngeId, the
  // request checked below integralExchangeId.
  const other = { ...exchangeTypes[0], integralExcahngeId: 9, name: "限时兑换" };
  await server.control({ config: sideMenu(entry("积分", "IntegralExchange")) });
  await openLoggedIn(page);
  await openFromSideMenu(page, "积分");
  const points = page.getByTestId("exchange-points");
  const type = page.getByTestId("exchange-type");
  await points.fill("2000");
  await expect(type).toContainText("普通兑换");
  // The new kind takes the first place, so a choice remembered by position would slip to it.
  // Opening the records and coming back makes the page meet the changed list.
  await offer(other, ...exchangeTypes);
  await page.getByTestId("points-records").click();
  await page.getByTestId("back").last().click();
  await expect(type).toContainText("普通兑换");
  await expect(points).toHaveValue("2000");
  await page.getByTestId("exchange").click();
  await expect(page.getByText("兑换成功，20元已到账")).toBeVisible();
  // 31 is the id of the kind that was shown, not the 9 of the one that now leads the list.
  expect(await sentTo(server, "signIn/exchange")).toMatchObject([{ integralExchangeId: 31 }]);

  // What was typed was meant for the kind that has gone.
  await expect(page.getByTestId("points-record").first()).toContainText("-2000");
  await page.getByTestId("back").last().click();
  await points.fill("500");
  await offer(other);
  await leaveAndReturn(page);
  await expect(type).toContainText("限时兑换");
  await expect(points).toHaveValue("");
});

test("every outcome of a draw is told", async ({ page, server }) => {
  const { app_config } = sideMenu(entry("转盘", "PrizeWheel"));
  // Spread first, so that what sideMenu put into the template stays beside the added indexApp.
  const template = { ...app_config.template, indexApp: "rolodu" };
  await server.control({ config: { app_config: { ...app_config, template } }, wheelPrize: 3 });
  await openLoggedIn(page);
  await openFromSideMenu(page, "转盘");
  await page.getByTestId("wheel").first().click();
  const draw = page.getByTestId("draw");
  // A dispatched event doesn't wait for the button to be still or uncovered, so the second one
  // surely comes while the wheel turns. It brings a notice and no request.
  await draw.dispatchEvent("click");
  await draw.dispatchEvent("click");
  await expect(page.getByText("正在抽奖中")).toBeVisible();
  await expect(page.getByTestId("won-prize")).toHaveText("18元彩金");
  await expect(page.getByTestId("draws-left")).toHaveText("4");
  await page.getByTestId("drawn").click();

  // The home knows of the money at once.
  await page.getByTestId("back").last().click();
  await page.getByTestId("back").last().click();
  await page.getByTestId("tab-IndexPage").click();
  // 8888.66 and the prize of 18. The short limit leaves little room for a later refresh to bring
  // the sum by chance.
  await expect(page.getByTestId("account")).toContainText("8906.66", { timeout: 2000 });
  await openFromSideMenu(page, "转盘");
  await page.getByTestId("wheel").first().click();

  // No sector bears this one.
  await server.control({ wheelPrize: 9 });
  await draw.dispatchEvent("click");
  await expect(page.getByTestId("won-prize")).toHaveText("京东卡");
  await page.getByTestId("drawn").click();

  await server.control({ wheelPrize: 1 });
  // A draw without a prize still opens the box, but names nothing won.
  await draw.dispatchEvent("click");
  await expect(page.getByTestId("drawn")).toBeVisible();
  await expect(page.getByTestId("won-prize")).toBeHidden();
  await page.getByTestId("drawn").click();
  // Four clicks so far but three draws, as the one during the first turn didn't count.
  expect(await sentTo(server, "drawPrize")).toHaveLength(3);

  await page.getByTestId("wheel-records").click();
  await expect(page.getByTestId("record")).toHaveCount(3);
  await page.getByTestId("page-tab-未发放").click();
  await expect(page.getByTestId("record")).toHaveText(/京东卡.*过期失效/);

  // A lost answer may have been a prize.
  await page.getByTestId("back").last().click();
  await server.control({ paths: { drawPrize: { lost: true, times: 1 } } });
  await draw.dispatchEvent("click");
  await expect(page.getByTestId("toast")).toContainText("请查看中奖记录");
  await networkNoticeGone(page);

  // Who leaves while the wheel turns has won all the same.
  await server.control({ wheelPrize: 3 });
  await draw.dispatchEvent("click");
  // Three draws, the lost one and this. The request has to be out before the screen is left, or
  // there might be no draw to tell of.
  await expect.poll(() => sentTo(server, "drawPrize")).toHaveLength(5);
  await page.getByTestId("back").last().click();
  await expect(page.getByTestId("toast")).toContainText("18元彩金");
});

test("draws of a new day count after midnight", async ({ page, server, practice }) => {
  const minute = 60_000;
  // The shift that brings the server to midnight; the test starts five minutes before it, at
  // 23:55.
  const midnight = toNoon() + 12 * 60 * minute;
  await server.control({
    config: sideMenu(entry("转盘", "PrizeWheel"), entry("记录", "PrizeWheelRecords")),
    wheelPrize: 3,
    clockShift: midnight - 5 * minute,
  });
  const wheels = practice.world.part(PrizeWheels);
  const member = practice.world.members.find("demo88") as Member;
  const id = wheels.list("")[0]?.id;
  // Uses up the old day's draws on the first wheel, the same that the page opens below.
  while (wheels.drawsLeft(member, id) > 0) wheels.draw(member, id);
  await openLoggedIn(page);
  await openFromSideMenu(page, "转盘");
  await page.getByTestId("wheel").first().click();
  const draw = page.getByTestId("draw");
  await draw.dispatchEvent("click");
  await expect(page.getByText("无剩余抽奖次数")).toBeVisible();
  // Only the server's clock moves. The page still believes that no draws are left, and must not
  // refuse on that ground.
  await server.control({ clockShift: midnight });
  await draw.dispatchEvent("click");
  await expect(page.getByTestId("won-prize")).toHaveText("18元彩金");
  await page.getByTestId("drawn").click();
  // Who comes back to the app sees how many are left by now.
  wheels.draw(member, id);
  await leaveAndReturn(page);
  // A new day grants five: one was drawn on the page and one in the world.
  await expect(page.getByTestId("draws-left")).toHaveText("3");

  // Records below the wheel know of the next one, too.
  await page.getByTestId("back").last().click();
  await page.getByTestId("back").last().click();
  await openFromSideMenu(page, "记录");
  // The two since midnight; those used up before it are not in this list.
  await expect(page.getByTestId("record")).toHaveCount(2);
  // Goes from the records to the wheels, so the records stay underneath and are reached again by
  // two steps back.
  await page.getByTestId("segment-0").click();
  await page.getByTestId("wheel").first().click();
  await draw.dispatchEvent("click");
  await page.getByTestId("drawn").click();
  await page.getByTestId("back").last().click();
  await page.getByTestId("back").last().click();
  await expect(page.getByTestId("record")).toHaveCount(3);
});

test("red bags lie within reach, however low the operator's picture", async ({ page, server }) => {
  const { app_config } = sideMenu(entry("红包", "Redbag"));
  const template = { ...app_config.template, redbag: "losafa" };
  await server.control({
    config: {
      app_config: { ...app_config, template },
      red_bag: { backgroundApp: "/activity/wheel-1.png" },
    },
    redBag: { opensIn: 0, lasts: 60_000 },
  });
  await openLoggedIn(page);
  await openFromSideMenu(page, "红包");
  // Unlike a dispatched event, a real click needs the button visible and uncovered, which is what
  // this test is about.
  await page.getByTestId("grab").first().click();
  await expect(page.getByTestId("red-bag-won")).toBeVisible();
});

test("a red bag opens while the app is away, and two quick taps grab once", async ({
  page,
  server,
  practice,
}) => {
  const minutes = 60_000;
  await server.control({
    config: sideMenu(entry("红包", "Redbag")),
    redBag: { opensIn: 5 * minutes, lasts: 30 * minutes },
  });
  await page.clock.install();
  await openLoggedIn(page);
  await openFromSideMenu(page, "红包");
  const status = page.getByTestId("red-bag-status");
  // Five minutes less the seconds that opening took, hence 04.
  await expect(status).toContainText("离活动开始: 00天00小时04分");
  // Ten minutes on, the bag is open: 5 + 30 - 10 leaves 25 minutes, less those seconds, hence 24.
  // Both clocks move, as the countdown runs in the page and the grab is judged by the server.
  await server.control({ clockShift: 10 * minutes });
  await page.clock.fastForward(10 * minutes);
  await expect(status).toContainText("离活动结束: 00天00小时24分");

  // Long enough for the second tap to find the first grab still under way.
  await server.control({ paths: { "redBag/grabRedBag": { delay: 300 } } });
  await page.getByTestId("grab").dblclick();
  await expect(page.getByTestId("red-bag-won")).toContainText("4.67 元");
  await page.getByTestId("close-red-bag-won").click();
  const left = page.getByTestId("grabs-left");
  await expect(left).toHaveText("剩余可抢次数：2");
  expect(await sentTo(server, "grabRedBag")).toHaveLength(1);

  // Another phone takes the rest.
  const bags = practice.world.part(RedBags);
  const member = practice.world.members.find("demo88") as Member;
  // The page goes on showing 2 left, so the next tap is refused by the server's count and not by
  // its own.
  while (bags.left(member) > 0) bags.grab(member);
  await page.getByTestId("grab").click();
  await expect(page.getByTestId("toast")).toContainText("抢红包次数已用完");

  await server.control({ redBag: { opensIn: 5 * minutes, lasts: 30 * minutes } });
  await leaveAndReturn(page);
  await expect(status).toContainText("离活动开始");
});

test("a page tries its pictures on the other hosts", async ({ page, server }) => {
  // One host where no picture can be fetched, and one address that answers without a picture.
  const [dead, gone] = ["http://localhost:1", `${server.origin}/nothing`];
  const html = `<img src="${dead}/activity/fish-1.png?a=1"><img src="${gone}">`;
  const script = pictureRetryScript([dead, server.origin]);
  // Setting the content keeps the address, so the markup runs as a page of this server.
  await page.goto("/outside/probe");
  await page.setContent(createdUEditorWeb(html, pictureLoadingStyle, script));
  const [moved, given] = [page.locator("img").first(), page.locator("img").last()];
  // Only the host is exchanged; the path and the query stay.
  await expect(moved).toHaveAttribute("src", `${server.origin}/activity/fish-1.png?a=1`);
  await expect(moved).toHaveAttribute("data-activity-image-loaded", "true");
  // A width of its own proves that the picture was really decoded, beyond the mark the script
  // sets.
  await expect(moved).toHaveJSProperty("naturalWidth", 702);
  // Out of hosts, the script marks this one as well, though it has no picture.
  await expect(given).toHaveAttribute("data-activity-image-loaded", "true");
});
