import { cutDecimals, Subtr } from "@/common/logic/decimal";
import { RT } from "@/common/overlay/RT";
import {
  ApirefreshPlatformBalance,
  ApitransferIn,
  ApitransferOut,
  type Num,
} from "@/net/catalogue";
import { currentLogin } from "@/net/login";
import { isSuccess } from "@/net/reply";
import type { Answer } from "@/net/types";
import { type AppThunk, dispatch } from "@/store";
import { askPlatformBalance, listedPlatform, refreshPlatformBalance } from "@/store/dsf/operations";
import { updatePlatform } from "@/store/dsf/state";
import { isGuest, isTrial } from "@/store/member";
import { getUserBalance, knowMember } from "@/store/user/operations";
import { openMoneyOrder } from "./sendMoney";

const requests = { transIn: ApitransferIn, transOut: ApitransferOut };

/**
 * Moves money from the central wallet to an outside platform, or back. Both balances are asked for
 * whatever came of it. Unlike `sendMoney`, it leaves the app uncovered: a game may go on meanwhile.
 */
export async function transferPlatform(
  direction: keyof typeof requests,
  platformCode: string,
  amount: Num,
) {
  const reply = await openMoneyOrder([direction, platformCode, amount]).send(() =>
    requests[direction]({ platformCode, amount }),
  );
  if (reply !== null) dispatch(refreshPlatformBalance(platformCode, ApirefreshPlatformBalance));
  return reply;
}

/**
 * Moves the whole units of the member's balance on a platform to the central wallet. Rejects when
 * nothing has moved, or when no answer tells whether it has.
 */
export const PlatformTransinWallet =
  (platformCode: string): AppThunk<Promise<Answer>> =>
  async (dispatch) => {
    const login = currentLogin();
    let balance: Num | undefined;
    await dispatch(knowMember());
    if (!isGuest() && !isTrial()) {
      const asked = await dispatch(askPlatformBalance(platformCode));
      // Nor does anybody's money move because the member before them pressed a button.
      if (!isSuccess(asked) || login !== currentLogin()) throw asked;
      balance = asked.data;
    }

    const amount = Number(cutDecimals(balance, 0));
    if (amount < 1) {
      const msg = `${dispatch(listedPlatform(platformCode))?.platformName ?? ""}余额不足`;
      RT.toast(msg);
      throw { msg };
    }
    const answer = await openMoneyOrder(["transOut", platformCode, amount]).send(() =>
      ApitransferOut({ platformCode, amount }),
    );
    if (answer === undefined) {
      dispatch(refreshPlatformBalance(platformCode, ApirefreshPlatformBalance));
    }
    if (!isSuccess(answer)) throw answer;
    dispatch(updatePlatform({ platformCode, balance: Number(Subtr(balance, amount)) }));
    // The transfer stands, whether or not the new balance can be read now.
    await dispatch(getUserBalance()).catch(() => undefined);
    return answer;
  };
