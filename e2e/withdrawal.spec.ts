/*
 * Goes through withdrawals as a member does, from the side menu to the finished order, while the
 * practice server changes what holds: limits, fees, turnover, approvals, lost or slow answers.
 * `server.control` sets these rules, and a path set to null answers as usual again.
 * `practice.world` reaches the same accounts directly, so a card can come or go without the app
 * being told. The tests look at the screen and, through `sentTo`, at the orders that reached the
 * server. A rule has to be set before the step that makes the app load, or the app gets the old
 * one.
 */
import type { Page } from "@playwright/test";
import { PayoutAccounts } from "../server/world/payoutAccounts";
import {
  type Control,
  expect,
  leaveAndReturn,
  networkNoticeGone,
  openHome,
  openLoggedIn,
  sentTo,
  test,
  typeInto,
} from "./app";
import { expectMember, logIn } from "./entry";
import { openFromHeader, openFromSideMenu, sideMenu } from "./sideMenu";
import { confirmWith } from "./tradePassword";

const toBank = {
  label: "提现到卡",
  navigate: "Withdrawal",
  query: { code: "2", name: "银行卡" },
};

/**
 * `orders` is spread last, so a test that needs more menu entries passes a `config` of its own in
 * place of the one with `toBank` alone. All of it is set before the login, for the menu is part of
 * the configuration.
 */
async function open(page: Page, server: Control, account: string, orders: object = {}) {
  await server.control({ config: sideMenu(toBank), ...orders });
  await openLoggedIn(page, account);
  await openFromSideMenu(page, toBank.label);
}

const toast = (page: Page) => page.getByTestId("toast").last();
/**
 * Screens beneath the open one can stay in the page, so a button has to be visible to be meant.
 * `submit` expects a single one; `back` takes the last.
 */
const submit = (page: Page) => page.getByTestId("submit").filter({ visible: true });
const back = (page: Page) => page.getByTestId("back").filter({ visible: true }).last().click();

