/** Sizes are drawn for a canvas of 750 × 1334 units; this fits them to a window. */
export function createScale(window: { width: number; height: number; pixelRatio: number }) {
  const { pixelRatio } = window;
  const shortSide = Math.min(window.width, window.height);
  const longSide = Math.max(window.width, window.height);
  const perWidth = Math.round(shortSide * pixelRatio) / 750 / pixelRatio;
  const perHeight = Math.round(longSide * pixelRatio) / 1334 / pixelRatio;
  const perSize = Math.min(shortSide / 750, longSide / 1334);
  return {
    width: (units: number): number => units * perWidth,
    height: (units: number): number => units * perHeight,
    /** For text. */
    size: (units: number): number => units * perSize,
  };
}
