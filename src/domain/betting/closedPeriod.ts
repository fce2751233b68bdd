import { same } from "@/common/logic/isOn";
import { type DialogText, host } from "../plays/host";
import { closingRule, closingRuleOf } from "./closingRule";

export interface PeriodAnswer {
  /** "12200" the period is still open, "22200" bet on the latest one, "22222" the member declined. */
  code: "12200" | "22200" | "22222";
  style: string | number | undefined;
}

/**
 * What to do with an order whose period may have closed. Resolves when the order may be sent again,
 * rejects when the member or the operator's setting drops it.
 */
export async function checkLatestPeriodsNumber({
  periodsNumber,
  latestPeriodsNumber,
  lottery_bet_cutoff_after_handle_style: style,
}: {
  periodsNumber: string | number | undefined;
  latestPeriodsNumber: string | number | undefined;
  lottery_bet_cutoff_after_handle_style: string | number | undefined;
}): Promise<PeriodAnswer> {
  if (same(periodsNumber, latestPeriodsNumber)) return { code: "12200", style };
  const declined: PeriodAnswer = { code: "22222", style };
  const red = (text: unknown): DialogText => ({ text: String(text ?? ""), strong: true });

  const rule = closingRuleOf(style);
  if (rule === "refuse") {
    await host.ask({
      title: "提示",
      confirmText: "确认",
      lines: [
        [{ text: `${periodsNumber ?? ""}期已截止` }],
        [{ text: "当前期号" }, red(latestPeriodsNumber)],
        [{ text: "投注时请注意期号" }],
      ],
    });
    throw declined;
  }
  if (rule === "ask") {
    const goOn = await host.ask({
      title: "提示",
      confirmText: "投注",
      cancelText: "取消",
      lines: [
        [{ text: "您投注的" }, red(`${periodsNumber ?? ""}期`), { text: "已封盘" }],
        [{ text: "是否投注最新期？" }],
      ],
    });
    if (!goOn) throw declined;
  }
  return { code: "22200", style };
}

/** Without a period number the server books an order in its open period, where the operator wants that. */
export function checkIsNeedperiodsNumber<T extends { periodsNumber?: unknown }>(request: T): T {
  if (closingRule() === "newest") delete request.periodsNumber;
  return request;
}
