/** What a captcha page tells the app: the member has passed it, closed it, or it could not start. */
export interface CaptchaMessage {
  type: "onVerify" | "onClose" | "onError";
  params?: { validate?: unknown; description?: string };
}

export const MESSAGE_SOURCE = "ZHuaiKuai";

const types: unknown[] = ["onVerify", "onClose", "onError"] satisfies CaptchaMessage["type"][];

/** The message in a text from the page; nothing when the text is something else. */
export function readMessage(text: string): CaptchaMessage | undefined {
  let message: (CaptchaMessage & { source?: unknown }) | null;
  try {
    message = JSON.parse(text);
  } catch {
    return undefined;
  }
  return message?.source === MESSAGE_SOURCE && types.includes(message.type) ? message : undefined;
}
