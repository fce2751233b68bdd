import { hasCode } from "@/common/logic/reply";
import type { DoubtAbout } from "./doubts";

export interface SenderParts {
  doubtAbout: DoubtAbout;
  refreshBalance: () => void;
  login: () => number;
  toast: (message: string, duration?: number) => void;
}

const noAnswer = "没有收到答复，可能已经提交成功。请先核对余额和记录，不要重复提交";

type AnyReply = { code?: unknown } | undefined;

export const createMoneySender =
  ({ doubtAbout, refreshBalance, login, toast }: SenderParts) =>
  async <Reply extends AnyReply>(
    order: unknown,
    send: () => Promise<Reply>,
  ): Promise<Reply | undefined> => {
    const sentUnder = login();
    const doubt = doubtAbout(order);
    if (!(await doubt.maySend()) || sentUnder !== login()) return undefined;
    try {
      const reply = await send();
      if (hasCode(reply, 12200)) {
        doubt.booked();
        if (sentUnder === login()) refreshBalance();
      }
      return reply;
    } catch {
      doubt.unanswered();
      if (sentUnder === login()) {
        toast(noAnswer, 5000);
        refreshBalance();
      }
      return undefined;
    }
  };
