/*
 * Draws the captcha puzzles, each with its pictures and the solution that answers are checked
 * against. A maker picks random places in pixels of a 600 × 360 picture, draws them as SVG, and
 * turns the same numbers into shares, so that the page may show the picture at any size.
 * Captchas.make calls a maker by its key in the table at the end, keeps the solution and sends the
 * rest.
 */
import { randomInt } from "node:crypto";
import { label } from "../pictures/svg";
import { type SymbolName, symbol } from "../pictures/symbols";
import { cutPicture, picture, type Shuffle, shuffled } from "./pictures";
import { chartPaper, HEIGHT, landscape, WIDTH } from "./scenery";

/** How a captcha is solved, in shares of the picture's width and height. It never leaves the server. */
export type Solution =
  /** Let go of the slider within this part of its way. */
  | { from: number; to: number }
  /** Tap these places, in order, at most so far beside them. */
  | { places: { x: number; y: number }[]; radius: number };

/**
 * Captchas.make takes out solution and sends every other field to the page, so anything that gives
 * the answer away belongs in solution.
 */
export interface Puzzle {
  backgroundImage?: string;
  templateImage?: string;
  backgroundImageWidth?: number;
  backgroundImageHeight?: number;
  data?: { value?: string; shuffle?: Shuffle };
  solution?: Solution;
}

const random = (below: number) => randomInt(below);
/**
 * Draws without putting back, so distinct entries stay distinct. Asking for more than the list
 * holds gives only as many as there are.
 */
const pickSome = <T>(list: readonly T[], count: number) => shuffled(list, random).slice(0, count);

/** So many pixels of a picture beside the right place still count. */
const near = (distance: number, tolerance = 11): Solution => ({
  from: (distance - tolerance) / WIDTH,
  to: (distance + tolerance) / WIDTH,
});

const full = { backgroundImageWidth: WIDTH, backgroundImageHeight: HEIGHT };

/** Outlines of pieces on a field of 110 × 110. */
const jigsaw = "M4 24h27a15 15 0 1 1 26 0h27v27a15 15 0 1 1 0 26v27h-80Z";
const shapes = [
  "M55 6 69 40l36 3-27 24 8 36-31-19-31 19 8-36L5 43l36-3Z",
  "M55 100C-20 50 20-8 55 26 90-8 130 50 55 100Z",
  "M55 6 104 55 55 104 6 55Z",
];

const gap = (shape: string, x: number, y: number) =>
  `<path d="${shape}" transform="translate(${x} ${y})" fill="#0d1a2b" fill-opacity=".55" stroke="#fff" stroke-opacity=".7" stroke-width="2"/>`;

/**
 * The piece's picture is 110 wide but as high as the scene, with the outline already at its y, so
 * only the way to the right has to be found. The scene is moved left by x, which makes that way
 * exactly x.
 */
const pieceOf = (scene: string, shape: string, x: number, y: number) =>
  picture(
    `<clipPath id="cut"><path d="${shape}" transform="translate(0 ${y})"/></clipPath>
<g clip-path="url(#cut)"><g transform="translate(${-x} 0)">${scene}</g></g>
<path d="${shape}" transform="translate(0 ${y})" fill="none" stroke="#fff" stroke-width="4"/>`,
    110,
  );

function slider(): Puzzle {
  // Drawn once and used twice: landscape() is random, so a second call would give a piece that
  // doesn't match its gap.
  const scene = landscape();
  // The largest values, 459 and 219, plus the field of 110 end at 569 and 329, inside the picture.
  const [x, y] = [randomInt(190, 460), randomInt(90, 220)];
  return {
    ...full,
    backgroundImage: picture(scene + gap(jigsaw, x, y)),
    templateImage: pieceOf(scene, jigsaw, x, y),
    solution: near(x),
  };
}

/** Two gaps at one height, of which only one has the form of the piece. */
function sliderWithDecoy(): Puzzle {
  const scene = landscape();
  const [shape = jigsaw, other = jigsaw] = pickSome(shapes, 2);
  // The shuffle decides whether the true gap is the left or the right one. They start at least 370
  // - 249 = 121 apart, so fields of 110 never overlap.
  const [x = 0, otherX = 0] = pickSome([randomInt(150, 250), randomInt(370, 460)], 2);
  const y = randomInt(90, 220);
  return {
    ...full,
    ...cutPicture(scene + gap(shape, x, y) + gap(other, otherX, y), random),
    templateImage: pieceOf(scene, shape, x, y),
    solution: near(x),
  };
}

