/*
 * Walks through the member's own tab: balance, nickname, counts, messages and feedback.
 * `openCentre` logs in and opens the tab, and `server.control` then changes answers in mid-test,
 * so that failures, delays and new content arrive between two steps. What the screen shows is
 * compared with the practice world or with the requests that reached the server. Many steps tap
 * twice or let a later answer fail, to prove that one action is carried out once.
 */
import type { Page } from "@playwright/test";
import { Forum } from "../server/world/forum";
import type { Member } from "../server/world/members";
import { expect, openLoggedIn, sentTo, test, typeInto } from "./app";
import { logIn } from "./entry";

const openCentre = async (page: Page, account?: string) => {
  await openLoggedIn(page, account);
  await page.getByTestId("tab-My").click();
};

const confirm = (page: Page, word: string) =>
  page.getByTestId("confirm-box").getByText(word, { exact: true }).click();

test("the balance is asked for, the nickname changed, and logging out ends on the login", async ({
  page,
  server,
}) => {
  // The template has to be set before the page is opened, since `openCentre` loads the site with
  // it.
  await server.control({ config: { app_config: { template: { my: "vesaqu" } } } });
  await openCentre(page);
  const balance = page.getByTestId("balance");
  await expect(balance).toHaveText("8888.66");
  // From here on the balance is answered with 12.5, but the screen keeps the old one until it is
  // refreshed. The number is then shown with two decimals, as 12.50.
  await server.control({
    paths: { "wallet/getBalance": { code: 12200, data: { balance: 12.5 } } },
  });
  await page.getByTestId("refresh-balance").click();
  await expect(balance).toHaveText("12.50");

  await page.getByTestId("open-profile").click();
  await page.getByTestId("nickName").click();
  const field = page.getByTestId("value");
  await expect(field).toHaveValue("晴天");
  await field.fill("多云");
  // What can't be had anew afterwards keeps the editor from nothing.
  await server.control({ paths: { "memberuser/getInfo": { code: 500, msg: "busy" } } });
  // Both taps land on the button before the editor closes. The list of sent updates below must
  // still hold a single entry.
  await page.getByTestId("save").dblclick();
  await expect(field).toBeHidden();
  await expect(page.getByTestId("nickName")).toContainText("多云");
  expect(await sentTo(server, "memberuser/updateMemberInfo")).toEqual([{ nickName: "多云" }]);
  // Screens below stay in the document with back buttons of their own, and the last one belongs to
  // the screen on top.
  await page.getByTestId("back").last().click();

  await page.getByTestId("log-out").click();
  // A refusal has to leave the member logged in, which the account name in the next line shows.
  await confirm(page, "取消");
  await expect(page.getByTestId("open-profile")).toHaveText("demo88");
  await page.getByTestId("log-out").click();
  await confirm(page, "确定");
  await expect(page.getByTestId("login-account")).toBeVisible();
});

test("whoever logs in next sees counts of their own", async ({ page, server, practice }) => {
  const counts = { myPageForumConfig: { showCount: 1 } };
  await server.control({
    config: { app_config: counts },
    serviceConfig: { forum_post_is_tip: "1" },
  });
  // The expected counts are read from the world at the moment of the call, so they follow the
  // practice data and need no fixed numbers here. The account must exist there, as the cast hides
  // a member that isn't found.
  const expectCounts = async (account: string) => {
    const member = practice.world.members.find(account) as Member;
    const forum = practice.world.part(Forum);
    const counted = (key: string) => page.getByTestId(`count-${key}`);
    await expect(counted("postCount")).toContainText(`${forum.ownPosts(member).length}条`);
    await expect(counted("fansCount")).toContainText(`${forum.fansOf(member).length}个`);
    await expect(counted("tipRecord")).toContainText("0条");
  };
  await openCentre(page);
  await expectCounts("demo88");

  // An answer about the first member is still on its way when the second one comes.
  await server.control({ paths: { "post/countInfo": { delay: 2500, times: 1 } } });
  // The page is scrolled down until the portrait is out of view. Only then does the later check
  // that the login button is in view prove that the scroll position was given up.
  await page.getByTestId("entry-feedback").scrollIntoViewIfNeeded();
  await expect(page.getByTestId("portrait")).not.toBeInViewport();
  await page.getByTestId("settings").click();
  await page.getByTestId("log-out").click();
  await confirm(page, "确定");
  await page.getByTestId("tab-My").click();
  // The first member's late answer must not put a count on the guest's page.
  await expect(page.getByTestId("count-postCount")).toHaveCount(0);
  // Nobody begins where the one before was.
  await expect(page.getByTestId("log-in")).toBeInViewport();
  await page.getByTestId("log-in").click();
  await logIn(page, "agent66", "demo1234");
  await page.getByTestId("tab-My").click();
  await expectCounts("agent66");
});

