import { accAdd } from "@/common/logic/decimal";
import {
  ApigetDsfProxyRpRecord,
  ApigetProxyRpRecord,
  type CommissionPage,
  type CommissionRecord,
} from "@/net/catalogue";
import { dataOf } from "@/net/reply";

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

/** Both kinds count together: where one can't be had, neither is shown. */
export async function loadCommission(query: Parameters<typeof ApigetProxyRpRecord>[0]) {
  const [lottery, games] = await Promise.all([
    ApigetProxyRpRecord(query),
    ApigetDsfProxyRpRecord(query),
  ]);
  return joinCommission(dataOf(lottery), dataOf(games));
}
