import type { Page } from "@playwright/test";
import { expect, openLoggedIn, test } from "./app";

type Server = { control(orders: Record<string, unknown>): Promise<void> };

const lottery = { lotteryCode: "FFSSC", lotteryTypeCode: "SSC", lotteryName: "一分时时彩" };

const record = (playwayCode: string, betContent: string, countTicket = 1, unitAmount = 2) => ({
  rpRate: 0,
  playwayCode,
  countAmount: countTicket * unitAmount,
  betMultiplier: 1,
  playwayCurrent: playwayCode,
  unitAmount,
  countTicket,
  betContent,
  playwayGroupCurrent: "玩法组",
});

/** Opens a screen through a menu that the operator has set, as its links do. */
async function openRoute(page: Page, server: Server, navigate: string, query: object) {
  const entry = { label: "直达", img: "", type: "link", navigate, query };
  await server.control({
    config: { app_config: { template: { header: "basave3" }, sideMenu: [[entry]] } },
  });
  await openLoggedIn(page);
  await page.getByTestId("drawer").click();
  await page.getByText("直达").click();
}

const balance = async (page: Page) =>
  Number(/余额：([\d.]+)/.exec(await page.getByTestId("lottery-header").innerText())?.[1]);

const orders = async (origin: string, path = "normalBet") => {
  const seen = (await (await fetch(`${origin}/__requests`)).json()) as { path: string }[];
  return seen.filter((request) => request.path.endsWith(`lotteryorder/${path}`));
};

test("a basket with several plays is paid once, however often 付款 is pressed", async ({
  page,
  server,
}) => {
  const betOrder = [record("WXZXFS", "1|2|3|4|5"), record("DWD", "1 2||3||", 3)];
  await openRoute(page, server, "LotteryOrderList", { ...lottery, betOrder });
  await expect(page.getByTestId("basket-row")).toHaveCount(2);
  await expect(page.getByTestId("basket-amount")).toContainText("共8元");
  expect(await balance(page)).toBe(8888.66);
  await page.screenshot({ path: "/tmp/shots/basket.png" });

  await server.control({ paths: { "lotteryorder/normalBet": { delay: 700 } } });
  await page.getByTestId("pay").dblclick();
  await expect(page.getByTestId("bet-success")).toContainText("投注彩种：一分时时彩");
  await page.screenshot({ path: "/tmp/shots/success.png" });
  expect(await orders(server.origin)).toHaveLength(1);
});

test("chase", async ({ page, server }) => {
  const betOrder = [record("WXZXFS", "1|2|3|4|5")];
  await openRoute(page, server, "LotteryOrderList", { ...lottery, betOrder });
  await page.getByTestId("chase").click();
  await page.getByTestId("chase-row").first().waitFor();
  await page.getByTestId("chase-5").click();
  await page.screenshot({ path: "/tmp/shots/chase.png" });
  await page.getByTestId("chase-tab-1").click();
  await page.getByTestId("chase-row").first().waitFor();
  await page.screenshot({ path: "/tmp/shots/chase2.png" });
});

test("long dragons", async ({ page, server }) => {
  await openRoute(page, server, "Changlong", { playwayModel: "0" });
  await page.getByTestId("long-dragon").first().waitFor();
  await page.screenshot({ path: "/tmp/shots/changlong.png" });
  await page.getByTestId("choose-lottery").click();
  await page.screenshot({ path: "/tmp/shots/changlong2.png" });
  await page.getByTestId("choose-lottery").click();
  await page.getByTestId("bet-left").last().click();
  await page.getByTestId("amount-50").click();
  await page.screenshot({ path: "/tmp/shots/settings.png" });
  await page.getByTestId("bet-order").click();
  await page.getByTestId("toast").waitFor();
  await page.screenshot({ path: "/tmp/shots/booked.png" });
});
