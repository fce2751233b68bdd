import { store } from "@/store";
import { isGuest } from "@/store/member";
import { closeAbove, navigationRef } from "./navigation";
import type { RouteName } from "./routes";

/**
 * Where members pay in another app, and then say so. Elsewhere they would find neither the account nor
 * the button again, and their money would belong to no order.
 */
const payments: ReadonlySet<string> = new Set<RouteName>([
  "PayBankConfirm",
  "PayOnlineWay",
  "PayOnlineWayForm",
  "PayQrcode",
  "PayQrcodeFinshed",
  "PayVcWay",
  // A late voucher costs the buyer the order.
  "PendPayment",
  // One of its pages has all of that on itself.
  "Wallet",
]);

/** What opens where a login has ended, and the talk with customer service about a payment. */
const above: ReadonlySet<string> = new Set<RouteName>([
  "Login",
  "Register",
  "Maintenance",
  "WebviewCs",
]);

/**
 * For whoever comes back: uncovers the payment that the end of their login has interrupted, as they
 * left it, and tells whether there was one. No other member sees it; a guest is led to the login from
 * there.
 */
export function returnToPayment(): boolean {
  const { userInfo, lastAccount } = store.getState().User;
  const { memberAccount } = userInfo;
  const isBack = isGuest() || (memberAccount !== undefined && memberAccount === lastAccount);
  const below = navigationRef.getRootState()?.routes.findLast(({ name }) => !above.has(name));
  if (!isBack || !below || !payments.has(below.name)) return false;
  closeAbove(below.key);
  return true;
}