/** The lower half of the picture has slipped to the left. */
function concat(): Puzzle {
  const scene = landscape();
  const cut = randomInt(190, 240);
  // How far the lower half has slipped. At 200 its two copies start at -200 and 400 and together
  // fill the width; the hills meet at the seam because they end at the height where they began.
  const distance = randomInt(120, 450);
  const lower = (left: number) => `<use href="#scene" x="${left}"/>`;
  return {
    ...full,
    backgroundImage: picture(scene),
    templateImage: picture(
      `<defs><g id="scene">${scene}</g><clipPath id="cut"><path d="M0 ${cut}H${WIDTH}V${HEIGHT}H0Z"/></clipPath></defs>
<g clip-path="url(#cut)">${lower(-distance)}${lower(WIDTH - distance)}</g>
<path d="M0 ${cut}H${WIDTH}" stroke="#fff" stroke-width="3"/>`,
    ),
    solution: near(distance),
  };
}

/** In shares of a full turn. */
const nearTurn = (degrees: number): Solution => ({
  from: (degrees - 9) / 360,
  to: (degrees + 9) / 360,
});

function rotate(): Puzzle {
  const scene = landscape();
  const radius = 125;
  // The disc is drawn turned back by this much, and a full turn counts as the whole width. For 90
  // the answer may lie from 81/360 = 0.225 to 99/360 = 0.275. The range keeps the disc at least 60
  // degrees from upright either way.
  const degrees = randomInt(60, 300);
  const [x, y] = [WIDTH / 2, HEIGHT / 2];
  return {
    ...full,
    backgroundImage: picture(
      `${scene}<circle cx="${x}" cy="${y}" r="${radius}" fill="#0d1a2b" fill-opacity=".6"/>`,
    ),
    templateImage: picture(
      `<clipPath id="cut"><circle cx="${radius}" cy="${radius}" r="${radius}"/></clipPath>
<g clip-path="url(#cut)"><g transform="rotate(${-degrees} ${radius} ${radius}) translate(${radius - x} ${radius - y})">${scene}</g></g>
<circle cx="${radius}" cy="${radius}" r="${radius - 2}" fill="none" stroke="#fff" stroke-width="4"/>`,
      radius * 2,
      radius * 2,
    ),
    solution: nearTurn(degrees),
  };
}

function rotateDegree(): Puzzle {
  const degrees = randomInt(60, 300);
  // The picture is a square of 360, so the scene is moved by 180 - 300 = -120 to show its middle,
  // and the sizes sent are the square's instead of `full`.
  const half = HEIGHT / 2;
  return {
    backgroundImageWidth: HEIGHT,
    backgroundImageHeight: HEIGHT,
    backgroundImage: picture(
      `<g transform="rotate(${-degrees} ${half} ${half}) translate(${half - WIDTH / 2} 0)">${landscape()}</g>`,
      HEIGHT,
    ),
    solution: nearTurn(degrees),
  };
}

/** A wavy line as path data, from one place to another. */
function wave() {
  // Phases from 0 to 6.27, just under a full turn. They are fixed once per wave, so that the line
  // and the piece cut from it have the same form.
  const [first, second] = [randomInt(628) / 100, randomInt(628) / 100];
  const height = (x: number) =>
    HEIGHT / 2 + 74 * Math.sin(x / 72 + first) + 34 * Math.sin(x / 31 + second);
  // shift moves the points left but not the heights, so a stretch from the middle can be drawn at
  // the left edge of its own picture.
  return (from: number, to: number, shift = 0) => {
    const points: string[] = [];
    for (let x = from; x <= to; x += 4) points.push(`${x - shift} ${height(x).toFixed(1)}`);
    return `M${points.join("L")}`;
  };
}

