import { tellApp as send } from "@/common/webpage/page/host";
import { type CaptchaMessage, MESSAGE_SOURCE } from "../messages";

export const tellApp = (type: CaptchaMessage["type"], params?: CaptchaMessage["params"]): void =>
  send(JSON.stringify({ source: MESSAGE_SOURCE, type, params }));
