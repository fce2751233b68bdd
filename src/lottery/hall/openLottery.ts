import { _lotteryJump } from "@/shell/appProps";
import { dispatch } from "@/store";
import { getLotteryList } from "@/store/lottery/operations";

/** Opens the bet screen of a lottery that is known by its code, or says that it is off sale. */
export async function openLottery(lotteryCode?: string, tagCode?: string): Promise<void> {
  // A failed request has told the member itself.
  const lotteries = await dispatch(getLotteryList()).catch(() => undefined);
  if (!lotteries) return;
  _lotteryJump({ item: lotteries.find((one) => one.lotteryCode === lotteryCode), tagCode });
}
