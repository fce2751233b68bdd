/*
 * Asks after a booked order whether to bet on or to see the order history, and goes there if so.
 */
import { askConfirm } from "@/common/overlay/Confirm";
import { NavigationUtil } from "@/shell/navigation";
import { translateText } from "@/store/config/read";

/** After an order: to the records, or on with betting. */
export async function showBetOrderSuccess(betPeriodsNumber = ""): Promise<void> {
  const { bets, winPrize, lotteryOrder } = translateText();
  // Without a period the title would begin with a space, which `trim` takes off.
  const goesOn = await askConfirm({
    title: `${betPeriodsNumber} ${bets.name}成功`.trim(),
    text: `预祝您${winPrize.name}`,
    cancelText: `查看${lotteryOrder.name}`,
    confirmText: `继续${bets.name}`,
  });
  // Strictly false: any other answer leaves the member on the current screen.
  if (goesOn === false) NavigationUtil.goPage("LotteryOrderHistory");
}
