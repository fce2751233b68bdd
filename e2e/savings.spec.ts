/*
 * Plays a member's savings wallet: transfers both ways, the figures, approvals and the lists of
 * records. The server is told to delay, refuse or fix an answer, and a path set to null answers
 * normally again. The menu entry that `openSavings` presses comes from `config`, so that must be
 * set before the login.
 */
import type { Page } from "@playwright/test";
import { Ledger } from "../server/world/ledger";
import type { Member } from "../server/world/members";
import { expect, leaveAndReturn, openLoggedIn, sentTo, test } from "./app";
import { openFromSideMenu, sideMenu } from "./sideMenu";

const openSavings = async (page: Page) => {
  await openLoggedIn(page);
  await openFromSideMenu(page, "储蓄钱包");
};
const config = sideMenu({ label: "储蓄钱包", navigate: "Yeb" });

test("money goes into savings and comes back, each time once", async ({ page, server }) => {
  await server.control({ config });
  await openSavings(page);
  const balance = page.getByTestId("savings-balance");
  // The balance may lie anywhere from 5000.00 to 5099.99, so later sums are built on the value
  // read here. Waiting for the pattern first keeps `Number` from reading an unfinished text.
  await expect(balance).toContainText(/^50\d\d\.\d\d$/);
  const before = Number(await balance.textContent());

  await page.getByTestId("put-in").click();
  await expect(page.getByTestId("central-balance")).toHaveText("8888.66 元");
  // One more than the whole units of 8888.66, so the amount is refused while it is being typed.
  await page.getByTestId("amount").fill("8889");
  await expect(page.getByText("余额可用额度不足")).toBeVisible();
  // Takes whole units alone: 8888.66 becomes 8888, and the 0.66 must be left over at the end.
  await page.getByTestId("all").click();
  await expect(page.getByTestId("amount")).toHaveValue("8888");
  // The delay keeps the first request open while the second press of the double click arrives. A
  // single recorded transfer then proves that the second press did nothing.
  await server.control({ paths: { "yeb/yebTransferIn": { delay: 1000 } } });
  await page.getByTestId("confirm-transfer").dblclick();
  // Nobody leaves for another screen, over which the result would open.
  await expect(page.getByText("提交中")).toBeVisible();
  await expect(page.getByText("成功转入8888元")).toBeVisible();
  expect(await sentTo(server, "yebTransferIn")).toEqual([{ transferMoney: "8888" }]);
  await page.getByTestId("done").click();
  await expect(balance).toHaveText((before + 8888).toFixed(2));
  await expect(page.getByText("0.66")).toBeVisible();

  // The answer to this one is lost, but the money has moved.
  await page.route("**/yeb/yebTransferOut", async (route) => {
    // Fetching lets the request reach the server; aborting afterwards makes the page see a network
    // failure.
    await route.fetch();
    await route.abort();
  });
  await page.getByTestId("take-out").click();
  await page.getByTestId("all").click();
  // Whole units again: with 5012.34 before, the balance is 13900.34 and the field gets 13900.
  await expect(page.getByTestId("amount")).toHaveValue(`${Math.floor(before) + 8888}`);
  await page.getByTestId("amount").fill("1000");
  await page.getByTestId("confirm-transfer").click();
  await expect(page.getByText("结果未知")).toBeVisible();
  // 8888 in and 1000 out leave 7888 more than before. The page must therefore have read the
  // balance anew after the lost answer, instead of assuming that nothing moved.
  await expect(page.getByTestId("amount")).toHaveAttribute(
    "placeholder",
    `本次最多可以转出${(before + 7888).toFixed(2)}元`,
  );
  // After an unknown result, confirming again asks first. Cancelling must leave the count at one
  // transfer, or the member could pay twice.
  await page.getByTestId("confirm-transfer").click();
  await page.getByText("取消", { exact: true }).click();
  expect(await sentTo(server, "yebTransferOut")).toHaveLength(1);
});

test("every figure stands under its name", async ({ page, server }) => {
  // The figures differ from one another, so a value under the wrong name changes the text. The
  // rate 438 is shown as it is, with ‱, beside the seven-day 4.38.
  const data = {
    yebBalance: "5012.34",
    incomeAmountWanDay: "1.23",
    incomeMoneyYes: "0.61",
    incomeTotal: "12.34",
    incomeRate7Day: "4.38",
    fixYearRate: 438,
  };
  await server.control({ config, paths: { "yeb/yebSummary": { code: 12200, data } } });
  await openSavings(page);
  // The parent's text runs names and figures together, which ties each figure to its neighbours
  // and to their order.
  await expect(page.getByTestId("savings-balance").locator("..")).toContainText(
    "5012.34转入一万元，每天收益1.23元昨日收益(元)0.61历史累计收益(元)12.34七日年化(%)4.38转出转入",
  );
  await expect(page.getByText("账户信息").locator("..")).toHaveText(
    "账户信息会员账户：demo88今日年利率：438‱站内余额：8888.66昨日收益：0.61储蓄钱包余额：5012.34总收益：12.34",
  );
});

