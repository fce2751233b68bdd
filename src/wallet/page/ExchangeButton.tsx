import { useBusyPress } from "@/common/ui/useBusyPress";
import type { PayChannel } from "@/net/catalogue";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { ButtonPlace } from "../deposit/forms/FormBody";
import { openExchangePage } from "./orderExchange";

/** A channel whose own page asks for everything. */
export function ExchangeButton({ channel }: { channel: PayChannel }) {
  const [open, isOpening] = useBusyPress(() =>
    // The client has told what went wrong.
    openExchangePage(channel.payChannelId).catch(() => undefined),
  );
  return (
    <ButtonPlace>
      <LoadingButton title="去充值" loading={isOpening} onClick={open} />
    </ButtonPlace>
  );
}
