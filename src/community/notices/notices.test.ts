/*
 * Checks the rules for notices as plain functions, without rendering anything or reading a clock:
 * the current time is passed in as a number.
 */
import { expect, it } from "vitest";
import { isDue, mayOpenOn, noticeBody, noticeLayout, pageInFront } from "./noticeRules";

const day = 86_400_000;

// Columns are the name, the trigger, the last time shown and the expected answer. The rows at 9
// days and one millisecond later fix the boundary: a full interval is due, a moment less isn't.
// The rows with text fix that only real numbers switch anything.
it.each([
  ["never shown", { isEnable: 1, trigger: 0 }, 0, true],
  ["shown yesterday at this time", { trigger: 0 }, 9 * day, true],
  ["shown a moment less than a day ago", { trigger: 0 }, 9 * day + 1, false],
  ["each time", { trigger: 1 }, 10 * day, true],
  ["a switch written as text", { trigger: "1" }, 10 * day, false],
  ["switched off", { isEnable: 0, trigger: 1 }, 0, false],
  ["switched off in text only", { isEnable: "0", trigger: 1 }, 0, true],
  ["no such occasion", undefined, 0, false],
])("%s", (_case, trigger, last, due) => {
  expect(isDue(trigger, { now: 10 * day, last, interval: day })).toBe(due);
});

it("knows the page in front by its tab, and the pages that notices may open on", () => {
  // The inner state has no index, so its first route counts as the one in front.
  const home = { index: 0, routes: [{ name: "Home", state: { routes: [{ name: "IndexPage" }] } }] };
  expect(pageInFront(home, "My")).toBe("My");
  // Without a tab name the search goes down into the home's own routes.
  expect(pageInFront(home, "")).toBe("IndexPage");
  // The tab stands in for the home only, so another page in front keeps its own name.
  expect(pageInFront({ index: 1, routes: [...home.routes, { name: "Wallet" }] }, "My")).toBe(
    "Wallet",
  );
  // A trigger without a list of pages allows every page.
  expect(mayOpenOn("Wallet", {})).toBe(true);
  expect(mayOpenOn("Wallet", { includedPagesApp: ["IndexPage"] })).toBe(false);
  expect(mayOpenOn("Wallet", { includedPagesApp: ["all"] })).toBe(true);
  expect(mayOpenOn("indexpage", { includedPagesApp: ["My", "IndexPage"] })).toBe(true);
});

it("takes the text for phones, and the operator's layout", () => {
  const notice = { noticeTitle: "", noticeFuText: "page", noticeFuTextMobile: "phone" };
  // Unlike in a trigger, the text "1" counts as on here.
  expect(noticeBody({ ...notice, isEnableFuTextMobile: "1" })).toBe("phone");
  expect(noticeBody({ ...notice, isEnableFuTextMobile: 0 })).toBe("page");
  // This style has the titles built in, so the mode changes nothing.
  expect(noticeLayout("list", "list")).toEqual({ layout: "list", titlesFirst: false });
  expect(noticeLayout("Rosadu", "list")).toEqual({ layout: "pages", titlesFirst: true });
  expect(noticeLayout("losafa", undefined)).toEqual({ layout: "single", titlesFirst: false });
});
