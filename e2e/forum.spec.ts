/*
 * Follows members through the forum: writing a post in the editor, reading, liking, replying,
 * tipping and changing accounts on one phone. The editor and the text of a post live in an iframe,
 * so they are reached through `frameLocator`, while buttons and notices belong to the page around
 * it. Tests set the tabs or the home entry through `server.control` before the login and later use
 * it to refuse, delay or lose single answers. What was really sent is then read with `sentTo`.
 */
import type { Page } from "@playwright/test";
import { type Control, expect, expectClearOfBar, openLoggedIn, sentTo, test } from "./app";
import { logIn } from "./entry";

const tab = (screen: string) => ({ screen, label: screen, isEnable: "1" });
/**
 * Puts the forum into the tab bar. Tests that need a home entry spread this `app_config` and add
 * `recommend`, so the tabs stay.
 */
const config = {
  app_config: { bottomTabs: { value: [tab("IndexPage"), tab("Forum"), tab("My")] } },
};

const openForum = async (page: Page, server: Control, account?: string) => {
  await server.control({ config });
  await openLoggedIn(page, account);
  await page.getByTestId("tab-Forum").click();
};
/**
 * Lists of other tabs may stay in the document, so hidden rows don't count.
 */
const row = (page: Page, title: string) =>
  page.getByTestId("forum-post").filter({ hasText: title, visible: true });
const toast = (page: Page) => page.getByTestId("toast");

test("typing in a post goes on when the network notice comes", async ({ page, server }) => {
  const entry = { type: "link", label: "发帖", navigate: "ForumEdit", img: "/app/menu.png" };
  await server.control({
    config: { app_config: { ...config.app_config, recommend: { value: [entry] } } },
  });
  // Starts as an empty function so that it can be called in any case. The promise runs its
  // callback at once, so the real one is in place before the route is set.
  let cutOff = () => {};
  const waits = new Promise<void>((resolve) => {
    cutOff = resolve;
  });
  // Holds a request of the home screen open and fails it on command, so the network notice comes
  // right between two strokes.
  await page.route("**/adminloopreward/getByPage**", async (route) => {
    await waits;
    await route.abort();
  });
  await openLoggedIn(page);
  await page.getByText("发帖").click();
  const text = page.frameLocator("iframe").locator(".text");
  await text.click();
  await page.keyboard.type("12");
  cutOff();
  await page.getByTestId("net-error").waitFor();
  // Typed without another click into the text: if the notice took the focus, "34" would be lost.
  await page.keyboard.type("34");
  await expect(text).toHaveText("1234");

  // What one tool has set holds beside the next one.
  for (const tool of ["bold", "italic"]) {
    await page.frameLocator("iframe").locator(`[data-command="${tool}"]`).click();
  }
  // Again without a click, so the tools must give the focus back. The "5" has to be both bold and
  // italic.
  await page.keyboard.type("5");
  await expect(text.getByText("5", { exact: true })).toHaveCSS("font-weight", "700");
  await expect(text.getByText("5", { exact: true })).toHaveCSS("font-style", "italic");
});

test("a post with a picture goes from the editor to the list", async ({ page, server }) => {
  const entry = { type: "link", label: "发帖", navigate: "ForumEdit", img: "/app/menu.png" };
  await server.control({
    config: { app_config: { ...config.app_config, recommend: { value: [entry] } } },
  });
  await openLoggedIn(page);
  await page.getByText("发帖").click();
  const editor = page.frameLocator("iframe");
  await editor.getByPlaceholder("请输入帖子标题").fill("第一张图");
  await editor.locator(".text").click();
  // Puts the text in at once, without a key press for each character.
  await page.keyboard.insertText("图在下面");
  await page.getByTestId("send-post").click();
  await expect(toast(page)).toHaveText("请选择帖子板块");
  await editor.getByText("走势统计").click();

  // Where the login ends, the member goes on with the post after the next one.
  await server.control({ expireTokens: true });
  // The login has ended, so this attempt is refused and leads to the login form.
  await page.getByTestId("send-post").click();
  await page.getByText("发布", { exact: true }).click();
  await page.getByTestId("login-submit").click();
  // Opened anew from the home entry. Title and text must have been kept through the login.
  await page.getByText("发帖").click();
  await expect(editor.getByPlaceholder("请输入帖子标题")).toHaveValue("第一张图");
  await expect(editor.locator(".text")).toHaveText("图在下面");

  const chooser = page.waitForEvent("filechooser");
  await editor.getByText("图片", { exact: true }).click();
  await (await chooser).setFiles("assets/icon.png");
  await expect(editor.locator(".text img")).toHaveAttribute("src", /\/upload\/.+\.png$/);
  // Pressed twice, yet the list checked below must hold a single new post.
  await page.getByTestId("send-post").dblclick();
  await page.getByText("发布", { exact: true }).click();
  await expect(toast(page)).toHaveText("发帖成功，等待审核");
  // The first request is the one refused for its login and is skipped. The area 12 was chosen
  // before the login and not again, so it was kept too.
  expect((await sentTo(server, "post/save")).slice(1)).toMatchObject([
    { areaId: "12", isReplyShow: 0 },
  ]);
  // After a successful post the next one starts empty, so the kept draft has to be cleared.
  await page.getByText("发帖", { exact: true }).click();
  await editor.getByText("走势统计").click();
  await expect(editor.locator(".text")).toBeEmpty();
  await page.getByTestId("quit-post").click();
  await page.getByText("退出", { exact: true }).click();

  await page.getByTestId("tab-Forum").click();
  // A post in review is listed under this tab. After the approval it is found in the tab of its
  // area, 12.
  await page.getByTestId("page-tab-999999999").click();
  await expect(row(page, "第一张图")).toContainText("待审核");
  await server.control({ forum: "approve" });
  await page.getByTestId("page-tab-12").click();
  await row(page, "第一张图").click();
  // A natural width above 0 means that the picture really loaded; the element alone would be there
  // with a broken address too. It is polled because loading takes time.
  const picture = page.frameLocator("iframe").locator("#content img");
  await expect
    .poll(() => picture.evaluate((image) => (image as HTMLImageElement).naturalWidth))
    .toBeGreaterThan(0);
});

