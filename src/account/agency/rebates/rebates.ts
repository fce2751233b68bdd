import { type Amount, accDiv, accMul, dividedBy, Subtr } from "@/common/logic/decimal";
import { same } from "@/common/logic/isOn";
import type { Num, ProxyStrategy, RebateRates, RebateStep } from "@/net/catalogue";
import { configValue } from "@/store/config/read";
import type { GameAccess } from "@/store/config/types";
import { getProxyRpDetail, type RateField, type RebateKind, rebateKinds } from "@/store/rebates";

/** 0: every account has rates of its own. 1 and 2: a strategy of the operator sets them. */
export const rebateMode = (): 0 | 1 | 2 => {
  const mode = configValue("common_config").proxyRpConfig?.mode;
  return ([1, 2] as const).find((one) => same(one, mode)) ?? 0;
};

/** A kind of game with what the operator calls it, and the rate that belongs to it. */
export interface RebateGame extends GameAccess {
  kind: RebateKind;
  field: RateField;
}

/** The kinds of game that a screen shows rates of, in its order. */
export const rebateGames = (
  order: readonly RebateKind[],
  offered: readonly GameAccess[],
): RebateGame[] =>
  order.flatMap((kind) => {
    const game = offered.find(({ code }) => code === kind);
    return game ? [{ ...game, kind, field: rebateKinds[kind].field }] : [];
  });

/**
 * An account's rate with its unit. `missing` stands where the operator's strategy has no rate for
 * this kind of game.
 */
export function shownRate(
  { field }: Pick<RebateGame, "field">,
  rates: RebateRates,
  strategy: ProxyStrategy | undefined,
  missing = "0",
): string {
  const isLottery = field === "returnPointRate";
  // The display rule turns per cent into per mille; a lottery rate is shown in per cent.
  const rate = isLottery ? dividedBy(rates[field], 10) : rates[field];
  const shown = getProxyRpDetail(rate, field, strategy);
  const unit = isLottery || rebateMode() !== 0 ? "%" : "‰";
  return `${shown === "" || Number.isNaN(Number(shown)) ? missing : shown}${unit}`;
}

/** What an agent may pass on of a rate in per cent, in per mille: from all of it downwards. */
export function createDsfRpRate(rate?: Amount): number[] {
  const all = accMul(rate, 10);
  const choices = [all];
  for (let next = Subtr(all, 0.1); Number(next) >= 0; next = Subtr(next, 0.1)) {
    choices.push(Number(next));
  }
  return choices;
}

/** A line of the wheel, and the rate in per cent that it stands for. */
interface RateChoice {
  label: string;
  rate: Num;
}

/** What an agent with the rates `own` may give: lottery rates come from the platform's table. */
export const rateChoices = (
  { field }: Pick<RebateGame, "field">,
  own: RebateRates,
  steps: readonly RebateStep[],
): RateChoice[] =>
  field === "returnPointRate"
    ? steps.map(({ rp, bonus }) => ({
        label: bonus === "" ? `${rp}%` : `${rp}% --- ${bonus}`,
        rate: rp,
      }))
    : createDsfRpRate(own[field]).map((perMille) => ({
        label: `${perMille}‰`,
        rate: accDiv(perMille, 10),
      }));

/** The line for a rate, or for the next lower one where the wheel lacks it. */
export function rateLine(choices: readonly RateChoice[], rate?: Num): number {
  const rates = choices.map((choice) => Number(choice.rate));
  const lower = rates.filter((one) => one <= Number(rate));
  return rates.indexOf(lower.length > 0 ? Math.max(...lower) : Math.min(...rates));
}

/** Chosen rates, each as the wheel has it now: the agent's own may have been lowered since. */
export const ratesOnOffer = (
  chosen: RebateRates,
  own: RebateRates,
  steps: readonly RebateStep[],
): RebateRates =>
  Object.fromEntries(
    Object.values(rebateKinds)
      .filter(({ field }) => chosen[field] !== undefined)
      .map(({ field }) => {
        const choices = rateChoices({ field }, own, steps);
        return [field, choices[rateLine(choices, chosen[field])]?.rate];
      }),
  );

/** How a rate is written on a form. A lottery rate that is not in the table is none. */
export function rateLabel(
  { field }: Pick<RebateGame, "field">,
  rates: RebateRates,
  steps: readonly RebateStep[],
): string {
  const rate = rates[field];
  if (field !== "returnPointRate") return `${accMul(rate, 10)}‰`;
  const choices = rateChoices({ field }, {}, steps);
  return choices.find((one) => rate != null && Number(one.rate) === Number(rate))?.label ?? "";
}

/** The rates of an account's games as requests carry them. One that the account lacks is 0. */
export const gameRates = (account: RebateRates) => ({
  realmanProxyRpRate: accMul(account.realmanProxyRpRate, 1),
  chessProxyRpRate: accMul(account.chessProxyRpRate, 1),
  elegameProxyRpRate: accMul(account.elegameProxyRpRate, 1),
  sportsProxyRpRate: accMul(account.sportsProxyRpRate, 1),
});