const stroke = (path: string, width: number, colour: string) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** `isBroken`: the line lacks the stretch that the piece shows; else the piece lies on the line. */
const curve = (isBroken: boolean) => (): Puzzle => {
  const line = wave();
  const length = 140;
  const x = randomInt(150, 430);
  // At x = 300 the broken line stops at 300 and goes on at 440. The piece runs from 308 to 432,
  // drawn 300 further left, which leaves room for its round ends in a picture 140 wide.
  const whole = isBroken ? line(0, x, 0) + line(x + length, WIDTH, 0) : `${line(0, WIDTH, 0)}`;
  return {
    ...full,
    backgroundImage: picture(
      chartPaper() + stroke(whole, isBroken ? 12 : 24, isBroken ? "#ffd166" : "#8fb3e0"),
    ),
    templateImage: picture(stroke(line(x + 8, x + length - 8, x), 12, "#ff7a59"), length),
    solution: near(x, 9),
  };
};

/**
 * The honeycomb needs 14 different things, so the list must not get shorter than that.
 */
const things: SymbolName[] = [
  "home",
  "user",
  "gift",
  "trophy",
  "fish",
  "ball",
  "game",
  "message",
  "calendar",
  "compass",
  "photo",
  "ticket",
  "cards",
  "wallet",
  "service",
];
const colours = ["#e4572e", "#2f7fd6", "#2a9d6f", "#8a5ad0", "#d6336c", "#c77d0a", "#33658a"];
const colourAt = (index: number) => colours[index % colours.length] ?? "#333";

interface Target {
  x: number;
  y: number;
}

/** Places that keep clear of each other: one in each cell of a grid. */
const spread = (count: number): Target[] =>
  pickSome([...Array(6).keys()], count).map((cell) => ({
    x: 100 + (cell % 3) * 200 + randomInt(-38, 39),
    y: 90 + Math.floor(cell / 3) * 180 + randomInt(-26, 27),
  }));

/**
 * The radius is a share of the width alone, as fits() multiplies it by the width again. A target
 * at (300, 90) with radius 56 becomes (0.5, 0.25) with 0.093.
 */
const solutionOf = (targets: Target[], radius: number): Solution => ({
  places: targets.map(({ x, y }) => ({ x: x / WIDTH, y: y / HEIGHT })),
  radius: radius / WIDTH,
});

const thingsInTitle = (names: SymbolName[]) =>
  picture(
    names.map((name, index) => symbol(name, 6 + index * 76, 2, 64, "#2b3240")).join(""),
    names.length * 76,
    68,
  );

function imageClick(): Puzzle {
  // Centres in neighbouring cells stay at least 200 - 76 = 124 apart, more than twice the radius
  // of 56, so one tap can't count for two targets.
  const places = spread(5);
  const names = pickSome(things, places.length);
  const tokens = places.map(({ x, y }, index) => {
    const turn = `rotate(${randomInt(-28, 29)} ${x} ${y})`;
    return `<g transform="${turn}"><circle cx="${x}" cy="${y}" r="48" fill="${colourAt(index)}" stroke="#fff" stroke-width="4"/>${symbol(names[index] ?? "home", x - 33, y - 33, 66)}</g>`;
  });
  // Name and place share an index, so the first three of both are the wanted things in the order
  // of the title; the other two only distract.
  return {
    ...full,
    ...cutPicture(landscape() + tokens.join(""), random),
    templateImage: thingsInTitle(names.slice(0, 3)),
    solution: solutionOf(places.slice(0, 3), 56),
  };
}

function honeycomb(): Puzzle {
  const size = 66;
  // Width of a hexagon that stands on a corner: 66 × √3 ≈ 114.3, which is also the distance
  // between touching cells. The tap radius of 54 is below half of it, so the areas don't overlap.
  const across = size * Math.sqrt(3);
  const cells = [0, 1, 2].flatMap((row) =>
    Array.from({ length: row % 2 ? 4 : 5 }, (_, column) => ({
      x: WIDTH / 2 + (column - (row % 2 ? 1.5 : 2)) * across,
      y: HEIGHT / 2 + (row - 1) * size * 1.5,
    })),
  );
  const names = pickSome(things, cells.length);
  const corners = Array.from({ length: 6 }, (_, corner) => {
    const angle = (Math.PI / 3) * corner + Math.PI / 6;
    return `${(Math.cos(angle) * (size - 4)).toFixed(1)} ${(Math.sin(angle) * (size - 4)).toFixed(1)}`;
  });
  const drawn = cells.map(
    ({ x, y }, index) =>
      `<path d="M${corners.join("L")}Z" transform="translate(${x} ${y})" fill="${colourAt(index * 3)}"/>${symbol(names[index] ?? "home", x - 32, y - 32, 64)}`,
  );
  // Indexes are picked rather than names, so that the title and the solution speak of the same
  // cells in the same order.
  const wanted = pickSome([...cells.keys()], 3);
  return {
    ...full,
    backgroundImage: picture(
      `<rect width="${WIDTH}" height="${HEIGHT}" fill="#f4e9cf"/>${drawn.join("")}`,
    ),
    templateImage: thingsInTitle(wanted.map((index) => names[index] ?? "home")),
    solution: solutionOf(
      wanted.map((index) => cells[index] as Target),
      54,
    ),
  };
}

