import { useState } from "react";
import { delay } from "@/common/logic/timing";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { useIsMounted } from "@/common/ui/useIsMounted";
import { usePage } from "@/common/ui/usePage";
import { usePoll } from "@/common/ui/usePoll";
import { useAppReturn } from "@/common/ui/useReturn";
import { refreshBalance } from "@/domain/money/sendMoney";
import { walletByPayTypeCode } from "@/domain/money/walletRules";
import { ApionlineByPayChannel, type PayChannel } from "@/net/catalogue";
import { dataOf } from "@/net/reply";
import { openURLasync } from "@/shell/links";
import { useBalance } from "@/shell/member";
import { isFixed, presetsOf } from "../amount";
import { orderOwnWallet } from "../orders";

/** The wallet needs so long to book a transfer. */
const bookingTime = 3000;
const balanceEvery = 1000;

/** Asking for a wallet's balance takes an amount too, and it has to be one that could be paid. */
const anyAmount = (channel: PayChannel) =>
  (isFixed(channel) && presetsOf(channel, [])[0]) || (channel.payAmountMin ?? 0);

/** A wallet that the platform keeps: what it holds, and moving that into the balance. */
export function useOwnWallet(channel: PayChannel | undefined) {
  const isMounted = useIsMounted();
  const balance = useBalance();
  const wallet = usePage({
    question: channel,
    enabled: channel !== undefined,
    load: async (asked) =>
      asked &&
      dataOf(
        await ApionlineByPayChannel({
          amount: anyAmount(asked),
          payChannelId: asked.payChannelId,
          payExtraParamVo: { neipay_reqAction: "view" },
        }),
      ),
  });

  // Members fill the wallet in its own app.
  useAppReturn(wallet.reload);

  // After a transfer the balance is followed until it changes.
  const [before, setBefore] = useState<{ balance: typeof balance }>();
  const isAwaited = before !== undefined && before.balance === balance;
  usePoll(refreshBalance, isAwaited ? balanceEvery : 0);

  // Closed until everything that a transfer brings about has ended.
  const [transfer, isMoving] = useBusyPress(
    async (channel: PayChannel, amount: string, password?: string) => {
      const order = await orderOwnWallet(channel, amount, password);
      if (!isMounted()) return;
      if (!order) {
        // Without an answer the money may have moved: what is left there tells.
        wallet.reload();
        return;
      }
      if (walletByPayTypeCode(channel.payTypeCode)?.isNeiPayJump) openURLasync(order.codeUrl);
      await delay(bookingTime);
      if (!isMounted()) return;
      await wallet.reload();
      if (!isMounted()) return;
      refreshBalance();
      setBefore({ balance });
    },
  );

  return {
    held: wallet.data,
    isAsking: wallet.isFetching,
    refresh: wallet.reload,
    isMoving,
    transfer,
  };
}
