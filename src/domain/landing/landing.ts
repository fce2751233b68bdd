import { isOn } from "@/common/logic/isOn";
import type { UserInfo } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { NavigationUtil } from "@/shell/navigation";
import { returnToUnfinished } from "@/shell/returnToUnfinished";
import { shownTabs } from "@/shell/tabs";
import { dispatch, store } from "@/store";
import { getAppConfig } from "@/store/app/operations";
import { setImPopShow } from "@/store/app/state";
import { configValue } from "@/store/config/read";
import { isGuest, isKnown, isTrial } from "@/store/member";
import {
  getImUnreadMessageTimer,
  getNoReadMsgCount,
  getUserBalance,
  getUserInfo,
  getUserPermission,
  jpushBind,
} from "@/store/user/operations";
import { setSkipAutoLogin } from "@/store/user/state";
import { landingPlace } from "./place";

/** What landing needs from the rooms above. */
export interface LandingParts {
  /** Opens the notices that are due at this moment. */
  showNotices(occasion: "onLogin"): void;
}

let parts: LandingParts = { showNotices: () => undefined };

/** Called once at start. */
export const connectLanding = (given: LandingParts): void => {
  parts = given;
};

export type Entry = "login" | "register" | "trial";

const warn = (failure: unknown) => console.warn("After a login:", failure);

async function loadMember(): Promise<UserInfo | undefined> {
  try {
    const answer = await dispatch(getUserInfo());
    if (!isSuccess(answer)) throw answer;
    return answer.data ?? {};
  } catch (failure) {
    warn(failure);
    return undefined;
  }
}

/**
 * Loads the member again where that failed at the login or at the start. For whenever the home gets
 * the focus.
 */
export async function loadMissingMember(): Promise<void> {
  if (isKnown()) return;
  if (await loadMember()) dispatch(jpushBind());
}

/**
 * The end of every login, registration and trial login: loads who it is and opens the home. The
 * platform has accepted the member, so whatever fails here, the home opens. `greet` is waited for
 * in between.
 */
export async function enterHome(entry: Entry, greet?: () => Promise<unknown>): Promise<void> {
  dispatch(getUserBalance()).catch(warn);
  // The account that the phone remembers is another one: the next start must not log it in.
  if (entry !== "login") dispatch(setSkipAutoLogin(true));
  // The home does without it.
  if (entry !== "trial") dispatch(getUserPermission()).catch(warn);
  const member = await loadMember();
  if (entry !== "trial") {
    dispatch(jpushBind());
    dispatch(getAppConfig()).catch(warn);
    // The login itself has started this one.
    if (entry === "register") dispatch(getNoReadMsgCount()).catch(warn);
    dispatch(getImUnreadMessageTimer());
  }
  await greet?.();
  if (entry !== "trial") parts.showNotices("onLogin");
  land(member, entry);
}

function land(member: UserInfo | undefined, entry: Entry): void {
  // Whose login has ended again by now may be another one than who was paying or playing.
  if (entry === "login" && !isGuest() && returnToUnfinished()) return;
  const { tab, chatPanel } = landingPlace({
    tabs: shownTabs(),
    chatMode: configValue("app_im_show_mode").mode,
    isOpenIm: store.getState().App.serviceConfig.is_open_im,
    mayChat: member !== undefined && !isTrial({ token: "", userInfo: member }),
    opensChat: entry === "register" && isOn(configValue("common_config").registerAutoOpenIm),
  });
  NavigationUtil.navigate<string>(tab ?? "Home");
  if (chatPanel) dispatch(setImPopShow(true));
}
