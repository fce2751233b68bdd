import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";

const places = (...names: string[]) => names.map((name) => `${name}走势`);

const balls = (count: number) =>
  places(...["一", "二", "三", "四", "五", "六", "七"].slice(0, count).map((n) => `第${n}球`));

const threeDigits = places("百位", "十位", "个位");

/** The positions of a draw that have a chart, in the order of the numbers, by lottery type. */
const positions: Partial<Record<string, readonly string[]>> = {
  SSC: places("万位", "千位", "百位", "十位", "个位"),
  PK10: places(...["冠军", "亚军", "季军", "第四", "第五", "第六", "第七", "第八", "第九", "第十"]),
  K3: places("一位", "二位", "三位"),
  "11X5": places("一位", "二位", "三位", "四位", "五位"),
  PL3: threeDigits,
  "3D": threeDigits,
  PCDD: threeDigits,
  SSQ: balls(7),
  DLT: balls(7),
  ZHISHU: places("冠军", "亚军"),
} satisfies Record<Exclude<LotteryTypeCode, "LHC" | "LSC">, readonly string[]>;

/** Titles of a lottery type's charts; none for a type without trends. */
export const trendPositions = (lotteryTypeCode: string): readonly string[] =>
  positions[lotteryTypeCode] ?? [];
