/*
 * Checks on a phone 320 pixels wide that an operator's own shortcuts and categories, and a very
 * large balance, are shown whole on every home. One test is made for each key of homes, so a new
 * home is covered without a change here. The page is measured in the browser by cutParts, whose
 * empty result means that nothing is cut.
 */
import type { Page } from "@playwright/test";
import { homes } from "../src/app/tabs/homeTemplates";
import { expect, openLoggedIn, test } from "./app";
import { expectMember } from "./entry";

const texts = "充值 提现 额度转换 投注记录 优惠活动 走势图表 帮助中心 在线客服".split(" ");
const entry = (text: string) => ({ key: text, text, jumpApp: "My", methods: "", href: "" });
const titles = {
  lottery: "官方彩票",
  credit: "信用彩票",
  hotLottery: "热门彩票",
  realman: "真人视讯",
  elegame: "电子游艺",
  chess: "棋牌游戏",
  sports: "体育赛事",
  fish: "捕鱼达人",
};

const tabs = Object.entries(titles).map(([key, title]) => ({ key, title, icon: "unknown" }));

/** Every home has one of these, and most have all. */
const rows = '[data-testid="quick-entries"], [data-testid="recommended"]';

/** Shortcuts, categories and amounts that nobody could read or press whole. */
const cutParts = (page: Page) =>
  page.evaluate(() => {
    const parts =
      '[data-testid^="entry-"], [data-testid^="game-tab-"], [data-testid^="page-tab-"], [data-testid="balance"]';
    // A part is cut if it leaves the screen or if one of its texts leaves the part. One pixel of
    // tolerance absorbs rounding: on a screen of 320, a right edge at 320.6 passes and one at 322
    // does not.
    const isCut = (part: Element) => {
      const { left, right } = part.getBoundingClientRect();
      const scrolls = (box: Element | null): boolean =>
        box !== null &&
        (/auto|scroll/.test(getComputedStyle(box).overflowX) || scrolls(box.parentElement));
      // Glyphs are letters of a font, too.
      const words = [part, ...part.querySelectorAll("*")].filter(({ childNodes }) =>
        [...childNodes].some(
          ({ nodeType, nodeValue }) =>
            nodeType === Node.TEXT_NODE && !/[\ue000-\uf8ff]/.test(nodeValue ?? ""),
        ),
      );
      return (
        (!scrolls(part) && (left < -1 || right > innerWidth + 1)) ||
        words.some((text) => {
          const range = document.createRange();
          range.selectNodeContents(text);
          const line = range.getBoundingClientRect();
          // The first check finds text wider than its own element, the other two text that sticks
          // out of the whole part.
          const isShort = text.scrollWidth > text.clientWidth;
          return isShort || line.left < left - 1 || line.right > right + 1;
        })
      );
    };
    return [...document.querySelectorAll(parts)].filter(isCut).map((part) => part.textContent);
  });

for (const indexApp of Object.keys(homes)) {
  test(`the home ${indexApp} shows an operator's own lists whole on a narrow phone`, async ({
    page,
    server,
  }) => {
    await page.setViewportSize({ width: 320, height: 640 });
    await server.control({
      config: {
        app_config: {
          template: { indexApp },
          homeFunctionTabs: { value: texts.map(entry) },
          gameTabRoutes: { value: tabs },
          qusaroTabRoutes: { value: tabs },
        },
      },
    });
    await openLoggedIn(page);
    await expectMember(page);
    const rich = { code: 12200, data: { balance: "123456789.12" } };
    // The balance is replaced only after the login, so the page has to be loaded again to ask for
    // it.
    await server.control({ paths: { "wallet/getBalance": rich } });
    await page.reload();
    // Without these two waits a page that is still empty would pass at once, having no parts to be
    // cut.
    await expect(page.getByTestId("banner-0")).toBeVisible();
    await expect(page.locator(rows).first()).toBeVisible();
    await expect.poll(() => cutParts(page)).toEqual([]);
  });
}
