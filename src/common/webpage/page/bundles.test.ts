/*
 * Bundles each page script anew and compares it with the stored JSON, so a changed script without
 * a new bundle fails.
 */
import { readFileSync } from "node:fs";
import { expect, it } from "vitest";
import { bundlePage, jsonOf, pageModules } from "../../../../scripts/pages";

it("pages get their scripts as they stand in the code", async () => {
  const files = pageModules();
  // An empty list would pass the loop without checking anything.
  expect(files).not.toHaveLength(0);
  for (const file of files) {
    const isCurrent = readFileSync(jsonOf(file), "utf8") === (await bundlePage(file));
    expect(isCurrent, `run "npm run pages": ${file} has changed`).toBe(true);
  }
});