test("a new member sets a trade password, binds a card and withdraws once", async ({
  page,
  server,
  practice,
}) => {
  const agent = practice.world.members.find("agent66");
  const before = agent?.cents ?? 0;
  await open(page, server, "agent66");
  await page.getByTestId("add-account").click();
  await page.getByTestId("confirm-box").getByText("设置密码").click();
  await page.getByTestId("newPassword").fill("12345");
  await page.getByTestId("confirm").click();
  await expect(toast(page)).toContainText("请输入6位纯数字的交易密码");
  // Who looks at what they have typed goes on typing.
  await typeInto(page.getByTestId("newPassword"), "012");
  // The digits after the eye go to whatever has the focus. Only if the field keeps it, with the
  // caret at its end, do 012 and 345 make the 012345 that is repeated below.
  await page.getByTestId("eye-newPassword").click();
  await page.keyboard.type("345");
  await page.getByTestId("repeated").fill("012345");
  // The server takes the password, but its answer is lost. The app can only say that it may hold;
  // that it does is shown when 012345 confirms the card further down.
  await server.control({ paths: { "wallet/setTradePw": { lost: true, times: 1 } } });
  await page.getByTestId("confirm").click();
  await expect(toast(page)).toContainText("新密码可能已经生效");
  await networkNoticeGone(page);
  await back(page);

  await page.getByTestId("add-account").click();
  await page.getByTestId("card-number").fill("6214 8301 5551 2345");
  await page.getByTestId("real-name").fill("周青山");
  await expect(page.getByTestId("choose-bank")).toContainText("招商银行");
  // Who sets the bank right, and then looks at the number again, binds the card to that one.
  await page.getByTestId("choose-bank").click();
  await page.getByText("中国银行", { exact: true }).click();
  await expect(page.getByTestId("choose-bank")).toContainText("中国银行");
  await page.getByTestId("card-number").click();
  await page.getByTestId("bind").click();
  await expect(toast(page)).toContainText("请输入开户支行");
  await page.getByTestId("branch").fill("深圳分行");
  // Nor is a card bound to the bank of the number before, once a late lookup has named its own.
  await page.getByTestId("card-number").fill("6222-0201-5551-2345");
  // Holds the bank lookup back until the app asks for the trade password, so that its answer comes
  // when the old bank could already be confirmed. The password box must then close and the bank of
  // the new number stand there.
  await page.route("**/outside/card?*", async (route) => {
    await page.getByTestId("trade-password").waitFor();
    await route.continue();
  });
  await page.getByTestId("bind").click();
  await expect(page.getByTestId("choose-bank")).toContainText("中国工商银行");
  await expect(page.getByTestId("trade-password")).toBeHidden();
  await page.unroute("**/outside/card?*");
  // With the first number back, the bank chosen by hand for it holds again, which the `bankCode`
  // sent below shows.
  await page.getByTestId("card-number").fill("6214 8301 5551 2345");
  // Slow and lost at once: the second of delay lets the waiting text be seen, and without an
  // answer the app still has to report the card as bound. It does so without a second request, for
  // the list below has one entry.
  await server.control({ paths: { "memberbankcard/bind": { lost: true, delay: 1000, times: 1 } } });
  await page.getByTestId("bind").click();
  await confirmWith(page, "012345");
  await expect(page.getByText("提交中")).toBeVisible();
  await expect(toast(page)).toContainText("银行卡绑定成功");
  expect(await sentTo(server, "memberbankcard/bind")).toMatchObject([{ bankCode: "BOC" }]);
  await networkNoticeGone(page);

  await expect(page.getByTestId("payee")).toContainText("6214 **** **** 2345");
  // Typed with a leading zero and a trailing point, the amount has to reach the server as 300.
  await page.getByTestId("amount").fill("0300.");
  await server.control({ paths: { "withdrawal/doit": { delay: 1000 } } });
  await submit(page).click();
  await confirmWith(page, "012345");
  // Nobody leaves, and never hears that it stands.
  await expect(page.getByText("提交中")).toBeVisible();
  await expect(page.getByTestId("order-amount")).toContainText("300");
  expect(await sentTo(server, "withdrawal/doit")).toMatchObject([{ withdrawalAmount: "300" }]);

  await back(page);
  await expect(page.getByText(`余额 ￥${(before - 30_000) / 100}`)).toBeVisible();
  // The form that has just been used refuses the same withdrawal again. A changed amount makes it
  // a new one, and the password is asked for.
  await submit(page).click();
  await expect(toast(page)).toContainText("已提交");
  await page.getByTestId("amount").fill("200");
  await submit(page).click();
  await expect(page.getByTestId("trade-password")).toBeVisible();
});

