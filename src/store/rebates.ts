import { type Amount, accDiv, roundDecimals, times } from "@/common/logic/decimal";
import { configValue } from "./config/read";
import { copyOf } from "./copy";
import type { ProxyRpTables, ProxyStrategy } from "./user/state";

/**
 * The kinds of game that members get a rebate on, each with the field of an account's rate and the
 * strategy's table for it.
 */
export const rebateKinds = {
  lottery: { field: "returnPointRate", table: "lottery" },
  chess: { field: "chessProxyRpRate", table: "chess" },
  elegame: { field: "elegameProxyRpRate", table: "eleGame" },
  realman: { field: "realmanProxyRpRate", table: "realMan" },
  sports: { field: "sportsProxyRpRate", table: "sports" },
} as const satisfies Record<string, { field: string; table: keyof ProxyRpTables }>;

export type RebateKind = keyof typeof rebateKinds;
export type RateField = (typeof rebateKinds)[RebateKind]["field"];
export type RateRecord = Partial<Record<RateField, number | string>>;

/**
 * Where the operator sets rates by strategy, the tables that hold and the type that counts there.
 * Otherwise nothing: members carry rates of their own.
 */
function strategyInForce(strategy: ProxyStrategy | undefined) {
  const config = configValue("common_config").proxyRpConfig;
  const mode = Number(config?.mode);
  if (mode === 1) {
    return { tables: strategy?.proxyStrategyRpConf, type: String(config.proxyStrategyRpType) };
  }
  if (mode === 2) {
    return { tables: strategy?.upProxyStrategyRpConf, type: String(config.upProxyStrategyRpType) };
  }
  return undefined;
}

/** The rebate rates of a member, through the operator's strategy where there is one. */
export function getProxyRp<Rates extends RateRecord>(
  strategy: ProxyStrategy | undefined,
  member: Rates,
): Rates {
  const rates: Rates = copyOf(member);
  const inForce = strategyInForce(strategy);
  if (!inForce) return rates;
  for (const { field, table } of Object.values(rebateKinds)) {
    const rate = inForce.tables?.[table]?.[inForce.type];
    // A table that is missing leaves this rate and the ones after it as the member has them.
    if (rate === undefined) break;
    // Games are kept in per mille.
    Object.assign(rates, { [field]: field === "returnPointRate" ? rate : accDiv(rate, 10) });
  }
  return rates;
}

/**
 * One rate as the agency screens show it. A strategy whose table lacks the type in force gives the
 * empty text, never the member's own rate.
 */
export function getProxyRpDetail(
  value: Amount,
  field: RateField | string,
  strategy: ProxyStrategy | undefined,
): number | string {
  const inForce = strategyInForce(strategy);
  const plain = Number(roundDecimals(times(value, 10), 1));
  if (!inForce) return plain;
  const kind = Object.values(rebateKinds).find((one) => one.field === field);
  if (!kind) return "";
  const table = inForce.tables?.[kind.table];
  return table ? (table[inForce.type] ?? "") : plain;
}
