import { test as base, expect, type Locator, type Page } from "@playwright/test";
import { startServer } from "../server/index";

type PracticeServer = Awaited<ReturnType<typeof startServer>>;

export interface Control {
  origin: string;
  /** Tells the practice server how to behave from now on: see server/README.md. */
  control(orders: Record<string, unknown>): Promise<void>;
}

/** What Android draws over the window: the status bar above, three buttons below. */
export const bars = { top: 24, bottom: 48 };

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
  page: async ({ page }, use) => {
    const browser = await page.context().newCDPSession(page);
    await browser.send("Emulation.setSafeAreaInsetsOverride", { insets: bars });
    await use(page);
  },
});

export { expect };

/** What can be pressed, and which web pages stand, under the lower bar when all is scrolled to its end. */
export const underLowerBar = (page: Page) =>
  page.evaluate(async (height) => {
    const nextFrame = () => new Promise(requestAnimationFrame);
    const look = () => {
      const found = new Set<Element>();
      for (let y = innerHeight - height + 2; y < innerHeight; y += 9) {
        for (let x = 4; x < innerWidth; x += 8) {
          const element = document.elementFromPoint(x, y);
          if (element) found.add(element);
        }
      }
      return [...found];
    };
    /** Scrolls what reaches under the bar, and tells whether anything has moved. */
    const scroll = () => {
      let moved = false;
      for (const element of look()) {
        for (let box: Element | null = element; box; box = box.parentElement) {
          if (!/auto|scroll/.test(getComputedStyle(box).overflowY)) continue;
          const before = box.scrollTop;
          box.scrollTop = box.scrollHeight;
          moved ||= box.scrollTop > before;
        }
      }
      return moved;
    };
    // A list may load more at its end.
    for (let rounds = 0; rounds < 50 && scroll(); rounds += 1) {
      await nextFrame();
      await nextFrame();
    }
    const hidden = look()
      .filter(
        (element) =>
          (getComputedStyle(element).cursor === "pointer" ||
            element.closest("iframe, input, textarea, [aria-disabled=true]")) &&
          // All that is dim around a popup closes it.
          !element.closest('[data-testid="touch-outside"]'),
      )
      .map((element) => {
        const name = element.closest("[data-testid]")?.getAttribute("data-testid");
        return `${name ?? element.tagName} ${element.textContent?.slice(0, 20)}`;
      });
    return [...new Set(hidden)];
  }, bars.bottom);

/**
 * Asks that the system's buttons hide nothing: scrolled to the end, nothing to press and no web page
 * lies under the lower bar. For every screen, sheet and drawer that has a place of its own there.
 */
export async function expectClearOfBar(page: Page) {
  // It covers a popup that has just opened, which then also stands still.
  await expect(page.getByTestId("second-tap-shield")).toHaveCount(0);
  await expect.poll(() => underLowerBar(page)).toEqual([]);
}

/** The `clockShift` that makes it noon at the server, for tests that move on from there. */
export const toNoon = () => {
  const hour = 3600_000;
  return 12 * hour - ((Date.now() + 8 * hour) % (24 * hour));
};

/** Types as a member does: what has no focus after the click gets nothing. */
export async function typeInto(field: Locator, text: string) {
  const { keyboard } = field.page();
  await field.click();
  await keyboard.press("ControlOrMeta+A");
  await keyboard.type(text);
}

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

/** The notice about a lost answer goes by itself; until then it may lie on a question. */
export const networkNoticeGone = (page: Page) => expect(page.getByTestId("net-error")).toBeHidden();

/** Scrolls through the pages of a list of records until this text can be seen. */
export const scrollRecordsTo = (page: Page, text: string) =>
  expect(async () => {
    await page.getByTestId("records").evaluate((list) => list.scrollBy(0, list.scrollHeight));
    await expect(page.getByText(text)).toBeVisible({ timeout: 300 });
  }).toPass();

/** The member turns to another app, and comes back to this one. */
export async function leaveAndReturn(page: Page) {
  for (const state of ["hidden", "visible"]) {
    await page.evaluate((visibilityState) => {
      Object.defineProperty(document, "visibilityState", {
        value: visibilityState,
        configurable: true,
      });
      document.dispatchEvent(new Event("visibilitychange"));
    }, state);
  }
}
