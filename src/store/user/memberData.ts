import { throttle } from "@/common/logic/timing";
import {
  APIgetLevelList,
  ApigetIntegralBalance,
  ApigetPageconfigList,
  ApigetSumProxyRp,
  ApigetUserBalance,
  ApigetYebBalance,
  ApigetYebRecordList,
  ApiMemberPermission2,
  ApiProxyRp,
  ApiUserInfo,
  ApiyebTransferIn,
  ApiyebTransferOut,
} from "@/net/catalogue";
import { currentLogin } from "@/net/login";
import { isSuccess } from "@/net/reply";
import type { Answer, Params } from "@/net/types";
import { type AppDispatch, type AppThunk, dispatch, store } from "../index";
import {
  type IntegralBalance,
  type MemberLevel,
  type ProxyStrategy,
  setIntegralBalance,
  setLevelList,
  setProxyRp,
  setSumProxyRp,
  setUserBalance,
  setUserInfo,
  setUserPermission,
  setYebBalance,
  type UserInfo,
  type YebBalance,
} from "./state";

type Ask = (params?: Params) => Promise<Answer>;
type Action = Parameters<AppDispatch>[0];

/**
 * Asks for something about the member and stores it, unless the member has changed meanwhile.
 * Resolves with the answer whatever its code.
 */
const fetchAndStore =
  <Data>(ask: Ask, stored: (data: Data | undefined) => Action) =>
  (params?: Params): AppThunk<Promise<Answer<Data>>> =>
  async (dispatch) => {
    const login = currentLogin();
    const answer = (await ask(params)) as Answer<Data>;
    if (isSuccess(answer) && login === currentLogin()) dispatch(stored(answer.data));
    return answer;
  };

export const getUserInfo = fetchAndStore<UserInfo>(ApiUserInfo, (data) => {
  // This answer's balance may be older than the wallet's own.
  const { balance: _older, ...info } = data ?? {};
  return setUserInfo(info);
});
export const getUserPermission = fetchAndStore<UserInfo>(ApiMemberPermission2, (data = {}) =>
  setUserPermission(data),
);
export const getUserBalance = fetchAndStore<{ balance?: number | string }>(
  ApigetUserBalance,
  (data) => setUserBalance(data?.balance),
);
export const getYebBalance = fetchAndStore<YebBalance>(ApigetYebBalance, setYebBalance);
export const getProxyRp = fetchAndStore<ProxyStrategy>(ApiProxyRp, setProxyRp);
export const getSumProxyRp = fetchAndStore<Record<string, unknown>>(ApigetSumProxyRp, (data) =>
  setSumProxyRp(data || {}),
);
export const getIntegralBalance = fetchAndStore<IntegralBalance>(ApigetIntegralBalance, (data) =>
  setIntegralBalance(data || {}),
);

/** The levels are the same for every member, so a late answer is as good as any. */
export const getlevelList =
  (params?: Params): AppThunk<Promise<Answer<MemberLevel[]>>> =>
  async (dispatch) => {
    const answer = (await APIgetLevelList(params)) as Answer<MemberLevel[]>;
    if (isSuccess(answer)) dispatch(setLevelList(answer.data ?? []));
    return answer;
  };

/** Stores nothing: resolves with a success and rejects with any other answer. */
const passThrough =
  (ask: Ask) =>
  (params?: Params): AppThunk<Promise<Answer>> =>
  async () => {
    const answer = await ask(params);
    if (!isSuccess(answer)) throw answer;
    return answer;
  };

export const yebTransferIn = passThrough(ApiyebTransferIn);
export const yebTransferOut = passThrough(ApiyebTransferOut);
export const getPageconfig = passThrough(ApigetPageconfigList);
export const getYebRecordList = passThrough(ApigetYebRecordList);

const refreshBalance = throttle(10_000, () => {
  if (!store.getState().User.token) return;
  dispatch(getUserBalance()).catch(() => undefined);
});

/** For every occasion on which the balance may have changed; paced for the whole app. */
export const getUserBalanceThrottle = (): AppThunk => () => refreshBalance();
