/*
 * Checks how kinds of balance change are sorted into tabs and renamed, with one list of kinds and
 * one set of names for both tests.
 */
import { expect, it } from "vitest";
import { categoriesOf, typesOfSite, withOwnNames } from "./accountTypes";

const types = [
  { value: 10, type: "充值", msg: "充值" },
  { value: 50, type: "平台", from: "dsf", msg: "转入" },
  { value: 60, type: "直播", from: "zb", msg: "打赏" },
  { value: 11, type: "充值", msg: "赠送" },
];
/**
 * The empty name for "平台" has to fall back to the type itself. The "11" is text while the kind
 * holds the number 11, so the renaming must match across both forms.
 */
const renames = {
  type_config: [
    { type: "全部", change_name: "所有" },
    { type: "平台", change_name: "" },
  ],
  msg_config: [{ value: "11", change_name: "礼金" }],
  lottery_config: [],
};

it.each([
  [{ hasGames: true, hasLive: true }, "所有: | 充值:10,11 | 平台:50 | 直播:60"],
  [{ hasGames: false, hasLive: true }, "所有: | 充值:10,11 | 直播:60"],
  [{ hasGames: true, hasLive: false }, "所有: | 充值:10,11 | 平台:50"],
])("the tabs of a site with %j", (site, expected) => {
  // Tabs are made from the kinds that remain, so without games "平台" loses its only kind and
  // vanishes.
  const tabs = categoriesOf(typesOfSite(types, site), renames);
  const shown = tabs.map(({ label, list }) => `${label}:${list.map(({ value }) => value)}`);
  expect(shown.join(" | ")).toBe(expected);
});

it("calls a change what the operator calls it", () => {
  expect(withOwnNames(types, renames).map(({ msg }) => msg)).toEqual([
    "充值",
    "转入",
    "打赏",
    "礼金",
  ]);
});
