/*
 * Plays through the game lobby: a platform's slots are opened, a game is launched into a frame,
 * money moves between the central wallet and the platform, and the member comes back. Refused,
 * delayed or replaced answers are set through server.control under paths, keyed by request path,
 * and null lifts such a rule. Money is compared in three places: the lobby, the console over the
 * game and the game's own page in the frame. The way out of a framed game is DragButton, which
 * opens the console, and then game-exit.
 */
import type { Locator, Page } from "@playwright/test";
import type { Member } from "../server/world/members";
import { platforms } from "../server/world/platforms";
import { PlatformWallets } from "../server/world/wallets";
import { expect, leaveAndReturn, openHome, openLoggedIn, sentTo, test, typeInto } from "./app";
import { logIn } from "./entry";

/** From a tile of the home to the slots of a platform. */
async function openSlots(page: Page, platformCode: string) {
  await page.getByTestId("game-tab-elegame").click();
  await page.getByTestId(`platform-elegame-${platformCode}`).click();
  // Expects the home page to be in view at the start, and returns only when a game tile is there,
  // so callers may click or scroll at once.
  await page.getByTestId("game-elegame-2").waitFor();
}

/**
 * Wheels down 400 pixels at a time until the tile is in view. The wheel acts where the pointer is,
 * hence the hover. A round looks for 300 ms and then scrolls on, which also gives further pages of
 * games time to load. It scrolls before it looks and only ever downwards, so a tile above the view
 * is not found.
 */
const scrollTo = (page: Page, tile: Locator) =>
  expect(async () => {
    await page.getByTestId("games").last().hover();
    await page.mouse.wheel(0, 400);
    await expect(tile).toBeInViewport({ timeout: 300 });
  }).toPass();

const game = (page: Page) => page.frameLocator('iframe[title="web-page"]');

test("a game opens in the browser, in the app or as a link", async ({
  page,
  server,
  practice,
  context,
}) => {
  // Without these permissions the readText below could be refused, and the copied link couldn't be
  // checked.
  await context.grantPermissions(["clipboard-read", "clipboard-write"]);
  await server.control({ serviceConfig: { dsf_open_style: "111" } });
  await openLoggedIn(page);
  await openSlots(page, "CQ9");
  // The tile doesn't launch at once here: it offers the ways to open the game, and the second
  // click picks one of them.
  const start = (way: string) =>
    page
      .getByTestId("game-elegame-2")
      .click()
      .then(() => page.getByTestId(`open-${way}`).click());

  // The wait for the popup starts before the clicks; begun after them, it could miss a window that
  // had already opened.
  const [outside] = await Promise.all([page.waitForEvent("popup"), start("browser")]);
  await expect(outside.locator("#table")).toHaveText("CQ9 · 真钱");
  await expect(page.getByTestId("lobby-balance")).toHaveText("￥0.00");
  const member = practice.world.members.find("demo88") as Member;
  // The round is settled on the server, behind the page's back, so the lobby can learn of it only
  // by asking again on return. The amount is in hundredths: 30_000 shows as ￥300.00.
  practice.world.part(PlatformWallets).settle(member, "CQ9", 30_000);
  await outside.close();
  await leaveAndReturn(page);
  await expect(page.getByTestId("lobby-balance")).toHaveText("￥300.00");

  await start("link");
  await expect(page.getByTestId("toast")).toHaveText("复制成功");
  expect(await page.evaluate(() => navigator.clipboard.readText())).toContain("/outside/game?");

  await start("app");
  await expect(game(page).locator("h1")).toHaveText("福气连线");
  await page.getByTestId("DragButton").click();
  await page.getByTestId("game-exit").click();

  // A game that comes as a whole page has no address to open elsewhere.
  await page.getByTestId("lobby-platform-PG2").click();
  await expect(page.getByTestId("lobby-balance")).toHaveText("￥0.00");
  // The same choice that opened a window for CQ9 has to end in the frame for this platform.
  await start("browser");
  await expect(game(page).locator("#table")).toHaveText("PG2 · 真钱");
  await game(page).getByText("押 10", { exact: true }).click();
  await expect(game(page).locator("#result")).toHaveText("余额不足，请点悬浮按钮转入额度");
});

