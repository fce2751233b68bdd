import { same } from "@/common/logic/isOn";
import { host } from "../plays/host";

/**
 * What becomes of a bet whose period has closed before it arrived: the operator refuses it, has the
 * member asked, or takes it for the newest period, which the server then chooses.
 */
export type ClosingRule = "refuse" | "ask" | "newest";

/** What a value of `lottery_bet_cutoff_after_handle_style` means. */
export const closingRuleOf = (style: unknown): ClosingRule => {
  if (same(style, 10)) return "refuse";
  return same(style, 20) ? "ask" : "newest";
};

export const closingRule = (): ClosingRule => closingRuleOf(host.cutoffStyle());

/** Whether dialogs name the period that a bet is for. */
export const namesPeriod = (): boolean => closingRule() !== "newest";