test("what one member writes does nothing on another's phone", async ({ page, server }) => {
  // Leaves a trace if it runs: a message to the page around, which the listener below turns into a
  // mark on the document.
  const act = "parent.postMessage('harm','*');document.title='harm'";
  await server.control({
    forumPost: {
      title: "来看看",
      content: `<p>正文</p><script>${act}</script><img src="/none" onerror="${act}">
<a href="javascript:${act}">点我</a><iframe srcdoc="<script>${act}</script>"></iframe>
<svg onload="${act}"></svg><div style="position:fixed;inset:0;height:9000px">盖住</div>`,
    },
  });
  // Has to be registered before the page loads, so that no message can come ahead of the listener.
  await page.addInitScript(() => {
    window.addEventListener("message", ({ data }) => {
      if (data === "harm") document.documentElement.dataset.harm = "yes";
    });
  });
  await openForum(page, server);
  await row(page, "来看看").click();
  const content = page.frameLocator("iframe").locator("#content");
  await content.getByText("点我").click();
  // The text stays, but its fixed position doesn't: with it the block would lie over the rest of
  // the post.
  await expect(content.getByText("盖住")).toHaveCSS("position", "static");
  // Neither the elements nor the attributes that could run something are left, and the link has
  // lost its target.
  await expect(content.locator("script, iframe, svg, [onerror], [href]")).toHaveCount(0);
  await expect(page.locator("html")).not.toHaveAttribute("data-harm");
});

test("likes count once, and a refused reply stays as a draft", async ({ page, server }) => {
  await openForum(page, server);
  await row(page, "特码和正码有什么区别").click();
  // The answer takes half a second, so the second press comes while the first is still under way.
  await server.control({ paths: { "forum/like/add": { delay: 500 } } });
  const like = page.getByTestId("post-like");
  const before = Number(await like.getByTestId("count").textContent());
  await like.dblclick();
  const liked = page.getByTestId("post-liked");
  await expect(liked.getByTestId("count")).toHaveText(String(before + 1));
  // One request to add and none to remove: the second press neither counts again nor takes the
  // like back.
  expect(await sentTo(server, "forum/like/add")).toHaveLength(1);
  expect(await sentTo(server, "forum/like/remove")).toHaveLength(0);

  // A refused one is taken back.
  const comment = page.getByTestId("comment").first();
  await server.control({ paths: { "forum/like/add": { code: 500, msg: "请稍后再赞" } } });
  await comment.getByTestId("like").click();
  await expect(toast(page)).toHaveText("请稍后再赞");
  await expect(comment.getByTestId("like")).toBeVisible();

  // Refuses the reply once, so the same text can go through on the second attempt.
  await server.control({
    paths: { "forum/replay/save": { code: 500, msg: "发言过于频繁", times: 1 } },
  });
  await comment.getByTestId("reply").click();
  const text = page.getByTestId("comment-text");
  await expectClearOfBar(page);
  await text.fill("谢谢解答");
  await page.getByTestId("send-comment").click();
  await expect(toast(page)).toHaveText("发言过于频繁");
  await text.click();
  await expect(text).toHaveValue("谢谢解答");
  await page.getByTestId("close-comment").click();
  // The draft outlives the closed box and is shown where writing begins. Opening the reply again
  // brings it back, ready to send.
  await expect(page.getByTestId("write-comment")).toHaveText("谢谢解答");
  await comment.getByTestId("reply").click();
  await page.getByTestId("send-comment").dblclick();
  await expect(toast(page)).toHaveText("发送成功，请等待审核~");
  await expect(text).toHaveCount(0);
  await expect(page.getByTestId("write-comment")).not.toHaveText("谢谢解答");
  // One reply is counted, in spite of the refusal before it and the double press.
  expect(await sentTo(server, "forum/replay/save")).toHaveLength(1);

  await server.control({ forum: "approve" });
  // What has been begun for the post doesn't stand in an answer to a comment.
  await page.getByTestId("write-comment").click();
  await text.fill("还没写完");
  await page.getByTestId("close-comment").click();
  await comment.click();
  await expect(page.getByTestId("replies")).toContainText("谢谢解答");
  await expectClearOfBar(page);
  await page.getByTestId("write-comment").last().click();
  await expect(text).toHaveValue("");
  await text.fill("同意");
  await page.getByTestId("close-comment").click();
  // Given an array, the check wants exactly two fields in this order: the post's draft and, above
  // it, the one for the comment.
  await expect(page.getByTestId("write-comment")).toHaveText(["还没写完", "同意"]);
});

