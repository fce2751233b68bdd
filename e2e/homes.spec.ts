/*
 * Opens one home after another as guest and as member and checks, by test id, which sections each
 * shows or hides. The homes table drives a loop that makes a test per template; profile builds the
 * settings that choose the template and clear some of what an operator can set. The tests after
 * the loop look at behaviour of single homes, such as linked scrolling, the jackpot's questions or
 * logging out. Settings go to the server before the page opens, because the home is chosen from
 * them.
 */
import { expect, expectClearOfBar, openHome, openLoggedIn, test } from "./app";

/** What each home shows to everybody, to guests and to members, by test id. */
const homes: Record<string, { all: string[]; guest: string[]; member: string[] }> = {
  Misapa01: {
    all: ["banner-0", "notices", "entry-充值", "first-activity", "recommended", "lottery-more"],
    guest: ["entry-登入/注册", "entry-试玩"],
    member: ["entry-投注记录"],
  },
  vosare: {
    all: ["banner-0", "first-activity", "hot-lotteries", "lottery-more", "winners"],
    guest: ["entry-Login", "entry-TryPlay"],
    member: ["entry-BetRecord", "entry-PersonalCenter"],
  },
  Tusami01: {
    all: ["banner-0", "jackpot", "game-tab-lottery", "game-tab-fish", "entry-Deposit"],
    guest: ["log-in", "home-Register"],
    member: ["open-profile", "refresh-balance", "hide-balance"],
  },
  losafa: {
    all: ["banner-0", "entry-IM", "recommended", "draw-countdown", "game-tab-realman"],
    guest: ["entry-Login"],
    member: ["entry-PersonalCenter"],
  },
  kesate: {
    all: ["banner-0", "entry-withdraw", "page-tab-games", "linked-list"],
    guest: ["home-Login"],
    member: ["account"],
  },
  nesama: {
    all: ["banner-0", "entry-Transfer", "game-tab-elegameSports", "lottery-type-SSC"],
    guest: ["log-in", "open-register"],
    member: ["member-level", "refresh-balance"],
  },
  vesaqu: {
    all: ["kefu", "banner-0", "game-tab-lottery", "slot-elegame-2", "podium-1", "podium-3"],
    guest: ["log-in", "register"],
    member: ["member-level", "refresh-balance", "entry-Withdraw"],
  },
  nisasi: {
    all: ["kefu", "banner-0", "game-tab-credit", "slot-elegame-5", "podium-2"],
    guest: ["log-in", "register"],
    member: ["messages", "entry-Service"],
  },
  gasatu2: {
    all: ["kefu", "banner-0", "draw-countdown", "game-tab-sports", "slot-elegame-2", "podium-1"],
    guest: ["log-in", "register"],
    member: ["messages", "entry-Deposit"],
  },
  posaga: {
    all: ["banner-0", "notices", "entry-Transfer", "game-tab-fish"],
    guest: ["log-in", "home-Register"],
    member: ["member-level", "refresh-balance", "account"],
  },
  dusaly2: {
    all: ["banner-0", "entry-充值", "headline-ticker", "recommended", "forum-follows"],
    guest: ["entry-登入/注册", "entry-试玩"],
    member: ["entry-投注记录"],
  },
  basave3: {
    all: ["banner-0", "kefu-notice", "recommended", "forum-headlines", "forum-hall"],
    guest: ["log-in", "register"],
    member: ["open-profile", "show-balance", "entry-提现"],
  },
  Pasane: {
    all: ["banner-0", "jackpot", "first-activity", "draw-countdown", "lottery-more", "winners"],
    guest: ["entry-登入/注册"],
    member: ["entry-个人中心"],
  },
  resazi: {
    all: ["banner-0", "entry-优惠活动", "first-activity", "lottery-more", "forum-material"],
    guest: ["entry-登入/注册", "entry-试玩"],
    member: ["entry-投注记录", "entry-个人中心"],
  },
  sisake75: {
    all: ["online", "notices", "entry-Service", "game-tab-credit", "page-tab-hot"],
    guest: ["log-in", "register", "try-play"],
    member: ["balance", "kefu"],
  },
  balove: {
    all: ["banner-0", "draw-countdown", "game-tab-hot", "home-activities", "winners"],
    guest: ["log-in", "register", "try-play"],
    member: ["account", "leave", "home-menu"],
  },
  Rosadu: {
    all: ["drawer", "banner-0", "notices", "recommended", "game-strip"],
    guest: ["log-in"],
    member: ["log-out"],
  },
  rolodu: {
    all: ["banner-0", "entry-Preferential", "game-tab-hotLottery", "podium-1"],
    guest: ["log-in"],
    member: ["account", "balance", "deposit"],
  },
};

