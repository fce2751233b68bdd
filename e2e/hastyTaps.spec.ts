/*
 * Plays a member who taps faster than the screen changes, and checks that a second tap neither
 * repeats a request nor presses what has just come or been laid bare. Places are measured first
 * and then tapped by their coordinates, which leaves out Playwright's waiting for a steady,
 * uncovered button. The bet and recall tests install a fake clock before the page opens, stop it
 * with stopClock and move it on with runFor, so the gap between two taps is exact. What reached
 * the server is counted through sentTo.
 */
import type { Locator, Page } from "@playwright/test";
import { PlatformWallets } from "../server/world/wallets";
import { type Control, expect, openLoggedIn, sentTo, test } from "./app";
import { openRoute, periodsBegun } from "./betRoute";
import { openFromSideMenu, sideMenu } from "./sideMenu";

type Box = NonNullable<Awaited<ReturnType<Locator["boundingBox"]>>>;

/** A tap that waits for nothing: it falls on whatever lies there by then. */
async function thumbOver(page: Page, button: Locator) {
  // The place is measured once, here. The function returned can be called many times and goes on
  // hitting the same spot after the button has moved, been covered or gone.
  const box = await button.boundingBox();
  if (!box) throw new Error("The button can't be seen");
  return () => page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2);
}

/** A finger that comes down in the middle of a place, and leaves when it is told to. */
async function touch(page: Page, { x, y, width, height }: Box) {
  // touchscreen.tap puts the finger down and lifts it in one call. The raw protocol splits the
  // two, so a test can let page time pass while the finger rests. Such a session exists for
  // Chromium-based browsers.
  const finger = await page.context().newCDPSession(page);
  const send = (type: "touchStart" | "touchEnd", touchPoints: { x: number; y: number }[]) =>
    finger.send("Input.dispatchTouchEvent", { type, touchPoints });
  await send("touchStart", [{ x: x + width / 2, y: y + height / 2 }]);
  return () => send("touchEnd", []);
}

const picks = {
  LotteryCredit: { skin: "qusaro", group: "group-WW", option: "option-WW-大", amount: "2" },
  LotteryPurchase: { skin: "balove", group: "group-DWD", option: "option-0-3", amount: "100" },
};

/** A bet that only has to be confirmed, on a page whose clock the test may stop. */
async function pickBet(page: Page, server: Control, route: keyof typeof picks) {
  const { skin, group, option, amount } = picks[route];
  await server.control({ clockShift: periodsBegun() });
  // Installed before the page opens, or timers started during the load would stay outside it. It
  // runs on by itself until stopClock.
  await page.clock.install();
  const lottery = { lotteryCode: "WFSSC", lotteryTypeCode: "SSC", lotteryName: "五分时时彩" };
  await openRoute(page, server, route, lottery, skin);
  await page.getByTestId(group).click();
  await page.getByTestId(option).click();
  await page.getByTestId("unit-amount").fill(amount);
}

/** The page's time stands still between the taps from now on, however busy the machine is. */
const stopClock = async (page: Page) =>
  page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));

test("neither a sheet that comes nor one that leaves takes a hasty second tap", async ({
  page,
  server,
}) => {
  await pickBet(page, server, "LotteryCredit");
  const sheet = page.getByTestId("credit-confirm");

  await stopClock(page);
  await page.getByTestId("confirm-bets").click();
  await page.clock.runFor(500);
  // The first tap on the sheet falls 500 ms of page time after the one that opened it and still
  // counts as hasty: another 500 ms later no order has gone out.
  const send = await thumbOver(page, page.getByTestId("send-order"));
  await send();
  await page.clock.runFor(500);
  expect(await sentTo(server, "normalBet")).toHaveLength(0);

  // One tap for every 10 ms of page time, at most 100 of them. The loop goes on while the sheet
  // leaves, and the single normalBet below shows that those late taps ordered nothing more.
  for (let taps = 0; taps < 100 && (await sheet.isVisible()); taps += 1) {
    await send();
    await page.clock.runFor(10);
  }
  await expect(sheet).toHaveCount(0);
  await expect(page.getByTestId("toast")).toContainText("投注成功");
  expect(await sentTo(server, "normalBet")).toHaveLength(1);
});

