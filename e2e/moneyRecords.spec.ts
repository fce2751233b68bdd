/*
 * Books money movements directly in the practice world, then opens the record lists from the side
 * menu and compares rows, filters and sums. Changes and transfers come from Ledger and
 * PlatformWallets, withdrawals from Withdrawals. The bookings are made before the app opens,
 * except for one deposit that shows how an open list catches up. The expected sums follow from the
 * booked amounts, so changing one means recalculating the other.
 */
import { Ledger } from "../server/world/ledger";
import type { Member } from "../server/world/members";
import { PayoutAccounts } from "../server/world/payoutAccounts";
import { PlatformWallets } from "../server/world/wallets";
import { Withdrawals } from "../server/world/withdrawals";
import { expect, leaveAndReturn, openLoggedIn, scrollRecordsTo, sentTo, test, toNoon } from "./app";
import { openFromSideMenu, sideMenu } from "./sideMenu";

test("account changes by kind, and the transfer behind one", async ({
  page,
  server,
  practice: { world },
}) => {
  const member = world.members.find("demo88") as Member;
  // Ledger and PlatformWallets count in hundredths of a yuan, so 10,000 is 100.00元. After +100.00,
  // -50.00 and +20.00 the balance is 70.00 higher than before, which makes the 8958.66 of the
  // newest row from 8888.66.
  world.part(Ledger).move(member, "deposit", 10_000, { orderNo: "R1", remarks: "首充" });
  world.part(PlatformWallets).move(member, "MG", 5000);
  world.part(PlatformWallets).move(member, "MG", -2000);
  await server.control({
    config: sideMenu(
      { label: "我的账变", navigate: "BillChangeRecord" },
      { label: "我的充提", navigate: "RechargeWithdrawalRecord" },
    ),
  });
  await openLoggedIn(page);
  await openFromSideMenu(page, "我的账变");
  const changes = page.getByTestId("change");
  await expect(changes).toHaveCount(3);
  await expect(changes.first()).toContainText("余额：8958.66元");
  await page.getByTestId("page-tab-充值").click();
  await expect(changes).toHaveCount(1);
  await changes.click();
  await expect(page.getByText("收入")).toBeVisible();
  await expect(page.getByText("备注：首充")).toBeVisible();
  await page.getByTestId("back").last().click();

  // What has been booked since the list was opened stands in it as well.
  world.part(Ledger).move(member, "deposit", 20_000, { orderNo: "R2" });
  await leaveAndReturn(page);
  await expect(changes).toContainText(["200.00元", "100.00元"]);
  // The query carries its own end of time. If the return repeated the old one, a deposit booked
  // later would fall outside it, so the last end has to be greater than the one before.
  const ends = (await sentTo(server, "accountchange/queryPage")).map(({ endDate }) => endDate);
  expect(Number(ends.at(-1))).toBeGreaterThan(Number(ends.at(-2)));
  await page.getByTestId("back").last().click();

  await openFromSideMenu(page, "我的充提");
  await page.getByText("转账记录").click();
  const transfers = page.getByTestId("money-record");
  await expect(transfers).toContainText(["MG转出到主账号", "主账号转入MG"]);
  await page.getByTestId("page-tab-失败").click();
  await expect(page.getByText("没有更多的数据了")).toBeVisible();
  await expect(transfers).toHaveCount(0);
  // Those that the platform's checks have refused are among them.
  const asked = async () => (await sentTo(server, "dsftransferrecord/queryPage")).at(-1)?.status;
  expect(await asked()).toEqual([2, 5]);
  await page.getByTestId("page-tab-已完成").click();
  // The newest stands first, so the last row is the earlier transfer into MG, the one of 50.00元.
  await transfers.last().click();
  await expect(page.getByText("转账详情")).toBeVisible();
  await expect(page.getByText("50.00元").last()).toBeVisible();
});

test("withdrawals on several pages, and what they come to", async ({
  page,
  server,
  practice: { world },
}) => {
  const member = world.members.find("demo88") as Member;
  // The limit of 99 a day leaves room for the 51 withdrawals made below. The fee is a flat 3 yuan:
  // the details of the 101.10 withdrawal show 3.00元, where three per cent would be 3.03.
  await server.control({
    clockShift: toNoon(),
    withdrawalRules: {
      limits: { everyDayWithdrawalTimes: 99 },
      fee: { feeType: 1, feeValue: 3 },
    },
    config: sideMenu({
      label: "我的提现",
      navigate: "PayOrWithdrawal",
      query: { type: "withdrawal" },
    }),
  });
  const withdrawals = world.part(Withdrawals);
  const [card] = world.part(PayoutAccounts).of(member).cards;
  // Amounts are in yuan here, unlike those of Ledger.move: 101.1 appears as 101.10元.
  const make = (amount: number) =>
    withdrawals.make(member, {
      withdrawalType: "2",
      withdrawalAccId: card?.bankcardId,
      withdrawalAmount: amount,
    });
  make(101.1);
  make(102.3);
  // Refuses the two made so far. It must come before the loop, so that the 49 others don't end up
  // under the failed ones.
  withdrawals.decide(false);
  for (let i = 0; i < 49; i += 1) make(110);

  await openLoggedIn(page);
  await openFromSideMenu(page, "我的提现");
  const [subtotal, total] = [page.getByTestId("subtotal"), page.getByTestId("total")];
  // The subtotal covers the rows loaded so far: 49 × 110 + 102.3 = 5492.3, which is fifty rows.
  // The oldest, 101.1, comes with the next page and brings it to 5593.4. The total has that sum
  // from the start, and always writes two decimals.
  await expect(subtotal).toHaveText("小计：5492.3元");
  await expect(total).toHaveText("合计：5593.40元");
  await scrollRecordsTo(page, "没有更多的数据了");
  await expect(subtotal).toHaveText("小计：5593.4元");

  await page.getByTestId("page-tab-失败").click();
  const records = page.getByTestId("money-record");
  await expect(records).toContainText(["102.30元", "101.10元"]);
  await expect(records.last()).toContainText("(提款失败)");
  // The total follows the chosen tab: 102.30 + 101.10.
  await expect(total).toHaveText("合计：203.40元");
  await records.last().click();
  await expect(page.getByText("提现详情")).toBeVisible();
  await expect(page.getByText("101.10元").last()).toBeVisible();
  await expect(page.getByText("3.00元", { exact: true })).toBeVisible();
  await page.getByTestId("back").last().click();
  await page.getByTestId("kind-recharge").click();
  await expect(page.getByText("没有更多的数据了")).toBeVisible();
  await expect(records).toHaveCount(0);
});
