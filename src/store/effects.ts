import type { Middleware } from "@reduxjs/toolkit";
import { ROVirivir } from "@/common/overlay/stack";
import { startLogin } from "@/net/login";
import { keep } from "./keep";
import { clearUser, closeUserNoMessage, setSkipAutoLogin, type UserState } from "./user/state";

/**
 * What some actions do outside the state. It stands here so that it happens whoever dispatches them.
 */
export const effects: Middleware<object, { User: UserState }> =
  ({ getState }) =>
  (next) =>
  (action) => {
    const popup = getState().User.messagePopElement;
    const result = next(action);
    if (clearUser.match(action)) {
      startLogin();
      keep("TOKEN", "");
    } else if (setSkipAutoLogin.match(action)) {
      keep("SKIPAUTOLOGIN", action.payload);
    } else if (closeUserNoMessage.match(action) && popup !== null) {
      ROVirivir.hide(popup);
    }
    return result;
  };
