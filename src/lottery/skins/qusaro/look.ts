import { type BetLook, usualLook } from "@/lottery/bet/core/look";
import { useConfig } from "@/store/config/read";

/** What a screen of this skin has beyond the colours of every bet screen. */
export interface SkinLook extends BetLook {
  /** The top area, from corner to corner; behind the phone's own bar it starts with the first. */
  top: readonly [string, string];
  /** Buttons that lead on. */
  button: readonly [string, string];
  /** The line of the small chart of an index lottery. */
  chartLine: string;
}

const blue: SkinLook = {
  ...usualLook,
  accent: "#5e7bea",
  picked: "#5a82f8",
  frame: "#c9d3fa",
  pale: "#c4d0ff",
  faint: "#f6f8ff",
  figure: "#f08c1d",
  column: "#fbfcff",
  signs: "#f6f8ff",
  groups: "marked",
  plays: "buttons",
  top: ["#8199f1", "#5e7bea"],
  button: ["#51b2fb", "#5a82f8"],
  chartLine: "#ff3b30",
};

const red: SkinLook = {
  ...blue,
  accent: "#c61e40",
  picked: "#e22742",
  frame: "#efc3cd",
  pale: "#eab5c2",
  faint: "#ffe7ed",
  column: "#fffafb",
  signs: "#fff4f6",
  top: ["#f02b41", "#c61e40"],
  button: ["#ff5979", "#e22742"],
  chartLine: "#fff",
};

/** The colours of the two lottery-hall templates that wear this skin. */
export const looks = { qusaro: blue, losafa: red };

export function useSkinLook(): SkinLook {
  const { templateApp, template } = useConfig("lotteryHall");
  return (templateApp || template) === "losafa" ? looks.losafa : looks.qusaro;
}
