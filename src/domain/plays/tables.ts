import { dltTable } from "./dlt";
import { host } from "./host";
import { k3Table } from "./k3";
import { readK3Words } from "./k3Words";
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
  K3: () => k3Table(readK3Words(host.displayWords())),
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
  PL3: threeDigitTable,
};

interface Loaded {
  table: PlayTable;
  /** Plays by play code, and by group code and play code. */
  plays: Map<string, Play>;
}

const loaded = new Map<string, Loaded>();

function load(lotteryTypeCode: string): Loaded | undefined {
  // 3D and PL3 share one table
  const type = lotteryTypeCode === "PL3" ? "3D" : lotteryTypeCode;
  const known = loaded.get(type);
  if (known) return known;
  const make = Object.hasOwn(makers, type) ? makers[type as LotteryTypeCode] : undefined;
  if (!make) return undefined;
  const table = make();
  const plays = new Map<string, Play>();
  for (const group of table) {
    for (const subGroup of group.subNodes) {
      for (const play of subGroup.subNodes) {
        plays.set(`${group.playwayTypeCode}/${play.playwayCode}`, play);
        plays.set(play.playwayCode, play);
      }
    }
  }
  const entry = { table, plays };
  loaded.set(type, entry);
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

/** The play with this code. Without a group code the whole table is searched: a code occurs once. */
export const findPlay = (
  lotteryTypeCode: string,
  playwayTypeCode: string | undefined,
  playwayCode: string,
): Play | undefined =>
  load(lotteryTypeCode)?.plays.get(
    playwayTypeCode === undefined ? playwayCode : `${playwayTypeCode}/${playwayCode}`,
  );
