/*
 * Drives transfers of money in the browser, to other members and to and from outside platforms,
 * against a practice server whose answers a test can delay, lose or refuse. server.control sets
 * the menu and those rules; the test then works through the page and compares what the screen says
 * with the requests that sentTo lists and, in places, with the wallets in practice.world.
 * Transfers to members pass through confirmWith, which types the trade password; those to
 * platforms go out without it. The wallets count in cents while the screen shows yuan, and the
 * usual login starts with 8888.66.
 */
import { PlatformWallets } from "../server/world/wallets";
import {
  expect,
  leaveAndReturn,
  networkNoticeGone,
  openLoggedIn,
  sentTo,
  test,
  typeInto,
} from "./app";
import { openFromHeader, openFromSideMenu, sideMenu } from "./sideMenu";
import { confirmWith } from "./tradePassword";

const toMember = { label: "转给会员", navigate: "TransferToMember" };
const toPlatform = { label: "额度转换入口", navigate: "Transfer" };

test("money sent to another member arrives once", async ({ page, server, practice }) => {
  await server.control({ config: sideMenu(toMember) });
  await openLoggedIn(page);
  await openFromSideMenu(page, toMember.label);
  const send = page.getByTestId("transfer");
  await send.click();
  await expect(page.getByTestId("toast").last()).toContainText("请输入转账账户");
  // The leading space and the zero-width space at the end must both be gone when the request
  // leaves; trim() alone would keep the latter.
  await page.getByTestId("receiver").fill(" river21\u200b");
  // The leading zero falls away: 088 is 88 yuan, so 8888.66 drops to 8800.66 and the receiver
  // gains 8800 cents.
  await page.getByTestId("transfer-amount").fill("088");
  await page.getByTestId("remark").fill("生日快乐");
  const before = practice.world.members.find("river21")?.cents ?? 0;
  // This double click and the doubled last digit in confirmWith are two chances to send twice. The
  // list compared at the end must have exactly one entry, as toMatchObject also checks an array's
  // length.
  await send.dblclick();
  await confirmWith(page, "123456");
  await expect(page.getByTestId("toast").last()).toContainText("转账成功");
  await expect(page.getByTestId("transfer-balance")).toContainText("8800.66");
  await expect(page.getByTestId("receiver")).toHaveValue("");
  expect(practice.world.members.find("river21")?.cents).toBe(before + 8800);
  expect(await sentTo(server, "transfertoMember")).toMatchObject([{ receiverAccount: "river21" }]);
});

test("an amount is worth what has been typed, key by key", async ({ page, server }) => {
  await server.control({ config: sideMenu(toMember) });
  await openLoggedIn(page);
  await openFromSideMenu(page, toMember.label);
  const amount = page.getByTestId("transfer-amount");
  // Waiting for the amount to become empty marks the end of a transfer; without it the next amount
  // could be typed into a field that is about to be cleared.
  const send = async () => {
    await typeInto(page.getByTestId("receiver"), "river21");
    await page.getByTestId("transfer").click();
    await confirmWith(page, "123456");
    await expect(amount).toHaveValue("");
  };
  await typeInto(amount, "50.25");
  // Digits after the point are refused but the point itself stays, so 50.25 ends as "50." and goes
  // out as "50".
  await expect(amount).toHaveValue("50.");
  await send();

  await typeInto(amount, "1050");
  // Four steps left put the caret before 1050, Delete leaves 050 and the 2 makes 2050. Were the
  // passing 050 tidied to 50 at once, the result would be 250, so a leading zero has to stay while
  // keys are still being pressed.
  for (const key of [...Array(4).fill("ArrowLeft"), "Delete", "2"]) await page.keyboard.press(key);
  await expect(amount).toHaveValue("2050");
  await send();
  const sent = await sentTo(server, "transfertoMember");
  expect(sent.map((transfer) => transfer.amount)).toEqual(["50", "2050"]);
});

