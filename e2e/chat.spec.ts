/*
 * Tests the chat in its two places, as a panel over the screens and as a tab, along with its lines
 * and customer service. Chat pages live in an iframe, so `room` and the frame locators reach into
 * it, while `back` first takes the focus out of it. The settings have to reach the server before
 * the page is opened. The back key is followed step by step: it leaves an inner page first and the
 * panel after that.
 */
import type { Page } from "@playwright/test";
import { expect, openHome, openLoggedIn, test } from "./app";

/** The phone's back key. A browser gives the key to the frame that has the focus. */
async function back(page: Page) {
  // While the focus is inside the frame, the outer document's active element is the iframe itself.
  // Blurring it lets the key reach the app.
  await page.evaluate(() => (document.activeElement as HTMLElement | null)?.blur());
  await page.keyboard.press("Escape");
}

// The chat is switched on for guests as well, so an empty button in their test comes from not
// being logged in.
test.beforeEach(({ server }) => server.control({ serviceConfig: { is_open_im: "1" } }));

const room = (page: Page) => page.getByTestId("chat-panel").frameLocator("iframe");

test("the chat opens over every screen, and takes the back key", async ({ page, server }) => {
  await server.control({ unreadChats: [60, 40] });
  await openLoggedIn(page);
  const button = page.getByTestId("chat-button");
  // 60 and 40 unread messages make 100, which is past what the badge spells out.
  await expect(button).toHaveText(/99\+$/);
  await page.getByTestId("tab-LotteryHall").click();
  // No chat page is loaded before the button is pressed, though the unread count is known already.
  await expect(page.locator("iframe")).toHaveCount(0);
  await button.click();
  const text = room(page).getByText("100条未读消息");
  await expect(text).toBeVisible();
  await expect(page.getByTestId("chat-unread")).toHaveCount(0);
  // A click into the frame doesn't wait until the panel around it has slid in.
  const panel = page.getByTestId("chat-panel");
  await expect(panel).toBeInViewport({ ratio: 1 });

  // First the page within the chat goes, then the chat.
  await room(page).getByText("线路", { exact: true }).click();
  await expect(room(page).getByText("连接信息")).toBeVisible();
  await back(page);
  await expect(text).toBeVisible();
  await back(page);
  await expect(panel).not.toBeInViewport();
  // A closed panel is still in the document. Even when something scrolls to it, as a browser may
  // do for a focused element, it must not come into view.
  await panel.evaluate((closed) => closed.scrollIntoView());
  await expect(panel).not.toBeInViewport();
  // Both presses were used up by the chat, so neither counted towards leaving the app.
  await expect(page.getByText("再按一次 退出应用")).toHaveCount(0);
});

test("guests see no chat button", async ({ page }) => {
  await openHome(page);
  await expect(page.getByTestId("chat-button")).toHaveCount(1);
  await expect(page.getByTestId("chat-button")).toBeEmpty();
});

test("dead lines are told of, and one that is back is found", async ({
  page,
  server,
  practice,
}) => {
  // Both kinds of host are given the same single line, so once it is dead there is no other to
  // fall back on.
  const line = await practice.world.openLine();
  await server.control({ hosts: { "im-apionly": [line], im: [line] } });
  await openLoggedIn(page);
  // The line that was found at the start dies before the chat is opened.
  const heartbeat = `${line}/**/heartbeat`;
  // The heartbeat is broken off in the browser. The practice server goes on running, and the line
  // can come back at once.
  await page.route(heartbeat, (route) => route.abort());
  await page.getByTestId("chat-button").click();
  await expect(page.getByTestId("dead-lines")).toContainText("线路1接口异常");
  // The route is removed by the same pattern it was set with, which is why the pattern is kept in
  // a constant.
  await page.unroute(heartbeat);
  await page.getByTestId("check-lines").click();
  await expect(room(page).getByText("暂无未读消息")).toBeVisible();
});

test("as a tab the chat hides the tab bar on its inner pages only", async ({ page, server }) => {
  // Two tabs below share the screen `IM` and differ in their flag. Their test ids come from the
  // flag, as in `tab-message`, while a tab without one goes by its screen.
  const tab = (screen: string, label: string, flag?: string) => ({ screen, label, flag });
  await server.control({
    config: {
      app_im_show_mode: { mode: 1 },
      app_config: {
        homeFunctionTabs: { value: [{ key: "IM", text: "聊天室", methods: "toIM" }] },
        bottomTabs: {
          value: [
            tab("IndexPage", "首页"),
            tab("IM", "消息", "message"),
            tab("IM", "通讯录", "contacts"),
          ],
        },
      },
    },
  });
  await openLoggedIn(page);
  await page.getByTestId("tab-message").click();
  const frame = page.frameLocator("iframe");
  await expect(frame.getByText("暂无未读消息")).toBeVisible();
  await page.getByTestId("tab-contacts").click();
  await expect(frame.getByText("暂无好友申请")).toBeVisible();
  await page.getByTestId("tab-IndexPage").click();
  // The entry on the home leads to the list of messages, although the contacts were shown last.
  await page.getByText("聊天室").click();
  await expect(frame.getByText("暂无未读消息")).toBeVisible();
  await frame.getByText("线路", { exact: true }).click();
  await expect(page.getByTestId("tab-IndexPage")).toHaveCount(0);
  await back(page);
  await expect(page.getByTestId("tab-IndexPage")).toBeVisible();
});

test("customer service opens within the app", async ({ page, server }) => {
  await server.control({ config: { app_config: { openKefuStyle: "1" } } });
  await openHome(page);
  await page.getByTestId("tab-LotteryHall").click();
  // Screens that aren't in view hold buttons with the same id, so the first visible one is taken.
  await page.getByTestId("kefu").filter({ visible: true }).first().click();
  await expect(page.frameLocator("iframe").getByText("在线客服")).toBeVisible();
});
