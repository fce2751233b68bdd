import { test as base, type Page } from "@playwright/test";
import { startServer } from "../server/index";

type PracticeServer = Awaited<ReturnType<typeof startServer>>;

export interface Control {
  origin: string;
  /** Tells the practice server how to behave from now on: see server/README.md. */
  control(orders: Record<string, unknown>): Promise<void>;
}

/** Every worker has a practice server of its own, which each test finds as new. */
export const test = base.extend<{ server: Control }, { practice: PracticeServer }>({
  practice: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names from this pattern.
    async ({}, use) => {
      const practice = await startServer({ port: 0, webRoot: process.env.WEB_ROOT ?? "dist" });
      await use(practice);
      await practice.close();
    },
    { scope: "worker" },
  ],
  server: [
    async ({ practice }, use) => {
      const send = async (path: string, body: unknown) => {
        const answer = await fetch(practice.origin + path, {
          method: "POST",
          headers: { "Content-Type": "application/json" },
          body: JSON.stringify(body),
        });
        if (!answer.ok) throw new Error(`${path}: ${answer.status} ${await answer.text()}`);
      };
      await send("/__reset", {});
      await use({ origin: practice.origin, control: (orders) => send("/__control", orders) });
    },
    // Also for tests that give it no orders: an earlier one may have.
    { auto: true },
  ],
  baseURL: async ({ practice }, use) => use(practice.origin),
});

export { expect } from "@playwright/test";

interface Sent {
  path: string;
  params: Record<string, unknown>;
}

/** What the app has sent to an operation, oldest first. */
export async function sentTo({ origin }: Pick<Control, "origin">, operation: string) {
  const requests = (await (await fetch(`${origin}/__requests`)).json()) as Sent[];
  return requests.filter(({ path }) => path.endsWith(operation)).map(({ params }) => params);
}

/** Opens the app and waits until its home can be used. */
export async function openHome(page: Page) {
  await page.goto("/");
  await page.getByTestId("tab-IndexPage").waitFor();
}

/**
 * Opens the app with a login that the phone remembers, as after an earlier visit. The login screen
 * itself has tests of its own.
 */
export async function openLoggedIn(page: Page, account = "demo88") {
  await page.addInitScript(
    ({ visit, memberAccount }) => {
      // Once: what the app itself stores must outlast later openings. Frames have no such store.
      if (window !== top || sessionStorage.getItem("visit") === visit) return;
      sessionStorage.setItem("visit", visit);
      localStorage.setItem("USERACCOUNT", JSON.stringify({ memberAccount, password: "demo1234" }));
      localStorage.setItem("TOKEN", JSON.stringify("ended"));
    },
    { visit: crypto.randomUUID(), memberAccount: account },
  );
  await openHome(page);
}
