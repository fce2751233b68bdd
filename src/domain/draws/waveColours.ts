export type WaveColour = "red" | "blue" | "green";

/** Colour waves of the numbers of LHC (up to 49) and LSC (up to 60). */
export const sebo: readonly { code: WaveColour; list: readonly string[] }[] = [
  {
    code: "red",
    list: "01 02 07 08 12 13 18 19 23 24 29 30 34 35 40 45 46 51 56 57".split(" "),
  },
  {
    code: "blue",
    list: "03 04 09 10 14 15 20 25 26 31 36 37 41 42 47 48 52 53 58 59".split(" "),
  },
  {
    code: "green",
    list: "05 06 11 16 17 21 22 27 28 32 33 38 39 43 44 49 50 54 55 60".split(" "),
  },
];

/** Only two-digit texts have a colour: "1" has none, "01" is red. */
export function findNumbColor(number: string): WaveColour | "" {
  return sebo.find((wave) => wave.list.includes(number))?.code ?? "";
}
