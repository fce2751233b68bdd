import { useRoute } from "@react-navigation/native";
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

/** Of each kind, the account shown last: on which screen, and until when others begin with it. */
const lastShown = new Map<string, { account: unknown; screen: string; until: number }>();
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
   * Of accounts that are paid in another app, before the order. Members look around in between: the
   * next form of the kind begins with the one that was shown last, while it is offered. On the same
   * screen it does so in any case: the member may have been told there that it has gone.
   */
  kind?: string,
) {
  const { key: screen } = useRoute();
  const find = (wanted: Account) => accounts.find((one) => same(idOf(one), idOf(wanted)));
  const first = () => {
    const last = kind === undefined ? undefined : lastShown.get(kind);
    if (last === undefined) return accounts[0];
    const account = last.account as Account;
    if (last.screen === screen) return account;
    return (Date.now() < last.until ? find(account) : undefined) ?? accounts[0];
  };
  const [shown, setShown] = useState(first);
  if (shown === undefined && accounts.length > 0) setShown(first);
  const chosen = shown === undefined ? undefined : find(shown);
  useEffect(() => {
    if (kind === undefined || chosen === undefined) return;
    const last = { account: chosen, screen };
    lastShown.set(kind, { ...last, until: Number.POSITIVE_INFINITY });
    return () => {
      lastShown.set(kind, { ...last, until: Date.now() + keptFor });
    };
  }, [kind, screen, chosen]);
  return { chosen, gone: chosen === undefined ? shown : undefined, choose: setShown };
}
