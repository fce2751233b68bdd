import { describe, expect, it } from "vitest";
import { createDateData, parseData, parseDateToSelect } from "./datePicker";
import {
  checkDateType,
  dateCurrentWeekendFirstDay,
  dateCurrentWeekendLastTime,
  datePrevWeekendFirstDay,
  datePrevWeekendLastTime,
  Format,
  getCurrentMonthLastTime,
  isToday,
  prevMonthFirstDay,
  prevMonthLastTime,
  strToDate,
} from "./dates";
import { chosenLabels, pickerColumns } from "./pickerColumns";

const day = (date: Date) => Format(date, "yyyy-MM-dd hh:mm:ss");

it.each([
  ["yyyy-MM-dd hh:mm:ss", "2024-03-05 09:07:03"],
  ["M/d h:m", "3/5 9:7"],
  ["yy", "24"],
  ["q", "1"],
  ["ss.S", "03.7"],
  ["MM-dd MM", "03-05 MM"],
])("writes %s as %s", (pattern, text) => {
  expect(Format(new Date(2024, 2, 5, 9, 7, 3, 7), pattern)).toBe(text);
});

it("reads the server's date texts as local time", () => {
  const moment = new Date(2024, 2, 5, 21, 30, 0).getTime();
  expect(strToDate("2024-03-05 21:30:00").getTime()).toBe(moment);
  expect(strToDate("2024/03/05 21:30:00").getTime()).toBe(moment);
  expect(strToDate("2024-03-05").getTime()).toBe(new Date(2024, 2, 5).getTime());
  expect(strToDate("2024-03-05T21:30:00+08:00").getTime()).toBe(Date.UTC(2024, 2, 5, 13, 30));
  const odd: unknown[] = ["soon", "", undefined, null, 5, ["2024-03-05"]];
  expect(odd.map((text) => Format(strToDate(text as string), "yyyy-MM-dd"))).toEqual(
    odd.map(() => ""),
  );
  expect(checkDateType(0)?.getTime()).toBe(0);
  expect(checkDateType(null)).toBeNull();
  expect(isToday("2024-03-05 00:00:01", moment)).toBe(true);
  expect(isToday("2024-03-04 23:59:59", moment)).toBe(false);
  expect(isToday(true, moment)).toBe(false);
});

describe("periods", () => {
  it("counts a Sunday as the last day of its week", () => {
    const sunday = new Date(2024, 2, 10, 15, 0, 0);
    expect(day(dateCurrentWeekendFirstDay(sunday))).toBe("2024-03-04 00:00:00");
    expect(day(dateCurrentWeekendLastTime(sunday))).toBe("2024-03-10 23:59:59");
    expect(day(datePrevWeekendFirstDay(sunday))).toBe("2024-02-26 00:00:00");
    expect(day(datePrevWeekendLastTime(sunday))).toBe("2024-03-03 23:59:59");
  });

  it("takes the month before as a calendar month", () => {
    const march = new Date(2024, 2, 31, 12, 0, 0);
    expect(day(prevMonthFirstDay(march))).toBe("2024-02-01 00:00:00");
    expect(day(prevMonthLastTime(march))).toBe("2024-02-29 23:59:59");
    expect(day(getCurrentMonthLastTime(march))).toBe("2024-03-31 23:59:59");
    expect(day(prevMonthFirstDay(new Date(2024, 0, 15)))).toBe("2023-12-01 00:00:00");
  });
});

describe("the date picker", () => {
  it("offers every day from the first to the last", () => {
    expect(createDateData(new Date(2024, 1, 27), new Date(2024, 2, 2))).toEqual([
      { "2024年": [{ "2月": ["27日", "28日", "29日"] }, { "3月": ["1日", "2日"] }] },
    ]);
    const years = createDateData(new Date(2023, 2, 15), new Date(2024, 0, 10));
    expect(years[0]?.["2023年"]).toHaveLength(10);
    expect(years[1]?.["2024年"]?.[0]?.["1月"]?.at(-1)).toBe("10日");
  });

  it("knows the leap years", () => {
    const february = (year: number) =>
      createDateData(new Date(year, 1, 1), new Date(year, 1 + 1, 1))[0]?.[`${year}年`]?.[0]?.[
        "2月"
      ];
    expect([1900, 2000, 2023, 2024].map((year) => february(year)?.length)).toEqual([
      28, 29, 28, 29,
    ]);
  });

  it("reads its own choice back", () => {
    const chosen = parseDateToSelect(new Date(2024, 2, 5, 13));
    expect(chosen).toEqual(["2024年", "3月", "5日"]);
    expect(parseData(chosen)).toEqual(new Date(2024, 2, 5));
  });

  it("moves to the last day when another month is shorter", () => {
    const data = createDateData(new Date(2024, 0, 1), new Date(2024, 11, 31));
    expect(chosenLabels(pickerColumns(data, ["2024年", "2月", "31日"]))).toEqual([
      "2024年",
      "2月",
      "29日",
    ]);
  });

  it("serves one plain column too", () => {
    expect(pickerColumns([10, 20, 30], ["20"])).toEqual({
      columns: [["10", "20", "30"]],
      lines: [1],
    });
    expect(pickerColumns([], [])).toEqual({ columns: [], lines: [] });
  });
});
