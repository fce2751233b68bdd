/*
 * Checks the logic around web entries without drawing anything: the history of a page, its errors,
 * its addresses and the grid of buttons below it. The history functions are pure, so each test
 * threads the returned value into the next call. The follow helper stands for a web view that
 * reports a move and then a finished load, in that order.
 */
import { describe, expect, it } from "vitest";
import { buttonColumns, buttonLines } from "./buttonColumns";
import { addCacheBuster, buttonIcon, routeNamed } from "./entryAddress";
import {
  afterLoad,
  afterMove,
  canStepBack,
  goTo,
  type PageHistory,
  startAt,
  stepBack,
} from "./pageHistory";
import { reasonOf, troubleAtStart } from "./pageTrouble";

const [entry, first, second] = ["https://a.test/?_t=1", "https://a.test/1", "https://a.test/2"];

/** What the web view tells while a link is followed. */
const follow = (history: PageHistory, url: string, canGoBack = false) =>
  afterLoad(afterMove(history, { url, canGoBack }), url);

describe("the history of a page", () => {
  // The first load adds nothing, since none came before it; each later one puts the page loaded
  // before on the list: [], [entry], [entry, first].
  const atSecond = [entry, first, second].reduce((at, url) => follow(at, url), startAt(entry));

  it("leads back page by page where the web view can't", () => {
    expect(atSecond.earlier).toEqual([entry, first]);
    const step = stepBack(atSecond);
    expect(step?.to).toBe(first);
    // The step has already cut the list to [entry]. As leaving is still set, this load counts as
    // its end and doesn't put second back on the list.
    const atFirst = follow(step?.history as PageHistory, first);
    const last = stepBack(atFirst);
    expect(last?.to).toBe(entry);
    const atEntry = follow(last?.history as PageHistory, entry);
    expect([canStepBack(atEntry), stepBack(atEntry)]).toEqual([false, undefined]);
  });

  // Here stepBack leaves the list alone and sets awaited to first. The entry is dropped once the
  // web view reports that very address, which turns [entry, first] into [entry].
  it("keeps its own list in step when the web view goes back by itself", () => {
    const step = stepBack({ ...atSecond, viewCanGoBack: true });
    expect(step).not.toHaveProperty("to");
    const atFirst = follow(step?.history as PageHistory, first, true);
    expect(atFirst).toMatchObject({ current: first, earlier: [entry], viewCanGoBack: true });
  });

  it("ends a step within one document, which loads nothing", () => {
    const place = `${first}#end`;
    // No page was loaded before this one, so the list is empty and nothing is awaited; leaving
    // alone marks the step.
    const step = stepBack({ ...follow(startAt(entry), place, true), viewCanGoBack: true });
    const back = afterMove(step?.history as PageHistory, { url: first });
    expect([back.leaving, back.loaded]).toEqual([undefined, first]);
    // Were leaving still set, this load would pass for the end of the step, and first would be
    // missing from the list.
    expect(follow(back, second).earlier).toContain(first);
  });

  it("returns from a link that wanted a window of its own", () => {
    // goTo has put first on the list already. The load of second finds it on top and doesn't add
    // it again.
    const opened = follow(goTo(follow(startAt(entry), first), second), second);
    expect(stepBack(opened)?.to).toBe(first);
  });

  it("takes no address but those of the web", () => {
    expect(afterMove(startAt(entry), { url: "about:blank" }).current).toBe(entry);
  });
});

it("an error stays until another page starts", () => {
  const reason = reasonOf({ kind: "http", url: first, code: 404, description: "" });
  const trouble = { url: first, reason };
  expect(reason).toBe("HTTP 错误：404");
  // The part after # doesn't count, so the same object comes back.
  expect(troubleAtStart(trouble, `${first}#end`)).toBe(trouble);
  expect(troubleAtStart(trouble, second)).toBeUndefined();
});

// The stamp goes before the # part, joined by ? or &, or by nothing where the address already ends
// in one of them. Without an address no stamp is added.
it.each([
  ["a.test/x", "https://a.test/x?_t=5"],
  ["https://a.test/?b=1#top", "https://a.test/?b=1&_t=5#top"],
  ["https://a.test/?", "https://a.test/?_t=5"],
  ["", ""],
  [undefined, ""],
])("the address %s is opened as %s", (href, address) =>
  expect(addCacheBuster(href, 5)).toBe(address),
);

// An address beginning with // counts as complete. Otherwise one slash joins the two parts, while
// a double one further inside stays.
it.each([
  ["//a.test/i.png", "//a.test/i.png"],
  ["/app//i.png", "https://cdn/app//i.png"],
  ["", ""],
])("the icon %s lies at %s", (icon, address) =>
  expect(buttonIcon(icon, "https://cdn/")).toBe(address),
);

// Query and outer slashes go, then case is ignored in the search; a name not found keeps its own
// spelling.
it.each([
  ["/usersetting?x=1", "UserSetting"],
  ["HOME/", "Home"],
  ["/unknown/", "unknown"],
  ["?x", ""],
])("a button to %s opens %s", (target, route) =>
  expect(routeNamed(target, [["My"], ["Home", "UserSetting"]])).toBe(route),
);

describe("buttons under a page", () => {
  const of = (...widths: (number | undefined)[]) =>
    widths.map((titleWidth) => ({ hasIcon: false, titleWidth }));
  // Each title gets 24 units for the edges: 230 makes 254, over a third of 750, and 360 makes 384,
  // over half. With an icon, 170 + 44 + 16 + 24 is 254 again. Until everything is measured, the
  // count alone decides, up to three.
  it.each([
    ["short titles", of(100, 100, 100), 750, 3],
    ["one that needs a third", of(100, 100, 230), 750, 2],
    ["one that needs half", of(100, 100, 360), 750, 1],
    ["unmeasured ones", of(100, undefined, 500, 100), 750, 3],
    ["an unmeasured bar", of(500, 500), 0, 2],
    ["a single one", of(100), 750, 1],
    ["an icon beside the title", [{ hasIcon: true, titleWidth: 170 }, ...of(1, 1)], 750, 2],
  ])("%s: columns", (_what, buttons, width, columns) =>
    expect(buttonColumns(buttons, width)).toBe(columns),
  );

  it("are parted from their neighbours alone", () => {
    // Five buttons make rows of three and two: place 2 ends its row and place 4 the list, so
    // neither has a line on the right.
    const lines = [0, 1, 2, 3, 4].map((place) => buttonLines(place, 5, 3));
    expect(lines.map(({ right }) => right)).toEqual([true, true, false, true, false]);
    expect(lines.map(({ bottom }) => bottom)).toEqual([true, true, true, false, false]);
  });
});
