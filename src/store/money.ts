import { type Amount, cutDecimals } from "@/common/logic/decimal";
import { configValue, getCommonConfig } from "./config/read";
import { copyOf } from "./copy";
import type { ProxyRpTables, ProxyStrategy } from "./user/state";

/** An amount as members see it: cut, never rounded, to the operator's decimals. */
export const userBalanceCut = (amount: Amount = 0): string =>
  cutDecimals(amount, Number(configValue("balance_format")?.retention_length) || 2);

/** Odds with the operator's decimals, or as they are; what is no number gives the empty text. */
export function lotteryOddsCut(odds: Amount): number | string {
  if (odds === undefined || odds === null || odds === "" || Number.isNaN(Number(odds))) return "";
  const decimals = Number(getCommonConfig("lotteryOddsFormat"));
  return decimals ? cutDecimals(odds, decimals) : Number(odds);
}

const tableOfField = {
  returnPointRate: "lottery",
  chessProxyRpRate: "chess",
  elegameProxyRpRate: "eleGame",
  realmanProxyRpRate: "realMan",
  sportsProxyRpRate: "sports",
} satisfies Record<string, keyof ProxyRpTables>;

export type RateField = keyof typeof tableOfField;
export type RateRecord = Partial<Record<RateField, number | string>>;

/**
 * Where the operator sets rates by strategy, the strategy's rate for a kind of game; it throws when
 * the tables lack it. Otherwise nothing: members carry rates of their own.
 */
function strategyRates(strategy: ProxyStrategy | undefined) {
  const config = configValue("common_config").proxyRpConfig;
  const mode = Number(config?.mode);
  if (mode !== 1 && mode !== 2) return undefined;
  const own = mode === 1;
  const tables = own ? strategy?.proxyStrategyRpConf : strategy?.upProxyStrategyRpConf;
  const type = Number(own ? config.proxyStrategyRpType : config.upProxyStrategyRpType);
  return (field: RateField) => tables?.[tableOfField[field]]?.[type];
}

/** The rebate rates of a member, through the operator's strategy where there is one. */
export function getProxyRp<Rates extends RateRecord>(
  strategy: ProxyStrategy | undefined,
  member: Rates,
  fallback?: Rates,
): Rates {
  const rateOf = strategyRates(strategy);
  if (!rateOf) return fallback ?? copyOf(member);
  const rates: Rates = copyOf(member);
  for (const field of Object.keys(tableOfField) as RateField[]) {
    const rate = rateOf(field);
    // A table that is missing leaves this rate and the ones after it as the member has them.
    if (rate === undefined) break;
    // Games are kept in per mille.
    Object.assign(rates, { [field]: field === "returnPointRate" ? rate : Number(rate) / 10 });
  }
  return rates;
}

/** One rate as the agency screens show it. */
export function getProxyRpDetail(
  value: number | string,
  field: RateField | string,
  strategy: ProxyStrategy | undefined,
): number | string {
  const rateOf = strategyRates(strategy);
  const plain = Math.round(Number(value) * 100) / 10;
  if (!rateOf) return plain;
  if (!(field in tableOfField)) return "";
  return rateOf(field as RateField) ?? plain;
}
