/*
 * Plays the trading hall through a browser, as buyer and as seller, and checks what is shown, what
 * was sent and what the balance became. Each test calls `open` to set the menu, log in and enter
 * the hall; some prepare accounts before that. The other party's moves, the passing of time and
 * failing answers are then set through `server.control`, and the page learns of them by a refresh,
 * a return to the app, a change of tab or its own timer. Balances are read straight from the
 * practice world, in cents. Counts from `sentTo` show that hurried or repeated presses send one
 * request.
 */
import type { Locator, Page } from "@playwright/test";
import { PayoutAccounts } from "../server/world/payoutAccounts";
import {
  type Control,
  expect,
  leaveAndReturn,
  networkNoticeGone,
  openLoggedIn,
  sentTo,
  test,
  toNoon,
} from "./app";
import { logIn } from "./entry";
import { openFromHeader, openFromSideMenu, sideMenu } from "./sideMenu";
import { confirmWith } from "./tradePassword";

const buying = { label: "挂单购买", navigate: "PendView" };
/**
 * Leads to the same screen as `buying`; the query key alone makes it open on the selling side.
 */
const selling = { label: "挂单出售", navigate: "PendView", query: { key: "sell" } };

/**
 * Spread into other wallets with another `walletType`. The number is the same code that stands in
 * the test ids, so 20 belongs to `method-20`.
 */
const alipay = {
  walletType: 20,
  receiveAddress: "demo88@mail.com",
  receiveAddressQrcode: "/receipt/qrcode11.png",
};

/**
 * The menu has to be set before the login, since the entry is pressed right after it. `orders` is
 * spread last, so a `config` in it would replace the menu.
 */
async function open(page: Page, server: Control, entry = buying, orders: object = {}) {
  await server.control({ config: sideMenu(buying, selling), ...orders });
  await openLoggedIn(page);
  await openFromSideMenu(page, entry.label);
}

/**
 * Several notices may stand at once, and the last one counts.
 */
const toast = (page: Page) => page.getByTestId("toast").last();
/**
 * More than one screen can be in the document at a time, so hidden copies are filtered out;
 * otherwise the locator could match two elements and fail.
 */
const status = (page: Page) => page.getByTestId("trade-status").filter({ visible: true });
/**
 * `hasText` matches part of the text, so a title must not also be contained in another visible
 * step.
 */
const step = (page: Page, title: string) =>
  page.getByTestId("trade-step").filter({ visible: true, hasText: title });
const refresh = (page: Page) => page.getByTestId("refresh-order").click();

/** Presses twice, as a hurried finger does: the second press meets whatever covers the button. */
async function pressTwice(button: Locator) {
  // A trial click waits until the button can be pressed, but doesn't press it. The forced double
  // click below skips those checks, so without this line it could land too early.
  await button.click({ trial: true });
  // With `force`, Playwright doesn't mind if something covers the button after the first press. An
  // ordinary second click would wait for the cover to go and so hide a double order.
  await button.dblclick({ force: true });
}

/** Answers the question on the screen with two quick presses. */
async function answer(page: Page, text: string) {
  // The newest box is the one that is answered. The exact text keeps "确认" from matching a longer
  // label such as "确认取消".
  const question = page.getByTestId("confirm-box").last();
  await pressTwice(question.getByText(text, { exact: true }));
}

/** Buys the second of the offers up to 350 yuan. */
async function buy(page: Page) {
  await page.getByTestId("filter-amount").click();
  await page.getByTestId("amount-max").fill("350");
  await page.getByTestId("filter-sheet").getByText("确定").click();
  const offer = page.getByTestId("offer").nth(1);
  // Waits until the filter has taken effect. A click before that could open an offer from the
  // unfiltered list.
  await expect(offer).toContainText("￥100.00");
  await offer.click();
  await answer(page, "确认");
  await expect(page.getByTestId("order-money")).toHaveText("100.00");
  await pressTwice(page.getByTestId("buy"));
  await answer(page, "确认");
}

async function sendVoucher(page: Page) {
  // The waiting starts before the click and is awaited after it; a listener that is added later
  // could miss the event.
  const chooser = page.waitForEvent("filechooser");
  await page.getByTestId("voucher-upload").click();
  await (await chooser).setFiles("assets/icon.png");
  // The picture must be shown before the answer, because confirming without one is refused with a
  // notice.
  await expect(page.getByTestId("voucher").last()).toBeVisible();
  await answer(page, "确认");
}

