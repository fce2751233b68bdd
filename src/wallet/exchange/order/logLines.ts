import { wgdOperTypes } from "@/domain/exchange/orderTexts";
import type { OperationLogEntry } from "@/net/catalogue";

const ofPurchase = ["2000", "2010", "2020", "2030", "2040", "2050"];
const ofSale = ["1000", "1010", "1012", "1020", "1022", "1030", "1040", "1090"];
const complaints = ["1040", "2050"];
const vouchers = "2020";

/** The pictures that a step of the log has brought; their stored addresses. */
export const picturesOf = ({ operType, operInfo }: OperationLogEntry): string[] =>
  String(operType) === vouchers ? (operInfo ?? "").split("|@#_#@|").filter(Boolean) : [];

/** "[reason],message" in two lines. Only the first "]," parts them: both may hold commas. */
function complaintLines(info: string): string[] {
  const end = info.indexOf("],");
  return (end < 0 ? [info] : [info.slice(0, end + 1), info.slice(end + 2)]).filter(Boolean);
}

/** A step of the log as it is shown. */
export function logLine(entry: OperationLogEntry) {
  const type = String(entry.operType);
  return {
    label: wgdOperTypes[type] ?? "",
    colour: ofPurchase.includes(type) ? "#409eff" : ofSale.includes(type) ? "#e6a23c" : "#333",
    pictures: picturesOf(entry),
    lines: complaints.includes(type) ? complaintLines(entry.operInfo ?? "") : [],
    time: entry.operTime,
  };
}
