/*
 * Checks how operator colours and the dark switch become a theme, and that a finished theme
 * survives being stored as JSON. The table feeds `createTheme` one case after another; the last
 * test sends its results through `restoreTheme` and compares the base records before and after.
 */
import { expect, it } from "vitest";
import { createTheme, darkModeTheme, restoreTheme, theme } from "./theme";

// In the row where a colour is none, the blank `bottomFrontColor` trims to "" and the header to
// "#abc", so the selected tab takes "#abc". The two generated rows empty the header as well, and
// the tab returns to "#333333" or, when dark, "#cb5945".
it.each([
  {
    name: "light",
    overrides: undefined,
    dark: false,
    result: {
      tabBar: { activeTintColor: "#333333", inactiveTintColor: "#999999" },
      pageHeaderBgColor: "rgba(0, 0, 0, 0)",
      pageHeaderColor: "#FFF",
      RechargeWithdrawalIcon: "#db443c",
      tabbarStyle: { overflow: "visible", backgroundColor: "#FFF" },
    },
  },
  {
    name: "dark by the text 0",
    overrides: { themeColor: "#123456" },
    dark: "0",
    result: {
      appBackgroundColor: "#eee",
      bgeee: "#181818",
      tabBar: { activeTintColor: "#cb5945", inactiveTintColor: "#8b8b8b" },
      RechargeWithdrawalIcon: "#dbbb7d",
    },
  },
  {
    name: "dark with a page background",
    overrides: { appBackgroundColor: "#010203" },
    dark: 1,
    result: { appBackgroundColor: "#eee", bgeee: "#010203" },
  },
  {
    name: "light with colours of the operator",
    overrides: { themeColor: "#abc", bottomActiveFrontColor: "#def", pageHeaderBgColor: "" },
    dark: 0,
    result: {
      RechargeWithdrawalIcon: "#abc",
      tabBar: { activeTintColor: "#def", inactiveTintColor: "#999999" },
      pageHeaderBgColor: "rgba(0, 0, 0, 0)",
    },
  },
  {
    name: "light where a colour is none",
    overrides: {
      themeColor: 5,
      gray: null,
      buttonColor: "",
      headerBgColor: " #abc ",
      bottomFrontColor: " ",
      lotteryHall: "",
      lottery: { ballBgColor: "#000", ballTextColor: "#111" },
    },
    dark: 0,
    result: {
      themeColor: "#db443c",
      gray: "#eee",
      buttonColor: "#db443c",
      headerBgColor: "#abc",
      // The one that may be left empty: the selected tab then has the colour of the header.
      tabBar: { activeTintColor: "#abc" },
      lotteryHall: theme.lotteryHall,
      lottery: { ballBgColor: theme.lottery.ballBgColor, ballTextColor: "#111" },
    },
  },
  ...[false, true].map((dark) => ({
    name: `a selected tab that is seen where nothing is filled in, dark: ${dark}`,
    overrides: { headerBgColor: "", bottomFrontColor: "", bottomActiveFrontColor: "" },
    dark,
    result: {
      tabBar: { activeTintColor: (dark ? darkModeTheme : theme).bottomFrontColor },
    },
  })),
])("$name", ({ overrides, dark, result }) => {
  // `toMatchObject` ignores fields that a row leaves out, so a row vouches only for what it lists.
  expect(createTheme(overrides, dark)).toMatchObject(result);
});

it("comes back from the phone as it was, light or dark, and leaves the base records alone", () => {
  // Kept as text because the spreads in `createTheme` are shallow: a nested record such as
  // `lotteryHall` can be shared with the base, and a change inside it would show here.
  const before = JSON.stringify([theme, darkModeTheme]);
  for (const dark of [false, true]) {
    const finished = createTheme({ themeColor: "#abc", appBackgroundColor: "#010203" }, dark);
    // Restoring must not move the page background a second time: the dark theme holds "#eee" there
    // and "#010203" in `bgeee`, which would otherwise turn into "#eee".
    expect(restoreTheme(JSON.parse(JSON.stringify(finished)))).toEqual(finished);
  }
  expect(restoreTheme(undefined)).toEqual(createTheme());
  expect(JSON.stringify([theme, darkModeTheme])).toBe(before);
});
