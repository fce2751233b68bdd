import { useState } from "react";
import { same } from "@/common/logic/isOn";

/**
 * The account that takes the money: the first one until the member chooses another. The member may
 * have paid to the one that they see. When it goes, no other takes its place by itself: `gone` holds
 * it until they choose anew.
 */
export function useReceiver<Account>(
  accounts: readonly Account[],
  idOf: (account: Account) => unknown,
  /** Shown before this form was opened. */
  before?: Account,
) {
  const [shown, setShown] = useState(before ?? accounts[0]);
  if (shown === undefined && accounts[0] !== undefined) setShown(accounts[0]);
  const chosen = accounts.find(
    (account) => shown !== undefined && same(idOf(account), idOf(shown)),
  );
  return { chosen, gone: chosen === undefined ? shown : undefined, choose: setShown };
}
