import { useEffect, useEffectEvent, useState } from "react";
import { same } from "@/common/logic/isOn";
import type { DueBankCard, DueScAccount, DueVcAccount } from "@/net/catalogue";

// An account whose number or address changes is another one.
export const cardId = ({ dueBankcardId, cardNo }: DueBankCard): string =>
  `${dueBankcardId}/${cardNo}`;
export const scanId = ({ dueScAccountId, accountNo }: DueScAccount): string =>
  `${dueScAccountId}/${accountNo}`;
export const coinId = ({ dueVcAccountId, address }: DueVcAccount): string =>
  `${dueVcAccountId}/${address}`;

/**
 * The account that takes the money: the first one until the member chooses another. The member may
 * have paid to the one that they see. When it goes, no other takes its place by itself: `gone` holds
 * it until they choose anew.
 */
export function useReceiver<Account>(
  accounts: readonly Account[],
  idOf: (account: Account) => unknown,
  /** Where the one that was shown outlasts the form: others may be looked at in between. */
  draft?: { shown: Account | undefined; keep: (shown: Account) => void },
) {
  const [shown, setShown] = useState(draft?.shown ?? accounts[0]);
  if (shown === undefined && accounts[0] !== undefined) setShown(accounts[0]);
  const chosen = accounts.find(
    (account) => shown !== undefined && same(idOf(account), idOf(shown)),
  );
  const keep = useEffectEvent((account: Account) => draft?.keep(account));
  useEffect(() => {
    if (chosen !== undefined) keep(chosen);
  }, [chosen]);
  return { chosen, gone: chosen === undefined ? shown : undefined, choose: setShown };
}
