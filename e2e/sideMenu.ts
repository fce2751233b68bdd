import type { Page } from "@playwright/test";

interface Entry {
  label: string;
  navigate: string;
  query?: object;
}

/** Operator profile with these entries in the side menu, which every page header opens. */
export const sideMenu = (...entries: Entry[]) => ({
  app_config: {
    template: { header: "basave3" },
    sideMenu: [entries.map((entry) => ({ ...entry, type: "link", img: "/app/menu.png" }))],
  },
});

const pressMenu = (page: Page) =>
  page.getByTestId("drawer").filter({ visible: true }).last().click();

/** Opens the member's drawer, from a tab whose header has it. */
export async function openDrawer(page: Page) {
  await page.getByTestId("tab-LotteryHall").click();
  await pressMenu(page);
}

/** Opens a screen by its entry in the side menu, from the header of the screen in view. */
export async function openFromHeader(page: Page, label: string) {
  await pressMenu(page);
  await page.getByTestId("drawer-right").getByText(label).click();
}

/** The same from a tab. */
export async function openFromSideMenu(page: Page, label: string) {
  await page.getByTestId("tab-LotteryHall").click();
  await openFromHeader(page, label);
}
