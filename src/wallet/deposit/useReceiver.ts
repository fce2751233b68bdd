import { useEffect, useState } from "react";
import { same } from "@/common/logic/isOn";
import type { DueBankCard, DueScAccount, DueVcAccount } from "@/net/catalogue";

// An account whose number or address changes is another one.
export const cardId = ({ dueBankcardId, cardNo }: DueBankCard): string =>
  `${dueBankcardId}/${cardNo}`;
export const scanId = ({ dueScAccountId, accountNo }: DueScAccount): string =>
  `${dueScAccountId}/${accountNo}`;
export const coinId = ({ dueVcAccountId, address }: DueVcAccount): string =>
  `${dueVcAccountId}/${address}`;

/** Of each kind, the account that was on screen last, and until when the next form begins with it. */
const lastShown = new Map<string, { id: unknown; until: number }>();
const keptFor = 60 * 60_000;

/**
 * The account that takes the money: the first one until the member chooses another. The member may
 * have paid to the one that they see. When it goes, no other takes its place by itself: `gone` holds
 * it until they choose anew.
 */
export function useReceiver<Account>(
  accounts: readonly Account[],
  idOf: (account: Account) => unknown,
  /**
   * Of accounts that are paid in another app, before the order: their forms begin with the one that
   * was shown last, as members look around in between.
   */
  kind?: string,
) {
  const find = (wanted: unknown) => accounts.find((account) => same(idOf(account), wanted));
  const first = () => {
    const last = kind === undefined ? undefined : lastShown.get(kind);
    return (last && Date.now() < last.until ? find(last.id) : undefined) ?? accounts[0];
  };
  const [shown, setShown] = useState(first);
  if (shown === undefined && accounts.length > 0) setShown(first);
  const chosen = shown === undefined ? undefined : find(idOf(shown));
  const chosenId = chosen && idOf(chosen);
  useEffect(() => {
    if (kind === undefined || chosenId === undefined) return;
    lastShown.set(kind, { id: chosenId, until: Number.POSITIVE_INFINITY });
    return () => {
      lastShown.set(kind, { id: chosenId, until: Date.now() + keptFor });
    };
  }, [kind, chosenId]);
  return { chosen, gone: chosen === undefined ? shown : undefined, choose: setShown };
}
