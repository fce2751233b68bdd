/**
 * From a tap on an option to its new picture: what the page has to do for it, in milliseconds, in a
 * browser slowed four times. `browser` is Playwright's, `origin` a practice server that also serves
 * the app, `bareOrigin` one with the bare page. `SKIN=qusaro` measures that lottery-hall template alone.
 */
import { tsImport } from "tsx/esm/api";

const slowdown = 4;
const taps = 24;

const ids = (start, ends) => ends.map((end) => `option-${start}${end}`);
const upTo = (count, width) =>
  Array.from({ length: count }, (_, i) => String(i + 1).padStart(width, "0"));

/**
 * The fullest pickers. An odd number of taps on each of eight options leaves them all picked; an
 * even number on one of those picked before leaves that one picked, too.
 */
const pickers = {
  "ten rows of ten cars": {
    route: "LotteryPurchase",
    lottery: { lotteryCode: "BJPK10", lotteryTypeCode: "PK10", lotteryName: "赛车" },
    open: ["group-DWD"],
    options: ids("0-", upTo(8, 2)),
    bets: 8,
  },
  "a hundred numbers with odds": {
    route: "LotteryCredit",
    lottery: { lotteryCode: "PL3", lotteryTypeCode: "PL3", lotteryName: "排列三" },
    open: ["group-SANZDW@XY"],
    options: ids("SANZDW@XY-", upTo(8, 3)),
    bets: 8,
  },
  "twelve signs that make 792 bets": {
    route: "LotteryCredit",
    lottery: { lotteryCode: "HKLHC", lotteryTypeCode: "LHC", lotteryName: "六合彩" },
    open: [
      "group-LIANXIAO@XY",
      "page-tab-五连肖",
      ...ids("LIANXIAO_5@XY-", [..."鼠牛虎兔龙蛇马羊猴鸡狗猪"]),
    ],
    options: ids("LIANXIAO_5@XY-", ["龙"]),
    bets: 792,
  },
};

const linkTo = ({ route, lottery }) => ({
  type: "link",
  label: "直达",
  img: "trend.png",
  navigate: route,
  query: lottery,
});

async function openPicker(page, origin, presses) {
  await page.goto(origin);
  await page.getByTestId("tab-IndexPage").waitFor();
  await page.evaluate(() => {
    const account = { memberAccount: "demo88", password: "demo1234" };
    localStorage.setItem("USERACCOUNT", JSON.stringify(account));
    localStorage.setItem("TOKEN", JSON.stringify("ended"));
  });
  await page.goto(origin);
  await page.getByTestId("recommended").getByText("直达").tap();
  await page.getByTestId("play-content").waitFor();
  for (const testId of presses) {
    // Some skins have the play groups behind the title.
    if (testId.startsWith("group-") && !(await page.getByTestId(testId).isVisible())) {
      await page.getByTestId("bet-title").tap();
    }
    await page.getByTestId(testId).tap();
  }
}

/**
 * What each page's thread does from a click until its picture is painted, by its own clock: what else
 * runs on the machine doesn't count.
 */
function answerTimes(events) {
  const pictures = events
    .filter(({ name, dur }) => name === "Layerize" && dur)
    .sort((first, second) => first.ts - second.ts);
  return events
    .filter(({ name, args }) => name === "EventDispatch" && args.data.type === "click")
    .sort((first, second) => first.ts - second.ts)
    .map(({ pid, tid, ts, tts }) => {
      const picture = pictures.find((one) => one.pid === pid && one.tid === tid && one.ts > ts);
      return (picture.tts + picture.tdur - tts) / 1000;
    });
}

const middle = (times) => times.sort((first, second) => first - second)[times.length >> 1];

/** A page on which `options` can be tapped in turn. */
async function openPage(browser, options, open) {
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    timezoneId: "Asia/Shanghai",
  });
  const page = await context.newPage();
  await open(page);
  const places = [];
  for (const testId of options) {
    const { x, y, width, height } = await page.getByTestId(testId).boundingBox();
    places.push([x + width / 2, y + height / 2]);
  }
  const browserTools = await context.newCDPSession(page);
  await browserTools.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
  return { page, places, close: () => context.close() };
}

const openBare = (browser, origin) =>
  openPage(browser, ids("", upTo(8, 2)), async (page) => {
    await page.goto(origin);
    await page.getByTestId("tab-购彩").tap();
  });

/** The middle answer time of each page. They take turns, so that both meet the same machine. */
async function measure(browser, pages) {
  await browser.startTracing(undefined, { categories: ["devtools.timeline"] });
  for (let tap = 0; tap < taps; tap += 1) {
    for (const { page, places } of pages) {
      // By touch, as the screens are opened: a mouse that has once been on a page has the browser
      // look for what lies under it after each change.
      await page.touchscreen.tap(...places[tap % places.length]);
      await page.waitForTimeout(200);
    }
  }
  const { traceEvents } = JSON.parse(String(await browser.stopTracing()));
  const times = answerTimes(traceEvents);
  const expected = taps * pages.length;
  if (times.length !== expected) throw new Error(`${expected} taps, ${times.length} answers`);
  return pages.map((_, at) => middle(times.filter((_time, i) => i % pages.length === at)));
}

async function measurePicker(browser, origin, skin, picker, bare) {
  await fetch(`${origin}/__control`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({
      config: {
        app_config: { recommend: { value: [linkTo(picker)] } },
        lotteryHall: { templateApp: skin },
      },
    }),
  });
  const open = (page) => openPicker(page, origin, picker.open);
  const screen = await openPage(browser, picker.options, open);
  try {
    const times = await measure(browser, [screen, bare]);
    // Some skins tell it only once an amount is typed.
    const picked = (await screen.page.getByTestId("totals").allInnerTexts()).join();
    if (picked && !new RegExp(`\\D${picker.bets} ?注`).test(picked)) {
      throw new Error(`Taps were lost: ${picked}`);
    }
    return times;
  } finally {
    await screen.close();
  }
}

/** Each bet screen's time by skin and picker, and that of a bare page in the same moments. */
export async function* benchTaps(browser, origin, bareOrigin) {
  const { betSkins } = await tsImport("../../src/app/betSkins.ts", import.meta.url);
  // "losafa" is "qusaro" in other colours.
  const all = ["usual", ...betSkins].filter((skin) => skin !== "losafa");
  const page = await openBare(browser, bareOrigin);
  for (const skin of process.env.SKIN ? [process.env.SKIN] : all) {
    for (const [name, picker] of Object.entries(pickers)) {
      const [time, bare] = await measurePicker(browser, origin, skin, picker, page);
      yield { skin, name, time, bare };
    }
  }
  await page.close();
}
