import { useState } from "react";
import { movable } from "@/common/logic/decimal";
import { secondTapOver } from "@/common/logic/timing";
import { RT, withMask } from "@/common/overlay/RT";
import { useBusyPress } from "@/common/ui/useBusyPress";
import { PlatformTransinWallet, transferPlatform } from "@/domain/money/platformTransfer";
import { isSuccess } from "@/net/reply";
import { useBalance } from "@/shell/member";
import { dispatch } from "@/store";
import type { Platform } from "@/store/dsf/state";
import { getUserInfo } from "@/store/user/operations";

export type Direction = "transIn" | "transOut";

/**
 * Money that goes to a platform, or comes back from it. Whoever could leave meanwhile would hear of it
 * under another platform.
 */
export function usePlatformTransfer(
  { platformCode, balance: balanceThere, loading }: Platform,
  first: Direction,
) {
  const balance = useBalance();
  const [direction, setDirection] = useState(first);
  const [amount, setAmount] = useState("");

  const [recall, isRecalling] = useBusyPress(async () => {
    // The member has been told of a refusal, and of an answer that is missing.
    const reply = await withMask("提交中", () =>
      dispatch(PlatformTransinWallet(platformCode)),
    ).catch(() => undefined);
    // A hasty second tap would find nothing left there, and only tell of that.
    if (reply) await secondTapOver();
  });

  const [transfer, isTransferring] = useBusyPress(async () => {
    const reply = await withMask("提交中", () => transferPlatform(direction, platformCode, amount));
    if (!isSuccess(reply)) return;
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
      if (direction === "transOut" && loading) return RT.toast("平台额度获取中");
      const whole = direction === "transIn" ? balance : balanceThere;
      if (whole != null) setAmount(movable(whole));
    },
    transfer,
    isTransferring,
    recall,
    isRecalling,
  };
}
