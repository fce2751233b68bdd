/*
 * Drives the bet screen in a browser, against a server that each test sets up through
 * `server.control`. A test puts links to the screens it needs into the app's config, opens the app
 * logged in and goes in by the side menu, so the config has to be in place before the login. One
 * lottery per type code comes from the server's own list: a loop makes a test for each type, and
 * the other tests look theirs up by code. These cover what outlasts a visit to another screen, how
 * refused requests are tried again, and a login that ends while a panel is open.
 */
import type { Page } from "@playwright/test";
import { type Lottery, lotteries } from "../server/world/lotteries";
import { expect, expectClearOfBar, openLoggedIn, sentTo, test } from "./app";
import { periodsBegun } from "./betRoute";
import { openFromHeader, openFromSideMenu, sideMenu } from "./sideMenu";

/** One lottery of each type, with periods long enough to last for a test. */
const ofEachType = [...new Map(lotteries.map((one) => [one.lotteryTypeCode, one])).values()];

/**
 * Serves twice: whole as a link in the config, and by its `label` to find that link again in the
 * menu.
 */
const entry = ({ lotteryName, lotteryCode, lotteryTypeCode }: Lottery) => ({
  label: `去${lotteryName}`,
  navigate: "LotteryPurchase",
  query: { lotteryCode, lotteryTypeCode, lotteryName },
});

/**
 * `type` has to be a code from the list: the cast drops the `undefined` that `find` gives for any
 * other.
 */
const lotteryOf = (type: string) =>
  ofEachType.find(({ lotteryTypeCode }) => lotteryTypeCode === type) as Lottery;

const content = (page: Page) => page.getByTestId("play-content");

/** Goes through the plays within the page: from outside, each would cost several round trips. */
const openEveryPlay = (page: Page) =>
  page.evaluate(async () => {
    // Matches the start of a test id, so `play-` would also catch `play-content`, which is taken
    // out by name. A `clientHeight` of 0 drops what is in the document without being laid out, as
    // under `display: none`.
    const shown = (id: string) =>
      [...document.querySelectorAll<HTMLElement>(`[data-testid^="${id}"]`)].filter(
        ({ clientHeight, dataset }) => clientHeight > 0 && dataset.testid !== "play-content",
      );
    // Asks for a digit, so that an element for odds that is still empty keeps the wait going.
    const hasOdds = () =>
      [...shown("option-odds"), ...shown("odds-line")].some(({ textContent }) =>
        /\d/.test(textContent ?? ""),
      );
    // Looks once per frame for at most 15 seconds. It returns false instead of throwing when the
    // time is up, so that one faulty play doesn't end the walk through the others.
    const until = async (isReady: () => boolean) => {
      const end = Date.now() + 15_000;
      while (!isReady() && Date.now() < end) await new Promise(requestAnimationFrame);
      return isReady();
    };

    let opened = 0;
    const faulty: string[] = [];
    // The groups are listed once, before the first click, but the plays anew under each group.
    for (const group of shown("group-")) {
      group.click();
      // A wait that runs out is not noted here, since the check of each play below asks for odds
      // again.
      await until(hasOdds);
      for (const play of shown("play-")) {
        play.click();
        opened += 1;
        const name = play.textContent ?? "";
        // The name in the title keeps the play before from passing for this one while the screen
        // changes. Beyond that there must be a row to pick from or a field for entries, and odds
        // with a digit.
        const isReady = await until(
          () =>
            shown("bet-title").some(({ textContent }) => textContent?.includes(name)) &&
            shown("pick-row").length + shown("entries").length > 0 &&
            hasOdds(),
        );
        if (!isReady) faulty.push(`${group.textContent} ${name}`);
      }
    }
    return { opened, faulty };
  });

// Runs while the file loads, so each type has a test of its own and a failure in one doesn't hide
// the others.
for (const lottery of ofEachType) {
  const { lotteryTypeCode } = lottery;
  test(`every play of ${lotteryTypeCode} opens with its rows and odds`, async ({
    page,
    server,
  }) => {
    // Triples the timeout, as each play may take up to 15 seconds to get ready.
    test.slow();
    await server.control({ config: sideMenu(entry(lottery)) });
    await openLoggedIn(page);
    await openFromSideMenu(page, entry(lottery).label);
    await content(page).waitFor();
    await expect(
      page.getByTestId(lotteryTypeCode === "ZHISHU" ? "index-header" : "draw-line"),
    ).toBeVisible();

    const { opened, faulty } = await openEveryPlay(page);
    // Compared as a list, not by its length, so that a failure prints the group and the play.
    expect(faulty).toEqual([]);
    // Without plays the loops would do nothing and `faulty` would stay empty, so the list alone
    // proves little.
    expect(opened).toBeGreaterThan(0);
  });
}

