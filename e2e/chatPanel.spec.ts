/*
 * Checks how the chat button opens and closes the panel, how the back key is shared between panel
 * and app, and that guests get an empty button. Settings go to the server before the page is
 * opened.
 */
import { expect, openHome, openLoggedIn, test } from "./app";

test("the chat opens over every screen and takes the back key", async ({ page, server }) => {
  await server.control({
    serviceConfig: { is_open_im: "1" },
    paths: {
      "wxChat/notReadCount": { code: 12200, data: [{ notreadcount: 60 }, { notreadcount: 40 }] },
    },
  });
  await openLoggedIn(page);
  const button = page.getByTestId("chat-button");
  // The two counts, 60 and 40, are added up, and 100 is shown as 99+.
  await expect(button).toHaveText(/99\+$/);
  await page.getByTestId("tab-LotteryHall").click();

  const chat = page.getByTestId("pending-chat");
  await expect(chat).toHaveCount(0);
  await button.click();
  await expect(chat).toBeInViewport({ ratio: 1 });
  await expect(page.getByTestId("chat-unread")).toHaveCount(0);

  // The first press closes the chat and must not warn about leaving. With nothing open any more,
  // the second one does.
  await page.keyboard.press("Escape");
  await expect(chat).not.toBeInViewport();
  await expect(page.getByText("再按一次 退出应用")).toHaveCount(0);
  await page.keyboard.press("Escape");
  await expect(page.getByText("再按一次 退出应用")).toBeVisible();

  await button.click();
  await expect(chat).toBeInViewport({ ratio: 1 });
  // The same button closes the panel it has opened.
  await button.click();
  await expect(chat).not.toBeInViewport();
});

test("guests see no chat button", async ({ page, server }) => {
  await server.control({ serviceConfig: { is_open_im: "1" } });
  await openHome(page);
  await expect(page.getByTestId("chat-button")).toHaveCount(1);
  await expect(page.getByTestId("chat-button")).toBeEmpty();
});
