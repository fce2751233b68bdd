/**
 * From a tap on an option to its new picture: what the page has to do for it, in milliseconds, in a
 * browser slowed four times. `browser` is Playwright's, `origin` a practice server that also serves
 * the app. A frame lasts 16.7 ms. `SKIN=qusaro` has the bet screens of that lottery-hall template.
 */
const slowdown = 4;
const taps = 40;

const ids = (start, ends) => ends.map((end) => `option-${start}-${end}`);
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
    options: ids("0", upTo(8, 2)),
    bets: 8,
  },
  "a hundred numbers with odds": {
    route: "LotteryCredit",
    lottery: { lotteryCode: "PL3", lotteryTypeCode: "PL3", lotteryName: "排列三" },
    open: ["group-SANZDW@XY"],
    options: ids("SANZDW@XY", upTo(8, 3)),
    bets: 8,
  },
  "twelve signs that make 792 bets": {
    route: "LotteryCredit",
    lottery: { lotteryCode: "HKLHC", lotteryTypeCode: "LHC", lotteryName: "六合彩" },
    open: [
      "group-LIANXIAO@XY",
      "page-tab-五连肖",
      ...ids("LIANXIAO_5@XY", [..."鼠牛虎兔龙蛇马羊猴鸡狗猪"]),
    ],
    options: ids("LIANXIAO_5@XY", ["龙"]),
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
  await page.getByTestId("recommended").getByText("直达").click();
  await page.getByTestId("play-content").waitFor();
  for (const testId of presses) {
    // Some skins have the play groups behind the title.
    if (testId.startsWith("group-") && !(await page.getByTestId(testId).isVisible())) {
      await page.getByTestId("bet-title").click();
    }
    await page.getByTestId(testId).click();
  }
}

/**
 * What the page's thread does from each click until its picture is painted, by its own clock: what
 * else runs on the machine doesn't count.
 */
function answerTimes(events) {
  const clicks = events.filter(
    ({ name, args }) => name === "EventDispatch" && args.data.type === "click",
  );
  const pictures = events
    .filter(({ name, dur }) => name === "Layerize" && dur)
    .sort((first, second) => first.ts - second.ts);
  return clicks.map(({ pid, tid, ts, tts }) => {
    const picture = pictures.find((one) => one.pid === pid && one.tid === tid && one.ts > ts);
    return (picture.tts + picture.tdur - tts) / 1000;
  });
}

/** The middle one of all answer times, by picker. */
export async function benchTaps(browser, origin) {
  const times = {};
  for (const [name, picker] of Object.entries(pickers)) {
    times[name] = await benchPicker(browser, origin, picker);
  }
  return times;
}

async function benchPicker(browser, origin, picker) {
  await fetch(`${origin}/__control`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({
      config: {
        app_config: { recommend: { value: [linkTo(picker)] } },
        lotteryHall: { templateApp: process.env.SKIN ?? "" },
      },
    }),
  });
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    timezoneId: "Asia/Shanghai",
  });
  try {
    const page = await context.newPage();
    await openPicker(page, origin, picker.open);
    const places = [];
    for (const testId of picker.options) {
      const { x, y, width, height } = await page.getByTestId(testId).boundingBox();
      places.push([x + width / 2, y + height / 2]);
    }

    const browserTools = await context.newCDPSession(page);
    await browserTools.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
    await browser.startTracing(page, { categories: ["devtools.timeline"] });
    for (let tap = 0; tap < taps; tap += 1) {
      // By touch: a mouse would have the browser look for what lies under it after each change.
      await page.touchscreen.tap(...places[tap % places.length]);
      await page.waitForTimeout(200);
    }
    const { traceEvents } = JSON.parse(String(await browser.stopTracing()));
    const times = answerTimes(traceEvents);
    if (times.length !== taps) throw new Error(`${taps} taps, ${times.length} answers`);
    const picked = await page.getByTestId("totals").innerText();
    if (!new RegExp(`\\D${picker.bets} ?注`).test(picked))
      throw new Error(`Taps were lost: ${picked}`);
    return times.sort((first, second) => first - second)[taps / 2];
  } finally {
    await context.close();
  }
}
