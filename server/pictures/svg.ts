import { escapeHtml } from "@/common/webpage/pageText";

// Small helpers for drawing pictures as SVG text.

export const svg = (width: number, height: number, body: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="'Noto Sans CJK SC','PingFang SC','Microsoft YaHei',sans-serif">${body}</svg>`;

/** A drawing that fills whatever place it gets, as a photo may. */
export const stretched = (width: number, height: number, body: string): string =>
  svg(width, height, body).replace("<svg", '<svg preserveAspectRatio="none"');

/** A drawing as the source of a picture. */
export const asSource = (drawing: string): string =>
  `data:image/svg+xml;base64,${Buffer.from(drawing).toString("base64")}`;

export type Colours = readonly [from: string, to: string];

const palette: Colours[] = [
  ["#f2784b", "#d9433f"],
  ["#4f8df5", "#3463d8"],
  ["#2bb3a3", "#17877f"],
  ["#9a6bf0", "#6d45cc"],
  ["#f5a83c", "#e07a1f"],
  ["#e85d8a", "#bd3a6b"],
  ["#5b7fa6", "#3b5878"],
  ["#58b368", "#35854a"],
];

/** The same text always gets the same colours. */
export function coloursOf(text: string): Colours {
  let sum = 7;
  for (const char of text) sum = (sum * 31 + char.charCodeAt(0)) % 9973;
  return palette[sum % palette.length] as Colours;
}

/** A gradient named `g`, to be used as `url(#g)`. */
export const gradient = ([from, to]: Colours, steep = false): string =>
  `<defs><linearGradient id="g" x1="0" y1="0" x2="${steep ? 0 : 1}" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>`;

export const label = (
  text: string,
  x: number,
  y: number,
  size: number,
  more = 'fill="#fff" font-weight="700"',
): string =>
  `<text x="${x}" y="${y}" font-size="${size}" text-anchor="middle" dominant-baseline="central" ${more}>${escapeHtml(text)}</text>`;

/** Size at which the text fills at most the width: Chinese characters are square, others narrower. */
export function fitted(text: string, width: number, largest: number): number {
  const ems = [...text].reduce((sum, char) => sum + (char > "⺀" ? 1 : 0.62), 0);
  return Math.min(largest, Math.floor(width / Math.max(ems, 1)));
}
