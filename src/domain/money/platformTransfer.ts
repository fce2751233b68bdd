import { ApitransferIn, ApitransferOut } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { dispatch } from "@/store";
import { refreshPlatformBalance } from "@/store/dsf/operations";
import { sendMoney } from "./sendMoney";

const requests = { transIn: ApitransferIn, transOut: ApitransferOut };

/**
 * Moves money from the central wallet to an outside platform, or back. Both balances are asked for
 * when it has moved, and when no answer tells whether it has: see `sendMoney`.
 */
export async function transferPlatform(
  direction: keyof typeof requests,
  platformCode: string,
  amount: number | string,
) {
  const reply = await sendMoney([direction, platformCode, amount], () =>
    requests[direction]({ platformCode, amount }),
  );
  if (!reply || isSuccess(reply)) dispatch(refreshPlatformBalance(platformCode));
  return reply;
}
