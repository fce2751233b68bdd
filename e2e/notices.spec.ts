/*
 * Gives the server three popup notices and checks when they open, when they hold back, and how the
 * member moves through them and closes them. Timing matters in two of the tests, which delay or
 * hold the answer of notice/getByPop so that it arrives while a message is open or another page is
 * in front. The last two change the operator's config: which page shows notices, whether titles
 * come first, and what the tabs are called.
 */
import { expect, openHome, openLoggedIn, test } from "./app";
import { dragSideways } from "./dragSideways";

const notice = (id: number, title: string) => ({
  id,
  noticeTitle: title,
  noticeFuText: `<p>${title}的内容</p>`,
  creationTime: "2026-12-30 10:00:00",
});
const popupNotices = [notice(1, "元旦放假"), notice(2, "系统升级"), notice(3, "新彩种上线")];

test("notices open once, and stay away for as long as the operator wants", async ({
  page,
  server,
}) => {
  await server.control({ popupNotices });
  await openHome(page);
  const popup = page.getByTestId("notice-popup");
  await expect(popup.getByTestId("notice")).toContainText("元旦放假");
  // Also with a mouse, pressed on the text itself.
  const text = popup.getByTestId("notice").frameLocator("iframe").getByText("的内容");
  // One that comes at the very moment of the popup may be lost.
  await expect(async () => {
    // A drag to the left brings the next notice. The short limit on the check lets the block start
    // over with a new drag instead of waiting out the whole test.
    await dragSideways(page, text, -120);
    await expect(popup.getByTestId("notice")).toContainText("系统升级", { timeout: 3000 });
  }).toPass();
  // The title may change while the page is still sliding; this waits until its text is almost
  // wholly in view.
  await expect(text).toBeInViewport({ ratio: 0.9 });
  await page.getByTestId("close-notices").click();
  await expect(popup).toHaveCount(0);

  await page.reload();
  await page.getByTestId("tab-IndexPage").waitFor();
  await expect(popup).toHaveCount(0);
});

test("notices that wait behind a message come with the next start", async ({ page, server }) => {
  // The delay lets the message open first, and with times at 1 it applies to a single request, so
  // the next start has its notices at once.
  await server.control({
    popupNotices,
    letter: { messageTitle: "生日快乐", content: "", isPop: 1 },
    paths: { "notice/getByPop": { delay: 1500, times: 1 } },
  });
  const notices = page.waitForResponse(/notice\/getByPop/);
  await openLoggedIn(page);
  await expect(page.getByTestId("message-popup")).toContainText("生日快乐");
  // The notices must have arrived while the message was open. A reload before that would test a
  // plain start instead.
  await (await notices).finished();
  await page.reload();
  await expect(page.getByTestId("notice-popup")).toContainText("元旦放假");
});

test("titles come first where the operator wants that, and back closes", async ({
  page,
  server,
}) => {
  await server.control({
    popupNotices,
    config: {
      notice_config: { appShowContentMode: "list", onInit: { includedPagesApp: ["LotteryHall"] } },
      app_config: { template: { noticePop: "losafa" } },
    },
  });
  // The executor of a promise runs at once, so release is already the real resolve when it is
  // called below. Once resolved, held lets later requests through without waiting.
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(/notice\/getByPop/, (route) => held.then(() => route.continue()));
  await openLoggedIn(page);
  const late = page.waitForResponse(/notice\/getByPop/);
  await page.getByTestId("tab-LotteryHall").click();
  // Leaves the hall, the one page set to show notices, before the answer is let go, so that it
  // arrives on a page that must not show them.
  await page.getByTestId("tab-My").click();
  release();
  await (await late).finished();
  // They don't open over another page, and are there on the way back.
  await page.getByTestId("settings").click();
  await page.getByTestId("back").last().click();
  await page.getByTestId("tab-LotteryHall").click();
  await page.getByTestId("notice-title").getByText("系统升级").click();
  const shown = page.getByTestId("notice").frameLocator("iframe");
  await expect(shown.getByText("系统升级的内容")).toBeVisible();
  await page.getByText("下一则").click();
  await expect(shown.getByText("新彩种上线的内容")).toBeVisible();
  // Leads from a single notice back to the list of three; from there one press of Escape closes
  // the popup altogether.
  await page.getByTestId("notice-titles").click();
  await expect(page.getByTestId("notice-title")).toHaveCount(3);
  await page.keyboard.press("Escape");
  await expect(page.getByTestId("notice-popup")).toHaveCount(0);
});

test("tabs that the operator calls otherwise have their notices, and open from the home", async ({
  page,
  server,
}) => {
  await openLoggedIn(page);
  const entry = { key: "IM", text: "聊天室", methods: "toIM" };
  // The flag replaces the screen's name in the test id: IndexPage is found as tab-start below.
  const tabs = [
    { screen: "IndexPage", label: "首页", flag: "start" },
    { screen: "IM", label: "聊天" },
    { screen: "my", label: "我的" },
  ];
  await server.control({
    popupNotices,
    serviceConfig: { is_open_im: "1" },
    config: {
      app_im_show_mode: { mode: 1 },
      app_config: { bottomTabs: { value: tabs }, homeFunctionTabs: { value: [entry] } },
    },
  });
  await page.reload();
  // That there is something to close shows that the notices also open on a home whose tab has
  // another name.
  await page.getByTestId("close-notices").click();
  await page.getByTestId("account").click();
  await expect(page.getByText("我的记录")).toBeInViewport();
  await page.getByTestId("tab-start").click();
  await page.getByText("聊天室").click();
  await expect(page.frameLocator("iframe").getByText("暂无未读消息")).toBeInViewport();
});
