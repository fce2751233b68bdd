import type { Page } from "@playwright/test";
import { type FeatureRoute, features } from "../src/app/features";

/** What menus and links may hand to a screen: nothing, or all that any screen reads, at random. */
const parameters = {
  plain: undefined,
  given: {
    lotteryCode: "CQSSC",
    lotteryTypeCode: "SSC",
    lotteryName: "重庆时时彩",
    platformCode: "AG",
    gameTypeCode: "live",
    activityId: 1,
    postId: 1,
    recordId: 1,
    orderNo: "1",
    type: 1,
    code: 1,
    title: "标题",
    amount: "100",
    userInfo: {},
    order: {},
    record: {},
    year: 2026,
  },
};

/** Every route twice, as `entry-<key>` on the home below. */
export const routes = (Object.keys(features) as FeatureRoute[]).flatMap((route) =>
  Object.entries(parameters).map(([kind, query]) => ({ key: `${kind}:${route}`, route, query })),
);

/** A configuration whose home links to every route, so that one start of the app opens them all. */
export const linkedHome = {
  app_config: {
    homeFunctionTabs: {
      value: [
        ...routes.map(({ key, route, query }) => ({
          ...{ key, text: "", iconPath: "", href: "", methods: "" },
          ...{ jumpApp: route, query },
        })),
        { key: "home", text: "", iconPath: "", href: "", methods: "", jumpApp: "IndexPage" },
      ],
    },
  },
};

/** Presses a link of the home, which may lie under another screen. */
export const press = (page: Page, key: string) =>
  page.getByTestId(`entry-${key}`).first().dispatchEvent("click");

/** What keeps a screen from being used once it has had time to load; nothing when it stands. */
export const trouble = (page: Page) =>
  page.evaluate(async () => {
    const shown = (name: string) =>
      [...document.querySelectorAll(`[data-testid="${name}"]`)].some(
        (one) => one.getClientRects().length > 0,
      );
    const start = performance.now();
    let calmSince = start;
    while (performance.now() - calmSince < 150) {
      await new Promise(requestAnimationFrame);
      if (shown("error-page")) return "the error page";
      const spins = ["loading-view", "overlay-mask"].filter(shown);
      if (spins.length) calmSince = performance.now();
      if (performance.now() - start > 10_000) return `still ${spins.join(", ")}`;
    }
    return undefined;
  });
