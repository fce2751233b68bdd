import { type Amount, plainNumber } from "@/common/logic/decimal";
import type { Ledger, Order } from "./ledger";

/**
 * What tells one order from another: the operation, whom or what it is for, and the amount. Neither
 * passwords nor remarks belong to it: with a corrected one it is no other order.
 */
export type MoneyOrder = readonly [operation: string, about: unknown, amount?: Amount];

type AnyReply = { code?: unknown } | null | undefined;

/**
 * The reply. Undefined when none came, so that the money may have moved. Null when there is nothing to
 * tell: the order was held back, or whoever sent it has gone.
 */
export type Told<Reply> = NonNullable<Reply> | null | undefined;

export interface OpenMoneyOrder {
  /** On the press, before the trade password and any request: see `Order` of the ledger. */
  mayLeave: Order["mayLeave"];
  send: <Reply extends AnyReply>(request: () => Promise<Reply>) => Promise<Told<Reply>>;
}

export interface SenderParts {
  ledger: Ledger;
  /** Whether the member wants to send the same once more, though it may have been booked. */
  sendAgain: () => Promise<boolean>;
  refreshBalance: () => void;
  login: () => number;
  toast: (message: string, duration?: number) => void;
}

const noAnswer = "网络异常，结果未知，可能已经提交成功。请先核对余额和记录，不要重复提交";

/** An order for money, from the press on. */
export const createMoneyOrders =
  ({ ledger, sendAgain, refreshBalance, login, toast }: SenderParts) =>
  ([operation, about, amount]: MoneyOrder): OpenMoneyOrder => {
    const pressedUnder = login();
    // "0100" and "100.00" are 100.
    const content = [operation, about, amount === undefined ? null : plainNumber(amount)];
    const order = ledger.order(content, sendAgain);
    return {
      mayLeave: order.mayLeave,
      async send(request) {
        const { end, reply } = await order.send(request);
        if (end === "held") return null;
        if (end === "refused") {
          // Perhaps for money that has gone by another phone.
          refreshBalance();
          return reply;
        }
        // Whoever has logged in meanwhile hears nothing of it.
        if (pressedUnder !== login()) return null;
        if (end === "unanswered") toast(noAnswer, 5000);
        refreshBalance();
        return reply;
      },
    };
  };
