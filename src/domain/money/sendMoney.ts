import { askConfirm } from "@/common/overlay/Confirm";
import { RT, withMask } from "@/common/overlay/RT";
import { setToast } from "@/common/overlay/stack";
import { currentLogin } from "@/net/login";
import { storage } from "@/platform/storage";
import { dispatch, store } from "@/store";
import { serverMoment } from "@/store/app/clock";
import { keep } from "@/store/keep";
import { knowMember, refreshBalance } from "@/store/user/operations";
import { createLedger, type Try } from "./ledger";
import { createMoneyOrders, type MoneyOrder, type Told } from "./moneySender";

export { refreshBalance };

const key = "OPENORDERS";

/** Asks whether to send an order, though one before it may have been booked. */
export const askToSendAgain = async (text: string, confirmText: string): Promise<boolean> => {
  // The message about the missing answer would lie on the question.
  setToast(undefined);
  const again = await askConfirm({ title: "提示", text, confirmText, cancelText: "取消" });
  return again ?? false;
};

/** What every run of the app begins with: of the one before, it knows what the phone has kept. */
export function startMoney() {
  /** The one ledger of orders that may have been booked, for money and for bets. */
  const ledger = createLedger({
    member: async () => {
      await dispatch(knowMember());
      return store.getState().User.userInfo.memberAccount ?? "";
    },
    login: currentLogin,
    serverNow: serverMoment,
    load: () => storage.load<Try[]>({ key }),
    save: (tries) => keep(key, tries),
  });
  /**
   * An order for money that the member confirms between the press and the request: `mayLeave` comes
   * first. `useTradePassword` does this for whoever names an `order`.
   */
  const openMoneyOrder = createMoneyOrders({
    ledger,
    sendAgain: () =>
      askToSendAgain(
        "上次相同的提交结果未知，可能已经成功。请先核对余额和记录，确定再提交一次吗？",
        "再次提交",
      ),
    refreshBalance,
    login: currentLogin,
    toast: RT.toast,
  });
  return { ledger, openMoneyOrder };
}

export const { ledger, openMoneyOrder } = startMoney();

/**
 * For the start of the app: this module begins with its first use, and a slow store must have answered
 * by the first press.
 */
export const readOpenOrders = (): Promise<void> => ledger.isRead;

/**
 * Every request that moves money goes out through this; bets have `useSubmission`. It covers the app:
 * whoever could leave meanwhile would hear of the outcome elsewhere, or never, and send it again.
 *
 *     const submit = useOnce(async () => {
 *       const reply = await sendMoney(["yeb/yebTransferIn", undefined, amount], () =>
 *         ApiyebTransferIn(params),
 *       );
 *       if (isSuccess(reply)) …
 *     });
 *
 * Where no answer comes, the member is told that the money may have moved, and the balance is asked
 * for. Until one has come, the very same goes out again only when the member says so, also after a
 * new start of the app.
 */
export const sendMoney = <Reply extends { code?: unknown } | undefined>(
  order: MoneyOrder,
  request: () => Promise<Reply>,
): Promise<Told<Reply>> => openMoneyOrder(order).send(() => withMask("提交中", request));