test("money goes in, a round is won, and both books say so", async ({ page, server }) => {
  // With luck fixed, the balances further down can be exact sums.
  await server.control({ gameLuck: "win" });
  await openLoggedIn(page);
  await openSlots(page, "CQ9");
  await page.getByTestId("game-elegame-2").click();
  await expect(game(page).locator("#balance")).toHaveText("¥0.00");

  // The button glides to the edge where it is let go, and still opens the console.
  const button = page.getByTestId("DragButton");
  await button.hover();
  await page.mouse.down();
  // Twelve small moves make this a drag the page can follow. The button is let go 60 pixels from
  // the left, and its position is polled because the glide to 0 takes time.
  await page.mouse.move(60, 500, { steps: 12 });
  await page.mouse.up();
  await expect.poll(async () => (await button.boundingBox())?.x).toBe(0);
  await button.click();

  await expect(page.getByTestId("central-balance")).toContainText("8888.66");
  await page.getByTestId("console-confirm").click();
  await expect(page.getByTestId("console-note")).toHaveText("请输入金额");
  // Only whole yuan can come back.
  await page.getByTestId("console-all").click();
  // Of 8888.66 the button offers 8888; the fraction stays in the central wallet.
  await expect(page.getByTestId("console-amount")).toHaveValue("8888");
  await typeInto(page.getByTestId("console-amount"), "150.55");
  await page.getByTestId("console-confirm").click();
  await expect(page.getByTestId("console-note")).toHaveText("转账成功");
  // The typed 150.55 is cut to 150 in the same way: 8888.66 - 150 = 8738.66 stays behind, and the
  // platform gets 150.00.
  await expect(page.getByTestId("central-balance")).toContainText("8738.66");
  await expect(page.getByTestId("platform-balance")).toContainText("150.00");
  // The game was opened while its balance was ¥0.00, so it is loaded anew before ¥150.00 is looked
  // for in it.
  await page.getByTestId("game-reload").click();
  await page.getByTestId("console-close").click();

  await expect(game(page).locator("#balance")).toHaveText("¥150.00");
  await game(page).getByText("押 100").click();
  // A won bet of 100 adds its own amount: 150 + 100 = 250.
  await expect(game(page).locator("#balance")).toHaveText("¥250.00");
  await button.click();
  // The delay keeps the transfer under way while the member leaves the game. Its outcome must
  // still be told in the lobby, with the balance at 250 + 20 = 270.
  await server.control({ paths: { "dsfplayer/transferIn": { delay: 1500 } } });
  await typeInto(page.getByTestId("console-amount"), "20");
  await page.getByTestId("console-confirm").click();
  await page.getByTestId("game-exit").click();
  await expect(page.getByTestId("toast").last()).toContainText("CQ9转账成功");
  await expect(page.getByTestId("lobby-balance")).toHaveText("￥270.00");

  // More than one screen with a back button may be in the page; last() takes the one that comes
  // last in the document.
  await page.getByTestId("back").last().click();
  await page.getByTestId("entry-BetRecord").click();
  await page.getByTestId("kind-elegame").click();
  await expect(page.getByTestId("game-bet")).toContainText("福气连线");
});

