/**
 * The shape of the official play tables.
 *
 * How a table is written (see `pk10.ts` for a small one):
 *
 *   export const pk10Table = () =>
 *     buildTable({
 *       defaults: { ballList: …, type: "ball", template: "ball", filterHandle: …, position: null },
 *       texts: pk10Texts(),                    // help/pk10.ts: play code → { help, question, example }
 *       groups: [
 *         solo("DWD", "定位胆", [play("DWD", "定位胆", rows("冠军", "亚军"), sizes())]),
 *         group("EM", "二码", [sub("HE", "后二", [play(…), play(…)]), sub("QE", "前二", […])]),
 *       ],
 *     });
 *
 * - `play(code, name, picker, rule)`: the picker holds only what differs from `defaults`; the merge is
 *   shallow. `rule` comes from a maker in `makers.ts`.
 * - `solo` is a group whose only sub-group repeats its code and name.
 * - A table file exports one function and does nothing when imported. `tables.ts` calls it at first use.
 * - Tables are shared and never changed in place; whoever changes a selection works on a copy.
 */

export type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";

/** A value as it is picked. Texts stay texts and numbers stay numbers on the whole way. */
export type PickValue = string | number;

export type FilterLabel = "全" | "大" | "小" | "奇" | "偶" | "清";

/** Ten-thousands, thousands, hundreds, tens and units place; always kept in this order. */
export type PositionCode = "W" | "Q" | "B" | "S" | "G";

/** An option of a picker of type "text". `val` is what is selected, `code` finds the option's odds. */
export interface BallOption {
  label: string;
  val: string;
  code?: string;
  /** The quick-select button that picks this option. */
  filterType?: "大" | "小" | "奇" | "偶";
  /** The numbers that the option stands for; those of a zodiac depend on the lunar year. */
  includeNumbs?: readonly string[] | "zodiac";
}

export type BallList = readonly (PickValue | BallOption)[];

export interface PickerRow {
  title: string;
  /** The row's own options; without them the picker's. */
  ballList?: BallList;
  /** The most values that a random pick puts into the row. */
  randMax?: number;
  /** The most values that the row holds; one more drops the oldest. */
  selectMax?: number;
  /** A pick removes the option at the same place from every other `mutex` row. */
  mutex?: boolean;
  /** Template "dice": dice shown for an option. */
  loop?: number;
  /** Absent means red. */
  ballcolor?: "blue" | "yellow";
}

export type BallTemplate =
  "normalBall" | "ball" | "lhcBall" | "pk10Ball" | "text" | "dice" | "ssqBall" | "dltBall";

export interface PickConfig {
  /** The rows from top to bottom. A typed-entry play has none. */
  pickerTitle?: readonly PickerRow[];
  /** Options of every row without its own. */
  ballList?: BallList;
  filterHandle: readonly FilterLabel[];
  /** "text": the options are `BallOption`s; otherwise plain values. */
  type: "ball" | "text" | "dice";
  template: BallTemplate;
  /** Positions ticked at first; their number is the least that the play takes. null: no positions. */
  position: readonly PositionCode[] | null;
  /** The member types entries instead of picking. */
  simplex?: boolean;
  /** Typed entries: the characters, or the two-character numbers, that an entry consists of. */
  allowList?: readonly string[];
  /** The highest bet count that a random pick accepts. */
  randMax?: number;
  /** LHC and LSC: offer the zodiac strip. */
  animalFilter?: boolean;
  /** "normal": no zodiac badge on the balls. */
  ballStyle?: "normal";
  /** Options laid out four to a line. */
  pickBallStyle?: "pickBallStyle4";
  /** PK10 and 11X5: the sums that two numbers can make. */
  maxList?: readonly string[];
  help?: string;
  example?: string;
  question?: string;
}

/** Typed entries are texts of digits, or lists of two-character numbers; picked rows are lists. */
export type SelectArr = (PickValue[] | string)[];

export type ReadonlySelection = readonly (readonly PickValue[] | string)[];

export interface BetCountRule {
  /**
   * The number of bets that the selection makes; 0 while it is no complete bet.
   * `count` is the number of ticked positions, 0 for a play without positions.
   */
  valid: (selectArr: ReadonlySelection, count: number) => number;
}

export interface Play {
  playwayName: string;
  playwayCode: string;
  /** Kind flag of the server's tree: 0 official play, 1 played with odds. */
  model?: number;
  picker: PickConfig;
  /** A play without a rule counts 0 bets. */
  rule?: BetCountRule;
}

export interface PlaySubGroup {
  playwayTypeName: string;
  playwayTypeCode: string;
  model?: number;
  subNodes: readonly Play[];
}

export interface PlayGroup {
  playwayTypeName: string;
  playwayTypeCode: string;
  model?: number;
  subNodes: readonly PlaySubGroup[];
}

export type PlayTable = readonly PlayGroup[];

/** `help` is shown by some bet screens; `question` and `example` are a line each. */
export interface PlayTexts {
  help: string;
  question?: string;
  example?: string;
}

/** Texts by play code. */
export type PlayTextTable = Readonly<Record<string, PlayTexts>>;
