/*
 * Follows a configuration set from the server's base64 to the table that screens read, then checks
 * how a build's own set is laid over the general one. The helper `set` plays the server and runs
 * the real reader on what it encodes. Nothing is dispatched; results are compared with the shared
 * defaults, so most expectations move along when a default changes, and no test may write into
 * them.
 */
import { expect, it, vi } from "vitest";
import { defaultConfiguration, getConfig } from "./defaults";
import { decodeText, readConfigSet, withSiteSet } from "./received";

// Needed although no test uses the store: `received` imports `hosts`, which imports `read`, which
// imports the store.
vi.mock("@/platform/storage", () => import("../testing/phone"));

/**
 * Values are JSON inside JSON, as `readConfigSet` parses the list first and then each value.
 * `set({})` sends an empty list and so yields a table of defaults.
 */
const set = (records: Record<string, unknown>) =>
  readConfigSet(
    Buffer.from(
      JSON.stringify(
        Object.entries(records).map(([configKey, value]) => ({
          configKey,
          configValue: JSON.stringify(value),
        })),
      ),
    ).toString("base64"),
  );

it("fills the gaps of the operator's records and replaces lists whole", () => {
  // Kept as text, because a second reference to the same object would change along with it and the
  // comparison at the end would prove nothing.
  const before = JSON.stringify(defaultConfiguration);
  const config = set({
    common_config: { lotteryOddsFormat: 2, lotteryChasePeriods: [3], proxyRpConfig: { mode: 1 } },
    app_config: { headerLogoConfig: null },
    pend_recharge_config: { orderConfirmTips: "快" },
  });
  // The list `[3]` isn't merged by position into `[3, 10, 15, 20]`, whereas the record
  // `proxyRpConfig` is filled up inside: `mode` is sent, `proxyStrategyRpType` comes from the
  // default.
  expect(config.common_config.configValue).toMatchObject({
    lotteryOddsFormat: 2,
    lotteryChasePeriods: [3],
    lotteryPurchaseOddsAmount: "2",
    proxyRpConfig: { mode: 1, proxyStrategyRpType: 0 },
  });
  expect(config.app_config.configValue.headerLogoConfig).toEqual({
    maxWidthApp: "",
    maxHeightApp: "",
  });
  // Outside the sections that are filled up, the operator's record stands as it is.
  expect(config.pend_recharge_config.configValue.pendAmount).toBeUndefined();
  expect(JSON.stringify(defaultConfiguration)).toBe(before);
});

it("keeps the build's picture hosts and the operator's other site fields", () => {
  const { cdn } = defaultConfiguration.site_config;
  // The placeholder stands twice in `logo` because every occurrence has to be replaced, not just
  // the first.
  const config = set({
    site_config: { cdn: "https://elsewhere.test", upload_cdn: "x", project_name: "p" },
    app_config: { logo: "|-*replaceCdn*-|/a.png|-*replaceCdn*-|", sideMenu: [] },
  });
  expect(config.site_config.configValue).toEqual({
    ...defaultConfiguration.site_config,
    project_name: "p",
  });
  // An empty menu is a choice of the operator's, not a gap: it replaces the default and is passed
  // on to `zisasa`.
  expect(config.app_config.configValue).toMatchObject({
    logo: `${cdn}/a.png${cdn}`,
    sideMenu: [],
    zisasa: [],
  });
});

