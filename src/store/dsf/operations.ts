import { cutDecimals, Subtr } from "@/common/logic/decimal";
import { inOrder } from "@/common/logic/timing";
import { RT } from "@/common/overlay/RT";
import {
  ApigetBalance,
  ApigetPlatformList,
  ApitransferOut,
  type PlatformTransferParams,
} from "@/net/catalogue";
import { currentLogin } from "@/net/login";
import { isSuccess } from "@/net/reply";
import type { Answer, Reply } from "@/net/types";
import { storage } from "@/platform/storage";
import type { AppThunk } from "../index";
import { keep } from "../keep";
import { isGuest, isTrial } from "../member";
import { getUserBalance, knowMember } from "../user/memberData";
import { type Platform, setPlatformList, updatePlatform } from "./state";

const listAnswer = (data: Platform[]): Reply<Platform[]> => ({ code: "12200", data });

/** Fetched once and then served from the store; a refused list falls back to the last one saved. */
export const getPlatformList =
  (): AppThunk<Promise<Reply<Platform[]>>> => async (dispatch, getState) => {
    const held = getState().Dsf.platformList;
    if (held.length > 0) return listAnswer(held);

    const answer = await ApigetPlatformList();
    if (isSuccess(answer)) {
      const received = (answer.data ?? []).map((platform) => ({
        ...platform,
        balance: null,
        loading: false,
      }));
      dispatch(setPlatformList(received));
      keep("PLATFORMLIST", received);
      return listAnswer(received);
    }
    const saved = await storage.load<Platform[]>({ key: "PLATFORMLIST" }).catch(() => {
      throw answer;
    });
    dispatch(setPlatformList(saved));
    return listAnswer(saved);
  };

type Balance = Platform["balance"] | undefined;

const listedPlatform =
  (platformCode: string): AppThunk<Platform | undefined> =>
  (_dispatch, getState) =>
    getState().Dsf.platformList.find((platform) => platform.platformCode === platformCode);

/** For each platform: an older answer never replaces the balance of a newer one. */
const turns = new Map<string, ReturnType<typeof inOrder>>();

const askBalance =
  (platformCode: string): AppThunk<Promise<Answer<number | string>>> =>
  async (dispatch) => {
    const login = currentLogin();
    const takeTurn = turns.get(platformCode) ?? inOrder();
    turns.set(platformCode, takeTurn);
    const counts = takeTurn();
    const answer = await ApigetBalance({ platformCode });
    if (isSuccess(answer) && login === currentLogin() && counts()) {
      dispatch(updatePlatform({ platformCode, balance: answer.data ?? null }));
    }
    return answer;
  };

/**
 * The member's balance on a platform. Guests and trial accounts have none: the empty text. When
 * the platform refuses to tell, the balance already listed stands.
 */
export const getPlatformBalance =
  (platformCode: string): AppThunk<Promise<Balance>> =>
  async (dispatch) => {
    if (isGuest() || isTrial()) return "";
    const answer = await dispatch(askBalance(platformCode));
    return isSuccess(answer) ? answer.data : dispatch(listedPlatform(platformCode))?.balance;
  };

/** The same for whoever shows it: the platform counts as `loading` until the answer is there. */
export const refreshPlatformBalance =
  (platformCode: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (isGuest() || isTrial()) return;
    dispatch(updatePlatform({ platformCode, loading: true }));
    // Without an answer the balance already listed stands.
    await dispatch(getPlatformBalance(platformCode)).catch(() => undefined);
    dispatch(updatePlatform({ platformCode, loading: false }));
  };

/**
 * Moves the whole units of the member's balance on a platform to the central wallet. `send` may do
 * more about the request than send it.
 */
export const PlatformTransinWallet =
  (
    platformCode: string,
    send: (order: PlatformTransferParams) => Promise<Answer> = ApitransferOut,
  ): AppThunk<Promise<Answer>> =>
  async (dispatch) => {
    const login = currentLogin();
    let balance: Balance = "";
    await dispatch(knowMember());
    if (!isGuest() && !isTrial()) {
      const asked = await dispatch(askBalance(platformCode));
      // Nor does anybody's money move because the member before them pressed a button.
      if (!isSuccess(asked) || login !== currentLogin()) throw asked;
      balance = asked.data;
    }

    const amount = Number(cutDecimals(balance, 0));
    if (amount < 1) {
      const msg = `${dispatch(listedPlatform(platformCode))?.platformName ?? ""}余额不足`;
      RT.toast(msg);
      throw { msg };
    }
    const answer = await send({ platformCode, amount });
    if (!isSuccess(answer)) throw answer;
    if (login === currentLogin()) {
      dispatch(updatePlatform({ platformCode, balance: Number(Subtr(balance, amount)) }));
      // The transfer stands, whether or not the new balance can be read now.
      await dispatch(getUserBalance()).catch(() => undefined);
    }
    return answer;
  };

/** Forgets what the last member had on the platforms. */
export const clearPlatformListBalance = (): AppThunk => (dispatch, getState) => {
  const { platformList } = getState().Dsf;
  if (platformList.length === 0) return;
  dispatch(setPlatformList(platformList.map((platform) => ({ ...platform, balance: null }))));
};