test("savings that came by another phone can be taken out at once", async ({ page, server }) => {
  // Less than one whole unit, so there is nothing to take out.
  const data = { yebBalance: "0.99" };
  await server.control({ config, paths: { "yeb/yebSummary": { code: 12200, data } } });
  await openSavings(page);
  await expect(page.getByTestId("savings-balance")).toHaveText("0.99");
  await page.getByTestId("take-out").click();
  await expect(page.getByTestId("toast")).toContainText("储蓄钱包账户余额不足");
  await server.control({ paths: { "yeb/yebSummary": null } });
  // The page still knows 0.99 at this moment. The press has to fetch the summary again, without a
  // reload, to get past the refusal.
  await page.getByTestId("take-out").click();
  await expect(page.getByTestId("amount")).toHaveAttribute("placeholder", /本次最多可以转出50/);
});

test("a refused transfer comes back, and stands in both lists", async ({
  page,
  server,
  practice: { world },
}) => {
  // The summary fails from the start, so the page opens without knowing any balance.
  const unknown = { "yeb/yebSummary": { code: 500, msg: "系统繁忙" } };
  await server.control({ config, paths: unknown });
  await openSavings(page);
  // Nobody is told that their money has arrived where the site has begun to approve transfers.
  await server.control({ serviceConfig: { yeb_out_is_need_approve: "1" } });
  await leaveAndReturn(page);
  await expect(page.getByTestId("approvals")).toBeVisible();
  await page.getByTestId("take-out").click();
  await page.getByTestId("amount").fill("30000");
  // With no known balance there is nothing to fill in, so the typed 30000 must stay.
  await page.getByTestId("all").click();
  await expect(page.getByTestId("amount")).toHaveValue("30000");
  // While nobody has told what there is, the platform decides. Its answer brings the question anew.
  await server.control({ paths: { "yeb/yebSummary": null } });
  await page.getByTestId("confirm-transfer").click();
  await expect(page.getByTestId("amount")).toHaveAttribute("placeholder", /本次最多可以转出/);
  await page.getByTestId("confirm-transfer").click();
  await expect(page.getByTestId("toast")).toContainText("储蓄钱包账户余额不足");
  // Two presses but one request: by the second press the balance was known, and the page itself
  // refused 30000.
  expect(await sentTo(server, "yebTransferOut")).toHaveLength(1);
  await page.getByTestId("amount").fill("300");
  await page.getByTestId("confirm-transfer").click();
  await expect(page.getByText("转出储蓄钱包申请已提交，请等待审批")).toBeVisible();
  await page.getByTestId("done").click();

  await page.getByTestId("approvals").click();
  // A locator is looked up anew at each use, so this one also serves the list of records further
  // down.
  const first = page.getByTestId("savings-record").first();
  await expect(first).toContainText("待审批");
  await server.control({ savings: "refuse" });
  await leaveAndReturn(page);
  await expect(first).toContainText("转出到余额 300.00元审批拒绝");
  await page.getByTestId("menu-status").click();
  // The refused transfer must not turn up among the approved ones.
  await page.getByText("审批通过").click();
  await expect(page.getByText("暂无数据")).toBeVisible();
  await page.getByTestId("back").last().click();

  await page.getByTestId("records").click();
  await expect(first).toContainText("转出到余额[审批失败退回] +300.00");
  // A filter whose first page fails starts there again.
  await server.control({
    paths: { "yeb/yebCrQueryPage": { code: 500, msg: "系统繁忙", times: 1 } },
  });
  await page.getByText("昨日", { exact: true }).click();
  await page.getByTestId("retry").click();
  await expect(page.getByTestId("savings-record")).toHaveCount(1);
  await expect(first).toContainText("收益");
  // After a failed first page, the retry must not go on to page 2.
  expect((await sentTo(server, "yebCrQueryPage")).at(-1)).toMatchObject({ page: 1 });
  await page.getByText("一周", { exact: true }).click();
  await expect(first).toContainText("审批失败退回");
  await expect(page.getByTestId("savings-record").last()).toContainText("余额转入");
  await page.getByTestId("back").last().click();

  // Money that came while the member was in another app goes in too, and needs no approval.
  await page.getByTestId("put-in").click();
  await page.getByTestId("amount").fill("9000");
  await expect(page.getByText("余额可用额度不足")).toBeVisible();
  // Writes straight to the server's ledger, so the page learns of the money on the return to the
  // app. The 9000 stays typed in meanwhile and is confirmed without being entered again.
  world.part(Ledger).move(world.members.find("demo88") as Member, "deposit", 100_000);
  await leaveAndReturn(page);
  await page.getByTestId("confirm-transfer").click();
  await expect(page.getByText("成功转入9000元")).toBeVisible();
});
