import { askConfirm } from "@/common/overlay/Confirm";
import { ROVirivir } from "@/common/overlay/stack";
import { configValue } from "@/store/config/read";
import { forgetBelow, isInFront, NavigationUtil } from "./navigation";

/**
 * Whether a talk with customer service is in front, the page on which a payment service takes the
 * money, or a game, whose round goes on. None of them needs the login, and all would be lost under
 * another screen.
 */
export const isAtOutsidePage = (): boolean =>
  (["WebviewCs", "PayOnlineWayForm", "Webview"] as const).some(isInFront);

/** What a guest may go on with. All else has shown what belongs to the member. */
const staysOpen = () =>
  isAtOutsidePage() || isInFront("LotteryPurchase") || isInFront("LotteryCredit");

/**
 * Says that the platform has ended the member's login, and leads to a new one. It stands alone on
 * the screen: whatever was open belonged to the login that has ended.
 */
export async function showLoginAlert(): Promise<void> {
  ROVirivir.hideAll();
  const logsIn = await askConfirm({
    title: "提示",
    text: configValue("off_line_config")?.error_text ?? "",
    confirmText: "立即登录",
    cancelText: "取消",
  });
  if (logsIn) NavigationUtil.goPage("Login", { goHome: true });
  else if (logsIn === false && staysOpen()) forgetBelow();
  else if (logsIn === false) NavigationUtil.navigate("IndexPage");
}
