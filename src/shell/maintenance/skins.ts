/*
 * Gives each skin name the full set of colours for a page with a text, a title, a button and a
 * code. The Record over SkinName makes the compiler refuse a name without an entry. robotGold
 * takes text, title and buttonText from robot, so a change of those there shows in both.
 */
import type { SkinName } from "./notice";

/**
 * Read-only, because the constant tuple in darkRobot would not fit a pair that can be written to.
 */
type Pair = readonly [string, string];

export type Skin = {
  page: Pair;
  text: string;
  /** One colour, or two for a headline that runs from the first down to the second. */
  title: string | Pair;
  button: Pair;
  buttonText: string;
  /** The digits of the code, and the chip that stands for 0. */
  code: Pair;
  chip: string;
  robot?: { body: Pair; line: string; eyes: string; nut: boolean };
};

const robot: Skin = {
  page: ["#eef5ff", "#ffffff"],
  text: "#666",
  title: "#333",
  button: ["#5aa9ff", "#2f6fed"],
  buttonText: "#fff",
  code: ["#7db8ff", "#2f6fed"],
  chip: "#ffb547",
  robot: { body: ["#ffffff", "#cfe2ff"], line: "#2f6fed", eyes: "#2f6fed", nut: true },
};

/**
 * Shared by robotGold and robotDark. Without `as const` body would widen to string[], which fits
 * no Pair.
 */
const darkRobot = {
  body: ["#4a4a52", "#26262b"],
  line: "#dbbf87",
  eyes: "#ffd77a",
  nut: false,
} as const;

export const skins: Record<SkinName, Skin> = {
  robot,
  robotGold: {
    ...robot,
    page: ["#fff8e8", "#ffffff"],
    button: ["#ffd34d", "#ff9a1f"],
    code: ["#ffd978", "#e29a1c"],
    chip: "#3a3a40",
    robot: darkRobot,
  },
  robotDark: {
    page: ["#25252b", "#141417"],
    text: "#bdbdbd",
    title: ["#EFDEB7", "#DBBF87"],
    button: ["#EFDEB7", "#DBBF87"],
    buttonText: "#4a3413",
    code: ["#EFDEB7", "#B8935A"],
    chip: "#DBBF87",
    robot: darkRobot,
  },
  defaultDark: {
    page: ["#2b2f3a", "#12141a"],
    text: "#fff",
    title: "#fff",
    button: ["#db443c", "#db443c"],
    buttonText: "#fff",
    code: ["#ffffff", "#a9b2c6"],
    chip: "#db443c",
  },
  defaultLight: {
    page: ["#ffffff", "#e9edf3"],
    text: "#666",
    title: "#333",
    button: ["#db443c", "#db443c"],
    buttonText: "#fff",
    code: ["#8b95a8", "#4b5568"],
    chip: "#db443c",
  },
};
