const pairs = (colour: string): number[] => {
  const digits = colour.replace(/^#/, "");
  return [0, 2, 4].map((start) => Number.parseInt(digits.slice(start, start + 2), 16));
};

/** Lightens (or, below zero, darkens) a six-digit colour by a percentage. */
export function Color(colour: string, percent: number): string {
  const step = Math.trunc((percent * 255) / 100);
  const parts = pairs(colour).map((part) => Math.min(255, Math.max(0, part + step)));
  return `#${parts.map((part) => part.toString(16).padStart(2, "0")).join("")}`;
}

/** "#ffa800" as "255,168,0", for use in `rgba()`. */
export function color2rgb(colour: string): string {
  const digits = colour.replace(/^#/, "");
  return pairs(digits.length === 3 ? digits.replace(/./g, "$&$&") : digits).join(",");
}
