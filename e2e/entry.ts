import type { Page } from "@playwright/test";
import { type Control, expect, openHome } from "./app";

/** A tab that only members may open: it leads a guest to the login, whatever home the site has. */
const guardedTab = {
  app_config: {
    bottomTabs: {
      value: [
        { screen: "IndexPage", label: "首页", isEnable: "1" },
        { screen: "OpeningAccountCenter", label: "代理", isEnable: "1" },
      ],
    },
  },
  common_config: { loginTipsMode: "page" },
};

export async function openLogin(
  page: Page,
  server: Control,
  { config = {}, ...orders }: { config?: Record<string, unknown> } & Record<string, unknown> = {},
) {
  await server.control({ ...orders, config: { ...guardedTab, ...config } });
  await openHome(page);
  await page.getByTestId("tab-OpeningAccountCenter").click();
  await page.getByTestId("login-account").waitFor();
}

export async function logIn(page: Page, account: string, password: string) {
  await page.getByTestId("login-account").fill(account);
  await page.getByTestId("login-password").fill(password);
  await page.getByTestId("login-submit").click();
}

/** Reads the code as a member does, from the picture that is shown. */
export async function readCode(page: Page): Promise<string> {
  const picture = page.getByTestId("captcha-picture").locator("img").last();
  const source = (await picture.getAttribute("src")) ?? "";
  const drawing = Buffer.from(source.split(",")[1] ?? "", "base64").toString();
  return [...drawing.matchAll(/>(\d)<\/text>/g)].map(([, digit]) => digit).join("");
}

/** The home stands open, and somebody is logged in. */
export async function expectMember(page: Page) {
  await expect(page.getByTestId("tab-IndexPage")).toBeVisible();
  await expect(page.getByTestId("login-account")).toHaveCount(0);
  const token = () => page.evaluate(() => localStorage.getItem("TOKEN") ?? "");
  await expect.poll(async () => (await token()).length).toBeGreaterThan(10);
}
