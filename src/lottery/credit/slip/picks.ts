import { checkNumber } from "@/common/logic/decimal";
import type { ZodiacSign } from "@/domain/draws/zodiac";
import type { CreditOption, CreditPicker } from "@/domain/plays/credit/types";
import { countBets, mostBets, tooManyBets } from "./bets";
import { type OddsTable, recordOfBet } from "./odds";
import type { CreditPick, CreditState, CreditStep } from "./state";

/**
 * What a member does with the options, as functions from the state to what changes in it. Nothing
 * here draws or asks, and nothing is changed in place.
 */

/** The play whose bets hold three numbers of the member's choice. */
const threeSums = "TMBS";

/** The pickers in view: those of the open tab, or all. */
export function shownPickers({
  pickConfig,
  tabIndex,
}: Pick<CreditState, "pickConfig" | "tabIndex">): readonly CreditPicker[] {
  if (!pickConfig) return [];
  const { pickerTitle, tabBar, tabBarPickerTitle, renderList } = pickConfig;
  if (renderList) return renderList[tabIndex]?.labelList ?? [];
  if (!tabBar) return pickerTitle;
  const open = pickerTitle[tabIndex];
  if (!open) return [];
  return tabBarPickerTitle?.filter(({ code }) => code === open.code) ?? [open];
}

/** What can be picked. */
export const optionsOf = ({ ballList, labelList }: CreditPicker): readonly CreditOption[] =>
  ballList ?? labelList;

const keyOf = ({
  playwayTypeCode,
  playwayCode,
  betContent,
}: Pick<CreditPick, "playwayTypeCode" | "playwayCode" | "betContent">): string =>
  // Whatever its numbers are, it is the one option of its play.
  `${playwayTypeCode}/${playwayCode}/${playwayCode === threeSums ? "" : betContent}`;

const indexes = new WeakMap<readonly CreditPick[], ReadonlyMap<string, CreditPick>>();

/** The picks by their keys: every option on screen looks itself up after each tap. */
function indexOf(selectArr: readonly CreditPick[]): ReadonlyMap<string, CreditPick> {
  let index = indexes.get(selectArr);
  if (!index) {
    index = new Map(selectArr.map((pick) => [keyOf(pick), pick]));
    indexes.set(selectArr, index);
  }
  return index;
}

const typeOf = ({ playwayGroupCurr }: CreditState): string =>
  playwayGroupCurr?.playwayTypeCode ?? "";

/** The pick of an option in view, when it is picked. */
export const pickOf = (
  state: CreditState,
  { code }: CreditPicker,
  { content }: CreditOption,
): CreditPick | undefined =>
  indexOf(state.selectArr).get(
    keyOf({ playwayTypeCode: typeOf(state), playwayCode: code, betContent: content }),
  );

const newPick = (
  state: CreditState,
  picker: CreditPicker,
  option: CreditOption,
  betContent = option.content,
): CreditPick => ({
  playwayTypeCode: typeOf(state),
  playwayCode: picker.code,
  playwayName: picker.title,
  betContent,
  minSelect: picker.minSelect,
  rewardSeek: recordOfBet(state.odds, picker, option),
});

/**
 * The picks with those in view made anew, in the order of the options and behind all others. `mark`
 * tells which stay or come; picks that belong to no option in view are left alone.
 */
function withMarks(
  state: CreditState,
  mark: (
    picker: CreditPicker,
    option: CreditOption,
    held: CreditPick | undefined,
  ) => CreditPick | undefined,
): CreditStep {
  const seen = new Set<CreditPick>();
  const marked = shownPickers(state).flatMap((picker) =>
    optionsOf(picker).flatMap((option) => {
      const held = pickOf(state, picker, option);
      if (held) seen.add(held);
      return mark(picker, option, held) ?? [];
    }),
  );
  const selectArr = [...state.selectArr.filter((pick) => !seen.has(pick)), ...marked];
  return {
    change: { selectArr },
    // The member may go on all the same: the server has the last word.
    message: countBets(selectArr) >= mostBets ? tooManyBets : undefined,
  };
}

/** Picks the option, or takes the pick away. */
export function pressOption(
  state: CreditState,
  picker: CreditPicker,
  option: CreditOption,
): CreditStep {
  if (state.creditMode === 1) {
    // An option without a field for its amount.
    const isQuickOnly = state.pickConfig?.disableMode === 1 || picker.code === threeSums;
    return isQuickOnly ? { message: "请切换到快捷模式下注！" } : {};
  }
  const { maxSelect } = picker;
  if (maxSelect && !pickOf(state, picker, option)) {
    const picked = optionsOf(picker).filter((one) => pickOf(state, picker, one)).length;
    if (picked >= maxSelect) {
      return { message: `最多选${maxSelect}个,您可以取消选中的重新选择` };
    }
  }
  return withMarks(state, (onePicker, oneOption, held) => {
    if (onePicker !== picker || oneOption !== option) return held;
    return held ? undefined : newPick(state, picker, option, numbersOf(state, picker, option));
  });
}

