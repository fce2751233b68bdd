/*
 * Draws a lottery type as a single stroked path, picked from a table by its code and tinted with
 * the caller's colour. Nothing is filled, so each shape lives by its outline, and the round line
 * caps turn the strokes of length 0.01 in some paths into dots.
 */
import Svg, { Path } from "react-native-svg";
import type { LotteryTypeCode } from "./lotteryTypes";

/** Line drawings of the lottery types on a canvas of 24 units. */
const drawings: Partial<Record<string, string>> = {
  SSC: "M12 3a9 9 0 1 0 0 18a9 9 0 0 0 0-18M12 7.5V12l3.2 2",
  K3: "M7 4h10a3 3 0 0 1 3 3v10a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3M8.5 8.5h.01M12 12h.01M15.5 15.5h.01",
  PK10: "M6 21V4M6 5h12l-2.6 4L18 13H6M10 5v8M14 5v8M6 9h9.4",
  "11X5": "M6 7.5l3-2.5v14M14 7.5l3-2.5v14M4.5 19h15",
  LHC: "M12 3l7.8 4.5v9L12 21l-7.8-4.5v-9zM12 8.5a3.5 3.5 0 1 0 0 7a3.5 3.5 0 0 0 0-7",
  LSC: "M12 3l7.8 4.5v9L12 21l-7.8-4.5v-9zM9 12h6M12 9v6",
  PCDD: "M12 3c3.6 0 6.5 5.4 6.5 10a6.5 6.5 0 0 1-13 0C5.5 8.4 8.4 3 12 3M9 12.5a3.2 3.2 0 0 1 2-4",
  PL3: "M5 20v-6M12 20V4M19 20V9M3 20h18",
  "3D": "M12 3l8 4.5v9L12 21l-8-4.5v-9zM4 7.5l8 4.5l8-4.5M12 12v9",
  SSQ: "M9 6a6 6 0 1 0 0 12a6 6 0 0 0 0-12M15 6a6 6 0 1 1 0 12a6 6 0 0 1 0-12",
  DLT: "M7 4h10v5a5 5 0 0 1-10 0zM7 6H4a3.5 3.5 0 0 0 3.5 4.5M17 6h3a3.5 3.5 0 0 1-3.5 4.5M12 14v4M8 20h8",
  ZHISHU: "M3 17l5.5-6l4 3.5L21 6M15.5 6H21v5.5",
} satisfies Record<LotteryTypeCode, string>;

/** The mark of a lottery type; nothing for a type without one. */
export function LotteryTypeIcon({
  type,
  size,
  color,
}: {
  type: string;
  /**
   * Side of the square. The line grows with it, as its width is in canvas units: at 48 the 1.8 is
   * drawn 3.6 wide.
   */
  size: number;
  color: string;
}) {
  // `type` may be any string, so the lookup can miss. For the known codes `satisfies` makes a
  // missing drawing a type error.
  const drawing = drawings[type];
  if (!drawing) return null;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Path
        d={drawing}
        stroke={color}
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
