import { askConfirm } from "@/common/overlay/Confirm";
import { RT } from "@/common/overlay/RT";
import { setToast } from "@/common/overlay/stack";
import { currentLogin } from "@/net/login";
import { dispatch, store } from "@/store";
import { getUserBalance } from "@/store/user/operations";
import { createDoubts, type DoubtAbout } from "./doubts";
import { createMoneySender } from "./moneySender";

const memberAccount = () => store.getState().User.userInfo.memberAccount ?? "";

/** What went out without an answer; the text asks whether to send the same once more. */
export const doubtsOfMember = (text: string, confirmText: string): DoubtAbout =>
  createDoubts({
    member: memberAccount,
    sendAgain: async () => {
      // The message about the missing answer would lie on the question.
      setToast(undefined);
      const again = await askConfirm({ title: "提示", text, confirmText, cancelText: "取消" });
      return again ?? false;
    },
  });

export const refreshBalance = (): void => {
  dispatch(getUserBalance()).catch(() => undefined);
};

/**
 * Every request that moves money goes out through this; bets have `useSubmission`.
 *
 *     const submit = useOnce(async () => {
 *       const reply = await sendMoney(["wallet/transfertoMember", receiver, amount], () =>
 *         ApitransfertoMember(params),
 *       );
 *       if (isSuccess(reply)) …
 *     });
 *
 * `order` tells one sending from another: its content without passwords, as a corrected one makes no
 * other transfer. Where no answer comes, the member is told that the money may have moved, and the
 * balance is asked for. Until one has come, the very same goes out again only when the member says
 * so. The reply is missing then, and when the member says no.
 */
export const sendMoney = createMoneySender({
  doubtAbout: doubtsOfMember(
    "上次提交的相同内容没有收到答复，可能已经成功。请先核对余额和记录，确定再提交一次吗？",
    "再次提交",
  ),
  refreshBalance,
  login: currentLogin,
  toast: RT.toast,
});
