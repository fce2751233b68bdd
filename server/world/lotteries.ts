/*
 * Holds the fixed table of lotteries and expands its short rows into the full records that the
 * rest of the server reads. Defaults, type names, order numbers and groups are derived once, when
 * the module loads. An Offer can list more lotteries than the table has by repeating it with
 * numbered codes, and findLottery understands those codes by building the same copy again. Both go
 * through copyOf, so a listed copy and a looked-up one agree.
 */
import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";

export interface Lottery {
  lotteryCode: string;
  lotteryName: string;
  lotteryTypeCode: LotteryTypeCode;
  lotteryTypeName: string;
  lotteryTypeOrderNum: number;
  orderNum: number;
  /** Seconds from one draw to the next; a whole number of them makes a day. */
  periodsInterval: number;
  periodsIntervalDesc: string;
  /** When a daily lottery is drawn, in seconds after midnight; 0 for all others. */
  drawTime: number;
  isHot: 0 | 1;
  /** 1 official play, 2 credit play, 3 both. */
  supportPlayway: 1 | 2 | 3;
  defaultPlayway: 1 | 2;
  supportRpbarPlayway: 1 | 2 | 3;
  /**
   * longDragons passes over every lottery that doesn't have 1 here.
   */
  isSupportChangLong: 0 | 1;
  /** Groups of the lottery, joined by commas. */
  groupTag: string;
}

const MINUTE = 60;
const DAY = 24 * 3600;
/**
 * Seconds after midnight: at(21, 30) is 21 * 3600 + 30 * 60 = 77400.
 */
const at = (hour: number, minute: number) => hour * 3600 + minute * MINUTE;

/**
 * The order of the keys matters too: lotteryTypeOrderNum is the place in it, so SSC gets 1 and
 * ZHISHU 12. Moving an entry renumbers the types.
 */
const types: Record<LotteryTypeCode, string> = {
  SSC: "时时彩",
  K3: "快三",
  PK10: "PK拾",
  LHC: "六合彩",
  "11X5": "11选5",
  PCDD: "PC蛋蛋",
  LSC: "六十彩",
  PL3: "排列三",
  "3D": "3D",
  SSQ: "双色球",
  DLT: "大乐透",
  ZHISHU: "指数",
};

/**
 * The short form of a lottery, with just what can't be derived; the optional fields get their
 * defaults where `lotteries` is built.
 */
interface Row {
  type: LotteryTypeCode;
  code: string;
  name: string;
  /** Seconds between draws. */
  every: number;
  /**
   * Left out for lotteries drawn several times a day, which then get 0.
   */
  drawTime?: number;
  hot?: true;
  /**
   * Limits the lottery to one kind of play, which also becomes its default. Left out, both kinds
   * are supported and the type decides the default.
   */
  play?: 1 | 2;
}

/** In the order in which the lists show them. */
const rows: Row[] = [
  { type: "SSC", code: "CQSSC", name: "欢乐生肖", every: 20 * MINUTE, hot: true },
  { type: "SSC", code: "FFSSC", name: "一分时时彩", every: MINUTE, hot: true },
  { type: "K3", code: "FFK3", name: "一分快三", every: MINUTE, hot: true },
  { type: "PK10", code: "FFPK10", name: "一分赛车", every: MINUTE, hot: true },
  { type: "LHC", code: "HKLHC", name: "香港六合彩", every: DAY, drawTime: at(21, 30), hot: true },
  { type: "LHC", code: "AMLHC", name: "澳门六合彩", every: DAY, drawTime: at(21, 32), hot: true },
  { type: "LHC", code: "FFLHC", name: "一分六合彩", every: MINUTE, hot: true },
  { type: "PCDD", code: "FFPCDD", name: "一分28", every: MINUTE, hot: true },
  { type: "11X5", code: "FF11X5", name: "一分11选5", every: MINUTE, hot: true },
  { type: "SSQ", code: "SSQ", name: "双色球", every: DAY, drawTime: at(21, 15), hot: true },
  { type: "SSC", code: "SFSSC", name: "三分时时彩", every: 3 * MINUTE },
  { type: "SSC", code: "WFSSC", name: "五分时时彩", every: 5 * MINUTE },
  { type: "K3", code: "SFK3", name: "三分快三", every: 3 * MINUTE },
  { type: "K3", code: "JSK3", name: "江苏快三", every: 20 * MINUTE },
  { type: "PK10", code: "XYFT", name: "幸运飞艇", every: 5 * MINUTE },
  { type: "PK10", code: "SFPK10", name: "三分赛车", every: 3 * MINUTE },
  { type: "PK10", code: "BJPK10", name: "北京赛车", every: 20 * MINUTE },
  { type: "LHC", code: "WFLHC", name: "五分六合彩", every: 5 * MINUTE, play: 2 },
  { type: "11X5", code: "GD11X5", name: "广东11选5", every: 20 * MINUTE },
  { type: "11X5", code: "SD11X5", name: "山东11选5", every: 20 * MINUTE },
  { type: "PCDD", code: "SFPCDD", name: "三分28", every: 3 * MINUTE, play: 2 },
  { type: "LSC", code: "FFLSC", name: "一分六十彩", every: MINUTE },
  { type: "LSC", code: "WFLSC", name: "五分六十彩", every: 5 * MINUTE },
  { type: "PL3", code: "PL3", name: "体彩排列三", every: DAY, drawTime: at(20, 30) },
  { type: "PL3", code: "FFPL3", name: "一分排列三", every: MINUTE },
  { type: "3D", code: "FC3D", name: "福彩3D", every: DAY, drawTime: at(21, 15) },
  { type: "3D", code: "FF3D", name: "一分3D", every: MINUTE },
  { type: "DLT", code: "DLT", name: "大乐透", every: DAY, drawTime: at(20, 30), play: 1 },
  { type: "DLT", code: "WFDLT", name: "五分大乐透", every: 5 * MINUTE },
  { type: "SSQ", code: "WFSSQ", name: "五分双色球", every: 5 * MINUTE },
  { type: "ZHISHU", code: "FFZS", name: "一分指数", every: MINUTE },
  { type: "ZHISHU", code: "WFZS", name: "五分指数", every: 5 * MINUTE },
];

