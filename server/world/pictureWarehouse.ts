/*
 * Builds the catalogue of chart pictures for a lottery and the addresses they are loaded from; it
 * draws nothing itself. The set of charts is fixed at load time, and each request combines it with
 * period numbers computed from the world's clock. A year and period offered by years can be passed
 * to address, which joins them into a period number again.
 */
import type { Picture, PictureYear } from "@/net/catalogue";
import { type Fields, text } from "../call";
import { chartHeights, chartWidth } from "../pictures/chart";
import { findLottery } from "./lotteries";
import { DAY, period, runningIndex } from "./periods";
import type { World } from "./world";

/** The charts that the site publishes for every period of its mark-six lotteries. */
const charts = [
  ["wave", "波色对照图"],
  ["zodiac", "生肖对照图"],
  ["recent", "近期开奖图"],
  ["element", "五行对照图"],
  ["tail", "尾数统计图"],
] as const;
/**
 * The position becomes the suffix of a chart's code, "wave-0" being the plain one, so inserting an
 * edition in the middle would shift the codes after it. Nine editions of five charts make 45
 * entries.
 */
const editions = ["", "大字版", "简明版", "口袋版", "挂图", "周刊版", "月刊版", "横排版", "竖排版"];

const published = editions.flatMap((edition, number) =>
  charts.map(([kind, name]) => ({ code: `${kind}-${number}`, kind, name: `${name}${edition}` })),
);

const colours = ["colorful", "black_white"];

export class PictureWarehouse {
  constructor(private readonly world: World) {}

  /**
   * Takes the running period, whose numbers are not drawn yet, and gives undefined for an unknown
   * lottery.
   */
  private newest(lotteryCode: unknown): string | undefined {
    const lottery = findLottery(text(lotteryCode));
    const now = this.world.now();
    return lottery && period(lottery, runningIndex(lottery, now), now).periodsNumber;
  }

  /** All that fit, at once: the platform knows no pages here. */
  list({ lotteryCode, color, pictureName }: Fields, origin: string): Picture[] {
    const newest = this.newest(lotteryCode);
    if (!newest || !colours.includes(text(color))) return [];
    // The id is the place after filtering, so one chart can have different ids under different
    // searches; its code stays the same.
    return published
      .filter(({ name }) => name.includes(text(pictureName).trim()))
      .map(({ code, kind, name }, place) => ({
        id: place + 1,
        lottery_type: text(lotteryCode),
        color: text(color),
        code,
        picture_name: name,
        picture_url: `${origin}/charts/${color}/${code}/${lotteryCode}/${newest}.png`,
        prePictureUrl: `${origin}/charts/${color}/${code}/${lotteryCode}/latest.png`,
        width: chartWidth,
        height: chartHeights[kind],
        year: Number(newest.slice(0, 4)),
      }));
  }

  /** The years and their periods, newest first. */
  years({ lotteryCode, code }: Fields): PictureYear[] {
    const lottery = findLottery(text(lotteryCode));
    if (!lottery || !published.some((one) => one.code === text(code))) return [];
    const now = this.world.now();
    const running = runningIndex(lottery, now);
    const years = new Map<string, number[]>();
    // The interval is tested in the loop condition, so a lottery that isn't daily gets no rounds
    // and an empty list. For a daily one, 400 rounds reach back past at least one new year.
    for (let back = 0; back < 400 && lottery.periodsInterval * 1000 === DAY; back++) {
      const { periodsNumber } = period(lottery, running - back, now);
      const year = periodsNumber.slice(0, 4);
      // "2027005" is split into year 2027 and period 5. Walking backwards gives the newest first,
      // and the Map keeps that order of years.
      years.set(year, [...(years.get(year) ?? []), Number(periodsNumber.slice(4))]);
    }
    return [...years].map(([year, periods]) => ({ year: Number(year), period: periods }));
  }

  address({ lotteryCode, color, code, year, period: number }: Fields, origin: string): string {
    // Padding restores the zeros lost in years: 2027 and 5 become "2027005" again.
    const name = `${text(year)}${text(number).padStart(3, "0")}`;
    return `${origin}/charts/${color}/${code}/${lotteryCode}/${name}.png`;
  }
}
