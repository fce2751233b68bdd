import { useState } from "react";
import { movable } from "@/common/logic/decimal";
import { secondTapOver } from "@/common/logic/timing";
import { RT } from "@/common/overlay/RT";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { PlatformTransinWallet, transferPlatform } from "@/domain/money/platformTransfer";
import { isSuccess } from "@/net/reply";
import { useBalance } from "@/shell/member";
import { dispatch } from "@/store";
import type { Platform } from "@/store/dsf/state";
import { getUserInfo } from "@/store/user/operations";

export type Direction = "transIn" | "transOut";

/** Money that goes to a platform, or comes back from it. */
export function usePlatformTransfer(
  { platformCode, platformName, balance: balanceThere }: Platform,
  first: Direction,
) {
  const balance = useBalance();
  const [direction, setDirection] = useState(first);
  const [amount, setAmount] = useState("");

  const [recall, isRecalling] = useBusyPress(async () => {
    if (balanceThere !== null && !(Number(balanceThere) > 0))
      return RT.toast(`${platformName}余额不足`);
    // The client has told of a refusal, and `sendMoney` of an answer that is missing.
    await dispatch(PlatformTransinWallet(platformCode)).catch(() => undefined);
  });

  const [transfer, isTransferring] = useBusyPress(async () => {
    if (isRecalling || !isSuccess(await transferPlatform(direction, platformCode, amount))) return;
    // What has been typed since the press is for the next one.
    setAmount((now) => (now === amount ? "0" : now));
    RT.toast("转账成功");
    dispatch(getUserInfo()).catch(() => undefined);
    await secondTapOver();
  });

  return {
    direction,
    /** An amount was meant for the direction that it was typed for. */
    turn: (next: Direction) => {
      setDirection(next);
      setAmount("");
    },
    amount,
    setAmount,
    setWhole: () => {
      const whole = direction === "transIn" ? balance : balanceThere;
      if (whole != null) setAmount(movable(whole));
    },
    transfer,
    isTransferring,
    recall,
    isRecalling,
  };
}
