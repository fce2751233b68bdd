import { useState } from "react";
import { RT } from "@/common/overlay/RT";
import { usePage } from "@/common/ui/usePage";
import { Apigupiaooverview, type IndexOverview } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import type { BetCore } from "../core/useBetCore";

export const indexTabs = ["出仓走势", "出仓结果", "K线分析"] as const;

/** The box with the figures of an index lottery, which drops down over its picks. */
export interface IndexBoxState {
  isOpen: boolean;
  /** The tab in view, or the one that opens with the box. */
  shown: number;
  overview: IndexOverview | undefined;
  press: (tab: number) => void;
  toggle: () => void;
  close: () => void;
}

const overviewEvery = 15_000;

export function useIndexBox({ lottery, record, isFocused }: BetCore): IndexBoxState {
  const [isOpen, setOpen] = useState(false);
  const [shown, setShown] = useState(0);

  const { data: overview } = usePage({
    question: lottery.lotteryCode,
    load: async (gupiaoCode) => dataOf(await Apigupiaooverview({ gupiaoCode })),
    every: isFocused ? overviewEvery : 0,
  });

  const show = (tab: number, open: boolean) => {
    if (!record?.last) {
      RT.toast("暂无数据");
      return;
    }
    setOpen(open);
    setShown(tab);
  };
  return {
    isOpen,
    shown,
    overview,
    press: (tab) => show(tab, !isOpen || tab !== shown),
    toggle: () => show(shown, !isOpen),
    close: () => setOpen(false),
  };
}