test("a round goes on through maintenance and an ended login", async ({ page, server }) => {
  await openLoggedIn(page);
  await openSlots(page, "CQ9");
  const tile = page.getByTestId("game-elegame-2");
  await tile.click();
  const balance = game(page).locator("#balance");
  await expect(balance).toBeVisible();

  const notice = page.getByText("升级维护公告");
  const asked = ["websiteMessage/getNoReadMsgCount", "wallet/getBalance", "lottery/currentTime"];
  // Puts one rule on all three requests, or with null takes it off all three, so that whichever
  // the app sends first on return gets the same answer.
  const answerWith = (rule: object | null) =>
    server.control({ paths: Object.fromEntries(asked.map((path) => [path, rule])) });
  await answerWith({ code: 8911 });
  const refused = page.waitForResponse(/getNoReadMsgCount/);
  await leaveAndReturn(page);
  // The refusal has to have arrived in full before the notice is looked for. Otherwise its absence
  // would prove nothing, as the app might not have heard of the maintenance yet.
  await (await refused).finished();
  await page.getByTestId("DragButton").click();
  await expect(notice).toHaveCount(0);
  // The notice is held back, not dropped: leaving the game brings it up.
  await page.getByTestId("game-exit").click();
  await expect(notice).toBeVisible();

  await answerWith(null);
  await leaveAndReturn(page);
  await openSlots(page, "CQ9");
  await tile.click();
  await expect(balance).toBeVisible();
  // The ended login is noticed on return, when the app asks the server again. Declining the offer
  // to log in must leave the running game in place.
  await server.control({ expireTokens: true });
  await leaveAndReturn(page);
  await page.getByTestId("confirm-box").getByText("取消", { exact: true }).click();
  await expect(balance).toBeVisible();
  // Whoever wants to put money in logs in for that, and plays on.
  await page.getByTestId("DragButton").click();
  await typeInto(page.getByTestId("console-amount"), "100");
  await page.getByTestId("console-confirm").click();
  await page.getByTestId("confirm-box").getByText("立即登录", { exact: true }).click();
  await logIn(page, "demo88", "demo1234");
  // The game has to be there again after the login screen, so the login may not end the round.
  await expect(balance).toBeVisible();
});

test("no money goes where none has to, nor where it couldn't be called back", async ({
  page,
  server,
}) => {
  // The answer replaces the whole list, so the real platforms are copied and only their transfer
  // switch is set to "0".
  const data = platforms.map((platform) => ({ ...platform, isShowTransfer: "0" }));
  await server.control({ paths: { "dsfplatform/list": { code: 12200, data } } });
  await openLoggedIn(page);
  await page.getByTestId("game-tab-realman").click();
  await page.getByTestId("platform-realman-BG").click();
  // Waiting for the bet range shows that the page has been drawn; only then does the missing
  // transfer button mean anything. The central balance does the same for the console below.
  await expect(page.getByTestId("bet-range-R5000")).toBeVisible();
  await expect(page.getByTestId("transIn")).toHaveCount(0);
  await page.getByTestId("play-real").click();
  await page.getByTestId("DragButton").click();
  await expect(page.getByTestId("central-balance")).toContainText("8888.66");
  await expect(page.getByTestId("console-amount")).toHaveCount(0);

  // A promotion account has no way to bring it home.
  await server.control({ paths: { "dsfplatform/list": null } });
  // The rule is lifted before this login, so the platforms come with their own switches again and
  // the amount field is back to be filled.
  await openLoggedIn(page, "promo77");
  await openSlots(page, "CQ9");
  await page.getByTestId("game-elegame-2").click();
  await page.getByTestId("DragButton").click();
  await typeInto(page.getByTestId("console-amount"), "500");
  await page.getByTestId("console-confirm").click();
  await expect(page.getByTestId("console-note")).toHaveText("推广账号无此权限");
  // The note is already shown at this point, and the server has received no transfer: the app
  // itself refused, before sending anything.
  expect(await sentTo(server, "dsfplayer/transferIn")).toHaveLength(0);
});

