import type { Middleware } from "@reduxjs/toolkit";
import { ROVirivir } from "@/common/overlay/stack";
import { startLogin } from "@/net/login";
import { storage } from "@/platform/storage";
import { clearUser, closeUserNoMessage, setSkipAutoLogin, type UserState } from "./user/state";

const save = (key: string, data: unknown) => {
  // A full or locked store must not stop the member: the state holds the value either way.
  storage.save({ key, data }).catch(() => undefined);
};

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
      save("TOKEN", "");
    } else if (setSkipAutoLogin.match(action)) {
      save("SKIPAUTOLOGIN", action.payload);
    } else if (closeUserNoMessage.match(action) && popup !== null) {
      ROVirivir.hide(popup);
    }
    return result;
  };
