import { sendMoney } from "@/domain/money/sendMoney";
import { ApiyebTransferIn, ApiyebTransferOut } from "@/net/catalogue";

/** Moves money from the central wallet into savings, or back. */
export const moveSavings = (isIn: boolean, amount: string) =>
  sendMoney(["yeb", isIn, amount], () =>
    (isIn ? ApiyebTransferIn : ApiyebTransferOut)({ transferMoney: amount }),
  );
