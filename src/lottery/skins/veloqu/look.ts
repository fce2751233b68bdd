import { drawLook } from "@/domain/draws/looks";
import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import { type BetLook, usualLook } from "@/lottery/bet/core/look";
import type { DrawTone } from "@/lottery/bet/draws/DrawTable";

/** What a screen of this skin has beyond the colours of every bet screen. */
export interface SkinLook extends BetLook {
  /** The band below the header, and the text on it. */
  band: string;
  onBand: string;
  /** Less important text on `band` and `ground`. */
  quiet: string;
  link: string;
  /** Of the table with recent draws; the usual ones without it. */
  draws?: DrawTone;
  /** Official play without a basket: a bet costs what the member types, and is ordered at once. */
  betsAtOnce?: boolean;
}

const paper: SkinLook = {
  ...usualLook,
  accent: "#dc3b40",
  picked: "#dc3b40",
  frame: "#d8d3c4",
  pale: "#f6cfd0",
  faint: "#fff5f5",
  figure: "#dc3b40",
  ground: "#f5f1e4",
  column: "#f5f5f5",
  groups: "marked",
  plays: "buttons",
  rowHeads: "beside",
  margin: 10,
  signs: "#fffdf6",
  band: "#fffdf6",
  onBand: "#333",
  quiet: "#7d7768",
  link: "#218ddd",
};

/** Lotteries with dice are played on green cloth. */
const cloth: SkinLook = {
  ...paper,
  accent: "#ffaf36",
  onAccent: "#4a2c00",
  picked: "#ffaf36",
  frame: "rgba(255,255,255,0.4)",
  pale: "#3d8266",
  faint: "#3d8266",
  figure: "#ffdf9e",
  ground: "#317455",
  onGround: "#caebda",
  column: "#2b6147",
  rowHeads: "above",
  signs: "#317455",
  band: "#24573f",
  onBand: "#fff",
  quiet: "#caebda",
  link: "#ffaf36",
  betsAtOnce: true,
  draws: { head: "#24573f", rows: ["#317455", "#2b6147"], label: "#caebda", text: "#fff" },
};

export const isDice = (lotteryTypeCode: string): boolean =>
  drawLook(lotteryTypeCode)?.symbol === "die";

/** Forty-nine numbers and the zodiac signs above them take the whole width. */
const wide: SkinLook = { ...paper, rowHeads: "above", betsAtOnce: true };

const looks: Partial<Record<string, SkinLook>> = {
  SSC: paper,
  K3: cloth,
  LHC: wide,
  LSC: wide,
  PK10: paper,
  "11X5": paper,
  PCDD: paper,
  PL3: paper,
  "3D": paper,
  ZHISHU: paper,
  SSQ: paper,
  DLT: paper,
} satisfies Record<LotteryTypeCode, SkinLook>;

export const skinLook = (lotteryTypeCode: string): SkinLook => looks[lotteryTypeCode] ?? paper;