test("a slow second tap that begins half a second after the first presses nothing below", async ({
  page,
  server,
}) => {
  await pickBet(page, server, "LotteryCredit");
  await stopClock(page);
  const confirm = await page.getByTestId("confirm-bets").boundingBox();
  if (!confirm) throw new Error("The button can't be seen");
  await page.getByTestId("confirm-bets").click();
  await page.clock.runFor(500);

  // The finger comes down at 500 ms and lifts at 600 ms. At 1100 ms the sheet must still stand,
  // with no bet sent.
  const lift = await touch(page, confirm);
  await page.clock.runFor(100);
  await lift();
  await page.clock.runFor(500);
  await expect(page.getByTestId("credit-confirm")).toBeVisible();
  expect(await sentTo(server, "normalBet")).toHaveLength(0);

  await page.getByTestId("send-order").click();
  await expect.poll(() => sentTo(server, "normalBet")).toHaveLength(1);
});

test("a quick member loses neither the next number after a bet nor the first digit of a password", async ({
  page,
  server,
}) => {
  await pickBet(page, server, "LotteryPurchase");
  const totals = page.getByTestId("totals");
  await page.getByTestId("confirm-bets").click();
  await page.getByTestId("bet-order").waitFor();
  await stopClock(page);
  await server.control({ paths: { "lotteryorder/normalBet": { delay: 500 } } });
  await page.getByTestId("bet-order").click();
  // The answer takes longer than a hasty second tap.
  await page.clock.runFor(700);
  await expect(page.getByTestId("toast")).toContainText("购买成功");
  await page.clock.runFor(160);
  // A cover would stay: the page's time stands still.
  await page.getByTestId("option-0-5").click();
  // One number, not two: option-0-3 from the bet just sent is no longer counted, and option-0-5
  // was taken 860 ms of page time after the order button.
  await expect(totals).toHaveText("已选中 1注");

  // A panel that has been closed is still sliding away as the finger comes down, and gone as it leaves.
  const next = await page.getByTestId("option-0-6").boundingBox();
  if (!next) throw new Error("The number can't be seen");
  await page.getByTestId("switch-lottery").click();
  await page.clock.runFor(1000);
  await page.touchscreen.tap(360, 300);
  await page.clock.runFor(100);
  // The panel is closed at 0 ms, the finger comes down at 100 ms and lifts after 200 ms. The panel
  // must be gone before the lift, and the press still has to pick the number beneath.
  const lift = await touch(page, next);
  await page.clock.runFor(100);
  await expect(page.getByTestId("lotteries")).toHaveCount(0);
  await lift();
  await expect(totals).toHaveText("已选中 2注");

  await page.clock.resume();
  await openRoute(page, server, "Withdrawal", { code: "2", name: "银行卡" });
  await page.getByTestId("amount").fill("300");
  await stopClock(page);
  await page.getByTestId("submit").click();
  await page.getByTestId("key-2").waitFor({ state: "attached" });
  // Once it is measured, it slides up from below the window's edge.
  await page.clock.runFor(20);
  await expect(page.getByTestId("key-2")).not.toBeInViewport();
  // A tap ahead of it doesn't close it.
  await page.touchscreen.tap(187, 700);
  await page.clock.runFor(200);
  await page.getByTestId("key-2").click();
  await expect(page.getByTestId("trade-password-digit")).toHaveCount(1);
});

