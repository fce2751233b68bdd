import { RT } from "@/common/overlay/RT";
import type { OpenHostedCaptcha, OpenSelfHostedCaptcha } from "./types";

// The captcha pages are still to be built: until then nobody gets past this point.
const unavailable = async () => {
  RT.toast("验证码加载失败，请稍后再试");
  return undefined;
};

export const openSelfHostedCaptcha: OpenSelfHostedCaptcha = unavailable;
export const openHostedCaptcha: OpenHostedCaptcha = unavailable;
