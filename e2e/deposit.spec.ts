/*
 * Plays through the ways to deposit, from choosing a way on the wallet page to the booked order.
 * `openWallet` sets up the site and logs in, helpers fill in the forms, and `server.control` makes
 * answers late, lost or refused, changes rates, ends logins or books the orders. `leaveAndReturn`
 * is the step after which a page takes in what has changed on the server. The tests guard the
 * member's money: an order goes out once, names the account that was paid, and is shown as ended
 * once it is booked.
 */
import type { Page } from "@playwright/test";
import { coinAccounts, receivingCards, scanAccounts } from "../server/world/depositOffer";
import { Deposits } from "../server/world/deposits";
import { type Control, expect, leaveAndReturn, openLoggedIn, sentTo, test } from "./app";
import { logIn } from "./entry";
import { openFromHeader, openFromSideMenu, sideMenu } from "./sideMenu";

/** A home with the wallet among its entries. */
const site = (template: object = {}) => ({
  app_config: {
    template,
    app_theme: { headerColor: "#333333" },
    homeFunctionTabs: {
      value: [
        { key: "wallet", text: "充值", iconPath: "", href: "", methods: "", jumpApp: "Wallet" },
      ],
    },
  },
});

/** Screens below keep their fields: only what the member sees counts. */
const seen = (page: Page, testId: string) =>
  page.getByTestId(testId).filter({ visible: true }).last();
/**
 * An earlier message may still be there, and the latest one is last.
 */
const toast = (page: Page) => page.getByTestId("toast").last();
const back = (page: Page) => seen(page, "back").click();

/**
 * The template chooses between the plain wallet and, with `wallet: "default2"`, the page with
 * tiles. It is set before the login because the page is built from it.
 */
async function openWallet(page: Page, server: Control, template?: object) {
  await server.control({ config: site(template) });
  await openLoggedIn(page);
  await page.getByTestId("entry-wallet").first().click();
}

/** Opens a way to deposit by its name on the wallet page. */
const choose = (page: Page, name: string) =>
  page.getByText(name, { exact: true }).filter({ visible: true }).last().click();

/**
 * Ends on the page with the address, where the member still has to say that they have paid. No
 * order has been sent at that point.
 */
async function goToPayCoins(page: Page, amount: string) {
  await choose(page, "虚拟币");
  await seen(page, "deposit-amount").fill(amount);
  await seen(page, "coin-address").fill("TMyOwnAddress");
  await seen(page, "submit").click();
}

/**
 * Bank names also stand on screens below or on the card in use, so the last visible one is the
 * entry in the list just opened.
 */
async function chooseCard(page: Page, bank: string) {
  await page.getByText("选择其他银行卡").filter({ visible: true }).click();
  await page.getByText(bank).filter({ visible: true }).last().click();
}

async function fillInDepositor(page: Page) {
  await seen(page, "depositor-name").fill("王小明");
  // The list opens with an entry chosen already, and confirming takes it.
  await page.getByText("请选择转账类型").filter({ visible: true }).click();
  await page.getByText("确认", { exact: true }).click();
}

/** Orders what was paid by the code that is chosen on the page with tiles. */
async function expectScanOrder(page: Page, server: Control, order: object) {
  await seen(page, "deposit-amount").fill("88");
  await seen(page, "depositor-name").fill("小明");
  await seen(page, "submit").click();
  await page.getByText("已完成充值").click();
  await expect(seen(page, "order-amount")).toHaveText("88.00");
  // For arrays `toMatchObject` compares the length too, so a second order would fail here, not
  // only a wrong one.
  expect(await sentTo(server, "recharge/scTransfer")).toMatchObject([order]);
}

