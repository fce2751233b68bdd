/*
 * Drives the login form into a captcha and checks what the server was sent after the popup is
 * closed, failed or solved. `logIn` writes the site's settings into the practice server's world,
 * opens the page, submits the form and hands back the captcha's frame. The tests then drag by a
 * distance that `distance` works out from the slider the server made last, so a captcha has to be
 * on show before it is measured. Closing must leave `sentLogins` empty, and solving must leave
 * exactly one login there.
 */
import type { FrameLocator, Page } from "@playwright/test";
import type { PracticeServer } from "../server";
import { Captchas } from "../server/captcha/captchas";
import { expect, openHome, test } from "./app";
import { dragSideways } from "./dragSideways";

// The captcha popups over the login screen.

/** Opens the login form where every login needs a captcha, and sends it. */
async function logIn(page: Page, { world }: PracticeServer, parameters: object, config = {}) {
  // `parameters` are spread last, so a test can add settings or replace the count. The world has
  // to be filled before `openHome`, as the page starts with these settings.
  world.serviceConfig = { login_need_captcha_error_count: "0", ...parameters };
  world.config = config;
  world.part(Captchas).type = "SLIDER";
  await openHome(page);
  await page.getByText("登录", { exact: true }).click();
  await page.getByTestId("login-account").fill("demo88");
  await page.getByTestId("login-password").fill("demo1234");
  await page.getByTestId("login-submit").click();
  // A frame locator looks the iframe up again at each use, so the same `captcha` still works after
  // the popup was closed and opened anew.
  return page.getByTestId("captcha").frameLocator("iframe");
}

const sentLogins = ({ world }: PracticeServer) =>
  world.requests.filter(({ path }) => path.endsWith("memberuser/login"));

/** How far to drag where the picture is so wide. */
function distance({ world }: PracticeServer, width: number): number {
  // `latest` holds other kinds of captcha too, and the check for `from` narrows it to a slider.
  // Without one the test stops here with a clear message.
  const { latest } = world.part(Captchas);
  if (!latest || !("from" in latest)) throw new Error("No slider was made");
  // The middle of the accepted range leaves room for error on both sides. With `from` 0.4, `to`
  // 0.5 and a width of 300 the drag is 135 pixels.
  return ((latest.from + latest.to) / 2) * width;
}

async function solveHosted(page: Page, practice: PracticeServer, captcha: FrameLocator) {
  // A picture that isn't visible has no box. The width is then 0 and so is the drag, and the test
  // fails at the login that follows.
  const { width } = (await captcha.locator(".service-picture").boundingBox()) ?? { width: 0 };
  await dragSideways(page, captcha.locator(".service-button"), distance(practice, width));
}

async function expectLoggedIn(page: Page, practice: PracticeServer) {
  await expect(page.getByTestId("captcha")).toHaveCount(0);
  await expect(page.getByTestId("login-account")).toBeHidden();
  expect(sentLogins(practice)).toHaveLength(1);
}

test("the platform's captcha: closed, nothing is sent; solved, the login goes on", async ({
  page,
  practice,
  server: _fresh,
}) => {
  const captcha = await logIn(page, practice, { sys_captcha_type: "101" });
  await captcha.locator(".picture").waitFor();
  await page.getByTestId("captcha-close").click();
  await expect(page.getByTestId("captcha")).toHaveCount(0);
  expect(sentLogins(practice)).toHaveLength(0);

  await page.getByTestId("login-submit").click();
  await captcha.locator(".close").click();
  await expect(page.getByTestId("captcha")).toHaveCount(0);
  expect(sentLogins(practice)).toHaveLength(0);

  await page.getByTestId("login-submit").click();
  await captcha.locator(".picture").waitFor();
  await dragSideways(page, captcha.locator(".button"), distance(practice, 300));
  await expectLoggedIn(page, practice);
});

test("the outside captcha: refused, closed and solved, whatever its id", async ({
  page,
  practice,
  server: _fresh,
}) => {
  // Quotes, a closing script tag, an ampersand and a backslash would each break the page if the id
  // were put into its markup or script as it is.
  const parameters = { sys_captcha_type: "100", z_huakuai_captchaId: `a"b'</script>&c\\` };
  const captcha = await logIn(page, practice, parameters);
  // Five pixels fall short of the gap. The refusal stays within the frame and leaves the popup
  // open.
  await dragSideways(page, captcha.locator(".service-button"), 5);
  await expect(captcha.locator(".service-slider")).toHaveText("验证失败，请重试");
  await captcha.locator(".service-close").click();
  await expect(page.getByTestId("captcha")).toHaveCount(0);
  expect(sentLogins(practice)).toHaveLength(0);

  await page.getByTestId("login-submit").click();
  await solveHosted(page, practice, captcha);
  await expectLoggedIn(page, practice);
});

test("the outside captcha on the operator's own page", async ({
  page,
  practice,
  server: _fresh,
}) => {
  // In this id `&`, `=` and `#` would split a query or begin a fragment unless they are encoded on
  // the way to the operator's page.
  const captcha = await logIn(
    page,
    practice,
    { sys_captcha_type: "100", z_huakuai_captchaId: "a&b=c#d" },
    { common_config: { zHuakuaiLoadMode: "1" } },
  );
  await solveHosted(page, practice, captcha);
  await expectLoggedIn(page, practice);
});

test("an entry script that can't be loaded says so, and a press closes the popup", async ({
  page,
  practice,
  server,
}) => {
  await server.control({ paths: { "captcha.js": { status: 404 } } });
  await logIn(page, practice, { sys_captcha_type: "100" });
  const popup = page.getByTestId("captcha");
  await expect(popup).toContainText("请关闭窗口，重新尝试登录");
  await expect(popup).toContainText("ip:203.0.113.7");
  await popup.getByTestId("retry").click();
  await expect(popup).toHaveCount(0);
  expect(sentLogins(practice)).toHaveLength(0);
});
