/*
 * Measures where the floating buttons of the home screen stand and how they behave when dragged or
 * when the window changes. `home` builds the server settings that turn them on, and `troubles`
 * turns the measured boxes into a list of names that is empty when all is well. The tests set the
 * server and, where it matters, the window before the page opens, then compare positions.
 */
import type { Page } from "@playwright/test";
import { expect, openHome, openLoggedIn, test } from "./app";

/**
 * `settings` is spread into `app_config` after the template, beside which the operator's own
 * places are set.
 */
const home = (indexApp: string, settings = {}) => ({
  config: { app_config: { template: { indexApp }, ...settings } },
  serviceConfig: { is_open_red_bag: "1", is_open_sign: "1", is_open_im: "1" },
});

/** Pairs of what floats that cover each other, and what lies under the tab bar or outside. */
async function troubles(page: Page, names: string[]) {
  // The top of the tab bar is the lower limit for what floats. Were it not found, the limit would
  // be 0 and each box would be reported.
  const tabs = await page.getByTestId("tab-IndexPage").boundingBox();
  const width = page.viewportSize()?.width ?? 0;
  const boxes = await Promise.all(
    names.map(async (name) => {
      const box = await page.getByTestId(name).boundingBox();
      // A missing button must fail the test, as it could otherwise pass for one that covers
      // nothing.
      if (!box) throw new Error(`${name} is not there`);
      return { name, ...box, right: box.x + box.width, bottom: box.y + box.height };
    }),
  );
  const outside = boxes.filter(
    ({ x, y, right, bottom }) => x < 0 || y < 0 || right > width || bottom > (tabs?.y ?? 0),
  );
  // Looking at the later boxes alone names each pair once. The comparisons are strict, so boxes
  // that just touch, one ending at 100 and the next starting there, don't count.
  const covered = boxes.flatMap((one, index) =>
    boxes
      .slice(index + 1)
      .filter(
        (other) =>
          one.x < other.right &&
          other.x < one.right &&
          one.y < other.bottom &&
          other.y < one.bottom,
      )
      .map((other) => `${one.name} and ${other.name}`),
  );
  return [...outside.map(({ name }) => name), ...covered];
}

for (const [width, height] of [
  [320, 568],
  [360, 640],
  [375, 812],
] as const) {
  test(`nothing that floats covers another: ${width} × ${height}`, async ({ page, server }) => {
    await page.setViewportSize({ width, height });
    await server.control(home("resazi"));
    await openLoggedIn(page);
    await page.getByTestId("write-post").waitFor();
    const names = ["chat-button", "write-post", "check-in", "red-bag"];
    expect(await troubles(page, names)).toEqual([]);
  });
}

test("guests are invited to register, beside what else floats", async ({ page, server }) => {
  await server.control(home("nesama"));
  await openHome(page);
  expect(await troubles(page, ["register", "check-in", "red-bag"])).toEqual([]);
});

test("what the operator places stands there, and a dragged icon doesn't open", async ({
  page,
  server,
}) => {
  // A top of 100% would put the icon below the screen, so it has to be pulled up above the tab
  // bar.
  const icon = { iconUrl: "/app/menu.png", top: "100%", left: "50%", jumpApp: "Yeb" };
  const operator = { imDragButtonX: 0, imDragButtonY: 400, floatIconConfig: [icon] };
  await server.control(home("resazi", operator));
  await openLoggedIn(page);
  const chat = page.getByTestId("chat-button");
  await expect.poll(async () => (await chat.boundingBox())?.x).toBe(0);
  // The operator's 400 is measured on a height of 1334: on 812 it comes to about 243.5, give or
  // take half a pixel.
  expect((await chat.boundingBox())?.y).toBeCloseTo((400 / 1334) * 812, 0);
  expect(await troubles(page, ["float-icon"])).toEqual([]);

  const placeOfIcon = () => page.getByTestId("open-float-icon").boundingBox();
  const { x, y } = (await placeOfIcon()) ?? { x: 0, y: 0 };
  await page.mouse.move(x + 30, y + 30);
  await page.mouse.down();
  // A short move comes first, then the long one. The icon must follow while the button is still
  // down, and slide to the left edge after the release.
  await page.mouse.move(x + 20, y + 20);
  await page.mouse.move(x - 90, y - 200);
  await expect.poll(async () => (await placeOfIcon())?.y).toBeLessThan(y - 100);
  await page.mouse.up();
  await expect.poll(async () => (await placeOfIcon())?.x).toBe(0);
  // The tab bar is still there, so the release wasn't taken for a press. The plain click after it
  // does open the icon's screen.
  await expect(page.getByTestId("tab-IndexPage")).toBeVisible();
  await page.getByTestId("open-float-icon").click();
  await expect(page.getByTestId("tab-IndexPage")).toBeHidden();
});

test("a dragged icon stays in a window that gets smaller, and returns with it", async ({
  page,
  server,
}) => {
  await server.control(home("resazi"));
  await openLoggedIn(page);
  const chat = page.getByTestId("chat-button");
  await chat.hover();
  await page.mouse.down();
  await page.mouse.move(340, 600, { steps: 8 });
  await page.mouse.up();
  // It has come to rest at the edge.
  await expect.poll(async () => (await chat.boundingBox())?.x).toBe(330);
  const before = await chat.boundingBox();

  // The old place at x 330 lies outside a width of 300, so the button must move in completely.
  await page.setViewportSize({ width: 300, height: 400 });
  await expect(chat).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 375, height: 812 });
  // Exactly the old box: the place forced by the small window must not replace the one the member
  // chose.
  await expect.poll(() => chat.boundingBox()).toEqual(before);
});
