/*
 * Moves the clock inside the page ahead and checks that lists and the date picker still start from
 * the real day. For each list the start date in the request sent to the server is compared with
 * the test's own clock, which stays untouched; for the user search it is the date that the picker
 * fills in.
 */
import { expect, openLoggedIn, sentTo, test } from "./app";
import { openFromSideMenu, sideMenu } from "./sideMenu";

const days = 24 * 60 * 60_000;

const lists = {
  Feedback: "adminfeedback/queryPage",
  ProxyCommission: "memberuser/getProxyRpRecord",
  CheckRegisterIntegral: "signIn/getMemberIntegralExchangeRecord",
  PrizeWheelRecords: "activityWinningRecord/list",
};

test("today is the server's, also after the phone's clock was moved", async ({ page, server }) => {
  const entries = [...Object.keys(lists), "userManage"];
  const config = sideMenu(...entries.map((name) => ({ label: name, navigate: name })));
  await server.control({ config });
  await openLoggedIn(page, "agent66");
  // Each call wraps the Date.now that it finds, so without a reload in between the shifts add up
  // to 10, 15 and more days. A new Date() without arguments is not affected.
  const moveClock = () =>
    page.evaluate((ahead) => {
      const { now } = Date;
      Date.now = () => now() + ahead;
    }, 5 * days);
  const back = () => page.getByTestId("back").filter({ visible: true }).last().click();

  for (const [name, operation] of Object.entries(lists)) {
    await moveClock();
    await openFromSideMenu(page, name);
    await expect.poll(() => sentTo(server, operation)).toHaveLength(1);
    const [query] = (await sentTo(server, operation)) as Record<string, string | number>[];
    // The lists name their start differently. With neither name the date falls to 1970 and the
    // check below fails.
    const start = new Date(query?.startDate ?? query?.startTime ?? 0).getTime();
    // Two days leave room for the start of the day and time zones, yet stay well under the
    // smallest shift of five.
    expect(Math.abs(Date.now() - start), name).toBeLessThan(2 * days);
    await back();
  }

  await moveClock();
  await openFromSideMenu(page, "userManage");
  await expect(page.getByText("用户管理(总人数", { exact: false })).toBeVisible();
  await page.getByTestId("show-search").click();
  await page.getByTestId("firstLoginDay").click();
  await page.getByText("确认", { exact: true }).last().click();
  const field = page.getByTestId("firstLoginDay");
  await expect(field).toContainText(/\d{4}-\d\d-\d\d/);
  const chosen = new Date((await field.textContent()) ?? "").getTime();
  expect(Math.abs(Date.now() - chosen)).toBeLessThan(2 * days);
});
