/**
 * From opening the page to a tab bar that answers, for the app and for a bare page with the same
 * tab bar. Both are release builds, opened in turn in one browser, each time as on a first visit.
 */
const rounds = 15;

const median = (times) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)];

async function open(browser, origin, tab) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  const page = await context.newPage();
  await page.goto("about:blank");
  await page.addInitScript((id) => {
    const look = () => {
      if (!document.querySelector(`[data-testid="${id}"]`)) return requestAnimationFrame(look);
      // Drawn in the frame after the one that found it.
      requestAnimationFrame(() => {
        window.usableAt = performance.now();
      });
    };
    look();
  }, tab);
  await page.goto(origin);
  const time = await (await page.waitForFunction(() => window.usableAt)).jsonValue();
  await context.close();
  return time;
}

export async function benchStart(browser, appOrigin, bareOrigin) {
  const app = [];
  const bare = [];
  for (let round = 0; round <= rounds; round += 1) {
    const times = [
      await open(browser, bareOrigin, "tab-首页"),
      await open(browser, appOrigin, "tab-IndexPage"),
    ];
    // The first round warms the browser up.
    if (round) {
      bare.push(times[0]);
      app.push(times[1]);
    }
  }
  return { app: median(app), bare: median(bare) };
}
