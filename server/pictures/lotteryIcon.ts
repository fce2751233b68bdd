/*
 * Draws a lottery's wide tile and its round badge as SVG. Both find the lottery by its code and
 * take colours and mark from looks by its type, with a grey look for unknown codes. The tile
 * carries the lottery's full name, the badge the mark of its type and how often it is drawn. Game
 * tiles in other pictures share the rule in writesNames.
 */
import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import { findLottery } from "../world/lotteries";
import { type Colours, fitted, gradient, label, stretched, svg } from "./svg";
import { symbol } from "./symbols";

/**
 * The two empty marks are not gaps: lotteryIcon draws a die for K3 and a chart for ZHISHU instead
 * of text.
 */
const looks: Record<LotteryTypeCode, { colours: Colours; mark: string }> = {
  SSC: { colours: ["#f2784b", "#d9433f"], mark: "时时" },
  K3: { colours: ["#58b368", "#35854a"], mark: "" },
  PK10: { colours: ["#4f8df5", "#3463d8"], mark: "PK" },
  LHC: { colours: ["#e85d5d", "#b8324a"], mark: "六合" },
  LSC: { colours: ["#9a6bf0", "#6d45cc"], mark: "60" },
  "11X5": { colours: ["#2bb3a3", "#17877f"], mark: "11选5" },
  PCDD: { colours: ["#f5a83c", "#e07a1f"], mark: "28" },
  PL3: { colours: ["#5b7fa6", "#3b5878"], mark: "排三" },
  "3D": { colours: ["#e85d8a", "#bd3a6b"], mark: "3D" },
  SSQ: { colours: ["#e5534b", "#3f6fd8"], mark: "双色" },
  DLT: { colours: ["#3f9fd8", "#e0a21f"], mark: "乐透" },
  ZHISHU: { colours: ["#3b5878", "#24384f"], mark: "" },
};

const unknownLottery = { colours: ["#c3c8d0", "#a3a9b4"] as Colours, mark: "彩票" };

/**
 * Steps from the die's centre at 80,70, each 17 units long: [-1, -1] lands at 63,53, inside the
 * face that begins at 48,38.
 */
const pips = [
  [-1, -1],
  [1, -1],
  [0, 0],
  [-1, 1],
  [1, 1],
]
  .map(
    ([x = 0, y = 0]) => `<circle cx="${80 + x * 17}" cy="${70 + y * 17}" r="6.5" fill="#35854a"/>`,
  )
  .join("");
const die = `<rect x="48" y="38" width="64" height="64" rx="14" fill="#fff"/>${pips}`;

/** Homes that write the names themselves. */
export const writesNames = (folder: string): boolean =>
  /\/template\/(lysalo\/|nesama\/(realman|sports)$)/.test(folder);

/** A wide tile with the lottery's name; the app writes over its lower edge. */
export function lotteryTile(code: string, folder: string): string {
  const lottery = findLottery(code);
  const { colours, mark } = lottery ? looks[lottery.lotteryTypeCode] : unknownLottery;
  // Left empty for homes that write the name themselves, lest it appear twice. An unknown lottery
  // shows the general mark.
  const name = writesNames(folder) ? "" : (lottery?.lotteryName ?? mark);
  return stretched(
    234,
    170,
    `${gradient(colours)}<rect width="234" height="170" fill="url(#g)"/>
<circle cx="202" cy="30" r="74" fill="#fff" fill-opacity=".12"/>${label(name, 117, 66, fitted(name, 196, 40))}`,
  );
}

/** A round badge: the type's mark, and under it how often the lottery is drawn. */
export function lotteryIcon(code: string, folder: string): string {
  // In this folder the name is the code of a type, so no lottery is looked up, even if one had the
  // same code.
  const lottery = folder.endsWith("/lotteryType") ? undefined : findLottery(code);
  const type = lottery?.lotteryTypeCode ?? code;
  // The code comes from an address and may be any text, so the cast below depends on this check.
  // hasOwn also keeps out inherited names such as "toString".
  const known = Object.hasOwn(looks, type);
  const { colours, mark } = known ? looks[type as LotteryTypeCode] : unknownLottery;
  // The interval is divided as seconds: 300 gives "5分", while 86400 makes 1440 minutes and gives
  // "每日".
  const minutes = (lottery?.periodsInterval ?? 0) / 60;
  const drawn = minutes < 1440 ? `${minutes}分` : "每日";
  const rhythm = lottery ? drawn : "···";
  // A type as such has no rhythm: its mark stands in the middle.
  const foot =
    known && !lottery
      ? ""
      : `<rect x="50" y="112" width="60" height="26" rx="13" fill="#fff" fill-opacity=".92"/>
${label(rhythm, 80, 125, 18, `fill="${colours[1]}" font-weight="700"`)}`;
  const centre =
    type === "K3"
      ? die
      : type === "ZHISHU"
        ? symbol("chart", 46, 34, 68)
        : label(mark, 80, 70, fitted(mark, 104, 46));
  // Without a foot the centre moves down by 10, from 70 to 80, the middle of the badge.
  return svg(
    160,
    160,
    `${gradient(colours)}<circle cx="80" cy="80" r="78" fill="url(#g)"/>
<circle cx="80" cy="80" r="71" fill="none" stroke="#fff" stroke-opacity=".35" stroke-width="2"/>
<g transform="translate(0 ${foot ? 0 : 10})">${centre}</g>${foot}`,
  );
}
