import { RT, withMask } from "@/common/overlay/RT";
import { isSuccess } from "@/net/reply";
import type { Answer } from "@/net/types";
import { isGuest } from "@/store/member";
import type { MoneyOrder } from "./moneySender";
import { openMoneyOrder } from "./sendMoney";

/** A fault, in words for the member; false where they turned back themselves. */
type Hurdle = string | false | undefined;

/** What a member sends with the trade password. */
export interface TradeForm<Data, Args extends unknown[] = []> {
  check?: (...args: Args) => Hurdle | Promise<Hurdle>;
  /** What moves money names its order, as for `sendMoney`. */
  order?: (...args: Args) => MoneyOrder;
  /** Asks whether there is a trade password, where that isn't known yet. */
  hasPassword?: () => Promise<boolean>;
  /** The client has told of a refusal, and of a network that failed. */
  send: (tradePassword: string, ...args: Args) => Promise<Answer<Data> | undefined>;
  done: (data: Data | undefined, ...args: Args) => unknown;
  /** Loads anew what the form goes by, as another phone may have changed it. */
  refused?: () => unknown;
}

interface TradePhone {
  askPassword: () => Promise<string | undefined>;
  showBusy: (isBusy: boolean) => void;
}

/**
 * The way from the press to the message. Whether to send the same once more is asked first: by the
 * time of the sixth digit, members have made up their mind.
 */
export async function sendTradeForm<Data, Args extends unknown[]>(
  { check, order, hasPassword, send, done, refused }: TradeForm<Data, Args>,
  { askPassword, showBusy }: TradePhone,
  ...args: Args
): Promise<void> {
  const hurdle = await check?.(...args);
  if (hurdle) RT.toast(hurdle);
  if (hurdle !== undefined) return;
  const open = order && openMoneyOrder(order(...args));
  if (open && !(await open.mayLeave())) return;
  if (hasPassword && !(await hasPassword())) return;
  const tradePassword = await askPassword();
  if (tradePassword === undefined) return;
  showBusy(true);
  // Whoever could leave now would hear of it elsewhere, or never, and send it again.
  const request = () => withMask("提交中", () => send(tradePassword, ...args));
  const answer = await (open ? open.send(request) : request().catch(() => undefined));
  showBusy(false);
  if (isSuccess(answer)) await done(answer.data, ...args);
  else if (answer && !isGuest()) refused?.();
}
