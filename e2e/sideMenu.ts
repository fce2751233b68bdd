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

/** Opens the member's drawer, from a tab whose header has it. */
export async function openDrawer(page: Page) {
  await page.getByTestId("tab-LotteryHall").click();
  await page.getByTestId("drawer").filter({ visible: true }).last().click();
}

/** Opens a screen by its entry in the side menu. */
export async function openFromSideMenu(page: Page, label: string) {
  await openDrawer(page);
  await page.getByTestId("drawer-right").getByText(label).click();
}
