import type { Page } from "@playwright/test";
import { expect, openLoggedIn, test } from "./app";

const lottery = { lotteryCode: "WFSSC", lotteryTypeCode: "SSC", lotteryName: "五分时时彩" };
const bet = {
  playwayCode: "WXZXFS",
  betContent: "1|2|3|4|5",
  playwayCurrent: "直选复式",
  playwayGroupCurrent: "五星",
  betMultiplier: 1,
  unitAmount: 2,
  countTicket: 1,
  countAmount: 2,
  rpRate: 0,
};

/** Home with a link to each of these. */
const links = (...shown: [label: string, navigate: string, query?: object][]) => ({
  app_config: {
    recommend: {
      value: shown.map(([label, navigate, query]) => ({
        type: "link",
        img: "trend.png",
        label,
        navigate,
        query,
      })),
    },
  },
});
const open = (page: Page, label: string) =>
  page.getByTestId("recommended").getByText(label, { exact: true }).click();

test("an order whose answer was lost is not sent again unasked", async ({
  page,
  server,
  practice,
}) => {
  const { world } = practice;
  const period = 5 * 60_000;
  await server.control({
    // A period that has just begun.
    clockShift: period - (world.now() % period) + 22_000,
    config: links(["篮子", "LotteryOrderList", { ...lottery, betOrder: [bet] }]),
  });
  await openLoggedIn(page);
  await open(page, "篮子");
  await expect(page.getByTestId("lottery-header")).toContainText("8888.66");
  await page.route("**/lotteryorder/normalBet", async (route) => {
    await route.fetch();
    await route.abort();
  });
  await page.getByTestId("pay").click();
  await expect(page.getByTestId("toast")).toContainText("网络超时");
  await expect(page.getByTestId("lottery-header")).toContainText("8886.66");

  await page.getByTestId("pay").click();
  await expect(page.getByTestId("confirm-box")).toContainText("可能已经成功");
  await page.getByText("取消", { exact: true }).click();
  await expect(page.getByTestId("confirm-box")).toBeHidden();
  await expect(page.getByTestId("basket-row")).toHaveCount(1);
  expect(world.requests.filter(({ path }) => path.endsWith("normalBet"))).toHaveLength(1);
});
