// Everything that must hold before a change goes in. Names of steps as arguments run only those, and
// any others are parts of file names: only such tests run.
import { spawnSync } from "node:child_process";
import { mkdirSync, readFileSync, rmSync } from "node:fs";
import { ensureBuild, ensureChromium, ensurePackages, root } from "./setup.mjs";

ensurePackages();
const named = process.argv.slice(2);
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

function playwright(name, args, env) {
  // Playwright looks in whole paths, and the project may lie in a folder of such a name. A line
  // number ("home.spec.ts:24") stays at the end.
  const tests = files.map((file) => file.replace(/(:\d+)?$/, "[^/]*$$$1"));
  // What a busy machine spoils once is listed as flaky, and fails nothing.
  const ok = run(["playwright", "test", "--retries=1", ...args, ...tests], {
    ...env,
    PLAYWRIGHT_JSON_OUTPUT_NAME: `${results}${name}.json`,
  });
  count(`${name}.json`, ({ stats }) => [stats.expected + stats.flaky, stats.unexpected]);
  return ok;
}

const steps = {
  // What runs in web pages is read again, by what old web views know.
  types: () => run(["tsc", "--noEmit"]) && run(["tsc", "--noEmit", "-p", "tsconfig.pages.json"]),
  lint: () => run(["biome", "check", "."]),
  rules: () => {
    const reporters = ["--reporter=default", "--reporter=json"];
    const ok = run([
      "vitest",
      "run",
      ...files,
      ...reporters,
      `--outputFile.json=${results}rules.json`,
    ]);
    count("rules.json", (r) => [r.numPassedTests, r.numFailedTests + r.numFailedTestSuites]);
    return ok;
  },
  phone: () => {
    // As the release's before it is compiled, which one of the tests does.
    ensureBuild("android", "dist-phone", { options: ["--no-bytecode", "--no-minify"] });
    return playwright("phone", ["--config=phone"], { WEB_ROOT: "dist-phone" });
  },
  browser: async () => {
    const chromium = await ensureChromium();
    ensureBuild("web", "dist");
    return playwright("browser", [], { CHROMIUM_PATH: chromium });
  },
};

const wanted = named.filter((name) => name in steps);
const files = named.filter((name) => !(name in steps));
if (files.length && !wanted.length) {
  console.error(`Name a step before ${files.join(" ")}: ${Object.keys(steps).join(", ")}`);
  process.exit(1);
}

const failed = [];
for (const [name, step] of Object.entries(steps)) {
  if (wanted.length && !wanted.includes(name)) continue;
  console.log(`\n── ${name}`);
  if (!(await step())) failed.push(name);
}
console.log(`\n${failed.length ? `Failed: ${failed.join(", ")}` : "All steps passed."}`);
console.log(`${counted.passed} passed, ${counted.failed} failed`);
process.exit(failed.length ? 1 : 0);
