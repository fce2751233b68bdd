import type { PayChannel } from "@/net/catalogue";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { ButtonPlace } from "../deposit/forms/FormBody";
import { openExchangePage } from "./orderExchange";

/** A channel whose own page asks for everything. */
export const ExchangeButton = ({ channel }: { channel: PayChannel }) => (
  <ButtonPlace>
    <LoadingButton
      title="去充值"
      // The client has told what went wrong.
      onClick={() => openExchangePage(channel.payChannelId).catch(() => undefined)}
    />
  </ButtonPlace>
);
