import { Confirmalert } from "@/common/overlay/Confirm";
import { type OverlayKey, ROVirivir } from "@/common/overlay/stack";
import { configValue } from "@/store/config/read";
import { NavigationUtil } from "./navigation";

let alert: OverlayKey | undefined;

/** Says that the platform has ended the member's login, and leads to a new one. */
export const ToLoginAlert = {
  /** Alone on the screen: whatever was open belonged to the login that has ended. */
  show(): void {
    ROVirivir.hideAll();
    alert = Confirmalert.show({
      title: "提示",
      text: configValue("off_line_config")?.error_text ?? "",
      confirmText: "立即登录",
      cancelText: "取消",
      onCancel: ToLoginAlert.hide,
      onConfirm: () => {
        ToLoginAlert.hide();
        NavigationUtil.goPage("Login", { goHome: true });
      },
    });
  },
  hide(): void {
    if (alert !== undefined) Confirmalert.hide(alert);
    alert = undefined;
  },
};
