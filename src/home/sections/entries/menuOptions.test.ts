/*
 * Checks who sees the menu options and what a tap on one of them does.
 */
import { expect, it } from "vitest";
import type { Loose } from "@/common/logic/shape";
import { optionAction, shownOptions } from "./menuOptions";

/**
 * Returns the labels that survive the filter. "text" and "absent" must be missing from each
 * result, since the lookup takes the number 1 but neither "1" nor undefined.
 */
const seen = (isGuest: boolean, is_open_try?: Loose) =>
  shownOptions(
    [
      { label: "all", isNeedToken: 0 },
      { label: "member", isNeedToken: 1 },
      { label: "guest", isNeedToken: 2 },
      { label: "text", isNeedToken: "1" },
      { label: "absent" },
      { label: "trial", type: "tryPlay", isNeedToken: 2 },
    ].map((option) => ({ img: "", ...option })),
    { isGuest, switches: { is_open_try } },
  ).map(({ label }) => label);

it("options come and go with the login, trial accounts with their switch", () => {
  // An unset switch leaves the trial on; only one that is off takes it away.
  expect(seen(true, undefined)).toEqual(["all", "guest", "trial"]);
  expect(seen(true, "0")).toEqual(["all", "guest"]);
  // The switch is on, yet a member gets no trial, because `isNeedToken` is 2.
  expect(seen(false, 1)).toEqual(["all", "member"]);
});

const wallet = { type: "link", navigate: "Wallet" };
// `param` replaces `query` as a whole. In the first row the action also carries an undefined
// `query`, which `toEqual` ignores.
it.each([
  [wallet, { do: "openRoute", name: "Wallet" }],
  [
    { ...wallet, query: { type: "a" }, param: { type: "withdrawal" } },
    { do: "openRoute", name: "Wallet", query: { type: "withdrawal" } },
  ],
  [
    { ...wallet, query: { type: "a" } },
    { do: "openRoute", name: "Wallet", query: { type: "a" } },
  ],
  [{ type: "kefu" }, { do: "kefu" }],
  [{ type: "tryPlay" }, { do: "tryPlay" }],
  [{ type: "other", navigate: "Wallet" }, { do: "nothing" }],
])("%o", (option, action) => {
  expect(optionAction({ label: "", img: "", ...option })).toEqual(action);
});
