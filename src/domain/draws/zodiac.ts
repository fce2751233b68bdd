import { lunarYear } from "./lunarYear";

/** One sign with the numbers that belong to it in a lunar year. */
export interface ZodiacSign {
  name: string;
  list: string[];
}

/** Backwards from the pig: each number belongs to the sign before that of the number below it. */
const backwards = ["猪", "狗", "鸡", "猴", "羊", "马", "蛇", "龙", "兔", "虎", "牛", "鼠"];
const traditional = [...backwards].reverse();

const yearOfThePig = 2019;

function zodiacTable(year: number, numbers: number): ZodiacSign[] {
  const signs = backwards.map((name): ZodiacSign => ({ name, list: [] }));
  const shift = year - yearOfThePig;
  for (let i = 0; i < numbers; i++) {
    signs[(((i - shift) % 12) + 12) % 12]?.list.push(String(i + 1).padStart(2, "0"));
  }
  return signs;
}

/** Signs of the numbers 01 to 49 in a lunar year. */
export const createLhcArray = (year: number) => zodiacTable(year, 49);
/** Signs of the numbers 01 to 60 in a lunar year. */
export const createLscArray = (year: number) => zodiacTable(year, 60);

/** The sign of a number, or nothing for a text in no list. */
export const findNumbAnimal = (number: string, signs: ZodiacSign[]): string =>
  signs.find((sign) => sign.list.includes(number))?.name ?? "";

/** The signs in their traditional order, from the rat; a missing one leaves its place empty. */
export const zodiacSort = <S extends { name: string }>(signs: S[]): (S | undefined)[] =>
  traditional.map((name) => signs.find((sign) => sign.name === name));

/** The numbers that such an option stands for: those of a sign, or with the last digit of "7尾". */
export function numbersOf(option: string, signs: readonly ZodiacSign[]): string[] {
  const sign = signs.find(({ name }) => name === option);
  const [, digit] = /^(\d)尾$/.exec(option) ?? [];
  if (sign || digit === undefined) return sign?.list ?? [];
  return signs
    .flatMap(({ list }) => list)
    .filter((number) => number.endsWith(digit))
    .sort();
}

export const findAnimalImgName = <S extends { name: string }>(signs: S[], name: string): S | "" =>
  signs.find((sign) => sign.name === name) ?? "";

/** Signs at a moment of the server clock: the lunar year decides, which starts at the new year. */
export function zodiacAt(time: number, lotteryTypeCode = "LHC"): ZodiacSign[] {
  const year = lunarYear(new Date(time));
  return lotteryTypeCode.toUpperCase() === "LSC" ? createLscArray(year) : createLhcArray(year);
}

/** The animals that the digits of the CQSSC lottery carry: ten signs, without ox and dog. */
export const digitAnimals = ["鼠", "虎", "兔", "龙", "蛇", "马", "羊", "猴", "鸡", "猪"] as const;
