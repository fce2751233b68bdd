// Everything that must hold before a change goes in. Names of steps as arguments run only those.
import { spawnSync } from "node:child_process";
import { mkdirSync, readFileSync, rmSync } from "node:fs";
import { build, ensureChromium, ensurePackages, root } from "./setup.mjs";

ensurePackages();
const wanted = process.argv.slice(2);
const results = `${root}test-results/`;
rmSync(results, { recursive: true, force: true });
mkdirSync(results, { recursive: true });

const run = (args, env = {}) =>
  spawnSync("npx", args, { cwd: root, stdio: "inherit", env: { ...process.env, ...env } })
    .status === 0;

const counted = { passed: 0, failed: 0 };
function count(file, read) {
  try {
    const [passed, failed] = read(JSON.parse(readFileSync(`${results}${file}`, "utf8")));
    counted.passed += passed;
    counted.failed += failed;
  } catch {
    counted.failed += 1;
  }
}

const steps = {
  types: () => run(["tsc", "--noEmit"]),
  lint: () => run(["biome", "check", "."]),
  rules: () => {
    const reporters = ["--reporter=default", "--reporter=json"];
    const ok = run(["vitest", "run", ...reporters, `--outputFile.json=${results}rules.json`]);
    count("rules.json", (r) => [r.numPassedTests, r.numFailedTests + r.numFailedTestSuites]);
    return ok;
  },
  browser: async () => {
    const chromium = await ensureChromium();
    if (!process.env.KEEP_BUILD) build("web", "dist");
    // What a busy machine spoils once is listed as flaky, and fails nothing.
    const ok = run(["playwright", "test", "--retries=1"], {
      CHROMIUM_PATH: chromium,
      PLAYWRIGHT_JSON_OUTPUT_NAME: `${results}browser.json`,
    });
    count("browser.json", ({ stats }) => [stats.expected + stats.flaky, stats.unexpected]);
    return ok;
  },
};

const failed = [];
for (const [name, step] of Object.entries(steps)) {
  if (wanted.length && !wanted.includes(name)) continue;
  console.log(`\n── ${name}`);
  if (!(await step())) failed.push(name);
}
console.log(`\n${failed.length ? `Failed: ${failed.join(", ")}` : "All steps passed."}`);
console.log(`${counted.passed} passed, ${counted.failed} failed`);
process.exit(failed.length ? 1 : 0);
