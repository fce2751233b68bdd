/*
 * Checks the two halves of the quick entries: which of them a visitor sees, and what a tap on one
 * leads to. The cases cover the usual rules first, then a home's exceptions, then the order in
 * which an entry's fields are consulted.
 */
import { describe, expect, it } from "vitest";
import { builtInEntries } from "./builtInEntries";
import { losafaExceptions } from "./ownEntries";
import { type EntryExceptions, type EntryVisitor, entryAction, shownEntries } from "./quickEntries";

/**
 * "Own" has no rule among the usual ones, so it shows that an unknown key is visible by default.
 */
const keys = ["Login", "TryPlay", "PersonalCenter", "IM", "Sign", "DownloadApp", "Own"];
/**
 * Gives back the keys that are left, in their original order.
 */
const seen = (isGuest: boolean, switches: object, exceptions?: EntryExceptions) =>
  shownEntries(
    keys.map((key) => ({ key })),
    { isGuest, switches },
    exceptions,
  ).map(({ key }) => key);

describe("entries", () => {
  it("come and go with the login and the operator's switches", () => {
    expect(seen(true, { is_open_try: "1" })).toEqual(["Login", "TryPlay", "Own"]);
    expect(seen(true, { is_open_try: "0" })).toEqual(["Login", "Own"]);
    // Switches may arrive as text or as numbers, so both forms are used.
    const all = { is_open_try: "1", is_open_im: 1, is_open_sign: "1" };
    // TryPlay is missing although its switch is on, because it also asks for a guest.
    expect(seen(false, all)).toEqual(["PersonalCenter", "IM", "Sign", "Own"]);
  });

  it("follow a home's exceptions", () => {
    // An exception replaces the usual rule for its key alone: DownloadApp appears, Own goes, and
    // Login still follows the usual rule. TryPlay is away because no switch is set.
    const isShown = { DownloadApp: () => true, Own: ({ isGuest }: EntryVisitor) => !isGuest };
    expect(seen(true, {}, { isShown })).toEqual(["Login", "DownloadApp"]);
  });

  it("of the home losafa lead to the app's download, or else to the login", () => {
    const visitor = { isGuest: true, switches: { app_address_fixed: "example.com/app" } };
    // The fields are emptied rather than left out, since only then does the home treat an entry as
    // leading nowhere.
    const plain = { text: "", jumpApp: "", href: "", methods: "" };
    const action = (key: string, more = {}) =>
      losafaExceptions.action?.({ ...plain, key, ...more }, visitor);
    expect(seen(true, {}, losafaExceptions)).toContain("DownloadApp");
    expect(action("DownloadApp")).toEqual({ do: "openLink", href: "example.com/app" });
    expect(action("Own")).toEqual({ do: "openRoute", name: "Login" });
    // Undefined means that the home has no say and the common rules decide.
    expect([action("Service"), action("Own", { jumpApp: "My" })]).toEqual([undefined, undefined]);
  });

  it("open what they name", () => {
    // Depends on the order of `builtInEntries`. `toEqual` passes over the undefined `query` of the
    // routes.
    expect(builtInEntries.map(entryAction)).toEqual([
      { do: "openRoute", name: "Wallet" },
      { do: "openRoute", name: "BettingPlatform" },
      { do: "openRoute", name: "Activities" },
      { do: "kefu" },
    ]);
  });

  // Both fields present and empty: the state in which an entry can open a route. The rows show
  // that `methods` beats the key Service, that `href` beats `jump`, and that an unknown method
  // does nothing even with a `jump`. Leaving out either field makes the entry dead.
  const live = { methods: "", href: "" };
  it.each([
    [
      { ...live, jump: "My" },
      { do: "openRoute", name: "My" },
    ],
    [
      { ...live, href: "example.com", jump: "My" },
      { do: "openLink", href: "example.com" },
    ],
    [{ ...live, methods: "goTryLogin", key: "Service" }, { do: "tryPlay" }],
    [{ ...live, methods: "else", jump: "My" }, { do: "nothing" }],
    [{ href: "", jump: "My" }, { do: "nothing" }],
    [{ methods: "", jump: "My" }, { do: "nothing" }],
  ])("%o", (entry, action) => expect(entryAction(entry)).toEqual(action));
});