/**
 * Screens that were left open below may have a back button too, so the last visible one is
 * pressed.
 */
const back = (page: Page) => page.getByTestId("back").filter({ visible: true }).last().click();

test("a member buys: ordered once, paid, proven and told", async ({
  page,
  context,
  server,
  practice,
}) => {
  // Needed for reading the clipboard further down, where the copied account number is compared.
  await context.grantPermissions(["clipboard-read", "clipboard-write"]);
  // Read before anything is bought, as the base for the sum at the end.
  const before = practice.world.members.find("demo88")?.cents ?? 0;
  await open(page, server);
  await page.getByTestId("filter-methods").click();
  await page.getByTestId("filter-sheet").getByText("微信").click();
  await page.getByTestId("filter-sheet").getByText("确定").click();
  // Waiting for the second offer proves that the filtered list is there before the first one is
  // opened.
  await expect(page.getByTestId("offer").nth(1)).toContainText("￥700.00");
  await expect(page.getByTestId("offer").first()).toContainText("成交量 121");
  await page.getByTestId("offer").first().click();
  await answer(page, "确认");
  // This attempt is called off in the question, so it must add nothing to the request count below.
  await page.getByTestId("buy").click();
  await page.getByTestId("confirm-box").getByText("取消", { exact: true }).click();
  await pressTwice(page.getByTestId("buy"));
  await answer(page, "确认");
  await expect(status(page)).toContainText("订单接受中");
  await expect(page.getByText("订单接受后可查看").first()).toBeVisible();
  // One order is left from a cancelled attempt, a double press on the button and a double press on
  // the answer.
  expect(await sentTo(server, "recharge/rgdTransfer")).toHaveLength(1);

  // Moves the order on as the seller would. The open page doesn't show it until `refresh` asks
  // again.
  await server.control({ exchange: { step: "accept" } });
  await refresh(page);
  await expect(page.getByTestId("next-step")).toContainText("“我已打款,上传凭证”");
  await expect(page.getByText("孙明").first()).toBeVisible();
  const number = "6217000010008840044";
  await page.getByTestId("account-row").filter({ hasText: number }).click();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(number);

  // Receipt pictures fail from here on, so the viewer has to offer a retry and no saving. Once the
  // route is removed, a press on the failure message must load the picture.
  await page.route("**/receipt/**", (route) => route.abort());
  await page.getByTestId("page-tab-20").click();
  await page.getByTestId("show-code").click();
  await expect(page.getByTestId("picture-failed")).toBeVisible();
  await expect(page.getByTestId("save-picture")).toHaveCount(0);
  await page.unroute("**/receipt/**");
  await page.getByTestId("picture-failed").click();
  await expect(page.getByTestId("save-picture")).toBeVisible();
  await page.getByTestId("viewed-picture").click();
  await expect(page.getByTestId("picture-viewer")).toBeHidden();

  // Confirming without a picture brings a notice and leaves the question open: `sendVoucher` goes
  // on in it without pressing the step again.
  await step(page, "我已打款,上传凭证").click();
  await answer(page, "确认");
  await expect(toast(page)).toContainText("请上传凭证图片");
  await sendVoucher(page);

  await expect(page.getByTestId("next-step")).toContainText("“我已打款,通知卖家”");
  await expect(page.getByText("上传凭证（当前已上传1张）")).toBeVisible();
  expect(await sentTo(server, "submitPaymentVoucher")).toHaveLength(1);
  // With a voucher sent, the question warns against cancelling. "取消" here dismisses the question,
  // and the order goes on.
  await step(page, "取消订单").click();
  const question = page.getByTestId("confirm-box");
  await expect(question).toContainText("已支付成功，请勿取消订单！");
  await question.getByText("取消", { exact: true }).click();
  await page.getByTestId("add-voucher").click();
  // The second upload reaches the server, but its answer doesn't reach the page. The count must
  // still go from 1 to 2, which shows that the page asks for the true state instead of trusting
  // the failed answer.
  await server.control({ paths: { submitPaymentVoucher: { lost: true, times: 1 } } });
  await sendVoucher(page);
  await expect(page.getByText("上传凭证（当前已上传2张）")).toBeVisible();
  // It has arrived: nothing is left to be sent again.
  await expect(page.getByTestId("voucher-upload")).toHaveCount(0);
  await networkNoticeGone(page);
  // Opens the viewer at the second voucher. Both pictures are in it, so being in the viewport, and
  // not just present, tells which one is shown.
  await page.getByTestId("voucher").nth(1).click();
  await expect(page.getByTestId("viewed-picture").nth(1)).toBeInViewport();
  await page.getByTestId("viewed-picture").nth(1).click();
  await expect(page.getByTestId("picture-viewer")).toBeHidden();

  await pressTwice(step(page, "我已打款,通知卖家"));
  await answer(page, "确认");
  await expect(status(page)).toContainText("已打款,等待确认");
  expect(await sentTo(server, "wrgdwithdrawalrecord/alreadyPaymented")).toHaveLength(1);
  // This step asks no question, so the button itself has to hold off the second press. The order
  // falls back to "打款中", and the payment can be announced again.
  await pressTwice(step(page, "取消确认打款"));
  await expect(status(page)).toContainText("打款中");
  expect(await sentTo(server, "wrgdwithdrawalrecord/cancelAlreadyPaymented")).toHaveLength(1);
  await step(page, "我已打款,通知卖家").click();
  await answer(page, "确认");
  await expect(status(page)).toContainText("已打款,等待确认");

  await page.getByTestId("complain").click();
  // The message has brackets and commas of its own. The log puts reasons in brackets, so the exact
  // match below shows that the message isn't cut or split at them.
  await page.getByTestId("complaint-message").fill("已付款, 见[截图],请核对");
  await answer(page, "确认");
  await expect(page.getByText("申诉成功,您可在进度详情查看")).toBeVisible();
  await page.getByTestId("confirm-box").getByText("确定", { exact: true }).click();
  expect(await sentTo(server, "rgdFankuitousu")).toHaveLength(1);
  // Adds the other side's complaint, so the log holds two reasons: the member's own and the
  // seller's.
  await server.control({ exchange: { step: "complain" } });
  await page.getByTestId("open-log").click();
  const log = page.getByTestId("order-log");
  await expect(log.getByText("[付款了不给我上分！]", { exact: true })).toBeVisible();
  await expect(log.getByText("已付款, 见[截图],请核对", { exact: true })).toBeVisible();
  await expect(log.getByText("[收到款了,无法确认到账！]", { exact: true })).toBeVisible();
  await log.getByTestId("voucher").first().click();
  await expect(page.getByTestId("save-picture")).toBeVisible();
  // Listens before the press, as with the file chooser; awaiting it afterwards proves that a
  // download really began.
  const saved = page.waitForEvent("download");
  await page.getByTestId("save-picture").click();
  await saved;
  await page.getByTestId("viewed-picture").click();
  await expect(page.getByTestId("picture-viewer")).toBeHidden();
  await page.getByTestId("close-log").click();

  await server.control({ exchange: { step: "receive" } });
  await refresh(page);
  await expect(page.getByText("订单已完成，打款成功")).toBeVisible();
  await expect(page.getByTestId("trade-step")).toHaveCount(0);
  // 50_000 cents are 500.00 yuan, credited once, when the seller has confirmed the receipt.
  expect(practice.world.members.find("demo88")?.cents).toBe(before + 50_000);
});

