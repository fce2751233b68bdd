import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";

/** A figure of a draw that is big or small, odd or even, such as the sum of the numbers. */
export interface TwoSides {
  playwayCode: string;
  playwayName: string;
  /** The figure is big from here on. */
  bigFrom: number;
  of: (numbers: readonly string[]) => number;
}

type Figure = Pick<TwoSides, "bigFrom" | "of">;

const sum = (numbers: readonly string[]): number =>
  numbers.reduce((total, number) => total + Number(number), 0);

const nth = (index: number) => (numbers: readonly string[]) => Number(numbers[index]);

const places = (names: Record<string, string>, bigFrom: number): TwoSides[] =>
  Object.entries(names).map(([playwayCode, playwayName], index) => ({
    playwayCode,
    playwayName,
    bigFrom,
    of: nth(index),
  }));

const threeDigits = [{ playwayCode: "HZDXDS", playwayName: "和值大小单双", bigFrom: 14, of: sum }];

/** By lottery type. Where a play bets on the figure, it has the play's code. */
export const twoSides: Partial<Record<LotteryTypeCode, readonly TwoSides[]>> = {
  SSC: [
    { playwayCode: "ZHDXDS", playwayName: "总和大小单双", bigFrom: 23, of: sum },
    ...places({ WW: "万位", QW: "千位", BW: "百位", SW: "十位", GW: "个位" }, 5),
  ],
  K3: [{ playwayCode: "DXDS", playwayName: "大小单双", bigFrom: 11, of: sum }],
  PK10: places({ GJDXDS: "冠军大小单双", YJDXDS: "亚军大小单双", JJDXDS: "季军大小单双" }, 6),
  PCDD: [{ playwayCode: "HH", playwayName: "混合", bigFrom: 14, of: sum }],
  PL3: threeDigits,
  "3D": threeDigits,
  "11X5": [{ playwayCode: "HZ", playwayName: "和值", bigFrom: 31, of: sum }],
  LHC: [{ playwayCode: "TM", playwayName: "特码", bigFrom: 25, of: nth(6) }],
  LSC: [{ playwayCode: "TM", playwayName: "特码", bigFrom: 31, of: nth(6) }],
  ZHISHU: places({ GJ: "冠军", YJ: "亚军" }, 5),
};

export const size = ({ bigFrom, of }: Figure, numbers: readonly string[]): "大" | "小" =>
  of(numbers) >= bigFrom ? "大" : "小";

export const parity = ({ of }: Figure, numbers: readonly string[]): "单" | "双" =>
  of(numbers) % 2 === 1 ? "单" : "双";

export const sidesOf = (figure: Figure, numbers: readonly string[]): string[] => [
  size(figure, numbers),
  parity(figure, numbers),
];
