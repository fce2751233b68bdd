/*
 * Drives payout wallets, the birthday wheels and the change of the login password through a real
 * browser. Each test configures the practice server before it logs in, so that the side menu
 * already holds the entry it opens. Steps then alternate between the page and the server:
 * server.control or the world's objects change what the app will be told next, and the page has to
 * follow. What the app did is checked by its texts and, where it counts, by the requests or the
 * data on the server.
 */
import type { Member } from "../server/world/members";
import { PayoutAccounts } from "../server/world/payoutAccounts";
import { expect, leaveAndReturn, openLoggedIn, sentTo, test } from "./app";
import { dragSideways } from "./dragSideways";
import { expectMember, logIn } from "./entry";
import { openFromSideMenu, sideMenu } from "./sideMenu";
import { confirmWith } from "./tradePassword";

/**
 * Handed to the page from memory as code.png, so the upload needs no file on disk.
 */
const picture = Buffer.from(
  "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==",
  "base64",
);
const safeCenter = { label: "安全中心入口", navigate: "SafeCenter" };

test("a wallet is bound with its code, made the default, and given up", async ({
  page,
  server,
}) => {
  await server.control({ config: sideMenu(safeCenter) });
  await openLoggedIn(page);
  await openFromSideMenu(page, safeCenter.label);
  // Locators are looked up anew at each use, so these serve whichever form is open when they are
  // used.
  const bind = page.getByTestId("bind");
  const toast = page.getByTestId("toast").last();
  const back = () => page.getByTestId("back").filter({ visible: true }).last().click();
  // Coins sent there by the first network in the list would be gone.
  await page.getByTestId("accounts-10").click();
  await page.getByTestId("add-account").click();
  await page.getByTestId("address").fill("TJRabPrwbZy45sbavfcjinPJC18kjpRTv8");
  await bind.click();
  await expect(toast).toContainText("收款地址与网络协议不符");
  // The first step leaves the form, the second the list of this kind, so that another kind can be
  // chosen.
  await back();
  await back();

  await page.getByTestId("accounts-20").click();
  await expect(page.getByText("您还未添加支付宝")).toBeVisible();
  await page.getByTestId("add-account").click();
  // Each press of the button meets the next obstacle: a space in the address, then no picture,
  // then a picture still on its way.
  await page.getByTestId("address").fill("qing 88@mail.cn");
  await bind.click();
  await expect(toast).toContainText("不包含空格");
  await page.getByTestId("address").fill("qing88@mail.cn");
  await bind.click();
  await expect(toast).toContainText("请上传收款二维码");
  // The wait has to start before the click that opens the chooser, or the event could pass
  // unnoticed.
  const chooser = page.waitForEvent("filechooser");
  // Holds the upload for 1.5 seconds, so that the next press falls into it.
  await server.control({ paths: { "oss/upload": { delay: 1500 } } });
  await page.getByTestId("upload-code").click();
  await (await chooser).setFiles({ name: "code.png", mimeType: "image/png", buffer: picture });
  await expect(page.getByText("点击上传收款二维码")).toBeHidden();
  await bind.click();
  await expect(toast).toContainText("请等待收款二维码上传完成");
  await expect(page.getByTestId("upload-code").locator("img").first()).toBeVisible();
  await bind.click();
  await confirmWith(page, "123456");

  const card = page.getByTestId("account-card").filter({ visible: true });
  await expect(card).toContainText("审核中");
  // A wallet that still awaits approval can't be made the default.
  await expect(page.getByTestId("switch-default")).toHaveCount(0);
  await page.getByTestId("show-code").click();
  const viewed = page.getByTestId("viewed-picture");
  // An element that isn't shown has no box; the zeros let the polling go on instead of failing on
  // null.
  const place = async () => (await viewed.boundingBox()) ?? { x: 0, width: 0 };
  await viewed.dblclick();
  // 2.5 × 375 is 937.5, and with 0 digits the width may differ by less than half a pixel. Only
  // then is x read, or the zoom itself could pass for the drag.
  await expect.poll(async () => (await place()).width).toBeCloseTo(2.5 * 375, 0);
  const { x } = await place();
  await dragSideways(page, viewed, -80);
  await expect.poll(async () => (await place()).x).toBeLessThan(x - 50);
  await viewed.click();
  await expect(page.getByTestId("picture-viewer")).toBeHidden();

  await server.control({ approveWallets: true });
  await back();
  await page.getByTestId("accounts-20").click();
  await page.getByTestId("switch-default").click();
  await expect(card).toContainText("支付宝收款账号(默认)");

  await card.click();
  // No number of times is given, so a second request would lose its answer too. The app has to
  // find out otherwise that the wallet is gone, and the count below allows one request.
  await server.control({ paths: { "memberwithdrawalwallet/unEnable": { lost: true } } });
  await page.getByTestId("unbind").click();
  await expect(page.getByTestId("account-label")).toHaveText("支付宝 qing **** **** l.cn");
  await page.getByText("确认解除绑定").click();
  await confirmWith(page, "123456");
  await expect(toast).toContainText("解绑成功");
  await expect(page.getByTestId("unbind")).toHaveCount(0);
  expect(await sentTo(server, "memberwithdrawalwallet/unEnable")).toHaveLength(1);
});

