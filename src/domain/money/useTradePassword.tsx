import { useState } from "react";
import { Keyboard } from "react-native";
import { useAskPanel } from "@/common/overlay/useAskPanel";
import { useOnce } from "@/common/ui/useOnce";
import { TradePasswordKeypad } from "./TradePasswordKeypad";
import { sendTradeForm, type TradeForm } from "./tradeForm";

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
 * What moves money also names its `order`, and then goes the way of `sendMoney`. The password is kept
 * nowhere: `send` gets it, and a new try asks for it again.
 */
export function useTradePassword<Data, Args extends unknown[] = []>(
  form: TradeForm<Data, Args> & {
    /** As they are shown. Nobody confirms others: the keypad closes when they change. */
    terms?: unknown;
  },
) {
  const [isSending, setIsSending] = useState(false);
  const askPanel = useAskPanel(JSON.stringify(form.terms));

  const press = useOnce((...args: Args) => {
    Keyboard.dismiss();
    const askPassword = () =>
      askPanel<string>((answer) => (
        <TradePasswordKeypad onClickClose={answer} onSuccess={answer} />
      ));
    return sendTradeForm(form, { askPassword, showBusy: setIsSending }, ...args);
  });
  return { press, isSending };
}
