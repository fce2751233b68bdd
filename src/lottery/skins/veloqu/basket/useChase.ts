import { useEffect, useState } from "react";
import { accMul, toFixed2 } from "@/common/logic/decimal";
import { usePage } from "@/common/ui/usePage";
import { chasePeriods } from "@/domain/betting/chasePeriods";
import { type ChaseRow, chaseLimits, chaseRows, periodsAhead } from "@/domain/betting/chasePlan";
import { periodOnSale } from "@/domain/periods/period";
import { store } from "@/store";
import type { LatelyPeriods } from "@/store/lottery/types";

export interface Chase {
  isOn: boolean;
  toggle: () => void;
  /** Of every period, and how many of them: as typed. An empty one counts as 1. */
  multiple: string;
  periods: string;
  stopAfterWin: boolean;
  change: (fields: Partial<Pick<Chase, "multiple" | "periods" | "stopAfterWin">>) => void;
  /** What is sent: as many periods as the server offers. */
  rows: readonly ChaseRow[];
  /** Why there are none, as the member is told; what has failed is asked for again. */
  explainNone: () => string;
  /** What all of them cost, in yuan. */
  amount: number;
  /** The most periods that can be asked for. */
  most: number;
}

/** The same bets for a run of periods, from the one on sale on, at one multiple. `price` is that of one. */
export function useChase(
  lotteryCode: string,
  record: LatelyPeriods | undefined,
  price: number,
): Chase {
  const [isOn, setOn] = useState(false);
  const [fields, setFields] = useState({ multiple: "1", periods: "1", stopAfterWin: false });
  const [most] = useState(() => {
    const { lottery_chase_max_num } = store.getState().App.serviceConfig;
    return chaseLimits(lottery_chase_max_num).mostPeriods;
  });
  const onSale = record && periodOnSale(record)?.periodsNumber;
  const offered = usePage({
    enabled: isOn,
    load: () => chasePeriods(lotteryCode, most),
  });
  const { data = [], reload } = offered;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another period on sale brings others
  useEffect(() => {
    if (isOn && offered.data) void reload();
  }, [onSale]);

  const multiple = fields.multiple || "1";
  const ahead = periodsAhead({ periods: data, start: onSale });
  const rows = chaseRows(ahead.slice(0, Number(fields.periods) || 1), { start: multiple });
  return {
    isOn,
    toggle: () => setOn(!isOn),
    ...fields,
    change: (changed) => setFields({ ...fields, ...changed }),
    rows,
    explainNone() {
      if (offered.isFetching) return "期号加载中，请稍候";
      if (offered.pageState !== 3) return "暂无可追期号";
      void offered.retry();
      return "期号加载失败，正在重试";
    },
    amount: toFixed2(accMul(accMul(price, multiple), rows.length)),
    most,
  };
}
