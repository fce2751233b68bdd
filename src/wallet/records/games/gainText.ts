import { same } from "@/common/logic/isOn";
import type { GameBet } from "@/net/catalogue";

/** What a bet has brought or cost, once that is known. */
export const gainText = ({ status, gainAmount }: GameBet, unit: string): string =>
  same(status, 0) ? "未结算" : `${Number(gainAmount) ? gainAmount : 0}${unit}`;
