import type { LotteryTypeCode } from "@/domain/lotteries/lotteryTypes";
import { k3Words } from "../k3Words";
import { k3Table } from "./k3";
import { lhcTable, lscTable } from "./lhc";
import { pcddTable } from "./pcdd";
import { pk10Table } from "./pk10";
import { sscTable } from "./ssc";
import { threeDigitTable } from "./threeDigits";
import { dltTable, ssqTable } from "./twoZones";
import type { CreditPlayType, CreditTable } from "./types";
import { x11x5Table } from "./x11x5";
import { zhishuTable } from "./zhishu";

/** How a type's table is made. A table file does nothing when imported, so start-up pays for none. */
const makers: Record<LotteryTypeCode, () => CreditTable> = {
  SSC: sscTable,
  LHC: lhcTable,
  LSC: lscTable,
  PK10: pk10Table,
  "11X5": x11x5Table,
  PL3: threeDigitTable,
  "3D": () => creditPlayTables("PL3") ?? [],
  ZHISHU: zhishuTable,
  K3: () => k3Table(k3Words()),
  PCDD: pcddTable,
  SSQ: ssqTable,
  DLT: dltTable,
};

const made = new Map<string, CreditTable>();

/** The credit plays of a lottery type, built at first use. */
export function creditPlayTables(lotteryTypeCode: string): CreditTable | undefined {
  if (!Object.hasOwn(makers, lotteryTypeCode)) return undefined;
  const table = made.get(lotteryTypeCode) ?? makers[lotteryTypeCode as LotteryTypeCode]();
  made.set(lotteryTypeCode, table);
  return table;
}

/** How the group of plays with this code is presented; nothing for one that the table lacks. */
export const checkCreditPickConfig = ({
  lotteryTypeCode,
  playwayTypeCode,
}: {
  lotteryTypeCode: string;
  playwayTypeCode: string;
}): CreditPlayType | undefined =>
  creditPlayTables(lotteryTypeCode)?.find((play) => play.playwayTypeCode === playwayTypeCode);