test("games are found by name, page by page, and a refused launch says why", async ({
  page,
  server,
}) => {
  // The rule's key has to match the request path letter for letter, as it is spelled there. With
  // times: 1 only the first launch is refused, so the second click on the same tile gets through.
  await server.control({
    gameCount: 500,
    paths: { "dsfplayer/lanuchGame": { code: 30500, msg: "平台维护中，请稍后再来", times: 1 } },
  });
  await openLoggedIn(page);
  await openSlots(page, "CQ9");
  await page.getByTestId("search-games").click();
  await page.getByTestId("game-name").fill("宝箱");
  await page.getByTestId("game-name").press("Enter");
  await expect(page.getByTestId("found")).toHaveText("搜索结果:找到CQ9的96款游戏");
  // The match is exact because 金穗宝箱 is also the beginning of 金穗宝箱3, and a loose search for the
  // shorter name would find both. toBeHidden also passes when the tile isn't in the document at
  // all, as before its page is loaded.
  const onPageTwo = page.getByText("金穗宝箱3", { exact: true });
  await expect(page.getByText("金穗宝箱", { exact: true })).toBeVisible();
  await expect(onPageTwo).toBeHidden();
  await scrollTo(page, onPageTwo);

  await onPageTwo.click();
  await expect(page.getByTestId("toast")).toContainText("平台维护中，请稍后再来");
  await onPageTwo.click();
  await expect(game(page).locator("h1")).toHaveText("金穗宝箱3");
});

test("after a game, a lobby still scrolls to all its games", async ({ page, server }) => {
  await page.setViewportSize({ width: 412, height: 915 });
  await server.control({ gameCount: 60 });
  await openLoggedIn(page);
  await openSlots(page, "CQ9");
  // This tile is on the second page of games, so reaching it takes two page requests. Leaving the
  // game repeats both, which makes the four awaited below.
  const onPageTwo = page.getByTestId("game-elegame-50");
  await scrollTo(page, onPageTwo);
  await onPageTwo.click();
  await page.getByTestId("DragButton").click();
  await page.getByTestId("game-exit").click();
  // Both pages are asked for again, behind what is shown.
  await expect.poll(() => sentTo(server, "getElegamePage")).toHaveLength(4);
  await expect(onPageTwo).toBeInViewport();
  // Goes on from the restored place to a tile near the end of the 60, so the list must still grow
  // or scroll after the two pages were replaced.
  await scrollTo(page, page.getByTestId("game-elegame-58"));
});

test("a hasty member launches once, and a lobby in a tab keeps its platform", async ({
  page,
  server,
}) => {
  const tabs = ["IndexPage", "Elegame"].map((screen) => ({ screen, label: screen }));
  await server.control({ config: { app_config: { bottomTabs: { value: tabs } } } });
  await openLoggedIn(page);
  await page.getByTestId("game-tab-realman").click();
  // If the double click opened the screen twice, the bet range would match two elements, and
  // Playwright refuses to click on an ambiguous match.
  await page.getByTestId("platform-realman-BG").dblclick();
  await page.getByTestId("bet-range-R5000").click();
  await page.getByTestId("play-trial").dblclick();
  await expect(game(page).locator("#table")).toHaveText("BG · 试玩 · 限红 5000");
  // The table is in view by now, so a launch has gone through; exactly one request shows that the
  // second click started nothing.
  expect(await sentTo(server, "tryLanuchGame")).toHaveLength(1);

  // A touch beside the console might be meant for the game; only the back key closes it.
  await page.getByTestId("DragButton").click();
  await page.getByTestId("game-exit").waitFor();
  // No money reaches a game that is played for nothing.
  await expect(page.getByTestId("console-amount")).toHaveCount(0);
  // The corner is chosen to touch well away from the console's buttons.
  await page.getByTestId("touch-outside").click({ position: { x: 4, y: 4 } });
  await expect(page.getByTestId("game-exit")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByTestId("game-exit")).toBeHidden();
  await page.getByTestId("DragButton").click();
  await page.getByTestId("game-exit").click();

  await page.getByTestId("tab-Elegame").click();
  await page.getByTestId("lobby-platform-MG").click();
  await page.getByTestId("tab-IndexPage").click();
  await page.getByTestId("tab-Elegame").click();
  // The transfer screen is named after the platform chosen before the tabs were changed, so MG
  // here shows that the lobby still holds it.
  await page.getByTestId("transOut").click();
  await expect(page.getByText("MG转账")).toBeVisible();
});

