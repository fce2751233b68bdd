/*
 * Table-driven checks that a config leads to the right customer-service action, and that a link
 * without an origin gets the site's. The first table compares whole objects, the second exact
 * strings.
 */
import { describe, expect, it } from "vitest";
import { completeLink, getKefuOpenAction } from "./kefuLinks";

/**
 * Trimming leaves the title empty, so the address takes its place, and the absent tips become an
 * empty string. That turns this entry into the one below.
 */
const one = { link: " https://kf.test/1 ", title: "  " };
const read = { link: "https://kf.test/1", title: "https://kf.test/1", tips: "" };

describe("customer service", () => {
  it.each([
    [undefined, { type: "legacy" }],
    [{}, { type: "legacy" }],
    [{ CSConfig: null }, { type: "empty", links: [] }],
    [{ CSConfig: { links: [{ link: " " }, { title: "a" }, null] } }, { type: "empty", links: [] }],
    [{ CSConfig: { links: [one] } }, { type: "direct", link: read }],
    [{ CSConfig: { links: [one], isShowPopupWhenSingle: "1" } }, { type: "popup", links: [read] }],
    [{ CSConfig: { links: [one, one] } }, { type: "popup", links: [read, read] }],
  ])("%j gives %j", (config, action) => {
    expect(getKefuOpenAction(config)).toEqual(action);
  });

  // The host gives its scheme, name and port, while its path /x is dropped; a bare host gets
  // https.
  it.each([
    ["/kf?a=1#b", "https://site.test/x", "https://site.test/kf?a=1#b"],
    ["kf", "site.test:8080", "https://site.test:8080/kf"],
    ["/kf", "http://site.test", "http://site.test/kf"],
    ["/kf", undefined, "/kf"],
    ["https://other.test/kf", "https://site.test", "https://other.test/kf"],
    ["weixin://chat", "https://site.test", "weixin://chat"],
  ])("%s on %s is %s", (link, host, expected) => {
    expect(completeLink(link, host)).toBe(expected);
  });
});
