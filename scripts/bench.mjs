// How fast the app is. Names as arguments run only those figures: start, hall, scroll, tap, bets.
import { execFileSync, spawn } from "node:child_process";
import { build, ensureBuild, ensureChromium, ensurePackages, root } from "./setup.mjs";

ensurePackages();
const wanted = process.argv.slice(2);
const { chromium } = await import("@playwright/test");
const browser = await chromium.launch({ executablePath: await ensureChromium() });

const servers = [];
/** Serves a built app, with the practice server behind it. */
async function serve(folder, port) {
  const server = spawn("npx", ["tsx", "server/main.ts"], {
    cwd: root,
    detached: true,
    stdio: ["ignore", "pipe", "inherit"],
    env: { ...process.env, PORT: String(port), WEB_ROOT: folder },
  });
  servers.push(server);
  await new Promise((resolve) => server.stdout.once("data", resolve));
  return `http://localhost:${port}`;
}

ensureBuild("web", "dist");
const origin = await serve("dist", 8791);

const ms = (time) => `${time.toFixed(time < 100 ? 1 : 0)} ms`;
const figures = {
  async start() {
    build("web", "dist-bare", { env: { BENCH_ROOT: "scripts/bench/BarePage.tsx" } });
    const { benchStart } = await import("./bench/start.mjs");
    const { app, bare } = await benchStart(browser, origin, await serve("dist-bare", 8792));
    return `${ms(app)}, a bare page ${ms(bare)}: ${(app / bare).toFixed(2)} times`;
  },
  async hall() {
    const { benchHallTick } = await import("./bench/hallTick.mjs");
    return `${ms(await benchHallTick(browser, origin))} for a tick with 100 lotteries in view`;
  },
  async scroll() {
    const { benchScroll } = await import("./bench/scroll.mjs");
    const { app, all } = await benchScroll(browser, origin);
    return `${ms(app)} for a frame of the forum's home, slowed four times; ${ms(all)} with painting`;
  },
  async tap() {
    const { benchTaps } = await import("./bench/tap.mjs");
    const times = Object.entries(await benchTaps(browser, origin));
    const lines = times.map(([picker, time]) => `${ms(time)} among ${picker}`);
    return `from a tap to its drawing, slowed four times (a frame: 16.7 ms)\n  ${lines.join("\n  ")}`;
  },
  async bets() {
    return execFileSync("npx", ["tsx", "scripts/bench/bets.ts"], { cwd: root, encoding: "utf8" });
  },
};

try {
  for (const [name, measure] of Object.entries(figures)) {
    if (wanted.length && !wanted.includes(name)) continue;
    console.log(`${name}: ${await measure()}`);
  }
} finally {
  await browser.close();
  for (const server of servers) process.kill(-server.pid);
}
