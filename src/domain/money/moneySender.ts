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
    // From now on: members may leave the screen and send the same from a new one.
    doubt.unanswered();
    const reply = await send().catch(() => undefined);
    // A server in between may answer with a page of its own, which tells nothing.
    const isAnswered = reply?.code != null;
    const isBooked = hasCode(reply, 12200);
    if (isBooked) doubt.booked();
    else if (isAnswered) doubt.refused();
    if (sentUnder === login()) {
      if (!isAnswered) toast(noAnswer, 5000);
      if (isBooked || !isAnswered) refreshBalance();
    }
    return isAnswered ? reply : undefined;
  };
