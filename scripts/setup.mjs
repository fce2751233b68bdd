import { execFileSync, spawnSync } from "node:child_process";
import { existsSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

export const root = fileURLToPath(new URL("..", import.meta.url));
const stamp = `${root}node_modules/.installed-lock`;

/** Whether `range` ("^20.19.4 || >=24.3.0") has this version of Node.js. */
const hasThisNode = (range) =>
  range.split(" || ").some((part) => {
    const own = process.versions.node;
    const lowest = part.replace(/^\D+/, "");
    const isNewer = own.localeCompare(lowest, "en", { numeric: true }) >= 0;
    return isNewer && (part.startsWith(">=") || parseInt(own, 10) === parseInt(lowest, 10));
  });

/** Installs the packages when the lock file has changed since the last installation. */
export function ensurePackages() {
  const { engines } = JSON.parse(readFileSync(`${root}package.json`, "utf8"));
  const fits = hasThisNode(engines.node);
  if (!fits) {
    console.warn(`Node.js ${process.versions.node} may fail here: ${engines.node} is needed.`);
  }
  // What doesn't run under an older Node.js is left out there: a newer one needs it.
  const wanted = `${fits ? "" : "incomplete "}${readFileSync(`${root}package-lock.json`, "utf8")}`;
  if (existsSync(stamp) && readFileSync(stamp, "utf8") === wanted) return;
  console.log("Installing packages …");
  const done = spawnSync("npm", ["ci", "--no-audit", "--no-fund"], { cwd: root, stdio: "inherit" });
  if (done.status !== 0) {
    console.error("The packages could not be installed: see npm's message above.");
    process.exit(1);
  }
  writeFileSync(stamp, wanted);
}

/** The shell without a window comes first: it takes half the work for the same pages. */
const names = [
  "chromium-headless-shell",
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
];

function installedChromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  for (const name of names) {
    const found = spawnSync("which", [name], { encoding: "utf8" }).stdout?.trim();
    if (found) return found;
  }
}

const quietly = (command, args) => spawnSync(command, args, { stdio: "ignore" }).status === 0;

/**
 * The browser that the tests drive: the one named by CHROMIUM_PATH, else one on the PATH, else a
 * new one from the system's packages (with a font for Chinese) or from Playwright's installer.
 */
export async function ensureChromium() {
  const hasFont = () => spawnSync("fc-list", [":lang=zh"], { encoding: "utf8" }).stdout?.trim();
  let path = installedChromium();
  if (path && hasFont()) return path;

  const isRoot = process.getuid?.() === 0;
  if (isRoot && quietly("which", ["apt-get"])) {
    console.log("Installing Chromium and a Chinese font …");
    quietly("apt-get", ["update"]);
    quietly("apt-get", ["install", "-y", "fonts-noto-cjk"]);
    for (const name of names.slice(0, 2)) {
      path ??= quietly("apt-get", ["install", "-y", name]) ? installedChromium() : undefined;
    }
  }
  if (path) return path;

  const { chromium } = await import("@playwright/test");
  const own = chromium.executablePath();
  if (existsSync(own) && statSync(own).isFile()) return own;
  console.log("Installing Playwright's Chromium …");
  if (quietly("npx", ["playwright", "install", "chromium"]) && existsSync(own)) return own;

  console.error(
    "No Chromium was found, and none could be installed. Install one (for example with " +
      "`sudo apt-get install chromium fonts-noto-cjk`) or name yours in CHROMIUM_PATH.",
  );
  process.exit(1);
}

/** Bundles the app for release. Needs no network. */
export function build(platform, outputDir, { env, options = [] } = {}) {
  const fresh = process.env.CI ? ["--clear"] : [];
  execFileSync(
    "npx",
    ["expo", "export", "-p", platform, "--output-dir", outputDir, ...fresh, ...options],
    {
      cwd: root,
      stdio: "inherit",
      env: { ...process.env, EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", ...env },
    },
  );
}

/** With `KEEP_BUILD`, an earlier build does. */
export function ensureBuild(platform, outputDir, settings) {
  if (process.env.KEEP_BUILD && existsSync(root + outputDir)) return;
  build(platform, outputDir, settings);
}
