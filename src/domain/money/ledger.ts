import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { hasCode } from "@/common/logic/reply";
import { waitAtMost } from "@/common/logic/timing";

/**
 * One sending of an order that may have been booked without the member knowing. It stands for the
 * order's content, or for what it is about.
 */
export interface Try {
  /** Tells by whom and what, without saying it. */
  digest: string;
  /** When it left, by the phone's clock and by the server's: either may be set anew, or wrong. */
  at: number;
  serverAt?: number;
}

type AnyReply = { code?: unknown } | null | undefined;

/**
 * - "booked", "refused": the server has said so;
 * - "unanswered": it may have been booked;
 * - "held": it has not been sent.
 */
export type Sent<Reply> =
  | { end: "booked"; reply: NonNullable<Reply> }
  | { end: "refused"; reply: NonNullable<Reply> }
  | { end: "unanswered"; reply?: undefined }
  | { end: "held"; reply?: undefined };

export interface Order {
  /**
   * Whether it may go out. Asked on the press, before anything else is; the member is asked in turn
   * when the very same order is open, or one about the same.
   */
  mayLeave: () => Promise<boolean>;
  /** Writes the order down, sends it, and settles it by its answer. Never rejects. */
  send: <Reply extends AnyReply>(request: () => Promise<Reply>) => Promise<Sent<Reply>>;
}

export interface LedgerParts {
  /** Who is logged in: the same after logging in again. Rejects when nobody tells. */
  member: () => Promise<string>;
  login: () => number;
  serverNow: () => number;
  /** What the phone has kept. It may reject, and either may hang. */
  load: () => Promise<readonly Try[]>;
  save: (tries: readonly Try[]) => Promise<unknown>;
}

export interface Ledger {
  /**
   * An order that the member has just pressed for. `content` tells it from others; `sendAgain` asks
   * whether to send it though it may have been booked already. Where orders also name what they are
   * `about`, the next one about the same asks, too, whatever it is.
   */
  order: (content: unknown, sendAgain: () => Promise<boolean>, about?: string) => Order;
  /** Settles once the phone's store has told of the run before. */
  isRead: Promise<void>;
}

const day = 24 * 60 * 60 * 1000;
/** No order waits longer for the phone's store: once for reading it, once for writing. */
const patience = 500;

const digestOf = (content: unknown): string => {
  // The same number comes as text from a field and as number from the server.
  const text = JSON.stringify(content, (_, value) =>
    typeof value === "number" ? String(value) : value,
  );
  return bytesToHex(sha256(utf8ToBytes(text)));
};

/**
 * The orders that may have been booked without the member knowing. Each is written down before it
 * leaves, and stays until its answer has come: "refused" settles that order alone, "booked" also the
 * tries before it that the member was asked about. It outlives the app, for a day.
 */
export function createLedger({ member, login, serverNow, load, save }: LedgerParts): Ledger {
  /** In the order in which they left. */
  let tries: readonly Try[] = [];
  /** In this run of the app: whoever pressed before they were told of it didn't know. */
  const booked: Try[] = [];
  /** When those of this run left, by a clock that nobody sets. */
  const leftAt = new WeakMap<Try, number>();
  const isRecent = (one: Try) => {
    const left = leftAt.get(one);
    if (left !== undefined) return performance.now() - left < day;
    const { at, serverAt = at } = one;
    return Math.min(Math.abs(Date.now() - at), Math.abs(serverNow() - serverAt)) < day;
  };

  const isRead = load()
    .then((kept) => {
      tries = [...kept, ...tries];
    })
    .catch(() => undefined);
  let firstRead: Promise<unknown> | undefined;

  const write = (now: readonly Try[]) => {
    tries = now.filter(isRecent);
    // What has not been read yet would be lost.
    return isRead.then(() => save(tries)).catch(() => undefined);
  };

  return {
    isRead,
    order(content, sendAgain, about) {
      const pressedUnder = login();
      const isTheirs = () => login() === pressedUnder;
      const knownBookings = booked.length;
      const askedAbout = new Set<Try>();
      let digests: readonly string[] = [];

      const sameOpen = () =>
        [...tries, ...booked.slice(knownBookings)].filter(
          (one) => isRecent(one) && !askedAbout.has(one) && digests.includes(one.digest),
        );

      const mayLeave = async (): Promise<boolean> => {
        if (digests.length === 0) {
          firstRead ??= waitAtMost(patience, isRead);
          try {
            const [account] = await Promise.all([member(), firstRead]);
            const named = about === undefined ? [content] : [content, about];
            digests = named.map((one) => digestOf([account, one]));
          } catch {
            return false;
          }
        }
        for (let open = sameOpen(); open.length > 0 && isTheirs(); open = sameOpen()) {
          if (!(await sendAgain())) return false;
          for (const one of open) askedAbout.add(one);
        }
        return isTheirs();
      };

      return {
        mayLeave,
        async send(request) {
          // The same may have left while this one was being confirmed. No wait lies between the last
          // look and writing down.
          do {
            if (!(await mayLeave())) return { end: "held" };
          } while (sameOpen().length > 0);
          const own = digests.map(
            (digest): Try => ({ digest, at: Date.now(), serverAt: serverNow() }),
          );
          for (const one of own) leftAt.set(one, performance.now());
          const settle = (...ended: readonly Try[]) => {
            write(tries.filter((one) => !ended.includes(one)));
          };
          await waitAtMost(patience, write([...tries, ...own]));
          if (!isTheirs()) {
            settle(...own);
            return { end: "held" };
          }

          const reply = await request().catch(() => undefined);
          // A server in between may answer with a page of its own, which tells nothing.
          if (reply?.code == null) return { end: "unanswered" };
          if (!hasCode(reply, 12200)) {
            settle(...own);
            return { end: "refused", reply };
          }
          // Who has gone meanwhile is not told, and therefore asked when they send the same again.
          if (isTheirs()) {
            booked.push(...own);
            settle(...own, ...askedAbout);
          }
          return { end: "booked", reply };
        },
      };
    },
  };
}