test("picks outlast a look at the draws; another lottery from a screen above starts afresh", async ({
  page,
  server,
}) => {
  const [first, second] = [lotteryOf("SSC"), lotteryOf("K3")];
  const query = { ...entry(first).query, jumpType: "lottery" };
  const history = { label: "历史", navigate: "OpenRecords", query };
  await server.control({ config: sideMenu(history, entry(second)) });
  await openLoggedIn(page);
  await openFromSideMenu(page, "历史");
  await page.getByTestId("bet").click();
  await content(page).waitFor();
  await page.getByTestId("random-or-reset").click();
  await expectClearOfBar(page);
  await page.getByTestId("random-2").click();
  await expect(page.getByTestId("basket-row")).toHaveCount(2);
  await expectClearOfBar(page);

  // More than one screen can be in the page at a time, and Playwright refuses a click whose
  // locator matches several elements, so the visible button is singled out.
  await page.getByTestId("back").filter({ visible: true }).click();
  await expect(page.getByTestId("open-basket")).toContainText("2");
  // A pick that is not in the basket. It has to go as well when the lottery changes: the totals
  // must then say 0 bets.
  await page.getByTestId("option-0-1").click();

  // What is looked up closes nothing, also where the bet screen was opened from there.
  await page.getByTestId("bet-help").click();
  await page.getByTestId("help-drawrecords").click();
  await expect(page.getByTestId("record").filter({ visible: true }).first()).toBeVisible();
  await page.getByTestId("back").filter({ visible: true }).click();
  await expect(page.getByTestId("open-basket")).toContainText("2");
  // The basket now lies above the bet screen, and the other lottery is chosen from there.
  await page.getByTestId("open-basket").click();
  await openFromHeader(page, entry(second).label);

  await expect(page.getByTestId("bet-title")).toContainText(second.lotteryName);
  await expect(page.getByTestId("group-HZ")).toBeVisible();
  await expect(page.getByTestId("totals")).toContainText("共0注");
  await expect(page.getByTestId("open-basket")).toHaveCount(0);
});

test("the index of an index lottery drops down over its picks", async ({ page, server }) => {
  const lottery = lotteryOf("ZHISHU");
  await server.control({ config: sideMenu(entry(lottery)), clockShift: periodsBegun() });
  await openLoggedIn(page);
  await openFromSideMenu(page, entry(lottery).label);
  await content(page).waitFor();
  await page.getByTestId("index-trend").click();
  await expect(page.getByTestId("chart").locator("canvas")).toBeVisible();
  await expect(page.getByTestId("index-overview")).toContainText(/冠军号：\d/);

  // A refused request takes the veil away, and the same interval can be asked for again.
  await server.control({ paths: { "gupiao/klineQueryPage": { code: "1" } } });
  await page.getByTestId("index-tab-2").click();
  await expect(page.getByTestId("kline-veil")).toHaveCount(0);
  await expect(page.getByTestId("chart")).toHaveCount(0);
  // `null` lifts the refusal for this path.
  await server.control({ paths: { "gupiao/klineQueryPage": null } });
  await page.getByTestId("kline-5").click();
  await expect(page.getByTestId("chart").locator("canvas")).toBeVisible();
  for (const choice of ["kline-30", "index-tab-1", "index-tab-2"]) {
    await page.getByTestId(choice).click();
  }
  const intervals = async () =>
    (await sentTo(server, "klineQueryPage")).slice(-2).map(({ klineType }) => klineType);
  // The interval stays at 30 across the change of tabs. It is polled because a request may still
  // be under way when the last click returns.
  await expect.poll(intervals).toEqual(["30", "30"]);

  // The back key closes it, but not from another screen.
  await page.getByTestId("bet-help").click();
  await page.getByText("开奖历史").click();
  await page.getByTestId("records").waitFor();
  await page.keyboard.press("Escape");
  await page.getByTestId("back").filter({ visible: true }).click();
  await expect(page.getByTestId("index-box")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByTestId("index-box")).toHaveCount(0);
});

test("what does not load can be loaded again", async ({ page, server }) => {
  const lottery = lotteryOf("SSC");
  const [plays, odds] = ["playway/getTreeByLtc", "playwayreward/getMemRewardSeekBarVoList"];
  await server.control({ config: sideMenu(entry(lottery)) });
  await openLoggedIn(page);
  // Both requests are refused, then let through one after the other: the first retry brings the
  // plays, the second their odds.
  await server.control({ paths: { [plays]: { code: "1" }, [odds]: { code: "1" } } });
  await openFromSideMenu(page, entry(lottery).label);
  // A locator is looked up anew at each use, so this one serves for both failures.
  const retry = page.getByTestId("retry").filter({ visible: true });
  await retry.waitFor();
  await server.control({ paths: { [plays]: null } });
  await retry.click();
  // Has to come before the next wait for `retry`, which the button of the first failure could
  // otherwise satisfy at once.
  await page.getByTestId("group-DWD").waitFor();
  await retry.waitFor();
  await server.control({ paths: { [odds]: null } });
  await retry.click();
  await expect(page.getByTestId("pick-row").first()).toBeVisible();
});

test("a panel that an ended login has closed opens again", async ({ page, server }) => {
  const lottery = lotteryOf("SSC");
  await server.control({
    config: { ...sideMenu(entry(lottery)), off_line_config: { is_error_alter: "y" } },
  });
  await openLoggedIn(page);
  let ask = () => {};
  // Holds the balance request until `ask` is called, so that the test decides when the app hears
  // of its ended login. The panel can thus be opened first.
  await page.route("**/wallet/getBalance", async (route) => {
    await new Promise<void>((release) => {
      ask = release;
    });
    await route.continue();
  });
  await openFromSideMenu(page, entry(lottery).label);
  const panel = page.getByTestId("playway-group");
  await page.getByTestId("bet-title").click();
  await expect(panel).toBeVisible();

  // The tokens expire before the held request goes on, so it reaches the server with a login that
  // has ended.
  await server.control({ expireTokens: true });
  ask();
  await page.getByText("立即登录").waitFor();
  await expect(panel).toHaveCount(0);
  await page.getByText("取消", { exact: true }).click();
  await page.getByTestId("bet-title").click();
  await expect(panel).toBeVisible();
});
