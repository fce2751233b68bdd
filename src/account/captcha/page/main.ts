/*
 * Starts one of the two captchas inside the web page and reports its outcome to the app. Reports
 * are JSON texts posted over the web view's bridge, marked with the source that readMessage looks
 * for. Where the bridge is absent, a report does nothing.
 */
import { type CaptchaMessage, MESSAGE_SOURCE } from "../messages";
import { openService } from "./openService";
import { runCaptcha } from "./runCaptcha";

// This folder runs inside the captcha pages, not in the app: see `bundle.ts`.

const tellApp = (type: CaptchaMessage["type"], params?: CaptchaMessage["params"]): void =>
  (
    window as Window & { ReactNativeWebView?: { postMessage(text: string): void } }
  ).ReactNativeWebView?.postMessage(JSON.stringify({ source: MESSAGE_SOURCE, type, params }));

/** The platform's own captcha. */
export const startOwn = (platform: string): void =>
  runCaptcha({
    generateUrl: `${platform}/corvil/api/v2/captcha/gen`,
    checkUrl: `${platform}/corvil/api/v2/captcha/check`,
    holder: document.querySelector("#captcha-box") ?? document.body,
    // Whatever the check hands out goes on as it is; it must survive JSON.
    onPass: (validate) => tellApp("onVerify", { validate }),
    onClose: () => tellApp("onClose", {}),
  });

/** The outside captcha service. */
export const startHosted = (captchaId: string, address: string): void =>
  openService({
    captchaId,
    address,
    onPass: (validate) => tellApp("onVerify", { validate }),
    // JSON.stringify leaves out the undefined params, which the message type allows.
    onClose: () => tellApp("onClose"),
    onError: (description) => tellApp("onError", { description }),
  });
