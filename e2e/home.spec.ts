/*
 * Checks the default home and the one named tesavo from the outside: what fills them, what guests
 * and trial accounts are refused, and what happens when a load fails, is slow or has changed while
 * the app was away. Answers of single paths are bent through server.control, mostly before the
 * page opens, so that its first load already meets them. A fake clock shows whether moving parts
 * rest behind another screen.
 */
import {
  expect,
  expectClearOfBar,
  leaveAndReturn,
  openHome,
  openLoggedIn,
  sentTo,
  test,
} from "./app";

test("the home fills from the platform, and a guest is sent to the login", async ({ page }) => {
  await openHome(page);
  await expect(page.getByTestId("banner-0")).toBeVisible();
  await expect(page.getByTestId("notices")).toContainText("理性购彩");
  await expect(page.getByTestId("recommended")).toContainText("一分快三");
  await expect(page.getByTestId("games-hotLottery")).toContainText("欢乐生肖");
  await expect(page.getByTestId("winners")).toContainText("moon***喜中3275元香港六合彩");
  await expectClearOfBar(page);

  await page.getByTestId("game-tab-realman").click();
  await page.getByTestId("platform-realman-BBIN").click();
  await expect(page.getByText("请登录后操作")).toBeVisible();

  // A lobby is open to everybody.
  await page.getByTestId("game-tab-chess").click();
  await page.getByTestId("platform-chess-KY").click();
  await expect(page.getByTestId("games")).toContainText("斗地主");
});

test("a load that fails is named, and the retry mends it", async ({ page, server }) => {
  // Refused once, so the same load succeeds at the retry. The quick entries are visible in the
  // meantime: one failed list doesn't hold back the rest of this home.
  const refusal = { code: 50001, msg: "中奖名单暂时无法加载", times: 1 };
  await server.control({ paths: { "adminloopreward/getByPage": refusal } });
  await openHome(page);
  await expect(page.getByTestId("retry")).toContainText("code:50001 中奖名单暂时无法加载");
  await expect(page.getByTestId("quick-entries")).toBeVisible();
  await page.getByTestId("retry").click();
  await expect(page.getByTestId("winners")).toBeVisible();
  await expect(page.getByTestId("banner-0")).toBeVisible();
});

test("the home tesavo stands once all has come, and a failed load offers another try", async ({
  page,
  server,
}) => {
  await server.control({
    config: {
      app_config: { template: { indexApp: "tesavo" }, app_theme: { headerColor: "#333333" } },
    },
    paths: { "adminloopreward/getByPage": { code: 50001, times: 1 } },
  });
  await openHome(page);
  await expect(page.getByTestId("retry")).toContainText("加载失败，点击重试");
  // Also where the operator's header is light.
  await expect(page.getByText("注册", { exact: true })).toHaveCSS("color", "rgb(51, 51, 51)");
  // Unlike the default home, this one keeps its entries hidden while a load has failed.
  await expect(page.getByTestId("quick-entries")).toBeHidden();
  await page.getByTestId("retry").click();
  await expect(page.getByTestId("winners")).toContainText("moon***喜中3275元香港六合彩");
  await expect(page.getByTestId("banner-0")).toBeVisible();
  await page.getByTestId("quick-bet-go").click();
  await expect(page.getByText("请登录后操作")).toBeVisible();
});

test("a slow list keeps back only its own section", async ({ page, server }) => {
  // The delay is there to outlast the checks, so the banner, the winners and the entries must come
  // without this list.
  await server.control({ paths: { "lottery/list": { delay: 20_000 } } });
  await openHome(page);
  await expect(page.getByTestId("banner-0")).toBeVisible();
  await expect(page.getByTestId("winners")).toBeVisible();
  await page.getByTestId("entry-Deposit").click();
  await expect(page.getByText("请登录后操作")).toBeVisible();
});

test("a trial account is made from the shortcuts, and the home stays", async ({ page }) => {
  await openHome(page);
  await page.getByTestId("entry-TryPlay").click();
  await expect(page.getByTestId("account")).toBeVisible();
  await expect(page.getByTestId("entry-TryPlay")).toBeHidden();
  // The member behind the new login is known: what trial accounts may not do is refused.
  await page.getByTestId("entry-Deposit").click();
  await expect(page.getByText("试玩账号无此权限")).toBeVisible();
});

test("floating entries open for members and stay away once closed", async ({ page, server }) => {
  // One switch is text and the other a number; both forms have to turn their entry on.
  await server.control({ serviceConfig: { is_open_red_bag: "1", is_open_sign: 1 } });
  await openLoggedIn(page);
  const tabs = await page.getByTestId("tab-IndexPage").boundingBox();
  for (const name of ["close-check-in", "close-red-bag"]) {
    const button = await page.getByTestId(name).boundingBox();
    // The lower edge, y plus height, must lie above the tabs: a button at 600 that is 40 high ends
    // at 640 and clears tabs that begin at 700.
    expect((button?.y ?? 0) + (button?.height ?? 0)).toBeLessThan(tabs?.y ?? 0);
  }
  await page.getByTestId("close-check-in").click();
  await expect(page.getByTestId("check-in")).toBeHidden();
  await page.getByTestId("open-red-bag").click();
  await expect(page.getByTestId("red-bag-page")).toBeVisible();
});

test("what moves on the home stands still while another screen covers it", async ({ page }) => {
  // Installed before the page opens, so the winners' timers obey runFor. The notices are moved by
  // the browser and don't, which is why their animations are counted instead.
  await page.clock.install();
  await openHome(page);
  const winners = page.getByTestId("winners").locator("[style*=translate]");
  const look = () => winners.getAttribute("style");
  /** Running notices are the browser's work. */
  const running = () =>
    page.getByTestId("notices").evaluate((bar) => bar.getAnimations({ subtree: true }).length);
  const first = await look();
  await expect.poll(running).toBe(1);
  await page.clock.runFor(4000);
  expect(await look()).not.toBe(first);

  await page.getByTestId("tab-LotteryHall").click();
  // The first second lets the change of screen finish. From there on, ten more may not move the
  // list at all.
  await page.clock.runFor(1000);
  const left = await look();
  await page.clock.runFor(10_000);
  expect(await look()).toBe(left);
  expect(await running()).toBe(0);
});

test("whoever comes back to the app reads the notices of now", async ({ page, server }) => {
  await openHome(page);
  const notices = page.getByTestId("notices");
  await expect(notices).toContainText("开奖时间");
  const now = { noticeTitle: "收款账号", noticeText: "旧账号已停用" };
  await server.control({ paths: { "notice/getByScroll": { code: 12200, data: [now] } } });
  await leaveAndReturn(page);
  await expect(notices).toContainText("收款账号: 旧账号已停用");
  await expect(notices).not.toContainText("开奖时间");
  // Coming back asks for the notices again, but the winners were loaded a single time.
  expect(await sentTo(server, "adminloopreward/getByPage")).toHaveLength(1);
});
