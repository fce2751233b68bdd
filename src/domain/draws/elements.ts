const elements: readonly { name: string; list: readonly string[] }[] = [
  { name: "金", list: "03 04 11 12 25 26 33 34 41 42 55 56".split(" ") },
  { name: "木", list: "07 08 15 16 23 24 37 38 45 46 53 54".split(" ") },
  { name: "水", list: "13 14 21 22 29 30 43 44 51 52 59 60".split(" ") },
  { name: "火", list: "01 02 09 10 17 18 31 32 39 40 47 48".split(" ") },
  { name: "土", list: "05 06 19 20 27 28 35 36 49 50 57 58".split(" ") },
];

/** The element of a mark-six number; nothing for a text that is none. */
export const elementOf = (number: string): string =>
  elements.find(({ list }) => list.includes(number))?.name ?? "";
