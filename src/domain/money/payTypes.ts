import { same } from "@/common/logic/isOn";
import type { PayLink, PayType } from "@/store/config/types";

export type { PayLink, PayType } from "@/store/config/types";

/** Whether an entry, or a payment link of one, is on offer. It is unless the operator says 0. */
export const isOffered = ({ isEnable }: { isEnable?: unknown }): boolean =>
  isEnable !== false && !same(isEnable, 0);

/** The payment pages of an "other" entry that are on offer. */
export const linksOf = (payType: PayType | undefined): PayLink[] =>
  (payType?.channels ?? []).filter(isOffered);

export const findPayType = (payTypes: readonly PayType[], type: unknown): PayType | undefined =>
  payTypes.find((entry) => same(entry.type, type));

/** The lines of a tip; the operator breaks them as web pages do. */
export const tipLines = (tips: string | undefined): string[] => (tips ? tips.split("<br/>") : []);