test("what is typed while money is on its way stays for the next transfer", async ({
  page,
  server,
}) => {
  await server.control({
    config: sideMenu(toMember, toPlatform),
    paths: {
      "wallet/transfertoMember": { delay: 3000 },
      "dsfplayer/transferIn": { delay: 3000 },
    },
  });
  await openLoggedIn(page);
  const toast = page.getByTestId("toast").last();
  await openFromSideMenu(page, toMember.label);
  await page.getByTestId("receiver").fill("maple23");
  await page.getByTestId("transfer-amount").fill("100");
  await page.getByTestId("transfer").click();
  await confirmWith(page, "123456");
  // Nobody leaves to send to another member, under whose name the success would stand.
  await expect(page.getByText("提交中")).toBeVisible();
  await page.getByTestId("receiver").fill("river21");
  await expect(toast).toContainText("转账成功");
  // A success otherwise empties the form; a receiver changed in the meantime belongs to the next
  // transfer and has to stay.
  await expect(page.getByTestId("receiver")).toHaveValue("river21");

  await page.getByTestId("back").filter({ visible: true }).last().click();
  // The first success must be gone, or its text would satisfy the same check for the platform
  // transfer below.
  await expect(toast).toBeHidden();
  await openFromSideMenu(page, toPlatform.label);
  await page.getByTestId("transfer-KY").click();
  await page.getByTestId("platform-amount").fill("120");
  await page.getByTestId("transfer").filter({ visible: true }).click();
  // Nor for another platform.
  await expect(page.getByText("提交中")).toBeVisible();
  await page.getByTestId("platform-amount").fill("55");
  await expect(toast).toContainText("转账成功");
  await expect(page.getByTestId("platform-amount")).toHaveValue("55");
});

test("who has no trade password sets one before sending money", async ({ page, server }) => {
  await server.control({ config: sideMenu(toMember) });
  await openLoggedIn(page, "agent66");
  await openFromSideMenu(page, toMember.label);
  await page.getByTestId("receiver").fill("river21");
  await page.getByTestId("transfer-amount").fill("88");
  await page.getByTestId("transfer").click();
  await page.getByTestId("confirm-box").getByText("设置密码").click();
  await page.getByTestId("newPassword").fill("012345");
  await page.getByTestId("repeated").fill("012345");
  await page.getByTestId("confirm").click();
  // The form is not filled again: receiver and amount have to outlast the detour through setting
  // the password.
  await page.getByTestId("transfer").click();
  await confirmWith(page, "012345");
  await expect(page.getByTestId("toast").last()).toContainText("转账成功");
});

test("after a new start the app still asks before the same transfer goes out again", async ({
  page,
  server,
}) => {
  await server.control({ config: sideMenu(toMember) });
  const transfer = async (amount: string) => {
    await openFromSideMenu(page, toMember.label);
    await page.getByTestId("receiver").fill("agent66");
    await page.getByTestId("transfer-amount").fill(amount);
    await page.getByTestId("transfer").click();
  };
  await openLoggedIn(page);
  // Only the first request loses its answer, so the app can't tell whether the money went and has
  // to say 结果未知.
  await server.control({ paths: { "wallet/transfertoMember": { lost: true, times: 1 } } });
  await transfer("100");
  await confirmWith(page, "123456");
  await expect(page.getByText("结果未知", { exact: false }).first()).toBeVisible();

  // Loading the page anew drops what it held in memory; the question before a second transfer must
  // rest on something that outlasts it.
  await page.goto("/");
  await transfer("100");
  await expect(page.getByTestId("confirm-box")).toContainText("可能已经成功");
  await page.getByText("再次提交").click();
  await confirmWith(page, "123456");
  await expect(page.getByTestId("toast").last()).toContainText("转账成功");
  // The request without an answer counts as sent, too: one before the new start and one after
  // 再次提交.
  expect(await sentTo(server, "wallet/transfertoMember")).toHaveLength(2);
});

