import { expect, openHome, test } from "./app";

const data = {
  template: "robotDark",
  showCode: 503,
  title: "系统维护",
  content: "预计两小时后恢复。",
  links: [{ text: "查看公告", url: "https://notice.example/" }, { text: "暂无链接" }],
};

test("code 8911 opens the notice that the platform sends", async ({ page, server, context }) => {
  await openHome(page);
  await server.control({ paths: { "lottery/list": { code: 8911, msg: "维护中", data } } });
  await page.reload();
  await expect(page.getByTestId("maintenance-code")).toHaveText("53");
  await expect(page.getByText("系统维护")).toBeVisible();
  await expect(page.getByText("预计两小时后恢复。")).toBeVisible();

  await context.route("https://notice.example/**", (route) => route.fulfill({ body: "公告" }));
  const opened = page.waitForEvent("popup");
  await page.getByText("暂无链接").click();
  await page.getByText("查看公告").click();
  expect((await opened).url()).toBe("https://notice.example/");
});

test("a notice that comes during the start stays above the home", async ({ page, server }) => {
  await server.control({ paths: { "memberuser/getLevelList": { code: 8911 } } });
  await page.goto("/");
  await page.getByTestId("tab-IndexPage").waitFor({ state: "attached" });
  await expect(page.getByText("升级维护公告")).toBeVisible();
  await expect(page.getByText("平台维护升级中")).toBeVisible();
  await expect(page.getByTestId("maintenance-code")).toHaveText("5");
});
