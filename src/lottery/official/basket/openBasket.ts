import { basketRecords, setBasket } from "@/domain/betting/basket";
import { NavigationUtil } from "@/shell/navigation";
import type { BetRecord } from "@/store/lottery/types";
import type { NumberPicker } from "../picker/numberPicker";
import { clearPlay, randomBets } from "../picker/picks";
import type { BetDraft } from "../settings/types";

/** Opens the basket, with further bets where there are some. It takes random bets of the play in view. */
export const openBasket = (bet: BetDraft, betOrder?: readonly BetRecord[]): void => {
  NavigationUtil.goPage("LotteryOrderList", {
    betOrder,
    lotteryCode: bet.lotteryCode,
    lotteryName: bet.lotteryName,
    lotteryTypeCode: bet.lotteryTypeCode,
    playwayGroupCurr: bet.playwayGroupCurr,
    playwayCurr: bet.playwayCurr,
    pickConfig: bet.pickConfig,
    position: bet.position,
    minPosition: bet.minPosition,
  });
};

/** Puts so many random bets of the play in view into the basket. Picks of other plays stay. */
export function addRandomBets(picker: NumberPicker, n: number): void {
  const records = randomBets(picker.get(), n);
  if (records.length === 0) return;
  picker.change(clearPlay);
  setBasket([...basketRecords(), ...records]);
  openBasket(picker.get());
}
