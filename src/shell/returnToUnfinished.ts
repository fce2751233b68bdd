import { store } from "@/store";
import { configValue } from "@/store/config/read";
import { isGuest } from "@/store/member";
import { closeAbove, navigationRef } from "./navigation";
import type { RouteName } from "./routes";

/** Where money is under way that would be lost with the page. */
const unfinished: ReadonlySet<string> = new Set<RouteName>([
  // Members pay in another app, and then say so here: otherwise their money belongs to no order.
  "PayBankConfirm",
  "PayQrcode",
  "PayVcWay",
  // The payment service's page can't be opened again as it was left.
  "PayOnlineWayForm",
  // A late voucher costs the buyer the order.
  "PendPayment",
  // A game: its round goes on.
  "Webview",
]);

const isUnfinished = (name: string): boolean =>
  unfinished.has(name) ||
  // The wallet with tiles has all of that on itself; the other one only leads there.
  (name === "Wallet" && configValue("app_config").template.wallet === "default2");

/** What opens where a login has ended, and the talk with customer service about it. */
const above: ReadonlySet<string> = new Set<RouteName>([
  "Login",
  "Register",
  "Maintenance",
  "WebviewCs",
]);

/**
 * For whoever comes back: uncovers the payment or game that the end of their login has interrupted, as
 * they left it, and tells whether there was one. No other member sees it; a guest is led to the login
 * from there.
 */
export function returnToUnfinished(): boolean {
  const { userInfo, lastAccount } = store.getState().User;
  const { memberAccount } = userInfo;
  const isBack = isGuest() || (memberAccount !== undefined && memberAccount === lastAccount);
  const below = navigationRef.getRootState()?.routes.findLast(({ name }) => !above.has(name));
  if (!isBack || !below || !isUnfinished(below.name)) return false;
  closeAbove(below.key);
  return true;
}
