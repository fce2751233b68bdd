/**
 * Script time of one tick of the lottery hall while 100 lotteries count down in view, in
 * milliseconds. `browser` is Playwright's, `origin` a practice server that also serves the app.
 */
const lotteries = 100;
const ticks = 15;

const median = (times) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)];

async function openHall(page, origin) {
  // The app takes its measures from the window that it starts in.
  await page.setViewportSize({ width: 375, height: 812 });
  await page.goto(origin);
  await page.getByTestId("tab-LotteryHall").click();
  const rows = page.getByTestId("hall-all").locator('[data-testid^="lottery-"]');
  await rows.first().waitFor();
  const { height } = await rows.first().boundingBox();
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

    const session = await context.newCDPSession(page);
    await session.send("Performance.enable");
    const scriptTime = async () => {
      const { metrics } = await session.send("Performance.getMetrics");
      return metrics.find(({ name }) => name === "ScriptDuration").value * 1000;
    };
    // The clock ticks on full seconds: each span from one half second to the next holds one tick.
    const halfSecond = () => page.waitForTimeout(1000 - ((Date.now() + 500) % 1000));
    const times = [];
    await halfSecond();
    let before = await scriptTime();
    for (let tick = 0; tick < ticks; tick += 1) {
      await halfSecond();
      const now = await scriptTime();
      times.push(now - before);
      before = now;
    }
    // A refresh or the end of a period falls into few of these spans.
    return median(times);
  } finally {
    await context.close();
    await order({ lotteryCount: 32 });
  }
}