test("a purchase that can't go on: refused, cancelled by the site, looked at again", async ({
  page,
  server,
}) => {
  await open(page, server);
  // Set after `open`, and for one request: the order is made, but the page doesn't hear so. `buy`
  // then ends in the records, where the order is found.
  await server.control({ paths: { "recharge/rgdTransfer": { lost: true, times: 1 } } });
  await buy(page);
  const record = page.getByTestId("money-record");
  await expect(record).toContainText("订单接受中");
  await networkNoticeGone(page);
  // The tab that is chosen again asks how far the order has come by now.
  await server.control({ exchange: { step: "accept" } });
  await page.getByTestId("page-tab-全部").click();
  await expect(record).toContainText("打款中");
  await back(page);
  // Whoever does not want it sent again stays where they are.
  await page.getByTestId("buy").click();
  // The answer is pressed twice as well, so the second press must not reach the buy button beneath
  // and raise the question anew.
  await answer(page, "取消");
  await expect(page.getByTestId("confirm-box")).toHaveCount(0);
  await page.getByTestId("buy").click();
  // Sending again makes no second purchase. The page points to the unfinished order that already
  // stands.
  await answer(page, "再次提交");
  await answer(page, "确认");
  await expect(page.getByText("订单1 : R70001")).toBeVisible();
  // `runFor` below needs the page's timers under the test's control, so the clock is installed
  // before the order is opened.
  await page.clock.install();
  await page.getByTestId("unfinished-order").click();
  await expect(status(page)).toContainText("打款中");

  // The member is away for the ten minutes, and comes back to the app.
  await page.getByTestId("page-tab-20").click();
  await page.getByTestId("show-code").click();
  await expect(page.getByTestId("picture-viewer")).toBeVisible();
  // What the page asks as they leave gets no answer.
  await server.control({
    clockShift: 11 * 60_000,
    paths: { "wrgdrechargerecord/getByOrderNo": { delay: 60_000, times: 1 } },
  });
  // Lets the page's own timer ask for the order, which uses up the one delayed answer. The return
  // must therefore ask afresh: whoever waited for the first answer would still see "打款中" after the
  // eleven minutes.
  await page.clock.runFor(10_000);
  await leaveAndReturn(page);
  await expect(status(page)).toContainText("已撤销");
  // The payment code closes by itself, so nobody pays for an order that has ended.
  await expect(page.getByTestId("picture-viewer")).toBeHidden();
  await expect(page.getByTestId("next-step")).toHaveText("您的订单已撤销");
  // Once the order is withdrawn, the accounts can't be copied and no step is left to press.
  await expect(page.getByText("收款姓名~").last()).toBeVisible();
  await expect(page.getByTestId("receiving-accounts").getByTestId("copy")).toHaveCount(0);
  await expect(page.getByTestId("trade-step")).toHaveCount(0);
});

