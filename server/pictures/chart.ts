/*
 * Draws charts of the numbers 01 to 49, and one of recent draws, as SVG. The function chart reads
 * colour, kind and lottery from the folder and the period from the name, puts them into a Paper
 * and passes it to the drawing of that kind. Wave is a grid; the other kinds build named groups
 * and share rows. Zodiac and recent read the clock, so one address can yield different pictures
 * over time.
 */
import { elementOf } from "@/domain/draws/elements";
import { findNumbColor } from "@/domain/draws/waveColours";
import { findNumbAnimal, zodiacAt, zodiacSort } from "@/domain/draws/zodiac";
import { drawNumbers } from "../world/draws";
import { findLottery } from "../world/lotteries";
import { drawnIndex, indexOfNumber, period } from "../world/periods";
import { fitted, label, svg } from "./svg";

export const chartWidth = 600;
/**
 * Kind is derived from these keys, so a kind added here won't compile until it has a drawing and a
 * title too.
 */
export const chartHeights = { wave: 720, zodiac: 860, recent: 780, element: 640, tail: 760 };
type Kind = keyof typeof chartHeights;

const waves = { red: "#e0484f", blue: "#3d87d6", green: "#3fa063", "": "#888" };
/**
 * Needs the same keys as waves, the empty one included, because ball looks a colour up by whatever
 * findNumbColor returns.
 */
const greys = { red: "#222", blue: "#666", green: "#999", "": "#888" };

/**
 * The leading zero matters: the tail chart takes the second character as the last digit, so "07"
 * belongs to tail 7.
 */
const allNumbers = Array.from({ length: 49 }, (_, place) => String(place + 1).padStart(2, "0"));
const words = 'fill="#333"';

interface Paper {
  colours: typeof waves;
  lotteryCode: string;
  /** The period that the chart is published for. */
  number: string;
}

const ball = (number: string, x: number, y: number, { colours }: Paper, radius = 21) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colours[findNumbColor(number)]}"/>${label(number, x, y, radius)}`;

/** Rows that each name something and show its numbers. */
const rows = (
  groups: [name: string, numbers: readonly string[]][],
  height: number,
  paper: Paper,
) => {
  // Keeps 150 units for the heading and the margins. Ten groups on a height of 760 get 61 each, so
  // the first row is centred at 160.5 and the last ends at 740, inside the frame.
  const step = (height - 150) / groups.length;
  return groups
    .map(([name, numbers], row) => {
      const y = 130 + step * (row + 0.5);
      // Up to seven balls stand 58 apart; more of them share 420 units. Ten balls come 42 apart,
      // and their radius shrinks to 19.32 so that they don't overlap.
      const gap = Math.min(58, 420 / Math.max(1, numbers.length));
      const ground =
        row % 2
          ? ""
          : `<rect x="20" y="${y - step / 2}" width="560" height="${step}" fill="#00000008"/>`;
      const balls = numbers.map((one, place) =>
        ball(one, 160 + gap * (place + 0.5), y, paper, Math.min(21, gap * 0.46)),
      );
      return `${ground}${label(name, 84, y, fitted(name, 110, 30), words)}${balls.join("")}`;
    })
    .join("");
};

/**
 * Rows follow the order of names, and numbers stay ascending within a row. A name without numbers
 * keeps an empty row, and a number whose group isn't among the names appears nowhere.
 */
const grouped = (names: readonly string[], of: (number: string) => string) =>
  names.map((name): [string, string[]] => [name, allNumbers.filter((one) => of(one) === name)]);

/** The draws before the period, newest first. */
function recent({ lotteryCode, number }: Paper): [string, string[]][] {
  const lottery = findLottery(lotteryCode);
  // An unknown lottery yields no groups, and the chart then consists of its heading and frame.
  if (!lottery) return [];
  const now = Date.now();
  // The chart must show neither the result of its own period, hence the one taken off, nor a draw
  // still to come, hence the smaller of the two. For index 120 with 125 drawn, newest is 119. A
  // name without an index becomes infinite and leaves the choice to drawnIndex.
  const newest = Math.min(
    (indexOfNumber(lottery, number) ?? Number.POSITIVE_INFINITY) - 1,
    drawnIndex(lottery, now),
  );
  return Array.from({ length: 10 }, (_, back) => [
    `${period(lottery, newest - back, now).periodsNumber.slice(4)}期`,
    drawNumbers(lottery, newest - back),
  ]);
}

const drawings: Record<Kind, (paper: Paper, height: number) => string> = {
  wave: (paper) =>
    allNumbers
      .map((one, place) =>
        ball(one, 78 + (place % 7) * 74, 176 + Math.floor(place / 7) * 76, paper, 30),
      )
      .join(""),
  zodiac: (paper, height) => {
    // Read once for both the names and the grouping, so that the two can't disagree when the signs
    // change.
    const signs = zodiacAt(Date.now());
    const names = zodiacSort(signs).flatMap((sign) => (sign ? [sign.name] : []));
    return rows(
      grouped(names, (one) => findNumbAnimal(one, signs)),
      height,
      paper,
    );
  },
  recent: (paper, height) => rows(recent(paper), height, paper),
  element: (paper, height) => rows(grouped([..."金木水火土"], elementOf), height, paper),
  tail: (paper, height) =>
    rows(
      grouped(
        [..."0123456789"].map((tail) => `${tail}尾`),
        (one) => `${one.slice(1)}尾`,
      ),
      height,
      paper,
    ),
};

const titles: Record<Kind, string> = {
  wave: "波色对照",
  zodiac: "生肖对照",
  recent: "近期开奖",
  element: "五行对照",
  tail: "尾数对照",
};

/** A chart of the picture warehouse: "/charts/colorful/wave-2/HKLHC" and the period. */
export function chart(name: string, folder: string): string {
  const [colour, code = "", lotteryCode = ""] = folder.split("/").slice(-3);
  // The part before the hyphen is the kind, "wave" in "wave-2". The cast is only a claim until the
  // next line, which turns a kind without a drawing into wave.
  const found = code.split("-")[0] as Kind;
  const kind = found in drawings ? found : "wave";
  const height = chartHeights[kind];
  const paper = { colours: colour === "black_white" ? greys : waves, lotteryCode, number: name };
  const issue = /^\d+$/.test(name) ? `第${name}期` : "最新一期";
  const title = `${findLottery(lotteryCode)?.lotteryName ?? ""}${titles[kind]}`;
  return svg(
    chartWidth,
    height,
    `<rect width="600" height="${height}" fill="#fffdf7"/><rect x="10" y="10" width="580" height="${height - 20}" fill="none" stroke="${paper.colours.red}" stroke-width="3"/>
${label(title, 300, 58, 40, `fill="${paper.colours.red}" font-weight="700"`)}${label(issue, 300, 104, 24, 'fill="#777"')}
${drawings[kind](paper, height)}`,
  );
}
