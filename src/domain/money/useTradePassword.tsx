import { useState } from "react";
import { Keyboard } from "react-native";
import { RT } from "@/common/overlay/RT";
import { useAskPanel } from "@/common/overlay/useAskPanel";
import { useOnce } from "@/common/ui/useOnce";
import { isSuccess } from "@/net/reply";
import type { Answer } from "@/net/types";
import { TradePasswordKeypad } from "./TradePasswordKeypad";

/** A fault, in words for the member; false where they turned back themselves. */
type Hurdle = string | false | undefined;

/**
 * A press that the member confirms with the trade password: check the form, ask for the six digits,
 * send, and then leave the screen or load it anew. A second press does nothing until all of that has
 * ended.
 *
 *     const { press, isSending } = useTradePassword({
 *       check: () => missingField(form),
 *       send: (tradePassword) => ApiBindCard({ ...form, tradePassword }),
 *       done: close,
 *     });
 *
 * What moves money is sent through `sendMoney`. The password is kept nowhere: `send` gets it, and a
 * new try asks for it again.
 */
export function useTradePassword<Data, Args extends unknown[] = []>({
  check,
  send,
  done,
}: {
  check?: (...args: Args) => Hurdle | Promise<Hurdle>;
  /** The client has told of a refusal, and of a network that failed. */
  send: (tradePassword: string, ...args: Args) => Promise<Answer<Data> | undefined>;
  done: (data: Data | undefined, ...args: Args) => unknown;
}) {
  const [isSending, setIsSending] = useState(false);
  const askPanel = useAskPanel();

  const press = useOnce(async (...args: Args) => {
    Keyboard.dismiss();
    const hurdle = await check?.(...args);
    if (hurdle) RT.toast(hurdle);
    if (hurdle !== undefined) return;
    const tradePassword = await askPanel<string>((answer) => (
      <TradePasswordKeypad onClickClose={answer} onSuccess={answer} />
    ));
    if (tradePassword === undefined) return;
    setIsSending(true);
    const answer = await send(tradePassword, ...args).catch(() => undefined);
    setIsSending(false);
    if (isSuccess(answer)) await done(answer.data, ...args);
  });
  return { press, isSending };
}
