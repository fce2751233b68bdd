/**
 * What the page has to do for one tapped ball, in milliseconds, in a browser slowed four times: on
 * the largest picker, ten rows of ten cars. `browser` is Playwright's, `origin` a practice server
 * that also serves the app. A frame lasts 16.7 ms.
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
    await browserTools.send("Performance.enable", { timeDomain: "threadTicks" });
    const worked = async () => {
      const { metrics } = await browserTools.send("Performance.getMetrics");
      return metrics.find(({ name }) => name === "TaskDuration").value * 1000;
    };
    const times = [];
    for (let tap = 0; tap < taps; tap += 1) {
      const [x, y] = balls[tap % balls.length];
      await page.mouse.move(x, y);
      await page.waitForTimeout(150);
      const before = await worked();
      await page.mouse.down();
      await page.mouse.up();
      await page.waitForTimeout(100);
      times.push((await worked()) - before);
    }
    const picked = await page.getByTestId("totals").innerText();
    // An odd number of taps on each of the eight balls leaves them all picked.
    if (!picked.includes("共8注")) throw new Error(`Taps were lost: ${picked}`);
    return times.sort((first, second) => first - second)[taps / 2];
  } finally {
    await context.close();
  }
}
