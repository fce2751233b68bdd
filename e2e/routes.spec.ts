/*
 * Walks through all routes from a home that links to them, as a guest and as two members. Problems
 * are collected under the route's key, so one run names all of them instead of stopping at the
 * first.
 */
import type { Page } from "@playwright/test";
import { bars, expect, openHome, openLoggedIn, test, underLowerBar } from "./app";
import { linkedHome, press, routes, trouble } from "./everyRoute";

/** Whether a screen lies over the home, whose tab bar is then out of reach. */
const covered = (page: Page) =>
  page.evaluate(
    (y) =>
      !document.elementFromPoint(innerWidth / 2, innerHeight - y)?.closest('[data-testid^="tab-"]'),
    bars.bottom + 10,
  );

for (const visitor of ["a guest", "demo88", "agent66"]) {
  test(`every route opens for ${visitor}`, async ({ page, server }) => {
    // Ten minutes, since a single test visits the whole list.
    test.setTimeout(600_000);
    await server.control({ config: linkedHome });
    if (visitor === "a guest") await openHome(page);
    else await openLoggedIn(page, visitor);
    const broken: string[] = [];
    let opened = 0;
    for (const { key } of routes) {
      await press(page, key);
      const found = await trouble(page);
      // Counted because a press that leads nowhere would show no trouble either.
      if (await covered(page)) opened += 1;
      if (found) broken.push(`${key}: ${found}`);
      const hidden = await underLowerBar(page);
      if (hidden.length) broken.push(`${key}: under the lower bar: ${hidden.join(", ")}`);
      // The error page has to be left before the home can be reached for the next route.
      if (found === "the error page") await page.getByText("继续尝试").click();
      await press(page, "home");
    }
    expect(broken).toEqual([]);
    // Guests are turned away from some.
    expect(opened).toBeGreaterThan(routes.length / 2);
  });
}
