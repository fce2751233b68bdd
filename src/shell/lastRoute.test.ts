/*
 * Checks the search for the focused route through nested navigator states, and the module's memory
 * of the last route. The second test needs that memory untouched at its start, which holds because
 * focusedRoute stores nothing.
 */
import { expect, it } from "vitest";
import { focusedRoute, getAppLastRoute, setAppLastRoute } from "./lastRoute";

it("names the innermost focused route", () => {
  const tabs = { index: 1, routes: [{ name: "IndexPage" }, { name: "My", params: { a: 1 } }] };
  const home = { name: "Home", params: { screen: "My" }, state: tabs };
  expect(focusedRoute({ index: 0, routes: [home] })).toEqual({ name: "My", params: { a: 1 } });
  // An absent outer index counts as 0. IndexPage has no params, so it takes those of Home.
  expect(focusedRoute({ routes: [{ ...home, state: { ...tabs, index: 0 } }] })).toEqual({
    name: "IndexPage",
    params: { screen: "My" },
  });
  expect(focusedRoute({ index: 1, routes: [home, { name: "Wallet" }] })).toEqual({
    name: "Wallet",
    params: null,
  });
  expect(focusedRoute({ routes: [] })).toBeUndefined();
});

it("keeps the last route when there is no new name", () => {
  expect(getAppLastRoute()).toEqual({ name: "", params: null });
  setAppLastRoute("Wallet", { type: "recharge" });
  setAppLastRoute("");
  expect(getAppLastRoute()).toEqual({ name: "Wallet", params: { type: "recharge" } });
});
