/*
 * Changes the member's portrait in both ways, by an upload and by choosing one of the operator's
 * pictures. Every test starts on the portrait screen, which closes itself after a success, so a
 * vanished current-portrait is the sign that the change went through. What was stored is then read
 * from the practice world's member.
 */
import { expect, openLoggedIn, test } from "./app";
import { openFromSideMenu, sideMenu } from "./sideMenu";

const picture = Buffer.from(
  "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==",
  "base64",
);

test.beforeEach(async ({ page, server }) => {
  await server.control({
    config: sideMenu({ label: "更换头像", navigate: "InfomationChangePortrait" }),
  });
  await openLoggedIn(page);
  await openFromSideMenu(page, "更换头像");
});

test("a picture of the member's own becomes the portrait", async ({ page, server, practice }) => {
  const portrait = page.getByTestId("current-portrait");
  const choose = async (file: { name: string; mimeType: string; buffer: Buffer }) => {
    const chooser = page.waitForEvent("filechooser");
    await portrait.click();
    await (await chooser).setFiles(file);
  };
  // Name and type both claim a picture, but the bytes are plain text, so the refusal must come
  // from the content.
  await choose({
    name: "notes.png",
    mimeType: "image/png",
    buffer: Buffer.from("no picture at all"),
  });
  await expect(page.getByText("图片格式不支持，请重新选择")).toBeVisible();

  // On a slow line it may take minutes: the back key ends that.
  await server.control({ paths: { "oss/upload": { delay: 20_000, times: 1 } } });
  // This upload is held for 20 seconds. The notice has to go within 3 seconds of Escape, which
  // shows that the key ended it and not the reply.
  await choose({ name: "me.png", mimeType: "image/png", buffer: picture });
  await page.getByText("修改中").waitFor();
  await page.keyboard.press("Escape");
  await expect(page.getByText("修改中")).toBeHidden({ timeout: 3000 });

  // The delay was for one request only, so the same file now goes through at once.
  await choose({ name: "me.png", mimeType: "image/png", buffer: picture });
  await expect(portrait).toBeHidden();
  const stored = practice.world.members.find("demo88")?.headIcon ?? "";
  expect(stored).toMatch(/^\/upload\//);
  // The stored text holds several pieces joined by @,@ and the first is the path. Fetching it
  // proves that the server kept the very bytes that were sent.
  const kept = await page.request.get(stored.split("@,@")[0] ?? "");
  expect(await kept.body()).toEqual(picture);
});

test("one of the operator's portraits is chosen and confirmed", async ({ page, practice }) => {
  // The button to confirm must not exist before a portrait has been chosen.
  await expect(page.getByTestId("confirm-portrait")).toHaveCount(0);
  await page.getByTestId("portrait-3").click();
  await page.getByTestId("confirm-portrait").click();
  await expect(page.getByTestId("current-portrait")).toBeHidden();
  expect(practice.world.members.find("demo88")?.headIcon).toBe(
    "/pc/images/userManagement/portraits/3.png",
  );
});

test("the screen closes itself, not the login that has opened above it", async ({
  page,
  server,
}) => {
  await page.getByTestId("portrait-3").click();
  // The login runs out after the choice and before the confirmation, so it is the confirming
  // request that meets it. The login screen then lies on top, and closing merely the topmost
  // screen would remove the wrong one.
  await server.control({ expireTokens: true });
  await page.getByTestId("confirm-portrait").click();
  await expect(page.getByTestId("current-portrait")).toHaveCount(0);
  await expect(page.getByTestId("login-account")).toBeVisible();
});
