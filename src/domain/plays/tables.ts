import { host } from "./host";
import { k3Table } from "./k3";
import { readK3Words } from "./k3Words";
import { lhcTable, lscTable } from "./lhc";
import { pcddTable, threeDigitTable } from "./pcdd";
import type { LotteryTypeCode, Play, PlayTable } from "./types";

/** How a type's table is made. A table file does nothing when imported, so start-up pays for none. */
const makers: Partial<Record<LotteryTypeCode, () => PlayTable>> = {
  K3: () => k3Table(readK3Words(host.displayWords())),
  LHC: lhcTable,
  LSC: lscTable,
  PCDD: pcddTable,
  "3D": threeDigitTable,
};

interface Loaded {
  table: PlayTable;
  /** Plays by group code and play code. */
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
      }
    }
  }
  const entry = { table, plays };
  loaded.set(type, entry);
  return entry;
}

/** The official play table of a lottery type, built at first use. */
export const playTable = (lotteryTypeCode: string): PlayTable | undefined =>
  load(lotteryTypeCode)?.table;

export const findPlay = (
  lotteryTypeCode: string,
  playwayTypeCode: string,
  playwayCode: string,
): Play | undefined => load(lotteryTypeCode)?.plays.get(`${playwayTypeCode}/${playwayCode}`);