test("money goes to an outside platform and is called back", async ({ page, server, practice }) => {
  const member = practice.world.members.find("demo88");
  if (!member) throw new Error("No member");
  const wallets = practice.world.part(PlatformWallets);
  // The amounts are cents added to what the member has on that platform: 5025 shows as 50.25 and
  // 7050 as 70.50.
  wallets.settle(member, "VG", 5025);
  wallets.settle(member, "BG", 7050);
  const toBg = { label: "BG入口", navigate: "TransferDsf", query: { platformCode: "BG" } };
  await server.control({
    config: sideMenu(toPlatform, toBg),
    paths: { "dsfplatform/list": { code: 500, msg: "系统繁忙" } },
  });
  await openLoggedIn(page);
  await openFromSideMenu(page, toPlatform.label);
  const retry = page.getByTestId("retry").filter({ visible: true });
  await expect(retry).toBeVisible();
  await server.control({ paths: { "dsfplatform/list": null } });
  await retry.click();
  await expect(page.getByTestId("transfer-KY")).toContainText("￥刷新余额");
  const listed = page.getByTestId("balance-BG");
  await server.control({ paths: { "dsfplayer/balance": { delay: 1000, times: 1 } } });
  await listed.click();
  await expect(listed).toContainText("获取中");
  // An impatient second tap opens no other screen.
  await listed.click({ force: true });
  await expect(listed).toContainText("70.50");
  wallets.settle(member, "BG", 30_000);
  // Coming back must refresh a balance that is already on show: 7050 and 30000 cents make 370.50.
  // The sum is taken away again afterwards because the end of the test expects 70.50.
  await leaveAndReturn(page);
  await expect(listed).toContainText("370.50");
  wallets.settle(member, "BG", -30_000);
  // It plays with the central wallet.
  await expect(page.getByTestId("transfer-BTI")).toHaveCount(0);
  await page.getByTestId("tab-fish").click();
  await expect(page.getByTestId("transfer-KY")).toHaveCount(0);
  await page.getByTestId("platform-search").fill("开");
  // What a search has found stays, though the tab lists others.
  await page.getByTestId("balance-KY").click();
  await expect(page.getByTestId("balance-KY")).toContainText("0.00");
  await page.getByTestId("transfer-KY").click();

  const platform = page.getByTestId("platform-balance");
  const central = page.getByTestId("central-balance").filter({ visible: true }).last();
  await expect(platform).toHaveText("0.00");
  // With nothing on the platform the refusal comes without a request, which is why transferOut is
  // counted only once below.
  await page.getByTestId("recall").click();
  await expect(page.getByTestId("toast").last()).toContainText("开元余额不足");

  // 0120 counts as 120: 8888.66 less 120 leaves 8768.66, and the recall brings all of it back.
  await page.getByTestId("platform-amount").fill("0120");
  await page.getByTestId("transfer").filter({ visible: true }).dblclick();
  await expect(platform).toHaveText("120.00");
  await expect(central).toHaveText("8768.66");
  await page.getByTestId("recall").dblclick();
  await expect(platform).toHaveText("0.00");
  await expect(central).toHaveText("8888.66");
  expect(await sentTo(server, "dsfplayer/transferIn")).toHaveLength(1);
  expect(await sentTo(server, "dsfplayer/transferOut")).toHaveLength(1);

  await server.control({ paths: { "dsfplayer/transferIn": { lost: true, times: 1 } } });
  await page.getByTestId("platform-amount").fill("100");
  await expect(page.getByTestId("transfer").filter({ visible: true })).toHaveText("确认");
  await page.getByTestId("transfer").filter({ visible: true }).click();
  await expect(page.getByText("结果未知", { exact: false }).first()).toBeVisible();
  // Only the answer was lost, not the transfer, so both balances have to be fetched again to show
  // the 100 yuan moved.
  await expect(platform).toHaveText("100.00");
  await expect(central).toHaveText("8788.66");
  await networkNoticeGone(page);

  // What has been won there meanwhile comes back, too.
  wallets.settle(member, "KY", 90_050);
  await server.control({ paths: { "dsfplayer/balance": { delay: 1500 } } });
  await page.getByTestId("transOut").filter({ visible: true }).click();
  await leaveAndReturn(page);
  await page.getByTestId("whole-amount").click();
  // While the new balance loads, the whole amount can't be filled in yet. Once it is there, 10000
  // and 90050 cents make 1000.50.
  await expect(page.getByTestId("toast").last()).toContainText("平台额度获取中");
  await expect(platform).toHaveText("1000.50");
  await page.getByTestId("whole-amount").click();
  // Whole yuan only: the 50 cents stay behind, as the 0.25 of VG's 50.25 do further down.
  await expect(page.getByTestId("platform-amount")).toHaveValue("1000");

  await page.getByTestId("choose-platform").click();
  await page.getByTestId("platform-VG").click();
  await expect(platform).toHaveText("50.25");
  await page.getByTestId("whole-amount").click();
  await page.getByTestId("transfer").filter({ visible: true }).click();
  await expect(platform).toHaveText("0.25");
  await openFromHeader(page, toBg.label);
  await expect(platform).toHaveText("70.50");
  await expect(page.getByTestId("platform-amount")).toHaveValue("");
});

test("a platform that won't tell the balance doesn't hide that the transfer succeeded", async ({
  page,
  server,
}) => {
  await server.control({
    config: sideMenu({ label: "平台转账", navigate: "TransferDsf", query: { platformCode: "KY" } }),
  });
  await openLoggedIn(page);
  await openFromSideMenu(page, "平台转账");
  await expect(page.getByTestId("platform-balance")).toHaveText("0.00");
  await server.control({ paths: { "dsfplayer/balance": { code: 40299, msg: "操作频繁" } } });
  await page.getByTestId("platform-amount").fill("100");
  // Begun before the click, since an answer that came before the waiting would be missed. The
  // toast is checked only after the refusal has arrived, when it could have replaced the success.
  const refused = page.waitForResponse(/dsfplayer\/balance/);
  await page.getByTestId("transfer").click();
  await refused;
  await expect(page.getByTestId("platform-balance")).toBeVisible();
  await expect(page.getByTestId("toast").last()).toHaveText("转账成功");
  // Whoever presses for it hears why there is none.
  await page.getByTestId("refresh-platform").click();
  await expect(page.getByTestId("toast").last()).toHaveText("操作频繁");
});
