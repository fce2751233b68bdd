import { amountNumber } from "@/common/logic/money";
import { inOrder, throttle } from "@/common/logic/timing";
import { RT } from "@/common/overlay/RT";
import {
  APIgetLevelList,
  ApigetIntegralBalance,
  ApigetSumProxyRp,
  ApigetUserBalance,
  ApigetYebBalance,
  ApiMemberPermission2,
  ApiProxyRp,
  ApiUserInfo,
  type MemberLevel,
} from "@/net/catalogue";
import { unreadable } from "@/net/catalogue/operation";
import { currentLogin } from "@/net/login";
import { isSuccess } from "@/net/reply";
import type { Answer } from "@/net/types";
import { type AppDispatch, type AppThunk, dispatch } from "../index";
import { isGuest, isKnown } from "../member";
import {
  setIntegralBalance,
  setLevelList,
  setProxyRp,
  setSumProxyRp,
  setUserBalance,
  setUserInfo,
  setUserPermission,
  setYebBalance,
} from "./state";

type Ask<Args extends unknown[], Data> = (...args: Args) => Promise<Answer<Data>>;
type Operation<Args extends unknown[], Data> = (...args: Args) => AppThunk<Promise<Answer<Data>>>;
type Action = Parameters<AppDispatch>[0];

/**
 * Asks for something about the member and stores it, unless the member has changed meanwhile.
 * Resolves with the answer whatever its code.
 */
const fetchAndStore = <Args extends unknown[], Data>(
  ask: Ask<Args, Data>,
  stored: (data: Data | undefined) => Action | undefined,
): Operation<Args, Data> => {
  const takeTurn = inOrder();
  return (...args) =>
    async (dispatch) => {
      const login = currentLogin();
      const counts = takeTurn();
      const answer = await ask(...args);
      const isTheirs = isSuccess(answer) && login === currentLogin();
      const action = isTheirs && counts() && stored(answer.data);
      if (action) dispatch(action);
      return answer;
    };
};

export const getUserInfo = fetchAndStore(ApiUserInfo, (data) => {
  if (!data) return undefined;
  // This answer's balance may be older than the wallet's own.
  const { balance: _older, ...info } = data;
  return setUserInfo(info);
});
/**
 * Asks who the member is where that is not known yet. Rejects with the answer that doesn't tell; the
 * member has heard of it then, as no money moves without.
 */
export const knowMember = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (isKnown()) return;
  const answer = await dispatch(getUserInfo());
  if (isKnown()) return;
  if (answer?.code === unreadable.code) RT.toast(unreadable.msg);
  throw answer;
};
export const getUserPermission = fetchAndStore(ApiMemberPermission2, (data) =>
  setUserPermission(data ?? {}),
);
export const getUserBalance = fetchAndStore(ApigetUserBalance, (data) =>
  // An answer without a balance says nothing: without one, members would see 0.
  data?.balance == null ? undefined : setUserBalance(data.balance),
);
export const getYebBalance = fetchAndStore(ApigetYebBalance, setYebBalance);
export const getProxyRp = fetchAndStore(ApiProxyRp, setProxyRp);
export const getSumProxyRp = fetchAndStore(ApigetSumProxyRp, (data) => setSumProxyRp(data || {}));
export const getIntegralBalance = fetchAndStore(ApigetIntegralBalance, (data) =>
  setIntegralBalance(data || {}),
);

const fromTheLowest = (levels: readonly MemberLevel[]): MemberLevel[] => {
  const needed = ({ levelRechargeAmount }: MemberLevel) => amountNumber(levelRechargeAmount);
  return [...levels].sort((a, b) => needed(a) - needed(b));
};

/** The levels are the same for every member, so a late answer is as good as any. */
export const getlevelList = (): AppThunk<Promise<Answer<MemberLevel[]>>> => async (dispatch) => {
  const answer = await APIgetLevelList();
  if (isSuccess(answer)) dispatch(setLevelList(fromTheLowest(answer.data ?? [])));
  return answer;
};

/** At once. A guest has none, and would only be led to the login. */
export const refreshBalance = (): void => {
  if (isGuest()) return;
  dispatch(getUserBalance()).catch(() => undefined);
};

const refreshInPace = throttle(10_000, refreshBalance);

/** For every occasion on which the balance may have changed; paced for the whole app. */
export const getUserBalanceThrottle = (): AppThunk => () => refreshInPace();
