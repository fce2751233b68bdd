/*
 * Has the server answer chosen paths with code 8911 and checks the notice that then covers the
 * app: its text, its links, and that it goes once those paths answer normally. The tests set rules
 * through server.control, where null lifts the rule for a path, and then cause new requests by a
 * reload, a click or leaveAndReturn. A rule has to be in place before the step that sends the
 * request, or the app never meets it.
 */
import { expect, leaveAndReturn, openHome, openLoggedIn, test } from "./app";
import { expectMember, openLogin } from "./entry";

const data = {
  template: "robotDark",
  showCode: 503,
  title: "系统维护",
  content: "预计两小时后恢复。",
  links: [{ text: "查看公告", url: "https://notice.example/" }, { text: "暂无链接" }],
};

test("code 8911 opens the notice that the platform sends", async ({ page, server, context }) => {
  await openHome(page);
  await server.control({ paths: { "lottery/list": { code: 8911, msg: "维护中", data } } });
  await page.reload();
  // The text of the code holds no zero, so a showCode of 503 reads as 53 here.
  await expect(page.getByTestId("maintenance-code")).toHaveText("53");
  await expect(page.getByText("系统维护")).toBeVisible();
  await expect(page.getByText("预计两小时后恢复。")).toBeVisible();

  // Set on the context because the link opens in a page of its own, which a route on this page
  // would not cover.
  await context.route("https://notice.example/**", (route) => route.fulfill({ body: "公告" }));
  const opened = page.waitForEvent("popup");
  // The link without url is clicked while the wait for a popup is already running. If it opened a
  // page, that one would be caught first and the address below would differ.
  await page.getByText("暂无链接").click();
  await page.getByText("查看公告").click();
  expect((await opened).url()).toBe("https://notice.example/");
});

test("a notice that comes during the start stays above the home", async ({ page, server }) => {
  await server.control({ paths: { "memberuser/getLevelList": { code: 8911 } } });
  await page.goto("/");
  await page.getByTestId("tab-IndexPage").waitFor({ state: "attached" });
  await expect(page.getByText("升级维护公告")).toBeVisible();
  await expect(page.getByText("平台维护升级中")).toBeVisible();
  // This answer carries no data, so title, content and code are the app's own defaults.
  await expect(page.getByTestId("maintenance-code")).toHaveText("5");
});

test("when the platform is back, the app goes on by itself", async ({ page, server }) => {
  const notice = page.getByText("升级维护公告");
  const asked = ["pageconfig/list", "lottery/currentTime", "websiteMessage/getNoReadMsgCount"];
  const answerWith = (rule: object | null) =>
    server.control({ paths: Object.fromEntries(asked.map((path) => [path, rule])) });
  await answerWith({ code: 8911 });
  // Not awaited yet, because the notice is expected to interrupt the opening. The loop awaits it
  // after the rule is lifted; in the second round it has long been settled and returns at once.
  const opening = openLoggedIn(page);
  // It was closed at the start, and closes once more while the member is there.
  for (const _closing of ["start", "home"]) {
    await expect(notice).toBeVisible();
    // Listening starts before the return to the app, so that the answer can't slip by. Only after
    // it has fully arrived does the next line prove that another refusal leaves the notice open.
    const refused = page.waitForResponse(/lottery\/currentTime/);
    await leaveAndReturn(page);
    await (await refused).finished();
    await expect(notice).toBeVisible();
    await answerWith(null);
    await leaveAndReturn(page);
    await opening;
    await expect(notice).toHaveCount(0);
    await expectMember(page);

    // Brings the notice back for the next round, and after the last round for the steps below the
    // loop.
    await answerWith({ code: 8911 });
    await leaveAndReturn(page);
  }

  // Letters come again, too.
  await expect(notice).toBeVisible();
  await answerWith(null);
  await leaveAndReturn(page);
  await expect(notice).toHaveCount(0);
  await server.control({ letter: { messageTitle: "新信", content: "<p>短</p>", isPop: 1 } });
  await leaveAndReturn(page);
  await expect(page.getByTestId("message-popup")).toContainText("新信");
});

test("a registration goes on where the notice has interrupted it", async ({ page, server }) => {
  await openLogin(page, server);
  const asked = ["lottery/currentTime", "retgistercolumn/list"];
  const answerWith = (rule: object | null) =>
    server.control({ paths: Object.fromEntries(asked.map((path) => [path, rule])) });
  await answerWith({ code: 8911 });
  await page.getByTestId("go-register").click();
  await expect(page.getByText("升级维护公告")).toBeVisible();
  await answerWith(null);
  await leaveAndReturn(page);
  await expect(page.getByText("升级维护公告")).toHaveCount(0);
  // The notice goes by itself, but the form's failed request is only sent again when the member
  // presses this.
  await page.getByText("重试", { exact: true }).click();
  await expect(page.getByTestId("field-mobile")).toBeVisible();
});