test("a purchase that ends while it is being proven", async ({ page, server }) => {
  await open(page, server);
  // Installed before the order is made, so that the timer which asks for its state can be run
  // forward by ten seconds.
  await page.clock.install();
  await buy(page);
  await expect(status(page)).toContainText("订单接受中");
  await server.control({ exchange: { step: "accept" } });
  // The page hears of the seller by itself.
  await page.clock.runFor(10_000);
  await step(page, "我已打款,上传凭证").click();
  // The time runs out while the question for the voucher is open. Sending it then has to end on
  // the withdrawn order, with the upload gone.
  await server.control({ clockShift: 11 * 60_000 });
  await sendVoucher(page);
  await expect(status(page)).toContainText("已撤销");
  await expect(page.getByTestId("voucher-upload")).toHaveCount(0);
});

test("a member sells: one order, though its answer is lost, and paid out once", async ({
  page,
  server,
  practice,
}) => {
  // The same object is read again at the end, so its `cents` must be live, while `before` keeps
  // the number from the start.
  const member = practice.world.members.find("demo88");
  const before = member?.cents ?? 0;
  // Worked out once, so that both shifts of the clock, an hour before and an hour after midnight,
  // refer to the same night.
  const midnight = toNoon() + 12 * 3600_000;
  await open(page, server, selling, { clockShift: midnight - 3600_000 });
  await expect(page.getByTestId("method-2").getByTestId("method-on")).toBeVisible();
  await expect(page.getByTestId("method-20")).toContainText("无可用支付宝钱包");
  // More than the limit is cut down while typing: 60000 becomes 50000. The 1000 that follows
  // brings a bonus of 10.00.
  await page.getByTestId("amount").fill("60000");
  await expect(page.getByTestId("amount")).toHaveValue("50000");
  await page.getByTestId("amount").fill("1000");
  await expect(page.getByTestId("bonus")).toContainText("10.00");

  // The sale is made, but its answer is lost, so the page can say no more than that the result is
  // unknown.
  await server.control({ paths: { "withdrawal/doit": { lost: true, times: 1 } } });
  await pressTwice(page.getByTestId("sell"));
  await confirmWith(page, "123456");
  await expect(page.getByText("结果未知", { exact: false }).first()).toBeVisible();
  await networkNoticeGone(page);
  // The balance has fallen from 8888 by the 1000 sold, so the order does stand.
  await expect(page.getByTestId("balance")).toContainText("7888");
  // Another account that can be used by now makes no other order.
  if (member) practice.world.part(PayoutAccounts).bindWallet(member, alipay);
  await server.control({ approveWallets: true });
  await page.getByTestId("records").filter({ visible: true }).click();
  await expect(page.getByTestId("money-record")).toBeVisible();
  await back(page);
  await expect(page.getByTestId("method-20").getByTestId("method-on")).toBeVisible();
  // The alipay wallet is on by now, so this request would differ from the first. The warning must
  // come all the same, and "取消" keeps a second sale from being sent.
  await page.getByTestId("sell").click();
  await expect(page.getByTestId("confirm-box")).toContainText("可能已经成功");
  await answer(page, "取消");

  // Nobody confirms a fee that they were shown as struck.
  const setFee = async (fee: object) => {
    // The given fields are laid over a fee of type 1 and value 3. The return to the app then makes
    // the page read the rules again.
    await server.control({ withdrawalRules: { fee: { feeType: 1, feeValue: 3, ...fee } } });
    await leaveAndReturn(page);
  };
  await setFee({});
  await page.getByTestId("amount").fill("500");
  await expect(page.getByTestId("fee")).toContainText("3");
  await page.getByTestId("sell").click();
  await expect(page.getByTestId("trade-password")).toBeVisible();
  // The fee changes while the password is being asked for, so the panel has to close before
  // anything is confirmed on old terms.
  await setFee({ drawNum: 1 });
  await expect(page.getByTestId("trade-password")).toBeHidden();

  // Who binds another card on the way wants the money there.
  const bank = page.getByTestId("method-2");
  // The card is bound in the world while the binding screen is open. Coming back must choose it:
  // its number ends in 8888.
  await bank.getByTestId("method-accounts").click();
  await page.getByTestId("account-new").click();
  await expect(page.getByTestId("cards-left")).toBeVisible();
  const card = { bankTypeId: 4, bankcardNo: "6217000010012348888" };
  if (member) practice.world.part(PayoutAccounts).bindCard(member, card);
  await back(page);
  await expect(bank).toContainText("8888");
  // Still the one sale from the beginning: the warning was cancelled, and the second password was
  // never entered.
  expect(await sentTo(server, "withdrawal/doit")).toHaveLength(1);

  // An order that is open over midnight still stands in the records.
  await server.control({ clockShift: midnight + 3600_000 });
  await page.getByTestId("records").filter({ visible: true }).click();
  // The order may have reached either of the two states by now, and both are right here.
  await expect(page.getByTestId("money-record")).toContainText(/待发布|挂单中/);
  await server.control({ exchange: { step: "buy" } });
  await leaveAndReturn(page);
  await expect(page.getByTestId("money-record")).toContainText("订单确认中");
  await page.getByTestId("money-record").click();
  await expect(page.getByText("[订单接受后可查看]")).toBeVisible();
  await pressTwice(step(page, "接受买单"));
  await answer(page, "确认");
  await expect(status(page)).toContainText("打款中");
  await expect(page.getByText("赠送金额:¥10.00")).toBeVisible();
  expect(await sentTo(server, "wrgdwithdrawalrecord/acceptRgd")).toHaveLength(1);

  await server.control({ exchange: { step: "pay" } });
  await refresh(page);
  await page.getByTestId("complain").click();
  await page.getByTestId("complaint-reason").click();
  // Picks a reason other than the preset one, so the log shows whether the choice was sent.
  await page.getByText("收到款了,无法确认到账！").click();
  await answer(page, "确认");
  await page.getByTestId("confirm-box").getByText("确定", { exact: true }).click();
  await page.getByTestId("open-log").click();
  await expect(page.getByText("[收到款了,无法确认到账！]")).toBeVisible();
  await page.getByTestId("close-log").click();

  await step(page, "确认收款").click();
  // "未收款" must leave the order as it is. The count of one below covers this attempt as well as the
  // double press.
  await page.getByTestId("confirm-box").getByText("未收款", { exact: true }).click();
  await pressTwice(step(page, "确认收款"));
  await answer(page, "已收款");
  await expect(status(page)).toContainText("收款成功");
  expect(await sentTo(server, "wrgdwithdrawalrecord/paymentConfiredSuc")).toHaveLength(1);
  // In cents: the 1000.00 sold goes out and the 10.00 bonus comes in, which makes 990.00 less than
  // before, taken once.
  expect(member?.cents).toBe(before - 100_000 + 1000);
  await back(page);
  await expect(page.getByTestId("money-record")).toContainText("收款成功");
});

