import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import type { ReadonlySelection } from "@/domain/plays/official/types";
import { sidesOf, twoSides } from "./twoSides";

/** Direct plays: which drawn places the rows, or the parts of a typed entry, must match. */
const direct: Partial<Record<LotteryTypeCode, Record<string, readonly number[]>>> = {
  SSC: {
    WXZX: [0, 1, 2, 3, 4],
    SXZX: [1, 2, 3, 4],
    HSANZX: [2, 3, 4],
    ZSANZX: [1, 2, 3],
    QSANZX: [0, 1, 2],
    HEZX: [3, 4],
    QEZX: [0, 1],
  },
  PK10: {
    CGJ: [0],
    CQ2: [0, 1],
    CQ3: [0, 1, 2],
    CQ4: [0, 1, 2, 3],
    CQ5: [0, 1, 2, 3, 4],
    CQ6: [0, 1, 2, 3, 4, 5],
  },
  "11X5": { QSZX: [0, 1, 2], QEZX: [0, 1] },
  PCDD: { ZX: [0, 1, 2], HEZX: [1, 2], QEZX: [0, 1] },
};
direct.PL3 = direct.PCDD;
direct["3D"] = direct.PCDD;

const has = (row: readonly (string | number)[] | string | undefined, value: string): boolean =>
  [...(row ?? [])].some((picked) => String(picked) === value);

/** Pairs such as 后二大小单双: one digit of five or more each. */
const pairPlaces = (playwayCode: string, numbers: readonly string[]) =>
  ({ H2DXDS: numbers.slice(-2), Q2DXDS: numbers.slice(0, 2) })[playwayCode];

/**
 * How many tickets of a bet the draw makes win: of direct plays, 定位胆 and 大小单双. Nothing for all
 * other plays, whose rules this server doesn't know.
 */
export function winningTickets(
  type: LotteryTypeCode,
  playwayCode: string,
  selection: ReadonlySelection,
  numbers: readonly string[],
): number | undefined {
  if (playwayCode === "DWD") {
    return numbers.filter((number, place) => has(selection[place], number)).length;
  }

  const pair = pairPlaces(playwayCode, numbers);
  if (pair) {
    return pair
      .map((digit) => [Number(digit) >= 5 ? "大" : "小", Number(digit) % 2 ? "单" : "双"])
      .reduce(
        (won, sides, row) => won * sides.filter((side) => has(selection[row], side)).length,
        1,
      );
  }

  const figure = twoSides[type]?.find((one) => one.playwayCode === playwayCode);
  if (figure && playwayCode.endsWith("DXDS")) {
    return sidesOf(figure, numbers).filter((side) => has(selection[0], side)).length;
  }

  const places = direct[type]?.[playwayCode.replace(/(FS|DS)$/, "")];
  if (!places) return undefined;
  const drawn = places.map((place) => numbers[place] ?? "");
  if (playwayCode.endsWith("DS")) {
    return selection.filter((entry) => [...entry].join(" ") === drawn.join(" ")).length;
  }
  return drawn.every((number, row) => has(selection[row], number)) ? 1 : 0;
}