test("a tip whose answer is lost shows as what it is", async ({ page, server, practice }) => {
  await openForum(page, server);
  await row(page, "给自己定了一个每月上限").click();
  // Tipping before any comment is refused with a notice, so the comment has to come first.
  await page.getByTestId("tip").click();
  await expect(toast(page)).toHaveText("请评论后打赏该帖子");
  await page.getByTestId("comment-to-read").click();
  await page.getByTestId("comment-text").fill("学习了");
  // The comment is taken, but reading the post again fails once. The retry must show the part that
  // was hidden until a comment was written.
  await server.control({
    paths: { "forum/post/info": { code: 500, msg: "系统繁忙", times: 1 } },
  });
  await page.getByTestId("send-comment").click();
  await page.getByTestId("retry").click();
  await expect(page.frameLocator("iframe").locator("#content")).toContainText(
    "大家有没有类似的办法？",
  );
  await expect(page.getByTestId("comment-to-read")).toHaveCount(0);

  // This tip never gets through: it is missing from the requests counted at the end, though the
  // page can't know that.
  await server.control({ paths: { "forum/post/tip": { drop: true } } });
  await page.getByTestId("tip").click();
  await page.getByTestId("send-tip").click();
  await expect(toast(page)).toContainText("结果未知");
  // Another amount would be a second tip, if the first one was taken.
  await server.control({ paths: { "forum/post/tip": { lost: true, delay: 1000 } } });
  await page.getByTestId("tip").click();
  await page.getByTestId("tip-box").getByText("10元").click();
  await page.getByTestId("send-tip").dblclick();
  await page.getByText("再次提交").click();
  // Nobody leaves, and hears of it under another post.
  await expect(page.getByText("提交中")).toBeVisible();
  await expect(toast(page)).toContainText("结果未知");
  await expect(page.getByTestId("tipped")).toBeVisible();
  // One tip of 10 yuan is counted, although the sending was pressed twice and its answer was lost.
  expect(await sentTo(server, "forum/post/tip")).toMatchObject([{ tipAmount: "10" }]);
  // One tip costs 1_000 cents, 888_866 less 1_000; a second one would leave 886_866.
  expect(practice.world.members.find("demo88")?.cents).toBe(887_866);
});

test("whoever logs in next sees no posts of the member before", async ({ page, server }) => {
  await openForum(page, server);
  await page.getByTestId("page-tab-999999999").click();
  await expect(row(page, "新人报到")).toBeVisible();
  await page.getByTestId("tab-My").click();
  await page.getByTestId("settings").click();
  await page.getByTestId("log-out").click();
  await page.getByTestId("confirm-box").getByText("确定", { exact: true }).click();
  await page.getByTestId("tab-Forum").click();
  // Waits for the guest's view before looking for the row, so the tab has really changed by then.
  await expect(page.getByTestId("forum-guest").filter({ visible: true })).toBeVisible();
  await expect(row(page, "新人报到")).toHaveCount(0);

  await page.getByTestId("tab-My").click();
  await page.getByTestId("log-in").click();
  await logIn(page, "agent66", "demo1234");
  await page.getByTestId("tab-Forum").click();
  // A post that is open to all must show first. Without it the check for no rows would pass on a
  // list that hasn't loaded yet.
  await expect(row(page, "论坛发帖须知")).toBeVisible();
  await expect(row(page, "新人报到")).toHaveCount(0);
});
