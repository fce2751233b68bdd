// How fast the app is. Names as arguments run only those figures: start, hall, scroll, tap, bets.
import { execFileSync, spawn } from "node:child_process";
import { ensureBuild, ensureChromium, ensurePackages, root } from "./setup.mjs";

// Playwright is imported dynamically below, so this call can come first; a static import would be
// resolved before any line here ran.
ensurePackages();
const wanted = process.argv.slice(2);
const { chromium } = await import("@playwright/test");
const browser = await chromium.launch({ executablePath: await ensureChromium() });

const servers = [];
/** Serves a built app, with the practice server behind it. */
async function serve(folder) {
  // Port 0 lets the system choose a free one, so the servers of both builds can run at once.
  // Detached makes the child the leader of its own process group, which the kill at the end relies
  // on.
  const server = spawn("npx", ["tsx", "server/main.ts"], {
    cwd: root,
    detached: true,
    stdio: ["ignore", "pipe", "inherit"],
    env: { ...process.env, PORT: "0", WEB_ROOT: folder },
  });
  servers.push(server);
  // The chosen port is learned from the server's output, so the first chunk has to hold the
  // address; without one, match gives null and the next line throws.
  const told = await new Promise((resolve) => server.stdout.once("data", resolve));
  return String(told).match(/http:\S+/)[0];
}

let bare;
/** A bare page that is built and served as the app is: machines differ, what lies between the two less. */
const bareOrigin = () => {
  // Keeps the promise rather than the address, so start and tap share one build and one server,
  // and a run of other figures makes neither.
  if (!bare) {
    ensureBuild("web", "dist-bare", { env: { BENCH_ROOT: "scripts/bench/BarePage.tsx" } });
    bare = serve("dist-bare");
  }
  return bare;
};

ensureBuild("web", "dist");
const origin = await serve("dist");

const ms = (time) => `${time.toFixed(time < 100 ? 1 : 0)} ms`;
const figures = {
  async start() {
    const { benchStart } = await import("./bench/start.mjs");
    const { app, bare } = await benchStart(browser, origin, await bareOrigin());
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
    console.log(
      "tap, beside one on a bare page of a hundred options; the aim is 1.5 times its time",
    );
    for await (const { skin, name, time, bare } of benchTaps(browser, origin, await bareOrigin())) {
      console.log(`  ${(time / bare).toFixed(2)} times, ${ms(time)}: ${skin}, ${name}`);
    }
  },
  async bets() {
    return execFileSync("npx", ["tsx", "scripts/bench/bets.ts"], { cwd: root, encoding: "utf8" });
  },
};

try {
  for (const [name, measure] of Object.entries(figures)) {
    if (wanted.length && !wanted.includes(name)) continue;
    const figure = await measure();
    // tap prints its own lines and returns nothing, so it gets no line here.
    if (figure) console.log(`${name}: ${figure}`);
  }
} finally {
  await browser.close();
  // A negative pid signals the whole process group, so the server that npx started ends along with
  // npx.
  for (const server of servers) process.kill(-server.pid);
}
