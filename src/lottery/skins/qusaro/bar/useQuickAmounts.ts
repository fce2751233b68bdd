import { useEffect, useState } from "react";
import { getCreditQuickAmountList } from "@/lottery/bet/stake/quickAmounts";
import { storage } from "@/platform/storage";
import { useConfig } from "@/store/config/read";
import { keep } from "@/store/keep";

/** An amount in yuan; empty text where the member has left a place free. */
export type QuickAmount = number | string;

const key = "LotteryCreditAmountList";

const isList = (stored: unknown): stored is QuickAmount[] =>
  Array.isArray(stored) &&
  stored.every((amount) => typeof amount === "number" || typeof amount === "string");

/** The member's quick amounts, as the phone keeps them; those of the operator before any are saved. */
export function useQuickAmounts() {
  const usual = getCreditQuickAmountList(useConfig("lotteryHall").creditQuickAmountOptions);
  const [own, setOwn] = useState<readonly QuickAmount[]>();
  useEffect(() => {
    let isOpen = true;
    storage
      .load<unknown>({ key })
      .then((stored) => isOpen && isList(stored) && setOwn((saved) => saved ?? stored))
      .catch(() => undefined);
    return () => {
      isOpen = false;
    };
  }, []);
  return {
    usual: usual as readonly QuickAmount[],
    amounts: own ?? usual,
    /** A list without any amount gives the operator's ones back. */
    save(amounts: readonly QuickAmount[]) {
      const saved = amounts.some((amount) => amount !== "") ? amounts : usual;
      setOwn(saved);
      void keep(key, saved);
    },
  };
}