test("the chosen card is paid, and a direct recharge is one only after a yes", async ({
  page,
  server,
  practice,
}) => {
  const member = practice.world.members.find("demo88");
  const accounts = practice.world.part(PayoutAccounts);
  if (!member) throw new Error("No member");
  accounts.bindCard(member, { bankTypeId: 4, bankcardNo: "6217000010012349999" });
  accounts.bindCard(member, { bankTypeId: 8, bankcardNo: "6217000010012346666" });
  // Gives each extra card another last digit, so that the two runs of `withdraw` bind 7770 and
  // 7771 and not one number twice.
  let others = 0;
  // Waits for the range of the chosen card, such as 200-20000 or 100-50000, before anything is
  // typed; until it shows, the limits of the card before may still stand.
  const choose = async (card: string, range: string) => {
    await page.getByTestId("payee").click();
    await page.getByTestId("payee-choice").getByText(card).click();
    await expect(page.getByTestId("amount")).toHaveAttribute("placeholder", range);
  };
  const withdraw = async (answer: string) => {
    await choose("6666", "200-20000元");
    await page.getByTestId("amount").fill("300");
    // What the fee leaves of it, at 4.35.
    await expect(page.getByTestId("estimate")).toContainText("870.00");
    await choose("9999", "100-50000元");
    await expect(page.getByTestId("payee")).toContainText("中国建设银行");
    await page.getByTestId("mtzc").click();
    await page.getByTestId("confirm-box").getByText(answer, { exact: true }).click();
    await submit(page).click();
    // Another one that comes meanwhile, from elsewhere, takes nobody's place.
    accounts.bindCard(member, { bankTypeId: 4, bankcardNo: `621700001001234777${others++}` });
    // The password box is open while the app is left. On return the chosen card is still among the
    // accounts, so the box stays and takes the password, although the list has grown by one.
    await leaveAndReturn(page);
    await confirmWith(page, "123456");
    await expect(page.getByTestId("order-amount")).toContainText("300");
  };
  // The fee is a flat 100 here: of 300 it leaves 200, and 200 times 4.35 is the 870.00 that the
  // estimate shows.
  await open(page, server, "demo88", {
    serviceConfig: { member_bind_many_cards_count: 9 },
    withdrawalRules: { fee: { feeType: 1, feeValue: 100 } },
  });
  await withdraw("取消");
  // Opened again, the form no longer says that its withdrawal has been submitted.
  await openFromHeader(page, toBank.label);
  await expect(page.getByText("今日剩余提款次数：9/10")).toBeVisible();
  await expect(submit(page)).toHaveText("提交申请");
  await withdraw("确认");
  // The card ending in 9999 stands second in the list. Its id has to be in both orders, and only
  // the one answered with 确认 carries `isMtzc`.
  const chosen = accounts.of(member).cards[1]?.bankcardId;
  const orders = await sentTo(server, "withdrawal/doit");
  expect(orders.map((order) => [order.withdrawalAccId, order.isMtzc])).toEqual([
    [chosen, undefined],
    [chosen, "1"],
  ]);

  // Who binds another card on the way wants the money there, and none in the one before meanwhile.
  await back(page);
  await expect(page.getByTestId("payee")).toContainText("9999");
  await page.getByTestId("payee").click();
  await page.getByText("使用新卡提现").click();
  await page.getByTestId("card-number").waitFor();
  // Bound behind the form's back, so the withdrawal can only learn of it by loading the list on
  // return. The delay leaves 1.5 seconds in which the old card must not be payable.
  accounts.bindCard(member, { bankTypeId: 4, bankcardNo: "6217000010012348888" });
  await server.control({ paths: { "memberbankcard/list": { delay: 1500 } } });
  await back(page);
  await expect(page.getByTestId("card-number")).toBeHidden();
  await expect(submit(page)).toBeHidden();
  await expect(page.getByTestId("payee")).toContainText("8888");

  // Nobody confirms another card than the one that they were shown.
  await page.getByTestId("amount").fill("200");
  await submit(page).click();
  await expect(page.getByTestId("trade-password")).toBeVisible();
  // The last card is the one ending in 8888, which the form shows as payee. Once the return finds
  // it gone, the box must close instead of taking a password for some other card.
  accounts.unbind(member, { bankcardId: accounts.of(member).cards.at(-1)?.bankcardId });
  await leaveAndReturn(page);
  await expect(page.getByTestId("trade-password")).toBeHidden();
  await expect(page.getByTestId("payee")).not.toContainText("8888");

  // Nor is anybody refused again and again for one that another phone has given up.
  await choose("9999", "100-20000元");
  // This time the app is not left, so it learns nothing and still asks for the password. The
  // failed order has to make it drop the card, or the same order would fail each time.
  accounts.unbind(member, { bankcardId: chosen });
  await submit(page).click();
  await confirmWith(page, "123456");
  await expect(toast(page)).toContainText("请选择收款银行卡");
  await expect(page.getByTestId("payee")).not.toContainText("9999");

  // Nor is a direct recharge paid out once the operator offers none any more.
  await submit(page).click();
  await expect(page.getByTestId("trade-password")).toBeVisible();
  await server.control({ serviceConfig: { is_open_mtzc: "0" } });
  await leaveAndReturn(page);
  await expect(page.getByTestId("trade-password")).toBeHidden();
  await submit(page).click();
  await expect(toast(page)).toContainText("免提直充已关闭");
});

