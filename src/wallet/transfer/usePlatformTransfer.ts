import { useState } from "react";
import { cutDecimals } from "@/common/logic/decimal";
import { RT } from "@/common/overlay/RT";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { transferPlatform } from "@/domain/money/platformTransfer";
import { isSuccess } from "@/net/reply";
import { useBalance } from "@/shell/member";
import { dispatch } from "@/store";
import { PlatformTransinWallet } from "@/store/dsf/operations";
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
    if (!isSuccess(await transferPlatform(direction, platformCode, amount))) return;
    setAmount("0");
    RT.toast("转账成功");
    dispatch(getUserInfo()).catch(() => undefined);
  });

  const [recall, isRecalling] = useBusyPress(async () => {
    if (!platform) return;
    if (!(Number(platform.balance) > 0)) {
      RT.toast(`${platform.platformName}余额不足`);
      return;
    }
    await dispatch(
      PlatformTransinWallet(platformCode, (order) =>
        transferPlatform("transOut", platformCode, order.amount),
      ),
    ).catch(() => undefined);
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
