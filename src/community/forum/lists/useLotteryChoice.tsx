/*
 * Holds the chosen lottery and whether the picker is open, and returns the code with the header
 * title and picker for the screen to place.
 */
import { useState } from "react";
import { useForumLotteries } from "@/domain/forum/useForumLotteries";
import { LotteryPicker, LotteryTitle } from "@/domain/lotteries/LotteryPicker";

/** The lottery whose posts a list shows: its name stands in the header and opens the others. */
export function useLotteryChoice(first: string | undefined, suffix: string, onChange?: () => void) {
  const lotteries = useForumLotteries();
  // Set on the first render only; later changes of first or of the list leave the choice alone.
  const [chosen, setChosen] = useState(first ?? lotteries[0]?.lotteryCode ?? "");
  const [isOpen, setIsOpen] = useState(false);
  const name = lotteries.find(({ lotteryCode }) => lotteryCode === chosen)?.lotteryName ?? "";
  const choose = (lotteryCode: string) => {
    setChosen(lotteryCode);
    setIsOpen(false);
    // Also runs when the same lottery is picked again.
    onChange?.();
  };
  return {
    lotteryCode: chosen,
    title: <LotteryTitle name={name + suffix} open={isOpen} onPress={() => setIsOpen(!isOpen)} />,
    picker: isOpen ? (
      <LotteryPicker
        lotteries={lotteries}
        selected={chosen}
        select={choose}
        close={() => setIsOpen(false)}
      />
    ) : null,
  };
}