test("what stops a withdrawal, what it costs, and one whose answer is lost", async ({
  page,
  server,
}) => {
  await open(page, server, "demo88", {
    withdrawalRules: {
      fee: { feeType: 2, feeValue: 1.5, lowerLimit: 20, upperLimit: 50 },
      turnover: 100_000,
    },
  });
  // 1.5 percent of 1000 is 15, which the lower limit raises to 20. Of 2000 it is 30, within both
  // limits, and of 8000 it is 120, which the upper limit cuts to 50.
  await page.getByTestId("amount").fill("1000");
  await expect(page.getByTestId("fee")).toContainText("￥20");
  await page.getByTestId("amount").fill("2000");
  await expect(page.getByTestId("fee")).toContainText("￥30");
  await page.getByTestId("amount").fill("8000");
  await expect(page.getByTestId("fee")).toContainText("￥50");
  await submit(page).click();
  await expect(toast(page)).toContainText("打码量不足");

  // Who comes back to the app sees what holds now.
  await server.control({
    withdrawalRules: { turnover: 0, fee: { feeType: 1, feeValue: 7 } },
    paths: { "withdrawal/getDrawFeeStrategy": { delay: 1500 } },
  });
  // The slow fee answer shows the time between: while it is awaited there is no button to submit
  // with, so nothing goes out at the old fee.
  await leaveAndReturn(page);
  await expect(submit(page)).toBeHidden();
  await expect(page.getByTestId("fee")).toContainText("￥7");
  await page.getByTestId("amount").fill("1000");
  await submit(page).click();
  await expect(page.getByTestId("trade-password")).toBeVisible();
  // Nobody confirms another fee than the one that they were shown.
  await server.control({
    withdrawalRules: { fee: { feeType: 1, feeValue: 9 } },
    paths: { "withdrawal/getDrawFeeStrategy": null },
  });
  await leaveAndReturn(page);
  await expect(page.getByTestId("trade-password")).toBeHidden();
  await expect(page.getByTestId("fee")).toContainText("￥9");

  // Nor anything that can't be loaded.
  await submit(page).click();
  await expect(page.getByTestId("trade-password")).toBeVisible();
  await server.control({
    paths: { "withdrawal/getDrawFeeStrategy": { code: 500, msg: "系统繁忙" } },
  });
  await leaveAndReturn(page);
  await expect(page.getByTestId("trade-password")).toBeHidden();
  await server.control({
    withdrawalRules: { fee: { feeType: 1, feeValue: 9, drawNum: 1 } },
    paths: { "withdrawal/getDrawFeeStrategy": null },
  });
  await page.getByTestId("retry").click();
  await expect(page.getByTestId("fee")).toContainText("本次提款免手续费");
  await submit(page).click();
  await confirmWith(page, "654321");
  await expect(toast(page)).toContainText("交易密码错误");

  // Booked, but the answer is lost. The wrong password before this was a request of its own, which
  // is why two are counted at the end.
  await server.control({ paths: { "withdrawal/doit": { lost: true, times: 1 } } });
  await submit(page).click();
  await confirmWith(page, "123456");
  await expect(page.getByText("结果未知", { exact: false }).first()).toBeVisible();
  // The first try was booked after all.
  await expect(page.getByText("余额 ￥7888.66")).toBeVisible();
  await networkNoticeGone(page);
  // It was the free one.
  await submit(page).click();
  await expect(toast(page)).toContainText("手续费有变动");
  await expect(page.getByTestId("fee")).toContainText("￥9");

  // Asked before the trade password.
  await submit(page).click();
  const question = page.getByTestId("confirm-box");
  await expect(question).toContainText("结果未知");
  await question.getByText("取消", { exact: true }).click();
  await expect(question).toBeHidden();
  expect(await sentTo(server, "withdrawal/doit")).toHaveLength(2);
});

