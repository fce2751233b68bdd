import { colord } from "colord";

/** Any way in which a colour is written; the "#" before hexadecimal digits may be missing. */
const read = (colour: string) => colord(/^[\da-f]+$/i.test(colour) ? `#${colour}` : colour);

/** Lightens (or, below zero, darkens) a colour by a percentage. One that can't be read stays. */
export function Color(colour: string, percent: number): string {
  const held = read(colour);
  if (!held.isValid()) return colour;
  const step = Math.trunc((percent * 255) / 100);
  const { r, g, b, a } = held.toRgb();
  return colord({ r: r + step, g: g + step, b: b + step, a }).toHex();
}

/** "#ffa800" as "255,168,0", for use in `rgba()`. */
export function color2rgb(colour: string): string {
  const { r, g, b } = read(colour).toRgb();
  return `${r},${g},${b}`;
}
