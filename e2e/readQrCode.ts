/*
 * Reads the text of a QR code from a screenshot, without a library. The browser turns the picture
 * into a grid of dark and light squares; readQrCode then finds the mask, collects the bits along
 * the standard's zigzag path, and segments turns them into text. Nothing is corrected: the error
 * correction squares are ignored, so each data square has to be readable.
 */
import type { Page } from "@playwright/test";

/** The squares of a code in a picture, row by row; true is dark. */
const squaresOf = (page: Page, png: Buffer): Promise<boolean[][]> =>
  page.evaluate(
    async (source) => {
      const picture = new Image();
      picture.src = source;
      await picture.decode();
      const { width, height } = picture;
      const context = Object.assign(document.createElement("canvas"), { width, height }).getContext(
        "2d",
      );
      if (!context) throw new Error("No canvas");
      context.drawImage(picture, 0, 0);
      const { data } = context.getImageData(0, 0, width, height);
      const isDark = (x: number, y: number) => {
        const at = (Math.floor(y) * width + Math.floor(x)) * 4;
        // Transparent dots count as light, and red stands for all colours, which is enough for
        // black on white.
        return (data[at + 3] ?? 0) > 127 && (data[at] ?? 255) < 128;
      };
      const columns = Array.from({ length: width }, (_, x) => x);
      const lines = Array.from({ length: height }, (_, y) => y);
      const dark = lines.flatMap((y) => columns.filter((x) => isDark(x, y)).map((x) => ({ x, y })));
      const left = Math.min(...dark.map(({ x }) => x));
      const top = Math.min(...dark.map(({ y }) => y));
      const size = Math.max(...dark.map(({ x }) => x)) + 1 - left;
      // The mark in the corner is seven squares wide.
      const mark = columns.findIndex((x) => x > left && !isDark(x, top)) - left;
      // A code's width is a multiple of four plus one, so a rough measure can be rounded to it.
      // With a size of 203 and a mark of 48 the sum gives 29.6 squares, which becomes 29.
      const count = Math.round((size * 7) / mark / 4 - 0.25) * 4 + 1;
      const square = size / count;
      return Array.from({ length: count }, (_, row) =>
        Array.from({ length: count }, (_, column) =>
          isDark(left + (column + 0.5) * square, top + (row + 0.5) * square),
        ),
      );
    },
    `data:image/png;base64,${png.toString("base64")}`,
  );

/**
 * The index is the mask number in the standard, so the order must stay. True means that the square
 * was flipped.
 */
const masks: ((row: number, column: number) => boolean)[] = [
  (r, c) => (r + c) % 2 === 0,
  (r) => r % 2 === 0,
  (_, c) => c % 3 === 0,
  (r, c) => (r + c) % 3 === 0,
  (r, c) => (Math.floor(r / 2) + Math.floor(c / 3)) % 2 === 0,
  (r, c) => ((r * c) % 2) + ((r * c) % 3) === 0,
  (r, c) => (((r * c) % 2) + ((r * c) % 3)) % 2 === 0,
  (r, c) => (((r + c) % 2) + ((r * c) % 3)) % 2 === 0,
];

/** The text in a clean picture of a small code, up to 29 squares wide: these hold about 40 letters. */
export async function readQrCode(page: Page, png: Buffer): Promise<string> {
  const squares = await squaresOf(page, png);
  const last = squares.length - 1;
  if (last > 28) throw new Error(`A code of ${last + 1} squares is too large for this reader`);
  const bit = (row: number, column: number) => squares[row]?.[column] ?? false;
  // Three squares of row 8 hold the mask number, itself flipped by 101 in binary: read as 100, it
  // is 4 ^ 5 = 1. Three bits give 0 to 7, so a mask is found in any case.
  const maskNumber = [2, 3, 4].reduce((sum, column) => sum * 2 + Number(bit(8, column)), 0) ^ 5;
  const isMasked = masks[maskNumber] as (typeof masks)[number];
  // Squares that carry no data: the three corners with the format squares beside them, the two
  // dotted lines at 6, and from 25 squares on the small mark centred six squares from the last row
  // and column.
  const isPattern = (row: number, column: number) =>
    (row < 9 && (column < 9 || column > last - 8)) ||
    (row > last - 8 && column < 9) ||
    row === 6 ||
    column === 6 ||
    (last > 20 && Math.abs(row - last + 6) < 3 && Math.abs(column - last + 6) < 3);

  // The bits run up and down in pairs of columns, from the right; the upright line at 6 is skipped.
  const bits: number[] = [];
  let upwards = true;
  // Going from 8 to 5 steps over column 6; otherwise all later pairs would be shifted by one.
  for (let right = last; right > 0; right -= right === 8 ? 3 : 2) {
    for (let step = 0; step <= last; step++) {
      const row = upwards ? last - step : step;
      for (const column of [right, right - 1]) {
        if (!isPattern(row, column)) {
          // A flipped square is turned back by comparing it with the mask.
          bits.push(Number(bit(row, column) !== isMasked(row, column)));
        }
      }
    }
    upwards = !upwards;
  }
  return segments(bits);
}

/** Letters and runs of digits are written in different ways, one after the other. */
function segments(bits: number[]): string {
  let at = 0;
  // Takes the next bits as one number and moves on, so the calls must follow the order in which
  // the code was written.
  const take = (length: number) => {
    at += length;
    return Number.parseInt(bits.slice(at - length, at).join(""), 2);
  };
  let text = "";
  // Four bits name the way of writing, and zero ends the text; what follows is filling.
  for (let kind = take(4); kind !== 0; kind = take(4)) {
    if (kind === 4) {
      const length = take(8);
      // The bytes are decoded together, as one Chinese letter takes several.
      text += Buffer.from(Array.from({ length }, () => take(8))).toString();
    } else if (kind === 1) {
      for (let left = take(10); left > 0; left -= 3) {
        const digits = Math.min(left, 3);
        // Three digits take 10 bits, two take 7 and one takes 4. Leading zeros are lost in the
        // number, so 007 arrives as 7 and is filled up again.
        text += String(take(digits * 3 + 1)).padStart(digits, "0");
      }
    } else throw new Error(`The code is written in a way (${kind}) that this reader doesn't know`);
  }
  return text;
}
