/*
 * Works the captcha page as a member would, for each type of puzzle but the disabled one, and
 * checks what it tells the app. `open` serves the markup that `captchaPage` builds and gives the
 * page a bridge that keeps its messages, which `messages` reads back. The solutions come from the
 * `Captchas` of the world behind the server, where `latest` changes with each new captcha, so it
 * is read once the picture is shown. Further tests cover a browser with touch events alone, a
 * captcha that is switched off, and answers that are odd or missing.
 */
import type { Locator, Page } from "@playwright/test";
import { Captchas } from "../server/captcha/captchas";
import { type PuzzleType, puzzles } from "../server/captcha/puzzles";
import { captchaPage } from "../src/account/captcha/captchaPages";
import { expect, test } from "./app";
import { dragSideways } from "./dragSideways";

// The captcha's own page, as the app's web view shows it.

type Solution = NonNullable<Captchas["latest"]>;

/**
 * Taken from the server's own list, so a type added there is tested here without further work.
 */
const solvable = (Object.keys(puzzles) as PuzzleType[]).filter((type) => type !== "DISABLED");
/**
 * The types whose slider has a way of 242 pixels instead of 300.
 */
const turning = ["ROTATE", "ROTATE_DEGREE"];

/** The messages to the app, in order. */
const messages = (page: Page) =>
  page.evaluate(() =>
    (window as unknown as { told: string[] }).told.map((text) => JSON.parse(text)),
  );

async function open(page: Page, origin: string) {
  // Has to be added before `goto`: it runs ahead of the page's own scripts, which then find the
  // bridge in place.
  await page.addInitScript(() => {
    const told: string[] = [];
    Object.assign(window, {
      told,
      ReactNativeWebView: { postMessage: (text: string) => told.push(text) },
    });
  });
  await page.route("**/captcha-page", (route) =>
    route.fulfill({ contentType: "text/html", body: captchaPage(origin) }),
  );
  await page.goto("/captcha-page");
}

type Box = NonNullable<Awaited<ReturnType<Locator["boundingBox"]>>>;

/** Does what a member would; `error` is how far beside the right place, in pixels. */
async function answer(page: Page, type: PuzzleType, solution: Solution | undefined, error = 0) {
  if (!solution) throw new Error("No captcha was made");
  if ("from" in solution) {
    const way = turning.includes(type) ? 242 : 300;
    // `from` and `to` are shares of the way: 0.4 and 0.5 on 300 pixels give a middle of 135. That
    // lies in the near half, so an error of 40 makes it 175, while 200 would become 160.
    const middle = ((solution.from + solution.to) / 2) * way;
    // A slider doesn't pass its far end.
    return dragSideways(
      page,
      page.locator(".button"),
      middle > way / 2 ? middle - error : middle + error,
    );
  }
  const picture = page.locator(".picture");
  const { width, height } = (await picture.boundingBox()) ?? { width: 0, height: 0 };
  // Where places are tapped, the wrong answer is the right places in reverse order, so the size of
  // `error` doesn't matter there.
  const places = error ? [...solution.places].reverse() : solution.places;
  for (const { x, y } of places) {
    await picture.tap({ position: { x: x * width, y: y * height } });
  }
  // For the type left out here the last tap is enough to send the answer.
  if (type !== "WORD_ORDER_IMAGE_CLICK") await page.locator(".confirm").click();
}

for (const type of solvable) {
  test(`${type}: a wrong answer brings a new captcha, a right one its proof`, async ({
    page,
    practice,
    server,
  }) => {
    await server.control({ captchaType: type });
    const captchas = practice.world.part(Captchas);
    await open(page, server.origin);
    await expect(page.locator(".picture")).toBeVisible();

    // Kept to be compared by identity: the wrong answer must bring another object, not the same
    // captcha again.
    const first = captchas.latest;
    await answer(page, type, first, 40);
    await expect(page.locator(".result")).toHaveText("验证失败，请重新尝试!");
    await expect.poll(() => captchas.latest).not.toBe(first);
    // The old stage may still be on its way out, and its picture must not pass for the new one.
    await expect(page.locator(".stage:not(.leaving) .picture")).toBeVisible();

    await answer(page, type, captchas.latest);
    await expect(page.locator(".result")).toHaveText(/^验证成功,耗时\d+(\.\d+)?秒$/);
    await expect(page.locator(".card")).toHaveCount(0);
    // The whole list is compared, so it also shows that the wrong answer told the app nothing.
    expect(await messages(page)).toEqual([
      {
        source: "ZHuaiKuai",
        type: "onVerify",
        params: { validate: { code: 200, msg: "OK", data: { token: expect.any(String) } } },
      },
    ]);
  });
}

