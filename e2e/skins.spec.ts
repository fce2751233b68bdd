import type { Page } from "@playwright/test";
import { findLottery, type Lottery } from "../server/world/lotteries";
import { period, saleIndex } from "../server/world/periods";
import { betSkins } from "../src/app/betSkins";
import { type Control, expect, sentTo, test } from "./app";
import { openRoute, periodsBegun } from "./betRoute";
import { dragSideways } from "./dragSideways";

/** The bet screens by their lottery-hall template. */
const skins = ["usual", ...betSkins];

test.beforeEach(async ({ server }) => {
  test.slow();
  await server.control({ clockShift: periodsBegun() });
});

const press = async (page: Page, ...testIds: string[]) => {
  for (const testId of testIds) await page.getByTestId(testId).click();
};

/** Skins have the stake on the screen, or in the popup that opens from it. */
async function setStake(page: Page, amount: string, ...more: string[]) {
  const field = page.getByTestId("unit-amount");
  if (!(await field.isVisible())) await press(page, "confirm-bets");
  await field.fill(amount);
  for (const testId of more) {
    // Some have the amount alone on the screen, and the rest in the popup.
    if (!(await page.getByTestId(testId).isVisible())) await press(page, "confirm-bets");
    await press(page, testId);
  }
}

/** Sends the order with `last`, the button of the confirmation. */
async function send(page: Page, last: string) {
  const button = page.getByTestId(last);
  if (!(await button.isVisible())) await press(page, "confirm-bets");
  await button.click();
}

/**
 * These open a play from their title, and an order holds the bets of one play alone. Official bets
 * go through a basket, at a price that the operator sets.
 */
const byPlay = new Set(["veloqu"]);

async function turnTo(page: Page, skin: string, ...testIds: string[]) {
  if (byPlay.has(skin)) await press(page, "bet-title");
  await press(page, ...testIds);
}

/** Sends the bets of the play in view, and waits until the next one can be bet on. */
async function orderPlay(page: Page, ...testIds: string[]) {
  await press(page, ...testIds);
  await page.getByText("确定", { exact: true }).click();
  await expect(page.getByTestId("booked")).toHaveCount(0);
}

const basketOrder = ["add-to-basket", "open-basket", "order-basket", "bet-order"];

/** All orders that the server got, as one. */
async function sentTogether(server: Control, count: number) {
  await expect.poll(() => sentTo(server, "normalBet")).toHaveLength(count);
  const orders = await sentTo(server, "normalBet");
  const lines = orders.flatMap(
    ({ orderDetailFormList }) => orderDetailFormList as Record<string, unknown>[],
  );
  return Object.assign({}, ...orders, {
    orderDetailFormList: lines.map(({ mode, ...line }) => line),
  });
}

/** These draw the digits of the time left. */
const drawsTime = new Set(["qusaro", "losafa"]);

/** The header names the period that bets are for, and counts to the end of betting, before the draw. */
async function expectPeriodOnSale(page: Page, now: number, lotteryCode: string, skin: string) {
  const lottery = findLottery(lotteryCode) as Lottery;
  const { periodsNumber, autoCloseDate } = period(lottery, saleIndex(lottery, now), now);
  const header = page.getByTestId("lottery-header");
  await expect(header).toContainText(`${periodsNumber.slice(-6)}期`);
  if (drawsTime.has(skin)) return;
  const left = (Date.parse(`${autoCloseDate.replace(" ", "T")}+08:00`) - now) / 1000;
  const late = async () => {
    const [, hours, minutes, seconds] =
      /(\d\d)[:\s]+(\d\d)[:\s]+(\d\d)\b/.exec(await header.innerText()) ?? [];
    return Math.abs(Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds) - left);
  };
  // The draw is a minute later.
  await expect.poll(late).toBeLessThan(30);
}

