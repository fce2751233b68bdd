import { useFocusEffect } from "@react-navigation/native";
import { useState } from "react";
import { useAppReturn, useReturn } from "@/common/ui/useReturn";
import { dispatch, store, useAppSelector } from "@/store";
import { balanceText } from "@/store/money";
import { getUserBalanceThrottle, refreshBalance } from "@/store/user/operations";
import type { UserInfo } from "@/store/user/state";

/** The member without what changes by the minute: follow those with `useBalance`. */
export type MemberInfo = Omit<UserInfo, "balance" | "YebBalance">;

const figures = new Set<keyof UserInfo>(["balance", "YebBalance"]);
const sameMember = (a: UserInfo, b: UserInfo): boolean =>
  a === b ||
  ([...new Set([...Object.keys(a), ...Object.keys(b)])] as (keyof UserInfo)[]).every(
    (field) => figures.has(field) || a[field] === b[field],
  );

/** The member as the platform knows them. Draws again when that changes, not for every balance. */
export const useMember = (): MemberInfo =>
  useAppSelector((state) => state.User.userInfo, sameMember);

/**
 * Another number once a member has left. As the key of what scrolls it makes whoever comes next begin
 * at the top, and not where that one was.
 */
export function useVisitor(): number {
  const { memberAccount } = useMember();
  const [visitor, setVisitor] = useState({ memberAccount, number: 0 });
  if (memberAccount !== visitor.memberAccount) {
    setVisitor({ memberAccount, number: visitor.number + (visitor.memberAccount ? 1 : 0) });
  }
  return visitor.number;
}

/** Whether somebody is logged in, with an account of their own or on trial. */
export const useIsLoggedIn = (): boolean => useAppSelector((state) => state.User.token !== "");

/** The balance of the central wallet, as it changes: to compute with. */
export const useBalance = (): UserInfo["balance"] =>
  useAppSelector((state) => state.User.userInfo.balance);

/** Paced for the whole app, but at once where members see that nobody has told it yet. */
const refreshShown = () => {
  if (store.getState().User.userInfo.balance == null) refreshBalance();
  else dispatch(getUserBalanceThrottle());
};

/** The same to show. It is asked for again whenever the member comes back to the screen or the app. */
export function useBalanceText(): string {
  useReturn(refreshShown);
  return balanceText(useBalance());
}

/**
 * Asks for the balance whenever the member comes to the screen, and at once after another app: money
 * may have been paid in there.
 */
export function useFreshBalance(): void {
  useFocusEffect(refreshShown);
  useAppReturn(refreshBalance);
}
