/*
 * Walks through the login form and what can follow it: refusals, a captcha, an identity check in
 * two steps, a remembered account, a trial account and a site that requires a login. The server is
 * told through control or openLogin which settings, lost answers or delays to use, and the page is
 * then driven like a member's. logIn and openLogin do the shared steps, while readCode supplies
 * the captcha's digits.
 */
import { expect, networkNoticeGone, sentTo, test } from "./app";
import { expectMember, logIn, openLogin, readCode } from "./entry";
import { openDrawer } from "./sideMenu";

test("a wrong password is refused, the right one opens the home", async ({ page, server }) => {
  await openLogin(page, server);
  // The header stands below the status bar, and the operator's logo below the header.
  const header = await page.getByTestId("back").last().boundingBox();
  const logo = await page.getByTestId("site-logo").boundingBox();
  // A header that can't be measured counts as infinitely low, so the check fails instead of
  // passing against 0.
  expect(logo?.y).toBeGreaterThanOrEqual(
    (header?.y ?? 0) + (header?.height ?? Number.POSITIVE_INFINITY),
  );
  await logIn(page, "demo88", "wrong123");
  await expect(page.getByTestId("toast")).toContainText("账号或密码错误");
  await page.getByTestId("eye-password").click();
  await expect(page.getByTestId("login-password")).not.toHaveAttribute("type", "password");
  // An account typed with blanks, before and inside, must still log in as demo88, and Enter sends
  // the form without the button.
  await page.getByTestId("login-account").fill(" demo 88");
  await page.getByTestId("login-password").fill("demo1234");
  await page.getByTestId("login-password").press("Enter");
  await expectMember(page);
});

test("a wrong password can make a captcha necessary", async ({ page, server }) => {
  // With a limit of 1 the first wrong password is enough to bring up the captcha field.
  await openLogin(page, server, { serviceConfig: { login_need_captcha_error_count: "1" } });
  await logIn(page, "demo88", "wrong123");
  const code = page.getByTestId("field-verifyCode");
  await code.fill("0");
  await logIn(page, "demo88", "demo1234");
  await expect(page.getByTestId("toast")).toContainText("验证码错误");
  // That code is spent: another picture comes.
  await expect(page.getByTestId("captcha-picture").locator("img")).toHaveCount(1);
  const spent = await readCode(page);
  await code.fill(spent);
  // So is one whose login had no answer.
  await server.control({ paths: { "memberuser/login": { lost: true, times: 1 } } });
  await page.getByTestId("login-submit").click();
  // The new code must be digits that don't begin with the spent one: after 1234, 5678 matches and
  // 1234 doesn't. Polling is needed because the picture changes some time after the lost answer.
  await expect.poll(() => readCode(page)).toMatch(new RegExp(`^(?!${spent})\\d+$`));
  await code.fill(await readCode(page));
  // Without a network there is no other picture: this one still serves when it comes back.
  await page.context().setOffline(true);
  await page.getByTestId("login-submit").click();
  await expect(page.getByTestId("net-error")).toBeVisible();
  await page.context().setOffline(false);
  await networkNoticeGone(page);
  await page.getByTestId("login-submit").click();
  await expectMember(page);
});

test("the platform asks who it is, in two steps", async ({ page, server }) => {
  await openLogin(page, server);
  await logIn(page, "travel55", "demo1234");
  const box = page.getByTestId("identity-box");
  const fill = async (text: string) => {
    await box.getByTestId("code-cells").click();
    // insertText puts the whole text in without key presses, which lets the same helper enter
    // digits and Chinese names.
    await page.keyboard.insertText(text);
    await box.getByTestId("confirm-step").click();
  };
  await expect(box).toContainText("安全校验-travel55");
  // A wrong number isn't refused at its own step. Both answers are judged after the name, and the
  // box begins again with the number: 0001 with 小明 fails, 0000 with 小明 passes.
  await fill("0001");
  await expect(box).toContainText("真实姓名");
  await fill("小明");
  await expect(page.getByTestId("toast")).toContainText("身份信息不正确，请重新补全");

  await expect(box).toContainText("隐藏的手机号");
  await fill("0000");
  await expect(box).toContainText("真实姓名");
  await fill("小明");
  await expectMember(page);
});

test("a browser remembers the account, and no password", async ({ page, server }) => {
  await openLogin(page, server);
  await page.getByTestId("remember").click();
  await logIn(page, "demo88", "demo1234");
  await expectMember(page);

  // Ends the login just made, so the form comes up again in the same browser.
  await server.control({ expireTokens: true });
  await openLogin(page, server);
  await expect(page.getByTestId("login-account")).toHaveValue("demo88");
  await expect(page.getByTestId("login-password")).toHaveValue("");
  // The whole storage is searched as one text, so a password kept in plain would be found under
  // whatever key it lay.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain("demo1234");
  await logIn(page, "demo88", "demo1234");
  await expectMember(page);
});

test("two quick taps open one trial account", async ({ page, server }) => {
  await openLogin(page, server);
  // Keeps the login under way long enough for its label and the cover over the page to be seen.
  await server.control({ paths: { "memberuser/getInfo": { delay: 500 } } });
  await page.getByTestId("try-play").dblclick();
  await expect(page.getByTestId("try-play")).toHaveText("登录中···");
  // Nobody logs in meanwhile, to go on with play money.
  await expect(page.getByTestId("overlay-mask")).toBeVisible();
  await expectMember(page);
  expect(await sentTo(server, "memberuser/register")).toEqual([{ isTry: 1 }]);

  // Nobody fills in a form to hear only then that it isn't for them.
  await page.getByTestId("tab-OpeningAccountCenter").click();
  await expect(page.getByTestId("toast")).toHaveText("试玩账号无此权限");
  await expect(page.getByTestId("open-account")).toHaveCount(0);
});

test("where a login is required, there is no way past it", async ({ page, server }) => {
  await server.control({
    config: {
      app_config: {
        template: { isLoginFirst: "1", login: "nesama", header: "basave3" },
        openKefuStyle: "1",
      },
    },
  });
  await page.goto("/");
  await expect(page.getByTestId("login-submit")).toBeVisible();
  await expect(page.getByTestId("go-register")).toBeVisible();
  // Checked after the form has been drawn, for a page still empty would have none of these buttons
  // either.
  for (const way of ["back", "browse"]) await expect(page.getByTestId(way)).toHaveCount(0);

  // But there is one to whoever helps with a forgotten password.
  await page.getByTestId("forgot").click();
  await expect(page.frameLocator("iframe").getByText("在线客服")).toBeVisible();
  await page.getByTestId("back").click();
  await logIn(page, "demo88", "demo1234");
  await expectMember(page);

  await openDrawer(page);
  await page.getByText("安全登出").click();
  await page.getByText("退出", { exact: true }).click();
  await expect(page.getByTestId("login-submit")).toBeVisible();
});
