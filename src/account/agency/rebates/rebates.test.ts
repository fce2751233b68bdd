/*
 * Pins down the arithmetic between the two units in play: accounts and requests hold rates in per
 * cent, while the wheel labels all but lottery rates in per mille. The wheel cases pass the
 * agent's own rates and the lottery table in directly. Only the cases for shown rates depend on
 * the rebate mode, which lives in the shared store, so they set it themselves before reading a
 * rate.
 */
import { describe, expect, it, vi } from "vitest";
import { dispatch } from "@/store";
import { setAppConfig } from "@/store/app/state";
import { readSections } from "@/store/config/received";
import {
  createDsfRpRate,
  gameRates,
  rateChoices,
  rateLabel,
  rateLine,
  ratesOnOffer,
  shownRate,
} from "./rebates";

// Vitest hoists this above the imports, so the storage is already replaced when the store modules
// load.
vi.mock("@/platform/storage", () => import("@/store/testing/phone"));

const lottery = { field: "returnPointRate" } as const;
const chess = { field: "chessProxyRpRate" } as const;
const sports = { field: "sportsProxyRpRate" } as const;

/**
 * Type 1 is in force for the one strategy table and type 0 for the other, so a test can tell from
 * the figure which table was read.
 */
const setMode = (mode: number) =>
  dispatch(
    setAppConfig(
      readSections({
        common_config: {
          proxyRpConfig: { mode, proxyStrategyRpType: 1, upProxyStrategyRpType: 0 },
        },
      }),
    ),
  );

// 0.325% is 3.25‰. Steps of 0.1 lead down to 0.05, since the next would be negative: 33 choices,
// none of them 0. A missing rate counts as 0 and still leaves one line.
it.each([
  [0.5, 51, 5, 4.9, 0],
  [0.325, 33, 3.25, 3.15, 0.05],
  ["1.2", 121, 12, 11.9, 0],
  [0, 1, 0, undefined, 0],
  [undefined, 1, 0, undefined, 0],
])("an own rate of %s gives %i choices", (own, count, first, second, last) => {
  const choices = createDsfRpRate(own);
  expect([choices.length, choices[0], choices[1], choices.at(-1)]).toEqual([
    count,
    first,
    second,
    last,
  ]);
});

describe("what is chosen from the wheel", () => {
  const steps = [
    { rp: "7.50", bonus: 1950 },
    { rp: 7, bonus: 1940 },
  ];

  it("is sent in per cent, to the last digit", () => {
    const sent = (label: string) =>
      rateChoices(chess, { chessProxyRpRate: 0.5 }, steps).find((one) => one.label === label)?.rate;
    // Exact equality guards against binary rounding: 4.9 divided by 10 has to be sent as 0.49 with
    // no stray digits.
    expect([sent("4.9‰"), sent("5‰"), sent("0.3‰")]).toEqual([0.49, 0.5, 0.03]);
    expect(rateChoices(lottery, {}, steps)).toEqual([
      { label: "7.50% --- 1950", rate: "7.50" },
      { label: "7% --- 1940", rate: 7 },
    ]);
  });

  it("is named on the form; a lottery rate that the platform doesn't offer is not", () => {
    expect(rateLabel(lottery, { returnPointRate: 7.5 }, steps)).toBe("7.50% --- 1950");
    // The label needs an exact numeric match, unlike rateLine, which would settle for the next
    // lower rate.
    expect(rateLabel(lottery, { returnPointRate: 6.9 }, steps)).toBe("");
    expect(rateLabel(chess, { chessProxyRpRate: "0.35" }, steps)).toBe("3.5‰");
  });

  // With 0.5 as the agent's own, 0.325 falls between 0.33 and 0.32 and opens on the lower. 0.6 is
  // above the whole wheel and opens on its top. With 0.325, nothing is as low as 0, so the lowest
  // line, 0.05‰, is taken.
  it.each([
    // the account's rate, the agent's own, where the wheel opens
    [0.325, 0.5, "3.2‰"],
    [0.6, 0.5, "5‰"],
    ["0.49", 0.5, "4.9‰"],
    [0, 0.325, "0.05‰"],
    [0, 0.5, "0‰"],
  ])("opens for %s below %s on %s", (rate, own, label) => {
    const choices = rateChoices(chess, { chessProxyRpRate: own }, steps);
    expect(choices[rateLine(choices, rate)]?.label).toBe(label);
  });

  it("becomes the next lower one once the agent's own rates no longer reach it", () => {
    // 7.3 lies between the table's 7.50 and 7, so it becomes 7; 0.49 is cut to the agent's 0.40;
    // 0.1 is still reachable and stays. Kinds without a choice don't appear in the result.
    const chosen = { returnPointRate: 7.3, chessProxyRpRate: 0.49, sportsProxyRpRate: 0.1 };
    const own = { chessProxyRpRate: "0.40", sportsProxyRpRate: 0.3 };
    expect(ratesOnOffer(chosen, own, steps)).toEqual({
      returnPointRate: 7,
      chessProxyRpRate: 0.4,
      sportsProxyRpRate: 0.1,
    });
  });

  it("leaves the other games at the rates of the account", () => {
    expect(gameRates({ chessProxyRpRate: "0.325", sportsProxyRpRate: 0.7 })).toEqual({
      realmanProxyRpRate: 0,
      chessProxyRpRate: 0.325,
      elegameProxyRpRate: 0,
      sportsProxyRpRate: 0.7,
    });
  });
});

// Mode 0 uses the account's rates, so 8.46 is shown as 8.5. Mode 1 reads proxyStrategyRpConf under
// type 1, mode 2 upProxyStrategyRpConf under type 0. Only mode 0 has per mille, and lottery is in
// per cent throughout.
it.each([
  [0, "8.5%", "3.5‰", "0‰"],
  [1, "7.5%", "6%", "0%"],
  [2, "7%", "5%", "7%"],
])("mode %i shows %s, %s and %s", (mode, lotteryRate, chessRate, sportsRate) => {
  setMode(mode);
  const account = { returnPointRate: 8.46, chessProxyRpRate: 0.35 };
  const strategy = {
    // The table for sports lacks the type in force.
    proxyStrategyRpConf: { lottery: { 0: 7, 1: 7.5 }, chess: { 0: 5, 1: 6 }, sports: { 0: 4 } },
    upProxyStrategyRpConf: { lottery: { 0: 7 }, chess: { 0: 5 }, sports: { 0: 7 } },
  };
  expect(shownRate(lottery, account, strategy)).toBe(lotteryRate);
  expect(shownRate(chess, account, strategy)).toBe(chessRate);
  expect(shownRate(sports, account, strategy)).toBe(sportsRate);
});

it("shows the account's own rate until the strategy is there, and only the unit where it has none", () => {
  setMode(1);
  expect(shownRate(chess, { chessProxyRpRate: 0.35 }, undefined)).toBe("3.5%");
  // The chess table has type 0 only while type 1 is in force. The empty `missing` replaces the
  // usual 0, which leaves the bare unit.
  expect(
    shownRate(chess, { chessProxyRpRate: 0.35 }, { proxyStrategyRpConf: { chess: { 0: 5 } } }, ""),
  ).toBe("%");
});
