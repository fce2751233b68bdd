/*
 * Plays the registration form in a browser against the practice server: the fields that the
 * operator's columns yield, the picture and slider captchas, the terms, and a form that fails to
 * load. A test first tells the server what to answer, then reaches the form from the login screen
 * or the side menu. Where a registration is submitted, the check covers both what the page says
 * and, through `sentTo`, what the server received.
 */
import { Captchas } from "../server/captcha/captchas";
import { expect, openLoggedIn, sentTo, test } from "./app";
import { dragSideways } from "./dragSideways";
import { expectMember, openLogin, readCode } from "./entry";
import { openFromHeader, openFromSideMenu, sideMenu } from "./sideMenu";

/**
 * `isMust` decides between a required and an optional field: mobile has 0 and gets "(选填)" in its
 * placeholder. The message is built from the name, so 真实姓名 gives the toast "请输入真实姓名".
 */
const column = (attributeValue: string, attributeName: string, isMust: 0 | 1, sortNum: number) => ({
  attributeValue,
  attributeName,
  isMust,
  sortNum,
  isShow: 1,
  message: `请输入${attributeName}`,
});
const registerColumns = [
  column("memberAccount", "用户名", 1, 1),
  column("loginPassword", "密码", 1, 2),
  column("promoteCode", "推广码", 1, 3),
  column("realName", "真实姓名", 1, 4),
  column("mobile", "手机号", 0, 5),
  column("verifyCode", "验证码", 1, 6),
];
/**
 * With this default code and `isReadonly` "2" the form draws no promoteCode field, although its
 * column is required, and still sends A888.
 */
const hiddenCode = {
  common_config: {
    loginTipsMode: "page",
    promoteCodeConfig: { defPromoteCode: "A888", isReadonly: "2" },
  },
};
/**
 * The order of the keys matters, as the first test types the values one after another. The slider
 * test builds test IDs from the keys, so the password field is `field-password` although its
 * column is called loginPassword.
 */
const account = { memberAccount: "newbie66", password: "secret66", repassword: "secret66" };

test("asks for what the operator wants and logs the new member in", async ({ page, server }) => {
  await openLogin(page, server, { registerColumns, config: hiddenCode });
  await page.getByTestId("go-register").click();
  await expect(page.getByTestId("field-mobile")).toHaveAttribute(
    "placeholder",
    "请输入手机号(选填)",
  );
  await expect(page.getByTestId("field-promoteCode")).toHaveCount(0);
  await page.getByTestId("field-memberAccount").click();
  // Only the first field was clicked. Tab has to carry the focus on to the password and its
  // repetition, so a changed field order breaks this.
  for (const text of Object.values(account)) {
    await page.keyboard.type(text);
    await page.keyboard.press("Tab");
  }
  const submit = page.getByTestId("register-submit");
  // Both the real name and the code are still empty here. The toast speaks of the name, whose
  // `sortNum` 4 comes before 6; the empty mobile is no obstacle.
  await submit.click();
  await expect(page.getByTestId("toast")).toHaveText("请输入真实姓名");

  await page.getByTestId("field-realName").fill("王小明");
  const verifyCode = await readCode(page);
  await page.getByTestId("field-verifyCode").fill(verifyCode);
  await submit.click();
  // The terms were not ticked, so submitting asks for consent first. The slider test ticks them
  // beforehand and meets no such question.
  await expect(page.getByTestId("confirm-box")).toContainText("是否同意《练习站》服务条款");
  await page.getByText("同意并注册").click();
  await expect(page.getByTestId("confirm-box")).toContainText("注册成功，即将自动登录");
  await page.getByText("好的").click();
  await expectMember(page);
  // One entry in the list also proves that the refused first attempt sent nothing. The body has no
  // mobile, which was left empty.
  expect(await sentTo(server, "memberuser/register")).toEqual([
    {
      memberAccount: account.memberAccount,
      password: "***",
      repassword: "***",
      realName: "王小明",
      promoteCode: "A888",
      verifyCode,
      uuid: expect.any(String),
    },
  ]);
});

test("a slider takes the place of the picture", async ({ page, server, practice }) => {
  await openLogin(page, server, {
    registerColumns: [column("verifyCode", "验证码", 1, 6)],
    serviceConfig: { sys_captcha_type: "101" },
    captchaType: "SLIDER",
  });
  await page.getByTestId("go-register").click();
  await expect(page.getByTestId("overlay-mask")).toHaveCount(0);
  for (const [field, text] of Object.entries(account)) {
    await page.getByTestId(`field-${field}`).fill(text);
  }
  await page.getByTestId("terms").click();
  const submit = page.getByTestId("register-submit");
  await submit.click();
  // Closing the slider gives up this attempt without a request, and the filled form can be
  // submitted again.
  await page.getByTestId("captcha-close").click();
  await expect(page.getByTestId("captcha")).toHaveCount(0);
  expect(await sentTo(server, "memberuser/register")).toEqual([]);

  await submit.click();
  const button = page.getByTestId("captcha").frameLocator("iframe").locator(".button");
  await button.waitFor();
  // The first attempt had a slider too, so the latest solution is read after the new one's button
  // has appeared.
  const solution = practice.world.part(Captchas).latest;
  if (!solution || !("from" in solution)) throw new Error("No slider was made");
  // Aims at the middle of the accepted range: from 0.4 to 0.5, for example, gives 0.45 * 300 =
  // 135.
  await dragSideways(page, button, ((solution.from + solution.to) / 2) * 300);
  await page.getByText("好的").click();
  await expectMember(page);
});

test("the terms lead back to the registration", async ({ page, server }) => {
  await openLogin(page, server);
  await page.getByTestId("go-register").click();
  await page.getByTestId("field-memberAccount").fill("newbie66");
  await page.getByTestId("open-terms").click();
  await expect(page.getByText("一、会员账户")).toBeVisible();
  await page.getByText("去注册").click();
  // The typed account must outlast the visit to the terms.
  await expect(page.getByTestId("field-memberAccount")).toHaveValue("newbie66");
});

test("whoever leaves the terms for another page hears there that the login has ended", async ({
  page,
  server,
}) => {
  const profile = { label: "资料", navigate: "PersonalInfomation" };
  const registration = { label: "开户", navigate: "Register" };
  await server.control({ config: sideMenu(registration, profile) });
  await openLoggedIn(page);
  await openFromSideMenu(page, registration.label);
  await page.getByTestId("open-terms").click();
  // The tokens expire while the terms are open, so it is the next page that finds out, and its
  // toast must still be seen there.
  await server.control({ expireTokens: true });
  await openFromHeader(page, profile.label);
  await expect(page.getByTestId("toast")).toContainText("登录");
  await expect(page.getByTestId("login-account")).toBeVisible();
});

test("a form that can't be loaded can be tried again", async ({ page, server }) => {
  await openLogin(page, server);
  await server.control({
    paths: { "retgistercolumn/list": { code: 50000, msg: "服务器繁忙", times: 1 } },
  });
  await page.getByTestId("go-register").click();
  await expect(page.getByTestId("confirm-box")).toContainText("页面初始化异常，是否重试?");
  // `times: 1` spoils a single answer, so this second attempt gets the normal columns.
  await page.getByText("重试", { exact: true }).click();
  await expect(page.getByTestId("field-mobile")).toBeVisible();
});