/** The picks at these odds of the group in view: the operator may have changed them since. */
export function picksAt(state: CreditState, odds: OddsTable): readonly CreditPick[] {
  const { pickerTitle = [], tabBarPickerTitle = [], renderList = [] } = state.pickConfig ?? {};
  const pickers = [pickerTitle, tabBarPickerTitle, ...renderList.map(({ labelList }) => labelList)];
  const records = new Map(
    pickers.flat().flatMap((picker) =>
      optionsOf(picker).map((option) => {
        const bet = { playwayCode: picker.code, betContent: option.content };
        const key = keyOf({ playwayTypeCode: typeOf(state), ...bet });
        return [key, recordOfBet(odds, picker, option)] as const;
      }),
    ),
  );
  return state.selectArr.map((pick) => {
    const rewardSeek = records.get(keyOf(pick));
    return rewardSeek ? { ...pick, rewardSeek } : pick;
  });
}

/** Takes the pick away that a bet was made of. */
export const dropPick = (
  { selectArr }: CreditState,
  bet: Pick<CreditPick, "playwayTypeCode" | "playwayCode" | "betContent">,
): CreditStep => ({
  change: { selectArr: selectArr.filter((pick) => keyOf(pick) !== keyOf(bet)) },
});

const numbersAt = (sign: ZodiacSign) => sign.list.map((number) => Number(number) - 1);

/** Whether all numbers of a sign are picked in the first picker. */
export function hasWholeSign(state: CreditState, sign: ZodiacSign): boolean {
  const [picker] = shownPickers(state);
  return (
    picker !== undefined &&
    numbersAt(sign).every((place) => {
      const option = optionsOf(picker)[place];
      return option !== undefined && pickOf(state, picker, option) !== undefined;
    })
  );
}

/** Picks all numbers of a sign, or takes them away when all are picked. */
export function pressSign(state: CreditState, sign: ZodiacSign): CreditStep {
  const [first] = shownPickers(state);
  const isWhole = hasWholeSign(state, sign);
  const ofSign = new Set(numbersAt(sign).map((place) => first && optionsOf(first)[place]));
  return withMarks(state, (picker, option, held) => {
    if (picker !== first || !ofSign.has(option)) return held;
    return isWhole ? undefined : (held ?? newPick(state, picker, option));
  });
}

/** The content of a bet on the option. Of 特码包三 it is picked with the numbers last chosen. */
export function numbersOf(state: CreditState, picker: CreditPicker, option: CreditOption): string {
  if (picker.code !== threeSums) return option.content;
  return pickOf(state, picker, option)?.betContent ?? (state.TMBSArr || option.content);
}

const areDifferent = (numbers: readonly string[]) => new Set(numbers).size === numbers.length;
const equalNumbers = "特码包三三个数必须不相等";

/** Puts another number in the place of one of the three, and turns the pick over. */
export function chooseNumber(
  state: CreditState,
  picker: CreditPicker,
  option: CreditOption,
  place: number,
  chosen: string | number,
): CreditStep {
  const numbers = numbersOf(state, picker, option).split(" ");
  numbers[place] = String(chosen);
  if (!areDifferent(numbers)) return { message: equalNumbers };
  const TMBSArr = numbers.join(" ");
  const { change, message } = pressOption({ ...state, TMBSArr }, picker, option);
  return { change: { ...change, TMBSArr }, message };
}

/** Why the picks can't be ordered; picks that the screen was opened with may be anything. */
export const refusalOf = (selectArr: readonly CreditPick[]): string | undefined =>
  selectArr.some(
    ({ playwayCode, betContent }) =>
      playwayCode === threeSums && !areDifferent(betContent.split(" ")),
  )
    ? equalNumbers
    : undefined;

/** Gives an option an amount of its own; without one it is not picked. */
export function typeAmount(
  state: CreditState,
  picker: CreditPicker,
  option: CreditOption,
  text: string,
): CreditStep {
  const unitAmount = checkNumber(text);
  const held = pickOf(state, picker, option);
  const { selectArr } = state;
  if (!unitAmount) return { change: { selectArr: selectArr.filter((pick) => pick !== held) } };
  if (held) {
    return {
      change: {
        selectArr: selectArr.map((pick) => (pick === held ? { ...pick, unitAmount } : pick)),
      },
    };
  }
  // Refused as a whole, so that the amounts on screen are those of the order.
  if (selectArr.length + 1 >= mostBets) return { message: tooManyBets };
  return {
    change: { selectArr: [...selectArr, { ...newPick(state, picker, option), unitAmount }] },
  };
}
