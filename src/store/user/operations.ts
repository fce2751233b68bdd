import { isOn } from "@/common/logic/isOn";
import { ApicheckToken, ApiLogin, ApiLogout, type LoginParams } from "@/net/catalogue";
import { currentLogin } from "@/net/login";
import { hasCode, isSuccess } from "@/net/reply";
import type { Answer } from "@/net/types";
import { setPushAlias } from "@/platform/push";
import { storage } from "@/platform/storage";
import { setImLoadFinish } from "../app/state";
import { storeParts } from "../connect";
import { clearPlatformListBalance } from "../dsf/operations";
import type { AppThunk } from "../index";
import { keep } from "../keep";
import { loadRememberedAccount } from "./rememberedAccount";
import { clearUser, setSkipAutoLogin } from "./state";
import { clearNoReadMsgTimer, getNoReadMsgCount } from "./unread";

export * from "./memberData";
export * from "./unread";

/** The client keeps the token that the answer brings. */
export const login =
  (params: LoginParams): AppThunk<Promise<Answer>> =>
  async (dispatch) => {
    const answer = await ApiLogin(params);
    if (isSuccess(answer)) {
      dispatch(getNoReadMsgCount()).catch(() => undefined);
      dispatch(setSkipAutoLogin(false));
    }
    return answer;
  };

/** Whether the refusal of a login asks for a captcha next time; nothing when it does not speak of it. */
export const asksForCaptcha = (data: unknown): boolean | undefined =>
  typeof data === "object" && data !== null && "is_need_captcha" in data
    ? isOn(data.is_need_captcha)
    : undefined;

/** Ends everything that belongs to the member. */
export const clearAll = (): AppThunk => (dispatch) => {
  dispatch(clearUser());
  dispatch(clearPlatformListBalance());
  dispatch(clearNoReadMsgTimer());
  dispatch(setImLoadFinish(false));
};

/** Without a network the member stays logged in, and this rejects. */
export const logout = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const loggedOut = currentLogin();
  await ApiLogout();
  // Somebody has logged in while the answer was on its way: it is not about them.
  if (loggedOut !== currentLogin() && getState().User.token) return;
  dispatch(setSkipAutoLogin(true));
  dispatch(clearAll());
  // At once: where a login is required, the home opens it.
  storeParts().openHome();
  // Writes follow each other: after this one the phone has forgotten the token too.
  await keep("SKIPAUTOLOGIN", true);
};

/**
 * At start: when the saved login has expired, logs in again with the remembered account. Resolves
 * with the login's answer, or with nothing when there was no need or no way. Never rejects.
 *
 * The password may have been changed on another phone. A platform that counts wrong ones would lock
 * the account in the end: once it has refused this one, the member logs in by hand.
 */
export const autoLogin = (): AppThunk<Promise<Answer>> => async (dispatch) => {
  if (await storage.load<boolean>({ key: "SKIPAUTOLOGIN" }).catch(() => false)) return undefined;
  try {
    if (!hasCode(await ApicheckToken(), 401)) return undefined;
    const account = await loadRememberedAccount();
    if (!account?.password) return undefined;
    const answer = await ApiLogin({ ...account, self: true });
    if (!isSuccess(answer) && asksForCaptcha(answer?.data) !== undefined) {
      dispatch(setSkipAutoLogin(true));
    }
    return answer;
  } catch {
    return undefined;
  }
};

/** Lets the operator push messages to this member's phone. */
export const jpushBind = (): AppThunk => (_dispatch, getState) => {
  const { memberAccount } = getState().User.userInfo;
  if (memberAccount) setPushAlias(`id_${memberAccount}`, 222).catch(console.warn);
};
