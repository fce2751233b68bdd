/*
 * Plays placeNumber through a real credit slip and checks after each step which bets are picked.
 * The odds are a promise that never settles, so the picks are tested without any answer.
 */
import { expect, test } from "vitest";
import { createCreditSlip } from "@/lottery/credit/slip/creditSlip";
import { optionsOf, pressOption, shownPickers } from "@/lottery/credit/slip/picks";
import { placeNumber } from "./threeNumbers";

test("a chosen number makes the three the only pick, and changes places with itself", () => {
  const slip = createCreditSlip(
    { lotteryCode: "FFPCDD", lotteryTypeCode: "PCDD" },
    { askOdds: () => new Promise(() => {}), toast: () => undefined },
  );
  slip.open({ playwayTypeCode: "TM" });
  const pickers = shownPickers(slip.get());
  const [numbers, three] = ["TM", "TMBS"].map((code) => {
    const picker = pickers.find((one) => one.code === code);
    const option = picker && optionsOf(picker)[0];
    if (!option) throw new Error(`No ${code}`);
    return [picker, option] as const;
  });
  if (!numbers || !three) throw new Error("No options");
  // An ordinary number is picked beforehand, so the first step also proves that placing a number
  // drops other picks.
  slip.take((state) => pressOption(state, ...numbers));

  // Each step goes on from the three that the last one left. Putting 7 in place 1 of 7 1 27 sends
  // the 1 to place 0; doing it again changes nothing.
  const story: [place: number, chosen: string, bet: string][] = [
    [0, "7", "7 1 2"],
    [2, "27", "7 1 27"],
    [1, "7", "1 7 27"],
    [1, "7", "1 7 27"],
  ];
  for (const [place, chosen, bet] of story) {
    slip.take((state) => placeNumber(state, ...three, place, chosen));
    expect(slip.get().selectArr.map(({ betContent }) => betContent)).toEqual([bet]);
  }
});
