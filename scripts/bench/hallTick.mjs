/**
 * Script time of one tick of the lottery hall while 100 lotteries count down in view, in
 * milliseconds. `browser` is Playwright's, `origin` a practice server that also serves the app.
 */
const lotteries = 100;
const ticks = 15;

async function openHall(page, origin) {
  // The app takes its measures from the window that it starts in.
  await page.setViewportSize({ width: 375, height: 812 });
  await page.goto(origin);
  await page.getByTestId("tab-LotteryHall").click();
  const rows = page.getByTestId("hall-all").locator('[data-testid^="lottery-"]');
  await rows.first().waitFor();
  const { height } = await rows.first().boundingBox();
  // The app stands in a frame of a phone's height, however high the window is.
  await page.addStyleTag({ content: "body { max-height: none !important }" });
  await page.setViewportSize({ width: 375, height: Math.ceil(height * 1.2 * lotteries) });
  await rows.nth(lotteries - 1).waitFor();
}

export async function benchHallTick(browser, origin) {
  const order = (body) =>
    fetch(`${origin}/__control`, {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      body: JSON.stringify(body),
    });
  await order({ lotteryCount: lotteries });
  const context = await browser.newContext({ timezoneId: "Asia/Shanghai" });
  try {
    const page = await context.newPage();
    await openHall(page, origin);
    await page.waitForTimeout(3000);

    await browser.startTracing(page, { categories: ["devtools.timeline"] });
    await page.waitForTimeout(ticks * 1000);
    const { traceEvents } = JSON.parse(String(await browser.stopTracing()));
    // Each tick is a timer with the drawing that follows it. No other timer has as much to do, and
    // the time of its thread leaves out what other programs took meanwhile.
    const timers = traceEvents
      .filter(({ name }) => name === "TimerFire")
      .map(({ tdur, dur }) => (tdur ?? dur) / 1000)
      .sort((first, second) => second - first);
    return timers[Math.floor(ticks / 2)];
  } finally {
    await context.close();
    await order({ lotteryCount: 32 });
  }
}
