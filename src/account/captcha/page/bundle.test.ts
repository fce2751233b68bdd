/*
 * Bundles the page script afresh and compares it with the stored one, so a forgotten rebuild
 * fails.
 */
import { expect, it } from "vitest";
import { bundlePageScript } from "./bundle";
import pageScript from "./pageScript.json";

it("the pages carry the script as it stands in this folder", async () => {
  // Compared beforehand, so that a failure does not print two whole scripts.
  const isCurrent = pageScript.script === (await bundlePageScript());
  expect(isCurrent, "run: npx tsx src/account/captcha/page/bundle.ts").toBe(true);
});
