/**
 * The largest size that the app takes in a browser window. A window narrower than a small tablet is
 * a phone's own. In a wider one the app is as wide as a phone of that height, and no taller than one.
 */
export function phoneSize(window: { width: number; height: number }) {
  const width =
    window.width < 600 ? window.width : Math.max(320, Math.min(430, (window.height * 750) / 1334));
  return { width: Math.round(width), height: Math.round(width * 2.4) };
}
