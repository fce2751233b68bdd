const digits = "零一二三四五六七八九";
const units = ["", "十", "百", "千", "万"];

/** Up to five digits: a zero is read only before a digit that is none. */
const group = (text: string): string =>
  [...text]
    .map((digit, place) => {
      if (digit !== "0") return `${digits[Number(digit)]}${units[text.length - 1 - place]}`;
      const next = text[place + 1];
      return next === undefined || next === "0" ? "" : "零";
    })
    .join("");

/** A whole number of up to eight digits in Chinese numerals: 101 is 一百零一, 10 is 一十. */
export function toChinesNum(number: number | string): string {
  const whole = Number.parseInt(String(number), 10);
  if (!Number.isFinite(whole)) return "";
  if (whole < 10000) return group(String(whole));
  const rest = whole % 10000;
  const restText = String(rest).length < 4 ? `0${rest}` : String(rest);
  return `${group(String(Math.floor(whole / 10000)))}万${group(restText)}`;
}