test("a phone whose store is slow still knows after a new start what had no answer", async ({
  page,
  server,
}) => {
  // Makes one kind of entry slow: reading a key with OPENORDERS gives a promise that is kept after
  // 2 seconds, while other keys answer as before. The script runs anew at each load, and
  // `hasAnswered` is missing again until such an entry has been read there.
  await page.addInitScript(() => {
    const read = Storage.prototype.getItem;
    Storage.prototype.getItem = function (key) {
      const held = read.call(this, key);
      if (!key.includes("OPENORDERS")) return held;
      const answered = new Promise((answer) => setTimeout(answer, 2000, held));
      answered.then(() => Object.assign(window, { hasAnswered: true }));
      return answered as never;
    };
  });
  const withdraw = async () => {
    await page.getByTestId("amount").fill("300");
    await page.waitForFunction(() => "hasAnswered" in window);
    await submit(page).click();
  };
  await open(page, server, "demo88", { paths: { "withdrawal/doit": { lost: true, times: 1 } } });
  await withdraw();
  await confirmWith(page, "123456");
  await expect(page.getByText("结果未知", { exact: false }).first()).toBeVisible();

  // A fresh load empties the app's memory, so the open order has to be read from the slow store
  // again.
  await page.goto("/");
  await openFromSideMenu(page, toBank.label);
  await withdraw();
  await expect(page.getByTestId("confirm-box")).toContainText("可能已经成功");
  expect(await sentTo(server, "withdrawal/doit")).toHaveLength(1);
});

test("a balance that nobody has told is no 0: it refuses nothing, and is asked for on return", async ({
  page,
  server,
}) => {
  // The answer succeeds but holds no balance. It is set before the login, so the app gets no
  // figure until the rule is lifted below.
  await server.control({
    config: sideMenu(toBank),
    paths: { "wallet/getBalance": { code: 12200, data: {} } },
  });
  await openHome(page);
  await page.getByTestId("tab-My").click();
  await page.getByTestId("log-in").click();
  await logIn(page, "demo88", "demo1234");
  await expectMember(page);
  await openFromSideMenu(page, toBank.label);
  await expect(page.getByText("余额 ￥--")).toBeVisible();
  await page.getByTestId("amount").fill("300");
  await submit(page).click();
  await confirmWith(page, "123456");
  await expect(page.getByTestId("order-amount")).toContainText("300");
  await back(page);
  await server.control({ paths: { "wallet/getBalance": null } });
  await back(page);
  await page.getByTestId("tab-My").click();
  // The rule was lifted before the way back, so this figure was fetched on return, with the 300
  // already taken off.
  await expect(page.getByTestId("balance").filter({ visible: true })).toHaveText("8588.66");
});

test("what can't be loaded again offers the retry, and what was typed stays", async ({
  page,
  server,
}) => {
  const cards = { label: "银行卡管理", navigate: "Bankcard", query: toBank.query };
  const list = (rule: object | null) => server.control({ paths: { "memberbankcard/list": rule } });
  const retry = page.getByTestId("retry").filter({ visible: true });
  const none = page.getByText("您还未添加银行卡").filter({ visible: true });
  await open(page, server, "demo88", { config: sideMenu(toBank, cards) });
  await page.getByTestId("amount").fill("300");
  await openFromHeader(page, cards.label);
  await expect(page.getByTestId("cards-left")).toBeVisible();
  // Set before going back, for the form loads the cards again when it is returned to. The first
  // retry fails too and must offer another; the second works, with the typed 300 still there.
  await list({ code: 500, msg: "系统繁忙" });
  await back(page);
  await retry.click();
  await list(null);
  await retry.click();
  await expect(page.getByTestId("amount")).toHaveValue("300");

  // Whoever has bound the first card must not read that there is none.
  await list({ code: 12200, data: [] });
  await openFromHeader(page, cards.label);
  await expect(none).toBeVisible();
  await page.getByTestId("add-account").click();
  // Three seconds in which the earlier empty answer must not stand as the truth, then a failure,
  // without which no retry would appear.
  await list({ delay: 3000, code: 500, msg: "系统繁忙" });
  await back(page);
  await expect(page.getByTestId("loading-view").filter({ visible: true })).toBeVisible();
  await expect(none).toHaveCount(0);
  await list(null);
  await retry.click();
  await expect(page.getByTestId("cards-left")).toBeVisible();
});

