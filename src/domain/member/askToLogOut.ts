import { askConfirm } from "@/common/overlay/Confirm";
import { logOut } from "@/shell/logOut";

/** Asks first. Tells whether the member has been logged out. */
export async function askToLogOut(): Promise<boolean> {
  const isMeant = await askConfirm({
    title: "提示",
    text: "即将退出登录",
    confirmText: "确定",
    cancelText: "取消",
  });
  return isMeant === true && (await logOut("退出登录中")) === true;
}
