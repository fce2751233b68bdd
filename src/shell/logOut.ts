import { once } from "@/common/logic/timing";
import { withMask } from "@/common/overlay/RT";
import { dispatch } from "@/store";
import { logout } from "@/store/user/operations";

/** Logs the member out behind a spinner. When it fails, the member stays logged in. */
export const logOut = once(async (): Promise<void> => {
  // Where it fails, the client has said why.
  await withMask("登出中", () => dispatch(logout())).catch(() => undefined);
});
