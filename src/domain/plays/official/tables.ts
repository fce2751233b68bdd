import { k3Words } from "../k3Words";
import { dltTable } from "./dlt";
import { k3Table } from "./k3";
import { lhcTable, lscTable } from "./lhc";
import { pcddTable, threeDigitTable } from "./pcdd";
import { pk10Table } from "./pk10";
import { sscTable } from "./ssc";
import { ssqTable } from "./ssq";
import type { LotteryTypeCode, Play, PlayTable } from "./types";
import { x11x5Table } from "./x11x5";
import { zhishuTable } from "./zhishu";

/** How a type's table is made. A table file does nothing when imported, so start-up pays for none. */
const makers: Record<LotteryTypeCode, () => PlayTable> = {
  K3: () => k3Table(k3Words()),
  SSC: sscTable,
  PK10: pk10Table,
  "11X5": x11x5Table,
  ZHISHU: zhishuTable,
  SSQ: ssqTable,
  DLT: dltTable,
  LHC: lhcTable,
  LSC: lscTable,
  PCDD: pcddTable,
  "3D": threeDigitTable,
  PL3: () => playTable("3D"),
};

interface Loaded {
  table: PlayTable;
  /** By play code, which occurs once in a table. */
  plays: Map<string, { play: Play; playwayTypeCode: string }>;
}

const loaded = new Map<string, Loaded>();

function load(lotteryTypeCode: string): Loaded | undefined {
  const known = loaded.get(lotteryTypeCode);
  if (known) return known;
  if (!Object.hasOwn(makers, lotteryTypeCode)) return undefined;
  const table = makers[lotteryTypeCode as LotteryTypeCode]();
  const plays: Loaded["plays"] = new Map();
  for (const { playwayTypeCode, subNodes } of table) {
    for (const play of subNodes.flatMap((subGroup) => subGroup.subNodes)) {
      plays.set(play.playwayCode, { play, playwayTypeCode });
    }
  }
  const entry = { table, plays };
  loaded.set(lotteryTypeCode, entry);
  return entry;
}

/** The official play table of a lottery type, built at first use. */
export function playTable(lotteryTypeCode: LotteryTypeCode): PlayTable;
export function playTable(lotteryTypeCode: string): PlayTable | undefined;
export function playTable(lotteryTypeCode: string): PlayTable | undefined {
  return load(lotteryTypeCode)?.table;
}

/** The lottery types with official plays. */
export const playTypes = Object.keys(makers) as LotteryTypeCode[];

/** The play with this code. A group code, where one is given, must be that of the play's group. */
export function findPlay(
  lotteryTypeCode: string,
  playwayTypeCode: string | undefined,
  playwayCode: string,
): Play | undefined {
  const found = load(lotteryTypeCode)?.plays.get(playwayCode);
  return playwayTypeCode === undefined || found?.playwayTypeCode === playwayTypeCode
    ? found?.play
    : undefined;
}