/** Every home as its makers meant it: the operator has set nothing of its own. */
const profile = (indexApp: string) => ({
  config: {
    app_config: {
      template: { indexApp },
      homeFunctionTabs: null,
      menuOptions: "",
      jackpotConfig: { isShow: 1 },
      isShowForumTab: "1",
    },
  },
  serviceConfig: { is_open_im: "1" },
});

// The loop runs when the tests are collected, so a new entry in homes is a new test. Its key is
// both the indexApp sent to the server and part of the test's name.
for (const [template, shown] of Object.entries(homes)) {
  test(`the home ${template} shows its sections to guests and members`, async ({
    page,
    browser,
    server,
    baseURL,
  }) => {
    await server.control(profile(template));
    await openHome(page);
    for (const id of [...shown.all, ...shown.guest]) {
      // An id may stand for several elements, hence first(). The checks for hidden ones do without
      // it: toBeHidden also passes when nothing matches, but fails if several elements do.
      await expect(page.getByTestId(id).first()).toBeVisible();
    }
    for (const id of shown.member) await expect(page.getByTestId(id)).toBeHidden();
    await expectClearOfBar(page);

    // A context has its own storage, so the member's login leaves the guest's page alone.
    const context = await browser.newContext({ baseURL });
    const own = await context.newPage();
    await openLoggedIn(own);
    for (const id of [...shown.all, ...shown.member]) {
      await expect(own.getByTestId(id).first()).toBeVisible();
    }
    for (const id of shown.guest) await expect(own.getByTestId(id)).toBeHidden();
    await context.close();
  });
}

test("the menu beside a long list follows it, and leads through it", async ({ page, server }) => {
  // Nothing floats over the menu.
  const serviceConfig = { is_open_red_bag: "0", is_open_sign: "0" };
  // The later key replaces the profile's serviceConfig as a whole, so is_open_im isn't sent here.
  await server.control({ ...profile("kesate"), serviceConfig });
  await openHome(page);
  await page.getByTestId("page-tab-games").click();
  const list = page.getByTestId("linked-list");
  const section = page.getByTestId("linked-section-sports");
  const chosen = () =>
    page.evaluate(() => {
      // Which title is chosen is told by colour: a tab counts when an element inside it has text
      // and is drawn in white. The tab's own colour isn't looked at.
      const titles = [...document.querySelectorAll('[data-testid^="linked-tab-"]')];
      const white = (tab: Element) =>
        [...tab.querySelectorAll("*")].some(
          (part) => part.textContent && getComputedStyle(part).color === "rgb(255, 255, 255)",
        );
      return titles.filter(white).map((tab) => tab.textContent?.trim());
    });
  await expect.poll(chosen).toHaveLength(1);

  await page.getByTestId("linked-tab-sports").click();
  const top = async () => (await section.boundingBox())?.y ?? 0;
  // Both tops are measured from the window's edge, and polling waits out the scrolling. A list at
  // 180 and a section at 181.4 differ by 1.4 and pass; a difference of 2 doesn't.
  await expect
    .poll(async () => Math.abs((await top()) - ((await list.boundingBox())?.y ?? 0)))
    .toBeLessThan(2);
  await expect.poll(async () => (await chosen())[0]).toContain("体育");

  // Now the other way round: the list is scrolled without touching the menu, and the menu has to
  // follow it.
  await list.evaluate((box) => box.scrollTo(0, 0));
  await expect.poll(async () => (await chosen())[0]).toContain("热门");
  await page.getByTestId("platform-realman-BBIN").click();
  await expect(page.getByText("请登录后操作")).toBeVisible();
});

test("the side menu opens what the operator lists, and logs the member out", async ({
  page,
  server,
}) => {
  const sideMenu = [{ label: "购彩大厅", navigate: "LotteryHall" }];
  await server.control({ config: { app_config: { template: { indexApp: "new" }, sideMenu } } });
  await openLoggedIn(page);
  await page.getByTestId("home-menu").click();
  await page.getByTestId("log-out").click();
  await page.getByTestId("home-menu").click();
  await expect(page.getByTestId("log-in")).toContainText("登录/注册");
  // menu-0 is the first entry of sideMenu above. Besides the menu, the home's lotteries must
  // vanish, since the entry leads to another screen.
  await page.getByTestId("menu-0").click();
  await expect(page.getByTestId("home-menu-list")).toBeHidden();
  await expect(page.getByTestId("home-lotteries")).toBeHidden();
});

