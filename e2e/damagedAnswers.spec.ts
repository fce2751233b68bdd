/*
 * Opens routes, homes and bet skins while the practice server damages part of its answers, and
 * looks for error pages or stray values in the text. Three tests are made for each kind of damage.
 * Each of them walks through its list, notes what `trouble` or `oddText` finds, and goes on to the
 * next. The seed makes the choice of damaged values repeatable, so a failure can be had again with
 * the same `DAMAGE`.
 */
import { readFileSync } from "node:fs";
import type { Page } from "@playwright/test";
import { damages } from "../server/damage";
import { betSkins } from "../src/app/betSkins";
import { expect, openLoggedIn, test } from "./app";
import { linkedHome, press, routes, trouble } from "./everyRoute";

/** The first text in view that members could make nothing of. */
const oddText = (page: Page) =>
  page.evaluate(
    () =>
      /.{0,12}(undefined|null|NaN|\[object Object\]).{0,12}/.exec(
        // biome-ignore lint/performance/useDomNodeTextContent: what is in view, and no style sheet
        document.body.innerText,
      )?.[0],
  );

/**
 * The names are read from the source text: lines indented by two spaces that hold a word, a colon
 * and another word. Another layout of that file would find fewer, which the check on the length
 * guards against.
 */
const homes = [
  ...readFileSync("src/app/tabs/homeTemplates.ts", "utf8").matchAll(/^ {2}(\w+): \w+/gm),
].map(([, id]) => id);

/**
 * Routes without a query are left out of the walk.
 */
const walked = routes.filter(({ query }) => query);

/** Another seed damages other values: `DAMAGE=7 npx playwright test e2e/damagedAnswers.spec.ts`. */
const seed = Number(process.env.DAMAGE ?? 1);

for (const kind of Object.keys(damages)) {
  test(`every route stands when answers have ${kind} in place of other values`, async ({
    page,
    server,
  }) => {
    test.setTimeout(600_000);
    // The login and the home with its links are loaded from whole answers. Damage starts
    // afterwards, so that the routes can be reached at all.
    await server.control({ busy: "demo88", config: linkedHome });
    await openLoggedIn(page);
    await server.control({ damage: { kind, share: 0.15, seed } });
    // Findings are collected and compared at the end, so one run names all the broken routes and
    // not just the first.
    const broken: string[] = [];
    for (const { key } of walked) {
      await press(page, key);
      // The text is searched only when `trouble` has found nothing.
      const found = (await trouble(page)) ?? (await oddText(page));
      if (found) broken.push(`${key}: ${found}`);
      // The error page has to be left first, or the way home couldn't be pressed and the remaining
      // routes would fail with it.
      if (found === "the error page") await page.getByText("继续尝试").click();
      await press(page, "home");
    }
    expect(broken).toEqual([]);
  });

  test(`every home stands when answers have ${kind} in place of other values`, async ({
    page,
    server,
  }) => {
    test.setTimeout(300_000);
    expect(homes.length).toBeGreaterThan(3);
    const broken: string[] = [];
    // Here the damage is set before the login, so the answers that build the home are hit as well.
    // Each home needs a fresh start to take up its template.
    for (const indexApp of homes) {
      await server.control({
        config: { app_config: { template: { indexApp } } },
        damage: { kind, share: 0.15, seed },
      });
      await openLoggedIn(page);
      const found = (await trouble(page)) ?? (await oddText(page));
      if (found) broken.push(`${indexApp}: ${found}`);
    }
    expect(broken).toEqual([]);
  });

  test(`every bet skin stands when answers have ${kind} in place of other values`, async ({
    page,
    server,
  }) => {
    test.setTimeout(300_000);
    const broken: string[] = [];
    for (const templateApp of betSkins) {
      await server.control({
        config: { ...linkedHome, lotteryHall: { templateApp } },
        damage: { kind, share: 0.15, seed },
      });
      await openLoggedIn(page);
      // Both betting screens are tried with each skin, and the way home after each makes the next
      // link reachable.
      for (const key of ["given:LotteryPurchase", "given:LotteryCredit"]) {
        await press(page, key);
        const found = (await trouble(page)) ?? (await oddText(page));
        if (found) broken.push(`${templateApp} ${key}: ${found}`);
        if (found === "the error page") await page.getByText("继续尝试").click();
        await press(page, "home");
      }
    }
    expect(broken).toEqual([]);
  });
}