test("who has staked enough meanwhile is not told that turnover is missing", async ({
  page,
  server,
}) => {
  const cards = { label: "银行卡管理", navigate: "Bankcard", query: toBank.query };
  const config = sideMenu(toBank, cards);
  await open(page, server, "demo88", { config, withdrawalRules: { turnover: 100_000 } });
  // Matches only a figure that does not begin with 0, so a turnover of 0 counts as nothing
  // missing.
  const missing = page.getByText(/打码量：[1-9]/).filter({ visible: true });
  await expect(missing).toBeVisible();
  await page.getByTestId("amount").fill("300");
  // Bets are settled also while the form stands open.
  await server.control({ withdrawalRules: { turnover: 50_000 } });
  // Counts the loads of the card list, to show that a refused press brings the new turnover
  // without loading the whole form again.
  const asked = async () => (await sentTo(server, "memberbankcard/list")).length;
  const before = await asked();
  await submit(page).click();
  await expect(toast(page)).toContainText("打码量不足");
  await expect(missing).toContainText("打码量：50000");
  // The form stood there all the while.
  expect(await asked()).toBe(before);
  await openFromHeader(page, cards.label);
  await expect(page.getByTestId("cards-left")).toBeVisible();
  await server.control({
    withdrawalRules: { turnover: 0 },
    paths: { "memberuser/getMemberDama": { delay: 2000 } },
  });
  await back(page);
  await expect(page.getByTestId("loading-view").filter({ visible: true })).toBeVisible();
  await expect(missing).toHaveCount(0);
  await expect(page.getByTestId("amount")).toHaveValue("300");
  // Nor is an amount refused for ever that the operator has allowed meanwhile.
  await page.getByTestId("amount").fill("50");
  await server.control({ withdrawalRules: { limits: { min: 10, minBank: 10 } } });
  // Still judged by the old lower limit of 100, 50 is refused; after that press the new limits
  // show, and the second passes with 10.
  await submit(page).click();
  await expect(toast(page)).toContainText("金额不能小于100");
  // Whoever has only mistyped goes on at once.
  await expect(submit(page)).toBeVisible();
  await expect(page.getByTestId("amount")).toHaveAttribute("placeholder", "10-50000元");
  await submit(page).click();
  await expect(page.getByTestId("trade-password")).toBeVisible();
});