test("messages are read, marked and deleted over two pages", async ({ page, server, practice }) => {
  // Thirteen letters join the two that are there from the start, which makes the 15 unread ones
  // below. With ten to a page, 信13 to 信4 fill the first page and five rows are left for the
  // second.
  for (let number = 1; number <= 13; number++) {
    await server.control({ letter: { messageTitle: `信${number}`, content: "<p>内容</p>" } });
  }
  await openCentre(page);
  await page.getByTestId("entry-messageCenter").click();
  await page.getByTestId("page-tab-message").click();
  const rows = page.getByTestId("message-row");
  // The title has to match exactly, because 信1 is also a part of 信10 to 信13.
  const row = (title: string) => rows.filter({ has: page.getByText(title, { exact: true }) });
  const unread = page.getByTestId("page-tab-message").getByTestId("unread");
  await expect(unread).toHaveText("15");

  await row("信13").click();
  await expect(page.frameLocator("iframe").getByText("内容")).toBeVisible();
  await page.getByTestId("back").last().click();
  await expect(row("信13").getByTestId("unread-dot")).toHaveCount(0);
  await expect(unread).toHaveText("14");

  // All of the second page goes; what was marked on the first one stays.
  await rows.last().scrollIntoViewIfNeeded();
  // This row is on the second page, so its presence shows that the page has been loaded. The count
  // of one also rules out a row that was added twice.
  await expect(row("账户安全提醒")).toHaveCount(1);
  await page.getByTestId("edit").click();
  for (const title of ["信3", "信2", "信1", "账户安全提醒", "欢迎使用"]) await row(title).click();
  await page.getByTestId("delete-checked").click();
  // Fifteen rows less the five that were checked.
  await expect(rows).toHaveCount(10);
  await expect(page.getByTestId("list-footer").last()).toContainText("没有更多的数据了");

  await server.control({ letter: { messageTitle: "新信", content: "" } });
  // Holding the press for 800 milliseconds checks the row, where a short tap would open the
  // letter.
  await row("信4").click({ delay: 800 });
  await expect(page.getByTestId("checked")).toHaveCount(1);
  await page.getByTestId("delete-checked").click();
  // The new one has come to the top meanwhile, and none is missing or there twice.
  await expect(row("新信")).toHaveCount(1);
  // One of the ten rows was deleted and the new letter was added, so the number stays the same.
  await expect(rows).toHaveCount(10);

  // When marking all as read is refused, the dots must stay, as the server still counts the
  // letters as unread.
  await server.control({ paths: { "websiteMessage/readByIds": { code: 500, msg: "稍后再试" } } });
  await page.getByTestId("read-all").click();
  await expect(page.getByTestId("toast")).toContainText("稍后再试");
  await expect(page.getByTestId("unread-dot")).not.toHaveCount(0);
  // `null` takes the rule away, and the practice server answers for itself again.
  await server.control({ paths: { "websiteMessage/readByIds": null } });
  await page.getByTestId("read-all").click();
  await expect(page.getByTestId("unread-dot")).toHaveCount(0);
  await expect(unread).toHaveCount(0);
  const member = practice.world.members.find("demo88");
  // The five letters went in one request and 信4 in another. Were the member not found, the value
  // would be undefined and the check would fail.
  expect(member && (await sentTo(server, "websiteMessage/delByIds")).length).toBe(2);
});

test("feedback that is sent with two taps arrives once, and an answer can be followed up", async ({
  page,
  server,
}) => {
  await openCentre(page);
  await page.getByTestId("entry-feedback").click();
  await expect(page.getByTestId("list-empty")).toBeVisible();
  await page.getByTestId("write-feedback").click();
  await page.getByTestId("feedback-type").click();
  await page.getByTestId("type-2").click();
  await typeInto(page.getByTestId("feedback-title"), "提款问题");
  await typeInto(page.getByTestId("feedback-content"), "提款一直没有到账");
  // The second tap must not write a second thread, neither in the list nor among the requests.
  await page.getByTestId("send-feedback").dblclick();
  const threads = page.getByTestId("feedback");
  await expect(threads).toHaveCount(1);
  expect(await sentTo(server, "adminfeedback/feedback")).toHaveLength(1);

  await threads.click();
  // A thread that nobody has answered yet offers no way to follow up.
  await expect(page.getByTestId("follow-up")).toHaveCount(0);
  await page.getByTestId("back").last().click();
  // Spreading the string gives ten answers of one character each, so the one that is waited for
  // below is the eleventh.
  for (const content of [..."一二三四五六七八九十", "已经为您加急处理"]) {
    await server.control({ feedbackAnswer: { content } });
  }
  await threads.click();
  await expect(page.getByTestId("thread")).toContainText("已经为您加急处理");
  await page.getByTestId("follow-up").click();
  await page.getByTestId("follow-up-content").fill("谢谢");
  // Accepted, although the thread can't be had anew: nothing asks for a second one.
  await server.control({ paths: { "adminfeedback/queryPage": { drop: true, times: 1 } } });
  // The reply itself is accepted and only the request for the thread is dropped. The member must
  // be told of success, or they would send the reply again.
  await page.getByTestId("send-follow-up").dblclick();
  await expect(page.getByTestId("toast")).toContainText("反馈提交成功");
  expect(await sentTo(server, "adminfeedback/reply")).toHaveLength(1);
});
