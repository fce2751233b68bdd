/*
 * Takes pictures of eleven screens, each opened from the side menu, at 375 and at 320 pixels in
 * width. It compares nothing of what they show; a test fails only when a step can't be done, such
 * as an entry or a back button that is not found.
 */
import type { Page } from "@playwright/test";
import { type Control, openLoggedIn, test } from "./app";
import { openFromSideMenu, sideMenu } from "./sideMenu";

const shots = "/tmp/shots/withdrawal";
/**
 * The labels differ in their first character, so that each entry can be found by its label alone.
 */
const entries = [
  { label: "甲提现", navigate: "Withdrawal", query: { code: "2", name: "银行卡" } },
  { label: "乙提现", navigate: "Withdrawal", query: { code: "10", name: "USDT" } },
  { label: "丙提现", navigate: "Withdrawal", query: { code: "20", name: "支付宝" } },
  { label: "丁卡包", navigate: "Bankcard", query: { code: "2", name: "银行卡" } },
  { label: "戊卡包", navigate: "Bankcard", query: { code: "10", name: "USDT" } },
  { label: "己绑定", navigate: "Bindcard", query: { code: "2", name: "银行卡" } },
  { label: "庚绑定", navigate: "Bindcard", query: { code: "20", name: "支付宝" } },
  { label: "辛绑定", navigate: "Bindcard", query: { code: "850", name: "聚合钱包" } },
  { label: "壬绑定", navigate: "Bindcard", query: { code: "10", name: "USDT" } },
  { label: "癸密码", navigate: "UpdateLoginPassword" },
  { label: "子解绑", navigate: "UnbindCard", query: { code: "2", name: "银行卡" } },
];
const menu = sideMenu(...(entries as never[]));
async function shoot(page: Page, server: Control, width: number, extra: object, tag: string) {
  await page.setViewportSize({ width, height: 740 });
  await server.control({
    config: { ...menu, ...extra },
    withdrawalRules: { turnover: 1000, fee: { feeType: 2, feeValue: 1.5, lowerLimit: 20, upperLimit: 50, drawNum: 1 } },
  });
  await openLoggedIn(page);
  for (const { label, navigate, query } of entries) {
    await openFromSideMenu(page, label);
    await page.waitForTimeout(900);
    // Tag, screen and code make the name, such as `a375-Withdrawal-2.png`. The password entry has
    // no query, so its name ends in a bare hyphen.
    await page.screenshot({ path: `${shots}/${tag}-${navigate}-${query?.code ?? ""}.png` });
    await page.getByTestId("back").filter({ visible: true }).last().click();
    await page.waitForTimeout(300);
  }
}
test("look", async ({ page, server }) => {
  test.setTimeout(120000);
  await shoot(page, server, 375, {}, "a375");
});
test("look narrow", async ({ page, server }) => {
  test.setTimeout(120000);
  await shoot(page, server, 320, {}, "a320");
});