test("the jackpot keeps its total when a question fails, and rests behind another screen", async ({
  page,
  server,
}) => {
  const answer = (rule: object) =>
    server.control({ ...profile("Tusami01"), paths: { "bonuspool/getJackpot": rule } });
  let asked = 0;
  // Counts answers and not questions sent, so a rise means that the page has been given something
  // to work with.
  page.on("response", (response) => {
    if (response.url().includes("bonuspool/getJackpot")) asked += 1;
  });
  await page.clock.install();
  await answer({ code: 12200, data: { totalJackpotAmount: "34567.5" } });
  await openHome(page);
  const tiles = page.getByTestId("jackpot").locator("> *");
  // One tile for each character: 34567.5 is filled up to 34567.50, which makes eight.
  await expect(tiles).toHaveCount("34567.50".length);

  const msg = "奖池暂时无法加载";
  await answer({ code: 50001, msg });
  // Read after the rule has changed, so the rise is looked for among refused answers. The 3.5
  // seconds of page time have to hold at least one more question.
  const before = asked;
  await page.clock.runFor(3500);
  await expect.poll(() => asked).toBeGreaterThan(before);
  await expect(page.getByText(msg)).toBeHidden();
  await expect(tiles).toHaveCount("34567.50".length);

  await page.getByTestId("tab-LotteryHall").click();
  await page.clock.runFor(1000);
  // A second of page time has passed for the change of screen. After that 20 seconds, long enough
  // for several questions on the home, may bring none.
  const last = asked;
  await page.clock.runFor(20_000);
  expect(asked).toBe(last);
});

test("whoever chooses a category on vesaqu sees its games from the top", async ({
  page,
  server,
}) => {
  await server.control(profile("vesaqu"));
  await openHome(page);
  const tab = page.getByTestId("game-tab-elegame");
  const top = async () => (await tab.boundingBox())?.y ?? 0;
  // Taken before the click and checked at the end: had the tab begun near the top, ending below
  // 120 would prove nothing.
  const before = await top();
  await tab.click();
  await expect(page.getByTestId("platform-elegame-BG")).toBeVisible();
  // The header alone stays above.
  await expect.poll(top).toBeLessThan(120);
  expect(before).toBeGreaterThan(300);
});

test("a member who couldn't be named has a name on coming back to the home", async ({
  page,
  server,
}) => {
  // Without times the refusal stands until the null further down lifts it.
  const paths = { "memberuser/getInfo": { code: 50001, msg: "会员暂时无法加载" } };
  await server.control({ ...profile("balove"), paths });
  await openLoggedIn(page);
  await expect(page.getByTestId("leave")).toBeVisible();
  // \W means anything but ASCII letters, digits and the underscore, so demo88 would fail here
  // while signs or Chinese text would pass.
  await expect(page.getByTestId("account")).toHaveText(/^\W*$/);
  await server.control({ paths: { "memberuser/getInfo": null } });
  await page.getByTestId("tab-LotteryHall").click();
  await page.getByTestId("tab-IndexPage").click();
  await expect(page.getByTestId("account")).toContainText("demo88");
});

test("a failed start of rolodu names every load that failed", async ({ page, server }) => {
  const refusal = (msg: string) => ({ code: 50001, msg, times: 1 });
  const paths = {
    "loopimg/list": refusal("轮播图暂时无法加载"),
    "notice/getByScroll": refusal("公告暂时无法加载"),
  };
  await server.control({ ...profile("rolodu"), paths });
  await openHome(page);
  const retry = page.getByTestId("retry");
  // The message names the loads by words of the app's own, mgList and scroll, and not by the paths
  // refused above.
  await expect(retry).toContainText("mgList:50001");
  await expect(retry).toContainText("scroll:50001");
  // The delay keeps the second try going long enough for the loading view to be seen.
  await server.control({ paths: { "loopimg/list": { delay: 1000 } } });
  await retry.click();
  await expect(page.getByTestId("loading-view")).toBeVisible();
  await expect(page.getByTestId("banner-0")).toBeVisible();
});

test("a ribbon promises guests what the operator does, and nothing else", async ({
  page,
  server,
}) => {
  await server.control(profile("gasatu2"));
  await openHome(page);
  // Waited for first, since promises would also count as hidden on a page that hasn't been drawn
  // yet.
  await expect(page.getByTestId("register")).toBeVisible();
  await expect(page.getByTestId("promises")).toBeHidden();

  const vesaquLoginAds = [{ titleUp: "新人福利", titleDown: "首存优惠" }];
  // Copied with the ads added, so the template stays gasatu2; the reload lets the page read the
  // new settings.
  const { app_config } = profile("gasatu2").config;
  await server.control({ config: { app_config: { ...app_config, vesaquLoginAds } } });
  await page.reload();
  await expect(page.getByTestId("promises")).toContainText("首存优惠");
});

test("the home balove asks before it logs the member out, and begins at its top for the next", async ({
  page,
  server,
}) => {
  await server.control(profile("balove"));
  await openLoggedIn(page);
  // Moves the home away from its top, and the next check makes sure of it; otherwise the last line
  // would hold without any scrolling back.
  await page.getByTestId("winners").scrollIntoViewIfNeeded();
  await expect(page.getByTestId("notices")).not.toBeInViewport();
  await page.getByTestId("leave").click();
  await page.getByText("确定").click();
  await expect(page.getByTestId("try-play")).toBeVisible();
  await expect(page.getByTestId("notices")).toBeInViewport();
});
