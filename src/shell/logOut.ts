import { once } from "@/common/logic/timing";
import { withMask } from "@/common/overlay/RT";
import { dispatch } from "@/store";
import { logout } from "@/store/user/operations";

/**
 * Logs the member out behind a spinner, and tells whether it succeeded. When it fails, the member
 * stays logged in, and the client has said why.
 */
export const logOut = once(
  (tips?: string): Promise<boolean> =>
    withMask(tips ?? "登出中", () => dispatch(logout())).then(
      () => true,
      () => false,
    ),
);