test("a bank transfer is refused, corrected, ordered once and booked", async ({ page, server }) => {
  await openWallet(page, server);
  await choose(page, "银行转账");
  await seen(page, "deposit-amount").fill("50");
  await seen(page, "submit").click();
  await expect(toast(page)).toHaveText("金额不能小于100人民币CNY");
  // The zero in front and the point at the end are dropped. The order below carries 100.
  await seen(page, "deposit-amount").fill("0100.");
  await seen(page, "submit").click();
  // The first press leads on to the depositor's page, and this second one is refused there for
  // want of a name.
  await seen(page, "submit").click();
  await expect(toast(page)).toHaveText("请输入姓名");
  await fillInDepositor(page);
  await seen(page, "submit").click();

  // The refusal holds for one answer only, so the same order can go through at the next try.
  await server.control({
    paths: { "recharge/bankTransfer": { code: 500, msg: "收款卡维护中", times: 1 } },
  });
  await expect(page.getByText("6222020200112345678").last()).toBeVisible();
  await seen(page, "submit").click();
  await expect(toast(page)).toContainText("收款卡维护中");
  await back(page);
  // What was typed must outlast the refusal, or the member would have to fill in the form again.
  await expect(seen(page, "depositor-name")).toHaveValue("王小明");
  await seen(page, "submit").click();
  await expect(page.getByText("入款资料")).toBeVisible();
  await seen(page, "submit").dblclick();

  await expect(seen(page, "order-outcome")).toHaveText("未处理");
  await expect(seen(page, "order-amount")).toHaveText("100.00");
  // One entry is expected, although the button was pressed twice at the end.
  expect(await sentTo(server, "recharge/bankTransfer")).toMatchObject([
    { amount: "100", depositorName: "王小明" },
  ]);
  // This books the open orders on the server. The page learns of it when the member comes back to
  // it.
  await server.control({ deposits: "pay" });
  await leaveAndReturn(page);
  await expect(seen(page, "order-outcome")).toHaveText("充值成功");
  await seen(page, "progress-done").click();
  // 8888.66 and the 100 that was booked. The colour below is the `#333333` that `site` gives the
  // header, as hexadecimal 33 is 51.
  await expect(seen(page, "wallet-balance")).toHaveText("8988.66");
  // It can be read on the operator's light header.
  await expect(seen(page, "wallet-balance")).toHaveCSS("color", "rgb(51, 51, 51)");
});

test("baht go to the chosen card, and are ordered in yuan", async ({ page, server }) => {
  await openWallet(page, server);
  await choose(page, "银行转账(泰铢)");
  // The comma and the empty decimals are taken off. At 4.9 baht to the yuan, 4900 baht are the
  // 1000 yuan of the order.
  await seen(page, "deposit-amount").fill("4,900.00");
  await chooseCard(page, "Example Bank");
  await seen(page, "submit").click();
  const question = page.getByTestId("confirm-box");
  await expect(question).toContainText("单笔充值大于等于1000");
  // This answer only closes the question, so the member can look at the form once more. The
  // missing `pay-amount` shows that they haven't moved on.
  await question.getByText("去确认").click();
  await expect(question).toBeHidden();
  await expect(page.getByTestId("pay-amount")).toHaveCount(0);
  await seen(page, "submit").click();
  await question.getByText("我已确认 请继续").click();

  // The member pays in baht, so the pages for paying keep the baht amount, while the order alone
  // is in yuan.
  await expect(seen(page, "pay-amount")).toHaveText("4900");
  await fillInDepositor(page);
  await seen(page, "submit").click();
  await expect(page.getByText("9876543210").filter({ visible: true })).toBeVisible();
  await expect(seen(page, "pay-amount")).toHaveText("4900");
  await seen(page, "submit").click();
  await expect(seen(page, "order-amount")).toHaveText("1000.00");
  expect(await sentTo(server, "recharge/bankTransfer")).toMatchObject([
    { amount: "1000", dueBankId: 5 },
  ]);
  // The card stands below the progress, with nothing that asks to pay it again.
  await server.control({ deposits: "pay" });
  // One step back leads from the progress to the page with the card, which must now speak of the
  // booked order.
  await back(page);
  await expect(seen(page, "order-ended")).toHaveText("该订单充值成功，请不要再付款");
  await expect(page.getByText("请在30分钟内完成入款")).toHaveCount(0);
});

