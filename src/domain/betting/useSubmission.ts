import { useEffect, useState } from "react";
import { delay } from "@/common/logic/timing";
import { RT, showMaskLoading } from "@/common/overlay/RT";
import { recordOf } from "@/domain/lotteries/recordOf";
import { host } from "@/domain/plays/host";
import { ApichaseBet, ApinormalBet } from "@/net/catalogue";
import { currentLogin } from "@/net/login";
import { dispatch, store } from "@/store";
import { getAllLotteryList } from "@/store/lottery/operations";
import { watchMember } from "@/store/member";
import { askToSendAgain, ledger, refreshBalance } from "../money/sendMoney";
import { periodOnSale } from "../periods/period";
import { chaseBetBody, normalBetBody } from "./order";
import {
  type BetResult,
  createSubmission,
  type Submission,
  type SubmissionParts,
} from "./submission";

/** The number of the lottery's period on sale, as the app knows it; nothing when it is off sale. */
export const saleNumber = (lotteryCode: string): string | undefined => {
  const record = recordOf(store.getState().Lottery.lotteryLatelyLpVo, lotteryCode);
  return record && periodOnSale(record)?.periodsNumber;
};

const phone: SubmissionParts = {
  send: (order) =>
    order.kind === "chase" ? ApichaseBet(chaseBetBody(order)) : ApinormalBet(normalBetBody(order)),
  periodOnSale: saleNumber,
  refreshPeriods: () => dispatch(getAllLotteryList()),
  refreshBalance,
  cutoffStyle: () => host.cutoffStyle(),
  login: currentLogin,
  toast: RT.toast,
  openOrder: (content, lotteryCode) =>
    ledger.order(
      content,
      () =>
        askToSendAgain(
          "该彩种有一笔投注结果未知，可能已经成功。请先核对投注记录和余额，确定继续投注吗？",
          "继续投注",
        ),
      lotteryCode,
    ),
  cover: () => showMaskLoading("提交订单中"),
  wait: delay,
};

export function openSubmission(): Submission {
  const submission = createSubmission(phone);
  return {
    ...submission,
    async submit(order, options) {
      const isAnothers = watchMember();
      const outcome = await submission.submit(order, options);
      // A late success is no news for whoever has logged in since.
      return outcome.result === "booked" && isAnothers() ? { result: "stopped" } : outcome;
    },
  };
}

/**
 * The submission service for a popup or screen that bets. Once the caller has gone, nothing more is
 * sent for it.
 *
 *     const submission = useSubmission();
 *     const { result } = await submission.submit({ kind: "bets", … }, { onBooked: clearPicks });
 */
export function useSubmission(): Submission {
  const [submission] = useState(openSubmission);
  useEffect(() => submission.leave, [submission]);
  return submission;
}

export interface PopupSubmission extends Submission {
  /** For touches outside the popup, and its own ways out: it stays while a press is under way. */
  cancel: () => void;
  /** Others have taken the popup off the screen: nothing more is sent for it. */
  gone: () => void;
}

interface PopupOptions {
  /** A refused order closes the popup, too: what was wrong is mended on the screen below. */
  closesWhenRefused?: boolean;
}

/**
 * The same for a popup, which `close` takes away. An order that was booked, declined or stopped does
 * so; one that was refused or got no answer can be looked at, and sent again.
 */
export function usePopupSubmission(
  close: () => void,
  { closesWhenRefused = false }: PopupOptions = {},
): PopupSubmission {
  const submission = useSubmission();
  const ends: BetResult[] = ["booked", "declined", "stopped"];
  if (closesWhenRefused) ends.push("refused");
  return {
    ...submission,
    async submit(order, options) {
      const outcome = await submission.submit(order, options);
      if (ends.includes(outcome.result)) close();
      return outcome;
    },
    cancel() {
      if (!submission.isBusy()) close();
    },
    gone() {
      submission.leave();
      close();
    },
  };
}
