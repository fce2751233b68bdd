import { type BetLook, usualLook } from "@/lottery/bet/core/look";
import { useConfig } from "@/store/config/read";

/** What a screen of this skin has beyond the colours of every bet screen. */
export interface SkinLook extends BetLook {
  /** The status bar, and the top area down to its foot. */
  top: readonly [string, string];
  /** Buttons that lead on, and what is picked. */
  button: readonly [string, string];
  /** The lottery on show in a list of lotteries. */
  current: string;
  /** The line of the small chart of an index lottery. */
  chartLine: string;
}

const blue: SkinLook = {
  ...usualLook,
  accent: "#5e7bea",
  picked: "#5a82f8",
  frame: "#c9d3fa",
  pale: "#f6f8ff",
  faint: "#f6f8ff",
  figure: "#f08c1d",
  column: "#fff",
  top: ["#8199f1", "#5e7bea"],
  button: ["#51b2fb", "#5a82f8"],
  current: "#c4d0ff",
  chartLine: "#ff3b30",
};

const red: SkinLook = {
  ...blue,
  accent: "#c61e40",
  picked: "#e22742",
  frame: "#efc3cd",
  pale: "#ffe7ed",
  faint: "#ffe7ed",
  top: ["#f02b41", "#c61e40"],
  button: ["#ff5979", "#e22742"],
  current: "#eab5c2",
  chartLine: "#fff",
};

/** The colours of the two lottery-hall templates that wear this skin. */
export const looks = { qusaro: blue, losafa: red };

export function useSkinLook(): SkinLook {
  const { templateApp, template } = useConfig("lotteryHall");
  return (templateApp || template) === "losafa" ? looks.losafa : looks.qusaro;
}
