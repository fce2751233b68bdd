import { same } from "@/common/logic/isOn";
import { host } from "../host";
import type { BallOption, PickConfig, PickerRow, PickValue, SelectArr } from "./types";

/** What a pick of this option puts into the selection. */
export const optionValue = (option: PickValue | BallOption): PickValue =>
  typeof option === "object" ? option.val : option;

/** The values that a row offers: its own list, else the picker's. */
export const rowValues = (pickConfig: PickConfig, row: PickerRow | undefined): PickValue[] =>
  (row?.ballList ?? pickConfig.ballList ?? []).map(optionValue);

/** The picked values of a row; typed entries have none. */
export const pickedRow = (selectArr: SelectArr, index: number): PickValue[] => {
  const row = selectArr[index];
  return Array.isArray(row) ? row : [];
};

/** One empty list for each row of the picker. */
export const resetSelectArr = (pickConfig: PickConfig): PickValue[][] =>
  (pickConfig.pickerTitle ?? []).map(() => []);

interface RowLimit {
  /** How the row is called in messages. */
  name: string;
  most: number;
  /** The row whose balls this one must not hold. */
  apartFrom?: number;
}

/** Ball limits by lottery type and play, row by row. */
const rowLimits: Record<string, Record<string, readonly RowLimit[]>> = {
  SSQ: {
    BZTZ: [
      { name: "红球", most: 6 },
      { name: "蓝球", most: 1 },
    ],
    FSTZ: [
      { name: "红球", most: 20 },
      { name: "蓝球", most: 16 },
    ],
    DTTZ: [
      { name: "红球胆码", most: 5, apartFrom: 1 },
      { name: "红球拖码", most: 5, apartFrom: 0 },
    ],
  },
  DLT: {
    BZTZ: [
      { name: "蓝球", most: 5 },
      { name: "黄球", most: 2 },
    ],
    DTTZ: [
      { name: "蓝球胆码", most: 4, apartFrom: 1 },
      { name: "蓝球拖码", most: 5, apartFrom: 0 },
      { name: "黄球胆码", most: 1, apartFrom: 3 },
      { name: "黄球拖码", most: 5, apartFrom: 2 },
    ],
  },
};

export const limitsOf = (lotteryTypeCode: string, playwayCode: string): readonly RowLimit[] =>
  rowLimits[lotteryTypeCode]?.[playwayCode] ?? [];

/** Why a row takes no further ball, or nothing when it does. */
function refusal(
  limits: readonly RowLimit[],
  index: number,
  rows: readonly PickValue[][],
  item: PickValue,
): string | undefined {
  const limit = limits[index];
  if (!limit) return undefined;
  if (limit.apartFrom !== undefined && rows[limit.apartFrom]?.includes(item)) {
    return `当前号码已在${limits[limit.apartFrom]?.name}中,请您重新选择`;
  }
  if ((rows[index]?.length ?? 0) >= limit.most) {
    return `${limit.name}最多选${limit.most}个,您可以取消选中的重新选择`;
  }
  return undefined;
}

/** The selection after a tap on a ball: a new one, the given one stays as it is. */
export function selectBall({
  item,
  index,
  selectArr,
  pickConfig,
  playwayCode,
  lotteryTypeCode,
}: {
  item: PickValue;
  index: number;
  selectArr: SelectArr;
  pickConfig: PickConfig;
  playwayCode: string;
  lotteryTypeCode: string;
}): PickValue[][] {
  const titles = pickConfig.pickerTitle ?? [];
  const length = Math.max(selectArr.length, titles.length, index + 1);
  const rows = Array.from({ length }, (_, i) => [...pickedRow(selectArr, i)]);
  const picked = rows[index] ?? [];
  if (picked.includes(item)) {
    rows[index] = picked.filter((value) => value !== item);
    return rows;
  }

  const row = titles[index];
  if (row?.selectMax && picked.length >= Number(row.selectMax)) picked.shift();

  if (row?.mutex) {
    const place = rowValues(pickConfig, row).findIndex((value) => same(value, item));
    titles.forEach((other, i) => {
      if (!other.mutex) return;
      const value = rowValues(pickConfig, other)[place];
      rows[i] = (rows[i] ?? []).filter((held) => !same(held, value));
    });
  }

  const message = refusal(limitsOf(lotteryTypeCode, playwayCode), index, rows, item);
  if (message) {
    host.toast(message);
    return rows;
  }
  rows[index]?.push(item);
  return rows;
}
