import { store } from "@/store";
import { configValue } from "@/store/config/read";
import { isGuest } from "@/store/member";
import { closeAbove, navigationRef } from "./navigation";
import type { RouteName } from "./routes";

/** What is gone on with after a login. With all but the last, money would be lost. */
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
  // Who wants to apply for an activity logs in first.
  "ActivitiesDetail",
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
 * For whoever comes back: uncovers what a login, or its end, has interrupted, as they left it, and tells
 * whether there was any. No other member than the one before sees it; a guest is led to the login from
 * there.
 */
export function returnToUnfinished(): boolean {
  const { userInfo, lastAccount } = store.getState().User;
  const { memberAccount } = userInfo;
  const isBack =
    isGuest() ||
    (memberAccount !== undefined && (lastAccount === undefined || lastAccount === memberAccount));
  const below = navigationRef.getRootState()?.routes.findLast(({ name }) => !above.has(name));
  if (!isBack || !below || !isUnfinished(below.name)) return false;
  closeAbove(below.key);
  return true;
}
