import type { BallColours } from "@/domain/draws/Ball";
import { type BetLook, usualLook } from "@/lottery/bet/core/look";

/** Picks on paper, over the green cloth of a card table. */
export const look: BetLook = {
  ...usualLook,
  accent: "#0d7a5f",
  picked: "#0d7a5f",
  frame: "#d3e3dd",
  pale: "#c9e9de",
  faint: "#ecf6f2",
  figure: "#d23b33",
  column: "#f2f8f6",
  signs: "#f2f8f6",
  groups: "dotted",
  signsAs: "ticks",
  button: ["#17a080", "#0d7a5f"],
};

/** What stands on the cloth. */
export const onCloth = {
  text: "#fff",
  soft: "rgba(255,255,255,0.82)",
  line: "rgba(255,255,255,0.24)",
  /** Fields and boxes let the cloth shine through. */
  veil: "rgba(0,0,0,0.22)",
  gold: "#ffd778",
};

/** The grey balls of this skin, in draws and on options. */
export const greyBall: BallColours = { colors: ["#f0f0f0", "#d2d2d2"], textColor: "#222" };
