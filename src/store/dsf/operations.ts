import { inOrder } from "@/common/logic/timing";
import { ApigetBalance, ApigetPlatformList } from "@/net/catalogue";
import { currentLogin } from "@/net/login";
import { dataOf, isSuccess } from "@/net/reply";
import type { Answer, Reply } from "@/net/types";
import { storage } from "@/platform/storage";
import type { AppThunk } from "../index";
import { keep } from "../keep";
import { isGuest, isTrial } from "../member";
import { type Platform, setPlatformList, updatePlatform } from "./state";

const listAnswer = (data: Platform[]): Reply<Platform[]> => ({ code: "12200", data });

/** Fetched once and then served from the store; where that fails, the last one saved counts. */
export const getPlatformList =
  (): AppThunk<Promise<Reply<Platform[]>>> => async (dispatch, getState) => {
    const held = getState().Dsf.platformList;
    if (held.length > 0) return listAnswer(held);

    let list: Platform[];
    try {
      const sent = dataOf(await ApigetPlatformList()) ?? [];
      list = sent.map((platform) => ({ ...platform, balance: null, loading: false }));
      keep("PLATFORMLIST", list);
    } catch (failure) {
      list = await storage.load<Platform[]>({ key: "PLATFORMLIST" }).catch(() => {
        throw failure;
      });
    }
    dispatch(setPlatformList(list));
    return listAnswer(list);
  };

type Balance = Platform["balance"] | undefined;

export const listedPlatform =
  (platformCode: string): AppThunk<Platform | undefined> =>
  (_dispatch, getState) =>
    getState().Dsf.platformList.find((platform) => platform.platformCode === platformCode);

/** For each platform: an older answer never replaces the balance of a newer one. */
const turns = new Map<string, ReturnType<typeof inOrder>>();

/** The platform's own answer, which may be a refusal. */
export const askPlatformBalance =
  (platformCode: string, ask = ApigetBalance): AppThunk<Promise<Answer<number | string>>> =>
  async (dispatch) => {
    const login = currentLogin();
    const takeTurn = turns.get(platformCode) ?? inOrder();
    turns.set(platformCode, takeTurn);
    const counts = takeTurn();
    const answer = await ask({ platformCode });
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
  (platformCode: string, ask = ApigetBalance): AppThunk<Promise<Balance>> =>
  async (dispatch) => {
    if (isGuest() || isTrial()) return "";
    const answer = await dispatch(askPlatformBalance(platformCode, ask));
    return isSuccess(answer) ? answer.data : dispatch(listedPlatform(platformCode))?.balance;
  };

/** For each platform, the question that was asked last. */
const latest = new Map<string, object>();

/**
 * The same for whoever shows it: the platform counts as `loading` until the answer is there. One to an
 * earlier question may be from before a transfer.
 */
export const refreshPlatformBalance =
  (platformCode: string, ask = ApigetBalance): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (isGuest() || isTrial()) return;
    const question = {};
    latest.set(platformCode, question);
    dispatch(updatePlatform({ platformCode, loading: true }));
    // Without an answer the balance already listed stands.
    await dispatch(getPlatformBalance(platformCode, ask)).catch(() => undefined);
    if (latest.get(platformCode) === question) {
      dispatch(updatePlatform({ platformCode, loading: false }));
    }
  };

/** Forgets what the last member had on the platforms. */
export const clearPlatformListBalance = (): AppThunk => (dispatch, getState) => {
  const { platformList } = getState().Dsf;
  if (platformList.length === 0) return;
  dispatch(setPlatformList(platformList.map((platform) => ({ ...platform, balance: null }))));
};