// For the same picks all of them send the same order, except that some name the money unit in `mode`.
for (const skin of skins) {
  test(`${skin}: official picks make the order that they make everywhere`, async ({
    page,
    server,
  }) => {
    const lottery = { lotteryCode: "WFSSC", lotteryTypeCode: "SSC", lotteryName: "五分时时彩" };
    await openRoute(page, server, "LotteryPurchase", lottery, skin);
    await turnTo(page, skin, "group-DWD");
    // A mouse may slip while it presses.
    await dragSideways(page, page.getByTestId("option-0-3"), -3);
    await press(page, "option-1-4", "option-1-7");
    if (byPlay.has(skin)) await orderPlay(page, "unit-10", "multiple+", ...basketOrder);
    await turnTo(page, skin, "group-RXE", "play-REZXDS");
    await page.getByTestId("entries").fill("12,34");
    await press(page, "position-W");
    if (byPlay.has(skin)) {
      await orderPlay(page, "unit-10", "multiple+", ...basketOrder);
    } else {
      await setStake(page, "2", "unit-10", "multiple+");
      await send(page, "bet-order");
    }
    const stake = { unitAmount: 0.2, betMultiplier: 2, rpRate: 0 };
    expect(await sentTogether(server, byPlay.has(skin) ? 2 : 1)).toEqual({
      lotteryCode: "WFSSC",
      orderType: 0,
      orderDetailFormList: [
        {
          playwayCode: "DWD",
          playwayCurrent: "定位胆",
          playwayGroupCurrent: "定位胆",
          betContent: "3|4 7|||",
          countTicket: 3,
          countAmount: 1.2,
          ...stake,
        },
        {
          playwayCode: "REZXDS",
          playwayCurrent: "任二直选单式",
          playwayGroupCurrent: "任选二",
          betContent: "W S G:1 2|3 4",
          countTicket: 6,
          countAmount: 2.4,
          ...stake,
        },
      ],
    });
  });

  test(`${skin}: credit picks make the order that they make everywhere`, async ({
    page,
    server,
  }) => {
    const lottery = { lotteryCode: "WFLHC", lotteryTypeCode: "LHC", lotteryName: "五分六合彩" };
    await openRoute(page, server, "LotteryCredit", lottery, skin);
    await press(page, "option-TEMA@XY-07");
    if (byPlay.has(skin)) {
      await setStake(page, "10");
      await orderPlay(page, "confirm-bets", "send-order");
    }
    await turnTo(page, skin, "group-LIANMA@XY");
    await press(page, "page-tab-三全中");
    for (const number of ["30", "05", "12", "01"]) {
      await press(page, `option-LIANMA_3QUANZHONG3@XY-${number}`);
    }
    await setStake(page, "10");
    await send(page, "send-order");
    const bet = (playwayCode: string, betContent: string) => ({
      playwayCode,
      betContent,
      betMultiplier: "1",
      unitAmount: "10",
      rpRate: 0,
    });
    const three = ["01 05 12", "01 05 30", "01 12 30", "05 12 30"];
    expect(await sentTogether(server, byPlay.has(skin) ? 2 : 1)).toEqual({
      lotteryCode: "WFLHC",
      orderType: 0,
      orderDetailFormList: [
        bet("TEMA@XY", "07"),
        ...three.map((numbers) => bet("LIANMA_3QUANZHONG3@XY", numbers)),
      ],
    });
  });

  test(`${skin}: bets on dice make the orders that they make everywhere`, async ({
    page,
    server,
    practice,
  }) => {
    const lottery = { lotteryCode: "JSK3", lotteryTypeCode: "K3", lotteryName: "江苏快三" };
    // Some have no other play group than this one, and no button for it.
    const playwayGroupCurr = { playwayTypeCode: "DXDS" };
    const words = { k3DA: { name: "高" } };
    const query = { ...lottery, playwayGroupCurr };
    await openRoute(page, server, "LotteryPurchase", query, skin, words);
    await expectPeriodOnSale(page, practice.world.now(), lottery.lotteryCode, skin);
    await press(page, "option-0-高", "option-0-双");
    await setStake(page, "3");
    await send(page, "bet-order");
    await expect.poll(() => sentTo(server, "normalBet")).toHaveLength(1);

    await openRoute(page, server, "LotteryCredit", lottery, skin, words);
    if (byPlay.has(skin)) await turnTo(page, skin, "group-DXZB");
    await press(page, "option-DXDS2-高", "option-DXDS2-双");
    await setStake(page, "10");
    await send(page, "send-order");
    await expect.poll(() => sentTo(server, "normalBet")).toHaveLength(2);
    const orders = await sentTo(server, "normalBet");
    expect(orders.map((order) => order.orderDetailFormList)).toMatchObject([
      [{ playwayCode: "DXDS", betContent: "双 大", countTicket: 2, unitAmount: 3, countAmount: 6 }],
      [
        { playwayCode: "DXDS2", betContent: "大", unitAmount: "10" },
        { playwayCode: "DXDS2", betContent: "双", unitAmount: "10" },
      ],
    ]);
  });
}

test.describe("on a phone whose width has no whole number of points", () => {
  test.use({ viewport: { width: 411, height: 812 }, deviceScaleFactor: 2.625 });

  test("two words still share a line", async ({ page, server }) => {
    const lottery = { lotteryCode: "WFLHC", lotteryTypeCode: "LHC", lotteryName: "五分六合彩" };
    const query = { ...lottery, playwayGroupCurr: { playwayTypeCode: "L2M" } };
    await openRoute(page, server, "LotteryPurchase", query, "balove");
    const big = await page.getByTestId("option-0-特大").boundingBox();
    const small = await page.getByTestId("option-0-特小").boundingBox();
    expect(small?.y).toBe(big?.y);
  });
});