const wordsOn = (places: Target[], words: string[]) =>
  places
    .map(({ x, y }, index) => {
      const more = `fill="${colourAt(index)}" font-weight="700" stroke="#fff" stroke-width="9" stroke-linejoin="round" paint-order="stroke"`;
      return `<g transform="rotate(${randomInt(-34, 35)} ${x} ${y})">${label(words[index] ?? "", x, y, 84, more)}</g>`;
    })
    .join("");

function wordClick(): Puzzle {
  const places = spread(6);
  // The characters must all differ, or a wanted word could stand in two places while only one
  // counts.
  const words = pickSome([..."山水花鸟云月星雨雪风林田桥船灯书琴茶"], places.length);
  const wanted = words.slice(0, 3);
  return {
    ...full,
    ...cutPicture(landscape() + wordsOn(places, words), random),
    templateImage: picture(
      wanted.map((word, index) => label(word, 38 + index * 76, 36, 58, 'fill="#2b3240"')).join(""),
      228,
      68,
    ),
    solution: solutionOf(places.slice(0, 3), 56),
  };
}

/**
 * Each saying needs four different characters: wordOrder has four places, and a repeated character
 * would make the right order ambiguous.
 */
const sayings = [
  "风和日丽",
  "海阔天空",
  "花好月圆",
  "一帆风顺",
  "万事如意",
  "春暖花开",
  "五谷丰登",
];

function wordOrder(): Puzzle {
  const places = spread(4);
  const [saying = ""] = pickSome(sayings, 1);
  return {
    ...full,
    backgroundImage: picture(landscape() + wordsOn(places, [...saying])),
    solution: solutionOf(places, 56),
  };
}

/** Things side by side, of which the slider lays bare one after the other. */
function scrape(): Puzzle {
  const [size, step, first] = [84, 118, 28];
  const names = pickSome(things, 5);
  // Never the last of the five, since the answer's upper limit depends on a thing that follows.
  const wanted = randomInt(4);
  const drawn = names.map((name, index) => symbol(name, first + index * step, 138, size, "#fff"));
  // Right edge of the wanted thing. For wanted = 1 it is 28 + 118 + 84 = 230 and the next thing
  // starts at 264, so letting go from 224 to 272 counts.
  const end = first + wanted * step + size;
  return {
    ...full,
    backgroundImage: picture(
      `<linearGradient id="sky" x2="1" y2="1"><stop stop-color="#2a9d8f"/><stop offset="1" stop-color="#2f6fa8"/></linearGradient><rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>${drawn.join("")}`,
    ),
    templateImage: thingsInTitle([names[wanted] ?? "home"]),
    solution: { from: (end - 6) / WIDTH, to: (end + step - size + 8) / WIDTH },
  };
}

/**
 * The keys are the type names sent to the page. A new entry also joins the random draw in
 * Captchas.
 */
export const puzzles = {
  SLIDER: slider,
  SLIDER2: sliderWithDecoy,
  CONCAT: concat,
  ROTATE: rotate,
  ROTATE_DEGREE: rotateDegree,
  CURVE: curve(false),
  CURVE2: curve(true),
  IMAGE_CLICK: imageClick,
  HONEYCOMB_IMAGE_CLICK: honeycomb,
  WORD_IMAGE_CLICK: wordClick,
  WORD_ORDER_IMAGE_CLICK: wordOrder,
  SCRAPE: scrape,
  // Without a solution nothing is stored, so any answer to it is treated as expired.
  DISABLED: (): Puzzle => ({ data: { value: "验证码正在维护，请稍后再试" } }),
};

export type PuzzleType = keyof typeof puzzles;
