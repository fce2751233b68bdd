/*
 * Checks the kinds of game and the platforms on offer against the real store. A setting passes
 * through readSections and dispatch into the app's state, and the getters read it from there on
 * each call, so a test must configure before it asks.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { dispatch, store } from "@/store";
import { setAppConfig } from "@/store/app/state";
import { readSections } from "@/store/config/received";
import { setPlatformList } from "@/store/dsf/state";
import { getGameAccess, getGameAccess2, hasTransfers } from "./gameAccess";
import { dsfWithoutDev } from "./platforms";

vi.mock("@/platform/storage", () => import("@/store/testing/phone"));
vi.mock("@/platform/deviceInfo", () => import("@/store/testing/phone"));
vi.mock("@/platform/appState", () => import("@/store/testing/phone"));
vi.mock("@/platform/push", () => import("@/store/testing/phone"));
vi.mock("@/common/overlay/RT", () => import("@/store/testing/phone"));

/**
 * Without an argument the value is undefined, and kinds falls back to its standard list.
 */
const configure = (value?: unknown) =>
  dispatch(setAppConfig(readSections({ app_config: { app_game_access: { value } } })));
const codes = (kinds: { code: string }[]) => kinds.map(({ code }) => code).join(" ");

// The tests share one store, so a list set by one would otherwise still hold in the next.
beforeEach(() => configure());

it("offers the usual kinds where the operator lists none", () => {
  configure("all");
  expect(codes(getGameAccess())).toBe("lottery realman chess elegame sports");
  expect(getGameAccess()[3]?.name).toBe("电子游艺");
  // Its own setting says 1, so that the lottery counts although it shows no rebate.
  expect(codes(getGameAccess2(2))).toBe("lottery realman chess elegame sports");
  expect(hasTransfers()).toBe(true);
});

it("leaves out what is switched off, for rebates also what brings none", () => {
  // The second lottery keeps its own isEnable 0, since the first says nothing about it, and is
  // dropped. The first stays, so lottery appears once.
  configure([
    { code: "lottery" },
    { code: "realman", isShowProxyRp: "0" },
    { code: "chess", isEnable: "" },
    { code: "fish", isShowProxyRp: 0, isShowOpeningAccountRpSetting: 0 },
    { code: "lottery", isEnable: 0, abbrName: "彩" },
  ]);
  expect(codes(getGameAccess())).toBe("lottery realman fish");
  expect(codes(getGameAccess(true))).toBe("lottery");
  // Fish stays because its opening setting is an explicit 0. Realman has no such setting and its
  // rebate is off.
  expect(codes(getGameAccess2(1))).toBe("lottery fish");
  expect(codes(getGameAccess2(2))).toBe("lottery");
  expect(hasTransfers()).toBe(true);
  configure([{ code: "lottery" }]);
  expect(hasTransfers()).toBe(false);
});

it("lists a platform of sports and e-sports once, at its place among the sports", () => {
  const platform = (platformCode: string, more: object) => ({
    platformCode,
    platformName: platformCode,
    balance: null,
    loading: false,
    ...more,
  });
  dispatch(
    setPlatformList([
      platform("A", { isSupportElesports: 1, elesportsOrderNum: 1 }),
      platform("B", { isSupportElesports: 1, isSupportSports: 1, elesportsOrderNum: 2 }),
      platform("C", { isSupportFish: "1" }),
    ]),
  );
  // Sports are spread before e-sports into a Set: B, then A and B, which leaves B, A.
  const { sports, fish, chess } = dsfWithoutDev();
  expect([sports, fish, chess].map((list) => list.map((one) => one.platformCode))).toEqual([
    ["B", "A"],
    ["C"],
    [],
  ]);
  expect(store.getState().Dsf.platformList).toHaveLength(3);
});
