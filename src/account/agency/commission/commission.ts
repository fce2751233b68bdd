import { accAdd } from "@/common/logic/decimal";
import type { CommissionPage, CommissionRecord } from "@/net/catalogue";

/** A page of the commission on lotteries and one of that on games as one, newest first. */
export function joinCommission(lottery?: CommissionPage, games?: CommissionPage) {
  const total = (figure: "betAmount" | "returnPointAmount") =>
    accAdd(lottery?.sum?.[figure], games?.sum?.[figure]);
  const list: CommissionRecord[] = [...(lottery?.list ?? []), ...(games?.list ?? [])];
  return {
    list: list.sort((a, b) => b.creationTime.localeCompare(a.creationTime)),
    totalCount: accAdd(lottery?.totalCount, games?.totalCount),
    sum: { betAmount: total("betAmount"), returnPointAmount: total("returnPointAmount") },
  };
}
