/*
 * Builds the one K3 play type, with seven pickers from single dice to the sum. The caller's words
 * become labels, while the odds codes D, X, DAN and S stay fixed, so other wording leaves the
 * codes unchanged.
 */
import type { DxdsWords } from "@/domain/draws/dxds";
import { numbers } from "../numberTexts";
import { coded, pairsUpTo, picker, plain, playType } from "./build";
import type { CreditTable } from "./types";

/** Three dice. The operator may have its own words for big, small, odd and even. */
export const k3Table = (words: DxdsWords): CreditTable => {
  // Feeds three pickers. Point 4 is "4" in SanJ, "4 4 4" with odds code "4" in WT, and "4 4" for
  // both in DP.
  const points = numbers(1, 6);
  const dice = { contentStyle: "k3Ball", contentItemStyle: "k3BigBallItemStyle" } as const;
  const twoInARow = { pickerContentItemBox: "k3PickerContent" } as const;
  return [
    playType("大小骰宝", "DXZB", [
      picker(
        words.k3DXDSPickerTitle,
        "DXDS2",
        coded([words.k3DA, "D"], [words.k3XIAO, "X"], [words.k3DAN, "DAN"], [words.k3SHUANG, "S"]),
        twoInARow,
      ),
      picker("三军", "SanJ", plain(points), dice),
      picker("围骰", "WT", coded(...points.map((p) => [`${p} ${p} ${p}`, `${p}`] as const)), dice),
      picker("全骰", "QT", coded(["全骰", "QT"]), { contentItemStyle: "k3BigBallItemStyle" }),
      picker("点数", "DS", plain(numbers(3, 18)), twoInARow),
      picker("长牌", "CP", plain(pairsUpTo(6).map((pair) => pair.join(" "))), dice),
      picker("短牌", "DP", plain(points.map((p) => `${p} ${p}`)), dice),
    ]),
  ];
};
