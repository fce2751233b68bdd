/*
 * Puts the registration's questions to the member through askConfirm and translates the answers
 * into what RegisterPopups promises.
 */
import { askConfirm } from "@/common/overlay/Confirm";
import { configValue } from "@/store/config/read";
import type { RegisterPopups } from "./registerForm";

export const askConsent: RegisterPopups["askConsent"] = async () => {
  const site = configValue("site_config").name || "平台";
  const accepts = await askConfirm({
    title: "提示",
    text: `是否同意《${site}》服务条款并继续注册？`,
    confirmText: "同意并注册",
    cancelText: "取消",
  });
  // Anything but a press on confirm, an undefined answer included, counts as a no.
  return accepts === true;
};

export const askRetry: RegisterPopups["askRetry"] = async (reasons) => {
  const again = await askConfirm({
    title: "提示",
    text: ["页面初始化异常，是否重试?", reasons].filter(Boolean).join("\n"),
    confirmText: "重试",
    cancelText: "取消",
  });
  // No answer stays undefined instead of becoming "leave", so the caller can tell it from a press
  // on cancel.
  return again === undefined ? undefined : again ? "retry" : "leave";
};

export const tellRegistered: RegisterPopups["tellRegistered"] = (message) =>
  askConfirm({ title: message, text: "注册成功，即将自动登录", confirmText: "好的" });
