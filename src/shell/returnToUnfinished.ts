import { store } from "@/store";
import { configValue } from "@/store/config/read";
import { isGuest } from "@/store/member";
import { closeAbove, navigationRef } from "./navigation";
import type { RouteName } from "./routes";

/**
 * Where members pay in another app, and then say so. Elsewhere they would find neither the account nor
 * the button again, and their money would belong to no order.
 */
const payments: ReadonlySet<string> = new Set<RouteName>([
  "PayBankConfirm",
  "PayQrcode",
  "PayVcWay",
  // The payment service's page can't be opened again as it was left.
  "PayOnlineWayForm",
  // A late voucher costs the buyer the order.
  "PendPayment",
  // Nobody pays there, but a game's round goes on, with money in it.
  "Webview",
]);

const isPayment = (name: string): boolean =>
  payments.has(name) ||
  // The wallet with tiles has all of that on itself; the other one only leads there.
  (name === "Wallet" && configValue("app_config").template.wallet === "default2");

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
  if (!isBack || !below || !isPayment(below.name)) return false;
  closeAbove(below.key);
  return true;
}
