/*
 * Checks the functions that read single settings, amounts and rebate rates out of the store. Most
 * tests send raw values through `readSections`, dispatch the resulting table and then call a
 * reader, which finds it in the one store that all tests here share. The table is therefore reset
 * before each test, and a test may configure again halfway through.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { setAppConfig } from "../app/state";
import { dispatch } from "../index";
import { balanceText, lotteryOddsCut, userBalanceCut } from "../money";
import { getProxyRp, getProxyRpDetail } from "../rebates";
import { getConfig } from "./defaults";
import { getPortraitsConfig, getUploadCdnByUrl } from "./hosts";
import { configValue, getCommonConfig, translateText } from "./read";
import { readSections } from "./received";

vi.mock("@/platform/storage", () => import("../testing/phone"));

/**
 * Takes parsed values by configuration key. Each call makes a complete table, with defaults for
 * what isn't named, so settings from an earlier call don't linger in it.
 */
const configure = (values: Record<string, unknown>) => dispatch(setAppConfig(readSections(values)));

beforeEach(() => configure({}));

it("falls back where the operator's value is empty", () => {
  configure({
    common_config: {
      lotteryDrawResultsLimit: 0,
      lotteryDrawAnimateStyle: "",
      lotteryPurchaseOddsAmount: "4",
    },
  });
  expect(getCommonConfig("lotteryDrawResultsLimit")).toBe(50);
  expect(getCommonConfig("lotteryDrawAnimateStyle")).toBe("default");
  // "4" differs from the default "2", which proves that it is the operator's value and not the
  // fallback.
  expect(getCommonConfig("lotteryPurchaseOddsAmount")).toBe("4");
});

it("renames single texts, in one record as long as the configuration stands", () => {
  configure({ app_my_config: { wallet: { name: "存款" } } });
  expect(translateText().wallet.name).toBe("存款");
  expect(translateText().withdrawal.name).toBe("提现");
  // `toBe` compares identity. `useSelector` renders again whenever it gets a different object, so
  // a reader that built a new record on each call would cause needless renders.
  expect(translateText()).toBe(translateText());
});

it.each([
  ["https://a.test,https://b.test", "qiniu", ["https://a.test", "https://b.test"]],
  ["https://a.test", "minio", []],
  [{ minio: { domains: "https://m.test", paramType: "path" } }, "minio", ["https://m.test"]],
])("upload hosts %j give %s %j", (upload_cdn, kind, hosts) => {
  // Goes round `readSections`, which would lay the build's hosts over these and never let the
  // three shapes reach the reader. Writing into the table is fine because `getConfig` hands out a
  // copy.
  const config = getConfig();
  config.site_config.configValue.upload_cdn = upload_cdn;
  dispatch(setAppConfig(config));
  expect(getUploadCdnByUrl(kind)).toEqual(hosts);
});

it("cuts amounts and odds to the operator's decimals", () => {
  // Digits are cut off, not rounded, and towards zero: -1.239 gives "-1.23", where rounding down
  // would give "-1.24". 5.55e-17 turns into text with an exponent, so cutting that text naively
  // would yield "5.55".
  expect([12.3456, 7, -1.239, undefined, 5.55e-17].map((amount) => userBalanceCut(amount))).toEqual(
    ["12.34", "7.00", "-1.23", "0.00", "0.00"],
  );
  // Without a format for odds they come back as uncut numbers. Empty text and null must be caught
  // first, since `Number` makes 0 of both.
  expect([1.98765, "", "abc", null, "1.50"].map((odds) => lotteryOddsCut(odds))).toEqual([
    1.98765,
    "",
    "",
    "",
    1.5,
  ]);
  // One setting is a number and the other text; both count. Odds now come back as text, and
  // 1.98765 gives "1.987" where rounding would give "1.988".
  configure({
    common_config: { lotteryOddsFormat: 3 },
    balance_format: { retention_length: "3" },
  });
  expect(lotteryOddsCut(1.98765)).toBe("1.987");
  expect(userBalanceCut(12.3456)).toBe("12.345");
});

it("takes a balance that nobody has told for unknown, never for 0", () => {
  // `map` also passes the index, so a second parameter added to `balanceText` would receive it
  // here.
  expect([undefined, null, "", 0, "12.3456"].map(balanceText)).toEqual([
    ...["--", "--", "--", "0.00", "12.34"],
  ]);
});

it.each([-1, 2.5, 1e5, "x", {}])("counts a setting of %j as none", (odd) => {
  configure({
    common_config: { lotteryOddsFormat: odd, lotteryDrawResultsLimit: odd },
    balance_format: { retention_length: odd },
    portraits_config: { limit: odd },
  });
  expect(lotteryOddsCut(1.98765)).toBe(1.98765);
  expect(userBalanceCut(12.3456)).toBe("12.34");
  // Read through `configValue` on purpose: the `||` in `getCommonConfig` could hide a bad value,
  // while this shows that the shape has already replaced it.
  expect(configValue("common_config").lotteryDrawResultsLimit).toBe(50);
  expect(getPortraitsConfig().limit).toBe(60);
});

it("reads rebate rates through the operator's strategy", () => {
  const member = { returnPointRate: 5, chessProxyRpRate: 0.8, sportsProxyRpRate: 0.3 };
  const strategy = {
    proxyStrategyRpConf: {
      lottery: { 1: 7.5 },
      chess: { 1: 8 },
      eleGame: { 1: 0.7 },
      realMan: { 1: 3 },
    },
  };
  expect(getProxyRp(strategy, member)).toEqual(member);
  // With no strategy in force the member's own rate counts, shown times ten: 0.8 gives 8.
  expect(getProxyRpDetail(0.8, "realmanProxyRpRate", strategy)).toBe(8);

  configure({ common_config: { proxyRpConfig: { mode: "1", proxyStrategyRpType: 1 } } });
  // The strategy's rates under key 1 now apply. Lottery's 7.5 stands as it is, the others are
  // divided by ten: 3 for `realMan` becomes 0.3, 0.7 for `eleGame` becomes 0.07.
  expect(getProxyRp(strategy, member)).toEqual({
    returnPointRate: 7.5,
    chessProxyRpRate: 0.8,
    elegameProxyRpRate: 0.07,
    realmanProxyRpRate: 0.3,
    // The strategy names no rate for sports.
    sportsProxyRpRate: 0.3,
  });
  // The strategy's 3 goes out undivided and the 0.8 passed in is ignored. Sports has no strategy
  // rate, so there 0.8 times ten is used again.
  expect(getProxyRpDetail(0.8, "realmanProxyRpRate", strategy)).toBe(3);
  expect(getProxyRpDetail(0.8, "somethingElse", strategy)).toBe("");
  expect(getProxyRpDetail(0.8, "sportsProxyRpRate", strategy)).toBe(8);
});

// Only 1 to 999 without a leading zero is accepted, so "012" falls back to 60 instead of being
// read as 12.
it.each([
  ["12", 12],
  ["012", 60],
  ["0", 60],
  [undefined, 60],
])("takes a portrait limit of %j as %i", (limit, expected) => {
  configure({ portraits_config: { limit } });
  expect(getPortraitsConfig()).toEqual({ prefix: "", limit: expected });
});
