import { Ledger } from "../server/world/ledger";
import type { Member } from "../server/world/members";
import { PlatformWallets } from "../server/world/wallets";
import { expect, openLoggedIn, test } from "./app";
import { openFromSideMenu, sideMenu } from "./sideMenu";

test("account changes by kind, and the transfer behind one", async ({
  page,
  server,
  practice: { world },
}) => {
  const member = world.members.find("demo88") as Member;
  world.part(Ledger).move(member, "deposit", 10_000, { orderNo: "R1", remarks: "首充" });
  world.part(PlatformWallets).move(member, "MG", 5000);
  await server.control({
    config: sideMenu(
      { label: "我的账变", navigate: "BillChangeRecord" },
      { label: "我的充提", navigate: "RechargeWithdrawalRecord" },
    ),
  });
  await openLoggedIn(page);
  await openFromSideMenu(page, "我的账变");
  const changes = page.getByTestId("change");
  await expect(changes).toHaveCount(2);
  await expect(changes.first()).toContainText("余额：8938.66元");
  await page.getByTestId("page-tab-充值").click();
  await expect(changes).toHaveCount(1);
  await changes.click();
  await expect(page.getByText("收入")).toBeVisible();
  await expect(page.getByText("备注：首充")).toBeVisible();
  await page.getByTestId("back").last().click();
  await page.getByTestId("back").last().click();

  await openFromSideMenu(page, "我的充提");
  await page.getByText("转账记录").click();
  const transfers = page.getByTestId("money-record");
  await expect(transfers).toContainText("主账号转入MG");
  await page.getByTestId("page-tab-失败").click();
  await expect(page.getByText("没有更多的数据了")).toBeVisible();
  await expect(transfers).toHaveCount(0);
  await page.getByTestId("page-tab-已完成").click();
  await transfers.click();
  await expect(page.getByText("转账详情")).toBeVisible();
  await expect(page.getByText("50.00元").last()).toBeVisible();
});