test("a button to a hall in a tab leaves what the tab shows", async ({ page, server }) => {
  const hall = { screen: "DsfPlatformList", flag: "live", label: "真人" };
  // In this setup 真人大厅 stands only in the tab's params, not in the button, so finding it at the
  // end shows that the button didn't overwrite them.
  const tabs = [
    { screen: "IndexPage", label: "首页" },
    { ...hall, params: { type: "realman", title: "真人大厅" } },
  ];
  const button = {
    key: "live",
    text: "真人",
    iconPath: "",
    href: "",
    methods: "",
    jumpApp: "live-1",
  };
  const app_config = { bottomTabs: { value: tabs }, homeFunctionTabs: { value: [button] } };
  await server.control({ config: { app_config } });
  await openLoggedIn(page);
  await page.getByTestId("entry-live").first().click();
  await expect(page.getByTestId("hall-BG")).toBeVisible();
  await expect(page.getByText("真人大厅")).toBeVisible();
});

test("a tab shows the operator's pages", async ({ page, server, practice }) => {
  // Opens a second address for the practice pages, so that the two entries of the tab come from
  // different origins and can be treated differently.
  const elsewhere = await practice.world.openLine();
  const hrefList = [
    {
      key: "help",
      label: "客服页",
      href: `${server.origin}/outside/kefu.html`,
      actionButtons: [
        { title: "大厅", jumpApp: "/lotteryhall?x=1" },
        { title: "注册", jump: "Register", isShowByLoginStatus: 2 },
        { title: "我的", jump: "My", isShowByLoginStatus: 1 },
      ],
    },
    { key: "wallet", label: "钱包页", href: `${elsewhere}/outside/wallet` },
  ];
  const tabs = [
    { screen: "IndexPage", label: "首页" },
    { screen: "Discovery", label: "发现", hrefList },
    { screen: "BettingPlatform", label: "注单" },
  ];
  await server.control({ config: { app_config: { bottomTabs: { value: tabs } } } });
  await openHome(page);
  // Guests may look, and are asked to log in by what they press.
  await page.getByTestId("tab-BettingPlatform").click();
  await expect(page.getByTestId("kind-chess")).toBeVisible();
  await page.getByTestId("tab-Discovery1").click();
  const heading = page.frameLocator('iframe[title="web-page"]').locator("h1");
  await expect(heading).toHaveText("在线客服");
  const keepNote = () => heading.evaluate(() => localStorage.setItem("visited", "1"));
  // The page from server.origin runs in a sandbox without storage, so writing a note throws. The
  // same call has to succeed below for the page from the other address.
  await expect(keepNote()).rejects.toThrow("sandboxed");
  // A guest gets the button without isShowByLoginStatus and the one with 2; the one with 1 stays
  // away.
  await expect(page.getByTestId("entry-buttons")).toHaveText(/大厅.*注册/);
  await expect(page.getByTestId("entry-buttons")).not.toContainText("我的");

  await page.getByTestId("entry-switch").click();
  await page.getByTestId("entry-page-1").click();
  await expect(heading).toHaveText("练习钱包");
  await keepNote();
  const address = () => page.locator('iframe[title="web-page"]').getAttribute("src");
  // A refresh shows in the frame's src, which must differ from the one read here, while the page
  // stays the same.
  const before = await address();
  await page.getByTestId("entry-refresh").click();
  await expect.poll(address).not.toBe(before);
  await expect(heading).toHaveText("练习钱包");

  // The wallet entry has no actionButtons, so the test goes back to the first entry before
  // pressing one.
  await page.getByTestId("entry-switch").click();
  await page.getByTestId("entry-page-0").click();
  await page.getByTestId("entry-button-0").click();
  await expect(page.getByTestId("back").last()).toBeVisible();
});
