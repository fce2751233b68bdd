/** Colours of a left-to-right gradient, as the theme lists them; none when it wants a plain colour. */
export const gradientColours = (list: string | undefined): [string, string, ...string[]] | null => {
  const [first, second, ...rest] = (list ?? "")
    // Not at the commas within "rgb(…)".
    .split(/,(?![^(]*\))/)
    .map((colour) => colour.trim())
    .filter(Boolean);
  return first ? [first, second ?? first, ...rest] : null;
};

export const leftToRight = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };
