/*
 * Puts an amount, the payer's fields and a button around the state of useOnlineDeposit. The hook's
 * `asks` steers which fields are shown, and the button hands over to its `open`; no order is
 * placed here.
 */
import type { PayType } from "@/domain/money/payTypes";
import type { PayChannel } from "@/net/catalogue";
import { LoadingButton } from "@/shell/ui/LoadingButton";
import { useTranslateText } from "@/store/config/read";
import type { Draft } from "../deposit/draft";
import { ButtonPlace } from "../deposit/forms/FormBody";
import { OnlineFields } from "../deposit/forms/fields";
import { OnlineAmount, useOnlineDeposit } from "../deposit/forms/online";
import { usePresets } from "../deposit/usePresets";

/** An online payment: the next screen places the order. */
export function InlineOnlineForm({
  payType,
  channel,
  form,
}: {
  payType: PayType;
  channel: PayChannel;
  form: Draft;
}) {
  // The channel goes in twice, as the channel and as its `info`: the list entry already serves for
  // the details, so nothing is fetched here.
  const payment = useOnlineDeposit({ payType, channel, info: channel, form });
  const presets = usePresets(payType);
  const { walletRechargeButton } = useTranslateText();
  return (
    <>
      <OnlineAmount payment={payment} presets={presets} showsRange />
      <OnlineFields {...form} asks={payment.asks} />
      <ButtonPlace>
        <LoadingButton
          testID="submit"
          title={walletRechargeButton.name}
          onClick={() => payment.open()}
        />
      </ButtonPlace>
    </>
  );
}