test("a scan goes out with its voucher, and after a lost answer only when asked for", async ({
  page,
  server,
}) => {
  await openWallet(page, server);
  await choose(page, "扫码转账");
  await seen(page, "deposit-amount").fill("88.8");
  // Going to the payment app asks for the depositor's name first, as the order couldn't be matched
  // without it. The same press works once the name is there.
  await page.getByText("微信支付").click();
  await expect(toast(page)).toHaveText("请输入您的支付账号或昵称");
  await seen(page, "depositor-name").fill("小明");
  await page.getByText("微信支付").click();
  // Whoever has paid in another app sees what is still to be done.
  await expect(seen(page, "submit")).toBeInViewport({ ratio: 1 });
  // The server takes the order but its answer gets lost, so the member can't know whether it
  // exists.
  await server.control({ paths: { "recharge/scTransfer": { lost: true, times: 1 } } });
  await seen(page, "submit").click();
  await expect(page.getByText("结果未知", { exact: false }).first()).toBeVisible();

  await page.getByTestId("add-voucher").click();
  // Waiting for the file chooser has to begin before the press that opens it, or the event could
  // be missed. It is therefore awaited only afterwards.
  const chooser = page.waitForEvent("filechooser");
  await page.getByTestId("voucher-upload").click();
  await (await chooser).setFiles("assets/icon.png");
  await expect(page.getByTestId("confirm-box").getByTestId("voucher")).toBeVisible();
  await page.getByText("确认", { exact: true }).click();
  // Since the outcome of the first try is unknown, this press raises a question, and only 再次提交
  // sends the order again.
  await seen(page, "submit").click();
  // A voucher makes no other payment of it.
  await page.getByText("再次提交").click();

  await expect(page.getByText("提交订单成功")).toBeVisible();
  // The first entry is the try whose answer was lost. The second one carries the voucher.
  const [, order] = await sentTo(server, "recharge/scTransfer");
  expect(order).toMatchObject({ amount: "88.8", depositorName: "小明", dueScAccountId: 12 });
  // The order names the uploaded picture by its path on the server.
  expect(order?.QRCode).toMatch(/^\/upload\//);
  // Its code can still be scanned, as long as the account takes money.
  await expect(page.getByTestId("receiver-gone")).toHaveCount(0);
  // Only the first account remains. The order went to account 12, which is no longer among those
  // that take money.
  const data = scanAccounts.slice(0, 1);
  await server.control({ paths: { "recharge/getEnabledDueScAccount": { code: 12200, data } } });
  await leaveAndReturn(page);
  await expect(seen(page, "receiver-gone")).toBeVisible();
  // Nor is it paid a second time once it is booked.
  await server.control({ deposits: "pay" });
  await leaveAndReturn(page);
  await expect(seen(page, "order-ended")).toHaveText("该订单充值成功，请不要再付款");
  await back(page);
  await expect(seen(page, "order-ended")).toBeVisible();
  await expect(page.getByTestId("code-square")).toHaveCount(0);
  // Nor can it take another voucher.
  await expect(page.getByTestId("add-voucher")).toHaveCount(0);
  await page.getByText("已提交").click();
  await expect(toast(page)).toHaveText("已提交");
  // The lost try and the one that was asked for. Pressing 已提交 has sent nothing.
  expect(await sentTo(server, "recharge/scTransfer")).toHaveLength(2);
});

test("the time for a transfer of coins runs out by the server's clock", async ({
  page,
  server,
}) => {
  await openWallet(page, server);
  // The page's timers come under the test's control, so that 21 seconds can pass at once further
  // down.
  await page.clock.install();
  await choose(page, "虚拟币");
  await seen(page, "deposit-amount").fill("100");
  // 100 coins at 7.2 yuan each.
  await expect(page.getByText("720.00")).toBeVisible();
  await seen(page, "coin-address").fill("TMyOwnAddress");
  await seen(page, "submit").click();
  await expect(page.getByText("100.00 USDT")).toBeVisible();
  // Up to ten seconds may have gone by since the countdown began at thirty minutes.
  await expect(page.getByText(/^00:(30:00|29:5\d)$/)).toBeVisible();
  await expect(page.getByTestId("time-over")).toHaveCount(0);

  // The server's clock moves by 31 minutes and the page's own by 21 seconds. Time can only be over
  // if the page asks the server again and goes by its answer.
  await server.control({ clockShift: 31 * 60_000 });
  await page.clock.runFor(21_000);
  await expect(page.getByTestId("time-over")).toBeVisible();
  await expect(page.getByText("00:00:00")).toBeVisible();
  await expect(page.getByTestId("receiver-gone")).toHaveCount(0);
  // The accounts keep their ids and get another address. That alone makes the one on the screen
  // count as gone.
  const data = coinAccounts.map((account) => ({ ...account, address: "TNewAddress" }));
  await server.control({ paths: { "recharge/getEnabledDueVcAccount": { code: 12200, data } } });
  await leaveAndReturn(page);
  await expect(seen(page, "receiver-gone")).toBeVisible();
  // Whoever has paid can still say so, and is not asked to say it again.
  await seen(page, "submit").click();
  // Neither the elapsed time nor the changed address may stop a member who has paid from ordering,
  // and the order is in yuan at the old rate.
  await expect(seen(page, "order-amount")).toHaveText("720.00");
  await back(page);
  await expect(seen(page, "time-over")).toHaveText("已超时，未转账请返回重新下单");
  await expect(page.getByText("请务必点击下方按钮")).toHaveCount(0);
});

test("as many coins are ordered as were typed, at whatever rate", async ({
  page,
  context,
  server,
}) => {
  // Without these permissions the browser would refuse to let the test read the clipboard.
  await context.grantPermissions(["clipboard-read", "clipboard-write"]);
  await openWallet(page, server);
  await goToPayCoins(page, "100");
  await expect(page.getByText("100.00 USDT")).toBeVisible();

  // At 7.05 the 100 coins are worth 705 yuan. Reckoning back from yuan to coins must give 100.00
  // again, with no difference from rounding.
  const data = coinAccounts.map((account) => ({ ...account, exchangeRate: 7.05 }));
  await server.control({ paths: { "recharge/getEnabledDueVcAccount": { code: 12200, data } } });
  await back(page);
  await expect(page.getByText("705.00")).toBeVisible();
  await seen(page, "submit").click();
  const coins = page.getByText("100.00 USDT");
  await expect(coins).toBeVisible();
  // Several values on the page have a copy button. The one in the same block as the coins is found
  // by going up two elements.
  await coins.locator("../..").getByTestId("copy").click();
  // The unit is left out, so the number can be pasted into a wallet as it is.
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe("100.00");

  // Its address still stands below the progress: nobody shall pay it a second time.
  await seen(page, "submit").click();
  await expect(seen(page, "order-amount")).toHaveText("705.00");
  await server.control({ deposits: "pay" });
  await back(page);
  await expect(seen(page, "order-ended")).toHaveText("该订单充值成功，请不要再付款");
  await expect(page.getByTestId("code-square")).toHaveCount(0);
});

test("online payments lead to the payment service in whatever way it wants", async ({
  page,
  server,
}) => {
  await openWallet(page, server);
  await choose(page, "在线支付");
  // Begins at the list of pay types and ends with the form sent, so each call has to be made from
  // that list.
  const pay = async (payType: string, channel: string, amount: string) => {
    await choose(page, payType);
    await page.getByText(channel).first().click();
    const preset = page.getByTestId("preset").filter({ hasText: amount, visible: true }).first();
    await preset.click();
    await seen(page, "submit").click();
  };
  // Goes back by as many screens as are given. Three lead from the service's page, past the
  // order's own page, to where `pay` can begin again.
  const leave = async (screens: number) => {
    for (let screen = 0; screen < screens; screen++) await back(page);
  };
  const service = page.frameLocator('iframe[title="web-page"]');

  // The wait for the new window starts together with the presses. A wait that began after them
  // could miss it.
  const [outside] = await Promise.all([
    page.waitForEvent("popup"),
    pay("支付宝", "支付宝网页", "200"),
  ]);
  await outside.getByText("确认付款").click();
  await outside.getByText("付款成功").waitFor();
  await outside.close();
  // The payment was made in another window, so this page finds out only on the return. It must
  // then offer no second payment.
  await leaveAndReturn(page);
  await expect(page.getByTestId("order-ended")).toHaveText("该订单充值成功，请不要再付款");
  await expect(page.getByTestId("open-payment")).toHaveCount(0);
  await page.getByTestId("paid").click();
  await expect(seen(page, "order-outcome")).toHaveText("充值成功");
  await seen(page, "progress-done").click();

  // This channel shows the service in a frame within the app, unlike the one before, which opened
  // a window.
  await pay("银联支付", "快捷支付", "500");
  await expect(service.getByText("应付 ¥500.00")).toBeVisible();
  await leave(3);
  // Names and values arrive as the service gave them.
  await pay("银联支付", "网银支付", "600");
  const note = service.locator("#note");
  // Quotes, the ampersand and the angle brackets must come through neither cut off nor encoded
  // twice.
  await expect(note).toHaveText(/^"网银支付" & <R\d+>$/);
  // Whoever has left the service's page comes back to the same order.
  const order = await note.innerText();
  await back(page);
  await seen(page, "open-payment").click();
  await expect(note).toHaveText(order);
  await leave(3);

  await pay("支付宝", "支付宝固定金额", "500");
  // This channel gives a code to scan, which the app draws as a vector image.
  await expect(page.getByTestId("code-square").locator("svg path").first()).toBeVisible();
  await page.getByTestId("paid").click();
  await expect(seen(page, "order-outcome")).toHaveText("未处理");
  // The order is booked while its progress is on the screen. The code below must vanish before
  // anybody scans it again.
  await server.control({ deposits: "pay" });
  await back(page);
  await expect(page.getByTestId("code-square")).toHaveCount(0);
  await page.getByTestId("paid").click();
  await seen(page, "progress-done").click();

  await choose(page, "在线支付(USDT)");
  await choose(page, "USDT支付");
  await seen(page, "deposit-amount").fill("100");
  await page.getByPlaceholder("请输入充值钱包地址").fill("TMyOwnAddress");
  await Promise.all([page.waitForEvent("popup"), seen(page, "submit").click()]);
  // The service is paid in coins, 100.00 of them, and the yuan beside it follow from the rate of
  // 7.2.
  await expect(seen(page, "pay-amount")).toHaveText("100.00");
  // A second payment goes by the rate of its own moment.
  await expect(page.getByText("720.00").filter({ visible: true })).toBeVisible();
  // 100 coins at the new rate of 7 are 700 yuan. The form has to take up the new rate when the
  // member returns to it.
  await server.control({ serviceConfig: { usdt_recharge_exchange_rate: "7" } });
  await back(page);
  await expect(page.getByText("700.00").filter({ visible: true })).toBeVisible();
});

test("a payment service that answers late waits for the member", async ({ page, server }) => {
  const wallet = { label: "去充值", navigate: "Wallet" };
  const records = { label: "充值记录", navigate: "PayOrWithdrawal" };
  // Three seconds give the test time to go to the records before the service has answered.
  await server.control({
    config: sideMenu(wallet, records),
    paths: { "recharge/onlineByPayChannel": { delay: 3000 } },
  });
  await openLoggedIn(page);
  await openFromSideMenu(page, wallet.label);
  await choose(page, "在线支付");
  await choose(page, "银联支付");
  await page.getByText("快捷支付").click();
  await seen(page, "deposit-amount").fill("200");
  await seen(page, "submit").click();
  await openFromHeader(page, records.label);
  // The payment page lies beneath the records by now, so it can be in the document but not in
  // view. The late answer must not push itself in front of the screen the member has opened.
  await expect(page.getByTestId("open-payment")).toBeAttached();
  await expect(seen(page, "money-record")).toBeVisible();
  await back(page);
  await seen(page, "open-payment").click();
  const service = page.frameLocator('iframe[title="web-page"]');
  await expect(service.getByText("应付 ¥200.00")).toBeVisible();
});

test("whoever is paying as their login ends can finish", async ({ page, server }) => {
  await openWallet(page, server);
  await choose(page, "在线支付");
  await choose(page, "银联支付");
  await page.getByText("快捷支付").click();
  await seen(page, "deposit-amount").fill("200");
  await seen(page, "submit").click();
  const service = page.frameLocator('iframe[title="web-page"]');
  await expect(service.getByText("应付 ¥200.00")).toBeVisible();

  // Back from the app that shows the bank's code.
  await server.control({ expireTokens: true });
  // On the return the app notices that the login has ended and asks about it.
  await leaveAndReturn(page);
  // Declining must leave the frame as it is, with the payment in it.
  await page.getByTestId("confirm-box").getByText("取消", { exact: true }).click();
  // The service's page does without the app's login, so the payment can still be confirmed.
  await service.getByText("确认付款").click();
  await expect(service.getByText("付款成功")).toBeVisible();
});

test("whoever has sent coins as their login ended can still say so, and nobody else", async ({
  page,
  server,
}) => {
  await openWallet(page, server);
  await goToPayCoins(page, "200");
  const paid = page.getByText("我已付款", { exact: true });
  await expect(paid).toBeVisible();

  await server.control({ expireTokens: true });
  await leaveAndReturn(page);
  await page.getByTestId("login-account").waitFor();
  const accounts = "recharge/getEnabledDueVcAccount";
  // The account disappears while the member is logged out. They have to find their payment again
  // even though nothing in the list matches it.
  await server.control({ paths: { [accounts]: { code: 12200, data: [] } } });
  await logIn(page, "demo88", "demo1234");
  await expect(seen(page, "receiver-gone")).toBeVisible();
  await paid.click();
  await expect(seen(page, "order-outcome")).toHaveText("未处理");
  // Logging in again must not send the order by itself or a second time.
  expect(await sentTo(server, "recharge/vcTransfer")).toHaveLength(1);
  await server.control({ paths: { [accounts]: null } });
  await back(page);

  await server.control({ expireTokens: true });
  await leaveAndReturn(page);
  await logIn(page, "agent66", "demo1234");
  // The home has to be there first. On an empty page the missing button would prove nothing.
  await expect(page.getByTestId("tab-IndexPage")).toBeVisible();
  await expect(paid).toHaveCount(0);
});

test("maintenance takes no payment away", async ({ page, server }) => {
  await openWallet(page, server);
  await goToPayCoins(page, "200");
  const paid = page.getByText("我已付款", { exact: true });
  await expect(paid).toBeVisible();

  const asked = ["recharge/getEnabledDueVcAccount", "lottery/currentTime"];
  // Both requests get the same rule, and `null` lifts it from both. Answered with 8911, they bring
  // up the notice of maintenance.
  const answerWith = (rule: object | null) =>
    server.control({ paths: Object.fromEntries(asked.map((path) => [path, rule])) });
  await answerWith({ code: 8911 });
  await leaveAndReturn(page);
  await expect(page.getByText("升级维护公告")).toBeVisible();
  await answerWith(null);
  await leaveAndReturn(page);
  // With the notice gone, the payment page must still be there beneath it, ready for the press
  // that follows.
  await expect(page.getByText("升级维护公告")).toHaveCount(0);
  await paid.click();
  await expect(seen(page, "order-outcome")).toHaveText("未处理");
});

test("a wallet transfer without an answer is not simply sent again", async ({
  page,
  server,
  practice,
}) => {
  await openWallet(page, server);
  await choose(page, "VIPPay(内)");
  // The outside wallet holds 5000. A transfer moves money from it to the balance on the site, so
  // both figures are followed from here on.
  await expect(page.getByText("5000.00")).toBeVisible();
  await seen(page, "deposit-amount").fill("300");
  await seen(page, "submit").click();
  await expect(toast(page)).toHaveText("支付钱包密码不能为空");
  await page.getByTestId("wallet-password").fill("123456");

  await server.control({
    paths: { "recharge/onlineByPayChannel": { lost: true, times: 1 } },
  });
  await seen(page, "submit").dblclick();
  await expect(page.getByText("结果未知", { exact: false }).first()).toBeVisible();
  // 8888.66 + 300 on the site and 5000 - 300 in the wallet. The transfer was carried out although
  // its answer was lost, and both figures tell the member so.
  await expect(page.getByText("9188.66").last()).toBeVisible();
  await expect(page.getByText("4700.00")).toBeVisible();
  // The same amount once more raises a question, since the first try may have gone through. Saying
  // no keeps the server at one record.
  await seen(page, "submit").click();
  await page.getByTestId("confirm-box").getByText("取消").click();
  const member = practice.world.members.find("demo88");
  // This also narrows the type for `recordsOf`, which needs a member.
  if (!member) throw new Error("No member");
  expect(practice.world.part(Deposits).recordsOf(member)).toHaveLength(1);

  // Another amount is plainly a new transfer and goes out without a question. The balance becomes
  // 9188.66 + 200 and the wallet 4700 - 200.
  await seen(page, "deposit-amount").fill("200");
  await seen(page, "submit").click();
  await expect(toast(page)).toHaveText("划转成功");
  await expect(page.getByText("9388.66").last()).toBeVisible();
  await page.getByText("VIPPay余额").click();
  await expect(page.getByText("4500.00")).toBeVisible();
});

test("an amount typed before the channels are known is converted once they are", async ({
  page,
  server,
}) => {
  await openWallet(page, server);
  await choose(page, "在线支付(台币)");
  // The channels come 700 milliseconds late, so the amount is typed while the form doesn't know
  // them yet.
  await server.control({ paths: { "recharge/getPayChannelList": { delay: 700 } } });
  await choose(page, "台幣網銀");
  await seen(page, "deposit-amount").fill("1000");
  await expect(page.getByText("银行编码")).toBeVisible();
  // 1000 at a rate of 4.5 is 222.22 on the screen.
  await expect(page.getByText("222.22").last()).toBeVisible();
  await page.getByPlaceholder("请输入银行编码").fill("812");
  await page.getByPlaceholder("请输入银行卡号").fill("123456");
  await Promise.all([page.waitForEvent("popup"), seen(page, "submit").click()]);
  // The order carries more decimals than are shown, and the bank's code and the card number are
  // joined by a hyphen in the remark.
  expect(await sentTo(server, "onlineByPayChannel")).toMatchObject([
    { amount: "222.22222222", memberRemark: "支付银行卡信息：812-123456" },
  ]);
});

test("the rate beside an amount is the one that it was reckoned by", async ({ page, server }) => {
  await openWallet(page, server);
  // The wallet has to be drawn with the old rate of 4.5 before the new one is set.
  await expect(page.getByText("银行转账(台币)")).toBeVisible();
  await server.control({
    serviceConfig: { twd_cny_exchange_rate_recharge: "5" },
    paths: { "sysparam/list": { delay: 2000 } },
  });
  // Made before the press that causes the request, so that the response can't slip by. It is
  // awaited only after an amount was typed.
  const told = page.waitForResponse(/sysparam\/list/);
  await choose(page, "银行转账(台币)");
  const rate = page.getByText("参考汇率").filter({ visible: true });
  // 900 at the old rate of 4.5 is 200. The new rate arrives afterwards, but the line beside the
  // amount must go on naming 4.5, by which the 200 was found.
  await seen(page, "deposit-amount").fill("900");
  await told;
  await expect(page.getByText("200.00").last()).toBeVisible();
  await expect(rate).toContainText("4.5");
  // A new amount is reckoned by the new rate: 1000 at 5 is 200 again. Only the rate beside it
  // tells the two apart.
  await seen(page, "deposit-amount").fill("1000");
  await expect(page.getByText("200.00").last()).toBeVisible();
  await expect(rate).toContainText("≈ 5");
});

test("a channel of certain amounts takes no other that was typed before", async ({
  page,
  server,
}) => {
  // The channel takes the amounts in `payFixedAmount` and nothing between them.
  const channel = { payChannelId: 1, payChannelName: "固定金额", payAmountType: 2 };
  await openWallet(page, server);
  await server.control({
    paths: {
      "recharge/getPayChannelList": {
        delay: 700,
        code: 12200,
        data: [{ ...channel, payFixedAmount: "100,200" }],
      },
    },
  });
  await choose(page, "GOPay");
  // 150 is typed before the channel arrives and is neither 100 nor 200. The field has to be
  // emptied, or an amount the channel refuses would be sent.
  await seen(page, "deposit-amount").fill("150");
  await expect(page.getByText("固定金额")).toBeVisible();
  await expect(seen(page, "deposit-amount")).toHaveValue("");
});

test("on the page with tiles, every order asks first, and another may follow", async ({
  page,
  server,
}) => {
  await openWallet(page, server, { wallet: "default2" });
  await page.getByText("泰铢").filter({ visible: true }).first().click();
  await seen(page, "deposit-amount").fill("4900");
  // Its tile is chosen already.
  await page.getByText("泰铢").filter({ visible: true }).first().click();
  await chooseCard(page, "Example Bank");
  await fillInDepositor(page);
  await seen(page, "submit").click();
  // The page asks before it orders. After a no, nothing has been sent, which the count in the
  // first round below confirms.
  await page.getByTestId("confirm-box").getByText("取消").click();
  const order = { amount: "1000", dueBankId: 5 };
  // The first round expects one order and the second two. Card and name aren't filled in again, so
  // the page has to keep them from one order to the next, while the amount is typed each time.
  for (const orders of [[order], [order, order]]) {
    await seen(page, "deposit-amount").fill("4900");
    await seen(page, "submit").click();
    await page.getByText("已完成充值").click();
    await expect(seen(page, "order-amount")).toHaveText("1000.00");
    expect(await sentTo(server, "recharge/bankTransfer")).toMatchObject(orders);
    await seen(page, "progress-done").click();
  }
  // The next one goes by the rate of the day.
  await expect(seen(page, "deposit-amount")).toHaveValue("");
  // The rate changes from 4.9 to 5 and is taken up when the member returns, now that no amount
  // stands in the field.
  await server.control({ serviceConfig: { thb_cny_exchange_rate_recharge: "5" } });
  await leaveAndReturn(page);
  await expect(page.getByText("参考汇率").filter({ visible: true })).toContainText("≈ 5泰铢");

  await choose(page, "扫码转账");
  // The second account is chosen, so an order for the first one would show that the choice was
  // lost.
  await page.getByTestId("scan-account").nth(1).click();
  await expectScanOrder(page, server, { dueScAccountId: 12 });
});

test("a transfer that was paid as the login ended is ordered for the card it went to", async ({
  page,
  server,
}) => {
  const { app_config } = sideMenu({
    label: "提款",
    navigate: "Wallet",
    query: { type: "withdrawal" },
  });
  // The side menu has a template of its own. It is spread here, so that the tiles are added
  // without losing the menu.
  const template = { ...app_config.template, wallet: "default2" };
  await server.control({ config: { app_config: { ...app_config, template } } });
  await openLoggedIn(page);
  await openFromSideMenu(page, "提款");
  // The menu entry leads to withdrawing money, and the deposit form is opened from there.
  await seen(page, "wallet-recharge").click();
  await seen(page, "deposit-amount").fill("600");
  await fillInDepositor(page);
  await chooseCard(page, "中国建设银行");
  // The form is filled in completely before the login ends. After logging in again it is sent as
  // it stands, so card, name and amount all have to be kept.
  await server.control({ expireTokens: true });
  await leaveAndReturn(page);
  await logIn(page, "demo88", "demo1234");
  await seen(page, "submit").click();
  await page.getByText("已完成充值").click();
  // Nothing on the screen is awaited after the last press, so the requests are looked at
  // repeatedly until the order has arrived.
  await expect
    .poll(() => sentTo(server, "recharge/bankTransfer"))
    .toMatchObject([{ amount: "600", dueBankId: 2, depositorName: "王小明" }]);
});

test("no other account takes the place of one that has gone, and another coin has its own address and rate", async ({
  page,
  server,
}) => {
  await openWallet(page, server, { wallet: "default2" });
  await seen(page, "deposit-amount").fill("600");
  await fillInDepositor(page);
  await expect(page.getByText("练习站财务").filter({ visible: true })).toBeVisible();
  // What the transfer must carry can be marked, though a drag here turns the page.
  await page.getByText("6222020200112345678").filter({ visible: true }).dblclick();
  // The double press has to select the whole number. A page that turned the press into a swipe
  // would leave the selection empty.
  expect(await page.evaluate(() => String(getSelection()))).toBe("6222020200112345678");
  // These answers come into force with the refusal below. The card keeps its id, so comparing ids
  // alone would take it for the one that was paid.
  const data = {
    // With another number it is another card.
    dueBankcard: receivingCards.map((card) =>
      card.dueBankcardId === 1 ? { ...card, cardNo: "6222020200100000000" } : card,
    ),
    dueVcAccount: coinAccounts,
  };
  await server.control({
    paths: {
      "recharge/bankTransfer": { code: 500, msg: "收款卡已停用", times: 1 },
      "recharge/mergeData": { code: 12200, data },
    },
  });
  await seen(page, "submit").click();
  await page.getByText("已完成充值").click();
  await expect(seen(page, "receiver-gone")).toContainText("已停用");
  // Only the account is in doubt, and the amount stays as the member typed it.
  await expect(seen(page, "deposit-amount")).toHaveValue("600");
  // Nor after a look at another way to pay.
  await choose(page, "虚拟币");
  await page.getByText("银行转账", { exact: true }).first().click();
  await seen(page, "deposit-amount").fill("600");
  // A visit to the coins and back must not quietly fill the gap with another card. The order is
  // held up until the member chooses one.
  await seen(page, "submit").click();
  await expect(toast(page)).toHaveText("请重新选择收款账户");
  await seen(page, "depositor-name").fill("王小明");
  await chooseCard(page, "中国建设银行");
  await expect(page.getByTestId("receiver-gone")).toHaveCount(0);
  await expect(seen(page, "depositor-name")).toHaveValue("王小明");

  await choose(page, "虚拟币");
  await seen(page, "coin-address").fill("TMyOwnAddress");
  await page.getByText("选择其他虚拟币通道").click();
  await page.getByText("ETH(ERC20)").click();
  // An address belongs to one kind of coin, so choosing another coin empties the field.
  await expect(seen(page, "coin-address")).toHaveValue("");
  // A look at another way to pay changes no address.
  await choose(page, "银行转账");
  await choose(page, "虚拟币");
  await seen(page, "deposit-amount").fill("0.1");
  // The blank within the address is taken out before it is sent, as the order below shows.
  await seen(page, "coin-address").fill("0xMyOwn Address");
  await seen(page, "submit").click();
  await expect(page.getByText("0xPracticeAddressOfThisSite00000000002")).toBeVisible();
  // This coin is shown with eight decimals, where the other one has two. At 18500 yuan each, 0.1
  // of it is the 1850.00 of the order.
  await expect(page.getByText("0.10000000 ETH")).toBeVisible();
  await seen(page, "submit").click();
  await expect(seen(page, "order-amount")).toHaveText("1850.00");
  expect(await sentTo(server, "recharge/vcTransfer")).toMatchObject([
    { amount: "1850.00", dueVcAccountId: 22, depositorAddress: "0xMyOwnAddress" },
  ]);
});

test("the card that was paid is ordered, also after a look elsewhere", async ({ page, server }) => {
  // The page's clock has to be under control from the start, because the test lets most of an hour
  // and then more than an hour go by.
  await page.clock.install();
  await openWallet(page, server);
  await choose(page, "银行转账");
  await chooseCard(page, "中国建设银行");
  const shown = (number: string) => page.getByText(number).filter({ visible: true });
  await expect(shown("6217000010087654321")).toBeVisible();
  // Takes the whole way from the home to the form, so the card that appears comes from what the
  // app remembered and not from a screen left open.
  const comeBack = async () => {
    await page.getByTestId("entry-wallet").first().click();
    await choose(page, "银行转账");
  };
  await back(page);
  await back(page);
  // Fifty minutes later the chosen card must still be the one that is ordered, as the member may
  // have paid it in the meantime.
  await page.clock.fastForward("50:00");
  await comeBack();
  await seen(page, "deposit-amount").fill("600");
  // This press leads on to the page for the depositor, and a later one to the card.
  await seen(page, "submit").click();
  await fillInDepositor(page);
  await seen(page, "submit").click();
  await page.getByText("入款资料").waitFor();
  await seen(page, "submit").click();
  await expect(seen(page, "order-amount")).toHaveText("600.00");
  expect(await sentTo(server, "recharge/bankTransfer")).toMatchObject([{ dueBankId: 2 }]);

  // Hours later it is another payment.
  await seen(page, "progress-done").click();
  await back(page);
  // Another 61 minutes have passed and the order is complete. The choice is forgotten and the
  // first card is offered again.
  await page.clock.fastForward("01:01:00");
  await comeBack();
  await expect(shown("6222020200112345678")).toBeVisible();
});

test("codes and coins that were paid are ordered after another visit to the wallet", async ({
  page,
  server,
}) => {
  // On the page with tiles each way keeps a choice of its own. The second code and the second coin
  // are chosen, then the wallet is left without an order.
  await openWallet(page, server, { wallet: "default2" });
  await choose(page, "扫码转账");
  await page.getByTestId("scan-account").nth(1).click();
  await choose(page, "虚拟币");
  await page.getByText("选择其他虚拟币通道").click();
  await page.getByText("ETH(ERC20)").click();
  await back(page);
  await page.getByTestId("entry-wallet").first().click();

  await choose(page, "扫码转账");
  // Account 12 is the second code, so the choice has outlasted the visit to the home.
  await expectScanOrder(page, server, { dueScAccountId: 12 });
  await seen(page, "progress-done").click();

  await goToPayCoins(page, "0.1");
  // The amount is in the coin that was chosen before leaving, although nothing was chosen again.
  await expect(page.getByText("0.10000000 ETH")).toBeVisible();
});
