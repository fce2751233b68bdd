/*
 * Checks the side menu's filter and actions against the default configuration, and the choice of
 * header for ordinary and home pages.
 */
import { expect, it } from "vitest";
import { defaultConfiguration } from "@/store/config/defaults";
import { chooseHeader } from "./chooseHeader";
import { appSideMenu, sideMenuAction } from "./sideMenu";

it("shows the entries that are meant for the app, and knows what each does", () => {
  const menu = appSideMenu(defaultConfiguration.app_config.sideMenu);
  // Sizes of the groups after filtering, so editing the default menu can change these numbers.
  expect(menu.map((group) => group.length)).toEqual([2, 6, 2]);
  const entry = { label: "", img: "" };
  expect(menu.flat().map(sideMenuAction)).toContainEqual({
    open: "DsfPlatformList",
    query: { type: "realman", title: "真人视讯" },
  });
  // This kind wins even with an empty `navigate`.
  expect(sideMenuAction({ ...entry, type: "kefu", navigate: "" })).toBe("customerService");
  // `toEqual` overlooks the `query` key, which is present but undefined.
  expect(sideMenuAction({ ...entry, type: "link", navigate: "Yeb" })).toEqual({ open: "Yeb" });
  expect(sideMenuAction({ ...entry, type: "download", navigate: "Yeb" })).toBeUndefined();
  expect(sideMenuAction(entry)).toBeUndefined();
  expect(appSideMenu(undefined)).toEqual([]);
});

// Each row gives a template, the header of an ordinary page and that of the home page. An empty
// `indexApp` falls through to `index`, while a filled one beats it.
it.each([
  [undefined, "default", "default"],
  [{ index: "posaga" }, "default", "default"],
  [{ header: "kesate" }, "plain", "plain"],
  [{ header: "basave3", indexApp: "Rosadu", index: "posaga" }, "sideMenu", "indexDrawer"],
  [{ header: "Misapa01", indexApp: "", index: "Rosadu" }, "account", "indexDrawer"],
  [{ header: "unheard of" }, "none", "none"],
])("%j draws %s, and %s on the home page", (template, page, home) => {
  expect(chooseHeader(template, false)).toBe(page);
  expect(chooseHeader(template, true)).toBe(home);
});