test("a wallet needs no code where the operator wants none", async ({ page, server }) => {
  const config = { ...sideMenu(safeCenter), pend_recharge_config: { isUploadZfbQr: "0" } };
  await server.control({ config });
  await openLoggedIn(page);
  await openFromSideMenu(page, safeCenter.label);
  await page.getByTestId("accounts-20").click();
  await page.getByTestId("add-account").click();
  await page.getByTestId("address").fill("qing88@mail.cn");
  await page.getByTestId("bind").click();
  await confirmWith(page, "123456");
  await expect(page.getByTestId("account-card")).toContainText("审核中");
});

test("who comes back to the app finds the wallet approved", async ({
  page,
  server,
  practice: { world },
}) => {
  const wallet = { walletType: 20, receiveAddress: "qing88@mail.cn" };
  // Bound directly in the server's world and before the login, so the list opens with a wallet
  // that awaits approval.
  world.part(PayoutAccounts).bindWallet(world.members.find("demo88") as Member, wallet);
  await server.control({ config: sideMenu(safeCenter) });
  await openLoggedIn(page);
  await openFromSideMenu(page, safeCenter.label);
  await page.getByTestId("accounts-20").click();
  const card = page.getByTestId("account-card");
  await expect(card).toContainText("审核中");
  await server.control({ approveWallets: true });
  await leaveAndReturn(page);
  await expect(page.getByTestId("switch-default")).toBeVisible();
  await expect(card).not.toContainText("审核中");
});

test("a birthday is what stood in the frame, also when the wheels still turned", async ({
  page,
  server,
}) => {
  const profile = { label: "资料", navigate: "PersonalInfomation" };
  // Noon on 30 December, as months count from 0. No step below picks a day, so the wheels have to
  // shorten a late one by themselves.
  const lastDays = new Date(new Date().getFullYear(), 11, 30, 12);
  await server.control({ config: sideMenu(profile), clockShift: +lastDays - Date.now() });
  await openLoggedIn(page);
  await openFromSideMenu(page, profile.label);
  await page.getByTestId("birthday").click();
  // These wheels tremble on their line and never come to rest.
  for (const label of ["1990年", "2月"]) {
    await page.getByText(label, { exact: true }).evaluate((text) => {
      const line = text.parentElement as HTMLElement;
      let wheel = line;
      // Climbs to the nearest ancestor whose content is taller than its box, the one that scrolls.
      while (wheel.scrollHeight <= wheel.clientHeight) wheel = wheel.parentElement as HTMLElement;
      // The gap above a centred line: 80 for a line of 40 in a wheel of 200. A line now 160 below
      // the wheel's top then needs 160 - 80 = 80 more of scrolling.
      const above = (wheel.clientHeight - line.offsetHeight) / 2;
      const from = line.getBoundingClientRect().top - wheel.getBoundingClientRect().top - above;
      const rest = wheel.scrollTop + from;
      let away = 0;
      setInterval(() => {
        away = 4 - away;
        wheel.scrollTop = rest + away;
      }, 30);
    });
  }
  // There is no 30th of February: the wheels show what there is before it is taken.
  await page.getByText("确认", { exact: true }).click();
  // 1990 is no leap year, so 29 has to go as well. The first press only corrects the wheels; the
  // second takes the date.
  await expect(page.getByText("29日", { exact: true })).toHaveCount(0);
  await page.getByText("确认", { exact: true }).click();
  await expect(page.getByTestId("birthday")).toContainText("1990-02-28");
});

test("a new login password holds from the next login on", async ({ page, server, practice }) => {
  const byPage = { common_config: { loginTipsMode: "page" } };
  await server.control({ config: { ...sideMenu(safeCenter), ...byPage } });
  await openLoggedIn(page);
  await openFromSideMenu(page, safeCenter.label);
  await page.getByTestId("login-password").click();
  await page.getByTestId("password").fill("demo1234");
  await page.getByTestId("newPassword").fill("demo_5678");
  // Already fits the corrected password, so only the other field is filled again. The format is
  // complained of before the difference between the two.
  await page.getByTestId("repeated").fill("demo5678");
  await page.getByTestId("confirm").click();
  await expect(page.getByTestId("toast").last()).toContainText("新密码格式错误");
  await page.getByTestId("newPassword").fill("demo5678");
  await page.getByTestId("confirm").click();
  await expect(page.getByTestId("toast").last()).toContainText("修改成功");
  expect(practice.world.members.find("demo88")?.password).toBe("demo5678");

  // The reload alone would keep the member logged in; with expired tokens the safe centre leads to
  // the login, where the new password has to work.
  await server.control({ expireTokens: true });
  await page.reload();
  await openFromSideMenu(page, safeCenter.label);
  await logIn(page, "demo88", "demo5678");
  await expectMember(page);
});
