/*
 * Gives the app settings of the wrong kind, such as null, numbers and empty texts, mixed with a
 * few good ones, and checks that a member still gets in and reaches a lottery. The server must
 * hold them before the app is opened. The checks then look for what the good entries yield.
 */
import { expect, openLoggedIn, test } from "./app";
import { openFromSideMenu, sideMenu } from "./sideMenu";

const ssc = { lotteryCode: "FFSSC", lotteryTypeCode: "SSC", lotteryName: "一分时时彩" };
const menu = sideMenu({ label: "去时时彩", navigate: "LotteryPurchase", query: ssc });

test("settings that make no sense keep nobody out, and the right ones among them hold", async ({
  page,
  server,
}) => {
  const period = { periodsNumber: 999901010001, autoOpenDate: ["odd"] };
  await server.control({
    config: {
      app_config: {
        ...menu.app_config,
        app_theme: { lottery: null, lotteryHall: "", themeColor: 7 },
        bottomTabs: {
          value: [
            null,
            { screen: 5 },
            { screen: "IndexPage", label: "首页" },
            { screen: "LotteryHall" },
          ],
        },
        recommend: { value: [null, { type: "link", label: "好去处", navigate: "Trend" }] },
        homeFunctionTabs: { value: "" },
        gameTabRoutes: { value: [null, 3] },
        floatIconConfig: 4,
        menuOptions: 0,
      },
      app_my_config: { allotedName: null, k3DA: null, bets: "" },
      common_config: { lotteryDrawAnimateStyle: "ticker", lotteryChasePeriods: "" },
      lotteryHall: [],
    },
    paths: {
      "lottery/getLotteryLatelyLpVo": {
        code: 12200,
        data: [
          null,
          { ...ssc, last: period, current: { ...period, periodsNumber: "999901010002" } },
        ],
      },
    },
  });
  await openLoggedIn(page);
  // Of the four bottomTabs only IndexPage and LotteryHall name their screen with a text, so two
  // tabs remain.
  await expect(page.locator('[data-testid^="tab-"]')).toHaveCount(2);
  await expect(page.getByText("好去处")).toBeVisible();
  // homeFunctionTabs is an empty text here, yet shortcuts must still appear.
  await expect(page.getByTestId("quick-entries")).toContainText("在线客服");

  await openFromSideMenu(page, "去时时彩");
  // This period has a number where its neighbour has a text, and a list as its date.
  await expect(page.getByTestId("draw-line")).toContainText("999901010001期等待开奖···");
});
