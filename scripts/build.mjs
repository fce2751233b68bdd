/*
 * Bundles the app into `dist` for the web or, given "android" as its argument, into
 * `dist-android`.
 */
import { build, ensurePackages } from "./setup.mjs";

const platform = process.argv[2] ?? "web";
ensurePackages();
try {
  build(platform, platform === "web" ? "dist" : `dist-${platform}`);
} catch {
  console.error("The app could not be built: see the message above.");
  process.exitCode = 1;
}
