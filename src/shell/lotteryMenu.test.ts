/*
 * Checks which entries the bet screen's menu keeps, and which text the closing tip takes. Both
 * tests run on the default configuration, so a change to its texts or to the default menu can
 * alter the expected values.
 */
import { expect, it } from "vitest";
import type { Loose } from "@/common/logic/shape";
import { defaultConfiguration } from "@/store/config/defaults";
import { closingTip } from "./closingTip";
import { defaultLotteryMenu, filterLotteryDropMenu } from "./lotteryMenu";

it("offers the long-dragon list where site and lottery have one", () => {
  const menu = defaultLotteryMenu(defaultConfiguration.app_my_config);
  const lottery = { lotteryCode: "a", lotteryTypeCode: "SSC", lotteryName: "a" };
  const count = (isSupportChangLong: unknown, lottery_is_show_changlong?: Loose) =>
    filterLotteryDropMenu(menu, { ...lottery, isSupportChangLong } as typeof lottery, {
      lottery_is_show_changlong,
    }).length;
  // The default menu has six entries. The changlong entry needs both switches on, as "1" or 1;
  // with either one off or absent, five remain.
  expect([count("1", "1"), count(1, 1), count(0, 1), count(1, undefined)]).toEqual([6, 6, 5, 5]);
  expect(filterLotteryDropMenu(undefined, lottery, {})).toEqual([]);
});

it("builds the closing tip from the texts unless the operator wrote one", () => {
  const built = "当前期已封盘，请注意当前投注期号";
  // An isOpen of 9 does not count as on, so the operator's own tips are passed over.
  expect(closingTip({ isOpen: 9, tips: "自己的" }, defaultConfiguration.app_my_config)).toBe(built);
  expect(closingTip({ isOpen: "1", tips: "自己的" }, defaultConfiguration.app_my_config)).toBe(
    "自己的",
  );
});
