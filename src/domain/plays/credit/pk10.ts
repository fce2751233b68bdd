/*
 * Builds the plays of a ten-car race: sides of the places and of the first two's sum, the exact
 * car in a place, the exact sum, and the first two as a pair. `places` drives both per-place play
 * types, the second adding a 2 to each code, so GJ and GJ2 stay distinct.
 */
import { numbers } from "../numberTexts";
import { coded, pairsUpTo, picker, plain, playType } from "./build";
import type { CreditOption, CreditPicker, CreditTable } from "./types";

/**
 * Must stay in finishing order, because `ofPlace` works out the rival from the index: 0 gives 1V10
 * and 4 gives 5V6.
 */
const places = [
  ["冠军", "GJ"],
  ["亚军", "YJ"],
  ["季军", "D3M"],
  ["第四名", "D4M"],
  ["第五名", "D5M"],
  ["第六名", "D6M"],
  ["第七名", "D7M"],
  ["第八名", "D8M"],
  ["第九名", "D9M"],
  ["第十名", "D10M"],
] as const;

/**
 * Takes one car or several. Cars 3 and 10 give "03 10" as both label and odds code, with the plain
 * numbers in `renderContent`.
 */
const carsOption = (...cars: number[]): CreditOption => {
  const content = cars.map((car) => String(car).padStart(2, "0")).join(" ");
  return { content, oddsCode: content, renderContent: cars };
};

/** A race of ten cars; the sum of the first two runs from 3 to 19. */
export const pk10Table = (): CreditTable => {
  const sides = coded(["大", "D"], ["小", "X"], ["单", "DAN"], ["双", "S"]);
  const twoInARow = { pickerContentItemBox: "pickerContent2" } as const;
  const cars = {
    contentStyle: "pk10Ball",
    pickerContentItemBox: "pk10PickerContent",
    template: "flexcolumn",
  } as const satisfies Partial<CreditPicker>;

  // Uses the same odds codes as `sides` under other labels, so the picker code tells them apart.
  const ofSum = coded(["冠亚大", "D"], ["冠亚小", "X"], ["冠亚单", "DAN"], ["冠亚双", "S"]);
  /** The first five places also run against the last five: 1 against 10, 2 against 9. */
  const ofPlace = (i: number) =>
    i < 5
      ? [...sides, ...coded([`${i + 1}V${10 - i}龙`, "L"], [`${i + 1}V${10 - i}虎`, "H"])]
      : sides;
  // The arrow passes the car alone. Handed to `map` directly, `carsOption` would also take the
  // index and the array as cars.
  const allCars = numbers(1, 10).map((car) => carsOption(car));

  return [
    playType("整合", "ZH", [
      picker("冠亚军和", "GYHE", ofSum, twoInARow),
      ...places.map(([name, code], i) => picker(name, code, ofPlace(i), twoInARow)),
    ]),
    playType(
      "第1-10名",
      "D1_10",
      places.map(([name, code]) =>
        picker(name, `${code}2`, allCars, { ...cars, contentItemStyle: "pk10BallItemStyle" }),
      ),
    ),
    playType("冠亚和值", "GYHZ2", [
      picker("冠亚和值", "GYHZ2", plain(numbers(3, 19)), twoInARow),
      picker("冠亚和值大小单双", "GYHZ2_DXDS@XY", sides, twoInARow),
    ]),
    playType("冠亚组合", "GYZH", [
      picker(
        "冠亚组合",
        "GYZH",
        pairsUpTo(10).map((pair) => carsOption(...pair)),
        cars,
      ),
    ]),
  ];
};
