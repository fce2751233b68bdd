import { once } from "@/common/logic/timing";
import { RT } from "@/common/overlay/RT";
import { dispatch } from "@/store";
import { logout } from "@/store/user/operations";

/** Logs the member out behind a spinner. When it fails, the member stays logged in. */
export const logOut = once(async (): Promise<void> => {
  RT.showMaskLoading({ tips: "登出中" });
  try {
    await dispatch(logout());
  } catch {
    // The client has said why.
  } finally {
    RT.hideMaskLoading();
  }
});
