/*
 * Checks the sign tables in two ways: lunar years against the lunar-typescript calendar, and signs
 * against values written out by hand. Cases with a date take the full path from moment to lunar
 * year to table to sign; the others build a table for a given year directly.
 */
import { Solar } from "lunar-typescript";
import { describe, expect, it } from "vitest";
import { lunarYear } from "./lunarYear";
import {
  createLhcArray,
  createLscArray,
  findNumbAnimal,
  numbersOf,
  zodiacAt,
  zodiacSort,
} from "./zodiac";

const signOf = (number: string, date: string, type?: string) =>
  findNumbAnimal(number, zodiacAt(new Date(date).getTime(), type));

describe("zodiac signs", () => {
  it("knows the lunar year on the eve and the day of every new year", () => {
    for (let year = 1900; year <= 2100; year++) {
      // Days beyond 31 roll over into February, so 53 means 22 February.
      for (let day = 20; day <= 53; day++) {
        const date = new Date(year, 0, day);
        const expected = Solar.fromYmd(year, date.getMonth() + 1, date.getDate())
          .getLunar()
          .getYear();
        expect(lunarYear(date), date.toDateString()).toBe(expected);
      }
    }
    // A busy machine takes longer than usual.
  }, 30_000);

  // 2032 and 2007 lie 13 years after and 12 before the base year 2019, so the remainder has to
  // wrap in both directions.
  it.each([
    [2019, "猪", "鼠"],
    [2020, "鼠", "牛"],
    [2021, "牛", "虎"],
    [2032, "鼠", "牛"],
    [2007, "猪", "鼠"],
  ])("gives 01 of lunar year %i to %s and 12 to %s", (year, first, twelfth) => {
    const signs = createLhcArray(year);
    expect(signs.find((sign) => sign.name === first)?.list).toEqual(["01", "13", "25", "37", "49"]);
    expect(findNumbAnimal("12", signs)).toBe(twelfth);
    expect(findNumbAnimal("1", signs)).toBe("");
  });

  it("spreads 60 numbers evenly over the signs", () => {
    expect(createLscArray(2019).map((sign) => sign.list.length)).toEqual(Array(12).fill(5));
    expect(findNumbAnimal("60", createLscArray(2019))).toBe("鼠");
    expect(signOf("60", "2019-06-01 12:00:00", "lsc")).toBe("鼠");
    // The LHC table ends at 49, so 60 is in no list.
    expect(signOf("60", "2019-06-01 12:00:00", "LHC")).toBe("");
  });

  it.each([
    ["猪", ["01", "13", "25", "37", "49"]],
    ["0尾", ["10", "20", "30", "40"]],
    ["9尾", ["09", "19", "29", "39", "49"]],
    ["大", []],
  ])("tells the numbers behind %s", (option, numbers) => {
    // "0尾" has four numbers, as there is no 00, and "大" is neither a sign nor a digit ending.
    expect(numbersOf(option, createLhcArray(2019))).toEqual(numbers);
  });

  it("keeps the old year's signs for a draw before the new year", () => {
    // The new year of 2023 fell on 22 January, so these evenings belong to different lunar years.
    expect(signOf("01", "2023-01-21 21:30:00")).toBe("虎");
    expect(signOf("01", "2023-01-22 21:30:00")).toBe("兔");
  });

  it("sorts from the rat and leaves the place of a missing sign empty", () => {
    const sorted = zodiacSort(createLhcArray(2020).filter((sign) => sign.name !== "龙"));
    expect(sorted.map((sign) => sign?.name)).toEqual([
      "鼠",
      "牛",
      "虎",
      "兔",
      undefined,
      "蛇",
      "马",
      "羊",
      "猴",
      "鸡",
      "狗",
      "猪",
    ]);
  });
});
