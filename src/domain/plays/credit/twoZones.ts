/*
 * Builds the credit tables of the two lotteries that draw from two number zones. Each lottery
 * describes its zones, and one shared function turns them into a picker per zone for "not drawn"
 * and "drawn", followed by odd or even for seven balls.
 */
import { twoDigits } from "../numberTexts";
import { coded, picker, playType } from "./build";
import type { CreditPicker, CreditTable } from "./types";

interface Zone {
  name: string;
  /**
   * Part of play codes and odds codes. BLUE is the second zone of SSQ but the first of DLT.
   */
  code: "RED" | "BLUE" | "YELLOW";
  /**
   * The highest number; each zone starts at 01.
   */
  last: number;
  /** Of every option. */
  color?: "blue" | "yellow";
  style: Partial<CreditPicker>;
}

const ssqWidth = { pickerContentItemBoxLysalo: "ssqPickerContentItemBoxLysalo" } as const;
const dltStyle = { contentStyle: "dltBall", pickerContentItemBox: "dltPickerContent" } as const;

export const ssqTable = (): CreditTable =>
  twoZoneTable(
    { name: "红球", code: "RED", last: 33, style: { contentStyle: "ssqBall", ...ssqWidth } },
    { name: "蓝球", code: "BLUE", last: 16, style: { contentStyle: "ssqBallBlue", ...ssqWidth } },
  );

export const dltTable = (): CreditTable =>
  twoZoneTable(
    { name: "蓝球", code: "BLUE", last: 35, color: "blue", style: dltStyle },
    { name: "黄球", code: "YELLOW", last: 12, color: "yellow", style: dltStyle },
  );

/** Numbers of two zones that are drawn or not, and whether each of the seven drawn ones is odd. */
function twoZoneTable(...zones: readonly Zone[]): CreditTable {
  const sides = coded(["单", "DAN"], ["双", "S"]);
  // `prefix` tells the odds of the two plays apart: number 33 of the red zone is "NO-RED-33" when
  // not drawn and "RED-33" when drawn.
  const ofZones = (word: string, code: string, prefix: string) =>
    zones.map((zone) =>
      picker(
        `${zone.name}${word}`,
        `${code}_${zone.code}@XY`,
        twoDigits(1, zone.last).map((content) => ({
          content,
          oddsCode: `${prefix}${zone.code}-${content}`,
          ...(zone.color && { color: zone.color }),
        })),
        zone.style,
      ),
    );
  return [
    playType("不出号码", "BUCHM@XY", ofZones("不出", "BUCHM", "NO-")),
    playType("必出号码", "BICHM@XY", ofZones("必出", "BICHM", "")),
    playType(
      "两面",
      "LM@XY",
      [1, 2, 3, 4, 5, 6, 7].map((nth) => picker(`第${nth}球`, `LMD${nth}Q@XY`, sides)),
    ),
  ];
}
