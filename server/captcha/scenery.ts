/*
 * Draws the grounds of the captcha pictures as SVG markup without the outer element, which the
 * caller adds. landscape() picks a palette and layers sky, sun, hills, trees and a house from back
 * to front, with random places; chartPaper() is a plain grid. Since each landscape differs, a
 * caller that needs the same scene twice must keep the string.
 */
import { randomInt } from "node:crypto";

/**
 * Puzzles place things in these units and divide by them for the solution, so their fixed
 * coordinates depend on both numbers.
 */
export const WIDTH = 600;
export const HEIGHT = 360;

const pick = <T>(list: readonly T[]): T => list[randomInt(list.length)] as T;

interface Palette {
  sky: [string, string];
  sun: string;
  hills: [string, string, string];
  trees: string;
}

const palettes: Palette[] = [
  {
    sky: ["#7cc4f2", "#e8f6fd"],
    sun: "#fff3b8",
    hills: ["#8fb8cf", "#7fb98a", "#5a9b63"],
    trees: "#2f6b45",
  },
  {
    sky: ["#f59a6b", "#fde3b5"],
    sun: "#fff0d0",
    hills: ["#c98a8f", "#9a6178", "#6d4361"],
    trees: "#43294a",
  },
  {
    sky: ["#5c7fd6", "#d9d2f3"],
    sun: "#ffffff",
    hills: ["#9a9fd6", "#6f86c0", "#48629c"],
    trees: "#293f72",
  },
];

/** A line of hills that goes on at the left where it ends at the right. */
function hills(level: number, height: number, colour: string): string {
  const [first, second] = [randomInt(628) / 100, randomInt(628) / 100];
  const points: string[] = [];
  for (let x = 0; x <= WIDTH; x += 10) {
    // One full turn across the width. The factors 2 and 5 below must stay whole, so that the sines
    // at x = 600 repeat those at 0 and the ends meet; the slipped half in concat() relies on it.
    const turn = (x / WIDTH) * Math.PI * 2;
    // The sines add up to at most 1.5, so level 190 with height 26 stays between 151 and 229.
    const y = level - height * (Math.sin(2 * turn + first) + 0.5 * Math.sin(5 * turn + second));
    points.push(`${x} ${y.toFixed(1)}`);
  }
  return `<path d="M0 ${HEIGHT}L${points.join("L")}L${WIDTH} ${HEIGHT}Z" fill="${colour}"/>`;
}

/**
 * x is the middle and foot the ground; all else scales with height. A tree of 100 is 68 wide.
 */
const tree = (x: number, foot: number, height: number, colour: string) =>
  `<path d="M${x} ${foot - height}l${height * 0.24} ${height * 0.42}h-${height * 0.1}l${height * 0.2} ${height * 0.4}h-${height * 0.68}l${height * 0.2} -${height * 0.4}h-${height * 0.1}Z" fill="${colour}"/><rect x="${x - height * 0.04}" y="${foot - height * 0.2}" width="${height * 0.08}" height="${height * 0.2}" fill="${colour}"/>`;

/**
 * x is the left wall; the roof reaches from x - 12 to x + 96.
 */
const house = (x: number, foot: number) =>
  `<path d="M${x} ${foot - 58}h84v58h-84Z" fill="#fbf3e4"/><path d="M${x - 12} ${foot - 56}l54 -42 54 42Z" fill="#c8503f"/><path d="M${x + 34} ${foot}v-32h18v32Z" fill="#8a5a3c"/><path d="M${x + 10} ${foot - 42}h14v14h-14ZM${x + 62} ${foot - 42}h14v14h-14Z" fill="#7fb4d6"/>`;

/** The drawing of a country scene, different each time. */
export function landscape(): string {
  const { sky, sun, hills: colours, trees } = pick(palettes);
  const forest = Array.from({ length: 7 }, (_, index) =>
    tree(45 + index * 85 + randomInt(-22, 23), 268 + randomInt(40), 92 + randomInt(56), trees),
  );
  return `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${sky[0]}"/><stop offset="1" stop-color="${sky[1]}"/></linearGradient>
<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>
<circle cx="${randomInt(220, 380)}" cy="${randomInt(58, 84)}" r="32" fill="${sun}"/>
${hills(190, 26, colours[0])}${hills(232, 18, colours[1])}${forest.join("")}${hills(300, 10, colours[2])}${house(randomInt(210, 310), 312)}`;
}

/** A quiet ground for curves. */
export const chartPaper = (): string =>
  `<linearGradient id="sky" x2="1" y2="1"><stop stop-color="#22355e"/><stop offset="1" stop-color="#345a8c"/></linearGradient>
<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>
<path d="${Array.from({ length: 9 }, (_, index) => `M${60 + index * 60} 0V${HEIGHT}`).join("")}${Array.from({ length: 5 }, (_, index) => `M0 ${60 + index * 60}H${WIDTH}`).join("")}" stroke="#fff" stroke-opacity=".09" stroke-width="2"/>`;