test("the hall opens on the side that its menu names, also after a change", async ({
  page,
  server,
}) => {
  await open(page, server, selling);
  const form = page.getByTestId("sell").filter({ visible: true });
  // Goes round three times, so the menu is pressed both when the hall stands on the other side and
  // when it is already on the right one. Both sides may be in the document, hence the checks for
  // the viewport.
  for (const side of ["buy", "sell", "buy"]) {
    await expect(form).toBeInViewport();
    await page.getByTestId(`side-${side}`).click();
    if (side === "buy") await expect(page.getByTestId("offer").first()).toBeInViewport();
    await openFromHeader(page, selling.label);
  }
  await expect(form).toBeInViewport();
});

test("an order that nobody has bought is withdrawn once", async ({ page, server, practice }) => {
  const member = practice.world.members.find("demo88");
  if (!member) throw new Error("No member");
  const before = member.cents;
  const accounts = practice.world.part(PayoutAccounts);
  accounts.bindCard(member, { bankTypeId: 5, bankcardNo: "6225880011112222" });
  accounts.bindCard(member, { bankTypeId: 4, bankcardNo: "6217000010013333" });
  // Takes the id of the second card and keeps the third card for later. The empty default leaves
  // the id undefined if there is no second card, instead of throwing.
  const [, { bankcardId: wgdAccId } = {}, third] = accounts.of(member).cards;
  // The order matters: the wallet of type 30 is bound before the approval and the alipay one after
  // it, so the latter is still in review when the page opens.
  accounts.bindWallet(member, { ...alipay, walletType: 30 });
  accounts.approveWallets();
  accounts.bindWallet(member, alipay);
  await open(page, server, selling);
  const method = (code: number) => page.getByTestId(`method-${code}`);
  await method(2).getByTestId("method-accounts").click();
  await page.getByTestId("account-choice").nth(1).click();
  await expect(method(2)).toContainText("2222");
  // Nobody picks one that another phone has given up meanwhile.
  await method(2).getByTestId("method-accounts").click();
  await expect(page.getByTestId("account-choice")).toHaveCount(3);
  // Given up while the choice of three is open. On the return the list has to close, as it would
  // still offer the missing card.
  accounts.unbind(member, { bankcardId: third?.bankcardId });
  await leaveAndReturn(page);
  await expect(page.getByTestId("account-choice")).toHaveCount(0);
  // Turns this method off, so the sale below names the card alone.
  await method(30).getByText("微信").click();
  // Still in review.
  await method(20).getByTestId("method-accounts").click();
  await page.getByTestId("account-choice").click();
  await expect(toast(page)).toContainText("请选择审核通过的取款钱包");
  // A look at what others offer changes nothing.
  await page.getByTestId("side-buy").click();
  await expect(page.getByTestId("offer").first()).toBeInViewport();
  await page.getByTestId("side-sell").click();
  // Offers the whole balance in full yuan, which gives the 8888.00 checked below.
  await page.getByTestId("sell-most").click();
  // Holds the answer for a second, long enough for the sending notice to be seen.
  await server.control({ paths: { "withdrawal/doit": { delay: 1000 } } });
  await page.getByTestId("sell").click();
  await confirmWith(page, "123456");
  // Nobody leaves, and never hears that it stands.
  await expect(page.getByText("提交中")).toBeVisible();
  await expect(page.getByTestId("trade-money")).toHaveText("¥8888.00");
  // `toMatchObject` wants arrays of equal length, so this proves one request with one account in
  // it: the card that was chosen, and neither wallet.
  expect(await sentTo(server, "withdrawal/doit")).toMatchObject([
    { memberWgdAccList: [{ wgdAccId, wgdAccType: "2" }] },
  ]);
  await pressTwice(step(page, "取消挂单"));
  await answer(page, "确认取消");
  await expect(status(page)).toContainText("已撤销");
  await expect(page.getByText("订单已撤销")).toBeVisible();
  await expect(page.getByText("赠送金额", { exact: false })).toHaveCount(0);
  expect(await sentTo(server, "wrgdwithdrawalrecord/cancelWgd")).toHaveLength(1);
  // The whole sum is back to the cent, and no bonus is kept.
  expect(member.cents).toBe(before);
});

