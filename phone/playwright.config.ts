import { defineConfig } from "@playwright/test";
import shared from "../playwright.config";

/** The runner of the browser tests, with a phone in place of the browser. */
export default defineConfig(shared, {
  testDir: ".",
  outputDir: "../test-results/phone",
  timeout: 180_000,
});
