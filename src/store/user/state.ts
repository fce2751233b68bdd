import { createAction, createReducer } from "@reduxjs/toolkit";
import type { OverlayKey } from "@/common/overlay/stack";
import type {
  BalanceIncome,
  IntegralBalance,
  UserInfo as Member,
  MemberLevel,
  ProxyStrategy,
  YebBalance,
} from "@/net/catalogue";
import { fieldSetter } from "../setField";

export type { MemberLevel, ProxyRpTables, ProxyStrategy } from "@/net/catalogue";

/** The member; empty when nobody is logged in. Only the balance actions write the balances. */
export interface UserInfo extends Member {
  /** Savings wallet. */
  YebBalance?: YebBalance;
}

const noIncome: BalanceIncome = {
  incomeAmountHisTotal: 0,
  incomeAmountWanMonth: 0,
  incomeAmountWanYear: 0,
  incomeAmountYes: 0,
  incomeScaleYear: 0,
};

export interface UserState {
  token: string;
  userInfo: UserInfo;
  /** The platform has told who the member is: `userInfo` holds the whole record. */
  isKnown: boolean;
  levelList: MemberLevel[];
  /** The member's agency rebate settings. */
  ProxyRp?: ProxyStrategy;
  sumProxyRp: Record<string, unknown>;
  integralBalance: IntegralBalance;
  balanceIncome: BalanceIncome;
  /** Whether amounts are shown or masked. */
  balanceVisible: boolean;
  showAccount: boolean;
  showBalance: boolean;
  /** Unread site messages. */
  messageCount: number;
  /** Overlay key of the open popup of unread messages. */
  messagePopElement: OverlayKey | null;
  /** Unread chat messages and friend applications. */
  unreadMessageCount: number;
  unreadContactCount: number;
  /** Mirror of the stored flag that turns the silent login at start off. */
  skipAutoLogin: boolean;
  /** Whose login has ended last. */
  lastAccount?: string;
}

/** Everything that belongs to a member, as it stands without one. */
const nobody = {
  token: "",
  userInfo: {},
  isKnown: false,
  ProxyRp: undefined,
  sumProxyRp: {},
  integralBalance: {},
  balanceIncome: noIncome,
  messageCount: 0,
  unreadMessageCount: 0,
  unreadContactCount: 0,
  skipAutoLogin: false,
} satisfies Partial<UserState>;

export const initialUserState: UserState = {
  ...nobody,
  levelList: [],
  balanceVisible: true,
  showAccount: true,
  showBalance: true,
  messagePopElement: null,
};

export const setToken = createAction<string>("SET_TOKEN");
export const setUserInfo = createAction<UserInfo>("SET_USER_INFO");
export const setUserPermission = createAction<UserInfo>("SET_USER_PERMISSION");
export const setUserBalance = createAction<number | string | undefined>("SET_USER_BALANCE");
export const setYebBalance = createAction<YebBalance | undefined>("SET_YEB_BALANCE");
export const setLevelList = createAction<MemberLevel[]>("SET_LEVEL_LIST");
export const setProxyRp = createAction<ProxyStrategy | undefined>("SET_PROX_RP");
export const setSumProxyRp = createAction<Record<string, unknown>>("SET_SUM_PROXY_RP");
export const setIntegralBalance = createAction<IntegralBalance>("SET_INTEGRAL_BALANCE");
export const setBalanceIncome = createAction<BalanceIncome>("SET_BALANCE_INCOME");
export const setBalanceVisible = createAction<boolean>("SET_USER_BALANCE_VISIBLE");
export const switchShowAccount = createAction<boolean>("SWITCH_SHOW_ACCOUNT");
export const switchShowBalance = createAction<boolean>("SWITCH_SHOW_BALANCE");
export const setUserNoMessage =
  createAction<Partial<Pick<UserState, "messageCount" | "messagePopElement">>>(
    "SET_USER_NOREAD_MESSAGE",
  );
/** Also closes the popup itself (see `effects`). */
export const closeUserNoMessage = createAction("CLOSE_USER_NOREAD_MESSAGE");
export const setUnreadMessageCount = createAction<number>("SET_UNREAD_MESSAGE_COUNT");
export const setUnreadContactCount = createAction<number>("SET_UNREAD_CONTACT_COUNT");
/** Also writes the flag to the phone (see `effects`). */
export const setSkipAutoLogin = createAction<boolean>("SET_SKIP_AUTO_LOGIN");
/** Forgets the member. Also ends the login and empties the saved token (see `effects`). */
export const clearUser = createAction("CLEAR_USER");

export const userReducer = createReducer(initialUserState, (builder) => {
  const set = fieldSetter<UserState>();
  const mergeInfo = (state: UserState, { payload }: { payload: UserInfo }) => {
    Object.assign(state.userInfo, payload);
  };

  builder
    .addCase(setToken, set("token"))
    .addCase(setUserInfo, (state, action) => {
      mergeInfo(state, action);
      state.isKnown = true;
    })
    .addCase(setUserPermission, mergeInfo)
    .addCase(setUserBalance, (state, { payload }) => {
      state.userInfo.balance = payload;
    })
    .addCase(setYebBalance, (state, { payload }) => {
      state.userInfo.YebBalance = payload;
    })
    .addCase(setLevelList, set("levelList"))
    .addCase(setProxyRp, set("ProxyRp"))
    .addCase(setSumProxyRp, set("sumProxyRp"))
    .addCase(setIntegralBalance, set("integralBalance"))
    .addCase(setBalanceIncome, set("balanceIncome"))
    .addCase(setBalanceVisible, set("balanceVisible"))
    .addCase(switchShowAccount, set("showAccount"))
    .addCase(switchShowBalance, set("showBalance"))
    .addCase(setUserNoMessage, (state, { payload }) => {
      Object.assign(state, payload);
    })
    .addCase(closeUserNoMessage, (state) => {
      state.messagePopElement = null;
    })
    .addCase(setUnreadMessageCount, set("unreadMessageCount"))
    .addCase(setUnreadContactCount, set("unreadContactCount"))
    .addCase(setSkipAutoLogin, set("skipAutoLogin"))
    .addCase(clearUser, (state) => {
      const { memberAccount: lastAccount = state.lastAccount } = state.userInfo;
      Object.assign(state, nobody, { lastAccount });
    });
});
