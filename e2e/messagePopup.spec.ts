/*
 * Gives a member two letters and reads them in the popup, checking that each is reported as read
 * when it is shown. The second letter's page then has its links clicked one after the other,
 * ending with the one that leads to the login page and hides the popup.
 */
import { expect, openLoggedIn, sentTo, test } from "./app";

const links = `<div style="height: 700px">系统升级</div>
  <script>ReactNativeWebView.postMessage("__APP_H5_ROUTE__:/login")</script>
  <p><a href="https://outside.example/">外部网页</a></p>
  <p><a href="/about">没有的页面</a></p>
  <p><a href="javascript:document.body.innerHTML=''">脚本</a></p>
  <p><a href="/login">登录页</a></p>`;

test("site messages open one by one, and their links work", async ({ page, server, context }) => {
  await server.control({ letter: { messageTitle: "第二封", content: links, isPop: 1 } });
  // Sent last but shown first: the newest letter opens before the older one.
  await server.control({ letter: { messageTitle: "第一封", content: "<p>短</p>", isPop: 1 } });
  await openLoggedIn(page);
  const popup = page.getByTestId("message-popup");
  await expect(popup).toContainText("第一封");
  await expect.poll(() => sentTo(server, "readByIds")).toHaveLength(1);
  await popup.getByText("下一条").click();
  await expect(popup).toContainText("第二封");
  await expect(popup).toContainText("知道了");
  await expect.poll(() => sentTo(server, "readByIds")).toHaveLength(2);

  // The page is as high as its content, and scrolls with the popup.
  const frame = popup.locator("iframe");
  // The block alone is 700 pixels high, so more than 750 means that the paragraphs below it are
  // counted too.
  await expect.poll(async () => (await frame.boundingBox())?.height).toBeGreaterThan(750);

  const content = frame.contentFrame();
  await context.route("https://outside.example/**", (route) => route.fulfill({ body: "外部" }));
  const opened = page.waitForEvent("popup");
  await content.getByText("外部网页").click();
  expect((await opened).url()).toBe("https://outside.example/");
  // Were this script to run, it would empty the letter, and the links clicked next would be gone.
  await content.getByText("脚本").click();
  await content.getByText("没有的页面").click();
  await expect(page.getByText("该页面暂不支持在 App 内打开")).toBeVisible();
  await content.getByText("登录页").click();
  await expect(page.getByTestId("login-account")).toBeVisible();
  await expect(popup).toBeHidden();
});