// Each row holds a section's key, what is sent, and the fields that then differ from the defaults;
// `{}` means that the defaults stand. Note the pair for `homeTabLotteryNum`: the number 0 counts
// as not set and gives 10, the text "0" gives 0.
it.each([
  // What has the wrong shape counts as missing…
  ["app_my_config", { wallet: null, withdrawal: "提款" }, {}],
  ["app_my_config", "", {}],
  ["app_config", null, {}],
  ["app_config", { homeTabLotteryNum: 0 }, {}],
  ["app_config", { homeTabLotteryNum: "0" }, { homeTabLotteryNum: 0 }],
  ["app_config", { sideMenu: "", myPageRouteConfig: "", template: [] }, {}],
  ["lotteryHall", { lotteryPeriodsListCount: "many", lotteryGroupMode: [1] }, {}],
  ["lottery_betsetting_button_config", {}, {}],
  [
    "app_my_config",
    { k3DA: { name: "高" }, k3XIAO: null },
    { k3DA: { name: "高" }, k3XIAO: { name: "" } },
  ],
  // …an entry alone where it is an entry…
  [
    "app_config",
    { bottomTabs: { value: [null, { screen: 5 }, { screen: "My", label: 7 }, "My"] } },
    { bottomTabs: { value: [{ screen: "My", label: "7" }] } },
  ],
  [
    "app_config",
    { recommend: { value: [null, { type: "link" }] }, homeFunctionTabs: { value: [0] } },
    { recommend: { value: [{ type: "link" }] }, homeFunctionTabs: { value: [] } },
  ],
  [
    "app_config",
    { sideMenu: [null, [null, { label: null, navigate: "My" }]] },
    {
      sideMenu: [[{ label: "", img: "", navigate: "My" }]],
      zisasa: [[{ label: "", img: "", navigate: "My" }]],
    },
  ],
  // …and where a setting may have several shapes, all are right.
  ["app_config", { isShowHomeFirstActivty: "" }, { isShowHomeFirstActivty: "" }],
  ["app_config", { isShowHeroList: false }, { isShowHeroList: false }],
  ["app_config", { menuOptions: "" }, { menuOptions: "" }],
  ["app_config", { menuOptions: "0" }, { menuOptions: "" }],
  ["app_config", { menuOptions: "on" }, {}],
  [
    "app_config",
    { menuOptions: [null, { label: "a" }] },
    { menuOptions: [{ label: "a", img: "" }] },
  ],
  [
    "app_config",
    { sideMenu: [{ navigate: "My" }, 7] },
    {
      sideMenu: [[{ label: "", img: "", navigate: "My" }]],
      zisasa: [[{ label: "", img: "", navigate: "My" }]],
    },
  ],
  ["app_config", { floatIconConfig: { iconUrl: "/a" } }, { floatIconConfig: [{ iconUrl: "/a" }] }],
  [
    "app_config",
    { floatIconConfig: [{ iconUrl: " " }, { iconUrl: "/a" }] },
    { floatIconConfig: [{ iconUrl: "/a" }] },
  ],
] as const)("%s %j is read as %j", (key, sent, expected) => {
  const { configValue } = set({ [key]: sent })[key];
  const usual = defaultConfiguration[key];
  // The spread goes one level deep, so a row must state a changed field in full. For a section
  // that is a list the third column is ignored and the default list expected; a row that changes
  // such a section needs another check.
  expect(configValue).toEqual(Array.isArray(usual) ? usual : { ...usual, ...expected });
});

it("stops at a value that is no JSON", () => {
  // Written by hand, since `set` would turn any value into valid JSON.
  const records = [{ configKey: "app_config", configValue: "{broken" }];
  const sent = Buffer.from(JSON.stringify(records)).toString("base64");
  // One broken value fails the whole set. The pattern also tells this error from "No list of
  // settings", which would mean that the list itself was refused.
  expect(() => readConfigSet(sent)).toThrow(/JSON/);
});

it("takes look and invite code from the build's own set", () => {
  const general = set({
    app_config: { isDarkMode: "0" },
    common_config: { promoteCodeConfig: { defPromoteCode: "G" }, lotteryOddsFormat: 3 },
  });
  // The site's set is empty, yet its `app_config` replaces the general one whole, so the general
  // `isDarkMode` disappears. Without an invite code of its own, `common_config` stays the general
  // one.
  const plain = withSiteSet(general, set({}));
  expect(plain.app_config.configValue.isDarkMode).toBeUndefined();
  expect(plain.common_config).toEqual(general.common_config);

  const own = withSiteSet(
    general,
    set({ common_config: { promoteCodeConfig: { defPromoteCode: "S" } } }),
  );
  // Only `promoteCodeConfig` moves over. The site's table also carries a default
  // `lotteryOddsFormat`, which must not displace the general 3.
  expect(own.common_config.configValue).toMatchObject({
    promoteCodeConfig: { defPromoteCode: "S" },
    lotteryOddsFormat: 3,
  });
});

it("reads UTF-8, and bytes that are none one by one", () => {
  // The cast only picks an overload of `Buffer.from`; at run time an array of bytes works too.
  const base64 = (bytes: number[] | string) => Buffer.from(bytes as string).toString("base64");
  // The percent sign matters: unless it is escaped to `%25` first, `decodeURIComponent` takes it
  // for the start of an escape and throws.
  expect(decodeText(base64("彩票 100%"))).toBe("彩票 100%");
  // 0xe9 opens a sequence of three bytes in UTF-8, but 0x25 can't continue it. Decoding throws,
  // and the bytes are returned as the characters a, é and %.
  expect(decodeText(base64([0x61, 0xe9, 0x25]))).toBe("aé%");
});

it("gives every caller a default table of its own", () => {
  const mine = getConfig();
  // Changes a list deep inside: with a shallow copy the 99 would land in the shared defaults and
  // turn up in the next table.
  mine.common_config.configValue.lotteryChasePeriods.push(99);
  expect(getConfig().common_config.configValue.lotteryChasePeriods).toEqual([5, 10, 15, 20]);
});
