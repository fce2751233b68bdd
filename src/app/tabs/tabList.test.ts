/*
 * Pins down the rules for the operator's tab configuration: which tabs are listed and under what
 * names, where the app opens, what a press does and which icon is drawn. The functions under test
 * get their switches, visitor and chat mode as arguments, so plain objects suffice and no store or
 * navigator is set up.
 */
import { describe, expect, it } from "vitest";
import { homeTabOf, tabFor } from "@/shell/tabs";
import type { BottomTab } from "@/store/config/types";
import { tabIcon } from "./tabIcons";
import { listTabs, pressTab, startTab } from "./tabList";

/**
 * Everything is switched on here; a test passes only the switches that it turns off.
 */
const switches = { isOpenIm: "1", isShowMemberActivity: "1", hasScreen: () => true };
const names = (items: BottomTab[], more = {}) =>
  listTabs(items, { ...switches, ...more }).map((tab) => tab.name);

describe("bottom tabs", () => {
  const items: BottomTab[] = [
    { screen: "IndexPage" },
    { screen: "Discovery" },
    { screen: "Trend", isEnable: "0" },
    { screen: "GameTab", platform: "web" },
    { screen: "IM", flag: "message" },
    { screen: "DsfPlatformList", flag: "sports" },
    { screen: "Discovery" },
    { screen: "memberActivity" },
  ];

  it("names tabs by their place, which hidden chat tabs keep and disabled ones don't", () => {
    // The disabled Trend and the web-only GameTab drop out before counting, so "sports" stands at
    // place 3 and not 5. It stays "sports-3" below, where the chat tab before it is hidden.
    const all = ["IndexPage", "Discovery1", "message", "sports-3", "Discovery4", "memberActivity"];
    expect(names(items)).toEqual(all);
    expect(names(items, { isOpenIm: "0", isShowMemberActivity: 0 })).toEqual(
      all.filter((name) => name !== "message" && name !== "memberActivity"),
    );
  });

  it("shows the home alone when nothing usable is configured", () => {
    // IndexPage has to be accepted: the fallback list goes through the same switches, and listTabs
    // would call itself without end if that were refused too.
    const onlyHome = { hasScreen: (screen: string) => screen === "IndexPage" };
    expect([names([]), names([{ screen: "BetRecord" }], onlyHome)]).toEqual([
      ["IndexPage"],
      ["IndexPage"],
    ]);
  });

  it("opens on the first tab that can be selected, or on the chat", () => {
    const tabs = listTabs(
      [{ screen: "IM", flag: "message" }, { screen: "Kefu" }, { screen: "My", flag: "me" }],
      switches,
    );
    // Chat and customer service are passed over as a start, which leaves "me". Mode 2 picks the
    // chat tab only for someone who may chat, and mode 3 keeps "me" but opens the panel over it.
    const start = (mode: unknown, mayChat = true) => {
      const { tab, openChat } = startTab(tabs, { mode, mayChat, isOpenIm: "1" });
      return [tab.name, homeTabOf(tab), openChat];
    };
    expect(start(0)).toEqual(["me", "My", false]);
    expect(start("2")).toEqual(["message", "message", false]);
    expect(start(3)).toEqual(["me", "My", true]);
    expect(start(2, false)).toEqual(["me", "My", false]);
  });

  it("are found by what code calls them, whatever the operator does", () => {
    const items = [{ screen: "IndexPage", flag: "start" }, { screen: "my" }, { screen: "IM" }];
    const tabs = listTabs(items, switches);
    const found = ["IndexPage", "My", "message", "contacts", "Trend"].map((name) =>
      tabFor(name, tabs),
    );
    // A flag doesn't hide the screen's own name, letter case doesn't matter, and both chat names
    // lead to the single chat tab. A screen without a tab gives undefined.
    expect(found.map((tab) => tab?.name)).toEqual(["start", "my", "IM", "IM", undefined]);
  });

  it.each([
    ["guest at the chat", { screen: "IM" }, { isGuest: true }, 0, { do: "answerGuest" }],
    ["somebody unknown at the chat", { screen: "IM" }, { isKnown: false }, 0, { do: "askMember" }],
    ["trial account at the chat", { screen: "IM" }, { isTrial: true }, 0, { do: "toast" }],
    ["chat as a panel", { screen: "IM", flag: "contacts" }, {}, "3", { do: "chatPanel" }],
    ["chat as a tab", { screen: "IM", flag: "contacts" }, {}, 1, { do: "chatTab" }],
    ["customer service", { screen: "Kefu" }, {}, 0, { do: "kefu" }],
    [
      "a link for members",
      {
        screen: "Discovery",
        hrefList: [{ href: "a.example", openWithBrowser: 1, needLoginTipsFunction: "toRegister" }],
      },
      { isGuest: true },
      0,
      { do: "openRoute", name: "Register" },
    ],
    [
      "a link for the browser",
      { screen: "Discovery", hrefList: [{ href: "a.example", openWithBrowser: 1 }] },
      { isGuest: true },
      0,
      { do: "openLink", href: "https://a.example" },
    ],
    ["a link without an address", { screen: "Discovery" }, {}, 0, { do: "select" }],
  ])("press: %s", (_, item, visitor, mode, expected) => {
    // The visitor starts as a known, ordinary member, and each case changes only what it is about.
    // The name plays no part in the decision.
    const pressed = pressTab(
      { name: "x", item },
      { isGuest: false, isTrial: false, isKnown: true, ...visitor },
      mode,
    );
    // Only the listed fields are compared, so the text of a toast or the page of a chat isn't
    // checked.
    expect(pressed).toMatchObject(expected);
  });
});

// The last two cases differ only in style: with pictures an unknown flag is kept as the picture's
// name, while the icon font falls back to the glyph of the screen.
it.each([
  [{ screen: "My" }, "wode"],
  [{ screen: "my" }, "wode"],
  [{ screen: "IndexPage", flag: "start" }, "shouye"],
  [{ screen: "IM", flag: "chat" }, "IM"],
  [{ screen: "IM", flag: "contacts" }, "yonghuliebiao"],
  [{ screen: "IM", icon: "own" }, "own"],
  [{ screen: "DsfPlatformList", flag: "sports" }, "sports", "nesama"],
  [{ screen: "DsfPlatformList", flag: "sports" }, "zonghegame"],
])("the tab %o has the icon %s", (item, icon, template = "") => {
  expect(tabIcon(item, template).name).toBe(icon);
});