test("a web view that knows touches alone can slide, too", async ({ page, practice, server }) => {
  // Taken away before the page's scripts run, so they meet a browser without pointer events.
  await page.addInitScript(() => Reflect.deleteProperty(window, "PointerEvent"));
  await server.control({ captchaType: "SLIDER" });
  await open(page, server.origin);
  await expect(page.locator(".picture")).toBeVisible();
  const solution = practice.world.part(Captchas).latest;
  if (!solution || !("from" in solution)) throw new Error("No slider");

  // A trial click presses nothing, but waits until the button is visible, at rest and uncovered,
  // so that the box measured next holds.
  await page.locator(".button").click({ trial: true });
  const { x, y, width, height } = (await page.locator(".button").boundingBox()) as Box;
  // Playwright's own touchscreen only taps, so the slide is sent as single touch events through
  // Chromium's DevTools protocol.
  const thumb = await page.context().newCDPSession(page);
  // `moved` counts from the middle of the button. Without it the list of points is empty, as the
  // protocol demands for the end of a touch.
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", moved?: number) =>
    thumb.send("Input.dispatchTouchEvent", {
      type,
      touchPoints: moved === undefined ? [] : [{ x: x + width / 2 + moved, y: y + height / 2 }],
    });
  const distance = ((solution.from + solution.to) / 2) * 300;
  await touch("touchStart", 0);
  for (const part of [0.3, 0.7, 1]) await touch("touchMove", distance * part);
  await touch("touchEnd");
  await expect(page.locator(".result")).toHaveText(/^验证成功/);
});

test("a captcha that is switched off says so, and can be closed", async ({ page, server }) => {
  await server.control({ captchaType: "DISABLED" });
  await open(page, server.origin);
  await expect(page.locator(".title")).toHaveText("请稍后再试");
  await expect(page.locator(".notice")).toHaveText("验证码正在维护，请稍后再试");
  await page.locator(".close").tap();
  await expect(page.locator(".card")).toHaveCount(0);
  expect(await messages(page)).toEqual([{ source: "ZHuaiKuai", type: "onClose", params: {} }]);
});

test("only the number 200 passes, and no answer changes nothing", async ({ page, server }) => {
  const answerChecks = (rule: object) => server.control({ paths: { "captcha/check": rule } });
  const current = page.locator(".stage:not(.leaving)");
  await server.control({ captchaType: "SLIDER" });
  await open(page, server.origin);

  // The text "200" is treated like the unknown 500 and not like the number 200, while 0 is told as
  // a wrong answer.
  for (const [code, text] of [
    ["200", "验证码被黑洞吸走了！"],
    [500, "验证码被黑洞吸走了！"],
    [0, "验证失败，请重新尝试!"],
  ] as const) {
    await answerChecks({ code });
    await expect(current.locator(".picture")).toBeVisible();
    await dragSideways(page, current.locator(".button"), 60);
    await expect(page.locator(".result.wrong")).toHaveText(text);
    // Waits until the message has gone, or the next round could take it for its own.
    await expect(page.locator(".result")).not.toHaveClass(/wrong/);
  }

  await answerChecks({ status: 502 });
  await expect(current.locator(".picture")).toBeVisible();
  // Set up before the slide, so that a quick response is not missed.
  const refused = page.waitForResponse("**/captcha/check");
  await dragSideways(page, current.locator(".button"), 60);
  await refused;
  await expect(page.locator(".result")).not.toHaveClass(/wrong|right/);

  // `times: 1` spends the failure on the first refresh, so the second one gets its captcha.
  await server.control({ paths: { "captcha/gen": { status: 502, times: 1 } } });
  await page.locator(".refresh").tap();
  await expect(page.locator(".picture")).toHaveCount(0);
  await expect(page.locator(".spinner")).toBeVisible();
  await page.locator(".refresh").tap();
  await expect(page.locator(".picture")).toBeVisible();
  // None of the failures above may reach the app as a message, neither as a proof nor as a close.
  expect(await messages(page)).toEqual([]);
});
