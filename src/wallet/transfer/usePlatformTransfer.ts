import { useState } from "react";
import { cutDecimals } from "@/common/logic/decimal";
import { RT } from "@/common/overlay/RT";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { sendMoney } from "@/domain/money/sendMoney";
import { ApitransferIn, ApitransferOut } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { useBalance } from "@/shell/member";
import { dispatch } from "@/store";
import { PlatformTransinWallet, refreshPlatformBalance } from "@/store/dsf/operations";
import type { Platform } from "@/store/dsf/state";
import { getUserInfo } from "@/store/user/operations";

export type Direction = "transIn" | "transOut";

/** Money that goes to a platform, or comes back from it. */
export function usePlatformTransfer(platform: Platform | undefined, first: Direction) {
  const balance = useBalance();
  const [direction, setDirection] = useState(first);
  const [amount, setAmount] = useState("");
  const platformCode = platform?.platformCode ?? "";

  const [transfer, isTransferring] = useBusyPress(async () => {
    const order = { platformCode, amount };
    const ask = direction === "transIn" ? ApitransferIn : ApitransferOut;
    const answer = await sendMoney([direction, order], () => ask(order));
    if (isSuccess(answer)) {
      setAmount("0");
      RT.toast("转账成功");
      dispatch(getUserInfo()).catch(() => undefined);
    }
    // A refusal has moved nothing. Without an answer the balance tells.
    if (!answer || isSuccess(answer)) await dispatch(refreshPlatformBalance(platformCode));
  });

  const [recall, isRecalling] = useBusyPress(async () => {
    if (!platform) return;
    if (!(Number(platform.balance) > 0)) {
      RT.toast(`${platform.platformName}余额不足`);
      return;
    }
    let isAnswered = true;
    const send: typeof ApitransferOut = async (order) => {
      const answer = await sendMoney(["transOut", order], () => ApitransferOut(order));
      isAnswered = answer !== undefined;
      return answer;
    };
    await dispatch(PlatformTransinWallet(platformCode, send)).catch(() => undefined);
    if (!isAnswered) await dispatch(refreshPlatformBalance(platformCode));
  });

  return {
    balance,
    direction,
    /** An amount was meant for the direction that it was typed for. */
    turn: (next: Direction) => {
      setDirection(next);
      setAmount("");
    },
    amount,
    setAmount,
    setWhole: () =>
      setAmount(cutDecimals(direction === "transIn" ? balance : platform?.balance, 0)),
    transfer,
    isTransferring,
    recall,
    isRecalling,
  };
}