test("no wallet is said to be missing that may just have been bound, nor to be in review once approved", async ({
  page,
  server,
  practice,
}) => {
  const wallet = { label: "钱包入口", navigate: "Wallet" };
  const list = "memberwithdrawalwallet/list";
  const none = page.getByText("暂无已绑定的提现钱包");
  const alipay = {
    label: "提现到支付宝",
    navigate: "Withdrawal",
    query: { code: "20", name: "支付宝" },
  };
  await server.control({ config: sideMenu(wallet, alipay) });
  await openLoggedIn(page);
  await openFromSideMenu(page, wallet.label);
  await page.getByTestId("wallet-withdrawal").click();
  await page.getByText("聚合钱包提现").click();
  await expect(none).toBeVisible();
  await page.getByText("绑定新的钱包").click();
  await page.getByText("GOPay", { exact: true }).filter({ visible: true }).click();
  await expect(page.getByTestId("bind")).toBeVisible();

  await server.control({ paths: { [list]: { code: 500, msg: "系统繁忙" } } });
  await back(page);
  const retry = page.getByTestId("retry").filter({ visible: true });
  await expect(retry).toBeVisible();
  await expect(none).toHaveCount(0);
  await server.control({ paths: { [list]: null } });
  await retry.click();
  await expect(none).toBeVisible();

  const member = practice.world.members.find("demo88");
  if (!member) throw new Error("No member");
  const accounts = practice.world.part(PayoutAccounts);
  await page.getByText("GOPay", { exact: true }).filter({ visible: true }).click();
  await expect(page.getByTestId("bind")).toBeVisible();
  // Both are bound while the binding screen is open, and the list must show them on return. GO88
  // is picked below because it is the second: a form that just took the first would show GO77.
  accounts.bindWallet(member, { walletType: 40, receiveAddress: "GO77654321" });
  accounts.bindWallet(member, { walletType: 40, receiveAddress: "GO88123456" });
  await back(page);
  const inReview = page.getByText("审核中", { exact: true }).filter({ visible: true });
  await expect(inReview).toHaveCount(2);
  await server.control({ approveWallets: true });
  await page.getByText("GO88 **** **** 3456").filter({ visible: true }).click();
  await expect(submit(page)).toBeVisible();
  await expect(page.getByTestId("payee")).toContainText("GO88");

  accounts.bindWallet(member, { walletType: 20, receiveAddress: "demo88@mail.com" });
  await openFromHeader(page, alipay.label);
  await page.getByTestId("amount").fill("300");
  await submit(page).click();
  await expect(toast(page)).toContainText("该提现钱包正在审核中");
  // Nothing is reopened after the approval, so the next press has to find out by itself that the
  // wallet is no longer in review.
  await server.control({ approveWallets: true });
  await submit(page).click();
  await confirmWith(page, "123456");
  await expect(page.getByTestId("order-amount")).toContainText("300");

  accounts.bindWallet(member, { walletType: 20, receiveAddress: "second@mail.com" });
  await back(page);
  await page.getByTestId("payee").click();
  await server.control({ approveWallets: true });
  await page.getByTestId("payee-choice").getByText("seco", { exact: false }).click();
  await expect(page.getByTestId("payee")).toContainText("seco");
  await expect(page.getByText("请选择审核通过的取款钱包")).toHaveCount(0);
  await submit(page).click();
  await expect(page.getByTestId("trade-password")).toBeVisible();
});

test("who has just bound a new wallet orders nothing for the old one", async ({
  page,
  server,
  practice,
}) => {
  const toWallet = {
    label: "提现到虚拟币",
    navigate: "Withdrawal",
    query: { code: "10", name: "虚拟币" },
  };
  await server.control({ config: sideMenu(toWallet) });
  await openLoggedIn(page);
  await openFromSideMenu(page, toWallet.label);
  const payee = page.getByTestId("payee");
  await expect(payee).toContainText("TQn9");
  await page.getByTestId("amount").fill("300");
  await payee.click();
  await page.getByText("使用新虚拟币钱包提现").click();
  await page.getByTestId("address").fill("TJRabPrwbZy45sbavfcjinPJC18kjpRTv8");
  await page.getByTestId("choose-network").click();
  await page.getByText("TRC20").last().click();
  await page.getByText("确认", { exact: true }).click();
  await page.getByTestId("bind").click();
  await confirmWith(page, "123456");
  await expect(payee).toContainText("TJRa");
  // The form now names the new wallet, so it has to refuse while that one is in review, and not
  // fall back on the old.
  await submit(page).click();
  await expect(toast(page)).toContainText("该提现钱包正在审核中");
  await expect(page.getByTestId("trade-password")).toHaveCount(0);

  await server.control({ approveWallets: true });
  await submit(page).click();
  await confirmWith(page, "123456");
  await expect(page.getByTestId("order-amount")).toContainText("300");
  const member = practice.world.members.find("demo88");
  const wallets = member && practice.world.part(PayoutAccounts).of(member).wallets;
  // The newest wallet is the last in the list; its id in the only order shows that nothing went to
  // the old one.
  expect(await sentTo(server, "withdrawal/doit")).toMatchObject([
    { withdrawalAccId: wallets?.at(-1)?.withdrawalWalletId },
  ]);
});
