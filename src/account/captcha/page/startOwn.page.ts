import { runCaptcha } from "./runCaptcha";
import { tellApp } from "./tellApp";

/** The platform's own captcha. */
export const startOwn = (platform: string): void =>
  runCaptcha({
    generateUrl: `${platform}/corvil/api/v2/captcha/gen`,
    checkUrl: `${platform}/corvil/api/v2/captcha/check`,
    holder: document.querySelector("#captcha-box") ?? document.body,
    onPass: (validate) => tellApp("onVerify", { validate }),
    onClose: () => tellApp("onClose", {}),
  });
