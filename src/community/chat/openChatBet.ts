import { same } from "@/common/logic/isOn";
import { RT, withMask } from "@/common/overlay/RT";
import { getLotteryDefaultPlayway } from "@/shell/betRoute";
import { NavigationUtil } from "@/shell/navigation";
import { dispatch } from "@/store";
import { setImPopShow } from "@/store/app/state";
import { getLotteryList } from "@/store/lottery/operations";

/** Opens the bet screen of a lottery that a member taps in the chat. */
export const openChatBet = (params: unknown): Promise<void> =>
  withMask("加载中", async () => {
    // What is on sale may have changed since the message was written.
    const lotteries = await dispatch(getLotteryList(true)).catch(() => undefined);
    if (!lotteries) return;
    dispatch(setImPopShow(false));
    const code = (params as { lotteryCode?: unknown } | undefined)?.lotteryCode;
    const lottery = lotteries.find(({ lotteryCode }) => same(lotteryCode, code));
    if (!lottery) return RT.toast("暂时不可投注");
    const { lotteryCode, lotteryTypeCode, lotteryName } = lottery;
    const route =
      getLotteryDefaultPlayway({ item: lottery }) === 2 ? "LotteryCredit" : "LotteryPurchase";
    NavigationUtil.goPage("Home");
    await NavigationUtil.goPage(route, { lotteryCode, lotteryTypeCode, lotteryName });
  });
