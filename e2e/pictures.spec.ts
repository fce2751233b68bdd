/*
 * Covers pictures that come from several hosts, the size limit of an upload, and charts that
 * change with the clock. Each test prepares the server first and then opens a screen. Waits for
 * requests and responses are set up before the step that causes them, since an event that has
 * already passed would be missed.
 */
import { writeFile } from "node:fs/promises";
import { expect, leaveAndReturn, openHome, openLoggedIn, test, toNoon } from "./app";
import { openDrawer, openFromSideMenu, sideMenu } from "./sideMenu";

test("a picture whose first host is dead comes from the second", async ({
  page,
  server,
  practice,
}) => {
  const mirrors = { domains: `http://localhost:1,${server.origin}`, paramType: "query" };
  await server.control({
    config: {
      app_config: { template: { header: "basave3" } },
      site_config: { upload_cdn: { mirrors } },
    },
  });
  const member = practice.world.members.find("demo88");
  // The last piece, after the second @,@, names the entry of upload_cdn whose domains are to be
  // tried in order. It must be stored before the login.
  if (member) member.headIcon = "/upload/faces/me.png@,@png@,@mirrors";
  await openLoggedIn(page);
  const dead = page.waitForEvent("requestfailed", (asked) => asked.url().includes("/faces/me.png"));
  await openDrawer(page);

  expect((await dead).url()).toMatch(/^http:\/\/localhost:1\//);
  const portrait = page.getByTestId("drawer-right").locator(`img[src*="/faces/me.png"]`);
  await expect(portrait).toHaveAttribute("src", new RegExp(`^${server.origin}/`));
  // A src alone proves little: naturalWidth stays 0 until the picture has really been loaded and
  // decoded.
  await expect
    .poll(() => portrait.evaluate((picture: HTMLImageElement) => picture.naturalWidth))
    .toBeGreaterThan(0);
});

test("a picture may be as large as the limit, and not a byte larger", async ({
  page,
  server,
}, testInfo) => {
  await server.control({
    config: sideMenu({ label: "更换头像", navigate: "InfomationChangePortrait" }),
  });
  await openLoggedIn(page);
  await openFromSideMenu(page, "更换头像");
  const portrait = page.getByTestId("current-portrait");
  // Writes a file of exactly this many bytes and hands it to the file chooser that a press on the
  // portrait opens. Only the first four bytes are set, the rest are zeros.
  const choose = async (size: number) => {
    const bytes = Buffer.alloc(size);
    bytes.writeUInt32BE(0x89504e47);
    const file = testInfo.outputPath("me.png");
    await writeFile(file, bytes);
    const chooser = page.waitForEvent("filechooser");
    await portrait.click();
    await (await chooser).setFiles(file);
  };
  // The limit is 15 × 1024 × 1024 = 15,728,640 bytes. One more is refused and leaves the screen
  // open for the second try; the limit itself is accepted, and the screen closes.
  await choose(15_728_641);
  await expect(page.getByText("上传图片过大，请上传小于15MB的图片")).toBeVisible();
  await choose(15_728_640);
  await expect(portrait).toBeHidden();
});

test("whoever comes back to the app sees the charts of the next period", async ({
  page,
  server,
}) => {
  // Half an hour before the draw.
  const before = toNoon() + 9 * 3600_000;
  const config = sideMenu({ label: "图库", navigate: "PictureWarehouse" });
  await server.control({ config, clockShift: before });
  // The first chart of this period is missing: an earlier one stands in its place.
  const missing = page.waitForResponse(/wave-0\/HKLHC/).then((answer) => answer.url());
  // The pattern wants a digit after the lottery's code, so the address with "latest" is not
  // caught, and only one request fails.
  await page.route(/wave-0\/HKLHC\/\d/, (route) => route.fulfill({ status: 404 }), { times: 1 });
  await openHome(page);
  await openFromSideMenu(page, "图库");
  const chart = page.getByTestId("warehouse-picture").first().locator("img").last();
  await expect(chart).toHaveAttribute("src", /latest/);
  const number = Number(/(\d+)\.png/.exec(await missing)?.[1]);
  // An hour later the draw is over, so the number must have grown by one.
  await server.control({ clockShift: before + 3600_000 });
  await leaveAndReturn(page);
  await expect(chart).toHaveAttribute("src", new RegExp(`/${number + 1}.png`));

  await page.getByTestId("warehouse-picture").first().click();
  const chosen = page.getByTestId("selected-chip").last();
  // The label shows the last three digits without leading zeros: after 2026041 the file is
  // 2026042.png and the label 第42期.
  await expect(chosen).toHaveText(`第${(number + 1) % 1000}期`);
  // One day further, the next draw has passed too. The chosen period must move along although the
  // picture is already open.
  await server.control({ clockShift: before + 25 * 3600_000 });
  await leaveAndReturn(page);
  await expect(chosen).toHaveText(`第${(number + 2) % 1000}期`);
});
