import { useEffect } from "react";
import { dispatch } from "@/store";
import { isGuest } from "@/store/member";
import { getUserInfo } from "@/store/user/operations";
import { refreshBalance } from "./sendMoney";

/**
 * Asks who the member is and what they have as a screen opens. What fails leaves them as known. Guests
 * meet some of these screens in a tab: for them it would only end in the login.
 */
export function useFreshMember(): void {
  useEffect(() => {
    if (isGuest()) return;
    dispatch(getUserInfo()).catch(() => undefined);
    refreshBalance();
  }, []);
}