test("numbers below a popup take none of the taps that were meant for it", async ({
  page,
  server,
}) => {
  await pickBet(page, server, "LotteryPurchase");
  const totals = page.getByTestId("totals");
  const settings = page.getByTestId("bet-settings");
  await page.getByTestId("confirm-bets").click();
  await stopClock(page);

  const order = await thumbOver(page, page.getByTestId("bet-order"));
  const tap = async () => {
    await order();
    await page.clock.runFor(10);
  };
  for (let taps = 0; taps < 100 && (await settings.isVisible()); taps += 1) await tap();
  await expect(settings).toHaveCount(0);
  // With the popup gone, 20 more taps cover another 200 ms at the same place. A number lies there,
  // as the end of this test shows, yet none may be picked.
  for (let taps = 0; taps < 20; taps += 1) await tap();
  await expect(totals).toHaveText("已选中 0注");
  expect(await sentTo(server, "normalBet")).toHaveLength(1);

  // Elsewhere the next bet can be picked at once, and in the same place a little later.
  await (await thumbOver(page, page.getByTestId("option-0-3")))();
  await expect(totals).toHaveText("已选中 1注");
  // With the 200 ms of taps above this makes 600 ms since the popup left, and the place takes taps
  // again. The total rises to 2, so another number than option-0-3 lies there.
  await page.clock.runFor(400);
  await order();
  await expect(totals).toHaveText("已选中 2注");
});

/** Taps a button again and again until half a second after the app has said how it went. */
const tapUntilTold = (button: Locator) =>
  button.evaluate((element) => {
    // Runs inside the page, so taps can follow every 10 ms without a trip to the test. The middle
    // is measured once; elementFromPoint finds whatever lies on top there, so a cover would catch
    // the click.
    const { x, y, width, height } = element.getBoundingClientRect();
    return new Promise<void>((resolve) => {
      let told: number | undefined;
      const tap = () => {
        const met = document.elementFromPoint(x + width / 2, y + height / 2);
        met?.dispatchEvent(new MouseEvent("click", { bubbles: true, cancelable: true }));
        // The moment the toast was first seen is kept. A toast seen at 1200 ms ends the taps with
        // the first one after 1700 ms; without a toast they go on until the test times out.
        if (document.querySelector("[data-testid=toast]")) told ??= performance.now();
        if (told !== undefined && performance.now() > told + 500) resolve();
        else setTimeout(tap, 10);
      };
      tap();
    });
  });

test("a form that stays in view after a success takes a hasty second tap for the first", async ({
  page,
  server,
}) => {
  const screens = ["IndexPage", "OpeningAccountCenter"];
  const link = { key: "Transfer", text: "转换", iconPath: "", href: "", methods: "" };
  await server.control({
    config: {
      app_config: {
        bottomTabs: { value: screens.map((screen) => ({ screen, label: screen, isEnable: "1" })) },
        homeFunctionTabs: { value: [{ ...link, jumpApp: "Transfer" }] },
      },
    },
  });
  await openLoggedIn(page, "agent66");
  const toast = page.getByTestId("toast");

  await page.getByTestId("entry-Transfer").first().click();
  await page.getByTestId("transfer-KY").click();
  await page.getByTestId("platform-amount").fill("120");
  await tapUntilTold(page.getByTestId("transfer").filter({ visible: true }));
  await expect(toast).toContainText("转账成功");
  expect(await sentTo(server, "dsfplayer/transferIn")).toHaveLength(1);

  // A fresh load takes the first toast off the page. Were it still there, tapUntilTold would count
  // its half second from the very first tap.
  await page.goto("/");
  await page.getByTestId("tab-OpeningAccountCenter").click();
  await page.getByTestId("way-link").click();
  await tapUntilTold(page.getByTestId("open-account"));
  await expect(toast).toContainText("邀请链接创建成功");
  expect(await sentTo(server, "promoteLinkGen")).toHaveLength(1);
});