test("a sale names no old account while the one just bound is in review", async ({
  page,
  server,
  practice,
}) => {
  const member = practice.world.members.find("demo88");
  if (!member) throw new Error("No member");
  const accounts = practice.world.part(PayoutAccounts);
  accounts.bindWallet(member, alipay);
  accounts.approveWallets();
  await open(page, server, selling);
  const method = (code: number) => page.getByTestId(`method-${code}`);
  const isOn = (code: number) => method(code).getByTestId("method-on");
  const bindAnother = async (code: number, receiveAddress: string) => {
    await method(code).getByTestId("method-accounts").click();
    await page.getByTestId("account-new").click();
    // The form has to be gone before the wallet is bound, so that the change is found on coming
    // back.
    await expect(page.getByTestId("sell-form")).toBeHidden();
    accounts.bindWallet(member, { ...alipay, walletType: code, receiveAddress });
    await back(page);
    await expect(method(code)).toContainText("（审核中）");
    // The older wallet is approved, yet the method stays off: using that one would send the money
    // somewhere the member no longer expects.
    await expect(isOn(code)).toHaveCount(0);
  };
  await expect(isOn(20)).toBeVisible();
  // One of them had been turned off, the other had no account at all.
  await method(20).getByText("支付宝").click();
  await expect(isOn(20)).toHaveCount(0);
  await bindAnother(20, "second@mail.com");
  await bindAnother(30, "wechat88");
  // Pressing the method opens the choice of both wallets instead of turning on the old one
  // unasked.
  await method(20).getByText("支付宝").click();
  await expect(page.getByTestId("account-choice")).toHaveCount(2);
  await page.getByTestId("close-panel").click();

  const sell = async () => {
    await page.getByTestId("amount").fill("500");
    await page.getByTestId("sell").click();
    await confirmWith(page, "123456");
    await expect(page.getByTestId("trade-money")).toHaveText("¥500.00");
  };
  await server.control({ approveWallets: true });
  await leaveAndReturn(page);
  // With the approval both methods turn on without a press, also the one that had been turned off
  // by hand.
  await expect(isOn(20)).toBeVisible();
  await expect(isOn(30)).toBeVisible();
  await sell();
  const { cards, wallets } = accounts.of(member);
  // The last two wallets are the ones bound in this test, in that order. The first alipay wallet
  // stands before them and must not be named.
  expect(await sentTo(server, "withdrawal/doit")).toMatchObject([
    {
      memberWgdAccList: [
        { wgdAccId: cards[0]?.bankcardId, wgdAccType: "2" },
        { wgdAccId: wallets.at(-2)?.withdrawalWalletId, wgdAccType: "20" },
        { wgdAccId: wallets.at(-1)?.withdrawalWalletId, wgdAccType: "30" },
      ],
    },
  ]);
});

