import type { LotteryTypeCode } from "../lotteries/lotteryTypes";

/** What stands for one drawn number. */
export type SymbolKind = "ball" | "animalBall" | "die" | "car" | "waveBall";

/**
 * What is said about the whole draw. "sum": total, big or small, odd or even; "total": the total
 * alone; "index": rise and fall of the two digits of an index lottery.
 */
export type SummaryKind = "sum" | "total" | "index";

/** How the results of a lottery are drawn. */
export interface DrawLook {
  symbol: SymbolKind;
  summary?: SummaryKind;
  /** A sum from here on is big. */
  bigFrom?: number;
  /** Height of a rolling column's cell; types without one never roll. */
  tickerCell?: number;
  /** Draws a list of one number too, where no draw is awaited: the option buttons do that. */
  single?: boolean;
  /** The summary stands in badges and the operator's own words, whatever the template. */
  badges?: boolean;
  /** Ball colours by zone: the last `back` numbers of a draw belong to the second zone. */
  zones?: { front: BallFill; back: BallFill; backCount: number };
  /** Share of a list row that the result spreads over. */
  rowWidth?: `${number}%`;
}

/** "theme" is the operator's own ball gradient. */
export type BallFill = "theme" | "blue" | "deepBlue" | "yellow";

export const ballFills: Record<Exclude<BallFill, "theme">, [string, string]> = {
  blue: ["#347ec7", "#378fe7"],
  deepBlue: ["#76aaf2", "#135abc"],
  yellow: ["#facc22", "#e7ae00"],
};

/** Plain balls without a summary, for numbers of any type. */
export const plainLook: DrawLook = { symbol: "ball", tickerCell: 68, single: true };

const threeDigits: DrawLook = { symbol: "ball", summary: "sum", bigFrom: 14, rowWidth: "60%" };
const waves: DrawLook = {
  symbol: "waveBall",
  summary: "total",
  tickerCell: 98,
  rowWidth: "90%",
};

const looks: Partial<Record<string, DrawLook>> = {
  SSC: { symbol: "ball", summary: "sum", bigFrom: 23, rowWidth: "90%" },
  PCDD: threeDigits,
  PL3: threeDigits,
  "3D": threeDigits,
  "11X5": { ...plainLook, rowWidth: "60%" },
  K3: { symbol: "die", summary: "sum", bigFrom: 11, badges: true, tickerCell: 68, single: true },
  PK10: { symbol: "car", tickerCell: 48, single: true },
  LHC: waves,
  LSC: waves,
  ZHISHU: { symbol: "ball", summary: "index", single: true },
  SSQ: {
    ...plainLook,
    zones: { front: "theme", back: "deepBlue", backCount: 1 },
    rowWidth: "90%",
  },
  DLT: { ...plainLook, zones: { front: "blue", back: "yellow", backCount: 2 }, rowWidth: "90%" },
} satisfies Record<LotteryTypeCode, DrawLook>;

/** Lotteries that look different from the others of their type. */
const ownLooks: Record<string, DrawLook | undefined> = {
  CQSSC: { symbol: "animalBall", summary: "sum", bigFrom: 23, tickerCell: 68, rowWidth: "90%" },
};

/** How a lottery's results are drawn; nothing for a type without results. */
export const drawLook = (lotteryTypeCode: string, lotteryCode?: string): DrawLook | undefined =>
  (lotteryTypeCode === "SSC" && lotteryCode && ownLooks[lotteryCode]) || looks[lotteryTypeCode];

/**
 * Fill of the ball at `index` of `count`. `color` fills every ball alike: with the type's own second
 * colour when it is named, else with its first one.
 */
export function ballFill(look: DrawLook, index: number, count: number, color = "normal"): BallFill {
  if (!look.zones) return "theme";
  const { front, back, backCount } = look.zones;
  if (color === "normal") return index >= count - backCount ? back : front;
  const named = back === "deepBlue" ? "blue" : back;
  return color === named ? back : front;
}
