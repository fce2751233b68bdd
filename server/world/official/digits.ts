import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import { combinations, group } from "@/domain/plays/combinations";
import type { Play, ReadonlySelection } from "@/domain/plays/official/types";
import type { ReadBet } from "../../readBet";
import { sidesOf, twoSides } from "../twoSides";
import { addWins, keep, tickets, type Wins } from "./wins";

/** The drawn digits that a play looks at, by the beginning of its code; all where none is named. */
const spans: Record<string, readonly [from: number, to?: number]> = {
  SX: [1],
  QSAN: [0, 3],
  ZSAN: [1, 4],
  HSAN: [2],
  QE: [0, 2],
  Q2: [0, 2],
  HE: [-2],
  H2: [-2],
};
const codes = /^(WX|SX|[QZH]SAN|RSAN|RS|RE|[QH][E2])?(.+)$/;

const total = (drawn: readonly string[]): number =>
  drawn.reduce((sum, one) => sum + Number(one), 0);
const inOrder = (digits: Iterable<string>): string => [...digits].sort().join("");
const times = (drawn: readonly string[], digit: string): number =>
  drawn.filter((one) => one === digit).length;

/** In how many orders the digits can be drawn: 组选60 is named after it. */
const orders = (drawn: readonly string[]): number =>
  [...new Set(drawn)].reduce(
    ({ left, ways }, digit) => {
      const count = times(drawn, digit);
      return { left: left - count, ways: ways * combinations(left, count) };
    },
    { left: drawn.length, ways: 1 },
  ).ways;

/** What group plays on three digits pay depends on whether two of them are the same. */
const groupPrize = (drawn: readonly string[]): string =>
  drawn.length < 3 ? "" : orders(drawn) === 3 ? "组三" : "组六";

/** 二重号 is a digit that is drawn twice. */
const repeats = (title = ""): number => "单二三四".indexOf(title.replace(/重?号$/, "")) + 1 || 1;

/** By how many of the last digits are right. */
export const endingPrizes = ["", "一星", "二星", "三星", "四星", "五星"] as const;

/** The last five, four … digits as bets of their own: whatever stands before them may differ. */
const endings = (selection: ReadonlySelection, drawn: readonly string[]): Wins =>
  addWins(
    drawn.map((_, from) => {
      const isDrawn = drawn.every(
        (digit, at) => at < from || [...(selection[at] ?? "")].map(String).includes(digit),
      );
      const before = selection.slice(0, from).reduce((ways, row) => ways * row.length, 1);
      return isDrawn ? tickets(before, endingPrizes[drawn.length - from]) : {};
    }),
  );

const digitSides = (digit = ""): string[] =>
  sidesOf({ bigFrom: 5, of: () => Number(digit) }, [digit]);

function onDigits(
  type: LotteryTypeCode,
  play: Play,
  kind: string,
  selection: ReadonlySelection,
  drawn: readonly string[],
): Wins {
  const holds = (value: string) => drawn.includes(value);
  const isPicked = (value: number | string) =>
    [...(selection[0] ?? [])].some((picked) => String(picked) === String(value));
  const entries = (isDrawn: (entry: string) => boolean) =>
    selection.filter((entry) => isDrawn([...entry].join(""))).length;
  const allSame = new Set(drawn).size === 1;

  switch (kind) {
    case "DWD":
    case "ZXFS":
      return keep(play, selection, (value, row) => value === drawn[row]);
    case "ZXDS":
      return tickets(entries((entry) => entry === drawn.join("")));
    case "ZXHZ":
      return tickets(isPicked(total(drawn)) ? 1 : 0);
    case "ZXZUH":
      return endings(selection, drawn);
    case "ZUXHZ":
      return tickets(!allSame && isPicked(total(drawn)) ? 1 : 0, groupPrize(drawn));
    case "ZUXDS":
    case "HHZUX":
      return allSame
        ? {}
        : tickets(
            entries((entry) => inOrder(entry) === inOrder(drawn)),
            groupPrize(drawn),
          );
    case "ZUSAN":
      return tickets(orders(drawn) === 3 && drawn.every(isPicked) ? 1 : 0);
    case "YMBDW":
    case "EMBDW":
    case "Q5Z1ZX":
      return keep(play, selection, holds);
    case "DXDS":
      return keep(play, selection, (side, row) => digitSides(drawn[row]).includes(side));
    case "ZHDXDS":
    case "HZDXDS": {
      const figure = twoSides[type]?.find(({ playwayCode }) => playwayCode === play.playwayCode);
      return keep(play, selection, (side) => !!figure && sidesOf(figure, drawn).includes(side));
    }
    case "LHD":
      return keep(play, selection, (side) => side === duel("龙虎", drawn[0], drawn[4]));
    case "XLD":
      return keep(play, selection, (side) => side === duel("玄麟", drawn[1], drawn[3]));
  }
  const [, form] = /^Q5Z1ZUX(\d+)$/.exec(kind) ?? [];
  if (form) return orders(drawn) === Number(form) ? keep(play, selection, holds) : {};
  // What is left are groups of digits, each drawn as often as the title of its row says.
  const titles = play.picker.pickerTitle ?? [];
  return keep(play, selection, (value, row) => times(drawn, value) === repeats(titles[row]?.title));
}

const duel = (sides: string, first = "", second = ""): string | undefined =>
  first === second ? "和" : sides[first > second ? 0 : 1];

/** Plays on drawn digits: of SSC, PCDD, PL3, 3D and ZHISHU. */
export function digitWins(
  type: LotteryTypeCode,
  play: Play,
  { selectArr, positions }: ReadBet,
  drawn: readonly string[],
): Wins {
  const [, where = "", kind = ""] = codes.exec(play.playwayCode) ?? [];
  const { position } = play.picker;
  const on = (digits: readonly string[]) => onDigits(type, play, kind, selectArr, digits);
  if (!position) return on(drawn.slice(...(spans[where] ?? [0])));
  // Every choice of as many ticked places as the play takes is a bet of its own.
  return addWins(
    group(positions, position.length).map((places) =>
      on(places.map((place) => drawn[place] ?? "")),
    ),
  );
}
