import type { CreditOption, CreditPicker } from "@/domain/plays/credit/types";
import { numbersOf, pressOption } from "@/lottery/credit/slip/picks";
import type { CreditState, CreditStep } from "@/lottery/credit/slip/state";

/**
 * Puts a number in one of the three places of 特码包三; one that stands in another place changes with
 * it. The three are then all that is picked.
 */
export function placeNumber(
  state: CreditState,
  picker: CreditPicker,
  option: CreditOption,
  place: number,
  chosen: string | number,
): CreditStep {
  const before = numbersOf(state, picker, option).split(" ");
  const numbers = before.map((number) => (number === String(chosen) ? before[place] : number));
  numbers[place] = String(chosen);
  const TMBSArr = numbers.join(" ");
  const { change } = pressOption({ ...state, selectArr: [], TMBSArr }, picker, option);
  return { change: { ...change, TMBSArr } };
}
