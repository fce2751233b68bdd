/**
 * What one frame costs while a home with the forum is scrolled, in milliseconds, in a browser slowed
 * four times: `app` is the time of scripts, styles and layout, `all` has the browser's painting too,
 * which a phone does otherwise. `browser` is Playwright's, `origin` a practice server that also serves
 * the app. A frame lasts 16.7 ms.
 */
const slowdown = 4;
const rows = 20;
const frames = 240;

export async function benchScroll(browser, origin) {
  const order = (body) =>
    fetch(`${origin}/__control`, {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      body: JSON.stringify(body),
    });
  await order({
    config: {
      app_config: { template: { indexApp: "resazi" } },
      forum_config: { homeTopListLimit: rows, homeListLimit: rows },
    },
  });
  for (let row = 0; row < rows; row += 1) {
    const post = {
      title: `第${row}篇帖子的标题`,
      content: "<p>每一篇都有几句正文，排成一行。</p>",
    };
    await order({ forumPost: { ...post, type: 0 } });
    await order({ forumPost: { ...post, type: 1 } });
  }
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    timezoneId: "Asia/Shanghai",
  });
  try {
    const page = await context.newPage();
    await page.goto(origin);
    await page
      .getByTestId("forum-headline")
      .nth(rows - 1)
      .waitFor();
    await page
      .getByTestId("forum-post")
      .nth(rows - 1)
      .waitFor();
    await page.waitForTimeout(3000);

    const browserTools = await context.newCDPSession(page);
    // The time of the thread: what else runs on the machine doesn't count.
    await browserTools.send("Performance.setTimeDomain", { timeDomain: "threadTicks" });
    await browserTools.send("Performance.enable");
    await browserTools.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
    const busy = async () => {
      const { metrics } = await browserTools.send("Performance.getMetrics");
      const spent = (...names) =>
        metrics.reduce((sum, { name, value }) => sum + (names.includes(name) ? value : 0), 0);
      return {
        app: spent("ScriptDuration", "RecalcStyleDuration", "LayoutDuration"),
        all: spent("TaskDuration"),
      };
    };
    const before = await busy();
    const moved = await page.getByTestId("forum-block").evaluate(async (block, count) => {
      let list = block;
      while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
      const step = (list.scrollHeight - list.clientHeight) / count;
      for (let frame = 1; frame <= count; frame += 1) {
        list.scrollTop = frame * step;
        await new Promise(requestAnimationFrame);
      }
      return list.scrollTop;
    }, frames);
    const after = await busy();
    if (moved < 3000) throw new Error(`The page moved by ${moved} only`);
    const each = (name) => ((after[name] - before[name]) * 1000) / frames;
    return { app: each("app"), all: each("all") };
  } finally {
    await context.close();
    await fetch(`${origin}/__reset`, { method: "POST" });
  }
}
