import { writeFile } from "node:fs/promises";
import { expect, openLoggedIn, test } from "./app";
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
  if (member) member.headIcon = "/upload/faces/me.png@,@png@,@mirrors";
  await openLoggedIn(page);
  const dead = page.waitForEvent("requestfailed", (asked) => asked.url().includes("/faces/me.png"));
  await openDrawer(page);

  expect((await dead).url()).toMatch(/^http:\/\/localhost:1\//);
  const portrait = page.getByTestId("drawer-right").locator(`img[src*="/faces/me.png"]`);
  await expect(portrait).toHaveAttribute("src", new RegExp(`^${server.origin}/`));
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
  const choose = async (size: number) => {
    const bytes = Buffer.alloc(size);
    bytes.writeUInt32BE(0x89504e47);
    const file = testInfo.outputPath("me.png");
    await writeFile(file, bytes);
    const chooser = page.waitForEvent("filechooser");
    await portrait.click();
    await (await chooser).setFiles(file);
  };
  await choose(15_728_641);
  await expect(page.getByText("上传图片过大，请上传小于15MB的图片")).toBeVisible();
  await choose(15_728_640);
  await expect(portrait).toBeHidden();
});