/**
 * The ids are the numbers that groupsOf writes into groupTag, so both have to change together.
 */
export const lotteryGroups = [
  { id: 1, lotteryGroupName: "快开彩", orderNum: 1 },
  { id: 2, lotteryGroupName: "每日彩", orderNum: 2 },
  { id: 3, lotteryGroupName: "六合专区", orderNum: 3 },
];

/**
 * A lottery is in group 1 or 2 by its interval, and LHC and LSC are in group 3 as well: HKLHC
 * becomes "2,3", FFLHC "1,3" and CQSSC "1".
 */
const groupsOf = ({ type, every }: Row): number[] => [
  every === DAY ? 2 : 1,
  ...(type === "LHC" || type === "LSC" ? [3] : []),
];

/**
 * The place in `rows` becomes orderNum, so inserting a row shifts the number of all that follow.
 * Runs of results are offered for four types only, and not for a lottery drawn once a day.
 */
export const lotteries: Lottery[] = rows.map((row, index) => ({
  lotteryCode: row.code,
  lotteryName: row.name,
  lotteryTypeCode: row.type,
  lotteryTypeName: types[row.type],
  lotteryTypeOrderNum: Object.keys(types).indexOf(row.type) + 1,
  orderNum: index + 1,
  periodsInterval: row.every,
  periodsIntervalDesc: row.every === DAY ? "每天一期" : `${row.every / MINUTE}分钟一期`,
  drawTime: row.drawTime ?? 0,
  isHot: row.hot ? 1 : 0,
  supportPlayway: row.play ?? 3,
  defaultPlayway: row.play ?? (["LHC", "LSC", "PCDD"].includes(row.type) ? 2 : 1),
  supportRpbarPlayway: 3,
  isSupportChangLong: ["SSC", "K3", "PK10", "11X5"].includes(row.type) && row.every < DAY ? 1 : 0,
  groupTag: groupsOf(row).join(","),
}));

/** The lottery again, under a name of its own, for sites with very many of them. */
const copyOf = (lottery: Lottery, copy: number): Lottery => ({
  ...lottery,
  lotteryCode: `${lottery.lotteryCode}-${copy}`,
  lotteryName: `${lottery.lotteryName}${copy}`,
  orderNum: lottery.orderNum + copy * lotteries.length,
});

export function findLottery(code: string): Lottery | undefined {
  // "CQSSC-2" splits into "CQSSC" and "2"; a code without such an ending leaves both undefined,
  // and the whole code is looked up. An unknown code gives undefined.
  const [, original, copy] = /^(.+)-(\d+)$/.exec(code) ?? [];
  const lottery = lotteries.find(({ lotteryCode }) => lotteryCode === (original ?? code));
  return lottery && copy ? copyOf(lottery, Number(copy)) : lottery;
}

/** The lotteries that the site offers. */
export class Offer {
  /** How many; beyond the real ones they repeat. */
  count = lotteries.length;

  /**
   * Worked out at each reading, so a changed count takes effect at once. With 32 rows and a count
   * of 70 there are 3 rounds, 96 entries, of which the first 70 stay; a count of 0 gives an empty
   * list.
   */
  get lotteries(): Lottery[] {
    const rounds = Math.ceil(this.count / lotteries.length);
    // Round 0 is the table itself with its plain codes. Copies start at 1, and their order numbers
    // go on after the round before: CQSSC-1 gets 1 + 32 = 33.
    return Array.from({ length: rounds }, (_, round) =>
      round === 0 ? lotteries : lotteries.map((lottery) => copyOf(lottery, round)),
    )
      .flat()
      .slice(0, this.count);
  }
}
