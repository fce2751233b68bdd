/**
 * From a tap on a ball to its new picture: what the page has to do for it, in milliseconds, in a
 * browser slowed four times, on the largest picker, ten rows of ten cars. `browser` is Playwright's,
 * `origin` a practice server that also serves the app. A frame lasts 16.7 ms.
 */
const slowdown = 4;
const taps = 40;

const lottery = { lotteryCode: "BJPK10", lotteryTypeCode: "PK10", lotteryName: "赛车" };
const link = {
  type: "link",
  label: "直达",
  img: "trend.png",
  navigate: "LotteryPurchase",
  query: lottery,
};

async function openPicker(page, origin) {
  await page.goto(origin);
  await page.getByTestId("tab-IndexPage").waitFor();
  await page.evaluate(() => {
    const account = { memberAccount: "demo88", password: "demo1234" };
    localStorage.setItem("USERACCOUNT", JSON.stringify(account));
    localStorage.setItem("TOKEN", JSON.stringify("ended"));
  });
  await page.goto(origin);
  await page.getByTestId("recommended").getByText(link.label).click();
  await page.getByTestId("play-content").waitFor();
  await page.getByTestId("group-DWD").click();
  await page.getByTestId("option-9-10").waitFor();
}

const drawing = ["UpdateLayoutTree", "Layout", "PrePaint", "Paint", "Layerize", "Commit"];

/** Each click with the steps of drawing that follow it, by the time of their thread alone. */
function answerTimes(events) {
  const clicks = events.filter(
    ({ name, args }) => name === "EventDispatch" && args.data.type === "click",
  );
  return clicks.map((click) => {
    const later = events
      .filter(({ pid, tid, ts }) => pid === click.pid && tid === click.tid && ts > click.ts)
      .sort((first, second) => first.ts - second.ts);
    const steps = drawing.map((step) => later.find(({ name, dur }) => name === step && dur));
    return [click, ...steps].reduce((sum, step) => sum + (step?.tdur ?? step?.dur ?? 0), 0) / 1000;
  });
}

export async function benchBallTap(browser, origin) {
  await fetch(`${origin}/__control`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ config: { app_config: { recommend: { value: [link] } } } }),
  });
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    timezoneId: "Asia/Shanghai",
  });
  try {
    const page = await context.newPage();
    await openPicker(page, origin);
    const balls = [];
    for (const number of ["01", "02", "03", "04", "05", "06", "07", "08"]) {
      const { x, y, width } = await page.getByTestId(`option-0-${number}`).boundingBox();
      balls.push([x + width / 2, y + width / 2]);
    }

    const browserTools = await context.newCDPSession(page);
    await browserTools.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
    await browser.startTracing(page, { categories: ["devtools.timeline"] });
    for (let tap = 0; tap < taps; tap += 1) {
      await page.mouse.click(...balls[tap % balls.length]);
      await page.waitForTimeout(200);
    }
    const { traceEvents } = JSON.parse(String(await browser.stopTracing()));
    const times = answerTimes(traceEvents);
    if (times.length !== taps) throw new Error(`${taps} taps, ${times.length} answers`);
    const picked = await page.getByTestId("totals").innerText();
    // An odd number of taps on each of the eight balls leaves them all picked.
    if (!picked.includes("共8注")) throw new Error(`Taps were lost: ${picked}`);
    return times.sort((first, second) => first - second)[taps / 2];
  } finally {
    await context.close();
  }
}