test("whoever has paid a seller as their login ended finds the order in front of them", async ({
  page,
  server,
}) => {
  await open(page, server);
  await buy(page);
  await expect(status(page)).toContainText("订单接受中");
  await server.control({ exchange: { step: "accept" } });
  await refresh(page);
  await expect(page.getByTestId("next-step")).toContainText("“我已打款,上传凭证”");
  // The return makes the page ask with a login that has ended, which brings up the login form.
  await server.control({ expireTokens: true });
  await leaveAndReturn(page);
  await logIn(page, "demo88", "demo1234");
  // Pressed straight after the login, with no way through the menu or the records: the order must
  // still be open.
  await step(page, "我已打款,上传凭证").click();
  await answer(page, "确认");
  await sendVoucher(page);
  await expect(page.getByTestId("next-step")).toContainText("“我已打款,通知卖家”");
});

test("what one member knows about buying is still told to the next one on the phone", async ({
  page,
  server,
}) => {
  // Told apart by its text, since other questions use the same box.
  const tips = page.getByTestId("confirm-box").filter({ hasText: "主动上传付款凭证" });
  const firstOffer = page.getByTestId("offer").first();
  await open(page, server);
  await firstOffer.click();
  await page.getByTestId("tips-known").click();
  await answer(page, "确认");
  await back(page);
  // The second time the offer leads straight to the buy button, so the tips were remembered.
  await firstOffer.click();
  await expect(page.getByTestId("buy")).toBeVisible();

  // Another member in the same page. The tips must come again, so what was remembered belongs to
  // the member and not to the phone.
  await openLoggedIn(page, "agent66");
  await openFromSideMenu(page, buying.label);
  await firstOffer.click();
  await expect(tips).toBeVisible();
});
