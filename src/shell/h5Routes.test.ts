/*
 * Checks how links of the mobile web site become screens of the app, and that the script injected
 * into pages judges links just as the app's own functions do. The first tests call
 * resolveH5AppRoute directly. The last one runs the script in a sandbox with a fake window, opens
 * links there and compares what comes out with the answer computed from the address helpers.
 */
import { runInNewContext } from "node:vm";
import { describe, expect, it } from "vitest";
import { getExternalHttpLink, isRefusedAddress, splitH5Link } from "@/common/webpage/addresses";
import { getH5RouteBridgeScript } from "@/common/webpage/routeBridge";
import { resolveH5AppRoute } from "./h5Routes";

/**
 * Used twice: the resolver must return null for each of these, and the page script must agree with
 * the app about them.
 */
const notForTheApp = [
  ["an in-page anchor", "#top"],
  ["a telephone link", "tel:123"],
  ["a web address", "https://example.com/login"],
  ["an address without a scheme", "//example.com/login"],
  ["a backslash", "/login\\x"],
  ["a hidden backslash", "/a%5Cb"],
  ["a hidden second host", "/%2Fexample.com"],
  ["a hidden blank", "/a%20b"],
  ["a broken escape", "/%E0%A4%A"],
  ["blanks only", "  "],
  ["no text", undefined],
] as const;

/** What becomes of a link that a page opens: the message to the app, "refused", or nothing. */
function judgeOfPage(): (link: unknown) => string {
  let outcome = "";
  const window = {
    // Stands in for the browser's own open; reaching it means that the script let the link
    // through.
    open: () => {
      outcome = "";
    },
    ReactNativeWebView: {
      postMessage: (message: string) => {
        outcome = message
          .replace("__APP_EXTERNAL_LINK__:", "web:")
          .replace("__APP_H5_ROUTE__:", "route:");
      },
    },
  };
  // The script sees just these two objects. Its document listeners are swallowed, so only the way
  // through window.open is tested.
  runInNewContext(getH5RouteBridgeScript(), { window, document: { addEventListener() {} } });
  return (link) => {
    // Set before each call and left standing when neither the page's open nor postMessage is
    // reached.
    outcome = "refused";
    // Looked up at call time, after the script has run, so a replaced open is the one called. The
    // cast is needed because the fake is typed without arguments.
    (window.open as (address: unknown) => void)(link);
    return outcome;
  };
}

describe("links of the mobile web site", () => {
  it.each(notForTheApp)("leaves alone %s", (_, link) => {
    expect(resolveH5AppRoute(link)).toBeNull();
  });

  // In the long login link the repeated "a" becomes a list, "+" a blank, and the lone "%" stays as
  // it is. For "back", 0 and 1 become booleans while "later" stays text. The detail page takes
  // nothing but activityId from the link, so isActivitiesHome=1 doesn't override the route's
  // false.
  it.each([
    ["#/login?x=1", { page: "Login", params: { x: "1" } }],
    [" ./Login/ ", { page: "Login", params: {} }],
    ["/#/preferential?back=0", { page: "Activities", params: { back: false } }],
    ["/preferential?back=1&screen=x", { page: "Activities", params: { back: true } }],
    ["/prizewheel?back=later#end", { page: "PrizeWheel", params: { back: "later" } }],
    [
      "/login?a=1&a=2&b=x+%E5%A5%BD&c=%",
      {
        page: "Login",
        params: { a: ["1", "2"], b: "x 好", c: "%" },
      },
    ],
    ["/login?__proto__=1&=2&toString=3", { page: "Login", params: { toString: "3" } }],
    [
      "/preferentialdetail?activityId=12&isActivitiesHome=1&x=2",
      {
        page: "ActivitiesDetail",
        params: { activityId: "12", isActivitiesHome: false },
      },
    ],
    ["/preferentialdetail?activityId=012", { error: "活动链接缺少有效的 activityId" }],
    ["/preferentialdetail?activityId=1&activityId=1", { error: "活动链接缺少有效的 activityId" }],
    ["/activityroomdetails", { error: "活动链接缺少有效的 activityId" }],
    ["/about", { error: "该页面暂不支持在 App 内打开" }],
  ])("%s", (link, route) => {
    expect(resolveH5AppRoute(link)).toEqual(route);
  });

  it("has pages take exactly the links that the app knows", () => {
    const judge = judgeOfPage();
    const links = [
      ...notForTheApp.map(([, link]) => link),
      ...["/login", "login?x=%", " ./Login/ ", "#/login?x=1", "/#/a", "/#", "#//a", "./#/a", "?a"],
      ...["/a?b c", "/a#b%zz", "/a\nb", "//a", "/", ".", " HTTPS://a ", "java\tscript:x", "data:x"],
    ];
    for (const link of links) {
      // The order matters: a web address is settled first, then a refusal, and only then a route.
      // A link that is none of these leaves the page's own open to act, which is the empty text.
      const web = getExternalHttpLink(link);
      const route = splitH5Link(link) && `route:${link}`;
      const expected = web ? `web:${web}` : isRefusedAddress(link) ? "refused" : (route ?? "");
      // The link is part of both sides so that a failure shows which one differed.
      expect([link, judge(link)]).toEqual([link, expected]);
    }
  });
});
