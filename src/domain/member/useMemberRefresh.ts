import { useEffect, useState } from "react";
import { same } from "@/common/logic/isOn";
import { useOnce } from "@/common/ui/useOnce";
import { useReturn } from "@/common/ui/useReturn";
import { isSuccess } from "@/net/reply";
import { useMember } from "@/shell/member";
import { answerGuest } from "@/shell/navigation";
import { dispatch, store } from "@/store";
import { isGuest } from "@/store/member";
import {
  getlevelList,
  getSumProxyRp,
  getUserBalance,
  getUserBalanceThrottle,
  getUserInfo,
} from "@/store/user/operations";

const ignore = () => undefined;

async function refresh() {
  dispatch(getUserBalanceThrottle());
  // The login may have ended meanwhile.
  if (isSuccess(await dispatch(getlevelList())) && !isGuest()) await dispatch(getUserInfo());
}

const refreshMember = () => {
  if (!isGuest()) refresh().catch(ignore);
};

/**
 * Keeps a page about the member fresh: whenever somebody comes to it or back to the app, and when
 * somebody else logs in meanwhile. Asks nothing for guests. What fails leaves the member as they are
 * known.
 */
export function useMemberRefresh(): void {
  useEffect(refreshMember, []);
  useReturn(refreshMember);
  const { memberAccount, memberType } = useMember();
  const isAgent = same(memberType, 2);
  useEffect(() => {
    if (!memberAccount) return;
    if (isAgent) dispatch(getSumProxyRp()).catch(ignore);
    if (store.getState().User.userInfo.balance == null) dispatch(getUserBalance()).catch(ignore);
  }, [memberAccount, isAgent]);
}

/**
 * A press that asks for the balance, and before that for the member where it `asksWho` they are.
 * Further ones do nothing until the answer is there.
 */
export function useBalanceRefresh(asksWho = false): { isRefreshing: boolean; refresh: () => void } {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = useOnce(async () => {
    if (isGuest()) return answerGuest();
    setIsRefreshing(true);
    if (asksWho) await dispatch(getUserInfo()).catch(ignore);
    await dispatch(getUserBalance()).catch(ignore);
    setIsRefreshing(false);
  });
  return { isRefreshing, refresh };
}
