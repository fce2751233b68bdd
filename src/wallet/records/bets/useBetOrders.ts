import { useEffect } from "react";
import { isOn, same } from "@/common/logic/isOn";
import { askConfirm } from "@/common/overlay/Confirm";
import { RT, withMask } from "@/common/overlay/RT";
import { useOnce } from "@/common/ui/useOnce";
import { picksText } from "@/domain/betting/playSelection";
import { useDxdsText } from "@/domain/draws/useDxdsText";
import { openLottery } from "@/domain/lotteries/openLottery";
import { refreshBalance } from "@/domain/money/sendMoney";
import { ApiMemCancelOrderDetail, type Num, type OrderDetailRow } from "@/net/catalogue";
import { isSuccess } from "@/net/reply";
import { useMember } from "@/shell/member";
import { dispatch, useAppSelector } from "@/store";
import { useTranslateText } from "@/store/config/read";
import { knowMember } from "@/store/user/operations";
import { getLotteryOrderStatus } from "./orderStates";

interface BetOrder {
  orderId?: Num;
  orderDetailId?: Num;
  memberAccount?: string;
}

/** Plays whose numbers are words: big, small, odd and even in the operator's terms. */
const playsInWords = [423, 473];

/** By `playwayModel`. */
const jumpTypes: Partial<Record<string, "lottery" | "credit">> = { 0: "lottery", 1: "credit" };

/** What the records know of a lottery bet: how its state reads, and what the member may do with it. */
export function useBetOrders() {
  const texts = useTranslateText();
  const { memberAccount } = useMember();
  const { parseDXDSText } = useDxdsText();
  const offersCancel = useAppSelector((state) =>
    isOn(state.App.serviceConfig.is_allow_lottery_cancel),
  );

  // Until it is known whose records these are, no bet is the member's own.
  useEffect(() => {
    dispatch(knowMember()).catch(() => undefined);
  }, []);

  const betText = (playwayId: Num | undefined, text: string | null | undefined): string => {
    const picks = text ? picksText(text) : "";
    return playsInWords.some((id) => same(id, playwayId)) ? parseDXDSText(picks) : picks;
  };

  /** Asks, and cancels. `tell` hears whether that was done, while nothing can be pressed yet. */
  const cancel = useOnce(
    async (
      bet: OrderDetailRow,
      tell: (isCancelled: boolean) => Promise<void> | void,
    ): Promise<void> => {
      const { orderId = "", orderDetailId = "", lotteryName, periodsNumber, playwayName } = bet;
      const content = betText(bet.playwayId, bet.betContent);
      const question = {
        title: "提示",
        // Newer bets may have moved another row under the finger.
        text: [
          "确认撤单？",
          `${lotteryName} 第${periodsNumber}${texts.allotedName.name}`,
          `${playwayName} ${content.length > 40 ? `${content.slice(0, 39)}…` : content}`,
          `${bet.totalBetAmount}${texts.amountUnit.name}`,
        ].join("\n"),
        confirmText: "确定",
        cancelText: "取消",
      };
      if (!(await askConfirm({ ...question, mayLeave: true }))) return;
      await withMask(undefined, async () => {
        const reply = await ApiMemCancelOrderDetail({
          lotteryOrderId: orderId,
          lotteryOrderDetailId: orderDetailId,
        }).catch(() => undefined);
        const isCancelled = isSuccess(reply);
        if (isCancelled) RT.toast("撤单成功");
        // Where no answer came, the stake may be back all the same.
        if (isCancelled || !reply) refreshBalance();
        await tell(isCancelled);
      });
    },
  );

  const isOwn = (bet: BetOrder) => bet.memberAccount === memberAccount;
  return {
    isOwn,
    /** Whether an open bet can be cancelled: it is the member's, and can be named. */
    isCancellable: (bet: BetOrder) =>
      isOwn(bet) && bet.orderId !== undefined && bet.orderDetailId !== undefined,
    statusLabel: (status: Num | undefined): string =>
      getLotteryOrderStatus(texts).find(({ value }) => same(value, status))?.label ?? "",
    betText,
    /** Whether the operator lets members cancel bets at all. */
    offersCancel,
    cancel,
    /** Opens the lottery on the play that the bet was made in. */
    betAgain: ({ lotteryCode, playwayModel }: OrderDetailRow) =>
      openLottery(lotteryCode, { jumpType: jumpTypes[`${playwayModel}`] }),
  };
}

export type BetOrders = ReturnType<typeof useBetOrders>;
