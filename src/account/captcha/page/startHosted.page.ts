import { openService } from "./openService";
import { tellApp } from "./tellApp";

/** The outside captcha service. */
export const startHosted = (captchaId: string, address: string): void =>
  openService({
    captchaId,
    address,
    onPass: (validate) => tellApp("onVerify", { validate }),
    onClose: () => tellApp("onClose"),
    onError: (description) => tellApp("onError", { description }),
  });
