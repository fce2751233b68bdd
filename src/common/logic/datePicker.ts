/** Years that lead to their months, which lead to their days. */
export type DateData = { [year: string]: { [month: string]: string[] }[] }[];

const range = (first: number, last: number): number[] =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, step) => first + step);

/** The picker data of every day from `start` to `end`, both included. */
export function createDateData(start = new Date(1970, 1, 1), end = new Date()): DateData {
  const [firstYear, firstMonth] = [start.getFullYear(), start.getMonth() + 1];
  const [lastYear, lastMonth] = [end.getFullYear(), end.getMonth() + 1];
  return range(firstYear, lastYear).map((year) => {
    const months = range(
      year === firstYear ? firstMonth : 1,
      year === lastYear ? lastMonth : 12,
    ).map((month) => {
      const isFirst = year === firstYear && month === firstMonth;
      const isLast = year === lastYear && month === lastMonth;
      const days = range(
        isFirst ? start.getDate() : 1,
        isLast ? end.getDate() : new Date(year, month, 0).getDate(),
      );
      return { [`${month}月`]: days.map((day) => `${day}日`) };
    });
    return { [`${year}年`]: months };
  });
}

export const parseDateToSelect = (date: Date): [string, string, string] => [
  `${date.getFullYear()}年`,
  `${date.getMonth() + 1}月`,
  `${date.getDate()}日`,
];

/** The local midnight of a choice such as 2024年 3月 5日. */
export function parseData(selection: readonly string[]): Date {
  const [year = 0, month = 1, day = 1] = selection.map((text) => Number(text.slice(0, -1)));
  return new Date(year, month - 1, day);
}

/** Texts and colours of a picker in the theme's clothes. */
export const createDateTheme = (theme: { themeColor?: string }) => ({
  pickerConfirmBtnText: "确认",
  pickerCancelBtnText: "取消",
  pickerTitleText: "请选择",
  pickerConfirmBtnColor: theme.themeColor,
  pickerCancelBtnColor: theme.themeColor,
  pickerToolBarBg: "#ffffff",
  pickerBg: "#ffffff",
});
