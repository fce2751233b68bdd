import { random, shuffleArray } from "@/common/logic/random";
import type { BetRecord } from "@/store/lottery/types";
import { host } from "../host";
import { type BetParam, createBetParam } from "./betRecord";
import { hasNumberPairs, sortedAsText, transNormaltoBet, transSimplextoBet } from "./betText";
import { limitsOf, resetSelectArr, rowValues } from "./selection";
import { findPlay } from "./tables";
import type { PickConfig, PickValue, PositionCode, SelectArr } from "./types";

export interface RandomPickInput {
  pickConfig: PickConfig;
  position?: readonly PositionCode[] | null;
  minPosition?: number;
  lotteryTypeCode: string;
  playwayTypeCode: string;
  playwayCode: string;
}

export interface RandomPick {
  betContent: string;
  selectArr: SelectArr;
  betCount: number;
}

type Picked = Omit<RandomPick, "betContent">;
type Count = (selectArr: SelectArr) => number;

/** A play that random numbers can't satisfy ends after this many attempts. */
const maxAttempts = 1000;

/**
 * One random bet. Gives false when too few positions are ticked (the member is told), nothing when
 * a typed play has no numbers left, and a bet count of 0 when no attempt made a bet.
 */
export function randOrderBallList(input: RandomPickInput): RandomPick | false | undefined {
  const { pickConfig, position, minPosition = 0, lotteryTypeCode, playwayCode } = input;
  if (position && position.length < minPosition) {
    host.toast(`请选择至少${minPosition}个位置`);
    return false;
  }
  const rule = findPlay(lotteryTypeCode, input.playwayTypeCode, playwayCode)?.rule;
  const count: Count = (selectArr) => rule?.valid(selectArr, position?.length ?? 0) ?? 0;

  if (pickConfig.simplex) {
    const picked = pickEntry(pickConfig, count);
    if (!picked) return undefined;
    const { selectArr } = picked;
    return { betContent: transSimplextoBet({ selectArr, position, lotteryTypeCode }), ...picked };
  }
  const shape = shapes[lotteryTypeCode]?.[playwayCode];
  const picked = shape
    ? pickShape(input, shape, count)
    : pickRows(pickConfig, resetSelectArr(pickConfig), count);
  return { betContent: transNormaltoBet({ selectArr: picked.selectArr, position }), ...picked };
}

const oneOf = <T>(list: readonly T[]): T | undefined => list[random(0, list.length - 1)];

/** One entry that grows by numbers it doesn't hold yet until it is a bet. */
function pickEntry(pickConfig: PickConfig, count: Count): Picked | undefined {
  const inPairs = hasNumberPairs(pickConfig);
  const parts = shuffleArray(pickConfig.allowList ?? []);
  for (let length = 1; length <= parts.length; length++) {
    const entry = parts.slice(0, length);
    const selectArr = [inPairs ? entry : entry.join("")];
    const betCount = count(selectArr);
    if (betCount > 0) return { selectArr, betCount };
  }
  console.log("无更多可选号,请检查当前玩法的随机函数");
  return undefined;
}

/** How many balls each row gets, where a bet needs a fixed number. */
const shapes: Record<string, Record<string, () => number[]>> = {
  SSQ: {
    BZTZ: () => [6, 1],
    FSTZ: () => [7, 2],
    DTTZ: () => {
      const bankers = random(1, 5);
      return [bankers, 6 - bankers, 1];
    },
    DDSH: () => (random(0, 1) ? [0, 1] : [1, 0]),
  },
  DLT: {
    BZTZ: () => [5, 2],
    DTTZ: () => {
      const bankers = random(1, 4);
      return [bankers, 5 - bankers, 1, 1];
    },
    DDSH: () => (random(0, 1) ? [0, 1] : [1, 0]),
  },
};

function pickShape(
  { pickConfig, lotteryTypeCode, playwayCode }: RandomPickInput,
  shape: () => number[],
  count: Count,
): Picked {
  const limits = limitsOf(lotteryTypeCode, playwayCode);
  let selectArr: PickValue[][] = [];
  for (let attempt = 0; attempt < maxAttempts; attempt++) {
    selectArr = [];
    shape().forEach((size, i) => {
      const taken = selectArr[limits[i]?.apartFrom ?? -1] ?? [];
      const free = rowValues(pickConfig, pickConfig.pickerTitle?.[i]).filter(
        (value) => !taken.includes(value),
      );
      selectArr.push(sortedAsText(shuffleArray(free).slice(0, size)));
    });
    const betCount = count(selectArr);
    if (betCount > 0) return { selectArr, betCount };
  }
  return gaveUp(selectArr);
}

/**
 * Adds one value at a time, none of them picked in any row yet, until the selection is a bet. In one
 * pass every row gets a value at most.
 */
function pickRows(pickConfig: PickConfig, rows: PickValue[][], count: Count): Picked {
  const titles = pickConfig.pickerTitle ?? [];
  for (let attempt = 0; attempt < maxAttempts; attempt++) {
    const waiting = new Set(rows.keys());
    for (const [x, title] of titles.entries()) {
      if (title.randMax !== undefined && (rows[x]?.length ?? 0) >= title.randMax) continue;
      const value = oneOf(
        rowValues(pickConfig, title).filter((option) => !rows.some((row) => row.includes(option))),
      );
      if (value === undefined) {
        // Everything is in use without making a bet: start over.
        for (const row of rows) row.length = 0;
        break;
      }
      const target = oneOf([...waiting]) ?? x;
      waiting.delete(target);
      rows[target]?.push(value);

      const betCount = count(rows);
      if (pickConfig.randMax !== undefined && betCount > pickConfig.randMax) break;
      if (betCount > 0) return { selectArr: rows.map(sortedAsText), betCount };
    }
  }
  return gaveUp(rows);
}

function gaveUp(selectArr: SelectArr): Picked {
  console.log("差点陷入死循环,检查当前玩法的随机策略!!!");
  return { selectArr, betCount: 0 };
}

export type RandListConfig = RandomPickInput & Omit<BetParam, "betCount" | "betContent">;

/** Up to n random bets as records. Too few positions end the list; picks without a bet are left out. */
export function randList(n: number, config: RandListConfig): BetRecord[] {
  const list: BetRecord[] = [];
  for (let i = 0; i < n; i++) {
    const picked = randOrderBallList(config);
    if (picked === false) break;
    if (picked?.betCount) list.push(createBetParam({ ...picked, ...config }));
  }
  return list;
}
