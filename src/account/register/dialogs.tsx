/*
 * Shows the registration's questions as overlay boxes and translates the answers into what
 * RegisterPopups promises. The three exports go through ask, which settles with the button that
 * was pressed.
 */
import { askOverlay } from "@/common/overlay/ask";
import { ConfirmBox } from "@/common/overlay/Confirm";
import { PopView } from "@/common/overlay/PopView";
import { configValue } from "@/store/config/read";
import type { RegisterPopups } from "./registerForm";

/**
 * Leaving out cancelText gives a box without a cancel handler, which suits a message that only
 * needs to be read.
 */
interface Question {
  title: string;
  text: string;
  confirmText: string;
  cancelText?: string;
}

/** True for the confirm button, false for the other one, nothing when the box was taken away. */
const ask = (question: Question) =>
  askOverlay<boolean>((answer) => (
    <PopView>
      <ConfirmBox
        {...question}
        onConfirm={() => answer(true)}
        onCancel={question.cancelText === undefined ? undefined : () => answer(false)}
      />
    </PopView>
  ));

export const askConsent: RegisterPopups["askConsent"] = async () => {
  const site = configValue("site_config").name || "平台";
  const accepts = await ask({
    title: "提示",
    text: `是否同意《${site}》服务条款并继续注册？`,
    confirmText: "同意并注册",
    cancelText: "取消",
  });
  return accepts === true;
};

/**
 * filter(Boolean) drops empty reasons, so the text doesn't end in a bare line break.
 */
export const askRetry: RegisterPopups["askRetry"] = async (reasons) => {
  const again = await ask({
    title: "提示",
    text: ["页面初始化异常，是否重试?", reasons].filter(Boolean).join("\n"),
    confirmText: "重试",
    cancelText: "取消",
  });
  // The undefined test has to come first: without it a box that was taken away would count as
  // "leave".
  return again === undefined ? undefined : again ? "retry" : "leave";
};

export const tellRegistered: RegisterPopups["tellRegistered"] = (message) =>
  ask({ title: message, text: "注册成功，即将自动登录", confirmText: "好的" });