test("who taps twice to call money back isn't told that there was none", async ({
  page,
  server,
  practice,
}) => {
  const member = practice.world.members.find("demo88");
  if (!member) throw new Error("No member");
  // 1,050 appears as 10.50 below, so this amount is in hundredths. The recall leaves 0.50, less
  // than one whole unit, for a second tap to find.
  practice.world.part(PlatformWallets).settle(member, "KY", 1_050);
  await page.clock.install();
  const toKy = { label: "KY入口", navigate: "TransferDsf", query: { platformCode: "KY" } };
  await server.control({ config: sideMenu(toKy) });
  await openLoggedIn(page);
  await openFromSideMenu(page, toKy.label);
  await expect(page.getByTestId("platform-balance")).toHaveText("10.50");

  await stopClock(page);
  const recall = await thumbOver(page, page.getByTestId("recall"));
  await recall();
  await expect(page.getByTestId("central-balance").last()).toHaveText("8898.66");
  // Counted before the second tap. The refresh below adds one question; a second recall that also
  // asked for the balance would make it two.
  const asked = (await sentTo(server, "dsfplayer/balance")).length;
  await page.clock.runFor(500);
  await recall();
  // Whatever that tap has asked for is answered before this.
  await page.getByTestId("refresh-platform").click();
  await expect.poll(() => sentTo(server, "dsfplayer/balance")).toHaveLength(asked + 1);
  await expect(page.getByTestId("platform-balance")).toHaveText("0.50");
  await expect(page.getByTestId("toast")).toHaveCount(0);
  expect(await sentTo(server, "dsfplayer/transferOut")).toHaveLength(1);
});

test("who taps a platform twice finds its lobby, and no game that has started", async ({
  page,
  server,
}) => {
  await openLoggedIn(page);
  await page.getByTestId("game-tab-elegame").click();
  await page.getByTestId("platform-elegame-BG").click();
  // Real time, as no clock is installed here. The mouse still rests where the last click left it,
  // so down and up need no place.
  await page.waitForTimeout(300);
  // In the same place.
  await page.mouse.down();
  await page.mouse.up();
  await page.getByTestId("lobby-filter-1").click();
  await expect.poll(() => sentTo(server, "getElegamePage")).toHaveLength(2);
  expect(await sentTo(server, "lanuchGame")).toHaveLength(0);
});

test("who taps 转入 twice doesn't take money out of the platform", async ({ page }) => {
  await openLoggedIn(page);
  await page.getByTestId("game-tab-elegame").click();
  await page.getByTestId("platform-elegame-CQ9").click();
  // A trial click waits until the button is steady and uncovered but doesn't press it, so the
  // place measured next is final.
  await page.getByTestId("transIn").click({ trial: true });
  const tap = await thumbOver(page, page.getByTestId("transIn"));
  await tap();
  await page.getByTestId("platform-amount").waitFor();
  await tap();
  await page.getByTestId("platform-amount").click();
  await expect(page.getByText("转入金额")).toBeVisible();
});

test("a screen takes no second tap on what has opened it, and two on the way back lead back twice", async ({
  page,
}) => {
  await openLoggedIn(page);
  const twice = async (button: Locator) => {
    const tap = await thumbOver(page, button);
    await tap();
    await page.waitForTimeout(200);
    await tap();
  };
  const way = page.getByTestId("way").filter({ visible: true });
  await twice(page.getByTestId("entry-Deposit"));
  await way.first().waitFor();
  // The second tap could have pressed an entry that came up beneath it. That would take a moment
  // to show, so the list is checked after a pause.
  await page.waitForTimeout(500);
  await expect(way.first()).toBeVisible();

  await way.first().click();
  await expect(way).toHaveCount(0);
  await page.waitForTimeout(500);
  // Here both taps have to count: the first leads from the opened way to the list, the second, 200
  // ms later at the same place, from the list to the home.
  await twice(page.getByTestId("back").filter({ visible: true }));
  await expect(page.getByTestId("entry-Deposit")).toBeVisible();
});
