import type { Page } from "@playwright/test";
import { type Control, openLoggedIn } from "./app";

const minute = 60_000;

/** A shift of the server's clock after which no period closes for minutes: each has just begun. */
export const periodsBegun = () => 20 * minute - (Date.now() % (20 * minute)) + 22_000;

/**
 * Opens a screen through a link on the home page, as an operator may set one. `templateApp` chooses
 * the clothes of the bet screens, `words` are the operator's own. Odds are told for a stake of 2 yuan,
 * as where an operator says nothing else.
 */
export async function openRoute(
  page: Page,
  server: Control,
  navigate: string,
  query: object,
  templateApp = "",
  words: object = {},
) {
  const link = { type: "link", label: "直达", img: "trend.png", navigate, query };
  await server.control({
    config: {
      app_config: { recommend: { value: [link] } },
      lotteryHall: { templateApp },
      app_my_config: words,
      common_config: { lotteryPurchaseOddsAmount: "2" },
    },
  });
  await openLoggedIn(page);
  await page.getByTestId("recommended").getByText("直达").click();
}
