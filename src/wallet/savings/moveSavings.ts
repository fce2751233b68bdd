import { withMask } from "@/common/overlay/RT";
import { sendMoney } from "@/domain/money/sendMoney";
import { ApiyebTransferIn, ApiyebTransferOut } from "@/net/catalogue";

/** Moves money from the central wallet into savings, or back. */
export const moveSavings = (isIn: boolean, amount: string) =>
  sendMoney(["yeb", isIn, amount], () =>
    // Whoever could leave now would have the result opened over another screen.
    withMask("提交中", () =>
      (isIn ? ApiyebTransferIn : ApiyebTransferOut)({ transferMoney: amount }),
    ),
  );
